/*
 * Describes the flag hunt to the crossing tests: how to bring a hunt into a certain situation, and
 * which events may strike there. Each situation starts from Hunts, which goes from the menu
 * through the choice of power-ups to a running clock, and then goes on from there.
 */
using Gloomhall_5;

namespace Tests;

/// <summary>The flag hunt, which is played in the career's house and with the same hands.</summary>
public sealed class FlagHuntCrossing : CareerCrossing
{
    static GameManager Hub => GameManager.Instance!;

    public override string Name => "flags";

    /// <summary>
    /// The scene needs both a player and a neighbour, and the event flag tells a hunt from a career
    /// level in the same house.
    /// </summary>
    public override bool IsOn => GameManager.Instance is { player: not null, neighbor: not null } && Constant.isEventsBasedGame;

    /// <summary>Here he has no pockets, and he takes flags by walking up to them.</summary>
    public override bool Uses(Pilot pilot) => true;

    public override IReadOnlyList<Situation> Situations =>
        [
            new("Hunt: the first seconds", Hunts, 8),
            new("Hunt: in a hiding place", seed => Hunts(seed).TakesCover()),
            new("Hunt: with a flag in his hand", seed => Hunts(seed).IsOverlooked().WalksTo(Hub.flagManager!.currentFlags[0]!.Position)),
            new("Hunt: the last seconds", LastSeconds, 6),
        ];

    /// <summary>
    /// Leaves out the career events that a hunt doesn't take, and adds one key press for each
    /// power-up. The key is D1 plus the enum's value, so the values must follow the order of the
    /// number keys.
    /// </summary>
    protected override IReadOnlyList<Event> Events =>
        [
            .. base.Events.Where(e => e.Name is not ("Again" or "the bag" or "a hint" or "footprints" or "a booster")),
            .. Enum.GetValues<PowerUpType>().Select(type => new Event($"{type}", p => p.Hits(Key.D1 + (int)type))),
        ];

    /// <summary>
    /// The event flag must be set before the scene is loaded, because it decides that the hunt
    /// opens. He owns two of each power-up, so one choice doesn't use up his stock.
    /// </summary>
    static Pilot Hunts(int seed)
    {
        var pilot = Pilot.Starts("Menu", seed);
        foreach (var type in Enum.GetValues<PowerUpType>())
            PreferenceManager.AddPowerUp(type, 2);
        Constant.isEventsBasedGame = true;
        SceneNames.IntermediateToMenu.Load();
        pilot.Sees("Start the hunt").Waits(0.5f);
        foreach (var type in Enum.GetValues<PowerUpType>())
            pilot.Presses(Key.D1 + (int)type);
        return pilot.Presses(Key.Enter).WaitsUntil(() => Hub.levelTimer!.isRunning);
    }

    /// <summary>
    /// He hides and isn't noticed, so the clock can run down to under 4 seconds without a catch
    /// ending the hunt.
    /// </summary>
    static Pilot LastSeconds(int seed) =>
        Hunts(seed).IsOverlooked().TakesCover().WaitsUntil(() => Hub.levelTimer!.timeRemaining < 4, within: 400);
}
