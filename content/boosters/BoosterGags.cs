using Content.Gags;
using Content.Levels;
using Content.Pictures;
using static Content.Gags.GagWords;
using static Enemy_States;

namespace Content.Boosters;

/// <summary>What each booster does to her: a film wherever she stands, and then what she goes on doing while he plays.</summary>
static class BoosterGags
{
    /// <summary>Where a thrown flask comes from.</summary>
    static readonly Spot thrown = (0.5, 2.2, 1.3),
        atHerFeet = (0.05, 0, 0.75),
        face = (0, 1.5, 0.25);

    static readonly Color yellow = "FFD23E",
        green = "8BD23C",
        pink = "FF6FB5",
        gloom = "5B3F78",
        water = "8FD6FF";

    /// <summary>Open and shut, till the film is over.</summary>
    static readonly string Chatter = string.Join(
        " | ",
        Enumerable.Range(0, 20).Select(i => FormattableString.Invariant($"{i * 0.09:0.00} {nameof(UpperTeeth)} turn {i % 2 * -28} 0 0"))
    );

    [Template("Boosters/Laughing")]
    static SceneObject LaughingGas()
    {
        Spot held = On(0.27, 1.42, 0.42, -8);
        SceneObject cork = Prop(Cork),
            flask = Prop(YellowFlask, thrown).With(cork),
            tears = Effect(Trace.Tears, size: 0.55),
            teeth = Group("Teeth", default, Prop(LowerTeeth), Prop(UpperTeeth)).Hidden();
        return Spell(
            "Laughing",
            Laughing,
            yellow,
            Film(
                6.2,
                At(0, Wide(atHerFeet).From(35).Room(0.9), Plays("idle"), Falls(flask, atHerFeet, 0.8), Hear("throw")),
                At(0.35, Hear("glass_clink")),
                At(0.8, Plays("bo_peer"), Wide(flask).From(-20, above: -4).Room(0.9), Says("vorla_hm"), Wobbles(flask, 0.25, 0.9, 7)),
                At(1.7, Flies(cork, (0.5, 0, 1.2), 0.8, arc: 1.4), Bang("balloon_pop", 2), Plays("shock_still")),
                At(1.7, Burst(Trace.Dust, atHerFeet.Up(0.5), 0.9, yellow), Burst(Trace.Dust, face, 0.8, yellow)),
                At(2.4, CloseUp().From(10), Plays("bo_holds_it"), Stain("fff0b0", Stained.Face, 0.5)),
                At(3.1, Medium().From(25).Room(1.1), Plays("bo_roars"), Says("vorla_laugh"), Wears(tears), Shake(3)),
                // Her teeth find it funnier than she does.
                At(4.1, CloseUp(held.Around(0.13)).From(6).Room(1.05), Hide(tears), Hear("balloon_pop"), Shake(2)),
                At(4.1, Stands((0.03, 1.52, 0.3)).By(teeth), Show(teeth), Slides(held, 0.35, arc: 0.2).By(teeth)),
                At(4.2, Plays("bo_gummy"), Reaches(Bone.RightHand, held.Up(-0.06), 0.2)),
                At(4.5, Turns(held.Yaw, 0).By(teeth), LooksAt(teeth), Hear("vorla_laugh")),
                At(4.5, Acts(teeth, Chatter)),
                // She isn't amused. That can be helped.
                At(5, FliesOnto(teeth, Bone.Head, 0.25, arc: 0.15, above: 0.05)),
                At(
                    5.25,
                    LetsGo(Bone.RightHand),
                    Hangs(teeth, Bone.Head, On(-0.078, 0.045, 0.22, 80)),
                    LooksAway(),
                    Hear("boing_small"),
                    Shake(3),
                    Plays("bo_bitten"),
                    Wobbles(teeth, 0.12, 0.8, 8)
                )
            ),
            lasts: 16,
            [Plays("laugh"), .. Every(4, 16, () => Says("vorla_laugh"))]
        );
    }

