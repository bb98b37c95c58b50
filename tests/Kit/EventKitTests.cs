/*
 * Tries out single components of the game by table: a row says how to place a component, what to
 * call on it, and what one value must be at given seconds. Row, Does and Takes turn each row into
 * a Trial, and the theories hand it to Check, which runs the set-up, steps the game to each
 * reading in turn and fails if a value differs or an error was logged. The tables are built before
 * a test has a scene, so whatever touches the game must stay inside a row's lambdas. Readings must
 * be in order of time, because Check only steps forward.
 */
using Content;
using Gloomhall_5;
using static ItemName;

namespace Tests;

/// <summary>Operations that a level's events can call, although ours never do.</summary>
public class EventKitTests : KitTests
{
    /// <summary>
    /// Rows belong in these three tables when they need what a running level holds, such as the
    /// player, the neighbour, the doors or the instruction panels. Each row costs a level start, so
    /// a component that manages without one fits better in OfThings.
    /// </summary>
    [Theory, MemberData(nameof(OfTheHud)), MemberData(nameof(OfPeople)), MemberData(nameof(OfThingsInALevel))]
    public void An_operation_called_in_a_level_does_its_work(Trial trial)
    {
        // The wait comes before the set-up because Hub, Hud, She and He are looked up when the
        // row's lambdas run, and they need the level's objects. It also keeps the level's opening
        // out of the row's times: second 0 is when the set-up has finished, not when the level
        // starts.
        Pilot.Plays("Ep3Lvl5Moustache").WaitsUntil(() => Input.IsCaptured, within: 60);
        Check(trial);
    }

    /// <summary>
    /// No level is started for these rows, so their lambdas have to make all that they use. A row
    /// here that reads Hud, She or He would need a place in one of the level tables.
    /// </summary>
    [Theory, MemberData(nameof(OfThings)), MemberData(nameof(OfCopies))]
    public void An_operation_called_alone_does_its_work(Trial trial)
    {
        // Trial.Name is the name of the type argument that Row was given, not of the object's
        // runtime type. Both Cage rows are thus named CageDoorInteraction and get a hub, while an
        // EnvironmentInteractable row gets none. A helper declared to return a base type would
        // change the name, and the lookup would miss it.
        if (reachForTheHub.Contains(trial.Name))
            PlaceHub();
        // The hub has to be placed by now, since the set-up inside Check already steps the game
        // once and the component starts in that step.
        Check(trial);
    }

    /// These components look for the player's pockets or the teacher, so the test first places a <see cref="GameManager"/>.
    static readonly string[] reachForTheHub =
    [
        nameof(AutomaticTargetCollectors),
        nameof(CageDoorInteraction),
        nameof(DetectionScript),
        nameof(EasterEggMapManipulation),
        nameof(FixedPointItem),
        nameof(ItemCollection),
        nameof(LevelBasedItemCollection),
        nameof(ObjectsCap),
    ];

    /// <summary>
    /// Looked up anew at each use, so it follows whichever manager is current. The exclamation mark
    /// only quiets the compiler: used before a level runs or PlaceHub is called, this gives null
    /// and the caller fails on it.
    /// </summary>
    static GameManager Hub => GameManager.Instance!;
    static HUD Hud => Hub.mhud;
    /// <summary>
    /// She is reached through the hub and not by a search of the scene, so a row can still read her
    /// while her object is inactive. The CarScript row depends on that: it expects Active to be
    /// false at 1 s and true again at 20.5 s.
    /// </summary>
    static NeighbourController She => Hub.neighbourController;
    /// <summary>
    /// Many rows use his position as the parent's position, which puts the tested component where
    /// he stands, so that a zone of size 4 around it has him inside from the start.
    /// </summary>
    static PlayerController He => Hub.playerController!;
    /// <summary>
    /// Rows that expect isOpen to be false after a press rely on this door being closed when the
    /// level begins.
    /// </summary>
    static DoorManual FrontDoor => Hub.doorLockManager.At(Door.Front);

