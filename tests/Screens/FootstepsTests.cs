/*
 * Plays levels of the game through a scripted player and checks the trail of footprints that
 * guides him to his next target: what it costs, where it leads, when it is held back, and which
 * arrows, marks and lessons go with it. A test starts a level, sets the wallet and the places of
 * the player and the neighbour, then asks for a trail with F or reveals a hint with H. It then
 * waits until the guide has an active path and its coroutine has stopped, because only then is the
 * last print the real end of the trail. The expectations are read from the shared guide, wallet
 * and hub. Those are static, so tickets and stars have to be set after the level has begun and
 * before the key is pressed.
 */
using Content;
using static Tests.Helps;

namespace Tests;

public class FootstepsTests
{
    /// <summary>
    /// Looked up again at each use and not kept in a field, so a test reads the guide that is
    /// current at that moment.
    /// </summary>
    static FootstepsGuideManager Guide => FootstepsGuideManager.instance!;
    /// <summary>
    /// A new list at each use, holding only the prints that are active now, in the order of the
    /// trail: [0] is next to the player and [^1] is at the target. Prints vanish as he passes them,
    /// so an index means another print after he has moved. A test that needs fixed places has to
    /// copy the positions first.
    /// </summary>
    static List<SceneObject> Prints => Guide.footStepsAll.FindAll(step => step.Active);

    /// <summary>
    /// Waits for the button to turn up in the hand before a test goes on, since it isn't there from
    /// the first frame. Tests about the lesson use OnTheDrive directly, because there the button
    /// must still be missing.
    /// </summary>
    static Pilot WithTheButton(int tickets) => OnTheDrive(tickets: tickets).WaitsUntil(() => Hand.Find("Footsteps") != null).Waits(0.1f);

    [Fact, Film("hud-footsteps")]
    public void A_ticket_buys_one_trail_that_leads_to_the_next_thing_and_goes_with_it()
    {
        // F is pressed three times in all: twice at once and again 0.8 seconds later. Of the two
        // tickets one must be left, so the presses while the trail is being laid neither buy a
        // second one nor cancel the first.
        var pilot = WithTheButton(tickets: 2).Presses(Key.F).Presses(Key.F).Shows().Waits(0.8f).Presses(Key.F);
        pilot.WaitsUntil(() => Guide is { activePath: true, isCoroutineRunning: false }).Shows();
        Assert.Equal(1, Wallet.currentTickets);
        var lipstick = pilot.Finds("LIPSTICK").Position;
        // The first print may be up to 2 units from him and the last up to 2.5 from the lipstick,
        // as the prints are on the floor and the thing needn't be.
        Assert.InRange(Vector3.Distance(Prints[0].Position, Hub.player!.Position), 0, 2);
        Assert.InRange(Vector3.Distance(Prints[^1].Position, lipstick), 0, 2.5f);

        // The index is taken from the whole trail. After the walk the same property starts with a
        // print that was in the middle before, which is why Prints[0] is beside him again in the
        // next check.
        pilot.WalksTo(Prints[Prints.Count / 2].Position).Shows();
        // He can't follow it back, since what he has passed is gone.
        Assert.InRange(Vector3.Distance(Prints[0].Position, Hub.player!.Position), 0, 1);
        // Counts from the end of what is left, so he stops short of the lipstick with some prints
        // still before him. That way it is the taking, and not the walking, that has to clear the
        // rest.
        pilot.WalksTo(Prints[^3].Position).LooksAt("LIPSTICK").Shows();
        pilot.Takes("LIPSTICK").Waits(1.5f);
        Assert.Empty(Prints);
        // One thing found moves the counter on by one, although F was pressed three times.
        Assert.Equal(1, Guide.footstepCounter);
    }

    /// The hint brings the same footprints. In the first step it would cost a star, unless he sees the lipstick already.
    [Theory]
    [InlineData("Ep3Lvl5Moustache", ItemName.NONE, 8, 34, 0, false)]
    [InlineData("Ep3Lvl5Moustache", ItemName.NONE, 4.8f, 19, 3.2f, true)]
    [InlineData("Ep1Lvl4Cat", ItemName.BEAR_TRAP, 8, 10, 0, true)] // the instruction names the place
    public void Footprints_are_free_where_the_hint_is(string level, ItemName takes, float x, float z, float y, bool isFree)
    {
        // The data rows give x, z and then y, while the vector below takes x, y, z. The second
        // row, 4.8, 19, 3.2, therefore puts him upstairs at (4.8, 3.2, 19).
        var pilot = Pilot.Plays(level).WatchesTheOpening().IsOverlooked();
        // With this flag on, a trail is paid for with an ad and the tickets aren't touched, so it
        // must be off for the ticket counts below to mean anything.
        Constant.FootStepRadNew = false;
        Wallet.currentTickets = 2;
        // Called after the flag and the wallet are set, so that the price tag shown on the button
        // fits them. The next check makes sure that the tag is there to begin with, or its absence
        // later would prove nothing.
        Guide.InitCheckRewardType();
        Assert.True(Guide.ticketPrice.Active);
        if (takes != ItemName.NONE)
            pilot.Takes(takes).Waits(1);
        pilot.Stands(new(x, y, z)).Waits(0.5f);
        // The price tag has to go by itself once he stands where the trail is free, before he
        // presses anything. Half a second is allowed for that.
        Assert.Equal(!isFree, Guide.ticketPrice.Active);
        pilot.Presses(Key.F).WaitsUntil(() => Guide.activePath, 3, "the trail");
        // Two tickets stay two where the trail is free, and become one where it isn't. The tag and
        // the charge are checked separately, as one could be right without the other.
        Assert.Equal(isFree ? 2 : 1, Wallet.currentTickets);
        pilot.Presses(Key.H).Waits(0.6f).Presses("Reveal").Waits(1);
        Assert.Equal(0, Wallet.currentStars);
    }

    /// Footprints would end where he stands, or call him out of hiding.
    [Fact]
    public void Nobody_is_sold_footprints_that_he_does_not_need()
    {
        var pilot = WithTheButton(tickets: 1).IsOverlooked();
        // Puts him 1.2 units beside the lipstick and 0.7 below it, near enough to be told that it
        // is in front of him instead of being sold a trail.
        pilot.Stands(pilot.Finds("LIPSTICK").Position + new Vector3(1.2f, -0.7f, 0)).Presses(Key.F).Sees("right in front of you").Waits(1);
        // The second half tries the key from inside a hiding place. The advice to stay hidden is
        // awaited first, so that F is pressed when he is known to be under cover.
        pilot.Takes("LIPSTICK").Uses("Her portrait").Sees("Hide in").TakesCover().Sees("Stay hidden and watch").Presses(Key.F).Waits(2);
        // Both values are compared at once after both attempts: the only ticket is still there and
        // no print is lying.
        Assert.Equal((1, 0), (Wallet.currentTickets, Prints.Count));
    }

    /// <summary>
    /// With nothing locked the trail uses the front door, and with only that door locked it avoids
    /// it. With all five locked it uses the front door again, so a lock makes a way worse but
    /// doesn't rule it out when there is no other.
    /// </summary>
    [Theory]
    [InlineData(new Door[0], true)]
    [InlineData(new[] { Door.Front }, false)]
    [InlineData(new[] { Door.Back, Door.Front, Door.Side, Door.Terrace, Door.Sliding }, true)] // there is no other way
    public void A_trail_goes_round_a_locked_door(Door[] locked, bool takesTheFrontDoor)
    {
        // He starts from the front path, where the front door is the natural way in. The doors are
        // locked only after that and before F, because the way is chosen when the trail is laid.
        var pilot = WithTheButton(tickets: 1).WalksTo("front path");
        var doors = Hub.doorLockManager;
        foreach (var door in locked)
            doors.At(door).isLocked = true;
        pilot.Presses(Key.F).WaitsUntil(() => Guide is { activePath: true, isCoroutineRunning: false });
        // A trail counts as using the door if some print lies within 1.2 units of it.
        Assert.Equal(takesTheFrontDoor, Prints.Any(print => Vector3.Distance(print.Position, doors.At(Door.Front).Position) < 1.2f));
    }

