using Content.Gags;
using Content.HouseParts;
using Content.Pictures;
using Content.Puzzles;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>Every door is bolted, but the kitchen window isn't, and her towel hangs ready.</summary>
static class ItchingPowder
{
    /// <summary>The towel hangs on the west side of a brass post; she stands beside it.</summary>
    static readonly Spot post = On(4.4, 3.2, 15.95, 200),
        dries = post.Ahead(0.62),
        tub = On("bathroom/bathtub").Floor.Facing(270),
        mat = On(2, 3.2, 16.1, 330),
        rug = On(3.4, 3.2, 15.6, 180),
        crock = On("cellar/workbench").Floor.Shifted(0.45, 0.82, -0.1);

    static readonly Color powder = "FF9A3C",
        talc = "D6E3FF";

    /// <summary>White hair; glasses, pencils and hoops still have their colours.</summary>
    static readonly Material powdered = People
        .Vorla.BathingDress.With(
            "Vorla's bathing dress, powdered",
            "hair: D9E4FF 22, B4C0E2 2, E2EBFF 16, B4C0E2 2, D9E4FF 16, B4C0E2 2, E2EBFF 24, B4C0E2 2, D9E4FF 12, B4C0E2 2, E2EBFF 16, B4C0E2 2, D9E4FF 20",
            "bun: D9E4FF 7, E2EBFF 6, B4C0E2 1, F4F8FF 3, B4C0E2 1, D9E4FF 3"
        )
        .Cloth;

    [Template("Levels/ItchingPowderLevel")]
    static SceneObject Build()
    {
        var lid = Item(BLENDER_LID, crock.Up(0.1));
        lid.LocalScale = new(2.2f);
        var tin = Item(ITCHPOWDER, crock.Up(0.02));
        var opened = Taken(lid).Then(tin);

        SceneObject dust = Prop(Dust).Hidden(),
            towel = Prop(Towel, post.Shifted(0.36, 1.32, 0.05)).With(dust),
            stand = Prop(Post, post);
        stand.Add(new BoxCollider { Center = new(0, 0.4f, 0), Size = new(0.12f, 0.8f, 0.12f) });
        var target = Target("Her towel", post.Shifted(0.36, 1, 0.05), size: (0.6, 0.8, 0.3));
        var spent = new SceneObject("Nothing more").With(new DisableItemPlacerComponent { ItemPlacerToDisable = target.It });
        target.SpoiltBy(TALCPOWDER, OnlyTalc(towel, stand), Pours(TALCPOWDER, Color.White), spent);
        var dusted = target.Wants(ITCHPOWDER).Then(dust, spent, Pours(ITCHPOWDER, powder)).Then(2.5, EndFilm(towel, stand));

        return Level(
            "ItchingPowderLevel",
            playerAt: Start.Drive,
            herDay: [Does(DoExercise1).For(50), CallingOnCellPhone, Does(Cooking).For(25), HappyToWatchTv],
            opening: Film(
                5.4,
                At(0, Wide().From(30)),
                At(1.5, Medium().From(15)),
                At(3, Insert(towel).From(20, above: 14).Room(1.5)),
                At(4.2, Show(MeanwhileOutside()))
            ),
            comesLookingAfter: 150,
            steps:
            [
                new(
                    "Climb in by the kitchen window",
                    "the drive; a step stands below the window",
                    Reach("The kitchen window", (15, 0, 23.5), 1.2, 1.4)
                )
                {
                    IsOnTheWay = true,
                },
                new("Lift the lid in the cellar", "the cellar, on the workbench", opened) { IsOnTheWay = true },
                new("Take the itching powder", "the cellar, on the workbench", tin),
                new("Dust her towel", "the bathroom", dusted) { Hint = "Talcum powder would only please her" },
                Watches("Watch her take a bath"),
            ],
            parts: [BoltedDoors(), Prop(Crock, crock), stand, towel, Item(TALCPOWDER, On("bathroom/linen").Aside(0.2))]
        );
    }