    /// <summary>
    /// Judges the level's ambience by one threshold, so a row need not know the exact volume while
    /// it fades. The speaker is not used; the parameter only lets the method be passed as the
    /// reader of any component's row. With a line of 0.4 s, the HUD row expects false at 0.4 s and
    /// true again by 3 s.
    /// </summary>
    static object IsLoud(Component speaker) => World.WithName("Ambience Sound")!.Get<AudioSource>()!.Volume > 0.75f;

    /// <summary>
    /// The text on the instruction panel at the moment of reading. Rows whose component only causes
    /// a hint ignore that component and read this: hint index 2 must end up as "Hide". Messages in
    /// SIMPLE_MESSAGE mode are read from instructionPanels[3] instead.
    /// </summary>
    static string Instruction => Hud.instructionManager.instructionsText.Text;

    // csharpier-ignore
    public static TheoryData<Trial> OfTheHud => new()
    {
        Does(() => Hub, hub => hub.ShowScreenExplosionEffect(1), _ => Hud.screenExplosionEffect.Active, (0.9, true), (1.2, false)),
        Does(() => On(new SoundUtility { Sounds = [null, Resources.Get<AudioClip>("Sounds/coins")] }), s => s.PlaySoundOneShot(1), _ => SoundManager.instance!.efxSource.Clip?.Name.StartsWith("coins"), (0, true)),
        Does(() => Hub, hub => hub.ShowBombExplodeEffect(), _ => Hud.BombExplosionEffect.Active, (0, true)),
        Does(() => Hud, h => { h.playerSpeed = On(new Label()); He.controller3DExample.originalSpeed = 2; h.ChangePlayerSpeed(0.5f); }, h => h.playerSpeed!.Text, (0, "PlayerSpeed: 2.50")),
        Does(() => Hud, h => h.ShowForwardTutorialScreen(), h => h.forwardJoystickTutorial.ActiveInScene, (0, true)),
        Does(() => Hud, h => { h.StunGunTutorial = On(new TutorialPanel()).Object; h.hideStunGunTutorial(); }, h => (Time.Scale, h.RunTutorial.ActiveInScene), (0, (1f, true))),
        Does(() => Hud, h => h.OnPressWithCondition(), h => h.PauseScreen.Active, (0, true)),
        Does(() => Hud, h => { h.ToggleHudItems(false); h.OnPressWithCondition(); }, h => h.PauseScreen.Active, (0, false)),
        Does(() => Hud, h => h.ShowInstructionInstant("At once", InstructionMode.INSTRUCTION_MESSAGE), _ => Instruction, (0, "At once")),
        Does(() => Hud, h => { h.ShowInstruction("Buy it", InstructionMode.SIMPLE_MESSAGE); Pass(0.5f); h.ShowInstruction("Take it", InstructionMode.SIMPLE_MESSAGE); },
            h => h.instructionPanels[3].instructionText!.Text, (1.4, "Take it")),
        Does(() => Hud, h => h.QuietTheRest(Silence(0.4f)), IsLoud, (0.4, false), (3, true)),
        Does(() => On(new SituationSounds()), c => { She.Object.Active = false; c.QuietTheRest(Silence(1)); Pass(0.5f); c.StopAll(); }, IsLoud, (0, false), (3, true)),
        Does(() => DoorButtons(level: 2), h => h.showDoorOpenButton(FrontDoor), DoorLesson, (0, (true, false, 1f))),
        Does(() => DoorButtons(level: 1), h => h.showDoorOpenButton(FrontDoor), DoorLesson, (0, (true, true, 0f))),
        Does(() => DoorButtons(level: 1), h => { h.showDoorOpenButton(FrontDoor); h.DoorOpenPressed(); },
            h => (DoorLesson(h), FrontDoor.isOpen, PreferenceManager.getDoorUnlockTutorial()), (0, ((object)(false, false, 1f), true, 1))),
        Does(() => DoorButtons(level: 2), h => { h.showDoorCloseButton(FrontDoor); h.hideDoorButton(FrontDoor); h.DoorOpenPressed(); },
            h => (h.doorCloseButton!.Active, FrontDoor.isOpen), (0, (false, false))),
        Does(() => FootstepsGuideManager.instance!, guide => guide.StopEnemyAi(true, 0.3f, false), _ => (She.NavAgent.IsStopped, She.NavAgent.Speed), (0, (true, 0.3f))),
        Does(() => On(new PlayerCheck { TutorialPanel = Thing(false).With(new TutorialPanel()) }), c => c.ShowTutorialPanel(), c => (c.TutorialPanel!.Active, Time.Scale), (0, (true, 0f))),
        Row(() => On(new HintUpdateUtility { hintToUpdate = 2, waitBeforeHintUpdation = 1 }), _ => Instruction == "Hide", (0.9, false), (4, true)),
        Row(() => Visited(On(new UpdateHintOnPlayerTrigger { HintIndex = 2 }, Zone()), Constant.TAG.PLAYER), _ => Instruction, (4, "Hide")),
        Does(() => On(new EnvironmentInteractable { hintIndex = 2 }), c => c.OnInteraction(), _ => Instruction, (3, "Hide")),
        Does(() => On(new ContextsQueue { contextEntities = [new() { ContextIndex = 2, backLogDependencyHints = [1] }] }),
            _ => On(new EnvironmentInteractable { hintIndex = 2 }).OnInteraction(), c => (c.IsInstructionInCache(2), Instruction), (3, (true, "Find her lipstick"))),
        Row(() => On(new Radar { radarBG_A = new(1, 0, 0), radarBG_B = new(0, 0, 1) }), Rings, (0.2, "black red blue red blue")),
    };

