/*
 * Checks hiding places: going in and out, what the use button offers near one, and where he is
 * told to hide. The tests start a level through Pilot, bring the player and often the neighbour
 * into position, press keys and then read HideSystem's isHidden or the Use that HUD.Eyes reports.
 * HideSystem, GameManager and the guide are reached through static instances, which the tests
 * fetch once the level runs. Positions are world units, and a height of 3.2 is the upper floor.
 */
using Content;
using Gloomhall_5;
using static ItemName;

namespace Tests;

public class HidingTests
{
    [Fact]
    public void A_player_who_hides_while_he_looks_at_a_door_comes_out_with_the_key()
    {
        var pilot = Pilot.Plays("Ep3Lvl5Moustache").WatchesTheOpening();
        var hub = GameManager.Instance!;
        pilot.WalksTo(new Vector3(8, 0, 27)).LooksAt(hub.doorLockManager.At(Door.Front).doorPivot!);
        pilot.WaitsUntil(() => hub.mhud.interactButton.IsUsable);
        var hiding = HideSystem.instance!;
        // He is put into hiding by code, so that he needn't turn to the spot and the door stays in
        // his view. The spot has to be set first, as HidePlayer takes no argument. The E below
        // must then bring him out and not be spent on the door.
        hiding.currentHidingSpot = World.Find<HidingSpot>();
        hiding.HidePlayer();

        pilot.Waits(0.5f);
        Assert.True(hiding.isHidden);
        pilot.Presses(Key.E).Waits(0.5f);
        Assert.False(hiding.isHidden);
    }

    /// She was looking his way as he went in. By now she has turned her back.
    [Fact]
    public void She_does_not_see_him_come_out_behind_her_back()
    {
        var pilot = Pilot.Plays("Ep3Lvl5Moustache").WatchesTheOpening();
        var (she, eyes) = (GameManager.Instance!.neighbourController, GameManager.Instance.alertComponent.lineOfSight);
        she.wayPointMovement.CutTaskShort(600);
        she.EnableLineOfSight();
        var spot = World.FindAll<HidingSpot>().Find(spot => spot.called.Contains("on the landing"))!;
        // Keeps the layers her eyes search, since the loop blanks them and has to give them back.
        var (sees, exit) = (eyes.layerContainingObjects, spot.spawnPoint.Position);
        // A point on walkable ground in front of the exit. If there were none within 2 units,
        // .Value would throw.
        var inFront = Navigation.Nearest(exit + new Vector3(1.5f, 0, 2), 2)!.Value;
        // Whether she noticed him depended on the moment at which he came out.
        for (var moment = 0; moment < 8; moment++)
        {
            // With no layers to search she can't notice him while he stands in the open and goes
            // in. Her sight comes back only when he is hidden, just before she is turned away, so
            // an alert can only stem from his coming out.
            eyes.layerContainingObjects = 0;
            pilot.Stands(exit);
            she.Object.MoveTo(inFront, Turn.Towards((exit - inFront) with { Y = 0 }));
            pilot.Waits(0.5f).TakesCoverIn(spot).Waits(0.6f);
            eyes.layerContainingObjects = sees;
            she.Object.MoveTo(inFront, Turn.Towards((inFront - exit) with { Y = 0 }));
            // Each round comes out one step later than the last, from 0.5 seconds to 0.5 seconds
            // plus seven steps.
            pilot.Waits(0.5f + moment * Time.Delta).ComesOut();
            Assert.False(she.isAlert);
        }
    }

    [Fact]
    public void In_a_wardrobe_he_takes_what_he_was_sent_for()
    {
        var pilot = Pilot.Plays("Ep3Lvl5Moustache").WatchesTheOpening().IsOverlooked().Stands(AtHome.Before("landing/closet1", 1.1f));
        var wardrobe = pilot.Finds("House").Child("Landing")!.Child("Closet1")!;
        pilot.LooksAt(wardrobe).Waits(0.3f);
        // Moves the lipstick into the wardrobe, in the wardrobe's own coordinates, so that it lies
        // there however the wardrobe is turned.
        pilot.Finds("LIPSTICK").Position = wardrobe.ToWorldPoint(new(0.3f, 0.2f, 0.3f));
        // Two presses have to do for everything: afterwards he has the lipstick and is not left
        // hidden.
        pilot.Waits(0.3f).Presses(Key.E).Waits(1.5f).Presses(Key.E).Waits(1.5f);
        Assert.Equal((false, true), (HideSystem.instance!.isHidden, GameManager.Instance!.inventoryManager.IsItemInInventory(LIPSTICK)));
    }

