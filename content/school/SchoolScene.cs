/*
 * Puts the school scene together. Shared builds what the mini game needs too: the controls, the
 * player, the teacher and the Hub, whose fields refer to nearly everything else. Build then adds
 * what belongs to the school alone, such as the cafeteria, the playground, menus and tasks, and
 * stores the new places in the same Hub. Shared has already fixed the list of roots, so whatever
 * is added afterwards has to be placed under one of them. Films, crowds and emojis are not built
 * here but looked up by name with Template.
 */
using badStundent;
using Content.Gags;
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
        // ThrowObject is fetched now and not at the click, so the player must already have it.
        ui.controls.throwBtn.Get<Button>()!.OnClick.Add(Call.To(hub.player.Get<ThrowObject>()!, hand => hand.Throw()));
        // The menu side and the hub share one door, so showing it through either shows it for
        // both.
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

    /// <summary>The building, the player, the teacher, the controls and the sounds.</summary>
    public static (IEnumerable<SceneObject> Roots, Hub Hub, UIManager Ui) Shared()
    {
        // The interface comes first, because the player is built with its stick and pad.
        var ui = SchoolHud.Build(out var stick, out var pad);
        var manager = new SceneObject("School manager");
        var people = new SceneObject("People");
        var child = SchoolPlayer.Build(people, stick, pad);
        var she = SchoolTeacher.Build(people);
        she.Object.Active = false;
        she.fieldOfView.spawnPostions = [manager.Part("Her corner", On(-10, 0, 5.8)), manager.Part("Her corner", On(10, 0, 0))];
        ui.failCamera = SchoolTeacher.CaughtCamera(she);
        // Shot turns the camera towards the second point minus the first, here (0, 0, 1), so the
        // two must differ. It starts hidden, since a shown camera takes over the window.
        var closeUp = manager.Shot("Close-up", default, Vector3.UnitZ, order: 2, fieldOfView: 50).Hidden();
        closeUp.Add<Cinema>();

        // The initializer runs before Add, so the fields are filled when the hub joins the
        // manager. Some fields share an object: player and playerControllerTP are both the child,
        // teacher and dummyTeacher both the teacher. Hiding one of a pair hides the other.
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
                respawnPosition = manager.Part("Respawn", On(2, 0, 0)),
                kidsSpawnParent = people,
                envSpawnParent = manager.Part("Level"),
                genericKidsPrefab = Template("School/GenericKids"),
                nonCafeKidsPrefab = Template("School/NonCafeKids"),
                cafeKidsPrefab = Template("School/CafeKids"),
                playAreaKidsPrefab = Template("School/PlayAreaKids"),
                libraryAreaKidsPrefab = Template("School/LibraryKids"),
                cafeteriaPrefab = Template("School/Cafeteria"),
                playAreaPrefab = Template("School/PlayArea"),
                libraryPrefab = Template("School/Library"),
                waterPuddle = Template("School/Puddle"),
                pencilsStack = Template("School/Pencils"),
                detentionFilm = Template("School/Films/Detention"),
                wrongOneFilm = Template("School/Films/WrongOne"),
                playAreaDoor = Devices.LockedDoors(manager, Places.YardDoor.Facing(Places.West)),
                libraryDoor = Devices.LockedDoors(manager, Places.LibraryDoor),
                discoFloor = DanceFloor(manager),
                classRules = manager.Thing(Boards.Rules, Places.Blackboard.Shifted(0, 2.15, 0.045).At, new(0, Places.East, 0)),
                blackboardImages =
                [
                    manager.Thing(Boards.Doodle, Places.Blackboard.Shifted(0.9, 0.8, 0.05).At, new(0, Places.East, 0)).Hidden(),
                ],
            }
        );
        manager.Add<LevelManager>();
        // Component and button need each other, so the component is made first and gets its button
        // afterwards.
        var skips = manager.Add<SkipsKnownFilms>();
        skips.button = ui.canvas.Whole("Film").On(SheetLayer.Overlay).SkipButton(Call.To(skips, s => s.Skip()));
        manager.Add<badStundent.Analytics>();
        manager.Add<ScreenFade>();
        manager.Add(
            new EmojiSpawner
            {
                angryEmojis = [Template("School/Angry")],
                laughEmojis = [Template("School/Laughing")],
                emojiLifetime = 2.5f,
                kidPos = new(0, 0.4f, -0.15f),
                teacherPos = new(0, 0.6f, -0.15f),
            }
        );
        // Only roots are listed. Stages, doors and way points hang under the manager and come
        // along with it.
        return (
            [
                .. Scenes.Lasting.Things(AdsOf.School),
                SchoolSounds.Board(),
                SchoolSounds.Band(),
                ui.Object,
                manager,
                Copy("School/Schoolhouse"),
                people,
            ],
            hub,
            ui
        );
    }

    /// <summary>
    /// Shared asks for the emojis by these names, so a name must be changed in both places.
    /// </summary>
    [Template("School/Angry")]
    static SceneObject Angry() => Effects.Marker("Angry", SchoolPictures.Angry, 80);

    [Template("School/Laughing")]
    static SceneObject Laughing() => Effects.Marker("Laughing", SchoolPictures.Laughing, 80);

    static SceneObject Entrance(SceneObject parent)
    {
        // The trigger is centred on its object and 2.2 high. Raised by half of that, 1.1, it
        // starts at the foot of the club door.
        var door = parent.Part("Way to Bonkfest", Places.ClubDoor.Shifted(0, 1.1, 0.15)).Hidden();
        door.Layer = Layers.Number(Constant.LAYER.INTERACTABLE);
        door.Add(new BoxCollider { IsTrigger = true, Size = new(1.1f, 2.2f, 0.2f) });
        door.Twinkling(size: 0.7f).Active = true;
        // Add returns the component and With the object, so the handler gets the entrance as its
        // device and the caller gets the door.
        return door.With(new InteractionObjectHandler { device = door.Add(new MiniGameEntrance { says = "Bonkfest" }) });
    }

    /// <summary>
    /// Prepares the room in two states: stools that stand, and a hidden wreck with the same stools
    /// knocked over, food on the floor and the machines askew. Both fill the same space, so showing
    /// the wreck calls for hiding the stools.
    /// </summary>
    static void Cafeteria(Hub hub)
    {
        hub.microwaveBlastWayPoints = Corners(
            hub,
            On(-3, 0, -3),
            On(-3, 0, -7.5),
            On(0.4, 0, -6.4),
            On(-2.4, 0, -10),
            On(2, 0, -3),
            On(-3.6, 0, -4)
        );
        hub.sodaBlastWayPoints = Corners(hub, On(4.4, 0, -9), On(-3, 0, -7.5), On(4.2, 0, -4), On(-3, 0, -4), On(0.6, 0, -6.8));
        hub.foodFightWayPoints = Corners(
            hub,
            On(-3, 0, -4),
            On(-2.6, 0, -7),
            On(0, 0, -4.4),
            On(0.6, 0, -6.8),
            On(4.2, 0, -8),
            On(4.2, 0, -4),
            On(0.6, 0, -10),
            On(3, 0, -7)
        );

        hub.foodFightOpening = Template("School/Films/FoodFightBegins");
        hub.foodFightEnding = Template("School/Films/FoodFightEnds");

        var stools = hub.cafeteriaChairs = hub.Object.Part("Stools");
        var wreck = hub.destroyedCafeteria = hub.Object.Part("Wreck").Hidden();
        // The index runs on over all tables, and the colour changes after every fourth stool: 0 to
        // 3 take Toys[1], 4 to 7 take Toys[2]. It doesn't start over, so Toys must be long enough
        // for the last group.
        foreach (var (i, at) in Places.Tables.SelectMany(Places.StoolsOf).Index())
        {
            var stool = Furniture.Stool(Pictures.Palette.Toys[i / 4 + 1]).Mesh;
            var standing = stools.Thing(stool, at.At);
            // The zone gets an object of its own, because Zone moves its object to a layer that
            // rays pass through, and the stool itself would go with it.
            standing.Part("Seat").Zone(radius: 0.6f).Tag = InSchool.ChairTag;
            // A stool stops the player, but not the classmates who come to sit on it.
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
            // The stool lies on its side, so it is raised by 0.15 to keep its foot and seat, 0.13
            // and 0.18 in radius, mostly out of the floor.
            wreck.Thing(stool, at.Shifted(0, 0.15, -0.15).At, new(90, i * 77, 0));
        }
        // Steps of 0.618, the golden ratio's fraction, scatter x between -4.3 and 5.1, while z
        // goes evenly from -2.9 towards -10.3. Splat 1 lies at x = 0.618 * 9.4 - 4.3 = 1.51. Each
        // is 0.0002 higher than the one before, since overlapping splats at one height would
        // flicker.
        for (var i = 0; i < 42; i++)
        {
            // The splats are spread evenly, but without a visible pattern.
            var at = new Vector3(i * 0.618f % 1 * 9.4f - 4.3f, 0.004f + i * 0.0002f, -2.9f - i / 42f * 7.4f);
            // Three pictures and four sizes, 1.2 to 2.4, repeat as a pair only after twelve
            // splats.
            wreck.Thing(Looks.FoodSplats[i % 3], at, new(0, i * 53, 0), size: 1.2f + i % 4 * 0.4f);
            // Here i is a multiple of 3, so i % 3 would pick the first food each time; i / 3
            // counts 0, 1, 2 and so on.
            if (i % 3 == 0)
                wreck.Thing(Messes.Foods[i / 3 % 3], at, new(12, i * 31, 20));
            // Some splats are on the wall between the two doorways.
            if (i % 4 == 0)
                wreck.Thing(Looks.FoodSplats[i % 3], new(at.X * 0.4f, 1.3f + i % 5 * 0.35f, -1.85f), new(-90, 0, 0), size: 1.5f);
        }
        wreck.Thing(Machines.Vending, Places.Vending.At, new(0, 172, 5));
        // Keeps the microwave's place but sets its height to the top of the counter.
        wreck.Thing(Machines.Microwave, Places.Microwave.At with { Y = Places.CounterHeight }, new(0, 240, 0));
    }

    /// <summary>
    /// Marks the places that the pranks in the yard need. Most are derived from the spots of the
    /// slide, the horse and the launcher, so they follow when one of these is moved in Places; the
    /// way points are fixed numbers and don't.
    /// </summary>
    static void Playground(Hub hub)
    {
        var marks = hub.Object;
        hub.playAreaWps = marks.Part("Playground places");
        Classmates.InPlayground(hub.playAreaWps);
        hub.sandBlastWayPoints = Corners(hub, On(14, 0, 1), On(19, 0, 2), On(23, 0, -2.5), On(18, 0, 6), On(25.5, 0, 2), On(14, 0, 4));
        hub.slidePoint = marks.Part("Top of the slide", Places.Slide.Up(Places.SlideHeight));
        hub.slideEnd = marks.Part("End of the slide", Places.Slide.Ahead(Yard.ChuteEnd + 0.5));
        hub.laughPos = marks.Part("Beside the horse", Places.Horse.Aside(1.7).Turned(-90));
        hub.laughRot = marks.Part("What they laugh at", Places.Horse);
        hub.confettiBlastPos = marks.Part("At the launcher's mouth", Places.Launcher.Ahead(0.85));
        hub.confettiRotatePos = marks.Part("Launcher's middle", Places.Launcher);
    }

    /// <summary>Places that children run between.</summary>
    static List<badStundent.WayPoint> Corners(Hub hub, params Spot[] places) => [.. places.Select(place => hub.Object.Stop(place))];

    /// <summary>A dance floor that dims the whole picture while it is shown.</summary>
    static SceneObject DanceFloor(SceneObject parent)
    {
        var floor = parent.Thing(Looks.DanceFloor).Hidden();
        // The sheet hangs under the floor, so both appear and vanish together. Its picture is far
        // larger than the 1920 x 1080 units of the window, which leaves a margin for windows of
        // another shape.
        var dusk = Sheets.Sheet("Dusk", SheetLayer.Markers).Under(floor).Show("Dusk", null, 0, 0, 6000, 4000);
        dusk.Object.Get<Image>()!.Color = "28006030";
        // Otherwise the picture, which covers the whole window, would catch the clicks meant for
        // what lies below.
        dusk.Object.Get<Image>()!.TakesPointer = false;
        return floor;
    }
}
