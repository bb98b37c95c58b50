/*
 * Checks that components switch objects on or off at the right moment and leave them alone until
 * then. The four tables sort them by cause: elapsed time, somebody entering or leaving, a direct
 * call, and saved or global state. Many rows build one object named "Thing", let the component or
 * an event hide or show it, and ask ThingIsShown whether it can be found. Some setups write static
 * values such as the level, the chapter or the chosen character, and must do so before the
 * component reads them.
 */
using Gloomhall_5;
using static Constant.TAG;

namespace Tests;

/// <summary>Components that switch things on and off: after a time, when somebody comes, when called, or because of saved data.</summary>
public class SwitchKitTests : KitTests
{
    /// <summary>
    /// Rows test edge cases through their numbers. With two objects to disable but a single delay
    /// of 1, the first is still shown at 0.5 while the second, which has no delay, is already gone.
    /// In the rendert row, 202 models are made and the first is not still; the other 201 are
    /// expected in two groups with one in the last, so a group holds 200. Where somebody leaves,
    /// the time given to Left has passed before sampling, so the times in the row count from the
    /// departure.
    /// </summary>
    [Theory, MemberData(nameof(ByTheClock)), MemberData(nameof(ByWhoComes)), MemberData(nameof(ByACall)), MemberData(nameof(ByTheGame))]
    public void A_component_switches_things_when_it_should_and_not_before(Trial trial) => Check(trial);

    // csharpier-ignore
    public static TheoryData<Trial> ByTheClock => new()
    {
        Row(() => On(new AutoDestroyDatatypeFloat { destroyTime = 1.5f }), c => c.Object.IsDestroyed, (1.4, false), (1.7, true)),
        Row(() => On(new DelayEventCallAfterPlayButtonPress { callTime = 1, eventToCall = HidesThing() }), ThingIsShown, (0.9, true), (1.1, false)),
        Row(() => On(new DisableMessage { ToastMessage = Thing().Add<Label>() }), ThingIsShown, (1.9, true), (2.1, false)),
        Row(() => On(new EnableDisableObjects { objectsToEnable = [Thing(false)], objectsEnableTime = [1], objectsToDisable = [Thing()], objectsDisableTime = [2] }),
            c => (c.objectsToEnable[0]!.Active, c.objectsToDisable[0]!.Active), (0.9, (false, true)), (1.2, (true, true)), (2.2, (true, false))),
        Row(() => Then(BeginsWithAFilm(), c => c.StartObjectManipulation()), ShownAndHidden, (0.9, (false, true)), (1.2, (true, true)), (2.2, (true, false))),
        Row(() => Then(BeginsWithAFilm(), c => { c.StartObjectManipulation(); c.ImmediateObjectManipulation(); }), ShownAndHidden, (0, (true, false))),
        Row(() => On(new EnableLevelObject { LevelObjectName = Thing().Add(new Model { Enabled = false }).Name, WaitToEnableObject = 1 }),
            _ => World.WithName("Thing")!.Get<Model>()!.Enabled, (0.9, false), (1.2, true)),
        Row(() => Under(Thing(at: V(1, 2, 3)), new RemoveParent { delay = 1 }), c => (c.Object.Parent == null, c.Position), (0.9, (false, V(1, 2, 3))), (1.2, (true, V(1, 2, 3)))),
        Row(() => Under(Thing(), new PerishMeshBehaviour { parent = Thing(at: V(1, 2, 3)), disableAfterSometime = true }),
            c => (c.Object.Parent == null, c.Position, c.Object.Active), (0.9, (true, V(1, 2, 3), true)), (1.2, (true, V(1, 2, 3), false))),
        Row(() => On(new TestSceneEvent { DoorOpenEvents = HidesThing() }), ThingIsShown, (0, true), (0.1, false)),
        Row(() => On(new DisableOriginalObject { OriginalObjectMesh = On(new Model()), OriginalObjectCollider = On(Zone()) }),
            c => c.OriginalObjectMesh!.Enabled || c.OriginalObjectCollider!.Enabled, (0, false)),
        Row(() => On(new DisableNavMesh { navAgent = Thing(false).Add<Agent>() }), c => c.navAgent!.Enabled, (0, false)),
        Row(() => On(new EnableBoxColliderTeacher(), new BoxCollider { Enabled = false }), c => c.Get<Collider>()!.Enabled, (0, true)),
        Row(() => On(new ChangeCameraFar { cameraNameForChangeFar = Thing().Add<Camera>().Name, newFar = 80 }), _ => World.Find<Camera>()!.Far, (0, 80)),
        Row(() => { Thing(name: "CameraForFullScreenCinematics").Add(new LookToTarget { Enabled = false }); return On(new FindNeibourCameraScript()); },
            _ => World.WithName("CameraForFullScreenCinematics")!.Get<LookToTarget>()!.Enabled, (0, true)),
        Row(() => { VandalizeRun.runAnim += HidesThing().Invoke; return On(new VandalizeRun()); }, ThingIsShown, (0, true), (0.1, false)),
    };

