/*
 * Builds three short films of a caught child, each listed in All with the remark for its card. A
 * film method makes its props, names the spots and bones it aims at, and hands Film a list of
 * timed cues. Each list opens with the cues of Lifts, which leave the child dangling with her
 * right hand on his neck, so each film has to free that hand or give it a new target. The next cue
 * is at 0 again and hides the props, so the list isn't in order of time. The methods after the
 * films draw the props.
 */
using Content.Gags;
using Content.Items;
using Content.Pictures;
using static Content.Gags.GagWords;

namespace Content.Teacher;

/// <summary>
/// The films that show what she does to a child whom she has caught.
/// She stands at the origin. The last shot leaves its left half free for a card.
/// </summary>
static class Catches
{
    /// <summary>What she can do to him: each film, with the remark that a card beside it shows.</summary>
    public static readonly (Func<SceneObject, string, Reel> Of, string Remark)[] All =
    [
        (HushesHer, "She won't let go of her teddy."),
        (PlantsHim, "She waters you twice a day."),
        (PacksHim, "She has always wanted one of these."),
    ];

    /// <summary>
    /// Lifts slides him from here to (0.14, 0.62, 0.72), off the floor and nearer to her, so this
    /// spot decides how far he is pulled.
    /// </summary>
    static readonly Spot before = On(0.12, 0, 0.92, 180);

    /// <summary>She lunges, and grabs him by the collar.</summary>
    static Cue[] Lifts(SceneObject child, string who) =>
        [
            At(0, LetsGo(Bone.RightHand).By(child), LetsGo(Bone.LeftHand).By(child), LetsGo(Bone.LeftHand)),
            At(0, Stands(before).By(child), Plays("child_caught").By(child), Plays("collars"), Hear("whoosh_big")),
            At(0, Wide(BoneOf(child, Bone.Head)).From(-62, above: 0).OrMirrored()),
            At(0.3, Reaches(Bone.RightHand, BoneOf(child, Bone.Neck), 0.2, beside: (0.02, -0.06, 0.09))),
            At(0.4, Shake(), Hear("cloth"), Hear($"{who.ToLowerInvariant()}_scream")),
            At(
                0.5,
                Slides((0.14, 0.62, 0.72), 0.3).Eased(Ease.OutBack).By(child),
                Turns(296).OrMirrored().By(child),
                Plays("dangles").By(child)
            ),
            // She holds him by the scruff, like a kitten.
            At(0.65, Reaches(Bone.RightHand, BoneOf(child, Bone.Neck), 0.15, beside: (0.11, 0.03, -0.03))),
        ];

