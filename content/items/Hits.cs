using Content.Gags;
using Content.Pictures;
using static Content.Gags.GagWords;

namespace Content.Items;

/// <summary>What becomes of a thing that hits her: soft ones burst and stick, hard ones bounce off. Places count from her feet.</summary>
static class Hits
{
    const string Her = "Neighbor/DameVorla",
        Icing = "FF8CC0",
        Sponge = "A8683C",
        Fumes = "B4B43C",
        Lightning = "8FE8FF";

    [ResourceTable]
    static IEnumerable<(string, Func<object?>)> Templates() =>
        from item in ForHer.Thrown
        from bone in new[] { Bone.Head, Bone.Chest }
        let name = $"{item} on her {bone}"
        select ("Hits/" + name, new Func<object?>(() => Hit(item, OfHer(bone)).Build(name, handsBack: false).Object));

    static Role OfHer(Bone bone) => new() { path = Her, bone = bone };

    static Reel Hit(ItemName item, Role where) =>
        item switch
        {
            ItemName.TOMATO => Bursts(
                "splat",
                Trace.Crumbs,
                pieces: (TomatoSlice, 6),
                overEye: TomatoSlice,
                onBun: TomatoTop,
                then: "hit_at_the_spa"
            ),
            ItemName.EGG => Bursts("egg_splat", Trace.Splat, pieces: (EggShell, 1), overEye: FriedEgg, onBun: ChickInAShell),
            // What stays of a cake on her front, her own clips show.
            ItemName.CAKE when where.bone == Bone.Head => Crowns(where),
            ItemName.CAKE => Film(1.5, Spatter(where, Trace.Splat, Icing), Spatter(where, Trace.Crumbs, Sponge)),
            ItemName.SAUCE_PAN when where.bone == Bone.Head => Boils(where),
            ItemName.STINKBOMB => Reeks(where),
            ItemName.TASER => Zaps(where),
            _ => Bounces(where, Prop(item, size: 1.8).Hidden()),
        };

    static Cue Spatter(Role where, Trace trace, Color? color = null) =>
        Hangs(Effect(trace, default, 1, color), where, (0, where.bone == Bone.Head ? 0.34 : 0.1, 0));

    /// <summary>Closer, for the last turn. By then she looks at him.</summary>
    static Cue Closer(double second, double from, params Role[] things) =>
        At(second, CloseUp(things).By(Her).From(from, above: 2).Room(1.03));

    /// <summary>It flies to pieces, and what goes up comes down on her bun and her glasses. She walks on, shaking her fist back at him.</summary>
    static Reel Bursts(
        string sound,
        Trace spray,
        (Action<MeshBuilder> Shape, int Count) pieces,
        Action<MeshBuilder> overEye,
        Action<MeshBuilder> onBun,
        string? then = null
    )
    {
        var head = OfHer(Bone.Head);
        SceneObject hat = Prop(onBun, size: 1.3).Hidden(),
            left = Prop(overEye).Hidden(),
            right = Prop(overEye).Hidden();
        return Film(
            6,
            At(0, Hear(sound), Spatter(head, Trace.Pow), Spatter(head, spray, Palette.Sun), Event("Trigger", "Pelted").By(Her)),
            At(
                0,
                [
                    .. Enumerable
                        .Range(0, pieces.Count)
                        .Select(i => Scatters(Prop(pieces.Shape, size: 1.2).Hidden(), On(0, 0.02, 0, 30 + i * 60))),
                ]
            ),
            At(0.3, LooksRoundAt("CameraPivot/His eyes").By(Her)),
            ComesDown(hat, 0.7, Bone.Hair, (0, 0.27, -0.03)),
            ComesDown(left, 1.05, Bone.Glasses, (-0.075, 0.015, 0.06)),
            ComesDown(right, 1.2, Bone.Glasses, (0.075, 0.015, 0.06)),
            then == null ? new() : At(1.6, Plays(then), Event("SetFaceAnimationWeight", 0f)).By(Her),
            // Is he still there?
            then == null
                ? new()
                : At(2.35, Hangs(left, OfHer(Bone.Glasses), (-0.105, -0.08, 0.04)), Hear("squeak_toy", 0.4)),
            At(3.8, LooksAway().By(Her)),
            At(5.4, Shrinks(hat), Shrinks(left), Shrinks(right))
        );

        Cue Scatters(SceneObject bit, Spot way) =>
            At(0, Hangs(bit, head, way.Up(0.25).Ahead(0.2)), Flies(bit, way.Ahead(1.3), 0.9, arc: 1, spin: 500), At(0.9, Hide(bit)));

        Cue ComesDown(SceneObject bit, double second, Bone on, Spot at) =>
            At(
                0,
                Hangs(bit, head, (at.At.X * 3, 0.4, 0)),
                FliesOnto(bit, OfHer(on), second - 0.12, arc: 0.6, spin: 720, above: at.At.Y),
                At(second, Hangs(bit, OfHer(on), at), Hear("splat", 0.5), Wobbles(bit, 0.3, 0.4, 6))
            );
    }

