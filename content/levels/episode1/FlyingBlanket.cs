using Content.Gags;
using Content.Pictures;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>He throws a blanket out of a jammed window onto her, while she does her nails on the lawn.</summary>
static partial class FlyingBlanket
{
    const int CrowbarKey = 3,
        BlanketKey = 4;

    /// <summary>How far away he can take the crowbar. Most tools need him closer, but this one can be seen from afar.</summary>
    const double AsFarAsAnything = 2.9;

    /// <summary>How close he must be to use the window, which is so wide that he sees all of it only from a few steps away.</summary>
    const double AtTheWindow = 2.2;

    /// <summary>The middle of the sill, facing outdoors.</summary>
    static readonly Spot sill = On(4.2, 4.1, 25.3),
        lawn = On(4.3, 0, 28.9),
        shrub = On(1.45, 0, 28.5, 20),
        aloft = On(4.2, 5.2, 26.9);

    [Template("Levels/Ep1Lvl3Blanket")]
    static SceneObject Build()
    {
        var onItsNails = Prop(CROWBAR, On(-5.8, 1.05, 6.16), 1.7).Tipped(90);
        var crowbar = Tool("Take the crowbar", onItsNails, CrowbarKey, inHand: CROWBAR, near: AsFarAsAnything);
        var opened = JammedWindow(crowbar).Then(0.8, SheHearsTheWindow());

        var taken = Tool(
            "Take the blanket",
            Prop(OverTheChair, On(4.5, 3.2, 19, 325).Shifted(0, 0.6, 0.05)),
            BlanketKey,
            inHand: SOFA_COVER
        );
        var blanket = Prop(Spread, sill.Up(0.6)).Hidden();
        blanket.Tag = "ThrownBlanket";
        var thrown = Tap<ChairWithPin>(
            "Let the blanket fly",
            sill.Shifted(0, 0.4, -0.3),
            spot =>
            {
                spot.DependencyObjectId = -1;
                spot.blanketObject = blanket;
            },
            AtTheWindow
        );
        var back = new Deed(sill.Put(new("She is below")));
        thrown.After(AllOf(opened, taken, back)).Hides(taken.InHand!);
        thrown.Calls(Call.To(thrown.It, spot => spot.RotateObject()));

        // Once he has the crowbar, she leaves the lawn and goes to the stove for a moment.
        // So he may see her when he comes in, and later has to wait until she is back below the window.
        crowbar.Then(SheGoesOnTo(Does(Cooking).For(8)));

        var child = TheChild(sill.Shifted(0, -0.55, -0.38));
        var view = FromTheLawn(blanket);
        var bush = Group("Her bush", shrub);
        bush.Add(new Model { Mesh = leaves });
        bush.Add(new BoxCollider { Center = new(0, 0.4f, 0), Size = new(1.1f, 0.8f, 0.7f) });
        var comes = SheComes(lawn, Enemy_States.ShieveringWithBlanket).Blindly().SetsOutAfter(0.9);
        comes.It.shouldDisableHudOnNavStart = true;
        thrown.Then(view, Meanwhile(ItSpreads(blanket, child)), comes.Shows(AGhost(blanket, child, view)));

        return Level(
            "Ep1Lvl3Blanket",
            playerAt: Start.WestGarden,
            // A booster or a chase ends her task, and this level teaches boosters.
            // So the task is repeated, and she comes back to the lawn each time.
            herDay: [Nails(), .. Enumerable.Range(0, 6).Select(_ => Nails().OnArrival(1, back.Done))],
            opening: Film(
                4.6,
                At(0, Medium().From(20)),
                At(1.6, Wide(sill.Up(0.7).Around(0.9)).From(10, above: 0)),
                At(3.2, Insert(sill.Up(0.7).Around(0.9)).From(-10, above: -12))
            ),
            locks: [Locked(Door.Side, doorKeyColor.RED)],
            steps:
            [
                new("Find a crowbar in the garden", "the back garden, on the wall of the shed", crowbar),
                new("Open the jammed bedroom window", "her bedroom, the window beside the bed", opened),
                new("Take the blanket from the chair", "her bedroom, on the armchair", taken) { KnowsPlace = true },
                new("Wait until she is below the window", "her bedroom, at the window", back),
                new("Throw it out of the window", "her bedroom, at the window", thrown),
                Watches("Watch it fly", "the front garden"),
            ],
            parts: [bush, Pictured(sill.Up(0.7), "The jammed window", 1.1f)]
        );
    }

