using Content.Gags;
using Content.Items;
using Content.Pictures;
using Content.Teaser;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>After her show she goes up to her armchair, and sleeps there with one hand on the side table.</summary>
static class MouseTrap
{
    static readonly Spot table = "bedroom/sidetable",
        chair = On("bedroom/armchair").Seat,
        // On the edge of the table that her hand can reach.
        edge = table.Facing(chair.Yaw + 90).Ahead(-0.09);

    /// <summary>A padlock on the gate teaches the school bag.</summary>
    [Template("Levels/Ep1Lvl2Tutorial")]
    static SceneObject Guided()
    {
        var level = Build(
            "Ep1Lvl2Tutorial",
            Start.Street,
            new("Open the gate", "your school bag, for a lock pick", Opens(Door.Gate)) { IsOnTheWay = true },
            [Locked(Door.Gate, doorKeyColor.RED)],
            WarnedAtHerDoor(),
            Teach.Lockpick(padlock: new(8, 1.2f, 38.05f), until: "Find the mouse trap in the dining room")
        );
        level.Get<LevelData>()!.IsTutorialLevel = true;
        return level;
    }

    [Template("Levels/Ep1Lvl2Free")]
    static SceneObject Free() =>
        Build(
            "Ep1Lvl2Free",
            Start.Path,
            new("Find a way into the house", "the garden, for keys and open doors", ReachIndoors()) { IsOnTheWay = true },
            [Locked(Door.Front, doorKeyColor.GREEN), Boarded(Window.Living)]
        );

    /// <summary>It is the first time that he has to come close to her, so the game waits while he is told how.</summary>
    static SceneObject WarnedAtHerDoor() =>
        Reach("Her door", Doorway(Door.Bedroom), width: 1, depth: 1)
            .Then(
                0.4,
                Screens.Lessons.Warning("Hush! She is asleep. Tread on her feet, and she wakes up.", onceAs: "SleeperTutorialShown")
            );

    static SceneObject Build(string name, Start start, Step wayIn, Lock[] locks, SceneObject? warning = null, params SceneObject[] lessons)
    {
        var trap = Item(MOUSETRAP, On("dining/drawers").Shifted(-0.35, 0.72, -0.02));
        var set = Prop(MOUSETRAP, edge, 1.35).Named("Mouse_Trap_OnTable");
        var tea = Prop(COFFECUP, table.Shifted(0.1, 0, -0.08)).Named("Her tea");
        var pats = SheComes(chair, Enemy_States.HandStuckInMouseTrap).SetsOutAfter(2.5).Blindly().Shows(Snap(set, tea));
        var top = Target("Her side table", table.Up(0.1), size: (0.55, 0.4, 0.55));
        var laid = top.Wants(MOUSETRAP, pats).Then(set).Sounds("gun_reload");
        // The box that he aimed at would hold her cup down.
        laid.Done.Add(new EnableDisableInvoke { onEnable = new(Call.Set(top.It.Get<BoxCollider>()!, box => box.Enabled, false)) });

        // Who treads on her feet wakes her. She has a look round, and the trap waits for her.
        var wakes = SheComes(On(7.3, 3.2, 22), Enemy_States.LookAround).Blindly().Says(onHerWay: "vorla_alert").Stays(5);
        var feet = Volume("Her feet", chair.Ahead(0.1), new(0.5f, 1, 0.5f));
        feet.Add(new TriggerForTrapReaction { RedirectPoint_ = wakes });
        laid.Hides(feet);
        var naps = Does(SitAndSleepOnChair1).OnArrival(0, feet);
        if (warning != null)
            naps.OnArrival(0, warning);
        // However long the gate takes him: she turns off the television as he comes up the garden, and he sees her go upstairs.
        var comes = Reach("Front garden", (8, 0, start == Start.Street ? 36.3 : 31), width: 34).Then(SheGoesOnTo(naps));

        return Level(
            name,
            playerAt: start,
            herDay: [Does(HappyToWatchTv).For(600), naps],
            glimpse: table.Up(0.42).Facing(0).Around(0.36),
            locks: locks,
            steps:
            [
                wayIn,
                new("Find the mouse trap in the dining room", "the dining room behind the kitchen, on the drawers", trap),
                new("Lay it on her side table upstairs", "her bedroom", laid) { Hint = "Keep clear of her feet" },
                Watches("Watch her reach for her tea"),
            ],
            parts: [feet, tea, comes, comes.Done, .. lessons]
        );
    }