    /// <summary>The cake swallows her bun, and its candle burns on: a party.</summary>
    static Reel Crowns(Role head)
    {
        SceneObject cake = Prop(CakeHat).Hidden(),
            horn = Prop(PartyHorn).Hidden();
        return Film(
            6.6,
            At(0, Hangs(Effect(Trace.Splat, size: 0.6, color: Icing), head, (0, 0.42, 0))),
            At(0, Hangs(cake, OfHer(Bone.Hair), (0, 0.03, -0.02)), Wobbles(cake, 0.4, 1, 4)),
            At(1.35, Plays("hit_parties").By(Her)),
            At(1.6, Hangs(horn, head, On(0, 0.037, 0.175, 24)), Grows(horn, new Vector3(1.3f, 1.3f, 0.25f), 0)),
            Closer(1.62, -14, horn).Room(1.05),
            At(1.85, Grows(horn, 1.3, 0.15), Hear("squeak_toy"), Hear("whoopee", 0.5)),
            At(2.25, Grows(horn, new Vector3(1.3f, 1.3f, 0.4f), 0.12)),
            At(2.45, Grows(horn, new Vector3(1.3f, 1.3f, 1.4f), 0.15), Hear("squeak_toy"), Hear("whoopee", 0.5)),
            At(3.3, Shrinks(horn), Hangs(Effect(Trace.EarSteam), head, (0, 0.14, 0))),
            At(3.7, Hide(horn)),
            At(6.1, Shrinks(cake))
        );
    }

    /// <summary>It comes down on her bun like on a stove, and her temper is hot enough for what is in it.</summary>
    static Reel Boils(Role head)
    {
        SceneObject pan = Prop(ItemName.SAUCE_PAN, size: 2.3).Hidden(),
            corn = Prop(Corn).Hidden(),
            popcorn = Prop(Popcorn).Hidden(),
            last = Prop(PieceOfPopcorn, size: 1.4).Hidden(),
            steam = Effect(Trace.EarSteam, size: 1.2);
        SceneObject[] flying = [.. Enumerable.Range(0, 12).Select(_ => Prop(PieceOfPopcorn).Hidden())];
        Spot onStove = On(0, 0.255, -0.02, -100);
        return Film(
            7,
            At(0, Spatter(head, Trace.Pow), Spatter(head, Trace.Crumbs, Palette.Sun)),
            At(0, Hangs(pan, head, (0, 0.5, 0)), FliesOnto(pan, head, 0.65, arc: 0.5, spin: 720, above: 0.6)),
            At(
                0.68,
                Hangs(pan, OfHer(Bone.Hair), onStove),
                Hangs(corn, OfHer(Bone.Hair), onStove),
                Hear("gong"),
                Wobbles(pan, 0.2, 0.5, 7)
            ),
            At(0.75, Plays("hit_heats_up").By(Her), Stain("ffc4b8", Stained.Face, 0.7).By(Her)),
            At(1, Hangs(steam, head, (0, 0.14, 0)), Hear("boil")),
            At(1.5, Hide(corn), Hangs(popcorn, OfHer(Bone.Hair), onStove), Pops(popcorn, 1, 0.2), Bang("poof", 3)),
            At(1.5, CloseUp(pan).By(Her).From(16, above: 2).Room(1.05)),
            At(1.5, [.. flying.Select((piece, i) => At(i * 0.13, Pop(piece, On(0, 0.3, 0, i * 140))))]),
            // Well, if it is there.
            At(2, Hide(steam), Hangs(last, head, (-0.1, 0.75, 0.15)), FliesOnto(last, head, 0.28, arc: 0.12, spin: 300, above: 0.06)),
            At(2.28, Hangs(last, head, (-0.02, 0.02, 0.2)), Reaches(Bone.LeftHand, last, 0.1, (-0.03, -0.03, 0)).By(Her)),
            At(2.28, Hear("eat"), Plays("hit_eats_popcorn").By(Her), Stain("ffe6e0", Stained.Face, 0.3).By(Her)),
            At(4, Hide(last), LetsGo(Bone.LeftHand).By(Her)),
            At(6.3, Shrinks(pan), Shrinks(popcorn))
        );

        Cue Pop(SceneObject piece, Spot way) =>
            At(
                0,
                Hangs(piece, OfHer(Bone.Hair), (0, 0.5, 0)),
                Flies(piece, way.Up(1.5).Ahead(0.9), 0.9, arc: 0.75, spin: 400),
                Hear("drop", 0.3),
                At(0.9, Hide(piece))
            );
    }

