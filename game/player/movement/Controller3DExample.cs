using Gloomhall_5;
using static InLevel;

namespace JoyStickNew;

/// <summary>Moves the player through the house, steered by the joystick and the direction of his view.
/// He walks, jumps, falls and crouches, and slows down when he is tired.</summary>
public class Controller3DExample : Component
{
    const float FallSpeed = 9.8f,
        StrongestJump = 100;

    /// Once the speed of a jump has fallen below this value, in metres per second, the jump no longer lifts him.
    const float LeastLift = 5;

    const float TrapDamage = 30,
        SprintSoundFrom = 3.2f;
    const float ClimbSpeed = 1.8f,
        LooksAtLadder = 0.3f;

    public CharacterProperties normalCharacterProperties = new(),
        crouchedCharacterProperties = new(),
        lowEnergyModeProperties = new();

    /// <summary>His current size and speed.</summary>
    [Fresh]
    public CharacterProperties properties = new();

    public PlayerController? playerController;

    /// <summary>True while he is running from the teacher.</summary>
    public bool isSprinting;

    public event Action? onPlayerJump,
        onPlayerLanded;

    /// <summary>Raised when a foot comes down.</summary>
    public event Action? onStep;

    /// <summary>True once he has reached the speed in <see cref="properties"/>.</summary>
    public bool isCompleted;

    public float lerpSpeed = 15,
        ROTATE_SPEED = 2;

    /// <summary>In metres per second, before <see cref="movementSpeedMultiple"/> is applied.</summary>
    public float movementSpeed = 5;

    /// <summary>His normal walking speed. Unless he crouches or is tired, he moves at least this fast,
    /// and no faster than <see cref="sprintSpeed"/>.</summary>
    public float originalSpeed;

    public float sprintSpeed = 5,
        speedLerpValue = 1,
        movementSpeedMultiple = 1.3f;

    /// <summary>How fast he tips over, in degrees per second.</summary>
    public float fallSpeed = 40;

    public float jumpForce = 15,
        gravityJump = 14,
        verticalVelocity;

    /// <summary>The energy that a hard landing costs, and how far he must fall for a landing to count as hard, in metres.</summary>
    public float fallingDamage = 10,
        jumpHeightForDepletion = 2;

    public Joystick? MovementJoystick;

    [Required]
    public SceneObject mainCamera = null!;

    /// <summary>His foot in a bear trap, shown when one has caught him.</summary>
    public SceneObject? trappedFoot;

    public bool canJump = true,
        canSprint = true,
        canCrouch = true;
    public bool isCrouch,
        isJumping,
        isFalling;

    /// <summary>While false, he doesn't move, even in the air.</summary>
    public bool isActive => isAutonomousRun || Controls.Has(Control.Walk);

    /// <summary>True while the run button is held.</summary>
    public bool isSprint;

    public bool isRotateTutorial;

    /// <summary>Moves the camera while he runs, controlled by its parameter "Sprint".</summary>
    public Animator? cameraController;

    /// <summary>The direction of the joystick: sideways and forwards.</summary>
    public Vector3 movement;

    /// <summary>Where he left the ground, and where he came down.</summary>
    public Vector3 jumpPoint,
        landPoint;

    /// <summary>Where he is running by himself, if anywhere.</summary>
    [Fresh]
    public PlayerRunPoint? runsTo;

    /// <summary>True while he runs forwards by himself.</summary>
    public bool isAutonomousRun => runsTo is { IsRunning: true };

    /// <summary>The ladder that he is standing at, if any. Walking forwards then leads up, and walking backwards leads down.</summary>
    [Fresh]
    public SceneObject? ladder;

    /// <summary>True while he runs and makes progress. It is false if he runs against a wall or is worn out.</summary>
    public bool IsRunningAhead => isSprint && canSprint && (Velocity with { Y = 0 }).Length() > 0.5f;

    bool isTired;
    Walker? walker;
    SceneObject? body;
    AudioSource? voice;
    Vector3 lastGround;

    PlayerModelController? Model => playerController?.playerModelController;
    PlayerSoundsHaandler? Sounds => playerController?.playerSoundsHandler;

    /// <summary>True while he stands on something.</summary>
    public bool IsGrounded => walker is { IsGrounded: true };

