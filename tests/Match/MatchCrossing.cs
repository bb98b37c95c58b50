/*
 * Lists moments of a duel and things that can happen in one, for the base class to combine. A
 * situation starts a new match from its seed and leads the pilot to the moment; an event then acts
 * on that pilot. MatchCrossing plays against the computer and sets up scenes by moving or hiding
 * BotClone. RivalCrossing puts a real server and a Guest in its place, which sends the packets
 * that another player's game would send.
 */
using static CentralVariables;

namespace Tests;

/// <summary>A duel against the computer.</summary>
public class MatchCrossing : Crossing
{
    protected static GameManagerMultiplayer Match => GameManagerMultiplayer.Instance!;

    public override string Name => "duel";

    public override bool IsOn => GameManagerMultiplayer.Instance != null;

    /// <summary>A pause only stops him, not the match.</summary>
    public override bool IsPaused => Hand.Find("Play on") != null;

    /// <summary>
    /// Null as long as he has no body, as during the search and the countdown.
    /// </summary>
    public override SceneObject? Body => Match.mControlsAdapter?.Object;

    /// Whoever sits stays there until he stands up.
    public override void Learns(Pilot pilot)
    {
        if (Hand.Find("Stand") != null)
            pilot.Presses("Stand");
    }

    /// <summary>
    /// The calls nest from the inside out: Alone(Plays(seed)).Steals(2) launches the match, hides
    /// her and then steals, so she can't interfere with the theft.
    /// </summary>
    public override IReadOnlyList<Situation> Situations =>
        [
            new("Duel: the search", seed => Pilot.Starts("Menu", seed).Searches(), 9),
            new("Duel: the countdown", seed => Pilot.Starts("Menu", seed).Searches().Sees("Starting in", within: 28), 14),
            new("Duel: the first steps", Plays),
            new("Duel: a pause", seed => Plays(seed).Presses(Key.Escape)),
            new("Duel: sitting", seed => Plays(seed).Presses(Key.C)),
            new("Duel: in her glue", seed => Plays(seed).RunsInto(Match.mtraps[0], () => Match.mControlsAdapter!.isIntrap), 6),
            new("Duel: a fright", seed => MeetsHer(Plays(seed)).Sees("What a fright!", within: 20), 9),
            new("Duel: taking a gift box", seed => Alone(Plays(seed)).Takes("Gift box 2"), 1.5f),
            new("Duel: with a gift box", seed => Alone(Plays(seed)).Steals(2)),
            new("Duel: the film of the catch", IsCaught, 5),
            new("Duel: the film of the getaway", seed => Escapes(Alone(Plays(seed)).Steals(2)), 5),
            new("Duel: the result", seed => TimeIsUp(Plays(seed)).Sees("Your time is up"), 12),
            new("Duel: the rematch", seed => TimeIsUp(Plays(seed)).Sees("Your time is up").Presses("Rematch")),
        ];

    /// <summary>
    /// These may strike in any situation, so TimeIsUp and MeetsHer do nothing when the match isn't
    /// running or one of the two has no body.
    /// </summary>
    protected override IReadOnlyList<Event> Events =>
        [
            new("the plan", p => p.Hits(Key.H)),
            new("she meets him", p => MeetsHer(p)),
            new("time is up", p => TimeIsUp(p)),
            new("running and sitting down", p => p.Holds(Key.LeftShift, () => p.Presses(Key.C))),
        ];

    protected static Pilot TimeIsUp(Pilot pilot)
    {
        // Leaves one second on the clock instead of ending the match, so the game comes to the end
        // by its own path.
        if (Match.Now == GameManagerMultiplayer.Stage.Running)
            Match.mUIControllerMultiplayer.levelTime = 1;
        return pilot;
    }

    static Pilot Plays(int seed) => Pilot.Starts("Menu", seed).Searches().WaitsForTheLaunch();

