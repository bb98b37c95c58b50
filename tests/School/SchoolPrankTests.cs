/*
 * Drives the school with simulated keys and direct calls, and checks how classmates, teacher,
 * player and props react and recover. The usual path is that Attends starts a level, Hands gives
 * him an item, the pilot aims and throws or a reaction is called directly, and a wait for an
 * animator state or a flag leads to the assertion. The tests reach the characters through the
 * shared statics of InSchool, such as Hub, Thrower and ThisLevel, so Attends has to come first.
 * Names of animator states serve as evidence of what somebody is doing, so renaming a state breaks
 * the tests that wait for it.
 */
using badStundent;
using static badStundent.InSchool;
using static Tests.Pupil;
using Prefs = PrefManagerVovAvuMode;

namespace Tests;

/// What hits classmates and the teacher, and how everybody goes on afterwards.
public class SchoolPrankTests : Playing
{
    /// <summary>
    /// Each row pairs an item with a part of the name of the state it sets off. Shows compares with
    /// Contains, so the full name may be longer.
    /// </summary>
    [Theory, Film("school-kid-{0}")]
    [InlineData("Ketchup", "Ketchup")]
    [InlineData("Banana", "Slip")]
    [InlineData("Calculator", "Count")]
    [InlineData("Plunger", "Plunger")]
    [InlineData("Fart bomb", "Fart")]
    [InlineData("Chalk sponge", "Sneeze")]
    [InlineData("Paint", "Color")]
    [InlineData("Beehive", "Bee")]
    [InlineData("Disco ball", "Dance")]
    public void A_classmate_reacts_to_what_hits_him_and_goes_back_to_his_day(string item, string state)
    {
        var pilot = Attends(4);
        Hands(item);
        // The throw may hit somebody other than the classmate he faced, so the wait accepts anyone
        // in kidsToDance who shows the state.
        pilot.Faces(Classmate, within: 2.6f).LetsFly(until: () => Hub.kidsToDance.Exists(Shows));
        // Looked up at once, while the state still plays. Afterwards the victim is followed by
        // reference, because the state no longer tells him apart.
        var victim = Hub.kidsToDance.Find(Shows)!;

        pilot.SeesTheFilmOut(frames: 6).EndsFilm().Awaits(() => victim.kidLocomotion.IsFree, seconds: 30);
        // Chalk and paint can be seen on him for a while.
        pilot.Awaits(() => Traces.Of(victim.Object).IsClean, seconds: 25);
        // Silence is accepted only while the teacher is pranked at this moment.
        Assert.True(Board.bgAudioSource.Object.Active || InSchool.Teacher.IsPranked, "The music does not come back");

        bool Shows(KidHitReaction kid) => kid.anim.Acting().Contains(state);
    }

    /// <summary>
    /// x and z are where the classmate stands, stagedAt is the X at which the film must be staged.
    /// A small step in X can mean another room: 4.4 with Z 4.6 expects 3.2, but 3.4 with Z -4
    /// expects -2.6.
    /// </summary>
    [Theory]
    [InlineData(-7, 3.2f, -10.8f)]
    [InlineData(6, 0, 8)]
    [InlineData(4.4f, 4.6f, 3.2f)]
    [InlineData(3.4f, -4, -2.6f)]
    public void What_becomes_of_him_is_shown_in_the_room_where_he_was_hit(float x, float z, float stagedAt)
    {
        var pilot = Attends(4);
        var kid = Hub.kidsToDance[0];
        // He must stand there before the hit, since the place of the film is expected to follow
        // from where he was hit.
        kid.kidLocomotion.NavAgent.Warp(new(x, 0, z));
        kid.OnHitReactionKid(isDiscoBall: false, isBeeHive: true);
        // The hit comes from a direct call and not from a throw, so the close-up is asked for
        // directly as well.
        Hub.closeUp.Of(kid.kidLocomotion.Object);
        pilot.WaitsUntil(() => SchoolFilm.Current != null, within: 1);
        Assert.Equal(stagedAt, SchoolFilm.Current!.Position.X, 0.01f);
        pilot.SeesTheFilmOut();
    }

