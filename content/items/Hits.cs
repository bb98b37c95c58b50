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
        Fumes = "8FD02C",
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
            ItemName.TOMATO => Bursts("splat", Trace.Crumbs, pieces: (TomatoSlice, 6), overEye: TomatoSlice, onBun: TomatoTop),
            ItemName.EGG => Bursts("egg_splat", Trace.Splat, pieces: (EggShell, 1), overEye: FriedEgg, onBun: ChickInAShell),
            // What stays of a cake on her front, her own clips show.
            ItemName.CAKE when where.bone == Bone.Head => Crowns(where),
            ItemName.CAKE => Film(1.5, Spatter(where, Trace.Splat, Icing), Spatter(where, Trace.Crumbs, Sponge)),
            ItemName.SAUCE_PAN when where.bone == Bone.Head => Helmets(where),
            ItemName.STINKBOMB => Reeks(where),
            ItemName.TASER => Zaps(where),
            _ => Bounces(where, Prop(item, size: 1.8).Hidden()),
        };

    static Cue Spatter(Role where, Trace trace, Color? color = null) =>
        Hangs(Effect(trace, default, 1, color), where, (0, where.bone == Bone.Head ? 0.34 : 0.1, 0));

    /// <summary>It flies to pieces, and what goes up comes down on her bun and her glasses. She walks on, shaking her fist back at him.</summary>
    static Reel Bursts(
        string sound,
        Trace spray,
        (Action<MeshBuilder> Shape, int Count) pieces,
        Action<MeshBuilder> overEye,
        Action<MeshBuilder> onBun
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
            At(2.2, Hear("squeak_shoe"), FliesOnto(right, OfHer(Bone.RightFoot), 0.6, arc: 0, spin: 200).Eased(Ease.InQuad)),
            At(2.9, Hide(right)),
            At(3.8, LooksAway().By(Her)),
            At(5.4, Shrinks(hat), Shrinks(left))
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

    /// <summary>The cake swallows her bun, and its candle burns on.</summary>
    static Reel Crowns(Role head)
    {
        var cake = Prop(CakeHat).Hidden();
        return Film(
            6.6,
            At(0, Spatter(head, Trace.Splat, Icing), Spatter(head, Trace.Crumbs, Sponge)),
            At(0, Hangs(cake, OfHer(Bone.Hair), (0, 0.03, -0.02)), Wobbles(cake, 0.4, 1, 4)),
            At(3.3, Hangs(Effect(Trace.EarSteam), head, (0, 0.14, 0))),
            At(6.1, Shrinks(cake))
        );
    }

    /// <summary>It goes up, she looks after it, and it comes down over her bun.</summary>
    static Reel Helmets(Role head)
    {
        var pan = Prop(ItemName.SAUCE_PAN, size: 2.6).Hidden();
        return Film(
            7,
            At(0, Spatter(head, Trace.Pow), Hangs(pan, head, (0, 0.5, 0)), FliesOnto(pan, head, 0.9, arc: 0.55, spin: 540, above: 0.6)),
            At(1, Hangs(pan, OfHer(Bone.Hair), On(0, 0.33, -0.02, 90), pitch: 180), Hear("gong"), Wobbles(pan, 0.25, 1.2, 7)),
            At(1, Wobbles(Her, 0.2, 0.6, 4), Hangs(Effect(Trace.Stars, size: 1.5), head, (0, 0.62, 0))),
            At(6.5, Shrinks(pan))
        );
    }

    /// <summary>She goes green about the nose. The flies come, and even they can't bear it.</summary>
    static Reel Reeks(Role where)
    {
        SceneObject fumes = Effect(Trace.Stink, default, 0.8, Fumes),
            flies = Prop(School.Looks.Flies, size: 1.05).Hidden();
        flies.Add(new Rotate { rotateAngle = Vector3.UnitY, speed = 200 });
        return Film(
            6.5,
            At(0, Hear("whoopee"), Spatter(where, Trace.Dust, Fumes)),
            At(0, Hangs(fumes, OfHer(Bone.Hips)), Stain("B9D77A", Stained.Face, 1).By(Her)),
            At(0.7, Hangs(flies, OfHer(Bone.Head), (0, 0.36, 0)), Hear("bees", 0.4)),
            At(1.4, Hide(fumes)),
            At(1.6, LooksRoundAt("CameraPivot/His eyes").By(Her)),
            At(1.8, FliesOnto(flies, OfHer(Bone.RightFoot), 0.8, arc: 0.1).Eased(Ease.InQuad), Hear("fall_whistle", 0.6)),
            At(3.2, Hide(flies)),
            At(5.6, LooksAway().By(Her))
        );
    }

    /// <summary>Her bones light up, and her hair stays on end.</summary>
    static Reel Zaps(Role where)
    {
        SceneObject bones = Prop(School.Looks.Bones).Hidden(),
            bolts = Prop(School.Looks.Bolts).Hidden(),
            singed = Prop(School.Looks.Singed, size: 0.95).Hidden();
        return Film(
            6.5,
            At(0, Hear("stun_gun"), Spatter(where, Trace.Sparks, Lightning), Wobbles(Her, 0.12, 1.1, 9)),
            At(0, Hangs(bolts, OfHer(Bone.Chest)), Hangs(bones, OfHer(Bone.Chest))),
            At(0.2, Hide(bones)),
            At(0.35, Show(bones)),
            At(0.5, Hide(bones), Spatter(where, Trace.Sparks, Lightning)),
            At(0.65, Show(bones)),
            At(0.95, Hide(bones, bolts), Hangs(singed, OfHer(Bone.Head), (0, 0.15, 0.15))),
            At(0.95, Dusted("57505E", 0.7, Stained.Face).By(Her)),
            At(1, Hangs(Effect(Trace.Smoke, default, 0.9), OfHer(Bone.Head), (0, 0.4, 0)), Hear("poof")),
            At(6, Shrinks(singed))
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

    /// <summary>It stands upright, and shows its pips on both sides.</summary>
    static void TomatoSlice(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "E8281A");
        m.Puff(0, 0, 0, 0.155, 0.155, 0.028, 2, 5);
        for (var i = 0; i < 5; i++)
            using (m.Tipped(0, 0, 0, roll: i * 72))
            {
                m.Use(Surfaces.Gloss, "FF6A2A");
                m.Puff(0, 0.04, 0, 0.044, 0.052, 0.036, 2, 2);
                m.Use(Surfaces.Satin, "D8D040");
                m.Puff(0, 0.042, 0, 0.01, 0.02, 0.042, 2, 2);
            }
    }

    static void TomatoTop(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "E8281A");
        m.Lathe(0, -0.03, 0, [(0, 0), (0.11, 0), (0.115, 0.04), (0.085, 0.1), (0, 0.11)]);
        m.Use(Surfaces.Satin, "4F9A34");
        m.Bar((0, 0.07, 0), (0.02, 0.17, 0), 0.014);
        for (var i = 0; i < 5; i++)
            using (m.Tipped(0, 0.085, 0, pitch: -15, yaw: i * 72))
                m.Puff(0, 0, 0.055, 0.04, 0.02, 0.13, 2, 2);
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

    /// <summary>Two tiers, knocked askew, with the icing running down.</summary>
    static void CakeHat(MeshBuilder m)
    {
        Tier(0.23, 0, roll: 7);
        Tier(0.175, 0.15, roll: -5);
        m.Use(Surfaces.Satin, "7CCBF5");
        m.Bar((0, 0.3, 0), (0.03, 0.46, 0), 0.018);
        m.Use(Surfaces.Glow, Palette.Sun);
        m.Puff(0.03, 0.5, 0, 0.045, 0.09, 0.045, 2, 3);

        void Tier(double radius, double height, double roll)
        {
            using var askew = m.Tipped(0, height, 0, roll: roll);
            m.Use(Surfaces.Satin, Palette.Ivory);
            m.Lathe(0, 0, 0, [(0, 0), (radius, 0), (radius + 0.012, 0.015), (radius, 0.035)]);
            m.Use(Surfaces.Satin, Sponge);
            m.Lathe(0, 0.03, 0, [(radius, 0), (radius, 0.09)]);
            m.Use(Surfaces.Icing, Icing);
            m.Lathe(0, 0.11, 0, [(radius, 0), (radius + 0.015, 0.025), (radius - 0.02, 0.055), (0, 0.06)]);
            for (var i = 0; i < 10; i++)
                using (m.At(0, 0, 0, yaw: i * 36))
                {
                    m.Use(Surfaces.Icing, Icing);
                    m.Puff(0, 0.1 - i % 3 * 0.012, radius, 0.05, 0.07 + i % 3 * 0.03, 0.03, 2, 2);
                    m.Use(Surfaces.Gloss, i % 2 == 0 ? Palette.Tomato : Palette.Ivory);
                    m.Ball(0, 0.175, radius - 0.02, 0.05, 2);
                }
        }
    }
}
