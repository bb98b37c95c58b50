/*
 * Checks how she notices him, how a chase runs and how it ends: he is caught, he hides, or she
 * loses him. InTheHall starts a level, waits for her opening shot, moves him into the hall and
 * stops her route, so that she does only what a test brings about. PutHer then sets her place and
 * direction, and she is alerted either by a direct call or by her own sight through
 * EnableLineOfSight. Since she may see him as soon as she is placed, the order of these steps
 * matters. Places are in metres, with the ground floor at height 0.
 */
using Content;
using Content.School;
using Gloomhall_5;

namespace Tests;

/// She sees the player, runs after him, and catches him or loses him.
public class ChaseTests
{
    static GameManager Hub => GameManager.Instance!;
    static NeighbourController She => Hub.neighbourController;

    /// He stands in the hall of her house, and her opening shot is over.
    static Pilot InTheHall(string level = "Ep1Lvl1Free")
    {
        // Waits until the camera is back to normal and she has a next task. Moving him or stopping
        // her earlier would interfere with the opening.
        var pilot = Pilot.Plays(level).WaitsUntil(() => She.wayPointMovement is { isCameraEnlarged: false, nextTask: not null }, 30);
        Hub.playerController!.Position = new(8, 0, 24);
        She.wayPointMovement.StopAll();
        return pilot;
    }

    /// <summary>
    /// Turns her on the level only: the target gets her own height. From upstairs at 3.2 she looks
    /// at a point at 3.2 above him and doesn't tilt.
    /// </summary>
    static void PutHer(Vector3 place, Vector3 looksAt)
    {
        She.NavAgent.Warp(place);
        She.Object.LookAt(looksAt with { Y = place.Y });
    }

    [Theory]
    [InlineData("at arm's length", "", "chases")]
    [InlineData("at arm's length", "and he stays", "has him")]
    [InlineData("at arm's length", "booster", "chases")]
    [InlineData("across the hall", "", "chases")]
    [InlineData("upstairs", "", "lost him")]
    [InlineData("upstairs", "relentless", "chases")]
    public void A_chase(string she, string how, string outcome)
    {
        var pilot = InTheHall();
        var player = Hub.player!;
        PutHer(
            she switch
            {
                "upstairs" => new(2, 3.2f, 19),
                "across the hall" => new(8, 0, 18.5f),
                _ => new(8, 0, 25),
            },
            player.Position
        );
        She.alert.lineOfSight.playerController = Hub.playerController;
        // Not every level has a booster, so one is made if needed. It is switched on or off in
        // each case, so that nothing is left to the level's own state.
        Hub.boosterController ??= World.Place(new SceneObject("Booster")).Add<BoosterController>();
        (She.boosterController = Hub.boosterController).isBoosterState = how == "booster";
        She.Alert(player, how == "relentless");
        // However near she is, he has a moment to get away.
        pilot.Waits(how == "and he stays" ? 2.5f : 0.15f);
        // The order decides: while she is alert, she chases. Otherwise a running NavAgent means
        // that she has given up, and one that is switched off means that she holds him.
        Assert.Equal(
            outcome,
            She.isAlert ? "chases"
                : She.NavAgent.Enabled ? "lost him"
                : "has him"
        );
        if (outcome == "lost him")
            pilot.WaitsUntil(() => She.NavAgent.Speed > 0 && !She.isAlert, 6);
    }

    [Fact, Film("beside-the-door")]
    public void Where_she_loses_him_she_does_not_stand_within_an_open_door()
    {
        var pilot = InTheHall();
        var door = Hub.doorLockManager.At(Door.Back);
        door.OpenDoor(false, false);
        // The door needs time to swing open, because the bounds below are those of the leaf at
        // that moment.
        pilot.Waits(3);
        var leaf = door.doorPivot!.InChildren<BoxCollider>()!.WorldBounds;
        // Puts her right in the middle of the open leaf, the worst place at which she could lose
        // him.
        PutHer(leaf.Center with { Y = 0 }, new(8, 0, 0));
        She.OnPlayerEscapeTheRange();
        // Clamping gives the point of the leaf's box that is nearest to her. If she still stood
        // within the box, that would be her own position and the distance would be 0.
        var away = Vector3.Clamp(She.Position, leaf.Min, leaf.Max) - She.Position;
        // She must be at least 25 cm clear of the leaf, but not more than a metre away. The height
        // is left out.
        Assert.InRange((away with { Y = 0 }).Length(), 0.25f, 1);
    }