    /// <summary>
    /// An item can set off another state in her than in a classmate: Ketchup leads to HotSauce here
    /// and to Ketchup there.
    /// </summary>
    [Theory, Film("school-teacher-{0}")]
    [InlineData("Water balloon", "Balloon")]
    [InlineData("Cream cake", "Cake")]
    [InlineData("Chilli burger", "Burger")]
    [InlineData("Iron", "Iron")]
    [InlineData("Ketchup", "HotSauce")]
    [InlineData("Plunger", "Plunger")]
    [InlineData("Fart bomb", "Fart")]
    [InlineData("Banana", "Slip")]
    [InlineData("Beehive", "Bee")]
    [InlineData("Disco ball", "Dance")]
    public void She_suffers_what_hits_her_and_takes_up_her_round_again(string item, string state)
    {
        var pilot = Attends(4).Waits(1);
        Hands(item);
        pilot.Faces(() => Hub.teacher, within: 3.2f).LetsFly(until: () => InSchool.Teacher.animator.Acting().Contains(state));

        // Being neither pranked nor distracted is not enough. The velocity must differ from 0 too,
        // which shows that she is walking again and has not merely been released.
        pilot
            .SeesTheFilmOut(frames: 6)
            .EndsFilm()
            .Awaits(() => InSchool.Teacher is { IsPranked: false, IsDistracted: false, NavAgent.Velocity.X: not 0 }, seconds: 50);
        Assert.True(Board.bgAudioSource.Object.Active);
    }

    [Fact, Film("school-peel")]
    public void The_peel_from_a_thrown_dustbin_fells_anybody_who_comes_by()
    {
        var pilot = Attends(4).Waits(1);
        Hands("Dustbin");
        pilot.LooksAtTheFloor().BeginsFilm().Shows().Presses(Key.Q).WaitsUntil(() => World.Find<PencilSlip>() != null, within: 3);

        var peel = World.Find<PencilSlip>()!;
        // He stops short of the peel first, so that it can be aimed at and pictured before he
        // treads on it.
        while (Flat(peel.Position) > 1.8f)
            pilot.Nears(peel.Position);
        pilot.Aims(peel.Object, upAndDown: true);
        pilot.Shows();
        // Losing Control.Walk is the sign that he has slipped, so he keeps walking until it is
        // gone. Its return below shows that he is up again.
        while (Controls.Has(Control.Walk))
            pilot.Nears(peel.Position);
        pilot.Watches(2, frames: 4).WaitsUntil(() => Controls.Has(Control.Walk), within: 8);
    }

    [Fact]
    public void She_faces_a_throw_from_behind_before_it_lands()
    {
        var pilot = Attends(4).Waits(1);
        Hands("Cream cake");
        // The tap is logged as soon as the cake is in his hand, before anything is thrown.
        Assert.Contains(EventLog.Lines, line => line.EndsWith(" GamePlay:PowerUp:Cake:Tap"));
        pilot.Faces(() => Hub.teacher, within: 3.2f);
        // Makes sure that he starts behind her, or the turn checked below would prove nothing.
        Assert.True(TowardsHim() < 0);

        pilot.Presses(Key.Q);
        // Checked right after the key, with no further wait: the cake has not hit her yet, but she
        // must already have turned.
        Assert.False(InSchool.Teacher.IsPranked);
        Assert.True(TowardsHim() > 0.95f);

        // The cosine of the angle between her view and the direction to him: 1 is straight at him,
        // below 0 is behind her. The 0.95 asked for above allows about 18 degrees.
        static float TowardsHim() => Vector3.Dot(Hub.teacher.Forward, Vector3.Normalize(Hub.player.Position - Hub.teacher.Position));
    }

    [Fact]
    public void A_scratch_in_the_middle_of_a_power_up_does_not_leave_her_standing()
    {
        var pilot = Attends(4).Waits(1);
        // The cake is given a second to take effect, so that the scratch falls into the middle of
        // it. Reaching the chase afterwards shows that she was not left in the interrupted state.
        InSchool.Teacher.UndergoAbility("CakeAbility");
        pilot.Waits(1);
        InSchool.Teacher.Scratched();
        pilot.WaitsUntil(() => InSchool.Teacher.TeacherState == TeacherState.ChasePropSound, within: 15);
    }

    [Fact]
    public void Outrun_she_looks_about_and_goes_back_to_her_round()
    {
        var (pilot, she) = (Attends(4), InSchool.Teacher);
        // With so short a chase she gives up soon, without the player having to run.
        she.chaseTime = 1;
        she.Notice();
        pilot.WaitsUntil(() => she.animator.Acting() == "LookAround", within: 8);
        // She must be idle and free of the prank while she still looks about, not just once she
        // walks again.
        Assert.Equal((TeacherState.Idle, false), (she.TeacherState, she.IsPranked));
        pilot.WaitsUntil(() => she is { TeacherState: TeacherState.Walk, NavAgent.Velocity.X: not 0 }, within: 4);
    }

