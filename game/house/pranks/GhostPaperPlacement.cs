/// <summary>The spot for a paper ghost, a potion or a match, which the player puts down with a tap.
/// The ID of the thing decides whether the teacher is called, is filmed, or finds the prank by herself.</summary>
public class GhostPaperPlacement : PrankSpot
{
    [Flags]
    enum Effect
    {
        None = 0,
        ArmsRoute = 1,
        CallsHer = 2,
        Filmed = 4,
        Vanishes = 8,
        HidesMower = 16,
        Burns = Filmed | ArmsRoute | CallsHer,
    }

    static readonly Dictionary<int, Effect> effects = new()
    {
        [41] = Effect.ArmsRoute,
        [45] = Effect.ArmsRoute | Effect.CallsHer,
        [46] = Effect.Vanishes | Effect.Filmed | Effect.CallsHer,
        [47] = Effect.Vanishes | Effect.Burns,
        [48] = Effect.Burns,
        [49] = Effect.Burns | Effect.Vanishes,
        [50] = Effect.Burns,
        [51] = Effect.Burns | Effect.HidesMower,
        [52] = Effect.Burns,
    };

    public static event Action? IsVandalized;

    /// <summary>True once a prank of this kind has been set since the game began.</summary>
    public static bool isVandalize;

    /// <summary>The object that is shown once the prank is set.</summary>
    public SceneObject? paper;
    public bool paperPlaced;
    public WayPoint? SaunaWaypoint;
    public AudioClip? dameVorlaDialogue;
    public SceneObject? CinematicCamera;

    /// <summary>The button that is shown when the player comes near and has the right thing.</summary>
    public SceneObject? targetBtn2;

    WayPoint?[] Route => neighbor?.wayPointMovement.wayPointsData ?? [];

    public bool getVandalizeBool() => isVandalize;

    protected override void Approached()
    {
        if (CanSet(paperPlaced))
            targetBtn2.Switch(true);
    }

    public override void OnInteraction()
    {
        if (!CanSet(paperPlaced))
            return;
        LetHimWalk();
        paperPlaced = isVandalize = true;
        Withdraw();
        paper.Switch(true);
        UpdateHint();

        var effect = effects.GetValueOrDefault(DependencyObjectId);
        if (effect.HasFlag(Effect.Vanishes))
            Run(DelayedSwitch.After(paper, 2, false));
        if (effect.HasFlag(Effect.Filmed))
            CinematicCamera.Switch(true);
        if (effect.HasFlag(Effect.ArmsRoute))
            ArmRoute();
        if (effect.HasFlag(Effect.CallsHer))
            CallHer();
        if (effect.HasFlag(Effect.HidesMower) && World.WithTag("MowingMachine")?.Get<Model>() is { } mower)
            mower.Enabled = false;
    }

    void ArmRoute()
    {
        foreach (var place in Route)
        {
            place?.Get<BoxCollider>()?.Enabled = true;
            place?.Get<AngryAnimation>()?.Enabled = true;
        }
    }

    void CallHer()
    {
        if (Route.FirstOrDefault() is not { } first || neighbor?.NavAgent is not { } agent)
            return;
        agent.Destination = first.Position;
        var body = neighbor.Object.Child(1);
        body.LookAt(first.Position with { Y = body.Position.Y });
    }
}
