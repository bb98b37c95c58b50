/*
 * Checks side effects, hints and the teacher's behaviour in single levels, mostly without playing
 * them to the end. A test starts a level with a pilot, brings him to the spot, then reads the live
 * scene through Hub, World or EnergyManager. The scene moves on while the pilot waits or acts, so
 * the waits before the assertions belong to what is tested. Where a level has to be won, the
 * shared scripts do it.
 */
using Content;
using Gloomhall_5;

namespace Tests;

/// Things in the later chapters' levels that aren't needed to win them.
public class LaterChapterTests
{
    static GameManager Hub => GameManager.Instance!;

    /// <summary>
    /// Read afresh at each use, so a test has to store the earlier value itself before it can
    /// compare.
    /// </summary>
    static float Energy => EnergyManager.Instance!.currentEnergyToRead;

    [Fact, Film("Ep12Lvl1Rocket-second")]
    public void The_second_rocket_has_three_more_strapped_to_it_and_flies_too()
    {
        // Two chapters contain this level. Emptying its record in the first one makes the pilot start it in the later one.
        var pilot = Pilot.Plays(
            "Ep12Lvl1Rocket",
            remembers: () => EpisodeMetaManager.instance!.GetSpecificLevelMeta(12, 1)!.levelNames = []
        );
        var rocket = pilot.WatchesTheOpening().Finds("Rocket");
        // Chapter 18 proves that the emptied record sent the pilot past chapter 12. Without that
        // check the rocket of the wrong chapter might be looked at.
        Assert.Equal((18, true, false), (Constant.currentEpisode, rocket.Child("Boosters")!.Active, rocket.Child("Ribbon")!.Active));
        LaterChapters.Rocket(pilot);
        pilot.Wins();
    }

    [Fact]
    public void The_arrow_over_her_rocket_waits_until_he_has_the_glue()
    {
        var pilot = Pilot.Plays("Ep12Lvl1Rocket").WatchesTheOpening();
        // Checked before he takes the glue, since an arrow that had been there all along would
        // pass the later check too.
        Assert.Null(World.WithName("Pointer"));
        pilot.Takes(ItemName.GLUE).Waits(0.2f);
        Assert.NotNull(World.WithName("Pointer"));
    }

    [Fact]
    public void The_towns_fireworks_light_the_sky_and_hold_her_for_a_moment()
    {
        var pilot = Pilot.Plays("Ep12Lvl1Rocket").WatchesTheOpening().Takes(ItemName.GLUE).WalksTo(12.4, 0, 3.8);
        pilot.Uses(ItemName.GLUE, on: "Her rocket");
        var legs = Hub.neighbourController.NavAgent;
        // Looks every 0.05 seconds, at most 20 times, so for one second. It stops at the first
        // glow, because the exact values below hold for a moment only.
        for (var step = 0; step < 20 && Sky.Current.Material!.Glow == 0; step++)
            pilot.Waits(0.05f);
        Assert.Equal((1.5f, 0.1f, 120), (Sky.Current.Material!.Glow, legs.Speed, Hub.playerCam!.Get<Camera>()!.Far));
        pilot.Shows().LooksAt("Fountains").Waits(1).Shows().Waits(1.2f);
        // By now at least 1 + 1.2 = 2.2 seconds have gone by: the glow is back at 0, and her speed
        // has risen from 0.1 to more than 0.5.
        Assert.Equal(0, Sky.Current.Material.Glow);
        Assert.True(legs.Speed > 0.5f);
    }

    [Fact, Film("Ep2Lvl5Chandelier-view")]
    public void The_small_view_shows_the_chandelier_until_she_stands_below_it()
    {
        var pilot = Pilot.Plays("Ep2Lvl5Chandelier").WatchesTheOpening();
        LizardAndChandelier.Chandelier(pilot);
        // The search includes inactive objects, because the view may still be switched off here.
        // The loop then gives it 200 waits of 0.1, which is 20 seconds.
        var view = World.FindAll<DisableCamera>(activeOnly: false)[0].CameraReference!;
        for (var step = 0; step < 200 && !view.Active; step++)
            pilot.Waits(0.1f);
        Assert.True(view.Active);
        pilot.Waits(0.3f).Shows().Wins();
        // The view may have been destroyed by the end of the level, so its existence is tested
        // before its state. Gone or switched off are both right.
        Assert.False(view.Exists() && view.Active);
    }

