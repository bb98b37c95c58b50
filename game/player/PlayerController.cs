using Gloomhall_5;
using JoyStickNew;
using static InLevel;

/// <summary>The root of the player, through which other components reach, stop and hurt him.</summary>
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

    /// <summary>His pace, in metres per second.</summary>
    public float playerStartMovementSpeed = 4;

    public Body? rb;

    static HUD Screen => Hub.mhud;

    protected override void OnWake() => playerStartMovementSpeed = controller3DExample.movementSpeed;

    protected override void OnStart() => rb = Get<Body>();

    // -- stopping him and letting him move again

    // Scene events call these. Whatever else stops him takes his controls itself, and then nothing but its own end lets him go.

    public void StopPlayerMovement() => Controls.Change(this, Control.Walk, isTaken: true);

    public void StopPlayerRotation() => Controls.Change(this, Control.Look, isTaken: true);

    public void StopPlayerMovementRotation() => Controls.Change(this, Control.Legs, isTaken: true);

    public void ResumePlayerMovement() => Controls.Change(this, Control.Walk, isTaken: false);

    public void ResumePlayerRotation() => Controls.Change(this, Control.Look, isTaken: false);

    public void ResumePlayerMovementRotation() => Controls.Change(this, Control.Legs, isTaken: false);

    /// <summary>Called when he loses or gets back some of his controls. While he stands still, nobody can push him.</summary>
    internal void ControlsChanged()
    {
        if (Controls.Has(Control.Walk))
            RestoreNormal();
        else
        {
            playerModelController.SetAnimatorSpeed(0);
            RigidbodyFixer(-1);
        }
    }

    /// <summary>Sets the player's pace for the rest of the level.</summary>
    public void SetPace(float metresPerSecond) => playerStartMovementSpeed = controller3DExample.originalSpeed = metresPerSecond;

    /// <summary>Puts the player somewhere else. First ends whatever keeps him where he is: a hiding place, a run, a ladder, his open bag.</summary>
    /// <param name="looks">Where he looks afterwards; null leaves his view as it is.</param>
    public void PutAt(Vector3 place, Vector3? looks = null)
    {
        if (HideSystem.instance is { isHidden: true } cover)
            cover.UnhidePlayer();
        controller3DExample.runsTo?.LetHimGo();
        controller3DExample.ladder = null;
        Hub.stockInventory.Object.Switch(false);
        Position = place;
        if (looks is { } direction)
            cameraFollowExample.LookAlong(direction);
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
        Controls.Change(this, Control.Buttons, isTaken: true);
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
