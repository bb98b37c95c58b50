/*
 * Exercises operations of the school game in running scenes, and smaller components on objects
 * made for the purpose. Two theories draw on static tables of delegates, one keyed by name and one
 * by row number; the test data carries only the key or index, and the test looks the entry up
 * again. The remaining tests drive an aiming component with pointer input and a sound board
 * through member names given as strings. The delegates go through scene-wide objects such as Hub
 * and Ui, so the deeds work only after their level has been entered.
 */
using badStundent;
using static badStundent.InSchool;
using static Tests.Pupil;
using Prefs = PrefManagerVovAvuMode;

namespace Tests;

/// <summary>Operations that a school scene can bind to its events, although ours don't.</summary>
public class SchoolKitTests : KitTests
{
    /// <summary>
    /// The first two are level numbers handed to Attends. MiniGame is not a level: the deed test
    /// compares against it and calls EntersTheMiniGame instead, so it must stay different from each
    /// real level number, including the 0, 1 and 11 written out in the table.
    /// </summary>
    const int Playground = 5,
        Cafeteria = 4,
        MiniGame = -1;

    /// <summary>
    /// A property and not a field, so each use reads the current teacher. The deed that calls
    /// Ui.Restart depends on this, because its condition must look at the teacher of the scene that
    /// follows.
    /// </summary>
    static AiLocomotion She => InSchool.Teacher;
    /// <summary>
    /// The first child of the play area. One deed expects the children at indexes 1 to 3 to be
    /// distracted while this one is not, so the list must hold at least four.
    /// </summary>
    static KidHitReaction Kid => Hub.PlayAreaKids[0];

    /// <summary>Something done in a level. The condition is false beforehand, and becomes true within some seconds.</summary>
    public sealed record Deed(int Level, Action Done, Func<bool> Holds, float Within = 0.2f, Action? Before = null);