    // csharpier-ignore
    public static TheoryData<Trial> ByWhoComes => new()
    {
        Row(() => Visited(On(new ActionOnPlayerTrigger { ObjectManipulation = HidesThing() }, Zone()), PLAYER), ThingIsShown, (0.2, false)),
        Row(() => Visited(On(new ActionOnPlayerTrigger { ObjectManipulation = HidesThing() }, Zone()), ENEMY), ThingIsShown, (0.2, true)),
        Row(() => Visited(On(new DisableObjectOnPlayerTrigger { objectsToDisable = [Thing(), Thing()], delayToDisable = [1] }, Zone()), PLAYER),
            c => (c.objectsToDisable[0]!.Active, c.objectsToDisable[1]!.Active, c.Get<Collider>()!.Enabled), (0.5, (true, false, false)), (1.2, (false, false, false))),
        Row(() => Left(Visited(On(new DisableObjectOnPlayerTrigger { objectsToDisable = [Thing()], IsRepititive = true, enableOnExit = true }, Zone()), PLAYER), after: 0.5f),
            ThingIsShown, (0, false), (0.2, true)),
        Row(() => Visited(On(new SecretDoor(), Zone()), PLAYER, name: nameof(SecretDoor)), c => c.Object.Active, (0.2, false)),
        Row(() => Visited(On(new SecretDoor(), Zone()), PLAYER), c => c.Object.Active, (0.2, true)),
        Row(() => Visited(On(new DisableCamera { CameraReference = Thing() }, Zone()), ENEMY), ThingIsShown, (0.2, false)),
        Row(() => Left(Visited(On(new EnemyDoorInteraction { doorObj = On(new DoorManual()), doorPivot = On(new CallbackDoor(), new BoxCollider { Enabled = false }).Object }, Zone()), ENEMY), after: 2),
            c => (c.doorObj.isOpen, c.doorPivot.Get<Collider>()!.Enabled), (0, (true, false)), (0.5, (false, false)), (1.3, (false, true))),
        Row(() => Left(Visited(On(new DetectPinObject { HudObject = On(new TestHud { interactionBtn = On(new Button()).Object }) }, Zone()), "pinObject"), after: 0.2f),
            c => { c.HudObject!.interactionBtn!.Get<Button>()!.OnClick.Invoke(); return c.Object.Active; }, (0.2, true)),
        Row(() => Visited(On(new HideEnemy(), Zone(), new Animator { Enabled = false }), ENEMY), c => (World.WithTag(ENEMY) == null, c.Get<Animator>()!.Enabled), (0.2, (true, true))),
        Row(() => Then(On(new DisableDoor(), Zone()), _ => Visitor(KEYUNLOCKDOOR).Add<DoorManual>()), _ => World.Find<DoorManual>()!.isClosedDoor, (0.2, true)),
        Row(() => { PinReaction.OnPinPinchReaction += HidesThing().Invoke; return Visited(On(new PinReaction(), Zone()), ENEMY, name: "DameVorlaPelvis"); }, ThingIsShown, (0.2, false)),
        Row(() => Visited(On(HerDoor(level: 3), Zone()), ENEMY), c => c.Object.Angles.Y, (0.7, 0), (1.6, 90)),
        Row(() => Visited(On(HerDoor(level: 4), Zone()), ENEMY), c => c.Object.Angles.Y, (1.6, 0)),
        Row(() => Left(Visited(On(HerDoor(level: 3), Zone()), ENEMY), after: 2), c => c.Object.Angles.Y, (0.9, 90), (1.8, 0)),
        Row(() => Bumped("Player1(Clone)", shown: false), ThingIsShown, (0, false), (1, true)),
        Row(() => Bumped("Tomato", shown: true), ThingIsShown, (0, true), (1, false)),
        Row(() => Visited(On(new Apply_Interactable { interactionBtn = Thing(false) }, Zone()), PLAYER_CAM), ThingIsShown, (0.2, true)),
        Row(() => Left(Visited(On(new Apply_Interactable { interactionBtn = Thing(false) }, Zone()), PLAYER_CAM), after: 0.2f), ThingIsShown, (0.2, false)),
        Row(() => { Visitor(ENEMY).Add(new Speech { Source = On(new AudioSource()) }); return On(Saying(), Zone()); },
            c => (c.lipSyncReference!.IsSpeaking, c.ColliderToDetect.Enabled), (0.8, (false, false)), (1.4, (true, false)), (2.5, (false, false))),
    };