    static bool IsSteamed => She.EnemyAnimator.Object.Child("Glasses")!.Child(0).Active;

    [Fact, Film("first-lesson")]
    public void In_the_first_lesson_her_glasses_are_steamed_up_and_he_is_told_why_she_walks_by()
    {
        var pilot = InTheHall("Ep1Lvl1Tutorial");
        PutHer(new(8, 0, 21.5f), Hub.player!.Position);
        pilot.Waits(0.2f).LooksAt(She.Object).BeginsFilm().Sees("steamed up").Waits(0.5f).Shows();
        // She is 2.5 m away and faces him, so it is the steam that keeps her from being alert.
        Assert.Equal((true, false), (IsSteamed, She.isAlert));
    }

    [Theory]
    [InlineData(8, 3.2f)] // on the landing, right above him
    [InlineData(3, 0)] // in the living room, behind the wall
    public void Nobody_is_told_about_her_glasses_while_he_cannot_see_them(float x, float floor)
    {
        var pilot = InTheHall("Ep1Lvl1Tutorial")
            .Taps("Search the coat")
            .Taps("Take the pin")
            .Stands(new(8, 0, 21))
            .LooksAt("House/Hall/Phone");
        // She walks past him from z 18.5 to 24 while he stands at z 21 and looks at the phone, so
        // she is near him but out of his view.
        PutHer(new(x, floor, 18.5f), new(x, floor, 24));
        She.NavAgent.Speed = 1;
        She.NavAgent.Destination = new(x, floor, 24);
        // Runs after each step of the game, so that a message that shows for a moment is caught
        // too.
        pilot.AfterStep = () => Assert.DoesNotContain(pilot.Reads, text => text.Contains("steamed up"));
        pilot.WaitsUntil(() => She.Position.Z > 22, 9, "her to pass him");
        // Proves that her glasses were steamed up, and that the message was missing only because
        // he couldn't see them.
        Assert.True(IsSteamed);
    }

    /// A blow has dazed her, so she sees nobody for a while.
    [Fact, Film("sleepwalkers-glasses")]
    public void The_glasses_of_a_sleepwalker_do_not_steam_up()
    {
        var pilot = Pilot.Plays("Ep5Lvl1Bot").WatchesTheOpening();
        pilot.AfterStep = () => Assert.False(IsSteamed || pilot.Reads.Any(text => text.Contains("steamed up")));
        // She stays dazed for five seconds, longer than the waits below, so the check never meets
        // her awake.
        She.alert.lineOfSight.DazedUntil = Time.Now + 5;
        pilot.Stands(She.Position + new Vector3(0, 0, 3.5f)).LooksAt(She.Object).Waits(0.5f).Shows().Waits(3);
    }

    [Fact, Film("behind-his-back")]
    public void A_mark_shows_on_which_side_she_walks_past_behind_his_back()
    {
        var pilot = InTheHall("Ep1Lvl1Tutorial")
            .Taps("Search the coat")
            .Taps("Take the pin")
            .Stands(new(7, 0, 23.4f))
            .LooksAt("House/Hall/Phone")
            .BeginsFilm();
        // Her way runs along x 8.6 and he stands at x 7, so she passes him at 1.6 m without
        // touching him.
        PutHer(new(8.6f, 0, 19), new(8.6f, 0, 25));
        // Shows that the mark comes from her walk and wasn't there before.
        Assert.False(Marks.Any());
        She.NavAgent.Speed = 1;
        She.NavAgent.Destination = new(8.6f, 0, 24.6f);
        pilot.Watches(4, frames: 4);
        Assert.True(Marks.Any());
    }

