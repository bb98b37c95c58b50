using Content.Gags;
using Content.Pictures;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>Her front door has never looked so lovely. There is even a new bell pull.</summary>
static class GlitterDoor
{
    const int Glitter = 51;

    static readonly Spot mower = On("westgarden/mower").Floor,
        eaves = On(8, 2.32, 27.05),
        pulls = On(8, 0, 27.05, 20),
        lawn = On(8, 0, 29.4, 200),
        path = On(8, 0, 29.2);

    /// <summary>How far the hive's coils reach, from below.</summary>
    static readonly double[] coils = [0.23, 0.27, 0.285, 0.275, 0.245, 0.195, 0.12];

    static readonly Color[] glitter = [Palette.Sun, Color.White, "6FE8F0"];

    static readonly Material sparkling = new("Glitter")
    {
        Roughness = 0.25f,
        Shine = 0.1f,
        Glow = 0.35f,
    };

    [Template("Levels/Ep4Lvl7Glitter")]
    static SceneObject Build()
    {
        var stick = Item(STICK, On(-3.6, 0.03, 21.6, 40));
        var wild = Buzzing(mower.Up(0.45));
        var moved = Hive(wild);
        var hive = Buzzing(eaves);
        var cord = Prop(BellPull, eaves.Shifted(0.42, 0.3, 0.1));
        var flung = Film(2.4, Flies(wild, eaves, 2.2, arc: 9), At(2.25, Hide(wild), Show(hive.Hidden(), cord.Hidden())));
        moved.Sounds("whoosh_big").Then(Meanwhile(flung));

        var paint = Tool("Take the glitter paint", Prop(GlitterPot, mower.Shifted(0, 0.47, -0.42)), Glitter).After(moved);
        // It is in reach from wherever he stood to move the hive.
        paint.Object.Get<SphereCollider>()!.Radius = 2;
        SceneObject[] coats = [Prop(Leaf).Hidden(), Prop(Leaf).Hidden()];
        var film = BeehiveHairdo(hive, cord);
        var end = Volume("The end", path, new(6, 2, 6));
        end.Add(new ShowLevelEnd { delay = film.Seconds });
        var admires = SheComes(path.Turned(180), Enemy_States.BeesBitten).SetsOutAfter(3).Shows(film).OnArrival(0, end);
        var paints = Film(
            1,
            Hangs(coats[0], "Door2/Hinge/Leaf", (0.4, 0, 0.04)),
            Hangs(coats[1], "Door2/Hinge2/Leaf", (-0.4, 0, 0.04)),
            Burst(Trace.Sparks, (8, 1.2, 25.6), 1.2, Palette.Pink),
            Hear("star")
        );
        var glints = Group(
            "Glints",
            (8, 0, 25.5),
            [.. Enumerable.Range(0, 6).Select(i => Effect(Trace.Glints, (i % 3 * 0.6 - 0.6, 0.5 + i * 0.3, 0), 2).Shown())]
        );
        var decorated = PaperSpot(paint, "Decorate the door", (8, 1.1, 26.1), glints).Then(Meanwhile(paints), admires);

        return Level(
            "Ep4Lvl7Glitter",
            playerAt: Start.BackGarden,
            herDay: [Does(RelaxingOnPoolChair1).For(110), Does(DoExercise1).For(30)],
            opening: Film(4.4, At(0, Medium().From(25)), At(2.4, Insert(mower.Up(0.7).Around(0.5)).From(20, above: 14).Room(1.5))),
            parts:
            [
                Pictured(mower.Up(0.7), "The beehive", 0.6f),
                Fells(PlayerState.BEES_BITTEN, ItHasAMother(wild), "Buzz off!", "Every little bee has a big mother. Take a stick"),
            ],
            steps:
            [
                new("Find a stick", "the west garden, under the apple tree", stick) { Until = moved },
                new("Move the beehive", "the west garden, on the mower", moved) { Hint = "Never with bare hands: hold the stick" },
                new("Take the glitter paint", "the west garden, on the mower", paint),
                new("Decorate the front door", "the porch", decorated),
                TakesCover,
            ]
        );
    }