    /// All doors are bolted, and he has come in through the kitchen window.
    [Fact, Film("footsteps-window")]
    public void Where_every_door_is_bolted_a_trail_leads_in_and_out_through_a_window()
    {
        var pilot = LaterChapters.ClimbsIn(Pilot.Plays("ItchingPowderLevel").WatchesTheOpening().IsOverlooked());
        // The kitchen is on the side of the smaller x. He clambers from 14.8 to 17.3, which is
        // outside, so that the first trail has to lead back in to the blender lid.
        pilot.WalksTo(14.8, 0, 23.5).Clambers(17.3, 23.5).Stands(new(21.5f, 0, 25));
        (Wallet.currentStars, Wallet.currentTickets) = (1, 0);
        pilot.BeginsFilm().Presses(Key.H).Presses("Reveal").Waits(1).Presses(Key.Escape);
        // The position is looked up after the hint has been revealed and before the wait for the
        // trail. The lid stays where it is, so it can serve as the expected end.
        LeadsThroughTheWindow(to: pilot.Finds("BLENDER_LID").Position);
        pilot.LooksAt(Prints[2]).Waits(0.5f).Shows();

        // Goes in by the same window to fetch both things. The powder is then dropped outside at
        // (19, 0, 26) and he is put inside at (12, 0, 21), so the second trail has to lead the
        // other way.
        pilot.WalksTo(17.3, 0, 23.5).Clambers(14.8, 23.5).Takes(ItemName.BLENDER_LID).Takes(ItemName.ITCHPOWDER).Sees("Dust her towel");
        pilot.Stands(new(19, 0, 26)).Drops().Sees("Pick up the itching powder again").Stands(new(12, 0, 21));
        // The first reveal used up the only star, so the second needs a new one.
        Wallet.currentStars = 1;
        pilot.Presses(Key.H).Presses("Reveal").Waits(1).Presses(Key.Escape);
        LeadsThroughTheWindow(to: pilot.Finds("ITCHPOWDER").Position);

        // Shared by the way in and the way out. A print on each side of the sill, near x 17.2 and
        // near x 14.8, shows that the trail really crosses the window and doesn't just pass it. No
        // print within 1 unit of the side door shows that it doesn't also try the bolted way.
        void LeadsThroughTheWindow(Vector3 to)
        {
            pilot.WaitsUntil(() => Guide is { activePath: true, isCoroutineRunning: false }, 20, "the trail");
            Assert.InRange(Vector3.Distance(Prints[^1].Position, to), 0, 2.5f);
            Assert.Contains(Prints, print => Vector3.Distance(print.Position, new(17.2f, 0, 23.5f)) < 0.6f);
            Assert.Contains(Prints, print => Vector3.Distance(print.Position, new(14.8f, 0, 23.5f)) < 0.6f);
            Assert.DoesNotContain(Prints, print => Vector3.Distance(print.Position, Hub.doorLockManager.At(Door.Side).Position) < 1);
        }
    }

    /// <summary>
    /// Each start is outside the rectangle that the prints must avoid (x from 2 to 12, z from -8 to
    /// -1): one has a smaller x, one a smaller z, one a larger x and one a larger z. A start inside
    /// it would make the last check fail with the first print.
    /// </summary>
    [Theory]
    [InlineData(-3.6f, -4.5f)] // the shed
    [InlineData(2, -9.2f)] // on the far side
    [InlineData(13.5f, -7)]
    [InlineData(8, 7)] // the house
    public void From_each_side_of_the_frozen_pool_a_trail_leads_round_it_to_the_thin_ice(float x, float z)
    {
        var pilot = Pilot.Plays("Ep13Lvl1Ice").WatchesTheOpening().IsOverlooked().Takes(ItemName.HAMMER).Stands(new(x, 0, z));
        Wallet.currentTickets = 1;
        // The wallet is changed behind the guide's back, so the guide has to be told before F is
        // pressed.
        Guide.Update_Tickets();
        pilot.Presses(Key.F).Waits(0.3f);
        // The key may lead to an ad question first or lay the trail directly. Both are accepted
        // here, since this test is about the way and not the price.
        if (pilot.Reads.Contains("Watch an ad?"))
            pilot.Presses("Yes");
        pilot.WaitsUntil(() => Guide is { activePath: true, isCoroutineRunning: false });
        // This allows an end with z from -1.5 to 0.9, and the next check forbids any print with z
        // between -8 and -1 there. Together they put the end at the near edge of the pool, between
        // -1 and 0.9.
        Assert.InRange(Vector3.Distance(Prints[^1].Position, new(10.4f, 0, -0.3f)), 0, 1.2f);
        Assert.DoesNotContain(Prints, print => print.Position is { X: > 2 and < 12, Z: > -8 and < -1 });
    }

    [Fact]
    public void A_trail_leads_round_the_room_that_she_is_in()
    {
        // The test can't begin before she is in the living room, so he waits until her position
        // falls into its corner on the ground floor.
        var pilot = Pilot.Plays("Ep1Lvl4Cat").IsOverlooked().WaitsForHer(she => she is { X: < 5.5f, Y: < 1, Z: > 15.5f });
        Wallet.currentTickets = 1;
        Guide.Update_Tickets();
        // He is in front of the terrace door. The shortest way to the cellar leads through the living room, where she is.
        Hub.player!.Position = new(-3, 0, 17);
        // Here the ad question is expected, unlike in the pool test: if it doesn't come, pressing
        // "Yes" has nothing to press.
        pilot.Presses(Key.F).Presses("Yes").WaitsUntil(() => Guide is { activePath: true, isCoroutineRunning: false });
        // The limits on Y belong to the check. The cellar lies below this room and the upper floor
        // above it, and a print there with the same x and z is no mistake.
        Assert.DoesNotContain(Prints, print => print.Position is { X: > 0.5f and < 5.5f, Y: > -1 and < 1, Z: > 15.5f and < 25 });
    }

    /// While she comes in from the garden, a trail into the hall would lead him straight to her.
    [Fact]
    public void A_trail_waits_while_she_is_on_her_way_to_where_it_leads()
    {
        var pilot = Pilot
            .Plays("Ep9Lvl1")
            .WatchesTheOpening()
            .Uses("A colour note")
            .Waits(1)
            .Presses(Key.Escape)
            .Sees("the other colour note");
        Wallet.currentStars = 1;
        pilot.Stands(new(4, 0, 21)).Presses(Key.H).Presses("Reveal").Waits(1).Presses(Key.Escape);
        // More than three prints must lie there first. Otherwise their absence further down could
        // mean that the trail had never come.
        pilot.WaitsUntil(() => Prints.Count > 3, 5, "a trail");
        pilot.Sees("Wait here till ", within: 40).Waits(1);
        // The trail has to be gone while she is still on the garden side, at z below 9, and not
        // only when she is already in the hall.
        Assert.Equal((0, true), (Prints.Count, Hub.neighbor.Position.Z < 9));
        // She is dazed, but not for long enough to let a trail lead him past her.
        Hub.alertComponent.lineOfSight.DazedUntil = Time.Now + 1.2f;
        // Her daze lasts 1.2 seconds and this takes 1, so the check below is made while she is
        // still dazed.
        pilot.Waits(1);
        Assert.Empty(Prints);
        // The trail comes back once she has crossed the hall and is in the kitchen.
        pilot.WaitsUntil(() => Prints.Count > 3, 30, "the trail again").Sees("Where: the hall, below the mirror");
        // Checked at the moment when the prints are back, so a trail that returned while she was
        // still crossing the hall would fail here.
        Assert.True(Hub.neighbor.Position is { X: > 9, Z: > 18 });
    }

    /// Time stands still while he looks at his hints, but he is no slower for that.
    [Fact]
    public void A_player_who_has_opened_a_page_on_his_way_is_still_warned_of_her()
    {
        var pilot = Pilot.Plays("Ep9Lvl1").WatchesTheOpening().Uses("A colour note").Waits(1).Presses(Key.Escape);
        Wallet.currentStars = 1;
        pilot.Stands(new(4, 0, 21)).Presses(Key.H).Presses("Reveal").Waits(1).Presses(Key.Escape);
        // He follows the trail a little and only then opens the page for a second, so the pause
        // falls in the middle of his way. What follows needs the warning to come all the same.
        pilot.WaitsUntil(() => Prints.Count > 3, 5, "a trail").WalksTo(Prints[1].Position).Presses(Key.H).Waits(1).Presses(Key.Escape);
        pilot.Stands(new(4, 0, 21)).Sees("till she ", within: 40);
    }

    /// She has chased him to the foot of the stairs and lost him there. He is on the landing, and has to go down.
    [Fact]
    public void No_trail_leads_past_her_while_she_looks_round_for_him()
    {
        var pilot = Pilot.Plays("Ep4Lvl6Piano").WatchesTheOpening().Stands(new(4.2f, 3.2f, 10.8f)).Takes(ItemName.RADIO).Waits(2);
        Wallet.currentStars = 1;
        // He stands on the upper floor, whose height is 3.2, with the hint revealed before the
        // chase begins. The trail is thus already wanted when she loses him.
        pilot.Stands(new(6.5f, 3.2f, 13)).Presses(Key.H).Presses("Reveal").Waits(1).Presses(Key.Escape);
        var she = Hub.neighbourController;
        pilot.ShakesHerOffOnTheStairs().Waits(0.6f);
        // She will come upstairs again, so the trail leads him to a hiding place there.
        pilot.Sees("Hide in the dark wardrobe of the dressing room till she is out of the way", 0.5f);
        // The advice is only worth something while she is still looking round. This makes sure
        // that she hadn't already moved on when it appeared.
        Assert.Equal(Doing.Pausing, she.Doing);
        // Heights from 3 to 4 take in the upper floor at 3.2 and leave out the stairs and the hall
        // at 0.
        Assert.All(Prints, print => Assert.InRange(print.Position.Y, 3, 4));
    }