    [Fact, Film("just-out-of-view")]
    public void The_alarm_shows_on_which_side_she_is_even_right_beside_the_picture()
    {
        var pilot = InTheHall().Stands(new(8, 0, 24)).LooksAt("House/Hall/Phone");
        var eye = Camera.Main!;
        // Takes a point 130 pixels beyond the left edge of the picture, at half its height. The
        // ray through it gives a direction just out of view, whatever the camera's angle.
        var (from, way) = eye.RayThrough(new(-130, Screen.Height / 2f));
        // The way is flattened before it is normalized, so she stands 2.6 m away along the floor
        // even if the camera looks up or down.
        PutHer((from + Vector3.Normalize(way with { Y = 0 }) * 2.6f) with { Y = 0 }, Hub.player!.Position);
        She.alert.Alert(Hub.player);
        pilot.BeginsFilm().Waits(0.4f).Shows();
        Assert.Contains(
            World.FindAll<Image>(),
            image => image.Picture == SchoolPictures.Alert && image.Object.Parent?.Name == "Off-screen markers"
        );
    }

    [Fact, Film("out-of-her-sight")]
    public void Out_of_her_sight_he_reads_that_she_has_lost_him_and_once_that_he_should_hide()
    {
        var pilot = InTheHall();
        // Marks the advice as never shown, so that it is due in this chase.
        PreferenceManager.SetFunctionPerformed("HidingFromHerShown", 0);
        PutHer(new(8, 0, 18), Hub.player!.Position);
        She.alert.Alert(Hub.player);
        pilot.Waits(0.5f).Sees("Sees you!").BeginsFilm().Shows();
        Assert.DoesNotContain(pilot.Reads, text => text.Contains("she gives up"));
        // In the kitchen he is out of her sight, but the chase goes on: she is still alert while
        // she looks for him.
        pilot.Stands(new(13, 0, 23)).Waits(0.4f).Sees("Where is he?").Sees("she gives up").Shows();
        Assert.True(She.isAlert);

        // He can finish reading the message even if she sees him again.
        PutHer(new(13, 0, 21.6f), Hub.player!.Position);
        pilot.WaitsUntil(() => !She.HasLostSight, 1).Waits(0.1f).Sees("Sees you!").Sees("she gives up");
    }

    /// She chases him in the kitchen, where there is nowhere to hide, so the arrow has to lead him out of it.
    [Fact, Film("first-chase")]
    public void In_his_first_chase_he_is_told_where_to_hide_and_an_arrow_leads_there()
    {
        var pilot = InTheHall();
        // The advice and its arrow come only to a player who hasn't had them, so the record is
        // cleared first.
        PreferenceManager.SetFunctionPerformed("HidingFromHerShown", 0);
        PutHer(new(8, 0, 21), Hub.player!.Position);
        She.alert.Alert(Hub.player);
        pilot.Waits(0.3f).Stands(new(13, 0, 19)).BeginsFilm().Sees("she gives up", 3).LooksAt("Kitchen/Table").Waits(0.3f).Shows();
        Assert.Contains(
            World.FindAll<Image>(),
            image => image.Picture == Content.Screens.HudStickers.Arrow && image.Object.Parent?.Name == "Off-screen markers"
        );
        // Remembers the place now, since Marked finds nothing once the arrow is gone.
        var marked = Marked()!;
        pilot.Stands(marked.SpawnPoint!.Position).LooksAt(marked.thing!).Waits(0.5f).Shows().TakesCoverIn(marked).Waits(0.5f);
        // The arrow has done its work when he is in hiding, so it must no longer run.
        Assert.Null(Marked());
    }

    /// The hiding place under the arrow.
    static HidingSpot? Marked() =>
        World.FindAll<TargetArrowHandler>().Find(arrow => arrow.Name == "Pointer" && arrow.IsRunning) is { } arrow
            ? World.FindAll<HidingSpot>().Find(spot => Away(spot.thing!.Position, arrow.targetPos) < 1.2f)
            : null;

    /// <summary>
    /// Compares places on the floor plan, so an arrow that hovers above a hiding place still
    /// belongs to it. Marked allows up to 1.2 m between the two.
    /// </summary>
    static float Away(Vector3 one, Vector3 other) => Vector3.Distance(one with { Y = 0 }, other with { Y = 0 });

