/*
 * Checks hints by setting the cat and Teacher down at fixed coordinates, asking through the pilot,
 * and reading what follows: the Target and prints of HintTrail, the texts in pilot.Reads, and the
 * Marks at the edge of the screen. Tests start from Kitten.Plays, from CatLevelTests or from
 * SeeksBooks, set up the scene, and give the trail a moment to settle before they judge it.
 * FollowsThePrints walks the cat along the trail. A check in pilot.AfterStep runs during the steps
 * that come after it is assigned, so it belongs behind the set-up and has to be cleared when its
 * rule ends.
 */
using Whiskrun;
using static ItemsEnums;
using static Whiskrun.InCatGame;

namespace Tests;

/// What the hint shows: where it leads, what it marks, and how long it lasts.
public class CatHintTests : Playing
{
    [Fact]
    public void Once_the_ladder_is_down_the_hint_leads_up_it_and_to_the_book()
    {
        var pilot = SeeksBooks(inAttic: true);
        Cat.Position = new(7.9f, 3.22f, 21.5f);

        pilot.UsesPlace("Pull the cord").Waits(2.5f);
        // From here on, this spot has nothing more to use. The way up is somewhere else, and only
        // the prints can lead the cat to it.
        Assert.False(Ui.buttons.placeButton.Active);
        FollowsThePrints(pilot).Sees("Climb up", within: 1).Presses("Climb up").Waits(1.5f);
        FollowsThePrints(pilot).Fetches(Book);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_cat_that_has_finished_in_the_attic_is_told_how_to_get_down_and_a_hint_leads_there(bool asks)
    {
        var pilot = SeeksBooks(inAttic: true);
        var other = World.FindAll<Clothes>()[0];
        Cat.Position = new(7.9f, 3.22f, 21.5f);
        pilot.UsesPlace("Pull the cord").Waits(2.5f).UsesPlace("Climb up").Waits(1.5f);
        pilot.Fetches(Book).Smashes().Sees("Climb down through the hatch", within: 4);
        // The washing still hangs, so the advice to climb down must come from the finished attic
        // and not from a finished task.
        Assert.True(other.Exists());
        // Without a question, the words alone are tested. The other row goes on to ask, and
        // follows the prints to the hatch.
        if (!asks)
            return;
        pilot.Presses("Hint").Waits(0.6f);
        Assert.True(Ui.tasks.trail.IsLaid);
        FollowsThePrints(pilot).Sees("Climb down", within: 1).Presses("Climb down").Waits(1);
        // Climbing down brings the cat back to the height of the ladder's foot, near the 3.22 at
        // which it began.
        Assert.InRange(Cat.Position.Y, 3, 4);
    }

    [Theory]
    [InlineData("the arcade machine")]
    [InlineData("a new start")]
    public void A_hint_lasts_until_the_level_is_won(string after)
    {
        var pilot = Kitten.Plays(1);
        pilot
            .AimsAt(() => Cat.Head.Position + new Vector3(0.1f, 1, 0))
            .Waits(0.6f)
            .Presses("Hint")
            .Presses("Yes")
            .WaitsUntil(() => ThisLevel.Current!.taskOnHint);

        if (after == "a new start")
            pilot.Presses("Pause").Presses("Again").Waits(2);
        else
        {
            pilot.UsesPlace("Play for free");
            // Where the cat stood when it went into the machine is noted here, because it has to
            // come out there again, within 0.3.
            var machine = Cat.Position;
            pilot.Sees("Watch him").Presses("Back").Sees("Throw something").Waits(2);
            Assert.InRange(Vector3.Distance(machine, Cat.Position), 0, 0.3f);
        }

        Assert.NotNull(World.Find<HintTrail>()!.Target);
        Assert.DoesNotContain("Watch an ad?", pilot.Presses("Hint").Waits(0.3f).Reads);
        // The win ends what was paid for. Played again, the same level must start with taskOnHint
        // off.
        ThisLevel.taskNo = ThisLevel.totalTasks;
        ThisLevel.EndIfDone();
        pilot.Collects().Presses("Again").Sees("Throw something").Waits(1);
        Assert.False(ThisLevel.Current!.taskOnHint);
    }

    [Theory]
    [InlineData(8.6f, 22)] // in the hall, below the attic's cord
    [InlineData(12, 23.3f)] // in the kitchen
    [InlineData(12.3f, 20)] // under the kitchen table
    [InlineData(11.6f, 20)] // and between its chairs
    public void The_prints_lead_to_the_book_with_the_shortest_way_and_the_cat_fits_through(float x, float z)
    {
        // A book is left in the attic as well as in the study, so the trail has to choose. Ending
        // near Strongbox, which is in the study, shows that it took the shorter way.
        var pilot = SeeksBooks(inStudy: true, inAttic: true);
        Cat.Position = new(x, 0.02f, z);

        FollowsThePrints(pilot.Waits(0.6f));

        Assert.InRange(Vector3.Distance(Cat.Position, Strongbox), 0, 1.5f);
    }

    [Fact]
    public void Once_the_washing_is_done_the_prints_lead_to_the_nearest_book_and_keep_to_it()
    {
        var pilot = CatLevelTests.Hinted(3, task: 1);
        // Each piece that is pulled down drops out of the search, so the loop ends when no washing
        // is left.
        while (World.Find<Clothes>() != null)
            pilot.UsesPlace("Pull it down").Waits(0.7f);
        // With a book in its mouth, the cat has nothing to look for. The hint must tell it to
        // throw, and must not speak of prints.
        pilot.Fetches(Book).Waits(0.5f).Presses("Hint").Sees("Click, or press Q, to throw", within: 1).Waits(1.5f);
        Assert.DoesNotContain("Follow the paw prints!", pilot.Reads);
        pilot.Smashes().Waits(0.5f);
        var trail = World.Find<HintTrail>()!;
        var first = trail.Target;
        Assert.NotNull(first);

        // Other books come nearer or go further away as the cat walks. The target is compared
        // after each step, so that even a short change of mind fails the test.
        pilot.AfterStep = () => Assert.Same(first, trail.Target);
        FollowsThePrints(pilot);
        Assert.InRange(Vector3.Distance(Cat.Position, Strongbox), 0, 1.5f);
    }

    [Theory]
    [InlineData(9.9f, 21, 12, 22.5f, 6.5f)] // The box in the hall is nearer than the one in the living room, which is entered from its far side.
    [InlineData(9.3f, 21, 7.2f, 14.2f, 15.35f)] // She is at the hall's box before the cat.
    public void In_a_chase_the_prints_lead_to_the_box_that_the_cat_reaches_soonest_and_before_her(
        float x,
        float z,
        float herX,
        float herZ,
        float box
    )
    {
        var pilot = CatLevelTests.Hinted(3, task: 1);
        Hub.teacher.Active = true;
        (Cat.Position, Teacher.Position) = (new(x, 0.02f, z), new(herX, 0, herZ));
        // The short wait lets the new places take effect before the crash starts the chase.
        pilot.Waits(0.2f);
        Teacher.HearsCrash();
        pilot.Presses("Hint").Waits(0.6f);

        // The X of a box is enough to tell them apart. In the first row the cat has to be sent to
        // the one at 6.5, in the second to the one at 15.35.
        Assert.Equal(box, World.Find<HintTrail>()!.Target!.Position.X, 0.01f);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)] // The second scratch has no film, and leaves the cat at her feet.
    public void From_wherever_he_scratches_her_a_slow_reader_who_asks_for_help_gets_into_the_box(int scratchesBefore)
    {
        var caught = new List<string>();
        // The number of stops is known only once a level has been loaded, so places begins at 1 to
        // let the first round run, and is then set to the true count.
        var (place, places) = (0, 1);
        for (; place < places; place++)
        {
            var pilot = Kitten.Plays(2);
            SceneObject[] stops = [ThisLevel.teacherSpawnPoint, .. Teacher.wayPointsData.Select(each => each.Object)];
            places = stops.Length;
            var stop = stops[place];
            Teacher.NavAgent.Warp(stop.Position);
            Teacher.StopAI();
            // Plays the first scratch in advance, so that the one below counts as her second.
            if (scratchesBefore > 0)
                Teacher.ShowScratch();
            // The cat goes 0.8 in front of her if there is walkable ground within 0.3 of that
            // place, and otherwise 0.8 behind her.
            Cat.Position = Navigation.Nearest(stop.Position + stop.Forward * 0.8f, 0.3f) ?? stop.Position - stop.Forward * 0.8f;

            pilot.Scratches(Hub.teacher).WaitsUntil(() => Ui.IsPlayed).Waits(2).Presses("Hint").Waits(3);
            // He stops again and again to look round.
            while (!Hub.isPlayerCaught && !Hub.hiding.hideButton!.IsRunning)
            {
                // He follows the prints for only 0.15 at a time. The walk also breaks off when she
                // catches him or when the button for hiding appears, and the outer loop then ends
                // for the same reason.
                var until = Time.Now + 0.15f;
                FollowsThePrints(pilot, () => Time.Now > until || Hub.isPlayerCaught || Hub.hiding.hideButton!.IsRunning);
            }
            // Names are collected rather than asserted at once, so that one failed run reports
            // each stop at which she was faster.
            if (Hub.isPlayerCaught)
                caught.Add(stop.Name);
            else
                pilot.Presses("Hide").WaitsUntil(() => IsHiding, 1);
        }
        Assert.Empty(caught);
    }

