/*
 * Asks for hints in running lessons and checks what is highlighted, said, sold and charged for
 * while the player follows them. A test first enrols, then presses Key.D1 plus the row of a task,
 * and either answers the question about an ad or gets the hint for nothing. Meant and Sold read
 * the state of the two managers at that moment, and are null while nothing is highlighted or
 * offered. The pilot's AfterStep holds until it is replaced or cleared; it serves to check a rule
 * at each step or to keep somebody in place. Later tests throw things and compare the colour of
 * the aiming dots with what the throw did.
 */
using badStundent;
using static badStundent.InSchool;
using static Tests.Pupil;

namespace Tests;

/// What happens to a player who asks for help at school, and does what it says.
public class SchoolHintTests : Playing
{
    /// <summary>
    /// Null also while the arrow is over a person or a device, so null doesn't mean that there is
    /// no arrow. For those cases the tests read Victim or ShownArrow.
    /// </summary>
    static PickableItemNew? Meant => badStundent.HintManager.instance!.currentHighlightedObject;

    /// <summary>
    /// Works only for a hint that still costs an ad, since otherwise there is no "Yes" to press. It
    /// returns once the message is seen, so callers can read Meant straight away.
    /// </summary>
    static Pilot Pays(Pilot pilot, Key hint) => pilot.Presses(hint).Presses("Yes").Sees("Follow the arrow");

    static void Stands(Pilot pilot, Vector3 at, SceneObject seen)
    {
        // Height is taken out of both the place and the direction, so he stands on the floor and
        // turns without tilting. Aims then raises or lowers the view to the thing, and the short
        // wait lets the offer follow his aim.
        Hub.player.MoveTo(at with { Y = 0 }, Turn.Towards((seen.Position - at) with { Y = 0 }));
        pilot.Aims(seen, upAndDown: true);
        pilot.Waits(0.3f);
    }

    [Theory]
    [InlineData(0.7f)]
    [InlineData(1.2f)]
    public void He_takes_what_the_arrow_means_and_not_what_lies_in_front_of_it(float fromTheGlue)
    {
        var pilot = Pays(Attends(2), Key.D1);
        var (soap, glue) = (Nearest(item => item.says == "Soap"), Nearest(item => item.says == "Glue"));
        // Points from the soap to the glue, so going on from the glue in this direction puts the
        // glue between him and the soap. He aims at the glue, the nearer of the two, and must
        // still get the soap.
        var behind = Vector3.Normalize(glue.Position - soap.Position);
        Stands(pilot, glue.Position + behind * fromTheGlue, glue.Thing);
        pilot.Presses(Key.E).WaitsUntil(() => Thrower.IsHolding, within: 1);
        Assert.Equal("Soap", Thrower.pickableItemNew!.says);
    }

    [Fact]
    public void While_an_arrow_leads_him_no_finger_points_at_the_scratch_button()
    {
        var pilot = Attends(1);
        var classmate = World.FindAll<AiLocomotionKid>().MinBy(kid => Vector3.Distance(kid.Position, Hub.player.Position))!;
        // Puts him 0.8 in front of the classmate again after each step, so a walking classmate
        // can't get out of reach. The tutorial therefore keeps its reason to show, and only the
        // arrow can be what hides it at the end.
        pilot.AfterStep = () => Hub.player.Position = classmate.Position + classmate.Object.Forward * 0.8f;
        pilot.Aims(classmate.Object, upAndDown: false);
        pilot.WaitsUntil(() => Ui.lessons.SlapTutorial!.Active, within: 4);
        Pays(pilot, Key.D1).Waits(1.5f);
        Assert.NotNull(Meant);
        Assert.False(Ui.lessons.SlapTutorial!.Active);
    }

    [Fact]
    public void While_a_victim_is_coming_no_arrow_sends_him_away()
    {
        var pilot = PaysForSoapWithGlueInHisHand();
        pilot.Works(World.FindAll<Offering>().Single(each => each.says == "Rocking horse")).Sees("Done! Now stand back and watch.");
        // Set only after the glue is on the horse, because until then an arrow is right. It is
        // cleared before the film is seen out, since the arrow to the soap has to come back after
        // the tasks page.
        pilot.AfterStep = () =>
        {
            Assert.Null(Meant);
            Assert.DoesNotContain("Follow the arrow!", pilot.Reads);
        };
        pilot.Waits(0.7f).Presses(Key.D1).Sees("Done! Now stand back and watch.", within: 0.5f).WaitsUntil(() => IsFilming, within: 30);
        pilot.AfterStep = null;
        pilot.SeesTheFilmOut().WaitsUntil(() => Ui.tasks.mainTaskPanel!.Active, within: 4).GoesOn();
        pilot.WaitsUntil(() => Meant?.says == "Soap", within: 4);
    }

    [Fact]
    public void Anyone_who_has_paid_for_a_hint_is_led_on_with_whatever_a_task_needs()
    {
        var pilot = PaysForSoapWithGlueInHisHand();
        badStundent.HintManager.instance!.DisableHintOnTakeAgain();
        var horse = World.FindAll<Offering>().Single(each => each.says == "Rocking horse");
        // His position minus the horse's is the direction away from the horse. With the horse
        // behind the camera, the arrow for it has to move to the edge of the screen, where the
        // check looks for it.
        Hub.playerCam.Rotation = Turn.Towards(Hub.player.Position - horse.Position);
        pilot.Waits(0.2f);
        Assert.True(IsAtTheEdge(Content.Screens.HudStickers.Arrow));
    }

    [Fact, Film("school-hint-first-use")]
    public void With_what_another_task_needs_in_his_hand_only_one_arrow_leads_him()
    {
        var pilot = PaysForSoapWithGlueInHisHand().Waits(0.2f).BeginsFilm().Shows();
        Assert.Contains(pilot.Reads, text => text.Contains("The arrow shows where it goes.", StringComparison.Ordinal));
        Assert.Null(Meant);
        // An arrow for the soap he has paid for would be a second active marker. It has to wait
        // until Q has rid him of the glue, and only then does Meant become the soap.
        Assert.Single(World.FindAll<OffscreenMarker>(), marker => marker.IsIconAnArrow && marker.Object.ActiveInScene);
        pilot.Presses(Key.Q).WaitsUntil(() => Meant?.says == "Soap", within: 4);
    }

    /// He knows nothing about the school, and walks straight to wherever the arrow is.
    [Theory, Film("school-hint-through-doors-{0}")]
    [InlineData("Soap")]
    [InlineData("Key")]
    [InlineData("Rocking horse")]
    [InlineData("Dame Vorla")]
    public void An_arrow_leads_him_through_the_doors(string target)
    {
        var pilot = Attends(
            target == "Dame Vorla" ? 3
            : target == "Key" ? 6
            : 2
        );
        Vector3 classroom = new(-4, 0, 4),
            cafeteria = new(4.2f, 0, -5);
        // The key is in the cupboard behind the library's wall, right beside the door.
        var isToFetch = target is "Soap" or "Key";
        // For the key he stays where the lesson starts. For the others he is put into a room from
        // which doors lie between him and the target: the cafeteria for the horse, the classroom
        // for the soap and for her.
        if (target != "Key")
            Hub.player.MoveTo(target == "Rocking horse" ? cafeteria : classroom, Turn.Yaw(90));
        if (!isToFetch)
            Hands(target == "Dame Vorla" ? "Book" : "Glue");
        if (target == "Dame Vorla")
        {
            InSchool.Teacher.NavAgent.Warp(cafeteria);
            // Held so that the goal stays put. If she walked up to him, the loop below would end
            // without his having passed a door.
            InSchool.Teacher.NavAgent.IsHeld = true;
        }
        if (isToFetch)
            Pays(pilot, target == "Key" ? Key.D2 : Key.D1);
        else
            pilot.Presses(target == "Dame Vorla" ? Key.D1 : Key.D2).Waits(0.2f);
        // Only a thing to fetch is highlighted, so Meant can serve as the goal just in that case.
        // Otherwise he already holds the thing, and the goal is the teacher or the device that it
        // is for.
        var goal =
            isToFetch ? Meant!.Object
            : target == "Dame Vorla" ? Hub.teacher
            : World.FindAll<Offering>().Single(each => each.says == target).Object;
        pilot.BeginsFilm();
        // He walks to the arrow and not to the goal, because on the way the arrow may stand at a
        // door, and it is read again in each round as it moves on. 120 steps of 0.25 seconds allow
        // him 30 seconds; then the test fails with both positions instead of going round for ever.
        for (var steps = 0; Flat(goal.Position) > 2; steps++)
        {
            var arrow = badStundent.HintManager.instance!.ShownArrow!.Position;
            Assert.True(steps < 120, $"He is stuck at {Hub.player.Position:0.0}, and the arrow is at {arrow:0.0}");
            pilot.StepsTowards(arrow, seconds: 0.25f);
            if (steps % 5 == 0)
                pilot.Shows();
        }
        // When he is within 2 of the goal, the arrow must have left the doors and be over the goal
        // itself. Height is ignored because the arrow hangs above it.
        Assert.InRange(
            Vector3.Distance(badStundent.HintManager.instance!.ShownArrow!.Position with { Y = 0 }, goal.Position with { Y = 0 }),
            0,
            0.5f
        );
    }