    static Chore Nails() => Does(StandAndCheckHerNails3).For(600);

    /// <summary>This window replaces the house's own. A board is nailed across it.</summary>
    static Deed JammedWindow(Deed crowbar)
    {
        var board = Prop(Board, sill.Shifted(0, 0.62, -0.2).Turned(180)).Tipped(0, 12);
        var prised = Tap<DoorOpenByCrowBar>(
            "Prise off the board",
            sill.Shifted(0, 0.4, -0.3),
            b => b.DependencyObjectId = CrowbarKey,
            AtTheWindow
        );
        // The board hangs at the height of his eyes, so a box below it keeps him from putting his head through it.
        var roomForBoard = new SceneObject("Room for the board") { Layer = Layers.IgnoresRays };
        roomForBoard.Add(new BoxCollider { Center = new(0, -0.3f, -0.3f), Size = new(1.5f, 1.2f, 0.5f) });
        prised.After(crowbar).Hides(prised.Object, crowbar.InHand!, roomForBoard);
        prised.Then(
            Meanwhile(
                Film(
                    1,
                    At(
                        0,
                        Hear("door_creepy"),
                        Wobbles(board, 0.2, 0.3, 9),
                        Burst(Trace.Crumbs, sill.Shifted(0, 0.6, -0.25), 0.5, Palette.Pine)
                    ),
                    At(0.3, Falls(board, sill.Shifted(0, -0.72, -0.3), 0.5), Spins(board, 0, 0, -12)),
                    At(0.5, Hear("drop"))
                )
            )
        );

        SceneObject left = Leaf(-1),
            right = Leaf(1);
        // Keeps him from falling out, whether the window is open or shut.
        var railing = new SceneObject("Railing") { Layer = Layers.Number(Constant.LAYER.RAILING) };
        railing.Add(new BoxCollider { Center = new(0, 0.72f, 0.05f), Size = new(1.5f, 1.45f, 0.05f) });
        var frame = Group("Jammed window", sill, left.Root, right.Root, roomForBoard, railing);
        frame.With(Meanwhile(Film(0.3, At(0.2, Hide("Bedroom/FixedPane/Glass")))).Shown());
        var opened = Tap<JamWindow>(
            "Push the window open",
            sill.Shifted(0, 0.4, -0.3),
            window =>
            {
                window.DependencyObjectId = CrowbarKey;
                window.doorleft = right;
                window.doorRigh = left;
                window.openWindowSound = frame.Add(new AudioSource { Clip = Line("window_open") });
            },
            AtTheWindow
        );
        prised.Then(0.6, opened);
        return opened;

        // `JamWindow` turns the leaves about their z axis, so their hinges are tipped back until that axis is vertical.
        static SceneObject Leaf(int side)
        {
            var leaf = Group("Leaf", default, Prop(Sash, (-side * 0.375, 0, 0)).Tipped(90));
            Group("Hinge", (side * 0.75, 0, 0), leaf).Tipped(-90);
            return leaf;
        }
    }

    /// <summary>
    /// If she is close enough to hear the window, through walls or not, she stops to wonder, and forgets that she was after him.
    /// </summary>
    static SceneObject SheHearsTheWindow()
    {
        SceneObject wonders = SheComes(lawn, Enemy_States.Idle)
            .SetsOutAfter(0)
            .Blindly()
            .Stays(3, Film(3, Plays("blanket_looks_up"), Says("vorla_hm")), looksOut: false);
        var creak = Group("She hears the window", default, wonders);
        creak.Add(
            new CheckDameVorlaInCamera
            {
                rangeOffset = 8,
                layerContainingObjects = Layers.Mask(Constant.LAYER.TEACHER),
                RedirectPointsDetect = wonders,
            }
        );
        return creak;
    }

