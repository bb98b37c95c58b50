using Content.Gags;
using Content.Pictures;
using Gloomhall_5;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>She loves her car so much that she hugs it, and today it is freshly waxed.</summary>
static class GreenCar
{
    static readonly Spot car = On(20, 0, 18),
        bumper = On(20, 0, 20.3, 180),
        bonnet = On("drive/car").Shifted(0.35, -0.06, 0.25).Facing(90);

    static readonly Color green = "6FD82A";

    const string notGreen = "It suits you better than her car. That one wants green";

    static readonly Material wet = new("Wet wax")
    {
        Roughness = 0.03f,
        Shine = 0.385f,
        Glow = 0.16f,
        TwoSided = true,
    };

    /// <summary>Where it came off again, nothing shines.</summary>
    static readonly Material wiped = new("Wiped paint") { Roughness = 0.9f, TwoSided = true };

    [Template("Levels/Ep4Lvl8Wax")]
    static SceneObject Build()
    {
        var wax = Tin(GREEN_PAINTBUCKET, "Green wax", On("cellar/shelf").Before(0.6));
        var target = Target("Her car", bonnet, size: (4.3, 0.9, 1.9));
        // Wrong tins stand on the bonnet, but he may polish anywhere.
        ((BoxCollider)target.It.objectCollider!).Center = new(1.55f, 0.05f, -0.35f);
        var findsOut = On(21.25, 0, 19.55, 270);
        target
            .SpoiltBy(RED_PAINT_BUCKET, findsOut, notGreen, TriesItOn(Palette.Tomato))
            .SpoiltBy(YELLOW_PAINT_BUCKET, findsOut, notGreen, TriesItOn(Palette.Sun));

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
                TooLate(StandAndCheckHerNails2, StillPlum(), unless: hugs, "Now it is you who polishes. Wax it while she has tea"),
            ],
            opening: Film(4.4, At(0, Wide().From(30, above: 14)), At(2.2, Insert(car.Up(0.7).Around(1.2)).From(40, above: 14))),
            comesLookingAfter: 600,
            steps:
            [
                new("Find the green wax", "the cellar, before the shelf", wax) { Hint = "Red or yellow would give you away" },
                new("Polish her car", "the carport", polished),
                Hides,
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

    /// <summary>Eyes shut for love, she lies down on the bonnet. It is slow to let her go, and keeps her picture.</summary>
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
            At(0.9, Moves(hearts, car.Shifted(0, 1.2, 1.5), 0.5)),
            At(2.8, Hide(hearts)),
            At(0.9, Plays("wax_hug", 0.9)),
            At(1.4, Bang("splat", 2), Burst(Trace.Splash, On(20.75, 0.95, 19.3), 0.5, green), Medium(picture).From(-80, above: 20)),
            At(2.1, Says("vorla_yum")),
            At(2.8, Hear("squeak_shoe"), Says("vorla_hm")),
            At(
                3.5,
                Wide(picture).From(-80, above: 8),
                Splashed(green, 0.85, Stained.Clothes),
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
            At(
                5,
                Hangs(Prop(Drips).Hidden(), Bone.Head),
                Hangs(Prop(Glob).Hidden(), Bone.RightHand),
                Hangs(Prop(Glob).Hidden(), Bone.LeftHand)
            ),
            At(5.5, Show(Effect(Trace.Puddle, aside, 1, green)), Wide(picture).From(-12, above: 26)),
            // In a rage she thumps it. That was a mistake, too.
            At(6.6, Medium(picture).From(-8, above: 20), Wears(Trace.EarSteam), Says("vorla_anger")),
            At(7.1, Reaches(Bone.LeftHand, On(20.72, 0.92, 19.72), 0.14)),
            At(7.25, Hear("splat"), Shake(2), Burst(Trace.Splash, On(20.72, 0.95, 19.72), 0.5, green)),
            At(7.5, Plays("wax_again"), LooksAtCamera(), Hear("glue"), Says("vorla_hm"))
        );
    }