    [Theory]
    [InlineData(11, 19.6f, 11, 23)] // between the kitchen table and the open door
    [InlineData(6.35f, 22.55f, 8, 22.55f)] // beside the coat stand
    [InlineData(5.65f, 17.25f, 5.6f, 19.5f)] // behind the armchair
    public void The_cat_fits_through_gaps_that_look_wide_enough(float x, float z, float toX, float toZ)
    {
        var pilot = CatLevelTests.Hinted(3, task: 1);
        Cat.Position = new(x, 0.02f, z);

        pilot.StepsTowards(new(toX, 0, toZ), 1.5f);

        // Within 1.5 the cat must get more than 0.9 away from its start. A cat caught between the
        // furniture stays behind, and the message then says where.
        Assert.True(Vector3.Distance(Cat.Position, new(x, 0, z)) > 0.9f, $"The cat is stuck at {Cat.Position:0.00}");
    }

    [Fact]
    public void On_the_way_up_the_furniture_a_mark_shows_where_to_turn()
    {
        var pilot = CatLevelTests.Hinted(3, task: 0);
        // The cat stands on the counter, 0.94 high, and looks along it. The next print is out of
        // its view there, so a mark has to appear at the edge.
        Cat.Position = new(12, 0.94f, 24.7f);

        pilot.AimsAt(() => Cat.Head.Position + Vector3.UnitX).Waits(0.6f);

        Assert.NotEmpty(Marks);
    }

    [Fact]
    public void The_mark_that_shows_the_way_to_a_box_covers_nothing_and_is_not_covered()
    {
        var pilot = CatLevelTests.Hinted(2, task: 1);
        Hub.teacher.Active = true;
        (Cat.Position, Teacher.Position) = (new(2.8f, 0.02f, 16.7f), new(7.5f, 0, 20));
        pilot.Waits(0.2f);
        Teacher.HearsCrash();
        pilot.Presses("Hint").Waits(1);
        // Counts the pairs that were compared. Without it, the test would also pass if no mark had
        // been on the screen.
        var seen = 0;
        // At the second place, the button "Hide" is on the screen too, and the mark that shows the way mustn't touch that one either.
        foreach (var place in new Vector3[] { Cat.Position, new(1.9f, 0.02f, 17.7f) })
        foreach (var up in new[] { 0, 0.9f })
            for (var yaw = 0; yaw < 360; yaw += 30)
            {
                Cat.Position = place;
                pilot.AimsAt(() => Cat.Head.Position + Vector3.Transform(new(0, up, 1), Turn.Yaw(yaw))).Waits(0.1f);
                var widgets = World
                    .FindAll<Button>()
                    .Select(button => button.Object)
                    .Append(Ui.buttons.herPicture)
                    .Append(Ui.buttons.temper.Object);
                // Each widget is compared with the marks of the prints and with the round tip. A
                // pair is skipped when one of the two has no place on the screen, because the
                // pattern doesn't match null.
                foreach (var widget in widgets)
                foreach (
                    var mark in Marks.Concat(
                        World.FindAll<Image>().Where(image => image.Picture == Content.Widgets.Round.Tip).Select(image => image.Object)
                    )
                )
                    if (WidgetLayer.PlaceOf(mark) is var (at, size) && WidgetLayer.PlaceOf(widget) is var (middle, room))
                    {
                        seen++;
                        // The gap between the two rectangles on each axis; a gap on one axis is
                        // enough. With centres 100 apart in X and widths of 60 and 80, X gives 100
                        // - 70 = 30, so they don't touch, whatever Y says.
                        var apart = Vector2.Abs(at - middle) - (size + room) / 2;
                        Assert.True(MathF.Max(apart.X, apart.Y) > 0, $"At {yaw} degrees, {widget.Name} and the mark at {at:0} overlap");
                    }
            }
        Assert.NotEqual(0, seen);
    }

    [Fact]
    public void The_dog_stops_talking_of_prints_when_the_cat_is_below_the_balloon()
    {
        const string Follow = "Follow the paw prints!";
        var pilot = CatLevelTests.Hinted(2, task: 1);
        Cat.Position = new(4.4f, 0.02f, 17.2f);
        pilot.Fetches(Blower);
        Cat.Position = new(4.4f, 0.02f, 16);
        // He looks low, below the balloon, so the first answer is about the prints. Further on he
        // stands nearer and looks up, and the words about prints have to go.
        pilot.AimsAt(() => new(4.4f, 0.4f, 19)).Presses("Hint").Sees(Follow, within: 3);

        Cat.Position = new(4.4f, 0.02f, 18.2f);
        pilot.AimsAt(() => new(4.4f, 2.5f, 19)).Waits(1.5f);

        Assert.DoesNotContain(Follow, pilot.Reads);
    }

    [Theory]
    [InlineData(0, "What you need has been highlighted!")]
    [InlineData(180, "Turn round, and follow the paw prints!")]
    [InlineData(-90, "Turn right, and follow the paw prints!")]
    [InlineData(90, "Turn left, and follow the paw prints!")]
    public void The_hint_says_that_something_is_highlighted_only_if_the_cat_can_see_it(float turned, string says)
    {
        var pilot = Kitten.Plays(1, saved: () => PrefManager.isHintTutorialShown = false);
        // With the power-ups and her out of the way, the mug is the thing that the answer has to
        // be about.
        Hub.PowerupsInEnv.Active = Hub.teacher.Active = false;
        PrefManager.isHintTutorialShown = false;
        // Too far away for the cat to take it.
        Kitten.Nearest(Mug).Object.Position -= Vector3.UnitX * 1.2f;
        var mug = Kitten.Nearest(Mug).Position;
        // The way to the mug, turned by the given angle, is where he looks. A positive angle turns
        // him to the right, so at 90 the mug is on his left and the hint says "Turn left".
        var away = Vector3.Transform(mug - Cat.Position, Turn.Yaw(turned));

        pilot.AimsAt(() => Cat.Head.Position + away with { Y = 0.1f }).Presses("Hint").Sees(says, within: 3);
    }

    [Fact]
    public void Prints_that_are_hidden_behind_something_are_not_called_in_view()
    {
        var pilot = CatLevelTests.Hinted(2, task: 1).Fetches(Blower);
        Cat.Position = new(4.4f, 0.02f, 16);
        var trail = World.Find<HintTrail>()!;
        // The print at the index Pointer is the one by which the trail judges whether he has to
        // turn.
        var print = trail.prints[HintTrail.Pointer];
        pilot.WaitsUntil(() => print.Active, within: 1);
        // He looks 45 degrees to the left of the print. It is still in view, so no turn is advised
        // yet.
        var side = Vector3.Transform(print.Position - Cat.Position, Turn.Yaw(-45));
        pilot.AimsAt(() => Cat.Head.Position + side with { Y = 0 });
        Assert.Null(trail.TurnFirst);

        var way = print.Position - Cat.Head.Position;
        // A wall of 3 by 3 goes up halfway between his head and the print. The angle stays the
        // same, and only the hidden view makes the trail say "Turn right".
        var screen = new SceneObject { Position = Cat.Head.Position + way * 0.5f, Rotation = Turn.Towards(way with { Y = 0 }) };
        World.Place(screen).Add(new BoxCollider { Size = new(3, 3, 0.1f) });
        pilot.Waits(0.1f);
        Assert.Equal("Turn right", trail.TurnFirst);
    }

    [Fact]
    public void A_cat_that_sees_the_top_of_the_fridge_is_sent_to_where_the_climb_begins()
    {
        var pilot = CatLevelTests.Hinted(3, task: 0);
        // The target itself is in view, but it can't be reached from here. Being visible must
        // therefore not be enough for an answer that leaves out the way.
        Assert.True(World.Find<HintTrail>()!.Target!.IsInView);

        pilot.Presses("Hint").Sees("Follow the paw prints!", within: 1);
    }

    [Fact]
    public void A_cat_that_needs_china_is_told_to_let_go_of_the_wool()
    {
        var pilot = CatLevelTests.Hinted(4, task: 0).Fetches(Ball);

        pilot.Presses("Hint").Sees("Click, or press Q, to throw", within: 1);
        // The target is missing while the cat holds the wrong thing. The wait makes sure that the
        // trail has found a new one before the pot is fetched.
        pilot.Throws().WaitsUntil(() => World.Find<HintTrail>()!.Target != null, 5).Fetches(Pot).Waits(0.5f);

        // The pot is the right thing for this task, so he is led on with it, and not told to throw
        // it at once as he was with the wool.
        pilot.Presses("Hint").Sees("follow the paw prints!", within: 1);
    }

    [Fact]
    public void A_hint_asked_for_in_a_box_first_says_to_come_out()
    {
        var pilot = Kitten.Plays(1, saved: () => PrefManager.isHintTutorialShown = false);
        Hub.PowerupsInEnv.Active = Hub.teacher.Active = false;
        PrefManager.isHintTutorialShown = false;
        Cat.Position = new(14.3f, 0.02f, 19.5f);

        pilot.SlipsIntoABox().Waits(0.5f).Presses("Hint").Sees("She has calmed down. Come out, and follow the paw prints!", within: 3);

        // Following the prints proves that the second half of the sentence was true. Afterwards
        // the sentence about coming out must be gone.
        FollowsThePrints(pilot.Presses("Come out").Waits(0.6f)).Waits(2.5f);
        Assert.DoesNotContain("She has calmed down. Come out, and follow the paw prints!", pilot.Reads);
    }

