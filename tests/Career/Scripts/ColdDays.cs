/*
 * Scripts for the levels of one chapter, followed by no state of their own: what they share are
 * small helpers that fetch, lure or walk, and return the pilot. A lure helper ends by waiting
 * until she has been drawn away, so the step after it can begin at once. The "second" variants
 * waste a lure through IsTooSlow and then run the whole winning script, which proves that the
 * level can be tried again. The first tests check the borrowed chapter, the footsteps and the
 * broken television.
 */
using Content;
using static ItemName;

namespace Tests;

/// The levels of the third chapter, two of which also appear in the fifth.
public class ColdDays
{
    [Theory]
    [InlineData("Ep3Lvl3Vinegar", 3)]
    [InlineData("Ep3Lvl4Tv", 4)]
    [Film("Ep5-{0}")]
    public void The_rainy_chapter_borrows_the_level(string template, int level)
    {
        // With its levelNames emptied, chapter 3 no longer claims the level, so it must be played
        // as part of chapter 5. The usual winning script then runs unchanged, and the rain is
        // looked for before the win.
        var pilot = Pilot.Plays(template, remembers: () => EpisodeMetaManager.instance!.GetSpecificLevelMeta(3, level)!.levelNames = []);
        Assert.Equal((5, level), (Constant.currentEpisode, Constant.CurrLevel));
        LevelScripts.Named(template).Plays(pilot.WatchesTheOpening());
        Assert.Contains(World.FindAll<Particles>(), specks => specks.Object.Path.Contains("Rain"));
        pilot.Wins();
    }

    [Fact]
    public void The_footsteps_skip_a_step_that_he_got_round()
    {
        // He drops the pan right where he took it, with the matches already in his bag. The guide
        // must then point to the dress and not to a step already behind him.
        var pilot = Pilot.Plays("Ep3Lvl9Clothes").WatchesTheOpening().Takes(MATCH_BOX).Takes(SAUCE_PAN).Chooses(SAUCE_PAN).Drops().Waits(1);
        var guide = FootstepsGuideManager.instance!;
        guide.updateFootstepsCounter();
        Assert.Same(pilot.Finds("Her Sunday dress"), guide.currentItems[guide.footstepCounter]);
    }

    [Fact]
    public void A_smashed_television_cannot_be_used()
    {
        // "Use" has to be offered before the hammer falls; otherwise its absence afterwards could
        // simply mean that he was looking at the wrong spot.
        var pilot = Pilot.Plays("Ep3Lvl4Tv").WatchesTheOpening().IsOverlooked().Takes(HAMMER).Stands(new(3, 0, 17));
        pilot.LooksAt("Living/TV").Waits(0.5f);
        Assert.NotNull(Hand.Find("Use"));
        pilot.Uses(HAMMER, on: "Her television").Waits(0.5f).LooksAt("Living/TV").Waits(0.5f);
        Assert.Null(Hand.Find("Use"));
    }

    /// <summary>Does nothing until a lure has stopped working and she is back where she was.</summary>
    static Pilot IsTooSlow(Pilot pilot, string herPlace) =>
        pilot
            .WaitsTillSheIsLured()
            .WaitsUntil(() => Vector3.Distance(GameManager.Instance!.neighbor.Position, pilot.Finds(herPlace).Position) < 2.5f, 70)
            .Waits(4);

    /// <summary>
    /// Stone begins with another throw, so one stone must not be the only chance.
    /// </summary>
    [Wins("Ep3Lvl1Stone", "second-stone")]
    static void SecondStone(Pilot pilot) => Stone(IsTooSlow(pilot.Taps("Throw the stone").WalksTo(-2, 0, 27), "Chest"));

    /// <summary>
    /// A rock thrown at the letterbox must not distract her, and Soup takes a rock again
    /// afterwards, so the miss doesn't cost him the level.
    /// </summary>
    [Wins("Ep3Lvl3Vinegar", "stone-in-the-garden")]
    static void WrongThrow(Pilot pilot)
    {
        pilot.WalksTo(8.4, 0, 32).Takes(ROCK).Chooses(ROCK).ThrowsAt("Letterbox").Waits(6);
        Assert.False(GameManager.Instance!.wayPointMovement.isDistracted);
        Soup(pilot.WalksTo(8, 0, 28));
    }

