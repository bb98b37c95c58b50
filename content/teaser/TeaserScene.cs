/*
 * Builds the whole teaser scene in code: the parlour, a camera on a tripod, Vorla in her chair,
 * the fortune wheel, its gift box and the screens. A single teaser controller ties them together:
 * the wheel goes into it, and it is then handed to the builders and components that need it. Some
 * references run both ways, so they are filled in by later assignments, and the order of the
 * statements matters. The root objects are finally returned as one list.
 */
using Content.Gags;
using Content.HouseParts;
using Content.Menus;
using Content.Pictures;
using Content.Scenes;
using static Content.HouseParts.Compass;
using static Content.Pictures.Palette;
using static MenuStates;

namespace Content.Teaser;

/// <summary>Dame Vorla in her wing chair, an arm's length from the player.
/// She sits at the origin and looks south, into the camera.</summary>
static class TeaserScene
{
    /// <summary>
    /// There is no yield here, so the whole scene is built during the call and not while the result
    /// is enumerated.
    /// </summary>
    [Scene("GamePlayTeaserMode")]
    static IEnumerable<SceneObject> Scene()
    {
        var tripod = new SceneObject("Tripod");
        // The camera is a part of the tripod, set back to the south, so turning the tripod swings
        // the camera around the tripod's own position.
        var eye = tripod.Part("Camera", new(0, 0, -Cameraman.Behind));
        eye.Tag = "MainCamera";
        eye.Add(new Camera { FieldOfView = 60 });

        var wheel = WheelScreen.Build();
        var manager = new SceneObject("Teaser");
        // The props and their select sounds are two parallel arrays, both drawn from Props.All in
        // the same order, so an index into one fits the other.
        var teaser = manager.Add(
            new TeaserModeUIController
            {
                teaserInventoryManager = manager.Add<TeaserInventoryManager>(),
                fortuneWheel = wheel,
                PositionOfObjectToEnable = manager.Part("Where props hover", new(0.38f, 1.2f, -1.25f)),
                ObjectsToTease = [.. Props.All.Select(prop => Template("Teaser/" + prop.Name))],
                objectSelectSounds = [.. Props.All.Select(prop => Clip(prop.Sound))],
                yawnDialogues = Stagecraft.Lines("yawn_1", "yawn_2", "yawn_3", "knock"),
                newVisitor = Stagecraft.Line("new"),
                backagain = Stagecraft.Line("again"),
                timeIsOver = Stagecraft.Line("time"),
            }
        );
        // Building her needs the finished controller, so she can only be assigned to it
        // afterwards. The Cameraman sits on the tripod, not on the camera.
        teaser.Neighbour = SeatedVorla.Build(teaser, tripod.Add<Cameraman>());
        // This relies on SeatedVorla.Build having given her a TeaserAnimationController. It must
        // come before DragAndTouch, which copies the reference below.
        teaser.teaserAnimationController = teaser.Neighbour.Get<TeaserAnimationController>()!;
        manager.Add(new TeaserModeHealth { teaserModeUIController = teaser });
        manager.Add(new DragAndTouch { mUIController = teaser, teaserAnimationController = teaser.teaserAnimationController });
        // The box takes the wheel from the controller, and the wheel gets the box in return, so
        // this closes the circle once both exist.
        wheel.giftBoxInTeaserMode = GiftBox(teaser);

        // Each pair names a state and the one that the back key leads to: from SETTINGS it takes
        // two steps, through PAUSE_MENU, to reach TEASER_MODE.
        var back = Screens.BackKey.For(
            TEASER_MODE,
            (CLOSE_TEASER_MODE, TEASER_MODE),
            (TEASER_INVENTORY_STORE, TEASER_MODE),
            (PAUSE_MENU, TEASER_MODE),
            (FORTUNE_WHEEL, TEASER_MODE),
            (SETTINGS, PAUSE_MENU),
            (NOT_ENOUGH_COINS_STARS, TEASER_INVENTORY_STORE),
            (IAP_STORE, TEASER_MODE)
        );
        var lesson = TeaserLesson.Build(teaser);
        var screen = TeaserScreens.Build(teaser);
        return
        [
            .. Lasting.Things(),
            LevelSounds.Effects(),
            back,
            wheel.Object,
            Parlour(),
            tripod,
            teaser.Neighbour,
            manager,
            wheel.giftBoxInTeaserMode,
            screen,
            lesson,
            StoreScreen.Build(),
        ];
    }

