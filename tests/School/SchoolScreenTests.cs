/*
 * Plays the school levels through a scripted pilot that presses keys, aims, throws and waits, and
 * then checks texts, scene objects, preferences and logged events. A test first enters a level,
 * through Untaught or Attends or by calling Pilot.Starts and Enrol itself, and only then acts,
 * because Hub, Ui, ThisLevel and Thrower are static and refer to the level being played. Shortcuts
 * such as Hands, ThisLevel.Count and direct changes of positions or flags bring about a situation
 * without playing up to it. The waits between steps matter: texts, offers and films follow some
 * time after what causes them, so most checks come after a wait or carry a time limit.
 */
using badStundent;
using static badStundent.InSchool;
using static Tests.Pupil;
using Prefs = PrefManagerVovAvuMode;

namespace Tests;

public class SchoolScreenTests : Playing
{
    /// <summary>
    /// Enters a level with its lesson still to be given. The chapter flag is set after the pilot
    /// has started and before Enrol, so it is in place when the level is entered; the short wait
    /// lets the new level run before the caller acts.
    /// </summary>
    static Pilot Untaught(int level, bool showsChapter = false)
    {
        var pilot = Pilot.Starts(() => []);
        Prefs.ShouldShowChapterPanel = showsChapter;
        Enrol(level, isTaught: false);
        return pilot.Waits(0.1f);
    }

    /// <summary>
    /// The oven is used twice. Without the spoon it must only give the instruction and stay
    /// untampered; with the spoon in his hand the same action must tamper with it.
    /// </summary>
    [Fact, Film("school-lesson-microwave")]
    public void The_first_level_leads_from_the_microwave_to_the_spoon_and_back()
    {
        var pilot = Untaught(1).Watches(3, frames: 2).Begins();
        var oven = World.Find<MicrowaveBlastReaction>()!;
        pilot.Works(oven).Sees("Move towards the metal utensil.").Shows();
        // The lesson's instruction has to stand alone: a general "Find something" or "Walk" line
        // beside it would send the player elsewhere.
        Assert.DoesNotContain(pilot.Reads, text => text.StartsWith("Find something") || text.StartsWith("Walk"));
        Assert.False(oven.isTampered);

        pilot.Fetches(PickableTypes.MetalUtensil).Sees("Go back to the microwave.").Shows().Works(oven);
        Assert.True(oven.isTampered && Prefs.isInteractionTutorialLast);
    }

    [Fact, Film("school-lesson-scratch")]
    public void The_second_level_teaches_the_scratch_until_she_has_felt_one()
    {
        var pilot = Untaught(2).Begins().Presses("Continue").Sees("Scratch Dame Vorla").Waits(2).Shows();
        // He can look about, and scratch the air.
        Hub.playerCam.Rotation = Turn.Yaw(Hub.playerCam.Angles.Y + 120);
        // A scratch that hits nothing must leave the instruction standing. It is looked for a full
        // second later and within only 0.1 s, so a text that vanished and came back late would
        // fail.
        pilot.Presses(Key.F).Waits(1).Sees("Scratch Dame Vorla", within: 0.1f);
        pilot.Aims(Hub.teacher, upAndDown: false);
        // IsPranked has to become true within half a second of the key. The further 1.2 s give the
        // instruction time to go before the next check.
        pilot.Presses(Key.F).WaitsUntil(() => InSchool.Teacher.IsPranked, within: 0.5f).Waits(1.2f);
        Assert.DoesNotContain(pilot.Reads, text => text.StartsWith("Scratch Dame Vorla"));

        // The scratch that the lesson asked for has no consequences; the next one does.
        pilot.Watches(12, frames: 3);
        // Twelve seconds after the lesson's scratch she must neither have caught him nor still be
        // pranked. That also clears the state for the second scratch, which has to start a chase.
        Assert.False(Hub.isPlayerCaught || InSchool.Teacher.IsPranked);
        pilot.Faces(() => Hub.teacher, within: 1).Presses(Key.F).Sees("Run till", within: 1);
        // The warp puts her at a fixed spot at once instead of letting her walk. From there the
        // chase may last up to 19 seconds, and the "Run till" text must be gone 0.1 s after it
        // ends.
        InSchool.Teacher.NavAgent.Warp(new(-10, 0, 5.8f));
        pilot.WaitsUntil(() => !InSchool.Teacher.IsPranked, within: 19).Waits(0.1f);
        Assert.DoesNotContain(pilot.Reads, text => text.StartsWith("Run till"));
    }