    [Fact]
    public void A_player_who_throws_from_his_hiding_place_is_told_to_come_out()
    {
        var pilot = Pilot.Plays("Ep3Lvl5Moustache").WatchesTheOpening().IsOverlooked().WaitsUntil(() => HUD.Instance!.IsQuiet);
        GameManager.Instance!.inventoryManager.GetItemFromStock(BURGLAR_ALARM);
        // The same key is pressed twice. Hidden, he keeps the alarm and reads the message;
        // outside, the alarm leaves his pockets, which shows that only the hiding place held it
        // back.
        pilot.TakesCover().Presses(Key.Q).Sees("Come out first!", 1);
        Assert.True(GameManager.Instance.inventoryManager.IsItemInInventory(BURGLAR_ALARM));
        pilot.ComesOut().Presses(Key.Q).Waits(1);
        Assert.False(GameManager.Instance.inventoryManager.IsItemInInventory(BURGLAR_ALARM));
    }

    /// The radio is on a chest of drawers in front of the purple curtain.
    [Theory]
    [InlineData("", Use.Thing)]
    [InlineData("told to hide", Use.Hide)]
    [InlineData("chased", Use.Hide)]
    public void The_radio_in_front_of_the_curtain_does_not_keep_him_from_hiding(string why, Use use)
    {
        var pilot = Pilot.Plays("Ep3Lvl5Moustache").WatchesTheOpening().IsOverlooked();
        if (why == "told to hide")
            pilot.Takes("LIPSTICK").Uses("Her portrait").Sees("Hide in", 2);
        var living = pilot.Finds("House").Child("Living")!;
        var (radio, curtain) = (living.Child("Radio")!, living.Child("CurtainNiche")!.Child("Soft")!);
        var behind = curtain.Get<Collider>()!.WorldBounds.Center;
        // The direction from the curtain to the radio, flat along the floor. He stands 0.9 further
        // on in that direction, so the radio is between him and the curtain.
        var away = Vector3.Normalize((radio.Position - behind) with { Y = 0 });
        pilot.Stands(Navigation.Nearest(radio.Position with { Y = 0 } + away * 0.9f, 1)!.Value);
        // She is alerted only now that he is in place, so that the chase can't be over or lost
        // before he looks.
        if (why == "chased")
            GameManager.Instance!.neighbourController.Alert(GameManager.Instance.player!, true);
        pilot.LooksAt(radio).Waits(0.3f);
        Assert.Equal(use, HUD.Eyes!.Use);
        pilot.Presses(Key.E).Waits(0.2f);
        // Where the radio is offered, the press must not hide him; in the two urgent cases it
        // must.
        Assert.Equal(use == Use.Hide, HideSystem.instance!.isHidden);
    }

    [Fact]
    public void A_player_who_is_told_to_hide_has_the_time_for_it_even_if_she_is_next_door()
    {
        var pilot = Pilot.Plays("Ep3Lvl5Moustache").WatchesTheOpening().IsOverlooked().Takes("LIPSTICK").WalksTo(7.3f, 3.2f, 18.6f);
        var she = GameManager.Instance!.neighbourController;
        // Puts her on his floor, less than 4 units away, so her walk to him would take next to no
        // time.
        she.NavAgent.Warp(new(8, 3.2f, 15));
        pilot.Uses("Her portrait").Sees("Hide in", 2).Waits(4.5f);
        // After 4.5 seconds neither her screen nor the camera for her reaction may be on. That is
        // the time he is given to hide.
        Assert.False(she.wayPointMovement.HasScreen || she.cameraForFullScreenReaction.ActiveInScene);
        pilot.Wins(40);
    }

    [Fact]
    public void A_hasty_second_press_does_not_bring_him_out_again()
    {
        var pilot = Pilot.Plays("Ep3Lvl5Moustache").WatchesTheOpening();
        // Single also checks the level: no such spot, or a second one, would throw.
        var bushes = World.FindAll<HidingSpot>().Single(spot => spot.Object.Path.Contains("Bushes"));
        pilot.Stands(bushes.spawnPoint.Position).LooksAt(bushes.thing!).Waits(0.3f);
        Hand.Press(Key.E);
        pilot.Waits(0.15f);
        // Comes 0.15 seconds after the first press and must be ignored. The third press comes 0.6
        // seconds after this one and must count, so he isn't shut in.
        Hand.Press(Key.E);
        pilot.Waits(0.3f);
        Assert.True(HideSystem.instance!.isHidden);
        pilot.Waits(0.3f).Presses(Key.E).Waits(0.2f);
        Assert.False(HideSystem.instance.isHidden);
    }