    /// <summary>The velocity at which he actually moves.</summary>
    public Vector3 Velocity => isActive && walker.Exists() ? walker.Velocity : default;

    protected override void OnStart()
    {
        originalSpeed = movementSpeed;
        voice = Get<AudioSource>();
        playerController = Get<PlayerController>();
        walker = Get<Walker>();
        body = Object.Child("Cocoon");
        properties = normalCharacterProperties;
        lastGround = Position;
    }

    protected override void OnFrame()
    {
        if (!isCompleted)
            EaseIntoMode();
        Grow();
        if (!isActive)
            return;

        var stick = isAutonomousRun ? null : MovementJoystick;
        movement = stick.Exists() ? new(stick.Horizontal, 0, stick.Vertical) : default;
        if (isAutonomousRun || isSprint && canSprint && movement == default)
            movement = Vector3.UnitZ;
        if (movement == default)
            Model?.SetAnimatorSpeed(0);
        // Moving backwards or to the left counts as walking too; otherwise he would glide silently, and never get tired.
        else if (!isRotateTutorial)
            Model?.SetAnimatorSpeed(isSprint || isSprinting ? 1 : 0.5f);
        CommonMovementMethod(movement);
    }

    void EaseIntoMode()
    {
        var share = MathF.Min(1, lerpSpeed * Time.Delta);
        movementSpeed = float.Lerp(movementSpeed, properties.movementSpeed, share);
        ROTATE_SPEED = float.Lerp(ROTATE_SPEED, properties.turningSpeed, share);
        isCompleted = MathF.Abs(properties.movementSpeed - movementSpeed) < 0.01f;
        if (body.Exists())
            body.LocalPosition = body.LocalPosition with { Y = properties.characterModelYPOS };
    }

    /// <summary>Changes his size gradually. This often takes much longer than the change of speed.</summary>
    void Grow()
    {
        if (!walker.Exists() || walker.Height == properties.colliderHeight && walker.Radius == properties.colliderRadius)
            return;
        var share = MathF.Min(1, lerpSpeed * Time.Delta);
        var before = walker.Height;
        walker.Height = Towards(walker.Height, properties.colliderHeight);
        walker.Radius = Towards(walker.Radius, properties.colliderRadius);
        walker.Center = new(0, walker.Height / 2, 0);
        // The point that the teacher looks for sinks with him. It must not end up lower than his body,
        // or she wouldn't see him crouching in front of her.
        if (playerController?.playerPointForRaycasrFromEnemy is { } chest)
            chest.LocalPosition *= walker.Height / before;

        float Towards(float now, float wanted) => MathF.Abs(wanted - now) < 0.002f ? wanted : float.Lerp(now, wanted, share);
    }

    // -- moving

    void CommonMovementMethod(Vector3 wanted)
    {
        if (!walker.Exists())
            return;
        var direction = Level(mainCamera.Exists() ? Vector3.Transform(wanted, mainCamera.Rotation) : wanted);
        Model?.Toggle_OnGrounded(walker.IsGrounded);
        Face(direction);
        ChangeSpeed(isMoving: direction != default);

        TryJump();
        verticalVelocity = Math.Clamp(verticalVelocity - gravityJump * Time.Delta, 0, StrongestJump);
        var lift = verticalVelocity >= LeastLift ? verticalVelocity : 0;
        var way = direction * (movementSpeed * movementSpeedMultiple) + Vector3.UnitY * (lift - FallSpeed);
        walker.Move((ladder.Exists() ? Climb(ladder, way) : way) * Time.Delta);
        if (walker.IsGrounded)
        {
            lastGround = Position;
            // Checked in every step. If this waited until he touches another object, a fall onto a staircase
            // would count as a landing only at the bottom of the stairs.
            CheckLandingOn();
        }
        Model?.SetClimb(ladder.Exists() && !walker.IsGrounded);
        Model?.SetJump(!walker.IsGrounded);
    }