    // csharpier-ignore
    static readonly Dictionary<string, Deed> deeds = new()
    {
        ["she takes her waypoints in order"] = new(Cafeteria, () => { She.GetSequenceWaypoint(); She.GetSequenceWaypoint(); },
            () => She is { nextLocation: 0, currentTaskNumberOfSequence: 1, NavAgent.Speed: 1.05f }, Before: () => She.currentTaskNumberOfSequence = 3),
        ["a waypoint that is none is the first"] = new(Cafeteria, () => She.setwaypointforRunning(99), () => She.nextLocation == 0, Before: () => She.setwaypointforRunning(2)),
        ["she comes to look for him"] = new(Cafeteria, () => Hub.Run(She.MoveToPlayerEvery40Seconds()), () => Flat(She.NavAgent.Destination) < 0.5f, 30.2f),
        ["a forced reaction"] = new(Cafeteria, () => She.Run(She.ForceAnimation("Sneeze")), () => She.animator.Acting() == "Sneeze", 0.4f),
        ["a hit from nowhere"] = new(Cafeteria, () => She.PlayHitAnimation(), () => She.animator.Acting() == "Hit"),
        ["things come with a fail"] = new(Cafeteria, () => { (She.ObjectsToEnableOnFail, She.TimeToEnableOnFail) = ([Hub.discoFloor!], [1]); She.ActivationObjects(); }, () => Hub.discoFloor!.Active, 1.1f),
        ["things go with a fail"] = new(Cafeteria, () => { (She.ObjectsToDisableOnFail, She.TimeToDisableOnFail) = ([Hub.disco!], [1]); She.DeActivationObjects(); }, () => !Hub.disco!.Active, 1.1f),
        ["an ability without a throw"] = new(1, () => World.Find<PowerupTrigger>()!.AbilityActivate(), () => She.animator.Acting() == "CakeAbility"),
        ["the ability button"] = new(1, () => { Ui.controls.AbilityButton = On(new Button()); World.Find<PowerupTrigger>()!.AddButtonListener(); Ui.controls.AbilityButton.Click(); }, () => Told("GamePlay:PowerUp:Cake:Tap")),
        ["the next task is announced"] = new(Cafeteria, () => World.Find<PrankDevice>()!.ChangeTask(), () => Ui.tasks.objectiveCompleted!.Active && Ui.tasks.objectiveText!.Color.A == 1, 1.2f,
            Before: () => { Ui.tasks.objectiveCompleted = Thing(shown: false); Ui.tasks.objectiveText = On(new Label()); Ui.tasks.SetTextAlpha(0); }),
        ["the banner counts"] = new(Cafeteria, () => { Hub.ChangeTask(); Ui.tasks.UpdateTaskText(1, 2); }, () => Ui.tasks.objectiveText!.Text == "Make someone slip on water \n(1/2)", Before: () => Ui.tasks.objectiveText = On(new Label())),
        ["the last change of task ends the level"] = new(Cafeteria, () => { Hub.ChangeTask(); Hub.ChangeTask(); }, () => Prefs.CompletedLevels == 1, 2.2f),
        ["the slider for sounds reaches the films"] = new(Cafeteria, () => { Ui.settings.SoundSlider.Value = 0.25f; Ui.settings.ChangeSound(); }, () => Punchline.Loudness == 0.25f),
        ["the next scene is as loud as this one"] = new(Cafeteria, () => { Ui.settings.SoundSlider.Value = 0.25f; Ui.settings.ChangeSound(); Ui.Restart(); },
            () => Ui.settings.SoundSlider.Value == 0.25f && She.audioSource.Volume == 0.25f && !Ui.isLevelStarted, 0.5f),
        ["the bully counts a fight"] = new(11, () => ThisLevel.bully!.FoodFightTaskDelay(), () => ThisLevel.tasks[2].IsDone),
        ["all are called back to their day"] = new(Playground, () => World.Find<PrankDevice>()!.ResetAllKids(), () => Kid.kidLocomotion.IsFree, 1.5f, Before: () => Kid.KnockOver(60)),
        ["and the slider alone"] = new(Playground, () => SoapSlideReaction.instance!.ResetSlideKids(), () => Hub.slidingKid!.kidLocomotion.IsFree, 1.5f, Before: () => Hub.slidingKid!.KnockOver(60)),
        ["the crowd is sent home"] = new(Playground, () => Hub.DisableKids(), () => !Kid.Object.ActiveInScene),
        ["the others come to watch"] = new(Playground, () => Kid.MoveOtherKidsToPos(), () => Hub.PlayAreaKids[1..4].TrueForAll(other => other.kidLocomotion.IsDistracted) && !Kid.kidLocomotion.IsDistracted),
        ["ten loops of a task are enough"] = new(Playground, () => Kid.ResetKidSpeed(), () => Kid.kidLocomotion.NavAgent.Speed > 0, Before: () => { for (var i = 0; i < 9; i++) Kid.ResetKidSpeed(); }),
        ["he is wet through"] = new(Cafeteria, () => Child.SetWaterCoverStatus(1), () => Child.waterCovering!.Active, Before: () => { Child.waterCovering = Thing(shown: false); Child.SetWaterCoverStatus(2); }),
        ["the screens make way for an ad"] = new(Cafeteria, () => On(new CanvasManagerOnAds()).DisableAllActiveCanvases(), () => !Ui.hud.Get<Canvas>()!.Enabled),
        ["and come back"] = new(Cafeteria, () => World.Find<CanvasManagerOnAds>()!.EnablePreviouslyDisabledCanvases(), () => Ui.hud.Get<Canvas>()!.Enabled, Before: () => On(new CanvasManagerOnAds()).DisableAllActiveCanvases()),
        ["she is the target, though a classmate is nearer"] = new(Playground, () => { She.NavAgent.Warp(Hub.player.Position + Hub.player.Forward * 3); Kid.kidLocomotion.NavAgent.Warp(Hub.player.Position + Hub.player.Forward); },
            () => Hub.GetNearestTarget() == Hub.teacher, 0.6f),
        ["the first turn of the view ends its lesson"] = new(0, () => { ConstantDivadizediGame.CameraRotate = true; Hub.playerCam.Rotation = Turn.Yaw(20); }, () => !Ui.lessons.cameraSwipeTutorial!.Active, 1.7f,
            Before: () => Nearest(item => item.itemType == PickableTypes.Tutorial).PickItem()),
        ["the first pick sets the button pulsing"] = new(0, () => Nearest(item => item.itemType == PickableTypes.Tutorial).PickItem(), () => Ui.controls.pickBtn.Get<badStundent.ScaleAnim>()!.Enabled),
        ["the short aim line"] = new(MiniGame, () => { Line.halfLine = On(new Ribbon()); Line.halfPoints = 4; Line.HalfOrFullProjection(false); }, () => Line.halfLine?.Points.Count == 4,
            Before: () => ItemTrayHolder.instance!.spawnedObjects[0].GetItemInHand()),
        ["hot sauce has three laps"] = new(Cafeteria, () => She.teacherAnimHandler.HotSauceRunAnimation(), () => !She.IsDistracted,
            Before: () => { She.PlayDameVorlaHotSauceReaction(); She.teacherAnimHandler.HotSauceRunAnimation(); She.teacherAnimHandler.HotSauceRunAnimation(); }),
        ["a free shot"] = new(MiniGame, () => Thrower.ShootNerfGun(), () => World.FindAll<PickableItemMiniGame>().Count(item => item.kind == PickableTypes.NerfGunBullet) == 5, 1.2f),
        ["a button for one item"] = new(MiniGame, () => On(new MiniGameItemPickupHandler { itemsToGetInHand = PickableTypes.Iron, pickables = ItemTrayHolder.instance!.spawnedObjects.ConvertAll(slot => slot.item) }).GetItemInHand(),
            () => Thrower.currentPickable == PickableTypes.Iron),
    };