    [Fact, Film("bushes-in-snow")]
    public void Every_bush_around_the_house_hides_him()
    {
        var pilot = Pilot.Plays("Ep13Lvl1Ice").WatchesTheOpening().IsOverlooked().BeginsFilm();
        var bushes = World.FindAll<HidingSpot>().Where(spot => spot.called.Contains("in the bush")).ToList();
        // Without this an empty list would pass, as the loop would check nothing.
        Assert.True(bushes.Count >= 7, $"There are only {bushes.Count}");
        foreach (var bush in bushes)
        {
            pilot.Stands(bush.spawnPoint.Position).LooksAt(bush.thing!).Waits(0.6f).Shows().Presses(Key.E).Waits(0.6f);
            Assert.True(HideSystem.instance!.isHidden, $"Nobody can hide {bush.called}");
            // He has to come out before the next bush. The waits keep the presses apart, since a
            // second press too soon after going in is ignored.
            pilot.Presses(Key.E).Waits(0.6f);
        }
    }

    /// He comes from the shed, from the vegetables or from the back door.
    [Theory, Film("trail-to-bush-{0}-{1}")]
    [InlineData(-4, 4)]
    [InlineData(-4, 12)]
    [InlineData(6, 7)]
    public void At_the_end_of_a_trail_to_a_bush_he_can_hide_without_turning(float x, float z)
    {
        var pilot = Pilot.Plays("Ep1Lvl4Cat").WatchesTheOpening().IsOverlooked();
        // Plays the level's script first, which brings the story to the point where he is told to
        // hide.
        LevelScripts.Named("Ep1Lvl4Cat").Plays(pilot);
        pilot.Stands(new(x, 0, z)).Sees("Hide in the bush at the corner").Waits(1.5f).Presses(Key.H).Presses("Reveal").Waits(1);
        var guide = FootstepsGuideManager.instance!;
        // The trail is read only when its coroutine has ended. Before that the last print found
        // might not be the end of the trail.
        pilot.Presses(Key.Escape).WaitsUntil(() => guide is { activePath: true, isCoroutineRunning: false }, 10, "a trail");
        var prints = guide.footStepsAll.FindAll(step => step.Active);
        SceneObject last = prints[^1],
            before = prints[^2];
        // Carries the last step on by 5 units, a little above the ground: with prints at x = 1 and
        // x = 2 he looks towards x = 7. That is how he would face after following the trail. Fewer
        // than two prints would throw above.
        var ahead = last.Position + 5 * Vector3.Normalize(last.Position - before.Position) + 0.6f * Vector3.UnitY;
        pilot.Stands(last.Position).LooksAt(World.Place(new SceneObject("Ahead"), ahead)).Waits(0.3f).Shows();
        Assert.Equal(Use.Hide, HUD.Eyes!.Use);
    }

    [Fact]
    public void A_player_who_is_freed_in_his_hiding_place_only_waits_for_the_joke()
    {
        var pilot = ColdDays.FetchesSnakeAndCover(Pilot.Plays("Ep3Lvl2Snake").IsOverlooked()).Uses(FROZEN_SNAKE, on: "Her sofa");
        var hub = GameManager.Instance!;
        // The next step needs the cover in his hand, so this shows at once if using the snake
        // didn't leave it there.
        Assert.Equal(SOFA_COVER, hub.inventoryManager.currentItem?.itemName);
        pilot.Uses(SOFA_COVER, on: "Her sofa").TakesCover("living").Sees("Stay hidden");

        // She has seen him go into his hiding place.
        hub.neighbor.MoveTo(hub.player!.Position + new Vector3(0, 0, -1), Quaternion.Identity);
        // She stands one unit from him and is alerted to him, so that he gets caught although he
        // is hidden.
        hub.neighbourController.Alert(hub.player, true);
        pilot.Sees("Caught!", 30).Presses("Wriggle free").WaitsUntil(() => HUD.Instance is { IsShown: true }, 1);
        // The result must be gone and the game's display back within a second of the press. Then
        // the old task shows again, and she has to come to the sofa without his doing anything
        // twice.
        Assert.DoesNotContain("Caught!", pilot.Reads);
        pilot.Sees("Stay hidden").WaitsUntil(() => hub.neighbourController.Doing == Doing.Answering, 4, "her to come to the sofa").Wins(40);
    }