    /// <summary>
    /// The first knock is made without the hammer and wasted. Tv then fetches the hammer and knocks
    /// again.
    /// </summary>
    [Wins("Ep3Lvl4Tv", "second-knock")]
    static void SecondKnock(Pilot pilot) => Tv(IsTooSlow(Knocks(pilot), "Living/Sofa"));

    /// <summary>
    /// Clothes takes the pan again, so the pan from the first throw, or another, must still be
    /// there.
    /// </summary>
    [Wins("Ep3Lvl9Clothes", "second-throw")]
    static void SecondThrow(Pilot pilot) =>
        Clothes(IsTooSlow(pilot.Takes(SAUCE_PAN).Chooses(SAUCE_PAN).Drops().WalksTo(4.5, 0, 23), "Bedroom/Vanity"));

    [Wins("Ep3Lvl10Car", "biscuits-first")]
    static void BiscuitsFirst(Pilot pilot) =>
        pilot.Takes(NAILS).Takes(BrownCookies_Winter).WalksTo("side path").Uses(NAILS, on: "In front of her car");

    [Wins("Ep3Lvl1Stone")]
    static void Stone(Pilot pilot)
    {
        // He waits near the key but goes for it only once the stone has drawn her away.
        pilot
            .Taps("Throw the stone")
            .Waits(0.5f)
            .WalksTo(-1.5, 0, 11)
            .WalksTo(-1.5, 0, 5)
            .WaitsTillSheIsLured()
            .WalksTo(-6.4, 0, 4.5)
            .Takes(GOLDENKEY);
        // The key opens the door on the other side of the house, so he walks round instead of
        // through her rooms.
        pilot
            .WalksTo(-1.5, 0, 6)
            .WalksTo(17.5, 0, 7.5)
            .GoesRoundTheHouse(new(8, 0, 28))
            .WalksTo(8, 0, 26.2)
            .Taps("Unlock the door")
            .Waits(1)
            .WalksTo(8, 0, 23);
    }

    [Wins("Ep3Lvl2Snake")]
    static void Snake(Pilot pilot) =>
        FetchesSnakeAndCover(pilot).Uses(FROZEN_SNAKE, on: "Her sofa").Uses(SOFA_COVER, on: "Her sofa").WalksTo("west garden");

    /// <summary>
    /// Snake and cover may go on the sofa in either order, as this and Snake show.
    /// </summary>
    [Wins("Ep3Lvl2Snake", "cover-first")]
    static void CoverFirst(Pilot pilot) =>
        FetchesSnakeAndCover(pilot).Uses(SOFA_COVER, on: "Her sofa").Uses(FROZEN_SNAKE, on: "Her sofa").WalksTo("west garden");

    [Wins("Ep3Lvl2Snake", "second-snake")]
    static void SecondSnake(Pilot pilot)
    {
        // He takes one snake here and FetchesSnakeAndCover takes another, so he carries two. The
        // first is laid without the cover and is meant to be found.
        FetchesSnakeAndCover(pilot.Takes(FROZEN_SNAKE).Waits(1)).Uses(FROZEN_SNAKE, on: "Her sofa").WalksTo(-6, 0, 11).TakesCover();
        var sofa = pilot.Finds("Her sofa").Get<Gloomhall_5.ItemPlacer>()!;
        // The sofa must be free of the first snake, and she must have left it, before he can lay
        // the second. He stays hidden until then.
        pilot.WaitsUntil(() => !sofa.HasItem(FROZEN_SNAKE), 70).WaitsTillSheIsAway("Her sofa").ComesOut();
        pilot.WalksTo(2.2, 0, 20.3).Uses(SOFA_COVER, on: "Her sofa").Uses(FROZEN_SNAKE, on: "Her sofa").WalksTo("west garden");
    }

    /// <summary>
    /// The points at height 3.2 are upstairs and lead him to the stairs; the last two are on the
    /// ground floor. He ends beside the sofa with both things in his bag.
    /// </summary>
    internal static Pilot FetchesSnakeAndCover(Pilot pilot) =>
        pilot
            .Takes(FROZEN_SNAKE)
            .Takes(SOFA_COVER)
            .WalksTo(10.8, 3.2, 22)
            .WalksTo(8, 3.2, 22)
            .WalksTo(9.3, 3.2, 18.6)
            .WalksTo(9.3, 0, 12)
            .WalksTo(2.2, 0, 20.3);