    [Fact]
    public void A_slip_in_a_chase_does_not_let_her_get_her_breath_back()
    {
        var (pilot, she) = (Attends(4), InSchool.Teacher);
        // Short enough to be nearly used up by the 3 seconds before the slip, and long enough that
        // she is still chasing when it happens.
        she.chaseTime = 4;
        she.Notice();
        pilot.WaitsUntil(Chases, within: 8).Waits(3);
        // Laid right at her feet, so that she slips at once and the chase is broken off at a known
        // time.
        var pencils = Hub.pencilsStack!.Clone(position: she.Position + new Vector3(0, 0.006f, 0));
        // Two waits are needed, since she is chasing at the outset: the first sees the chase stop,
        // the second sees it resume.
        pilot.WaitsUntil(() => !Chases(), within: 1).WaitsUntil(Chases, within: 15);
        // About 3 of the 4 seconds were spent before the slip, so roughly 1 is left and LookAround
        // comes within 1.8. A chase that began afresh would take 4 and miss the limit.
        pilot.WaitsUntil(() => she.animator.Acting() == "LookAround", within: 1.8f);

        // After the next prank, she can chase him for as long as usual again.
        pencils.Destroy();
        she.NavAgent.Warp(ThisLevel.teacherSpawnPoint.Position);
        she.Notice();
        // 3 seconds into a full chase of 4 she must still be running. With only the remainder of
        // the last chase she would have given up by now.
        pilot.WaitsUntil(Chases, within: 8).Waits(3);
        Assert.True(Chases());

        bool Chases() => she.TeacherState == TeacherState.ChasePropSound;
    }

    [Fact]
    public void A_throw_goes_to_whoever_is_under_the_crosshair_and_not_to_the_child_beside_the_line()
    {
        var pilot = Attends(4).Waits(1);
        Hands("Book");
        pilot.Faces(() => Hub.teacher, within: 3.2f);
        // She is held so that she does not walk out from under the crosshair before the throw.
        InSchool.Teacher.NavAgent.IsHeld = true;
        var eye = Thrower.eye.Object;
        // Midway between 2.4 and her distance along the line of sight: if she is 3.6 away, the
        // point lies (3.6 + 2.4) / 2 = 3 ahead. The classmate is put 0.35 to the right of it, on
        // the floor, so he is close to the flight but not under the crosshair.
        var halfway = eye.Position + eye.Forward * ((Vector3.Distance(eye.Position, Hub.teacher.Position) + 2.4f) / 2);
        var kid = Hub.AIKids[0].Get<Agent>()!;
        kid.Warp((halfway + eye.Right * 0.35f) with { Y = 0 });
        kid.IsHeld = true;

        pilot.Presses(Key.Q).WaitsUntil(() => InSchool.Teacher.isHitByObjectByPlayer, within: 1);
    }

    [Fact]
    public void Her_chase_ends_with_the_last_task()
    {
        var (pilot, she) = (Attends(4), InSchool.Teacher);
        she.Notice();
        // The chase must be heard first, or the assertion at the end would hold without Finish
        // having done anything.
        pilot.WaitsUntil(() => she.fieldOfView._chaseAudioSource.IsPlaying, within: 8);
        ThisLevel.Finish();
        pilot.Waits(0.5f);
        Assert.False(she.fieldOfView._chaseAudioSource.IsPlaying || she.IsPranked);
    }

    [Fact]
    public void A_swarm_cut_short_does_not_shorten_the_next_prank()
    {
        var (pilot, she) = (Attends(4), InSchool.Teacher);
        she.DistractedDameVorlaByPropSound(discoBallHit: false, beeHiveHit: true);
        pilot.Waits(0.2f);
        // Calls the handler five times in a row while the swarm has lasted just 0.2 seconds, and
        // the shock follows with no step in between. Whatever the swarm left pending has 3 seconds
        // to show itself, and Electrocute must outlast it.
        for (var loop = 0; loop < 5; loop++)
            she.teacherAnimHandler.PlayRunGPAnimation();
        she.ElectrocuteDameVorla();
        pilot.Waits(3);
        Assert.Equal("Electrocute", she.animator.Acting());
    }

    [Fact]
    public void The_music_comes_back_when_something_else_ends_a_swarm()
    {
        var (pilot, she, kid) = (Attends(5), InSchool.Teacher, Hub.PlayAreaKids[0]);
        kid.OnHitReactionKid(isDiscoBall: false, isBeeHive: true);
        // Proves that the swarm has silenced the music. No time passes before the next assertion,
        // so KnockOver itself must bring it back.
        Assert.False(Board.bgAudioSource.Object.Active);
        kid.KnockOver(1);
        Assert.True(Board.bgAudioSource.Object.Active);

        she.DistractedDameVorlaByPropSound(discoBallHit: false, beeHiveHit: true);
        // Switched off explicitly, so that the last assertion depends on what follows and not on
        // the music having played all along.
        Board.ToggleBackground(false);
        she.BlowAway(she.Position + Vector3.UnitX);
        pilot.Waits(0.5f);
        she.ResetDameVorla();
        Assert.True(Board.bgAudioSource.Object.Active);
    }