    [Fact, Film("school-lesson-throw")]
    public void In_the_third_level_she_stands_still_until_the_first_throw()
    {
        var pilot = Untaught(3).Begins().Waits(3).Shows();
        // Her position is taken before he walks and picks up the thing, and is later compared
        // exactly, so the smallest step of hers in between fails the test.
        var stood = Hub.teacher.Position;
        pilot.Holds(Key.W, 0.4f).Presses("Pick up").Waits(1).Shows();
        Assert.Equal(stood, Hub.teacher.Position);
        Assert.True(Ui.lookRegion.Active, "With something in his hand he may look for her");
        // Single fails on none as well as on two, so the third step has to be logged exactly once
        // by now.
        Assert.Single(EventLog.Lines, line => line.EndsWith(" Bonkfest:Tutorial2:Step3:Start"));

        pilot.Presses(Key.Q).Watches(1.2f, frames: 3).WaitsUntil(() => ThisLevel.tasks[0].IsDone);
        Assert.True(Prefs.isTeacherThrowTutorial);
    }

    [Fact]
    public void Scratched_before_the_lessons_throw_she_does_not_stand_still_after_it()
    {
        var (pilot, she) = (Untaught(3).Begins(), InSchool.Teacher);
        // The hit flag and the scratch are set by hand, so that she is already pranked when the
        // lesson's throw comes. The wait for ChasePropSound makes sure she has reacted before he
        // throws.
        she.isHitByObjectByPlayer = true;
        she.Scratched();
        pilot.WaitsUntil(() => she.TeacherState == TeacherState.ChasePropSound, within: 5);
        Hands("Burger");
        // He looks away from the bully.
        Hub.playerCam.Rotation = Turn.Yaw(90);
        // Success needs both at the same moment: she is no longer pranked and she moves along X. A
        // teacher who has calmed down but stands frozen would have a velocity of zero and run into
        // the 40 seconds.
        pilot.LooksAtTheFloor().Presses(Key.Q).Awaits(() => she is { IsPranked: false, NavAgent.Velocity.X: not 0 }, seconds: 40);
    }

    [Fact, Film("school-costumes")]
    public void A_costume_that_was_chosen_on_the_first_page_is_worn_in_the_level()
    {
        var pilot = Untaught(4, showsChapter: true).Waits(1);
        // Costume 2 is put into the wardrobe before the page is opened, so Cowgirl can be worn at
        // once, while Bunny, which he does not own, must show its condition.
        Wardrobe.Add(2);
        pilot
            .Presses("Costumes")
            .Waits(1)
            .Presses("Bunny")
            .Sees("Win 2 levels to get it")
            .Waits(1)
            .Presses("Cowgirl")
            .Waits(1)
            .Presses("Wear it")
            .Presses(Key.Escape);
        // Opening and closing the settings between choosing and beginning checks that another page
        // does not undo the choice.
        pilot.Presses("Settings").Waits(1).Shows().Presses(Key.Escape).Begins();

        Assert.Equal(2, Prefs.SelectedCostumeNumber);
        // The number chosen is the index into the costumes: 2 makes the third entry the only
        // active one. The music follows the same number, hence bgMusics[2] below.
        Assert.Equal([false, false, true, false], InSchool.Teacher.characterCostumeHandler.Costumes.Select(worn => worn.Active));
        Assert.Same(Band.bgMusics[2], Band.audioSource.Clip);
    }

    [Fact]
    public void A_full_costume_is_claimed_for_an_ad_and_she_wears_it_in_the_lesson()
    {
        var pilot = Pilot.Starts(() => []);
        // A fill amount of 1 means full. It has to be set after the pilot has started and before
        // Enrol, which is why Untaught is not used here.
        Resources.Get<CostumeData[]>("Costumes")![1].fillAmount = 1;
        Enrol(2, isTaught: false);
        pilot.Waits(0.1f).Begins();
        var claim = World.Find<CostumeFillerManager>()!.rewardButton;
        // The claim button appears with a delay, so the click waits for it. The lesson's text
        // afterwards shows that claiming leads on into the lesson.
        pilot.WaitsUntil(() => claim.Active).Waits(0.5f).Clicks(claim).Sees("Scratch Dame Vorla");
        Assert.True(Wardrobe.Has(1));
        Assert.Equal([false, true, false, false], InSchool.Teacher.characterCostumeHandler.Costumes.Select(worn => worn.Active));
    }

    [Fact]
    public void A_player_who_scratched_on_his_first_days_still_finds_her_costume_before_the_second_lesson()
    {
        // The pilot starts once and enrols twice, so what the scratch on the first level stored is
        // still there when the second is entered.
        var pilot = Pilot.Starts(() => []);
        Enrol(1, isTaught: false);
        pilot.Waits(0.1f).Begins().Presses(Key.F).Waits(1);
        // This guards the premise: unless the early scratch had marked the scratch lesson as
        // shown, the second half would test nothing special.
        Assert.True(Prefs.isSlapTutorialShown);
        Enrol(2, isTaught: false);
        pilot.Waits(0.1f).Begins();
        Assert.NotNull(World.Find<CostumeFillerManager>());
    }