    [Fact]
    public void A_hint_does_not_send_the_cat_out_of_its_box_while_she_is_cross()
    {
        // Both waits are needed: just after the scratch, play is still on, so a wait for IsPlayed
        // alone could end before her film has begun.
        var pilot = Kitten.Plays(2).Scratches(Hub.teacher).WaitsUntil(() => Ui.IsFilming).WaitsUntil(() => Ui.IsPlayed);

        pilot.SlipsIntoABox().Waits(0.3f).Presses("Hint").Sees("Stay in here until she calms down.", within: 3);

        // The words of the task would send the cat out to her, which is the opposite of the
        // advice.
        Assert.DoesNotContain("Scratch Dame Vorla", pilot.Reads);
    }

    [Fact]
    public void When_the_prints_have_gone_the_dog_no_longer_speaks_of_them()
    {
        var pilot = CatLevelTests.Hinted(1, task: 1).Fetches(Mug);
        Hub.teacher.Active = true;
        (Cat.Position, Teacher.Position) = (new(2.8f, 0.02f, 16.7f), new(7.5f, 0, 20));
        pilot.Waits(0.2f);
        Teacher.HearsCrash();
        pilot.Presses("Hint").Sees("ollow the paw prints to a box, and hide!", within: 1);

        // She goes back to her usual round, which ends the chase and takes the prints to the box
        // away. The mug in the cat's mouth then decides the new answer.
        Teacher.StartDameVorla();

        pilot.Sees("Click, or press Q, to throw", within: 1.5f);
        Assert.DoesNotContain(pilot.Reads, text => text.Contains("paw prints"));
    }

    [Fact]
    public void A_hint_that_was_free_in_the_box_costs_nothing_when_the_cat_comes_out()
    {
        var pilot = Kitten.Plays(1);
        Hub.teacher.Active = false;
        // No hint is asked for inside the box. Having been there is already enough to make the
        // next one free.
        pilot.SlipsIntoABox().Waits(0.3f).Presses("Come out").Waits(0.6f);
        // He looks at the ceiling, so that a mug in view can't be what makes the hint free.
        pilot.AimsAt(() => Cat.Head.Position + new Vector3(0.1f, 1, 0)).Waits(0.6f).Presses("Hint").Waits(0.3f);
        Assert.DoesNotContain("Watch an ad?", pilot.Reads);
    }

    [Fact]
    public void After_any_hint_every_later_chase_shows_a_box_and_in_it_he_is_told_at_once_to_stay()
    {
        var pilot = Kitten.Plays(2);
        // The hint is marked as given for the first task only. The level then moves on to the
        // second, and the chase must show a box although that task was never hinted.
        ThisLevel.tasks[0].taskOnHint = true;
        pilot.Scratches(Hub.teacher).WaitsUntil(() => Ui.IsFilming).WaitsUntil(() => Ui.IsPlayed);
        ThisLevel.taskNo = 1;
        pilot.WaitsUntil(() => HintTrail.MustRun && World.Find<HintTrail>()!.Target != null, within: 1);
        pilot.Presses("Hint").Waits(0.3f).SlipsIntoABox().Sees("Stay in here until she calms down.", within: 0.9f);
    }

    [Theory]
    [InlineData(1f, 180, "Stay in here. She is still near.")]
    [InlineData(null, 0, "She has calmed down. Come out, and follow the paw prints!")]
    public void A_calm_woman_keeps_the_cat_in_its_box_only_if_she_is_in_the_way_and_asking_there_is_free(
        float? metres,
        float turned,
        string says
    )
    {
        var pilot = CatLevelTests.Hinted(1, task: 1);
        pilot.SlipsIntoABox();
        var exit = Hub.hiding.currentHidingSpot!.spawnPoint;
        Hub.teacher.Active = true;
        Teacher.StopAI();
        // With a number, she stands that far in front of the exit, in the cat's way. With null,
        // she is sent to a far corner of the house.
        Teacher.NavAgent.Warp(metres is { } near ? exit.Position + exit.Forward * near : new(14.5f, 0, 13.6f));
        Teacher.Object.Rotation = exit.Rotation * Turn.Yaw(turned);
        // The task's hint is taken back, so that it would normally have its price. The button
        // without an ad must be there all the same, because the cat is in a box.
        ThisLevel.Current!.taskOnHint = false;
        pilot.Waits(0.2f);
        Assert.True(Ui.buttons.HintWithoutRAd.Active);

        pilot.Presses("Hint").Sees(says, within: 1);

        // Once she has left, the cat is told so without asking again.
        Teacher.NavAgent.Warp(new(14.5f, 0, 13.6f));
        pilot.Sees("She has calmed down. Come out", within: 4);
    }

    [Theory]
    [InlineData(0, 0, "Come out behind her, and scratch!")]
    [InlineData(180, 0, "She has calmed down. Come out!")]
    [InlineData(0, -2, "Come out, and I'll lead you to her!")] // She is beside the box, where the cat can't see her.
    public void A_cat_that_has_to_scratch_her_comes_out_behind_her(float turned, float aside, string says)
    {
        var pilot = Kitten.Plays(2);
        Teacher.StopAI();
        // She is moved away first, so that she doesn't stand near the box while the cat slips in.
        Teacher.NavAgent.Warp(new(14.5f, 0, 23));
        pilot.SlipsIntoABox();
        var exit = Hub.hiding.currentHidingSpot!.spawnPoint;
        // Aside 0 puts her 2 in front of the exit; aside -2 puts her 2 to its left, where the cat
        // can't see her.
        Teacher.NavAgent.Warp(exit.Position + (aside == 0 ? exit.Forward * 2 : exit.Right * aside));
        // Turned 0, she looks the same way as the exit and has her back to the cat, so it can
        // scratch from behind. Turned 180, she faces the box, and the hint only says that she is
        // calm.
        Teacher.Object.Rotation = exit.Rotation * Turn.Yaw(turned);

        pilot.Waits(0.2f).Presses("Hint").Sees(says, within: 1);

        Assert.DoesNotContain("Scratch Dame Vorla", pilot.Reads);
    }

    [Fact]
    public void A_cat_that_has_to_scratch_her_is_told_where_she_is()
    {
        var pilot = Kitten.Plays(2);
        Teacher.StopAI();

        pilot.AimsAt(() => Teacher.face.Position).Presses("Hint").Sees("There she is. Go up to her, and scratch!", within: 1);

        // The cat can't see her any more, and the dog is still talking.
        pilot.AimsAt(() => Cat.Head.Position * 2 - Teacher.face.Position).Sees("Turn round. There she is.", within: 0.7f);

        pilot.Follows(Hub.teacher, () => Vector3.Distance(Cat.Position, Teacher.Position) < 0.9f).AimsAt(() => Teacher.chest.Position);
        // Pressing F at once tests the answer: if she were not really in reach, she would not be
        // pranked within 1.
        pilot.Presses("Hint").Sees("She is right here. Scratch!", within: 1).Presses(Key.F).WaitsUntil(() => Teacher.IsPranked, 1);
    }

    [Fact]
    public void She_has_an_arrow_while_she_walks_about_in_sight_and_there_are_no_prints()
    {
        var pilot = Kitten.Plays(2).Presses("Hint").Waits(0.5f);
        Cat.Position = new(2.8f, 0.02f, 15.6f);
        SheWalks(from: new(4.6f, 0, 18.4f), to: new(1.4f, 0, 18.4f));

        // She needs more than four seconds for 3.2 metres at a speed of 0.75, and the waits here
        // add up to 2.4, so she is looked at while she is still walking.
        for (var i = 0; i < 12; i++)
        {
            pilot.AimsAt(() => Teacher.chest.Position).Waits(0.2f);
            Assert.DoesNotContain(Prints, print => print.Active);
            Assert.True(World.Find<HintTrail>()!.Target is { arrow.Active: true } mark && mark.Object == Hub.teacher);
        }
    }

    [Fact]
    public void While_she_is_out_of_sight_the_prints_stay_where_they_are_and_lead_to_where_she_is_going()
    {
        var pilot = Kitten.Plays(2);
        Vector3 to = new(1.4f, 0, 17);
        Cat.Position = new(12, 0.02f, 23.3f);
        SheWalks(from: new(4.6f, 0, 23.4f), to);
        pilot.Presses("Hint").Sees("ollow the paw prints to her!", within: 1).Waits(0.5f);
        // The places are copied into a list now. They are compared with the prints again for four
        // seconds while she walks, and even a small shift counts as a difference.
        var laid = Places();
        Assert.NotEmpty(laid);

        for (var i = 0; i < 8; i++)
        {
            pilot.Waits(0.5f);
            Assert.Equal(laid, Places());
        }

        static List<Vector3> Places() => [.. Prints.Where(print => print.Active).Select(print => print.Position)];
    }

    static void SheWalks(Vector3 from, Vector3 to)
    {
        // Her own plans are stopped first, or they could replace the destination. The agent then
        // has to be released again, so that she walks on this one errand.
        Teacher.StopAI();
        Teacher.NavAgent.Warp(from);
        Teacher.NavAgent.IsStopped = false;
        Teacher.NavAgent.Speed = 0.75f;
        Teacher.NavAgent.Destination = to;
    }

