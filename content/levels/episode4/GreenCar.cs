using Content.Gags;
using Content.Pictures;
using Gloomhall_5;
using SkiaSharp;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>He polishes her car with green wax. She loves her car so much that she hugs it.</summary>
static partial class GreenCar
{
    static readonly Spot car = On(20, 0, 18),
        bumper = On(20, 0, 20.3, 180),
        bonnet = On("drive/car").Shifted(0.35, -0.06, 0.25).Facing(90);

    static readonly Color green = "6FD82A";

    const string notGreen = "It suits the mascot. Her car wants green";

    static readonly Material wet = new("Wet wax")
    {
        Roughness = 0.03f,
        Shine = 0.385f,
        Glow = 0.16f,
        TwoSided = true,
    };

    /// <summary>The paint doesn't shine where the wax has come off again.</summary>
    static readonly Material wiped = new("Wiped paint")
    {
        Roughness = 0.9f,
        Glow = 0.12f,
        TwoSided = true,
        Kind = SurfaceKind.CutOut,
        Picture = new("Her print", 1200, 1000, DrawHerPrint),
    };

    [Template("Levels/Ep4Lvl8Wax")]
    static SceneObject Build()
    {
        var wax = Tin(GREEN_PAINTBUCKET, "Green wax", On("cellar/shelf").Before(0.6));
        var target = Target("Her car", bonnet, size: (4.3, 0.9, 1.9));
        // If he uses a tin of the wrong colour, it appears where the target is, so the target is on the bonnet.
        // Its collider covers the whole car, so that he can polish the car anywhere.
        ((BoxCollider)target.It.objectCollider!).Center = new(1.55f, 0.05f, -0.35f);
        var findsOut = On(21.25, 0, 19.55, 270);
        target
            .SpoiltBy(RED_PAINT_BUCKET, findsOut, notGreen, TakesHimForADrive(RedTin, Palette.Tomato))
            .SpoiltBy(YELLOW_PAINT_BUCKET, findsOut, notGreen, TakesHimForADrive(YellowTin, Palette.Sun));

        var coat = Prop(Coat, car).With(Effect(Trace.Glints, (0.5, 1.35, -0.2), 2).Shown());
        var hugs = SheComes(bumper.Ahead(-1.4), Enemy_States.Yelling).Wins(TheHug());
        var polished = target.Wants(GREEN_PAINTBUCKET, hugs).Then(coat, Effect(Trace.Splash, bonnet, 1, green)).Sounds("splat");

        return Level(
            "Ep4Lvl8Wax",
            playerAt: Start.Drive,
            herDay:
            [
                Does(SitDrinkTeaAndPlaceCup1).For(50),
                Does(HappyToWatchTv).For(60),
                TooLate(StandAndCheckHerNails2, HairWax(), unless: hugs, "Wax her car while she has tea, or you get her hairdo"),
            ],
            opening: Film(4.4, At(0, Wide().From(30, above: 14)), At(2.2, Insert(car.Up(0.7).Around(1.2)).From(40, above: 14))),
            comesLookingAfter: 600,
            steps:
            [
                new("Find the green wax", "the cellar, in front of the shelf", wax),
                new("Polish her car", "the carport", polished),
                TakesCover,
            ],
            parts:
            [
                Tin(RED_PAINT_BUCKET, "Red wax", On(22.7, 0, 16.6)),
                Tin(YELLOW_PAINT_BUCKET, "Yellow wax", On(-6.4, 0, 5.3)),
                Pictured(car.Up(0.7), "Her car", 1.6f),
            ]
        );
    }

    static SceneObject Tin(ItemName item, string says, Spot at)
    {
        var tin = Item(item, at);
        tin.LocalScale *= 1.4f;
        tin.Get<ItemCollection>()!.toolTipTex = says;
        return tin;
    }