    [Fact]
    public void A_player_with_her_on_his_heels_is_told_that_hiding_is_no_use_yet()
    {
        const string TooClose = "she would see you hide";
        var pilot = InTheHall();
        var bush = World.FindAll<HidingSpot>().Find(spot => spot.called == "in the bush at the front fence")!;
        var place = bush.SpawnPoint!.Position;
        pilot.Stands(place).LooksAt(bush.thing!);
        PutHer(place + new Vector3(-1.8f, 0, 0), place);
        She.alert.Alert(Hub.player!);
        // Without her agent she can't walk, so the distance stays as set: 1.8 m, where hiding is
        // no use, and then 6 m, where it is.
        She.NavAgent.Enabled = false;
        pilot.Sees(TooClose, 1);
        PutHer(place + new Vector3(-6, 0, 0), place);
        pilot.Waits(0.6f);
        Assert.DoesNotContain(pilot.Reads, text => text.Contains(TooClose));
    }

    [Theory]
    [InlineData(1, "in the bushes of the front garden")]
    [InlineData(16, "in the bush at the front fence")]
    public void In_a_chase_he_is_sent_to_the_hiding_place_ahead_of_him(float runsTowards, string hides)
    {
        var pilot = InTheHall();
        PreferenceManager.SetFunctionPerformed("HidingFromHerShown", 0);
        // She looks towards the origin, away from him, and learns of him only through the call
        // below.
        PutHer(new(8, 0, 12), default);
        // He stands at x 8 and looks towards x 1 or x 16. The direction of his look is all that
        // differs between the cases.
        pilot.Stands(new(8, 0, 31)).LooksAt(World.Place(new SceneObject("Ahead"), new(runsTowards, 1, 31)));
        She.alert.Alert(Hub.player!);
        pilot.WaitsUntil(() => Marked() != null, 3, "the arrow");
        Assert.Equal(hides, Marked()!.called);
        // A glance over his shoulder doesn't send him elsewhere.
        She.NavAgent.Enabled = false;
        // Turns his look the other way: 17 minus 1 is 16, and 17 minus 16 is 1. The place must
        // stay the same, or the arrow would swing about with each movement of the mouse.
        pilot.LooksAt(World.Place(new SceneObject("Behind"), new(17 - runsTowards, 1, 31))).Waits(1.2f);
        Assert.Equal(hides, Marked()?.called);
    }

    [Fact, Film("face-behind-the-task")]
    public void A_new_task_does_not_stay_large_in_front_of_her_face()
    {
        var pilot = InTheHall().Sees("Search the coat").Waits(5);
        var him = Hub.player!.Position;
        She.NavAgent.Enabled = false;
        // She stands 2 m ahead of him and faces him. He looks at a point beyond her on the same
        // line, so her face is where a large text would cover it.
        She.Object.MoveTo(him + new Vector3(0, 0, -2), Turn.Yaw(180));
        var task = Hub.mhud.instructionManager;
        pilot.LooksAt(new SceneObject("Ahead") { LocalPosition = him + new Vector3(0, 0.9f, -9) }).BeginsFilm();
        task.ShowTextAtInstruction("Watch her reach for her tea");
        pilot.Shows().Waits(1.2f).Shows();
        // The text has shrunk to its normal size within about 1.2 seconds, with a tolerance of one
        // hundredth.
        Assert.Equal(1, task.instructionsText.Object.LocalScale.X, 0.01f);
    }

    [Fact, Film("gasps-before-a-page")]
    public void A_player_who_reads_a_page_still_sees_her_gasp_when_he_has_closed_it()
    {
        var pilot = InTheHall("Ep1Lvl11Safe");
        // The bounds on the height keep to a picture on the ground floor, where he stands.
        var picture = World
            .FindAll<EnvironmentInteractable>()
            .First(thing => thing.Name == "Look closer" && thing.Position.Y is > 0 and < 3);
        pilot.Stands((picture.Position + picture.Object.Forward * 1.2f) with { Y = 0 }).Uses(picture.Object).Sees("tiny digit");
        var he = Hub.player!.Position;
        // The cross product with the upward direction points sideways along the wall, so she
        // stands 2.5 m beside him rather than between him and the picture.
        PutHer(he + Vector3.Cross(picture.Object.Forward, Vector3.UnitY) * 2.5f, he);
        She.alert.Alert(Hub.player);
        pilot.BeginsFilm().Watches(2.4f, frames: 3).Presses(Key.Escape).Waits(1.2f).Shows();
        // More than three seconds have gone by, and she is alert but has not set off. The time
        // behind the page has not used up her gasp.
        Assert.Equal((true, 0f), (She.isAlert, She.NavAgent.Speed));
    }