    /// <summary>He pulls a little bee by its feeler. It cries for its mother, and she is at home.</summary>
    static Reel ItHasAMother(SceneObject hive)
    {
        var at = mower.Floor.Shifted(-0.72, 0, 0.14).Facing(mower);
        Spot door = mower.Up(1.28),
            points = mower.Shifted(0.5, 0.84, 0.2).Turned(-20);
        SceneObject child = TheChild(at.Turned(-30)),
            // Without its swarm, which would fly before their faces.
            home = Prop(Skep, mower.Up(0.45)).Hidden(),
            little = Prop(LittleBee, mower.Shifted(-0.28, 0.76, 0.16).Turned(-25), 0.5).Hidden(),
            tears = Effect(Trace.Tears, size: 0.8),
            mother = Prop(MotherBee, mower.Up(0.4).Turned(4), 0.9).Tipped(4, -8).Hidden();
        return Film(
            3.4,
            At(0, Hide(hive), Show(child, home, little), Plays("glitter_pats").By(child), Hear("bees")),
            At(0, Reaches(Bone.RightHand, little, 0, beside: (-0.23, 0.72, 0.1)).By(child), CloseUp(little).From(-32, above: 2).By(child)),
            At(0.5, Hangs(tears, little, (0, 0.38, 0.2)), Wobbles(little, 0.2, 3, 5), HearChild("giggle")),
            At(
                1.1,
                Stands(at).By(child),
                LetsGo(Bone.RightHand).By(child),
                Plays("glitter_told").By(child),
                Bang("boing_small", 2),
                Wobbles(home, 0.2, 0.8)
            ),
            At(
                1.1,
                Moves(mother, door, 0.25),
                CloseUp(door.Up(0.3).Around(0.4), little, at.Up(0.75).Around(0.15)).From(-62, above: -2).Room(0.78).By(child)
            ),
            At(1.1, Stands(points).By(little), Hide(tears)),
            At(2.2, Moves(mother, door.Shifted(-0.1, 0, 0.04), 0.3), Spins(mother, 0, 0, -9, 0.3), LooksAtCamera().By(child)),
            At(2.75, Plays("wave+face:m_scared").By(child), LooksAt(mother).By(child), HearChild("gasp"))
        );
    }

    static void LittleBee(MeshBuilder m)
    {
        Bee(m, Palette.Ink);
        // It howls.
        m.Use(Surfaces.Satin, "6E1626");
        m.Puff(0, 0.262, 0.145, 0.17, 0.12, 0.07, 2, 8);
        m.Use(Surfaces.Satin, "FF7F86");
        m.Puff(0, 0.232, 0.155, 0.1, 0.05, 0.06, 2, 6);
        Brows(m, inner: 0.53, outer: 0.47);
        Arm(m, -1, (-0.25, 0.1, 0.1), (-0.4, 0.2, 0.12));
        Arm(m, 1, (0.28, 0.1, 0.08), (0.2, 0.3, 0.2));
    }

    /// <summary>In her curlers, and with her hands on her hips.</summary>
    static void MotherBee(MeshBuilder m)
    {
        Bee(m, "2F8FE0");
        m.Use(Surfaces.Gloss, Palette.Tomato);
        m.Tube(
            Curve.Through(8, (-0.08, 0.235, 0.14), (0, 0.28, 0.175), (0.08, 0.235, 0.14)),
            0.024,
            12,
            swell: along => 0.25 + 0.75 * Math.Sin(along * Math.PI)
        );
        Brows(m, inner: 0.455, outer: 0.53);
        foreach (var side in BothSides)
            Arm(m, side, (side * 0.38, 0, 0), (side * 0.17, -0.08, 0.08));
        Curlers(m);
    }

