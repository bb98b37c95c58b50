/*
 * Plays levels in the house and checks that traps are fair: he can see them, is warned of them and
 * can pick them up. Most tests put a trap and the player at fixed places, turn his view and then
 * ask the camera where the trap or its warning lands in the picture. IsAbovePockets does that
 * comparison for the row of pockets at the bottom. Waits between the steps matter, because
 * standing, turning and opening take game time.
 */
using Content;
using Content.Items;
using Gloomhall_5;
using static Tests.Helps;

namespace Tests;

public class HerTrapsTests
{
    /// <summary>
    /// Height of a pocket button on a screen 1080 high; IsAbovePockets scales it to the real one.
    /// </summary>
    const float PocketHeight = 100;

    [Fact, Film("house-traps")]
    public void A_player_who_opens_a_way_in_sees_the_trap_that_she_laid_behind_it()
    {
        var pilot = Pilot.Plays("Ep1Lvl1Free").WatchesTheOpening().BeginsFilm();
        // Takes her out of the level, so that she can't catch him on his way round eight
        // entrances.
        Hub.neighbor.Active = false;
        Door[] doors = [Door.Back, Door.Front, Door.Side, Door.Terrace, Door.Sliding];
        Window[] windows = [Window.Living, Window.Study, Window.Kitchen];
        Hub.doorLockManager.PlaceTrapsNearDoors([.. doors.Select(door => new DoorLockInfo { doorIndex = (int)door, isPlaceTrap = true })]);
        Hub.windowLockManager.PlaceTrapsNearWindows([
            .. windows.Select(window => new WindowLockInfo { windowIndex = (int)window, isPlaceTrap = true }),
        ]);
        // An empty object to look at, moved along for each entrance.
        var ahead = new SceneObject("Ahead");
        World.Place(ahead);

        // Typed as Component, so that doors and windows can go through the same loop.
        IEnumerable<Component?> ways = doors.Select(door => Hub.doorLockManager.allDoors[(int)door]);
        foreach (var way in ways.Concat(windows.Select(window => Hub.windowLockManager.allWindows[(int)window])))
        {
            var entrance = way!.Object;
            var outwards = entrance.Forward;
            // A trap doesn't say which entrance it belongs to, so the nearest one is taken.
            var trap = World.FindAll<TrapPlacement>().MinBy(trap => Vector3.Distance(trap.Position, entrance.Position))!;
            // Forward points out of the house, so this is 5 m inside. He looks straight in and not
            // down at the trap, as a player would who just walks on.
            ahead.Position = entrance.Position with { Y = 1.05f } - outwards * 5;
            pilot.Stands((entrance.Position + outwards * 0.8f) with { Y = 0 }).LooksAt(entrance).Waits(0.4f).Presses(Key.E);
            pilot.Waits(1.3f).LooksAt(ahead).Waits(0.2f).Shows();

            var eye = Camera.Main!;
            var towards = trap.Position + Vector3.UnitY * 0.15f - eye.Position;
            Assert.True(IsAbovePockets(pilot, trap.Position), $"His pockets hide the trap behind {entrance.Name}");
            // The ray covers the way from 10% to 95% of the distance, so neither something at his
            // eye nor the trap itself counts as an obstacle. For a trap 3 m away that is 0.3 m to
            // 2.85 m. Only the house and its doors can block it.
            Assert.Null(
                Physics.Ray(
                    eye.Position + towards * 0.1f,
                    towards,
                    towards.Length() * 0.85f,
                    Layers.Mask(Constant.LAYER.ENVIRONMENT, Constant.LAYER.DOOR)
                )
            );
        }
    }

    [Fact, Film("house-trap-ahead")]
    public void The_warning_over_a_trap_right_in_front_of_his_feet_shows_above_his_pockets()
    {
        var pilot = AtHome.Alone(new(8, 0, 30));
        // Taken once, so that all distances are measured from the same spot. The direction is
        // flattened, or a look downwards would put the trap into the floor.
        var (he, ahead) = (Hub.player!.Position, Vector3.Normalize(Hub.player.Forward with { Y = 0 }));
        foreach (var away in new[] { 3.2f, 2.4f, 1.7f, 1.1f })
        {
            var trap = Resources.Clone($"ItemsToSpawn/{ItemName.BEAR_TRAP}", position: he + ahead * away)!;
            pilot.Waits(0.6f).Shows();
            Assert.True(IsAbovePockets(pilot, trap.InChildren<WarnsOfTrap>()!.Position), $"Nothing warns him from {away} m");
            // Removed before the next, nearer one comes, so only one trap at a time can warn him.
            trap.Destroy();
        }
    }