    /// He has the house to himself until he has done what comes next.
    static Pilot Alone(Pilot pilot)
    {
        // She stays hidden until MeetsHer makes her active again.
        Match.BotClone!.Active = false;
        return pilot;
    }

    static Pilot Escapes(Pilot pilot)
    {
        // Puts him 4 m beside the exit and a little above the ground, so that he still has to walk
        // into it himself.
        Match.mControlsAdapter!.Position = Match.exitColliders.Child(0).Position + new Vector3(4, 0.1f, 0);
        return pilot.RunsInto(Match.exitColliders.Child(0));
    }

    /// She comes round the corner and looks at him.
    static Pilot MeetsHer(Pilot pilot)
    {
        if (Match.BotClone is { } she && Match.mControlsAdapter is { } he)
        {
            she.Active = true;
            // Looks for walkable ground within 2 m of a point 1.5 m in front of him, and falls
            // back on his own place, for instance if he faces a wall. Dropping Y from the
            // direction keeps her upright when they stand at different heights.
            var at = Navigation.Nearest(he.Object.ToWorldPoint(new(0, 0, 1.5f)), 2) ?? he.Position;
            she.MoveTo(at, Turn.Towards((he.Position - at) with { Y = 0 }));
        }
        return pilot;
    }

    /// After a fright, whoever has a gift box is caught for good.
    static Pilot IsCaught(int seed)
    {
        // It takes two meetings: the first gives him the fright, then he steals a box with her out
        // of the way, and the second, after a pause, catches him. That his controls are disabled
        // shows that the film has begun.
        var pilot = MeetsHer(Plays(seed)).Sees("What a fright!", within: 20);
        Alone(pilot).Steals(2).Waits(9);
        return MeetsHer(pilot).WaitsUntil(() => Match.mControlsAdapter!.DisablePlayerControls, within: 20);
    }
}

/// <summary>A duel against somebody at another machine.</summary>
public sealed class RivalCrossing : MatchCrossing
{
    /// <summary>
    /// Shared by the situations, which replace both, and the events, which act through them. They
    /// are static, so only one such match can be set up at a time.
    /// </summary>
    static RoomServer? server;
    static Guest? rival;

    public override string Name => "duel for two";

    public override IReadOnlyList<Situation> Situations =>
        [
            new("For two: the thief's countdown", AsTheThief, 14),
            new("For two: the thief", seed => Meets(AsTheThief(seed), "Neighbour", z: 8)),
            new("For two: the thief's result", seed => IsDrawn(Meets(AsTheThief(seed), "Neighbour", z: 8)), 12),
            new("For two: the thief's invitation", seed => IsDrawn(Meets(AsTheThief(seed), "Neighbour", z: 8)).Presses("Rematch"), 16),
            new("For two: the film of the getaway", Escapes, 6),
            new("For two: her countdown", AsHer, 9),
            new("For two: her traps", seed => AsHer(seed).Presses("Lay traps"), 16),
            new("For two: she", seed => Meets(AsHer(seed).Presses("Lay traps").Presses("Ready"), "Thief", z: 30)),
            new("For two: she waits for him", seed => AsHer(seed).Presses("Lay traps").Presses("Ready").WaitsForTheLaunch(), 40),
        ];

    /// <summary>
    /// Replaces the list of the duel against the computer; only the end of time is taken over, as
    /// there is no BotClone to move here.
    /// </summary>
    protected override IReadOnlyList<Event> Events =>
        [
            new("time is up", p => TimeIsUp(p)),
            Hears("the other player leaves", () => rival!.Dispose()),
            Hears("the server goes", () => server!.Dispose()),
            Hears("the other player comes", () => rival!.Sends(Message.ToOthers, Guest.Make, (byte)0, Other, 8f, 0f, 20f, 0f)),
            Hears("the other player reports a catch", () => Reports(MP_MODE.Neighbor, Mission_State.Caught)),
            Hears("the other player reports an escape", () => Reports(MP_MODE.Theif, Mission_State.Escaped)),
            Hears("the other player asks for a rematch", () => rival!.Calls("ReplayConfirmationPopup")),
            Hears("the other player agrees to a rematch", () => rival!.Calls("IsRematch", TypeCode.Boolean, true)),
            Hears("the other player refuses a rematch", () => rival!.Calls("IsRematch", TypeCode.Boolean, false)),
        ];

