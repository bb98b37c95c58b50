/*
 * Plays levels from start to finish through a Pilot, each script marked with its level, an
 * optional variant name and whether it should win or lose. The pilot's calls are chained, so they
 * run in the order in which they are written. The two guided scripts play a lesson first and then
 * go on with steps that the plain level also uses. Helpers such as Pours, FetchesThem and
 * TakesTheCat are shared by several scripts, so a changed coordinate or prompt there affects more
 * than one run.
 */
using static ItemName;

namespace Tests;

/// The fifth, sixth and thirteenth levels of the first chapter.
static class HairPicturesAndCat
{
    [Wins("Ep1Lvl5Tutorial")]
    static void GuidedDye(Pilot pilot)
    {
        GetsTired(pilot).Presses(Key.I).Sees("fizzy pop").Presses(Key.D1).Sees("and drink").Presses(Key.D1).Waits(seconds: 1);
        Dye(pilot);
    }

    /// <summary>
    /// The free hint has to be opened, revealed and closed again before he can walk on. Holding W
    /// then tires him, which the lesson about the drink needs.
    /// </summary>
    internal static Pilot GetsTired(Pilot pilot)
    {
        pilot.Sees("Press H for a hint").Presses(Key.H).Sees("This one is free").Waits(0.6f).Shows().Presses("Reveal");
        pilot.Sees("Read it carefully").Sees("Close the page").Presses(Key.Escape).Waits(seconds: 1);
        return pilot.WalksTo(8, 0, 24).Holds(Key.W, 1.2f).Sees("You are tired");
    }

    [Wins("Ep1Lvl5Dye")]
    static void Dye(Pilot pilot)
    {
        // Height below 1 and X above 12 means the east of the ground floor: (13, 0, 20) would do,
        // (13, 3.2, 20) would not, because that is upstairs.
        pilot.WaitsForHer(at => at is { Y: < 1, X: > 12 });
        pilot.Taps("Take the pink dye").WalksTo(4, 3.2, 16).Taps("Mix it into the shampoo").WalksTo("FosterRoom");
    }

    [Wins("Ep1Lvl5Dye", "with-the-gift")]
    static void Gift(Pilot pilot)
    {
        // Nobody is offered what he has in his bag.
        Helps.Wallet.SaveItem(HAIR_COLOR, 0);
        pilot.WaitsUntil(() => Hand.Find("Gift") != null, 70).Presses(Key.G).Sees("Mix it into");
        pilot.WalksTo(4, 3.2, 16).Taps("Mix it into the shampoo").WalksTo("FosterRoom");
    }

    [Wins("Ep1Lvl5Dye", "bought")]
    static void Bought(Pilot pilot)
    {
        var hub = GameManager.Instance!;
        // Puts one bottle straight into the level's inventory, so that the script needn't go
        // through a shop.
        Gloomhall_5.InventoryList.instance!.localInventory.SaveItem(HAIR_COLOR, 1);
        // Looks up the cell that holds the dye and presses that cell's own key, so the test
        // doesn't depend on where the bottle lies among the stock.
        pilot.Presses(Key.I).Waits(0.3f).Presses(hub.stockInventory.cells.Find(cell => cell.cellItem == HAIR_COLOR)!.cellBtn.Key);
        pilot.Presses(Key.I).Sees("Mix it into").Waits(2);
        Assert.Equal(1, BottlesInTheTray());
        pilot.WalksTo(4, 3.2, 16).Taps("Mix it into the shampoo").Waits(0.5f);
        Assert.Equal(0, BottlesInTheTray());
        pilot.WalksTo("FosterRoom");

        // Counts enabled images that show the bottle's picture. The count must be 1 after he picks
        // the bottle and 0 after he pours it, so a doubled or leftover icon fails the run.
        int BottlesInTheTray()
        {
            var bottle = Gloomhall_5.InventoryList.instance!.GetItemImage(HAIR_COLOR);
            return hub.mhud.InventoryTray.AllInChildren<Image>().Count(image => image.Enabled && image.Picture == bottle);
        }
    }

    [Wins("Ep1Lvl5Dye", "secret")]
    static void Secret(Pilot pilot) => pilot.WalksTo(8, -3.2, 11).Taps("Open the secret door");

    [Loses("Ep1Lvl5Dye", "too-late", Within = 240)]
    static void TooLate(Pilot pilot) => pilot.WalksTo("drive");

    [Wins("Ep1Lvl5Shampoo")]
    static void Shampoo(Pilot pilot) => Pours(HAIR_COLOR, pilot);

    [Loses("Ep1Lvl5Shampoo", "glue")]
    static void Glue(Pilot pilot) => Pours(GLUE, pilot);