    static SceneObject GiftBox(TeaserModeUIController teaser)
    {
        // The spot on the floor serves both as the box's place and as the end of its fall, which
        // starts 2.6 above it, below the ceiling at 3.4.
        var lands = new Vector3(-1.08f, 0, 0.05f);
        var box = Prop(ItemName.GIFTBOX, new Spot(lands, 200), 0.95).Named("Gift box").Hidden();
        box.With(GagWords.Effect(Trace.Glints, (0, 0.4, 0), 1.3).Shown());
        // Half of 0.42 is 0.21, so around a centre of 0.2 the collider reaches from just under the
        // floor to 0.41, before the box's scale.
        box.Add(new BoxCollider { Center = new(0, 0.2f, 0), Size = new(0.42f) });
        box.Add(new FortuneWheelAsGift { teaserModeUIController = teaser, fortuneWheel = teaser.fortuneWheel });
        box.Add(
            new MoveTween
            {
                shouldResetStartPos = true,
                ignoreTimeScale = false,
                time = 1,
                StartPos = lands with { Y = 2.6f },
                EndPos = lands,
            }
        );
        return box;
    }

    /// <summary>The windows are behind the player, so that daylight falls on her face.</summary>
    static SceneObject Parlour()
    {
        // These positions must match the walls of the plan below: -4 is its south side and -3.1
        // its west side. The same array later places the frames.
        WindowPlan[] windows =
        [
            new(null, Storey.Ground, -1.2, -4, South, Width: 1.7, Head: 2.7),
            new(null, Storey.Ground, 1.2, -4, South, Width: 1.7, Head: 2.7),
            new(null, Storey.Ground, -3.1, -1.7, West, Width: 1.9, Head: 2.7),
        ];
        var plan = new RoomPlan("Parlour", Storey.Ground, -3.1, -4, 3.1, 1.3, Height: 3.4) { Elsewhere = ([], windows) };
        var decor = new Decor(Surfaces.BlueFlowers, Surfaces.Parquet) { Paint = "A8D4E0" };
        var room = new Site(new(plan.Name), [], plan);
        var space = room.Object.Add(
            new Room
            {
                Space = new(
                    new((float)plan.InnerWest, 0, (float)plan.InnerSouth),
                    new((float)plan.InnerEast, (float)plan.Height, (float)plan.InnerNorth)
                ),
                Sun = new(16, 52),
                Exposure = 2.15f,
            }
        );
        Shell.Build(room, plan, decor);
        Shell.KeepOutTheSun(room, plan, decor);
        foreach (var window in windows)
            WindowFrames.Set(room, window, space);

        room.Put(Rugs.Oval("Parlour rug", 3, 2.2, OldLace, Bottle), 0, -0.2);
        room.Put(Tables.Side, 0.95, 0.1);
        room.Put(Lamps.Standing, 1.5, 0.85);
        room.Put(Plants.Aspidistra, -1.75, 0.8);
        // The north wall is behind her as the camera sees her, so these things form the backdrop.
        room.Against(North, Hangings.Gilded("School", Paintings.School, 0.82, 0.59), -1.2, 1.85);
        room.Against(North, Hangings.InOval("Uncle", Paintings.Uncle, 0.42, 0.52), 1.5, 2.2);
        room.Against(North, Clocks.Tall, 2.3);
        room.Against(North, Hangings.Gilded("Portrait", Paintings.Vorla, 0.78, 0.98), -2.35, 1.7);
        room.Light("Ceiling", 0.5, 2.6, -1.7, "FFE2B8", 2);
        return room.Object;
    }
}