    /// <summary>Her bathroom fades away, and the picture comes back on the drive, where he is locked out.</summary>
    static SceneObject MeanwhileOutside()
    {
        var sheet = Sheets.Sheet("Meanwhile, outside", SheetLayer.Effects).Hidden();
        var dark = sheet.Cover("Dark", Tone.Night.WithAlpha(0)).Get<Image>()!;
        dark.TakesPointer = false;
        return sheet.With(new FadeInOutScreen { fadingImage = dark });
    }

    static SceneObject BoltedDoors()
    {
        var bolts = new SceneObject("Bolted doors").Add<DoorsManipulator>();
        Door[] entrances = [Door.Back, Door.Front, Door.Side, Door.Terrace, Door.Sliding];
        bolts.Object.Add(
            new EnableDisableInvoke { onEnable = new([.. entrances.Select(door => Call.To(bolts, it => it.LockDoorForPlayer((int)door)))]) }
        );
        return bolts.Object;
    }

    static SceneObject Pours(ItemName what, Color color)
    {
        var look = Prop(what, size: 1.5).Moving("0 . turn 0 0 100 | .25 . turn 0 0 160 back | 1.3 . turn 0 0 160 | 1.25 @ToggleObject");
        look.Add<ItemAnimatorHelper>();
        var tin = Group("Tin", post.Shifted(0.36, 1.62, 0.12), look).Hidden();
        return Meanwhile(
            Film(
                1.4,
                At(0, Show(tin), Wobbles(tin, 0.3, 1.2, 5), Hear("spray_puff")),
                At(0.3, Burst(Trace.Dust, post.Shifted(0.36, 1.3, 0.1), 0.5, color))
            )
        );
    }

    /// <summary>The picture goes dark, and he is out of the way when she comes to dry herself.</summary>
    static SceneObject EndFilm(SceneObject towel, SceneObject stand)
    {
        var rash = Prop(Rash).Hidden();
        SceneObject[] marks = [ZigZags(), ZigZags()];
        var itches = AllOfHerItches(towel, stand, rash, marks).On(new Punchline { takesScreen = true }, "She itches");
        var dives = IntoTheTub(itches.Object, marks).On(new Punchline { takesScreen = true }, "She dives");
        var film = StandIn.Bathes(
            new(5.4f, 3.2f, 15.3f),
            new(dries.At, dries.Yaw, Enemy_States.IchingVeryBadly, itches.seconds, SeenFrom: new(2.4f, 4.6f, 14.5f))
            {
                Shows = [itches.Object],
                Pace = 0.9f,
            },
            new(mat.At, mat.Yaw, Enemy_States.TakeBath, dives.seconds, SeenFrom: new(1, 4.8f, 14.4f))
            {
                Walks = Enemy_States.ItchingWalk,
                Pace = 3.4f,
                Shows = [dives.Object],
            },
            tub.At
        );
        itches.actor = dives.actor = film.Body.Parent;
        film.Body.Add(new CinematicSounds { workingAudio = film.Body.Part("Scratching").Add(new AudioSource { Clip = Line("scratch") }) });
        var away = OutOfTheWay();
        SceneObject whole = film;
        var changes = Film(0, Dress(People.Vorla.Bathing)).On(new Punchline { actor = itches.actor }, "She changes").Object;
        whole.With(away, changes).Get<FadedEndCinematic>()!.enableObjectsDuringFading.AddRange([away, changes]);
        return whole;
    }

    static SceneObject OutOfTheWay()
    {
        var away = Group("Out of the way", default, Group("His mark", (3, 3.25, 11)).Hidden()).Hidden();
        return away.With(new SetPlayerPosition { Point = away.Child(0) });
    }

