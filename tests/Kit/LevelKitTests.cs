/*
 * Runs components against a level in play and checks what they do to it over time. The test method
 * starts the level, then hands one row to the inherited Check. A row holds a setup that places the
 * component, a probe that reads the outcome, and pairs of a time and the value expected then.
 * Setup and probe run late because Hub, She and He need the running level, whereas expected values
 * are worked out while the table is built. So whatever depends on the level is boiled down inside
 * the probe, often to a bool such as a distance under 0.5.
 */
using Gloomhall_5;
using JoyStickNew;

namespace Tests;

/// <summary>Components that affect the teacher, the player, the HUD or the house, and so need a running level.</summary>
public class LevelKitTests : KitTests
{
    /// <summary>
    /// Sample times sit on either side of a change. With delayToStop 1 and stopDuration 1, the
    /// player can walk at 0.9, cannot at 1.5 and can again at 2.2, so both the wait and the length
    /// of the stop are checked. The hurdle row works likewise with its wait of 1: speed 0.25 and a
    /// full-width second camera at 0.5, then speed 1.5 and no full width at 1.3. If a delay in a
    /// row changes, its sample times must move with it.
    /// </summary>
    [Theory, MemberData(nameof(OnHer)), MemberData(nameof(OnHim)), MemberData(nameof(OnTheHouse))]
    public void A_component_does_its_work_in_a_level(Trial trial)
    {
        // Captured input is taken as the sign that play has begun. Setups read the player, his
        // camera and the current level straight away, so this wait has to end before the trial is
        // run.
        Pilot.Plays("Ep3Lvl5Moustache").WaitsUntil(() => Input.IsCaptured, within: 60);
        Check(trial);
    }

    /// <summary>
    /// Looked up afresh at each use, not kept in a field, so a row works with the manager that is
    /// current when it runs. The ! only quiets the compiler: with no manager there, reading a
    /// member through it throws.
    /// </summary>
    static GameManager Hub => GameManager.Instance!;
    /// <summary>
    /// Rows that use Round(She, ...) centre a zone of size 4 on her, so she is inside it from the
    /// start and need not be walked there.
    /// </summary>
    static NeighbourController She => Hub.neighbourController;
    /// <summary>
    /// The level decides where he stands, so rows measure against his position instead of fixed
    /// coordinates: a target is made at He.Position, and the probe asks whether her destination
    /// lies within 0.5 of it.
    /// </summary>
    static PlayerController He => Hub.playerController!;
    /// <summary>
    /// Two units from the camera along its line of sight, worked out when read. An item put here
    /// starts at distance 2 in FromHisEyes, and the point does not follow later turns of the
    /// camera.
    /// </summary>
    static Vector3 BeforeHim => Hub.playerCam!.Position + Hub.playerCam.Forward * 2;