    [Fact]
    public void Two_who_are_knocked_over_on_one_spot_lie_apart()
    {
        var pilot = Attends(4);
        var two = Hub.kidsToDance[..2];
        foreach (var (i, kid) in two.Index())
        {
            kid.DisableKidBeforeAction();
            // The two are set down at X 0 and 0.05, practically inside one another, so they must
            // be pushed apart to pass.
            kid.kidLocomotion.NavAgent.Warp(new(i * 0.05f, 0, 0));
            kid.KnockOver(5);
        }
        pilot.Waits(3);
        // Measured after 3 seconds, while both are still meant to be down, as KnockOver was given
        // 5.
        Assert.True(Vector3.Distance(HipsOf(two[0]), HipsOf(two[1])) > 0.55f);

        // Relies on the order of the ragdoll's bodies: the first one stands for the hips.
        static Vector3 HipsOf(KidHitReaction kid) => kid.kidLocomotion.ragDollRigidBodies[0].Position;
    }

    [Fact]
    public void The_quarrelsome_classmate_slaps_anybody_who_walks_into_him_and_both_go_on()
    {
        var pilot = Attends(8);
        var (slapper, bumper) = (World.Find<AiInteraction>()!.kid, Hub.kidsToDance[0]);
        // Put 0.2 beside him and then sent to the very spot where he stands, so that they are
        // bound to meet.
        bumper.kidLocomotion.NavAgent.Warp(slapper.kidLocomotion.Position + new Vector3(0.2f, 0, 0));
        bumper.kidLocomotion.ComeTo(slapper.Position, slapper.Position, 1);
        // Both states must be seen in the same moment, as the slap and the answer to it belong
        // together.
        pilot.WaitsUntil(() => slapper.anim.Acting() == "Slap" && bumper.anim.Acting() == "KidAngry2", within: 2);
        pilot.Awaits(() => slapper.kidLocomotion.IsFree && bumper.kidLocomotion.IsFree, seconds: 6);
    }

    [Theory, Film("school-device-{0}")]
    [InlineData("Water bottle")]
    [InlineData("Pencil box")]
    public void What_is_spilt_draws_a_classmate_who_is_seen_to_slip(string item)
    {
        var pilot = Attends(4);
        Hands(item);
        // The long limit leaves time for a classmate to come over, because the film starts only
        // after he has been drawn to the spill.
        pilot.Nears(new(0, 0, -6.5f)).LooksAtTheFloor().BeginsFilm().Shows().Presses(Key.Q).WaitsUntil(() => IsFilming, within: 12);
        pilot
            .WatchesUntil(() => Hub.kidsToDance.Exists(kid => kid.anim.Acting().Contains("Slip")), within: 3, frames: 2)
            .SeesTheFilmOut(frames: 9);
    }

    [Fact]
    public void Nothing_is_offered_through_a_wall()
    {
        var pilot = Attends(4);
        var vending = World.FindAll<Offering>().Single(each => each.says == "Vending machine");
        Hub.player.Position = new(0, 0, -1);
        pilot.Waits(0.1f).Aims(vending.Object, upAndDown: true);
        // Checked before the offer, so that an empty text cannot be put down to his standing far
        // from the machine.
        Assert.InRange(Vector3.Distance(Hub.player.Position, vending.Position with { Y = 0 }), 0, 2);
        Assert.Equal("", Ui.controls.offerText.Text);
    }

    [Fact]
    public void After_the_film_of_a_hit_everybody_is_where_he_was()
    {
        var pilot = Attends(4);
        Hands("Ketchup");
        pilot.Faces(Classmate, within: 2.6f).Presses(Key.Q).WaitsUntil(() => SchoolFilm.Current != null, within: 3);
        // Everybody's place is noted once the film is running and compared when it has ended. Up
        // to 0.6 of drift is accepted.
        var stood = Hub.AIKids.Append(Hub.teacher).ToDictionary(each => each, each => each.Position);
        pilot.SeesTheFilmOut();
        Assert.All(stood, each => Assert.InRange(Vector3.Distance(each.Value, each.Key.Position), 0, 0.6f));
    }

    [Fact, Film("school-bully-caught")]
    public void Led_past_the_bully_she_takes_him_by_the_collar_and_forgets_the_chase()
    {
        var pilot = Attends(11);
        var bully = ThisLevel.bully!;
        // He stands 1.1 behind the bully and she starts 3 in front of him, so her straight way to
        // the player leads past the bully.
        Hub.player.MoveTo(bully.Position - bully.Object.Forward * 1.1f, bully.Rotation);
        Hub.playerCam.Rotation = bully.Rotation;
        InSchool.Teacher.NavAgent.Warp(bully.Position + bully.Object.Forward * 3);
        InSchool.Teacher.Notice();
        pilot.BeginsFilm().WatchesUntil(() => Hub.slapByAI, within: 10, frames: 2).SeesTheFilmOut(frames: 7).Waits(0.2f);

        // Neither caught nor pranked means that the bully has taken the player's place and her
        // chase is over.
        Assert.False(Hub.isPlayerCaught || InSchool.Teacher.IsPranked);
        Assert.True(bully.IsRunning && Input.IsCaptured);
        pilot.WaitsUntil(() => bully.anim.Acting() == "Boast", within: 5);
    }