    static IEnumerable<OffscreenMarker> Marks => She.Object.AllInChildren<OffscreenMarker>().Where(mark => mark.Enabled);

    [Fact, Film("clock-in-the-hall")]
    public void While_she_minds_a_ringing_clock_she_sees_nobody_and_then_sees_him_at_the_other_end_of_the_hall()
    {
        var pilot = InTheHall().Stands(new(8, 0, 23.5f));
        PutHer(new(8, 0, 11), Hub.player!.Position);
        // Her sight is off until she minds the clock, or she would notice him down the hall before
        // it rings.
        She.alert.lineOfSight.Object.Active = false;
        var clock = Resources.Clone("ItemsToSpawn/BURGLAR_ALARM", position: new(8, 0.1f, 13))!;
        clock.Get<ItemCollection>()!.DropItem(isOnlyExcluding: false);
        pilot.WaitsUntil(() => She.EnemyAnimator.Get("State") == (int)Enemy_States.BellReaction, 20);
        She.alert.lineOfSight.Object.Active = true;
        pilot.LooksAt(She.Object).BeginsFilm().Watches(5, frames: 3);
        // He looks straight at her during the ringing, yet she doesn't react.
        Assert.Equal((true, false), (IsSteamed, She.isAlert));
        pilot.WaitsUntil(() => She.isAlert, 5, "her to see him").Shows();
        // The steam has to clear as she sees him, or the picture would contradict what she does.
        Assert.False(IsSteamed);
    }

    [Theory]
    [InlineData(13, 0.76f, 15, 17.5f)] // the dining table
    [InlineData(14, 0.88f, 25, 22)] // the kitchen counter, with his back to the garden's wall
    public void Furniture_onto_which_he_jumps_is_no_refuge(float x, float y, float z, float herZ)
    {
        var pilot = InTheHall().Stands(new(x, y, z));
        // Makes sure that he really stands on top, to within 5 cm. Had he slid off, the catch
        // would prove nothing about the furniture.
        Assert.Equal(y, Pilot.Feet.Y, 0.05f);
        PutHer(new(x, 0, herZ), Hub.player!.Position);
        She.alert.Alert(Hub.player!);
        pilot.WaitsUntil(() => She.HoldsHim, 15, "her to reach for him");
    }

    /// <summary>
    /// The first two cases lie on both sides of a limit of 7 m. The third is nearer but indoors, so
    /// there it is the place that decides.
    /// </summary>
    [Theory]
    [InlineData(33, 6.9f, true)]
    [InlineData(33, 7.1f, false)]
    [InlineData(24, 4, false)] // she throws no eggs in her house
    public void A_player_who_gets_away_in_the_front_garden_gets_an_egg(float z, float away, bool flies)
    {
        var pilot = InTheHall();
        var player = Hub.player!;
        player.Position = new(8, 0, z);
        // She stands on the side towards the house: for z 33 and 6.9 m this is z 26.1.
        PutHer(new(8, 0, z - away), player.Position);
        She.NavAgent.ClearPath();
        // With another tag he no longer counts as the player, so she loses him at once. She must
        // not be alert in any case, and only the egg differs.
        player.Tag = "A hedge";
        She.Alert(player, false);
        pilot.Waits(1.2f);
        Assert.Equal((false, flies), (She.isAlert, World.WithName("Egg(Clone)") != null));
    }

    [Theory]
    [InlineData(4, true, true)]
    [InlineData(-3, true, false)]
    [InlineData(4, false, false)] // some of her tasks take all her attention
    [Film("Seen-{0}-{2}")]
    public void She_sees_him_when_she_looks_at_him(float ahead, bool looksOut, bool seen)
    {
        var pilot = InTheHall();
        var player = Hub.player!.Position;
        // Only the sign of "ahead" counts. If it is negative, she looks at a point 20 m beyond the
        // side he is on, so she has her back to him.
        PutHer(player - new Vector3(0, 0, 4), player + new Vector3(0, 0, ahead > 0 ? 0 : -20));
        if (looksOut)
            She.EnableLineOfSight();
        else
            She.DisableLineOfSight();
        pilot.BeginsFilm().Watches(0.5f, frames: 4);
        Assert.Equal(seen, She.isAlert);
    }

