/*
 * Plays lunch in the school levels and the food fight that a hit on the bully sets off. Tests put
 * an item in his hand or let him fetch it, throw it, and then follow the fight through
 * Hub.isFoodFight, the films and the pages. Where a rule must hold throughout and not just at the
 * end, it is checked in the pilot's AfterStep, which has to be set before the wait that it watches
 * over. The base class begins a fresh game for each test and ends it afterwards.
 */
using badStundent;
using static badStundent.InSchool;
using static Tests.Pupil;

namespace Tests;

/// Lunch, and the fight that ends it.
public class CafeteriaTests : Playing
{
    [Fact, Film("school-device-Food fight")]
    public void The_food_fight_opens_with_the_bully_and_ends_on_her()
    {
        var pilot = Attends(11);
        Hands("Burger");
        pilot.Faces(() => ThisLevel.bully!.Object.Parent!, within: 2.6f).BeginsFilm().Shows().Presses(Key.Q);
        pilot.WaitsUntil(() => Hub.isFoodFight, within: 2).SeesTheFilmOut(frames: 3);
        pilot.Aims(Hub.foodFightWayPoints[^1].Object, upAndDown: false);
        pilot.Watches(4, frames: 1).WaitsUntil(() => !Hub.isFoodFight, within: 25).Waits(2).Shows();
        pilot
            .WaitsUntil(() => SchoolFilm.Current != null, within: 3)
            .Waits(1)
            .SeesTheFilmOut()
            .WaitsUntil(() => Ui.tasks.mainTaskPanel!.Active, within: 3);
    }

    [Fact]
    public void A_hit_on_the_bully_says_when_it_counts_and_the_end_of_the_fight_cuts_into_no_throw()
    {
        var pilot = Attends(11);
        Hands("Burger");
        pilot.Faces(() => ThisLevel.bully!.Object.Parent!, within: 2.6f).Presses(Key.Q).WaitsUntil(() => Hub.isFoodFight, within: 2);
        // Read once the fight is on, so the 24.7 seconds below include the film that opens it.
        var began = Time.Now;
        pilot.SeesTheFilmOut().Sees("Pick up food in the canteen, and throw it!\nYour task is done when the fight is over.");

        Hands("Ketchup");
        // The throw comes so late that it is still under way when the fight is due to end. From
        // then on the card may not show while the throw or its close-up lasts.
        pilot.WaitsUntil(() => Time.Now > began + 24.7f, within: 25).Presses(Key.Q);
        Assert.True(Hub.isObjectThrownByPlayer);
        pilot.AfterStep = () =>
            Assert.False(Ui.controls.oneEternityLater!.Active && (Hub.isObjectThrownByPlayer || Hub.closeUp.IsOn), "It cuts in");
        pilot.WaitsUntil(() => SchoolFilm.Current != null, within: 8);
        pilot.AfterStep = null;
        // Looks at splats higher than 1.2 and nearer than Z = -2, and bounds how far to the side
        // they may be; it doesn't demand that there are any.
        Assert.All(
            Hub.destroyedCafeteria!.AllInChildren<Model>().Where(splat => splat.Position is { Y: > 1.2f, Z: > -2 }),
            splat => Assert.InRange(splat.Position.X, -2.4f, 2.4f)
        );
    }

    [Fact, Film("school-both-done")]
    public void One_page_shows_everything_that_was_done_during_the_food_fight()
    {
        var pilot = Attends(3);
        Hands("Burger");
        pilot.ThrowsAt(() => ThisLevel.bully!.Object.Parent!).WaitsUntil(() => Hub.isFoodFight, within: 2).SeesTheFilmOut();
        // A throw uses up what he holds, so each round hands him a new book. The pause lets it
        // land before the task is read again.
        while (!ThisLevel.tasks[0].IsDone)
        {
            Hands("Book");
            pilot.ThrowsAt(() => Hub.teacher).Waits(1.5f);
        }
        // Stays set to the end of the test, so the message for a half-finished level may not flash
        // up even for one step.
        pilot.AfterStep = () => Assert.DoesNotContain("One to go!", pilot.Reads);
        pilot.Awaits(() => Ui.tasks.mainTaskPanel!.Active, seconds: 60).BeginsFilm().Waits(4).Shows();
        Assert.Equal(2, pilot.Reads.Count(text => text == "Completed"));
        pilot.Presses("Continue").Waits(2);
        Assert.False(Ui.tasks.mainTaskPanel!.Active);
    }