    [Fact, Film("school-own-pencils")]
    public void He_slips_on_his_own_pencils_and_has_his_legs_back()
    {
        var pilot = Attends(4);
        // Without classmates about, nobody else can tread on the pencils or get in his way.
        Hub.DisableKids();
        var pencils = Hub.pencilsStack.Clone(position: Hub.player.Position + new Vector3(0, 0.006f, -1.2f));
        // The step is short: the pencils lie 1.2 away, and he must lose the use of his legs within
        // these 0.6 seconds or just after.
        pilot.StepsTowards(pencils.Position, seconds: 0.6f);
        Assert.False(Controls.Has(Control.Walk));
        pilot.WatchesUntil(() => Controls.Has(Control.Walk), within: 4, frames: 6).Waits(1);
        Assert.True(Ui.gameplayUI.Active && Controls.Has(Control.Walk));
    }

    /// <summary>
    /// A state of null marks the thing that strikes from the air: she then goes limp and has no
    /// animation of falling to wait for.
    /// </summary>
    [Theory]
    [InlineData("Puddle", "WaterSlip")]
    [InlineData("Pencils", "PencilSlip")]
    [InlineData("SodaCan", null)]
    public void What_lies_or_flies_about_fells_her_too_and_she_gets_up(string thing, string? state)
    {
        var (pilot, she) = (Attends(7), InSchool.Teacher);
        // Things on the floor appear at her feet, the flying one 1 above her position.
        Resources.Clone("School/" + thing)!.Position = she.Position + Vector3.UnitY * (state == null ? 1 : 0);
        pilot.WaitsUntil(() => state == null ? she.IsLimp : she.animator.Acting() == state, within: 1);
        pilot.Awaits(() => she is { IsLimp: false, IsDistracted: false, NavAgent.Velocity.X: not 0 }, seconds: 20);
    }

    [Fact, Film("school-dustbin")]
    public void A_thrown_dustbin_spills_its_trash()
    {
        var pilot = Attends(4);
        Hands("Dustbin");
        pilot.Aims(World.Find<InteractionObject>()!.prop, upAndDown: true);
        // Taken while the dustbin is still in his hand, since the list is needed after the throw.
        var trash = Thrower.throwablePrefab!.Get<DustbinThrow>()!.itemsInside;
        pilot.Presses(Key.Q).Watches(3, frames: 5);
        // Each piece is looked up by the name that cloning gives it. A height from -0.1 to 0.6
        // means that it lies about on the floor and has neither sunk through nor stayed in the
        // air.
        Assert.All(trash, each => Assert.InRange(World.WithName(each.Name + "(Clone)")!.Position.Y, -0.1f, 0.6f));
    }

    [Fact]
    public void A_hit_on_one_of_the_two_with_the_bag_sends_both_into_their_day()
    {
        var pilot = Attends(8);
        var two = BagPackKidsManager.instance!.bagPackKids;
        Hands("Paper ball");
        // The ball is meant for the first of them, yet TrueForAll demands that the other is free
        // as well.
        pilot.ThrowsAt(() => two[0].kidLocomotion.Object).Awaits(() => two.TrueForAll(kid => kid.kidLocomotion.IsFree), seconds: 10);
    }

    [Fact]
    public void A_locked_door_says_so()
    {
        var pilot = Attends(8);
        // The nearest door, so that two seconds of walking are enough to reach it.
        var door = World.FindAll<BarrierInteraction>().MinBy(each => Flat(each.Position))!;
        pilot.StepsTowards(door.Position, seconds: 2);
        Assert.Contains("The area is locked", pilot.Reads);
    }

    [Theory, Film("school-locked-{0}")]
    [InlineData(1)]
    [InlineData(3)]
    public void A_locked_door_looks_locked_from_the_other_side_of_the_room(int level)
    {
        // Legible is a share of the height of the screen: 24 pixels of 720, which makes 36 of
        // 1080.
        const float Away = 5,
            Legible = 24 / 720f;
        var pilot = Attends(level).BeginsFilm();
        var doors = World.FindAll<BarrierInteraction>();
        Assert.NotEmpty(doors);
        foreach (var door in doors)
        {
            var (ahead, eye) = (door.Object.Forward, Thrower.eye);
            // The wanted point may not be walkable, so the nearest place on the navigation is
            // used. If there is none within Away, Value throws and the test fails.
            var from = Navigation.Nearest((door.Position + ahead * Away) with { Y = 0 }, Away)!.Value;
            Hub.player.MoveTo(from, Turn.Towards((door.Position - from) with { Y = 0 }));
            Hub.playerCam.Rotation = Turn.Towards((door.Position - from) with { Y = 0 });
            pilot.Waits(0.2f).Shows();
            // Single demands exactly one such sign on the door and returns it for measuring.
            var sign = Assert.Single(door.Object.AllInChildren<Model>(), model => model.Mesh!.Name == "Sign LOCKED").WorldBounds;
            // The upper and lower middle of the sign are projected and their distance is its
            // height in pixels. Z must be above 0, because a point behind the camera can be
            // projected as well.
            var top = eye.ToScreen(sign.Center with { Y = sign.Max.Y });
            var height = MathF.Abs(top.Y - eye.ToScreen(sign.Center with { Y = sign.Min.Y }).Y);
            Assert.True(top.Z > 0 && height > Legible * Screen.Height, $"{height} pixels high");
        }
    }

