using badStundent;
using static Content.School.Words;
using Hub = badStundent.GameManager;

namespace Content.School;

/// <summary>The scene in which the school's levels are played, and what it shares with the mini game.</summary>
static class SchoolScene
{
    [Scene(SchoolScenes.School)]
    static IEnumerable<SceneObject> Build()
    {
        var (roots, hub, ui) = Shared();
        SchoolPlayer.AimsWithDots(hub.player);
        Cafeteria(hub);
        Playground(hub);
        ui.controls.throwBtn.Get<Button>()!.OnClick.Add(Call.To(hub.player.Get<ThrowObject>()!, hand => hand.Throw()));
        ui.miniGameEntrance = hub.miniGameEntranceDoor = Entrance(hub.Object);
        SchoolMenus.Add(ui);
        SchoolOffers.Add(ui, hub);
        SchoolLessons.Add(ui);
        ChaseWarning.Add(ui.hud);
        SchoolTasks.Add(ui, hub);
        DressingRoom.Add(ui, hub);
        hub.Object.Add<SchoolDay>();
        return roots;
    }

    /// <summary>The building, player and teacher, the controls and the sounds.</summary>
    public static (IEnumerable<SceneObject> Roots, Hub Hub, UIManager Ui) Shared()
    {
        var ui = SchoolHud.Build(out var stick, out var pad);
        var manager = new SceneObject("School manager");
        var people = new SceneObject("People");
        var child = SchoolPlayer.Build(people, stick, pad);
        var she = SchoolTeacher.Build(people);
        she.Object.Active = false;
        she.fieldOfView.spawnPostions = [manager.Part("Her corner", new Spot(-10, 5.8f)), manager.Part("Her corner", new Spot(10, 0))];
        ui.failCamera = SchoolTeacher.CaughtCamera(she);
        var closeUp = manager.Shot("Close-up", default, Vector3.UnitZ, order: 2, fieldOfView: 50).Hidden();
        closeUp.Add<Cinema>();

        var hub = manager.Add(
            new Hub
            {
                player = child.Object,
                playerControllerTP = child.Object,
                playerController = child,
                playerCam = child.rig,
                thirdPersonController = child.Get<OurThirdPersonController>()!,
                teacher = she.Object,
                dummyTeacher = she.Object,
                teacherAiLocomotion = she,
                closeUp = manager.Add(new CloseUp { lens = closeUp.Add<Viewfinder>() }),
                stages = [.. Places.Stages.Select(place => manager.Part("Stage", place))],
                respawnPosition = manager.Part("Respawn", new Spot(2, 0)),
                kidsSpawnParent = people,
                envSpawnParent = manager.Part("Level"),
                genericKidsPrefab = Template("GenericKids"),
                nonCafeKidsPrefab = Template("NonCafeKids"),
                cafeKidsPrefab = Template("CafeKids"),
                playAreaKidsPrefab = Template("PlayAreaKids"),
                libraryAreaKidsPrefab = Template("LibraryKids"),
                cafeteriaPrefab = Template("Cafeteria"),
                playAreaPrefab = Template("PlayArea"),
                libraryPrefab = Template("Library"),
                waterPuddle = Template("Puddle"),
                pencilsStack = Template("Pencils"),
                detentionFilm = Template("Films/Detention"),
                wrongOneFilm = Template("Films/WrongOne"),
                playAreaDoor = Devices.LockedDoors(manager, Places.YardDoor with { Yaw = Places.West }),
                libraryDoor = Devices.LockedDoors(manager, Places.LibraryDoor),
                discoFloor = DanceFloor(manager),
                blackboardImages =
                [
                    manager.Thing(Boards.Doodle, Places.Blackboard.Beside(0.9f, 0.05f, up: 0.8f).Position, new(0, Places.East, 0)).Hidden(),
                ],
            }
        );
        manager.Add<LevelManager>();
        manager.Add<badStundent.Analytics>();
        manager.Add<ScreenFade>();
        manager.Add(
            new EmojiSpawner
            {
                angryEmojis = [Template("Angry")],
                laughEmojis = [Template("Laughing")],
                emojiLifetime = 2.5f,
                kidPos = new(0, 0.4f, -0.15f),
                teacherPos = new(0, 0.6f, -0.15f),
            }
        );
        return (
            [
                .. Scenes.Lasting.Things(AdsOf.School),
                SchoolSounds.Board(),
                SchoolSounds.Band(),
                ui.Object,
                manager,
                Template("Schoolhouse").Copy(),
                people,
            ],
            hub,
            ui
        );
    }

    [Template("School/Angry")]
    static SceneObject Angry() => Effects.Marker("Angry", SchoolPictures.Angry, 80);

    [Template("School/Laughing")]
    static SceneObject Laughing() => Effects.Marker("Laughing", SchoolPictures.Laughing, 80);