    /// <summary>
    /// Worked out anew at each use, since GAME_MODE is the role of the player under test and the
    /// guest must take the opposite one.
    /// </summary>
    static string Other => GAME_MODE == MP_MODE.Theif ? "Neighbour" : "Thief";

    /// <summary>
    /// Each value follows its TypeCode, which goes out as one byte, while the cast to int makes the
    /// value four.
    /// </summary>
    static void Reports(MP_MODE winner, Mission_State state) =>
        rival!.Calls("remoteMissionComplete", TypeCode.Int32, (int)winner, TypeCode.Int32, (int)state);

    static Event Hears(string what, Action happens) =>
        new(
            what,
            pilot =>
            {
                happens();
                // The server answers in real time, so the pilot goes on for 0.3 real seconds, in
                // which the packet or the broken connection can reach the game.
                var arrives = Time.RealNow + 0.3f;
                pilot.WaitsUnhurried(() => Time.RealNow > arrives);
            }
        );

    static Pilot AsTheThief(int seed)
    {
        // Whoever is in the room first becomes the thief, so the guest may enter only after the
        // player. AsHer does it the other way round.
        var pilot = Begins(seed).Searches(port: server!.Port).WaitsUnhurried(() => Network.IsInRoom);
        rival = new(server);
        rival.Enters();
        return pilot.WaitsUnhurried(() => Match.Now == GameManagerMultiplayer.Stage.Preparing);
    }

    static Pilot AsHer(int seed)
    {
        var pilot = Begins(seed);
        rival = new(server!);
        // The guest has made the room before the player searches, which leaves her role to the
        // player.
        rival.Enters();
        pilot.Searches(port: server!.Port).WaitsUnhurried(() => Match.Now == GameManagerMultiplayer.Stage.Preparing);
        return pilot.Sees("You are Dame Vorla", within: 10);
    }

    static Pilot Begins(int seed)
    {
        var pilot = Pilot.Starts("Menu", seed);
        // Every situation gets an empty server on a free port. An event may have disposed of the
        // guest or the server already, so both must bear a second Dispose.
        rival?.Dispose();
        server?.Dispose();
        server = RoomServer.Start(System.Net.IPAddress.Loopback, 0)!;
        return pilot;
    }

    static Pilot Meets(Pilot pilot, string other, float z)
    {
        pilot.WaitsForTheLaunch();
        // The guest has no game that would make its figure, so this packet does. It is sent after
        // the launch, and the wait lasts until both figures exist here.
        rival!.Sends(Message.ToOthers, Guest.Make, (byte)0, other, 8f, 0f, z, 0f);
        return pilot.WaitsUnhurried(() => GameManagerMultiplayer.Thief != null && GameManagerMultiplayer.Neighbour != null);
    }

    static Pilot Escapes(int seed)
    {
        var pilot = Meets(AsTheThief(seed), "Neighbour", z: 8).Steals(2);
        // Unlike in the duel against the computer, he is put right at the exit, and the wait is
        // for the level to be complete.
        Match.mControlsAdapter!.Position = Match.exitColliders.Child(0).Position;
        return pilot.WaitsUnhurried(() => Match.isLevelComplete);
    }

    /// The thief's clock counts, and it has run out.
    static Pilot IsDrawn(Pilot pilot)
    {
        // Works from the thief's side while the match is running, because TimeIsUp changes nothing
        // in another stage.
        TimeIsUp(pilot).WaitsUnhurried(() => Match.isLevelComplete);
        return pilot.Sees("Your time is up");
    }
}