    [Template("Boosters/Sneezing")]
    static SceneObject SneezingGas()
    {
        SceneObject flask = Prop(GreenFlask, thrown, 0.8),
            nose = Prop(RedNose).Hidden(),
            cork = Prop(Cork, size: 1.2).Hidden(),
            spray = Effect(Trace.Spray, size: 1.3, color: "D8F2C0");
        return Spell(
            "Sneezing",
            Sneezing,
            green,
            Film(
                6.3,
                At(0, Medium(flask).From(-40), Plays("bo_sniffing"), FliesOnto(flask, Bone.RightHand, 0.35, arc: 0.2), Hear("throw")),
                At(0.4, Hangs(flask, Bone.RightHand, (0, -0.08, 0.04)), Hear("pick_up"), Medium(flask).From(-30)),
                At(1.1, Hear("spray_puff"), Burst(Trace.Dust, face, 0.35, green)),
                At(
                    1.7,
                    CloseUp().From(20),
                    Hide(flask),
                    Plays("bo_run_up"),
                    Says("vorla_gasp"),
                    Hangs(nose, Bone.Head, (0, 0.085, 0.2)),
                    Pops(nose, 1, 1)
                ),
                At(3, Wide(On(0, 0.9, 0.7)).From(60), Plays("bo_achoo"), Says("vorla_sneeze"), Bang("explosion", 6), Wears(spray)),
                At(
                    3,
                    Show(flask),
                    Flies(flask, (0.3, 0, 1.3), 0.7, arc: 0.8, spin: 810),
                    Burst(Trace.Dust, face.Shifted(0, -0.45, 0.7), 1.3, green),
                    Slides((0, 0, -0.3), 0.35, arc: 0.35)
                ),
                At(3.5, Hide(spray), Hear("glass_clink")),
                // Not again. It has to go somewhere, though.
                At(4, CloseUp().From(-38).Room(1.1), Plays("bo_run_up"), Says("vorla_gasp"), Grows(nose, 1.3, 0.5)),
                At(
                    4.6,
                    Hangs(cork, Bone.Head, (0, 0.085, -0.1), pitch: 90),
                    Hear("put_down"),
                    Plays("bo_corked"),
                    Wobbles(nose, 0.2, 0.4, 6)
                ),
                At(4.75, Grows(nose, 1.75, 0.28), Wobbles(nose, 0.12, 0.6, 9), Hear("boil")),
                At(5.05, Bang("balloon_pop", 6), Plays("bo_uncorked"), Grows(nose, 1, 0.1), Flies(cork, (0.1, 1.75, 1.1), 0.2, arc: 0)),
                // It comes back, but not to her nose.
                At(5.25, FliesOnto(cork, Bone.Head, 0.15, arc: 0, above: 0.03)),
                At(5.42, Hangs(cork, Bone.Head, (0, 0, -0.2), pitch: 90), Plays("bo_plugged"), Hear("put_down"), Shake(2))
            ),
            lasts: 16,
            [Plays("bo_sneezes"), .. Every(2.6, 15, () => At(1.15, Says("vorla_sneeze"), Burst(Trace.Dust, face.Up(-0.3), 0.4, green)))]
        );
    }

    [Template("Boosters/Dancing")]
    static SceneObject DancingGas()
    {
        SceneObject flask = Prop(PinkFlask, thrown),
            ball = Prop(MirrorBall, (0.45, 2.9, 0.3)).Hidden(),
            floor = Prop(DanceFloor, (0, 0.02, 0)).Hidden(),
            shades = Prop(Shades, (0, 2.8, 0.2)).Hidden();
        ball.With(Prop(School.Looks.Beams)).Add(new Gleam { Colors = Palette.Toys, Strength = 1.5f });
        return Spell(
            "Dancing",
            Dancing,
            pink,
            Film(
                6.4,
                At(0, Wide(atHerFeet).From(30).Room(0.9), Plays("idle"), Flies(flask, atHerFeet, 0.6, arc: 0.3), Hear("throw")),
                At(
                    0.6,
                    Hide(flask),
                    Bang("glass_break", 2),
                    Burst(Trace.Dust, atHerFeet, 1, pink),
                    Burst(Trace.Sparks, atHerFeet, 1, pink),
                    Plays("shock_still")
                ),
                At(1.3, Wide().From(-25).Room(0.85), Plays("bo_foot_taps"), Says("vorla_gasp"), Pops(floor, 1, 0.5)),
                At(1.3, Every(0.25, 1.2, () => Hear("shoe_tap"))),
                At(2.1, Insert(On(0, 0.2, 0.05).Around(0.42)).From(30, above: 12)),
                At(
                    2.6,
                    Wide(On(0.45, 2.1, 0.3).Around(0.18)).From(10, above: 2).Room(0.9),
                    Moves(ball, (0.45, 2.1, 0.3), 0.5),
                    Spins(ball, 0, 700, 0, 3.8),
                    Flash(pink.WithAlpha(0.5f))
                ),
                At(2.6, Plays("bo_disco"), Says("vorla_laugh")),
                At(2.6, Beat(3.8)),
                At(4.6, Plays("bo_star"), CloseUp().From(8).Room(1.25), LooksAtCamera()),
                At(4.8, FliesOnto(shades, Bone.Head, 0.4, arc: 0, above: 0.3)),
                At(5.24, Hangs(shades, Bone.Glasses, (0, 0, 0.05)), Hear("desk_bell"), Wobbles(shades, 0.2, 0.4, 6))
            ),
            // Long enough to carry a cat upstairs.
            lasts: 30,
            [Plays("bo_disco"), Spins(ball, 0, 5400, 0, 30), .. Beat(30, volume: 0.35)]
        );

        static Cue[] Beat(double seconds, double volume = 1) => Every(0.8, seconds, () => Hear("disco_bar", volume));
    }

