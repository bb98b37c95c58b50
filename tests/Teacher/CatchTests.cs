/*
 * Checks what happens between a catch and the moment when he is free again or gives in: her films,
 * what he reads, where both end up, and what must not disturb her meanwhile. Caught plays a level
 * up to the catch, and tests that need a special spot take the same steps themselves: place him,
 * alert her, wait for HoldsHim. To free him, a test presses "Wriggle free" and waits until
 * HoldsHim is false. Hub and She look up the current GameManager at each use, so they need a
 * running level and stay right after a restart.
 */
using Content;

namespace Tests;

/// She catches him, and he wriggles free.
public class CatchTests
{
    static GameManager Hub => GameManager.Instance!;
    static NeighbourController She => Hub.neighbourController;

    /// <summary>
    /// Alerts her directly, so the catch doesn't depend on whether she would have seen him at that
    /// place. Returns as soon as she holds him, when the film has only begun.
    /// </summary>
    static Pilot Caught(string at = "Kitchen")
    {
        var pilot = Pilot.Plays("Ep1Lvl1Free").WatchesTheOpening().WalksTo(at);
        She.Alert(Hub.player!, continuous: true);
        return pilot.WaitsUntil(() => She.HoldsHim);
    }

    [Fact, Film("Catch")]
    public void After_a_revive_her_day_goes_on_she_forgets_him_and_he_looks_ahead()
    {
        var pilot = Caught().BeginsFilm().Watches(5.5f, frames: 8).Presses("Wriggle free").WaitsUntil(() => !She.HoldsHim).Waits(1).Shows();
        Assert.Null(She.EnemyAnimator.Get<Figure>()!.LooksAt);
        // The height of a unit vector is the sine of its pitch, so he looks at most about 3
        // degrees up or down.
        Assert.InRange(Hub.playerCam!.Forward.Y, -0.05f, 0.05f);
        Assert.True(Traces.Of(She.Object).IsClean);
        // Comes after the other checks on her pose because it makes her let go. If her hands were
        // still tied to something from the film, they would now move by more than 10 cm.
        Assert.InRange(WayOfHerHandsIfSheLetsGo(pilot), 0, 0.1f);

        // Gives her two tasks on seats. Her path ends in front of a seat, so this shows that she still takes the last step up to it.
        Hub.player!.Tag = "Nobody";
        // The new tasks follow directly on the current one: if its number is 3, they get 4 and 5.
        // His tag has been changed so that she doesn't break off to chase him.
        She.taskManager!.SetLevelSpecificTasks([
            .. new[] { TaskName.SitDrinkTeaAndPlaceCup1, TaskName.SitAndUseLaptop1 }.Select(
                (seat, i) => new EnemyTasksInLevel { taskName = seat, taskNumberInSequence = She.taskManager.taskNumber + 1 + i }
            ),
        ]);
        // The laptop is the second of the two seats, so the last finished task shows that she has
        // got through both.
        pilot.WaitsUntil(() => She.taskManager.trackOfDoneTasks[^1].taskName == TaskName.SitAndUseLaptop1, within: 200);
    }

    [Fact]
    public void What_he_was_looking_at_is_not_offered_over_her_film()
    {
        var pilot = Pilot.Plays("Ep1Lvl1Free").WatchesTheOpening().WalksTo(8, 0, 27).LooksAt(Hub.doorLockManager.At(Door.Front).doorPivot!);
        // Makes sure that the button was there before she catches him; otherwise the check below
        // would prove nothing.
        pilot.Waits(0.4f).Sees("Open");
        She.onLevelFailed(true);
        // So short a wait leaves no time for a slow fade: the button has to vanish at once.
        pilot.Waits(0.04f);
        Assert.Equal((false, 0), (Hub.mhud.interactButton.IsUsable, Hub.mhud.interactButton.Get<FadeGroup>()!.Alpha));
    }

