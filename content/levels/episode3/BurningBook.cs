using Content.Gags;
using Content.HouseParts;
using Content.Pictures;
using SkiaSharp;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>She fell asleep over her horror story, in a ring of squeaky toys.</summary>
static class BurningBook
{
    static readonly Spot chair = On("study/armchair").Seat,
        fire = On(0.42, 0.16, 12, 90),
        hearth = On(1.25, 0, 12, 270),
        saved = On(1.7, 0, 11.8, 80);

    static readonly Spot[] toys =
    [
        On(3.75, 0, 10.3, 80),
        On(3.7, 0, 11.05, 100),
        On(2.6, 0, 12.2, 60),
        On(1.75, 0, 12.25, 30),
        On(0.9, 0, 11.1, 40),
        On(4.7, 0, 12.2, 120),
        On(2.9, 0, 13.4, 150),
    ];

    [Template("Levels/Ep3Lvl6Book")]
    static SceneObject Build()
    {
        var book = Item(BOOK, chair.Shifted(0.4, 0.7, -0.3));
        var burning = Group(
            "Burning book",
            fire.Ahead(0.12),
            Prop(OpenBook),
            Effect(Trace.Fire, (-0.17, 0.24, 0.06), 0.6).Shown(),
            Effect(Trace.Fire, (0.2, 0.1, 0.1), 0.55).Shown()
        );
        var wakes = SheComes(chair, Enemy_States.SurpriseToSeeFire).SetsOutAfter(2.5).Blindly().Wins(TheEnd(burning));
        var front = Prop(FrontPage);
        var paper = Group(
            "Burning newspaper",
            fire.Shifted(0, 0.28, 0.06),
            front,
            Effect(Trace.Fire, (-0.3, 0.33, 0.02), 0.45).Shown(),
            Effect(Trace.Fire, (0.33, 0.3, 0.02), 0.4).Shown()
        );
        paper.Tipped(-8, 10).LocalScale = new(0.66f);
        var smellsIt = SheComes(chair, Enemy_States.DetectPrankStanding)
            .SetsOutAfter(2.5)
            .Blindly()
            .Loses(HotNews(paper, front), "Hot news!", "She can spare the paper. The book would hurt");
        var grate = Target("The fire", fire.Up(0.3), size: (0.8, 0.7, 0.4)).SpoiltBy(NEWS_PAPER, smellsIt, paper);
        var burnt = grate.Wants(BOOK, wakes).Then(burning).Sounds("ignite");
        var guards = Group("Toys", default, [.. toys.Select(Toy)]);
        burnt.Hides([.. guards.AllInChildren<LevelFailPoint>().Select(point => point.Object)]);

        // So close to her he hears his own heart.
        var heart = Heard("heartbeat").Hidden();
        heart.Get<AudioSource>()!.Loop = true;
        var close = Volume("Close to her", (3.2, 1.1, 11.6), new(1.4f, 0.3f, 1.6f));
        close.Add(new ManipulateObjectsInTrigger { ObjectsToEnable = [heart] });
        burnt.Hides(close, heart);

        return Level(
            "Ep3Lvl6Book",
            playerAt: Start.WestGarden,
            herDay: [SitAndSleepOnChair2],
            glimpse: On(3.2, 0.2, 11.3, 60).Around(0.8),
            season: GameSeasonType.Snowy,
            steps:
            [
                new("Sneak into the study", "the ground floor, at the back of the hall", Reach("The study", (5, 0, 11.4), 1.6, 4))
                {
                    IsOnTheWay = true,
                },
                new("Step round the toys", "the study: there is a gap by her side table", Reach("Past the toys", (3.1, 0, 11.75), 1, 1))
                {
                    IsOnTheWay = true,
                },
                new("Take the book", "the study, on the arm of her chair", book),
                new("Burn it", "the study, in the fireplace", burnt) { Hint = "She would not miss the newspaper" },
                Watches("Watch her wake"),
            ],
            parts: [guards, close, Item(NEWS_PAPER, On("study/desk").Shifted(-0.3, 0, 0.2))]
        );
    }

