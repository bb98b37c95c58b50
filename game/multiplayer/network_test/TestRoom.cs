using static CentralVariables;

/// <summary>For developers: waits for a second player, and then switches the test on.</summary>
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
