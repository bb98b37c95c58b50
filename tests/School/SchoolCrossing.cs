/*
 * Supplies the school's part of a crossing: situations to start from, and events that can break
 * into them. A situation pairs a name with a start that takes a seed and returns a pilot, and some
 * add an action to carry on with. Events either press keys through the pilot or change the game
 * directly, so they can strike in states no key would reach. The static helpers below build on the
 * Pupil moves and on each other, and those that events use check for themselves whether the moment
 * suits them.
 */
using badStundent;
using static badStundent.InSchool;
using static Tests.Pupil;
using Prefs = PrefManagerVovAvuMode;

namespace Tests;

/// <summary>The school: lessons, films, her chase and her grip, offers and the mini game, crossed with all that can come in between.</summary>
public sealed class SchoolCrossing : Crossing
{
    public override string Name => "school";

    public override bool IsOn => SchoolScenes.IsActive;

    /// <summary>
    /// Null while the player's object is missing or inactive in the scene.
    /// </summary>
    public override SceneObject? Body => Hub.playerControllerTP is { ActiveInScene: true } player ? player : null;

    /// <summary>
    /// Tries to pick something up as proof that the game still responds. The mini game passes
    /// without a try, and so does a level with nothing left to fetch.
    /// </summary>
    public override bool Uses(Pilot pilot)
    {
        if (IsMiniGame)
            return true;
        // The hand must be empty first, or the old item would satisfy the IsHolding check below at
        // once.
        if (Thrower.IsHolding)
            pilot.Hits(Key.Q).Waits(1);
        var item = Nearest(item => item is { CanBeFetched: true, IsPowerUp: false, itemType: not PickableTypes.Tutorial });
        return item == null || pilot.Gets(item.Thing, () => Thrower.IsHolding);
    }

    /// <summary>
    /// The starts are lambdas, so listing the situations loads no scene; a level is entered only
    /// when a start is called with its seed.
    /// </summary>
    public override IReadOnlyList<Situation> Situations =>
        [
            new("The first day", seed => Attends(0, seed), 15, pilot => pilot.Fetches(PickableTypes.Tutorial)),
            new("The microwave's lesson", seed => Learns(1, seed), 12, pilot => pilot.Works(World.Find<MicrowaveBlastReaction>()!)),
            new(
                "The lesson about scratching",
                seed => Learns(2, seed),
                8,
                pilot => pilot.Faces(() => Hub.teacher, within: 1).Presses(Key.F)
            ),
            new("The lesson about throwing", seed => Learns(3, seed), 15, pilot => pilot.Fetches(PickableTypes.Burger)),
            new("The opening of a lesson", seed => Opens(4, seed), 6),
            new("Carrying something at school", seed => Holds("Plunger", seed)),
            new("A classmate is hit", seed => Holds("Plunger", seed).ThrowsAt(Classmate), 9),
            new("Dame Vorla is hit at school", seed => Holds("Ketchup", seed).ThrowsAt(() => Hub.teacher), 9),
            new("Her chase at school", seed => Angers(seed), 15),
            new("In her grip at school", seed => Angers(seed).WaitsUntil(() => Hub.isPlayerCaught, within: 40), 12),
            new("He slips at school", Slips, 3),
            new("A finished task's page", seed => Finishes(seed), 6),
            new("A power-up is offered", seed => IsOffered(seed), 5),
            new("A food fight", seed => Fights(seed), 12),
            new("The mini game's first lesson", seed => Visits(seed, isTaught: false), 5),
            new("The mini game", seed => Visits(seed), 30, pilot => ThrowsAllTheTime(pilot)),
            new("She stands in front of him", seed => Visits(seed), 12, pilot => pilot.StepsTowards(Hub.teacher.Position, seconds: 9)),
            new("The boss fight begins", seed => Bursts(seed), 9),
        ];

    protected override IReadOnlyList<Event> Events =>
        [
            new("she comes for him", _ => SheComes()),
            new(
                "caught at school",
                pilot =>
                {
                    SheComes();
                    // SheComes only sets her on him, so the catch itself still has to be awaited.
                    // If he is already caught, SheComes does nothing and the wait looks for the
                    // screen that follows.
                    pilot.GoesOnFor(25, _ => pilot.WaitsUntil(() => Ui.reviveScreen is { Active: true }, within: 25));
                }
            ),
            new(
                "caught and freed at school",
                pilot =>
                {
                    SheComes();
                    // The limit of 30 leaves 5 beyond the wait of 25 for pressing the button.
                    pilot.GoesOnFor(
                        30,
                        _ => pilot.WaitsUntil(() => Ui.reviveScreen is { Active: true }, within: 25).Presses("Wriggle free")
                    );
                }
            ),
            new("a thing thrown at school", pilot => pilot.Hits(Key.Q)),
            new("a scratch", pilot => pilot.Hits(Key.F)),
            new("a hint at school", pilot => pilot.Hits(Key.D1).Waits(0.8f).Hits(Key.V)),
            new("a thing fetched for an ad", pilot => pilot.Hits(Key.I).Waits(0.8f).Hits(Key.V)),
            new("Again at school", pilot => pilot.Hits(Key.Escape).Waits(0.8f).Hits(Key.R)),
            new("to the other part of the school", pilot => pilot.Hits(Key.K)),
            new("he slips", _ => Spill()),
            new("the last task is done", _ => Wins()),
            new("an offer at school", _ => IsOfferedNow()),
        ];

