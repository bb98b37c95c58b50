/*
 * Sets off pranks on the school's devices and checks what they do to the film, the camera, the
 * classmates and the teacher. A test begins with Attends, because everything that it then looks up
 * through World, Hub or Ui belongs to the running lesson. The usual path then puts an item in the
 * player's hand with Hands, works the device, waits for SchoolFilm.Current, sees the film out,
 * leaves the tasks page with GoesOn and examines what remains.
 */
using badStundent;
using static badStundent.InSchool;
using static Tests.Pupil;

namespace Tests;

/// The devices that he sets off in the rooms and on the playground.
public class SchoolDeviceTests : Playing
{
    [Fact, Film("school-duck")]
    public void Classmates_ride_the_duck_on_its_spring()
    {
        var pilot = Attends(5);
        var duck = World.Find<NormalSeeSawMovement>()!.horse;
        // The loop has no time limit: it ends only when Flat gives 3 or less.
        while (Flat(duck.Position) > 3)
            pilot.Nears(duck.Position);
        pilot.Awaits(() => Tween.IsRunningOn(duck), seconds: 240).Aims(duck, upAndDown: true);
        pilot.BeginsFilm().Watches(2, frames: 4);
    }

    [Fact, Film("school-wreck")]
    public void The_camera_stays_out_of_the_wrecked_microwave()
    {
        var pilot = Attends(1);
        Hands("Spoon");
        var oven = World.Find<MicrowaveBlastReaction>()!;
        pilot.Works(oven).WaitsUntil(() => IsFilming, within: 10).SeesTheFilmOut();
        pilot.WaitsUntil(() => Ui.tasks.mainTaskPanel!.Active, within: 4).GoesOn().BeginsFilm();
        // Tries -60, -30, 0, 30 and 60 degrees, so a camera that enters the wreck only at a slant
        // is caught too.
        for (var yaw = -60; yaw <= 60; yaw += 30)
        {
            // He stands in front of it with his back to it.
            Hub.player.Position = (oven.Position + oven.Object.Forward * 0.9f) with
            {
                Y = 0,
            };
            Hub.playerCam.Rotation = oven.Object.Rotation * Turn.Yaw(yaw);
            pilot.Waits(0.2f).Shows();
            // In the oven's own coordinates the same limits hold however it stands in the room.
            // The check fails only if all three are met, so an eye at (0.2, 1.5, 0.9) passes
            // because of its Z.
            var eye = oven.Object.ToLocalPoint(Thrower.eye.Position);
            Assert.False(MathF.Abs(eye.X) < 0.6f && eye.Y < 2.2f && eye.Z < 0.5f, $"Turned by {yaw} degrees, the camera is at {eye:0.00}");
        }
    }

    [Theory, Film("school-device-{1}")]
    [InlineData(1, "Microwave", "Spoon")]
    [InlineData(4, "Vending machine", "Screwdriver")]
    [InlineData(5, "Sandpit", "Firecracker")]
    [InlineData(5, "Confetti launcher", "Confetti")]
    [InlineData(2, "Slide", "Soap")]
    [InlineData(2, "Rocking horse", "Glue")]
    public void Nothing_cuts_into_the_film_of_a_device_and_the_crowd_is_back_after_it(int level, string name, string item)
    {
        var pilot = Attends(level);
        // Models that are already hidden are left out, since the last check demands that all in
        // this list be enabled.
        var seen = Hub.kidsSpawnParent!.AllInChildren<Model>().FindAll(model => model.Enabled);
        Hands(item);
        pilot.BeginsFilm().Works(World.FindAll<PrankDevice>().Single(device => device.says == name));
        (Ui.offers.vgpCooldown, Ui.offers.isVGPCounterRunning) = (1, false);
        // Started after the device is set, with a cooldown of 1, so that the offer can fall due
        // before or during the film.
        Ui.offers.StartVGPCounter();

        pilot.WaitsUntil(() => SchoolFilm.Current != null, within: 40).SeesTheFilmOut(frames: 11);
        Assert.All(seen, model => Assert.True(model.Enabled));
    }

    [Theory]
    [InlineData(6, "Slide", "Soap")]
    [InlineData(6, "Rocking horse", "Glue")]
    [InlineData(10, "Confetti launcher", "Confetti")]
    public void The_playground_devices_go_off_on_a_library_day_too(int level, string name, string item)
    {
        var pilot = Attends(level);
        Ui.offers.vgpCooldown = float.MaxValue;
        var device = World.FindAll<PrankDevice>().Single(device => device.says == name);
        Hands(item);
        // Called directly, without a walk to the device, so only its reaction is tested: tampered
        // at once, and no longer so within 45 seconds.
        device.Apply();
        Assert.True(device.isTampered);
        pilot.Awaits(() => !device.isTampered, seconds: 45);
    }