    [Theory, Film("seen-through-the-{0}")]
    [InlineData("pickets", 4)]
    [InlineData("gate", 8)]
    public void She_sees_him_through_bars(string _, float x)
    {
        var pilot = InTheHall().Stands(new(x, 0, 39.4f));
        // He is outside the fence and she is 6.4 m away inside, so she has to look through the
        // bars.
        PutHer(new(x, 0, 33), Hub.player!.Position);
        pilot.LooksAt(She.Object).BeginsFilm().WaitsUntil(() => She.isAlert, 1, "her to see him").Shows();
    }

    [Theory]
    [InlineData("a task")]
    [InlineData("a film")]
    public void A_player_who_still_stands_there_when_she_looks_up_is_seen_and_warned(string busyWith)
    {
        var pilot = InTheHall();
        var he = Hub.player!.Position;
        // He faces her, so this test is about a player who can see her coming.
        Hub.playerController!.cameraFollowExample.LookAlong(-Vector3.UnitZ);
        // Her sight goes off before she is placed 3 m from him; otherwise she would notice him
        // during the setup.
        She.DisableLineOfSight();
        PutHer(he - new Vector3(0, 0, 3), he);
        She.NavAgent.IsStopped = true;
        pilot.Waits(1);
        if (busyWith == "a film")
        {
            // While she has the screen, switching her sight on must not alert her. It is switched
            // on again after the film, as at the end of a task.
            She.wayPointMovement.TakeScreen(She);
            She.EnableLineOfSight();
            pilot.Waits(1);
            Assert.False(She.isAlert);
            She.wayPointMovement.LeaveScreen(She);
        }
        She.EnableLineOfSight();
        She.NavAgent.IsStopped = false;
        // Checks up to 0.1 seconds before she may grab him, so the warning lasts as long as
        // grabsAfter says.
        pilot.WaitsUntil(() => She.isAlert, within: 0.5f).Waits(She.grabsAfter - 0.1f);
        Assert.False(She.HoldsHim);
        pilot.WaitsUntil(() => She.HoldsHim, within: 2);
    }

    [Theory]
    [InlineData(1.2f, "stands", true)]
    [InlineData(1.2f, "runs", false)]
    [InlineData(3, "stands", true)]
    [InlineData(3, "runs", false)]
    [InlineData(5, "stands", true)]
    [InlineData(5, "walks", false)]
    [Film("Seen-from-behind-{0}-{1}")]
    public void A_player_whom_she_sees_from_behind_has_time_to_run_and_no_more(float metres, string he, bool caught)
    {
        // For this long after she has seen him he does nothing, as a player needs a moment to
        // grasp what is happening.
        const float SecondsToUnderstand = 0.6f;
        var pilot = InTheHall();
        var place = new Vector3(8, 0, 20);
        Hub.playerController!.Position = place;
        // He looks along negative z while she is placed on the positive side, so she is right
        // behind him.
        Hub.playerController.cameraFollowExample.LookAlong(-Vector3.UnitZ);
        PutHer(place + new Vector3(0, 0, metres), place);
        She.EnableLineOfSight();
        pilot.WaitsUntil(() => She.isAlert, 2).BeginsFilm().Watches(SecondsToUnderstand, frames: 2);
        if (he != "stands")
            Hand.Hold(Key.W);
        if (he == "runs")
            Hand.Hold(Key.LeftShift);
        pilot.Watches(1.2f, frames: 4);
        Assert.False(She.HoldsHim);
        // Together with the 0.6 and 1.2 seconds before, this is 3.5 seconds after she saw him.
        pilot.Waits(2.3f - SecondsToUnderstand);
        Assert.Equal(caught, She.HoldsHim);
        // Held keys belong to no level, so they are let go here and don't carry over into another
        // test.
        Hand.LetGo(Key.W);
        Hand.LetGo(Key.LeftShift);
    }