    /// <summary>Returns his movement on a ladder. He neither falls nor jumps there, and the keys for walking make him climb.</summary>
    Vector3 Climb(SceneObject ladder, Vector3 way)
    {
        // The ladder leans, so only the rung in front of him shows where it is.
        var rung = ladder.Position + ladder.Forward * (Position.Y - ladder.Position.Y + 0.5f);
        var ahead = Vector3.Dot(Level(way), Level(rung - Position));
        if (IsGrounded && ahead < LooksAtLadder)
            return way;
        isJumping = isFalling = false;
        lastGround = Position;
        // He is kept in the centre of the ladder, because beside the rungs he could move neither up nor down.
        var alongIt = Level(rung - Position) * (way with { Y = 0 }).Length();
        return ahead > LooksAtLadder ? alongIt with { Y = ClimbSpeed }
            : ahead < -LooksAtLadder ? new(0, -ClimbSpeed, 0)
            : default;
    }

    static Vector3 Level(Vector3 way)
    {
        way.Y = 0;
        var length = way.Length();
        return length > 0.00001f ? way / length : default;
    }

    void Face(Vector3 direction)
    {
        if (!body.Exists() || direction == default || Vector3.DistanceSquared(direction, body.Forward) <= 0.2f)
            return;
        body.Rotation = Quaternion.Slerp(body.Rotation, Turn.Towards(direction), MathF.Min(1, ROTATE_SPEED * Time.Delta));
    }

    void ChangeSpeed(bool isMoving)
    {
        var state = playerController?.playerState ?? PlayerState.NORMAL;
        var runs = isMoving && isSprinting && state is not (PlayerState.CROUCH or PlayerState.LOW_ENERGY);
        Sounds?.Toggle_Sprint_Audio(runs && movementSpeed > SprintSoundFrom);
        if (isSprint && canSprint)
            movementSpeed = sprintSpeed;
        else
            movementSpeed += (runs ? speedLerpValue : -speedLerpValue) * Time.Delta;

        var slowest = state switch
        {
            PlayerState.LOW_ENERGY => lowEnergyModeProperties.movementSpeed,
            PlayerState.CROUCH => crouchedCharacterProperties.movementSpeed,
            _ => originalSpeed,
        };
        // A power-up can make him walk faster than he can run.
        movementSpeed = MathF.Max(slowest, MathF.Min(movementSpeed, canSprint ? sprintSpeed : slowest));
    }

    void TryJump()
    {
        if (!HUD.IsJump || HUD.isJumped)
            return;
        if (!canJump)
        {
            // Marks the press as handled. Otherwise, pressing the button while he can't jump would make him jump later.
            HUD.isJumped = true;
            return;
        }
        if (!walker!.IsGrounded)
            return;
        HUD.isJumped = true;
        verticalVelocity = jumpForce;
        Sounds?.PlaySound(SoundType.JUMP_VOICE);
        jumpPoint = Position;
        isJumping = true;
        onPlayerJump?.Invoke();
        playerController?.playerEnergyHandler.ConsumeJumpEnergy();
    }

    // -- leaving the ground and landing

    protected override void Collided(Collision collision)
    {
        if (
            collision.Other.Tag != Constant.TAG.TRAP
            || collision.Other.Object.InParents<TrapPlacement>() is not { CanDamage: true, sparesHim: false } trap
        )
            return;
        PlayerHurtEnergy(TrapDamage, "Bear trap!");
        trap.MarkBearTrapUsed();
        trappedFoot.Switch(true);
        Hub.ShakeCameraForTime(0.6f);
    }

    protected override void CollisionEnded(Collider other) => Later(nameof(CheckForFalling), 0.2f);

    public void CheckForFalling()
    {
        if (IsGrounded || isFalling)
            return;
        isFalling = true;
        if (!isJumping)
            jumpPoint = lastGround;
    }

    public void CheckLandingOn()
    {
        if (!IsGrounded || !isJumping && !isFalling)
            return;
        landPoint = Position;
        isJumping = isFalling = false;
        onPlayerLanded?.Invoke();
        if (MathF.Abs(landPoint.Y - jumpPoint.Y) >= jumpHeightForDepletion && !CouldHaveWalked(jumpPoint, landPoint))
            PlayerHurtEnergy(fallingDamage);
    }

