/// <summary>Asks whether the player really wants to leave the teacher's room. Time stands still until he answers.</summary>
public class TeaserModeConfirmationExit : StopsTheClock
{
    public void NoPressed() => Object.Active = false;
}
