/// <summary>Shows the other player's invitation to a rematch. If it isn't answered within ten seconds, the two are disconnected.</summary>
public class ReplayConfirmation : Component
{
    [Required]
    public Label Timer = null!;

    protected override void OnEnabled() => Run(RunOut());

    IEnumerator<Wait> RunOut()
    {
        yield return Wait.For(Run(Countdown.On(Timer, 10)));
        Object.Active = false;
        PhotonConnectionManager.instance!.DisableConnection();
    }
}