    [Wins("Ep3Lvl3Vinegar")]
    static void Soup(Pilot pilot) =>
        LuresHerToTheCellar(pilot).Takes(VINEGAR).Uses(VINEGAR, on: "Her soup").WalksTo(14, 0, 20).WalksTo(18, 0, 28);

    /// <summary>
    /// The same walk as Soup with sugar instead of vinegar, so only the ingredient loses the level.
    /// </summary>
    [Loses("Ep3Lvl3Vinegar", "sugar")]
    static void Sugar(Pilot pilot) =>
        LuresHerToTheCellar(pilot).Takes(SUGAR_CUBE).Uses(SUGAR_CUBE, on: "Her soup").WalksTo(14, 0, 20).WalksTo(18, 0, 28);

    /// <summary>
    /// The cellar door is opened first and given a second, then the rock is dropped there to make
    /// the noise. He is out of her way before she comes.
    /// </summary>
    static Pilot LuresHerToTheCellar(Pilot pilot)
    {
        pilot.Takes(ROCK).WalksTo(9.2, 0, 19).Uses(Door.Basement.InHouse()).Waits(1).Chooses(ROCK).Drops();
        return pilot.WalksTo(4.5, 0, 23).WaitsTillSheIsLured();
    }

    [Wins("Ep3Lvl4Tv")]
    static void Tv(Pilot pilot) =>
        Knocks(pilot.WalksTo(-2, 0, 27.5).WalksTo(-1.8, 0, 20).Takes(HAMMER).WalksTo(-2, 0, 27.5))
            .Uses(HAMMER, on: "Her television")
            .WalksTo(-3, 0, 11);

    /// <summary>
    /// Differs from BareHands only in the gloves, which he puts on before pouring.
    /// </summary>
    [Wins("Ep3Lvl4Tv", "water")]
    static void Water(Pilot pilot) => Pours(FillsTheBottle(pilot).Uses("GLOVES").Waits(2)).WalksTo(-3, 0, 11);

    [Loses("Ep3Lvl4Tv", "bare-hands")]
    static void BareHands(Pilot pilot) => Pours(FillsTheBottle(pilot));

    /// <summary>
    /// The full bottle is a different item from the empty one, so it has to be taken again after 2
    /// s under the tap.
    /// </summary>
    static Pilot FillsTheBottle(Pilot pilot) =>
        pilot.Takes(EMPTY_BOTTLE).Uses(EMPTY_BOTTLE, on: "Under the tap").Waits(2).Takes(WATER_BOTTLE);

    static Pilot Pours(Pilot pilot) => Knocks(pilot.WalksTo("side path").WalksTo(17.5, 0, 27.5)).Uses(WATER_BOTTLE, on: "Her television");

    /// <summary>
    /// Knocks at the front, then goes round to the side near the television while she answers. It
    /// returns only when she is lured, so the caller can act at once.
    /// </summary>
    static Pilot Knocks(Pilot pilot) =>
        pilot.WalksTo(6.6, 0, 27).Uses("Knocker").Waits(0.3f).WalksTo(-2, 0, 27).WalksTo(-1.5, 0, 18.5).WaitsTillSheIsLured();

    /// <summary>
    /// The points bend round something on the floor: z rises to 11.8 near x = 3.6. Toy walks almost
    /// straight, at z = 11 to 11.05, and loses, so don't shorten this route.
    /// </summary>
    [Wins("Ep3Lvl6Book")]
    static void Book(Pilot pilot) =>
        ToTheFire(pilot.WalksTo(5.3, 0, 11).WalksTo(4.4, 0, 11.5).WalksTo(3.6, 0, 11.8).WalksTo(2.9, 0, 11.4).Takes(BOOK))
            .Uses(BOOK, on: "The fire");

    [Loses("Ep3Lvl6Book", "toy")]
    static void Toy(Pilot pilot) => pilot.WalksTo(5.3, 0, 11).WalksTo(3.5, 0, 11.05);