    /// <summary>
    /// With her eyes shut for joy, she lies down on the bonnet. The wax is slow to let her go, and keeps a print of her.
    /// </summary>
    static Reel TheHug()
    {
        var print = Prop(HerPrint, car).Hidden();
        var strings = Prop(Strings, bumper.Shifted(0, 0.8, 0.4)).Hidden();
        var hearts = Prop(Hearts).Hidden();
        var aside = On(21.3, 0, 19.9, 10);
        var picture = car.Shifted(0, 0.85, 1.35).Around(0.65);
        return Film(
            8.4,
            At(0, Wide(picture).From(-65, above: 10), Walks(bumper, 0.9, "wax_comes"), Says("vorla_hum_2")),
            At(0, Hangs(hearts, Actor, (0, 1.75, 0.55))),
            At(2.8, Hide(hearts)),
            At(0.9, Plays("wax_hug", 0.9)),
            At(
                1.4,
                Bang("splat", 2),
                Burst(Trace.Splash, On(20.75, 0.95, 19.3), 0.5, green),
                CloseUp(Bone.RightHand).From(-30, above: 0).Room(1.05)
            ),
            At(1.4, Moves(hearts, car.Shifted(-0.62, 1.1, 1.45), 0), Moves(hearts, car.Shifted(-0.62, 1.35, 1.45), 1.4)),
            At(2.1, Says("vorla_yum")),
            At(2.8, Hear("squeak_shoe"), Says("vorla_hm")),
            At(
                3.5,
                Wide(picture).From(-80, above: 8),
                Splashed(green, 0.4, Stained.Clothes),
                Show(print),
                Hear("glue"),
                Says("vorla_pain")
            ),
            At(3.5, Grows(strings, new Vector3(1, 0.1f, 1), 0), Grows(strings, Vector3.One, 0.5), Wobbles(strings, 0.1, 1.4, 5)),
            At(
                5,
                Hide(strings),
                Bang("spring"),
                Burst(Trace.Splash, bumper.Up(1.3), 1, green),
                Slides(aside, 0.5, arc: 0.2),
                Turns(10, 0.5)
            ),
            At(5, Hangs(Prop(Glob).Hidden(), Bone.RightHand), Hangs(Prop(Glob).Hidden(), Bone.LeftHand)),
            // Her whole print in the wax can only be seen from above, and the carport's roof would be in the way.
            At(5.5, Hide("Drive/Carport"), Show(Effect(Trace.Puddle, aside, 1, green)), Wide(picture).From(-12, above: 36)),
            // In a rage she thumps the car. That was a mistake, too.
            At(6.6, Medium(picture).From(-10, above: 40).Room(0.85), Wears(Trace.EarSteam), Says("vorla_anger")),
            At(7.1, Reaches(Bone.LeftHand, On(20.72, 0.92, 19.72), 0.14)),
            At(7.25, Hear("splat"), Shake(2), Burst(Trace.Splash, On(20.72, 0.95, 19.72), 0.5, green)),
            At(7.5, Plays("wax_again"), LooksAtCamera(), Hear("glue"), Says("vorla_hm"))
        );
    }

