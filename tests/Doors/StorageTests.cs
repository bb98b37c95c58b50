/*
 * Checks how closets, the fridge and the light switch answer the player and the teacher. The
 * closet tests mostly load the house directly and bring in a bare visitor with the teacher's tag,
 * moved by hand and followed by a short pass of time so that the doors can react. The tests that
 * need a hiding or walking player start a level through the pilot and switch the neighbor off, so
 * that she cannot interfere.
 */
using Gloomhall_5;

namespace Tests;

/// Closets, fridges, drawers and light switches.
public class StorageTests : Playing
{
    static GameManager Hub => GameManager.Instance!;

    static void InTheHouse()
    {
        // Episode and level are set before the scene loads. Line of sight is switched off after
        // 0.3 seconds have passed in the new scene.
        Constant.currentEpisode = 1;
        Constant.CurrLevel = 1;
        SceneNames.GamePlay_OptimizeEnv.Load();
        Pass(0.3f);
        LineOfSight.deactive = true;
    }

    /// Somebody with the teacher's tag, who comes and goes as the test wants.
    static SceneObject Visitor()
    {
        var she = new SceneObject("Visitor") { Tag = Constant.TAG.ENEMY };
        she.Add<CapsuleCollider>();
        she.Add(new Body { IsFixed = true });
        // She waits 50 units up, out of reach of the doors, until a test moves her.
        return World.Place(she, new(0, 50, 0));
    }

    [Fact]
    public void A_locked_closet_opens_with_its_key_alone()
    {
        InTheHouse();
        var closet = Hub.chockeyLockManager.allChockeys[0]!;
        Hub.chockeyLockManager.LockChockeys([new() { chockeyIndex = 0, chockeykeyColor = doorKeyColor.BLUE }]);
        closet.OnInteraction();
        Assert.False(closet.isDoorOpen);
        // The teacher doesn't open a locked closet when she passes.
        var she = Visitor();
        // One place serves the visits in these tests: 0.9 units in front of the door and one unit
        // up.
        she.Position = closet.Position + closet.Object.Forward * 0.9f + Vector3.UnitY;
        Pass(0.3f);
        Assert.False(closet.isDoorOpen);
        she.Position = new(0, 50, 0);
        var padlock = closet.LockOnChockey!;
        Assert.Equal((true, true), (padlock.Object.ActiveInScene, padlock.dependencyItems.Contains(ItemName.BLUEDOORKEY)));
        // Applying the item takes the padlock away; the wait comes before the closet is tried
        // again.
        padlock.ApplyItem(Place<ItemCollection>(), null, true);
        Pass(1.2f);
        closet.OnInteraction();
        Assert.Equal((true, false), (closet.isDoorOpen, padlock.Object.Active));
    }

    [Theory]
    [InlineData(0, "open open open open")]
    [InlineData(3, "open shut open shut")]
    public void She_leaves_closets_open_but_shuts_the_fridge_each_time(int number, string then)
    {
        InTheHouse();
        var closet = Hub.chockeyLockManager.allChockeys[number]!;
        var she = Visitor();
        var seen = new List<string>();
        // Two visits of two places each give four words. With the fridge she stands near (open), 4
        // units off (shut), near again (open) and off again (shut).
        for (var visit = 0; visit < 2; visit++)
            foreach (var away in new[] { 0.9f, 4 })
            {
                she.Position = closet.Position + closet.Object.Forward * away + Vector3.UnitY;
                Pass(0.3f);
                seen.Add(closet.isDoorOpen ? "open" : "shut");
            }
        Assert.Equal(then, string.Join(' ', seen));
    }

    [Fact]
    public void She_finds_no_open_door_where_he_hides()
    {
        var pilot = Pilot.Plays("Ep3Lvl5Moustache").WatchesTheOpening();
        Hub.neighbor.Active = false;
        var closet = Hub.chockeyLockManager.allChockeys[1]!;
        pilot.TakesCoverIn(HidingSpot.At(closet.Object)!).Waits(0.5f);
        var she = Visitor();
        // In the first round he is inside and the door must stay shut. He then comes out, and the
        // same visit must open it, which shows that his hiding made the difference.
        foreach (var isOpen in new[] { false, true })
        {
            she.Position = closet.Position + closet.Object.Forward * 0.9f + Vector3.UnitY;
            pilot.Waits(0.5f);
            Assert.Equal(isOpen, closet.isDoorOpen);
            she.Position = new(0, 50, 0);
            if (!isOpen)
                pilot.ComesOut().Waits(0.5f);
        }
    }

    [Fact]
    public void The_fridge_creaks_for_him_even_after_she_has_shut_it()
    {
        InTheHouse();
        var fridge = World.WithTag("Fridge")!;
        var she = Visitor();
        for (var visit = 0; visit < 2; visit++)
        {
            fridge.Get<DoorManual>()!.InterActDoor();
            Pass(0.1f);
            // The sound is looked for 0.1 seconds after he opens the door. The second round does
            // it again after her visit has shut the fridge.
            Assert.Contains(fridge.AllInChildren<AudioSource>(), voice => voice.IsPlaying);
            she.Position = fridge.Position + fridge.Forward * 0.9f + Vector3.UnitY;
            Pass(0.3f);
            she.Position = new(0, 50, 0);
            Pass(4);
            Assert.False(fridge.Get<DoorManual>()!.isOpen);
        }
    }

    [Fact]
    public void The_player_switches_off_the_light_and_takes_an_egg_out_of_the_fridge()
    {
        var pilot = Pilot.Plays("Ep1Lvl1Free").WaitsUntil(() => Input.IsCaptured, within: 60);
        Hub.neighbor.Active = false;
        // The lamps are fetched once and watched through both uses: the first must put them out,
        // the second must light them again.
        var lamps = pilot.Finds("Kitchen/Light switch").Get<LightOnOFF>()!.pointLight;
        pilot
            .WalksTo(new Vector3(14.6f, 0, 20.6f))
            .Uses("Kitchen/Light switch")
            .WaitsUntil(() => !lamps.Active)
            .Uses("Kitchen/Light switch")
            .WaitsUntil(() => lamps.Active);
        // The first press opens the fridge and the second takes the egg, with a second between
        // them for the door.
        pilot
            .WalksTo(new Vector3(11.7f, 0, 22.2f))
            .LooksAt("Kitchen/Fridge")
            .Waits(0.2f)
            .Presses(Key.E)
            .Waits(1f)
            .LooksAt("EGG")
            .Waits(0.2f)
            .Presses(Key.E)
            .WaitsUntil(() => Hub.inventoryManager.IsItemInInventory(ItemName.EGG));
    }
}