    /// <summary>She bawls like a baby, so he gives her a dummy. Now she wants her teddy, too.</summary>
    static Reel HushesHer(SceneObject child, string who)
    {
        // The comparison is exact, so any name but "Jory" gets Welna's locks. None of the three
        // has a Show cue: Hangs brings in locks and breath at 0.82, and Stands the dummy at 1.3.
        SceneObject dummy = Prop(StockProps.Dummy, size: 1.7).Hidden(),
            locks = Prop(who == "Jory" ? JorysLocks : WelnasLocks).Hidden(),
            breath = Prop(Breath).Hidden();
        Role hair = BoneOf(child, Bone.Hair),
            head = BoneOf(child, Bone.Head),
            chest = BoneOf(child, Bone.Chest);
        // The dummy's path is built on raised: it starts at (0, 1.28, 0.52), rises to raised, and
        // at 1.68 moves on to (0, 1.6, 0.29), just before it is hung on her head.
        Spot atHerNose = (0, 0.7, 0.65),
            raised = (0, 1.58, 0.42),
            // Welna's hair needs more room beside her face.
            inHerArms = (who == "Jory" ? 0.4 : 0.48, 0.68, 0.14);
        // Her right hand has no LetsGo here: it keeps the hold from Lifts until 2.65, where
        // Reaches gives it his head instead. His own hand reaches for the dummy from 1.3 and has
        // to let go at 1.95, or his arm would stay stretched towards her face.
        return Film(
            4,
            [
                .. Lifts(child, who),
                At(0, Hide(dummy, locks, breath)),
                At(0.65, Plays("collar_roars"), LooksAt(BoneOf(child, Bone.Jaw)), Plays("roared_at").By(child)),
                At(
                    0.82,
                    Stands(atHerNose).By(child),
                    Hangs(locks, head),
                    Hangs(breath, Bone.Glasses, (0, -0.11, 0.03), pitch: -3),
                    CloseUp(hair).From(-62, above: 0).Room(1.14).OrMirrored(),
                    Hear("whoosh_big"),
                    Shake(4)
                ),
                At(0.83, Turns(230, 0).OrMirrored().By(child), Wobbles(locks, 0.12, 1.1, 9), Wobbles(breath, 0.12, 1.1, 12)),
                At(1.3, Shake(4), Hear("whoosh_big")),
                // Her roar doesn't impress him, because he has heard babies before.
                At(
                    1.3,
                    Stands(raised.Shifted(0, -0.3, 0.1)).By(dummy),
                    Moves(dummy, raised, 0.15),
                    Plays("has_a_dummy").By(child),
                    Reaches(Bone.RightHand, dummy, 0.1, (0, -0.035, 0.06)).By(child)
                ),
                At(1.68, Moves(dummy, raised.Shifted(0, 0.02, -0.13), 0.12)),
                At(
                    1.8,
                    Hide(breath, locks),
                    Hangs(dummy, Bone.Head, (0, 0.05, 0.165)),
                    Wobbles(dummy, 0.3, 0.6, 5),
                    Plays("collar_hushed"),
                    Hear("balloon_pop", 0.6),
                    Says("vorla_hm")
                ),
                At(
                    1.95,
                    CloseUp(hair).From(-48, above: 0).Room(0.92).OrMirrored(),
                    LetsGo(Bone.RightHand).By(child),
                    Plays("has_hushed_her").By(child),
                    LooksAtCamera().By(child),
                    LooksAtCamera(),
                    Hear("squeak_toy", 0.6)
                ),
                // Now she wants her teddy.
                At(
                    2.65,
                    Stands(inHerArms).By(child),
                    CloseUp(hair).From(0, above: 0).OrMirrored(),
                    LooksAway(),
                    Plays("hugs_her_teddy"),
                    Plays("is_her_teddy").By(child),
                    Reaches(Bone.RightHand, head, 0, (0.155, 0.1, 0.02), turns: true),
                    Reaches(Bone.LeftHand, chest, 0, (0.03, 0.02, 0.14)),
                    Says("vorla_yum")
                ),
                At(3.25, Plays("is_squeezed").By(child), Wobbles(child, 0.03, 0.5, 4), Hear("squeak_toy")),
                // Leaves room beside him for the card that says how he can get away.
                At(3.7, CloseUp(hair).From(0, above: 0).OrMirrored().Beside(0.46), LooksAway().By(child)),
            ]
        );
    }