    [Template("Boosters/WednesdayDancing")]
    static SceneObject WednesdayGas()
    {
        SceneObject flask = Prop(DarkFlask, thrown),
            cloud = Prop(RainCloud, (0, 2.45, 0.1), 1.2).Hidden(),
            flower = Prop(StockProps.Daisy, (0.6, 0, 0.45));
        cloud.With(Effect(Trace.Rain, color: water));
        SceneObject dusk = Light("8E86C8", (0, 1.9, 1), strength: 0.7, reach: 3),
            bolt = Prop(Bolt, (0, 2.02, 0.14)).Hidden();
        return Spell(
            "WednesdayDancing",
            WednesdayDancing,
            gloom,
            Film(
                6.4,
                At(0, Wide(atHerFeet, flower).From(20), Plays("delight"), Says("vorla_hum_1"), Pops(flower)),
                At(0.5, Flies(flask, atHerFeet, 0.6, arc: 0.3), Hear("throw")),
                At(
                    1.1,
                    Hide(flask),
                    Bang("glass_break", 2),
                    Burst(Trace.Dust, (0, 0.3, 0.3), 1.3, gloom),
                    Burst(Trace.Dust, face.Ahead(0.2), 0.8, gloom)
                ),
                At(1.3, Plays("bo_deadpan"), Dusted("8C86A8", 0.5, Stained.Clothes), Show(dusk)),
                At(1.5, Medium(cloud).From(20, above: 0).Room(0.95), Pops(cloud), Hear("boing_small")),
                At(2.2, CloseUp(cloud).From(0, above: 4), Hear("thunder"), Flash(), Show(cloud.Child(0))),
                At(2.7, LooksAt(cloud)),
                At(3.2, LooksAway(), Wide(cloud, flower).From(15).Room(0.92), Plays("stiff_dance")),
                At(3.2, Every(0.4, 3.2, () => Hear("gloomy_step"))),
                At(4.2, Spins(flower, 0, 0, -78, 0.6), Stain("8a7a60", seconds: 0.6).By(flower), Hear("fall_whistle", 0.6)),
                At(5, CloseUp(cloud).From(-6), Plays("bo_deadpan"), Hide(cloud.Child(0))),
                At(5.2, Show(bolt), At(0.3, Hide(bolt))),
                At(5.2, Bang("thunder"), Burst(Trace.Sparks, (0, 2.05, 0.1), 1.2, "FFE27A"), LooksAtCamera()),
                At(5.2, Hangs(Prop(School.Looks.Singed, size: 0.95).Hidden(), Bone.Head, (0, 0.15, 0.15)), Wears(Trace.Smoke))
            ),
            lasts: 20,
            [Plays("stiff_dance"), .. Every(0.4, 20, () => Hear("gloomy_step", 0.3))]
        );
    }

