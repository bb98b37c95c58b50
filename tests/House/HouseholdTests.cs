/*
 * Drives a simulated player through the house and then reads drawers, lamps, windows and the HUD
 * straight from World, Hub and Hud. Some tests put him alone in the house with AtHome.Alone, while
 * others start a named level with Pilot.Plays and let its opening pass first. The pilot's calls
 * run in the order of the chain, and its waits give slides, swings and falls time to finish.
 * Shortening a wait can therefore fail a check whose feature still works.
 */
using Content;
using Gloomhall_5;
using static Tests.Helps;

namespace Tests;

/// What a player can do in any level, besides its prank.
public class HouseholdTests
{
    [Fact, Film("house-drawer")]
    public void A_drawer_slides_out_towards_him_and_back()
    {
        var pilot = AtHome.Alone(AtHome.Before("dining/drawers"));
        var drawer = World.FindAll<InteractableDrawer>()[0];
        var shut = drawer.Position;
        pilot.Uses(drawer.Object).Waits(1.2f).Shows();
        // The dot product keeps only the part of the slide that points at the player, flat on the
        // floor. A slide of 0.3 straight at him gives 0.3, one at 60 degrees to him gives 0.15 and
        // fails, and one away from him is negative.
        Assert.Equal(0.3f, Vector3.Dot(drawer.Position - shut, Vector3.Normalize((Hub.player!.Position - shut) with { Y = 0 })), 0.1f);
        pilot.Uses(drawer.Object).Waits(1.2f);
        Assert.Equal(0, Vector3.Distance(shut, drawer.Position), 0.01f);
    }

    [Fact]
    public void The_light_of_the_cellar_goes_out_and_on()
    {
        var pilot = AtHome.Alone(new(9, -3.2f, 11));
        var lamps = World.Find<LightInteraction>()!.lights;
        // The two waits take the place of assertions. The lamps must begin lit, or the first use
        // would light them and the wait for darkness would not be met.
        pilot.Uses("Cellar/Light switch").WaitsUntil(() => !lamps.Active).Uses("Cellar/Light switch").WaitsUntil(() => lamps.Active);
    }

    [Fact, Film("house-parcel")]
    public void He_shoves_a_delivered_parcel_out_of_his_way()
    {
        var pilot = Pilot.Plays("Ep14Lvl1Dog").WaitsUntil(() => Hud.IsQuiet).WalksTo(new Vector3(-5, 0, 41)).Waits(25);
        // First throws when no such body exists, so the wait of 25 above must outlast the
        // delivery.
        var parcel = World.FindAll<Body>().First(body => body.Name == $"Look of {ItemName.BOXCARTON}");
        var lay = parcel.Position;
        pilot
            .Stands((lay - new Vector3(0, 0, 1.5f)) with { Y = 0 })
            .BeginsFilm()
            .LooksAt(parcel.Object)
            .Shows()
            .Holds(Key.W, 1)
            .Waits(1)
            .Shows();
        Assert.InRange(Vector3.Distance(lay, parcel.Position), 0.5f, 4);
    }

    [Fact, Film("house-cobwebs")]
    public void The_cobwebs_of_goblin_night_tear_when_he_opens_the_door()
    {
        var pilot = Pilot.Plays("Ep7Lvl1Goblin").WaitsUntil(() => Hud.IsQuiet).BeginsFilm();
        var webs = pilot.Finds("Webs on the Front door");
        pilot.WalksTo(new Vector3(8, 0, 28.5f)).LooksAt(Door.Front.InHouse()).Shows().WalksTo(new Vector3(8, 0, 24));
        Assert.False(webs.Active);
    }

    [Fact, Film("house-rummaging")]
    public void Things_fly_out_of_the_dresser_while_she_looks_for_her_bath_salt()
    {
        var pilot = Pilot.Plays("Ep4Lvl2Jello").WatchesTheOpening().Taps("Take her bath salts").Taps("Hide the bath salts");
        static Body? Flying() => World.FindAll<AutoDestroy>().Select(thing => thing.Get<Body>()).FirstOrDefault(body => body != null);
        // Nothing may be in flight yet, so the search repeats until something is.
        pilot.WaitsUntil(() => Flying() != null, 90).BeginsFilm();
        // Both calls run with no game step between them, so they find the same thing. It is held
        // from here on because a later search could return another.
        var (thing, from) = (Flying()!, Flying()!.Position);
        pilot.Stands(new Vector3(from.X + 3, 0, from.Z + 1)).LooksAt(thing.Object);
        for (var i = 0; i < 8; i++)
            pilot.Waits(0.3f).Shows();
        Assert.InRange(thing.Position.Y, -0.1f, from.Y);
        Assert.InRange(Vector3.Distance(from, thing.Position), 1, 6);
    }

