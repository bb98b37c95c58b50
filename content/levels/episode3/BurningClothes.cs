using Content.Gags;
using Content.Pictures;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>Her Sunday dress lies ready on the bed while she does her hair.</summary>
static class BurningClothes
{
    /// <summary>The hook of its hanger; the dress runs from there to the middle of the bed.</summary>
    static readonly Spot hook = On(2.2, 4.55, 24.92, 180),
        bedside = On(3.4, 3.2, 24.15, 262);

    [Template("Levels/Ep3Lvl9Clothes")]
    static SceneObject Build()
    {
        var matches = Item(MATCH_BOX, On("kitchen/shelf").Aside(0.28));
        SceneObject gown = Prop(Gown),
            dress = Group("Sunday dress", hook, Prop(HangerAndCollar), gown).Tipped(-56),
            flames = Group(
                    "Flames",
                    hook.Shifted(0, -0.3, 0.75),
                    Effect(Trace.Fire, (0.14, 0, 0.1), 0.8).Shown(),
                    Effect(Trace.Fire, (-0.15, 0.06, -0.08), 0.9).Shown()
                )
                .Hidden(),
            match = Effect(Trace.Fire, hook.Shifted(0, -0.4, 0.95), 0.3);
        var lighting = new SceneObject("Match").With(new FireClothes { MatchStickFire = match, ClothesFire = flames });
        var smells = SheComes(On(4.7, 3.2, 21.6, 320), Enemy_States.SadToWatchTV)
            .SetsOutAfter(3)
            .Says(onHerWay: "vorla_alert")
            .Wins(LittleBlackDress(dress, gown, flames, match));
        var lit = Target("Her Sunday dress", hook.Shifted(0, -0.3, 0.55), size: (0.9, 0.5, 1.3))
            .Wants(MATCH_BOX, smells)
            .Then(Group("Lighting", default, lighting))
            .Sounds("match");
        var quilt = Group("Her quilt", hook.Shifted(0, -0.74, 0.05), Prop(Scorch, size: 0.8).Hidden());
        lit.Done.Add(
            new OnEnableObjectManipulation
            {
                time_ = 4,
                ObjFindName = quilt.Name,
                ObjToCompair = flames,
            }
        );

        var thrown = new Deed(On("kitchen/table").Put(new("Pan on the floor")));
        var looks = SheComes(On(13.6, 0, 22, 60), Enemy_States.LookAround).SetsOutAfter(2).Says("vorla_hm", "vorla_alert").Stays(25);
        var pan = Noisy(SAUCE_PAN, On("kitchen/table").Shifted(-0.3, 0.02, 0.15), EachTime(lit, Heard("crash_dishes"), looks, thrown.Done));
        return Level(
            "Ep3Lvl9Clothes",
            playerAt: Start.WestGarden,
            herDay: [.. Enumerable.Repeat<Chore>(BrushHair2, 4)],
            glimpse: hook.Shifted(0, -0.25, 0.5).Around(0.6),
            season: GameSeasonType.Snowy,
            steps:
            [
                new("Take the matches", "the kitchen, on the shelf", matches),
                new("Throw a pan on the floor", "the kitchen, on the table", thrown)
                {
                    IsOnTheWay = true,
                    Hint = "Wait in the living room till she has come down",
                },
                new("Burn her clothes", "her bedroom, on the bed", lit) { Hint = "The pan calls her as often as you throw it" },
                Hides,
            ],
            parts: [Prop(Bolster, hook.Shifted(0, -0.52, 0.3)), dress, quilt, pan, Spare(pan, lit.Done)]
        );
    }

    static readonly Material charred =
            People
                .Vorla.Dyes.With(
                    "Vorla in her burnt dress",
                    "wool: 40384E 44, F6D3B8 36",
                    "edge: 5A4A58",
                    "cream: F3E6D2",
                    "brass: FF8A2A",
                    "stocking: F6D3B8",
                    "skirt: 40384E 88, FF8A3A 12",
                    "boot: 1E1822",
                    "lining: FF6A1E"
                )
                .Cloth,
        underneath =
            People
                .Vorla.Dyes.With(
                    "Vorla in her underwear",
                    "wool: F06A9C 40, FFFFFF 4, F6D3B8 36",
                    "edge: FFFFFF",
                    "cream: FFF6EC",
                    "brass: FFFFFF",
                    "stocking: F6D3B8",
                    "skirt: 00000000",
                    "lining: 00000000",
                    "frill: 00000000"
                )
                .Cloth;