    /// Every task, with every kind of thing in the mouth, near and far, in a box and in a chase.
    [Theory]
    [InlineData(1, 0, None, Ball, Mug)]
    [InlineData(1, 1, None, Mug)]
    [InlineData(2, 0, None)]
    [InlineData(2, 1, None, Blower)]
    [InlineData(3, 0, None)]
    [InlineData(3, 1, None)]
    [InlineData(4, 0, None, Ball, Pot)]
    [InlineData(4, 1, None, Ball, Vase)]
    [InlineData(5, 0, None)]
    [InlineData(5, 1, None, Ball, Pot)]
    public void Each_press_of_the_hint_key_is_answered_with_words_that_stay(int level, int task, params ItemsEnums[] carried)
    {
        var silent = new List<string>();
        // Each thing gets a fresh level and 26 questions: four directions at each of six places,
        // one in a box and one in a chase. None stands for an empty mouth.
        foreach (var thing in carried)
        {
            var pilot = CatLevelTests.Hinted(level, task);
            if (thing != None)
                pilot.Fetches(thing);
            Vector3[] places =
            [
                new(4.4f, 0.02f, 18.2f),
                new(2.3f, 0.02f, 19),
                new(3.2f, 0.44f, 19.6f),
                new(8.6f, 0.02f, 22),
                new(12, 0.02f, 23.3f),
                new(12, 0.94f, 24.7f),
            ];
            foreach (var place in places)
                for (var yaw = 90; yaw <= 360; yaw += 90)
                {
                    Cat.Position = place;
                    pilot.AimsAt(() => Cat.Head.Position + Vector3.Transform(Vector3.UnitZ, Turn.Yaw(yaw))).Waits(0.5f);
                    Asks($"{thing} at {place:0.0}, {yaw} degrees");
                }
            // She is needed for the box and the chase, but stands far away, so that she can't
            // catch the cat before the questions have been asked.
            Hub.teacher.Active = true;
            Teacher.StopAI();
            Teacher.NavAgent.Warp(new(14.5f, 0, 13.6f));
            pilot.SlipsIntoABox();
            Asks($"{thing} in a box");
            pilot.Presses("Come out").Waits(0.5f);
            Teacher.HearsCrash();
            Asks($"{thing} in a chase");

            void Asks(string where)
            {
                // The old answer is cleared away first, so that what is visible a second later can
                // only come from this press.
                Guide.ChatBubbleParent.Active = false;
                Ui.toast.Hide();
                pilot.Presses("Hint").Waits(1);
                // There are two kinds of failure: neither the guide nor the toast says anything,
                // or the guide speaks of paw prints while none are laid. In a box the second is
                // allowed, because the prints come only when the cat is out.
                if (!Guide.ChatBubbleParent.Active && Ui.toast.Get<FadeGroup>()!.Alpha < 0.5f)
                    silent.Add(where);
                else if (Guide.ChatBubbleParent.Active && Guide.text.Text.Contains("paw prints") && !IsHiding && !Ui.tasks.trail.IsLaid)
                    silent.Add(where + ", no prints");
            }
        }
        Assert.Empty(silent);
    }

    [Fact]
    public void The_balloon_in_front_of_the_cat_is_the_one_that_a_hint_means()
    {
        var pilot = CatLevelTests.Hinted(2, task: 1).Fetches(Blower);
        var orange = World.FindAll<Balloon>().MinBy(each => each.Position.X)!;
        Cat.Position = new(4.4f, 0.02f, 18.2f);
        pilot.AimsAt(() => new(4.4f, 2, 19)).Presses("Hint").Waits(1);
        // The cat goes over to the orange balloon and looks at it. The second question is then
        // about that one, even though the first hint had chosen another.
        Cat.Position = new(2.9f, 0.02f, 18.6f);

        pilot.AimsAt(() => orange.skin.Position).Waits(0.5f).Presses("Hint").Waits(0.5f);

        Assert.Equal(orange, World.Find<HintTrail>()!.Target!.Object.InParents<Balloon>());
    }

    [Fact]
    public void Nobody_is_led_past_a_balloon_that_he_can_burst_at_once()
    {
        var pilot = CatLevelTests.Hinted(2, task: 1).Fetches(Blower);
        var orange = World.FindAll<Balloon>().MinBy(each => each.Position.X)!;
        Cat.Position = new(4.4f, 0.02f, 18.2f);
        pilot.AimsAt(() => new(4.4f, 2, 19)).Presses("Hint").Waits(1);
        // Makes sure that the trail meant another balloon at first; otherwise the change below
        // would prove nothing.
        Assert.NotEqual(orange, Target());

        Cat.Position = orange.Position + new Vector3(0, 0.02f, -1.2f);
        // The key is not pressed again here. Standing in front of a balloon that can be burst has
        // to be enough to change the target.
        pilot.AimsAt(() => orange.skin.Position).WaitsUntil(() => Target() == orange, within: 1);

        static Balloon? Target() => World.Find<HintTrail>()!.Target!.Object.InParents<Balloon>();
    }

    [Theory]
    [InlineData(1.2f, true)]
    [InlineData(1.9f, true)]
    [InlineData(3, false)]
    public void Hot_air_that_is_seen_to_reach_a_balloon_bursts_it_and_from_further_away_he_is_told_to_come_closer(float metres, bool bursts)
    {
        var pilot = CatLevelTests.Hinted(2, task: 1).Fetches(Blower);
        var balloon = World.FindAll<Balloon>().MinBy(each => each.Position.X)!;
        Cat.Position = balloon.Position + new Vector3(0, 0.02f, -metres);

        pilot.AimsAt(() => balloon.skin.Position).Presses(Key.F).Waits(0.6f);

        // A burst balloon is switched off, so Active has to be the opposite of bursts. The words
        // "Come closer!" must appear in just the cases in which it stays whole.
        Assert.Equal(!bursts, balloon.Object.Active);
        Assert.Equal(!bursts, pilot.Reads.Contains("Come closer!"));
        // Both directions have length 1, so a product above 0.9 means that the puff and the cat's
        // look are less than about 26 degrees apart.
        Assert.True(Vector3.Dot(Picker.pickedItem!.gust!.Up, Cat.Head.Forward) > 0.9f, "The puff flies past the balloon");
    }

    [Theory]
    [InlineData(0)]
    [InlineData(0.4f)]
    public void A_box_beside_the_cat_or_behind_it_is_marked_at_the_side_to_which_it_should_turn(float up)
    {
        var pilot = CatLevelTests.Hinted(2, task: 0);
        Hub.teacher.Active = true;
        (Cat.Position, Teacher.Position) = (new(2.8f, 0.02f, 16.7f), new(7.5f, 0, 20));
        pilot.Waits(0.2f);
        Teacher.HearsCrash();
        pilot.Presses("Hint").Waits(1);
        var print = (Prints[HintTrail.Pointer].Position - Cat.Position) with { Y = 0 };

        // Angles below 60 are left out, since the print may then be in view and need no mark.
        foreach (var turned in new[] { 60, 80, 100, 120, 140, 160, -160, -140, -120, -100, -80, -60 })
        {
            // Turned by 60, he looks 60 degrees to the left of the print, so the print is on his
            // right.
            var ahead = Vector3.Normalize(Vector3.Transform(print, Turn.Yaw(-turned)));
            pilot.AimsAt(() => Cat.Head.Position + ahead + Vector3.UnitY * up).Waits(0.1f);

            var (at, _) = WidgetLayer.PlaceOf(Assert.Single(Marks))!.Value;
            // Measured from the side on which the print lies: a positive angle counts from the
            // right edge, a negative one from the left. The mark has to be in the outer fifth of
            // the screen on that side.
            var fromTheEdge = turned > 0 ? Screen.Width - at.X : at.X;
            Assert.True(fromTheEdge < Screen.Width * 0.2f, $"Turned by {turned} degrees, he sees the mark at {at:0}");
        }
    }

    [Theory]
    [InlineData(Blower, 0, "It is right here. Blow!")]
    [InlineData(Blower, 90, "Turn left. It is right here. Look at it, and blow!")]
    [InlineData(None, -90, "Turn right. It is right here. Look at it, and scratch!")]
    public void Nobody_is_told_to_burst_a_balloon_before_he_sees_it(ItemsEnums carried, float turned, string says)
    {
        var pilot = CatLevelTests.Hinted(2, task: 1);
        if (carried != None)
            pilot.Fetches(carried);
        var balloon = World.FindAll<Balloon>().MinBy(each => each.Position.X)!;
        // With one balloon left, the answer can't be about another one that happens to be in view.
        foreach (var other in World.FindAll<Balloon>().Where(each => each != balloon))
            other.Object.Active = false;
        Cat.Position = balloon.Position + new Vector3(0, 0.02f, -0.8f);

        pilot.AimsAt(() => Cat.Head.Position + Vector3.Transform(balloon.skin.Position - Cat.Head.Position, Turn.Yaw(turned)));

        pilot.Waits(0.5f).Presses("Hint").Sees(says, within: 1);
    }

    [Fact]
    public void Up_on_the_table_the_arrow_stays_with_the_thing_that_it_showed_from_the_floor()
    {
        var pilot = CatLevelTests.Hinted(1, task: 1);
        Cat.Position = new(11.13f, 0.02f, 20.57f);
        pilot.Waits(0.6f);
        var trail = World.Find<HintTrail>()!;
        var shown = trail.Target!;
        // Looks for the nearest other thing that the hint marks too, which makes it the likeliest
        // one to draw the arrow away.
        var other = World
            .FindAll<PickableItem>()
            .Where(item => item.Object != shown.Object && item.Get<HintMark>()!.IsShown)
            .MinBy(item => Vector3.Distance(item.Position, shown.Position))!;

        StandsBeside(other.Position);
        pilot.AimsAt(() => other.parentColliders.WorldBounds.Center).Waits(1);

        // The cat could take the other thing now, and yet the arrow has to stay with the first
        // one.
        Assert.Equal(other, Picker.Offered);
        Assert.Same(shown, trail.Target);
    }