    /// <summary>She has her back to him when she is told where he is, as her security camera would tell her.</summary>
    [Fact]
    public void She_turns_to_him_and_gasps_when_she_notices_him()
    {
        var pilot = InTheHall();
        var he = Hub.player!.Position;
        // She stands 4 m from him and looks at a point 16 m further on, so she has her back to
        // him.
        PutHer(he - new Vector3(0, 0, 4), he - new Vector3(0, 0, 20));
        She.Alert(Hub.player, continuous: true);
        pilot.Waits(0.6f);
        // Her body has turned to within about 18 degrees of him. It is the body that is measured,
        // as it can turn apart from the agent that carries her.
        Assert.True(Vector3.Dot(She.wayPointMovement.body.Forward, Vector3.Normalize(he - She.Position)) > 0.95f);
        Assert.Equal(0, She.NavAgent.Speed);
    }

    [Theory]
    [InlineData(3.2f, false)]
    [InlineData(1.5f, true)]
    public void A_player_who_slips_into_a_wardrobe_in_time_is_not_found(float metres, bool found)
    {
        var pilot = InTheHall();
        // She waits in the cellar, out of sight, while he walks to the wardrobe.
        PutHer(new(8, -3.2f, 11), default);
        var wardrobe = HidingSpot.Nearest(new(12.1f, 3.2f, 20.1f))!;
        // He can slip in only when the key E offers it, so the chase doesn't begin before that.
        pilot
            .WalksTo(wardrobe.spawnPoint.Position)
            .LooksAt(wardrobe.thing!)
            .WaitsUntil(() => Hand.InReach().Exists(b => b.Key == Key.E && Hand.TextOn(b) == "Hide"), 2);
        var he = Hub.player!.Position;
        // She comes to the given distance in front of the wardrobe, at the nearest point where she
        // can walk. The last argument limits how far that point may be.
        PutHer(Navigation.Nearest(he + wardrobe.spawnPoint.Forward * metres, 1)!.Value, he);
        She.EnableLineOfSight();
        pilot.WaitsUntil(() => She.isAlert, 2).Waits(0.6f).Presses(Key.E);
        // Being alert ends in both cases, whether she gives up or catches him, so the next line
        // has to tell them apart.
        pilot.WaitsUntil(() => !She.isAlert, 8);
        Assert.Equal(found, She.HoldsHim);
        if (found)
            pilot.Presses("Give in", 10).Sees("right behind you when you hid", 10);
    }

    [Theory]
    [InlineData("in the open hall", 1.5f, true, true)]
    [InlineData("in the open hall", 3, true, true)]
    [InlineData("in the open hall", 6, true, true)]
    [InlineData("in the open hall", 6, false, true)]
    [InlineData("behind the kitchen table", 2.5f, false, true)]
    [InlineData("behind the kitchen table", 2.5f, true, false)]
    [InlineData("behind the kitchen table", 3.5f, true, false)]
    [InlineData("behind the guest bed", 2.5f, false, true)]
    [InlineData("behind the guest bed", 2.5f, true, false)]
    [InlineData("behind the guest bed", 3.5f, true, false)]
    [InlineData("behind the tree stump", 3, false, true)]
    [InlineData("behind the tree stump", 3, true, false)]
    [InlineData("behind the tree stump", 5.7f, true, false)]
    public void Crouching_hides_him_behind_furniture_and_nowhere_else(string where, float away, bool crouches, bool seen)
    {
        var pilot = InTheHall(where == "behind the tree stump" ? "Ep3Lvl1Stone" : "Ep1Lvl1Free");
        // The second value is the direction from him to her, with a length of about 1, so that
        // "away" is in metres.
        var (he, towardsHer) = where switch
        {
            "behind the kitchen table" => (new Vector3(10.8f, 0, 20), Vector3.UnitX),
            "behind the guest bed" => (new(12.1f, 3.2f, 20.1f), Vector3.UnitX),
            "behind the tree stump" => (new(-4.5f, 0, 14.85f), new(-0.54f, 0, -0.84f)),
            _ => (new(8, 0, 24), -Vector3.UnitZ),
        };
        // Keeps her in the cellar until he has crouched, so that she doesn't notice him while he
        // is still on his way down.
        PutHer(new(8, -3.2f, 11), default);
        Hub.playerController!.Position = he;
        if (crouches)
            pilot.Presses(Key.C).Waits(0.5f);
        PutHer(he + towardsHer * away, he);
        pilot.Waits(0.5f);
        // The furniture cases include a standing player who is seen from the same place, which
        // shows that it is crouching that hides him and not a wall.
        Assert.Equal(seen, She.isAlert);
    }

