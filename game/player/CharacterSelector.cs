/*
 * Each time the component is enabled, SpawnPlayer builds a resource name from the kind of game and
 * the saved index, clones it and passes the clone's PlayerController to SetupPlayer. That links
 * him with the joystick, the hub and the HUD, through which other components find him. The hub's
 * HUD must exist by then, because Introduce writes to it.
 */
using static InLevel;

/// <summary>Creates the character that was chosen in the menu, and registers him with the hub.</summary>
public class CharacterSelector : Component
{
    const int FarDistance = 35;

    [Required]
    public Joystick movementJoystick = null!;

    public PlayerController? currentPlayerController;
    public SceneObject? playerObj;

    protected override void OnEnabled() => SpawnPlayer();

    public void SpawnPlayer()
    {
        var index = PreferenceManager.CurrentCharacterIndex;
        var kind = Constant.isEventsBasedGame ? "Player/PlayerForEvents" : "Player/Player";
        if (Constant.isEventsBasedGame)
            movementJoystick.Object.Active = false;
        // If index 7 has no "Player/Player7", "Player/Player0" is used, and the saved choice stays
        // 7.
        if (!Resources.Has(kind + index))
        {
            Log.Warn($"There is no character {index}; the first one plays");
            index = 0;
        }
        if (Resources.Clone(kind + index, Object) is not { } made || made.Get<PlayerController>() is not { } player)
        {
            // Returning here leaves both fields and the hub as they were.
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
        player.joyStick = movementJoystick.Object;
        walk.MovementJoystick = movementJoystick;
        Hub.playerController = player;
        Hub.player = player.Object;
        Hub.playerCam = walk.mainCamera;
        Hub.camObject = player.cameraPivot;
        Hub.shakeEffect = player.currentPlayerShakeEffect;
        Introduce(player, Hub.mhud);
        walk.SetFar(FarDistance, true);
    }

    static void Introduce(PlayerController player, HUD hud)
    {
        hud.playerCam = player.cameraFollowExample;
        // A button that his HideSystem already has is kept.
        player.Get<HideSystem>()?.unhideButton ??= hud.unhideButton;
    }
}