    [Theory]
    [InlineData(Plate, 0, "It is right here. Press E!")]
    [InlineData(Mug, 0, "It is right here. Press E!")]
    [InlineData(Glass, 0, "It is right here. Press E!")]
    [InlineData(Plate, 90, "Turn left. It is right here. Press E!")]
    public void Up_on_the_furniture_the_hint_leads_to_the_thing_beside_the_cat(ItemsEnums kind, float turned, string says)
    {
        var pilot = CatLevelTests.Hinted(1, task: 1);
        var thing = ThisLevel
            .Current!.taskRelatedItems!.AllInChildren<PickableItem>()
            .Find(item => item.itemName == kind && item.Position.Y > 0.6f)!;
        // Whatever lies within 3 of the thing is removed, so that the hint has no neighbour to
        // choose instead.
        foreach (
            var other in World.FindAll<PickableItem>().Where(item => item != thing && Vector3.Distance(item.Position, thing.Position) < 3)
        )
            other.Object.Active = false;
        StandsBeside(thing.Position);
        var middle = thing.parentColliders.WorldBounds.Center;

        pilot.AimsAt(() => Cat.Head.Position + Vector3.Transform(middle - Cat.Head.Position, Turn.Yaw(turned))).Waits(0.5f);
        pilot.Presses("Hint").Sees(says, within: 1);

        Assert.Equal(thing.Object, World.Find<HintTrail>()!.Target!.Object);
        // The thing is in reach, so no way has to be shown. A print directly at it, within 0.1, is
        // allowed.
        Assert.DoesNotContain(Prints, print => print.Active && Vector3.Distance(print.Position, thing.Position) > 0.1f);
        pilot.AimsAt(() => middle).Waits(0.1f).Presses(Key.E).WaitsUntil(() => Picker.pickedItem == thing, 1);
    }

    [Fact]
    public void A_cat_on_the_floor_is_told_to_look_up_at_the_mug_on_the_table_and_can_then_take_it()
    {
        var pilot = CatLevelTests.Hinted(1, task: 1);
        Cat.Position = new(10.7f, 0.02f, 21.5f);
        var mug = Kitten.Nearest(Mug);
        // He looks towards the mug but straight ahead, at the height of his own head. Nothing may
        // be on offer yet, or the advice to look up would be pointless.
        pilot.AimsAt(() => mug.Position with { Y = Cat.Head.Position.Y }).Waits(0.5f);
        Assert.Null(Picker.Offered);

        pilot.Presses("Hint").Sees("It is right here. Look up at it, and press E!", within: 1);

        pilot.AimsAt(() => mug.parentColliders.WorldBounds.Center).Waits(0.1f).Presses(Key.E).WaitsUntil(() => Picker.pickedItem == mug, 1);
    }

    [Fact]
    public void Up_on_the_table_the_hint_says_to_scratch_the_balloon_beside_the_cat()
    {
        var pilot = CatLevelTests.Hinted(2, task: 1);
        var balloon = World.FindAll<Balloon>().First(each => each.Position.Y > 0.7f);
        // The cat has nothing in its mouth, so the answer must be about its claws and not about
        // blowing.
        StandsBeside(balloon.Position);

        pilot.AimsAt(() => balloon.skin.Position).Waits(0.5f);
        pilot.Presses("Hint").Sees("It is right here. Scratch!", within: 1);

        Assert.DoesNotContain(Prints, print => print.Active);
        pilot.Presses(Key.F).WaitsUntil(() => !balloon.Object.Active, 1);
    }

    /// <summary>Puts the cat on the same piece of furniture as a thing, where it has room.</summary>
    static void StandsBeside(Vector3 thing)
    {
        // Tries eight directions round the thing, each 45 degrees on from the last, and takes the
        // first one that has room.
        for (var yaw = 0; yaw < 360; yaw += 45)
        {
            var place = thing + Vector3.Transform(Vector3.UnitZ * 0.45f, Turn.Yaw(yaw)) + Vector3.UnitY * 0.1f;
            // The ray starts 0.1 above the thing's height and must hit something within 0.3, so a
            // place beyond the edge of the table is refused. The sphere then rises through the
            // space above, and must hit nothing, so that the cat fits.
            if (
                Physics.Ray(place, -Vector3.UnitY, 0.3f, Layers.Mask("Default")) != null
                && Physics.SphereSweep(place + Vector3.UnitY * 0.2f, 0.15f, Vector3.UnitY, 0.3f, Layers.Mask("Default")) == null
            )
            {
                Cat.Position = place;
                return;
            }
        }
        // Failing here is better than going on with the cat at its old place, where the test would
        // judge the wrong scene.
        throw new InvalidOperationException($"The cat has no room beside {thing:0.0}");
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_hint_is_free_in_a_box_and_while_the_cat_sees_the_answer(bool inBox)
    {
        var pilot = Kitten.Plays(1);
        Hub.PowerupsInEnv.Active = Hub.teacher.Active = false;
        var mug = Kitten.Nearest(Mug);
        if (inBox)
            pilot.SlipsIntoABox();
        else
            pilot.AimsAt(() => mug.Position);

        // Nobody answers "Yes" here. If taskOnHint turns on within 0.5, the hint was given without
        // the question about an ad.
        pilot.Waits(0.6f).Presses("Hint").WaitsUntil(() => ThisLevel.Current!.taskOnHint, 0.5f);
    }

    [Fact]
    public void Her_film_beside_the_box_does_not_turn_a_free_answer_into_an_ad()
    {
        // After the first film the cat hides, and the second film plays while it sits in the box.
        // The hint must still be free afterwards.
        var pilot = Kitten.Plays(1).Fetches(Mug).PeltsHer().WaitsUntil(() => Ui.IsFilming).WaitsUntil(() => Ui.IsPlayed).SlipsIntoABox();
        pilot.WaitsUntil(() => Ui.IsFilming, 20).WaitsUntil(() => Ui.IsPlayed);

        pilot.Presses("Hint").Sees("She has calmed down. Come out", within: 1);

        Assert.DoesNotContain("Watch an ad?", pilot.Reads);
    }

    [Fact]
    public void A_cat_that_walks_up_to_her_stops_where_it_can_see_her()
    {
        var pilot = Kitten.Plays(2);
        Teacher.StopAI();
        pilot.Presses("Hint").Follows(Hub.teacher, () => Vector3.Distance(Cat.Position, Teacher.Position) < 1.2f);

        // Aims a little to one side, because no player walks exactly towards her middle.
        var aside = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, Teacher.Position - Cat.Position)) * 0.1f;
        pilot.StepsTowards(Teacher.Position + aside, 1.5f);