    // csharpier-ignore
    public static TheoryData<Trial> OnHer => new()
    {
        Row(() => On(new SlowNeighbour()), _ => (She.NavAgent.Speed, She.NavAgent.IsStopped), (0.5, (0.1f, true))),
        Row(() => Then(On(new SlowNeighbour()), c => c.Enabled = false), _ => (She.NavAgent.Speed > 0.5f, She.NavAgent.IsStopped), (0.1, (true, false))),
        Row(() => Round(She, new HitDameVorla { FinalPoint = Thing(at: He.Position) }), _ => Vector3.Distance(She.NavAgent.Destination, He.Position) < 0.5f, (0, false), (0.2, true)),
        Row(() => Then(On(new Apply_Interactable { TargetPoint = Thing(at: He.Position), TargetObject = Thing(), PlayAnimation = true }), c => c.CallEnemy()),
            c => (Vector3.Distance(She.NavAgent.Destination, He.Position) < 0.5f, c.TargetObject!.Active), (0, (true, false))),
        Row(() => Round(She, new ActionAtAHurdle { ShouldCameraFull = true, navAgentSpeedOnHurdle = 0.25f, WaitForEnableNavMesh = 1 }),
            _ => (She.NavAgent.Speed, Hub.secondaryCamera.Viewport.Z == 1), (0.5, (0.25f, true)), (1.3, (1.5f, false))),
        Row(() => Round(She, new CameraAngleChange { Angle = 90, Pos = V(0, 1, 0) }),
            _ => She.wayPointMovement.SecondaryCamera is { } rig ? rig.LocalPosition + V(rig.LocalAngles.Y, 0, 0) : default, (0.4, V(90, 1, 0))),
        Row(() => On(new MakeHumanBodyLookAtMe { target = Thing(at: She.Position + V(0, 60, 0)), timeForLookAtMe = 1 }),
            _ => She.myBodyForRotation.part!.Forward.Y > 0.9f, (0.5, true), (1.5, false)),
        Row(() => Then(On(new AnimationEventsListener(), new AudioSource()), c => c.PlayTeacherGlassHitAnimation()),
            c => ((Enemy_States)She.EnemyAnimator.Get("State"), c.Get<AudioSource>()!.IsPlaying), (0.1, (Enemy_States.HeadHit, true))),
        Row(() => Then(On(new StunnModule()), c => { She.NavAgent.Enabled = She.EnemyAnimator.Enabled = false; c.StartMovement(); }),
            _ => She.NavAgent.Enabled && She.EnemyAnimator.Enabled, (0.5, true)),
        Row(() => On(new DetectionSound()), c => (c.target, c.alert) == (He.Object, She.alert), (0.1, true)),
        Row(() => Then(On(new EnableDetection()), c => c.BindEvent()), c => c.CineCam == She.wayPointMovement, (0, true)),
        Row(() => Then(On(new DisableDetection()), c => c.BindEvent()), c => c.CineCam == She.wayPointMovement, (0, true)),
        Row(() => Looking(atHer: true), c => (She.isAlert, c.RedirectPointsDetect.Active), (0, (false, true))),
        Row(() => Looking(atHer: false), c => (She.isAlert, c.RedirectPointsDetect.Active), (0, (true, false))),
        Row(() => On(new DrawStringBetweenPoints { points = [Thing(), Thing(), Thing()] }),
            c => (c.renderers.Count, Vector3.Distance(c.renderers[^1].Points[1], She.Object.Below("DameVorla/FootRight")!.Position) < 0.1f), (2, (2, true))),
        Row(() => On(new FullScreenCameraActions(), new Camera()), c => (c.cam!.FieldOfView - c.smallCam!.FieldOfView, c.smallCamera!.Active), (0.2, (15f, false))),
        Row(() => Then(On(new FullScreenCameraActions(), new Camera()), c => c.Object.Active = false), c => c.smallCamera!.Active, (0, true)),
    };

    // csharpier-ignore
    public static TheoryData<Trial> OnHim => new()
    {
        Row(() => On(new StopPlayerMovementWithDelay { delayToStop = 1, stopDuration = 1 }), CanWalk, (0.9, true), (1.5, false), (2.2, true)),
        Row(() => On(new LevelBaseJoyStick()), _ => He.joyStick!.Active, (0.1, false)),
        Row(() => Then(On(new LevelBaseJoyStick()), c => c.ToggleUI(false)), _ => He.joyStick!.Active, (0.1, true)),
        Row(() => On(new DiplayRotationspeed { t = On(new Label { Text = "" }) }), c => c.t!.Text == $"{He.cameraFollowExample.RotationSpeed}", (4.9, false), (5.2, true)),
        Row(() => On(new HideBtnBllink()), c => c.HUD == Hub.mhud.Object, (0.1, true)),
        Row(() => On(new OnOffLight()), c => c.Hud == Hub.mhud.Object, (0.1, true)),
        Row(() => Then(On(new HideManager()), c => c.GetPosition(V(1, 2, 3))), c => c.movingPosition, (0, V(1, 2, 3))),
        Row(() => Round(He, new FreeCat { interactionBtn = Thing(false).Add<Button>().Object }), c => c.interactionBtn!.Active, (0.3, true)),
        Row(() => Opening(), c => (c.cinematicObject!.Active, CanWalk(c), Hub.mhud.IsShown), (0.5, (true, (object)false, false))),
        Row(() => Then(Opening(), c => c.Object.Active = false), c => (CanWalk(c), Hub.mhud.IsShown, Hub.inventoryTrayCanvas.IsRunning), (0.5, ((object)true, true, true))),
        Row(() => Then(Under(Thing(at: BeforeHim), new ItemTweeningMovingToPlayer()), c => c.Run(c.TweeningMovingTowardsPlayer())), FromHisEyes, (0, 2), (1.1, 1)),
        Row(() => Then(Under(Thing(at: BeforeHim), new GiftCollection()), c => c.OnInteraction()), c => Hub.inventoryManager.currentItem == null ? FromHisEyes(c) : "taken", (2, 1)),
        Row(() => Under(Thing(at: BeforeHim), new AutomaticeCollectorLevelBaseItem { itemName = ItemName.HAMMER }), c => Hub.inventoryManager.currentItem == c, (2, true)),
        Row(() => Then(Under(Thing(at: BeforeHim), new ItemCollectionWithMovingDummy { itemName = ItemName.HAMMER }), c => c.OnInteraction()),
            c => Hub.inventoryManager.currentItem == c, (2, true)),
        Row(() => Lesson(), c => (CanWalk(c), Vector3.Dot(Hub.playerCam!.Forward, Vector3.Normalize(c.mObject!.Position - Hub.playerCam.Position)) > 0.95f), (1.5, ((object)false, true))),
        Row(() => Then(Lesson(), c => c.OnInteraction()), c => (Hub.mhud.rotateTutorialScreen.Active, c.target!.Enabled), (1.3, (false, false)), (1.7, (true, true))),
        Row(() => { He.StopPlayerMovement(); Hub.mhud.ShowRotateTutorialScreen(); return Under(Thing(at: BeforeHim), new ActionAfterRotateTutorial(), Cube()); },
            c => (CanWalk(c), Hub.mhud.rotateTutorialScreen.Active), (0, ((object)false, true)), (0.5, ((object)true, false))),
    };