    /// <summary>
    /// Searched for below the player on each use, so a deed's Before, Done and condition all reach
    /// the component in the level just entered.
    /// </summary>
    static PlayerKidReactions Child => Hub.player.InChildren<PlayerKidReactions>()!;

    static RumbleyardScripts.DrawProjection Line => Hub.player.Get<RumbleyardScripts.DrawProjection>()!;

    /// <summary>
    /// The leading space makes the event name match as a whole last word: a line ending in
    /// "XGamePlay:PowerUp:Cake:Tap" does not count, nor does a line that holds the name and nothing
    /// before it.
    /// </summary>
    static bool Told(string what) => EventLog.Lines.Any(line => line.EndsWith(" " + what));

    /// <summary>
    /// Strings can be serialised and shown as test names, which delegates cannot. The table is
    /// filled through its indexer, so a second deed under an existing name replaces the first
    /// without an error, and one test disappears.
    /// </summary>
    public static TheoryData<string> Deeds => [.. deeds.Keys];

    /// <summary>
    /// Runs one deed in a fixed order: enter the level, prepare, see that the condition is false,
    /// act, then wait for it to become true.
    /// </summary>
    [Theory, MemberData(nameof(Deeds))]
    public void A_bound_operation_does_its_work(string name)
    {
        var deed = deeds[name];
        // Comes before any delegate of the deed is called, since they look up the teacher, the
        // children and the screens of the level.
        var pilot = deed.Level == MiniGame ? EntersTheMiniGame() : Attends(deed.Level);
        // Puts the scene in a state where the outcome can be told apart. Waypoint 99 should fall
        // back to 0, so waypoint 2 is set first; ten loops should be enough, so nine are run here
        // and the tenth is the deed itself.
        deed.Before?.Invoke();
        // Without this check a condition that already held would pass even if the operation did
        // nothing.
        Assert.False(deed.Holds());
        deed.Done();
        // The condition is given time because many operations finish later: 0.2 seconds unless the
        // deed says otherwise, and up to 30.2 for the teacher coming to look.
        pilot.WaitsUntil(deed.Holds, deed.Within);
    }

    // csharpier-ignore
    static readonly Trial[] trials =
    [
        Row(() => On(new badStundent.ScaleAnim()), pulse => pulse.Object.LocalScale.X, (19.9, 1), (20.45, 1.2)),
        Row(() => Then(On(new badStundent.CameraShake { momAI = Thing(at: V(5, 0, 0)) }), camera => camera.RotateCamera(male: false)), camera => camera.Object.Angles.Y, (2, 10), (20, 90)),
        Row(() => Then(On(new BullDogInstructions { ChatBubbleParent = Thing(), ChatBubbleParentStore = Thing(shown: false), text = On(new Label()) }), guide => guide.ShowInstructionStore("Hats!")),
            guide => guide.ChatBubbleParentStore!.LocalScale.X, (0.9, 0), (2.1, 1), (5.9, 1), (7.1, 0)),
        Row(() => Then(On(new badStundent.EnemyAnimationController { animator = On(new Animator()), Obj = Thing() }), figure => { figure.Obj!.LocalAngles = V(0, 40, 0); figure.restetRotations(); }),
            figure => figure.Obj!.Forward, (1.1, V(0, 0, 1))),
    ];