    [Fact]
    public void Ants_warn_a_player_who_stands_on_their_heap_and_wait_while_he_reads_a_hint()
    {
        const string Warning = "Ants are climbing up your legs";
        var pilot = Pilot.Plays("Ep4Lvl5Chilli").WatchesTheOpening().IsOverlooked().WaitsUntil(() => Hud.IsQuiet);
        // He reads the hint for 5 s while standing on the heap. If the ants went on meanwhile,
        // they would be done with him before he could step aside.
        pilot.Stands(new(-4.95f, 0, 13.5f)).Sees(Warning, 0.5f).Presses(Key.H).Waits(5).Presses(Key.Escape).Waits(1);
        pilot.Stands(new(-3.5f, 0, 13.5f)).Waits(0.2f);
        Assert.DoesNotContain(pilot.Reads, text => text.StartsWith(Warning));
        pilot.Waits(3);
        // Checked 3 s after he left the heap, so a late effect of the ants would still be noticed.
        Assert.Equal(PlayerState.NORMAL, Hub.playerController!.playerState);
    }

    /// Nobody expects the first trap of the game right behind the door, on the way that a hint has named.
    [Fact, Film("house-first-trap")]
    public void Before_he_can_step_into_her_first_trap_he_is_told_what_it_is()
    {
        var pilot = Pilot.Starts("Menu").KnowsTheHelps();
        // Takes back this one help after KnowsTheHelps, so that the lesson about traps is still to
        // come.
        Saved.Told("TrapTutorialShown").IsOn = false;
        // Saved before the level is chosen, as she lays her traps by this list when the level is
        // built.
        Saved.EntranceDoors.WriteList<DoorLockInfo>([new() { doorIndex = (int)Door.Front, isPlaceTrap = true }]);
        Pilot.Choose("Ep1Lvl4Cat");
        pilot.Presses("Sneak in", within: 30).BeginsFilm().WatchesTheOpening().IsOverlooked();
        var trap = World.FindAll<TrapPlacement>().Single(trap => trap.isHers);
        pilot.Stands(new(8, 0, 26.4f)).LooksAt(Hub.doorLockManager.At(Door.Front).Object).Presses(Key.E).Waits(0.5f);
        pilot.LooksAt(World.Place(new SceneObject("Ahead") { LocalPosition = new(trap.Position.X, 1.05f, 15) }));
        // Walks in short steps, at most 8 × 0.3 = 2.4 s, and stops as soon as the text appears.
        // One long walk could carry him into the trap.
        for (var i = 0; i < 8 && !pilot.Reads.Any(text => text.StartsWith("She laid a bear trap!")); i++)
            pilot.Holds(Key.W, 0.3f);
        pilot.Sees("Go round it").Shows();
        // The trap is still armed, so he was told before it snapped and not because of it.
        Assert.True(trap.CanDamage);
        pilot.Presses(Key.Enter).HasHisControls().Stands(trap.Position + Vector3.UnitZ * 1.2f).LooksAt(trap.Object);
        pilot.Waits(0.3f).Presses(Key.E).Waits(1);
        Assert.True(Carries(ItemName.BEAR_TRAP));
    }

    [Fact, Film("trapped")]
    public void A_player_who_steps_into_a_trap_sees_it_on_his_foot()
    {
        var pilot = AtHome.Alone(new(8, 0, 30)).BeginsFilm();
        Resources.Clone($"ItemsToSpawn/{ItemName.BEAR_TRAP}", position: Hub.player!.Position + Hub.player.Forward);
        pilot.Holds(Key.W, 0.5f);
        var foot = pilot.Finds("Foot in a trap");
        pilot.Watches(2, frames: 10);
        // The foot was found while the trap held him; 2 s later it must be hidden again.
        Assert.False(foot.Active);
    }