    // csharpier-ignore
    public static TheoryData<Trial> OnTheHouse => new()
    {
        Row(() => Then(On(new MagicalSealController { isWindow = true, index_ = 2 }), c => { c.door!.isLocked = false; c.door.InterActDoor(); }), c => c.Object.Active, (0, true), (0.2, false)),
        Row(() => Then(On(new MagicalSealController { index_ = 2 }), c => c.window!.OnInteraction()), c => c.Object.Active, (0.2, false)),
        Row(() => Then(On(new ToastText()), c => c.showToastOnUiThread("Psst")), _ => Toast.current!.toast_Text!.Text, (0, "Psst")),
        Row(() => Under(Thing(at: He.Position), new RandomPointsOnNavMesh { range = 2 }),
            c => Vector3.Distance(c.finalPoint, c.Position) <= 3 && Navigation.Nearest(c.finalPoint, 0.01f) != null, (1, true)),
        Row(() => Then(HammerLeadsOn(), level => level.UpdateContextByItem(ItemName.HAMMER)), _ => Constant.InstructionsCount, (0, 1)),
        Row(() => Then(HammerLeadsOn(), level => { level.UpdateContextByItem(ItemName.HAMMER); level.ContextByItemDrop(ItemName.HAMMER); }), _ => Constant.InstructionsCount, (0, 0)),
        Row(() => Then(HammerLeadsOn(), level => level.UpdateContextByItem(ItemName.CHALK)), _ => Constant.InstructionsCount, (0, 0)),
        Row(() => On(new EnableCakeObject(), new SphereCollider()), c => c.Get<Collider>()!.Enabled, (0.2, false)),
        Row(() => Then(On(new EnableCakeObject(), new SphereCollider()), _ => World.WithTag("Fridge")!.Get<DoorManual>()!.InterActDoor()), c => c.Get<Collider>()!.Enabled, (0.2, true)),
        Row(() => Hub.levelSpawner.currentLevelObject!.Object.Add(new RandomObjectsFootStepHandle { randomObjects = [Thing(false), Key()], getRandomObjWithDelay = 1 }),
            c => c.currentLevelData!.footstepsTargetItems[^1] == c.randomObjects[1], (0.9, false), (1.2, true)),
        Row(() => Hub.levelSpawner.currentLevelObject!.Object.Add(new FootStepRandomObjectHandlingForInActiveObjects { randomObjects = [Thing(false), Thing()],
            gameObjectReferences = [new(), new() { targetItems = [Key()] }] }), c => c.currentLevelData!.footstepsTargetItems.Single() == c.gameObjectReferences[1].targetItems[0], (0.2, true)),
    };

