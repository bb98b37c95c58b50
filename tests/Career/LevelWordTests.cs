/*
 * Checks the words from which levels are built: steps, deeds, locked rooms, arrows, prompts and
 * films. Some tests play a finished level and look at what the player reads or can reach. Others
 * put together a small level of their own and place it in a running one, so that a single word can
 * be tried alone. One builds a level without playing it, to see which faults are reported.
 */
using Content;
using Content.Levels;
using Content.Screens;
using Gloomhall_5;
using static Content.Assembling;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;

namespace Tests;

/// Tests the parts of LevelWords that no level's own script covers.
public class LevelWordTests
{
    [Theory]
    [InlineData("Ep3Lvl4Tv", -2.4f, 15.8f, "Break the TV")] // on the flagstones
    [InlineData("Ep3Lvl4Tv", -2.4f, 18.2f, "Break the TV")]
    [InlineData("Ep3Lvl4Tv", -1.6f, 14.6f, "Break the TV")] // beside them, where he can already open the door
    [InlineData("Ep3Lvl6Book", 0.8f, 13.9f, "Step round the toys")] // inside the window, through which he has climbed in
    public void A_player_who_has_to_get_somewhere_is_there_wherever_he_comes_to_it(string level, float x, float z, string next)
    {
        var pilot = Pilot.Plays(level).WatchesTheOpening().IsOverlooked();
        // The first step of this level must be done before the terrace is asked for. In the other
        // level the place is wanted from the start, so he goes straight there.
        if (level == "Ep3Lvl4Tv")
            pilot.Takes(ItemName.HAMMER).Stands(new(6.6f, 0, 27)).Uses("Knocker").Sees("Run round to the terrace");
        pilot.Stands(new(x, 0, z)).Sees(next, within: 2);
    }

    static GameManager Hub => GameManager.Instance!;

    [Fact]
    public void A_player_who_is_told_to_hide_but_stays_in_the_open_is_seen()
    {
        var pilot = Pilot.Plays("Ep1Lvl1Free").WalksTo(7.4, 0, 23.6).Taps("Search the coat").Waits(seconds: 1.5f);
        // The same steps as in the script that wins this level, but without hiding at the end.
        pilot.WalksTo(3, 0, 20.6).Taps("Place the pin").Taps("Cover it").Sees("Hide");
        pilot.WaitsUntil(() => GameManager.Instance!.neighbourController.isAlert, within: 30);
    }

    /// On her way to the trap she has to see a player who hasn't hidden, although the open bedroom door is between them at first.
    [Fact]
    public void A_player_who_waits_beside_the_window_trap_is_seen()
    {
        var pilot = Pilot.Plays("Ep3Lvl7Window").WatchesTheOpening().Takes(ROPE).Takes(BEAR_TRAP);
        pilot.Uses(BEAR_TRAP, on: "Her bedroom floor").Uses(ROPE, on: "The window handle").Sees("Hide");
        // Ends on whichever comes first. If the film has begun and she isn't alert, she has
        // reached the trap without seeing him, and the next line fails.
        pilot.WaitsUntil(() => Hub.neighbourController.isAlert || Hub.wayPointMovement.IsFilmed, within: 40);
        Assert.True(Hub.neighbourController.isAlert);
    }

    [Theory]
    [InlineData(false, false, "no film wins it after \"Paint it\"")]
    [InlineData(true, false, null)]
    [InlineData(true, true, "nothing that he does fulfils \"Admire it\"")]
    public void A_level_that_nobody_can_win_says_why_as_soon_as_it_is_built(bool sheComes, bool hasIdleStep, string? problem)
    {
        Launch.Begin();
        var answer = sheComes ? SheComes(On(7.3, 3.2, 17), Enemy_States.Yelling).Wins(Film(2, Wide())) : null;
        var painted = Target("Her portrait", "landing/portrait", size: (1, 1, 0.1)).Wants(LIPSTICK, answer);
        List<Step> steps = [new("Paint it", "the landing", painted), TakesCover];
        if (hasIdleStep)
            steps.Insert(1, new("Admire it", "the landing", new Deed(new("Admiration"))));
        var failure = Record.Exception(() => Level("Portrait", Start.Drive, [TaskName.OpenShower2], [.. steps]));
        // An exception has to come exactly when a problem is expected, so a sound level that is
        // refused fails here as well.
        Assert.Equal(problem == null, failure == null);
        Assert.Contains(problem ?? "", failure?.Message ?? "");
    }