    static SceneObject Entrance(SceneObject parent)
    {
        var door = parent.Part("Way to Bonkfest", Places.ClubDoor.Beside(0, 0.15f, up: 1.1f)).Hidden();
        door.Layer = Layers.Number(Constant.LAYER.INTERACTABLE);
        door.Add(new BoxCollider { IsTrigger = true, Size = new(1.1f, 2.2f, 0.2f) });
        door.Twinkling(size: 0.7f).Active = true;
        return door.With(new InteractionObjectHandler { device = door.Add(new MiniGameEntrance { says = "Bonkfest" }) });
    }

    static void Cafeteria(Hub hub)
    {
        hub.microwaveBlastWayPoints = Corners(
            hub,
            new(-3, -3),
            new(-3, -7.5f),
            new(0.4f, -6.4f),
            new(-2.4f, -10),
            new(2, -3),
            new(-3.6f, -4)
        );
        hub.sodaBlastWayPoints = Corners(hub, new(4.4f, -9), new(-3, -7.5f), new(4.2f, -4), new(-3, -4), new(0.6f, -6.8f));
        hub.foodFightWayPoints = Corners(
            hub,
            new(-3, -4),
            new(-2.6f, -7),
            new(0, -4.4f),
            new(0.6f, -6.8f),
            new(4.2f, -8),
            new(4.2f, -4),
            new(0.6f, -10),
            new(3, -7)
        );

        hub.foodFightOpening = Template("Films/FoodFightBegins");
        hub.foodFightEnding = Template("Films/FoodFightEnds");

        var stools = hub.cafeteriaChairs = hub.Object.Part("Stools");
        var wreck = hub.destroyedCafeteria = hub.Object.Part("Wreck").Hidden();
        foreach (var (i, at) in Places.Tables.SelectMany(Places.StoolsOf).Index())
        {
            var stool = Furniture.Stool(Pictures.Palette.Toys[i / 4 + 1]).Mesh;
            var standing = stools.Thing(stool, at.Position);
            standing.Part("Seat").Zone(radius: 0.6f).Tag = InSchool.ChairTag;
            // In the player's way, but not in that of those who come to sit down.
            standing
                .With(
                    new CapsuleCollider
                    {
                        Center = new(0, 0.3f, 0),
                        Radius = 0.17f,
                        Height = 0.6f,
                    }
                )
                .Add<Passable>();
            wreck.Thing(stool, at.Beside(0, -0.15f, up: 0.15f).Position, new(90, i * 77, 0));
        }
        for (var i = 0; i < 42; i++)
        {
            // Spread evenly, but in no pattern that the eye finds.
            var at = new Vector3(i * 0.618f % 1 * 9.4f - 4.3f, 0.004f + i * 0.0002f, -2.9f - i / 42f * 7.4f);
            wreck.Thing(Looks.FoodSplats[i % 3], at, new(0, i * 53, 0), size: 1.2f + i % 4 * 0.4f);
            if (i % 3 == 0)
                wreck.Thing(Messes.Foods[i / 3 % 3], at, new(12, i * 31, 20));
            // Between the two doorways.
            if (i % 4 == 0)
                wreck.Thing(Looks.FoodSplats[i % 3], new(at.X * 0.4f, 1.3f + i % 5 * 0.35f, -1.85f), new(-90, 0, 0), size: 1.5f);
        }
        wreck.Thing(Machines.Vending, Places.Vending.Position, new(0, 172, 5));
        wreck.Thing(Machines.Microwave, Places.Microwave.Position with { Y = Places.CounterHeight }, new(0, 240, 0));
    }

    static void Playground(Hub hub)
    {
        var marks = hub.Object;
        hub.playAreaWps = marks.Part("Playground places");
        Classmates.InPlayground(hub.playAreaWps);
        hub.sandBlastWayPoints = Corners(hub, new(14, 1), new(19, 2), new(23, -2.5f), new(18, 6), new(25.5f, 2), new(14, 4));
        hub.slidePoint = marks.Part("Top of the slide", Places.Slide with { Y = Places.SlideHeight });
        hub.slideEnd = marks.Part("End of the slide", Places.Slide.Beside(0, Yard.ChuteEnd + 0.5f));
        hub.laughPos = marks.Part("Beside the horse", Places.Horse.Beside(1.7f, 0, -90));
        hub.laughRot = marks.Part("What they laugh at", Places.Horse);
        hub.confettiBlastPos = marks.Part("At the launcher's mouth", Places.Launcher.Beside(0, 0.85f));
        hub.confettiRotatePos = marks.Part("Launcher's middle", Places.Launcher);
    }

    /// <summary>Places to run between.</summary>
    static List<badStundent.WayPoint> Corners(Hub hub, params Spot[] places) => [.. places.Select(place => hub.Object.Stop(place))];

    /// <summary>The lights go down with it.</summary>
    static SceneObject DanceFloor(SceneObject parent)
    {
        var floor = parent.Thing(Looks.DanceFloor).Hidden();
        var dusk = Sheets.Sheet("Dusk", SheetLayer.Markers).Under(floor).Show("Dusk", null, 0, 0, 6000, 4000);
        dusk.Object.Get<Image>()!.Color = "28006030";
        dusk.Object.Get<Image>()!.TakesPointer = false;
        return floor;
    }
}