    /// <summary>
    /// Half full must stay hidden and exactly 1 must show, so the limit itself counts as full.
    /// </summary>
    [Theory]
    [InlineData(0.5f, false)]
    [InlineData(1, true)]
    public void Between_two_lessons_the_costume_is_shown_only_when_it_is_full(float filled, bool isShown)
    {
        var pilot = Pilot.Starts(() => []);
        Resources.Get<CostumeData[]>("Costumes")![1].fillAmount = filled;
        // Both flags are set before Enrol, so that the level is entered as one in the middle of a
        // game, without the chapter page that would otherwise come first.
        ConstantDivadizediGame.isGameStarted = true;
        Prefs.ShouldShowChapterPanel = false;
        Enrol(4);
        pilot.Waits(0.5f);
        Assert.Equal(isShown, World.Find<CostumeFillerManager>() != null);
    }

    [Fact]
    public void The_first_page_leads_back_to_the_mini_game_without_an_ad()
    {
        var pilot = Untaught(4, showsChapter: true).Waits(1);
        // Ads that finish at once could pass unnoticed. With Instant off, an ad on the way would
        // hold him up, and the mini game has to be there within three seconds.
        Ads.Settings.Instant = false;
        pilot.Presses("Mini game").WaitsUntil(() => IsMiniGame, within: 3);
    }

    /// <summary>
    /// A device of null means that the item is used without one: water is dropped on the floor near
    /// a classmate, other things are thrown at him.
    /// </summary>
    [Theory]
    [InlineData("Ketchup", null, 7)]
    [InlineData("Screwdriver", "Vending machine", 7)]
    [InlineData("Soap", "Slide", 2)]
    [InlineData("Glue", "Rocking horse", 2)]
    [InlineData("Firecracker", "Sandpit", 5)]
    [InlineData("Confetti", "Confetti launcher", 5)]
    [InlineData("Water bottle", null, 4)]
    public void The_page_of_a_finished_task_comes_with_the_end_of_its_film(string item, string? device, int level)
    {
        var pilot = Attends(level);
        Hands(item);
        if (device != null)
            pilot.Works(World.FindAll<Offering>().Single(each => each.says == device));
        else if (item == "Water bottle")
            pilot.Faces(Classmate, within: 4).LooksAtTheFloor().Presses(Key.Q);
        else
            pilot.ThrowsAt(Classmate);
        // The && binds first, so this waits either for a close-up that already has its reaction or
        // for a school film. Only then is there a film to see out, and the page must follow within
        // 0.2 s.
        pilot.WaitsUntil(() => IsFilming && Hub.closeUp.Reaction != null || SchoolFilm.Current != null, within: 40).SeesTheFilmOut();
        pilot.Sees("to go!", within: 0.2f);
    }

    [Fact]
    public void What_an_open_task_needs_twinkles()
    {
        var pilot = Attends(7).Waits(1);
        // Twinkling sorts by name, so the expected names stand in alphabetical order, whatever
        // their order in the level.
        Assert.Equal(["Cream cake", "Ketchup", "Screwdriver"], Twinkling());
        // Counting the task directly finishes it without a throw. After the wait only the ketchup
        // may have lost its twinkle.
        ThisLevel.Count(TaskKind.Ketchup);
        pilot.Waits(1);
        Assert.Equal(["Cream cake", "Screwdriver"], Twinkling());

        // The pattern turns away both a thing without a "Twinkling" child, where Child gives null,
        // and one whose child is switched off.
        static IEnumerable<string> Twinkling() =>
            ThisLevel
                .Object.AllInChildren<PickableItemNew>()
                .Where(item => item.Thing.Child("Twinkling") is { Active: true })
                .Select(item => item.says)
                .Order();
    }

    [Fact]
    public void A_message_does_not_cover_the_pause_that_follows_it()
    {
        var pilot = Attends(7);
        Hands("Ketchup");
        // With the ketchup in his hand, key 1 gives this message instead of an ad. Pausing while
        // it is still up must remove it from what can be read.
        pilot.Presses(Key.D1).Sees("You are holding what you need!", within: 1).Presses(Key.Escape).Sees("Time out", within: 1);
        Assert.DoesNotContain("You are holding what you need!", pilot.Reads);
    }

    [Fact]
    public void A_close_up_clears_the_message_before_it()
    {
        var pilot = Attends(7);
        Hands("Ketchup");
        // The message is called up while he already faces the classmate, so that the throw on the
        // next line starts the close-up before the message could fade by itself.
        pilot.Faces(Classmate, within: 2.6f).Presses(Key.D1).Sees("You are holding what you need!", within: 0.5f);
        pilot.Presses(Key.Q).WaitsUntil(() => IsFilming, within: 1).Waits(0.1f);
        Assert.DoesNotContain("You are holding what you need!", pilot.Reads);
    }

