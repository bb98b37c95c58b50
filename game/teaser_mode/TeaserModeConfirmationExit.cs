/// <summary>Asks whether the player really wants to leave the teacher's room. She waits for the answer.</summary>
public class TeaserModeConfirmationExit : StopsTheClock
{
    public void NoPressed() => Object.Active = false;
}