    static SceneObject Toy(Spot at, int number)
    {
        var size = number % 2 == 0 ? 2.1f : 1.25f;
        var toy = number % 2 == 0 ? Prop(Sanitary.Duck.Mesh, at, size) : Prop(Pig, at, size);
        var child = TheChild(at.Facing(chair).Ahead(-0.12));
        // With her chair out of the picture, it hides the book on its arm.
        var cot = On(2.2, 0, 11.15, 90);
        var pram = Prop(Pram).Hidden();
        SceneObject dummy = Prop(StockProps.Dummy, size: 1.5).Hidden(),
            tears = Effect(Trace.Tears, default, 0.7);
        var childsHead = BoneOf(child, Bone.Head);
        var wakesHer = Film(
            3.9,
            At(
                0,
                Stands(chair),
                Plays("book_woken"),
                Show(child),
                Plays("book_treads").By(child),
                Grows(toy, new Vector3(1.35f, 0.55f, 1.35f) * size, 0.12)
            ),
            At(0, Insert(child, toy).From(35, above: 10), Bang("squeak_toy")),
            // Whoever wakes the baby ...
            At(0.75, Plays("book_wails"), CloseUp().From(10, above: 2), Wears(tears), Says("vorla_sob")),
            // ... has to rock her to sleep again.
            At(
                1.45,
                Hide(tears),
                Hide("Study/Floor lamp", "Study/Armchair", "Study/SideTable", "Study/Cup"),
                Stands(cot),
                Plays("book_rocked"),
                Hangs(dummy, Bone.Head, (0, 0.025, 0.165)),
                Hangs(pram, Actor),
                Hangs(toy, pram, On(-0.06, 0.97, 0.27, -70)),
                Grows(toy, size * 0.6, 0),
                Stands(cot.Ahead(1.16).Turned(210)).By(child),
                Plays("book_rocks").By(child),
                LooksAt(Bone.Head).By(child),
                Insert(cot.Shifted(0, 0.76, 0.36).Facing(0).Around(0.8)).From(0, above: 8),
                Hear("vorla_snore")
            ),
            At(
                1.45,
                Reaches(Bone.RightHand, pram, 0, (-0.13, 0.72, 0.88)).By(child),
                Reaches(Bone.LeftHand, pram, 0, (0.13, 0.72, 0.88)).By(child),
                // She holds on to her blanket.
                Reaches(Bone.RightHand, pram, 0, (0.2, 0.97, -0.06)),
                Reaches(Bone.LeftHand, pram, 0, (-0.2, 0.97, -0.06))
            ),
            At(1.5, Moves(Actor, cot.Ahead(-0.12), 0.6)),
            At(2.1, Moves(Actor, cot.Ahead(0.04), 0.6)),
            At(2.7, Moves(Actor, cot.Ahead(-0.12), 0.6)),
            // It squeaks again, and her dummy finds somebody who needs it more.
            At(
                2.8,
                Hear("squeak_toy"),
                Wobbles(toy, 0.25, 0.8, 5),
                Plays("book_starts"),
                Flies(dummy, cot.Ahead(0.5).Up(1.45), 0.2, arc: 0, spin: 0)
            ),
            At(3, FliesOnto(dummy, childsHead, 0.2, arc: 0.1), Plays("book_screams"), Says("vorla_sob")),
            At(
                3.2,
                Hangs(dummy, childsHead, (0, 0.06, 0.2)),
                Plays("book_plugged").By(child),
                LooksAtCamera().By(child),
                Hear("squeak_toy")
            ),
            At(3.5, Plays("book_resigns").By(child), Moves(Actor, cot.Ahead(-0.12), 0.3))
        );

        var squeaks = Volume("Squeak", at, new(0.2f, 0.3f, 0.2f));
        squeaks.Add(
            new LevelFailPoint
            {
                objectsToEnable =
                [
                    wakesHer
                        .Stamped("Squeak!", "Toys tell on you. Tiptoe round them")
                        .On(new LevelFilm { takesScreen = true }, "Film")
                        .Object,
                ],
                durationForEnablingObjects = [0.05f],
            }
        );
        return Group("Toy", default, toy, squeaks);
    }