    /// <summary>Makes her let go of everything, and returns how many metres her hands then move.</summary>
    static float WayOfHerHandsIfSheLetsGo(Pilot pilot)
    {
        // Hangs an empty object on each hand bone, notes where both are, releases the hands and
        // measures again. The larger of the two distances is the result, so one tied hand is
        // enough to show.
        var figure = She.EnemyAnimator.Get<Figure>()!;
        var palms = new List<SceneObject>();
        foreach (var hand in new[] { Bone.LeftHand, Bone.RightHand })
        {
            palms.Add(new SceneObject("Palm"));
            // Without keeping its world pose, the palm takes its place from the bone and then
            // moves along with it.
            palms[^1].SetParent(figure.BoneObject($"{hand}")!, keepWorldPose: false);
        }
        pilot.Waits(0.1f);
        var before = palms.ConvertAll(Place);
        figure.LetsGo(0);
        pilot.Waits(0.05f);
        return palms.Zip(before).Max(each => Vector3.Distance(Place(each.First), each.Second));

        // Measures in her own space, so that a step or a turn of her whole body doesn't count as a
        // movement of her hands.
        static Vector3 Place(SceneObject palm) => She.Object.ToLocalPoint(palm.Position);
    }

    [Fact, Film("Catch-in-the-hall")]
    public void One_catch_counts_once()
    {
        var pilot = Caught("hall/phonetable").BeginsFilm().Watches(3.4f, frames: 8);
        // He comes into her view again, as if he had walked into her head-on.
        She.alert.Alert(Hub.player!);
        pilot.Waits(0.5f);
        Assert.False(She.alert.detectionSound.Active);
        // Fails if the catch was logged twice, and also if it was not logged at all.
        Assert.Single(Log.Lines, line => line.EndsWith("Gameplay:PlayerCaught"));
        pilot.Presses("Wriggle free").WaitsUntil(() => !She.HoldsHim);
        Hub.player!.Tag = "Nobody";
        // Gives a second catch time to show its effects, which would be the sound of a chase or a
        // change of scene.
        pilot.Waits(12);
        Assert.False(She.alert.chaseSound.IsPlaying);
        Assert.True(SceneNames.GamePlay_OptimizeEnv.IsActive());
    }

    [Fact, Film("Catch-again")]
    public void She_never_does_the_same_with_him_twice_in_a_row()
    {
        var pilot = Caught().BeginsFilm();
        var remarks = new List<string>();
        // Rounds 0 to 3 give four remarks. He wriggles free after rounds 0 and 2 and starts the
        // level again after round 1, so the middle pair of remarks spans a restart and shows that
        // her choice is remembered across it.
        for (var round = 0; ; round++)
        {
            // The remark is read only when the page is up, so that it belongs to this catch and
            // not to the one before.
            pilot.Watches(4.4f, frames: 6).WaitsUntil(() => pilot.Reads.Contains("Caught!"));
            remarks.Add(CatchFilms.Remark);
            Assert.Contains(CatchFilms.Remark, pilot.Reads);
            if (round == 3)
                break;
            // She catches him twice in this level, and twice more when he has started it again.
            if (round % 2 == 0)
                pilot.Presses("Wriggle free").WaitsUntil(() => !She.HoldsHim).Waits(1);
            else
                pilot.Presses("Give in").LeavesTheResult(by: "Try again").Presses("Sneak in", 20).WaitsUntil(() => Hub.mhud.IsQuiet, 40);
            She.Alert(Hub.player!, continuous: true);
            pilot.WaitsUntil(() => She.HoldsHim, 40);
        }
        // Compares neighbours only: 0 with 1, 1 with 2 and 2 with 3. A remark may come back after
        // another one.
        Assert.All(remarks.Zip(remarks.Skip(1)), pair => Assert.NotEqual(pair.First, pair.Second));
    }

    /// <summary>He is caught right in front of a wardrobe.</summary>
    [Fact, Film("Catch-by-a-wardrobe")]
    public void She_holds_him_up_where_there_is_room_for_her_arm()
    {
        Caught("guestroom/wardrobe").BeginsFilm().Watches(3.5f, frames: 6);
        // Looks 0.9 m ahead of her at a height of 1.35 m, about where her outstretched arm is. No
        // hit means that no wall or furniture is in its way.
        var between = Physics.Ray(
            She.Position + new Vector3(0, 1.35f, 0),
            She.Object.Forward,
            0.9f,
            Layers.Mask(Constant.LAYER.ENVIRONMENT)
        );
        Assert.Null(between);
    }

