/*
 * Checks that an item paid for with an ad outlasts being caught, a restarted level, a change of
 * scene and a closed game, until he throws it. Each test starts a pilot through the Pupil helpers
 * and gets an item, either by key presses or straight through PaidItem.Give. It then loads a scene
 * again and compares what Thrower, PaidItem or the screen shows with what he had before.
 */
using badStundent;
using static badStundent.InSchool;
using static Tests.Pupil;

namespace Tests;

/// <summary>Whatever the player has watched an ad for at school is his until he has used it.</summary>
public class PaidItemTests : Playing
{
    /// <summary>
    /// An ad that could not be loaded counts like one that was displayed, so two equal counts mean
    /// that he was not sent to an ad in between.
    /// </summary>
    static int AdsSeen => EventLog.Lines.Count(line => line.EndsWith(":rAd:Displayed") || line.EndsWith(":rAd:NotLoaded"));

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Fetch_brings_what_he_said_yes_to_even_if_the_ad_has_to_load_first(bool isLoaded)
    {
        var pilot = Attends(7);
        Hub.player.Position = new(-4, 0, 5);
        pilot.WaitsUntil(() => Hand.Find("Fetch") != null, within: 20);
        // Spending the ready ad on a hint leaves none for Fetch. The check of HasRewarded below
        // proves that each case really starts with or without a loaded ad.
        if (!isLoaded)
            // The next ad begins to load as soon as this one is over.
            pilot.Presses(Key.D1).Presses("Yes").WaitsUntil(() => Input.IsCaptured);
        var chosen = FlyingInventoryManager.instance!.currentPickableItem!.itemType;
        Assert.Equal(isLoaded, SchoolAds.HasRewarded);
        pilot.Presses("Fetch").Presses("Yes").WaitsUntil(() => Thrower.IsHolding, within: 10);
        Assert.Equal(chosen, Thrower.currentPickable);
    }

    [Theory]
    [InlineData("caught")]
    [InlineData("Again")]
    [InlineData("the mini game")]
    [InlineData("closed")]
    public void After_an_interruption_he_has_the_power_up_again_and_no_second_ad(string why)
    {
        var pilot = Attends(8);
        Ui.offers.StopAll();
        pilot.Works(Hub.disco!.InChildren<PickableItemNew>()!).WaitsUntil(() => Thrower.currentPickable == PickableTypes.DiscoBall);
        // The old level is kept so that its disappearance can be awaited. After closing the game
        // the count is expected to be 0; in the other cases it must stay where it was before the
        // interruption.
        var (level, ads) = (ThisLevel, why == "closed" ? 0 : AdsSeen);
        if (why == "caught")
        {
            Hub.teacher.Position = Hub.player.Position + Vector3.UnitX;
            InSchool.Teacher.Notice();
            pilot.WaitsUntil(() => Ui.reviveScreen!.Active, within: 25).Waits(1).Presses("Try again");
        }
        else if (why == "Again")
            pilot.Presses(Key.Escape).Presses("Again");
        else if (why == "the mini game")
        {
            Ui.miniGame.EnterMiniGame();
            pilot.WaitsUntil(() => IsMiniGame, within: 5).Waits(1).Presses(Key.K);
        }
        else
        {
            pilot.Restarts();
            Scenes.Load(SchoolScenes.School);
        }
        // A reload can end in the scene it began in, so the scene alone would satisfy the wait too
        // early. The old level has to be gone first.
        pilot.WaitsUntil(() => !level.Exists(), within: 5).WaitsUntil(() => Scenes.Active == SchoolScenes.School).Waits(0.1f).Begins();
        Assert.Equal((PickableTypes.DiscoBall, ads), (Thrower.currentPickable, AdsSeen));

        // Once he has thrown it, he is owed nothing.
        level = ThisLevel;
        pilot.LooksAtTheFloor().Presses(Key.Q).Waits(1).Presses(Key.Escape).Presses("Again");
        pilot.WaitsUntil(() => !level.Exists()).Waits(0.1f).Begins();
        Assert.False(Thrower.IsHolding);
    }

    [Fact]
    public void A_paid_vase_waits_for_a_lesson_with_a_vase_and_never_becomes_a_plate()
    {
        var pilot = Attends(8);
        PaidItem.Give(Nearest(item => item.says == "Vase"));
        Enrol(3);
        pilot.Waits(0.1f).Begins();
        // Level 3 leaves his hand empty but the debt stands, and level 8 then settles it.
        Assert.Equal((false, true), (Thrower.IsHolding, PaidItem.IsOwed));
        Enrol(8);
        pilot.Waits(0.1f).Begins();
        Assert.Equal("Vase", Thrower.pickableItemNew?.says);
    }

    [Fact]
    public void A_toy_from_a_desk_and_three_throws_from_the_tray_are_still_his_on_the_next_visit()
    {
        var pilot = EntersTheMiniGame();
        ItemTrayHolder.instance!.usageCount = 1;
        pilot.Presses("Paper ball").LooksAtTheFloor().Presses(Key.Q).Waits(8);
        pilot.Presses("Plunger").Presses("Yes").Sees("x3").Presses("Plunger").LooksAtTheFloor().Presses(Key.Q).Sees("x2", within: 1);
        var toy = World.Find<DeskManagerMiniGame>()!.itemsForRad[0];
        PaidItem.Give(toy);

        pilot = Returns();
        Assert.Equal(toy.itemType, Thrower.currentPickable);
        // Throwing the toy leaves the tray at x2, so the two debts are counted apart.
        pilot.Sees("x2").LooksAtTheFloor().Presses(Key.Q).Waits(1);

        // Throws that are free anyway use up none of his.
        pilot.Presses("Plunger").LooksAtTheFloor().Presses(Key.Q).Waits(1).Sees("x2");
        Returns().Sees("x2");
        Assert.False(Thrower.IsHolding);

        // Loads the scene again within the same run of the game, then steers the new scene's
        // player.
        Pilot Returns()
        {
            Scenes.Load(ConstantDivadizediGame.miniGamemode);
            return pilot.Waits(0.7f).Steers(Hub.player);
        }
    }
}