    [Fact]
    public void The_classmate_who_is_glued_to_the_horse_in_the_film_is_still_on_it_afterwards()
    {
        // The seed is fixed because the check below names one certain rider.
        var pilot = Attends(2, seed: 2);
        Hands("Glue");
        pilot
            .Works(World.Find<RockingHorseReaction>()!)
            .WaitsUntil(() => SchoolFilm.Current != null, within: 40)
            .SeesTheFilmOut()
            .Waits(0.2f)
            .GoesOn()
            .Waits(1.5f);
        var rider = RockingHorseReaction.instance!.kidOnHorse!;
        Assert.Equal(("Pim", "KidFlail"), (rider.kidLocomotion.Name, rider.anim.Acting()));
        pilot.WaitsUntil(() => !RockingHorseReaction.instance.isTampered, within: 4);
    }

    [Theory]
    [InlineData(1, "Microwave", "Spoon", "Odo")]
    [InlineData(2, "Slide", "Soap", "Odo, Tilda, Basko, Rollo")]
    [InlineData(5, "Sandpit", "Firecracker", "Tilda, Basko, Rollo")]
    [InlineData(5, "Confetti launcher", "Confetti", "Odo, Basko, Suvi")]
    public void Those_who_got_it_in_the_film_still_bear_its_marks_when_they_are_up_again(int level, string name, string item, string marked)
    {
        var pilot = Attends(level);
        Hands(item);
        pilot.Works(World.FindAll<PrankDevice>().Single(device => device.says == name));
        pilot.WaitsUntil(() => SchoolFilm.Current != null, within: 40).SeesTheFilmOut();
        pilot.WaitsUntil(() => Ui.tasks.mainTaskPanel!.Active, within: 3).GoesOn();
        // Waits for a marked classmate who is free again. The names are then joined in the order
        // of kidsToDance, so the expected text depends on that order too.
        pilot.WaitsUntil(() => Hub.kidsToDance.Exists(kid => kid.kidLocomotion.IsFree && kid.mess.Active), within: 10);
        Assert.Equal(marked, string.Join(", ", Hub.kidsToDance.Where(kid => kid.mess.Active).Select(kid => kid.kidLocomotion.Name)));
        pilot.WaitsUntil(() => !Hub.kidsToDance.Exists(kid => kid.mess.Active), within: 25);
    }

    [Fact]
    public void A_player_who_watched_his_prank_beside_her_still_gets_away_after_the_page()
    {
        var pilot = Attends(2);
        Hands("Soap");
        pilot.Works(World.Find<SoapSlideReaction>()!).WaitsUntil(() => SchoolFilm.Current != null, within: 40);
        // Puts her 0.7 from him during the film, so she is close when play resumes.
        InSchool.Teacher.NavAgent.Warp(Hub.player.Position + Vector3.UnitX * 0.7f);
        pilot.SeesTheFilmOut().WaitsUntil(() => Ui.tasks.mainTaskPanel!.Active, within: 3).GoesOn();
        // The test doesn't move him away, yet he must be free for three seconds and caught within
        // four more: the head start exists, but it ends.
        pilot.Sees("Run till she is out of breath!").Waits(3);
        Assert.False(Hub.isPlayerCaught);
        pilot.WaitsUntil(() => Hub.isPlayerCaught, within: 4);
    }

    [Fact]
    public void A_device_that_has_gone_off_is_offered_only_to_a_player_who_can_set_it_off_again()
    {
        var (pilot, oven) = (Attends(1), World.Find<MicrowaveBlastReaction>()!);
        Hands("Spoon");
        pilot.Works(oven).WaitsUntil(() => SchoolFilm.Current != null, within: 5).SeesTheFilmOut();
        pilot.WaitsUntil(() => Ui.tasks.mainTaskPanel!.Active, within: 3).GoesOn();
        while (Flat(oven.Position) > 1)
            pilot.Nears(oven.Position);
        pilot.Waits(0.3f);
        // Even this close, the used oven isn't offered. A new spoon makes it work a second time.
        Assert.NotEqual("Microwave", Ui.controls.offerText.Text);
        Hands("Spoon");
        pilot.Works(oven);
        Assert.True(oven.isTampered);
    }
}