    // -- the flight

    /// <summary>For a moment he sees himself at the window from outside.</summary>
    static SceneObject FromTheLawn(SceneObject blanket)
    {
        var eye = Group("Eye", (6.6, 4.6, 31.5));
        eye.Add(new CinematicCameraBehaviour { ownConfigurations = eye.Add(new Camera { Order = 5, FieldOfView = 34 }) });
        var arms = Layers.Number(Constant.LAYER.PLAYERVISIBLELAYER);
        var hides = eye.Add<ExcludeLayer>();
        hides.camera = eye.Get<Camera>();
        eye.Add(new EnableDisableInvoke { onEnable = new(Call.To(hides, h => h.UpdateLayers(arms))) });
        var view = Group("From the lawn", default, eye);
        view.Add(new TransitionCamera { transition = 2.8f });
        view.Add(new LookAtTargetUpdated { target = blanket, CinematicCamera = eye });
        view.Add(new SecondaryCameraToggler { enableTeacherCamera = false });
        view.Add(new DisableHUD { EnableHudOnDisableObject = true });
        view.Add<HidePlayer>();
        view.Add(new CameraFade { fadeColor = Color.White, speedScale = 4 });
        return view;
    }

    /// <summary>The blanket rides on the wind until it is above her.</summary>
    static Reel ItSpreads(SceneObject blanket, SceneObject child) =>
        Film(
            3,
            At(0, Show(child), Plays("blanket_flings").By(child), Grows(blanket, 0.25, 0), Hear("whoosh_big")),
            At(0.3, Slides(aloft, 1.1, arc: 0.5).By(blanket).Eased(Ease.OutQuad), Grows(blanket, 1, 0.9), Hear("cloth")),
            At(0.3, Spins(blanket, 34, 0, 8, 0.8), Wobbles(blanket, 0.2, 1.4, 2))
        );