    [Theory]
    [InlineData(2, "Soap", "Slide")]
    [InlineData(2, "Glue", "Rocking horse")]
    [InlineData(4, "Water bottle", null)]
    public void Nothing_is_sold_for_a_prank_that_only_waits_for_its_victim(int level, string item, string? device)
    {
        var pilot = Attends(level);
        // The task's index is looked up while the item still lies in the level, and later picks
        // the number key: index 0 gives D1, and the glue's index 1 gives D2.
        var task = ThisLevel.tasks.FindIndex(each => each.Takes(Nearest(thing => thing.says == item)));
        Hands(item);
        if (device != null)
            pilot.Works(World.FindAll<Offering>().Single(each => each.says == device));
        else
        {
            // He spills the water at the end of the hallway, so that nobody slips on it before he asks for a hint.
            Hub.player.Position = new(10.5f, 0, 0);
            pilot.Waits(0.1f).LooksAtTheFloor().Presses(Key.Q).WaitsUntil(() => World.Find<WaterPuddle>() != null, within: 2);
        }
        pilot.Waits(0.2f).Presses(Key.D1 + task).Waits(0.5f);
        Assert.Contains("Done! Now stand back and watch.", pilot.Reads);
        Assert.DoesNotContain("Watch an ad?", pilot.Reads);

        // The check runs again with each step until the task is done, not just once. With nothing
        // on offer the name is null, which differs from the item and passes.
        pilot.AfterStep = () => Assert.NotEqual(item, FlyingInventoryManager.instance!.currentPickableItem?.says);
        pilot.WaitsUntil(() => ThisLevel.tasks[task].IsDone, within: 40);
    }

    /// <summary>
    /// The {3} in the film's name is the fourth argument, the target, so each case gets its own
    /// film.
    /// </summary>
    [Theory, Film("school-led-{3}")]
    [InlineData(2, Key.D2, "Glue", "Rocking horse")]
    [InlineData(10, Key.D1, "Key", "Chest")]
    [InlineData(3, Key.D1, "Book", "DameVorla")]
    [InlineData(3, Key.D2, "Burger", "Bully")]
    public void After_a_hint_he_is_led_to_where_the_thing_in_his_hand_belongs(int level, Key hint, string item, string target)
    {
        var pilot = Attends(level);
        // A device is found by its text. If none matches, "Bully" stands for the level's bully and
        // any other target, here DameVorla, for the teacher.
        var place =
            World.FindAll<Offering>().Find(each => each.says == target)?.Object
            ?? (target == "Bully" ? ThisLevel.bully!.Object : Hub.teacher);
        pilot.Fetches(thing => thing.says == item);
        Assert.False(IsMarked(), "He has asked for no hint");

        // He drops the thing before asking, since with it in his hand the hint would only say that
        // he holds it. He then fetches it again, and the arrow must now lead to its place of use.
        pilot
            .Presses(Key.Q)
            .Waits(1)
            .GoesOn()
            .Presses(hint)
            .Presses("Yes")
            .WaitsUntil(() => badStundent.HintManager.instance!.currentHighlightedObject != null, within: 30)
            .Fetches(thing => thing.says == item);
        // Waits until the message has faded; otherwise it could cover the arrow in the pictures of this test.
        pilot.Waits(2);
        Assert.True(IsMarked());
        // Looking straight at the arrow brings it into view, and the sticker at the edge of the
        // screen, which stands in for it, must then disappear.
        Thrower.eye.Object.LookAt(badStundent.HintManager.instance!.ShownArrow!.Position);
        pilot.Waits(0.1f).Shows();
        Assert.False(IsAtTheEdge(Content.Screens.HudStickers.Arrow), "The arrow itself is in view");

        bool IsMarked()
        {
            // Player minus place points away from the target: with him at x = 3 and the target at
            // x = 1 he looks towards larger x. The target is thus behind him, and a marked one
            // needs the sticker at the edge.
            Hub.playerCam.Rotation = Turn.Towards(Hub.player.Position - place.Position);
            pilot.Waits(0.2f);
            return IsAtTheEdge(Content.Screens.HudStickers.Arrow);
        }
    }

    [Fact]
    public void What_a_hint_is_about_is_offered_before_what_he_looks_at()
    {
        var pilot = Attends(1);
        var (oven, spoon) = (World.Find<MicrowaveBlastReaction>()!, Nearest(item => item.says == "Spoon"));
        // Only Z survives from the mix, 30% of the way from the spoon to the oven; X and Y are
        // replaced. With the spoon at z = 0 and the oven at z = 10 he would stand at z = 3, within
        // reach of both.
        Hub.player.Position = Vector3.Lerp(spoon.Position, oven.Position, 0.3f) with { X = 5, Y = 0 };
        pilot.Aims(oven.objectCollider.Object, upAndDown: true);
        pilot.Waits(0.2f);
        // First the oven wins because he looks at it. The hint then has to turn the offer to the
        // spoon although his aim has not changed.
        Assert.Equal("Microwave", Ui.controls.offerText.Text);
        pilot.Presses(Key.D1).Sees("It is right beside you!").Waits(0.1f);
        Assert.Equal("Spoon", Ui.controls.offerText.Text);
    }