    /// She lost him in the hall, and will go back to the study in a moment. His way leads through the hall too.
    [Fact]
    public void Nobody_is_sent_into_the_room_in_which_she_looks_round_for_him()
    {
        var pilot = Pilot.Plays("Ep2Lvl4Childhood").WatchesTheOpening().Stands(new(6.5f, 3.2f, 13)).Waits(0.5f);
        Wallet.currentStars = 1;
        pilot.Presses(Key.H).Presses("Reveal").Waits(1).Presses(Key.Escape);
        var she = Hub.neighbourController;
        pilot.ShakesHerOffOnTheStairs().Waits(0.6f);
        // Looks again every 0.2 seconds for as long as she is looking round, so that a short lapse
        // in the advice shows up as well. The loop ends as soon as she does anything else.
        for (; she.Doing == Doing.Pausing; pilot.Waits(0.2f))
        {
            // Fails on null too, so there must be some advice at each look, and it must be the
            // kind that names no moment but her being out of the way.
            Assert.EndsWith("till she is out of the way", Guide.SaysToWait);
            // He may have no prints at all during this time. If there are some, none may go down
            // towards the hall.
            Assert.All(Prints, print => Assert.InRange(print.Position.Y, 3, 4));
        }
    }

    /// She has her eyes shut, but wakes up if he walks into her, even if the film of the level that he has just won switched her sight off.
    [Fact]
    public void No_trail_leads_into_the_arms_of_the_sleepwalker()
    {
        // The flag is static, so it can outlast a level. The test sets it on purpose, to show that
        // what is left over from an earlier level doesn't make the guide overlook her.
        var pilot = Pilot.Plays("Ep5Lvl1Bot", remembers: () => LineOfSight.deactive = true).WatchesTheOpening();
        // Upstairs, there is no other way round her.
        pilot.Stands(new(4.6f, 3.2f, 20.7f));
        Wallet.currentTickets = 1;
        Guide.Update_Tickets();
        var she = Hub.neighbourController;
        // She is put at one end of the landing and sent to (5, 3.2, 21), half a unit from where he
        // stands. Her way and his way out are therefore the same.
        she.NavAgent.Warp(new(9, 3.2f, 18));
        she.NavAgent.Destination = new(5, 3.2f, 21);
        pilot.Waits(0.2f).Presses(Key.F).Sees("till she ", within: 1);
        Assert.Empty(Prints);
        // Now she is on the ground floor, with a goal that keeps her there. The same key must now
        // give a trail, which shows that she was the only reason for holding it back.
        she.NavAgent.Warp(new(-7, 0, 30));
        she.NavAgent.Destination = new(-8, 0, 20);
        pilot.Waits(3).Presses(Key.F).WaitsUntil(() => Prints.Count > 3, 5, "the trail");
    }

    /// From the pool, the shortest way to the kitchen leads through the dining room.
    [Fact]
    public void The_trail_leads_round_the_room_that_she_sits_in()
    {
        var pilot = Pilot.Plays("Ep14Lvl1Dog").WatchesTheOpening().Stands(new(16.4f, 0, 7.6f));
        Wallet.currentTickets = 1;
        Guide.Update_Tickets();
        // Single fails unless exactly one room has this name, so a renamed or doubled room is
        // noticed here and not by a check that passes for want of a match.
        var (she, dining) = (Hub.neighbourController, World.FindAll<Room>().Single(room => room.Object.Name == "Dining"));
        she.wayPointMovement.CutTaskShort(600);
        // She is put into the dining room before F is pressed, because the way is chosen around
        // where she is at that time.
        she.NavAgent.Warp(new(11.7f, 0, 13.6f));
        pilot
            .Waits(0.2f)
            .Presses(Key.F)
            .Presses("Yes")
            .WaitsUntil(() => Guide is { activePath: true, isCoroutineRunning: false }, 8, "the trail");
        Assert.True(Vector3.Distance(Prints[^1].Position, Guide.NextTarget!.Position) < 3);
        // A print lies on the floor, so the room is looked up one unit above it, well inside the
        // room's height.
        Assert.DoesNotContain(Prints, print => Room.At(print.Position + Vector3.UnitY) == dining);
    }

    /// She stands outside the back door, looking at it. That door is on the shortest way to the launch pad.
    [Fact]
    public void The_arrow_hangs_where_the_trail_leads()
    {
        var pilot = Pilot.Plays("Ep12Lvl1Rocket").WatchesTheOpening().Takes(ItemName.GLUE).Stands(new(9.3f, 0, 21));
        Wallet.currentStars = 1;
        Hub.wayPointMovement.CutTaskShort(600);
        Hub.neighbourController.EnableLineOfSight();
        // Done after her sight is switched on and before the hint is revealed, so that the guide
        // finds her at the back door when it first looks for a way.
        Hub.neighbor.MoveTo(new(8, 0, 6), Quaternion.Identity);
        pilot.Presses(Key.H).Presses("Reveal").Waits(1).Presses(Key.Escape);
        pilot.WaitsUntil(() => Guide is { activePath: true, isCoroutineRunning: false }, 30, "the trail");
        // The guide has an arrow of its own, which is left out. Exactly one other may be running,
        // the one for the step itself, and its target is what the trail has to reach.
        var arrow = TargetArrowHandler.Running.Single(arrow => arrow != Guide.TargetArrowHandler_).targetPos;
        // Compared in x and z only, since the arrow hangs in the air and the prints are on the
        // ground.
        Assert.Contains(Prints, print => Vector2.Distance(new(print.Position.X, print.Position.Z), new(arrow.X, arrow.Z)) < 1.5f);
    }

    /// She comes out of her bedroom and goes down the stairs. He stands on the landing, in plain sight of her way.
    [Theory]
    [InlineData(7.4f, 24)] // behind her back
    [InlineData(8.8f, 11.5f)] // behind the banister
    public void Nobody_is_told_to_wait_in_plain_sight_of_her_way(float x, float z)
    {
        var pilot = OnTheLanding(new(x, 3.2f, z), out var sees);
        // OnTheLanding leaves her unable to notice him while he gets into place. Giving the box
        // its former size back lets her see, without which the test could never fail.
        Hub.alertComponent.lineOfSight.Get<BoxCollider>()!.Size = sees;
        pilot.WaitsUntil(() => Guide.SaysToWait != null, 60, "her to come");
        // Stays true once it has been true. If she sees him a moment after the words have gone
        // from the screen, it is still the fault of the advice.
        var isToldToWait = false;
        pilot.AfterStep = () =>
        {
            isToldToWait |= pilot.Reads.Any(text => text.StartsWith("Wait here"));
            // Being seen is only a failure after he was told to wait. If she spots him before any
            // such advice, the test ends without one, as the wait below also stops when she is
            // alert.
            Assert.False(isToldToWait && Hub.neighbourController.isAlert);
        };
        pilot.WaitsUntil(() => Hub.neighbor.Position.Y < 0.1f || Hub.neighbourController.isAlert, 20, "her to go downstairs");
    }

    [Fact]
    public void When_she_comes_his_way_his_trail_leads_to_the_hiding_place_that_he_is_told_and_then_on_to_the_thing()
    {
        var pilot = OnTheLanding(new(7.4f, 3.2f, 24), out var sees);
        Hub.alertComponent.lineOfSight.Get<BoxCollider>()!.Size = sees;
        // Her remaining time is set to zero only when he is in place and she can see, so that she
        // sets out under the conditions that the test is about.
        Hub.wayPointMovement.remainingTimeToMoveToPlayer = 0;
        // While there is no advice the comparison with true gives false, so the wait simply goes
        // on.
        pilot.WaitsUntil(() => Guide.SaysToWait?.StartsWith("Hide") == true, 60, "her to come");
        pilot.WaitsUntil(() => Guide is { activePath: true, isCoroutineRunning: false }, 4, "a trail to the hiding place");
        // The spot is found by its wording in the advice. The test therefore follows whatever
        // place the game picks, and the trail is compared with the place that the player really
        // reads.
        var told = World.FindAll<HidingSpot>().Find(spot => Guide.SaysToWait!.Contains(spot.called))!;
        Assert.InRange(Vector3.Distance(Prints[^1].Position, told.SpawnPoint!.Position), 0, 2);
        pilot.TakesCoverIn(told).Sees("Stay hidden till ", 2);
        // The trail to the hiding place also has an active path and a finished coroutine. Only the
        // missing advice tells the two apart, so it is part of the condition.
        pilot.WaitsUntil(() => Guide is { activePath: true, isCoroutineRunning: false, SaysToWait: null }, 90, "the trail to the thing");
        Assert.InRange(Vector3.Distance(Prints[^1].Position, Guide.NextTarget!.Position), 0, 3);
    }