    /// <summary>
    /// Like Attends, but the interaction, scratch and throw lessons stay untaught, so they can
    /// still appear. Enrol sets only the level number when Veteran.IsPlaying holds.
    /// </summary>
    static Pilot Learns(int level, int seed)
    {
        var pilot = Pilot.Starts(() => [], seed);
        Enrol(level, isTaught: false);
        return pilot.Waits(0.1f).Begins();
    }

    /// <summary>
    /// Leaves out Begins, which would press on until the HUD shows, so that events can fall into
    /// the opening.
    /// </summary>
    static Pilot Opens(int level, int seed)
    {
        var pilot = Pilot.Starts(() => [], seed);
        Enrol(level);
        return pilot.Waits(1).Presses(Key.Enter);
    }

    static Pilot Holds(string item, int seed)
    {
        var pilot = Attends(7, seed);
        Hands(item);
        return pilot.Waits(0.3f);
    }

    static void SheComes()
    {
        if (!SchoolScenes.IsActive || IsMiniGame || !Hub.teacher.Active || Hub.isPlayerCaught)
            return;
        // Puts her on walkable ground near a point 1.5 to his side, or leaves her where she is if
        // none lies within 3. She is moved before she notices him, so the chase starts close by.
        InSchool.Teacher.NavAgent.Warp(Navigation.Nearest(Hub.player.Position + Vector3.UnitX * 1.5f, 3) ?? Hub.teacher.Position);
        InSchool.Teacher.Notice();
    }

    static Pilot Angers(int seed)
    {
        var pilot = Attends(4, seed);
        SheComes();
        return pilot.Waits(1);
    }

    /// <summary>
    /// Lays a puddle at his feet, and does nothing if the Hub has none to clone.
    /// </summary>
    static void Spill() => Hub.waterPuddle?.Clone(position: Hub.player.Position with { Y = 0.006f });

    /// <summary>His traps may do their work at any moment, even while she is holding him.</summary>
    static void Wins()
    {
        if (IsMiniGame)
            return;
        // Counts towards each task until it is done, so a task needing three hits gets three
        // calls. One call may advance several tasks, hence the check before each. A task tied to
        // certain items is credited with the first of them.
        foreach (var task in ThisLevel.tasks)
            while (!task.IsDone)
                ThisLevel.Count(task.Kind, task.thrownItemName.Count > 0 ? task.thrownItemName[0] : null);
    }

    static void IsOfferedNow()
    {
        // No offer is forced in the mini game, during a prank or while he holds a paid item.
        if (!IsMiniGame && !IsPrankOn && !PaidItem.IsInHand)
            Ui.offers.EnableVGP();
    }

    static Pilot Slips(int seed)
    {
        var pilot = Attends(4, seed);
        Spill();
        return pilot.Waits(0.1f);
    }

    static Pilot Finishes(int seed)
    {
        var pilot = Attends(8, seed);
        // Relies on level 8 having a task that three scratches complete. The pilot returns without
        // waiting, so the page is met as it comes up.
        for (var times = 0; times < 3; times++)
            ThisLevel.Count(TaskKind.ScratchKid);
        return pilot;
    }

    static Pilot IsOffered(int seed)
    {
        var pilot = Attends(4, seed);
        Ui.offers.EnableVGP();
        return pilot;
    }

    static Pilot Fights(int seed)
    {
        var pilot = Attends(11, seed);
        // Needs a level with a bully, such as 11; elsewhere this would fail on null.
        ThisLevel.bully!.OnHitReaction();
        return pilot;
    }

    static Pilot Visits(int seed, bool isTaught = true)
    {
        var pilot = Pilot.Starts(() => [], seed);
        // Must be set before the scene loads, so that the mini game starts with or without its
        // lesson.
        Prefs.IsMiniGameTutorial = !isTaught;
        Scenes.Load(ConstantDivadizediGame.miniGamemode);
        return pilot.Waits(0.7f).Steers(Hub.player);
    }

    static void ThrowsAllTheTime(Pilot pilot)
    {
        // Never returns by itself, so the caller has to cut it short. The result of Aims is
        // ignored: he throws even when she got out of his sight.
        while (true)
        {
            pilot.Hits(Chance.Of(new[] { Key.D1, Key.D2, Key.D3, Key.D7, Key.C })).Waits(0.6f);
            pilot.Aims(Hub.teacher, upAndDown: true);
            pilot.Hits(Key.Q).Waits(2);
        }
    }

    static Pilot Bursts(int seed)
    {
        var pilot = Visits(seed);
        // Takes the whole temper meter in one blow, then one aimed throw follows.
        Ui.temper.DamageAi(TemperMeter.Full);
        pilot.Waits(1.5f).Hits(Key.D1).Waits(0.3f).Aims(Hub.teacher, upAndDown: true);
        return pilot.Hits(Key.Q).Waits(0.5f);
    }
}