    /// <summary>She dries her neck; a twitch, another; then she scrubs along the post like a bear.</summary>
    static Reel AllOfHerItches(SceneObject towel, SceneObject stand, SceneObject rash, SceneObject[] marks)
    {
        return Film(
            5.6,
            At(0, Stands(dries), Medium(towel).From(15), Plays("itch_begins"), Reaches(Bone.RightHand, towel, 0.3, (0, -0.1, 0.05))),
            At(0.45, LetsGo(Bone.RightHand), Dries(towel), Hear("cloth"), Says("vorla_hum_2")),
            At(0.8, Burst(Trace.Dust, dries.Up(1.45), 0.55, powder), Wobbles(towel, 0.15, 1)),
            At(1.3, Burst(Trace.Dust, dries.Up(1.45), 0.55, powder)),
            At(1.8, CloseUp().From(10).Room(1.2), Hear("boing_small"), Says("vorla_hm")),
            At(
                2.1,
                Hangs(rash, Bone.Head),
                Bumps(Bone.LeftArm, -1),
                Bumps(Bone.LeftForearm, -1),
                Bumps(Bone.RightArm, 1),
                Bumps(Bone.RightForearm, 1),
                Hear("ui_pop"),
                Stain("FFC8B4", Stained.Face, 0.3)
            ),
            At(
                2.9,
                Medium(Bone.Hips).From(10, above: 2).Room(1.15),
                Bang("spring"),
                Says("vorla_scream"),
                Event(nameof(CinematicSounds.WorkingSound))
            ),
            At(2.9, LetsGo(Bone.LeftHand), LetsGo(Bone.RightHand), Flies(towel, dries.Shifted(-1, 0.06, -0.1), 0.35, 0.4, spin: 270)),
            At(2.95, TurnsToCamera(0.15)),
            At(3.9, Turns(dries.Yaw, 0.1)),
            At(2.9, Hangs(marks[0], Bone.LeftHand), Hangs(marks[1], Bone.RightHand), Wears(Trace.Sweat)),
            At(
                4,
                Slides(post.Ahead(0.2), 0.2),
                Wide(stand).From(50, above: 2).Room(0.95),
                Event(nameof(CinematicSounds.WorkingSound)),
                Says("vorla_pain")
            ),
            At(
                4.2,
                Acts(
                    stand,
                    "0 . turn 0 200 0 | .2 . turn -9 200 0 | .4 . turn 0 200 0 | .6 . turn -9 200 0 | .8 . turn 0 200 0 | 1 . turn -9 200 0 | 1.3 . turn 0 200 0"
                )
            ),
            At(4.6, Burst(Trace.Dust, post.Up(1.2), 0.6, powder), Hear("squeak_shoe")),
            At(5.5, Plays("itch_walk", 2))
        );
    }

    /// <summary>With both hands, up to her chin.</summary>
    static Cue Dries(SceneObject towel) =>
        At(
            0,
            Hangs(towel, Bone.Chest, (0, 0.3, 0.17)),
            Reaches(Bone.LeftHand, towel, 0.2, (-0.2, -0.05, 0.06)),
            Reaches(Bone.RightHand, towel, 0.2, (0.2, -0.05, 0.06))
        );

    static Cue Bumps(Bone arm, int side) => Hangs(Prop(ArmRash).Hidden(), arm, On(0, 0, 0, side < 0 ? 180 : 0));

    static SceneObject ZigZags()
    {
        var marks = Prop(ScratchMarks).Hidden();
        marks.Add(new Rotate { rotateAngle = Vector3.One, speed = 500 });
        return marks;
    }