    /// <summary>She makes him the mascot on her bonnet, with the paint tin as his helmet. At full speed he flutters like a flag.</summary>
    static Reel TakesHimForADrive(Action<MeshBuilder> helmet, Color color)
    {
        const double Crowned = 0.75,
            Gets = 1.85,
            Drives = 2.9,
            BlownAway = 4.4;
        // The ride begins outside the carport, in the sun, where the hedge can rush past.
        var starts = On(20, 0, 21);
        // He stands behind the golden lady on the bonnet, because he will need to hold on to her.
        Spot stands = (0, 0.88, 1.5),
            // The ground is out of shot, so she can stand higher, near enough for her hand to reach him.
            beside = starts.Shifted(0.62, 0.27, 1.34).Turned(-20);
        SceneObject child = TheChild(stands),
            seat = Group("Her seat", (0, -0.14, 0.12)),
            grip = Group("Grip", (0, HouseParts.HerCar.Top(0, 1.8) + 0.1, 1.8)),
            drives = Group("Her car", starts, Prop(HouseParts.HerCar.Whole.Mesh), child, seat, grip).Hidden(),
            wind = Prop(Wind).Hidden(),
            scarf = Prop(Scarf).Hidden(),
            tin = Prop(helmet).Hidden();
        Role head = BoneOf(child, Bone.Head),
            hair = BoneOf(child, Bone.Hair);
        return Film(
            6.2,
            At(0, Hide("Drive/Car", "Neighbor/Lifted"), Show(drives, child), LooksAway(), Stain(Color.White, Stained.Face)),
            // She can't turn at second 0, because she is still turning towards the camera after the previous film.
            At(0.05, Turns(beside.Yaw, 0)),
            At(0, Stands(beside), Plays("wax_crowns"), Plays("wax_candidate").By(child), Hangs(tin, head, (0, 0.5, -0.03))),
            At(0, LetsGo(Bone.RightHand, 0), Reaches(Bone.LeftHand, tin, 0, (0.2, 0.1, 0.11)), Says("vorla_hm")),
            At(0, CloseUp(hair, Bone.Head, Bone.Hair, tin).From(-8, above: 2).Room(1.08).By(child)),
            At(Crowned - 0.12, Acts(tin, "0 . at 0 .5 -.03 | .12 . at 0 .23 -.03 in")),
            At(Crowned, Bang("bonk", 5), Wobbles(child, 0.2, 0.6, 5), Splashed(color, 0.3, Stained.Clothes).By(child), HearChild("ouch")),
            At(Crowned + 0.1, LetsGo(Bone.LeftHand)),
            At(Crowned, Plays("wax_crowned").By(child), Burst(Trace.Pow, starts.Shifted(0, 2.3, 1.5), 0.6)),
            At(
                Gets,
                Hangs(tin, head, (0, 0.23, -0.03), pitch: -14),
                Hangs(Actor, seat),
                Grows(Actor, 1.35, 0),
                Hangs(scarf, Bone.Chest),
                Plays("wax_drives"),
                Plays("wax_mascot").By(child),
                Hear("car_start"),
                Wobbles(drives, 0.012, 4, 9)
            ),
            At(Gets, CloseUp(hair, tin, Bone.Head, Bone.Hair, grip).From(-28, above: 4).Room(0.88).By(child).Travels()),
            At(Drives, Slides(starts.Ahead(11), 3.1).By(drives), Hear("car_horn"), Says("vorla_laugh"), HearChild("scream")),
            At(Drives, Hangs(wind, drives), Acts(wind, "loop | 0 . at 0 0 .6 | .3 . at 0 0 -.6"), Plays("wax_speeds").By(child)),
            // The wind lifts him off his feet, and he flutters like a flag.
            At(
                BlownAway,
                Plays("wax_flies").By(child),
                Acts(child, "0 . at 0 0.88 1.5 | .2 . at 0 0.86 1.26 out"),
                Reaches(Bone.LeftHand, grip, 0.1, (-0.05, 0.02, 0)).By(child),
                Reaches(Bone.RightHand, grip, 0.1, (0.05, 0.02, 0)).By(child),
                HearChild("ouch"),
                CloseUp(hair, tin, Bone.Head, Bone.Hair, grip).From(-26, above: 2).Room(0.88).By(child).Travels()
            ),
            At(BlownAway + 0.7, Plays("wax_fills").By(child), LooksAtCamera().By(child), Hear("slide_whistle"))
        );
    }