    [Fact]
    public void The_disco_ball_on_its_shelf_costs_an_ad()
    {
        var pilot = Attends(8);
        // Holding the ball is not enough to prove the ad, so the log is searched for the line that
        // says it was displayed.
        pilot.Works(Hub.disco!.InChildren<PickableItemNew>()!).WaitsUntil(() => Thrower.currentPickable == PickableTypes.DiscoBall);
        Assert.Contains(EventLog.Lines, line => line.EndsWith(" Bonkfest:Gameplay:PowerUp:DiscoBall:rAd:Displayed"));
    }

    [Fact, Film("school-cupboard")]
    public void He_steps_back_from_the_cupboards_door_and_takes_what_is_behind_it()
    {
        var pilot = Attends(7);
        var cupboard = World.Find<badStundent.InteractableItem>()!;
        // He starts two units in front of the door and walks towards it, so that he stands in the
        // door's way when it opens.
        Hub.player.Position = cupboard.Position + cupboard.Object.Forward * 2;
        pilot.StepsTowards(cupboard.Position, seconds: 1);
        pilot.Waits(0.5f).BeginsFilm().Sees("Cupboard").Shows().Presses(Key.E).Watches(0.5f, frames: 4);
        // The door's distance must land in a narrow band: below 1.05 he has not been moved clear
        // of it, above 1.3 he has been pushed too far.
        Assert.InRange(Flat(cupboard.doorTransform.Position), 1.05f, 1.3f);
        pilot.Fetches(item => item == cupboard.behind).Aims(cupboard.doorTransform, upAndDown: false);
        // With the spoon already in his hand the cupboard must still offer to close, which the
        // next step needs.
        pilot.StepsTowards(cupboard.doorTransform.Position, seconds: 0.5f).Sees("Cupboard").Sees("Close");

        // What he throws away outside can be picked up again even though the door is shut.
        pilot.Presses(Key.E).Sees("Open").LooksAtTheFloor().Presses(Key.Q).Waits(1).Works(cupboard.behind!);
        Assert.True(Thrower.IsHolding);
    }

    [Fact, Film("school-helps")]
    public void Hint_flying_item_and_offer_each_give_what_they_promise()
    {
        var pilot = Attends(7).Sees("The spoon is in the green cupboard").Presses(Key.D2).Presses("Yes").Sees("Follow the arrow").Shows();
        Assert.Equal(PickableTypes.Screwdriver, badStundent.HintManager.instance!.currentHighlightedObject!.itemType);
        // The arrow's sticker sits at the edge while the arrow is out of view and goes once he
        // looks at it, so both states are checked with the same arrow.
        Assert.True(IsAtTheEdge(Content.Screens.HudStickers.Arrow));
        Thrower.eye.Object.LookAt(badStundent.HintManager.instance.arrow.Position);
        pilot.Waits(0.2f);
        Assert.False(IsAtTheEdge(Content.Screens.HudStickers.Arrow));

        // Only what lies in another room is for sale, so he goes to the classroom.
        Hub.player.Position = new(-4, 0, 5);
        pilot.Presses("Fetch").Presses("Yes").WaitsUntil(() => Thrower.currentPickable == PickableTypes.Ketchup);
        // Nothing is offered in place of what he has paid for.
        pilot.Waits(70).LooksAtTheFloor().Presses(Key.Q);
        // His hands must be empty before the offer comes. Captured input shows that the game has
        // taken over again after he accepted.
        pilot.WaitsUntil(() => Ui.offers.vgpPanelEnabled, within: 60).Waits(1).Presses("Get it").WaitsUntil(() => Input.IsCaptured).Shows();
        // Either of the two things may be offered, so the test accepts both.
        Assert.Contains(Thrower.currentPickable, (PickableTypes[])[PickableTypes.DiscoBall, PickableTypes.Beehive]);
    }

    [Fact]
    public void The_arrow_to_a_thing_low_on_his_right_is_not_covered_by_the_scratch_button()
    {
        var pilot = Attends(7).Presses(Key.D2).Presses("Yes").Sees("Follow the arrow");
        // The point is given in the eye's own axes: 9 to the right, 9 down, 8 ahead. That is about
        // 48 degrees sideways, so the arrow's icon is driven towards the lower right, where the
        // button is.
        badStundent.HintManager.instance!.arrow.Position = Thrower.eye.Object.ToWorldPoint(new(9, -9, 8));
        pilot.Waits(0.1f).Shows();
        var arrow = World
            .FindAll<Image>()
            .Single(image => image.Picture == Content.Screens.HudStickers.Arrow && image.Object.ActiveInScene);
        var (icon, button) = (WidgetLayer.PlaceOf(arrow.Object)!.Value, WidgetLayer.PlaceOf(Ui.controls.slapBtn)!.Value);
        // The icon must share the button's column, or the vertical check below would prove
        // nothing.
        Assert.InRange(MathF.Abs(icon.Middle.X - button.Middle.X), 0, button.Size.X);
        // Two boxes are clear of each other once their middles are further apart than half their
        // summed heights: heights of 40 and 60 need more than 50. The order of the subtraction
        // also demands the smaller Y for the arrow.
        Assert.True(button.Middle.Y - icon.Middle.Y > (icon.Size.Y + button.Size.Y) / 2, $"The arrow is at {icon}, the button at {button}");
    }