    /// <summary>She has missed something on her bonnet: a mascot, in this very colour. And it shines already.</summary>
    static Reel TriesItOn(Color color)
    {
        var stands = car.Shifted(0, 0.84, 1.42);
        SceneObject child = TheChild(stands),
            rag = Prop(Rag, stands.Shifted(0.2, 0.42, 0.08)).Hidden();
        rag.Moving($"loop | 0 . at {Place(0.2, 0.36)} | .18 . at {Place(0.24, 0.56)} io | .36 . at {Place(0.2, 0.36)} io");
        return Film(
            4.4,
            At(0, Stands(car.Shifted(1.04, 0, 1.72).Turned(-34)), LooksAway(), Plays("wax_shines")),
            // Her turn to the camera has just ended.
            At(0.05, Turns(-34, 0)),
            At(0, Show(rag), Reaches(Bone.LeftHand, rag, 0, (0, 0.03, 0))),
            At(0, Show(child, Prop(Pedestal, stands).Hidden()), Plays("wax_mascot").By(child), Hear("squeak_shoe")),
            // Not a spot of him is left out.
            At(0, Stain(color).By(child), Splashed(color, 1).By(child)),
            At(0, Wide(Bone.Head, Bone.Hair, stands.Around(0.2)).From(6, above: 2).By(child), Bang("splat", 2)),
            At(
                1.4,
                Medium(Bone.Hair, stands.Shifted(0, -0.22, 0.3).Around(0.15)).From(12, above: 0).By(child),
                Says("vorla_hum_2"),
                Show(Effect(Trace.Glints, stands.Up(1.1), 1.6))
            ),
            At(2.9, LooksAtCamera().By(child), HearChild("ouch"), Hear("squeak_toy"))
        );

        string Place(double x, double y) =>
            stands.Shifted(x, y, 0.08).At is var at ? FormattableString.Invariant($"{at.X} {at.Y} {at.Z}") : "";
    }

    /// <summary>Plum, as it should be, when he comes with the green. His hair makes a fine mop.</summary>
    static Reel StillPlum()
    {
        Spot holds = On(21.62, 0, 19.35, 290),
            mops = On(21.05, 0.74, 19.45, 276);
        SceneObject child = TheChild(On(21.2, 0, 20.6, 20)),
            tin = Prop(GREEN_PAINTBUCKET, size: 1.9).Hidden(),
            shine = Effect(Trace.Glints, bonnet.Up(0.1), 2);
        Role head = BoneOf(child, Bone.Head),
            hair = BoneOf(child, Bone.Hair);
        return Film(
            6,
            [
                At(0, Stands(On(21.9, 0, 19.9, 20)), Plays("smug"), Show(child), Plays("wax_brings").By(child), Says("vorla_hm")),
                At(0, Hangs(tin, BoneOf(child, Bone.RightHand), (0, -0.28, 0)), Show(shine)),
                At(0, CloseUp(head, hair, tin, bonnet.Around(0.3)).From(0, above: 4)),
                At(1.2, LooksAt(head), Plays("wax_sees"), Plays("wax_caught").By(child), Hear("boing_small")),
                At(
                    2.2,
                    Hide(tin, shine),
                    LooksAway(),
                    Stands(holds),
                    Plays("wax_mops"),
                    Stands(mops).By(child),
                    Plays("wax_mopped").By(child),
                    Hangs(Effect(Trace.Foam, size: 0.34), head, (0, 0.36, 0)),
                    Reaches(Bone.LeftHand, BoneOf(child, Bone.LeftFoot), 0),
                    Reaches(Bone.RightHand, BoneOf(child, Bone.RightFoot), 0),
                    Medium(head, hair).From(70, above: 6).OrMirrored(),
                    Hear("splash"),
                    Says("vorla_hum_2")
                ),
                .. Enumerable
                    .Range(0, 10)
                    .Select(rub =>
                        At(
                            2.3 + rub * 0.36,
                            Moves(child, mops.Ahead(rub % 2 == 0 ? 0.14 : -0.06), 0.34),
                            Hear("squeak_shoe", rub % 2 * 0.7)
                        )
                    ),
                At(4.4, LooksAtCamera().By(child), HearChild("ouch")),
            ]
        );
    }

    /// <summary>What a mascot stands on.</summary>
    static void Pedestal(MeshBuilder m)
    {
        m.Use(HouseParts.Drive.Chrome, "B4BAC8");
        m.Lathe(0, -0.03, 0, Curve.Soft(3, (0.2, 0), (0.19, 0.03), (0.14, 0.05), (0, 0.055)), 32);
    }

    static void Rag(MeshBuilder m)
    {
        m.Use(Surfaces.Fabric, Palette.Sun);
        m.Puff(0, 0, 0, 0.16, 0.12, 0.07, 2.4, 4);
    }

