using Gloomhall_5;
using JoyStickNew;
using static InLevel;

/// <summary>The root of the player, through which other components reach, stop and hurt him.</summary>
/// <remarks>Stopping him and letting him move again can't be nested: the last call wins.</remarks>
public class PlayerController : Component
{
    /// <summary>Tags of the places where the walking lesson begins and ends.</summary>
    public const string LearnsToWalk = "ForwardTutorial",
        HasLearntToWalk = "HideForwardTutorial";

    public SceneObject? joyStick;

    /// <summary>Turns as the player looks around.</summary>
    [Required]
    public SceneObject cameraPivot = null!;

    [Required]
    public Controller3DExample controller3DExample = null!;

    [Required]
    public CameraFollowExample cameraFollowExample = null!;

    [Required]
    public InteractionWithView interactionWithView = null!;

    [Required]
    public ItemsHolder itemsHolder = null!;

    [Required]
    public PlayerModelController playerModelController = null!;

    [Required]
    public PlayerEnergyHandler playerEnergyHandler = null!;

    [Required]
    public PlayerSoundsHaandler playerSoundsHandler = null!;

    [Required]
    public CameraShake currentPlayerShakeEffect = null!;

    /// <summary>The player's chest, which is all that the teacher looks for. It sinks when he crouches, so a sofa can hide it.</summary>
    [Required]
    public SceneObject playerPointForRaycasrFromEnemy = null!;

    public PlayerState playerState;
    public int counter;

    // Read from the player's components at the start, and restored when he can move again.
    public float playerStartMovementSpeed = 4,
        playerStartRotationSpeed = 250;

    public Body? rb;

    static HUD Screen => Hub.mhud;

    /// <summary>The component that turns the hub's camera.</summary>
    static CameraFollowExample? Look => Hub.playerCam?.Get<CameraFollowExample>();

    /// <summary>Reads the player's normal speeds before a level's first lesson can stop him.</summary>
    protected override void OnWake()
    {
        // An opening shot may already have set his speed to 0. In that case, his normal speed is used.
        var legs = controller3DExample;
        playerStartMovementSpeed = legs.movementSpeed > 0 ? legs.movementSpeed : legs.normalCharacterProperties.movementSpeed;
        if (cameraFollowExample.RotationSpeed > 0)
            playerStartRotationSpeed = cameraFollowExample.RotationSpeed;
    }

    protected override void OnStart() => rb = Get<Body>();

    // -- stopping him and letting him move again

    public void StopPlayerMovement()
    {
        controller3DExample.isActive = false;
        controller3DExample.movementSpeed = controller3DExample.originalSpeed = 0;
        playerModelController.SetAnimatorSpeed(0);
    }

    public void StopPlayerRotation()
    {
        if (Look is { } look)
            look.isActive = false;
        cameraFollowExample.RotationSpeed = 0;
    }

    public void StopPlayerMovementRotation()
    {
        StopPlayerMovement();
        StopPlayerRotation();
        Hub.IsInputAllowed = false;
    }

    public void ResumePlayerMovement()
    {
        Hub.IsInputAllowed = true;
        controller3DExample.isActive = true;
        controller3DExample.originalSpeed = playerStartMovementSpeed;
    }

    /// <summary>Sets the player's pace for the rest of the level, even if he is stopped in the meantime.</summary>
    public void SetPace(float metresPerSecond)
    {
        playerStartMovementSpeed = metresPerSecond;
        if (controller3DExample.isActive)
            controller3DExample.originalSpeed = metresPerSecond;
    }

    public void ResumePlayerRotation()
    {
        cameraFollowExample.RotationSpeed = playerStartRotationSpeed;
        Hub.IsInputAllowed = true;
        if (Look is { } look)
            look.isActive = true;
    }

    public void ResumePlayerMovementRotation()
    {
        ResumePlayerMovement();
        ResumePlayerRotation();
        RestoreNormal();
    }

    /// <summary>Keeps others from pushing the player for half of <paramref name="delay"/>,
    /// or until <see cref="RestoreNormal"/> if it is below 0.</summary>
    public void RigidbodyFixer(float delay)
    {
        if (rb.Exists())
        {
            rb.IsFixed = true;
            rb.IsFast = false;
        }
        if (delay >= 0)
            Later(nameof(RestoreNormal), delay * 0.5f);
    }

