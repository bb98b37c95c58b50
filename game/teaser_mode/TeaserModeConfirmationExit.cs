public class TeaserModeConfirmationExit : StopsTheClock
{
    public void NoPressed() => Object.Active = false;
}