    [Template("Boosters/IceBucketBooster")]
    static SceneObject IceBucket()
    {
        SceneObject bucket = Prop(Bucket, (0, 2.4, 0.05), 1.25),
            balloons = Prop(StockProps.Balloons, (0, 2.5, 0.05), 0.62),
            drop = Prop(IceCube, (0, 2.2, 0.05), 0.6).Hidden(),
            pour = Effect(Trace.Douse, (0, 2.42, 0)),
            icicle = Prop(StockProps.Icicle).Hidden(),
            puddle = Effect(Trace.Puddle, (0, 0.01, 0.1), 1.4, water);
        return Spell(
            "IceBucketBooster",
            Enemy_States.IceBucketBooster,
            water,
            Film(
                6,
                At(
                    0,
                    Medium(balloons).From(25, above: -6).Room(0.9),
                    Plays("nails"),
                    Show(balloons, bucket),
                    Hear("slide_whistle", 0.6),
                    Wobbles(balloons, 0.06, 3.6, 1.4)
                ),
                At(0.8, FliesOnto(drop, Bone.Head, 0.25, arc: 0, above: 0.35)),
                At(1.05, Flies(drop, (0.4, 0, 0.4), 0.6, arc: 0.5), Hear("drip"), Plays("bo_looks_up"), Says("vorla_hm")),
                At(1.8, Medium(bucket).From(20, above: 0).Room(1.1)),
                At(2, Hear("balloon_pop"), Burst(Trace.Pow, (0.1, 2.9, 0.1), 0.5), Spins(bucket, 0, 0, 170, 0.2)),
                At(2.15, Show(pour), Bang("splash_big", 5), Plays("flail"), Says("vorla_scream")),
                At(2.25, Burst(Trace.Splash, (0, 0, 0), 1.2), Show(puddle), Drenched(0.6), Frosted(0.36)),
                At(
                    2.25,
                    [
                        .. Enumerable
                            .Range(0, 7)
                            .Select(i =>
                                Flies(Prop(IceCube, face).Hidden(), On(0, 0, 0, i * 53).Ahead(0.45 + i % 3 * 0.15), 0.6).After(i * 0.05)
                            ),
                    ]
                ),
                At(2.9, Hide(pour), Plays("shiver"), Says("vorla_brr")),
                At(3.6, Medium(bucket).From(-15).Room(0.9)),
                At(3.75, Hide(balloons), Hear("balloon_pop"), FliesOnto(bucket, Bone.Head, 0.25, arc: 0, above: 0.66)),
                At(4.08, Hangs(bucket, Bone.Hair, (0, 0.17, 0), roll: 174), Bang("bonk", 2)),
                At(4.7, CloseUp(bucket).From(14), Hangs(icicle, Bone.Head, (0, 0.07, 0.2)), Pops(icicle, 1, 0.8), Hear("ice_crack")),
                At(5.4, Plays("school_achoo"), Says("vorla_sneeze"), Shake(2), Flies(icicle, (0.3, 0, 1.2), 0.5, arc: 0.2))
            ),
            lasts: 24,
            [Plays("shiver"), .. Every(5, 24, () => Says("vorla_brr"))]
        );
    }

    // -- what they share

    static Cue[] Every(double pause, double seconds, Func<Cue> cue) =>
        [.. Enumerable.Range(0, (int)(seconds / pause)).Select(i => cue().After(i * pause))];

    /// <param name="lasts">Seconds after the film.</param>
    static SceneObject Spell(string name, Enemy_States does, Color fumes, Reel film, double lasts, Cue[] afterwards)
    {
        // Wide, so that it holds her also when she runs.
        var place = LevelWords.Volume(name, default, new(5, 2, 5));
        place.Add(new Body { IsFixed = true });
        place.Add(new EnableCollider { timer = 0.3f });
        var spell = place.Add<BoosterSpell>();
        var struck = Film(film.Seconds, [At(0, Calls(Call.To(spell, s => s.TakeScreen())), Stands(default)), new(film.Beats)])
            .On(new Punchline { takesScreen = true, handsBack = true }, "Film");
        struck.onEnd.Add(Call.To(spell, s => s.GoOn()));
        place.Add(
            new RedirectToMe
            {
                myRedirectType = RedirectType.BoosterRedirect,
                punchline = struck,
                animationOnReachNavigationPoint = does,
                navigationEndCameraAngle = new(10, 200, 0),
                navigationEndCameraPosition = new(0, 1.6f, -2.7f),
                fieldOfViewOnReachDistractPoint = 50,
                timeForDoingTask = film.Seconds + (float)lasts,
                shouldContinueMovementOnReachNavigation = true,
            }
        );

        spell.afterwards = Film(lasts, afterwards).On(new Punchline(), "Afterwards");
        spell.afterwards.Object.Add(
            new BoostersParticleEnable { particleSystemToEnable = Effect(Trace.Stink, (0, 0.2, 0), 0.7, fumes), delayToEnable = 0.5f }
        );
        spell.afterwards.Object.Add(
            new SecondaryCamPositionsUpdater
            {
                RaycastPos = Group("Her chest", (0, 1.35, 0)),
                CameraPositions = [.. Enumerable.Range(-3, 7).Select(i => Group("View", On(0, 1.6, 0, i * 40).Ahead(1.8)))],
                layerContainingObjects = Layers.Mask(Constant.LAYER.ENVIRONMENT),
            }
        );
        spell.recovery = new SceneObject("Recovery").Hidden().Add<ResetAI>().Object;
        spell.revenge = new SceneObject("Revenge").Hidden().Add<EnableTeacherChase>().Object;
        spell.removal = new SceneObject("Removal").Hidden().Add(new DisablePoint { obj = place }).Object;
        Reel.Gather(place);
        return place;
    }

