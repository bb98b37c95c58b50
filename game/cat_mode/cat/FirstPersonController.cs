using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>The cat, seen through its own eyes: it trots, jumps onto the furniture, nudges whatever is on it, and scratches.</summary>
public class FirstPersonController : Component
{
    public const float EyeHeight = 0.42f;

    /// For this many seconds after running over an edge, the cat can still jump.
    /// If the jump key is pressed before the cat has landed, the game remembers the press for twice as long.
    const float Grace = 0.15f;

    /// If the cat misses an edge by less than this many metres, it pulls itself up with its claws.
    const float ClawReach = 0.38f;

    /// The cat stops for this many seconds at the edge of furniture, so that it doesn't run straight off a table.
    const float Hesitates = 0.6f;

    /// The cat starts at a fraction of its full speed, so that it takes a single step
    /// when the key is tapped. It reaches full speed after <see cref="StrollSeconds"/>.
    const float Stroll = 0.5f,
        StrollSeconds = 0.8f;

    /// In metres. If the cat bumps its head before it has risen this far, the jump was too low for a table.
    const float LowJump = 0.9f;

    /// <summary>How near to her the cat can walk, in metres.</summary>
    public const float AtHerSkirt = 0.8f;

    public float m_WalkSpeed = 2.4f,
        m_JumpSpeed = 6,
        m_StickToGroundForce = 3,
        m_GravityMultiplier = 1.5f,
        m_StepInterval = 0.62f;

    public bool m_UseHeadBob = true;
    public MouseLook m_MouseLook = new();
    public AudioClip? m_JumpSound;

    [Required]
    public Walker m_CharacterController = null!;

    [Required]
    public Camera m_Camera = null!;

    [Required]
    public Animator catAnimator = null!;

    [Required]
    public BurstBallon ballontrigger = null!;

    [Required]
    public JumpAim jumpAim = null!;

    [Required]
    public Joystick cNAbstractController = null!;

    [Required]
    public LookPad RotateJoystick = null!;

    public bool isAttacking,
        m_Jump;

    public bool m_Jumping { get; private set; }
    public SceneObject Head => m_Camera.Object;

    Vector3 pace;

    /// <summary>Where the current jump will end.</summary>
    Vector3? landing;
    float stride,
        rising,
        takeOffHeight,
        groundedAt,
        wantedJumpAt = -1,
        edgeSince = -1,
        m_StepCycle,
        bob,
        dip;
    bool hasCrossedGap,
        hasBumped,
        isGlancing;
    readonly Holds<SceneObject> watched = new(() => { });

    static int Furniture => Layers.Mask("Default");

    protected override void OnWake() => m_CharacterController.RanInto += Nudge;

    protected override void OnEnabled()
    {
        pace = default;
        rising = 0;
        m_Jump = m_Jumping = false;
        landing = null;
        m_MouseLook.Pitch = 0;
        RotateJoystick.Turns = Head;
        RotateJoystick.PerPixel = Pointer.DegreesPerPixel / MouseLook.Sensitivity;
        RotateJoystick.PitchLimits = new(m_MouseLook.MinimumX, m_MouseLook.MaximumX);
    }

    protected override void OnDisabled()
    {
        RotateJoystick.DegreesPerStep = default;
        DisableAttack();
        SoundManager.instance?.StopCatFootSteps();
    }

    public void Place(SceneObject at)
    {
        Object.MoveTo(at.Position, at.Rotation);
        m_MouseLook.Pitch = 0;
        pace = default;
    }

    /// <summary>Turns the cat away from the wall where it was cornered, to where there is most to see.</summary>
    public void FaceTheRoom()
    {
        const int Ways = 16;
        const float Far = 8;
        Span<float> free = stackalloc float[Ways];
        for (var way = 0; way < Ways; way++)
        {
            var ahead = Vector3.Transform(Vector3.UnitZ, Turn.Yaw(way * 360f / Ways));
            free[way] = Physics.Ray(Head.Position, ahead, Far, Layers.Mask("Default"))?.Distance ?? Far;
        }
        var (best, most) = (0, 0f);
        for (var way = 0; way < Ways; way++)
            if (free[way] + (free[(way + 1) % Ways] + free[(way + Ways - 1) % Ways]) / 2 is var room && room > most)
                (best, most) = (way, room);
        Object.Rotation = Turn.Yaw(best * 360f / Ways);
    }

    /// <summary>Makes the cat look at something until the caller passes null or ends. Whoever has made it look first gets its eyes back then,
    /// or the player.</summary>
    public void Watch(SceneObject? thing, Component by)
    {
        if (thing == null)
            watched.GiveBack(by);
        else
            watched.Take(by, thing);
    }

    public bool IsWatching => !watched.All.IsEmpty;

    /// <summary>Makes the cat look at a point at once. If the cat runs off
    /// before the player has moved the view, its eyes become level again.</summary>
    public void GlanceAt(Vector3 point)
    {
        LooksUpAt(point, share: 1);
        isGlancing = true;
        TurnHead();
    }

