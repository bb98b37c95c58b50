using Content.Gags;
using Content.Pictures;
using Gloomhall_5;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>A trap on her bedroom floor, and a rope from it to the window that she is about to open.</summary>
static class WindowTrap
{
    static readonly Spot handle = On(4.2, 4.6, 25.1, 180),
        pulley = On(4.3, 6.02, 23.55),
        atWindow = On(4.2, 3.2, 24.35),
        floor = On(4.3, 3.22, 23.1);

    /// <summary>The rope drags it under her foot.</summary>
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
            armed = Group("Armed trap", floor, jaws),
            line = Prop(Line, handle.Facing(0)).With(Prop(Slack));
        armed.Add(new OffDummyObject { DummyObject = cross });
        var set = Target("Her bedroom floor", floor.Up(0.1), size: (1, 0.3, 1)).Wants(BEAR_TRAP).Then(armed).Sounds("gun_reload");
        var tied = Target("The window handle", handle, size: (0.7, 0.7, 0.25)).Wants(ROPE).Then(line).Sounds("zip");

        // Whatever she was after, she now wants fresh air.
        var calmed = new SceneObject("Calmed").Add<LevelDetectOnEnable>().Object;
        AllOf(set, tied)
            .Then(calmed, SheComes(On(4.9, 3.2, 21.6), Enemy_States.FootStepInAnimalTrap).SetsOutAfter(2).Wins(FreshAir(jaws, line)));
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
                new("Take the trap from the basement", "the cellar, on the shelf with the jam", trap),
                new("Set it in her bedroom", "her bedroom, on the chalk cross", set),
                new("Tie it to the window", "her bedroom, at the window to the street", tied),
                Hides,
            ],
            parts: [cross]
        );
    }

    /// <summary>The window pulls the trap under her lifted foot. Snap: the rope whirls round her, and over its hook she goes, where a child can reach her nose.</summary>
    static Reel FreshAir(SceneObject jaws, SceneObject line)
    {
        SceneObject opens = AroundHer(atWindow, new OpenWindow { Trap = jaws }),
            coils = Prop(Coils).Hidden(),
            shut = Prop(Items.PrankLooks.BearTrapShut, size: 1.15).Hidden(),
            slack = line.Child(0),
            stars = Effect(Trace.Stars),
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
        var child = TheChild(below.Shifted(-0.55, 0, 0.1));
        return Film(
            8.8,
            At(
                0,
                Stands(On(3.2, 3.2, 24, 75)),
                Wide(jaws, pulley.Around(0.2)).From(70, above: 6),
                Walks(atWindow, 1.1, "stroll"),
                Says("vorla_hum_2")
            ),
            // With her hand behind her, so that her face stays in the picture.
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
            // The rope whirls, and she only reels: her face stays in the picture.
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
            At(6.8, Insert(below.Up(0.7).Around(0.5)).From(0, above: 2), Wears(stars), Hear("creak_floor"), Spins(Actor, 0, 14, 0, 0.6)),
            // Who could pass by that nose?
            At(7.2, Hide(stars), Show(child), Plays("window_pokes").By(child), Plays("window_sighs"), HearChild("giggle")),
            At(7.2, Insert(below.Up(0.82).Around(0.5), BoneOf(child, Bone.Head)).From(0, above: 2)),
            At(7.45, Reaches(Bone.RightHand, Bone.Head, 0.12, (0, 0.125, 0.34)).By(child)),
            At(7.57, Hear("squeak_toy"), Plays("window_poked"), Wobbles(Actor, 0.06, 0.4, 5)),
            // One finger is enough to set her swinging.
            At(8.05, LetsGo(Bone.RightHand, 0.1).By(child), Spins(Actor, 0, 0, 12, 0.5), Hear("slide_whistle")),
            At(8.05, Insert(below.Shifted(0.1, 0.8, 0).Around(0.54), BoneOf(child, Bone.Head)).From(0, above: 2))
        );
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

    static readonly Color hemp = "FFF3DA";

    static readonly Material rope = new("Rope") { Tint = hemp };

    /// <summary>From a knot on the handle up to a pulley.</summary>
    static void Line(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, hemp);
        m.Ball(0, 0, 0, 0.12);
        m.Bar((0, 0, 0), (0.1, 1.45, -1.4), 0.022);
        m.Use(Surfaces.Metal, Palette.Iron);
        m.Puff(0.1, 1.42, -1.45, 0.08, 0.26, 0.26, 2, 4);
        m.Bar((0.1, 1.42, -1.45), (0.1, 1.6, -1.45), 0.02);
    }

    /// <summary>From there down to the trap.</summary>
    static void Slack(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, hemp);
        m.Tube(Curve.Through(4, (0.1, 1.42, -1.55), (0.3, 0, -1.6), (0.55, -1.1, -1.7), (0.4, -1.35, -1.95)), 0.022);
    }

    /// <summary>Tied like a roast, in a hurry: no turn lies like the last.</summary>
    static void Coils(MeshBuilder m)
    {
        const int Turns = 8,
            Steps = 16;
        m.Use(Surfaces.Matt, hemp);
        m.Tube([.. Enumerable.Range(0, Turns * Steps + 1).Select(i => Wound(i * MathF.Tau / Steps, (float)i / (Turns * Steps)))], 0.022);
        m.Ball(0, 1.17, 0.165, 0.09);
        foreach (var side in (ReadOnlySpan<double>)[-1, 1])
        {
            m.Tube(Curve.Through(3, (0, 1.17, 0.17), (side * 0.1, 1.23, 0.17), (side * 0.14, 1.13, 0.18), (0, 1.16, 0.18)), 0.016);
            m.Tube(Curve.Through(3, (0, 1.17, 0.17), (side * 0.05, 1.07, 0.19), (side * 0.07, 0.98, 0.2)), 0.016);
            m.Ball(side * 0.07, 0.97, 0.2, 0.05);
        }

        static Vector3 Wound(float angle, float share)
        {
            // As wide as she is there, arms and all: the skirt, the hips, the chest.
            float tight = MathF.Min(1, share * 1.6f),
                chest = MathF.Max(0, share - 0.7f);
            var slant = 0.055f * MathF.Sin(angle + 2.2f * MathF.Sin(angle * 0.21f));
            return new(
                MathF.Sin(angle) * (0.285f - tight * 0.07f - chest * 0.12f),
                0.4f + share * 0.82f + slant,
                MathF.Cos(angle) * (0.265f - tight * 0.095f - chest * 0.1f)
            );
        }
    }
}
