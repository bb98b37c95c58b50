/// <summary>The other player's invitation to a rematch. Left unanswered for ten seconds, it parts the two.</summary>
public class ReplayConfirmation : Component
{
    [Required]
    public Label Timer = null!;

    protected override void OnEnabled() => Run(RunOut());

    IEnumerator<Wait> RunOut()
    {
        yield return Wait.For(Run(Countdown.On(Timer, 10)));
        Object.Active = false;
        GameManagerMultiplayer.Instance!.DisableControls();
        PhotonConnectionManager.instance!.DisableConnection();
    }
}