    /// <summary>Moves the cat's eyes up or down to the point, but sideways only to where she is standing.
    /// When she bends over the cat, her face is straight above it, and the picture would otherwise show her lying on her side.</summary>
    void LooksUpAt(Vector3 point, float share)
    {
        var way = point - Head.Position;
        var side = (Teacher.Position - Head.Position) with { Y = 0 };
        side = side.Length() > 0.05f ? Vector3.Normalize(side) : Object.Forward;
        var ahead = MathF.Max(0.01f, Vector3.Dot(way, side));
        m_MouseLook.Follow(side * ahead + Vector3.UnitY * way.Y, Object, share);
    }

    protected override void OnFrame()
    {
        if (Time.Delta == 0)
        {
            Board.StopCatFootSteps();
            return;
        }
        RotateView();
        var stick = Teaching.Allows(Controls.Walk) ? new Vector2(cNAbstractController.Horizontal, cNAbstractController.Vertical) : default;
        stride = stick == default ? 0 : MathF.Min(1, stride + Time.Delta / StrollSeconds);
        var wish = (Object.Forward * stick.Y + Object.Right * stick.X) * (m_WalkSpeed * float.Lerp(Stroll, 1, stride));
        pace = Vector3.Lerp(pace, wish, 1 - MathF.Exp(-16 * Time.Delta));
        // If the player pulls back during a jump, he decides where the cat lands.
        if (stick.Y < 0)
            landing = null;
        if (landing is { } place)
            pace = PaceTo(place);
        else if (AimsAtSurface() || IsAtAnEdge() || IsAtHerSkirt())
            pace = default;
        Move();
        Animate(isWalking: stick != default && m_CharacterController.IsGrounded);
    }

    void RotateView()
    {
        var isFree = !IsWatching && !Hub.isPlayerCaught;
        m_MouseLook.XSensitivity = isFree && Teaching.Allows(Controls.Turn) ? MouseLook.Sensitivity : 0;
        m_MouseLook.YSensitivity = isFree && Teaching.Allows(Controls.Nod) ? MouseLook.Sensitivity : 0;
        // For a quick response, the window turns the view before the next step. It must not do that if the view is meant to trail behind.
        RotateJoystick.DegreesPerStep = m_MouseLook.smooth ? default : new(m_MouseLook.XSensitivity, m_MouseLook.YSensitivity);
        m_MouseLook.LookRotation(new(RotateJoystick.Horizontal, RotateJoystick.Vertical), Object);
        if (IsWatching)
            LooksUpAt(watched.All[^1].What.Position, 1 - MathF.Exp(-6 * Time.Delta));
        isGlancing &= RotateJoystick.Vertical == 0;
        if (isGlancing && pace.Length() > 1)
            m_MouseLook.Pitch *= MathF.Exp(-5 * Time.Delta);
        if (m_MouseLook.Pitch < -2)
            Teaching.Did(Lesson.LookUp);
    }

    // -- walking and jumping

    void Move()
    {
        var walker = m_CharacterController;
        var wasGrounded = walker.IsGrounded;
        if (m_Jump)
            wantedJumpAt = Time.Now;
        m_Jump = false;
        if (wasGrounded)
        {
            groundedAt = Time.Now;
            rising = 0;
        }
        if (!m_Jumping && Time.Now - groundedAt < Grace && Time.Now - wantedJumpAt < 2 * Grace)
            TakeOff();

        var gravity = Physics.Gravity.Y * m_GravityMultiplier * Time.Delta;
        var up = wasGrounded && rising <= 0 ? -m_StickToGroundForce : rising + gravity / 2;
        rising += gravity;
        walker.Move((pace with { Y = up }) * Time.Delta);
        if (walker.Touched.HasFlag(Sides.Above))
            BumpHead();
        if (m_Jumping && walker.Touched.HasFlag(Sides.Around))
            Scramble();
        if (walker.IsGrounded && !wasGrounded)
            Land();
    }

    void TakeOff()
    {
        m_Jumping = true;
        hasCrossedGap = false;
        wantedJumpAt = -1;
        rising = m_JumpSpeed;
        takeOffHeight = Position.Y;
        landing = jumpAim.Place;
        // After the jump, the cat looks straight ahead again.
        isGlancing |= landing != null;
        Board.Play(m_JumpSound);
    }

    /// <summary>
    /// Returns the speed at which the jumping cat gets to the landing place just as it has come down to the right height.
    /// </summary>
    Vector3 PaceTo(Vector3 place)
    {
        const float Fastest = 4;
        var pull = -Physics.Gravity.Y * m_GravityMultiplier;
        var seconds = (rising + MathF.Sqrt(MathF.Max(0, rising * rising + 2 * pull * (Position.Y - place.Y)))) / pull;
        var way = (place - Position) with { Y = 0 };
        return way / MathF.Max(MathF.Max(seconds, Time.Delta), way.Length() / Fastest);
    }