    /// <summary>He wouldn't stay out of her flowers, so he becomes one.</summary>
    static Reel PlantsHim(SceneObject child, string who)
    {
        Spot ground = (0.05, 0, 0.92),
            can = (0.06, 1.9, 0.43);
        // The offset of pour depends on the can's tilt: tipped by 28, the base of its rose swings
        // to about 0.18 below and 0.48 in front of the hand, and the water starts just beyond.
        // Pour and spout aren't made hidden as the props are, so the Hide at 0 keeps them out of
        // the opening.
        SceneObject pot = Prop(FlowerPot, ground).Hidden(),
            petals = Prop(Petals).Hidden(),
            watering = Prop(WateringCan, can).Tipped(28).Hidden(),
            pour = Effect(Trace.Pour, can.Shifted(0, -0.21, 0.52), 0.6, TraceLooks.Water),
            spout = Effect(Trace.Spray, size: 0.72, color: TraceLooks.Water);
        var head = BoneOf(child, Bone.Head);
        // He sinks into the pot from 0.85 and has landed when the shot changes at 1. Her hand lets
        // go of him at 1.05, before it takes the can at 1.35. Pour runs from 1.55 to 2.75, spout
        // from 2.9 to 3.7, and then pour again, with no cue to end it.
        return Film(
            4,
            [
                .. Lifts(child, who),
                At(0, Hide(pot, petals, watering, pour, spout)),
                At(0.85, Show(pot), Stands(ground.Up(0.6)).By(child), Slides(ground.Up(0.32), 0.15).By(child), Plays("plants_him")),
                At(
                    1,
                    Medium(head, ground.Up(0.72).Around(0.05)).From(-66, above: 2).Room(1.06).OrMirrored(),
                    Turns(252, 0).OrMirrored().By(child)
                ),
                At(1.05, Hear("thud_body"), Plays("planted").By(child), LetsGo(Bone.RightHand)),
                At(1.35, Show(watering), Reaches(Bone.RightHand, watering, 0.15), Hear("pick_up")),
                At(1.55, Show(pour), Hear("pour")),
                At(1.8, Hangs(petals, head), Pops(petals, 1, 0.3), Hear("boing_small"), Plays("planted_in_bloom").By(child)),
                At(1.8, LooksAtCamera().By(child)),
                At(
                    2.75,
                    Hide(pour),
                    Turns(190, 0.15).OrMirrored().By(child),
                    LooksAt(Bone.Head).By(child),
                    Plays("planted_spits").By(child)
                ),
                At(2.9, Wears(spout, child), Plays("collar_is_watered"), Drenched(0.5), Hear("splash_big", 0.5)),
                // She goes on watering him for as long as the card is shown.
                At(3.7, Hide(spout), Show(pour), Hear("pour"), Turns(252, 0).OrMirrored().By(child)),
                At(3.7, Plays("planted_in_bloom").By(child), LooksAtCamera().By(child)),
                At(3.7, Medium(head, ground.Up(0.72).Around(0.05)).From(-66, above: 2).Room(1.3).OrMirrored().Beside(0.5)),
            ]
        );
    }

    /// <summary>He wanted one of her gift boxes. So she makes him her jack-in-the-box, because she has always wanted one.</summary>
    static Reel PacksHim(SceneObject child, string who)
    {
        Spot ground = (0.05, 0, 0.8);
        // The lid waits at 1.7, comes down to 1.25 and shuts at High - 0.05 = 0.59, overlapping
        // the walls by 0.05. The bellows reach from 0.34 to 0.89, so their foot stays hidden in
        // the box.
        SceneObject box = Prop(OpenBox, ground).Hidden(),
            lid = Prop(Lid, ground.Up(1.7)).Hidden(),
            bellows = Prop(Bellows, ground.Up(0.34)).Hidden();
        var head = BoneOf(child, Bone.Head);
        // At 1.2 he slides to 0.75 below the ground, so that the lid can close above him. At 1.7
        // he rises in the same 0.2 in which the bellows grow, so cloth and child go up together.
        // Her hand lets go of the lid in that cue, because the lid then hangs on his head and
        // would pull her arm along.
        return Film(
            4,
            [
                .. Lifts(child, who),
                At(0, Hide(box, lid, bellows)),
                At(0.7, Show(box), Stands(ground.Up(0.5)).By(child), Slides(ground.Up(0.02), 0.15).By(child), Plays("packs_him")),
                At(0.85, Medium(head).From(-58, above: 0).Room(1.1).OrMirrored(), Turns(290, 0).OrMirrored().By(child)),
                At(0.85, Plays("packed").By(child), LetsGo(Bone.RightHand), Hear("thud_body"), LooksAtCamera().By(child)),
                At(0.9, Show(lid), Moves(lid, ground.Up(1.25), 0.1), Reaches(Bone.RightHand, lid, 0.1, (0, 0.12, 0))),
                At(1.2, Slides(ground.Up(-0.75), 0.1).By(child), Moves(lid, ground.Up(High - 0.05), 0.1), Bang("drop", 3)),
                At(
                    1.7,
                    LetsGo(Bone.RightHand, 0.1),
                    Show(bellows),
                    Grows(bellows, new Vector3(1, 0.3f, 1), 0),
                    Grows(bellows, 1, 0.2),
                    Slides(ground.Up(0.42), 0.2).Eased(Ease.OutBack).By(child),
                    Hangs(lid, head, On(0, 0.31, 0), pitch: 12, roll: 12),
                    Plays("pops_up").By(child),
                    Plays("packed_a_toy"),
                    Bang("boing", 4)
                ),
                At(1.9, Wobbles(bellows, 0.12, 1.5, 3), LooksAtCamera(), Says("vorla_laugh")),
                At(1.95, CloseUp(head, ground.Up(0.62).Around(0.1)).From(-58, above: 0).Room(0.9).OrMirrored()),
                At(3.7, CloseUp(head, ground.Up(0.62).Around(0.1)).From(-58, above: 0).Room(1.25).OrMirrored().Beside(0.46)),
            ]
        );
    }