    // csharpier-ignore
    public static TheoryData<Trial> ByACall => new()
    {
        Row(() => Then(On(new EffectHandling()), c => c.Send("DisableObject")), c => c.Object.Active, (0, false)),
        Row(() => Then(On(new Slot()), c => c.SetIsOccupied(true)), c => c.GetVacantSlot(), (0, null)),
        Row(() => Then(On(new ItemRefs()), _ => ItemRefs.instance!.Report(On(new Item()))), c => c.items.Count, (0, 1)),
        Row(() => On(new TutorialPanel()), _ => Time.Scale, (0.1, 0)),
        Row(() => Then(On(new TutorialPanel()), c => c.Object.Active = false), _ => Time.Scale, (0.1, 1)),
        Row(() => Then(On(new SimpleAnimationEvents { particleObject = Thing(false) }), c => c.VisibleParticleObject()), ThingIsShown, (0.9, true), (1.1, false)),
        Row(() => Then(On(new AnimationEventsProps()), c => c.DeActiveObject(1)), c => c.Object.Active, (0.9, true), (1.1, false)),
        Row(() => Then(On(new AnimationEventsProps { parentToTurnOff = Thing(false) }), c => { c.TurnParenObject(1); c.DeActiveObject(1); }), ThingIsShown, (0.9, true), (1.1, false)),
        Row(() => Then(Under(Thing(), new ItemAnimatorHelper()), c => c.ToggleObject()), ThingIsShown, (0, false)),
        Row(() => { PlaceHub(); return Then(Under(On(new LevelBasedItemCollection { particleToShow = Thing(false).Add<Particles>() }).Object, new ItemAnimatorHelper()), c => c.Toggle_Particle(1)); },
            c => c.levelBasedIteCollection!.particleToShow!.Object.Active, (0, true)),
        Row(() => Then(On(new EnablePrankDetectBustedCam { bustedCam = Thing(), bustedCamPosition = V(0, 1, 2), bustedCamAngle = V(0, 90, 0) }), c => c.BustedCameraAngleWhileStand()),
            c => c.bustedCam!.Position + c.bustedCam.Forward, (0, V(1, 1, 2))),
        Row(() => Then(On(new EnablePrankDetectBustedCam { bustedCam = Thing() }), c => c.CameraShake(20)), c => c.bustedCam!.Forward.Z < 0.9999f, (0.3, true), (1.3, false)),
        Row(() => On(new FootprintsDisable { relatedObject = Thing(name: "Key"), nextFootprints = Thing(false) }), ThingIsShown, (0.2, false)),
        Row(() => Then(On(new FootprintsDisable { relatedObject = Thing(name: "Key"), nextFootprints = Thing(false) }), c => c.relatedObject!.Active = false),
            c => (ThingIsShown(c), c.Object.Active), (0.1, ((object)true, false))),
        Row(() => { CatPlaced.CatPlace += HidesThing().Invoke; return On(new CatPlaced { Cat = Thing(false, name: "Cat") }); }, ThingIsShown, (0.2, true)),
        Row(() => { CatPlaced.CatPlace += HidesThing().Invoke; return On(new CatPlaced { Cat = Thing(name: "Cat") }); }, ThingIsShown, (0.2, false)),
    };