    [Theory]
    [InlineData(8, Key.D1, false)]
    [InlineData(10, Key.D2, true)]
    public void An_arrow_shows_whom_to_scratch(int level, Key hint, bool isHer)
    {
        var pilot = Attends(level).AsksForHelp(hint).Waits(1);
        var arrow = badStundent.HintManager.instance!.ShownArrow;
        Assert.NotNull(arrow);
        // Checks both ways: in lesson 8 the victim mustn't be the teacher, in lesson 10 it must
        // be.
        Assert.Equal(isHer, badStundent.HintManager.instance.Victim == Hub.teacher);
    }

    [Fact, Film("school-hint-cost")]
    public void The_sign_on_a_hint_tells_what_a_press_costs_and_what_he_can_take_costs_nothing()
    {
        // Counted from zero, and used twice: as the index of the row in objectivesList and as the
        // distance from Key.D1, so the key pressed is Key.D2.
        const int Fight = 1;
        var pilot = Attends(3);
        Hub.player.Position = new(10.5f, 0, 0);
        Costs(true);
        // "No" leaves the hint unpaid. If the sign later says that it is free, that can only come
        // from the burger beside him.
        pilot.Sees("Watch an ad?", within: 0.3f).Presses("No").Waits(0.2f);

        var burger = Nearest(item => item.says == "Burger");
        while (Ui.controls.offerText.Text != "Burger")
            pilot.Nears(burger.Position);
        pilot.BeginsFilm();
        Costs(false);
        pilot.Sees("It is right beside you!", within: 0.3f).Shows();
        Assert.DoesNotContain("Watch an ad?", pilot.Reads);

        // What was free once stays free. A price that comes and goes as he walks would confuse him.
        var beside = Hub.player.Position;
        // This is the very place where the hint cost an ad at the start of the test, so a free
        // sign here shows that the earlier free answer is remembered.
        Hub.player.Position = new(10.5f, 0, 0);
        Costs(false);
        Hub.player.Position = beside;

        pilot.Waits(0.2f).Presses(Key.E).Waits(0.2f);
        Costs(false);
        pilot.Sees("You are holding what you need!", within: 0.3f);

        // Looks at the signs first and presses afterwards, because the caller then checks the
        // answer to that press. Exactly one sign may be on: (true, false) for an ad, (false, true)
        // for free.
        void Costs(bool anAd)
        {
            pilot.Waits(0.1f);
            var row = Ui.tasks.objectivesList[Fight];
            Assert.Equal((anAd, !anAd), (row.forAd.Active, row.free.Active));
            pilot.Presses(Key.D1 + Fight);
        }
    }

    [Fact, Film("school-hint-sitting")]
    public void The_arrow_and_his_aim_are_on_her_while_she_sits()
    {
        var pilot = Attends(3).Awaits(() => InSchool.Teacher.chair!.Active, seconds: 120).Waits(1.5f);
        var chest = InSchool.Teacher.NormalModel.Child("Torso")!;
        Hands("Book");
        var side = Hub.teacher.Right * 3;
        // Takes the floor within 1 of a spot three to her right, or else the same on her left. If
        // neither side has any, Value throws and the test stops here.
        var from =
            Navigation.Nearest((chest.Position + side) with { Y = 0 }, 1)
            ?? Navigation.Nearest((chest.Position - side) with { Y = 0 }, 1)!.Value;
        Hub.player.MoveTo(from, Turn.Towards((chest.Position - from) with { Y = 0 }));
        Hub.playerCam.Rotation = Turn.Towards((chest.Position - from) with { Y = 0 });
        pilot.Presses(Key.D1).Waits(0.1f).BeginsFilm().Shows();
        // Arrow and aim are compared with her torso and not with her own position, as a sitting
        // body needn't be above that point. Sideways 0.15 is allowed. The arrow's height is
        // measured from her face, so that it hangs clear of it but still near.
        var arrow = badStundent.HintManager.instance!.victimArrow.Position;
        Assert.InRange(Vector3.Distance(arrow with { Y = 0 }, chest.Position with { Y = 0 }), 0, 0.15f);
        Assert.InRange(Vector3.Distance(Thrower.Target with { Y = 0 }, chest.Position with { Y = 0 }), 0, 0.15f);
        Assert.InRange(arrow.Y - InSchool.FaceOf(Hub.teacher).Position.Y, 0.2f, 0.7f);
        pilot.Presses(Key.Q).WaitsUntil(() => ThisLevel.tasks[0].IsDone, within: 1.5f);
    }

    [Fact]
    public void Right_after_an_ad_the_next_hint_waits_for_its_own_ad()
    {
        var pilot = Pays(Attends(2), Key.D1);
        // Set after the first ad, so the whole wait for the second one is covered. The player has
        // said "Yes", and a message that there is no ad would be wrong even if it showed for a
        // single step.
        pilot.AfterStep = () => Assert.DoesNotContain(pilot.Reads, text => text.StartsWith("No ad", StringComparison.Ordinal));
        pilot.Presses(Key.D2).Presses("Yes").WaitsUntil(() => Meant?.says == "Glue", within: 4);
    }

    [Fact]
    public void Asking_for_another_hint_at_once_does_not_replace_the_one_he_has_paid_for()
    {
        // The second question is opened 0.2 seconds after the first was accepted, and then
        // declined. That must not disturb the paid hint, so Meant has to become the soap of the
        // first row and not the glue of the second.
        var pilot = Attends(2).Presses(Key.D1).Presses("Yes").Waits(0.2f).Presses(Key.D2).Presses("No");
        pilot.WaitsUntil(() => Meant != null, within: 2);
        Assert.Equal("Soap", Meant!.says);
    }

    [Fact, Film("school-hint-before-its-arrow")]
    public void The_arrow_is_seen_through_the_message_about_it()
    {
        var pilot = Attends(2).BeginsFilm().Presses(Key.D1).Presses("Yes");
        pilot.AfterStep = () =>
        {
            var eye = Thrower.eye;
            var arrow = badStundent.HintManager.instance!.arrow;
            // Gives the length of one screen unit at the arrow's distance. Half the field of view
            // in radians is FieldOfView * PI / 360; its tangent times the distance is half the
            // height of the view there, which is split into 540. With 60 degrees and a distance of
            // 2 that is 2 * 0.577 / 540 = 0.0021, so 280 units are about 0.6.
            var away = Vector3.Distance(eye.Position, arrow.Position) * MathF.Tan(eye.FieldOfView * MathF.PI / 360) / 540;
            // The camera looks to the left of the arrow and below it, so the arrow appears to the
            // right and above the middle, where the message covers it. This is repeated after each
            // step because Right and Up turn with the camera.
            eye.Object.LookAt(arrow.Position - (eye.Object.Right * 280 + eye.Object.Up * 192) * away);
        };
        pilot.Sees("Follow the arrow!").Waits(1).Shows();
        Assert.InRange(Ui.controls.customHintToast!.InChildren<Content.Screens.LetsHerBeSeen>()!.Get<FadeGroup>()!.Alpha, 0.5f, 0.6f);
    }

    [Fact, Film("school-hint-victim")]
    public void Only_the_classmate_who_is_to_be_hit_is_outlined()
    {
        var pilot = Attends(1).Fetches(item => item.says == "Ketchup");
        Assert.Empty(Outlined());
        pilot.BeginsFilm().Presses(Key.D2).Waits(0.2f);
        var victim = Assert.Single(Outlined());
        pilot.Faces(() => victim, within: 3).Shows();
        // Aiming at the victim must neither add an outline nor move it to somebody else. After the
        // throw there must be none left.
        Assert.Equal(victim, Assert.Single(Outlined()));
        pilot.Presses(Key.Q).Waits(0.1f);
        Assert.Empty(Outlined());

        // One highlighted model is enough to count a classmate as outlined, and he is listed once
        // however many of his models are.
        static List<SceneObject> Outlined() =>
            Hub.AIKids.FindAll(kid => kid.AllInChildren<SkinnedModel>().Exists(model => model.Highlight.A > 0));
    }

    [Theory]
    [InlineData(1, "Spoon")]
    [InlineData(2, "Glue")]
    [InlineData(3, "Burger")]
    public void What_he_can_take_after_a_hint_he_can_take_without_one(int level, string thing)
    {
        var pilot = Attends(level);
        var item = Nearest(each => each.says == thing);
        var other = World
            .FindAll<PickableItemNew>()
            .Where(each => each != item)
            .MinBy(each => Vector3.Distance(each.Position, item.Position))!;
        // Points from the nearest other thing to this one. Going 1.8 further in this direction
        // keeps the wanted thing closer to him than its neighbour, so the offer has a clear answer
        // although he sees neither.
        var from = Vector3.Normalize((item.Position - other.Position) with { Y = 0 });
        // He stands two steps away, with his back to it and to everything else.
        Hub.player.MoveTo((item.Position + from * 1.8f) with { Y = 0 }, Turn.Towards(from));
        Hub.playerCam.Rotation = Turn.Towards(from);
        pilot.Waits(0.3f);
        Assert.Equal(thing, Ui.controls.offerText.Text);
    }