    /// <summary>She reeks. Somebody likes that.</summary>
    static Reel Reeks(Role where)
    {
        SceneObject skunk = Prop(Skunk, size: 1.3).Hidden(),
            hearts = Prop(Hearts).Hidden();
        Spot beside = On(-0.255, 0.05, 0.05, 8);
        return Film(
            6.5,
            At(0, Hear("whoopee"), Spatter(where, Trace.Dust, Fumes)),
            At(0.35, Plays("hit_sniffs_herself").By(Her)),
            At(
                1.1,
                Hangs(skunk, OfHer(Bone.Hips), On(-0.8, 0.35, 0.2)),
                FliesOnto(skunk, OfHer(Bone.Head), 0.3, arc: 0.2, above: 0.06),
                Hear("squeak_toy")
            ),
            At(
                1.4,
                Hangs(skunk, OfHer(Bone.Head), beside),
                Wobbles(skunk, 0.15, 0.4, 6),
                Hear("boing_small"),
                Plays("hit_is_hugged").By(Her)
            ),
            At(1.4, CloseUp().By(Her).From(2, above: 2).Room(0.84)),
            At(1.7, Hangs(hearts, skunk, (0, 0.12, 0.02)), Pops(hearts, 1, 0.3), Hear("desk_bell")),
            At(
                2.1,
                Plays("hit_is_loved").By(Her),
                Reaches(Bone.RightHand, OfHer(Bone.Head), 0.12, (0.06, 0.05, 0.27)).By(Her),
                Wobbles(hearts, 0.12, 0.8, 3)
            ),
            At(5.4, LetsGo(Bone.RightHand).By(Her), Shrinks(hearts)),
            At(5.8, Shrinks(skunk))
        );
    }