    // csharpier-ignore
    public static TheoryData<Trial> OfPeople => new()
    {
        Does(() => She, she => { she.Alert(He.Object, true); she.CheckIfPlayerEscapeTheRange(); }, she => (she.isAlert, she.target == null), (0, (false, true))),
        Does(() => On(new BotAlertComponent { NController = She, target = He.Object, rayCastOrigion = Thing(at: Hub.playerCam!.Position + V(0, 0.1, 1)), detectionSound = Thing(false) }),
            c => c.IsPlayerDetect(), c => (c.detectionSound.Active, She.isAlert), (0, (true, true))),
        Does(() => She.Object.InChildren<EnemyObservence>()!, c => { c.itemToObserve = On(new EnemyObserveableItem { endDialogueOnDodge = Silence(3) }); c.DodgeVisibleItem(); },
            c => c.lipSyncReference.Current?.Name, (0.3, "3 s")),
        Does(() => On(new EnemyObservence { lipSyncReference = On(new Speech()), neighbourController = She }), c => c.Run(c.PlayDialogue(1, Silence(3))),
            c => c.lipSyncReference.Current?.Name == "3 s", (0.9, false), (1.2, true)),
        Does(() => On(new CinematicWaypointMovement(), new Speech()), c => c.Run(c.PlayDialogueWithWait(Silence(3), 1, false)),
            c => c.lipSyncReference!.Current?.Name == "3 s", (0.9, false), (1.2, true)),
        Does(() => Under(Thing(at: V(0, 50, 0)), new CameraAngleChange { Pos = V(0, 1, 0) }, Zone(size: 4)), c => { c.Position = She.Position; Pass(0.3f); Assert.Equal(c.Pos, c.SecondaryCamera!.LocalPosition); c.Position = V(0, 50, 0); },
            c => c.SecondaryCamera!.LocalPosition, (0.3, V(0, 0, 0))),
        Does(() => She.animationController, c => c.VandalizeEnemyRun(), _ => She.NavAgent.Speed, (0, 2.5)),
        Does(() => He, he => he.SimpleLevelFail(), _ => SceneNames.LevelCompleteFail.IsActive(), (2, false), (4, true)),
        Does(() => Hub.inventoryManager, pockets => { pockets.inventoryItems[1] = Hammer(); pockets.ResortInventory(); },
            _ => (Hud.inventoryTrayButtons[0]!.IsUsable, Hud.inventoryTrayButtons[1]!.IsUsable), (0, (true, false))),
        Does(() => On(new PudrickAnimationController { bodyMaterial = On(new SkinnedModel()), headMaterial = On(new SkinnedModel()), bodyChoclateMaterial = new("Chocolate") }),
            c => c.ChangeBodyMaterialToChoclate(), c => (c.bodyMaterial!.Material!.Name, c.headMaterial!.Material!.Name), (0, ("Chocolate", "Chocolate"))),
        Row(() => On(new PlayerModelController { followObject = Thing(), LeftShoulderBone = Thing(), RightShoulderBone = Thing() }),
            c => V(c.LeftShoulderBone!.LocalAngles.Y, c.RightShoulderBone!.LocalAngles.Y, 0), (0.1, V(30, 330, 0))),
        Row(() => Under(Thing(at: She.Position), new LookAtTargetUpdated { CinematicCamera = Thing() }, Zone(size: 4)), c => c.CinematicCamera!.Active, (0.3, true), (0.8, false)),
    };

