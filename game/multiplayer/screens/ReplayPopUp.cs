/// <summary>Tells the player who invited that there is no rematch. He may ask once more, as long as the other is there.</summary>
public class ReplayPopUp : Component
{
    [Required]
    public SceneObject askAgain = null!;

    protected override void OnEnabled() =>
        askAgain.Active = Network.PlayerCount == PhotonConnectionManager.PlayersInRoom && EntryFee.CanBePaid;

    public void OkPressed()
    {
        Object.Active = false;
        GameManagerMultiplayer.Instance!.ReplayClicked();
    }

    public void CancelPressed() => Object.Active = false;
}