    /// <summary>
    /// Burning the newspaper instead of the book loses, though he reaches the fire by the same last
    /// steps.
    /// </summary>
    [Loses("Ep3Lvl6Book", "newspaper")]
    static void Newspaper(Pilot pilot) =>
        ToTheFire(pilot.WalksTo(4.5, 0, 11.2).WalksTo(3.7, 0, 12.2).WalksTo(3.7, 0, 13.4).Takes(NEWS_PAPER).WalksTo(3.7, 0, 12.9))
            .Uses(NEWS_PAPER, on: "The fire");

    static Pilot ToTheFire(Pilot pilot) => pilot.WalksTo(3.5, 0, 11.9).WalksTo(3.4, 0, 12.75).WalksTo(2.2, 0, 12.9).WalksTo(1.1, 0, 12.9);

    [Wins("Ep3Lvl7Window")]
    static void Window(Pilot pilot)
    {
        // The trap must lie on the bedroom floor before the rope goes on the handle, because the
        // rope is the last thing he does before hiding.
        pilot
            .GoesRoundTheHouse(new(21, 0, 14))
            .Takes(ROPE)
            .WalksTo(17.5, 0, 27.5)
            .WalksTo(8, 0, 27.5)
            .WalksTo(7.5, 0, 20)
            .Takes(BEAR_TRAP)
            .Uses(BEAR_TRAP, on: "Her bedroom floor");
        pilot.Uses(ROPE, on: "The window handle").WalksTo("GuestRoom");
    }

    /// <summary>
    /// Stopping the needle after 0.9 s wins; Miss stops it after 0.2 s and has to start again.
    /// </summary>
    [Wins("Ep3Lvl8Pizza")]
    static void Pizza(Pilot pilot) => StopsTheNeedle(TurnsOnTheRadio(pilot), after: 0.9f).WalksTo(19, 0, 26);

    [Wins("Ep3Lvl8Pizza", "after-a-miss")]
    static void Miss(Pilot pilot)
    {
        // After a miss the hint goes back to the radio. He stays away for 12 s, then Pizza lures
        // her afresh.
        StopsTheNeedle(TurnsOnTheRadio(pilot), after: 0.2f).Sees("Turn on the radio").WalksTo(22, 0, 30).Waits(12);
        Pizza(pilot);
    }

    static Pilot TurnsOnTheRadio(Pilot pilot) =>
        pilot.WalksTo(8, 0, 28).Uses("Living/Radio").Waits(0.3f).WalksTo(2, 0, 18).WaitsTillSheIsLured();

    /// <summary>
    /// The delay counts from using the knob to pressing Space, so it alone decides where the needle
    /// stops. The 3.3 s let the result play out.
    /// </summary>
    static Pilot StopsTheNeedle(Pilot pilot, float after) => pilot.Uses("Oven knob").Waits(after).Shows().Presses(Key.Space).Waits(3.3f);

    [Wins("Ep3Lvl9Clothes")]
    static void Clothes(Pilot pilot)
    {
        // The dropped pan is the lure; the matches are taken beforehand so that he can go straight
        // upstairs to the dress.
        pilot.Takes(MATCH_BOX).Takes(SAUCE_PAN).Chooses(SAUCE_PAN).Drops().WalksTo(4.5, 0, 23).WaitsTillSheIsLured();
        pilot.WalksTo(3.6, 3.2, 23.6).Uses(MATCH_BOX, on: "Her Sunday dress").WalksTo("GuestRoom");
    }

    [Wins("Ep3Lvl10Car")]
    static void Car(Pilot pilot) => StealsTheBiscuits(pilot.Takes(NAILS).WalksTo(8, 0, 28).Uses(NAILS, on: "In front of her car"));

    /// <summary>
    /// Car without the nails: stealing the biscuits alone loses.
    /// </summary>
    [Loses("Ep3Lvl10Car", "no-strip")]
    static void NoStrip(Pilot pilot) => StealsTheBiscuits(pilot);

    /// <summary>
    /// Returns nothing, so it can only end a script. BiscuitsFirst takes the biscuits before laying
    /// the nails and therefore doesn't use it.
    /// </summary>
    static void StealsTheBiscuits(Pilot pilot) => pilot.Takes(BrownCookies_Winter).WalksTo("side path").WalksTo(14, 0, 31);
}