    /// In this level, taking the hammer brings up the next step.
    static LevelData HammerLeadsOn()
    {
        // This is the level in play, not a new LevelData, so the change below holds for the rest
        // of that run.
        var level = Hub.levelSpawner.currentLevelObject!;
        // The one pair replaces those the level came with, so the hammer alone leads to step 1.
        // The rows expect Constant.InstructionsCount to be 1 after UpdateContextByItem(HAMMER), 0
        // again once ContextByItemDrop(HAMMER) follows, and 0 for CHALK, which has no pair.
        level.itemContextPairs = [new() { itemName = ItemName.HAMMER, contextToUpdate = 1 }];
        return level;
    }

    /// <summary>
    /// The unused parameter lets rows pass the method itself as a probe. Because it returns object,
    /// rows that put it in a tuple write the expected part as (object)false: a tuple of two bools
    /// does not equal a tuple of an object and a bool, even with the same values.
    /// </summary>
    static object CanWalk(Component _) => He.controller3DExample.isActive;

    /// <summary>
    /// A distance holds wherever the level has put the player. The tween row goes from 2 to 1 by
    /// time 1.1. The gift row also expects 1, not "taken", so the gift must come near without
    /// becoming the current item.
    /// </summary>
    static object FromHisEyes(Component thing) => Vector3.Distance(thing.Position, Hub.playerCam!.Position);

    /// <summary>
    /// Two opposite corners are the only points, which span 0.4 along each axis. That gives the
    /// thing placed at BeforeHim some extent in his view, which a bare object would lack.
    /// </summary>
    static Model Cube() => new() { Mesh = new() { Positions = [new(-0.2f), new(0.2f)] } };

    /// Places a component in a zone round somebody.
    static T Round<T>(Component body, T component)
        where T : Component => Under(Thing(at: body.Position), component, Zone(size: 4));

    /// <summary>
    /// Serves as the active candidate in the footstep rows. There randomObjects holds an inactive
    /// thing first and this second, and the probe expects the second as the last footstep target
    /// once the delay of 1 is over.
    /// </summary>
    static SceneObject Key()
    {
        // Under returns the component, so this is the object that carries ItemCollection, not the
        // plain parent made at his position.
        var key = Under(Thing(at: He.Position), new ItemCollection()).Object;
        Thing(at: He.Position).SetParent(key);
        return key;
    }

    /// She is after him, either in the open or with the house between them.
    static CheckDameVorlaInCamera Looking(bool atHer)
    {
        // Two units along the world's X axis, whichever way he faces. Without this step she stays
        // where the level put her, and the rows expect the reverse result: isAlert true and
        // RedirectPointsDetect still off.
        if (atHer)
            She.Position = He.Position + Vector3.UnitX * 2;
        // Both rows sample at time 0, so she must be in place and chasing before the component is
        // added.
        She.Begin(Doing.Chasing);
        // The object starts inactive, so finding it active shows that the component switched it
        // on.
        return On(new CheckDameVorlaInCamera { RedirectPointsDetect = Thing(false) });
    }

    /// <summary>
    /// The level has already begun by now, so its start event is raised by hand, and only after the
    /// component has been added and could subscribe. The rows then expect the film shown, walking
    /// stopped and the HUD hidden at 0.5, or walking, HUD and inventory tray back if the
    /// component's object is switched off at once.
    /// </summary>
    static PlayCinematicOnLevelStart Opening() =>
        Then(On(new PlayCinematicOnLevelStart { cinematicObject = Thing(false) }), _ => Hub.onLevelStarted());

    /// The tool lies at the player's side.
    static ToolCollectionTutorial Lesson()
    {
        // To the right of the camera means at a right angle to its view, so the dot product in the
        // row starts near 0. Passing 0.95 by time 1.5, within about 18 degrees, therefore takes a
        // real turn towards the tool.
        var tool = Thing(at: Hub.playerCam!.Position + Hub.playerCam.Right * 2);
        Thing(at: tool.Position).SetParent(tool);
        // The zone is centred on him, so the lesson starts without his moving. The target model
        // starts disabled, which lets the second row see it still off at 1.3 after OnInteraction
        // and on at 1.7, together with the rotate tutorial screen.
        return Round(He, new ToolCollectionTutorial { mObject = tool, target = On(new Model { Enabled = false }) });
    }
}
