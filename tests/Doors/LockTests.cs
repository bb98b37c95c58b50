/*
 * Checks what locks, boards and level settings do to doors, windows and a cage. Some tests load
 * the bare house with InTheHouse, call the managers and doors directly and let game time go by
 * with Pass. Others have a Pilot play a level and press what he sees, which also covers the texts
 * on the buttons. Locks are handed to LockDoors and LockWindows as lists of entries, and an entry
 * that names no door means index 0, the back door.
 */
using Content;
using Gloomhall_5;

namespace Tests;

/// Padlocks, boards, and what a level changes about the doors of the house.
public class LockTests : Playing
{
    /// <summary>
    /// Asks for the manager at each use, so a test gets the one that is current after its scene has
    /// loaded. It can't be used before that.
    /// </summary>
    static GameManager Hub => GameManager.Instance!;

    static void InTheHouse()
    {
        // Episode and level are static and would carry over from an earlier test, so they are set
        // before the scene loads.
        Constant.currentEpisode = 1;
        Constant.CurrLevel = 1;
        SceneNames.GamePlay_OptimizeEnv.Load();
        Pass(0.3f);
    }

    [Fact]
    public void A_padlock_keeps_him_out_until_its_key_is_used_and_never_her()
    {
        InTheHouse();
        var door = Hub.doorLockManager.At(Door.Back);
        Hub.player!.Position = door.Position + door.Object.Forward;
        Hub.doorLockManager.LockDoors([new() { doorIndex = 0, doorkeyColor = doorKeyColor.GREEN }, new() { doorIndex = 44 }]);
        door.InterActDoor();
        Assert.Equal((true, false), (door.isLocked, door.isOpen));
        // She opens the door while the padlock is still on it. It is shut again afterwards, so
        // that the second half starts from a closed door.
        door.OpenDoor(false, TeacherOpening: true);
        Assert.True(door.isOpen);
        door.CloseDoor(true);

        var padlock = door.LockOnDoor!;
        Assert.Contains(ItemName.GREENDOORKEY, padlock.dependencyItems);
        Assert.DoesNotContain(ItemName.REDDOORKEY, padlock.dependencyItems);
        // The item placed here is given no name, so this step doesn't test the colour of the key.
        // The two checks of dependencyItems above do that.
        padlock.ApplyItem(Place<ItemCollection>(), null, true);
        door.InterActDoor();
        Assert.True(door.isOpen);
        Pass(1.2f);
        Assert.False(padlock.Object.Active);
    }

    [Fact]
    public void A_lock_of_an_unknown_colour_locks_nothing_and_is_forgotten()
    {
        const doorKeyColor unknown = (doorKeyColor)(-1);
        var pilot = Pilot.Starts("Menu");
        // The unknown colour comes in by two ways: here through the saved doors, and below through
        // the level's own list. Both have to be in place before the level is chosen.
        Saved.EntranceDoors.WriteList<DoorLockInfo>([new() { doorIndex = (int)Door.Back, doorkeyColor = unknown }]);
        Saved.LevelPlays.WriteList(Enumerable.Repeat(3, Constant.totalNumberOfLevels).ToList());
        Resources.Get<SceneObject>("Levels/Ep1Lvl4Cat")!.Get<LevelData>()!.chockeysToLock.Add(new() { chockeykeyColor = unknown });
        Pilot.Choose("Ep1Lvl4Cat");
        pilot.Presses("Sneak in", within: 30).WatchesTheOpening();
        Assert.False(Hub.doorLockManager.At(Door.Back).isLocked);
        // After a restart the list shows what was really stored, so the bad entry must have been
        // removed and not just passed over.
        pilot.Restarts("Menu");
        Assert.Empty(Saved.EntranceDoors.ReadList<DoorLockInfo>());
    }