    /// <summary>Her bones light up. Then she is done, on both sides.</summary>
    static Reel Zaps(Role where)
    {
        SceneObject bones = Prop(School.Looks.Bones).Hidden(),
            bolts = Prop(School.Looks.Bolts).Hidden(),
            left = Prop(Toast).Hidden(),
            right = Prop(Toast).Hidden(),
            bitten = Prop(BittenToast, size: 1.25).Hidden(),
            smoke = Effect(Trace.Smoke, default, 0.9);
        Spot slot = (0.055, 0.19, -0.03),
            atHerMouth = On(-0.13, -0.1, 0.2, -12),
            held = On(-0.27, -0.08, 0.2, -8);
        Color dark = "3A2C6E";
        return Film(
            6.5,
            At(0, Hear("stun_gun"), Spatter(where, Trace.Sparks, Lightning), Wobbles(Her, 0.12, 0.9, 9)),
            At(0, Hangs(bolts, OfHer(Bone.Chest)), Hangs(bones, OfHer(Bone.Chest))),
            At(0, Stain(dark).By(Her)),
            At(0.2, Hide(bones), Stain(Color.White).By(Her)),
            At(0.35, Show(bones), Stain(dark).By(Her)),
            At(0.5, Hide(bones), Stain(Color.White).By(Her), Spatter(where, Trace.Sparks, Lightning)),
            At(0.65, Show(bones), Stain(dark).By(Her)),
            At(0.85, Hide(bones, bolts), Stain(Color.White).By(Her)),
            At(0.85, Dusted("57505E", 0.62, Stained.Face).By(Her), Plays("hit_done").By(Her)),
            At(0.85, Hangs(smoke, OfHer(Bone.Head), (0, 0.4, 0)), Hear("poof")),
            At(1.25, Hear("desk_bell"), Hangs(left, OfHer(Bone.Hair), slot), Hangs(right, OfHer(Bone.Hair), (-0.055, 0.19, 0.02))),
            At(
                1.25,
                Hide(smoke),
                Pops(left, 1.35, 0.2),
                Grows(right, 1.2, 0),
                FliesOnto(right, OfHer(Bone.Head), 0.5, arc: 0.55, spin: 360)
            ),
            At(1.75, Hangs(right, OfHer(Bone.Head), atHerMouth), Reaches(Bone.LeftHand, right, 0.1, (-0.06, 0.02, 0)).By(Her)),
            At(1.75, Plays("hit_breakfasts").By(Her)),
            Closer(1.75, 10, right),
            At(2.05, Hide(right), Hangs(bitten, OfHer(Bone.Head), held), Hear("eat")),
            At(2.05, Reaches(Bone.LeftHand, bitten, 0, (-0.06, 0.02, 0)).By(Her)),
            At(5.6, Shrinks(left), Shrinks(bitten), LetsGo(Bone.LeftHand).By(Her))
        );
    }

    static Cue Shrinks(SceneObject thing) => Grows(thing, 0.01, 0.4).Eased(Ease.InQuad);

    static Reel Bounces(Role where, SceneObject thing)
    {
        Spot lands = (0.8, 0.05, 0.1);
        return Film(
            5,
            At(
                0,
                Spatter(where, Trace.Pow),
                Wobbles(Her, 0.22, 0.7, 4),
                Hangs(thing, where, (0, where.bone == Bone.Head ? 0.62 : 0.1, 0.1))
            ),
            At(0.1, Flies(thing, lands, 1.1, arc: 1, spin: 720)),
            At(1.2, Hear("drop"), Flies(thing, lands.Ahead(0.2), 0.25, arc: 0.12, spin: 0)),
            where.bone == Bone.Head ? At(0.4, Hangs(Effect(Trace.Stars), where, (0, 0.4, 0))) : new(),
            At(4.5, Shrinks(thing))
        );
    }

