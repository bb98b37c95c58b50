/*
 * Tests details around the levels: hints, arrows, traps, glints, gifts, messages and doors. A test
 * starts a level with Pilot.Plays, usually skips past the opening, moves the player by walking or
 * by standing him somewhere, and then reads the world's state directly. Most of them end without
 * winning the level. Where she would get in the way, a test overlooks him or switches off her
 * sight, and where chance decides, it passes a seed. Waits are part of what is tested, since many
 * checks are about something that appears or disappears in time.
 */
using Content;
using Gloomhall_5;
using static ItemName;

namespace Tests;

/// Things in levels that aren't needed to win them.
public class SideThingsTests
{
    static NeighbourController Her => GameManager.Instance!.neighbourController;

    [Fact]
    public void Her_secret_opens_the_second_chapter()
    {
        var pilot = Pilot.Plays("Ep1Lvl10Secret").WatchesTheOpening();
        // The second chapter must be locked beforehand, or the check after the win would pass
        // without proving anything.
        Assert.Equal(0, PreferenceManager.GetEpUnlockedMethod(2));
        SecretsOfTheHouse.Secret(pilot);
        pilot.Wins();
        // The unlocking may come a little after the win, so this waits for it instead of checking
        // at once.
        pilot.WaitsUntil(() => PreferenceManager.GetEpUnlockedMethod(2) != 0);
    }

    [Fact]
    public void An_arrow_shows_the_gate_once_he_has_the_doll_and_until_he_is_near()
    {
        var pilot = Pilot.Plays("Ep2Lvl1Doll").WatchesTheOpening();
        Assert.Null(World.WithName("Way out"));
        // Switches on the level's mark for the doll directly, which saves the search through the
        // blankets.
        World.Find<LevelData>()!.Object.Child("Done: DRESS")!.Active = true;
        pilot.WalksTo(8, 0, 30);
        var arrow = World.WithName("Way out")!.Child(0);
        Assert.True(arrow.Active);
        // The arrow shows from Z 30 and must be gone at 35, close to the gate at about 37.
        pilot.WalksTo(8, 0, 35);
        Assert.False(arrow.Active);
    }

    [Fact]
    public void The_turning_lesson_ends_when_he_sees_the_arrow_not_when_the_view_of_her_shows_it()
    {
        var pilot = Pilot.Plays("Ep1Lvl1Tutorial").WatchesTheOpening().WalksTo(8, 0, 27.5).Sees("press E to open it");
        // He searches the coat from inside the hall, so that the arrow that he is told to find is behind him.
        pilot.WalksTo(9.3, 0, 23).WalksTo(9.3, 0, 19).Taps("Search the coat").Taps("Take the pin").Sees("find the arrow");
        // Puts her right where the arrow is, so that the view of her has it in the picture while
        // his own camera faces away. The lesson must go on.
        Her.NavAgent.Warp(World.Find<ActionAfterRotateTutorial>()!.Position);
        pilot.Waits(seconds: 1);
        Assert.True(HUD.Instance!.rotateTutorialScreen.Active);
        // Takes her away from the arrow again before he turns to it, so that his own look is what
        // ends the lesson.
        Her.NavAgent.Warp(new(13, 0, 18));
        pilot.LooksAt(World.Find<ActionAfterRotateTutorial>()!.Object).Waits(seconds: 0.4f);
        Assert.False(HUD.Instance.rotateTutorialScreen.Active);
    }

    [Theory]
    [InlineData(8.6f)]
    [InlineData(7.3f)]
    public void Either_stone_on_the_path_will_do(float x)
    {
        var pilot = Pilot.Plays("Ep3Lvl3Vinegar").WatchesTheOpening().IsOverlooked().Sees("Pick up a stone");
        // Picks the stone whose X is nearest to the given one, so each case tries a different
        // stone and must lead to the same next step.
        var stone = World.FindAll<ItemCollection>().Where(item => item.itemName == ROCK).MinBy(item => MathF.Abs(item.Position.X - x))!;
        pilot.Uses(stone.Object).Sees("throw it in");
    }

    [Fact]
    public void Without_a_key_he_is_told_once_why_the_cat_stays_in()
    {
        var pilot = Pilot.Plays("Ep1Lvl4Cat").WatchesTheOpening();
        pilot.Taps("Free the cat").Sees("Chained and locked!").Waits(seconds: 1);
        // After the first try the offer itself is gone, so he can't be told a second time.
        Assert.Null(World.WithName("Free the cat"));
    }

