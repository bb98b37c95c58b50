using Gloomhall_5;
using JoyStickNew;
using static InLevel;

/// <summary>One of the two players in a match. On his own machine he gets the keys, the mouse and the camera;
/// on the other machine, his copy only follows his messages.</summary>
public class ControlsAdapter : Component
{
    const float TrappedSeconds = 5,
        SeatedLower = 0.7f;

    /// <summary>The position of the stolen gift box in the thief's view. It stays there, wherever he looks.</summary>
    public static readonly Vector3 BeforeHisEyes = new(0, -0.62f, 0.72f);

    [Required]
    public Controller3DExampleMultiplayer player = null!;

    [Required]
    public AnimController mAnimController = null!;

    [Required]
    public InteractionWithViewMultiplayer view = null!;

    /// <summary>Everything that the other player sees of him.</summary>
    [Required]
    public SceneObject PlayerMesh = null!;

    /// <summary>Shows the thief's last look at the neighbour, before the film of the catch takes over.</summary>
    public Camera? catchCamera;

    /// <summary>The point on the thief that the bot's eyes look for.</summary>
    public SceneObject? intrudorPointForRaycasrFromEnemy;

    public float eyeHeight = 1.05f;

    [Fresh]
    public Joystick? MovementJoystick;

    [Fresh]
    public LookPad? RotateJoystick;

    [Fresh]
    public CameraFollowExampleMultiplayer? myCam;

    [Fresh]
    public bool isIntrap,
        isAlreadySit;

    /// <summary>True while a page, a film or the end of the match has taken his controls.</summary>
    public bool DisablePlayerControls => !Controls.Has(Control.Legs);

    public NetworkView mPhotnoView => Get<NetworkView>()!;
    public bool isFingerDown => RotateJoystick is { IsTouched: true };

    protected override void OnStart()
    {
        var match = GameManagerMultiplayer.Instance!;
        // Both players go with their match, wherever they were made.
        Object.SetParent(match.Object);
        if (!mPhotnoView.IsMine)
            return;
        MovementJoystick = match.CnControls.InChildren<Joystick>();
        RotateJoystick = match.CnControls.InChildren<LookPad>()!;
        myCam = match.myCam;
        myCam.TurnsBy(RotateJoystick);
        player.mainCamera = myCam.Object;
        player.cameraAnimator = myCam.Get<WalkingSway>();
        view.Toggle_CheckingWith_View(true);
        // The box hangs from the camera, because his body turns only as he walks.
        // Attached to the body, the box would slide into a corner of the screen.
        if (PlayerMesh.Get<PlayerAnimationEvents>()?.GiftBox is { } box)
        {
            box.Object.SetParent(myCam.Object, keepWorldPose: false);
            box.Object.LocalPosition = BeforeHisEyes;
        }

        HUD.Instance!.multiplayerControlAdapter = this;
        Hub.multiplayerControlerAdpter = this;
        Hub.playerCam = myCam.Object;
        match.mUIControllerMultiplayer.mControlAdapter = this;
    }

    protected override void OnFrame()
    {
        if (myCam == null || DisablePlayerControls)
            return;
        if (!isAlreadySit)
            player.Movement(MovementJoystick!.Horizontal, MovementJoystick.Vertical);
        // Read even while the pad isn't touched, because a mouse moves before the pad counts as touched. At rest the pad reads 0.
        myCam.rotate(RotateJoystick!.Horizontal, RotateJoystick.Vertical);
    }

    public void DisableMesh() => ShowBody(false);

    public void ShowBody(bool isSeen)
    {
        foreach (var part in PlayerMesh.AllInChildren<SkinnedModel>())
            part.Enabled = isSeen;
    }

    public SceneObject? GetCamPosition() => myCam?.Object;

    public SceneObject GetNeighbourPosition() => player.Object;

    // -- running and sitting

    bool holdsRun;

    public void SprintStart()
    {
        holdsRun = true;
        if (!isIntrap)
            player.EnableSprint();
    }

    public void SprintEnd()
    {
        holdsRun = false;
        player.DisableSprint();
    }

    public void OnSitPressed() => Sit(true);

    public void OnStandPressed() => Sit(false);

    void Sit(bool sits)
    {
        mAnimController.setAnim((int)(sits ? AnimController.AnimState.SIT : AnimController.AnimState.IDLE));
        isAlreadySit = sits;
        player.cameraAnimator!.Enabled = false;
        myCam!.MoveTo(sits ? eyeHeight - SeatedLower : eyeHeight);
    }

    // -- traps

    public void PlayerStuckInTrap(float seconds = TrappedSeconds)
    {
        Cancel(nameof(disableTrappedEffect));
        player.DisableSprint();
        player.OnTrapCollide();
        isIntrap = true;
        myCam?.Get<Camera>()!.MotionBlur = 1;
        Later(nameof(disableTrappedEffect), seconds);
    }

    public void disableTrappedEffect()
    {
        myCam?.Get<Camera>()!.MotionBlur = 0;
        isIntrap = false;
        player.DefaultControls();
        if (holdsRun)
            player.EnableSprint();
    }

    // -- doors

    public void interactWithDoorLocal(string pTarget)
    {
        Logger.Log($"View {mPhotnoView.Id} uses {pTarget}");
        CommonMethods.Call_RPC(mPhotnoView, nameof(interactWithDoor), Recipients.Others, pTarget);
    }

    [Remote]
    public void interactWithDoor(string pTarget)
    {
        if (!mPhotnoView.IsMine && World.WithName(pTarget)?.Get<DoorManual>() is { isLocked: false } door)
            door.InterActDoorRemoteCall();
    }
}