    /// <summary>Still hard, in a pan that stands at 0.</summary>
    static void Corn(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "FFC21E");
        for (var i = 0; i < 26; i++)
        {
            var (sin, cos) = Math.SinCos(i * 2.4);
            var away = 0.15 * Math.Sqrt(i / 26.0);
            m.Ball(cos * away, 0.29 - away * away * 2, sin * away, 0.05, 2);
        }
    }

    /// <summary>More than the pan holds.</summary>
    static void Popcorn(MeshBuilder m)
    {
        for (var i = 0; i < 56; i++)
        {
            var (sin, cos) = Math.SinCos(i * 2.4);
            var away = 0.27 * Math.Sqrt(i / 56.0);
            using var piece = m.Tipped(cos * away, 0.43 - away * away * 3 + i % 3 * 0.015, sin * away, pitch: i * 50, yaw: i * 77);
            PieceOfPopcorn(m);
        }
    }

    static void PieceOfPopcorn(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, "FFFAE8");
        for (var i = 0; i < 4; i++)
        {
            var (sin, cos) = Math.SinCos(i * Math.Tau / 4);
            m.Ball(cos * 0.024, i % 2 * 0.012, sin * 0.024, 0.052, 2);
        }
        m.Use(Surfaces.Gloss, "FFB81F");
        m.Ball(0, -0.012, 0, 0.046, 2);
        m.Ball(0, 0.028, 0, 0.026, 2);
    }

    /// <summary>Its origin is in its head. It hugs somebody on its right, and sees hearts.</summary>
    static void Skunk(MeshBuilder m)
    {
        Color fur = "2B2740",
            stripe = "FFFDF4";
        m.Use(Surfaces.Satin, fur);
        m.Puff(0, 0, 0, 0.21, 0.19, 0.19, 2, 8);
        m.Puff(-0.04, -0.2, -0.03, 0.2, 0.28, 0.18, 2, 8);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            m.Ball(side * 0.075, 0.085, -0.01, 0.06, 4);
        // Both arms go round her neck.
        m.Tube(Curve.Through(5, (0.02, -0.13, 0.05), (0.12, -0.16, 0.12), (0.26, -0.15, 0.1)), 0.03, 10);
        m.Puff(-0.06, -0.33, 0.07, 0.08, 0.06, 0.12, 2, 4);
        m.Puff(0.05, -0.32, 0.07, 0.08, 0.06, 0.12, 2, 4);
        // Its tail is as large as the rest of it.
        var tail = Curve.Through(
            6,
            (-0.06, -0.3, -0.08),
            (-0.19, -0.31, -0.12),
            (-0.27, -0.14, -0.12),
            (-0.21, 0.06, -0.1),
            (-0.25, 0.2, -0.09),
            (-0.33, 0.23, -0.08)
        );
        m.Tube(tail, 0.105, 16, swell: Bushy);
        m.Use(Surfaces.Satin, stripe);
        m.Tube([.. tail.Select(at => at + new Vector3(0, 0, 0.066f))], 0.05, 12, swell: Bushy);
        m.Puff(0, 0.065, 0.045, 0.055, 0.1, 0.13, 2, 5);
        m.Puff(-0.04, -0.2, 0.045, 0.1, 0.2, 0.06, 2, 6);
        m.Puff(0, -0.04, 0.085, 0.11, 0.08, 0.07, 2, 6);
        m.Use(Surfaces.Gloss, "FF7FA6");
        m.Ball(0, -0.018, 0.125, 0.036, 4);
        m.Use(Surfaces.Gloss, "FF3D78");
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            using (m.Tipped(side * 0.056, 0.022, 0.083, pitch: -4, yaw: side * 20))
                Heart(m, 0.075);

        static double Bushy(double along) => Math.Sqrt(Math.Sin((0.04 + 0.945 * along) * Math.PI));
    }

    static void Hearts(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "FF3D78");
        foreach (var (x, y, size) in (ReadOnlySpan<(double, double, double)>)[(-0.12, 0.05, 0.09), (-0.06, 0.18, 0.15), (-0.2, 0.17, 0.08)])
            using (m.Tipped(x, y, 0, roll: -x * 90))
                Heart(m, size);
    }

    public static void Heart(MeshBuilder m, double size) =>
        m.Plate(
            [
                .. Enumerable
                    .Range(0, 24)
                    .Select(i =>
                    {
                        var t = i * Math.Tau / 24;
                        var up = 13 * Math.Cos(t) - 5 * Math.Cos(2 * t) - 2 * Math.Cos(3 * t) - Math.Cos(4 * t);
                        return (16 * Math.Pow(Math.Sin(t), 3) * size / 32, up * size / 32);
                    }),
            ],
            0,
            size * 0.2,
            size * 0.06,
            hasBack: true
        );

    /// <summary>It stands on its edge.</summary>
    static void Toast(MeshBuilder m) => Bread(m, slice);

    /// <summary>The corner at her mouth is gone.</summary>
    static void BittenToast(MeshBuilder m) =>
        Bread(
            m,
            [
                .. slice[..4],
                .. Enumerable
                    .Range(0, 19)
                    .Select(i =>
                    {
                        // Three teeth wide.
                        var (sin, cos) = Math.SinCos((-96 - i * 5) * Math.PI / 180);
                        var away = 0.098 + 0.018 * Math.Abs(Math.Sin(i * Math.PI / 6));
                        return (0.1 + cos * away, 0.205 + sin * away);
                    }),
                .. slice[11..],
            ]
        );

    static void Bread(MeshBuilder m, (double X, double Y)[] shape)
    {
        m.Use(Surfaces.Satin, "A85F26");
        Slice(1, 0.026, 0.012);
        m.Use(Surfaces.Matt, "F6CE86");
        Slice(0.85, 0.03, 0.005);
        m.Use(Surfaces.Gloss, "FFE14A");
        m.Box(-0.025, 0.05, 0.03, 0.055, 0.05, 0.014, 0.006);

        void Slice(double size, double thick, double bevel) =>
            m.Plate([.. shape.Select(at => (at.X * size, at.Y * size + 0.1 * (1 - size)))], -thick, thick, bevel, hasBack: true);
    }

    static readonly (double X, double Y)[] slice =
    [
        (-0.068, 0),
        (0.068, 0),
        (0.084, 0.006),
        (0.09, 0.022),
        (0.091, 0.1),
        (0.106, 0.122),
        (0.114, 0.148),
        (0.106, 0.178),
        (0.084, 0.199),
        (0.045, 0.21),
        (0, 0.213),
        (-0.045, 0.21),
        (-0.084, 0.199),
        (-0.106, 0.178),
        (-0.114, 0.148),
        (-0.106, 0.122),
        (-0.091, 0.1),
        (-0.09, 0.022),
        (-0.084, 0.006),
    ];

    /// <summary>It stands upright, and shows its pips on both sides.</summary>
    static void TomatoSlice(MeshBuilder m)
    {
        using var upright = m.Tipped(0, 0, 0, pitch: 90);
        m.Use(Surfaces.Gloss, "D81E12");
        m.Lathe(0, 0, 0, [(0, -0.014), (0.07, -0.014), (0.08, 0), (0.07, 0.014), (0, 0.014)], 20);
        m.Use(Surfaces.Gloss, "FF8468");
        m.Lathe(0, 0, 0, [(0, -0.017), (0.066, -0.015), (0.066, 0.015), (0, 0.017)], 20);
        for (var i = 0; i < 3; i++)
            using (m.At(0, 0, 0, yaw: i * 120))
            {
                m.Use(Surfaces.Gloss, "E0401E");
                m.Puff(0, 0, 0.036, 0.064, 0.042, 0.042, 2, 4);
                m.Use(Surfaces.Gloss, "FFE68A");
                for (var seed = -1; seed <= 1; seed++)
                    m.Puff(seed * 0.017, 0, 0.037 - seed * seed * 0.006, 0.009, 0.05, 0.017, 2, 2);
            }
    }

    static void TomatoTop(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "E8281A");
        m.Puff(0, 0.035, 0, 0.25, 0.19, 0.25, 2.2, 8);
        // Its leaves lie on it.
        m.Use(Surfaces.Satin, "3E8E2E");
        m.Bar((0, 0.1, 0), (0.02, 0.185, 0), 0.014);
        for (var i = 0; i < 5; i++)
            using (m.Tipped(0, 0.137, 0, pitch: 9, yaw: i * 72))
                m.Puff(0, 0, 0.045, 0.045, 0.022, 0.11, 2, 3);
    }

    static void FriedEgg(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "FFFDF4");
        m.Puff(0, 0, 0, 0.16, 0.15, 0.025, 2, 4);
        m.Puff(0.02, -0.06, 0, 0.06, 0.11, 0.022, 2, 3);
        m.Use(Surfaces.Gloss, "FFA400");
        m.Puff(0, 0.005, 0, 0.1, 0.1, 0.07, 2, 4);
    }

    static void EggShell(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, "FFFDF4");
        m.Lathe(0, 0, 0, [(0, 0.02), (0.07, 0), (0.062, 0.05), (0.035, 0.09), (0, 0.1)]);
        for (var i = 0; i < 7; i++)
            using (m.At(0, 0, 0, yaw: i * 360 / 7.0))
                m.Plate([(0, -0.04), (0.032, 0.005), (-0.032, 0.005)], 0.06, 0.066, 0.001, hasBack: true);
    }

    static void ChickInAShell(MeshBuilder m)
    {
        using (m.Tipped(0, 0.06, 0, pitch: 180))
        using (m.Stretched(1.5, 1, 1.5))
            EggShell(m);
        m.Use(Surfaces.Satin, "FFD21F");
        m.Ball(0, 0.09, 0, 0.16, 4);
        m.Ball(0, 0.19, 0.03, 0.125, 4);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            m.Use(Surfaces.Satin, "FFD21F");
            using (m.Tipped(side * 0.1, 0.13, 0, roll: side * 35))
                m.Puff(0, 0, 0, 0.1, 0.04, 0.06, 2, 2);
            m.Use(Surfaces.Gloss, Palette.Ink);
            m.Ball(side * 0.03, 0.205, 0.082, 0.028, 2);
        }
        m.Use(Surfaces.Gloss, "F0601A");
        m.Puff(0, 0.175, 0.1, 0.045, 0.03, 0.06, 2, 2);
    }

    /// <summary>Blown up to its full length, ahead.</summary>
    static void PartyHorn(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Color.White);
        m.Bar((0, 0, -0.03), (0, 0, 0.025), 0.0075);
        for (var i = 0; i < 8; i++)
        {
            m.Use(Surfaces.Satin, i % 2 == 0 ? Palette.Sun : Palette.Teal);
            m.Bar((0, 0, i * 0.045 + 0.02), (0, 0, i * 0.045 + 0.065), 0.013 + i * 0.0022, 16);
        }
        m.Use(Surfaces.Matt, Palette.Pink);
        m.Puff(0, 0.015, 0.41, 0.075, 0.09, 0.09, 2, 8);
    }

    /// <summary>It has burst on her: two tiers that slide apart, and the icing runs down over her bun.</summary>
    static void CakeHat(MeshBuilder m)
    {
        Tier(0.225, 0, 0, roll: 7);
        Tier(0.165, 0.03, 0.14, roll: -14);
        using var leans = m.Tipped(0.06, 0.28, 0, roll: -24);
        m.Use(Surfaces.Satin, "7CCBF5");
        m.Bar((0, 0, 0), (0, 0.17, 0), 0.018, 12);
        m.Use(Surfaces.Glow, Palette.Sun);
        m.Puff(0, 0.215, 0, 0.05, 0.1, 0.05, 2, 7);

        void Tier(double radius, double aside, double height, double roll)
        {
            using var askew = m.Tipped(aside, height, 0, roll: roll);
            m.Use(Surfaces.Satin, Sponge);
            m.Lathe(0, 0, 0, Curve.Soft(3, (0, 0), (radius * 0.9, 0), (radius, 0.03), (radius, 0.11)), 40, exact: true);
            m.Use(Surfaces.Satin, Palette.Ivory);
            m.Tube(Curve.Ring(0, 0.055, 0, radius, 40), 0.012, 8, closed: true);
            m.Use(Surfaces.Icing, Icing);
            m.Sheet(96, 12, (round, down) => Runs(round * Math.Tau, down, radius), flipped: true, closed: true);
            for (var i = 0; i < 7; i++)
                using (m.At(0, 0, 0, yaw: i * 360 / 7.0 + 20))
                {
                    m.Use(Surfaces.Gloss, i % 2 == 0 ? Palette.Tomato : Palette.Ivory);
                    m.Ball(0, 0.17, radius - 0.035, 0.055, 6);
                }
        }

        // From the middle to the rim, over it, and down in tongues with a thick end.
        static Vector3 Runs(double angle, double down, double radius)
        {
            var tongue = Math.Pow(0.5 + 0.5 * Math.Cos(angle * 7 + Math.Sin(angle * 2)), 1.6) * (0.75 + 0.4 * Math.Sin(angle * 3 + 1));
            const double Rim = 0.4;
            var (away, height) =
                down < Rim
                    ? (radius * 1.04 * Math.Sin(down / Rim * Math.PI / 2), 0.115 + 0.04 * Math.Cos(down / Rim * Math.PI / 2))
                    : (
                        radius * 1.04 + 0.016 * Math.Sin((down - Rim) / (1 - Rim) * Math.PI) - (down == 1 ? 0.02 : 0),
                        0.115 - (0.035 + 0.13 * tongue) * (down - Rim) / (1 - Rim)
                    );
            return new((float)(Math.Sin(angle) * away), (float)height, (float)(Math.Cos(angle) * away));
        }
    }
}