    /// <summary>
    /// Yields the indexes 0 to 3 for the four rows, and grows with the table.
    /// </summary>
    public static TheoryData<int> Trials => [.. Enumerable.Range(0, trials.Length)];

    /// <summary>
    /// A row holds a factory, a reading and the values expected of that reading at rising moments.
    /// The factory is a lambda, so the object is made when its row is used and not when the table
    /// is built.
    /// </summary>
    [Theory, MemberData(nameof(Trials))]
    public void A_small_helper_does_its_work(int row) => Check(trials[row]);

    /// <summary>
    /// Horizontal drag turns the yaw and vertical drag the pitch, here by five degrees a pixel. The
    /// three stages share one component, so each depends on the angles left by the one before.
    /// </summary>
    [Fact]
    public void An_aim_follows_the_drag_within_its_limits_and_goes_on_where_it_rested()
    {
        var aim = On(new RumbleyardScripts.AimTheTarget { target = On(new MoveAim()), isAiming = true });
        GameLoop.Step();
        aim.target.SetState(true);
        // Two pixels across give a yaw of 10. Forty pixels up would give a pitch of 200, but it is
        // held at 15.
        Drags(new(2, 40));
        Assert.Equal((15, 10), Looks());

        // With aiming off the object faces straight ahead, and the drag of three pixels must leave
        // no trace.
        aim.AimTarget(false);
        Drags(new(3, 0));
        Assert.Equal((0, 0), Looks());

        // Aiming resumes from the earlier (15, 10) and not from zero: one pixel down makes the
        // pitch 10, one across makes the yaw 15. Had the idle drag counted, the yaw would be 30.
        aim.AimTarget(true);
        Drags(new(1, -1));
        Assert.Equal((10, 15), Looks());

        (float Pitch, float Yaw) Looks() => (MathF.Round(aim.Object.Angles.X), MathF.Round(aim.Object.Angles.Y));

        // Moves the pointer relative to where it is now, so successive drags add up, and runs two
        // steps of the loop before the angles are read.
        static void Drags(Vector2 pixels)
        {
            Input.Feed(InputKind.PointerTo, Input.Pointer + pixels);
            GameLoop.Step();
            GameLoop.Step();
        }
    }

    /// <summary>
    /// Rows with three values take the default and expect the sound to interrupt; the two marked
    /// false expect it to hold back while the source is playing. The names are resolved at run
    /// time, so renaming a method or field on the board breaks these rows without a compile error.
    /// </summary>
    [Theory]
    [InlineData("PlayKeyDropSound", "doorAudioSource", "keyDropSound")]
    [InlineData("PlayRatSound", "genericAudioSource", "ratSound")]
    [InlineData("PlayCupboardCloseSound", "cupboardAudioSource", "cupboardAudioClipClose")]
    [InlineData("PlayNotifcationSound", "computerAudioSource", "emailNotificationSound")]
    [InlineData("PlayWrongNumpadSubmitSound", "numpadAudioSource", "wrongSound")]
    [InlineData("PlayCarHonkSound", "propsAnimAudioSource", "carHonkSound")]
    [InlineData("PlayerStartingSelfTalk", "playerAudioSource", "startingAudio", false)]
    [InlineData("WindowsLockedSubtitles", "aiVoiceOverManager", "windowsLockedSound", false)]
    public void A_prop_sound_cuts_in_but_words_wait_for_silence(string operation, string sourceName, string clipName, bool cutsIn = true)
    {
        // The clip under test is a different object from the two-second one started below, so
        // comparing source.Clip with it shows which of them the source holds.
        var (board, source, clip) = (On(new Props()), On(new AudioSource()), Silence(1));
        typeof(Props).GetField(sourceName)!.SetValue(board, source);
        typeof(Props).GetField(clipName)!.SetValue(board, clip);
        source.Play(Silence(2));

        board.Send(operation);
        // The source is still busy here: an interrupting operation has swapped the clip, a waiting
        // one has left the old clip in place.
        Assert.Equal(cutsIn, source.Clip == clip);
        // Once the source is silent, both kinds of operation must play.
        source.Stop();
        board.Send(operation);
        // For the interrupting kind the clip already matched before the stop, so IsPlaying is what
        // proves that the second call started it again.
        Assert.True(source.IsPlaying && source.Clip == clip);
    }

    /// <summary>
    /// Adds nothing of its own; GetField on this type finds the public fields inherited from the
    /// board.
    /// </summary>
    sealed class Props : PropSoundBoard;
}