    [Fact]
    public void Her_own_trap_can_be_used_against_her_and_lies_there_only_once()
    {
        // The level starts with a saved front door that already has her trap on it, as if she had
        // placed it earlier.
        var pilot = Pilot.Plays(
            "Ep1Lvl4Cat",
            remembers: () =>
                Saved.EntranceDoors.WriteList<DoorLockInfo>([new() { doorIndex = (int)Content.Door.Front, isPlaceTrap = true }])
        );
        pilot.WatchesTheOpening().IsOverlooked().Stands(new(8, 0, 27)).Takes(BEAR_TRAP);
        var doorstep = pilot.Finds("In front of her door").Position;
        pilot.Uses(BEAR_TRAP, on: "In front of her door").Waits(1);
        // Exactly one trap may lie within a unit of the doorstep. Two would mean that his trap was
        // added to hers instead of taking its place.
        Assert.Single(World.FindAll<TrapPlacement>(), trap => Vector3.Distance(trap.Position, doorstep) < 1);
    }

    [Fact]
    public void The_trap_that_he_fetches_bites_him_only_once_he_has_laid_it()
    {
        var pilot = Pilot.Plays("Ep1Lvl4Cat").WatchesTheOpening().IsOverlooked();
        var energy = EnergyManager.Instance!;
        // Walks over the trap before he has picked it up. His energy must stay at 95 or more, so
        // it hasn't bitten him.
        pilot.WalksTo("BEAR_TRAP").LooksAt("BEAR_TRAP").Holds(Key.W, 1.5f);
        Assert.InRange(energy.currentEnergyToRead, 95, 100);

        pilot.Takes(BEAR_TRAP).Stands(new(8, 0, 29.6f)).Uses(BEAR_TRAP, on: "In front of her door");
        // Steps back from the trap that he has just laid and then walks forward into it, since
        // standing on it while laying it doesn't count as stepping in.
        pilot.Waits(1.5f).LooksAt("BEAR_TRAP").Holds(Key.S, 0.8f);
        pilot.Holds(Key.W, 1.1f).Sees("Bear trap!");
        // The message mustn't blame her for a trap that he laid himself.
        Assert.DoesNotContain(pilot.Reads, text => text.Contains("She laid"));
        var bitten = energy.currentEnergyToRead;
        // Starting from nearly 100, one bite costs him about 25 to 40.
        Assert.InRange(bitten, 60, 75);
        // The trap is set again under his feet, but lets him walk off.
        pilot.Waits(6).Holds(Key.S, 0.8f);
        // A second bite would cost far more than 5, so this shows that the trap lets him go.
        Assert.InRange(energy.currentEnergyToRead, bitten - 5, 100);
    }

    [Fact]
    public void The_goblin_grins_when_he_is_paid()
    {
        var pilot = Pilot.Plays("Ep7Lvl1Goblin").WatchesTheOpening();
        var grin = World.WithName("Grin")!;
        pilot.WalksTo(-5, 0, 20).Taps("Dig").Waits(seconds: 1).Takes(GOLD_COIN).WalksTo(5.6, 0, 4.8);
        var widest = 0f;
        // Added before he pays, so that no frame of the grin is missed. It keeps the greatest
        // width, because the grin is over again by the time of the checks.
        grin.Add(new EachFrame(() => widest = Math.Max(widest, grin.LocalScale.X)));
        pilot.Uses(GOLD_COIN, on: "The goblin").Waits(seconds: 2);
        // With a height of 1 the grin must have been wider than 1.2 at some moment, and must be
        // back at 1 two seconds after the payment.
        Assert.True(widest > grin.LocalScale.Y * 1.2f);
        Assert.Equal(grin.LocalScale.Y, grin.LocalScale.X, 0.001f);
    }

    /// <summary>
    /// Runs the given action in each frame for as long as its object is updated, which lets a test
    /// watch a value that changes between two steps.
    /// </summary>
    sealed class EachFrame(Action looks) : Component
    {
        protected override void OnFrame() => looks();
    }

