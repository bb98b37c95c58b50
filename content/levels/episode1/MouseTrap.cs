using Content.Gags;
using Content.Pictures;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>She sleeps in her armchair with one hand on the side table.</summary>
static class MouseTrap
{
    static readonly Spot table = "bedroom/sidetable",
        chair = On("bedroom/armchair").Seat,
        // On the edge of the table that her hand can reach.
        edge = table.Facing(chair.Yaw + 90).Ahead(-0.09);

    /// <summary>A padlock on the gate teaches the school bag, and the long hall the fizzy pop.</summary>
    [Template("Levels/Ep1Lvl2Tutorial")]
    static SceneObject Guided()
    {
        var level = Build(
            "Ep1Lvl2Tutorial",
            Start.Street,
            new("Open the gate", "your school bag, for a lock pick", Opens(Door.Gate)) { IsOnTheWay = true },
            [Locked(Door.Gate, doorKeyColor.RED)],
            Teach.Lockpick(padlock: new(8, 1.2f, 38.05f), until: "Find the mouse trap behind the kitchen"),
            Teach.Energy(at: new(8, 0, 21.5f)),
            WarnedAtHerDoor()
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
            .Then(0.4, Screens.Lessons.Warning("Hush! She is asleep. Tread on her feet, and she wakes up."));

    static SceneObject Build(string name, Start start, Step wayIn, Lock[] locks, params SceneObject[] lessons)
    {
        var trap = Item(MOUSETRAP, On("dining/drawers").Shifted(-0.35, 0.72, -0.02));
        var set = Prop(MOUSETRAP, edge, 1.35).Named("Mouse_Trap_OnTable");
        var tea = Prop(COFFECUP, table.Shifted(0.1, 0, -0.08)).Named("Her tea");
        var pats = SheComes(chair, Enemy_States.HandStuckInMouseTrap).SetsOutAfter(2.5).Shows(Snap(set, tea));
        var top = Target("Her side table", table.Up(0.1), size: (0.55, 0.4, 0.55));
        var laid = top.Wants(MOUSETRAP, pats).Then(set).Sounds("gun_reload");
        // The box that he aimed at would hold her cup down.
        laid.Done.Add(new EnableDisableInvoke { onEnable = new(Call.Set(top.It.Get<BoxCollider>()!, box => box.Enabled, false)) });

        // Who treads on her feet wakes her. She has a look round, and the trap waits for her.
        var wakes = SheComes(On(7.3, 3.2, 22), Enemy_States.LookAround).Blindly().Says(onHerWay: "vorla_alert").Stays(5);
        var feet = Volume("Her feet", chair.Ahead(0.1), new(0.5f, 1, 0.5f));
        feet.Add(new TriggerForTrapReaction { RedirectPoint_ = wakes });
        laid.Hides(feet);

        return Level(
            name,
            playerAt: start,
            herDay: [SitAndSleepOnChair1],
            glimpse: table.Up(0.42).Facing(0).Around(0.36),
            locks: locks,
            steps:
            [
                wayIn,
                new("Find the mouse trap behind the kitchen", "the dining room, on the drawers", trap),
                new("Lay it on her side table upstairs", "her bedroom", laid) { Hint = "Keep clear of her feet" },
                new("Keep away", "any room but hers"),
            ],
            parts: [feet, tea, .. lessons]
        );
    }

    /// <summary>Snoring, she pats the table for her tea: once, twice, snap. The trap itself wins the level, five seconds later.</summary>
    static Reel Snap(SceneObject set, SceneObject tea)
    {
        SceneObject snores = Effect(Trace.Snores),
            fingers = Prop(Fingers).Hidden(),
            bites = Volume("Spring", edge.Up(-0.3), new(0.8f)).Hidden();
        bites.Add<OnMouseTrap>();
        tea.Layer = Layers.Number(Constant.LAYER.ITEMS);
        tea.Add(new SphereCollider { Center = new(0, 0.06f, 0), Radius = 0.06f });
        tea.Add(new Body { IsFixed = true });
        var jumps = tea.Add(
            new AddForceOnMouseTrap { Enabled = false, ForceDirection = Group("Off the table", table.Facing(chair.Yaw).Ahead(1).Up(3)) }
        );
        return Film(
            8,
            At(0, Medium(set).From(38, above: 14), Plays("pats_the_table"), Wears(snores), Says("vorla_snore")),
            At(1.1, Hear("put_down")),
            At(1.5, Reaches(Bone.RightHand, edge.Up(0.24))),
            At(1.75, Reaches(Bone.RightHand, set, 0.15, beside: (0.12, 0.02, 0.05))),
            At(2, Reaches(Bone.RightHand, edge.Up(0.22), 0.25)),
            At(2.3, Reaches(Bone.RightHand, edge.Up(0.05), 0.12)),
            At(3.5, LetsGo(Bone.RightHand, 0.15)),
            At(1.5, Insert(set, Bone.RightHand).From(-70, above: 24).Room(1.2)),
            At(1.9, Hear("put_down")),
            At(2.45, Bang("mouse_trap", 5), Hide(snores), Burst(Trace.Pow, edge.Up(0.2), 0.4)),
            At(2.45, Hangs(set, Bone.RightHand, (-0.055, -0.05, 0.13), pitch: 90, roll: -90), Grows(set, 1.7, 0.2)),
            At(2.45, Hangs(fingers, Bone.RightHand, roll: 180), Pops(fingers, seconds: 0.25)),
            At(2.5, Reaches(Bone.RightHand, edge.Up(0.42), 0.3)),
            At(2.85, Show(bites)),
            At(3.6, Calls(Call.Set(jumps, j => j.Enabled, true)), Hear("glass_clink")),
            At(3, Medium(set, fingers).From(-10, above: 14).Room(0.9)),
            At(3.6, Wide(set).From(12, above: 0), Says("vorla_mouse_trap"), Shake(), Hear("spring"), Slides(chair.Ahead(0.5), 0.4)),
            // From now on she shows her palm, so the trap turns over in the cut.
            At(3.6, Hangs(set, Bone.RightHand, (0.055, -0.05, 0.13), pitch: 90, roll: 90), Hangs(fingers, Bone.RightHand)),
            At(4.6, Hear("whoosh"), Wobbles(fingers, 0.08, 3.4, 3)),
            At(4.95, Hear("whoosh")),
            At(5.7, Medium(set, fingers).From(8, above: 2), Wears(Trace.Tears, 0.7), Says("vorla_mouse_trap_after"), Hear("heartbeat"))
        );
    }

    /// <summary>Her hand, swollen over her own: pinched under the trap's bar, fat and red beyond it.</summary>
    static void Fingers(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, "F6C4AC");
        m.Puff(0, 0, 0.06, 0.075, 0.14, 0.15, 2.3, 4);
        m.Tube(Curve.Line((0, 0.04, 0.04), (-0.02, 0.115, 0.09)), 0.022);
        m.Ball(-0.02, 0.115, 0.09, 0.048, 2);
        for (var finger = -1.5; finger <= 1.5; finger++)
        {
            m.Use(Surfaces.Matt, "F7A08C");
            m.Tube(Curve.Line((0, finger * 0.032, 0.09), (0, finger * 0.038, 0.18)), 0.018);
            using (m.Tipped(0, finger * 0.038, 0.155, pitch: -finger * 19))
            {
                m.Use(Surfaces.Gloss, "F4503E");
                m.Puff(0, 0, 0.085, 0.066, 0.062, 0.16, 2.2, 4);
                m.Use(Surfaces.Gloss, "FFE2DA");
                m.Puff(-0.026, 0, 0.125, 0.016, 0.034, 0.042, 2.4, 3);
            }
        }
        m.Use(Surfaces.Metal, Palette.Steel);
        m.Tube(Curve.Line((0.03, -0.09, 0.15), (-0.026, -0.085, 0.15), (-0.026, 0.085, 0.15), (0.03, 0.09, 0.15)), 0.011, 6);
    }
}