    [Fact, Film("Catch-in-a-doorway")]
    public void Caught_in_a_doorway_he_is_still_seen_from_the_front()
    {
        var pilot = Pilot.Plays("Ep1Lvl1Free").WatchesTheOpening().WalksTo(9.2, 0, 21).WalksTo(10.35, 0, 21);
        She.Alert(Hub.player!, continuous: true);
        pilot.WaitsUntil(() => She.HoldsHim).BeginsFilm().Watches(2.2f, frames: 4);
        // Single also checks that exactly one camera of the film is active, and the pattern skips
        // empty entries.
        var lens = She.enemyAnimationEvents.cameraForLevelFail.Single(camera => camera is { Active: true })!;
        var his = Role.Mount(lens.Root.AllInChildren<Figure>(activeOnly: true).Single(figure => figure.Object.Name == "Jory"), Bone.Head);
        // For unit vectors the product is the cosine of the angle between them, so the camera must
        // lie within about 72 degrees of where his face points.
        Assert.True(Vector3.Dot(his.Forward, Vector3.Normalize(lens.Position - his.Position)) > 0.3f);
    }

    /// <summary>
    /// The first argument only names the film; the place comes from the other two.
    /// </summary>
    [Theory, Film("Catch-{0}")]
    [InlineData("in-a-bush", 2.7, 36.4)]
    [InlineData("beside-a-topiary", 10.9, 32.3)]
    public void No_leaves_hide_what_she_does_with_him(string _, double x, double z)
    {
        var pilot = Pilot.Plays("Ep1Lvl1Free").WatchesTheOpening().Stands(new((float)x, 0, (float)z)).Waits(0.2f);
        // Brings her near, so that the catch comes soon and at the place under test.
        She.NavAgent.Warp(new(8, 0, 30));
        She.Alert(Hub.player!, continuous: true);
        pilot.WaitsUntil(() => She.HoldsHim).BeginsFilm();
        for (var i = 0; i < 4; i++)
        {
            pilot.Watches(0.5f, frames: 2);
            // Asked for again in each round, because the film may have cut to another camera.
            var lens = She.enemyAnimationEvents.cameraForLevelFail.Single(camera => camera is { Active: true })!;
            var sight = new Sightlines();
            // Whatever hangs on her is left out, or the bodies in the film would themselves block
            // the view.
            sight.Gather(She.Position, reach: 7, Layers.Everything, ignores: model => model.Object.IsInside(She.Object));
            foreach (var who in She.Object.AllInChildren<Figure>(activeOnly: true))
                Assert.True(sight.IsFree(lens.Position, Role.Mount(who, Bone.Chest).Position), $"{who.Object.Name} is behind leaves");
        }
    }

    [Theory]
    [InlineData("kitchen/lowcounter", 0)]
    [InlineData("hall/phonetable", 2)]
    [InlineData("hall/phonetable", 4)]
    public void A_player_who_wriggles_free_can_go_on_without_meeting_her_at_once(string caughtAt, int step)
    {
        var pilot = Pilot.Plays("Ep14Lvl1Dog").WatchesTheOpening().WalksTo(caughtAt);
        var guide = FootstepsGuideManager.instance!;
        // Picks the step of the guide, and with it the place he has to go to next. It is set
        // before the catch, so that the place where she goes afterwards can depend on it.
        guide.footstepCounter = step;
        She.Alert(Hub.player!, continuous: true);
        pilot.WaitsUntil(() => She.HoldsHim).Presses("Wriggle free", 10).WaitsUntil(() => !She.HoldsHim);
        var goal = guide.NextTarget!.Position;
        Assert.True(Vector3.Distance(She.Position, goal) > 15, $"She is at {She.Position}, and he has to go to {goal}");
        Assert.True(Vector3.Distance(She.Position, Hub.player!.Position) > 12);
        // Watches for five seconds in half-second steps, since a player who is free but seen again
        // at once has gained nothing.
        for (var i = 0; i < 10; i++)
        {
            pilot.Waits(0.5f);
            Assert.False(She.isAlert);
        }
    }