    [Fact]
    public void She_comes_to_see_what_he_does_and_goes_back_to_work()
    {
        var pilot = InTheHall();
        var route = She.wayPointMovement;
        // Shortens the wait to two seconds. The page with the hint then stays open for four, and
        // she must not come while he can't run.
        route.remainingTimeToMoveToPlayer = 2;
        route.MoveToPlayerMethod();
        pilot.Presses(Key.H).Sees("Psst ... a hint?").Waits(4);
        Assert.False(route.isMovingToPlayer); // he couldn't run from her
        She.DisableLineOfSight();
        PutHer(new(2, 0, 9), Hub.player!.Position);
        pilot.Presses(Key.Escape).WaitsUntil(() => route.isMovingToPlayer, 3).WaitsUntil(() => She.NavAgent.Speed == 0, 40);
        Assert.InRange(She.NavAgent.Remaining, 1, 5);
        // The countdown has started again from its full value, of which at most two seconds may
        // have passed.
        Assert.InRange(route.remainingTimeToMoveToPlayer, route.remainingTimeValue - 2, route.remainingTimeValue);
        pilot.WaitsUntil(() => !route.isMovingToPlayer && She.NavAgent.Speed > 0, 4);
    }

    /// Nobody can hide in the cellar, and its stairs are the only way out.
    [Fact]
    public void She_comes_to_see_him_only_if_he_could_hide_from_her()
    {
        var pilot = InTheHall().IsOverlooked().Stands(new(2, -3.2f, 17));
        var route = She.wayPointMovement;
        PutHer(new(4.5f, 0, 17.7f), default);
        route.remainingTimeToMoveToPlayer = 5;
        route.MoveToPlayerMethod();
        // Holds for each step of the next 20 seconds, four times as long as the countdown.
        pilot.AfterStep = () => Assert.False(route.isMovingToPlayer);
        // The check has to be taken off here, since from now on she is meant to come.
        pilot.Waits(20).AfterStep = null;
        pilot.Stands(new(7.5f, 0, 25)).WaitsUntil(() => route.isMovingToPlayer, 30, "her to come");
    }

    [Theory]
    [InlineData("walks", "She saw you walk past")]
    [InlineData("runs", "You ran straight into her view")]
    [InlineData("crouches", "in plain sight")]
    [InlineData("stands", "you still have time: run, and hide!")]
    [InlineData("stands in the door", "in the doorway")]
    [Film("caught-{0}")]
    public void The_page_after_a_catch_tells_what_gave_him_away(string he, string page)
    {
        var pilot = InTheHall();
        var place = new Vector3(8, 0, 22);
        PutHer(new(8, -3.2f, 11), default);
        Hub.playerController!.Position = place;
        Hub.playerController.cameraFollowExample.LookAlong(-Vector3.UnitX);
        if (he is "crouches")
            pilot.Presses(Key.C).Waits(0.5f);
        if (he is "walks" or "runs")
            Hand.Hold(Key.W);
        if (he is "runs")
            Hand.Hold(Key.LeftShift);
        if (he is "stands in the door")
        {
            // Picks a door on the ground floor that he can open himself, so the case needs no key.
            var door = World.FindAll<DoorManual>().First(d => !d.isLocked && d.isInteractable && d.Position.Y < 1 && d.Position.Z < 20);
            door.InterActDoor();
            pilot.Waits(1);
            // The place is changed too, because she is put 3 m from it below.
            Hub.playerController.Position = place = door.Position;
        }
        pilot.Waits(0.2f);
        PutHer(place - new Vector3(0, 0, 3), place);
        She.EnableLineOfSight();
        pilot.WaitsUntil(() => She.isAlert, 2);
        // The keys are let go only after she has noticed him, so that the page judges what he was
        // doing at that moment.
        Hand.LetGo(Key.W);
        Hand.LetGo(Key.LeftShift);
        pilot.WaitsUntil(() => She.HoldsHim, 15).Presses("Give in", 10).Sees(page, 10).BeginsFilm().Waits(1).Shows();
    }
}