    /// <summary>She catches him with the wax, and uses it to give him a hairdo like hers.</summary>
    static Reel HairWax()
    {
        Spot chair = On(19.78, 0, 20.85, 8),
            stylist = On(20.3, 0, 20.75, -25);
        SceneObject child = TheChild(On(21.2, 0, 20.6, 20)),
            tin = Prop(GREEN_PAINTBUCKET, size: 1.9).Hidden(),
            shine = Effect(Trace.Glints, bonnet.Up(0.1), 2),
            tip = Prop(WaxedUp).Hidden(),
            hairdo = Prop(HerHairdo).Hidden(),
            glasses = Prop(StockProps.HerGlasses, size: 1.2).Hidden();
        Role head = BoneOf(child, Bone.Head);
        return Film(
            6,
            At(0, Stands(On(21.9, 0, 19.9, 20)), Plays("smug"), Show(child), Plays("wax_brings").By(child), Says("vorla_hm")),
            At(0, Hangs(tin, BoneOf(child, Bone.RightHand), (0, -0.28, 0)), Show(shine)),
            At(0, CloseUp(head, BoneOf(child, Bone.Hair), tin, bonnet.Around(0.3)).From(0, above: 4)),
            At(1, LooksAt(head), Plays("wax_sees"), Plays("wax_caught").By(child), Hear("boing_small")),
            // She works on his hair like a hairdresser.
            At(1.9, Hide(tin, shine), Stands(stylist), Plays("wax_kneads"), Stands(chair).By(child), Plays("wax_lathered").By(child)),
            At(1.9, Hangs(tip, head, (0, 0.16, 0)), Wobbles(tip, 0.14, 1.7, 3), Hear("splash"), Says("vorla_hum_2")),
            At(1.9, Reaches(Bone.RightHand, tip, 0, (-0.07, 0.32, 0.03)), Reaches(Bone.LeftHand, tip, 0, (0.07, 0.32, 0.03))),
            At(1.9, CloseUp(head, tip).From(12, above: 14).Room(0.78)),
            At(
                3.5,
                Hide(tip),
                Hangs(hairdo, head, (0, 0.16, 0)),
                Pops(hairdo),
                Hear("star"),
                LetsGo(Bone.RightHand),
                LetsGo(Bone.LeftHand)
            ),
            At(3.5, Burst(Trace.Sparks, chair.Up(1.3), 0.8, green), Plays("wax_presents"), LooksAway(), Plays("wax_styled").By(child)),
            At(3.5, CloseUp(head, hairdo).From(12, above: 14).Room(0.78)),
            // The finishing touch: glasses like hers.
            At(4.3, Hangs(glasses, head, (0.24, 0.2, 0.2)), Reaches(Bone.RightHand, glasses, 0.15, (0.1, 0.05, 0.05))),
            At(4.5, Acts(glasses, "0 . at .24 .2 .2 | .25 . at 0 .11 .066 out"), Hear("boing_small")),
            At(4.85, LetsGo(Bone.RightHand, 0.3), LooksAtCamera().By(child), Says("vorla_laugh"))
        );
    }

    /// <summary>
    /// Her print in the wax, cheek down and arms spread wide. Thin lines of wax are left along her glasses, seams and ribbons.
    /// </summary>
    static void DrawHerPrint(SKCanvas canvas)
    {
        const string Head =
            "M488 330C500 236 690 236 694 350C706 378 760 392 806 424C832 444 820 470 790 464C750 456 716 452 702 456C716 468 714 482 700 488"
            + "C714 496 708 512 694 516C694 544 670 562 636 562C580 562 470 540 474 400Z";
        const string Body = "M424 668Q590 606 760 668L716 800Q690 870 744 930L764 1000H424L446 930Q496 870 468 800Z";
        const string Arms = "M462 700C370 726 290 650 244 520M724 700C818 726 898 650 944 520";
        const string Fingers =
            "M232 470L150 440M232 470L180 388M232 470L238 374M232 470L296 394M232 470L312 462"
            + "M956 470L1038 440M956 470L1008 388M956 470L950 374M956 470L892 394M956 470L876 462";
        var print = new Sketch(canvas, outline: 0);
        using (var body = SKPath.ParseSvgPathData(Head + Body + "M448 170a112 104 0 1 0 224 0a112 104 0 1 0 -224 0Z"))
        using (var plum = Brush.Fill(Color.White))
            canvas.DrawPath(body, plum);
        print.Line("M592 520V660", Color.White, 66).Line(Arms, Color.White, 84).Line(Fingers, Color.White, 30);
        print.Line("M232 470h1M956 470h1", Color.White, 92).Line("M392 82L730 262M728 74L394 250", Color.White, 20);
        // Thin lines of wax remain where her body has been: hairline, ribbons, glasses, a closed eye, a smile, cuffs, and her cardigan.
        Wipe(
            "M694 338C640 318 590 350 580 420C574 470 550 500 510 512M488 268Q570 300 652 258M456 150Q560 206 664 126M466 212Q570 262 668 184",
            11
        );
        Wipe("M606 396a42 42 0 1 0 84 0a42 42 0 1 0 -84 0M606 388L560 380M628 400Q648 420 670 400M640 506Q672 520 698 500", 9);
        Wipe("M206 548L288 514M900 514L982 548M536 648L594 772L652 648M594 772V1000M622 820h1M622 880h1M622 940h1", 11);

        void Wipe(string lines, float width)
        {
            using var path = SKPath.ParseSvgPathData(lines);
            using var wax = Brush.Line(Color.White, width);
            wax.BlendMode = SKBlendMode.Clear;
            canvas.DrawPath(path, wax);
        }
    }
}