    /// The pan that he has thrown calls her to the kitchen, where he is.
    [Fact]
    public void A_player_who_has_just_called_her_is_led_to_a_hiding_place_at_once()
    {
        var pilot = Pilot.Plays("Ep3Lvl9Clothes").WatchesTheOpening().Takes(ItemName.MATCH_BOX).Takes(ItemName.SAUCE_PAN);
        Wallet.currentStars = 1;
        // He drops the pan before the hint is revealed, so she is already on her way when he asks
        // for help.
        pilot.Chooses(ItemName.SAUCE_PAN).Drops().Sees("Burn her clothes").Presses(Key.H).Presses("Reveal").Waits(1);
        pilot.Presses(Key.Escape).WaitsUntil(() => Guide.SaysToWait?.StartsWith("Hide") == true, 2, "the advice to hide");
        // From here on, no step may show him a text about the alarm clock, whatever else he is
        // told.
        pilot.AfterStep = () => Assert.DoesNotContain(pilot.Reads, text => text.Contains("alarm clock"));
        var told = World.FindAll<HidingSpot>().Find(spot => Guide.SaysToWait!.Contains(spot.called))!;
        pilot.WaitsUntil(() => Guide is { activePath: true, isCoroutineRunning: false }, 5, "a trail");
        Assert.InRange(Vector3.Distance(Prints[^1].Position, told.SpawnPoint!.Position), 0, 2);
        // This replaces the check on the alarm clock, so from here on only her alertness is
        // watched: he must reach the place and stay there until the trail returns without being
        // seen once.
        pilot.AfterStep = () => Assert.False(Hub.neighbourController.isAlert, $"She sees him at {Hub.player!.Position:0.0}");
        pilot.TakesCoverIn(told);
        pilot.WaitsUntil(() => Guide is { activePath: true, isCoroutineRunning: false, SaysToWait: null }, 60, "the trail to her clothes");
    }

    [Fact]
    public void Anyone_who_follows_her_down_the_stairs_as_soon_as_the_trail_comes_back_is_not_seen()
    {
        var pilot = OnTheLanding(new(5, 3.2f, 10), out var sees);
        Hub.alertComponent.lineOfSight.Get<BoxCollider>()!.Size = sees;
        // The landing is at 3.2, so below 2.9 she is on the stairs and has left his floor.
        pilot.WaitsUntil(() => Hub.neighbor.Position.Y < 2.9f, 60, "her to go downstairs");
        // A trail on the landing alone wouldn't do. A print below 3 shows that it leads down the
        // stairs, which is the moment when the player would follow her.
        pilot.WaitsUntil(() => Guide.activePath && Prints.Any(print => print.Position.Y < 3), 60, "the trail");
        // Set only now, since the test is about the walk behind her and not about the time before
        // it.
        pilot.AfterStep = () => Assert.False(Hub.neighbourController.isAlert, $"She sees him at {Hub.player!.Position:0.0}");
        pilot.WalksTo(new Vector3(9, 0, 11));
    }

    /// <summary>
    /// Brings him upstairs with the radio and a revealed hint. The size of her sight box is read
    /// before IsOverlooked is called and handed out, so a caller can put it back when she is meant
    /// to see again. A caller that doesn't do so tests a neighbour who can't notice him.
    /// </summary>
    static Pilot OnTheLanding(Vector3 place, out Vector3 sees)
    {
        var pilot = Pilot.Plays("Ep4Lvl6Piano").WatchesTheOpening();
        sees = Hub.alertComponent.lineOfSight.Get<BoxCollider>()!.Size;
        pilot.IsOverlooked().Takes(ItemName.RADIO).Stands(place).Waits(1);
        Wallet.currentStars = 1;
        return pilot.Presses(Key.H).Presses("Reveal").Waits(1).Presses(Key.Escape);
    }

    /// He begins in the garden, facing the terrace door. The way round the house and through the back door is hardly shorter.
    [Fact]
    public void A_trail_takes_the_door_in_front_of_him()
    {
        var pilot = Pilot.Plays("Ep11Lvl1Laptop").WatchesTheOpening();
        Wallet.currentStars = 2;
        pilot.Presses(Key.H).Presses("Reveal").Waits(1).Presses(Key.Escape);
        pilot.WaitsUntil(() => Guide is { activePath: true, isCoroutineRunning: false }, 20, "a trail");
        var terrace = Hub.doorLockManager.At(Door.Terrace).Position;
        // Both ways are almost equally long, so the length of the trail would tell nothing. A
        // print within 1.2 units of the terrace door shows which one was taken.
        Assert.Contains(Prints, print => Vector3.Distance(print.Position, terrace) < 1.2f);
    }

    [Fact]
    public void A_player_who_bought_a_trail_is_led_to_the_place_where_he_has_to_hide()
    {
        // He buys the trail to the lipstick and takes the thing before following it. The trail to
        // the hiding place must then come without another key or ticket.
        var pilot = WithTheButton(tickets: 1).IsOverlooked().Presses(Key.F).WaitsUntil(() => Guide.activePath);
        pilot.Takes("LIPSTICK").Uses("Her portrait").Sees("Hide in");
        // Compares a whole line on the screen and not its ending, so the line must consist of
        // "Hide" and the name of the place.
        var named = World.FindAll<HidingSpot>().Find(spot => pilot.Reads.Contains("Hide " + spot.called))!;
        pilot.WaitsUntil(() => Guide is { activePath: true, isCoroutineRunning: false }, 10, "a trail to " + named.called);
        Assert.InRange(Vector3.Distance(Prints[^1].Position, named.spawnPoint.Position), 0, 1);
        var (arrow, thing) = (Guide.TargetArrowHandler_.targetPos, named.thing!.Position);
        // Height is set to zero on both sides here and checked by itself below: the arrow has to
        // be straight above the thing, between 0.8 and 2 units up.
        Assert.InRange(Vector3.Distance(arrow with { Y = 0 }, thing with { Y = 0 }), 0, 1);
        Assert.InRange(arrow.Y - thing.Y, 0.8f, 2);
    }

    /// The guest room and the dressing room are locked, and so is the wardrobe next to him.
    [Fact]
    public void In_a_chase_he_is_only_told_to_hide_where_he_can_get_in()
    {
        var pilot = OnTheDrive().Stands(new(8, 3.2f, 19));
        // Locks two rooms, and the next lines the wardrobe beside him. What remains on this floor
        // is her bedroom, the only answer that the test accepts.
        Hub.doorLockManager.At(Door.GuestRoom).isLocked = Hub.doorLockManager.At(Door.DressingRoom).isLocked = true;
        var spots = World.FindAll<HidingSpot>();
        spots.Single(spot => spot.called == "in the wardrobe on the landing").closet!.ChockeyLocked_ = true;
        // She is put downstairs while he is at height 3.2, so the way down is no way out for him.
        Hub.neighbor.MoveTo(new(8, 0, 10), Quaternion.Identity);
        Hub.neighbourController.Alert(Hub.player!, continuous: true);
        pilot.Waits(0.3f).Presses(Key.H).Sees("She is after you!");
        var named = spots.Find(spot => pilot.Reads.Any(text => text.EndsWith(spot.called)));
        // If no place was named, this compares with null and reports a plain difference instead of
        // breaking off.
        Assert.Equal("in her bedroom wardrobe", named?.called);
    }

    /// She is right behind him in the hall, or between him and the shed's door.
    [Theory]
    [InlineData(6.3f, 19.2f, 4, 18.5f, true)]
    [InlineData(6.3f, 20.8f, 4.6f, 18.5f, true)]
    [InlineData(7, 20, 5.8f, 20.1f, true)]
    [InlineData(-8, 3, -6.8f, 3.9f, false)]
    public void In_a_chase_he_is_never_sent_back_past_her(float x, float z, float herX, float herZ, bool canHide)
    {
        // The trail to the lipstick is complete before she appears. So an active path later on
        // must be one to a hiding place, and where he can't hide, the old one has to be taken
        // away.
        var pilot = WithTheButton(tickets: 1).Presses(Key.F).WaitsUntil(() => Guide is { activePath: true, isCoroutineRunning: false });
        pilot.Stands(new(x, 0, z));
        // She is put very close to him: about 2.4 units in the first row, 1.2 in the third and 1.5
        // at the shed. Any place behind her is thus out of reach.
        Hub.neighbor.MoveTo(new(herX, 0, herZ), Quaternion.Identity);
        Hub.neighbourController.Alert(Hub.player!, continuous: true);
        pilot.Waits(0.6f);
        // Where no place can be reached, having no trail is the right result. The old one would
        // lead him into her arms.
        Assert.Equal(canHide, Guide.activePath);
        if (!canHide)
            pilot.Sees("Run, and keep out of her sight");
        pilot.Presses(Key.H).Sees("She is after you!").Sees(canHide ? "Run, and hide" : "Run, and keep out of her sight");
        Assert.DoesNotContain(pilot.Reads, text => text.Contains("purple curtain"));
    }