    /// <summary>Far too short for her.</summary>
    static void Pram(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Pink);
        m.Sheet(40, 14, Hull, flipped: true, closed: true);
        m.Use(Surfaces.Satin, Palette.Ivory);
        m.Tube([.. Enumerable.Range(0, 48).Select(i => Hull(i / 48.0, 0))], 0.03, 10, closed: true);
        // The hood is folded back, for her head.
        m.Use(Surfaces.Satin, "E8508E");
        for (var fold = 0; fold < 5; fold++)
            using (m.Tipped(0, 0.68, -0.34, pitch: -58 - fold * 13))
                m.Tube(
                    Curve.Through(
                        5,
                        (-0.35, 0, 0),
                        (-0.33, 0.22, 0),
                        (-0.2, 0.36, 0),
                        (0, 0.4, 0),
                        (0.2, 0.36, 0),
                        (0.33, 0.22, 0),
                        (0.35, 0, 0)
                    ),
                    0.075,
                    10
                );
        m.Use(Surfaces.Fabric, Palette.Ivory);
        using (m.Tipped(0, 0.76, -0.42, pitch: -25))
            m.Puff(0, 0, 0, 0.5, 0.4, 0.14, 3, 6);
        Blanket(m);
        m.Use(Surfaces.Metal, Palette.Steel);
        m.Tube(
            Curve.Through(
                4,
                (-0.26, 0.5, 0.46),
                (-0.25, 0.66, 0.74),
                (-0.22, 0.72, 0.88),
                (0.22, 0.72, 0.88),
                (0.25, 0.66, 0.74),
                (0.26, 0.5, 0.46)
            ),
            0.016
        );
        foreach (var side in BothSides)
        foreach (var z in (ReadOnlySpan<double>)[-0.28, 0.4])
            using (m.Tipped(side * 0.31, 0.17, z, roll: 90))
            {
                m.Use(Surfaces.Satin, Palette.Ivory);
                m.Tube(Curve.Ring(0, 0, 0, 0.145, 20), 0.025, closed: true);
                m.Use(Surfaces.Gloss, Palette.Sun);
                m.Ball(0, 0, 0, 0.07);
                for (var spoke = 0; spoke < 3; spoke++)
                    using (m.At(0, 0, 0, yaw: spoke * 60))
                        m.Bar((-0.14, 0, 0), (0.14, 0, 0), 0.009);
            }

