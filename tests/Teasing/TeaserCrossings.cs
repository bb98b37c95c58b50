/*
 * Describes the teasing chair and the hammer booth as two places of play, each of which can tell
 * whether it is on, whether it can be played now and whether it still answers the player.
 * Situations gives named starting points, each made from a seed. Obeys makes one real move through
 * the pilot and compares her state, or the state of the head, before and after.
 */
namespace Tests;

/// <summary>Her chair: props, cards and pages.</summary>
public sealed class TeaserCrossing : Crossing
{
    public override string Name => "chair";

    public override bool IsOn => SceneNames.GamePlayTeaserMode.IsActive();

    /// <summary>
    /// A page on top or the open wheel popup would catch the click, so neither counts as play.
    /// </summary>
    public override bool IsPlayed => IsOn && !Pilot.Teaser.IsCovered && !Pilot.Teaser.fortuneWheel.fortuneWheelPopup.Active;

    /// <summary>She answers a poke in the belly, once she has finished with what came before.</summary>
    public override bool Obeys(Pilot pilot)
    {
        // Input is blocked while she reacts, so the poke waits. If a page comes up meanwhile, the
        // wait ends and the answer is false.
        pilot.WaitsUntil(() => !TeaserModeUIController.isItemApplying || !IsPlayed, within: 20);
        if (!IsPlayed)
            return false;
        var before = Pilot.Reaction;
        pilot.Hits("Body").Waits(0.2f);
        // Either sign will do: the input is blocked again, or her animation has changed.
        return TeaserModeUIController.isItemApplying || Pilot.Reaction != before;
    }

    public override IReadOnlyList<Situation> Situations =>
        [
            new("Chair: she is bored", seed => Pilot.Teases(seed: seed)),
            .. Content.Teaser.Props.All.Select(prop => new Situation($"Chair: {prop.Name}", seed => Teases(seed).Hits(prop.Key), 8)),
        ];

    /// <summary>
    /// The coins are set before the scene loads.
    /// </summary>
    static Pilot Teases(int seed) => Pilot.Teases(() => PreferenceManager.CoinsBalance = 5000, seed);
}

/// <summary>The hammer booth.</summary>
public sealed class HammerCrossing : Crossing
{
    public override string Name => "hammer";

    public override bool IsOn => SceneNames.Bonkfest.IsActive();

    /// <summary>
    /// The pattern also fails when there is no round at all, so a missing controller counts as not
    /// being played.
    /// </summary>
    public override bool IsPlayed => Time.Scale > 0 && MiniGameControllers.instance is { IsOver: false };

    /// <summary>Somebody comes up within a few seconds, and goes down when he is hit.</summary>
    public override bool Obeys(Pilot pilot)
    {
        pilot.WaitsUntil(() => Next() != null || !IsPlayed, within: 5);
        // The head is looked up again after the wait, which may also have ended because play
        // stopped or time ran out.
        if (Next() is not { } next)
            return false;
        var face = Camera.Main!.ToScreen(next.Position + new Vector3(0, 0.5f, 0)).AsVector2();
        pilot.Clicks(face).Waits(0.1f);
        // The head may be gone altogether by now, so Exists is asked before CanBeHit.
        return !next.Exists() || !next.CanBeHit;

        static CharacterCreator? Next() => World.FindAll<CharacterCreator>().Find(hole => hole.CanBeHit);
    }

    public override IReadOnlyList<Situation> Situations =>
        [new("Hammer: before the round", Booth), new("Hammer: the round", seed => Booth(seed).Waits(5).Presses("Play"), 32)];

    static Pilot Booth(int seed)
    {
        var pilot = Pilot.Starts(() => [], seed);
        SceneNames.Bonkfest.Load();
        return pilot.Waits(1);
    }
}