    // -- props

    /// <summary>The blast of her roar. It blows forwards, and is as wide as his head where it hits him.</summary>
    static void Breath(MeshBuilder m)
    {
        using (m.Tipped(0, 0, 0, pitch: 90))
            m.Shaft(Color.White, 0.5, 0.04, 0.14);
        // Ten streaks at 36 degrees close the circle. The roll has to be the outer frame, so that
        // each streak leans outwards in its own direction. The remainders make neighbours differ:
        // streak 4 starts at z 0.13 and is 0.4 long, streak 5 starts at 0.21 and is 0.55 long.
        for (var i = 0; i < 10; i++)
            using (m.Tipped(0, 0, 0, roll: i * 36))
            using (m.Tipped(0, 0.02, 0.05 + i % 3 * 0.08, pitch: 76 + i % 2 * 6))
                m.Shaft(Color.White, 0.4 + i % 2 * 0.15, 0.012, 0.03);
    }

    /// <summary>
    /// With curls at 0 the wave in Locks drops out, which leaves smooth strands that only taper.
    /// </summary>
    static void JorysLocks(MeshBuilder m) => Locks(m, Palette.JorysHair, "F2A04C", curls: 0);

    static void WelnasLocks(MeshBuilder m) => Locks(m, Palette.WelnasHair, "5C3838", curls: 0.35);

    /// <summary>His hair, streaming backwards because somebody is roaring at him.</summary>
    static void Locks(MeshBuilder m, Color hair, Color light, double curls)
    {
        ReadOnlySpan<(double X, double Y, double Long)> all =
        [
            (0, 0.3, 0.36),
            (0.08, 0.26, 0.3),
            (-0.08, 0.26, 0.32),
            (0.04, 0.19, 0.38),
            (-0.05, 0.18, 0.34),
            (0.1, 0.12, 0.26),
            (-0.1, 0.12, 0.28),
        ];
        for (var i = 0; i < all.Length; i++)
        {
            var (x, y, far) = all[i];
            m.Use(Surfaces.Satin, i % 2 == 0 ? hair : light);
            // A strand streams back to z -0.1 - far while it spreads sideways: the row (0.04,
            // 0.19, 0.38) ends at (0.052, 0.25, -0.48). Its thickness is down to 0.75 halfway, and
            // the floor of 0.08 keeps the tip from shrinking to nothing. Curls add about three and
            // a half waves along the way.
            m.Tube(
                Curve.Through(
                    6,
                    (x, y, -0.05),
                    (x * 1.2, y + 0.05, -0.1 - far * 0.3),
                    (x * 1.3, y + 0.01, -0.1 - far * 0.65),
                    (x * 1.3, y + 0.06, -0.1 - far)
                ),
                0.05,
                10,
                swell: along => Math.Max(0.08, 1 - along * along) * (1 + curls * Math.Sin(along * 22))
            );
        }
    }