    /// <summary>A second skin on the bodywork, and what runs down from it.</summary>
    static void Coat(MeshBuilder m)
    {
        m.Use(wet, green);
        foreach (var lift in (ReadOnlySpan<double>)[0.006, -0.012])
            using (m.At(0, lift, 0))
            using (m.Stretched(1.008, 1, 1.004))
                HouseParts.Drive.Bodywork(m);
        // The mascot drowns in it.
        m.Lathe(0, 0.72, 1.86, Curve.Soft(3, (0.16, 0), (0.07, 0.1), (0.045, 0.22), (0, 0.28)));
        foreach (var side in BothSides)
            for (var i = 0; i < 6; i++)
            {
                var z = -0.8 + i * 0.32;
                m.Puff(side * 0.82, 0.36, z, 0.05, m.Between(0.15, 0.4), 0.06, 2, 3);
                m.Puff(side * 0.85, 0.01, z, m.Between(0.15, 0.3), 0.02, m.Between(0.15, 0.3), 2, 3);
            }
    }

    /// <summary>Where she lay, the car is plum again: bun, head, body, and both arms with all their fingers.</summary>
    static void HerPrint(MeshBuilder m)
    {
        m.Use(wiped, "A64CC2");
        Patch(0, 0.92, 0.12, 0.12);
        Patch(0, 1.17, 0.12, 0.16);
        Patch(0, 1.36, 0.04, 0.1);
        Patch(0, 1.54, 0.2, 0.14);
        foreach (var side in BothSides)
        {
            for (var i = 0; i < 12; i++)
                Patch(side * (0.12 + i * 0.036), 1.46 - i * i * 0.0017, 0.045, 0.045);
            Patch(side * 0.55, 1.2, 0.07, 0.07);
            for (var finger = -2; finger <= 2; finger++)
            for (var along = 0.07; along < 0.17; along += 0.02)
                Patch(side * (0.55 + Math.Sin(0.3 + finger * 0.5) * along), 1.2 - Math.Cos(0.3 + finger * 0.5) * along, 0.017, 0.017);
        }

        // Her glasses and her open mouth have kept their wax.
        m.Use(wiped, "8CE84A");
        foreach (var side in BothSides)
            Patch(side * 0.05, 1.14, 0.036, 0.04, above: 0.006);
        Patch(0, 1.25, 0.035, 0.035, above: 0.006);

        void Patch(double x, double z, double wide, double deep, double above = 0) =>
            m.Sheet(
                14,
                2,
                (round, away) =>
                    OnTheBonnet(x + Math.Sin(round * Math.Tau) * wide * away, z + Math.Cos(round * Math.Tau) * deep * away)
                    + Vector3.UnitY * (float)above
            );
    }

    static Vector3 OnTheBonnet(double x, double z) => new((float)x, (float)(HouseParts.Drive.Top(x, z) + 0.016), (float)z);

    static void Hearts(MeshBuilder m)
    {
        m.Use(Surfaces.Glow, "FF5F8F");
        (double, double)[] heart =
        [
            (0, -0.08),
            (0.07, 0),
            (0.075, 0.04),
            (0.04, 0.07),
            (0, 0.035),
            (-0.04, 0.07),
            (-0.075, 0.04),
            (-0.07, 0),
        ];
        for (var i = 0; i < 3; i++)
            using (m.At(0, i * 0.13, i % 2 * 0.18, yaw: 90, scale: 0.8 + i * 0.3))
                m.Plate(heart, -0.01, 0.01, hasBack: true);
    }

    static void Strings(MeshBuilder m)
    {
        m.Use(wet, green);
        for (var i = 0; i < 7; i++)
        {
            var (x, reach) = ((i - 3) * 0.1, 0.15 + i * 3 % 7 * 0.09);
            var line = Curve.Through(
                5,
                (x * 1.5, 0, reach),
                (x * 1.2, -0.02 + reach * 0.15, reach * 0.45),
                (x * 0.8, 0.1 + reach * 0.3, -0.1),
                (x * 0.5, 0.2 + reach * 0.5, -0.36)
            );
            m.Tube(line, 0.034, swell: along => 0.35 + 0.9 * Math.Pow(2 * along - 1, 4));
        }
    }

    static void Drips(MeshBuilder m)
    {
        m.Use(wet, green);
        m.Puff(0, 0.29, 0.08, 0.22, 0.1, 0.14, 2, 3);
        m.Puff(0, 0.05, 0.2, 0.035, 0.11, 0.035, 2, 3);
        m.Puff(0.02, -0.08, 0.1, 0.05, 0.16, 0.05, 2, 3);
        m.Puff(-0.1, 0, 0.06, 0.04, 0.18, 0.04, 2, 3);
    }

    static void Glob(MeshBuilder m)
    {
        m.Use(wet, green);
        m.Puff(0, 0, 0.02, 0.09, 0.14, 0.15, 2, 3);
    }
}