    /// A place nearby was named, but before he was in it she was so close that she pulled him out.
    [Theory]
    [InlineData(-1.3f, 15.3f, -7, 14.6f)]
    [InlineData(18.2f, 22.6f, 15.8f, 28.1f)]
    public void In_a_chase_even_a_slow_player_gets_into_the_place_that_he_is_told(float x, float z, float herX, float herZ)
    {
        // Seconds that a slow player spends on the line before he moves. He takes half as long
        // again in front of the hiding place, so he loses 3 seconds besides the walk.
        const float Reads = 2;
        var pilot = WithTheButton(tickets: 1).Presses(Key.F).WaitsUntil(() => Guide is { activePath: true, isCoroutineRunning: false });
        pilot.Stands(new(x, 0, z));
        // Turns her towards him. In the first row the direction is (5.7, 0, 0.7), from her to him,
        // so she loses no time in turning round.
        Hub.neighbor.MoveTo(new(herX, 0, herZ), Turn.Yaw(Turn.PitchYaw(new Vector3(x - herX, 0, z - herZ)).Yaw));
        // Not continuous, unlike in the other chases, because she has to be able to give up by
        // herself for the test to end.
        Hub.neighbourController.Alert(Hub.player!, continuous: false);
        pilot.Sees("Run, and hide").Waits(Reads);
        var named = World.FindAll<HidingSpot>().Find(spot => spot.called != "" && pilot.Reads.Any(text => text.EndsWith(spot.called)))!;
        pilot.WalksTo(named.spawnPoint.Position).Waits(Reads / 2).TakesCoverIn(named);
        // He must still be hidden a second after she has given up. If she had pulled him out,
        // isHidden would be false.
        pilot.WaitsUntil(() => Hub.neighbourController is { isAlert: false }, 40, "her to give up").Waits(1);
        Assert.True(HideSystem.instance!.isHidden);
    }

    [Fact]
    public void At_the_end_of_a_trail_a_player_who_looks_away_is_shown_where_the_thing_is()
    {
        var pilot = WithTheButton(tickets: 1).IsOverlooked().Presses(Key.F);
        pilot.WaitsUntil(() => Guide is { activePath: true, isCoroutineRunning: false });
        var mark = World.FindAll<OffscreenMarker>().Single(marker => marker.Name == "Ahead");
        var thing = pilot.Finds("LIPSTICK");
        // Both places are copied before he moves, since standing on a print makes it vanish and
        // [^1] would then be another one.
        foreach (var print in new[] { Prints[^2].Position, Prints[^1].Position })
        {
            pilot.Stands(print).LooksAt(thing).Waits(0.5f);
            Assert.True(mark.IsHidden);
            // A full second is allowed before the mark is read, as it needs time to get to its
            // place.
            pilot.LooksAt(Hub.doorLockManager.At(Door.Bedroom).Object).Waits(1);
            Assert.False(mark.IsHidden);
        }
        Assert.InRange(Vector3.Distance(mark.Position, thing.Position), 0, 0.6f);
    }

    [Fact, Film("hud-hide-mark")]
    public void Wherever_a_player_who_has_to_hide_looks_an_arrow_or_a_mark_shows_him_the_way()
    {
        var pilot = Pilot.Plays("Ep4Lvl2Jello").WatchesTheOpening().IsOverlooked();
        Wallet.currentStars = 3;
        pilot.Presses(Key.H).Presses("Reveal").Waits(1).Presses(Key.Escape).WaitsUntil(() => Guide.activePath);
        pilot.Taps("Take her bath salts").Taps("Hide the bath salts").WaitsTillSheIsLured().Uses("Cellar/Freezer").Takes(ItemName.JELLO);
        pilot.Uses(ItemName.JELLO, on: "Her bath tub").Sees("Hide in the wardrobe on the landing", 5);
        pilot.WaitsUntil(() => Guide is { activePath: true, isCoroutineRunning: false }, 10);
        // An empty object that serves only as something to look at. It is moved round him to turn
        // his head in a given direction.
        var ahead = World.Place(new SceneObject("Ahead of him"));
        // Collects the failures instead of stopping at the first, so that one run names all the
        // blind directions at once.
        var blind = new List<string>();
        foreach (var place in (Vector3[])[new(5, 3.2f, 15.5f), new(7, 3.2f, 15.5f), new(7.2f, 3.2f, 16.3f)])
        {
            pilot.WalksTo(place);
            // Twelve directions in steps of 30 degrees at each of three places make 36 views.
            for (var yaw = 0; yaw < 360; yaw += 30)
            {
                // Starts from the camera and not from his feet, so that he looks straight ahead
                // and not up or down.
                ahead.Position = Camera.Main!.Position + Vector3.Transform(Vector3.UnitZ * 3, Turn.Yaw(yaw));
                pilot.LooksAt(ahead).Waits(0.1f);
                if (!IsArrowInView() && !IsMarked())
                    blind.Add($"{place}, {yaw} degrees");
            }
        }
        Assert.True(blind.Count == 0, string.Join('\n', blind));

        // The arrow helps only if it is switched on, inside the picture and not behind a wall. The
        // box given to the camera has the same point for both corners, so it tests the middle of
        // the arrow alone.
        static bool IsArrowInView() =>
            Guide.TargetArrowHandler_ is { Object.Active: true, targetBody: var arrow }
            && Camera.Main!.Sees(new(arrow.Position, arrow.Position))
            && IsOpen(arrow.Position);
        // Recognized by its picture and by its parent, as the same picture could be used elsewhere
        // on the screen.
        static bool IsMarked() =>
            World
                .FindAll<Image>()
                .Exists(image => image.Picture == Content.Screens.HudStickers.Feet && image.Object.Parent?.Name == "Off-screen markers");
    }

    [Fact]
    public void Nothing_hovers_over_prints_that_he_sees_but_a_mark_leads_him_back_to_them_when_he_looks_away()
    {
        var pilot = WithTheButton(tickets: 1).IsOverlooked().Presses(Key.F);
        pilot.WaitsUntil(() => Guide is { activePath: true, isCoroutineRunning: false });
        var mark = World.FindAll<OffscreenMarker>().Single(marker => marker.Name == "Ahead");
        // Looking at a print must hide the mark, and looking away at the gate must bring it back.
        // The order shows that it is switched both ways within one trail.
        pilot.LooksAt(Prints[3]).Waits(0.2f);
        Assert.True(mark.IsHidden);
        pilot.LooksAt(Hub.doorLockManager.At(Door.Gate).Object).Waits(0.2f);
        Assert.False(mark.IsHidden);
    }

    /// The way to the stairs turns where the guest room's door opens. He has opened the door already, or opens it when he comes there.
    [Theory, Film("hud-trail-round-a-door-{0}")]
    [InlineData(true)]
    [InlineData(false)]
    public void No_trail_leads_behind_the_door_that_he_opens(bool before)
    {
        var pilot = Pilot.Plays("Ep12Lvl1Rocket").WatchesTheOpening().IsOverlooked().Takes(ItemName.GLUE).Stands(new(11.2f, 3.2f, 22));
        var door = Hub.doorLockManager.At(Door.GuestRoom);
        // Open beforehand, the door is known when the way is chosen. Opened afterwards, it swings
        // into a way that is already laid, and the trail must be clear of it all the same.
        if (before)
            Opens();
        Wallet.currentStars = 1;
        pilot.Presses(Key.H).Presses("Reveal").Waits(1).Presses(Key.Escape);
        pilot.WaitsUntil(() => Guide is { activePath: true, isCoroutineRunning: false }, 30, "the trail");
        if (!before)
            Opens();
        pilot.LooksAt(Prints[2]).Waits(0.3f).Shows();
        // Raised by 0.2, so that the rays between the prints run at ankle height and not along the
        // floor.
        var ankles = Prints.ConvertAll(print => print.Position + 0.2f * Vector3.UnitY);
        // Pairs each print with the next, so four prints give three stretches. A ray sees doors
        // only, and hitting nothing or another door is fine. Only the guest room's door may not
        // stand between two prints.
        foreach (var (from, to) in ankles.Zip(ankles.Skip(1)))
            Assert.NotSame(
                door,
                Physics.Ray(from, to - from, Vector3.Distance(from, to), Layers.Mask(Constant.LAYER.DOOR))?.Object.InParents<DoorManual>()
            );

        // Waits 1.5 seconds for the door to swing and then makes sure that it is open, since a
        // missed key press would leave nothing to test.
        void Opens()
        {
            pilot.LooksAt(door.Object).Waits(0.2f).Presses(Key.E).Waits(1.5f);
            Assert.True(door.isOpen);
        }
    }

    /// A mark that he saw through the wall beside a door would lead him past the door.
    [Fact, Film("hud-mark-at-the-door")]
    public void The_mark_ahead_on_a_trail_is_never_behind_a_wall_or_a_shut_door()
    {
        var pilot = WithTheButton(tickets: 1).IsOverlooked().Presses(Key.F);
        pilot.WaitsUntil(() => Guide is { activePath: true, isCoroutineRunning: false });
        var mark = World.FindAll<OffscreenMarker>().Single(marker => marker.Name == "Ahead");
        // Copied at the start, because he is about to stand on each print in turn and they vanish
        // under him.
        var trail = Prints.ConvertAll(print => print.Position);
        // The mark takes a second to glide to its new place.
        var hidden = new List<string>();
        // Stops one before the end, as each step looks at the print after the one that he stands
        // on.
        for (var i = 0; i + 1 < trail.Count; i++)
        {
            pilot.Stands(trail[i]).LooksAt(World.Place(new SceneObject("Next"), trail[i + 1] + Vector3.UnitY)).Waits(1.5f).Shows();
            // A hidden mark misleads nobody, so only one that is shown is tested for a wall or
            // door in between.
            if (!mark.IsHidden && !IsOpen(mark.Position))
                hidden.Add($"From {trail[i]} the mark at {mark.Position} is behind a wall");
        }
        Assert.True(hidden.Count == 0, string.Join('\n', hidden));
    }