    [Fact]
    public void A_player_who_slipped_into_a_locked_cellar_behind_her_gets_out_again()
    {
        var pilot = Pilot.Plays("Ep1Lvl10Secret").WatchesTheOpening().IsOverlooked();
        var door = Hub.doorLockManager.At(Door.Basement);
        Hub.player!.Position = door.Position + door.Object.Forward;
        pilot.LooksAt(door.doorPivot!).Sees("Rattle").Presses(Key.E).Waits(1);
        Assert.False(door.isOpen);
        // Now he stands 0.8 m behind the door instead of in front of it, and the button has to say
        // "Open" instead of "Rattle". The lock itself must survive this, as the last check shows.
        Hub.player.Position = door.Position - door.Object.Forward * 0.8f;
        pilot.LooksAt(door.doorPivot!).Sees("Open").Presses(Key.E).Waits(1).WalksTo(8, 0, 20);
        Assert.True(door.isLocked);
    }

    [Fact]
    public void At_a_padlock_he_is_reminded_of_the_lock_pick_in_his_bag()
    {
        const string Reminder = "there is a lock pick in your bag";
        var pilot = Pilot.Plays("Ep1Lvl10Secret").WatchesTheOpening().IsOverlooked();
        var door = Hub.doorLockManager.At(Door.Basement);
        Hub.player!.Position = door.Position + door.Object.Forward;
        pilot.LooksAt(door.doorPivot!).Sees("Rattle").Waits(0.2f);
        Assert.DoesNotContain(pilot.Reads, text => text.Contains(Reminder));

        // He looks away while the lock pick goes into his bag, so that he comes to look at the
        // door afresh, this time with the pick.
        pilot.LooksAt(Hub.neighbor).Waits(0.2f);
        InventoryList.instance!.localInventory.SaveItem(ItemName.LOCKPICK, 1);
        pilot.LooksAt(door.doorPivot!).Sees(Reminder, 1);
    }

    /// He needs the same key twice before the door opens, so the button has to say what the next press is for.
    [Fact, Film("lock-cage")]
    public void The_button_names_each_press_that_the_cage_needs()
    {
        var pilot = Pilot.Plays("Ep1Lvl4Cat").WatchesTheOpening().IsOverlooked().Takes(ItemName.CAGELOCKKEY).BeginsFilm();
        pilot.Stands(new(-6.9f, 0, 4)).Chooses(ItemName.CAGELOCKKEY).LooksAt("Cage door");
        // The words stand in the order of the presses. Waiting for the exact text before each
        // press shows that the button has moved on after the last one.
        foreach (var press in (string[])["Unlock the chain", "Unlock the padlock", "Open"])
            pilot
                .WaitsUntil(() => Hand.InReach().Exists(b => b.Key == Key.E && Hand.TextOn(b) == press), 3, $"the button \"{press}\"")
                .Waits(0.3f)
                .Shows()
                .Presses(Key.E);
        pilot.WaitsUntil(() => World.FindAll<CageDoorInteraction>().Exists(cage => cage.isOpen), 1, "the cage to open");
    }

    [Theory]
    [InlineData("Ep1Lvl4Cat")]
    [InlineData("Ep3Lvl5Moustache", ItemName.GREENDOORKEY)]
    public void A_coloured_key_lies_about_only_with_a_lock_of_its_colour(string level, params ItemName[] keys)
    {
        Pilot.Plays(level).Waits(seconds: 8);
        ItemName[] colored = [ItemName.REDDOORKEY, ItemName.GREENDOORKEY, ItemName.BLUEDOORKEY];
        // Compares order and number, too: a second green key would fail. A row without keys passes
        // an empty array, so no key of the three colours may lie about.
        Assert.Equal(keys, World.FindAll<ItemCollection>().Select(item => item.itemName).Where(colored.Contains));
    }