    /// <summary>
    /// Winning and losing runs differ in nothing but the item, which shows that the choice of
    /// bottle decides the level.
    /// </summary>
    static void Pours(ItemName item, Pilot pilot)
    {
        pilot.WaitsForHer(at => at is { Y: < 1, X: > 12 });
        pilot.Takes(item).WalksTo(4, 3.2, 16.7).Uses(item, on: "Her shampoo").WalksTo("FosterRoom");
    }

    [Wins("Ep1Lvl6Tutorial")]
    static void GuidedPictures(Pilot pilot)
    {
        pilot.WalksTo(8.6, 3.2, 13.2).Sees("Walk up to one").Shows();
        NearsCupboard("landing", pilot)
            .Sees("Open it with E")
            .Shows()
            .Presses(Key.E)
            .Sees("Something glitters")
            .WalksTo(7.4, 3.2, 11.4)
            .Sees("A star!")
            .Takes("Star of the lesson 1.6");
        FetchesThem(pilot);
    }

    [Wins("Ep1Lvl6Pictures")]
    public static void Pictures(Pilot pilot)
    {
        pilot.WalksTo(8.6, 3.2, 23.4).LooksAt("Telling picture").Waits(0.5f).Shows();
        Assert.DoesNotContain("Use", pilot.Reads);
        FetchesThem(pilot);
    }

    static void FetchesThem(Pilot pilot)
    {
        // The picture's parent names the room: "In the landing" without its first seven characters
        // gives "landing". The cupboard is then found by that room, so the script works wherever
        // the picture hangs.
        var room = pilot.Finds("Telling picture").Parent!.Name["In the ".Length..];
        FootstepsLeadTo(pilot.Finds($"Cupboard in the {room}"));
        Opens(room, pilot).Sees("Take the pictures").Taps("Take the pictures").Sees("Carry them").WalksTo(8, 3.2, 18.6);
        FootstepsLeadTo(pilot.Finds("The gate"));
        pilot.WalksTo(8, 0, 37.2);
    }

    /// <summary>
    /// Brings the guide's counter up to date before using it as an index, then requires the current
    /// target to lie within half a unit of the thing.
    /// </summary>
    static void FootstepsLeadTo(SceneObject thing)
    {
        var guide = FootstepsGuideManager.instance!;
        guide.updateFootstepsCounter();
        Assert.InRange(Vector3.Distance(guide.currentItems[guide.footstepCounter].Position, thing.Position), 0, 0.5f);
    }

    static Pilot Opens(string room, Pilot pilot) => NearsCupboard(room, pilot).Presses("Open the cupboard");

    static Pilot NearsCupboard(string room, Pilot pilot)
    {
        var cupboard = pilot.Finds($"Cupboard in the {room}");
        // The offset is in the cupboard's own space, 0.8 in front of it and 1 below its origin, so
        // he ends up facing the doors whichever way the cupboard is turned.
        return pilot.WalksTo(cupboard.ToWorldPoint(new(0, -1, 0.8f))).LooksAt(cupboard);
    }

    [Wins("Ep1Lvl13Booster")]
    static void Cat(Pilot pilot)
    {
        MakesHerDance(TakesTheCat(pilot));
        FootstepsLeadTo(pilot.Finds("Her bed"));
        TucksItIn(pilot);
    }

    [Wins("Ep1Lvl13Booster", "squeak-and-second-try")]
    static void SecondTry(Pilot pilot)
    {
        // Walking over the squeaky spot spoils the first dance, and the prompt to make her dance
        // comes back. The potion has to be used again before the cat can go into the bed.
        MakesHerDance(TakesTheCat(pilot)).WalksTo(7.6, 3.2, 18.4).WalksTo(7.6, 3.2, 19.5).Sees("Squeak!").Sees("Make her dance");
        TucksItIn(MakesHerDance(pilot));
    }

    [Wins("Ep1Lvl13Booster", "without-a-dance-first")]
    static void TooEarly(Pilot pilot)
    {
        TakesTheCat(pilot).WaitsForHer(at => at.X > 12);
        // She is far enough away but isn't dancing, so the cat doesn't stay. He picks it up again,
        // and the whole normal run follows.
        pilot.WalksTo(3.4, 3.2, 23.6).Uses(CAT, on: "Her bed").Sees("only stays while").Sees("Pick up the cat");
        Cat(pilot);
    }

    static Pilot TakesTheCat(Pilot pilot) => pilot.WalksTo(3, 0, 20.2).Takes(CAT);

    static Pilot MakesHerDance(Pilot pilot) =>
        pilot.WalksTo(13.2, 0, 20.8).Taps("Uncork the dancing potion").Waits(seconds: 4).Shows().Waits(seconds: 2.6f).Sees("into her bed");

    static void TucksItIn(Pilot pilot) => pilot.WalksTo(9.2, 3.2, 21).WalksTo(3.4, 3.2, 23.6).Uses(CAT, on: "Her bed").WalksTo("GuestRoom");
}