    /// <summary>All black, her dress has something. She wears it like a film star, for as long as it lasts.</summary>
    static Reel LittleBlackDress(SceneObject dress, SceneObject gown, SceneObject flames, SceneObject match)
    {
        Spot shows = On(3.75, 3.2, 23.3, 150),
            window = On(3.82, 3.2, 24.58, 180),
            middle = hook.Shifted(0, -0.35, 0.55);
        SceneObject burnt = Prop(BurntGown).Hidden(),
            blaze = Effect(Trace.Fire, middle.Up(0.1), 2.2),
            fumes = Effect(Trace.Smoke, shows.Shifted(-0.3, 0.3, -0.3), 1),
            collar = Prop(Lace).Hidden(),
            sash = Prop(Sash).Hidden(),
            left = Prop(PuffSleeve).Hidden(),
            right = Prop(PuffSleeve).Hidden(),
            fold = Prop(PulledFold, window).Hidden(),
            curtain = Prop(EveningGown).Hidden(),
            bloomers = Prop(Bloomers).Hidden();
        dress.With(burnt);
        return Film(
            8.6,
            At(0, Hide(match), Insert(middle.Around(0.65)).From(0, above: 25), Hear("fire"), Walks(bedside, 0.9, "chase")),
            At(0.9, Turns(bedside.Yaw, 0.1), Plays("clothes_finds"), Medium(dress).From(-50, above: 8), Says("vorla_scream"), Shake()),
            At(1.7, Show(blaze), Bang("explosion"), Burst(Trace.Sparks, middle, 1.4), Stain("3A3236", seconds: 0.5).By(gown)),
            At(
                2.6,
                Hide(flames, blaze, gown, "Bolster"),
                Show(burnt),
                Stands(shows),
                Plays("clothes_tries"),
                Hangs(dress, Bone.Chest, (0.58, 0.46, 0.36)),
                Medium(dress).From(8, above: 4),
                Says("vorla_sob")
            ),
            At(2.6, Reaches(Bone.RightHand, dress, 0, (0, 0.05, 0)), Wobbles(burnt, 0.08, 1, 3)),
            At(3.6, Says("vorla_hm"), Hear("boing_small")),
            At(
                4.3,
                Hide(dress),
                LetsGo(Bone.RightHand, 0),
                Dress(charred),
                Hangs(collar, Bone.NeckBend),
                Hangs(sash, Bone.Hips),
                Hangs(left, Bone.LeftArm, (0, -0.05, 0)),
                Hangs(right, Bone.RightArm, (0, -0.05, 0)),
                Show(fumes),
                Plays("clothes_poses"),
                Wide().From(14, above: -2).Room(0.84),
                Hear("star_fanfare"),
                Says("vorla_hum_2")
            ),
            // All at once it is dust. She hasn't noticed.
            At(
                5.45,
                Hide(fumes, sash, left, right),
                Dress(underneath),
                Hangs(bloomers, Bone.Hips),
                Bang("poof", 5),
                Burst(Trace.Crumbs, shows.Up(1), 1.5, "3E3844"),
                Burst(Trace.Dust, shows.Up(0.4), 1, "5A5560"),
                Pops(Prop(Ashes, shows.Up(0.02), 1).Hidden(), 1)
            ),
            At(6.15, Plays("clothes_looks"), Medium(bloomers).From(10, above: 0).Room(0.8)),
            At(6.15, Says("vorla_gasp"), Wobbles(bloomers, 0.08, 0.7, 5)),
            // There is only one thing in reach.
            At(
                7,
                Stands(window),
                Plays("clothes_grabs"),
                Reaches(Bone.RightHand, window.Shifted(0.16, 1.04, 0.3), 0),
                Medium(bloomers).From(-14, above: 0).Room(0.85),
                Show(fold),
                Hear("cloth")
            ),
            // She can wear anything.
            At(
                7.8,
                Hide("Bedroom/Curtains", bloomers, fold),
                Stands(shows),
                Plays("clothes_wears_it"),
                LooksAtCamera(),
                Hangs(curtain, Bone.Chest, (0, 0.17, 0.25), roll: -5),
                Reaches(Bone.RightHand, curtain, 0, (0.3, 0, 0)),
                Reaches(Bone.LeftHand, curtain, 0, (-0.3, 0, 0)),
                Medium().From(14, above: 0),
                Bang("whoosh", 2)
            ),
            At(7.9, Hear("star_fanfare"), Wobbles(curtain, 0.05, 0.7, 3))
        );
    }