    // csharpier-ignore
    public static TheoryData<Trial> ByTheGame => new()
    {
        Row(() => On(new SelectedPlayerModel { JoryModel = Thing(false), WelnaModel = Thing() }), c => (c.JoryModel!.Active, c.WelnaModel!.Active), (0.1, (true, false))),
        Row(() => AsWelna(On(new SelectedPlayerModel { JoryModel = Thing(), WelnaModel = Thing(false) })), c => (c.JoryModel!.Active, c.WelnaModel!.Active), (0.1, (false, true))),
        Row(() => AsWelna(On(new CinematicCharecterBased { boycinematic = Thing(false), Girlcinematic = Thing(false) })),
            c => (c.boycinematic!.Active, c.Girlcinematic!.Active), (0.1, (false, true))),
        Row(() => On(new DisableOnPerformance { performanceThreshold = [Constant.myPerformance] }), c => c.Object.Active, (0.1, false)),
        Row(() => On(new DisableOnPerformance { performanceThreshold = [Constant.myPerformance + 1] }), c => c.Object.Active, (0.1, true)),
        Row(() => On(new TargetFrameRate { FrameRate = 50 }), _ => Time.Delta * 1000, (0.1, 20)),
        Row(() => Then(WaitsFor(SceneNames.IntermediateToMenu), _ => SceneNames.IntermediateToMenu.Load()), ThingIsShown, (0, false), (0.1, true)),
        Row(() => Then(WaitsFor(SceneNames.Menu), _ => SceneNames.IntermediateToMenu.Load()), ThingIsShown, (0.1, false)),
        Row(() => Bounded(episode: 1), ClosedDoors, (0.1, (true, false))),
        Row(() => Bounded(episode: 2), ClosedDoors, (0.1, (false, false))),
        Row(() => Then(On(new StopWatchForLevels()), _ => Input.Feed(InputKind.KeyDown, Key.Plus)), c => c.stopWatch!.IsRunning, (0, false), (0.1, true)),
        Row(() => Then(On(new StopWatchForLevels()), _ => Input.Feed(InputKind.KeyDown, Key.RightShift)), _ => Time.Scale, (0.2, 20)),
        Row(() => { for (var i = 0; i < 202; i++) On(new Model { IsStill = i > 0 }); return On(new rendert { exect = true }); },
            c => (c.exect, c.S.Count, c.S[^1].objs.Count, c.NS.Count), (0.1, (false, 2, 1, 1))),
    };

    /// <summary>
    /// The thing is made at once and hidden when the event is invoked, so its absence proves that
    /// the event fired. Rows hand the result to a component, or add its Invoke to a static event
    /// before the component is placed.
    /// </summary>
    static SceneEvent HidesThing() => new(Call.Switch(Thing(), false));

    /// <summary>
    /// The search is by name and the rows count on its missing inactive objects, so a hidden thing
    /// reads as false. A row needs just one object called "Thing", the name given by default;
    /// helpers that stay visible get names such as "Key" or "Cat" so as not to be mistaken for it.
    /// </summary>
    static object ThingIsShown(Component _) => World.WithName("Thing") != null;

    /// Something appears after a second, and something else disappears after two.
    static LevelData BeginsWithAFilm() =>
        On(
            new LevelData
            {
                objectsToShowOnStart = [Thing(false)],
                timeBeforeObjectsAppearance = [1],
                objectsToHideOnStart = [Thing()],
                timeBeforeObjectsDisappearance = [2],
            }
        );

    /// <summary>
    /// The pair moves from (false, true) to (true, true) after 1 and to (true, false) after 2. When
    /// ImmediateObjectManipulation follows, the final pair is expected at time 0, which shows that
    /// it does not wait for either delay.
    /// </summary>
    static object ShownAndHidden(LevelData level) => (level.objectsToShowOnStart[0]!.Active, level.objectsToHideOnStart[0]!.Active);