    /// He has gone past the coffee maker, and looks for it on the other side of the wall.
    [Fact, Film("hud-mark-back-to-the-trail")]
    public void A_player_who_strays_into_the_next_room_is_shown_the_door_back()
    {
        var pilot = Pilot.Plays("Ep14Lvl1Dog").WatchesTheOpening().IsOverlooked();
        Wallet.currentTickets = 1;
        Guide.Update_Tickets();
        pilot.Presses(Key.F).Presses("Yes").WaitsUntil(() => Guide is { activePath: true, isCoroutineRunning: false });
        // He first goes to the very end of the trail, which uses up its prints, and then into the
        // next room. So the mark can't simply point at a print nearby.
        pilot.WalksTo(Prints[^1].Position).WalksTo(new Vector3(13, 0, 15.2f)).Waits(1.5f);
        var mark = World.FindAll<OffscreenMarker>().Single(marker => marker.Name == "Ahead");
        pilot.LooksAt(mark.Object).Waits(0.5f).Shows();
        Assert.False(mark.IsHidden);
        Assert.True(IsOpen(mark.Position), $"The mark at {mark.Position} is behind a wall");
    }

    /// A trap lies at the foot of the stairs, and the trail to the grading room goes round it.
    [Theory, Film("hud-mark-and-trap-{1}")]
    [InlineData(7, 12.1f)]
    [InlineData(7, 11.4f)]
    public void A_player_beside_the_trail_who_walks_straight_to_its_mark_never_treads_on_her_trap(float x, float z)
    {
        var pilot = Pilot.Plays("Ep4_FireHazard").WatchesTheOpening().IsOverlooked().Taps("Take the matches");
        Wallet.currentTickets = 1;
        Guide.Update_Tickets();
        // Laid before F is pressed, so that the trail is planned round it.
        var trap = Resources.Clone("ItemsToSpawn/BEAR_TRAP", position: new Vector3(8, 0, 11.4f))!.Get<Gloomhall_5.TrapPlacement>()!;
        pilot.Stands(new(7.5f, 0, 17)).Presses(Key.F);
        pilot.WaitsUntil(() => Guide is { activePath: true, isCoroutineRunning: false }, 20, "the trail");
        // Walks along the first prints and is then put beside the trail, 1.2 units from the trap
        // in the first row and 1 in the second. There the straight line onwards runs close to the
        // trap.
        pilot.WalksTo(Prints[3].Position).Stands(new(x, 0, z)).Waits(1).Shows();
        var mark = World.FindAll<OffscreenMarker>().Single(marker => marker.Name == "Ahead");
        // While he sees the prints there is no mark, so he looks at the front door first.
        var behind = Hub.doorLockManager.At(Door.Front).Object;
        // Twelve rounds with 0.2 seconds of walking each. He aims anew in every round, as the mark
        // moves on while he comes nearer.
        for (var i = 0; i < 12; i++)
        {
            pilot.LooksAt(behind).Waits(0.1f);
            Assert.False(mark.IsHidden);
            pilot.LooksAt(mark.Object).Holds(Key.W, 0.2f);
            // The trap can still do damage, so he hasn't stepped on it. It is checked after each
            // bit of the way, so the message gives the place where it happened.
            Assert.True(trap.CanDamage, $"It bites him at {Hub.player!.Position:0.0}");
        }
        // Without this, a player who never moved would pass. He has to have got from x 7 past the
        // trap at x 8 to about 9.3.
        Assert.InRange(Vector3.Distance(Hub.player!.Position, new(9.3f, 0, 10.8f)), 0, 1);
    }

    /// <summary>
    /// Tells whether nothing stands between his eyes and a place. The ray is only as long as the
    /// distance, so a wall behind the place doesn't count, and it takes in only the environment and
    /// doors, not furniture on other layers or characters.
    /// </summary>
    static bool IsOpen(Vector3 place)
    {
        var eye = Camera.Main!.Position;
        var walls = Layers.Mask(Constant.LAYER.ENVIRONMENT, Constant.LAYER.DOOR);
        return Physics.Ray(eye, place - eye, Vector3.Distance(eye, place), walls) == null;
    }

    /// The trail that he has paid for leads to a lipstick, which is no help while she is chasing him.
    [Fact]
    public void In_a_chase_a_paid_trail_leads_to_the_hiding_place_that_he_is_told_and_then_back_to_the_thing()
    {
        var pilot = WithTheButton(tickets: 1).Presses(Key.F).WaitsUntil(() => Guide is { activePath: true, isCoroutineRunning: false });
        PutHer();
        Hub.neighbourController.Alert(Hub.player!, continuous: true);
        pilot.Waits(0.3f).Presses(Key.H).Sees("She is after you!");
        var named = World.FindAll<HidingSpot>().Find(spot => pilot.Reads.Any(text => text.EndsWith(spot.called)))!;
        // The end is compared with the place that he has read, so a trail to another hiding place
        // fails, as does the old one to the lipstick.
        pilot.Presses(Key.Escape).WaitsUntil(() => Ends(named.spawnPoint.Position), 12, "a trail to " + named.called);
        Hub.neighbourController.StopContinuousChase();
        // First she has to give up, then he is made unnoticeable, so that no second chase begins
        // before the trail has turned back to the lipstick.
        pilot.WaitsUntil(() => !Hub.neighbourController.isAlert, 60).IsOverlooked();
        PutHer();
        pilot.WaitsUntil(() => Ends(pilot.Finds("LIPSTICK").Position), 60, "the trail to the lipstick");

        // Puts her 14 units away from where he is at that time. It is used again after the chase,
        // when she would otherwise be close enough to hold the trail back.
        static void PutHer() => Hub.neighbor.MoveTo(Hub.player!.Position + new Vector3(0, 0, -14), Quaternion.Identity);
        // The count is tested before the last print is read, as reading it from an empty list
        // would throw. The coroutine must have stopped, or the last print would only be the newest
        // one.
        static bool Ends(Vector3 at) => !Guide.isCoroutineRunning && Prints.Count > 0 && Vector3.Distance(Prints[^1].Position, at) < 2.5f;
    }

    [Fact]
    public void A_trail_begins_again_from_where_he_has_strayed_to()
    {
        var pilot = WithTheButton(tickets: 1).Presses(Key.F).WaitsUntil(() => Guide is { activePath: true, isCoroutineRunning: false });
        foreach (var place in (Vector3[])[new(-3, 0, 27), new(-3, 0, 7)])
        {
            // Only the start is awaited here, within 3 seconds. The end can be checked only after
            // the coroutine has stopped, which the next wait sees to.
            pilot
                .Stands(place)
                .WaitsUntil(() => Prints.Count > 0 && Vector3.Distance(Prints[0].Position, place) < 2, 3, "a trail from here");
            pilot.WaitsUntil(() => !Guide.isCoroutineRunning, 20);
            Assert.InRange(Vector3.Distance(Prints[^1].Position, pilot.Finds("LIPSTICK").Position), 0, 2.5f);
        }
        // He is still following the trail when its time is up, so it is laid again.
        pilot.Stands(Prints[3].Position).Waits(2).Stands(Prints[6].Position).Waits(36);
        Assert.InRange(Vector3.Distance(Prints[0].Position, Hub.player!.Position), 0, 2);
        // The single ticket paid for the first trail, the two new ones after he strayed, and the
        // renewal when its time was up.
        Assert.Equal(0, Wallet.currentTickets);
    }

    [Fact]
    public void A_trail_lies_on_the_treads_of_the_stairs_and_keeps_well_clear_of_her_trap()
    {
        var pilot = WithTheButton(tickets: 1).WalksTo("front path");
        var trap = Resources.Clone("ItemsToSpawn/BEAR_TRAP", position: new Vector3(8, 0, 23.8f), rotation: Quaternion.Identity)!;
        pilot.Presses(Key.F).WaitsUntil(() => Guide is { activePath: true, isCoroutineRunning: false }).Waits(0.1f);
        // The height of a print says little on the stairs, as its feet can lie on different
        // treads. So the children are checked one by one.
        var feet = Prints.SelectMany(print => print.Children).Select(foot => foot.Position).ToList();
        // Takes the feet between the two floors, which are at 0 and 3.2. Those lying flat at the
        // bottom or the top would say nothing about the treads.
        var climbing = feet.FindAll(foot => foot is { X: > 8.7f, Z: > 12.7f and < 17.2f, Y: > 0.1f and < 3.1f });
        // Needed because the check below also passes for an empty list.
        Assert.NotEmpty(climbing);
        // The treads are 0.2 apart and a foot lies 0.022 above its tread. At a height of 1.422 the
        // remainder is 0.022, while a foot floating halfway between two treads would give about
        // 0.1.
        Assert.All(climbing, foot => Assert.Equal(0.022f, foot.Y % 0.2f, 0.005f));
        // Only the lower limit matters: at least 1 unit from the trap. The 100 is just an upper
        // end that the range needs.
        Assert.All(feet, foot => Assert.InRange(Vector3.Distance(foot, trap.Position), 1, 100));
    }

