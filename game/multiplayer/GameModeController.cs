/// <summary>Prepares the house for a prank or for an online match.
/// Both groups of objects are saved hidden, so the one that isn't needed never wakes.</summary>
public class GameModeController : Component
{
    public SceneObject? SinglePlayerObjects,
        MultiplayerObject,
        SinglePlayerHUD,
        Env;
    public SceneObject?[] ObjectsToOffInMultiplayer = [];

    protected override void OnWake()
    {
        if (CentralVariables.GAME_TYPE != CentralVariables.gType.none)
        {
            var isSingle = CentralVariables.GAME_TYPE == CentralVariables.gType.single;
            SinglePlayerObjects.Switch(isSingle);
            SinglePlayerHUD.Switch(isSingle);
            MultiplayerObject.Switch(!isSingle);
            foreach (var each in ObjectsToOffInMultiplayer)
                each.Switch(isSingle);
        }
        Env.Switch(true);
    }
}