    [Theory]
    [InlineData(2, true, "Soap", "Glue")]
    [InlineData(5, false, "Paint", "Confetti")]
    public void What_a_hint_or_a_task_is_about_is_offered_before_what_lies_nearer(int level, bool isHinted, string nearer, string wanted)
    {
        var pilot = Attends(level);
        if (isHinted)
            pilot.Presses(Key.D2).Presses("Yes").Sees("Follow the arrow");
        var (other, thing) = (Nearest(item => item.says == nearer), Nearest(item => item.says == wanted));
        // He stands beside the table with his back to both things.
        var away = Vector3.Normalize(Vector3.Cross(other.Position - thing.Position, Vector3.UnitY));
        // The cross product with the up axis gives a level direction at right angles to the line
        // between the two things: a line along x gives z. Half a unit that way the other thing is
        // nearer, and his back is turned to both, so neither distance nor gaze favours the wanted
        // one.
        Hub.player.MoveTo((other.Position + away * 0.5f) with { Y = 0 }, Turn.Towards(away));
        Hub.playerCam.Rotation = Turn.Towards(away);
        pilot.Waits(0.3f);
        Assert.Equal(wanted, Ui.controls.offerText.Text);
    }

    [Fact]
    public void An_offer_waits_for_the_end_of_a_finished_tasks_page()
    {
        var pilot = Attends(7);
        (Rhythm.Settings.IsKept, Rhythm.Settings.QuietStart, Rhythm.Settings.OffersApart) = (true, 0, 0);
        // With the quiet start and the gap between offers set to zero, an offer could come as soon
        // as this wait is over, so only the task's page can be what holds it back.
        pilot.Waits(62);
        ThisLevel.Count(TaskKind.Ketchup);
        pilot.WaitsUntil(() => Ui.tasks.mainTaskPanel!.Active, within: 4).Waits(1);
        Assert.False(Ui.offers.vgpPanelEnabled);
        pilot.Presses("Continue").WaitsUntil(() => Ui.offers.vgpPanelEnabled, within: 1);
        Assert.False(Ui.tasks.mainTaskPanel!.Active);
    }

    [Fact]
    public void A_hint_for_her_vases_leads_to_a_vase()
    {
        var pilot = Attends(8).Presses(Key.D2).Presses("Yes").Sees("Follow the arrow");
        Assert.Equal("Vase", badStundent.HintManager.instance!.currentHighlightedObject!.says);
        // Names are compared because there are several vases: whichever he fetches must count as
        // the one he needs.
        pilot.Fetches(item => item.says == "Vase").Presses(Key.D2).Sees("You are holding what you need!");
    }

    [Fact]
    public void Nothing_behind_his_back_is_offered_while_he_looks_into_the_chest()
    {
        var pilot = Attends(6);
        var (table, chest) = (Content.School.Places.ReadingTables[1].At, Content.School.Places.Chest.At);
        // The classmates are switched off so that none of them can block his way or his aim.
        Hub.AIKids.ForEach(kid => kid.Active = false);
        Hub.player.Position = Vector3.Lerp(table, chest, 0.4f) with { Y = 0 };
        pilot.Aims(table with { Y = 0.6f });
        pilot.Waits(0.2f);
        Assert.Equal("Globe", Ui.controls.offerText.Text);
        Assert.Equal("Globe", Taken());
        // Unlocking the things directly spares the key. While they were locked away, the globe
        // behind him was still offered; from now on, looking at the chest must leave the offer
        // empty.
        World.Find<ChestOpener>()!.itemInChest.ForEach(item => item.isLockedAway = false);
        Assert.Equal("", Taken());

        string Taken()
        {
            pilot.Aims(chest);
            pilot.Waits(0.2f);
            return Ui.controls.offerText.Text;
        }
    }