    [Fact]
    public void He_is_sent_to_a_hiding_place_that_he_reaches_before_her_and_a_hint_leads_him_there()
    {
        var pilot = Pilot.Plays("Ep3Lvl5Moustache").WatchesTheOpening().IsOverlooked().Takes("LIPSTICK").WalksTo(7.3f, 3.2f, 18.6f);
        var she = GameManager.Instance!.neighbourController;
        // She starts on the ground floor while he is upstairs, so the dressing room is still open
        // to him.
        she.NavAgent.Warp(new(8, 0, 22));
        pilot.Uses("Her portrait").Sees("Hide in the dark wardrobe of the dressing room", 2);
        // She now stands in the doorway of the dressing room, so he has to hide elsewhere.
        she.NavAgent.Warp(new(10.6f, 3.2f, 18.3f));
        pilot.Sees("Hide in the wardrobe on the landing", 2).Presses(Key.H).Presses("Reveal").Waits(1).Presses(Key.Escape);
        var guide = FootstepsGuideManager.instance!;
        pilot.WaitsUntil(() => guide is { activePath: true, isCoroutineRunning: false });
        // The last print must lie near the landing wardrobe. A trail that still led to the first
        // hiding place would end elsewhere.
        Assert.InRange(Vector3.Distance(guide.footStepsAll.Last(step => step.Active).Position, new(7.1f, 3.2f, 13.2f)), 0, 1.5f);
    }

    [Fact]
    public void He_can_take_the_star_for_which_he_has_opened_her_locked_wardrobe()
    {
        var pilot = Pilot.Plays("Ep1Lvl5Dye").WatchesTheOpening().IsOverlooked();
        var hub = GameManager.Instance!;
        hub.inventoryManager.GetItemFromStock(LOCKPICK);
        var star = pilot.Finds("Star in her wardrobe 1.5");
        var wardrobe = HidingSpot.At(pilot.Finds("House").Child("Bedroom")!.Child("Closet0")!)!;
        pilot.Waits(1).WalksTo(wardrobe.spawnPoint.Position).Chooses(LOCKPICK).Uses(wardrobe.closet!.LockOnChockey!.Object).Waits(1.5f);
        // He looks at the star again after opening, as the same spot first offers "Open" and only
        // then "Take".
        pilot.LooksAt(star).Waits(0.3f).Presses("Open").Waits(1).LooksAt(star).Presses("Take").Waits(0.5f);
        Assert.Equal(1, Economy.Wallet.currentStars);
    }

    /// He is told to hide her bath salts in the wardrobe, not himself.
    [Fact, Film("hides-the-salts")]
    public void A_wardrobe_for_what_he_carries_never_hides_him_instead()
    {
        var pilot = Pilot
            .Plays("Ep4Lvl2Jello")
            .WatchesTheOpening()
            .IsOverlooked()
            .Taps("Take her bath salts")
            .Sees("in the bedroom wardrobe")
            .Waits(1);
        var wardrobe = pilot.Finds("House").Child("Bedroom")!.Child("Closet0")!;
        var aim = World.Place(new SceneObject("Aim"));
        var uses = new List<Use>();
        // Four distances, three sides and three aims make 36 samples. The sideways step grows with
        // the distance, 1.45 at 2.9 but 0.45 at 0.9, so he sees the wardrobe at the same angle
        // from near and far.
        foreach (var away in new[] { 2.9f, 2.2f, 1.5f, 0.9f })
        foreach (var aside in new[] { -1, 0, 1 })
        {
            pilot.Stands(wardrobe.ToWorldPoint(new(aside * away * 0.5f, 0, away)));
            foreach (var edge in new[] { -0.5f, 0, 0.5f })
            {
                aim.Position = wardrobe.ToWorldPoint(new(edge, 1, 0.2f));
                pilot.LooksAt(aim).Waits(0.3f);
                uses.Add(HUD.Eyes!.Use);
            }
        }
        // Checked after the loops, so that a failure lists all the samples that were wrong.
        Assert.All(uses, use => Assert.Equal(Use.OwnButton, use));
        pilot
            .Stands(wardrobe.ToWorldPoint(new(-1, 0, 2.4f)))
            .LooksAt(wardrobe)
            .Waits(0.3f)
            .BeginsFilm()
            .Shows()
            .Presses(Key.E)
            .Waits(0.3f)
            .Shows();
        // The press must put the salts away and not hide him. The next task below proves that it
        // did something.
        Assert.False(HideSystem.instance!.isHidden);
        pilot.Sees("Get the jelly");
    }
}