    public void RestoreNormal()
    {
        if (rb.Exists())
        {
            rb.IsFixed = false;
            rb.IsFast = true;
        }
    }

    public void ToggleCrouchMode() => controller3DExample.ToggleCrouchMode();

    // -- what happens to the player

    public void ChangePlayerState(PlayerState state)
    {
        if (state == PlayerState.NONE)
            return;
        playerState = state;
        Hub.stockInventory.Object.Active = false;
        switch (state)
        {
            case PlayerState.ELECTRIC_SHOCK:
                Hub.ShowScreenElectricEffect(2);
                OnLevelFailState();
                break;
            case PlayerState.EXPLOSION:
                Hub.ShakeCameraForTime(2);
                OnLevelFailState();
                break;
            case PlayerState.ELECTRICBOMBEXPLODE:
                Screen.ExplodeBomb();
                Hub.ShakeCameraForTime(2);
                OnLevelFailState();
                break;
            case PlayerState.LIZZARDBITTEN:
                LizardBittenState();
                break;
            case PlayerState.BEES_BITTEN:
                BittenBy(itemsHolder.beesParticleOnScreen);
                break;
            case PlayerState.PIRANAFISHBITTEN:
                BittenBy(itemsHolder.PiranaFishEffect);
                break;
            case PlayerState.ANTBITTEN:
                BittenBy(itemsHolder.AntsBitenEffect);
                break;
            case PlayerState.LEVELFAIL:
                OnLevelFailState();
                break;
        }
    }

    /// <summary>The swarm is seen first, and felt a second later.</summary>
    void BittenBy(SceneObject? swarm)
    {
        swarm.Switch(true);
        Later(nameof(LizardBittenState), 1);
    }

    public void LizardBittenState()
    {
        Hub.HurtEffect();
        Hub.ShakeCameraForTime(2);
        OnLevelFailState();
    }

    public void SimpleLevelFail() => OnLevelFailState();

    /// <summary>Does nothing; kept for content that calls it.</summary>
    public void DelayedFail() { }

    /// <summary>True once something has felled the player and the level is lost.</summary>
    public bool IsDown { get; private set; }

    /// <summary>Tips the player over, and loses the level.</summary>
    void OnLevelFailState()
    {
        IsDown = true;
        interactionWithView.Toggle_CheckingWith_View(false);
        interactionWithView.SeeNothing();
        Screen.ToggleHudItems(false);
        Hub.neighbourController.NavAgent.Enabled = false;
        controller3DExample.Later(nameof(Controller3DExample.FallOnRightSide), 0.7f);
        playerModelController.animatorController.ResetSpeed();
        Screen.LevelFailed(2.5f, LevelFailCase.PrankFailed);
    }

    // -- looking at something

    public void RotateCameraTowards(Vector3 point)
    {
        var direction = point - Position;
        if (direction.LengthSquared() > 1e-10f)
            Run(TurnLook(Vector3.Normalize(direction)));
    }

    IEnumerator<Wait> TurnLook(Vector3 direction)
    {
        while (Vector3.DistanceSquared(direction, cameraPivot.Forward) > 0.2f)
        {
            cameraPivot.Rotation = Quaternion.Slerp(cameraPivot.Rotation, Turn.Towards(direction), MathF.Min(1, 5 * Time.Delta));
            yield return Wait.NextFrame;
        }
    }

    // -- the first walking lesson

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == LearnsToWalk && PreferenceManager.getForwardTutorialValue() == 0)
        {
            other.Enabled = false;
            Constant.LogDesignEvent("ForwardTutorial:Start");
            StopPlayerRotation();
            // Turns him to where he should walk. He can't turn by himself until he has walked, so facing a wall he would be stuck.
            Tween.Rotate(cameraPivot, Turn.Angles(Turn.Towards(other.Object.Forward)), new() { Time = 0.7f });
            Screen.ShowForwardTutorialScreen();
        }
        else if (other.Tag == HasLearntToWalk)
        {
            if (PreferenceManager.getForwardTutorialValue() == 0)
                ResumePlayerRotation();
            PreferenceManager.setForwardTutorialValue(1);
            Screen.HideForwardTutorialScreen();
        }
    }
}