    [Fact]
    public void A_chase_that_a_tasks_page_interrupts_goes_on_with_a_head_start()
    {
        var pilot = Attends(8).Fetches(item => item.says == "Vase").Presses(Key.Q).Waits(3);
        pilot.Faces(() => Hub.teacher, within: 1).Presses(Key.F);
        pilot.WaitsUntil(() => InSchool.Teacher.TeacherState == TeacherState.ChasePropSound, within: 10);
        // He is far ahead of her when he smashes the second vase, which finishes the task.
        var places = InSchool.Teacher.fieldOfView.spawnPostions;
        Hub.player.Position = places.MaxBy(place => Vector3.Distance(place.Position, Hub.teacher.Position))!.Position;
        Hands("Vase");
        pilot.Waits(0.2f).Presses(Key.Q).WaitsUntil(() => Ui.tasks.mainTaskPanel!.Active, within: 5).Waits(1);
        pilot.Presses("Continue").WaitsUntil(() => !Ui.tasks.mainTaskPanel!.Active, within: 1);
        // Her place when the page closes is the measure for both checks. In the next 2 seconds she
        // may move 0.1 at most, and within 4 more she must be over 0.5 away, so the head start
        // ends by itself.
        var stood = Hub.teacher.Position;
        pilot.Waits(2);
        Assert.InRange(Vector3.Distance(stood, Hub.teacher.Position), 0, 0.1f);
        pilot.WaitsUntil(() => Vector3.Distance(stood, Hub.teacher.Position) > 0.5f, within: 4);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    public void Nothing_is_sold_while_he_can_simply_take_what_helps(int level)
    {
        // What he needs, a spoon or something to throw, is beside him from the start. It is for sale only while he is far from it.
        var pilot = Attends(level).Waits(7.5f);
        var start = Hub.player.Position;
        // After 7.5 seconds an offer would have had time to come. Moved far away he must get one
        // within 2.5 seconds, and back at the start it must be withdrawn as quickly, so an offer
        // that is already up is reconsidered too.
        Assert.Null(Sold);
        Hub.player.Position = new(10.5f, 0, 0);
        pilot.WaitsUntil(() => Sold != null, within: 2.5f);
        Hub.player.Position = start;
        pilot.WaitsUntil(() => Sold == null, within: 2.5f);
    }

    [Fact]
    public void Nothing_is_sold_while_there_is_no_ad_to_pay_with()
    {
        var pilot = Attends(10).WaitsUntil(() => Sold == "Key", within: 8);
        // Without a loaded ad the offer goes, and it returns when another ad is there. The ad is
        // then destroyed again, this time with Fills off, so that none replaces it and "Yes" ends
        // in the message.
        AdmobAdmanagerForDivAdizedi.instance!.DestroyRewardedVideo();
        pilot.WaitsUntil(() => Sold == null, within: 2.5f).WaitsUntil(() => Sold == "Key", within: 30);
        AdmobAdmanagerForDivAdizedi.instance!.DestroyRewardedVideo();
        Ads.Settings.Fills = false;
        pilot.Presses(Key.D1).Presses("Yes").Sees("Ad Not Available", within: 5);
        Device.IsOnline = false;
        // Offline he is told at once, without first being asked whether he wants to watch an ad.
        pilot.Presses(Key.D1).Sees("No ad just now", within: 0.5f);
        Assert.DoesNotContain("Watch an ad?", pilot.Reads);
    }

    /// <summary>
    /// He holds the glue, which the second task needs, and has paid for the first task's soap. The
    /// message shows that the hint is being held back, so Meant stays null until the glue is used
    /// or thrown away.
    /// </summary>
    static Pilot PaysForSoapWithGlueInHisHand() =>
        Attends(2).Fetches(item => item.says == "Glue").Presses(Key.D1).Presses("Yes").Sees("First use what you are holding!");

    /// <summary>
    /// Null before the first offer as well as after one is withdrawn. A test that expects null
    /// therefore has to give an offer time to come, or wait for one beforehand.
    /// </summary>
    static string? Sold => FlyingInventoryManager.instance!.currentPickableItem?.says;

    [Fact]
    public void A_hint_stays_paid_until_the_lesson_is_won()
    {
        // A thing that the hint isn't about doesn't use up the hint. With the dustbin in his hand
        // he is told to get rid of it first, and after the banana is thrown the soap is
        // highlighted again.
        var pilot = Pays(Attends(2), Key.D1).Fetches(item => item.says == "Dustbin").Waits(2);
        pilot.Presses(Key.D1).Sees("Use or throw what you are holding", within: 0.5f);
        Assert.Equal("Soap", Meant!.says);
        pilot.Fetches(item => item.says == "Banana").Presses(Key.Q).WaitsUntil(() => Meant?.says == "Soap", within: 4);

        // Even if he starts the lesson again after this prank, he doesn't have to pay for its hint again.
        SoapsTheSlide();
        // Keeps the old lesson so that the wait can tell when it is gone. Otherwise Begins could
        // act on the lesson that is just being closed.
        var level = ThisLevel;
        pilot.GoesOn().Presses(Key.Escape).Presses("Again").WaitsUntil(() => !level.Exists()).Waits(0.1f).Begins();
        pilot.Presses(Key.D1).Sees("Follow the arrow", within: 1);
        // The first row was paid for before the restart and stays free, while the second never was
        // and still costs an ad. The two lists are opposites because each row shows one sign or
        // the other.
        Assert.Equal([false, true], Ui.tasks.objectivesList.Take(2).Select(row => row.forAd.Active));
        Assert.Equal([true, false], Ui.tasks.objectivesList.Take(2).Select(row => row.free.Active));

        SoapsTheSlide();
        pilot.GoesOn().Fetches(item => item.says == "Glue").Works(World.FindAll<Offering>().Single(each => each.says == "Rocking horse"));
        // Read before the last task is finished, so the key below still names this lesson if the
        // number moves on when it is won.
        var number = PrefManagerVovAvuMode.LevelNumber;
        pilot.Awaits(() => ThisLevel.allTasksCompleted, seconds: 60);
        Assert.Equal(0, Preferences.GetInt($"School_PaidHints{number}"));

        // Needed twice, since the restarted lesson begins with its first task undone. ThisLevel is
        // read inside the wait, so it means whichever lesson is running then.
        void SoapsTheSlide()
        {
            pilot.Fetches(item => item.says == "Soap").Works(World.FindAll<Offering>().Single(each => each.says == "Slide"));
            pilot.Awaits(() => ThisLevel.tasks[0].IsDone, seconds: 40);
        }
    }

    [Fact, Film("school-hint-in-a-chase")]
    public void No_hint_is_sold_between_his_prank_and_the_end_of_her_chase()
    {
        const string RunFirst = "She is coming for you! Run first";
        var pilot = Attends(3).Fetches(item => item.says == "Book").ThrowsAt(() => Hub.teacher);
        pilot.WaitsUntil(() => Ui.tasks.mainTaskPanel!.Active, within: 15).Waits(1).Presses("Continue");
        // He doesn't wait until the page has quite gone, and she hasn't shouted at him yet.
        pilot.WaitsUntil(() => !Ui.tasks.mainTaskPanel!.Active, within: 1).Waits(0.1f);
        Hand.Press(Key.D2);
        pilot.Sees(RunFirst, within: 0.2f);

        pilot.Sees("Run till she is out of breath!", within: 10).Presses(Key.D2).BeginsFilm().Sees(RunFirst, within: 0.2f).Shows();
        Assert.DoesNotContain("Watch an ad?", pilot.Reads);
        // The hint is half faded while she is after him and quite clear 0.1 seconds after she
        // gives up. From then on the same key asks about an ad again instead of telling him to
        // run.
        Assert.InRange(HowClear(), 0.4f, 0.6f);
        InSchool.Teacher.GiveUp();
        pilot.Waits(0.1f);
        Assert.Equal(1, HowClear());
        Hub.player.Position = new(10.5f, 0, 0);
        pilot.Waits(0.1f).Presses(Key.D2).Sees("Watch an ad?", within: 0.3f);

        // A hint without a FadeGroup counts as fully clear.
        static float HowClear() => Ui.tasks.objectivesList[1].hint.Get<FadeGroup>()?.Alpha ?? 1;
    }

    [Fact]
    public void Nobody_is_told_to_follow_an_arrow_to_what_he_can_take()
    {
        var pilot = Attends(3);
        var book = Nearest(item => item.says == "Book");
        while (Ui.controls.offerText.Text != "Book")
            pilot.Nears(book.Position);
        // Set once the book is on offer. The hint itself must still come, as the wait for Meant
        // shows; only the call to follow an arrow is ruled out, at each step and not just at the
        // end.
        pilot.AfterStep = () => Assert.DoesNotContain("Follow the arrow!", pilot.Reads);
        pilot.AsksForHelp(Key.D1).WaitsUntil(() => Meant != null, within: 30).Waits(1);
    }

    [Fact]
    public void The_message_about_the_arrow_goes_as_soon_as_he_has_the_thing()
    {
        var pilot = Pays(Attends(2), Key.D1);
        Hands("Soap");
        pilot.Waits(0.1f);
        Assert.DoesNotContain("Follow the arrow!", pilot.Reads);
    }

    [Fact]
    public void Nothing_is_sold_that_lies_free_in_the_same_yard()
    {
        var pilot = Attends(2);
        Hub.player.Position = new(26, 0, -4);
        // Checked after each step, so an offer that shows only briefly within the 9 seconds fails
        // the test too.
        pilot.AfterStep = () => Assert.Null(Sold);
        pilot.Waits(9);
    }

    [Fact]
    public void Nothing_is_sold_that_he_sees_through_a_doorway()
    {
        var pilot = Attends(3);
        Hub.player.Position = new(10.5f, 0, 0);
        // An offer is brought about first, so that null below means it was withdrawn and not that
        // none had come yet.
        pilot.WaitsUntil(() => Sold != null, within: 8);
        // From here the corner of the doorway is between him and the burger, but the player sees it past his shoulder.
        Hub.player.Position = new(5.5f, 0, -1);
        pilot.Aims(Nearest(item => item.says == "Burger").Position);
        pilot.Waits(0.3f);
        Assert.Null(Sold);
    }

    [Fact]
    public void During_a_food_fight_no_arrow_of_another_hint_sends_him_away()
    {
        var pilot = Attends(3);
        pilot.AsksForHelp(Key.D1).WaitsUntil(() => Meant != null, within: 4);
        pilot.Fetches(item => item.says == "Burger").ThrowsAt(() => ThisLevel.bully!.Object).WaitsUntil(() => Hub.isFoodFight, within: 10);
        pilot.SeesTheFilmOut();
        // Looks five times, a second apart, because the arrow of the hint he asked for earlier
        // might come back late and slip past a single check.
        for (var seconds = 0; seconds < 5; seconds++)
        {
            pilot.Waits(1);
            Assert.Null(Meant);
        }
    }

    [Fact]
    public void In_a_food_fight_its_hint_leads_him_to_food()
    {
        var pilot = Attends(3).Fetches(item => item.says == "Burger").ThrowsAt(() => ThisLevel.bully!.Object);
        pilot.WaitsUntil(() => Hub.isFoodFight, within: 10).SeesTheFilmOut().Waits(0.5f).Presses(Key.D2).Waits(0.3f);
        // The second row's hint now highlights food. After a second's walk towards it something
        // must still be highlighted, so his coming closer doesn't end the hint.
        Assert.True(Meant is { IsFood: true });
        pilot.StepsTowards(Meant.Position, seconds: 1);
        Assert.NotNull(Meant);
    }

    [Fact]
    public void Nothing_is_sold_during_a_food_fight()
    {
        var pilot = Attends(3);
        Hub.player.Position = new(10.5f, 0, 0);
        pilot.WaitsUntil(() => Sold != null, within: 8);
        Hub.player.Position = ThisLevel.playerSpawnPoint.Position;
        pilot.Waits(0.1f).Fetches(item => item.says == "Burger").ThrowsAt(() => ThisLevel.bully!.Object);
        pilot.WaitsUntil(() => Hub.isFoodFight, within: 10);
        Hub.player.Position = new(10.5f, 0, 0);
        // The offer from before the fight gets 2.1 seconds to be withdrawn. After that the loop
        // checks each half second until the fight is over, so no new offer can come in between
        // unnoticed.
        pilot.Waits(2.1f);
        while (Hub.isFoodFight)
        {
            Assert.Null(Sold);
            pilot.Waits(0.5f);
        }
    }

    [Fact, Film("school-sold")]
    public void The_question_names_what_is_sold()
    {
        var pilot = Attends(10).WaitsUntil(() => Sold == "Key", within: 8);
        pilot.Presses("Fetch").Sees("Then you get the key.", within: 0.5f).Shows();
    }

    [Theory]
    [InlineData(3, 1)]
    [InlineData(3, 2)]
    [InlineData(3, 3)]
    [InlineData(3, 4)]
    [InlineData(11, 1)]
    [InlineData(11, 2)]
    [InlineData(11, 3)]
    public void Food_is_what_helps_in_a_food_fight(int level, int seed)
    {
        var pilot = Attends(level, seed);
        // The position of the fight in the list also gives the key to press. If the lesson had no
        // such task, -1 would lead to the key before D1.
        var fight = ThisLevel.tasks.FindIndex(task => task.foodFight);
        pilot.AsksForHelp(Key.D1 + fight).WaitsUntil(() => Meant != null, within: 4);
        Assert.Contains(Meant!.says, (string[])["Burger", "Banana"]);
        // Marks the other tasks as done, so what is offered can only be meant for the fight. Done
        // and Needed take the task and are used like variables here, so the count of each task is
        // set directly.
        foreach (var other in ThisLevel.tasks.Where(task => !task.foodFight))
            other.Kind.Done(other) = other.Kind.Needed(other);
        // At the end of the hallway there is nothing to eat, so the game offers him something.
        Hub.player.Position = new(10.5f, 0, 0);
        pilot.Waits(8);
        Assert.Contains(FlyingInventoryManager.instance!.currentPickableItem!.says, (string[])["Burger", "Banana"]);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void The_arrow_does_not_lead_him_into_her(int seed)
    {
        var pilot = Attends(3, seed);
        var near = Nearest(item => item.says == "Burger");
        // She is put 0.8 from the burger so that going to it would mean going to her. He is moved
        // near only afterwards, before he pays, so the choice is made with her already there.
        InSchool.Teacher.NavAgent.Warp(near.Position with { Y = 0, X = near.Position.X - 0.8f });
        Hub.player.Position = new(4.6f, 0, -6.3f);
        Pays(pilot.Waits(0.1f), Key.D2);
        Assert.NotEqual(near, Meant);

        // She was standing beside the nearest burger, so the arrow leads to another one.
        // He scratches her. While she is after him he only has to run, and then the arrow comes back.
        pilot.Faces(() => Hub.teacher, within: 1).Presses(Key.F);
        pilot.WaitsUntil(() => InSchool.Teacher.IsAfterHim, within: 8);
        Assert.Null(Meant);
        InSchool.Teacher.GiveUp();
        pilot.WaitsUntil(() => Meant != null, within: 1);
    }

    [Theory]
    [InlineData(2, Key.D2, "Glue", "Rocking horse", "The arrow shows where it goes.")]
    [InlineData(10, Key.D1, "Key", "Chest", "The arrow shows where it goes.")]
    [InlineData(3, Key.D1, "Book", "DameVorla", "Follow the arrow, and throw it at the one below it!")]
    [InlineData(3, Key.D2, "Burger", "Bully", "Follow the arrow, and throw it at the one below it!")]
    public void With_the_right_thing_in_his_hand_he_is_shown_the_target_for_nothing(
        int level,
        Key hint,
        string item,
        string target,
        string says
    )
    {
        var pilot = Attends(level).Fetches(thing => thing.says == item);
        // Names that belong to no device give null and fall through to the bully or the teacher. A
        // misspelt device would end up at the teacher as well, so the names in the data above must
        // match exactly.
        var place =
            World.FindAll<Offering>().Find(each => each.says == target)?.Object
            ?? (target == "Bully" ? ThisLevel.bully!.Object : Hub.teacher);
        pilot.Presses(hint).Sees("You are holding what you need!\n" + says, within: 0.5f);
        Hub.playerCam.Rotation = Turn.Towards(Hub.player.Position - place.Position);
        pilot.Waits(0.2f);
        Assert.True(IsAtTheEdge(Content.Screens.HudStickers.Arrow));

        // He hasn't paid for a hint, so once he has thrown the thing, nothing else is pointed out to him.
        pilot.Presses(Key.Q).Waits(2).GoesOn();
        Assert.Null(Meant);
    }

    [Theory]
    [InlineData(4, "Water bottle", "Throw it on the floor")]
    [InlineData(8, "Vase", "Throw it!")]
    public void What_belongs_nowhere_in_particular_is_to_be_thrown(int level, string item, string says)
    {
        var pilot = Attends(level).Fetches(thing => thing.says == item);
        // Looked up after the thing is in his hand, because each task is asked whether it takes
        // what he is holding. The index then gives the key of its hint.
        var task = ThisLevel.tasks.FindIndex(each => each.shouldUseCustomizedHint && each.Takes(Thrower.pickableItemNew!));
        pilot.Presses(Key.D1 + task).Sees(says, within: 0.5f);
    }

    [Fact]
    public void At_the_edge_the_big_arrow_points_outwards()
    {
        var pilot = Pays(Attends(2), Key.D2);
        for (var yaw = 120; yaw <= 240; yaw += 30)
        {
            // Starts from the direction to the thing and adds 120 to 240 degrees, so it is behind
            // the camera in all five rounds, and straight behind at 180.
            Hub.playerCam.Rotation = Turn.Towards((Meant!.Position - Hub.playerCam.Position) with { Y = 0 }) * Turn.Yaw(yaw);
            pilot.Waits(0.1f);
            var mark = World
                .FindAll<Image>()
                .Single(image => image.Picture == Content.Screens.HudStickers.Arrow && image.Object.ActiveInScene);
            // The picture itself shows an arrow that points down.
            var points = Vector3.Transform(-Vector3.UnitY, mark.Object.LocalRotation);
            // Multiplying by the sign of the position makes one check do for both edges. On the
            // left the sign is -1, so an arrow that points to -0.995 gives 0.995 and passes, while
            // one that points inwards gives a negative number.
            Assert.True(points.X * MathF.Sign(mark.Object.LocalPosition.X) > 0.99f, $"Turned by {yaw} degrees, it points to {points:0.0}");
        }
    }

    [Theory]
    [InlineData(1, "Microwave", "Spoon")]
    [InlineData(2, "Slide", "Soap")]
    [InlineData(2, "Rocking horse", "Glue")]
    [InlineData(4, "Vending machine", "Screwdriver")]
    [InlineData(5, "Sandpit", "Firecracker")]
    [InlineData(5, "Confetti launcher", "Confetti")]
    [InlineData(10, "Chest", "Key")]
    [InlineData(4, "Cupboard", null)]
    public void A_device_with_an_arrow_over_it_can_be_used_from_every_side(int level, string name, string? item)
    {
        const float Beside = 2.4f;
        var pilot = Attends(level);
        var device = World.FindAll<Offering>().Single(each => each.says == name);
        // The cupboard needs nothing in his hand, so its arrow has to come from a paid hint. For
        // the others, holding the right item is enough to bring up the arrow.
        if (item == null)
            Pays(pilot, Key.D1);
        else
            Hands(item);
        var sides = 0;
        // Goes round the device in eight steps on a circle of radius 2.4. Spots without floor and
        // spots in another room are passed over, so sides is counted to make sure that at least
        // two were really tried.
        for (var yaw = 0; yaw < 360; yaw += 45)
        {
            var away = Vector3.Transform(Vector3.UnitZ, Turn.Yaw(yaw));
            var spot = (device.Position + away * Beside) with { Y = 0 };
            if (Navigation.Nearest(spot, 0.1f) == null)
                continue;
            Hub.player.MoveTo(spot, Turn.Towards(-away));
            // Asked only after he has been moved, since the method takes just the device and goes
            // by where he is standing.
            if (!ObjectPicker.instance!.IsInSameRoom(device))
                continue;
            sides++;
            // He looks past it, but not away from it.
            Hub.playerCam.Rotation = Turn.Towards(-away) * Turn.Yaw(20);
            pilot.Waits(0.2f);
            Assert.True(Ui.controls.offerText.Text == name, $"From {yaw} degrees he is offered \"{Ui.controls.offerText.Text}\"");
        }
        Assert.True(sides >= 2);
    }

    [Theory]
    [InlineData("Scratch", false)]
    [InlineData("Throw", true)]
    [InlineData("Task", false)]
    public void An_arrow_behind_a_button_or_a_task_is_seen_through_it(string name, bool isOverADevice)
    {
        var pilot = Pays(Attends(2), Key.D1);
        if (isOverADevice)
            Hands("Soap");
        pilot.Waits(0.2f);
        var widget = World.FindAll<FadeGroup>().First(each => each.Object.Name == name && each.Object.ActiveInScene);
        var arrow = World.FindAll<OffscreenMarker>().Single(marker => marker.IsIconAnArrow && marker.Object.ActiveInScene).Object;
        // The tip of the arrow shows below a task, while the rest of it is behind the task.
        pilot.AfterStep = () => Puts(arrow, behind: widget.Object, above: -100);
        pilot.Waits(0.7f);
        Assert.InRange(widget.Alpha, 0.5f, 0.6f);
        // Looking straight at the arrow brings it to the middle of the view and away from the
        // widget, which must then become fully visible again. The longer wait leaves time for it
        // to fade in.
        pilot.AfterStep = () => Thrower.eye.Object.LookAt(arrow.Position);
        pilot.Waits(2.5f);
        Assert.Equal(1, widget.Alpha);
    }

    [Theory]
    [InlineData(1.1f)]
    [InlineData(1.45f)]
    [InlineData(4)]
    public void The_scratch_that_a_lesson_asks_for_is_for_her(float metresToHer)
    {
        var pilot = Pilot.Starts(() => []);
        PrefManagerVovAvuMode.IsTutorialCostumePanelUsed = true;
        Enrol(2, isTaught: false);
        pilot.Waits(0.1f).Begins().Sees("Scratch Dame Vorla");
        var (player, kid) = (Hub.player, Hub.AIKids[0].Get<AiLocomotionKid>()!);
        // Keeps a classmate within reach, 0.8 ahead and 0.3 to the left, as a tempting wrong
        // target. Once he has been hit he is left alone, so that he can fall and the check below
        // can see it.
        pilot.AfterStep = () =>
        {
            if (!kid.IsLimp && !kid.Reaction.IsReacting)
                kid.Position = player.Position + player.Forward * 0.8f - player.Right * 0.3f;
        };
        player.MoveTo(Hub.teacher.Position - Vector3.UnitX * metresToHer, Turn.Yaw(90));
        Hub.playerCam.Rotation = Turn.Yaw(90);
        pilot.Waits(0.1f).Presses(Key.F).Waits(1.5f);
        // True for 1.1 and 1.45, false for 4. When she is near, the classmate stays unhurt and the
        // request disappears. When she is too far away, the scratch hits him, and the lesson goes
        // on asking.
        var isNear = metresToHer < 2;
        Assert.Equal(isNear, !kid.IsLimp && !kid.Reaction.IsReacting);
        Assert.Equal(isNear, !pilot.Reads.Any(text => text.StartsWith("Scratch Dame Vorla", StringComparison.Ordinal)));
    }

    [Fact]
    public void A_classmate_who_is_already_on_the_slide_slips_on_the_soap_too()
    {
        var pilot = Attends(2);
        Hands("Soap");
        var slide = World.Find<SoapSlideReaction>()!;
        while (Ui.controls.offerText.Text != "Slide")
            pilot.Nears(slide.Position);
        var slider = Hub.slidingKid!;
        slider.MoveKidToSlide(Hub.slidePoint!);
        // He is already in front of the slide with the offer up, so E comes 0.7 seconds into the
        // ride, while the classmate is still on it. The film has to start within half a second,
        // without waiting for another victim.
        pilot.WaitsUntil(() => slider.anim.Acting() == "Slide", within: 40).Waits(0.7f).Presses(Key.E);
        pilot.WaitsUntil(() => SchoolFilm.Current != null, within: 0.5f).SeesTheFilmOut();
        pilot.WaitsUntil(() => ThisLevel.tasks[0].IsDone, within: 1);

        // The slide has had its soap, so no arrow sends him there again.
        pilot.GoesOn();
        Hands("Soap");
        pilot.Waits(0.2f);
        Assert.Null(badStundent.HintManager.instance!.ShownArrow);
    }

    [Fact]
    public void She_notices_a_book_that_bounces_onto_her()
    {
        var pilot = Attends(3);
        InSchool.Teacher.NavAgent.Warp(new(-4, 0, 6));
        Hands("Book");
        Hub.player.MoveTo(new(2, 0, -3.7f), Turn.Yaw(-90));
        var book = Thrower.pickableItemNew!.Thing;
        pilot.Presses(Key.Q).WaitsUntil(() => book.Position.Y < 0.15f, within: 3);
        // The book is almost on the floor and hasn't touched her, so the true value at the end can
        // only come from the bounce.
        Assert.False(InSchool.Teacher.isHitByObjectByPlayer);
        // Puts her half a metre ahead of the book in the direction in which it is still moving. It
        // has to be moving sideways at this moment, because normalizing a zero vector gives no
        // usable direction.
        InSchool.Teacher.NavAgent.Warp(book.Position + Vector3.Normalize(book.Get<Body>()!.Velocity with { Y = 0 }) * 0.5f);
        pilot.WaitsUntil(() => ThisLevel.tasks[0].IsDone, within: 2);
        Assert.True(InSchool.Teacher.isHitByObjectByPlayer);
    }

    [Theory]
    [InlineData(0.3f)]
    [InlineData(1)]
    public void A_second_hint_can_be_asked_for_right_after_the_first_ones_ad(float seconds)
    {
        // The free sign on the first row tells that its ad is over. Shortly after that, the second
        // hint must already ask its own question.
        var pilot = Attends(2).Presses(Key.D1).Presses("Yes").WaitsUntil(() => Ui.tasks.objectivesList[0].free.Active, within: 10);
        pilot.Waits(seconds).Presses(Key.D2).Sees("Watch an ad?", within: 0.3f);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void Where_anything_will_do_the_arrow_means_what_lies_beside_him(int seed)
    {
        var pilot = Attends(3, seed);
        var burger = Nearest(item => item.says == "Burger");
        while (Ui.controls.offerText.Text != "Burger")
            pilot.Nears(burger.Position);
        pilot.AsksForHelp(Key.D1).WaitsUntil(() => Meant != null, within: 4);
        // Compares the objects and not their names, since other food would do for the task as
        // well. The second check, 2 seconds later, makes sure that the arrow doesn't move on to
        // another piece.
        Assert.Equal(burger, Meant);
        pilot.Waits(2);
        Assert.Equal(burger, Meant);
    }

    [Fact]
    public void The_newest_hint_leads_and_whoever_follows_it_is_told_what_to_do_with_the_thing()
    {
        var pilot = Pays(Attends(4), Key.D1);
        Assert.Equal("Screwdriver", Meant!.says);
        pilot.AsksForHelp(Key.D2).WaitsUntil(() => Ui.tasks.objectivesList[1].free.Active, within: 10);
        // From here on the older hint must not lead again, not even for one step. Meant may be
        // null until the new hint is shown, which the question mark allows for.
        pilot.AfterStep = () => Assert.NotEqual("Screwdriver", Meant?.says);
        pilot.Waits(0.1f).WaitsUntil(() => Meant != null, within: 1);
        pilot.Fetches(item => item == Meant).Sees("Throw it on the floor near somebody.", within: 0.1f);
    }

    [Fact]
    public void Whoever_takes_the_thing_before_its_hint_is_shown_is_not_sent_to_another_one()
    {
        var pilot = Attends(4);
        Hub.player.Position = new(10.5f, 0, 0);
        pilot.Waits(0.1f).Presses(Key.D2).Presses("Yes").WaitsUntil(() => Ui.tasks.objectivesList[1].free.Active, within: 10).Waits(0.1f);
        // He gets the bottle after the hint is paid for but before it is shown. The hint then has
        // to turn into advice on what to do with it, and nothing may be highlighted a second
        // later.
        Hands("Water bottle");
        pilot.Sees("Throw it on the floor near somebody.", within: 0.3f).Waits(1);
        Assert.Null(Meant);
    }

    [Theory, Film("school-hint-behind-him-{0}-{1}")]
    [InlineData(0.6f, 1.7f)]
    [InlineData(-0.6f, 1.7f)]
    [InlineData(0.6f, 4)]
    [InlineData(1.2f, 1.2f)]
    public void A_thing_behind_him_is_marked_at_the_side_to_which_he_should_turn(float right, float behind)
    {
        var pilot = Pays(Attends(2), Key.D1);
        var looks = Vector3.UnitX;
        pilot.AfterStep = () =>
        {
            // He stands further along his own line of sight than the thing, so it is behind him,
            // and the shift along Z puts it to his right if right is positive. For (0.6, 1.7) he
            // is at the thing's position plus (1.7, 0, 0.6).
            var start = Meant!.Position - Vector3.UnitZ * -right + looks * behind;
            Hub.player.MoveTo(start with { Y = 0 }, Turn.Towards(looks));
            Hub.playerCam.Rotation = Turn.Towards(looks) * Turn.Of(Content.School.Timetable.LooksDown, 0);
        };
        pilot.BeginsFilm().Waits(0.3f).Shows();
        var mark = World.FindAll<Image>().Single(image => image.Picture == Content.Screens.HudStickers.Arrow && image.Object.ActiveInScene);
        var at = WidgetLayer.MiddleOf(mark.Object)!.Value / new Vector2(Screen.Width, Screen.Height);
        // The position is a share of the screen's width. On the left, 1 - at.X mirrors it, so the
        // same range serves for both edges: 0.04 becomes 0.96.
        Assert.InRange(right > 0 ? at.X : 1 - at.X, 0.9f, 1);
        Assert.InRange(at.Y, 0.4f, 0.6f);
        var points = Vector3.Transform(-Vector3.UnitY, mark.Object.LocalRotation);
        Assert.True(points.X * right > 0, $"It points to {points:0.0}");
    }

    [Theory, Film("school-hint-blocked-{0}")]
    [InlineData(1.2f, true)]
    [InlineData(0.45f, null)]
    [InlineData(0.4f, null)]
    [InlineData(0.35f, null)]
    [InlineData(0, false)]
    public void The_dots_tell_whether_the_throw_will_hit_her_or_somebody_in_the_way(float aside, bool? hits)
    {
        var pilot = Attends(3).Fetches(item => item.says == "Book").Presses(Key.D1).Sees("You are holding what you need!");
        var (she, kid) = (InSchool.Teacher.NavAgent, Hub.AIKids[0].Get<Agent>()!);
        // He throws from x = 3 along z = -3.7. She stands on that line at x = -1, and the
        // classmate at x = 1, off the line by aside: 0 is right in the way, 1.2 leaves it clear.
        // Both are held so that the distances stay as given.
        foreach (var (person, x, z) in new[] { (she, -1, -3.7f), (kid, 1, -3.7f + aside) })
        {
            person.Warp(new(x, 0, z));
            person.IsHeld = true;
        }
        foreach (var other in Hub.AIKids.Where(each => each != kid.Object))
            other.Get<Agent>()!.Warp(new(6, 0, 8));
        Hub.player.MoveTo(new(3, 0, -3.7f), Turn.Yaw(-90));
        pilot.Waits(0.1f).Aims(Hub.teacher, upAndDown: true);
        pilot.BeginsFilm().Waits(0.2f).Shows();
        var promised = Hub.player.Get<DrawProjection>()!.dots.Tint == DrawProjection.Hits;
        // For the close cases hits is null, and the value is then compared with itself, so either
        // colour is accepted here. What the throw does decides further down.
        Assert.Equal(hits ?? promised, promised);
        pilot.Presses(Key.Q).Waits(1.5f);
        // If the classmate is so near the line of the throw that either of them may be hit, the dots don't promise a hit on her.
        Assert.True(ThisLevel.tasks[0].IsDone == promised || hits == null && !promised);
    }

    [Theory]
    [InlineData(1, "Ketchup")]
    [InlineData(3, "Burger")]
    public void The_dots_are_green_on_a_classmate_and_on_the_bully_too(int level, string item)
    {
        var pilot = Attends(level).Fetches(thing => thing.says == item).Presses(Key.D2).Waits(0.2f);
        pilot.Faces(() => badStundent.HintManager.instance!.Victim!, within: 2.6f).Waits(0.05f);
        Assert.Equal(DrawProjection.Hits, Hub.player.Get<DrawProjection>()!.dots.Tint);
    }

    /// In this lesson a hit on any classmate starts the food fight, but the arrow is over the bully.
    [Fact]
    public void The_dots_are_not_green_on_anybody_but_the_one_with_the_arrow()
    {
        var pilot = Attends(3).Fetches(thing => thing.says == "Burger").Presses(Key.D2).Waits(0.2f);
        // Makes sure that somebody has the arrow, because without a victim the colour of the dots
        // on another classmate would prove nothing.
        Assert.NotNull(badStundent.HintManager.instance!.Victim);
        pilot.Faces(() => Hub.AIKids[0], within: 2.6f).Waits(0.05f);
        Assert.NotEqual(DrawProjection.Hits, Hub.player.Get<DrawProjection>()!.dots.Tint);
    }

    /// Wherever he stands, whether or not the one he aims at is walking, and even without a hint.
    /// He clicks a moment after the dots have turned green.
    [Theory]
    [InlineData(1, "Ketchup", 1, true)]
    [InlineData(3, "Book", 0, true)]
    [InlineData(3, "Burger", 1, true)]
    [InlineData(6, "Plunger", 0, true)]
    [InlineData(6, "Fart bomb", 1, true)]
    [InlineData(6, "Globe", 2, true)]
    [InlineData(1, "Ketchup", 1, false)]
    [InlineData(3, "Book", 0, false)]
    [InlineData(6, "Globe", 2, false)]
    public void A_throw_hits_if_the_dots_are_green(int level, string item, int row, bool isHinted)
    {
        var (hits, misses) = Throws(level, item, row, isHinted, DrawProjection.Hits);
        var green = hits.Count + misses.Count;
        // A share of very few throws would say little, so more than eight must have been green.
        Assert.True(green > 8, $"Green only {green} times");
        // Now and then somebody else runs into the throw.
        Assert.True(misses.Count * 20 <= green, $"{misses.Count} of {green} throws missed: {string.Join(", ", misses)}");
    }

    [Theory]
    [InlineData(1, "Ketchup", 1)]
    [InlineData(3, "Book", 0)]
    [InlineData(3, "Burger", 1)]
    [InlineData(6, "Globe", 2)]
    public void A_throw_misses_if_the_dots_are_red(int level, string item, int row)
    {
        var (hits, misses) = Throws(level, item, row, isHinted: true, DrawProjection.Misses);
        var red = hits.Count + misses.Count;
        // One red throw in ten may still hit: of 30, 3 pass and 4 don't.
        Assert.True(hits.Count * 10 <= red, $"{hits.Count} of {red} throws hit: {string.Join(", ", hits)}");
    }

    /// <summary>Aims at people many times, and throws whenever the dots have the given colour.</summary>
    /// <param name="row">The task that he aims for.</param>
    /// <param name="isHinted">Whether its hint shows an arrow over somebody.</param>
    static (List<string> Hits, List<string> Misses) Throws(int level, string item, int row, bool isHinted, Color dots)
    {
        var pilot = Pilot.Starts(() => []);
        var (hits, misses) = (new List<string>(), new List<string>());
        PickableItemNew? thing = null;
        // Distance, direction, aim and, without a hint, the classmate all follow from i. The
        // number in a failure message is therefore enough to find the round again.
        for (var i = 0; i < 300; i++)
        {
            // A chase, a capture or a food fight would spoil the throws after it, so the lesson is
            // then set up anew. The thing belongs to the lesson, so it is taken anew as well.
            if (thing == null || InSchool.Teacher.IsAfterHim || Hub.isPlayerCaught || Hub.isFoodFight)
            {
                Enrol(level);
                pilot.Waits(0.1f).Begins();
                Hands(item);
                thing = Thrower.pickableItemNew!;
                // The chest does the same when he opens it.
                if (item == "Fart bomb")
                    ThisLevel.tasks[row].AsksFor(thing);
                // Pressed only with the thing already in his hand, because then the hint costs
                // nothing and points at the target.
                if (isHinted)
                    pilot.Presses(Key.D1 + row);
                // With 1000 hits needed, 300 rounds can't finish a task by counting, so no tasks
                // page breaks into the series.
                foreach (var task in ThisLevel.tasks)
                    task.Kind.Needed(task) = 1000;
            }
            pilot.GoesOn();
            // After a throw the same thing is put back and picked up again, which saves a new
            // lesson. After a round that was passed over he is still holding it.
            if (!Thrower.IsHolding)
            {
                thing.Restock();
                thing.PickItem();
            }
            // The one whom the throw has to hit. With a hint it is whoever has the arrow, and that
            // can be nobody for a while, so the wait below asks again and again. Without one it is
            // the teacher or, for other tasks, the classmates in turn.
            SceneObject? Victim() =>
                isHinted ? badStundent.HintManager.instance!.Victim
                : ThisLevel.tasks[row].Kind == TaskKind.HitTeacher ? Hub.teacher
                : Hub.AIKids[i % Hub.AIKids.Count];
            pilot.WaitsUntil(() => Victim() != null && Hub.AIKids.All(kid => !kid.Get<AiLocomotionKid>()!.Reaction.IsReacting), within: 90);
            var victim = Victim()!;
            // Six distances take turns, and the direction moves on by 67 degrees each round. As 67
            // and 360 have no common factor, no direction comes twice within the 300 rounds.
            var metres = new[] { 0.6f, 0.8f, 1.2f, 2, 3.5f, 6 }[i % 6];
            var spot = victim.Position + Vector3.Transform(Vector3.UnitZ, Turn.Yaw(i * 67)) * metres;
            if (Navigation.Nearest(spot, 0.3f) is not { } ground)
                continue;
            Hub.player.MoveTo(ground, Turn.Towards((victim.Position - ground) with { Y = 0 }));
            // Aims four times with a short wait after each, because the victim may be walking and
            // the dots have to catch up with the new aim before their colour is read.
            for (var looks = 0; looks < 4; looks++)
            {
                // The aim is shifted sideways by -0.36, -0.18, 0, 0.18 or 0.36, so it also falls
                // on the edge of the body and beside it, where the colour is hardest to get right.
                var place = victim.Position + new Vector3(0, 0.8f, 0) + Hub.playerCam.Right * (i % 5 - 2) * 0.18f;
                Hub.playerCam.Rotation = Turn.Towards(place - Thrower.eye.Position);
                pilot.Waits(0.03f);
            }
            // Only throws of the wanted colour are made, so hits and misses together are the
            // number of times that the dots had it.
            if (!Thrower.IsHolding || Hub.player.Get<DrawProjection>()!.Promise != dots)
                continue;
            // Taken before the throw, because the victim may have moved by the time the message is
            // written. A throw counts as a hit if Done has grown 1.2 seconds later.
            var (at, walks, before) = (victim.Position, victim.Get<Agent>()?.Velocity, Done());
            pilot.Presses(Key.Q).Waits(1.2f);
            (Done() > before ? hits : misses).Add($"{i}: {victim.Name} at {at:0.0}, {metres} m away, walking {walks:0.0}");
        }
        return (hits, misses);

        // Gives the task's own count, or 1 for a food fight as soon as one has broken out. That 1
        // can't be left over from the round before, as the lesson is set up anew during a fight.
        int Done() =>
            ThisLevel.tasks[row] is { foodFight: false } task ? task.Kind.Done(task)
            : Hub.isFoodFight ? 1
            : 0;
    }

    /// In this lesson, a throw at any classmate starts the food fight.
    [Fact]
    public void A_throw_that_was_green_on_her_counts_only_for_her_even_if_it_brushes_a_classmate()
    {
        var pilot = Attends(3);
        InSchool.Teacher.StopAI();
        InSchool.Teacher.NavAgent.Warp(new(2, 0, -3.7f));
        Hands("Burger");
        Hub.player.MoveTo(new(5.5f, 0, -3.7f), Turn.Yaw(-90));
        // The condition also does the aiming: each time it is asked, it turns the camera to her
        // again and then reads the promise.
        pilot.WaitsUntil(
            () =>
            {
                Hub.playerCam.Rotation = Turn.Towards(Hub.teacher.Position + Vector3.UnitY - Thrower.eye.Position);
                return Hub.player.Get<DrawProjection>()!.Promise == DrawProjection.Hits;
            },
            within: 5
        );
        // Waits until the burger has left his hand and then puts a classmate between him and her.
        // Earlier the dots would have taken him into account. The hook clears itself, so he is put
        // there only once.
        pilot.AfterStep = () =>
        {
            if (Thrower.IsHolding)
                return;
            Hub.AIKids[0].Get<Agent>()!.Warp(new(4, 0, -3.7f));
            pilot.AfterStep = null;
        };
        pilot.Presses(Key.Q);
        pilot.WaitsUntil(() => ThisLevel.tasks.Exists(task => task.Kind == TaskKind.HitTeacher && task.IsDone), within: 3).Waits(1);
        Assert.False(Hub.isFoodFight);
    }

    /// In every task that asks for a certain thing, whatever has become of that thing.
    [Theory]
    [InlineData("in his hand")]
    [InlineData("flying")]
    [InlineData("on the floor")]
    [InlineData("out of reach")]
    [InlineData("used up")]
    [InlineData("set")]
    public void Every_press_on_a_free_hint_is_answered(string state)
    {
        var pilot = Pilot.Starts(() => []);
        var silent = new List<string>();
        string[] answers = ["You are holding what you need!", "Done! Now stand back", "What you need will soon be back"];
        // Goes through three rows of eleven lessons. The lesson is started before the row is
        // looked at, because its tasks are known only then, and rows that don't exist or ask for
        // no certain thing are passed over.
        for (var level = 1; level <= 11; level++)
        for (var row = 0; row < 3; row++)
        {
            Enrol(level);
            pilot.Waits(0.1f).Begins();
            if (row >= ThisLevel.tasks.Count || ThisLevel.tasks[row] is not { shouldUseCustomizedHint: true } task)
                continue;
            // The hint counts as kept for this row, so the press further down isn't met with the
            // question about an ad.
            ThisLevel.KeepHint(row);
            var thing = badStundent.LevelData.Things.Find(task.Takes)!;
            // Unlocked first, so that a thing which the lesson keeps locked away can be put into
            // his hand as well.
            thing.isLockedAway = false;
            thing.PickItem();
            pilot.Waits(0.1f);
            // Each state is reached from the thing in his hand. Of the thrown ones, only "flying"
            // goes on without the 4 seconds in which the thing comes to rest, and "out of reach"
            // moves it far away before that wait.
            if (state == "set")
                ThisLevel.Await(task.Kind);
            else if (state == "used up")
                Thrower.UseUp();
            else if (state != "in his hand")
            {
                // The two positions differ only in height, so the result is (0, -1, 0) wherever he
                // stands. He looks straight down and throws the thing at his own feet.
                Hub.playerCam.Rotation = Turn.Towards(Hub.player.Position with { Y = 0 } - Hub.player.Position with { Y = 1 });
                pilot.Presses(Key.Q);
                if (state == "out of reach")
                    thing.Thing.Position = new(40, 0.5f, 20);
                if (state != "flying")
                    pilot.Waits(4);
            }
            // Nothing that is still on the screen counts as an answer.
            Ui.controls.HideToast();
            badStundent.Toast.current!.Hide();
            badStundent.HintManager.instance!.DisableHintOnTakeAgain();
            pilot.Presses(Key.D1 + row).Waits(0.1f);
            // A vase or water is a prank as soon as it is thrown, and then he only has to run.
            if (InSchool.Teacher.HasItInForHim || IsFilming || task.IsDone)
                continue;
            var arrow = badStundent.HintManager.instance!.arrow;
            // An arrow counts as an answer if it is over the thing, or if the thing is in another
            // room, since the arrow may then stand at a door. There must also be floor within 2 of
            // the thing, as he couldn't follow the arrow otherwise.
            var isShown =
                Meant != null
                && arrow.Active
                && (Vector3.Distance(arrow.Position, Meant.Position) < 0.5f || !ObjectPicker.instance!.IsInSameRoom(Meant))
                && Navigation.Nearest(Meant.Position with { Y = 0 }, 2) != null;
            // Silent cases are collected instead of failing at once, so one run names them all.
            if (!isShown && !pilot.Reads.Any(text => answers.Any(text.StartsWith)))
                silent.Add($"Level {level}, {task.taskDescription}: {string.Join(" | ", pilot.Reads)}");
        }
        Assert.True(silent.Count == 0, string.Join("\n", silent));
    }

    [Theory]
    [InlineData(0.7f)]
    [InlineData(9)]
    public void The_arrow_means_a_classmate_whom_he_can_aim_at_and_stays_with_him(float nearest)
    {
        var pilot = Attends(1);
        var ketchup = Nearest(item => item.says == "Ketchup");
        Hub.player.MoveTo(new(3, 0, -3.7f), Turn.Yaw(-90));
        Hub.playerCam.Rotation = Turn.Yaw(-90);
        var (beside, fair) = (Hub.AIKids[0], Hub.AIKids[1]);
        foreach (var kid in Hub.AIKids)
        {
            // He looks along -X from x = 3. The fair one is 3.5 ahead of him; the other is either
            // 0.7 ahead, too close to aim at, or 9 ahead, behind the fair one. The rest stand
            // behind his back.
            kid.Get<Agent>()!
                .Warp(
                    kid == fair ? new(-0.5f, 0, -3.7f)
                    : kid == beside ? new(3 - nearest, 0, -3.4f)
                    : new(6 + Hub.AIKids.IndexOf(kid) * 0.3f, 0, -6)
                );
            kid.Get<Agent>()!.IsHeld = true;
        }
        pilot.Waits(0.1f);
        ketchup.PickItem();
        pilot.Presses(Key.D2).Waits(0.1f);
        Assert.Equal(fair.Name, badStundent.HintManager.instance!.Victim?.Name);
        // Now the other one is about 2.5 from where he stands and so nearer than the fair one, and
        // he himself looks the other way. An arrow that chose anew would leave the fair one.
        beside.Get<Agent>()!.Warp(new(0.5f, 0, -3.2f));
        Hub.playerCam.Rotation = Turn.Yaw(90);
        pilot.Waits(0.5f);
        Assert.Equal(fair.Name, badStundent.HintManager.instance!.Victim?.Name);
    }

    [Fact, Film("school-hint-hidden")]
    public void The_arrow_means_nobody_who_is_hidden_behind_somebody_else()
    {
        var pilot = Attends(1);
        var ketchup = Nearest(item => item.says == "Ketchup");
        Hub.player.MoveTo(new(3, 0, -3.7f), Turn.Yaw(-90));
        Hub.playerCam.Rotation = Turn.Yaw(-90);
        var (front, behind, beside) = (Hub.AIKids[0], Hub.AIKids[1], Hub.AIKids[2]);
        foreach (var (index, kid) in Hub.AIKids.Index())
        {
            // The first stands 1.5 ahead and hides the second, who is 3.5 ahead on the same line.
            // The third is off that line, about 4.2 away, and must get the arrow although he is
            // the farthest of the three.
            var place =
                kid == front ? new(1.5f, 0, -3.7f)
                : kid == behind ? new(-0.5f, 0, -3.7f)
                : kid == beside ? new(-1, 0, -5)
                : new Vector3(6 + index * 0.3f, 0, -6);
            kid.Get<Agent>()!.Warp(place);
            kid.Get<Agent>()!.IsHeld = true;
        }
        pilot.Waits(0.1f);
        ketchup.PickItem();
        pilot.Presses(Key.D2).Waits(0.1f).BeginsFilm().Shows();
        Assert.Equal(beside.Name, badStundent.HintManager.instance!.Victim?.Name);

        // Now the one in front steps between them and stays there.
        front.Get<Agent>()!.Warp(new(0.2f, 0, -4.6f));
        pilot.Waits(3.5f).Shows();
        Assert.Equal(front.Name, badStundent.HintManager.instance!.Victim?.Name);
    }

    [Theory, Film("school-behind-her-{1}")]
    [InlineData(2, "Slide", "Soap")]
    [InlineData(2, "Rocking horse", "Glue")]
    [InlineData(10, "Chest", "Key")]
    public void A_device_under_an_arrow_is_outlined_so_nobody_in_front_of_it_seems_to_be_meant(int level, string name, string item)
    {
        var pilot = Attends(level);
        var device = World.FindAll<Offering>().Single(each => each.says == name);
        Hands(item);
        // Takes floor near a spot 5 to the side of the device. She is then put halfway between the
        // two and held, so she stays in front of it as he sees it.
        var from = Navigation.Nearest(device.Position + new Vector3(-5, 0, -2), 3)!.Value;
        Hub.player.MoveTo(from, Turn.Towards((device.Position - from) with { Y = 0 }));
        InSchool.Teacher.NavAgent.Warp(Vector3.Lerp(from, device.Position, 0.5f));
        InSchool.Teacher.NavAgent.IsHeld = true;
        pilot.Waits(0.1f).Aims(device.Object, upAndDown: false);
        pilot.BeginsFilm().Waits(0.1f).Shows();
        Assert.Contains(World.FindAll<Model>(), IsOutlined);
        pilot.Presses(Key.Q).Waits(0.1f);
        Assert.DoesNotContain(World.FindAll<Model>(), IsOutlined);

        // The colour alone could belong to a small thing lying about. The size over 0.8 and the
        // distance under 3 limit the search to a large model at the device.
        bool IsOutlined(Model model) =>
            model.Highlight == PickableItemNew.HintOutline
            && model.Mesh!.Bounds.Size.Length() > 0.8f
            && Vector3.Distance(model.Position, device.Position) < 3;
    }

    [Theory, Film("school-thing-behind-{0}")]
    [InlineData("Pick up")]
    [InlineData("Offer")]
    public void What_he_can_take_is_seen_through_the_buttons_without_a_hint_too(string name)
    {
        var pilot = Attends(2);
        var soap = Nearest(item => item.says == "Soap");
        while (Ui.controls.offerText.Text != "Soap")
            pilot.Nears(soap.Position);
        var widget = World.FindAll<FadeGroup>().First(each => each.Object.Name == name && each.Object.ActiveInScene);
        // Keeps the soap behind the button in each step while the button fades. He must still be
        // offered the soap with the camera turned like this.
        pilot.AfterStep = () => Puts(soap.Object, behind: widget.Object, above: 0);
        pilot.BeginsFilm().Waits(0.7f).Shows();
        Assert.Equal("Soap", Ui.controls.offerText.Text);
        Assert.InRange(widget.Alpha, 0.5f, 0.6f);
    }

    /// <summary>Turns the camera until a thing is behind a widget.</summary>
    static void Puts(SceneObject thing, SceneObject behind, float above)
    {
        var eye = Thrower.eye;
        eye.Object.LookAt(thing.Position);
        // Turning the camera changes the depth as well as Right and Up, so one correction doesn't
        // land exactly. Each round calculates them again from the new view and comes closer.
        for (var i = 0; i < 30; i++)
        {
            // The depth along the line of sight and not the distance, because the size of the view
            // grows with depth.
            var depth = Vector3.Dot(thing.Position - eye.Position, eye.Object.Forward);
            // The length of one widget unit at that depth. With a field of view of 60 degrees and
            // a depth of 3 it is 3 * 0.577 / 540 = 0.0032, so a widget 400 to the right makes the
            // camera look about 1.28 to the left of the thing.
            var pixel = depth * MathF.Tan(eye.FieldOfView * MathF.PI / 360) / 540;
            var at = (behind.LocalPosition + new Vector3(0, above, 0)) * pixel;
            eye.Object.LookAt(thing.Position - eye.Object.Right * at.X - eye.Object.Up * at.Y);
        }
    }
}