    /// The stairs begin right beside the way from the back door into the house.
    [Fact, Film("footsteps-trap-at-the-stairs")]
    public void The_trail_up_the_stairs_keeps_well_clear_of_her_trap_inside_the_back_door()
    {
        var pilot = WithTheButton(tickets: 1).Stands(new(4.2f, 0, 15.5f)).BeginsFilm();
        // Uses the game's own way of laying traps at doors, so the trap lies where a player would
        // find it. It is picked out below by being hers.
        Hub.doorLockManager.PlaceTrapsNearDoors([new() { doorIndex = (int)Door.Back, isPlaceTrap = true }]);
        var trap = World.FindAll<Gloomhall_5.TrapPlacement>().Single(trap => trap.isHers);
        pilot.Presses(Key.F).WaitsUntil(() => Guide is { activePath: true, isCoroutineRunning: false }).Waits(0.1f);
        // Shows that the trail really goes upstairs, and so past the foot of the stairs where the
        // trap is.
        Assert.Contains(Prints, print => print.Position.Y > 3);
        Assert.All(
            Prints.SelectMany(print => print.Children),
            foot => Assert.InRange(Vector3.Distance(foot.Position, trap.Position), 1, 100)
        );
        pilot.Stands(new(7.4f, 0, 13.8f)).LooksAt(trap.Object).Waits(0.5f).Shows();
    }

    [Fact]
    public void After_a_catch_the_trail_goes_on_from_where_he_is_and_costs_nothing_more()
    {
        var pilot = WithTheButton(tickets: 2)
            .WalksTo("front path")
            .Presses(Key.F)
            .WaitsUntil(() => Guide is { activePath: true, isCoroutineRunning: false });
        var she = Hub.neighbourController;
        she.Alert(Hub.player!, continuous: true);
        // Waits until she has hold of him, then frees him with the button. The checks come 2
        // seconds after she lets go, which gives the trail time to begin again from his new place.
        pilot.WaitsUntil(() => she.HoldsHim, 60).Waits(8).Presses("Wriggle free").WaitsUntil(() => !she.HoldsHim).Waits(2);
        Assert.InRange(Vector3.Distance(Prints[0].Position, Hub.player!.Position), 0, 2);
        Assert.Equal(1, Wallet.currentTickets);
    }

    [Fact]
    public void An_unused_trail_waits_in_the_pause_and_is_laid_again_for_free()
    {
        var pilot = WithTheButton(tickets: 2).Presses(Key.F).WaitsUntil(() => Guide is { activePath: true, isCoroutineRunning: false });
        // The pause lasts 40 seconds, longer than the 36 within which the trail has to end once
        // the game goes on. Prints that are still there show that its time doesn't run in the
        // pause.
        pilot.Presses(Key.Escape).Waits(40);
        Assert.NotEmpty(Prints);
        // He hasn't followed the trail, so it runs out instead of being laid again. The next press
        // must then lay it without taking the second ticket.
        pilot.Presses(Key.Escape).WaitsUntil(() => !Guide.activePath, 36).Presses(Key.F).WaitsUntil(() => Guide.activePath, 2);
        Assert.Equal(1, Wallet.currentTickets);
    }

