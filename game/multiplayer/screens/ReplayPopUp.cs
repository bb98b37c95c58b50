/// <summary>Tells a player that there will be no rematch. He may ask once more while the other player is still there.</summary>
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