    /// A level lists what its footprints can lead to, and for each of these targets the point on the floor where the footprints end.
    [Theory]
    [InlineData("Ep1Lvl9Haunted", 3)]
    [InlineData("Ep1Lvl10Secret", 6)]
    [InlineData("Ep1Lvl11Safe", 10)]
    [InlineData("Ep1Lvl12Party", 3)]
    [InlineData("Ep2Lvl1Doll", 3)]
    [InlineData("Ep2Lvl2Sweets", 3)]
    [InlineData("Ep2Lvl4Childhood", 8)]
    public void The_footsteps_can_lead_to_each_target(string template, int targets)
    {
        Pilot.Plays(template).WatchesTheOpening();
        var level = GameManager.Instance!.levelSpawner.currentLevelObject!;
        // Both lists must have the expected length, because each target goes with the point at the
        // same place in the other list.
        Assert.Equal((targets, targets), (level.footstepsTargetItems.Count, level.footstepsTargetPoints.Count));
        // Each point may lie from 0.2 below the floor to 2 above it. A point with no floor below
        // it fails too, since there is no value to read.
        Assert.All(
            level.footstepsTargetPoints,
            point => Assert.InRange(point.Position.Y - FootstepsGuideManager.instance!.FloorBelow(point.Position)!.Value.Y, -0.2, 2)
        );
    }

    /// After a catch she is somewhere else, and never walks up the stairs.
    [Fact]
    public void The_cellar_is_free_once_she_has_caught_him_there()
    {
        var pilot = Pilot.Plays("Ep1Lvl10Secret").WatchesTheOpening().Takes(ItemName.GREENDOORKEY).Sees("Wait till she leaves the cellar");
        var she = GameManager.Instance!.neighbourController;
        // Puts him two units in front of her, where she can't miss him, and lets her catch him in
        // the cellar.
        pilot.Stands(she.Position + she.Object.Forward * 2).WaitsUntil(() => she.HoldsHim, 30, "her to catch him");
        // Before the catch he was told to wait till she leaves. Now the slab must be offered
        // within 10 seconds, which shows that the cellar is free.
        pilot.Presses("Wriggle free", within: 12).Sees("Lift the slab", 10);
    }

    [Fact]
    public void The_camera_in_the_lab_sets_her_on_him_until_he_hides()
    {
        var pilot = Pilot.Plays("Ep1Lvl11Safe").WatchesTheOpening();
        // Stands him in view of the camera, which must alert her within two seconds although she
        // isn't near.
        pilot.Stands(new(13.3f, -3.2f, 17.75f)).WaitsUntil(() => Her.isAlert, 2);
        // Single makes the test fail if the level has no bushes to hide in, or more than one such
        // spot.
        var bushes = World.FindAll<HidingSpot>().Single(spot => spot.Object.Path.Contains("Bushes"));
        // Standing out of her sight doesn't end the chase. He has to slip into the bushes.
        pilot.Stands(bushes.spawnPoint.Position).Waits(1);
        Assert.True(Her.isAlert);
        pilot.TakesCoverIn(bushes).WaitsUntil(() => !Her.isAlert, 1).Waits(8);
        var there = Her.Position;
        // It isn't enough that the alarm ends. She also has to move more than a unit from where
        // she stopped.
        pilot.WaitsUntil(() => Vector3.Distance(there, Her.Position) > 1, 30, "her to go on with her day");
    }

    [Theory]
    [InlineData("pause")]
    [InlineData("film")]
    public void An_old_message_is_gone_when_a_page_or_a_film_takes_the_buttons(string what)
    {
        var pilot = Pilot.Plays("Ep1Lvl11Safe").WatchesTheOpening();
        pilot.Stands(new(7.6f, -3.2f, 16.3f)).Sees("Her key card!", within: 1);
        // Each case takes the buttons away in its own way. Escape opens the pause page, and the
        // red button starts a film, which hides the display.
        if (what == "pause")
            pilot.Presses(Key.Escape);
        else
            pilot.Stands(new(13.2f, -3.2f, 15)).Taps("Press the red button").WaitsUntil(() => !HUD.Instance!.IsShown, 4);
        // Looks at the start of each text, shortly after the change, for the message that was on
        // the screen a moment ago.
        Assert.DoesNotContain(pilot.Waits(0.1f).Reads, text => text.StartsWith("Her key card!"));
    }

    [Fact, Film("dressing-room-door")]
    public void The_dressing_rooms_door_leaves_the_stairs_free()
    {
        var pilot = Pilot.Plays("Ep1Lvl11Safe").WatchesTheOpening().IsOverlooked();
        var door = GameManager.Instance!.doorLockManager.At(Door.DressingRoom);
        pilot.Stands(new(11, 3.2f, 18.3f)).LooksAt(door.doorPivot!).Waits(0.3f).Shows().Presses(Key.E).Waits(1.5f).Shows();
        // From the stairs he walks towards the open door. If it stuck out over the steps, he would
        // be held up before reaching Z 18.
        pilot.Stands(new(9.3f, 2.6f, 16.3f)).LooksAt(door.doorPivot!).Shows().Holds(Key.W, 0.8f);
        Assert.True(door.isOpen);
        // He starts at 16.3, so he must get about two units further, and the door must still be
        // open.
        Assert.InRange(Pilot.Feet.Z, 18, 18.8);
    }

