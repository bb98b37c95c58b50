using Content.Gags;
using Content.Items;
using Content.Pictures;
using static Content.Gags.GagWords;

namespace Content.Teacher;

/// <summary>What becomes of the child whom she has caught: in the house, and in a match by the bot or by a person. She stands at 0.</summary>
static class Catches
{
    static readonly Spot before = On(0.12, 0, 0.92, 180);

    /// <summary>She lunges, and has him by the collar.</summary>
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
            // By the scruff, like a kitten.
            At(0.65, Reaches(Bone.RightHand, BoneOf(child, Bone.Neck), 0.15, beside: (0.11, 0.03, -0.03))),
        ];

    /// <summary>She turns him upside down and shakes him, and out of his pockets falls whatever she has missed for days. Even her cat.</summary>
    public static Reel ShakesHimOut(SceneObject child, string who)
    {
        Spot hold = (0.14, 1.66, 0.74),
            pocket = hold.Shifted(0, -0.5, 0.16),
            pile = (0.14, 0, 1.2);
        (SceneObject Thing, Spot Lands)[] loot =
        [
            (Prop(ItemName.SAUCE_PAN).Hidden(), pile.Shifted(-0.1, 0.05, -0.72)),
            (Prop(ItemName.CAKE).Hidden(), pile.Shifted(0, 0, -0.42)),
            (Prop(ItemName.GIFTBOX).Hidden(), pile),
        ];
        SceneObject cat = Copy("People/Cat", size: 0.8).Hidden(),
            left = Prop(PocketLining).Hidden(),
            right = Prop(PocketLining).Hidden();
        Role head = BoneOf(child, Bone.Head),
            hips = BoneOf(child, Bone.Hips),
            face = hold.Up(-1).Around(0.26),
            cake = pile.Shifted(0, 0.12, -0.42).Around(0.2);
        return Film(
            4,
            [
                .. Lifts(child, who),
                At(0, Hide([.. loot.Select(each => (Role)each.Thing), cat, left, right])),
                At(
                    0.85,
                    Stands(hold).By(child),
                    IsUpended(),
                    Shows(Wide(head, pile.Up(0.2).Around(0.2)).From(-58, above: 0)),
                    Plays("hangs_upside_down").By(child),
                    Plays("collar_shakes_out"),
                    Reaches(Bone.RightHand, BoneOf(child, Bone.LeftFoot), 0),
                    Hangs(left, hips, (-0.14, -0.05, 0.03), roll: 28),
                    Hangs(right, hips, (0.14, -0.05, 0.03), roll: -28)
                ),
                .. loot.Select((each, i) => At(1.1 + i * 0.35, DropsOut(each.Thing, each.Lands))),
                At(2.35, Plays("b_pounce").By(cat), DropsOut(cat, pile.Up(0.33)), Hear("cat_meow")),
                At(2.5, Plays("collar_finds_her_cat"), LooksAt(cat), Plays("hangs_found_out").By(child), LooksAtCamera().By(child)),
                At(2.8, Plays("cat_idle").By(cat), LooksAtCamera().By(cat)),
                At(2.95, Shows(Insert(face, cat, cake).From(-58, above: 4))),
                At(3.7, Shows(Insert(face, cat, cake).From(-58, above: 4).Beside(0.46))),
            ]
        );

        // The camera takes the side on which there is room, and a step later his face goes along.
        Cue Shows(Cue cut) => At(0, cut.OrMirrored(), At(0.02, IsUpended()));

        Cue IsUpended() => At(0, Turns(296, 0).OrMirrored().By(child), Spins(child, 0, 0, 180, 0));

        Cue DropsOut(SceneObject thing, Spot lands) =>
            At(
                0,
                Stands(pocket).By(thing),
                Grows(thing, thing.LocalScale * 0.3f, 0),
                Grows(thing, thing.LocalScale, 0.2),
                Falls(thing, lands, 0.55),
                Hear("drop", 0.6)
            );
    }

    /// <summary>He wouldn't stay out of her flowers, so he becomes one.</summary>
    public static Reel PlantsHim(SceneObject child, string who)
    {
        Spot ground = (0.05, 0, 0.92),
            can = (0.1, 1.9, 0.5);
        SceneObject pot = Prop(FlowerPot, ground).Hidden(),
            petals = Prop(Petals).Hidden(),
            watering = Prop(WateringCan, can).Tipped(28).Hidden(),
            pour = Effect(Trace.Pour, can.Shifted(-0.05, -0.17, 0.42), 0.6, TraceLooks.Water),
            spout = Effect(Trace.Spray, size: 0.9, color: TraceLooks.Water);
        var head = BoneOf(child, Bone.Head);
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
                    3.15,
                    Hide(pour),
                    Turns(190, 0.15).OrMirrored().By(child),
                    LooksAt(Bone.Head).By(child),
                    Plays("planted_spits").By(child)
                ),
                At(3.3, Wears(spout, child), Plays("collar_is_watered"), Drenched(0.5), Hear("splash_big", 0.5)),
            ]
        );
    }

    /// <summary>He wanted one of her gift boxes. Packed, he makes a fine jack-in-the-box, and she has always wanted one.</summary>
    public static Reel PacksHim(SceneObject child, string who)
    {
        Spot ground = (0.05, 0, 0.8);
        SceneObject box = Prop(OpenBox, ground).Hidden(),
            lid = Prop(Lid, ground.Up(1.7)).Hidden(),
            bellows = Prop(Bellows, ground.Up(0.34)).Hidden();
        var head = BoneOf(child, Bone.Head);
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
            ]
        );
    }

    // -- things

    /// <summary>Turned inside out, from its seam at 0.</summary>
    static void PocketLining(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, Palette.Ivory);
        m.Puff(0, 0.06, 0, 0.1, 0.15, 0.035, 3, 5);
    }

    static void FlowerPot(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, "D9703A");
        m.Lathe(0, 0, 0, [(0, 0), (0.2, 0), (0.28, 0.62), (0.32, 0.63), (0.33, 0.75), (0.29, 0.76), (0.28, 0.69)], 28);
        m.Use(Surfaces.Matt, "4A2E22");
        m.Puff(0, 0.69, 0, 0.56, 0.1, 0.56, 2, 5);
    }

    /// <summary>Held at 0, with its rose ahead.</summary>
    static void WateringCan(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "2F9BE8");
        m.Lathe(0, -0.2, 0.14, [(0, 0), (0.13, 0), (0.135, 0.02), (0.115, 0.22), (0.09, 0.225), (0.09, 0.2), (0, 0.2)], 22);
        m.Bar((0, -0.14, 0.22), (0, 0.06, 0.5), 0.024, 10);
        m.Tube(Curve.Through(5, (0, -0.16, 0.02), (0, -0.06, -0.02), (0, 0.02, 0.01), (0, 0.05, 0.1), (0, 0.02, 0.2)), 0.017, 8);
        m.Use(Surfaces.Gloss, Palette.Sun);
        using var rose = m.Tipped(0, 0.065, 0.505, pitch: 55);
        m.Lathe(0, 0, 0, [(0.02, 0), (0.065, 0.06), (0.06, 0.075), (0, 0.08)], 16);
    }

    /// <summary>Round a child's face.</summary>
    static void Petals(MeshBuilder m)
    {
        for (var i = 0; i < 12; i++)
            using (m.Tipped(0, 0.15, -0.02 - i % 2 * 0.015, roll: i * 30))
            {
                m.Use(Surfaces.Satin, i % 2 == 0 ? "FFC61E" : "FFDE4A");
                m.Puff(0, 0.27, 0, 0.15, 0.23, 0.03, 2, 4);
            }
    }

    const double Wide = 0.62,
        High = 0.64;

    /// <summary>Like her gift boxes, and as large as a child.</summary>
    static void OpenBox(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "7A4FB8");
        foreach (var yaw in (ReadOnlySpan<double>)[0, 90, 180, 270])
            using (m.At(0, 0, 0, yaw))
            {
                m.Use(Surfaces.Gloss, "7A4FB8");
                m.Box(0, 0, Wide / 2 - 0.01, Wide, High, 0.02, 0.008);
                m.Use(Surfaces.Gloss, Palette.Sun);
                m.Box(0, 0.001, Wide / 2, 0.1, High, 0.012, 0.004);
                m.Use(Surfaces.Matt, Palette.Ivory);
                foreach (var (x, y) in (ReadOnlySpan<(double, double)>)[(-0.2, 0.12), (-0.14, 0.34), (0.14, 0.14), (0.2, 0.36)])
                    m.Plate(Curve.Oval(x, y, 0.045, 0.045, 14), Wide / 2, Wide / 2 + 0.003, 0, round: true);
            }
    }

    /// <summary>Folds of cloth over the spring, from the box to his waist.</summary>
    static void Bellows(MeshBuilder m)
    {
        const int Folds = 6;
        for (var fold = 0; fold < Folds; fold++)
        {
            var at = fold * 0.55 / Folds;
            m.Use(Surfaces.Satin, fold % 2 == 0 ? Palette.Sun : "2F9BE8");
            m.Lathe(0, at, 0, [(0.17, 0), (0.24, 0.035), (0.25, 0.046), (0.24, 0.057), (0.17, 0.092)], 28);
        }
    }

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
