using JoyStickNew;
using static InLevel;

/// <summary>The player's body. It walks, holds things and throws them, and its arms follow his view.</summary>
public class PlayerModelController : Component
{
    public SceneObject? TorsoBone,
        LeftShoulderBone,
        RightShoulderBone;

    /// <summary>The player's camera.</summary>
    [Required]
    public SceneObject followObject = null!;

    /// <summary>How far the shoulders turn inwards while he holds something, in degrees.</summary>
    public float angleForShoulder = 30;

    /// <summary>How far the left and the right arm are raised while he holds something, in degrees.</summary>
    public Vector2 offsetForArms = new(0.4f, 0.4f);

    public PlayerAnimatorController animatorController = new();
    public bool isHolding = true,
        isLeftHandHolding = true;
    public PlayerController? playerController;
    public SceneEvent eventOnJump = new(),
        eventOnLanding = new();

    /// <summary>Seconds to wait before a jump or a landing takes effect.</summary>
    public float waitBeforeOnJump,
        waitBeforeOnLanding;

    /// <summary>The pitch of the shoulders at rest. If both are 0, they are measured at the start.</summary>
    public float armoffset,
        rightArmOffset;

    Controller3DExample? Movement => playerController?.controller3DExample;

    protected override void OnStart()
    {
        animatorController.Init(Get<Animator>());
        playerController = InParents<PlayerController>();
        if (Movement is not { } movement)
            return;
        movement.onPlayerJump += OnJump;
        movement.onPlayerLanded += OnLanding;
    }

    protected override void OnEnabled() => CheckItem();

    /// <summary>Makes him hold his item again after his body has been hidden.</summary>
    public void CheckItem()
    {
        if (Hub.inventoryManager.currentItem is not { } item || !item.Exists())
            return;
        if (item.itemHoldingProperty == ItemHoldingType.DOUBLE_HAND)
            DoubleHandHolding(true);
        else if (item.itemHoldingProperty == ItemHoldingType.SINGLE_HAND)
            SingleHandHolding(true);
    }

    // -- actions

    public void SingleHandHolding(bool b)
    {
        ResetOffsets();
        Play(AnimationType.SINGLE_HAND, b);
        isHolding = b;
    }

    public void DoubleHandHolding(bool b)
    {
        SingleHandHolding(b);
        Play(AnimationType.DOUBLE_HAND, b);
        isLeftHandHolding = b;
    }

    public void ResetOffsets() => armoffset = rightArmOffset = 0;

    public void Throw_SingleHanded() => Play(AnimationType.THROW_SH, false);

    public void Throw_DoubleHanded()
    {
        Throw_SingleHanded();
        Play(AnimationType.THROW_DH, false);
    }

    public void Toggle_OnGrounded(bool b) => Play(AnimationType.ONGROUND, b);

    public void SetCrouch(bool b) => Play(AnimationType.CROUCH, b);

    public void SetAnimatorSpeed(float speed) => animatorController.PlayAnimationType(AnimationType.FORWARD, speed);

    public void SetJump(bool b) => Play(AnimationType.JUMP, b);

    /// <summary>Puts his hands on the ladder, one above the other.</summary>
    public void SetClimb(bool on) => Play(AnimationType.CLIMB, on);

    void Play(AnimationType type, bool on) => animatorController.PlayAnimationType(type, on);

    // -- what his steps and jumps trigger

    public void FootStepsSound() => Movement?.FootStepsSound();

    public void ConsumeWalkingEnergy() => playerController?.playerEnergyHandler.ConsumeWalkingEnergy();

    public void OnJump() => Later(nameof(_OnJump), waitBeforeOnJump);

    public void OnLanding() => Later(nameof(_OnLanding), waitBeforeOnLanding);

    void _OnJump() => eventOnJump.Invoke();

    void _OnLanding() => eventOnLanding.Invoke();

    // -- following the view, after the animation has moved the bones

    protected override void OnLateFrame()
    {
        // The camera turns along with the pivot above it, so its own angles say nothing.
        // Its direction is therefore measured relative to the parent of his body.
        var look = Quaternion.Inverse(Object.Parent?.Rotation ?? Quaternion.Identity) * followObject.Rotation;
        var angles = Gloomhall_5.UtilityMethods.ClampedEulerAngles(Turn.Angles(look));
        Object.LocalAngles = new(0, angles.Y, 0);
        if (TorsoBone.Exists())
            TorsoBone.LocalAngles = new(angles.X, 0, 0);
        if (isHolding && LeftShoulderBone.Exists() && RightShoulderBone.Exists())
            HoldUp(LeftShoulderBone, RightShoulderBone);
    }

    void HoldUp(SceneObject left, SceneObject right)
    {
        Vector3 leftAngles = Gloomhall_5.UtilityMethods.ClampedEulerAngles(left.LocalAngles),
            rightAngles = Gloomhall_5.UtilityMethods.ClampedEulerAngles(right.LocalAngles);
        if (armoffset == 0 && rightArmOffset == 0)
        {
            armoffset = leftAngles.X;
            rightArmOffset = rightAngles.X;
        }
        if (isLeftHandHolding)
            left.LocalAngles = new(armoffset - offsetForArms.X, angleForShoulder, leftAngles.Z);
        right.LocalAngles = new(rightArmOffset - offsetForArms.Y, -angleForShoulder, rightAngles.Z);
    }
}