    static void PuffSleeve(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, "40384E");
        m.Puff(0, 0, 0, 0.17, 0.17, 0.17, 2, 5);
    }

    static void Sash(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, Palette.SkyBlue);
        using (m.Stretched(1, 1, 0.85))
            m.Tube(Curve.Ring(0, 0.08, 0, 0.135, 24), 0.03, closed: true);
    }

    /// <summary>All that fire leaves of a Sunday dress.</summary>
    static void Lace(MeshBuilder m)
    {
        for (var i = 0; i < 14; i++)
        {
            var (sin, cos) = Math.SinCos(i * Math.Tau / 14);
            m.Use(Surfaces.Satin, i % 5 == 2 ? "5A4A52" : Color.White);
            m.Puff(sin * 0.1, -0.02, cos * 0.1, 0.062, 0.05, 0.062, 2, 4);
        }
        m.Use(Surfaces.Satin, Palette.SkyBlue);
        foreach (var side in BothSides)
            m.Puff(side * 0.045, -0.04, 0.135, 0.085, 0.06, 0.03, 2, 4);
    }

    /// <summary>From her hips to above her knees, with frills. She has a heart after all, and more than one.</summary>
    static void Bloomers(MeshBuilder m)
    {
        const double Knee = -0.3;
        m.Use(Surfaces.Satin, "FFF6EC");
        m.Puff(0, -0.02, 0, 0.4, 0.3, 0.34, 2.4, 8);
        foreach (var side in BothSides)
        {
            var x = side * 0.105;
            m.Use(Surfaces.Satin, "FFF6EC");
            m.Puff(x, -0.15, 0, 0.235, 0.34, 0.27, 2.3, 8);
            m.Use(Surfaces.Satin, "FF8FB4");
            m.Tube(Curve.Ring(x, Knee, 0, 0.068, 16), 0.018, closed: true);
            m.Use(Surfaces.Satin, Color.White);
            for (var i = 0; i < 12; i++)
                m.Ball(x + Math.Sin(i * Math.Tau / 12) * 0.085, Knee - 0.035, Math.Cos(i * Math.Tau / 12) * 0.085, 0.05, 2);
        }
        m.Use(Surfaces.Satin, "E8304A");
        foreach (
            var (x, y, z, yaw) in (ReadOnlySpan<(double, double, double, double)>)
                [(-0.13, -0.14, 0.136, -8), (0.13, -0.14, 0.136, 8), (0, 0.03, 0.17, 0), (-0.19, 0.0, 0.11, -50), (0.19, 0.0, 0.11, 50)]
        )
            using (m.At(x, y, z, yaw))
                Heart(m);

        static void Heart(MeshBuilder m)
        {
            foreach (var side in BothSides)
                using (m.Tipped(side * 0.016, 0, 0, roll: side * -42))
                    m.Puff(0, 0, 0, 0.042, 0.085, 0.022, 2, 4);
        }
    }

    /// <summary>The hem of the curtain behind her, drawn across her right hip.</summary>
    static void PulledFold(MeshBuilder m)
    {
        m.Use(Surfaces.Drape, Palette.Mustard);
        m.Sheet(
            48,
            8,
            (u, v) =>
                new(
                    (float)(0.1 + 0.55 * u),
                    (float)(1.06 + 0.35 * u * u - v * (0.75 + 0.5 * u)),
                    (float)(0.33 - 0.55 * u + (0.012 + 0.035 * v) * Math.Sin(u * 6 * Math.Tau))
                ),
            flipped: true
        );
    }

    /// <summary>A curtain, pole and all. Its origin is the middle of the pole.</summary>
    static void EveningGown(MeshBuilder m)
    {
        const double Half = 0.36;
        const int Folds = 6;
        m.Use(Surfaces.Wood, Palette.DarkWalnut);
        m.Bar((-Half - 0.1, 0, 0), (Half + 0.1, 0, 0), 0.02, 10);
        m.Use(Surfaces.Metal, Palette.Brass);
        foreach (var side in BothSides)
            m.Ball(side * (Half + 0.13), 0, 0, 0.085, 4);
        for (var i = 0; i <= Folds; i++)
            using (m.At(-Half + i * 2 * Half / Folds, -0.02, 0, yaw: 90))
            using (m.Tipped(0, 0, 0, pitch: 90))
                m.Tube(Curve.Ring(0, 0, 0, 0.038, 14), 0.008, closed: true);
        Cloth(Palette.Mustard, 0, 0.93);
        Cloth(Palette.Plum, 0.93, 1);

        void Cloth(Color color, double from, double to)
        {
            m.Use(Surfaces.Drape, color);
            m.Sheet(
                Folds * 6,
                14,
                (u, v) =>
                {
                    var down = from + (to - from) * v;
                    // Drawn in at her waist, and as wide as a ball gown below.
                    var wide = Half * (1 - 0.3 * Math.Exp(-Math.Pow((down - 0.36) / 0.16, 2)) + 0.35 * down * down);
                    var across = u * 2 - 1;
                    return new(
                        (float)(across * wide),
                        (float)(-0.055 - down * 1.15 - 0.02 * Math.Cos(u * Folds * Math.Tau) * (1 - down)),
                        (float)(0.035 * Math.Cos(u * Folds * Math.Tau) - 0.12 * across * across)
                    );
                },
                1,
                1.15,
                flipped: true
            );
        }
    }

    static void HangerAndCollar(MeshBuilder m)
    {
        Hanger(m);
        m.Use(Surfaces.Satin, Color.White);
        for (var i = -3; i <= 3; i++)
            m.Puff(i * 0.04, -0.2 + i * i * 0.009, 0.08 - i * i * 0.005, 0.07, 0.09, 0.04, 2, 3);
        m.Use(Surfaces.Satin, Palette.SkyBlue);
        m.Puff(-0.04, -0.23, 0.11, 0.08, 0.055, 0.03, 2, 3);
        m.Puff(0.04, -0.23, 0.11, 0.08, 0.055, 0.03, 2, 3);
    }

    static void Hanger(MeshBuilder m)
    {
        m.Use(Surfaces.Metal, Palette.Brass);
        m.Tube(Curve.Through(4, (0, -0.12, 0), (0, -0.04, 0), (0.04, 0.01, 0), (0, 0.06, 0), (-0.04, 0.02, 0)), 0.009);
        m.Use(Surfaces.Satin, Palette.Pine);
        m.Tube(Curve.Line((0, -0.11, 0), (0.25, -0.23, 0), (-0.25, -0.23, 0)), 0.016, closed: true);
    }

    static void Gown(MeshBuilder m) => Gown(m, Palette.SkyBlue, Color.White, Color.White);

    /// <summary>Its hem still glows.</summary>
    static void BurntGown(MeshBuilder m) => Gown(m, "40384E", "FF8A3A", Palette.SkyBlue);

    static void Gown(MeshBuilder m, Color cloth, Color hem, Color belt)
    {
        using (m.Stretched(1, 1, 0.45))
        {
            m.Use(Surfaces.Satin, cloth);
            m.Lathe(
                0,
                0,
                0,
                [(0, -1.2), (0.45, -1.2), (0.38, -0.9), (0.12, -0.56), (0.19, -0.32), (0.18, -0.2), (0, -0.14)],
                32,
                angle => 1 + 0.09 * Math.Sin(angle * 8),
                exact: true
            );
            m.Puff(-0.25, -0.27, 0, 0.2, 0.22, 0.4, 2, 4);
            m.Puff(0.25, -0.27, 0, 0.2, 0.22, 0.4, 2, 4);
            m.Use(Surfaces.Satin, belt);
            m.Tube(Curve.Ring(0, -0.56, 0, 0.13, 16), 0.035, closed: true);
            m.Use(Surfaces.Satin, hem);
            for (var i = 0; i < 22; i++)
                m.Ball(Math.Sin(i * Math.Tau / 22) * 0.45, -1.2, Math.Cos(i * Math.Tau / 22) * 0.45, 0.13, 4);
        }
    }

    static void Bolster(MeshBuilder m)
    {
        m.Use(Surfaces.Fabric, Palette.Ivory);
        using (m.Tipped(0, 0, 0, pitch: 34))
            m.Puff(0, 0, 0, 0.7, 0.34, 0.7, 3, 5);
    }

    /// <summary>The dress has burnt itself into the quilt, sleeves and all.</summary>
    static void Scorch(MeshBuilder m)
    {
        (double X, double Y)[] half =
        [
            (0.08, -0.12),
            (0.2, -0.14),
            (0.36, -0.2),
            (0.35, -0.36),
            (0.2, -0.36),
            (0.13, -0.56),
            (0.36, -0.9),
            (0.46, -1.2),
        ];
        m.Use(Surfaces.Matt, "2E2830");
        using (m.Tipped(0, 0, 0, pitch: -90))
            m.Plate([.. half, .. half.Reverse().Select(point => (-point.X, point.Y))], 0, 0.012);
    }

    static void Ashes(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, "2E2830");
        m.Lathe(0, 0, 0, [(0.45, 0), (0.3, 0.02), (0, 0.05)], 24, angle => 1 + 0.15 * Math.Sin(angle * 5), exact: true);
    }
}