    [Fact]
    public void At_the_librarys_shelves_the_camera_does_not_lose_him()
    {
        var pilot = Attends(6);
        Hub.AIKids.ForEach(kid => kid.Active = false);
        Hub.teacher.Active = false;
        Ui.offers.StopAll();
        var lost = new List<string>();
        // Two columns, ten depths and eight directions make up to 160 poses. Failures are gathered
        // and not asserted at once, so that one run names every bad pose.
        foreach (var x in (float[])[-1.2f, 7.2f])
            for (var z = 4f; z < 9; z += 0.5f)
            for (var yaw = 0; yaw < 360; yaw += 45)
            {
                // A grid point with no walkable ground within 0.3 is skipped, since he could not
                // stand there.
                if (Navigation.Nearest(new(x, 0, z), 0.3f) is not { } place)
                    continue;
                Hub.player.MoveTo(place, Turn.Yaw(yaw));
                Hub.playerCam.Rotation = Turn.Of(Content.School.Timetable.LooksDown, yaw);
                pilot.Waits(0.8f);
                Vector3 head = Hub.player.Position + Vector3.UnitY,
                    seen = Thrower.eye.ToScreen(head),
                    way = head - Thrower.eye.Position;
                // The head counts as seen if it lies more than 0.4 in front of the camera and
                // inside the screen.
                var isInView = seen.Z > 0.4f && seen.X > 0 && seen.X < Screen.Width && seen.Y > 0 && seen.Y < Screen.Height;
                // The ray goes from the camera exactly as far as the head, so only a wall between
                // the two counts and not one behind him.
                if (!isInView || Physics.Ray(Thrower.eye.Position, way, way.Length(), Content.School.Words.Walls) != null)
                    lost.Add($"At {place:0.0}, looking {yaw} degrees");
            }
        Assert.Empty(lost);
    }

    [Fact]
    public void Once_the_chest_is_open_hint_and_flying_item_offer_its_bomb()
    {
        var pilot = Attends(10).WaitsUntil(() => Offered() == "Key", within: 7);
        // The key's offer must end once he has it. Waiting for null keeps the later wait for the
        // bomb from being met by a stale offer.
        pilot.Fetches(PickableTypes.ChestKey).WaitsUntil(() => Offered() == null).Works(World.Find<ChestOpener>()!);

        // The bomb is sold only to a player who has left it behind in another room.
        Hub.player.Position = new(10.5f, 0, 0);
        pilot.WaitsUntil(() => Offered() == "Fart bomb", within: 3).Presses(Key.D1).Presses("Yes").Sees("Follow the arrow");
        Assert.Equal("Fart bomb", badStundent.HintManager.instance!.currentHighlightedObject!.says);

        static string? Offered() => FlyingInventoryManager.instance!.currentPickableItem?.says;
    }

    [Fact]
    public void The_first_lesson_points_at_the_throw_button_only_while_he_aims_at_her()
    {
        var pilot = Attends(0).Fetches(PickableTypes.Tutorial);
        var hand = Ui.lessons.throwButtonHandTutorial!;
        // Turned 25 degrees to her side he would miss, so the hand must stay hidden. Aims then
        // returns whether he really has her in his sights.
        Hub.playerCam.Rotation = Turn.Towards(Hub.teacher.Position - Hub.player.Position) * Turn.Yaw(25);
        pilot.Waits(0.2f);
        Assert.False(hand.ActiveInScene);
        Assert.True(pilot.Aims(Hub.teacher, upAndDown: true));
        pilot.Waits(0.2f);
        Assert.True(hand.ActiveInScene);

        // A classmate in the way would get the burger instead of her.
        var classmate = Hub.AIKids[0];
        var (place, hers) = (classmate.Position, Vector3.Normalize((Hub.teacher.Position - Hub.player.Position) with { Y = 0 }));
        // A classmate walks by himself, so he is put back 0.8 in front of the player after each
        // step. The direction is flattened to keep him on the floor.
        pilot.AfterStep = () => classmate.Position = Hub.player.Position + hers * 0.8f;
        pilot.Waits(0.2f);
        Assert.False(hand.ActiveInScene);
        // The hook has to go first, or the next step would move the classmate into the line again.
        pilot.AfterStep = null;
        classmate.Position = place;
        pilot.Aims(Hub.teacher, upAndDown: true);
        pilot.Waits(0.2f);
        pilot.Presses(Key.Q).Waits(0.1f);
        Assert.False(hand.ActiveInScene);
    }

    [Fact, Film("school-first-throw")]
    public void In_the_first_lesson_nobody_walks_into_his_aim()
    {
        var pilot = Attends(0).Fetches(PickableTypes.Tutorial);
        var places = Hub.AIKids.ConvertAll(kid => kid.Position);
        pilot.BeginsFilm().Watches(40, frames: 4);
        // Each classmate is compared with his own place from before the 40 seconds. Up to 0.7 is
        // allowed, so small movements pass but a walk does not.
        Assert.All(Hub.AIKids.Zip(places), kid => Assert.InRange(Vector3.Distance(kid.First.Position, kid.Second), 0, 0.7f));
        Assert.True(pilot.Aims(Hub.teacher, upAndDown: true));
        pilot.Waits(0.2f).Shows();
        Assert.True(Ui.lessons.throwButtonHandTutorial!.ActiveInScene);
    }