    /// The sign faces him, so a film would show its blank back.
    [Fact]
    public void No_film_shows_the_sign_over_a_trap()
    {
        var pilot = Pilot.Plays("Ep1Lvl7Cake").WatchesTheOpening().Stands(new(8, 0, 34));
        var trap = Resources.Clone("ItemsToSpawn/BEAR_TRAP", position: new Vector3(8, 0, 31.5f))!;
        trap.Get<TrapPlacement>()!.CanDamage = true;
        var sign = trap.InChildren<WarnsOfTrap>()!.Get<Model>()!;
        pilot.Waits(0.2f);
        // Shows that the sign was visible at first. Without this, a sign that never appears would
        // pass the check below.
        Assert.True(sign.Enabled);
        pilot.IsCaught().Waits(0.5f);
        Assert.Equal((true, false), (Hub.neighbourController.HoldsHim, sign.Enabled));
    }

    /// <summary>The frame of the gong is mostly air, so the trap must not end up on top of it.</summary>
    [Theory]
    [InlineData(0.3f)]
    [InlineData(0.5f)]
    [InlineData(0.8f)]
    public void A_trap_dropped_in_front_of_the_gong_lies_on_the_floor(float away)
    {
        var pilot = Pilot.Plays("Ep1Lvl1Free").WatchesTheOpening().IsOverlooked().Stands(AtHome.Before("hall/gong", 1.5f));
        // Laid beside him and picked up first, so that the drop goes through the same steps as in
        // play.
        Resources.Clone("ItemsToSpawn/BEAR_TRAP", position: Hub.player!.Position + new Vector3(0.5f, 0, 0.6f));
        pilot.Takes(ItemName.BEAR_TRAP).Stands(AtHome.Before("hall/gong", away)).LooksAt("Gong").Presses(Key.Q).Waits(2);
        // Leaves out a trap that is still carried, so Single also fails if the drop didn't happen.
        var trap = World.FindAll<TrapPlacement>().Single(trap => !trap.IsCarried);
        Assert.InRange(trap.Position.Y, -0.05f, 0.1f);
    }

    [Theory, Film("trap-behind-{0}")]
    [InlineData(ItemName.BOXCARTON)]
    [InlineData(ItemName.SOFA_COVER)]
    [InlineData(ItemName.RIGHT_PHOTO)]
    public void What_he_carries_in_both_hands_hides_no_trap(ItemName carried)
    {
        var pilot = Pilot.Plays("Ep1Lvl7Cake").WatchesTheOpening().IsOverlooked().Stands(new(8, 0, 36));
        Resources.Clone($"ItemsToSpawn/{carried}", position: new Vector3(8, 0.1f, 35), rotation: Quaternion.Identity);
        pilot.Takes(carried).Chooses(carried).Stands(new(8, 0, 34));
        var trap = Resources.Clone("ItemsToSpawn/BEAR_TRAP", position: new Vector3(8, 0, 31.5f), rotation: Quaternion.Identity)!;
        // Arms the trap, since a cloned one may lie there harmless and without a warning.
        trap.Get<TrapPlacement>()!.CanDamage = true;
        pilot.LooksAt(World.Place(new SceneObject("Ahead") { LocalPosition = new(8, 1.05f, 25) })).Waits(0.3f).Shows().BeginsFilm().Shows();
        // What he carries covers the lower half of the picture, so the warning has to be in the upper half.
        Assert.InRange(Camera.Main!.ToScreen(trap.InChildren<WarnsOfTrap>()!.Position).Y, 0, Screen.Height / 2f);
    }

    /// <summary>
    /// Screen heights count from the top, so a smaller Y is higher up. Half a pocket is taken off
    /// the button's own point to reach its upper edge: on a screen 720 high that is 50 × 720 /
    /// 1080, about 33 pixels.
    /// </summary>
    static bool IsAbovePockets(Pilot pilot, Vector3 point) =>
        Camera.Main!.ToScreen(point).Y < pilot.PixelOf(Hud.inventoryTrayButtons[0]!.Object).Y - PocketHeight / 2 * Screen.Height / 1080;
}