    [Fact]
    public void Dropping_a_thing_goes_back_a_step_and_a_destroyed_one_returns_to_its_place()
    {
        var pilot = Pilot.Plays("Ep3Lvl5Moustache").WatchesTheOpening().Takes(LIPSTICK).Sees("Paint her portrait");
        // The reference is kept while he holds the lipstick, because after the drop it is no
        // longer his current item.
        var lipstick = Hub.inventoryManager.currentItem!;
        pilot.Drops().Sees("Pick up the lipstick again");
        lipstick.Object.Destroy();
        pilot.Waits(seconds: 2.5f).Takes(LIPSTICK).Uses(LIPSTICK, on: "Her portrait").Waits(seconds: 3);
        // After use none may be left in the scene. This would catch a second lipstick made when
        // the destroyed one came back.
        Assert.DoesNotContain(World.FindAll<ItemCollection>(), item => item.itemName == LIPSTICK);
    }

    [Fact]
    public void He_is_held_in_front_of_the_coat_until_he_has_searched_it()
    {
        var pilot = Pilot.Plays("Ep1Lvl1Tutorial").WatchesTheOpening().WalksTo(8, 0, 31.5).WalksTo(8, 0, 27.5).WalksTo(8, 0, 23.6);
        pilot.LooksAt("Search the coat").Holds(Key.W, 0.3f).Waits(seconds: 1.5f);
        var (held, look) = (Hub.player!.Position, Hub.playerController!.cameraFollowExample);
        Assert.False(look.isActive);
        pilot.Holds(Key.S, 0.7f);
        // Walking back for 0.7 seconds must move him by no more than 0.05. The same key press
        // after the search moves him at least 0.5, so the hold is what stopped him.
        Assert.InRange(Vector3.Distance(held, Hub.player.Position), 0, 0.05f);
        pilot.Taps("Search the coat").Taps("Take the pin").Sees("Put the pin").Holds(Key.S, 0.7f);
        Assert.True(look.isActive);
        Assert.InRange(Vector3.Distance(held, Hub.player.Position), 0.5f, 3);
    }

    [Fact]
    public void The_first_level_leads_through_the_right_door_and_tells_him_to_step_back()
    {
        var pilot = Pilot.Plays("Ep1Lvl1Tutorial").WatchesTheOpening().WalksTo(8, 0, 31.5).WalksTo(8, 0, 27.5);
        // At the door the arrow is in front of him, not behind his back.
        pilot.WalksTo(8, 0, 25.2).Waits(0.5f);
        // He walks towards smaller Z, so ahead of him means less than his own. If he stands at
        // 25.2, the arrow has to lie between 20 and 24.7.
        Assert.InRange(Arrow.Z, 20, Hub.player!.Position.Z - 0.5f);
        pilot.WalksTo(8, 0, 23.6);
        pilot.Taps("Search the coat").Taps("Take the pin").WalksTo(8, 0, 16);
        // Arrow has its height set to 0, so the distance is measured along the floor however high
        // the marker floats.
        Assert.InRange(Vector3.Distance(Arrow, Doorway(Door.Living).At), 0, 1);
        pilot.WalksTo(5, 0, 20).Waits(0.5f);
        Assert.InRange(Vector3.Distance(Arrow, On("living/sofa").Floor.At), 0, 0.5f);
        pilot.Taps("Place the pin").Taps("Cover the pin").Sees("Step back, and watch her sit down", within: 2);
    }

