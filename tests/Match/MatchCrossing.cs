namespace Tests;

/// <summary>A duel against the computer.</summary>
public sealed class MatchCrossing : Crossing
{
    static GameManagerMultiplayer Match => GameManagerMultiplayer.Instance!;

    public override string Name => "duel";

    public override bool IsOn => GameManagerMultiplayer.Instance != null;

    /// <summary>A pause only stops him, not the match.</summary>
    public override bool IsPaused => Hand.Find("Play on") != null;

    public override SceneObject? Body => Match.mControlsAdapter?.Object;

    public override IReadOnlyList<Situation> Situations =>
        [
            new("Duel: the countdown", seed => Pilot.Starts("Menu", seed).Searches().Sees("Starting in", within: 28), 12),
            new("Duel: the first steps", seed => Pilot.Starts("Menu", seed).Searches().WaitsForTheLaunch()),
            new("Duel: with a gift box", seed => Pilot.Starts("Menu", seed).Searches().WaitsForTheLaunch().Steals(2)),
        ];

    protected override IReadOnlyList<Event> Events => [new("the plan", p => p.Hits(Key.H))];
}
