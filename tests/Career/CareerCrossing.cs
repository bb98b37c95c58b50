/*
 * Supplies the career's share of a crossing test: situations that bring a level to a delicate
 * moment, and events that can come in between. A situation starts from a seed and returns a Pilot
 * who is already at that moment, and some also say how he plays on from there. The seed picks the
 * level too, so a run can be repeated with the same number. The base class Crossing gets the lists
 * and the checks on the state of the game through overrides, and the private methods below them
 * build the longer openings.
 */
using Content;
using Gloomhall_5;
using static ItemName;

namespace Tests;

/// <summary>The career: films, lessons, hiding places and her grip, crossed with all that can come in between.</summary>
public class CareerCrossing : Crossing
{
    static GameManager Hub => GameManager.Instance!;

    public override string Name => "career";

    /// <summary>
    /// Needs both a player and a neighbour, and leaves out games based on events.
    /// </summary>
    public override bool IsOn => GameManager.Instance is { player: not null, neighbor: not null } && !Constant.isEventsBasedGame;

    public override SceneObject? Body => GameManager.Instance?.player is { ActiveInScene: true } player ? player : null;

    /// <summary>
    /// A stopped clock means that he isn't in control. Otherwise a captured mouse or a Pause button
    /// on the screen is enough.
    /// </summary>
    public override bool IsPlayed => Time.Scale > 0 && (Input.IsCaptured || Hand.Find("Pause") != null);

    /// Until he has bought something, he has only his bag.
    public override void Learns(Pilot pilot)
    {
        // Opens the bag once the message about the coins is on the screen, but not while the game
        // is stopped or halted, when the key might be lost.
        if (IsPlayed && !GameLoop.Halted && pilot.Reads.Any(text => text.StartsWith("Here are some coins")))
            pilot.Hits(Key.I).Waits(0.6f);
    }

    public override bool Uses(Pilot pilot)
    {
        // Makes a book of its own, so this works in a level that has none. The attempt counts once
        // the book is carried.
        var book = Resources.Clone($"ItemsToSpawn/{BOOK}")!.Get<ItemCollection>()!;
        return pilot.Gets(book.Object, () => book.IsCarried);
    }

    /// <summary>
    /// Situations come in two kinds: those with a start written out here, and Walkthroughs, which
    /// name a level and one of its instructions. A start must leave the game at the moment that its
    /// name tells, because the events come in from there.
    /// </summary>
    public override IReadOnlyList<Situation> Situations =>
        [
            new(
                "Fire hazard: beside Pudrick",
                seed => Plays("Ep4_FireHazard", seed).WalksTo(9.2, 0, 10.8).Taps("Unlock the door").Waits(1.2f).WalksTo(11.2, 0, 10.6)
            ),
            new(
                "First level: along the wall behind the coat",
                seed => Pilot.Plays("Ep1Lvl1Tutorial", seed).Sees("W, A, S and D").WalksTo(8, 0, 31.5).WalksTo(8, 0, 27.5),
                30,
                pilot => pilot.Sees("press E to open it").WalksTo(9.4, 0, 22).WalksTo(9.4, 0, 20).WalksTo(5.3, 0, 20).WalksTo(5.4, 0, 22.5)
            ),
            new("Her secret: he runs by himself", seed => AtHerSecret(seed).WalksTo(11.1, -3.2, 10.9).Holds(Key.W, 0.3f), 2),
            new(
                "Her secret: the flash",
                seed => AtHerSecret(seed).WalksTo(11.1, -3.2, 10.9).Holds(Key.W, 0.3f).Waits(2).Taps("Take a picture"),
                1.5f
            ),
            new("Itching powder: the talc", TalcOnTheTowel, 25),
            new("First drink: what the bag is for", seed => Tired(seed).Presses(Key.I)),
            new("First lock pick: in the bag", seed => Locked(seed).Presses(Key.I)),
            new("On the drive with a thing in his hand", seed => Plays("Ep3Lvl5Moustache", seed).WalksTo("drive/shelf").Takes(HAMMER)),
            new("A pan flies at her, and hits", ThrowsAPan, 3.5f),
            new("In a hiding place", seed => Plays("Ep3Lvl5Moustache", seed).TakesCover()),
            new("The opening shot", seed => Pilot.Plays("Ep3Lvl5Moustache", seed), 6),
            new("Somewhere in a level", seed => Pilot.Plays(Level(seed).Mark.Template, seed), 150, Goes),
            new(
                "After the last prank of a level",
                seed =>
                {
                    // The whole script is played before the pilot is handed over, so events meet
                    // the end of the level. In "Somewhere in a level" the same script is passed on
                    // as the way to play on, so they meet it half done.
                    var pilot = Pilot.Plays(Level(seed).Mark.Template, seed);
                    Goes(pilot);
                    return pilot;
                },
                40
            ),
            new Walkthrough(Walkthrough.Any),
            new Walkthrough("First level: he covers the pin while she pauses", "Ep1Lvl1Tutorial", "Cover it and wait", 0, Doing.Pausing),
            new Walkthrough(
                "Guard dog: he puts the drum down while she pauses",
                "Ep14Lvl1Dog",
                "Put the drum behind her chair",
                15,
                Doing.Pausing
            ),
            new Walkthrough("Spike strip: he takes the biscuits just after it", "Ep3Lvl10Car", "Steal the biscuits", 0),
            new Walkthrough("Broken TV: just as it breaks", "Ep3Lvl4Tv", "Break the TV", 20),
        ];