    [Fact]
    public void A_blown_fuse_sends_her_elsewhere()
    {
        var pilot = Pilot.Plays("Ep1Lvl11Safe").WatchesTheOpening();
        pilot.Stands(new(7, -3.2f, 17.3f)).Takes(SCREWDRIVER).Stands(new(14.7f, -3.2f, 17.9f));
        var before = Her.Position;
        // Reads her place again 0.3 seconds after the fuse blows. Three units in that time is more
        // than walking could explain, so she has been moved.
        pilot.Uses(SCREWDRIVER, on: "Fuse box").Waits(0.3f);
        Assert.InRange(Vector3.Distance(before, Her.Position), 3, 100);
    }

    [Fact]
    public void Each_gift_holds_a_booster_or_an_egg()
    {
        // Counted over four seeds, because a single party might happen to hold nothing but
        // boosters or nothing but eggs.
        var (boosters, eggs) = (0, 0);
        for (var seed = 2; seed <= 5; seed++)
        {
            var pilot = Pilot.Plays("Ep1Lvl12Party", seed).WatchesTheOpening();
            // Keeps her from seeing him while he goes from gift to gift.
            Her.DisableLineOfSight();
            foreach (var gift in World.FindAll<ObjectEnterEventTrigger>().Where(gift => gift.Name.StartsWith("Gift")).ToList())
            {
                pilot.Stands(gift.Position).Waits(0.4f).Shows();
                // A gift with an enabled booster counts as one. Otherwise it must have an active
                // egg in it, and a gift with neither fails the test.
                if (gift.Get<Booster>() is { isBoosterEnabled: true })
                    boosters++;
                else if (gift.InChildren<EggOnFaceHandler>(activeOnly: true) != null)
                    eggs++;
                else
                    Assert.Fail($"The gift at {gift.Position} was empty");
                pilot.Waits(1.3f).Shows().Waits(2.7f);
                // Four seconds after the gift was opened, no egg may be left on his face, or it
                // would be mistaken for part of the next gift.
                Assert.Null(World.Find<EggOnFaceHandler>());
            }
        }
        Assert.True(boosters > 0 && eggs > 0);
    }

    [Fact]
    public void A_gift_that_is_picked_up_opens_and_its_prize_flies_to_him()
    {
        var pilot = Pilot.Plays("Ep1Lvl12Party", 2).WatchesTheOpening();
        Her.DisableLineOfSight();
        // The seed is fixed at 2, and a parcel inside a booster is chosen, so the prize is known
        // to be a booster.
        var parcel = World.FindAll<Gloomhall_5.GiftCollection>().First(gift => gift.InParents<Booster>() != null);
        pilot.Stands(parcel.Position + Vector3.UnitZ * 1.3f).Uses(parcel.Object).Shows().Waits(0.6f).Shows();
        pilot.WaitsUntil(() => parcel.InParents<Booster>()!.isBoosterEnabled, 2).Waits(0.3f).Shows().Waits(0.7f).Shows();
        // The opened parcel must have risen at least 0.3 above its parent, and its prize must have
        // left the place where it started.
        Assert.True(parcel.Position.Y > parcel.Object.Parent!.Position.Y + 0.3f);
        Assert.NotEqual(default, parcel.InChildren<ItemTweeningMovingToPlayer>()!.Object.LocalPosition);
    }

    [Fact]
    public void The_spook_wears_the_pumpkin_until_the_goblin_is_paid()
    {
        var pilot = Pilot.Plays("Ep7Lvl1Goblin").WatchesTheOpening();
        var hat = World.Find<PickObject>()!;
        pilot.WalksTo(-5, 0, 20).Taps("Dig").Waits(1.5f).LooksAt("Pumpkin hat").Shows().Waits(3).LooksAt("Pumpkin hat").Shows();
        // The hat hangs on the head at first. When the goblin is paid, it must be gone from the
        // world, not just hidden.
        Assert.Equal("Head", hat.Object.Parent!.Name);
        pilot.Takes(GOLD_COIN).WalksTo(5.6, 0, 4.8).Uses(GOLD_COIN, on: "The goblin").Waits(3);
        Assert.False(hat.Exists());
    }

