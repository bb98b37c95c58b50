/// <summary>Asks whether he really wants to leave her chair. She waits for the answer.</summary>
public class TeaserModeConfirmationExit : StopsTheClock
{
    public void NoPressed() => Object.Active = false;
}
