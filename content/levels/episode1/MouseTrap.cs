using Content.Gags;
using Content.Items;
using Content.Pictures;
using Content.Teaser;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>He lays a mousetrap on the side table beside the armchair in which she naps.</summary>
static class MouseTrap
{
    static readonly Spot table = "bedroom/sidetable",
        chair = On("bedroom/armchair").Seat,
        // On the edge of the table, where her hand can reach.
        edge = table.Facing(chair.Yaw + 90).Ahead(-0.09);

    /// <summary>The version with lessons: a padlock on the gate teaches him to use his school bag.</summary>
    [Template("Levels/Ep1Lvl2Tutorial")]
    static SceneObject Guided()
    {
        var level = Build(
            "Ep1Lvl2Tutorial",
            Start.Street,
            new("Open the gate", "the gate", Opens(Door.Gate)) { IsOnTheWay = true, Tool = LOCKPICK },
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
            new("Find a way into the house", "the side door, next to her car. It isn't locked", ReachIndoors()) { IsOnTheWay = true },
            [Locked(Door.Front, doorKeyColor.GREEN), Boarded(Window.Living)]
        );

    /// <summary>This is the first time that he has to come close to her, so the game pauses to tell him how.</summary>
    static SceneObject WarnedAtHerDoor() =>
        Reach("Her door", Doorway(Door.Bedroom), width: 1, depth: 1)
            .Then(
                0.4,
                Screens.Lessons.Warning("Hush! She is asleep. Tread on her feet, and she wakes up.", onceAs: "SleeperTutorialShown")
            );

    static SceneObject Build(string name, Start start, Step wayIn, Lock[] locks, SceneObject? warning = null, params SceneObject[] lessons)
    {
        var trap = Item(MOUSETRAP, On("dining/drawers").Shifted(-0.35, 0.72, -0.02));
        var set = Prop(MOUSETRAP, edge, 1.5).Named("Mouse_Trap_OnTable");
        var tea = Prop(COFFECUP, table.Shifted(0.1, 0, -0.08)).Named("Her tea");
        var pats = SheComes(chair, Enemy_States.HandStuckInMouseTrap).SetsOutAfter(2.5).Blindly().Shows(Snap(set, tea));
        var top = Target("Her side table", table.Up(0.1), size: (0.55, 0.4, 0.55));
        var laid = top.Wants(MOUSETRAP, pats).Then(set).Sounds("gun_reload");
        // Once the trap is set, the collider that he aimed at is switched off.
        // Otherwise her cup, which is inside it, couldn't fly off the table when the trap snaps shut.
        laid.Done.Add(new EnableDisableInvoke { onEnable = new(Call.Set(top.It.Get<BoxCollider>()!, box => box.Enabled, false)) });

        // Treading on her feet wakes her. She has a look round, and the trap stays set for her.
        var wakes = SheComes(On(7.3, 3.2, 22), Enemy_States.LookAround).Blindly().Says(onHerWay: "vorla_alert").Stays(5);
        var feet = Volume("Her feet", chair.Ahead(0.1), new(0.5f, 1, 0.5f)).With(new Shunned());
        feet.Add(new TriggerForTrapReaction { RedirectPoint_ = wakes });
        laid.Hides(feet);
        var naps = Does(SitAndSleepOnChair1).OnArrival(0, feet);
        if (warning != null)
            naps.OnArrival(0, warning);
        // However long he needs at the gate, she turns off the television as he comes up the garden, so he sees her go upstairs.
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
                new("Find the mouse trap in the dining room", "the dining room, on the chest of drawers", trap),
                new("Lay it on the side table in her bedroom", "her bedroom", laid)
                {
                    Hint = "Keep clear of her feet, or she wakes up",
                    HintIsFree = true,
                },
                Watches("Watch her reach for her tea", "her bedroom"),
            ],
            parts: [feet, tea, comes, comes.Done, .. lessons]
        );
    }

    /// <summary>
    /// Asleep, she feels for her tea: snap, on her right hand. The left hand helps: snap.
    /// She tells the trap what she thinks of it, nose to nose: snap.
    /// A mouse has its dinner and its nap on the trap, while she is wide awake.
    /// </summary>
    static Reel Snap(SceneObject set, SceneObject tea)
    {
        const double Shut = -20,
            Cocked = -165;
        Spot up = chair.Facing(0).Shifted(0.01, 0, 0.36),
            // This spot is in front of a bare wall, so that the shot shows only her and the trap.
            aside = chair.Facing(0).Shifted(-0.7, 0, -0.2).Turned(48);
        SceneObject snores = Effect(Trace.Snores),
            bow = Prop(PrankLooks.MouseTrapBow, On(0, 0.027, 0.003)).Tipped(Shut),
            cheese = Prop(Wedge, On(0, 0.018, -0.06)),
            // Where a hand holds the trap: behind its free end, with the fingers over the edge.
            grip = On(0.02, -0.005, -0.07, -90).Put(new("Grip")).Tipped(0, -90),
            trap = Group("Trap", edge, Prop(PrankLooks.MouseTrapBoard), bow, cheese, grip).Hidden(),
            mouse = Prop(PropLooks.SittingRat, table.Facing(chair.Yaw + 90).Shifted(-0.07, 0, 0.16).Turned(-120), 1.25).Hidden(),
            sleeper = Prop(PropLooks.SleepingRat, default, 1.2).With(Effect(Trace.Sleep, (0.08, 0.2, 0), 0.9).Shown()).Hidden(),
            rightFingers = Prop(RedFingers).Hidden(),
            leftFingers = Prop(RedFingers).Hidden(),
            nose = Prop(RedNose).Hidden(),
            // Wins the level five seconds after it touches her hand.
            bites = Volume("Spring", up.Shifted(0.4, 1, 0.2), new(1)).Hidden();
        trap.LocalScale = new(2.1f);
        bites.Add<OnMouseTrap>();
        tea.Layer = Layers.Number(Constant.LAYER.ITEMS);
        tea.Add(new SphereCollider { Center = new(0, 0.06f, 0), Radius = 0.06f });
        tea.Add(new Body { IsFixed = true });
        var jumps = tea.Add(
            new AddForceOnMouseTrap { Enabled = false, ForceDirection = Group("Off the table", table.Facing(90).Ahead(1.5).Up(2)) }
        );
        return Film(
            9,
            At(0, Show(mouse), Medium(set).From(50, above: 18).Room(0.92), Plays("feels_for_tea"), Wears(snores), Says("vorla_snore")),
            At(1.2, Reaches(Bone.RightHand, edge.Up(0.24)), Insert(trap, Bone.RightHand).From(-125, above: 34)),
            At(1.85, Reaches(Bone.RightHand, edge.Up(0.05), 0.1)),
            At(
                1.95,
                Hide(snores, set),
                Bites(Bone.RightHand, rightFingers),
                Burst(Trace.Pow, edge.Up(0.2), 0.4),
                Calls(Call.Set(jumps, j => j.Enabled, true)),
                Hear("glass_clink")
            ),
            At(2.3, Hide(mouse), Stands(up), Plays("trap_wakes"), HoldsUp(Bone.RightHand), Says("vorla_mouse_trap")),
            At(2.3, CloseUp(trap).From(0, above: 2).Room(0.92)),
            At(3, Reaches(Bone.LeftHand, trap, 0.3, (-0.06, 0, -0.03))),
            At(3.4, Plays("trap_again"), Bites(Bone.LeftHand, leftFingers), HoldsUp(Bone.LeftHand), Wobbles(rightFingers, 0.25, 0.8, 5)),
            At(3.4, CloseUp(trap, rightFingers).From(0, above: 2).Room(0.92)),
            At(4, Show(bites)),
            At(
                4.3,
                Stands(aside),
                Plays("trap_scolds"),
                LetsGo(Bone.LeftHand, 0),
                Hangs(trap, Bone.Head, On(0.12, 0.08, 0.44, -160), roll: -62),
                Reaches(Bone.RightHand, grip, 0, turns: true),
                Acts(bow, $"0 . turn {Cocked} 0 0 | .9 . turn {Cocked} 0 0 | 1 . turn {Cocked + 15} 0 0 | 1.1 . turn {Cocked} 0 0"),
                CloseUp(trap).From(-50, above: -5).Room(0.92),
                Says("vorla_mouse_trap_after")
            ),
            At(
                5.5,
                Plays("trap_nose"),
                LetsGo(Bone.RightHand, 0),
                Hangs(trap, Bone.Head, On(0.12, 0.08, 0.42, -160), roll: -62),
                Hangs(nose, Bone.Head),
                Acts(bow, $"0 . turn {Shut} 0 0"),
                CloseUp(trap).From(-50, above: -5).Room(0.92),
                Bang("mouse_trap", 5),
                Burst(Trace.Pow, aside.Shifted(0.15, 1.8, 0.1), 0.6),
                Wobbles(trap, 0.15, 0.8, 6),
                Wobbles(nose, 0.25, 0.8, 5),
                Says("vorla_pain")
            ),
            At(6.15, Plays("trap_guest")),
            At(
                6.3,
                Hangs(trap, Bone.Head, On(0.1, 0.05, 0.43, -160), roll: -36),
                Hangs(mouse, Bone.Head, On(0.2, 0.07, 0.6, -110)),
                Acts(mouse, "0 . at .2 .07 .6 | .12 . at .19 .12 .58 | .24 . at .18 .07 .56 | .36 . at .17 .12 .54 | .48 . at .16 .07 .52"),
                CloseUp(trap, mouse).From(-50, above: 2).Room(0.92),
                Hear("mouse")
            ),
            At(7.1, Hangs(cheese, mouse, On(-0.01, 0.11, 0.07, -10), pitch: 90), Grows(cheese, 1.5, 0), Wobbles(mouse, 0.08, 0.9, 6)),
            At(7.1, Acts(mouse, "0 . at .16 .07 .52 | .15 . at .14 .14 .48 | .3 . at .11 .08 .44"), Plays("trap_envy"), Hear("eat")),
            At(8, Hide(mouse), Hangs(sleeper, Bone.Head, On(0.165, 0.075, 0.545, -88)), Wobbles(sleeper, 0.08, 1, 2), Plays("trap_hush"))
        );

        Cue Bites(Bone hand, SceneObject fingers)
        {
            var back = hand == Bone.RightHand ? 1 : -1;
            return At(
                0,
                Hangs(trap, hand, On(-0.03 * back, 0, 0.27, 180), roll: 90 * back),
                Hangs(fingers, hand, (0.02 * back, 0, 0)),
                Wobbles(trap, 0.15, 0.8, 6),
                Bang("mouse_trap", 5)
            );
        }

        // She holds the hand up beside her face, with the trap facing the camera.
        Cue HoldsUp(Bone hand)
        {
            var side = hand == Bone.RightHand ? 1 : -1;
            var raised = up.Shifted(0.36 * side, 1.5, 0.25).Turned(76 * side).Put(new("Raised hand")).Tipped(-68, -165 * side);
            return At(0, Reaches(hand, raised, 0, turns: true), Burst(Trace.Pow, up.Shifted(0.55 * side, 1.75, 0.1), 0.5));
        }
    }

    static void Wedge(MeshBuilder m)
    {
        using var _ = m.Tipped(0, 0, 0, pitch: 90);
        m.Use(Surfaces.Satin, Palette.Sun);
        m.Plate([(-0.045, -0.03), (0.045, -0.03), (0.045, 0.03)], -0.035, 0, 0.004, hasBack: true);
        m.Use(Surfaces.Matt, "D99A20");
        foreach (
            var (x, y, size) in (ReadOnlySpan<(double, double, double)>)
                [(-0.01, -0.018, 0.013), (0.018, -0.008, 0.019), (0.035, 0.012, 0.012)]
        )
            m.Puff(x, y, -0.035, size, size, 0.004, 2, 5);
    }

    /// <summary>Red fingers that fit over her own, and are twice as fat.</summary>
    static void RedFingers(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, "F4402E");
        for (var finger = -1; finger <= 1; finger++)
            using (m.Tipped(0, finger * 0.04, 0.05, pitch: -finger * 12))
                m.Puff(0, 0, 0.05, 0.058, 0.054, 0.13, 2.4, 8);
    }

    /// <summary>A red nose that fits over the tip of her own.</summary>
    static void RedNose(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, "F4402E");
        m.Puff(0, 0.11, 0.26, 0.085, 0.085, 0.16, 2, 10);
    }
}