    /// <summary>Head first. When she comes up, the ducks come down; and it is catching.</summary>
    static Reel IntoTheTub(SceneObject before, SceneObject[] marks)
    {
        var ducks = Enumerable
            .Range(0, 5)
            .Select(i => Prop(Sanitary.Duck.Mesh, tub.Shifted(0.5, 1.5, 0.5 - i * 0.2).Facing(180 + i * 25), 1.7).Hidden())
            .ToArray();
        return Film(
            3.8,
            At(
                0,
                Hide([before, .. marks]),
                Stands(mat),
                Wide(tub.Up(0.5).Around(0.7)).From(-150, above: 10),
                Plays("itch_dives"),
                Slides(tub, 0.5, arc: 0.5),
                Turns(270, 0.5)
            ),
            At(0.45, Bang("splash_big", 6), Burst(Trace.Splash, tub.Up(0.6), 1), Insert(tub.Up(0.95).Around(0.8)).From(-80, above: 10)),
            At(1.5, Show([.. new[] { 0.42, 0.2, -0.02 }.Select(ahead => (Role)Effect(Trace.Foam, tub.Shifted(0, 0.68, ahead), 1))])),
            At(1.7, Hear("splash"), Burst(Trace.Splash, tub.Up(0.6), 0.7), Says("vorla_yum"), Medium().From(-45, above: 14).Room(1.2)),
            At(
                2.2,
                [
                    .. ducks.Select(
                        (duck, i) =>
                            At(i * 0.12, Falls(duck, tub.Shifted(i % 2 * 0.24 - 0.12, 0.8, 0.55 - i * 0.14), 0.5), Hear("squeak_toy", 0.5))
                    ),
                ]
            ),
            At(2.8, Medium(ducks[2]).From(-22, above: 12)),
            At(
                2.95,
                [
                    .. ducks.Select(
                        (duck, i) =>
                            At(i * 0.08, Hangs(Prop(DuckRash, size: 1.7).Hidden(), duck), Wobbles(duck, 0.2, 0.6, 7), Hear("ui_pop", 0.6))
                    ),
                ]
            ),
            At(2.9, LooksAtCamera(), Hear("scratch"), Says("vorla_sob"))
        );
    }

    /// <summary>The spoilt prank: soft as a cloud, and she knows whom to thank.</summary>
    static Answer OnlyTalc(SceneObject towel, SceneObject stand)
    {
        var sheet = Sheets.Sheet("Fade", SheetLayer.Effects);

        return SheComes<RedirectEnemyToMeUpdated>(
                dries,
                Enemy_States.DetectPrankStanding,
                point =>
                {
                    sheet.SetParent(point.Object);
                    point.fadingImage = sheet.Cover("Dark", Tone.Night.WithAlpha(0)).Get<Image>()!;
                    point.enableObjectsDuringFading = [OutOfTheWay()];
                    point.positionOnRedirectStart = Group("On the landing", On(7.4, 3.2, 17.5, 200));
                }
            )
            .Blindly()
            .Loses(
                SoftAsABaby(towel, stand).Then(SheHasABaby()),
                "Only talcum!",
                "Soft as a baby, both of you. What itches is in the cellar"
            );
    }

    /// <summary>Nothing itches: she purrs in a white cloud, and sees whom the powder is for.</summary>
    static Reel SoftAsABaby(SceneObject towel, SceneObject stand)
    {
        SceneObject child = TheChild(rug.Shifted(-0.62, 0.55, 0.1).Turned(14)),
            tin = Prop(TALCPOWDER, size: 2.2).Hidden(),
            tiles = Prop(Tiles, rug.Ahead(-2.1)).Hidden();
        return Film(
            2.2,
            At(
                0,
                Hide(stand, "Bathroom/Bloomers", "Bathroom/Bathrobe", "Bathroom/TowelStand"),
                Show(tiles),
                Dress(People.Vorla.Bathing),
                Stands(rug)
            ),
            At(
                0,
                Plays("itch_cuddles"),
                Says("vorla_hum_2"),
                Hear("cloth"),
                Hangs(towel, Actor, On(0.3, 1.72, 0.08), roll: -6),
                Grows(towel, new Vector3(0.6f, 0.8f, 1.6f), 0),
                Reaches(Bone.LeftHand, rug.Shifted(0.22, 1.36, 0.2).Turned(70).Put(new("Left")), 0, turns: true),
                Reaches(Bone.RightHand, rug.Shifted(0.45, 1.54, 0.13).Turned(-45).Put(new("Right")), 0, turns: true)
            ),
            At(
                0,
                Show(child),
                Plays("itch_hopes").By(child),
                Hangs(tin, child, On(0.26, 0.66, 0.22, -20)),
                Reaches(Bone.RightHand, tin, 0, (0.048, 0.06, 0), turns: true).By(child),
                Insert(rug.Up(1.85).Around(0.35), rug.Shifted(-0.62, 1.5, 0.1).Around(0.3), rug.Shifted(0.36, 1.3, 0.1).Around(0.18))
                    .From(0, above: 2)
            ),
            At(0.7, Cloud(0.55), Cloud(0.15), Wobbles(towel, 0.12, 1), Says("vorla_yum")),
            At(0.9, Plays("itch_wonders").By(child), Hear("boing_small", 0.5)),
            At(1.5, Plays("itch_coos")),
            At(2.2, Hide(child, towel))
        );
    }

