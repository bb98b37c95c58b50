/// <summary>Makes the player that was chosen in the menu, and introduces him to the hub.</summary>
public class CharacterSelector : Component
{
    const int FarDistance = 35;

    public Joystick? movementJoystick;
    public PlayerController? currentPlayerController;
    public SceneObject? playerObj;

    protected override void OnEnabled() => SpawnPlayer();

    public void SpawnPlayer()
    {
        movementJoystick ??= GameManager.Instance?.mhud?.joystickControl;
        var index = PreferenceManager.CurrentCharacterIndex;
        var kind = Constant.isEventsBasedGame ? "Player/PlayerForEvents" : "Player/Player";
        if (Constant.isEventsBasedGame && movementJoystick.Exists())
            movementJoystick.Object.Active = false;
        if (!Resources.Has(kind + index))
        {
            Log.Warn($"There is no character {index}; the first one plays");
            index = 0;
        }
        if (Resources.Clone(kind + index, Object) is not { } made || made.Get<PlayerController>() is not { } player)
        {
            Log.Error($"Nobody can play: there is no player \"{kind}{index}\"");
            return;
        }
        made.LocalPosition = new(6.7f, 0, 10.8f);
        playerObj = made;
        currentPlayerController = player;
        SetupPlayer(player);
    }

    public void SetupPlayer(PlayerController player)
    {
        var walk = player.controller3DExample;
        player.joyStick = movementJoystick?.Object;
        if (walk != null)
            walk.MovementJoystick = movementJoystick;
        if (GameManager.Instance is { } hub)
        {
            hub.playerController = player;
            hub.player = player.Object;
            hub.playerCam = walk?.mainCamera;
            hub.camObject = player.cameraPivot;
            hub.shakeEffect = player.currentPlayerShakeEffect;
            if (hub.mhud is { } hud)
                Introduce(player, hud);
        }
        walk?.SetFar(FarDistance, true);
    }

    static void Introduce(PlayerController player, HUD hud)
    {
        hud.playerCam = player.cameraFollowExample;
        player.Get<HideSystem>()?.unhideButton ??= hud.unhideButton;
    }
}