    void BumpHead()
    {
        hasBumped |= m_Jumping && rising > 1 && Position.Y - takeOffHeight < LowJump;
        rising = MathF.Min(rising, 0);
    }

    void Land()
    {
        dip = MathF.Min(0.09f, -rising * 0.014f);
        var hasArrived = landing is { } place && Vector3.Distance(Position, place) < 0.3f;
        if (hasBumped && !hasArrived)
            Say("Bonk! There's no room to jump here. Try from the side.");
        m_Jumping = hasBumped = false;
        landing = null;
    }

    /// <summary>Whether the jumping cat is over a piece of furniture and about to fly past it.</summary>
    bool AimsAtSurface()
    {
        if (!m_Jumping || pace == default)
            return false;
        var below = HeightBelow(Position);
        hasCrossedGap |= below < takeOffHeight - 0.3f;
        var isAnother = below > takeOffHeight + (hasCrossedGap ? -0.3f : 0.03f);
        return isAnother && HeightBelow(Position + Vector3.Normalize(pace) * 0.22f) < below - 0.2f;
    }

    bool IsAtAnEdge()
    {
        const float StepDown = 0.3f;
        if (pace == default || !m_CharacterController.IsGrounded)
            return false;
        if (HeightBelow(Position + Vector3.Normalize(pace) * 0.22f) > Position.Y - StepDown)
            edgeSince = -1;
        else if (edgeSince < 0)
            edgeSince = Time.Now;
        return edgeSince >= 0 && Time.Now - edgeSince < Hesitates;
    }

    /// Whether the cat is about to bump into her. It stops while it can still see her, because any closer, it would look up her skirt.
    bool IsAtHerSkirt()
    {
        const float PastHer = 0.85f;
        if (pace == default || !Hub.teacher.Active || Vector3.Distance(Teacher.Position, Position) > AtHerSkirt)
            return false;
        var way = (Teacher.Position - Position) with { Y = 0 };
        return Vector3.Dot(pace, way) > PastHer * pace.Length() * way.Length();
    }

    static float HeightBelow(Vector3 feet) =>
        Physics.Ray(feet + Vector3.UnitY * 0.3f, -Vector3.UnitY, 4, Furniture)?.Point.Y ?? float.MinValue;

    void Scramble()
    {
        if (pace == default)
            return;
        var ahead = Position + Vector3.Normalize(pace) * (m_CharacterController.Radius + 0.1f) + Vector3.UnitY * ClawReach;
        var isClear = Physics.Ray(Position + Vector3.UnitY * ClawReach, pace, m_CharacterController.Radius + 0.12f, Furniture) == null;
        if (!isClear || Physics.Ray(ahead, -Vector3.UnitY, ClawReach, Furniture) is not { Normal.Y: > 0.8f } ledge)
            return;
        var missing = ledge.Point.Y + 0.06f - Position.Y;
        rising = MathF.Max(rising, MathF.Sqrt(2 * -Physics.Gravity.Y * m_GravityMultiplier * missing));
    }

    void Nudge(Collision bump)
    {
        if (bump.Normal.Y < 0.8f && bump.Other.Body is { IsFixed: false } loose)
            loose.PushAt(pace * 0.1f, bump.Point);
    }

    // -- animation and sounds

    void Animate(bool isWalking)
    {
        catAnimator.Set("Walk", isWalking);
        catAnimator.Set("Jump", m_Jumping);
        if (isWalking)
            Board.PlayCatFootSteps();
        else
            Board.StopCatFootSteps();
        SetLocalPosition(isWalking);
    }

    /// <summary>The view bobs with each step, dips at a landing, and sinks when the cat's head tilts to one side.</summary>
    void SetLocalPosition(bool isWalking)
    {
        m_StepCycle += (m_CharacterController.Velocity with { Y = 0 }).Length() * Time.Delta / m_StepInterval;
        bob += ((isWalking ? 1 : 0) - bob) * 0.25f;
        dip *= MathF.Exp(-7 * Time.Delta);
        var sway = m_UseHeadBob ? bob * 0.008f * MathF.Sin(m_StepCycle * MathF.Tau) - dip : 0;
        var height = EyeHeight + sway - MathF.Abs(m_MouseLook.Roll) * 0.005f;
        Head.LocalPosition = new(0, float.Lerp(Head.LocalPosition.Y, height, 0.6f), 0);
        TurnHead();
    }

    void TurnHead() => Head.LocalRotation = Turn.Of(m_MouseLook.Pitch, 0, m_MouseLook.Roll);

    // -- scratching

    public void EnableAttack()
    {
        if (isAttacking)
            return;
        isAttacking = true;
        var blows = Picker.IsBlowing;
        if (blows)
            Picker.pickedItem!.Blow();
        else
            Board.PlayAttackSound();
        catAnimator.Trigger(blows ? "Throw" : "Attack");
        ballontrigger.Swipe();
        Later(nameof(DisableAttack), 3.5f);
    }

    public void DisableAttack()
    {
        isAttacking = false;
        Cancel(nameof(DisableAttack));
    }
}