    // -- things

    static void YellowFlask(MeshBuilder m) => Flask(m, "FFB81F", isCorked: false);

    static void GreenFlask(MeshBuilder m) => Flask(m, "5FB52A", isCorked: false);

    static void PinkFlask(MeshBuilder m) => Flask(m, "F0489A");

    static void DarkFlask(MeshBuilder m) => Flask(m, "3D2A55");

    static void Flask(MeshBuilder m, Color potion, bool isCorked = true)
    {
        m.Use(Surfaces.Gloss, potion);
        m.Lathe(0, 0, 0, [(0, 0), (0.07, 0), (0.115, 0.05), (0.125, 0.11), (0.1, 0.175)]);
        m.Use(Surfaces.Gloss, "DDF1FA");
        m.Lathe(0, 0, 0, [(0.1, 0.175), (0.045, 0.22), (0.038, 0.29), (0.052, 0.305), (0.03, 0.31), (0, 0.3)]);
        if (isCorked)
            Cork(m);
    }

    static void Cork(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, "DDA468");
        m.Lathe(0, 0.29, 0, [(0, 0), (0.028, 0), (0.04, 0.07), (0, 0.072)], 12);
    }

    static void RedNose(MeshBuilder m)
    {
        // Swollen, with nostrils, and it runs out into her own.
        m.Use(Surfaces.Satin, "EE5A48");
        m.Puff(0, 0, 0, 0.1, 0.092, 0.1, 2, 6);
        m.Puff(-0.04, -0.016, -0.014, 0.056, 0.05, 0.06, 2, 5);
        m.Puff(0.04, -0.016, -0.014, 0.056, 0.05, 0.06, 2, 5);
        m.Use(Surfaces.Satin, "F0937C");
        m.Tube(Curve.Through(4, (0, 0.02, 0.012), (0, 0.052, -0.02), (0, 0.085, -0.05)), 0.03, swell: t => 1.15 - t * 0.6);
    }

    /// <summary>From a cloud to her bun.</summary>
    static void Bolt(MeshBuilder m)
    {
        m.Use(Surfaces.Glow, "FFE55A");
        m.Tube(Curve.Line((0.06, 0.42, 0), (-0.09, 0.2, 0.02), (0.07, 0.18, 0.02), (-0.04, -0.04, 0)), 0.045, 5, swell: t => 1.2 - t);
    }

    static void LowerTeeth(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "F0708C");
        m.Tube(Curve.Through(5, (-0.075, 0, -0.03), (-0.066, 0, 0.045), (0, 0, 0.085), (0.066, 0, 0.045), (0.075, 0, -0.03)), 0.024);
        m.Use(Surfaces.Gloss, "B8304A");
        m.Puff(0, 0.01, 0.005, 0.12, 0.04, 0.13, 2.4, 4);
        m.Use(Surfaces.Gloss, Palette.Ivory);
        for (var i = -3; i <= 3; i++)
            using (m.At(Math.Sin(i * 0.44) * 0.074, 0.03, Math.Cos(i * 0.44) * 0.085 - 0.002, i * 25))
                m.Puff(0, 0, 0, 0.032, 0.04, 0.02, 4, 3);
    }

    static void UpperTeeth(MeshBuilder m)
    {
        using var _ = m.Tipped(0, 0.085, 0, roll: 180);
        LowerTeeth(m);
    }

    static void MirrorBall(MeshBuilder m)
    {
        m.Use(Surfaces.Metal, Palette.Steel);
        m.Bar((0, 0.15, 0), (0, 1, 0), 0.006);
        m.Ball(0, 0, 0, 0.34);
        ReadOnlySpan<Color> glints = ["FFFFFF", "FF9FD0", "B8C4D8", "8FE3FF", "8794AC"];
        for (var ring = -3; ring <= 3; ring++)
        {
            var count = (int)(16 * Math.Cos(ring * 0.4));
            for (var i = 0; i < count; i++)
            {
                m.Use(Surfaces.Gloss, glints[m.Random.Next(glints.Length)]);
                using (m.Tipped(0, 0, 0, pitch: ring * 23, yaw: i * 360.0 / count))
                    m.Box(0, -0.03, 0.17, 0.06, 0.06, 0.012, bevel: 0);
            }
        }
    }

    static void DanceFloor(MeshBuilder m)
    {
        ReadOnlySpan<Color> lights = ["FF2E8E", "FFD21F", "19B8FF", "7CF03C"];
        for (var x = 0; x < 4; x++)
        for (var z = 0; z < 4; z++)
        {
            m.Use(Surfaces.Gloss, lights[(x + z * 2 + z / 2) % 4]);
            m.Box((x - 1.5) * 0.36, 0, (z - 1.5) * 0.36, 0.33, 0.012, 0.33, bevel: 0);
        }
    }

    /// <summary>Two stars on a bridge.</summary>
    static void Shades(MeshBuilder m)
    {
        foreach (var side in new[] { -1, 1 })
        {
            m.Use(Surfaces.Gloss, "FF3F9F");
            m.Plate(Star(side * 0.068, 0.085), 0, 0.008, 0.002, hasBack: true);
            m.Use(Surfaces.Gloss, "2A1530");
            m.Plate(Star(side * 0.068, 0.06), -0.004, 0.012, 0.002, hasBack: true);
        }

        static (double, double)[] Star(double x, double reach) =>
            [
                .. Enumerable
                    .Range(0, 10)
                    .Select(i =>
                        (x - Math.Sin(i * Math.PI / 5) * reach * (1 - i % 2 * 0.4), Math.Cos(i * Math.PI / 5) * reach * (1 - i % 2 * 0.4))
                    ),
            ];
    }

    static void RainCloud(MeshBuilder m)
    {
        foreach (var (shade, lift) in (ReadOnlySpan<(string, double)>)[("4C4762", 0), ("6D678A", 0.035)])
        {
            m.Use(Surfaces.Matt, shade);
            for (var i = 0; i < 9; i++)
            {
                var (sin, cos) = Math.SinCos(i * 2.4);
                var away = i / 9.0;
                m.Ball(sin * away * 0.32, 0.06 - away * 0.07 + lift, cos * away * 0.17, 0.36 - away * 0.14 - lift * 0.9, 6);
            }
        }
    }

    /// <summary>About its own middle, so that it can tip.</summary>
    static void Bucket(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "D8402F");
        m.Lathe(0, -0.14, 0, [(0, 0), (0.135, 0), (0.18, 0.27), (0.195, 0.275), (0.195, 0.29), (0.17, 0.29), (0.128, 0.02), (0, 0.02)]);
        m.Use(Surfaces.Metal, Palette.Steel);
        m.Tube(
            [
                .. Enumerable
                    .Range(0, 11)
                    .Select(i => new Vector3(
                        MathF.Cos(i * 0.314f) * 0.2f,
                        0.13f - MathF.Sin(i * 0.314f) * 0.1f,
                        -MathF.Sin(i * 0.314f) * 0.2f
                    )),
            ],
            0.007
        );
    }

    static readonly Material ice = new("Ice")
    {
        Kind = SurfaceKind.Clear,
        Tint = new(0.62f, 0.86f, 1, 0.8f),
        Roughness = 0.1f,
        Shine = 0.4f,
        Glow = 0.3f,
    };

    static void IceCube(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "CDEEFF");
        m.Box(0, -0.02, 0, 0.1, 0.1, 0.1, bevel: 0.018);
    }
}
