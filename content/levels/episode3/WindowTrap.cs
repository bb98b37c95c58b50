using Content.Gags;
using Content.Pictures;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>He sets a trap on her bedroom floor, and ties it to the window that she is about to open.</summary>
static class WindowTrap
{
    static readonly Spot handle = On(4.2, 4.6, 25.1, 180),
        pulley = On(4.3, 6.02, 23.55),
        atWindow = On(4.2, 3.2, 24.35),
        floor = On(4.3, 3.22, 23.1);

    /// <summary>The rope drags the trap under her foot.</summary>
    static readonly AnimatorRules dragged = AnimatorRules.Of(
        PartsClip.Read("Trap on a rope", "0 . at 0 0 0 | .5 . at 0 0 .1 | 1.1 . at 0 0 .95 io")
    );

    [Template("Levels/Ep3Lvl7Window")]
    static SceneObject Build()
    {
        var trap = Item(BEAR_TRAP, On("cellar/shelf").Shifted(-0.3, 0, 0.05));
        var rope = Item(ROPE, On("drive/shelf").Shifted(-0.6, 0, 0.05));
        var jaws = Group("Jaws", default, Prop(Items.PrankLooks.BearTrapPlate), Prop(LeftJaw), Prop(RightJaw));
        jaws.LocalScale = new(1.25f);
        jaws.Add(new Animator { Rules = dragged, Enabled = false });
        SceneObject cross = Prop(ChalkCross, floor),
            armed = Group("Trap on the rope", floor, jaws),
            waits = ArmedTrap(floor, bitesHim: false, size: 1.25),
            line = Prop(Line, handle.Facing(0)).With(Prop(Slack));
        waits.Add(new OffDummyObject { DummyObject = cross });
        var set = Target("Her bedroom floor", floor.Up(0.1), size: (1, 0.3, 1)).Wants(BEAR_TRAP).Then(waits).Sounds("gun_reload");
        var tied = Target("The window handle", handle, size: (1.4, 1, 0.25)).Wants(ROPE).Then(line).Sounds("zip");

        // If she was chasing him, she stops, because now she wants fresh air.
        var calmed = new SceneObject("Calmed").With(new LevelDetectOnEnable());
        // She first walks past the open bedroom door, because it would hide a player at the window from her.
        var airs = SheComes(On(4.1, 3.2, 21.9), Enemy_States.FootStepInAnimalTrap).SetsOutAfter(2).Wins(FreshAir(jaws, line));
        AllOf(set, tied)
            .Then(armed, calmed, airs, WalksInto(floor, (0.7, 0.5, 0.7), airs))
            .Hides(Group("Until the rope is tied", default, waits));
        return Level(
            "Ep3Lvl7Window",
            playerAt: Start.BackGarden,
            herDay: [Does(Cooking).For(30), Does(HappyToWatchTv).For(45), SmellMeal, Does(SitOnSofa1).For(45)],
            glimpse: handle.Around(0.8),
            season: GameSeasonType.Snowy,
            comesLookingAfter: 160,
            locks: [Locked(Door.Back, doorKeyColor.RED), Boarded(Window.Study)],
            steps:
            [
                new("Find a rope", "the carport, on the shelf", rope),
                new("Take the trap from the cellar", "the cellar, on the shelf with the jam", trap),
                new("Set it in her bedroom", "her bedroom, on the chalk cross", set),
                new("Tie it to the window", "her bedroom, at the window facing the street", tied),
                TakesCover,
            ],
            parts: [cross]
        );
    }