    [Fact, Film("school-food-fight")]
    public void While_food_flies_nothing_is_sold_for_the_fight()
    {
        var pilot = Attends(3);
        // Completes the teacher's task by a direct call, so that its page is out of the way before
        // the fight begins.
        ThisLevel.Count(TaskKind.HitTeacher);
        pilot.WaitsUntil(() => Ui.tasks.mainTaskPanel!.Active, within: 4).GoesOn();
        pilot.Fetches(item => item.says == "Burger").Faces(() => ThisLevel.bully!.Object.Parent!, within: 2.6f).Presses(Key.Q);
        pilot.WaitsUntil(() => Hub.isFoodFight, within: 2).SeesTheFilmOut().BeginsFilm().Waits(0.5f).Shows().Waits(6).Presses(Key.D2);
        pilot.Sees("Pick up food in the canteen, and throw it!\nYour task is done when the fight is over.", within: 0.5f);
        Assert.DoesNotContain("Watch an ad?", pilot.Reads);
        pilot.Sees("Hold out till the fight ends!", within: 0.1f).Shows();
        var bar = World.FindAll<Image>().Single(image => image.Object.Parent?.Name == "Fight left");
        var left = bar.FillAmount;
        pilot.Waits(5);
        // A loss of 0.15 to 0.25 in five seconds means that a full bar lasts between 20 and about
        // 33 seconds.
        Assert.InRange(left - bar.FillAmount, 0.15f, 0.25f);
        Assert.False(Ui.controls.flyingInventory!.Active);
    }

    [Theory]
    [InlineData(22)]
    [InlineData(24.5f)]
    public void She_catches_nobody_behind_the_card_and_it_covers_no_catch(float chasedFrom)
    {
        var (pilot, she) = (Attends(11), InSchool.Teacher);
        // Calls her reaction directly, without a throw, so that the seconds of chasedFrom count
        // from a known moment. Both values bring the chase close to the end of the fight, where
        // the card comes up.
        ThisLevel.bully!.OnHitReaction();
        pilot.Waits(chasedFrom);
        she.NavAgent.Warp(Hub.player.Position + Vector3.UnitZ * 2.5f);
        she.isHitByObjectByPlayer = true;
        she.MakeTeacherChase();

        pilot.AfterStep = () => Assert.False(Ui.controls.oneEternityLater!.Active && Hub.isPlayerCaught);
        pilot.Waits(10);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void They_sit_down_to_lunch_only_while_the_stools_stand(bool isWrecked)
    {
        var pilot = Attends(11);
        if (isWrecked)
        {
            // These two calls leave the room and the kids as after a fight, without playing one.
            Hub.DisableObjectsAfterFoodFight();
            Hub.ResetAllKids();
        }
        var sat = 0f;
        // Adds up seconds over all the kids: two who sit for the whole 30 seconds make 60. The
        // bounds of 5 and 50 leave room for chance in who sits down when.
        pilot.AfterStep = () => sat += Hub.kidsToDance.Count(kid => kid.anim.Acting() == "Task2") * Time.Delta;
        pilot.Waits(30);
        Assert.True(isWrecked ? sat < 5 : sat > 50, $"Together they sat for {sat} s");
    }

    [Fact]
    public void Only_a_classmate_who_was_served_has_a_tray_on_his_table()
    {
        var pilot = Attends(4);
        // Nobody is ever removed from this set, so a tray seen in his hand at any earlier step
        // accounts for the one on his table. Null is never added, so a tray at a place that nobody
        // occupies fails too.
        var served = new HashSet<SceneObject?>();
        var meals = 0;
        pilot.AfterStep = () =>
        {
            foreach (var kid in Hub.AICafeKids.Where(kid => kid.Get<AiLocomotionKid>()!.Reaction.inHandTray!.Active))
                served.Add(kid);
            foreach (var place in World.FindAll<badStundent.WayPoint>().Where(place => place.foodTray is { Active: true }))
            {
                Assert.Contains(place.occupyingKid, served);
                meals++;
            }
        };
        pilot.Waits(60);
        // Counts trays per step, not separate meals. It proves that the check above has run at
        // all.
        Assert.NotEqual(0, meals);
    }
}