    [Theory]
    [InlineData(3)]
    [InlineData(1)]
    [InlineData(0)]
    public void Without_tickets_the_store_opens_some_times_and_then_an_ad_gives_one(int limit)
    {
        // An ad has to be ready beforehand, as the offer of a video after the store depends on it.
        var pilot = WithTheButton(tickets: 0).WaitsUntil(() => MediationHandler.Instance!.IsRewardedAdReady());
        Guide.maximumLimitofnoVideoCountForInnappUser = limit;
        // With a limit of 3 or 1, that many presses open the store. With 0 there is still one
        // press, which must offer the video at once, so the log has no line about the store.
        for (var press = 0; press < Math.Max(1, limit); press++)
        {
            pilot.Presses("Footsteps");
            // Closes the store after each press, so that the next one reaches the button again.
            StoreMenu.Instance!.HideStoreMenu();
            pilot.Waits(seconds: 0.2f);
        }
        Assert.Equal(limit, EventLog.Lines.Count(line => line.Contains("Footsteps:Offers:StoreShow")));
        pilot.Sees("Watch a reward video").Presses("Footsteps").Presses("Yes").Sees("1 ticket has been granted");
        // The ad pays one ticket and lays no trail. He still has to spend the ticket himself.
        Assert.Equal((1, false), (Wallet.currentTickets, Guide.activePath));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Where_trails_cost_an_ad_only_a_watched_one_lays_it(bool isWatched)
    {
        var pilot = WithTheButton(tickets: 1);
        Constant.FootStepRadNew = true;
        // An ad that is closed early stands for one that wasn't watched to the end.
        Ads.Settings.ClosedEarly = !isWatched;
        pilot.Presses(Key.F).Presses("Yes").Waits(5);
        // The ticket stays in both cases, as it isn't the price here. Only the prints depend on
        // the ad.
        Assert.Equal((1, isWatched), (Wallet.currentTickets, Prints.Count > 0));
    }

    [Fact]
    public void Without_tickets_and_without_an_ad_he_is_told_so()
    {
        var pilot = WithTheButton(tickets: 0).WaitsForAnAd();
        // Switched off before the reward call, so that no ad is to be had when he presses F.
        Ads.Settings.Fills = false;
        Hud.GameOverReward();
        // A limit of zero skips the store, so the first press already leads to the offer of a
        // video and the second to the message that there is none.
        Guide.maximumLimitofnoVideoCountForInnappUser = 0;
        pilot.Waits(3).Presses(Key.F).Sees("Watch a reward video").Presses(Key.F).Sees("No rewarded Ad Available");
        // Where the trail itself costs an ad, the failure is told in other words, so the second
        // way of paying is tried as well.
        Constant.FootStepRadNew = true;
        pilot.Presses(Key.F).Presses("Yes").Sees("Try again", 10);
        Assert.Empty(Prints);
    }

    [Fact]
    public void Nothing_is_paid_where_there_is_no_way_and_things_that_were_used_early_are_skipped()
    {
        var pilot = WithTheButton(tickets: 1);
        // Removes the level's steps, which would otherwise correct the guide's target again.
        Hub.levelSpawner.currentLevelObject!.Get<LevelSteps>()!.Destroy();
        // Moves the next thing to a place that no way leads to. The key must then give a message
        // and leave the ticket alone.
        Guide.currentItems[0].Position = new(200, 50, 0);
        pilot.Presses(Key.F).Sees("not available in this area").Waits(2);
        // Works on a copy, so the guide may change its own list meanwhile. The last thing goes
        // first, which stands for things used before their turn.
        foreach (var target in Guide.currentItems.AsEnumerable().Reverse().ToList())
            Guide.DisableUsedFootsteps(true, target);
        pilot.Presses(Key.F).Sees("No more footsteps");
        // With nothing left to lead to, the button itself has gone from his hand too.
        Assert.Equal((1, null), (Wallet.currentTickets, Hand.Find("Footsteps")));
    }

    [Fact]
    public void Whoever_finds_the_last_thing_while_his_ticket_flies_keeps_it()
    {
        var pilot = WithTheButton(tickets: 1);
        Hub.levelSpawner.currentLevelObject!.Get<LevelSteps>()!.Destroy();
        pilot.Presses(Key.F);
        // Follows the key press at once, without a wait, so that all targets are gone while the
        // ticket is still on its way. The ticket must be back, or never taken, when the flight is
        // over.
        foreach (var target in Guide.currentItems.ToList())
            Guide.DisableUsedFootsteps(true, target);
        pilot.Sees("not available").Waits(2);
        Assert.Equal((1, 0), (Wallet.currentTickets, Prints.Count));
    }

    /// A player who has lost a thing that he needs must not be sold a hint or footprints for the next step.
    [Fact]
    public void What_he_drops_is_next_again_for_the_line_the_hints_and_the_footsteps()
    {
        var pilot = WithTheButton(tickets: 1).Takes(ItemName.LIPSTICK).Sees("Paint her portrait");
        Wallet.currentStars = 1;
        pilot.Presses(Key.H).Presses(Key.Escape).Presses(Key.Q).Sees("Pick up the lipstick again").Waits(1);
        // The reveal uses the only star, and it has to name the bedroom where the lipstick was
        // dropped.
        pilot.Stands(new(8, 3.2f, 20)).Presses(Key.H).Presses("Reveal").Sees("Where: her bedroom").Presses(Key.Escape);
        // F isn't pressed: the revealed hint brings the trail, so the ticket is still there at the
        // end.
        pilot.WaitsUntil(() => Guide is { activePath: true, isCoroutineRunning: false });
        Assert.InRange(Vector3.Distance(Prints[^1].Position, pilot.Finds("LIPSTICK").Position), 0, 2.5f);

        // He drops the lipstick in another room, and the hint that he has already paid for names that room.
        pilot.Takes(ItemName.LIPSTICK).Sees("Paint her portrait").Stands(new(15, 0, 22)).Presses(Key.H).Presses(Key.Escape).Presses(Key.Q);
        // No reveal this time. The hint is already paid for, and it has to name the new room by
        // itself.
        pilot.Sees("Pick up the lipstick again").Waits(0.5f).Presses(Key.H).Sees("Where: the kitchen").Presses(Key.Escape);
        pilot.Stands(new(8, 0, 20)).Waits(1).Presses(Key.H).Sees("Where: the kitchen. Follow the footprints");
        pilot.Presses(Key.Escape).Waits(0.6f).Sees("Where: the kitchen");
        // One star for the hint in both rooms, and no ticket for the footprints.
        Assert.Equal((0, 1), (Wallet.currentStars, Wallet.currentTickets));
    }

    /// He has laid it in front of the porch, but not where the arrow was.
    [Fact, Film("trap-in-the-wrong-place")]
    public void What_he_has_put_down_in_the_wrong_place_is_looked_for_there_and_not_where_it_was_at_first()
    {
        var pilot = Pilot.Plays("Ep1Lvl4Cat").WatchesTheOpening().IsOverlooked().Takes(ItemName.BEAR_TRAP).Sees("Lay it outside");
        pilot
            .Stands(new(8, 0, 32))
            .LooksAt("Arrow before her door")
            .Waits(0.3f)
            .Shows()
            .Drops()
            .Sees("Pick up the bear trap again")
            .Shows();
        // He no longer holds the trap, so the arrow for laying it must have gone. The last check
        // then finds an arrow again, at the trap.
        Assert.DoesNotContain(TargetArrowHandler.Running, arrow => arrow.targetBody.ActiveInScene);

        Wallet.currentStars = 1;
        pilot.Stands(new(3, 0, 20)).Presses(Key.H).Presses("Reveal").Sees("Where: the front garden").Presses(Key.Escape);
        pilot.WaitsUntil(() => Guide is { activePath: true, isCoroutineRunning: false }, 20, "the trail");
        // Read after the drop, so it is the place where the trap lies now. A trail to its first
        // place would end too far away.
        var trap = pilot.Finds("BEAR_TRAP").Position;
        Assert.InRange(Vector3.Distance(Prints[^1].Position, trap), 0, 2.5f);
        pilot.Stands(trap + new Vector3(0, 0, 3)).Waits(1).Shows();
        Assert.Contains(TargetArrowHandler.Running, arrow => Vector3.Distance(arrow.targetPos, trap) < 1);
    }

    [Fact, Film("hud-footsteps-lesson")]
    public void The_first_trail_is_taught_and_free()
    {
        // Starts without waiting for the button, which isn't in his hand until the lesson has been
        // shown.
        var pilot = OnTheDrive(tickets: 1);
        PreferenceManager.FootstepsTutotialShown = false;
        // The lesson about footprints must also come to a player who hasn't had the one about boosters yet.
        Preferences.Delete("BoosterTutorial");
        // Starts the wait for the lesson only after both preferences have been set, so that it
        // begins as it does for a new player.
        Guide.footstepsTutorialEnabler_!.CallStartMethod();
        // He counts as lost only when he has found nothing for a while.
        pilot.Waits(25);
        // Nothing may come in the first 25 seconds. The next line gives it 20 more, so the lesson
        // has to begin between the two.
        Assert.DoesNotContain(pilot.Reads, text => text.Contains("Lost?"));
        pilot.Sees("follow the footprints", within: 20).Waits(0.6f).Shows().Presses(Key.H).Presses(Key.I);
        Assert.Equal(0, Time.Scale);
        pilot.Presses(Key.F).Waits(3).Shows().HasHisControls();
        // The trail is there, the ticket is still in the wallet, and the lesson is marked as shown
        // so that it doesn't come again.
        Assert.Equal((1, true, true), (Wallet.currentTickets, Prints.Count > 0, PreferenceManager.FootstepsTutotialShown));
    }

    [Fact]
    public void A_player_who_knows_the_key_gets_the_free_trail_before_the_lesson()
    {
        var pilot = OnTheDrive(tickets: 1);
        PreferenceManager.FootstepsTutotialShown = false;
        Guide.initialization();
        // Makes sure that the button is missing, so that the trail below comes from the key alone.
        Assert.Null(Hand.Find("Footsteps"));
        pilot.Presses(Key.F).Waits(3);
        // Using the key before the lesson counts as having had it: the trail is free and the
        // lesson is marked as shown.
        Assert.Equal((1, true, true), (Wallet.currentTickets, Prints.Count > 0, PreferenceManager.FootstepsTutotialShown));
        Assert.NotNull(Hand.Find("More Tickets"));
        pilot.HasHisControls();
    }

    [Fact]
    public void A_player_who_follows_a_trail_is_not_called_lost()
    {
        var pilot = OnTheDrive(stars: 1);
        PreferenceManager.FootstepsTutotialShown = false;
        Guide.footstepsTutorialEnabler_!.CallStartMethod();
        // Waits 55 seconds on a trail, longer than a player without one is left alone in the first
        // lesson test.
        pilot.Presses(Key.H).Presses("Reveal").Presses(Key.Escape).WaitsUntil(() => Prints.Count > 0).Waits(55);
        Assert.DoesNotContain(pilot.Reads, text => text.Contains("Lost?"));
        // The lesson isn't cancelled, only put off: it has to come within 30 seconds more.
        pilot.Sees("Lost?", within: 30);
    }

    [Fact]
    public void A_player_who_throws_things_is_not_called_lost()
    {
        var pilot = OnTheDrive();
        PreferenceManager.FootstepsTutotialShown = false;
        Guide.footstepsTutorialEnabler_!.CallStartMethod();
        // Four rounds of 20 seconds each, 80 in all. That is far longer than the lesson would wait
        // for a player who does nothing, so each throw has to start the wait again.
        for (var tomatoes = 0; tomatoes < 4; tomatoes++)
        {
            Hub.inventoryManager.GetItemFromStock(ItemName.TOMATO);
            pilot.Waits(15).Presses(Key.Q).Waits(5);
            Assert.DoesNotContain(pilot.Reads, text => text.Contains("Lost?"));
        }
        pilot.Sees("Lost?", within: 60);
    }

    /// She is sitting at the soup that he has to pour vinegar into, so he is told to wait.
    [Fact]
    public void A_player_who_is_told_to_wait_is_not_called_lost()
    {
        var pilot = Pilot.Plays("Ep3Lvl3Vinegar").WatchesTheOpening();
        pilot.Stands(new(14, 0, 21)).Takes(ItemName.VINEGAR).Sees("Pour vinegar").Stands(new(8, 0, 34));
        PreferenceManager.FootstepsTutotialShown = false;
        Guide.footstepsTutorialEnabler_!.CallStartMethod();
        Wallet.currentStars = 5;
        pilot.Presses(Key.H).Presses("Reveal").Waits(1).Presses(Key.Escape);
        // The footprints first lead him as near as she can't see him.
        pilot.WaitsUntil(() => Adviser.Now.Way is { IsPart: true }, 5, "a part of the way");
        pilot.Stands(Adviser.Now.Way!.Steps[^1]).Sees("till she ");
        // Goes on for 70 seconds at most, and ends sooner if the advice to wait goes away, since
        // from then on he may be called lost.
        for (var seconds = 0; seconds < 70 && Guide.SaysToWait != null; seconds++)
        {
            pilot.Waits(1);
            Assert.DoesNotContain(pilot.Reads, text => text.Contains("Lost?"));
        }
    }

    /// A player who gets nearer to the thing, or stands in front of it, isn't lost.
    [Fact]
    public void The_lesson_waits_while_he_gets_on_and_lets_him_pass()
    {
        var pilot = OnTheDrive(tickets: 1);
        PreferenceManager.FootstepsTutotialShown = false;
        var lipstick = pilot.Finds("LIPSTICK").Position;
        Guide.footstepsTutorialEnabler_!.CallStartMethod();
        // Gets on, waits, gets on again and then stands 2 units from the lipstick for a minute.
        // Together that is two minutes of waiting in which the lesson must not come.
        pilot.Waits(30).WalksTo("front path").Waits(30).Stands(lipstick + new Vector3(2, 0, 0)).Waits(60);
        // The lesson stops the time, so a scale of 1 shows that it hasn't begun.
        Assert.Equal(1, Time.Scale);

        // Now he is far from the lipstick again and the lesson comes. He walks on instead of
        // pressing F, and must get his controls back.
        pilot.Stands(new(8, 0, 36)).Sees("follow the footprints", within: 60).Presses(Key.W).HasHisControls();
        // Passing the lesson by counts as having seen it: time runs, the button is there, and it
        // won't be shown again.
        Assert.Equal((1, true, true), (Time.Scale, Guide.footstepsButton.Object.Active, PreferenceManager.FootstepsTutotialShown));
    }
}
