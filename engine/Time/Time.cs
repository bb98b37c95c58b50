namespace Engine;

/// <summary>The clocks of the game. Game time follows <see cref="Scale"/>; real time passes whatever the scale.</summary>
public static class Time
{
    internal static double Exact,
        ExactReal;

    /// <summary>
    /// How fast game time runs: 1 is normal, 0 stands still. If several components
    /// <see cref="Hold">hold</see> time, the slowest scale wins.
    /// </summary>
    public static float Scale { get; private set; } = 1;

    static readonly Holds<float> holds = new(Settle);

    /// <summary>
    /// Slows or stops time until the holder releases it, is switched off or is destroyed. If the holder calls this again, only its last call counts.
    /// </summary>
    public static void Hold(Component holder, float scale) => holds.Take(holder, scale);

    /// <summary>Ends this component's hold on time, if it has one. Other holds still count.</summary>
    public static void Release(Component holder) => holds.GiveBack(holder);

    static void Settle()
    {
        Scale = holds.All.IsEmpty ? 1 : float.MaxValue;
        foreach (var (_, scale) in holds.All)
            Scale = MathF.Min(Scale, scale);
        Scale = Math.Clamp(Scale, 0, Fastest);
    }

    /// Holders can speed time up to this scale. At a much higher one, a step would take longer to work out than it lasts,
    /// and the game would stand still.
    const float Fastest = 20;

    /// <summary>Game steps per second. The window draws as often as the display allows, and blends between steps.</summary>
    public static int StepsPerSecond { get; set; } = 30;

    /// <summary>Seconds between two physics steps.</summary>
    public static float PhysicsStep { get; set; } = 0.02f;

    public static float Now => (float)Exact;
    public static float RealNow => (float)ExactReal;

    /// <summary>Game seconds that pass in this step.</summary>
    public static float Delta => RealDelta * Scale;

    public static float RealDelta => 1f / StepsPerSecond;

    /// <summary>Game seconds covered by the current callback: a whole game step, or a physics step within it.</summary>
    public static float CallbackDelta => InPhysicsStep ? PhysicsStep : Delta;

    internal static bool InPhysicsStep { get; set; }

    /// <summary>The number of the current game step.</summary>
    public static int Step { get; internal set; }

    /// <summary>The date and time. Once a test has set it, it advances with the game's steps.</summary>
    public static DateTime Today => setDate is { } date ? date.AddSeconds(ExactReal - setAt) : DateTime.Now;

    static DateTime? setDate;
    static double setAt;

    public static void SetDate(DateTime? date)
    {
        setDate = date;
        setAt = ExactReal;
    }

    internal static void Reset()
    {
        Exact = 0;
        ExactReal = 0;
        Step = 0;
        StepsPerSecond = 30;
        PhysicsStep = 0.02f;
        InPhysicsStep = false;
        SetDate(null);
    }
}