    [Fact]
    public void The_crowbar_that_he_took_is_gone_from_the_shed()
    {
        var pilot = Pilot.Plays("Ep1Lvl3Blanket").WatchesTheOpening();
        // The crowbar's own object is fetched before the tap, so the check afterwards needn't find
        // the target by name again.
        var crowbar = World.WithName("Take the crowbar")!.Get<ToolCollection>()!.mObject!;
        Assert.True(crowbar.Active);
        pilot.Taps("Take the crowbar").Waits(seconds: 2.2f);
        Assert.False(crowbar.Active);
    }

    [Fact, Film("tool-in-pocket")]
    public void His_crowbar_comes_into_his_hands_with_the_key_of_the_pocket_that_shows_it()
    {
        var pilot = Pilot.Plays("Ep1Lvl3Blanket").WatchesTheOpening().Taps("Take the crowbar").Waits(2.2f);
        pilot.Takes(ItemName.HAMMER).BeginsFilm().Waits(0.5f).Shows();
        Assert.False(ToolInHand.IsAnyShown);

        pilot.Presses(Key.D4).Waits(0.5f).Shows();
        Assert.True(ToolInHand.IsAnyShown);
        // Choosing the hammer has to put the crowbar away again, so the check covers both
        // directions: hidden, shown by the fourth key, hidden.
        pilot.Chooses(ItemName.HAMMER).Waits(0.5f).Shows();
        Assert.False(ToolInHand.IsAnyShown);
    }

    [Fact]
    public void She_wonders_when_the_jammed_window_opens_above_her()
    {
        var pilot = Pilot.Plays("Ep1Lvl3Blanket").WatchesTheOpening().Taps("Take the crowbar").WalksTo(8, 0, 7);
        // The window is opened only when she has come to X below 4 and Z above 27, the place where
        // she is to notice it.
        pilot.Taps("Prise off the board").WaitsForHer(she => she is { X: < 4, Z: > 27 }).Taps("Push the window open").Waits(1.8f);
        Assert.True(Hub.wayPointMovement.isDistracted);
        pilot.Waits(4);
        // Her wonder must pass by itself: it is there 1.8 seconds after the tap and gone 4 seconds
        // later.
        Assert.False(Hub.wayPointMovement.isDistracted);
    }

    [Fact]
    public void The_chandelier_opens_the_third_chapter()
    {
        var pilot = Pilot.Plays("Ep2Lvl5Chandelier").WatchesTheOpening();
        // If the chapter were open for good already, the wait at the end would pass without
        // proving anything.
        Assert.NotEqual(ChapterLocks.ForGood, PreferenceManager.GetEpUnlockedMethod(3));
        LizardAndChandelier.Chandelier(pilot);
        pilot.Wins();
        pilot.WaitsUntil(() => PreferenceManager.GetEpUnlockedMethod(3) == ChapterLocks.ForGood);
    }

    [Fact]
    public void Back_on_her_feet_she_sees_him_in_front_of_her_but_he_was_warned()
    {
        var pilot = Shopping.SpeedsUp(Pilot.Plays("Ep11Lvl1Laptop").WatchesTheOpening()).Sees("Search her phone");
        pilot.Uses("Her phone").Waits(1).Presses(Key.Escape).Sees("She is coming round", 45).Waits(7);
        // Seven seconds after the warning she must not have noticed him yet. She then has 12 more
        // to do so, which proves that the respite ends.
        Assert.False(Hub.neighbourController.isAlert);
        pilot.WaitsUntil(() => Hub.neighbourController.isAlert, within: 12, "her to see him");
    }

    [Fact]
    public void The_sleepwalker_wakes_only_when_he_is_in_her_way()
    {
        var pilot = Pilot.Plays("Ep5Lvl1Bot").WatchesTheOpening().WalksTo("front path");
        var she = Hub.neighbourController;
        pilot.WaitsUntil(() => she.isAlert, within: 300, "her to walk into him");
        // Being alert isn't enough, since she might have seen him from afar. At most 2.2 between
        // them shows that she came upon him.
        Assert.InRange(Vector3.Distance(she.Position, Hub.player!.Position), 0, 2.2f);
    }

    /// If she has caught him in the cellar, she begins again in the street.
    [Theory]
    [InlineData("front path")]
    [InlineData("cellar")]
    public void When_he_has_wriggled_free_the_sleepwalker_wanders_on(string place)
    {
        var pilot = Pilot.Plays("Ep5Lvl1Bot").WatchesTheOpening().WalksTo(place);
        var she = Hub.neighbourController;
        pilot.WaitsUntil(() => she.HoldsHim, within: 300, "her to catch him").Presses("Wriggle free", within: 10).Waits(20);
        // Taken 20 seconds after he wriggles free, so that being put back in the street by then
        // isn't mistaken for walking on.
        var from = she.Position;
        pilot.WaitsUntil(() => Vector3.Distance(from, she.Position) > 3, within: 20, "her to walk on");
    }