    /// <summary>
    /// The book is wrong for each of these, so every row must produce the hint that belongs to the
    /// thing and leave the book in his hand.
    /// </summary>
    [Theory]
    [InlineData(1, "Microwave", "Find something metal to put in.")]
    [InlineData(4, "Vending machine", "A screwdriver would do it.")]
    [InlineData(5, "Sandpit", "This sandpit needs a firecracker.")]
    [InlineData(5, "Slide", "With soap it would be much faster.")]
    [InlineData(5, "Rocking horse", "This saddle needs some glue.")]
    [InlineData(5, "Confetti launcher", "It needs confetti. Lots of it.")]
    [InlineData(6, "Chest", "Locked. Find the key!")]
    public void The_wrong_item_stays_in_his_hand_and_he_is_told_the_right_one(int level, string thing, string told)
    {
        var pilot = Attends(level);
        Hands("Book");
        pilot.Works(World.FindAll<Offering>().Single(each => each.says == thing)).Sees(told, within: 1);
        Assert.Equal(PickableTypes.Book, Thrower.currentPickable);
    }

    [Fact]
    public void She_is_hidden_while_she_runs_through_the_camera()
    {
        var pilot = Attends(5);
        var body = InSchool.Teacher.NormalModel.Get<Model>()!;
        // Puts her right beneath the camera, so that her body is in its way from the start.
        InSchool.Teacher.NavAgent.Warp(Thrower.eye.Position with { Y = 0 });
        // Half faded, she would be a ghost with eyeballs.
        pilot.AfterStep = () => Assert.Contains(body.Opacity, (float[])[0, 1]);
        // She has to vanish quickly, and after he has walked on for a second she must be fully
        // visible again. The check set in AfterStep goes on during both.
        pilot.WaitsUntil(() => body.Opacity == 0, within: 0.3f).Holds(Key.W, 1);
        Assert.Equal(1, body.Opacity);
    }

    [Fact, Film("school-dots")]
    public void The_dots_end_where_the_throw_lands()
    {
        var pilot = Attends(4);
        Hands("Book");
        pilot.Aims(World.Find<InteractionObject>()!.prop, upAndDown: true);
        pilot.Waits(0.5f).Shows();
        // The last visible dot is where the throw is predicted to end. It must be read before the
        // throw, since no dot is left afterwards.
        var last = Hub.player.Get<DrawProjection>()!.ballList.Last(dot => dot.Active).Position;
        // Keeps hold of the book itself, so that it can be followed after it has left his hand.
        var book = Thrower.throwablePrefab!;

        // The flag turning false is taken as the landing, so the book's place is read at that
        // moment.
        pilot.Presses(Key.Q).WaitsUntil(() => !book.Get<PickableItem>()!.isThrownByPlayer, within: 2);
        Assert.True(Vector3.Distance(book.Position, last) < 0.6f, $"It landed at {book.Position:0.0}, not at {last:0.0}");
        Assert.DoesNotContain(Hub.player.Get<DrawProjection>()!.ballList, dot => dot.Active);
    }

    [Fact, Film("school-ring")]
    public void The_ring_goes_to_whoever_steps_into_the_throw()
    {
        var pilot = Attends(4);
        Hands("Book");
        pilot.Aims(World.Find<InteractionObject>()!.prop, upAndDown: true);
        pilot.Waits(0.5f).Shows();
        // With nobody in the way the ring rests in the middle of the screen. This is the starting
        // point for the move checked below.
        Assert.True(RingsPlace().Length() < 1, $"The ring is at {RingsPlace()}");

        var kid = Hub.AIKids[0].Get<Agent>()!;
        // The height is dropped from the view before it is multiplied, as "with" binds tighter
        // than "*". He therefore stands on the player's level, at most 1.5 ahead.
        kid.Warp(Hub.player.Position + Thrower.eye.Object.Forward with { Y = 0 } * 1.5f);
        kid.IsHeld = true;
        pilot.Waits(0.5f).Shows();
        var end = Thrower.eye.ToScreen(Hub.player.Get<DrawProjection>()!.ballList.Last(dot => dot.Active).Position);
        // Turns pixels from the top left into canvas units from the middle, with Y upwards. On a
        // screen of 1280 by 720 with a scale of 2, the pixel (740, 300) becomes (50, 30).
        var dots = new Vector2(end.X - Screen.Width / 2f, Screen.Height / 2f - end.Y) / Ui.canvas.Get<Canvas>()!.Scale;
        Assert.True(Vector2.Distance(RingsPlace(), dots) < 5, $"The ring is at {RingsPlace()}, the dots end at {dots}");

        static Vector2 RingsPlace() => Ui.controls.crosshair.Get<Rect>()!.AnchoredPosition;
    }