    /// <summary>The blanket settles over her, and she totters over the lawn like a ghost. Then a smaller ghost joins her.</summary>
    static Reel AGhost(SceneObject blanket, SceneObject child, SceneObject view)
    {
        SceneObject ghost = Prop(Ghost).Hidden(),
            haunter = TheChild(default).Shown(),
            sheet = Prop(LittleGhost),
            cloak = Prop(OpenSheet).Hidden(),
            little = Group("Little ghost", lawn.Shifted(-2.2, 0, 0.3).Turned(6), sheet, cloak, haunter).Hidden(),
            quiet = new SceneObject("No buttons").Hidden().With(new DisableHUD());
        // The level is won five seconds after this volume touches her.
        var landed = Volume("Under the blanket", default, new(2)).Hidden();
        landed.Add(new AssignPosition { ObjectToFollow = Constant.TAG.ENEMY });
        landed.Add<BlanketTrigger>();
        var stops = lawn.Shifted(0.35, 0, 0.5);
        return Film(
            7.9,
            At(0, Hide(view), Show(quiet), Plays("nails"), Says("vorla_hum_1"), Hear("wind", 0.7), Plays("child_laugh").By(child)),
            At(
                0,
                Medium(blanket).From(14, above: 10).Room(0.85),
                Moves(blanket, lawn.Shifted(0.7, 3.1, -0.4), 0.6),
                Spins(blanket, -14, 0, -26, 0.7)
            ),
            At(0.7, Moves(blanket, lawn.Shifted(-0.35, 2.8, 0), 0.7), Spins(blanket, -10, 0, 30, 0.7)),
            At(1.1, Hide(child), Medium(blanket).From(-12, above: -6).Room(0.92), Plays("blanket_looks_up"), Says("vorla_hm")),
            At(1.4, Moves(blanket, lawn.Up(2.6), 0.6), Spins(blanket, -10, 0, -12, 0.6), Hear("fall_whistle", 0.6)),
            At(2.1, Moves(blanket, lawn.Up(2.2), 0.15), Grows(blanket, new Vector3(0.5f, 3, 0.5f), 0.15).Eased(Ease.InQuad)),
            At(2.25, Hide(blanket), Plays("blanket_ghost"), Hangs(ghost, Bone.Hips), Wobbles(ghost, 0.14, 0.7), Bang("poof", 2)),
            At(2.25, Wide(ghost).From(8, above: 4), Says("vorla_scream_long")),
            At(
                2.9,
                Show(landed),
                Wide(ghost).From(0, above: 5).Room(1.15),
                Slides(lawn.Shifted(-0.4, 0, 0.7), 0.8),
                Spins(Actor, 0, -25, 10, 0.4)
            ),
            At(3.3, Spins(Actor, 0, 0, -20, 0.4)),
            At(3.7, Slides(stops, 0.8), Spins(Actor, 0, 25, 20, 0.4), Says("vorla_fear_1")),
            At(4.1, Spins(Actor, 0, 0, -10, 0.4)),
            // A second, smaller ghost turns up beside her.
            At(4.7, Show(little), Plays("blanket_ghost").By(haunter), Slides(lawn.Shifted(-0.75, 0, 0.6), 0.5, arc: 0.3).By(little)),
            At(4.7, Wide(ghost, lawn.Shifted(-0.75, 0.7, 0.6).Around(0.6)).From(-12, above: 3).Room(0.95), Hear("boing_small")),
            At(5.3, Spins(Actor, 0, -50, 0, 0.25), Says("vorla_hm")),
            At(5.3, Spins(little, 0, 40, 0, 0.25), HearChild("giggle")),
            // She jumps out of her blanket, and lands on it.
            At(5.95, Bang("spring", 4), Says("vorla_scream_long"), Hide(ghost), Plays("blanket_scared_out")),
            At(5.95, Grows(blanket, new Vector3(0.6f, 0.6f, 0.6f), 0), Stands(stops.Up(0.5)).By(blanket), Show(blanket)),
            At(5.95, Slides(stops.Up(0.1), 0.4).By(blanket), Grows(blanket, new Vector3(0.75f, 0.25f, 0.75f), 0.4)),
            At(5.95, Stands(stops.Up(0.5)), Turns(lawn.Yaw - 20, 0), Slides(stops.Up(0.85), 0.25).Eased(Ease.OutQuad)),
            At(6.3, Slides(stops.Up(0.1), 0.25).Eased(Ease.InQuad)),
            At(6.55, Hear("thud_body"), Shake(2), Burst(Trace.Dust, stops.Up(0.1), 0.6), Wobbles(blanket, 0.2, 0.4)),
            // The little ghost throws off its sheet, and it's the child.
            At(7, Hide(sheet), Show(cloak), Plays("blanket_unveiled").By(haunter), Hear("cloth")),
            At(
                6.5,
                Spins(little, 0, -34, 0, 0),
                Turns(lawn.Yaw, 0),
                CloseUp(BoneOf(haunter, Bone.Hair), BoneOf(haunter, Bone.Chest)).From(-4, above: 3)
            ),
            At(7.1, HearChild("giggle"), Wobbles(little, 0.05, 0.8, 4))
        );
    }

    // -- props

    static readonly Mesh leaves = HouseParts.Greenery.Bush("Her bush", 1.15).Mesh;

    static readonly Picture stripes = new(
        "Blanket",
        512,
        512,
        canvas =>
        {
            canvas.Scale(4);
            canvas.Clear(Color.White.ToSkia());
            var check = Palette.SkyBlue.WithAlpha(0.42f);
            new Sketch(canvas)
                .Line(string.Concat(Enumerable.Range(0, 16).Select(i => $"M{4 + i * 8} 0V128")), check, 3)
                .Line(string.Concat(Enumerable.Range(0, 8).Select(i => $"M0 {6 + i * 13}H128")), check, 5)
                .Line("M0 116H128", "2F7FD8", 18)
                .Line("M0 116H128", Palette.Pink, 6);
        }
    );

    static readonly Material wool = new("Blanket")
    {
        Picture = stripes,
        Roughness = 0.9f,
        TwoSided = true,
        Glow = 0.3f,
    };
}