    [Fact]
    public void Her_tea_jumps_off_the_table_when_the_mouse_trap_snaps()
    {
        var pilot = Pilot.Plays("Ep1Lvl2Free").WatchesTheOpening().WalksTo("side path").WalksTo(14.6, 0, 21).Takes(ItemName.MOUSETRAP);
        // He waits until she has gone up for her nap.
        pilot.WaitsForHer(she => she is { X: < 5, Y: > 3, Z: < 20 });
        var tea = pilot.Finds("Her tea");
        var stood = tea.Position;
        pilot.WalksTo(5.3, 3.2, 20.2).Uses(ItemName.MOUSETRAP, on: "Her side table");
        // The cup must first rise by more than 0.5 and then fall below where it stood. Standing at
        // 4, it has to pass 4.5 and then 3.6, which rules out landing back on the table.
        pilot.WaitsUntil(() => tea.Position.Y > stood.Y + 0.5f, 30).WaitsUntil(() => tea.Position.Y < stood.Y - 0.4f, 2);
    }

    [Fact]
    public void A_window_shuts_again()
    {
        var pilot = AtHome.Alone(new(8, 0, 30));
        var window = Hub.windowLockManager.allWindows[12]!;
        pilot.Uses(window.Object).Waits(1.2f);
        Assert.True(window.isDoorOpen);
        pilot.Uses(window.Object).Waits(1.2f);
        Assert.False(window.isDoorOpen);
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(2, true)]
    public void She_lays_a_trap_below_the_window_that_he_came_in_by_and_boards_it_up_for_his_third_play(int plays, bool isBoarded)
    {
        var pilot = Pilot.Plays(
            "Ep3Lvl5Moustache",
            remembers: () =>
            {
                Saved.EntranceWindows.WriteList<WindowLockInfo>([new() { windowIndex = 12, isPlaceTrap = true }]);
                // The number of plays goes into the fifth slot, index 4. Two earlier plays board
                // the window up, none leaves it open.
                Saved.LevelPlays.WriteList([0, 0, 0, 0, plays]);
            }
        );
        pilot.WaitsUntil(() => Hud.IsQuiet);
        var window = Hub.windowLockManager.allWindows[12]!;
        Assert.Equal(isBoarded, World.Find<WindowLocked>() != null);

        var energy = EnergyManager.Instance!.currentEnergyToRead;
        pilot.Stands(window.trapPlacingPoint!.Position + Vector3.UnitY * 0.5f).Waits(1);
        // Both cases expect the loss of 30, so the trap has to work behind a boarded window too.
        Assert.Equal(30, energy - EnergyManager.Instance.currentEnergyToRead, 1f);
    }

    [Fact, Film("hud-her-picture")]
    public void Her_picture_and_the_tray_can_be_put_away_and_brought_back()
    {
        var pilot = OnTheDrive().Waits(0.6f).Shows().Presses(Key.P).Waits(0.6f).Shows();
        Assert.False(Hub.secondaryCamera.Enabled || Hud.secondaryCameraElements[0]!.Active);
        pilot.Presses(Key.P).Presses(Key.Tab).Waits(0.6f).Shows();
        Assert.True(Hub.secondaryCamera.Enabled && Hud.secondaryCameraElements[0]!.Active);

        var tray = Hud.InventoryTray;
        var shown = pilot.PixelOf(tray);
        pilot.Presses("Put the tray away").Waits(1.6f).Shows();
        Assert.True(pilot.PixelOf(tray).Y > Screen.Height);
        pilot.Presses("Bring the tray back").Waits(1.6f);
        // The pixel must match exactly, so the tray has to come back all the way.
        Assert.Equal(shown, pilot.PixelOf(tray));
    }
}