    [Fact]
    public void The_first_lesson_can_be_paused_at_any_step()
    {
        var pilot = Attends(0);
        Pauses();
        // One approach may not bring him near enough, so it is repeated until the pick-up button
        // shows, which is the next step at which to pause.
        while (!Ui.controls.pickBtn.Active)
            pilot.Nears(Nearest(item => item.itemType == PickableTypes.Tutorial).Position);
        Pauses();
        pilot.Presses(Key.E).WaitsUntil(() => Thrower.IsHolding);
        Pauses();

        // A pause is complete only when input is captured again; without that wait the next step
        // would act on a game that is not yet running.
        void Pauses() => pilot.Presses(Key.Escape).Sees("Time out").Presses(Key.Escape).WaitsUntil(() => Input.IsCaptured);
    }

    [Fact, Film("school-pause")]
    public void Pause_stops_time_and_no_way_out_of_it_counts_the_level()
    {
        var pilot = Attends(6).Presses(Key.Escape).Waits(0.6f).Shows();
        Assert.Equal(0, Time.Scale);
        pilot.Presses(Key.Escape).WaitsUntil(() => Input.IsCaptured);

        // Pausing and resuming the session itself, without a key, must leave the player on the
        // pause page and not in a running game.
        Session.Pause(true);
        Session.Pause(false);
        pilot.Sees("Time out").Presses(Key.Escape).WaitsUntil(() => Input.IsCaptured);

        // The old level is kept in a variable because ThisLevel will mean the new one after the
        // restart. Its end shows that the restart has happened.
        var level = ThisLevel;
        pilot.Presses(Key.Escape).Presses("Again").WaitsUntil(() => !level.Exists()).Waits(0.1f).Begins();
        pilot.Presses(Key.Escape).Presses("Home").Presses("Leave").WaitsUntil(() => SceneNames.Menu.IsActive());
        Assert.Equal((6, 0, 1f), (Prefs.LevelNumber, Prefs.CompletedLevels, Time.Scale));
    }

    /// <summary>
    /// Each case names the method to send, the scene it leads to, whether the level counts (1 or
    /// 0), and the events expected in order.
    /// </summary>
    [Theory]
    [InlineData("LevelCompleteHome", "Menu", 1, "LevelComplete:Home:Tap LevelComplete:Home:iAdLoaded LevelComplete:Home:iAdShow")]
    [InlineData("Home", "Menu", 0, "LevelComplete:Home:Tap LevelComplete:Home:iAdLoaded LevelComplete:Home:iAdShow")]
    [InlineData("ShowAdAndComplete", "Menu", 0, "TaskPanel:Next:Tap TaskPanel:Next:iAdLoaded TaskPanel:Next:iAdShow")]
    [InlineData("HomeMiniGame", "Menu", 0, "Home:Tap iAdLoaded iAdShow")]
    [InlineData("NoThanksRevivePanel", "Menu", 0, "Gameplay:Revive:NoThanks:Tap")]
    [InlineData(
        "PauseHome",
        "School",
        0,
        "PauseScreen:Home:Tap PauseScreen:Home:iAdLoaded PauseScreen:Home:iAdShow Admob:iAd:FirstTimeAdNotShown"
    )]
    [InlineData(
        "FillerScreenContinuePressed",
        "School",
        1,
        "TaskPanel:Continue:Tap LevelComplete:Show TaskPanel:Next:Tap TaskPanel:Next:iAdLoaded TaskPanel:Next:iAdShow"
    )]
    [InlineData("WinMiniGame", "School", 0, "BossMode:Win:Tap BossMode:Win:iAdLoaded BossMode:Win:iAdShow")]
    [InlineData("LevelComplete", "School", 0, "LevelComplete:Next:Tap")]
    [InlineData("RestartWithIad", "School", 0, "")]
    public void A_way_out_reports_saves_and_leads_where_it_should(string exit, string scene, int counted, string told)
    {
        var pilot = Attends(4).WaitsUntil(() => SchoolAds.HasInterstitial);
        // The level and the number of log lines are taken before the exit is sent, so that only
        // its own events are compared. Names ending in "MiniGame" go to the mini game, the others
        // to Ui.
        var (level, before) = (ThisLevel, EventLog.Lines.Count());
        (exit.EndsWith("MiniGame") ? (Component)Ui.miniGame : Ui).Send(exit);
        pilot.WaitsUntil(() => !level.Exists());

        var events = EventLog.Lines.Skip(before).Select(line => line.Split(" design Bonkfest:")).Where(halves => halves.Length == 2);
        // Admob events are left out unless they contain "First", which is why the pause case alone
        // lists one.
        Assert.Equal(
            told,
            string.Join(' ', events.Select(halves => halves[1]).Where(each => !each.StartsWith("Admob:") || each.Contains("First")))
        );
        // The count is used twice: a counted exit from level 4 gives one completed level and level
        // 5, any other leaves 0 and 4.
        Assert.Equal((scene, counted, 4 + counted), (Scenes.Active, Prefs.CompletedLevels, Prefs.LevelNumber));
    }
}