    /// <summary>Snoring, she pats the table for her tea: once, twice, snap. A mouse calmly takes the cheese off the trap on her hand. She opens her mouth to roar at it, and it stuffs the cheese in. The trap itself wins the level, five seconds later.</summary>
    static Reel Snap(SceneObject set, SceneObject tea)
    {
        SceneObject snores = Effect(Trace.Snores),
            cheese = Prop(Wedge, edge.Up(0.06)).Hidden(),
            trap = Prop(PrankLooks.MouseTrapShut, edge, 1.9).Hidden(),
            mouse = Prop(PropLooks.SittingRat, table.Facing(chair.Yaw + 90).Shifted(-0.05, 0, 0.2).Turned(-120), 0.95).Hidden(),
            bites = Volume("Spring", edge.Up(-0.3), new(0.8f)).Hidden();
        bites.Add<OnMouseTrap>();
        tea.Layer = Layers.Number(Constant.LAYER.ITEMS);
        tea.Add(new SphereCollider { Center = new(0, 0.06f, 0), Radius = 0.06f });
        tea.Add(new Body { IsFixed = true });
        var jumps = tea.Add(
            new AddForceOnMouseTrap { Enabled = false, ForceDirection = Group("Off the table", table.Facing(chair.Yaw).Ahead(1).Up(3)) }
        );
        return Film(
            8.5,
            At(0, Show(mouse), Medium(set).From(38, above: 14), Plays("pats_the_table"), Wears(snores), Says("vorla_snore")),
            At(1.1, Hear("put_down")),
            At(1.5, Reaches(Bone.RightHand, edge.Up(0.24))),
            At(1.75, Reaches(Bone.RightHand, set, 0.15, beside: (0.12, 0.02, 0.05))),
            At(1.95, Reaches(Bone.RightHand, edge.Up(0.22), 0.15)),
            At(2.1, Reaches(Bone.RightHand, edge.Up(0.05), 0.1)),
            At(1.5, Insert(set, Bone.RightHand).From(-70, above: 24).Room(1.2)),
            At(1.9, Hear("put_down")),
            At(2.2, Bang("mouse_trap", 5), Hide(snores, set), Burst(Trace.Pow, edge.Up(0.2), 0.4)),
            At(
                2.2,
                Hangs(trap, Bone.RightHand, On(-0.03, 0, 0.25, 180), roll: 90),
                Hangs(cheese, trap, On(0, 0.035, -0.06), pitch: 90),
                Grows(cheese, 0.6, 0)
            ),
            At(2.6, Reaches(Bone.RightHand, edge.Up(0.42), 0.3)),
            At(3, Medium(trap).From(-10, above: 14).Room(0.9), Says("vorla_mouse_trap")),
            At(3.1, Calls(Call.Set(jumps, j => j.Enabled, true)), Hear("glass_clink")),
            At(3.3, Show(bites)),
            At(3.5, LetsGo(Bone.RightHand, 0.15)),
            // It has waited for that cheese.
            At(
                3.8,
                Stands(chair.Shifted(-0.6, 0, 0.6)),
                Plays("mouse_guest"),
                Hangs(trap, Bone.RightHand, On(-0.03, 0, 0.25, 180), roll: 50),
                Hangs(mouse, Bone.Chest, On(0.7, 0.2, 0.4, -30)),
                CloseUp(trap, mouse).From(-5, above: 10).Room(0.83),
                Hear("mouse")
            ),
            At(3.85, FliesOnto(mouse, cheese, 0.3, arc: 0.15)),
            At(4.15, Sticks(mouse, trap)),
            At(4.6, Hangs(cheese, mouse, On(-0.02, 0.1, 0.11, -10)), Grows(cheese, 1, 0)),
            At(5, Says("vorla_mouse_trap_after")),
            At(5.9, FliesOnto(cheese, Bone.Head, 0.2, arc: 0.05)),
            At(6.1, Hangs(cheese, Bone.Head, On(-0.02, 0.045, 0.19, -50), roll: -24), Grows(cheese, 1.35, 0), Bang("eat", 2)),
            At(6.9, CloseUp(mouse).From(-5, above: 8).Room(0.88)),
            At(7.5, Spins(mouse, -24, 0, 0, 0.25), Wobbles(mouse, 0.08, 1, 6), Hear("mouse"), LooksAtCamera())
        );
    }

    /// <summary>As wide as her mouth.</summary>
    static void Wedge(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, Palette.Sun);
        m.Plate([(-0.085, -0.045), (0.085, -0.045), (0.085, 0.055)], -0.035, 0.035, 0.008, hasBack: true);
        m.Use(Surfaces.Matt, "D99A20");
        foreach (var side in BothSides)
        foreach (
            var (x, y, size) in (ReadOnlySpan<(double, double, double)>)[(-0.02, -0.025, 0.024), (0.03, -0.01, 0.034), (0.062, 0.02, 0.022)]
        )
            m.Puff(x, y, side * 0.035, size, size, 0.008, 2, 4);
    }
}