    /// <summary>
    /// An event works on a game in any of the situations above, so it can't count on a certain
    /// level or place. The pairs with a wait of 6 between them test a second disturbance that
    /// follows the first.
    /// </summary>
    protected override IReadOnlyList<Event> Events =>
        [
            new("caught", p => p.IsCaught()),
            new("caught, then freed", p => p.IsCaught().IsFreed()),
            new("caught, freed and caught again", p => p.IsCaught().IsFreed().IsCaught().IsFreed()),
            new("seen by her", p => p.IsSeen()),
            new("Again", p => p.BeginsAgain()),
            new("the bag", p => p.Hits(Key.I)),
            new("a hint", p => p.Hits(Key.H)),
            new("footprints", p => p.Hits(Key.F)),
            new("a booster", p => p.Hits(Key.B)),
            new("a thing thrown", p => p.Hits(Key.Q)),
            new("a thing thrown at her", p => p.ThrowsSomethingAtHer()),
            new("a lure", p => p.LaysALure()),
            new("a plaything", p => p.PlaysWithSomething()),
            new("a knock at the door", p => p.Touches("Knocker")),
            new("a noise", p => p.MakesANoise()),
            new("two noises", p => p.MakesANoise().Waits(6).MakesANoise()),
            new("a spell", p => p.CastsASpell()),
            new("a noise and a spell", p => p.MakesANoise().Waits(6).CastsASpell()),
            new("the doors shut", _ => ShutTheDoors()),
        ];

    /// As she does behind her.
    static void ShutTheDoors()
    {
        // Doors that are shut already are left alone.
        foreach (var door in World.FindAll<DoorManual>().Where(door => door.isOpen))
            door.CloseDoor(TeacherOpening: true);
    }

    /// <summary>
    /// A new Random with the same seed gives the same number, so the template that is loaded and
    /// the script that Goes plays belong together. Sharing one Random between the calls would break
    /// that.
    /// </summary>
    static LevelScripts.Script Level(int seed) => LevelScripts.All[new Random(seed).Next(LevelScripts.All.Length)];

    /// <summary>
    /// Lets the opening pass itself, so it takes a pilot straight from Pilot.Plays and not from the
    /// Plays method below, which has done so already.
    /// </summary>
    static void Goes(Pilot pilot) => Level(pilot.Seed).Plays(pilot.WatchesTheOpening());

    static Pilot Plays(string template, int seed) => Pilot.Plays(template, seed).WatchesTheOpening();

    /// <summary>
    /// Ends 3 s after the lever is pulled, with the way down open. The key has to be chosen before
    /// it is used on the basement door, and the slab lifted before the lever can be reached.
    /// </summary>
    static Pilot AtHerSecret(int seed)
    {
        var pilot = Plays("Ep1Lvl10Secret", seed).Takes(GREENDOORKEY).WalksTo("front path").Sees("Lift the slab", within: 90);
        pilot.WalksTo(9.3, 0, 18.8).Chooses(GREENDOORKEY).Uses(Hub.doorLockManager.At(Door.Basement).InChildren<DoorLocked>(true)!.Object);
        return pilot.Waits(1.5f).Taps("Lift the slab").Waits(0.6f).Taps("Pull the lever").Waits(3);
    }

    static Pilot TalcOnTheTowel(int seed) =>
        LaterChapters.ClimbsIn(Plays("ItchingPowderLevel", seed)).Takes(TALCPOWDER).Uses(TALCPOWDER, on: "Her towel");

    static Pilot ThrowsAPan(int seed)
    {
        var pilot = Plays("Ep1Lvl1Free", seed).Waits(4.5f);
        var she = Hub.neighbourController;
        // Stands him 3 behind her: if she is at (5, 0, 5) and faces (0, 0, 1), he is put at (5, 0,
        // 2). Setting Y to 0 first keeps him at her height if she looks up or down.
        pilot.Stands(she.Position - she.Object.Forward with { Y = 0 } * 3);
        Hub.inventoryManager.GetItemFromStock(SAUCE_PAN);
        pilot.Waits(1).Chooses(SAUCE_PAN).LooksAt(she.Object).Presses(Key.Q);
        // Returns as soon as the film of the throw is on, so that events fall into the film and
        // not before it.
        return pilot.WaitsUntil(() => she.throwFilm.IsOn, 1);
    }

    static Pilot Tired(int seed) => HairPicturesAndCat.GetsTired(Plays("Ep1Lvl5Tutorial", seed));

    /// <summary>
    /// Doesn't wait for the opening to pass but for the instruction at the gate, then walks into it
    /// until the message about the lock shows.
    /// </summary>
    static Pilot Locked(int seed) => Pilot.Plays("Ep1Lvl2Tutorial", seed).Sees("Open the gate").Holds(Key.W, 0.5f).Sees("Locked!");
}