        // Less than 0.7 would put the cat so close that she is out of its view, and more than 0.85
        // would mean that it was stopped too early. F must still reach her from there.
        Assert.InRange(Vector3.Distance(Cat.Position, Teacher.Position), 0.7f, 0.85f);
        Assert.DoesNotContain(Prints, print => print.Active && Vector3.Distance(print.Position, Teacher.Position) < 0.6f);
        pilot.Presses(Key.F).WaitsUntil(() => Teacher.IsPranked, 1);
    }

    [Theory]
    [InlineData(10.8f, 20.3f)]
    [InlineData(10.9f, 20.8f)]
    [InlineData(12.5f, 18.9f)]
    public void A_jump_at_a_plate_lands_in_front_of_it(float x, float z)
    {
        var pilot = CatLevelTests.Hinted(1, task: 1);
        // There are several plates, so the one nearest to a fixed point is taken, and each row
        // tests a jump at the same plate from another side.
        var plate = World
            .FindAll<PickableItem>()
            .Where(item => item.itemName is Plate)
            .MinBy(item => Vector3.Distance(item.Position, new(12.5f, 0.7f, 20.3f)))!;
        Cat.Position = new(x, 0.02f, z);
        pilot.AimsAt(() => plate.Position - Vector3.UnitY * 0.15f).Waits(0.3f);
        Assert.NotNull(Cat.jumpAim.Place);

        // Waits 0.2 before it asks whether the jump is over, since m_Jumping may not be on yet
        // right after the key.
        pilot.Presses(Key.Space).Waits(0.2f).WaitsUntil(() => !Cat.m_Jumping, 3).Waits(0.2f);

        Assert.InRange(Cat.Position.Y, 0.6f, 1);
        // The product is positive when the plate lies in the half in front of the cat. Landing
        // beyond the plate would make it negative.
        Assert.True(
            Vector3.Dot(plate.Position - Cat.Position, Cat.Object.Forward) > 0,
            $"The cat at {Cat.Position:0.00} has its back to the plate"
        );
    }

    [Fact]
    public void At_the_foot_of_a_table_the_hint_says_to_jump_and_the_arrow_stays_where_it_is()
    {
        var pilot = CatLevelTests.Hinted(1, task: 1);
        Cat.Position = new(11.13f, 0.02f, 20.57f);
        // What can be taken from the floor is removed, so the trail is left with a thing that
        // needs a jump.
        foreach (var item in World.FindAll<PickableItem>().Where(Picker.Reaches))
            item.Object.Active = false;
        pilot.Waits(0.6f);
        var trail = World.Find<HintTrail>()!;
        var thing = trail.Target!;
        pilot.AimsAt(() => thing.Position).Waits(5);
        pilot.Presses("Hint").Sees(Jump, within: 0.5f);
        Assert.DoesNotContain("Follow the paw prints!", pilot.Reads);

        // The cat's place and view change a lot during a jump, so the target is checked after each
        // step of it and not only at the end.
        pilot.AfterStep = () => Assert.Same(thing, trail.Target);
        pilot.JumpsAt(thing.Position, () => Cat.m_Jumping).Waits(1);

        Assert.DoesNotContain(Jump, pilot.Reads);
    }

    [Fact]
    public void A_cat_at_a_box_is_not_sent_to_another_one()
    {
        var pilot = CatLevelTests.Hinted(2, task: 1);
        Hub.teacher.Active = true;
        var spot = World.FindAll<HidingSpot>().MinBy(each => Vector3.Distance(each.Position, Cat.Position))!;
        // She stands 2 in front of the nearest box. That could make another box look better, but
        // the cat is already at this one and can hide at once.
        Teacher.Position = spot.spawnPoint.Position + spot.spawnPoint.Forward * 2;
        pilot.Follows(spot.spawnPoint, () => Hub.hiding.hideButton!.IsRunning);
        Teacher.HearsCrash();
        pilot.Presses("Hint").Waits(1);

        var box = World.Find<HintTrail>()!.Target!;

        Assert.InRange(Vector3.Distance(box.Position, spot.Position), 0, 1);
        Assert.DoesNotContain(Prints, print => print.Active);
    }

    [Fact]
    public void A_box_to_hide_in_is_marked_with_the_word_on_its_button_and_not_with_a_landing_place()
    {
        var pilot = CatLevelTests.AsksForABox();
        var box = World.Find<HintTrail>()!.Target!;

        pilot.Follows(box.Object, () => Hub.hiding.hideButton!.IsRunning);
        // Looking at the top of a box could also offer a place to land on. That sign must stay off
        // while the word on the arrow tells him to hide.
        pilot.AfterStep = () => Assert.False(Cat.jumpAim.sign.Active);
        pilot.AimsAt(() => box.Position + Vector3.UnitY * 0.5f).Waits(0.5f);

        Assert.True(box.arrow.Active);
        Assert.Equal("Hide", box.arrow.InChildren<Label>()!.Text);
        Assert.Equal("Hide", Hub.hiding.hideButton!.InChildren<Label>()!.Text);
    }

    [Theory]
    [InlineData(12)] // on the kitchen table
    [InlineData(13)] // on the dining table
    public void From_below_a_table_the_prints_lead_to_where_the_cat_can_jump_up_and_only_there_is_it_told_to(float x)
    {
        var pilot = CatLevelTests.Hinted(2, task: 1);
        var balloon = World.FindAll<Balloon>().Single(each => each.Position.Y > 0.7f && MathF.Abs(each.Position.X - x) < 0.1f);
        foreach (var other in World.FindAll<Balloon>().Where(each => each != balloon))
            other.Object.Active = false;
        // The cat starts on the floor straight below the balloon, with the table top in its way,
        // so it can't simply jump up.
        Cat.Position = balloon.Position with { Y = 0.02f };

        // Holds during the whole walk: the words about jumping may be on the screen only while
        // jumpAim has a place to land.
        pilot.AfterStep = () => Assert.False(pilot.Reads.Contains(Jump) && Cat.jumpAim.Place == null, $"Is told to jump at {Cat.Position}");
        pilot.Waits(1);
        // Walks to the furthest visible print up to Pointer that is more than 0.15 away along the
        // floor. Once the cat is at the last one, none is left, and the null ends the walk.
        pilot.FollowsTrail(() => Prints.Take(HintTrail.Pointer + 1).LastOrDefault(print => print.Active && Away(print) > 0.15f)?.Position);
        pilot.AimsAt(() => balloon.Position).Sees(Jump, within: 1);
        // The rule ends with the jump itself: in the air there may be no landing place while the
        // old text is still to be read.
        pilot.AfterStep = null;
        pilot.JumpsAt(balloon.Position, () => Cat.m_Jumping);

        Assert.InRange(Cat.Position.Y, 0.4f, 1);

        static float Away(SceneObject print) => ((print.Position - Cat.Position) with { Y = 0 }).Length();
    }

    /// <summary>
    /// Leaves out the verb, so that it fits whether the sentence begins with it or has some advice
    /// to turn in front. Sees accepts a part of a text.
    /// </summary>
    const string ToTheBox = "the paw prints to a box, and hide!";

    /// <summary>
    /// The full sentence is needed, because Reads.Contains compares whole texts.
    /// </summary>
    const string Jump = "It is up there. Face it, and jump.";

    [Theory]
    [InlineData(Mug, 11.13f, 20.57f)] // on the kitchen table
    [InlineData(Glass, 13.68f, 24.38f)] // on the counter
    public void The_cat_is_told_to_jump_only_where_it_lands_in_front_of_the_thing(ItemsEnums kind, float x, float z)
    {
        var pilot = CatLevelTests.Hinted(1, task: 1);
        Cat.Position = new(x, 0.02f, z);
        var thing = Kitten.Nearest(kind);
        foreach (var other in World.FindAll<PickableItem>().Where(item => item != thing))
            other.Object.Active = false;

        // He looks at the edge of the furniture, below the thing.
        pilot.AimsAt(() => thing.Position - Vector3.UnitY * 0.15f).Waits(0.6f);

        // If he isn't told to jump from here, no promise was made, and there is nothing to test.
        if (!pilot.Reads.Contains(Jump))
            return;
        pilot.Presses(Key.Space).WaitsUntil(() => !Cat.m_Jumping, 3).Waits(0.2f);
        Assert.True(Vector3.Dot(thing.Position - Cat.Position, Cat.Object.Forward) > 0, "The cat has its back to the thing");
    }

    [Theory]
    [InlineData(1, 0)]
    [InlineData(1, 1)]
    [InlineData(4, 0)]
    [InlineData(4, 1)]
    [InlineData(5, 1)]
    public void From_every_side_the_prints_lead_to_where_a_thing_on_the_furniture_can_be_seen_or_taken(int level, int task)
    {
        var pilot = CatLevelTests.Hinted(level, task);
        var things = ThisLevel.Current!.taskRelatedItems!.AllInChildren<PickableItem>().ToList();
        var missed = new List<string>();
        foreach (var thing in things.FindAll(thing => thing.Position.Y > 0.4f))
        {
            // Only the thing under test is left, so the trail can't escape to an easier one.
            things.ForEach(other => other.Object.Active = other == thing);
            for (var side = 0; side < 360; side += 90)
            {
                var away = Vector3.Transform(Vector3.UnitZ * 1.8f, Turn.Yaw(side));
                // A side is passed over if it has no walkable ground within 0.5, or if the ground
                // found is in another room than the thing, as happens behind a wall.
                if (
                    Navigation.Nearest(thing.Position with { Y = 0 } + away, 0.5f) is not { } start
                    || Room.At(start + Vector3.UnitY) != Room.At(thing.Position)
                )
                    continue;
                Cat.Position = start + Vector3.UnitY * 0.02f;
                FollowsThePrints(pilot.Waits(0.6f)).AimsAt(() => thing.parentColliders.WorldBounds.Center).Waits(0.6f);
                if (pilot.Reads.Contains(Jump))
                    pilot.JumpsAt(thing.Position, () => Cat.m_Jumping).AimsAt(() => thing.parentColliders.WorldBounds.Center).Waits(0.2f);
                // It is enough that the cat can take the thing or see it. Misses are collected, so
                // that one run names each bad side with its start and end.
                if (Picker.Offered != thing && !thing.Get<HintMark>()!.IsInView)
                    missed.Add($"{thing.Name} at {thing.Position:0.0}, from {start:0.0} to {Cat.Position:0.0}");
            }
        }
        Assert.Empty(missed);
    }

    [Theory]
    [InlineData(7.9f, 20.4f)]
    [InlineData(8.8f, 20.8f)]
    public void The_prints_lead_round_her_while_she_is_calm(float x, float z)
    {
        var pilot = CatLevelTests.Hinted(1, task: 1);
        Hub.teacher.Active = true;
        Teacher.StopAI();
        Teacher.NavAgent.Warp(new(x, 0, z));
        // Only things beyond X 11 remain, while the cat starts at 4.5. She stands between them, so
        // the trail has to get past her.
        foreach (var item in World.FindAll<PickableItem>())
            item.Object.Active = item.Position.X > 11;
        Cat.Position = new(4.5f, 0.02f, 18.5f);

        pilot.Waits(0.6f);

        // Without prints the next check would pass for nothing, so the trail has to be there
        // first.
        Assert.True(World.Find<HintTrail>()!.IsLaid);
        Assert.DoesNotContain(Prints, print => print.Active && Vector3.Distance(print.Position, Teacher.Position) < 0.5f);
    }

    [Fact]
    public void The_prints_stay_on_their_side_of_her_when_she_walks_on()
    {
        var pilot = CatLevelTests.Hinted(1, task: 1);
        foreach (var item in World.FindAll<PickableItem>())
            item.Object.Active = item.Position.X > 11;
        Hub.teacher.Active = true;
        Teacher.StopAI();
        Teacher.NavAgent.Warp(new(2.2f, 0, 18.5f));
        Cat.Position = World.FindAll<HidingSpot>().MinBy(spot => spot.Position.X)!.spawnPoint.Position;
        pilot.Waits(0.6f);
        // Takes a copy before she moves. The prints that are not shown are compared too, so the
        // trail must not have been laid anew at all.
        var laid = Prints.Select(print => print.Position).ToList();
        Assert.True(World.Find<HintTrail>()!.IsLaid);

        Teacher.NavAgent.Warp(new(1, 0, 14));
        pilot.Waits(0.6f);

        Assert.Equal(laid, Prints.Select(print => print.Position));
    }

    [Fact]
    public void The_prints_lead_to_the_same_thing_when_he_asks_again_on_the_way()
    {
        var pilot = CatLevelTests.Hinted(1, task: 1);
        foreach (var item in World.FindAll<PickableItem>())
            item.Object.Active = item.Position.X > 11;
        Cat.Position = new(4.5f, 0.02f, 18.5f);
        pilot.Waits(0.6f);
        var trail = World.Find<HintTrail>()!;
        var meant = trail.Target;
        Assert.NotNull(meant);

        // A cup that is out of view but nearer, such as one behind the sofa, must not lead him back.
        var cup = World.FindAll<PickableItem>().First(item => item.Get<HintMark>() is { IsShown: true } mark && mark != meant);
        cup.Position = new(3, 0.02f, 16);
        // He looks at the point opposite the cup, so that it is behind him and out of view when he
        // asks again.
        pilot.AimsAt(() => Cat.Head.Position * 2 - cup.Position).Waits(0.5f).Presses("Hint").Waits(0.5f);

        Assert.Same(meant, trail.Target);
    }

    [Fact]
    public void The_hint_fades_while_it_covers_the_arrow_that_it_is_about()
    {
        var pilot = CatLevelTests.Hinted(1, task: 1);
        var arrow = World.Find<HintTrail>()!.Target!.arrow;
        var fade = Guide.ChatBubbleParent.Get<FadeGroup>()!;
        pilot.AimsAt(() => arrow.Position).Presses("Hint").Waits(1);
        Assert.Equal(1, fade.Alpha);
        var least = 1f;
        // Keeps the lowest value of all steps, because the strip is clear again as soon as it no
        // longer covers the arrow.
        pilot.AfterStep = () => least = MathF.Min(least, fade.Alpha);

        // He looks further and further down, until the arrow is behind the strip.
        for (var down = 0.1f; down < 1; down += 0.1f)
            pilot.AimsAt(() => arrow.Position - Vector3.UnitY * down * Vector3.Distance(arrow.Position, Cat.Head.Position)).Waits(0.3f);

        Assert.InRange(least, 0.5f, 0.6f);
    }

    [Fact]
    public void The_prints_lead_round_the_teddy_bear()
    {
        var pilot = CatLevelTests.Hinted(1, task: 1);
        var bear = World.FindAll<Model>().Single(model => model.Name == "Bear" && model.Object.Parent!.Name == "Living").Position;
        // Keeps only the things in one part of the living room, which forces the trail past the
        // bear.
        foreach (var item in World.FindAll<PickableItem>())
            item.Object.Active = item.Position is { X: < 5, Z: > 16 and < 20.5f };
        Cat.Position = new(4.32f, 0.02f, 22.9f);

        pilot.Waits(0.6f);

        Assert.True(World.Find<HintTrail>()!.IsLaid);
        Assert.DoesNotContain(Prints, print => print.Active && Vector3.Distance(print.Position, bear) < 0.3f);
    }

    [Fact]
    public void She_gets_ready_with_her_bat_and_sets_off_as_soon_as_the_cat_is_in_its_box()
    {
        var pilot = Kitten.Plays(2).Scratches(Hub.teacher).WaitsUntil(() => Ui.IsFilming).WaitsUntil(() => Ui.IsPlayed);
        pilot.Presses("Hint").Waits(2);
        // She has her bat but doesn't run yet, while the cat is still looking for a box close by.
        // Once it hides, she must set off within 0.5.
        Assert.True(Teacher.baseBallBat.Active);
        Assert.NotEqual(TeacherState.ChasePropSound, Teacher.TeacherState);

        Cat.Position = World.FindAll<HidingSpot>().MinBy(spot => Vector3.Distance(spot.Position, Cat.Position))!.spawnPoint.Position;
        pilot.SlipsIntoABox().WaitsUntil(() => Teacher.TeacherState == TeacherState.ChasePropSound, 0.5f);
    }

    [Fact]
    public void She_does_not_wait_for_a_cat_that_is_far_away()
    {
        var pilot = Kitten.Plays(1).Fetches(Mug).PeltsHer().WaitsUntil(() => Ui.IsFilming).WaitsUntil(() => Ui.IsPlayed);
        Assert.NotEqual(TeacherState.ChasePropSound, Teacher.TeacherState);

        // Compare the test before: here it is the distance, and not a box, that ends her waiting.
        Cat.Position = new(14.5f, 0.02f, 23);

        pilot.WaitsUntil(() => Teacher.TeacherState == TeacherState.ChasePropSound, 0.5f);
    }

    [Fact]
    public void An_answer_that_appears_after_a_film_is_true_by_then()
    {
        // The first run measures how long she searches before the film comes. The second asks half
        // a second before that moment, so the answer has to wait for the film: with 8 seconds
        // measured, he asks at 7.5.
        var hidFor = Hides().Time;
        var (pilot, _) = Hides(asksAfter: hidFor - 0.5f);

        pilot.WaitsUntil(() => Ui.IsPlayed).Sees("She has calmed down. Come out", within: 2);

        static (Pilot Pilot, float Time) Hides(float? asksAfter = null)
        {
            var pilot = Kitten.Plays(2).Scratches(Hub.teacher).WaitsUntil(() => Ui.IsFilming).WaitsUntil(() => Ui.IsPlayed).SlipsIntoABox();
            var hidAt = Time.Now;
            if (asksAfter is { } seconds)
                pilot.Waits(seconds).Presses("Hint");
            pilot.WaitsUntil(() => Ui.IsFilming);
            return (pilot, Time.Now - hidAt);
        }
    }

    [Fact]
    public void A_hint_asked_for_in_a_box_while_a_film_plays_is_given_after_it()
    {
        var pilot = Kitten.Plays(1).Fetches(Mug).PeltsHer().WaitsUntil(() => Ui.IsFilming).WaitsUntil(() => Ui.IsPlayed).SlipsIntoABox();

        // The key is pressed while the film runs. The guide must still be speaking 0.6 after play
        // has come back, so the question has to be kept until then.
        pilot.WaitsUntil(() => Ui.IsFilming, 20).Presses(Key.H).WaitsUntil(() => Ui.IsPlayed).Waits(0.6f);

        Assert.True(Guide.ChatBubbleParent.Active, "His question is lost");
    }

    [Fact]
    public void An_answer_can_be_read_for_two_seconds_even_if_the_cat_has_done_what_it_says()
    {
        const string Turns = "Turn round. It is right here. Look at it, and press E!";
        var pilot = Kitten.Plays(1, saved: () => PrefManager.isHintTutorialShown = false);
        Hub.PowerupsInEnv.Active = Hub.teacher.Active = false;
        PrefManager.isHintTutorialShown = false;
        var mug = Kitten.Nearest(Mug).Position;
        pilot.AimsAt(() => Cat.Head.Position - (mug - Cat.Position) with { Y = 0 }).Presses("Hint").Sees(Turns, within: 1);

        // He does at once what he was told. 1.2 later the bubble must still have its full size,
        // and after 2 more the words have to be gone.
        pilot.AimsAt(() => mug).Waits(1.2f);
        Assert.Equal(1, Guide.ChatBubbleParent.LocalScale.X, 0.1f);

        pilot.Waits(2);
        Assert.DoesNotContain(Turns, pilot.Reads);
    }

    [Fact]
    public void In_a_chase_the_answer_and_the_mark_of_the_box_swell_when_the_player_asks_again()
    {
        var pilot = Kitten.Plays(1);
        Cat.Position = new(14.8f, 0.02f, 23);
        Teacher.HearsCrash();
        pilot.Presses("Hint").Sees(ToTheBox, within: 0.3f).Waits(1);
        var box = World.Find<HintTrail>()!.Target!;
        float text = 0,
            mark = 0;
        // Keeps the largest size of both, since the swelling is over before the wait ends and the
        // final size would not show it.
        pilot.AfterStep = () =>
            (text, mark) = (MathF.Max(text, Guide.ChatBubbleParent.LocalScale.X), MathF.Max(mark, box.arrow.LocalScale.X));

        pilot.Presses("Hint").Waits(0.6f);

        Assert.True(text > 1.2f && mark > 1.3f, $"The text grew to {text}, the mark to {mark}");
    }

    [Fact]
    public void Only_one_thing_has_an_arrow_and_in_a_chase_it_is_a_box()
    {
        var pilot = CatLevelTests.Hinted(1, task: 1);
        var boxes = World.Find<HintTrail>()!.boxes;
        // Looks round in steps of 30 degrees. No arrow is allowed, but two at once are not.
        for (var i = 0; i < 12; i++)
            Assert.InRange(Arrows(pilot.AimsAt(Ahead(i * 30))).Count(), 0, 1);

        Hub.teacher.Active = true;
        Teacher.Position = new(3, 0, 17);
        pilot.Waits(0.5f);
        Teacher.HearsCrash();
        var seen = 0;
        pilot.Waits(0.6f);
        // Stops when the chase is over, because other things than boxes may have an arrow again.
        // The count makes sure that at least one was seen before that.
        for (var i = 0; i < 12 && HintTrail.MustRun; i++)
            foreach (var mark in Arrows(pilot.AimsAt(Ahead(i * 30))))
            {
                Assert.Contains(mark, boxes);
                seen++;
            }
        Assert.NotEqual(0, seen);
        Assert.DoesNotContain(World.FindAll<PickableItem>(), item => item.IsHinted);

        static Func<Vector3> Ahead(float yaw) => () => Cat.Head.Position + Vector3.Transform(Vector3.UnitZ, Turn.Yaw(yaw));
        // The pilot isn't used inside. Taking it as an argument makes the aiming happen before the
        // arrows are looked for.
        static IEnumerable<HintMark> Arrows(Pilot pilot) => World.FindAll<HintMark>().Where(mark => mark.arrow.Active);
    }

    [Fact]
    public void Each_press_of_the_hint_key_is_answered_at_once_while_she_rages()
    {
        var pilot = Kitten.Plays(1);
        var bubble = Guide.ChatBubbleParent;
        Cat.Position = new(14.8f, 0.02f, 23);
        Teacher.HearsCrash();
        pilot.Presses("Hint").Waits(0.3f).Presses("Hint").Waits(0.4f);
        Assert.InRange(bubble.LocalScale.X, 0.95f, 1.15f);

        // Now he presses the key while the guide's speech bubble is already disappearing.
        pilot.Waits(1).WaitsUntil(() => bubble.LocalScale.X < 0.97f, 8);
        Assert.True(HintTrail.MustRun);
        pilot.Presses("Hint").Waits(0.4f);
        Assert.InRange(bubble.LocalScale.X, 0.95f, 1.15f);
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(1, 0)]
    [InlineData(1, 2)]
    [InlineData(2, 1)]
    public void The_washing_that_the_cat_looks_at_comes_down(int wanted, int beside)
    {
        var pilot = SeeksBooks();
        var washing = World.FindAll<Clothes>().OrderBy(each => each.Position.Z).ToList();
        Vector3 at = washing[wanted].Position,
            other = washing[beside].Position;
        // The cat walks away from the washing that it should pull down, towards some other washing.
        // What it looks at must count, not what it reached last.
        Cat.Position = new(at.X - 0.6f, 0.02f, at.Z);
        pilot.Waits(0.3f);
        Cat.Position = new(at.X - 0.6f, 0.02f, (at.Z + other.Z) / 2);

        pilot.AimsAt(() => at with { Y = 0.5f }).Waits(0.2f).Presses("Pull it down").Waits(0.2f);

        // Exactly the piece he looked at has to be down. A second one, or the neighbour instead,
        // fails as well.
        Assert.Equal([washing[wanted]], washing.Where(each => !each.Object.Active));
    }

    [Theory]
    [InlineData(0, 0, true)]
    [InlineData(0, 90, true)]
    [InlineData(0.5f, 0, false)] // between two pieces of washing, turned to the wrong one
    [InlineData(0.9f, 0, false)] // at the wrong one
    [InlineData(0.9f, 90, false)]
    [InlineData(0.9f, -90, false)]
    public void The_hint_says_to_press_E_only_where_that_brings_down_the_washing_with_the_book(float beside, float turned, bool isThere)
    {
        var pilot = SeeksBooks(inWashing: true);
        var book = World.FindAll<PickableItem>().Single(item => item.itemName == Book && item.Object.ActiveInScene).Position;
        // Sorted by the distance from the book along the floor, so the first piece is the one that
        // hides it and the second is the wrong one beside it.
        var washing = World.FindAll<Clothes>().OrderBy(each => Away(each.Position)).ToList();
        var aside = Vector3.Normalize((washing[1].Position - washing[0].Position) with { Y = 0 });
        // The cat stands half a metre in front of the washing and is moved by beside towards the
        // second piece: 0 is at the right one, 0.9 close to the wrong one.
        Cat.Position = (washing[0].Position + aside * beside - Vector3.UnitX * 0.5f) with { Y = 0.02f };
        pilot.AimsAt(() => Cat.Head.Position + Vector3.Transform(beside == 0 ? Vector3.UnitX : aside + Vector3.UnitX, Turn.Yaw(turned)));

        pilot.Waits(0.5f).Presses("Hint").Waits(0.5f);

        // The P is left out, so that both "Press E!" and "press E!" after some advice to look or
        // turn are found.
        var isTold = pilot.Reads.Any(text => text.EndsWith("ress E!"));
        pilot.Presses(Key.E).Waits(0.2f);
        // A promise has to be kept: if he was told to press E, the piece with the book must be
        // down. If he wasn't, the key may do anything.
        Assert.True(!isTold || !washing[0].Object.Active, "The key did nothing, or brought down the wrong washing");
        Assert.Equal(isThere, isTold);

        float Away(Vector3 place) => ((place - book) with { Y = 0 }).Length();
    }

    [Theory]
    [InlineData(11.7f, 0.02f, 23.6f, "Jump onto the counter!", 11.2f, 0.9f, 24.8f)]
    [InlineData(11.2f, 0.9f, 24.7f, "Jump onto the shelf!", 10.25f, 1.7f, 23.6f)]
    [InlineData(12.1f, 0.02f, 22.85f, "Jump onto the counter!", 11.2f, 0.9f, 24.8f)]
    [InlineData(11.8f, 0.9f, 24.6f, "Jump onto the shelf!", 10.25f, 1.7f, 23.6f)]
    [InlineData(10.27f, 1.72f, 23.8f, "Jump onto the fridge!", 10.4f, 1.8f, 22.3f)]
    [InlineData(10.27f, 1.72f, 23.2f, "Jump onto the fridge!", 10.4f, 1.8f, 22.3f)]
    public void On_the_way_up_the_fridge_the_hint_names_the_next_jump(
        float x,
        float y,
        float z,
        string says,
        float toX,
        float toY,
        float toZ
    )
    {
        var pilot = CatLevelTests.Hinted(3, task: 0);
        Cat.Position = new(x, y, z);
        foreach (var yaw in new[] { 0, 120, 240 })
        {
            pilot.AimsAt(() => Cat.Head.Position + Vector3.Transform(Vector3.UnitZ, Turn.Yaw(yaw))).Waits(0.5f);
            pilot.Presses("Hint").Sees(says, within: 1);
            var turn = Turn.PitchYaw(Cat.Object.ToLocalPoint(new(toX, toY, toZ))).Yaw;
            // Sees is content with a part of the text, but Reads.Contains wants the whole. If the
            // goal is 35 degrees or more to the side, the bare sentence is not enough, and some
            // advice to turn has to stand in front of it.
            Assert.True(MathF.Abs(turn) < 35 || !pilot.Reads.Contains(says), $"He isn't told to turn by {turn:0} degrees");
        }

        pilot.JumpsAt(new(toX, toY, toZ), () => Cat.m_Jumping);

        // Landing within 0.1 of the given height shows that the cat is on the piece that was
        // named, and not on a lower one.
        Assert.InRange(Cat.Position.Y, toY - 0.1f, toY + 0.1f);
    }

    [Fact]
    public void Far_along_the_counter_the_prints_lead_along_it()
    {
        var pilot = CatLevelTests.Hinted(3, task: 0);
        Cat.Position = new(13.7f, 0.9f, 24.5f);
        pilot.Waits(0.5f).Presses("Hint").Sees("ollow the paw prints!", within: 1);
        // At this height the prints are on the counter. Prints on the floor would make the cat
        // climb down and begin again.
        Assert.All(Prints.Where(print => print.Active), print => Assert.InRange(print.Position.Y, 0.85f, 0.95f));

        // The walk ends as soon as a text names the next jump, so the hint is asked for just where
        // the way along the counter is over.
        FollowsThePrints(pilot, () => pilot.Reads.Any(text => text.Contains("Jump onto"))).Presses("Hint").Sees("Jump onto the shelf!", 1);

        Assert.InRange(Cat.Position.Y, 0.85f, 0.95f);
    }

    /// <summary>The paws at the edge of the screen that show where the prints are.</summary>
    static IEnumerable<SceneObject> Marks =>
        World.FindAll<Image>().Where(image => image.Picture == Content.CatMode.CatPictures.Tracks).Select(image => image.Object);

    /// <summary>
    /// The height is 0, since the tests measure how close the cat on the floor has come.
    /// </summary>
    static readonly Vector3 Strongbox = new(3.05f, 0, 14.6f);

    /// <summary>
    /// Prints that are not shown are in this array too, so callers have to look at Active.
    /// </summary>
    static SceneObject[] Prints => World.Find<HintTrail>()!.prints;

    /// <summary>Begins at the task of finding her books, and asks for its hint. Only the books in the given rooms are left.</summary>
    static Pilot SeeksBooks(bool inStudy = false, bool inAttic = false, bool inWashing = false)
    {
        var pilot = CatLevelTests.Hinted(3, task: 1);
        foreach (var book in World.FindAll<PickableItem>().Where(item => item.itemName == Book))
            book.Object.Active =
                book.Position.Y < -1 ? inAttic
                : book.Position.X < 4 ? inStudy
                : inWashing;
        // If there is nothing to find in the attic, its mark has to go too, or the trail could
        // still lead to the ladder.
        if (!inAttic)
            World.Find<AtticDoorOpener>()!.mark.Hide();
        return pilot.Waits(0.5f);
    }

    /// <summary>
    /// Walks to the second print if it is visible, otherwise to the first. As the trail shortens,
    /// the goal moves on, and it becomes null when no print is left or until says so. The pause at
    /// the end is left out with until, so that callers can act in that very moment.
    /// </summary>
    static Pilot FollowsThePrints(Pilot pilot, Func<bool>? until = null) =>
        pilot
            .FollowsTrail(() => until?.Invoke() == true ? null : Prints.Take(2).LastOrDefault(print => print.Active)?.Position)
            .Waits(until == null ? 0.3f : 0);
}