    [Fact, Film("school-scratch")]
    public void Whoever_watches_her_spin_after_his_scratch_still_gets_away()
    {
        var pilot = Attends(4).Faces(() => Hub.teacher, within: 1).BeginsFilm().Presses(Key.F).Watches(3.5f, frames: 7);
        pilot.Sees("Run till she is out of breath!").Holds(Key.S, 2.5f).Shows();
        // She must be chasing him by now. Without that, not being caught would prove nothing.
        Assert.Equal((TeacherState.ChasePropSound, false), (InSchool.Teacher.TeacherState, Hub.isPlayerCaught));
    }

    [Fact, Film("school-from-behind")]
    public void A_player_who_runs_from_her_sees_on_which_side_she_comes_up_behind_him()
    {
        var pilot = Attends(4).Faces(() => Hub.teacher, within: 1).Presses(Key.F).Sees("Run till she is out of breath!", 10);
        // He still faces her here, so no picture may point to her from the edge.
        Assert.False(IsAtTheEdge(Content.School.SchoolPictures.Alert));
        Hub.player.Rotation = Turn.Yaw(Hub.player.Angles.Y + 180);
        // Twice the eye minus her position is her place mirrored through the eye: with the eye at
        // 1 and her at 3 it is -1. The camera thus looks exactly away from her.
        Thrower.eye.Object.LookAt(Thrower.eye.Position * 2 - Hub.teacher.Position);
        pilot.BeginsFilm().Waits(0.3f).Shows();
        Assert.True(IsAtTheEdge(Content.School.SchoolPictures.Alert));
    }

    [Fact, Film("school-at-the-camera")]
    public void A_chaser_who_is_hidden_at_the_camera_is_still_pointed_at()
    {
        var pilot = Attends(4).Faces(() => Hub.teacher, within: 1).Presses(Key.F).Sees("Run till she is out of breath!", 10);
        var behind = Thrower.eye.Position - Thrower.eye.Object.Forward * 1.5f;
        // Put 1.5 behind the camera at her own height, so that she has to run through it to reach
        // him.
        Hub.teacher.Position = behind with { Y = Hub.teacher.Position.Y };
        var body = Hub.teacher.AllInChildren<SkinnedModel>()[0];
        // Waits for the moment when both hold: her body is hidden, yet her place is within the
        // view. Judged by her place alone, she would seem to need no pointer.
        pilot
            .BeginsFilm()
            .WaitsUntil(() => body.Opacity == 0 && Thrower.eye.Sees(Around(Hub.teacher.Position + Vector3.UnitY)), within: 10)
            .Shows();
        Assert.True(IsAtTheEdge(Content.School.SchoolPictures.Alert));

        // A box without extent, so that Sees is asked about a single point.
        static Box Around(Vector3 middle) => new(middle, middle);
    }

