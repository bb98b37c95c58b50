using Content.Gags;
using Content.Pictures;
using Gloomhall_5;
using static Content.Gags.GagWords;
using static Content.Levels.ColdDays;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>A trap on her bedroom floor, and a rope from it to the window that she is about to open.</summary>
static class WindowTrap
{
    static readonly Spot handle = On(4.2, 4.6, 25.1, 180),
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
            line = Prop(Line, handle.Facing(0));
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
                new("Keep out of her way", "any room but hers"),
            ],
            parts: [cross]
        );
    }

    /// <summary>The window pulls the trap under her lifted foot. Snap: she spins, rope and curtain wind her up, and up she goes.</summary>
    static Reel FreshAir(SceneObject jaws, SceneObject line)
    {
        Spot hook = On(4.1, 3.2, 23.7, 190);
        SceneObject opens = AroundHer(atWindow, new OpenWindow { Trap = jaws }),
            cocoon = Prop(Cocoon).Hidden(),
            hoist = Prop(Hoist, hook.Up(2.6)).Hidden();
        return Film(
            8.6,
            At(
                0,
                Stands(On(3.4, 3.2, 23.4, 60)),
                Wide(jaws, handle.Around(0.3)).From(70, above: 10),
                Walks(atWindow, 1.1, "stroll"),
                Says("vorla_hum_2")
            ),
            At(1.1, Turns(0, 0.2), Plays("window_opens"), Show(opens), Medium(handle.Around(0.2)).From(-75, above: 4)),
            At(1.6, Hear("window_open"), Hear("wind"), Grows(line, new Vector3(1, 1, 0.5f), 0.7).Eased(Ease.InOutSine)),
            At(2.1, Insert(jaws, atWindow.Up(0.35).Around(0.35)).From(-125, above: 14).Room(1.2), Hear("zip")),
            At(2.95, Acts(jaws, "0 LeftJaw turn 0 0 0 | 0 RightJaw turn 0 0 0 | .06 LeftJaw turn 68 0 0 | .06 RightJaw turn -68 0 0")),
            At(2.95, Calls(Call.Set(jaws.Get<Animator>()!, a => a.Enabled, false))),
            At(
                3,
                Bang("bear_trap", 6),
                Burst(Trace.Pow, atWindow.Up(0.2)),
                Hangs(jaws, Bone.RightFoot, (0, -0.17, 0.09), pitch: 24),
                Hide(line)
            ),
            At(3.1, Stands(hook), Plays("window_yelps"), Wide(jaws).From(10, above: 2), Says("vorla_bear_trap")),
            At(
                4.1,
                Plays("window_wound"),
                Spins(Actor, 0, 1080, 0, 1.1),
                Hear("whoosh_big"),
                Hangs(cocoon, Actor),
                Pops(cocoon, seconds: 0.7)
            ),
            At(
                5.3,
                Show(hoist),
                Slides(hook.Up(2.45), 0.4),
                Spins(Actor, 0, 0, 180, 0.4),
                Hear("slide_whistle"),
                Wide(hook.Up(1.5).Around(1.3)).From(10, above: 0)
            ),
            At(5.7, Hear("spring"), Shake(), Wobbles(Actor, 0.12, 1.2, 3), Says("vorla_dizzy")),
            At(6.3, Insert(hook.Up(0.8).Around(0.45)).From(0, above: 4), Hear("dizzy")),
            At(7.3, Wide(hook.Up(1.5).Around(1.3)).From(10, above: 0), Hear("creak_floor"), Spins(Actor, 0, 25, 0, 1.2))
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

    static readonly Color hemp = "D9A458";

    /// <summary>From a knot on the handle down to the trap.</summary>
    static void Line(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, hemp);
        m.Ball(0, 0, 0, 0.12);
        m.Tube(Curve.Through(4, (0, 0, 0), (0.2, -0.6, -0.2), (0.3, -1.25, -0.7), (0.1, -1.35, -1.7)), 0.022);
    }

    static void Hoist(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, hemp);
        m.Bar((0, -0.1, 0), (0, 0.4, 0), 0.025);
        m.Tube(Curve.Through(4, (0, 0.36, 0), (0, 0, -0.8), (0, -1.2, -1.4)), 0.022);
    }

    /// <summary>Her curtain, tied like a roast.</summary>
    static void Cocoon(MeshBuilder m)
    {
        m.Use(Surfaces.Drape, Palette.Mustard);
        m.Lathe(
            0,
            0,
            0,
            [(0.28, 0.86), (0.23, 1.05), (0.21, 1.32), (0.08, 1.42)],
            48,
            angle => 1 + 0.1 * Math.Sin(angle * 12),
            exact: true
        );
        m.Sheet(
            12,
            4,
            (u, v) =>
                new(
                    (float)(0.2 + v * 0.35 + 0.03 * Math.Sin(u * 18)),
                    (float)(1.1 + u * 0.25 + v * v * 0.6),
                    (float)(0.04 * Math.Sin(u * 18))
                )
        );
        m.Use(Surfaces.Matt, "F0DCA8");
        m.Tube(
            [
                .. Enumerable
                    .Range(0, 97)
                    .Select(i =>
                        new Vector3(MathF.Sin(i * MathF.Tau / 16), 0, MathF.Cos(i * MathF.Tau / 16)) * (0.32f - i * 0.001f)
                        + new Vector3(0, 0.36f + i * 0.0098f, 0)
                    ),
            ],
            0.026
        );
    }
}