    [Theory]
    [InlineData("in a corner of the living room", 5.2f, 16, true)]
    [InlineData("in the corner of the fence", -9, 37.5f, true)]
    [InlineData("in the middle of the hall", 8, 20, false)]
    public void A_player_who_wriggles_free_no_longer_stands_in_a_corner(string where, float x, float z, bool wasCornered)
    {
        var corner = new Vector3(x, 0, z);
        var pilot = Pilot.Plays("Ep1Lvl1Free").WatchesTheOpening().Stands(corner);
        She.Alert(Hub.player!, continuous: true);
        pilot.WaitsUntil(() => She.HoldsHim, 60).Presses("Wriggle free", 10).WaitsUntil(() => !She.HoldsHim);
        // The comparison of distances comes first, then the equality. So a cornered player must
        // have been moved by more than half a metre, and one in the open must not have been.
        Assert.True(wasCornered == Vector3.Distance(corner, Hub.player!.Position) > 0.5f, $"{where}: he stands at {Hub.player.Position}");
        // There must be no wall right in front of his eyes.
        var ahead = Physics.Ray(Camera.Main!.Position, Hub.playerCam!.Forward, 1.5f, Layers.Mask(Constant.LAYER.ENVIRONMENT));
        Assert.Null(ahead);
    }

    /// <summary>While she holds him, the film hides the door that he is leaning against, so he could come free on its far side.</summary>
    [Fact]
    public void A_player_who_wriggles_free_by_a_locked_door_is_still_on_his_side_of_it()
    {
        var pilot = Pilot.Plays("Ep1Lvl1Free").WatchesTheOpening();
        var door = Hub.doorLockManager.At(Door.Lab);
        // He stands 0.3 m from the door on the side to which its Forward points, and she is put
        // 1.2 m further out on the same side.
        var place = door.Position + door.Object.Forward * 0.3f + door.Object.Right * 0.1f;
        pilot.Stands(place);
        She.NavAgent.Warp(Navigation.Nearest(place + door.Object.Forward * 1.2f, 1)!.Value);
        She.Alert(Hub.player!, continuous: true);
        pilot.WaitsUntil(() => She.HoldsHim).Presses("Wriggle free", 10).WaitsUntil(() => !She.HoldsHim);
        // Positive on the side where he was caught, and negative if he came free beyond the door.
        var side = Vector3.Dot(Hub.player!.Position - door.Position, door.Object.Forward);
        Assert.True(side > 0, $"Caught at {place}, he stands at {Hub.player.Position}");
    }

    /// <summary>What he had thrown was still in the air when she caught him.</summary>
    [Fact]
    public void What_hits_her_while_she_has_him_does_not_send_her_off()
    {
        var pilot = Caught();
        // Calls what a hit would set off, without the need to time a throw.
        She.EnemyActionsOnItemHitting(1);
        pilot.Waits(2);
        Assert.Equal((Doing.Holding, 0), (She.Doing, She.NavAgent.Speed));
    }

    [Fact]
    public void A_prank_that_calls_her_while_she_holds_him_waits_until_he_is_free()
    {
        var pilot = Caught();
        // Searches inactive objects too, because the point is still switched off. Single makes
        // sure that there is just one that completes the level.
        var called = World.FindAll<RedirectToMe>(activeOnly: false).Single(point => point.shouldLevelComplete);
        called.Object.Active = true;
        pilot.Waits(3.5f);
        // Her state still bears marks of the catch, so the call has not cut it short.
        Assert.False(Traces.Of(She.Object).IsClean);
        pilot.Presses("Wriggle free").WaitsUntil(() => !She.HoldsHim);
        Hub.player!.Tag = "Nobody";
        // He can win only if the call was kept while she held him and is obeyed now.
        pilot.Wins(within: 40);
    }
}
