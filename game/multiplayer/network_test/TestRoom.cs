using static CentralVariables;

/// <summary>Waits for a second player, and then switches the network test on. For developers.</summary>
public class TestRoom : Component
{
    [Required]
    public SceneObject spawner = null!;

    protected override void OnStart()
    {
        PhotonEventHandler.startGame += Begin;
        MULTIPLAYER_TYPE = MP_TYPE.QuickMatch;
        PhotonConnectionManager.instance!.Connect();
    }

    protected override void OnDestroyed() => PhotonEventHandler.startGame -= Begin;

    void Begin(bool isLocal) => spawner.Active = true;
}
