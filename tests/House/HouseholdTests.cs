using Gloomhall_5;
using static Tests.Screens.Helps;

namespace Tests;

/// What a player may do in any level, beside its prank.
public class HouseholdTests
{
    [Fact, Film("house-drawer")]
    public void A_drawer_slides_out_towards_him_and_back()
    {
        var pilot = AtHome.Alone(AtHome.Before("dining/drawers"));
        var drawer = World.FindAll<InteractableDrawer>()[0];
        var shut = drawer.Position;
        pilot.Uses(drawer.Object).Waits(1.2f).Shows();
        Assert.Equal(0.3f, Vector3.Dot(drawer.Position - shut, Vector3.Normalize((Hub.player!.Position - shut) with { Y = 0 })), 0.1f);
        pilot.Uses(drawer.Object).Waits(1.2f);
        Assert.Equal(0, Vector3.Distance(shut, drawer.Position), 0.01f);
    }

    [Fact]
    public void The_light_of_the_cellar_goes_out_and_on()
    {
        var pilot = AtHome.Alone(new(9, -3.2f, 11));
        var lamps = World.Find<LightInteraction>()!.lights!;
        pilot.Uses("Cellar/Light switch").WaitsUntil(() => !lamps.Active).Uses("Cellar/Light switch").WaitsUntil(() => lamps.Active);
    }

    [Fact]
    public void A_window_shuts_again()
    {
        var pilot = AtHome.Alone(new(8, 0, 30));
        var window = Hub.windowLockManager!.allWindows[12]!;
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
                Saved.LevelPlays.WriteList([0, 0, 0, 0, plays]);
            }
        );
        pilot.WaitsUntil(() => Hud.IsQuiet);
        var window = Hub.windowLockManager!.allWindows[12]!;
        Assert.Equal(isBoarded, World.Find<WindowLocked>() != null);

        var energy = EnergyManager.Instance!.currentEnergyToRead;
        pilot.Stands(window.trapPlacingPoint!.Position + Vector3.UnitY * 0.5f).Waits(1);
        Assert.Equal(30, energy - EnergyManager.Instance.currentEnergyToRead, 1f);
    }

    [Fact, Film("hud-her-picture")]
    public void Her_picture_and_the_tray_can_be_put_away_and_brought_back()
    {
        var pilot = OnTheDrive().Waits(0.6f).Shows().Presses(Key.V).Waits(0.6f).Shows();
        Assert.False(Hub.secondaryCamera!.Enabled || Hud.secondaryCameraElements[0]!.Active);
        pilot.Presses(Key.V).Presses(Key.Tab).Waits(0.6f).Shows();
        Assert.True(Hub.secondaryCamera.Enabled && Hud.secondaryCameraElements[0]!.Active);

        var tray = Hud.InventoryTray!;
        var shown = pilot.PixelOf(tray);
        pilot.Presses("Put the tray away").Waits(1.6f).Shows();
        Assert.True(pilot.PixelOf(tray).Y > Screen.Height);
        pilot.Presses("Bring the tray back").Waits(1.6f);
        Assert.Equal(shown, pilot.PixelOf(tray));
    }
}