    static Cue Cloud(double aside) => Burst(Trace.Dust, rug.Shifted(aside, 1.55, -0.3), 0.8, Color.White);

    /// <summary>Baby powder wants a baby. He sneezes her white, and laughs; she blows the last of it off her lip.</summary>
    static Reel SheHasABaby()
    {
        SceneObject baby = TheChild(default),
            wrap = Prop(Swaddle).Hidden(),
            bonnet = Prop(Bonnet).Hidden(),
            dummy = Prop(StockProps.Dummy, size: 1.2).Hidden(),
            tin = Prop(TALCPOWDER, size: 1.7).Hidden(),
            hold = new("Hold");
        var head = BoneOf(baby, Bone.Head);
        return Film(
            4.2,
            At(
                0,
                LetsGo(Bone.LeftHand, 0),
                LetsGo(Bone.RightHand, 0),
                Plays("itch_nurses"),
                Show(baby),
                Plays("itch_baby").By(baby),
                Hangs(baby, Actor, On(-0.28, 0.83, 0.06, 8), roll: 16),
                Hangs(wrap, baby),
                Hangs(hold, baby, (-0.08, 0.6, 0.25), pitch: -75, roll: 90),
                Hangs(bonnet, head),
                Hangs(dummy, head, (0, 0.065, 0.185)),
                Grows(baby, 0.8, 0),
                Hangs(tin, Actor, On(0.16, 1.28, 0.48), roll: 70)
            ),
            At(0, Reaches(Bone.LeftHand, hold, 0, turns: true), Reaches(Bone.RightHand, tin, 0, (0.048, 0.06, -0.01), turns: true)),
            At(
                0,
                Insert(rug.Up(1.86).Around(0.37), rug.Shifted(-0.47, 1.56, 0.3).Around(0.26), rug.Shifted(0.4, 1.2, 0.3).Around(0.14))
                    .From(0, above: 2)
                    .Room(1.06),
                Says("vorla_laugh")
            ),
            At(0.3, Powders(tin)),
            At(0.75, Powders(tin), Plays("itch_sneezes").By(baby)),
            At(0.85, Flies(dummy, rug.Shifted(-0.4, 0.8, 0.8), 0.4, arc: 0.1), Hear("kid_sneeze")),
            At(1.2, Moves(tin, rug.Shifted(0.32, 1.28, 0.3), 0.3), Spins(tin, 0, 0, -75, 0.3)),
            // Behind the two, so that their faces are seen.
            At(1.75, Hear("poof"), Burst(Trace.Dust, rug.Shifted(-0.2, 1.6, -0.2), 1.2, Color.White), Shake(2)),
            At(1.75, Dress(powdered), Dusted(talc, 0.66, Stained.Clothes), Dusted(talc, 1.35, Stained.Face), Plays("itch_powdered")),
            At(2.3, Plays("itch_chuckles").By(baby), HearChild("giggle")),
            At(2.7, Plays("itch_puffs")),
            At(3.7, Hear("poof", 0.4), Burst(Trace.Dust, rug.Shifted(0.15, 1.56, 0.2), 0.3, Color.White))
        );
    }

    static Cue Powders(SceneObject tin) =>
        At(0, Hear("spray_puff"), Wobbles(tin, 0.25, 0.4, 3), Burst(Trace.Dust, rug.Shifted(-0.25, 1.42, 0.55), 0.4, Color.White));

    // -- shapes