    /// <summary>Whether he could have walked there almost as directly as he jumped. A hop down the stairs is no fall.</summary>
    static bool CouldHaveWalked(Vector3 from, Vector3 to)
    {
        const float Reach = 1,
            Detour = 1.3f;
        return Navigation.Nearest(from, Reach) is { } start
            && Navigation.Nearest(to, Reach) is { } end
            && Navigation.Metres(start, end) < Vector3.Distance(from, to) * Detour;
    }

    public void PlayerHurtEnergy(float damage) => PlayerHurtEnergy(damage, "Ouch!");

    /// <param name="by">What hurt him. This is shown beside the energy that it cost.</param>
    public void PlayerHurtEnergy(float damage, string by)
    {
        playerController?.playerEnergyHandler.ConsumeLongJumpEnergy(damage, by);
        Sounds?.PlaySound(SoundType.HURT);
        Hub.HurtEffect();
    }

    // -- ways to move

    public void ToggleCrouchMode()
    {
        if (!isCrouch && !canCrouch)
        {
            Economy.Say("Too tired to crouch! A fizzy pop helps.");
            return;
        }
        isCrouch = !isCrouch;
        canJump = canSprint = !isCrouch && !isTired;
        Model?.SetCrouch(isCrouch);
        Hub.mhud.ChangeSitButtonState(isCrouch);
        TakeMode();
    }

    public void ToggleLowEnergyMode(bool b)
    {
        if (b == isTired)
            return;
        isTired = b;
        canCrouch = !b;
        canJump = canSprint = !b && !isCrouch;
        TakeMode();
    }

    /// <summary>Changes his size and speed. If he crouches, he stays down until he gets up himself, tired or not.</summary>
    void TakeMode()
    {
        var (mode, state) =
            isCrouch ? (crouchedCharacterProperties, PlayerState.CROUCH)
            : isTired ? (lowEnergyModeProperties, PlayerState.LOW_ENERGY)
            : (normalCharacterProperties, PlayerState.NORMAL);
        playerController?.ChangePlayerState(state);
        playerController?.itemsHolder.ShowArms();
        properties = mode;
        isCompleted = false;
    }

    public void SprintStart()
    {
        cameraController?.Set("Sprint", true);
        isSprint = true;
        movementSpeed = 9;
        Model?.SetAnimatorSpeed(1);
    }

    public void SprintEnd()
    {
        cameraController?.Set("Sprint", false);
        isSprint = false;
        movementSpeed = 3;
        Model?.SetAnimatorSpeed(0.5f);
    }

    public void Toggle_Player_Sprint(bool b) => isSprinting = b;

    public void Toggle_PlayerAudioSource(bool b)
    {
        if (voice.Exists())
            voice.Enabled = b;
    }

    public void FootStepsSound()
    {
        // The walking clip, which calls this method, continues for a moment after he stops or jumps.
        if (!IsGrounded || movement == default)
            return;
        Sounds?.PlaySound(SoundType.WALK);
        onStep?.Invoke();
    }

    /// <summary>Tips him over when the level is lost.</summary>
    public void FallOnRightSide() => Run(TipOver(-90));

    IEnumerator<Wait> TipOver(float angle)
    {
        // The angle is kept in a variable, because a pitch that is read back from a rotation never exceeds 90 degrees.
        var angles = Object.LocalAngles;
        var tipped = Turn.Signed(angles.X);
        while (tipped < MathF.Abs(angle) && !HeadMeetsSomething())
        {
            tipped = MathF.Min(tipped + fallSpeed * Time.Delta, MathF.Abs(angle));
            Object.LocalAngles = angles with { X = tipped };
            yield return Wait.NextFrame;
        }
    }

    /// <summary>Returns whether his head touches something. He then stops falling, or the camera would end up inside it.</summary>
    bool HeadMeetsSomething() =>
        Physics.SphereSweep(mainCamera.Position, 0.15f, Object.Forward, 0.3f, ~Layers.Mask(Constant.LAYER.PLAYER)) != null;

    /// <summary>Sets how far the player can see.</summary>
    public void SetFar(int far, bool isSettingDefaultFar)
    {
        var distance = isSettingDefaultFar && Constant.explicitPlayerCameraFar > 0 ? Constant.explicitPlayerCameraFar : far;
        if (mainCamera.Get<Camera>() is { } camera)
            camera.Far = distance;
    }
}
