using static ItemName;

namespace Tests;

/// The first, second and fourth levels of the first chapter.
static class FirstLessons
{
    [Wins("Ep1Lvl1Tutorial")]
    public static void GuidedPin(Pilot pilot)
    {
        pilot.Sees("W, A, S and D").WalksTo(8, 0, 31.5).Sees("with the mouse").WalksTo(8, 0, 27.5).Sees("press E to open it");
        pilot.Taps("Search the coat").Waits(0.6f).Shows().Taps("Take the pin");
        // The lesson has turned his whole body, not just his eyes.
        Assert.True(Vector3.Dot(Camera.Main!.Object.Forward, Camera.Main.Object.Parent!.Forward) > 0.99f);
        pilot.Sees("Follow the footprints").Waits(1).Shows();
        Assert.Single(Arrows);
        pilot
            // Holding W must be enough to get him going, wherever he was looking before.
            .Holds(Key.W, 1.5f)
            .WalksTo(3, 0, 20.6)
            .Taps("Place the pin")
            .Shows()
            .Taps("Cover the pin")
            // The lesson leaves him only a few controls, but whatever he opens with them he can also close.
            .Presses(Key.H)
            .Waits(0.6f)
            .Presses(Key.Escape)
            .WalksTo(8, 0, 30);
    }

    static IEnumerable<Model> Arrows => World.FindAll<Model>().Where(model => model is { IsRunning: true, Object.Name: "Arrow" });

    [Wins("Ep1Lvl1Free")]
    static void Pin(Pilot pilot)
    {
        pilot.WalksTo(7.4, 0, 23.6).Taps("Search the coat").Waits(seconds: 1.5f).Shows();
        pilot.WalksTo(3, 0, 20.6).Taps("Place the pin").Taps("Cover it").TakesCover(near: "Living");
    }

    [Wins("Ep1Lvl2Tutorial")]
    static void GuidedMouseTrap(Pilot pilot)
    {
        SheSleeps(OpensTheGate(pilot).Takes(MOUSETRAP)).WalksTo(6, 3.2, 21).Sees("Hush!").Shows();
        Assert.Equal(0, Time.Scale);
        LaysTheTrap(pilot.Presses("Got it"));
    }

    internal static Pilot OpensTheGate(Pilot pilot) => TakesThePick(pilot).Presses(Key.E).Waits(seconds: 1.5f).Sees("Find the mouse trap");

    /// <summary>Buys a lock pick, as the lesson about the school bag tells him to. After that he only has to open the gate.</summary>
    internal static Pilot TakesThePick(Pilot pilot)
    {
        pilot.Sees("Open the gate").Holds(Key.W, 0.5f).Sees("Locked!").Presses(Key.I).Sees("buy a lock pick").Shows();
        var pick = GameManager.Instance!.stockInventory.cells.Find(cell => cell.cellItem == LOCKPICK)!.cellBtn.Key;
        return pilot.Presses(pick).Sees("take it out").Presses(pick).Sees("open it with E").Waits(seconds: 1).Shows();
    }

    [Wins("Ep1Lvl2Free", "woken")]
    static void WakesHerFirst(Pilot pilot)
    {
        SheSleeps(pilot.WalksTo("side path").WalksTo(14.6, 0, 21).Takes(MOUSETRAP))
            .WalksTo(4, 3.2, 19.7)
            .WalksTo(1, 3.2, 19.6)
            .WaitsTillSheIsLured();
        pilot.Uses(MOUSETRAP, on: "Her side table").WalksTo(1, 3.2, 23);
    }

    static void LaysTheTrap(Pilot pilot) =>
        pilot.Sees("Lay it on").WalksTo(5.3, 3.2, 20.2).Uses(MOUSETRAP, on: "Her side table").WalksTo(9.3, 3.2, 11);

    [Wins("Ep1Lvl2Free")]
    static void MouseTrap(Pilot pilot)
    {
        // Anyone who has a mouse trap in his bag would be told to take it out.
        Helps.Wallet.SaveItem(MOUSETRAP, 0);
        pilot.Sees("Find a way").WalksTo("side path").WalksTo(14.6, 0, 21).Sees("Find the mouse trap");
        // He is told to watch her, so he can stay at her bedside.
        SheSleeps(pilot.Takes(MOUSETRAP)).WalksTo(5.3, 3.2, 20.2).Uses(MOUSETRAP, on: "Her side table").Sees("Watch her");
    }

    static Pilot SheSleeps(Pilot pilot) => pilot.WaitsForHer(she => she is { X: < 5, Y: > 3, Z: < 20 });

    [Wins("Ep1Lvl4Cat")]
    static void CatAndTrap(Pilot pilot)
    {
        pilot.Takes(BEAR_TRAP).Sees("Lay it").Takes(CAGELOCKKEY).WalksTo("side path").WalksTo(10, 0, 29.5);
        pilot.Uses(BEAR_TRAP, on: "In front of her door").Sees("Free the cat").WalksTo(8, 0, 30).WalksTo(-3, 0, 27);
        FreesTheCat(pilot);
        pilot.Sees("Hide in the bush");
    }

    [Wins("Ep1Lvl4Cat", "cat-first")]
    static void CatFirst(Pilot pilot)
    {
        pilot.GoesRoundTheHouse(new(17.5f, 0, 21)).WalksTo("side path").Takes(CAGELOCKKEY).WalksTo("side path");
        FreesTheCat(pilot.GoesRoundTheHouse(new(-3, 0, 4)));
        pilot.Sees("Fetch the trap").Takes(BEAR_TRAP).WalksTo(8, 0, 7).GoesRoundTheHouse(new(6, 0, 28.5f)).WalksTo(6.5, 0, 29.5);
        pilot.Uses(BEAR_TRAP, on: "In front of her door").WalksTo(-3, 0, 27);
    }

    internal static void FreesTheCat(Pilot pilot)
    {
        pilot
            .WalksTo(-6.9, 0, 4)
            .Uses(CAGELOCKKEY, on: "Chain")
            // He needn't aim at the lock.
            .Uses(CAGELOCKKEY, on: "Cage door");
        // The key is used up now, but he isn't told to find another.
        Assert.NotEqual("Find the cage key in the kitchen", HUD.Instance!.instructionManager.instructions[Constant.InstructionsCount]);
        pilot.Waits(seconds: 0.4f).Uses("Cage door");
    }
}