    // csharpier-ignore
    public static TheoryData<Trial> OfThingsInALevel => new()
    {
        Row(() => Left(Visited(On(new CageDoorInteraction { doorPivot = Thing(), doorOpeningValue = V(0, 90, 0) }, Zone()), Constant.TAG.ENEMY), after: 2.2f), c => c.doorPivot!.Angles.Y, (0, 90), (2.3, 0)),
        Does(Hammer, c => { Hub.inventoryManager.AddToInventory(c, false); c.AbruptItemDeActivation(); }, _ => Hub.inventoryManager.IsItemInInventory(HAMMER), (0.1, false)),
        Does(() => Resources.Clone($"ItemsToSpawn/{BEAR_TRAP}")!.Get<TrapPlacement>()!, c => { c.CanDamage = false; c.ApplyObjectOnPoint(V(8, 0, 30), 0.4f, default, false); },
            c => (c.CanDamage, c.DameVorlaDetection!.Active), (0.5, (false, false)), (1.2, (true, true))),
        Does(() => On(new DependancyBasedItemCollection { dependencyObject = new() { changePlayerState = PlayerState.LIZZARDBITTEN } }), c => c.CheckStateForItem(out _), _ => He.IsDown, (0.1, true)),
        Does(() => On(new DependencyBasedItemCollectionExtended { objectsToEnableOnDependencyMet = [Thing(false)], timeForObjectsToEnableOnDependencyMet = [1] }),
            c => c.OnDependencyMet(), c => c.objectsToEnableOnDependencyMet[0]!.Active, (0.9, false), (1.2, true)),
        Does(() => Under(Thing(at: He.Position), new DetectionScript()), _ => ClicksOn(Constant.TAG.COLLECTABLE), _ => SceneNames.LevelCompleteFail.IsActive(), (0.2, false), (4, true)),
        Does(() => Under(Thing(at: He.Position), new DetectionScript()), _ => ClicksOn("locker"), c => c.locked, (0.2, true)),
        Row(() => Under(Thing(at: He.Position), new DoorLiver { interactionBtn = Thing(false) }, Zone(size: 4)), c => c.interactionBtn!.Active, (0.2, true)),
        Row(() => Under(Thing(at: He.Position), new LightInteraction { interactionBtn = Thing(false) }, Zone(size: 4)), c => c.interactionBtn!.Active, (0.2, true)),
        Does(() => Under(Thing(at: She.Position), new CarScript(), Zone(size: 4)), _ => { }, c => (She.Object.Active, c.move), (1, (false, true)), (20.5, (true, false))),
    };