    [Fact]
    public void The_pin_glints_until_she_sits_on_it()
    {
        var pilot = Pilot.Plays("Ep1Lvl1Free").WatchesTheOpening();
        pilot.WalksTo(7.4, 0, 23.6).Taps("Search the coat").Waits(1.5f);
        pilot.WalksTo(3, 0, 20.6).Taps("Place the pin").Taps("Cover it").TakesCover(near: "Living");
        // The reaction must still be there two seconds after it appears and be gone 1.2 seconds
        // later, so it lasts between 2 and 3.2 seconds.
        pilot.WaitsUntil(() => World.Find<PinReaction>() != null, 30).Waits(2);
        Assert.NotNull(World.Find<PinReaction>());
        pilot.Waits(1.2f);
        Assert.Null(World.Find<PinReaction>());
    }

    [Fact]
    public void A_portrait_glints_once_he_stands_in_front_of_it()
    {
        var pilot = Pilot.Plays("Ep1Lvl11Safe").WatchesTheOpening();
        Her.DisableLineOfSight();
        // For each portrait the glint must be off before he comes and on half a second after he
        // stands 0.4 in front of it.
        foreach (var before in World.FindAll<PlayerDetector>().ToList())
        {
            var glint = before.magnifyingGlassPlacer!;
            Assert.False(glint.Active);
            pilot.Stands(before.Position + before.Object.Forward * 0.4f).Waits(0.5f);
            Assert.True(glint.Active, $"Nothing glints at {glint.Position}");
            pilot.LooksAt(glint).Waits(0.4f).Shows();
        }
    }

    [Fact]
    public void The_remote_jumps_to_him_and_the_view_follows_the_drone()
    {
        var pilot = Pilot.Plays("Ep9Lvl1").WatchesTheOpening().Uses("Egg drone").Waits(0.6f);
        // Turns each letter into its key by its distance from A: 'G' - 'A' is 6, and six keys
        // after Key.A is Key.G. The order of the letters is the answer to the drone's puzzle.
        foreach (var colour in "RGBYG")
            pilot.Presses(Key.A + (colour - 'A')).Waits(0.15f);
        pilot.Waits(0.5f).Shows().Waits(1).Shows();
        Assert.Equal(TV_REMOTE, GameManager.Instance!.inventoryManager.currentItem!.itemName);
        for (var look = 0; look < 3; look++)
            pilot.Waits(0.9f).Shows();
        var view = World.Find<CameraMovement>()!;
        // The camera follows its player object at a distance of 1 to 4, and the joystick is off,
        // so the controls no longer move him on foot.
        Assert.InRange(Vector3.Distance(view.Position, view.player!.Position), 1, 4);
        Assert.False(GameManager.Instance.playerController!.joyStick!.Active);
        pilot.Waits(0.6f).Shows().Waits(0.6f).Shows().Waits(1).Shows();
    }

    [Fact, Film("Ep5Lvl2Sweets")]
    public void Her_sweets_are_won_in_the_rain_and_by_the_girl_too()
    {
        // Two chapters contain this level. Emptying its record in the first one makes the pilot start it in the fifth.
        var pilot = Pilot.Plays(
            "Ep2Lvl2Sweets",
            remembers: () =>
            {
                // Runs before the level starts, which is why it can still change which chapter is
                // chosen and which character he plays.
                EpisodeMetaManager.instance!.GetSpecificLevelMeta(2, 2)!.levelNames = [];
                PreferenceManager.CurrentCharacterIndex = 1;
            }
        );
        // Makes sure that the level really was started from the fifth chapter, since the rest of
        // the run would look the same from the second.
        Assert.Equal(5, Constant.currentEpisode);
        RoomByRoom.Sweets(pilot.WatchesTheOpening());
        pilot.Wins();
    }

    [Fact]
    public void A_can_taken_when_he_isnt_thirsty_is_kept_and_offered_only_once()
    {
        var pilot = AtHome.Alone(new(7.3f, 0, 24.2f));
        // Takes the can nearest to him, so that the test doesn't depend on the order in which the
        // cans are listed.
        var can = World.FindAll<PerkCollectible>().MinBy(perk => Vector3.Distance(perk.Position, AtHome.Child.Position))!;
        pilot.LooksAt(can.Object).Sees("Take").Presses(Key.E).Sees("Kept for when you are tired");
        // The offer has to disappear although the can was kept and not drunk, or he could take the
        // same can again.
        Assert.DoesNotContain("Take", pilot.Waits(0.3f).Reads);
    }
}