    /// <summary>It leans out of its window with one hand for the mirror and one for its curlers.</summary>
    static void VainBee(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, "3B2A1E");
        m.Puff(0, 0.35, -0.06, 0.6, 0.62, 0.2, 2, 10);
        BeeHead(m, "2F8FE0");
        Curlers(m);
        Brows(m, inner: 0.53, outer: 0.53);
        m.Use(Surfaces.Satin, "6E1626");
        m.Puff(0, 0.27, 0.155, 0.15, 0.075, 0.06, 2, 6);
        m.Use(Surfaces.Satin, Color.White);
        m.Puff(0, 0.29, 0.165, 0.11, 0.03, 0.05, 2, 5);
        Arm(m, -1, (-0.32, 0, 0.16), (-0.5, 0.1, 0.24));
        Arm(m, 1, (0.4, 0.24, 0.16), (0.27, 0.5, 0.16));
    }

    static void Curlers(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, Palette.Pink);
        for (var i = -1; i <= 1; i++)
            using (m.Tipped(i * 0.13, 0.595 - i * i * 0.045, 0.02, roll: -i * 26))
            {
                m.Bar((0, 0, -0.11), (0, 0, 0.11), 0.055, 14);
                m.Tube(Curve.Ring(0, 0, 0.11, 0.045, 14), 0.014, closed: true);
            }
    }

    /// <summary>From the waist, which is its origin: a striped body, a big head, wings and feelers.</summary>
    static void Bee(MeshBuilder m, Color iris)
    {
        const int Bands = 5;
        for (var band = 0; band < Bands; band++)
        {
            m.Use(Surfaces.Satin, band % 2 == 0 ? Palette.Sun : "3A2A2E");
            m.Lathe(0, 0, 0, [.. Enumerable.Range(0, 5).Select(i => Body((band + i / 4.0) / Bands))], 36, exact: true);
        }
        m.Use(Surfaces.Gloss, "E4F4FF");
        foreach (var side in BothSides)
            using (m.Tipped(side * 0.12, 0.08, -0.17, roll: side * -52))
                m.Puff(0, 0.26, 0, 0.24, 0.5, 0.025, 2, 12);
        BeeHead(m, iris);

        static (double, double) Body(double up) => (0.21 * Math.Pow(Math.Sin(Math.PI * (0.08 + up * 0.8)), 0.8), -0.28 + up * 0.52);
    }

    static void BeeHead(MeshBuilder m, Color iris)
    {
        m.Use(Surfaces.Satin, "FFD45A");
        m.Puff(0, 0.38, 0, 0.48, 0.42, 0.4, 2, 16);
        foreach (var side in BothSides)
        {
            m.Use(Surfaces.Gloss, Color.White);
            m.Puff(side * 0.095, 0.4, 0.155, 0.16, 0.19, 0.1, 2, 10);
            m.Use(Surfaces.Gloss, iris);
            m.Puff(side * 0.08, 0.4, 0.187, 0.085, 0.1, 0.05, 2, 9);
            m.Use(Surfaces.Gloss, Palette.Ink);
            m.Puff(side * 0.077, 0.4, 0.2, 0.045, 0.055, 0.035, 2, 7);
            m.Use(Surfaces.Satin, "FF9C7A");
            m.Puff(side * 0.155, 0.295, 0.11, 0.085, 0.06, 0.06, 2, 6);
            m.Use(Surfaces.Satin, "3A2A2E");
            m.Tube(Curve.Through(4, (side * 0.1, 0.55, 0.06), (side * 0.15, 0.68, 0.08), (side * 0.23, 0.72, 0.12)), 0.014);
            m.Ball(side * 0.23, 0.72, 0.12, 0.06, 7);
        }
    }

    static void Brows(MeshBuilder m, double inner, double outer)
    {
        m.Use(Surfaces.Satin, "3A2A2E");
        foreach (var side in BothSides)
            m.Bar((side * 0.035, inner, 0.195), (side * 0.165, outer, 0.14), 0.017, 12);
    }

    static void Arm(MeshBuilder m, double side, (double, double, double) elbow, (double, double, double) hand)
    {
        m.Use(Surfaces.Satin, "3A2A2E");
        m.Tube(Curve.Through(7, (side * 0.15, 0.14, 0), elbow, hand), 0.026, 12);
        m.Use(Surfaces.Satin, Color.White);
        m.Ball(hand.Item1, hand.Item2, hand.Item3, 0.09, 6);
    }

    static SceneObject Buzzing(Spot at) => Prop(Skep, at).Loops("bees").With(Effect(Trace.Bees, (0, 0.3, 0), 1.1).Shown());

    /// <summary>With the stick in his hand it goes to the porch; without, its people come out.</summary>
    static Deed Hive(SceneObject hive)
    {
        var moved = new Deed(hive.Named("Beehive")) { Guide = hive };
        hive.Layer = Layers.Number(Constant.LAYER.ITEMS);
        hive.Add(
            new DependencyBasedEnvironmentInteractable
            {
                toolTipTex = "Beehive",
                isIterative = false,
                objectCollider = hive.Add(new BoxCollider { Center = new(0, 0.3f, 0), Size = new(0.6f) }),
                dependencyObject = new() { dependancyToCollect = STICK, changePlayerState = PlayerState.BEES_BITTEN },
                objectsToEnableOnDependencyMet = [moved.Done],
                timeForObjectsToEnableOnDependencyMet = [0],
            }
        );
        return moved;
    }

    /// <summary>She rings, and the hive comes down on her. What a hairdo! Its tenant is doing her own, and needs the mirror.</summary>
    static Reel BeehiveHairdo(SceneObject hive, SceneObject cord)
    {
        var door = On(8, 1.2, 25.5).Around(0.8);
        SceneObject hairdo = Prop(Skep).Hidden(),
            tenant = Prop(VainBee, size: 0.01).Hidden(),
            herself = Prop(HiveInGlass),
            beeToo = Prop(BeeInGlass),
            mirror = Prop(HandMirror).With(herself.Hidden(), beeToo.Hidden()).Hidden();
        // She would open the door before she is there.
        var doors = new SceneObject("Keeps shut").Add<DoorsManipulator>();
        return Film(
            9.6,
            At(0, Medium(door, hive).From(150, above: 2), Walks(pulls, 1.2, "glitter_adores"), Says("vorla_yum"), Hear("star")),
            At(
                0,
                Calls(Call.To(doors, d => d.DisableDoorInteractionCompletely((int)Door.Front))),
                Event("CloseDoorManually").By(Door.Front.InHouse())
            ),
            // She is vain even while she rings.
            At(1.3, Stands(pulls), Plays("glitter_preens"), Medium(hive).From(14, above: 0), Says("vorla_hum_3")),
            At(1.3, Hangs(mirror, Actor, On(-0.47, 1.42, 0.06, 60)), Reaches(Bone.LeftHand, mirror, 0)),
            At(1.4, Reaches(Bone.RightHand, cord, 0.3, beside: (0, -0.95, 0))),
            At(2.1, Moves(cord, eaves.Shifted(0.42, 0.05, 0.1), 0.2), Hear("hand_bell"), Wobbles(hive, 0.15, 0.6, 6)),
            At(2.45, FliesOnto(hive, Bone.Head, 0.25, arc: 0).Eased(Ease.InQuad), LetsGo(Bone.RightHand)),
            At(2.7, Hangs(hive, Bone.Head, (0, -0.07, -0.05)), Plays("glitter_gropes"), Bang("bonk"), Wobbles(hive, 0.25, 0.8)),
            At(2.7, Hide(cord), Event("BittenPlayDialogue")),
            At(3.2, CloseUp(hive).From(20, above: 0), Hear("bees")),
            // Her face pops out below it. The swarm has left.
            At(
                4.1,
                Stands(lawn),
                Hide(hive),
                Hangs(hairdo, Bone.Head, (0, 0.25, -0.03)),
                Grows(hairdo, 0.88, 0),
                Wobbles(hairdo, 0.22, 0.7)
            ),
            At(4.1, Show(herself)),
            At(4.1, Plays("glitter_finds"), Hear("balloon_pop"), CloseUp().From(14, above: -2).Room(0.8)),
            At(5.2, Plays("glitter_admires"), Says("vorla_yum"), Hear("star")),
            At(6.5, Hangs(tenant, hairdo, (0, 0, 0.24)), Grows(tenant, 0.5, 0.2), Hear("boing_small"), Hear("bees")),
            At(7.7, LetsGo(Bone.LeftHand, 0), Hangs(mirror, tenant, On(-0.5, 0.16, 0.24, 50)), Hear("zip"), Shake(1.5)),
            At(7.7, Hide(herself), Show(beeToo), Plays("glitter_caught"), LooksAt(tenant), Says("vorla_gasp")),
            At(7.75, CloseUp().From(12, above: -2).Room(0.8)),
            At(8.9, CloseUp().From(12, above: -2).Room(0.8)),
            At(8.9, Plays("glitter_minds"), LooksAtCamera(), Wobbles(tenant, 0.1, 1, 4), Hear("star"))
        );
    }

    /// <summary>Coils of straw, wide enough for her head.</summary>
    static void Skep(MeshBuilder m)
    {
        for (var i = 0; i < coils.Length; i++)
        {
            m.Use(Surfaces.Matt, i % 2 == 0 ? "F2B632" : "D9962A");
            m.Puff(0, 0.05 + i * 0.092, 0, coils[i] * 2, 0.14, coils[i] * 2, 2.4, 8);
        }
        m.Use(Surfaces.Matt, "3B2A1E");
        m.Puff(0, 0.16, 0.255, 0.14, 0.14, 0.06, 2, 6);
    }

    static void BellPull(MeshBuilder m)
    {
        m.Use(sparkling, Palette.Pink);
        m.Tube(Curve.Through(3, (-0.3, 0.1, -0.05), (-0.05, 0.1, 0), (0, -0.1, 0), (0, -1, 0)), 0.016);
        m.Use(sparkling, Palette.Sun);
        m.Lathe(0, -1.2, 0, [(0, 0), (0.06, 0), (0.03, 0.14), (0.045, 0.17), (0, 0.22)], 10);
    }

    static void GlitterPot(MeshBuilder m)
    {
        m.Use(sparkling, "FF5FB8");
        m.Lathe(0, 0, 0, [(0.1, 0), (0.11, 0.2), (0, 0.22)]);
        for (var i = 0; i < 5; i++)
            using (m.At(0, 0.1, 0, yaw: i * 72))
                Star(m, 0, 0, 0.05, 0.112, Palette.Sun);
        m.Use(Surfaces.Satin, Palette.Pine);
        m.Bar((0, 0.2, 0), (0.07, 0.4, 0), 0.014);
    }

    /// <summary>Pink up to the panes, and stars all over.</summary>
    static void Leaf(MeshBuilder m)
    {
        m.Use(sparkling, "FF5FB8");
        m.Plate(Curve.Rectangle(-0.39, 0.03, 0.39, 1.5), 0, 0.008);
        for (var i = 0; i < 16; i++)
            Star(m, (i * 0.382 % 1 - 0.5) * 0.56, 0.16 + i * 0.137, m.Between(0.06, 0.12), 0.014 + i * 0.0005, glitter[i % 3]);
        for (var i = 0; i < 90; i++)
            Star(m, m.Between(-0.37, 0.37), m.Between(0.05, 2.3), 0.018, 0.011, glitter[i % 3]);
    }

    static void Star(MeshBuilder m, double x, double y, double size, double z, Color color)
    {
        m.Use(sparkling, color);
        m.Plate([.. Enumerable.Range(0, 10).Select(Point)], z - 0.002, z, 0);

        (double, double) Point(int i)
        {
            var reach = i % 2 == 0 ? size : size * 0.45;
            return (x - Math.Sin(i * Math.PI / 5) * reach, y + Math.Cos(i * Math.PI / 5) * reach);
        }
    }

    /// <summary>In a golden frame; it is held by its origin.</summary>
    static void HandMirror(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Sun);
        m.Lathe(0, -0.09, 0, Curve.Soft(4, (0, 0), (0.026, 0.012), (0.014, 0.05), (0.02, 0.13), (0.013, 0.17)), 14);
        using (m.Tipped(0, 0.24, 0, pitch: 90))
        using (m.Stretched(1, 1, 1.16))
            m.Tube(Curve.Ring(0, 0, 0, 0.15, 32), 0.022, 10, closed: true);
        m.Puff(0, 0.24, -0.012, 0.29, 0.33, 0.02, 2, 12);
        m.Use(Surfaces.Gloss, "BFE6F8");
        m.Puff(0, 0.24, 0, 0.28, 0.32, 0.02, 2, 12);
        m.Use(Surfaces.Glow, Color.White);
        foreach (var (x, length) in (ReadOnlySpan<(double, double)>)[(0.07, 0.09), (0.095, 0.05)])
            m.Bar((x - length / 3, 0.2 - length / 2, 0.009), (x + length / 3, 0.2 + length / 2, 0.009), 0.005, 8);
    }

    /// <summary>What she sees in it, and what the bee sees.</summary>
    static void HiveInGlass(MeshBuilder m)
    {
        using (m.Tipped(0, 0.25, 0.009, roll: 8))
        {
            m.Use(Surfaces.Matt, "F6C9A4");
            m.Puff(0, -0.052, 0, 0.1, 0.14, 0.008, 2, 8);
            for (var i = 0; i < coils.Length; i++)
            {
                m.Use(Surfaces.Matt, i % 2 == 0 ? "F2B632" : "D9962A");
                m.Puff(0, 0.004 + i * 0.02, 0.002, coils[i] * 0.56, 0.032, 0.008, 2, 6);
            }
            foreach (var side in BothSides)
            {
                m.Use(Surfaces.Gloss, Color.White);
                m.Puff(side * 0.024, -0.034, 0.004, 0.034, 0.03, 0.006, 2, 5);
                m.Use(Surfaces.Gloss, "5E9A2E");
                m.Puff(side * 0.02, -0.034, 0.006, 0.014, 0.018, 0.006, 2, 4);
                m.Use(Surfaces.Gloss, Palette.Tomato);
                using (m.Tipped(side * 0.024, -0.034, 0.007, pitch: 90))
                    m.Tube(Curve.Ring(0, 0, 0, 0.02, 14), 0.003, closed: true);
            }
            m.Tube(Curve.Through(5, (-0.026, -0.079, 0.006), (0, -0.093, 0.008), (0.026, -0.079, 0.006)), 0.006);
            m.Use(Surfaces.Matt, "EFA58C");
            m.Puff(0, -0.056, 0.005, 0.018, 0.024, 0.01, 2, 4);
        }
    }

    static void BeeInGlass(MeshBuilder m)
    {
        using (m.At(0, 0.08, 0.012, scale: 0.4))
        using (m.Stretched(1, 1, 0.06))
        {
            BeeHead(m, "2F8FE0");
            Curlers(m);
        }
    }
}