    // csharpier-ignore
    public static TheoryData<Trial> OfThings => new()
    {
        Does(() => On(new ItemCollection { isPerishable = true, perishedMesh = Thing(false) }), c => c.DropItem(false),
            c => (c.perishedMesh!.Active, c.Object.IsDestroyed), (0.9, (false, false)), (1.2, (true, false)), (3.2, (true, true))),
        Does(() => On(new ObjectsCap()), c => c.ApplyObjectOnPoint(V(1, 2, 3), 0.4f, default, false), c => c.Position, (3, V(1, 2.04, 3))),
        Does(() => On(new FixedPointItem(), new SphereCollider()), c => c.RigidbodyHandlingForPlacement(), c => c.rb != null, (0.2, true), (2.3, false)),
        Does(() => On(new LevelBasedItemCollection { DisableAfterApply = true, DisableTime = 1 }), c => c.AnimateObject(), c => c.Object.Active, (0.9, true), (1.2, false)),
        Does(() => On(new EnvironmentInteractable { interactableItemsToDisable = [On(new ItemPlacer())], interactableObjectsDisableTime = [1] }),
            c => c.OnInteraction(), c => c.interactableItemsToDisable[0]!.isInteractable, (0.9, true), (1.2, false)),
        Does(() => On(new ActionBasedItemPlacer { DisableSelfAppearance = true, selfMeshes = [On(new Model())], dependencyObjects = [new() { primaryDependencyItem = SALT, secondaryDependencyItems = NONE }] }),
            c => c.ApplyItem(On(new ItemCollection { itemName = SALT }), null, false), c => c.selfMeshes[0]!.Enabled, (0, false)),
        Does(() => On(new InteractWithTV { EnabledObject = Thing(false), Sound = On(new AudioSource { Clip = Silence(3) }) }), c => { c.StartTV(); Assert.True(c.Sound!.IsPlaying); c.StartTV(); }, c => c.Sound!.IsPlaying, (0, false)),
        Does(Boards, c => { c.CheckPlankCount(); c.CheckPlankCount(); }, c => c.Get<Collider>()!.Enabled, (0, false)),
        Does(Boards, c => { c.CheckPlankCount(); c.CheckPlankCount(); c.CheckPlankCount(); }, c => c.Get<Collider>()!.Enabled, (0, true)),
        Does(Cage, c => { c.InterActDoor(); Pass(2.2f); c.InterActDoor(); }, c => c.doorPivot!.Angles.Y, (0, 90), (2.2, 0)),
        Does(Cage, c => c.InterActDoorRemoteCall(), c => c.doorPivot!.Angles.Y, (2.2, 90)),
        Does(() => On(new DetectionScript { doorObject = On(new OpenDoor { RightDoor = Thing() }).Object }), c => { c.OpenDoor(); Pass(1.2f); c.CloseDoor(); },
            c => c.doorObject!.Get<OpenDoor>()!.RightDoor.Forward, (0, V(1, 0, 0)), (1.2, V(0, 0, 1))),
        Does(() => On(new TestHud { filledImage = On(new Image()) }), c => c.ImageFilling(), c => c.filledImage!.FillAmount, (1, 0.7), (3.5, 0)),
        Does(() => On(new LabObjects()), c => { Thing(false).SetParent(c.Object); c.EnableCamera(); }, c => c.Object.Child(0).Active, (3.9, true), (4.2, false)),
        Does(() => On(new RedirectPointsManager { redirectPoints = [new() { redirectPoint = Thing(false).Add<RedirectToMe>(), waitTime = 1 }] }),
            c => { c.ShowRedirectPoint(0); c.StopRedirectPoint(0); }, c => c.redirectPoints[0].redirectPoint!.Object.Active, (1.5, false)),
        Does(() => On(new PositionRandomizer { Enabled = false }), c => { for (var x = 0; x < 8; x++) Thing(at: V(x, 0, 0)).SetParent(c.Object); c.Enabled = true; },
            c => c.Object.Children.Select(each => each.Position.X).ToList() is var now ? (now.Distinct().Count(), now.SequenceEqual(now.Order())) : default, (0, (8, false))),
        Does(() => On(new EnvironmentManager { gameSeasons = [Repainted()] }), c => c.AlterEnvironment(GameSeasonType.Dusty, false), _ => World.Find<Model>()!.Material!.Name, (0, "Dust")),
        Does(() => On(new MaterialChange { objToChange = On(new Model { Materials = [new("Paint")] }), matTochange = new("Soot") }), c => c.Run(c.MaterialChangeAfterDelay(1)),
            c => c.objToChange!.Material!.Name, (0.9, "Paint"), (1.2, "Soot")),
        Does(() => On(new RedirectToMe { Enabled = false }), c => c.Run(c.InteractablesManipulation(On(new ItemPlacer()), false, 1)), _ => World.Find<ItemPlacer>()!.isInteractable, (0.9, true), (1.2, false)),
        Does(() => On(new EasterEggMapManipulation(), new Image()), c => { c.Button1(c.Get<Image>()!); c.Button1(c.Get<Image>()!); }, c => c.Get<Image>()!.Color, (0, new Color(0, 1, 0))),
        Row(() => On(new TutorialWayPoints { startEvent = true, waitBeforeTriggerEvent = 1, objectsToEnable = [Thing(false)] }), c => c.objectsToEnable[0]!.Active, (0.9, false), (1.2, true)),
        Row(() => Visited(On(new CheckPoint { flashCam = Thing(false) }, Zone()), Constant.TAG.PLAYER), c => c.flashCam!.Active, (0.9, false), (1.2, true)),
        Row(() => Left(Visited(On(new LabObjects(), Zone()), Constant.TAG.PLAYER), after: 0.2f), c => c.Object.Active, (0, true), (0.2, false)),
        Row(() => Left(Visited(On(new DoorOpenByCrowBar { interactionBtn = Thing() }, Zone()), Constant.TAG.PLAYER_CAM), after: 0.2f), c => c.interactionBtn!.Active, (0, true), (0.2, false)),
        Row(() => Visited(On(new DetectionScript(), Zone()), "puppet"), c => c.magicObject?.Name, (0.2, "Visitor")),
        Does(() => On(Lines()), c => { c.PlayPrankSoundsOnEvents(0); c.bgAudioSource!.Play(); c.StopAllSounds(); }, c => (c.audioSource!.IsPlaying, c.bgAudioSource!.IsPlaying), (0.1, (false, false))),
        Row(() => On(Lines()), c => c.bgAudioSource!.Volume > 0.4f, (0.9, true), (2, false), (4, true)),
        Does(() => On(Lines()), c => { c.PlayPrankSoundsOnEvents(0); c.stopSoundOnLevelEnd(); }, c => (c.audioSource!.IsPlaying, c.bgAudioSource!.Volume), (2, (false, 0.5f))),
    };