    [Theory, Film("school-caught-{0}")]
    [InlineData(true)]
    [InlineData(false)]
    public void Caught_he_wriggles_free_for_an_ad_or_begins_again(bool wriggles)
    {
        var pilot = Attends(4).Faces(() => Hub.teacher, within: 1).BeginsFilm().Presses(Key.F);
        pilot.WatchesUntil(() => SchoolFilm.Current != null, within: 25, lastSeconds: 1.2f, frames: 2).Watches(1.9f, frames: 6).EndsFilm();
        pilot.WaitsUntil(() => Ui.reviveScreen!.Active, within: 1).Waits(1);
        if (wriggles)
        {
            pilot.Presses("Wriggle free").WaitsUntil(() => Input.IsCaptured).Presses(Key.Escape).Waits(1.5f);
            // The first Escape has paused the game, so time stands still, and no rest of a fade
            // may lie over the pause.
            Assert.Equal((0, 0f), (Time.Scale, ScreenFade.instance!.alpha));
            // The second Escape lets the game go on. He then gets 6 seconds in which she must
            // neither catch him nor be close.
            pilot.Presses(Key.Escape).Waits(6);
            Assert.False(Hub.isPlayerCaught || Prefs.IsLevelFailed);
            Assert.True(Hub.player.Active && Flat(Hub.teacher.Position) > 3);
            return;
        }

        // Enter gives up nothing, and when the offer expires, the ways out stay where they are.
        var lost = ThisLevel;
        var places = (string[])["Menu", "Try again"];
        // ToArray fixes the places now. A lazy query would be evaluated at the comparison below
        // and would compare the new places with themselves.
        var before = places.Select(PlaceOf).ToArray();
        pilot.Presses(Key.Enter).Waits(6);
        Assert.DoesNotContain("Wriggle free", pilot.Reads);
        Assert.Equal(before, places.Select(PlaceOf));
        // The lost level must be gone before the wait for captured input, or that wait might be
        // answered before the new attempt has begun.
        pilot.Shows().Presses(Key.R).WaitsUntil(() => !lost.Exists()).WaitsUntil(() => Input.IsCaptured);
        Assert.Equal((4, false), (Prefs.LevelNumber, Hub.isPlayerCaught));

        // Brings about a second capture quickly, to try the other way out: Escape to the menu,
        // which must leave the level marked as failed.
        Hub.teacher.Position = Hub.player.Position + Vector3.UnitX;
        InSchool.Teacher.Notice();
        pilot.WaitsUntil(() => Ui.reviveScreen!.Active, within: 25).Waits(1).Presses(Key.Escape);
        pilot.WaitsUntil(() => SceneNames.Menu.IsActive(), within: 2).Waits(0.2f);
        Assert.True(Prefs.IsLevelFailed);
        Assert.Null(SoundManagerdivAdizedi.instance);

        static Vector3 PlaceOf(string button) => Hand.Find(button)!.Position;
    }

    /// <summary>
    /// Tries two moments for the winning prank: as soon as she has him, and later, when the revive
    /// screen is already up.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_prank_that_ends_the_level_while_she_holds_him_wins_it(bool isOnTheCard)
    {
        var pilot = Attends(4);
        // Cuts the level down to the tasks with throwBottle and sets the total to match, so that
        // one slip is enough to finish it.
        ThisLevel.tasks.RemoveAll(task => !task.throwBottle);
        ThisLevel.totalTasks = 1;
        Hub.teacher.Position = Hub.player.Position + Vector3.UnitX;
        InSchool.Teacher.Notice();
        pilot.WaitsUntil(() => isOnTheCard ? Ui.reviveScreen!.Active : Hub.isPlayerCaught, within: 25);
        // A puddle under a classmate does the task without the player, who can do nothing while
        // she holds him.
        Hub.waterPuddle.Clone(position: Classmate().Position);
        pilot.WaitsUntil(() => ThisLevel.allTasksCompleted, within: 4);

        pilot.WaitsUntil(() => Ui.tasks.mainTaskPanel!.Active, within: 15).Sees("Lesson done!", within: 1);
        Assert.False(Ui.reviveScreen!.Active);
        Assert.Equal("Movement", InSchool.Teacher.animator.Acting());
    }

    [Theory]
    [InlineData(5)]
    [InlineData(11)]
    public void Most_steps_of_a_full_school_allocate_nothing(int level)
    {
        var pilot = Attends(level);
        // Sets the bully off where the level has one, and the 10 seconds that follow let the start
        // of the level settle before measuring.
        ThisLevel.bully?.OnHitReaction();
        pilot.Waits(10);
        var taken = new long[200];
        // The loop variable is a reference into the array, which was allocated beforehand. Storing
        // a result therefore adds nothing to what is measured.
        foreach (ref var bytes in taken.AsSpan())
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            GameLoop.Step();
            bytes = GC.GetAllocatedBytesForCurrentThread() - before;
        }
        // The element at index 100 of 200 sorted values: if it is 0, at least 101 steps allocated
        // nothing. The other 99 may have allocated any amount.
        Assert.Equal(0, taken.Order().ElementAt(taken.Length / 2));
    }

    [Theory]
    [InlineData(4)]
    [InlineData(5)]
    public void Left_alone_nobody_gets_stuck(int level)
    {
        var pilot = Attends(level);
        // Keeps the offers from coming up and interrupting four minutes of watching.
        Ui.offers.vgpCooldown = float.MaxValue;
        List<SceneObject> all = [.. Hub.AIKids, Hub.teacher];
        for (var round = 0; round < 4; round++)
        {
            var idle = all.ToDictionary(who => who, who => who.Position);
            for (var second = 0; second < 60; second++)
            {
                pilot.Waits(1);
                // Whoever is 0.5 or more from where he began the round is struck off and stays
                // off, even if he comes back. Those left after 60 seconds have not got away from
                // their place once at these checks.
                idle = idle.Where(who => Vector3.Distance(who.Key.Position, who.Value) < 0.5f).ToDictionary();
            }
            // Compares texts instead of objects, so that a failure names who is stuck and where.
            Assert.Empty(idle.Keys.Select(who => $"{who.Name} at {who.Position:0.0}"));
        }
    }
}