    /// A thing that outlasts its scene, and is shown only when the given scene begins.
    static MakeLiveObjects WaitsFor(SceneNames scene)
    {
        // Starts hidden, so seeing it later means that the scene change brought it up.
        var thing = Thing(false);
        // Two rows use this, and both load IntermediateToMenu. The thing registered for that scene
        // must appear by 0.1, while the one registered for Menu must stay hidden, so the choice
        // depends on the scene's name and not on a load taking place.
        var lasting = On(
            new MakeLiveObjects { objectsToEnableBySpecificScenes = [new() { sceneName = scene, objectsOnEnableOnScene = [thing] }] }
        );
        // Hanging it under the lasting object carries it through the load. Left on its own it
        // would belong to the scene being replaced, and the component would have nothing to show.
        thing.SetParent(lasting.Object);
        return lasting;
    }

    /// <summary>
    /// Builds a door that answers to her in level 3 only. The rows pass 3 to see it turn and 4 to
    /// see it stay at angle 0 with her in the same place.
    /// </summary>
    static InteractAsDoorOnNeighbour HerDoor(int level)
    {
        // The level is static state, so it is set before the door is made and thus before the door
        // can read it.
        Constant.CurrLevel = level;
        // Opening takes 0.5, yet the rows expect angle 0 at 0.7 and 90 at 1.6, so they also cover
        // a wait before the swing. Closing is alike: still 90 at 0.9 after she leaves, and 0 at
        // 1.8. Shorter sample times would miss that wait.
        return new()
        {
            levelsForActivation = [3],
            openValue = V(0, 90, 0),
            openTime = 0.5f,
            closeTime = 0.5f,
        };
    }

    /// <summary>
    /// A wait of 1 and a clip of 1 mean speech from about 1 to 2, hence samples of silence at 0.8,
    /// speech at 1.4 and silence at 2.5. The zone to be switched off sits nine units away on its
    /// own object, so that the visitor meets the component's zone and not this one; it is expected
    /// to be off by 0.8 and to remain off.
    /// </summary>
    static PlaySoundAtPoint Saying() =>
        new()
        {
            audioToPlay = Silence(1),
            WaitToPlayDialogue = 1,
            ColliderToDetect = Thing(at: V(9, 0, 0)).Add(Zone()),
        };

    /// A detector, and something named `by` that falls onto it.
    static PlayerDetector Bumped(string by, bool shown)
    {
        // The name decides the outcome: "Player1(Clone)" must show the placer and "Tomato" must
        // hide it. Starting at height 2 leaves a moment without contact, so the sample at 0 sees
        // the state as set up and the one at 1 sees the result.
        var falling = Thing(at: V(0, 2, 0), name: by);
        falling.Add<SphereCollider>();
        // The body is what lets the thing fall; with the collider alone it would hang in the air
        // and never touch the detector.
        falling.Add<Body>();
        // Rows set the placer to the opposite of what they expect in the end, so an unchanged
        // state cannot pass. A plain box takes the place of the Zone used for visitors, because
        // here the detector is struck by something solid.
        return On(new PlayerDetector { magnifyingGlassPlacer = Thing(shown) }, new BoxCollider());
    }

    /// <summary>
    /// The argument is evaluated first, so the component is already in the scene when the index
    /// changes. This works as long as the component reads the index later than when it is added, as
    /// the rows with their sample at 0.1 require.
    /// </summary>
    static T AsWelna<T>(T component)
    {
        // Index 1 must bring up the second character's object and hide or leave hidden the
        // first's. The SelectedPlayerModel row without this call sets no index and needs one that
        // stands for the other character.
        PreferenceManager.CurrentCharacterIndex = 1;
        return component;
    }

    /// Places the area in the first level of a chapter.
    static LevelBoundedArea Bounded(int episode)
    {
        // Set before the area is placed, so that the area finds it on starting. The level number
        // is not touched here and keeps the value it has.
        Constant.currentEpisode = episode;
        // One door in each list is enough to tell them apart. Chapter 1 should close the door of
        // doorsLevel1 alone, and chapter 2 should leave both as they were.
        return On(new LevelBoundedArea { doorsLevel1 = [On(new DoorManual()).Object], doorsLevel2 = [On(new DoorManual()).Object] });
    }

    /// <summary>
    /// Reads the flag on each door, not its angle, so the result is a pair in list order: (true,
    /// false) means that the first list was closed and the second was not.
    /// </summary>
    static object ClosedDoors(LevelBoundedArea area) =>
        (area.doorsLevel1[0]!.Get<DoorManual>()!.isClosedDoor, area.doorsLevel2[0]!.Get<DoorManual>()!.isClosedDoor);
}