    static void Post(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Brass);
        m.Lathe(0, 0, 0, [(0.22, 0), (0.2, 0.04), (0.05, 0.09), (0.04, 1.7), (0.075, 1.76), (0.06, 1.83), (0, 1.86)], 14);
        m.Bar((0, 1.3, 0), (0.1, 1.3, 0.05), 0.016);
        m.Bar((0.1, 1.3, 0.05), (0.66, 1.3, 0.05), 0.016);
    }

    static void Towel(MeshBuilder m)
    {
        m.Use(Surfaces.Fabric, Palette.Teal);
        m.Puff(0, -0.36, 0.02, 0.5, 0.76, 0.05, 8, 10, Folds);
        m.Puff(0, -0.24, -0.04, 0.5, 0.52, 0.05, 8, 10, Folds);
        m.Use(Surfaces.Fabric, Palette.Ivory);
        foreach (var y in (ReadOnlySpan<double>)[-0.56, -0.65])
            m.Puff(0, y, 0.02, 0.5, 0.04, 0.062, 8, 10, point => Folds(point with { Y = point.Y + (float)y + 0.36f }) with { Y = point.Y });
        for (var i = -4; i <= 4; i++)
            m.Bar((i * 0.05, -0.72, 0.02), (i * 0.052, -0.8, 0.02), 0.009, 5);
    }

    static Vector3 Folds(Vector3 point) => point with { Z = point.Z + MathF.Sin(point.X * 30) * 0.05f * (0.42f - point.Y) };

    static void Dust(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, powder);
        for (var i = 0; i < 60; i++)
            m.Ball(m.Between(-0.21, 0.21), -0.02 - 0.45 * Math.Pow(m.Between(0, 1), 2), 0.048, m.Between(0.015, 0.035), 1);
    }

    /// <summary>Bumps on brow, cheeks, nose and neck.</summary>
    static void Rash(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, "FF4F8B");
        (double X, double Y, double Z)[] bumps =
        [
            (0.07, 0.09, 0.122),
            (0.11, 0.11, 0.07),
            (0.075, 0.035, 0.09),
            (0.03, 0.275, 0.098),
            (0.1, 0.225, 0.06),
            (0.025, -0.035, 0.1),
            (0.03, -0.09, 0.025),
            (0.012, -0.14, 0.035),
        ];
        foreach (var (x, y, z) in bumps)
        {
            m.Ball(x, y, z, 0.046, 2);
            m.Ball(-x, y + 0.008, z, 0.038, 2);
        }
        m.Ball(0, 0.135, 0.235, 0.055, 3);
    }

    static void DuckRash(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, "FF4F8B");
        foreach (var side in BothSides)
        foreach (
            var (x, y, z) in (ReadOnlySpan<(double, double, double)>)
                [
                    (0.046, 0.05, 0.005),
                    (0.038, 0.07, 0.03),
                    (0.04, 0.055, -0.035),
                    (0.036, 0.13, 0.045),
                    (0.02, 0.152, 0.045),
                    (0.038, 0.11, 0.02),
                ]
        )
            m.Ball(side * x, y, z, 0.024, 2);
    }

    /// <summary>Along an arm as it is built, 44 degrees below the shoulder.</summary>
    static void ArmRash(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, "FF4F8B");
        using (m.Tipped(0, 0, 0, roll: -44))
            for (var i = 0; i < 9; i++)
                m.Ball(0.05 + i * 0.025, Math.Sin(i * 2.4) * 0.032, Math.Cos(i * 2.4) * 0.032, 0.042, 2);
    }

    /// <summary>The zigzags of a comic, round a hand that can't keep still.</summary>
    static void ScratchMarks(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, Palette.Ink);
        for (var mark = 0; mark < 3; mark++)
            using (m.Tipped(0, 0, 0, pitch: mark * 40, roll: mark * 120))
                m.Tube([.. Enumerable.Range(0, 5).Select(i => new Vector3(i % 2 * 0.045f, 0.14f + i * 0.035f, 0))], 0.007, 4);
    }

    /// <summary>Up to the ceiling: her wallpaper and her pictures would be behind their heads.</summary>
    static void Tiles(MeshBuilder m)
    {
        m.Use(Surfaces.WallTiles);
        m.Wall(-3, 3, 0, 2.9, []);
    }

    /// <summary>Her towel as a baby's bundle: one end crosses the other on his chest, and a pin holds it.</summary>
    static void Swaddle(MeshBuilder m)
    {
        Layer(0, _ => -Math.PI, _ => Math.PI);
        Layer(0.012, _ => -Math.PI, up => 1.9 - 2.5 * up);
        Layer(0.026, up => 2.5 * up - 1.9, _ => Math.PI);
        Hem(0.012, along => (1.9 - 2.5 * (0.7 + along * 0.27), 0.7 + along * 0.27));
        Hem(0.026, along => (2.5 * (0.2 + along * 0.77) - 1.9, 0.2 + along * 0.77));

        m.Use(Surfaces.Gloss, Palette.Gold);
        using (m.Tipped(0.07, 0.53, 0.245, pitch: -8, roll: -50))
        {
            m.Tube(Curve.Closed(5, (-0.09, 0.025, 0), (0.09, 0.025, 0), (0.09, -0.025, 0), (-0.09, -0.025, 0)), 0.01, 6, closed: true);
            m.Use(Surfaces.Gloss, Palette.Pink);
            m.Puff(0.09, 0, 0, 0.06, 0.085, 0.04, 3);
        }

        // Wide at the shoulders, narrow at the feet.
        static Vector3 Around(double angle, double up, double above)
        {
            var round = Math.Sqrt(Math.Max(0, 1 - Math.Pow(Math.Abs(up * 2 - 1), 6)));
            var creases = 0.005 * Math.Sin(angle * 2 + up * 36);
            var radius = (0.1 + 0.18 * up) * round + above + creases;
            return new(
                (float)(radius * Math.Sin(angle)),
                (float)(up * 0.94 - 0.12),
                (float)(radius * (1.02 - 0.15 * up) * Math.Cos(angle))
            );
        }

        void Layer(double above, Func<double, double> from, Func<double, double> to)
        {
            m.Use(Surfaces.Fabric, Palette.Teal);
            m.Sheet(
                36,
                36,
                (across, along) =>
                {
                    var angle = double.Lerp(from(along), to(along), across);
                    return Around(angle, along, above);
                }
            );
        }

        void Hem(double above, Func<double, (double Angle, double Up)> way)
        {
            m.Use(Surfaces.Fabric, Palette.Ivory);
            m.Tube(
                [
                    .. Enumerable
                        .Range(0, 33)
                        .Select(i =>
                        {
                            var (angle, up) = way(i / 32.0);
                            return Around(angle, up, above);
                        }),
                ],
                0.012,
                6
            );
        }
    }

    /// <summary>Its frill hides whatever hair is below.</summary>
    static void Bonnet(MeshBuilder m)
    {
        m.Use(Surfaces.Fabric, Palette.Pink);
        foreach (var inside in (ReadOnlySpan<bool>)[false, true])
            m.Sheet(
                32,
                10,
                (u, v) => Around(u, 0.21 * Math.Cos(v * Math.PI / 2), -0.2 * Math.Sin(v * Math.PI / 2)),
                flipped: inside,
                closed: true
            );
        m.Tube([.. Enumerable.Range(0, 32).Select(i => Around(i / 32.0, 0.2, 0.03))], 0.016, 8, closed: true);
        m.Use(Surfaces.Fabric, Color.White);
        foreach (var inside in (ReadOnlySpan<bool>)[false, true])
            m.Sheet(
                160,
                3,
                (u, v) => Around(u, 0.19 + 0.08 * v, 0.02 + 0.02 * v + 0.02 * v * Math.Sin(u * Math.Tau * 18)),
                flipped: inside,
                closed: true
            );

        static Vector3 Around(double round, double wide, double ahead)
        {
            var (s, c) = Math.SinCos(round * Math.Tau);
            return new((float)(wide * s), (float)(0.16 + wide * c * (c > 0 ? 1.12 : 1)), (float)(0.04 + ahead));
        }
    }

    static void Crock(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Orange);
        m.Lathe(0, 0, 0, [(0.1, 0), (0.15, 0.05), (0.14, 0.1), (0.125, 0.1), (0.11, 0.02), (0, 0.02)], 18);
    }
}