    /// The point on the floor below the only arrow.
    static Vector3 Arrow =>
        World.FindAll<OffscreenMarker>().Single(mark => mark.IsRunning && mark.Icon == HudStickers.Arrow).Position with
        {
            Y = 0,
        };

    [Fact]
    public void The_key_presses_a_things_own_button_rather_than_the_wardrobe_behind_it()
    {
        var pilot = Pilot.Plays("Ep4Lvl2Jello").WatchesTheOpening().Taps("Take her bath salts");
        var wardrobe = On("bedroom/closet0").Floor;
        // He stands 1.2 in front of the wardrobe, so it is within his view behind the button.
        // Seeing its name proves that, and makes the missing "Open" mean something.
        pilot.WalksTo(wardrobe.Ahead(1.2).At).LooksAt("Hide the bath salts").Sees("Wardrobe").Waits(0.3f);
        Assert.DoesNotContain("Open", pilot.Reads);
        pilot.Presses(Key.E).Sees("Get the jelly");
    }

    [Fact]
    public void A_thing_is_out_of_reach_through_a_wall()
    {
        // The wait gives the prompt time to appear. Without it, its absence would prove nothing.
        var pilot = Pilot.Plays("Ep1Lvl8Spray").WatchesTheOpening().WalksTo(-8.2, 0, 6.3).LooksAt("Take the spray paint").Waits(0.3f);
        Assert.DoesNotContain("Take the spray paint", pilot.Reads);
    }

    [Fact]
    public void A_door_under_a_padlock_doesnt_offer_to_open()
    {
        var pilot = Pilot.Plays("Ep3Lvl5Moustache").WatchesTheOpening();
        var front = Hub.doorLockManager.At(Door.Front);
        // Reading "Open" first shows that he is near enough. When it vanishes later, the lock is
        // the reason and not the distance.
        pilot.WalksTo(8, 0, 26.6).LooksAt(front.doorPivot!).Sees("Open");
        Hub.doorLockManager.LockDoors([new() { doorIndex = 2 }]);
        pilot.Sees("Rattle");
        Assert.DoesNotContain("Open", pilot.Reads);
    }

    [Fact]
    public void Opening_a_door_and_using_a_thing_of_the_house_are_deeds()
    {
        var pilot = Pilot.Plays("Ep3Lvl5Moustache").WatchesTheOpening();
        var radio = World.FindAll<RadioOperator>().First();
        Deed entered = Opens(Door.Front),
            tuned = HouseThing<RadioOperator>("The level's radio", radio.Position + new Vector3(0, 0.1f, 0));
        var level = Group("Level", default, entered, tuned);
        level.Add(new Body { IsFixed = true });
        // The body is added first, then the level is gathered, then placed. The tests here that
        // build a level of their own keep to this order.
        Content.Gags.Reel.Gather(level);
        World.Place(level);

        pilot.Waits(seconds: 1).WalksTo(8, 0, 27.5);
        Assert.False(entered.Done.Active);
        pilot.WalksTo(8, 0, 24).WalksTo(radio.Object);
        // Going in has fulfilled the first deed, while walking up to the radio hasn't fulfilled
        // the second. It takes the use that follows.
        Assert.Equal((true, false), (entered.Done.Active, tuned.Done.Active));
        pilot.Uses(radio.Object).WaitsUntil(() => tuned.Done.Active, 3);
    }