    /// To change a thing in the house, a level puts an invisible copy of it in the same place.
    /// The thing then takes over what is set on the copy.
    // csharpier-ignore
    public static TheoryData<Trial> OfCopies => new()
    {
        Takes<ItemCollection>(copy => copy.reusabilityCount = 3, c => c.reusabilityCount == 3),
        Takes<AutomaticTargetCollectors>(copy => copy.isNormalObject = true, c => c.isNormalObject),
        Takes<DependencyBasedItemCollectionExtended>(copy => copy.objectsToEnableOnDependencyMet = [Thing()], c => c.objectsToEnableOnDependencyMet.Count == 1),
        Takes<LevelBasedItemPlacer>(copy => copy.restricteditems = [SALT], c => c.restricteditems is [SALT]),
        Takes<ActionBasedItemPlacer>(copy => copy.DisableSelfAppearance = true, c => c.DisableSelfAppearance),
        Takes<NotificationBasedItemPlacer>(copy => copy.desiredPlacersForNotification = [SOFA], c => c.desiredPlacersForNotification is [SOFA]),
        Takes<FixedItemsInteractable>(copy => copy.EnabledObject = Thing(), c => c.EnabledObject != null),
        Takes<InteractableDoor>(copy => copy.objectsToEnableOnClose = [Thing()], c => c.objectsToEnableOnClose.Count == 1),
        Takes<DependencyBasedEnvironmentInteractable>(copy => copy.objectsToDisableOnDependencyMet = [Thing()], c => c.objectsToDisableOnDependencyMet.Count == 1),
    };