    /// <summary>
    /// As she opens the window, it pulls the trap under her lifted foot. The trap snaps shut, and the rope whirls round her
    /// and hauls her up to the pulley. She hangs there wrapped up, head down, and the bat outside recognises one of its own kind.
    /// </summary>
    static Reel FreshAir(SceneObject jaws, SceneObject line)
    {
        SceneObject opens = AroundHer(atWindow, new OpenWindow { Trap = jaws }),
            coils = Prop(Coils).Hidden(),
            shut = Prop(Items.PrankLooks.BearTrapShut, size: 1.15).Hidden(),
            slack = line.Child(0),
            taut = Group("Taut", pulley).Hidden();
        taut.Add(
            new DrawStringBetweenPoints
            {
                points = [taut, shut],
                material = rope,
                size = 0.04f,
            }
        );
        Spot below = pulley.Floor.Facing(190),
            // The rope comes down beside her, clear of her face.
            hops = below.Aside(-0.6);
        // The bat holds on to the rope round her hips.
        var roost = below.Shifted(0.37, 1.24, 0.1);
        SceneObject wings = Prop(Wings),
            bat = Group("Bat", handle.Shifted(0, 0.15, -0.6), Prop(Bat), wings, Prop(FoldedWings).Hidden(), Prop(Lids).Hidden()).Hidden();
        SceneObject folded = bat.Child(2),
            lids = bat.Child(3);
        return Film(
            8.8,
            At(
                0,
                Stands(On(3.2, 3.2, 24, 75)),
                Wide(jaws, pulley.Around(0.2)).From(70, above: 6),
                Walks(atWindow, 1.1, "stroll"),
                Says("vorla_hum_2")
            ),
            // She reaches behind her, so that her face stays in the picture.
            At(1.1, Turns(115, 0.2), Plays("window_opens"), Reaches(Bone.LeftHand, handle.Ahead(0.1), 0.3), Show(opens)),
            At(1.1, Medium(handle.Around(0.25)).From(35, above: 4)),
            At(1.6, Hear("window_open"), Hear("wind")),
            At(1.75, LetsGo(Bone.LeftHand), Turns(180, 0.2)),
            At(1.95, Wide(jaws).From(16, above: 12).Room(0.9), Hear("zip"), Says("vorla_yum")),
            At(2.1, Sticks(slack, jaws)),
            At(2.95, Acts(jaws, "0 LeftJaw turn 0 0 0 | 0 RightJaw turn 0 0 0 | .06 LeftJaw turn 68 0 0 | .06 RightJaw turn -68 0 0")),
            At(2.95, Calls(Call.Set(jaws.Get<Animator>()!, a => a.Enabled, false)), Hide(slack)),
            At(3, Bang("bear_trap", 6), Burst(Trace.Pow, atWindow.Up(0.2))),
            At(3.35, Hide(jaws), Hangs(shut, Bone.RightFoot), Event("AnimalTrap")),
            At(3.35, Show(taut), Stands(hops), Plays("window_yelps"), Wide(shut).From(12, above: 6), Says("vorla_bear_trap")),
            // The rope whirls, but she only sways, so that her face stays in the picture.
            At(4.3, Stands(hops), Plays("window_spins"), Turns(155), Hear("whoosh_big"), Medium(coils).From(14, above: 4)),
            At(4.6, Turns(225)),
            At(4.9, Turns(hops.Yaw)),
            At(
                4.3,
                Hangs(coils, Actor),
                Spins(coils, 0, 1080, 0, 1.2),
                Grows(coils, new Vector3(1, 0.4f, 1), 0),
                Grows(coils, 1, 1.1).Eased(Ease.Linear),
                Burst(Trace.Dust, hops.Up(0.1))
            ),
            At(5.2, Plays("window_wound")),
            At(5.6, Slides(below.Up(2.4), 0.4), Spins(Actor, 0, 0, 180, 0.4), Hear("slide_whistle")),
            At(5.6, Wide(below.Up(1.5).Around(1.3)).From(10, above: 0)),
            At(6, Hear("spring"), Shake(), Wobbles(Actor, 0.12, 1.2, 3), Says("vorla_dizzy")),
            At(
                6.4,
                Show(bat),
                Acts(wings, "loop | 0 . size 1 1 1 | .08 . size 1 -.5 1 | .16 . size 1 1 1"),
                Moves(bat, roost.Shifted(0.1, 0.1, -0.1), 0.8),
                Hear("whoosh")
            ),
            // The bat thinks that she sleeps upside down, too, and moves in beside her.
            At(
                7.2,
                Hide(wings),
                Show(folded),
                Flies(bat, roost, 0.12, arc: 0, spin: 0),
                Hear("squeak_toy", 0.6),
                Plays("window_meets"),
                Insert(below.Shifted(0.16, 0.81, 0).Around(0.62)).From(0, above: 0)
            ),
            // The bat falls asleep on her cheek.
            At(7.8, Show(lids), Spins(bat, 0, 0, -10, 0.3), Hear("squeak_toy", 0.6), LooksAtCamera())
        );
    }