    [Fact]
    public void Two_padlocks_on_one_door_hang_apart()
    {
        InTheHouse();
        var door = Hub.doorLockManager.At(Door.Back);
        // Neither entry names a door, so both padlocks go to the back door.
        Hub.doorLockManager.LockDoors([new() { doorkeyColor = doorKeyColor.GREEN }, new() { doorkeyColor = doorKeyColor.RED }]);
        var padlocks = door.doorPivot!.AllInChildren<DoorLocked>();
        Assert.Equal(2, padlocks.Count);
        Assert.True(Vector3.Distance(padlocks[0].Position, padlocks[1].Position) > 0.3f);
    }

    [Fact]
    public void A_doors_obstacle_makes_people_walk_round_and_leaves_the_leaf_solid()
    {
        InTheHouse();
        var door = Hub.doorLockManager.At(Door.Kitchen);
        var through = Way();
        door.EnableObstacleOfDoor();
        // The ends of the way lie in front of and behind the door. If it were 2 m through the
        // door, it would have to be more than 4 m round it.
        Assert.True(Way() > through + 2, $"{Way()} m round, {through} m through");
        door.DisableObstacleOfDoor();
        Assert.Equal(through, Way());
        // The obstacle concerns the way people find; the leaf's colliders must still be on after
        // it has been switched on and off.
        Assert.All(door.doorPivot!.AllInChildren<Collider>(), solid => Assert.True(solid.Enabled));

        float Way()
        {
            List<Vector3> corners = [];
            // Without this check, a missing path could pass for a very short one.
            Assert.True(Navigation.Path(door.Position - door.Object.Forward, door.Position + door.Object.Forward, corners));
            return Navigation.Length(corners);
        }
    }

    [Theory]
    [InlineData(1, 3)]
    [InlineData(2, 2)]
    public void One_crowbar_takes_all_boards_off_a_window(int number, int pairs)
    {
        InTheHouse();
        var window = Hub.windowLockManager.allWindows[number]!;
        // The level and the teacher's memory can both board up the same window.
        Hub.windowLockManager.LockWindows([new() { windowIndex = number }, new() { windowIndex = number }]);
        var boards = World.FindAll<WindowLocked>();
        // The number of boards is that of both entries together. While they hang there, the
        // window's own collider is off, so he can't use the window.
        Assert.Equal((pairs, false), (boards.Count, window.Get<BoxCollider>()!.Enabled));
        boards[0].ApplyItem(Place<ItemCollection>(), null, true);
        Assert.True(window.Get<BoxCollider>()!.Enabled);
        // The crowbar was applied to the first one alone, yet all must stop reacting at once. They
        // may take up to 3 s to disappear.
        Assert.All(boards, pair => Assert.False(pair.Get<BoxCollider>()!.Enabled));
        Pass(3);
        Assert.Empty(World.FindAll<WindowLocked>());
    }

    [Fact]
    public void A_level_changes_what_a_door_of_the_house_switches()
    {
        var shown = World.Place(new SceneObject("Shown") { Active = false });
        SceneObject house = new("Door of the house"),
            wanted = new("Level's door");
        house.Add(new BoxCollider { IsTrigger = true });
        var door = World.Place(house.Add<DoorManual>().Object).Get<DoorManual>()!;
        wanted.Add(new Body { IsFixed = true });
        wanted.Add(new BoxCollider { IsTrigger = true });
        wanted.Add(
            new DoorManual
            {
                IsLevelTrigger = true,
                objectsToEnableOnOpen = [shown],
                timeForEnableObjectsOnOpen = [1],
            }
        );
        // Neither object is given a position, so the level's door lies right on the door of the
        // house.
        World.Place(wanted);
        Pass(0.2f);
        // The level's door has switched itself off, so what happens from here on comes from the
        // door of the house.
        Assert.False(wanted.Active);
        door.InterActDoor();
        // The delay is 1 s: after 0.5 s the object must still be hidden, and after 1.3 s it must
        // be shown.
        Pass(0.5f);
        Assert.False(shown.Active);
        Pass(0.8f);
        Assert.True(shown.Active);
    }
}