    /// <summary>
    /// Places the component, steps the game once so that it has started, then makes the calls. A
    /// reading at 0 comes straight after the calls with no further step, so it sees only what they
    /// did at once. Time passed inside the calls is not counted: in the "Take it" row, Pass(0.5f)
    /// runs first, so the reading at 1.4 s is 1.9 s after "Buy it" was shown.
    /// </summary>
    static Trial Does<T>(Func<T> whom, Action<T> calls, Func<T, object?> read, params (double At, object? Is)[] readings) =>
        Row(() => Then(whom(), calls), read, readings);

    /// <summary>
    /// Places a plain TABLE, lets it start, then puts a second one at the same spot, marked
    /// isLevelObject and with a trigger zone, and changes only that one. At 0 s the first must lack
    /// the setting and two must exist; by 0.2 s the first must have it and only one may be left.
    /// The tested value must therefore differ from the component's default, or the reading at 0 s
    /// fails.
    /// </summary>
    static Trial Takes<T>(Action<T> sets, Func<T, bool> hasIt)
        where T : InteractableItem, new() =>
        Does(
            () => On(new T { itemName = TABLE }, new BoxCollider()),
            _ => sets(On(new T { itemName = TABLE, isLevelObject = true }, Zone(), new Body { IsFixed = true })),
            twin => (hasIt(twin), World.FindAll<T>().Count),
            (0, (false, 2)),
            (0.2, (true, 1))
        );

    /// <summary>
    /// Gives the HUD new door buttons for one row and returns the HUD, so that it can serve as the
    /// row's component. It needs a running level, because it works on Hud.
    /// </summary>
    static HUD DoorButtons(int level)
    {
        // The level decides what the same call does. For showDoorOpenButton the rows expect (true,
        // true, 0) in level 1, where the hand appears and time stands still, and (true, false, 1)
        // in level 2, where only the button appears.
        Constant.CurrLevel = level;
        // Hidden at first, so that a reading of true can only come from the call under test.
        Hud.doorOpenButton = Thing(false);
        // The row that shows and then hides the buttons reads this one, and expects it to be
        // inactive again at the end.
        Hud.doorCloseButton = Thing(false);
        // DoorLesson reads the hand as Child(0), so it has to stay the button's first child. It
        // starts inactive for the same reason as the buttons.
        Thing(false, name: "Hand").SetParent(Hud.doorOpenButton);
        return Hud;
    }

    /// <summary>
    /// Gives whether the button shows, whether its hand shows, and the time scale. Check allows a
    /// tolerance only for bare numbers and vectors; tuples must be equal in value and in type, so a
    /// row has to write 1f and not 1. As the result is typed object, a row that nests it in a
    /// larger tuple must cast its expected part to object too.
    /// </summary>
    static object DoorLesson(HUD hud) => (hud.doorOpenButton!.Active, hud.doorOpenButton.Child(0).Active, Time.Scale);

    /// Returns the colours from a corner of the radar to its centre.
    static object Rings(Radar radar)
    {
        // The texture is read as a square of radarWidth by radarWidth pixels with four bytes each,
        // so pixel n begins at byte 4n.
        var (side, pixels) = (radar.radarWidth, radar.Rdr_Texture.Pixels);
        // Place 0 is the corner; the others lie on the middle row at 1, 3, 5 and 7 sixteenths of
        // the width, with the centre at 8. With a side of 256 that row starts at 128 * 256 =
        // 32768, and the places are 32784, 32816, 32848 and 32880. Measured from the centre they
        // are at 7/8, 5/8, 3/8 and 1/8 of the half width, which is the middle of each of four
        // equally wide rings.
        int[] places = [0, .. new[] { 1, 3, 5, 7 }.Select(sixteenths => side / 2 * side + side * sixteenths / 16)];
        // Only the red byte and then the blue byte are looked at, which suffices because the row
        // paints the radar in pure red and pure blue. Green and alpha are ignored, so a
        // transparent corner counts as black.
        return string.Join(
            ' ',
            places.Select(at =>
                pixels[at * 4] > 128 ? "red"
                : pixels[at * 4 + 2] > 128 ? "blue"
                : "black"
            )
        );
    }