        // A boat that rises towards both ends.
        static Vector3 Hull(double round, double down)
        {
            var (aside, along) = Math.SinCos(round * Math.Tau);
            var narrows = Math.Sqrt(1 - Math.Pow(down, 2.6));
            return new(
                (float)(0.36 * aside * narrows),
                (float)(0.64 + 0.1 * along * along - down * (0.44 + 0.1 * along * along)),
                (float)(0.02 + 0.56 * Math.Sign(along) * Math.Pow(Math.Abs(along), 0.8) * narrows)
            );
        }
    }

    /// <summary>It lies over her belly and her knees, and hangs over both sides in scallops.</summary>
    static void Blanket(MeshBuilder m)
    {
        m.Use(Surfaces.ChildQuilt);
        m.Sheet(48, 28, On, 1.5, 0.9, flipped: true);
        m.Use(Surfaces.Fabric, Palette.Ivory);
        foreach (var side in (ReadOnlySpan<int>)[0, 1])
            m.Tube([.. Enumerable.Range(0, 29).Select(i => On(side, i / 28.0))], 0.024, 8);
        // Turned down below her chin.
        for (var fold = 0; fold < 2; fold++)
            m.Tube([.. Enumerable.Range(0, 49).Select(i => On(i / 48.0, 0.02 + fold * 0.07) * new Vector3(1.03f, 1.01f, 1))], 0.045, 8);

        static Vector3 On(double across, double along)
        {
            var angle = (across - 0.5) * Math.PI;
            double knees = Math.Exp(-Math.Pow((along - 0.62) / 0.24, 2)),
                foot = Math.Pow(along, 6),
                top = 0.86 + 0.12 * knees - 0.14 * foot,
                hem = 0.5 + 0.035 * Math.Abs(Math.Sin(along * Math.PI * 5)),
                drop = Math.Pow(Math.Abs(Math.Sin(angle)), 4);
            return new(
                (float)(
                    Math.Sign(angle) * (0.45 * Math.Pow(Math.Abs(Math.Sin(angle)), 0.8) + 0.012 * drop * Math.Sin(along * Math.PI * 10))
                ),
                (float)(top + (hem - top) * drop),
                (float)(-0.14 + along * 0.66)
            );
        }
    }

    /// <summary>She turns a page that isn't there, sniffs, snatches the book from the fire, and is left with its last words.</summary>
    static Reel TheEnd(SceneObject burning)
    {
        SceneObject scrap = Prop(LastPage, size: 1.3).Hidden(),
            ash = Prop(Ash, saved.Ahead(0.5)).Hidden(),
            candle = Effect(Trace.Fire, default, 0.8),
            frizz = Prop(Frizz).Hidden();
        // Too small a fire to redden the room.
        candle.Get<Gleam>()!.Strength = 0.3f;
        return Film(
            8.6,
            At(0, Plays("book_misses"), Medium().From(15, above: 6), Says("vorla_yawn")),
            At(0.9, Hear("page")),
            At(1.4, Says("vorla_hm")),
            At(1.9, Insert(burning).From(32, above: 14).Room(1.6), Hear("fire")),
            At(2.8, Plays("fright"), Wide(burning).From(60, above: 6), Bang("spring"), Event("ShoutInFear")),
            At(3.5, Walks(hearth, 0.35, "chase")),
            At(3.85, Turns(270, 0.1), Plays("bend_both")),
            At(
                4.15,
                Stands(saved),
                Plays("book_juggles"),
                Hangs(burning, Bone.Chest, (0, -0.34, 0.42)),
                Medium(burning).From(-12, above: 4)
            ),
            At(4.15, Reaches(Bone.RightHand, burning, 0, (0.24, 0.1, -0.02)), Reaches(Bone.LeftHand, burning, 0, (-0.24, 0.1, -0.02))),
            At(4.15, Says("vorla_pain"), Wobbles(burning, 0.2, 1.3, 5), Hear("ignite")),
            At(
                5.6,
                LetsGo(Bone.RightHand),
                LetsGo(Bone.LeftHand),
                Hide(burning),
                Bang("poof"),
                Burst(Trace.Crumbs, saved.Shifted(0, 1.3, 0.5), 1, "55505A"),
                Pops(ash, seconds: 0.7)
            ),
            At(
                5.6,
                Plays("book_is_over"),
                Hangs(scrap, Bone.Chest, (0, 0.16, 0.48)),
                CloseUp(scrap).From(-14, above: 4).Room(0.95),
                Burst(Trace.Dust, saved.Shifted(0, 0.9, 0.5), 0.6, "5A5560")
            ),
            At(5.62, Reaches(Bone.RightHand, scrap, 0, (0.25, -0.03, 0.02)), Reaches(Bone.LeftHand, scrap, 0, (-0.25, -0.03, 0.02))),
            At(6.6, CloseUp(scrap, saved.Up(2.3).Around(0.1)).From(-12, above: 2).Room(0.85), Hear("vorla_sob")),
            At(6.7, Hangs(candle, Bone.Head, (0, 0.5, -0.06)), Hear("match"), Plays("book_smells_hair")),
            At(
                7.6,
                Plays("book_gives_up"),
                Hide(candle),
                Bang("poof", 3),
                Hangs(frizz, Bone.Hair),
                Wears(Trace.Smoke),
                Dusted("3E3742", 0.42, Stained.Face)
            ),
            At(7.6, Burst(Trace.Dust, saved.Shifted(0, 2.2, 0), 0.7, "5A5560"), LooksAtCamera()),
            At(7.6, CloseUp(saved.Shifted(0, 1.22, 0.45).Around(0.1)).From(-22, above: -2).Room(0.72))
        );
    }

    /// <summary>Her bun, well done.</summary>
    static void Frizz(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, "3E3644");
        m.Puff(0, 0.09, 0, 0.36, 0.26, 0.36, 2, 8);
        for (var tuft = 0; tuft < 12; tuft++)
        {
            var isInner = tuft > 7;
            using (m.At(0, 0.08, 0, tuft * (isInner ? 90 : 45)))
            using (m.Tipped(0, 0, 0, pitch: isInner ? 14 : 46))
            {
                var length = 0.27 + tuft % 3 * 0.04;
                m.Use(Surfaces.Matt, tuft % 2 == 0 ? "3E3644" : "6A5E72");
                m.Tube(
                    Curve.Through(4, (0, 0.06, 0), (0.03, length * 0.5, 0.01), (-0.02, length * 0.8, 0), (0.03, length, -0.02)),
                    0.075,
                    9,
                    swell: along => 1.05 - along
                );
            }
        }
    }

    /// <summary>She saves her newspaper and reads on, until it burns through. It never had a truer portrait, with horns of fire.</summary>
    static Reel HotNews(SceneObject paper, SceneObject front)
    {
        var reads = saved.Facing(40);
        var holed = Prop(HoledPage).Hidden();
        holed.Get<Model>()!.CastsShadow = false;
        SceneObject[] horns = [Effect(Trace.Fire, (-0.37, 0.38, 0), 0.75), Effect(Trace.Fire, (0.4, 0.36, 0), 0.7)];
        paper.With([holed, .. horns]);
        return Film(
            6.8,
            At(0, Stands(chair), Plays("book_smells_smoke"), Medium().From(15, above: 6), Says("vorla_hm")),
            At(1, Insert(front).From(15, above: 10).Room(1.4), Hear("fire")),
            At(1.8, Plays("fright"), Wide(front).From(60, above: 6), Bang("spring"), Says("vorla_gasp")),
            At(2.5, Stands(reads), Grows(paper, 1, 0), Plays("book_reads_news"), Hangs(paper, Bone.Head, (0, 0.19, 0.3)), Hear("page")),
            At(2.5, Reaches(Bone.RightHand, paper, 0, (0.37, -0.2, 0)), Reaches(Bone.LeftHand, paper, 0, (-0.37, -0.2, 0))),
            At(2.5, Medium(front).From(15, above: 2).Room(1.1), Says("vorla_hum_2")),
            At(3.5, Hide(front), Show(holed), Bang("ignite"), Burst(Trace.Crumbs, reads.Shifted(0, 1.45, 0.4), 0.5, "55505A")),
            At(3.5, Medium(holed).From(0, above: 0)),
            At(4.4, CloseUp(holed).From(0, above: 0), Hear("snare_roll")),
            // Her temper fans the flames.
            At(5.5, Show(horns[0], horns[1]), Bang("ignite", 2), Says("vorla_anger"), LooksAtCamera())
        );
    }

    static readonly Material singed = Newsprint("Singed newspaper", hasHole: false),
        burntThrough = Newsprint("Newspaper with a hole", hasHole: true);

    static void FrontPage(MeshBuilder m) => Broadsheet(m, singed);

    static void HoledPage(MeshBuilder m) => Broadsheet(m, burntThrough);

    static void Broadsheet(MeshBuilder m, Material print)
    {
        m.Use(print, Color.White);
        m.Picture(0, 0, 0, 0.72, 0.7, new(0, 0, 1, 1));
    }

    static Material Newsprint(string name, bool hasHole) =>
        new(name)
        {
            Picture = new(name, 432, 420, canvas => DrawNews(canvas, hasHole)),
            Kind = SurfaceKind.CutOut,
            TwoSided = true,
        };

    static void DrawNews(SKCanvas canvas, bool hasHole)
    {
        using SKPath edge = SKPath.ParseSvgPathData(
                "M10 96L30 62 26 34 62 12H366L384 40 412 52 406 84 422 110V408H330L300 394 262 408 214 398 170 410 128 394 96 408H10Z"
            ),
            hole = SKPath.ParseSvgPathData(
                "M216 118L258 134 296 132 310 176 334 214 320 256 326 302 288 330 262 366 214 360 170 368 146 330 108 304 114 258 98 212 124 178 134 134 178 134Z"
            );
        using SKPaint paper = Brush.Fill("F4EEDC"),
            print = Brush.Line("77727C", 6),
            scorched = Brush.Line(((Color)"A8642A").WithAlpha(0.3f), 34),
            charred = Brush.Line("2E1E1A", 20),
            embers = Brush.Line("FF7A1E", 4),
            soot = Brush.Soft("2E1E1A", 12);
        canvas.ClipPath(edge);
        if (hasHole)
            canvas.ClipPath(hole, SKClipOperation.Difference);
        canvas.DrawPaint(paper);
        for (var y = 124; y < 390; y += 18)
        for (var x = 36; x < 390; x += 124)
            canvas.DrawLine(x, y, x + 110 - y * 7 % 20, y, print);
        canvas.DrawCircle(216, 246, 52, soot);
        canvas.DrawPath(edge, scorched);
        if (hasHole)
            foreach (var burn in (SKPaint[])[scorched, charred, embers])
                canvas.DrawPath(hole, burn);
        foreach (var (x, y) in (ReadOnlySpan<(int, int)>)[(20, 20), (416, 24), (130, 424), (300, 420)])
            canvas.DrawCircle(x, y, 46, soot);
        Strokes.Write(canvas, "DAILY FROWN", 46, Palette.Ink, 216, 68);
    }

    static void OpenBook(MeshBuilder m)
    {
        foreach (var side in BothSides)
            using (m.At(0, 0, 0, yaw: side * -18))
            {
                m.Use(Surfaces.Satin, "7B2F4A");
                m.Box(side * 0.13, 0, -0.03, 0.27, 0.36, 0.016);
                m.Use(Surfaces.Matt, Palette.Cream);
                m.Box(side * 0.12, 0.02, 0, 0.235, 0.32, 0.045, 0.012);
                m.Use(Surfaces.Matt, Palette.Ink);
                for (var line = 0; line < 7; line++)
                    m.Box(side * 0.125, 0.06 + line * 0.036, 0.023, m.Between(0.12, 0.17), 0.012, 0.002, 0);
            }
    }

    static readonly Picture lastWords = new(
        "The End",
        320,
        220,
        static canvas =>
        {
            using var edge = SKPath.ParseSvgPathData(
                "M18 40L60 14 104 30 160 10 214 28 268 12 304 50 290 104 308 160 270 204 206 190 150 210 96 192 40 206 12 156 28 100Z"
            );
            using SKPaint paper = Brush.Fill("FFF6DE"),
                scorched = Brush.Line(((Color)"A8642A").WithAlpha(0.35f), 44),
                charred = Brush.Line("3A2620", 12),
                print = Brush.Line("8A8078", 5);
            canvas.DrawPath(edge, paper);
            canvas.Save();
            canvas.ClipPath(edge);
            canvas.DrawPath(edge, scorched);
            canvas.Restore();
            canvas.DrawPath(edge, charred);
            // The story ran right up to the last line.
            for (var line = 0; line < 4; line++)
                canvas.DrawLine(56, 46 + line * 14, line == 3 ? 170 : 264 - line * 11 % 16, 46 + line * 14, print);
            Strokes.Write(canvas, "The End", 50, Palette.Ink, 160, 134);
            Strokes.Write(canvas, "313", 18, Palette.Ink, 160, 178);
        }
    );

    static readonly Material page = new("Last page")
    {
        Picture = lastWords,
        Kind = SurfaceKind.CutOut,
        TwoSided = true,
    };

    static void LastPage(MeshBuilder m)
    {
        m.Use(page, Color.White);
        m.Picture(0, 0, 0, 0.54, 0.37, new(0, 0, 1, 1));
    }

    static void Ash(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, "5A5560");
        m.Lathe(0, 0, 0, [(0.3, 0), (0.18, 0.08), (0.07, 0.22), (0, 0.26)], 18, angle => 1 + 0.1 * Math.Sin(angle * 5));
    }

    static void Pig(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Pink);
        m.Puff(0, 0.12, 0, 0.2, 0.19, 0.26, 2, 4);
        m.Puff(0, 0.11, 0.135, 0.08, 0.065, 0.06, 3, 3);
        foreach (var side in (ReadOnlySpan<double>)[-0.055, 0.055])
        {
            m.Lathe(side, 0.19, 0.06, [(0.03, 0), (0, 0.06)], 6);
            m.Puff(side, 0.03, 0, 0.05, 0.06, 0.17, 3, 3);
        }
        m.Use(Surfaces.Gloss, Palette.Ink);
        foreach (var side in BothSides)
            m.Ball(side * 0.04, 0.165, 0.105, 0.026, 2);
    }
}