    [Fact]
    public void She_goes_through_a_locked_room_as_she_likes_and_he_does_once_it_is_unlocked()
    {
        var pilot = Pilot.Plays("Ep3Lvl5Moustache").WatchesTheOpening();
        // The teacher is removed so that she can't open the door by chance. A bare body with the
        // enemy's tag takes her part and can be put where it is needed.
        Hub.neighbor.Active = false;
        var level = Group("Level", default, LockedRoom(Door.GuestRoom));
        level.Add(new Body { IsFixed = true });
        Content.Gags.Reel.Gather(level);
        World.Place(level);
        var visitor = new SceneObject("Visitor") { Tag = Constant.TAG.ENEMY };
        // Centred at 0.85 with a height of 1.7, it reaches from 0 to 1.7, so its position is that
        // of its feet.
        visitor.Add(new CapsuleCollider { Center = new(0, 0.85f, 0), Height = 1.7f });
        visitor.Add(new Body { IsFixed = true });
        // Parked 50 above the ground, far from the door, until its turn comes.
        World.Place(visitor, new(0, 50, 0));
        pilot.Waits(seconds: 0.5f);

        var door = Hub.doorLockManager.At(Door.GuestRoom);
        visitor.Position = door.Position;
        pilot.Waits(seconds: 0.3f);
        // Open for her, yet not for him to use: both halves count, since a door that had simply
        // been unlocked would also be open.
        Assert.Equal((true, false), (door.isOpen, door.isInteractable));
        visitor.Position = new(0, 50, 0);
        pilot.Waits(seconds: 0.3f);
        Assert.False(door.isOpen);

        Hub.AddKeyToInventory((int)GOLDENKEY);
        // Calls the button's handler directly, because this test is about the key and the door and
        // not about reaching the lock.
        World.Find<OpenDoorByKey>()!.interActionBtnTap();
        pilot.Waits(seconds: 0.3f);
        Assert.Equal((true, true), (door.isOpen, door.isInteractable));
    }

    [Fact]
    public void At_the_market_the_goblin_has_grown_and_has_a_stock()
    {
        // Two chapters contain this level. Emptying its record in the first one makes the pilot start it in the later one.
        var pilot = Pilot.Plays("Ep7Lvl1Goblin", remembers: () => EpisodeMetaManager.instance!.GetSpecificLevelMeta(7, 1)!.levelNames = []);
        pilot.WatchesTheOpening().WalksTo(-5, 0, 20).WalksTo(5.2, 0, 5.8).LooksAt("The goblin").Shows();
        var goblin = World.FindAll<ScaleForLevel>().Single();
        // Chapter 18 shows that the later record was used, and the height of 1.25 that the goblin
        // was scaled for it.
        Assert.Equal((18, 1.25f), (Constant.currentEpisode, goblin.Object.LocalScale.Y));
        Assert.Contains(
            goblin.Object.Root.AllInChildren<EventsInLevel>().Single().Object.Children,
            part => part is { Name: "Stock", Active: true }
        );
    }

    [Fact]
    public void A_locked_room_needs_the_key_and_leaving_by_the_gate_wins_after_a_film()
    {
        var pilot = Pilot.Plays("Ep3Lvl5Moustache").WatchesTheOpening();
        var room = LockedRoom(Door.Shed, Item(GOLDENKEY, (-2, 0.02, 6)));
        var child = TheChild(On(8, 0, 39));
        // The gate counts only after the room, so its target stays inactive until the shed is
        // unlocked.
        var escaped = ReachTheGate().After(room).Then(Won(Film(2, Show(child), Wide().By(child), Plays("child_cheer").By(child))));
        var level = Group("Level", default, room);
        level.Add(new Body { IsFixed = true });
        Content.Gags.Reel.Gather(level);
        World.Place(level);

        var shed = Hub.doorLockManager.At(Door.Shed);
        pilot.GoesRoundTheHouse(shed.Position).WalksTo(-4.1, 0, 4).Taps("Unlock the door").Waits(seconds: 1);
        // The first try is made without the key on purpose. The door must stay shut and the gate
        // must not be offered yet.
        Assert.Equal((false, false), (shed.isOpen, escaped.Object.ActiveInScene));
        pilot.Takes(GOLDENKEY).WalksTo(-4.1, 0, 4).Taps("Unlock the door").Waits(seconds: 1);
        Assert.True(shed.isOpen);
        pilot.GoesRoundTheHouse(new(8, 0, 36)).WalksTo(8, 0, 35.5).LooksAt(Door.Gate.InHouse()).Holds(Key.W, 0.6f).Waits(seconds: 0.5f);
        Assert.Single(child.Children);
        pilot.Wins(within: 3);
    }
}