    static readonly Color fur = "5B4FA0",
        skin = "2F2A55";

    /// <summary>The bat hangs by its feet from the origin, and faces forwards.</summary>
    static void Bat(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, fur);
        m.Puff(0, -0.28, 0, 0.19, 0.34, 0.17, 2, 8);
        m.Ball(0, -0.53, 0.02, 0.27, 8);
        foreach (var side in BothSides)
        {
            m.Use(Surfaces.Satin, skin);
            m.Bar((side * 0.04, -0.14, 0), (side * 0.03 - 0.15, 0, 0), 0.014);
            m.Ball(side * 0.03 - 0.16, 0, 0, 0.045, 3);
            using (m.Tipped(side * 0.1, -0.63, 0, roll: 180 + side * 24))
            {
                m.Use(Surfaces.Satin, fur);
                m.Puff(0, 0.06, 0, 0.13, 0.22, 0.05, 1.6, 6);
                m.Use(Surfaces.Satin, "FF9FB8");
                m.Puff(0, 0.055, 0.02, 0.08, 0.15, 0.03, 1.6, 5);
            }
            m.Use(Surfaces.Gloss, "FFF3B0");
            m.Puff(side * 0.058, -0.55, 0.13, 0.105, 0.12, 0.05, 2, 6);
            m.Use(Surfaces.Gloss, Palette.Ink);
            m.Puff(side * 0.058 - 0.018, -0.545, 0.157, 0.045, 0.055, 0.02, 2, 4);
            // The bat hangs upside down, so its teeth point up.
            m.Use(Surfaces.Gloss, Color.White);
            m.Lathe(side * 0.035, -0.47, 0.142, [(0.013, 0), (0, 0.042)], 8, exact: true);
        }
        m.Use(Surfaces.Satin, "FF9FB8");
        m.Puff(0, -0.505, 0.155, 0.04, 0.03, 0.03, 2, 4);
        m.Use(Surfaces.Matt, Palette.Ink);
        m.Tube(Curve.Through(4, (-0.07, -0.48, 0.128), (0, -0.462, 0.142), (0.07, -0.48, 0.128)), 0.007);
    }

    /// <summary>Eyelids with lashes, for when the bat shuts its eyes.</summary>
    static void Lids(MeshBuilder m)
    {
        foreach (var side in BothSides)
        {
            m.Use(Surfaces.Satin, "7A6CC4");
            m.Puff(side * 0.058, -0.55, 0.14, 0.115, 0.13, 0.06, 2, 6);
            m.Use(Surfaces.Matt, Palette.Ink);
            m.Tube(
                Curve.Through(4, (side * 0.058 - 0.05, -0.552, 0.158), (side * 0.058, -0.528, 0.173), (side * 0.058 + 0.05, -0.552, 0.158)),
                0.006
            );
        }
    }

    /// <summary>Spread wings with three fingers each.</summary>
    static void Wings(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, skin);
        foreach (var side in BothSides)
            using (m.Tipped(0, -0.3, -0.02, yaw: side * 14))
                m.Plate(
                    Ordered(
                        [(0.06, 0.1), (0.3, 0.24), (0.62, 0.12), (0.5, -0.02), (0.42, -0.16), (0.3, -0.06), (0.2, -0.2), (0.06, -0.12)],
                        side
                    ),
                    0,
                    0.014
                );

        static (double, double)[] Ordered((double X, double Y)[] half, double side) =>
            side > 0 ? half : [.. half.Reverse().Select(point => (-point.X, point.Y))];
    }

    /// <summary>The bat's wings, wrapped round it just as the rope is wrapped round her.</summary>
    static void FoldedWings(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, "463C86");
        m.Lathe(0, 0, 0.012, [(0, -0.44), (0.11, -0.42), (0.135, -0.34), (0.115, -0.2), (0.06, -0.08), (0, -0.05)], 24);
        // One of the bat's wings lies over the other, with a claw where they meet.
        m.Use(Surfaces.Satin, skin);
        m.Tube(Curve.Through(5, (-0.1, -0.42, 0.06), (-0.02, -0.34, 0.142), (0.04, -0.2, 0.122), (0.02, -0.07, 0.07)), 0.011);
        m.Tube(Curve.Through(5, (0.1, -0.42, 0.06), (0.1, -0.3, 0.11), (0.07, -0.16, 0.08)), 0.009);
        m.Tube(Curve.Through(5, (-0.12, -0.36, 0.05), (-0.07, -0.22, 0.1), (-0.03, -0.1, 0.07)), 0.009);
        m.Lathe(-0.03, -0.37, 0.14, [(0.016, 0), (0, -0.05)], 8, exact: true);
    }

    static void LeftJaw(MeshBuilder m) => Items.PrankLooks.BearTrapJaw(m, -1);

    static void RightJaw(MeshBuilder m) => Items.PrankLooks.BearTrapJaw(m, 1);

    static void ChalkCross(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, Color.White);
        foreach (var yaw in (ReadOnlySpan<double>)[45, -45])
            using (m.At(0, 0, 0, yaw))
                m.Box(0, 0, 0, 0.6, 0.004, 0.07, 0);
    }

    static readonly Color hemp = "E8C696";

    static readonly Material rope = new("Rope") { Tint = hemp };

    /// <summary>The rope from a knot on the handle up to a pulley.</summary>
    static void Line(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, hemp);
        m.Ball(0, 0, 0, 0.12);
        m.Bar((0, 0, 0), (0.1, 1.45, -1.4), 0.022);
        m.Use(Surfaces.Metal, Palette.Iron);
        m.Puff(0.1, 1.42, -1.45, 0.08, 0.26, 0.26, 2, 4);
        m.Bar((0.1, 1.42, -1.45), (0.1, 1.6, -1.45), 0.02);
    }

    /// <summary>The rope from the pulley down to the trap.</summary>
    static void Slack(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, hemp);
        m.Tube(Curve.Through(4, (0.1, 1.42, -1.55), (0.3, 0, -1.6), (0.55, -1.1, -1.7), (0.4, -1.35, -1.95)), 0.022);
    }

    /// <summary>The rope round her, tied like the string round a roast.</summary>
    static void Coils(MeshBuilder m)
    {
        const int Turns = 7,
            Steps = 16;
        m.Use(Surfaces.Matt, hemp);
        m.Tube([.. Enumerable.Range(0, Turns * Steps + 1).Select(i => Wound(i * MathF.Tau / Steps, (float)i / (Turns * Steps)))], 0.022);
        m.Ball(0, 1.17, 0.165, 0.09);

        static Vector3 Wound(float angle, float share)
        {
            // The radius follows her outline, arms included: first the skirt, then the hips, then the chest.
            float tight = MathF.Min(1, share * 1.6f),
                chest = MathF.Max(0, share - 0.7f);
            var slant = 0.018f * MathF.Sin(angle + 2.2f * MathF.Sin(angle * 0.21f));
            return new(
                MathF.Sin(angle) * (0.285f - tight * 0.075f - chest * 0.16f),
                0.4f + share * 0.82f + slant,
                MathF.Cos(angle) * (0.265f - tight * 0.1f - chest * 0.2f)
            );
        }
    }
}