    static void FlowerPot(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, "D9703A");
        m.Lathe(0, 0, 0, [(0, 0), (0.2, 0), (0.28, 0.62), (0.32, 0.63), (0.33, 0.75), (0.29, 0.76), (0.28, 0.69)], 28);
        m.Use(Surfaces.Matt, "4A2E22");
        // The pot's outline stops at radius 0.28 inside the rim and leaves a hole. The soil closes
        // it, being 0.56 wide and at the same height of 0.69.
        m.Puff(0, 0.69, 0, 0.56, 0.1, 0.56, 2, 5);
    }

    /// <summary>The origin is where a hand holds the can. Its spout points forwards.</summary>
    static void WateringCan(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "2F9BE8");
        m.Lathe(0, -0.2, 0.14, [(0, 0), (0.13, 0), (0.135, 0.02), (0.115, 0.22), (0.09, 0.225), (0.09, 0.2), (0, 0.2)], 22);
        m.Bar((0, -0.14, 0.22), (0, 0.06, 0.5), 0.024, 10);
        m.Tube(Curve.Through(5, (0, -0.16, 0.02), (0, -0.06, -0.02), (0, 0.02, 0.01), (0, 0.05, 0.1), (0, 0.02, 0.2)), 0.017, 8);
        m.Use(Surfaces.Gloss, Palette.Sun);
        // This frame lasts to the end of the method, so anything added below it is tipped along
        // with the rose.
        using var rose = m.Tipped(0, 0.065, 0.505, pitch: 55);
        m.Lathe(0, 0, 0, [(0.02, 0), (0.065, 0.06), (0.06, 0.075), (0, 0.08)], 16);
    }

    /// <summary>Petals round a child's face.</summary>
    static void Petals(MeshBuilder m)
    {
        // Twelve petals at 30 degrees close the ring, and an even number keeps the colours
        // alternating where it meets. Every second petal lies 0.015 further back, so that
        // overlapping petals don't share a surface.
        for (var i = 0; i < 12; i++)
            using (m.Tipped(0, 0.15, -0.02 - i % 2 * 0.015, roll: i * 30))
            {
                m.Use(Surfaces.Satin, i % 2 == 0 ? "FFC61E" : "FFDE4A");
                m.Puff(0, 0.27, 0, 0.15, 0.23, 0.03, 2, 4);
            }
    }

    /// <summary>
    /// The box, the lid and the cue that shuts it follow these sizes; the bellows and the spots in
    /// PacksHim don't. Lifts calls a method that is also named Wide, which works because C# passes
    /// over a constant when a name is called.
    /// </summary>
    const double Wide = 0.62,
        High = 0.64;

    /// <summary>An open gift box like the ones that she leaves about, but large enough for a child.</summary>
    static void OpenBox(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "7A4FB8");
        // Each side is made as the front wall and turned into place. No floor or top is made, so
        // the child can sink through and spring out.
        foreach (var yaw in (ReadOnlySpan<double>)[0, 90, 180, 270])
            using (m.At(0, 0, 0, yaw))
            {
                // Set again for each side, because the one before ended with the ivory of the
                // dots.
                m.Use(Surfaces.Gloss, "7A4FB8");
                m.Box(0, 0, Wide / 2 - 0.01, Wide, High, 0.02, 0.008);
                m.Use(Surfaces.Gloss, Palette.Sun);
                m.Box(0, 0.001, Wide / 2, 0.1, High, 0.012, 0.004);
                m.Use(Surfaces.Matt, Palette.Ivory);
                foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(-0.2, 0.12), (-0.14, 0.34), (0.14, 0.14), (0.2, 0.36)])
                    m.Plate(Curve.Oval(x, y, 0.045, 0.045, 14), Wide / 2, Wide / 2 + 0.003, 0, round: true);
            }
    }

    /// <summary>Folds of cloth over the spring of the jack-in-the-box, from the box to the child's waist.</summary>
    static void Bellows(MeshBuilder m)
    {
        const int Folds = 6;
        for (var fold = 0; fold < Folds; fold++)
        {
            // The step of 0.55 / 6 is about 0.0917 and a fold is 0.092 tall, so each just meets
            // the next. With 5 folds the step would be 0.11 and gaps would open, unless the
            // outline grew too.
            var at = fold * 0.55 / Folds;
            m.Use(Surfaces.Satin, fold % 2 == 0 ? Palette.Sun : "2F9BE8");
            m.Lathe(0, at, 0, [(0.17, 0), (0.24, 0.035), (0.25, 0.046), (0.24, 0.057), (0.17, 0.092)], 28);
        }
    }

    /// <summary>
    /// The lid is 0.025 wider than the box on each side, so it fits over the walls. Its ribbons
    /// stick out by 0.005 at the ends and on top, or they would vanish inside it.
    /// </summary>
    static void Lid(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "8D62CC");
        m.Box(0, 0, 0, Wide + 0.05, 0.1, Wide + 0.05, 0.014);
        m.Use(Surfaces.Gloss, Palette.Sun);
        m.Box(0, 0.001, 0, 0.1, 0.104, Wide + 0.06, 0.004);
        m.Box(0, 0.001, 0, Wide + 0.06, 0.104, 0.1, 0.004);
        FoodLooks.Bow(m, 0.1, 0.2);
    }
}