    /// <summary>
    /// Lies at the player's position, so it needs a running level. One row puts it straight into
    /// pocket 1 and expects ResortInventory to make tray button 0 usable and button 1 not.
    /// </summary>
    static LevelBasedItemCollection Hammer() => Under(Thing(at: He.Position), new LevelBasedItemCollection { itemName = HAMMER });

    /// <summary>
    /// Plays a click on something with the given tag, and the tag picks the case: a collectable
    /// must lead to the fail scene by 4 s, a "locker" must set locked.
    /// </summary>
    static void ClicksOn(string tag)
    {
        // Two units straight ahead of the camera puts the target in the middle of the view, and
        // the collider gives a ray something to hit.
        Thing(at: Hub.playerCam!.Position + Hub.playerCam.Forward * 2, tag: tag).Add<BoxCollider>();
        // Lets the game run with the target in place before the press. This time is over before
        // the row's clock starts, so a reading at 0.2 s is 0.3 s after the target appeared.
        Pass(0.1f);
        // Feeds the press and returns without a step, so the game reacts only in the steps before
        // the first reading. That is why the rows that use this do not read at 0 s.
        Input.Feed(InputKind.PointerDown);
    }

    /// <summary>
    /// The collider starts disabled, and the rows pin down when it comes on: after two calls of
    /// CheckPlankCount it must still be off, after the third it must be on.
    /// </summary>
    static PlankManager Boards() => On(new PlankManager(), new BoxCollider { Enabled = false });

    /// <summary>
    /// The pivot is a separate object that starts at angle 0 and opens to 90 about Y. The rows
    /// allow 2.2 s for a swing: one call must end at 90, and a second call after that time must
    /// bring it back to 0.
    /// </summary>
    static CageDoorInteraction Cage() => On(new CageDoorInteraction { doorPivot = Thing(), doorOpeningValue = V(0, 90, 0) });

    /// <summary>
    /// A season with one material for one wall. The row finds the wall with World.Find, so this
    /// should stay the only Model that the row places.
    /// </summary>
    static GameSeason Repainted()
    {
        // Registered with a forward slash, while the season below names it with a backslash. The
        // row passes only if both spellings lead to the same material, so the difference must
        // stay.
        Resources.Register("Seasons/Dust", () => new Material("Dust"));
        // Starts as "Paint", so that reading "Dust" proves the material was exchanged.
        var wall = new MaterialInstance { meshRenderer = On(new Model { Materials = [new("Paint")] }) };
        // The season type here has to be the one the row passes to AlterEnvironment.
        return new()
        {
            gameSeason = GameSeasonType.Dusty,
            materials = [new() { MaterialToRetrieveFromResources = "Seasons\\Dust", objectsToAssignSpecificMaterial = [wall] }],
        };
    }

    /// A prank's sounds: one line of two seconds, after one second. The music is turned down for it.
    static PrankSound Lines() =>
        new()
        {
            clipsData =
            [
                new()
                {
                    // With the delay of 1 s, the line lasts from 1 s to 3 s. The music at 0.5 must
                    // thus be above 0.4 at 0.9 s, below it at 2 s and back by 4 s. The row that
                    // stops the sounds reads at 2 s, in the middle of the line, where a volume of
                    // exactly 0.5 shows that the music was not left turned down.
                    clip = Silence(2),
                    delay = 1,
                    lowerBGMusic = true,
                },
            ],
            loopDialoguesSounds = false,
            audioSource = On(new AudioSource()),
            bgAudioSource = On(new AudioSource { Volume = 0.5f }),
        };
}