    [Fact]
    public void The_sleepwalker_finds_her_next_place_even_if_he_stands_on_something()
    {
        var pilot = Pilot.Plays("Ep5Lvl1Bot").WatchesTheOpening();
        var route = Hub.wayPointMovement;
        var before = route.randomPosition;
        // The height of 0.8 is that of a player who stands on something. The search has to find a
        // place from there all the same, and a changed randomPosition is the proof.
        route.Run(route.PickRandomTargetLocation(new(8, 0.8f, 41), range: 6));
        pilot.WaitsUntil(() => route.randomPosition != before, within: 1);
    }

    [Fact]
    public void A_hammer_thrown_on_the_thin_ice_can_be_picked_up_again_from_the_bank()
    {
        var pilot = Pilot.Plays("Ep13Lvl1Ice").WatchesTheOpening().Takes(ItemName.HAMMER);
        var hammer = Hub.inventoryManager.currentItem!;
        // Removes the teacher, who would otherwise hear the hammer.
        Hub.neighbourController.Object.Active = false;
        LaterChapters.AtTheIce(pilot).ThrowsAt("Rink/Sheet").Waits(12);
        // This is the part of the ice that his arm can't reach from the bank.
        Assert.False(hammer.Position is { X: > 4.3f and < 9.7f, Z: < -3.3f and > -5.7f }, $"It lies at {hammer.Position}");
    }

    [Theory]
    [InlineData("Ep5Lvl1Bot")]
    [InlineData("Ep9Lvl1")]
    public void A_level_s_own_opening_can_be_skipped_too(string template)
    {
        var pilot = Pilot.Plays(template).WatchesTheOpening().Waits(1).Presses(Key.Escape).Presses(Key.R).Presses("Sneak in", within: 30);
        // The controls are checked twice, 5 seconds apart, so an opening that goes on after the
        // skip and takes them away again would fail.
        pilot.Presses("Skip", within: 4).Waits(0.5f).HasHisControls().Waits(5).HasHisControls();
    }

    [Fact]
    public void Her_doors_are_bolted_while_the_towel_waits()
    {
        var pilot = Pilot.Plays("ItchingPowderLevel").WatchesTheOpening().WalksTo(17, 0, 21);
        var door = Hub.doorLockManager.At(Door.Side);
        pilot.LooksAt(door.doorPivot!).Waits(0.5f).Holds(Key.E, 0.1f).Waits(1);
        Assert.False(door.isOpen);
    }

    [Fact]
    public void The_use_button_disappears_with_a_target_that_has_done_its_job()
    {
        var pilot = Pilot
            .Plays("Ep12Lvl1Rocket")
            .WatchesTheOpening()
            .Takes(ItemName.GLUE)
            .WalksTo(12.4, 0, 3.6)
            .LooksAt("Her rocket")
            .Waits(0.3f);
        Assert.True(Hub.mhud.interactButton.IsUsable);
        // Destroys the component and leaves the rocket standing. He still looks at the same thing,
        // so the button has to notice that the target itself is gone.
        pilot.Finds("Her rocket").Get<ItemPlacer>()!.Destroy();
        pilot.Waits(0.5f);
        Assert.False(Hub.mhud.interactButton.IsUsable);
    }

    [Fact]
    public void Parcels_and_the_waking_dog_cost_energy()
    {
        var pilot = Pilot.Plays("Ep14Lvl1Dog").WatchesTheOpening().WalksTo(19.5, 0, 35.2);
        var before = Energy;
        pilot.LooksAt("Van");
        pilot.WaitsUntil(() => Energy < before - 20, within: 7, "a parcel to hit him");
        pilot.WalksTo(-2, 0, 27.5).WalksTo(-2.5, 0, 21);
        // Measured anew after the parcel. The warning about the dog must cost nothing, and the
        // bite that follows more than 20.
        before = Energy;
        pilot.Sees("the dog bites", 1);
        Assert.Equal(before, Energy);
        pilot.Clambers(-4.6, 20.4).WaitsUntil(() => Energy < before - 20, within: 5, "the dog to bite").Sees("too near the kennel", 1);
    }
}
