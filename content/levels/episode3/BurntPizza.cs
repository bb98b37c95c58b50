using Content.Gags;
using Content.Pictures;
using Gloomhall_5;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>She can't resist the radio, and her oven goes all the way up.</summary>
static class BurntPizza
{
    static readonly Spot oven = On(15.16, 0.17, 22.27, 270),
        danceFloor = On(3.2, 0, 23.5, 0);

    [Template("Levels/Ep3Lvl8Pizza")]
    static SceneObject Build()
    {
        SceneObject fine = Prop(Baking),
            black = Prop(Ablaze).Hidden(),
            door = Group("Oven door", oven, Prop(OvenDoor), fine, black),
            smoke = Effect(Trace.Smoke, oven.Up(0.5), 2);
        var dancesIn = SheComes(On(13.3, 0, 21.7, 70), Enemy_States.Coughing).SetsOutAfter(4).Blindly().Wins(WellDone(door, smoke));
        var burnt = new Deed(oven.Put(new("Needle at the top"))).Then(dancesIn);
        burnt.Done.Add(new ActiveBurnPizza { FinePizza = fine, BurnedPizza = black });
        burnt.Done.Add(new EnableDisableObject { objectsToEnableOnEnable = [smoke], objectsEnableTimeOnEnable = [1.5f] });

        var beeped = SheComes(On("kitchen/stove").Before(), Enemy_States.SmellMeal).SetsOutAfter(4).Says(onHerWay: "vorla_alert").Stays(5);
        var gauge = Puzzles.Puzzle.Gauge(burnt.Done, beeped);
        var knob = gauge.Thing.Get<ToggleBeehaviourInteractable>()!;
        var turned = new Deed(gauge.Thing) { Guide = gauge.Thing };
        knob.objectsToEnable = [.. knob.objectsToEnable, turned.Done];
        knob.objectsEnableTime = [.. knob.objectsEnableTime, 0];

        return Level(
            "Ep3Lvl8Pizza",
            playerAt: Start.Drive,
            herDay:
            [
                Does(PlaceCakePanAndStirr).At(On(14.9, 0, 22.9, 120)).For(8),
                SmellMeal,
                .. Enumerable.Repeat<Chore>(PlaceCakePanAndStirr, 5),
            ],
            opening: Film(4.4, At(0, Wide().From(30)), At(2.6, Insert(oven.Up(0.3).Around(0.35)).From(-25, above: 10).Room(1.3))),
            season: GameSeasonType.Snowy,
            steps:
            [
                new("Turn on the radio", "the living room, in the corner", Radio(until: burnt))
                {
                    IsOnTheWay = true,
                    Hint = "Once she hears it, she has eyes for nothing else on her way",
                },
                new("Turn up the oven", "the kitchen", turned),
                new("Stop the needle at the top", "the kitchen, at the oven knob", burnt)
                {
                    Hint = "A miss beeps, and calls her back. The radio works again",
                },
                new("Get out of the kitchen", "the drive, through the side door"),
            ],
            parts: [door, gauge, Pictured(oven.Up(0.3), "Her oven", 0.6f)]
        );
    }

    static Deed Radio(Deed until)
    {
        var singing = danceFloor.Put(new("She sings along"));
        singing.Add(
            new PrankSound
            {
                audioSource = singing.Add(new AudioSource { InSpace = true }),
                clipsData =
                [
                    .. new[] { "vorla_hum_1", "vorla_hum_3", "vorla_laugh" }.Select(line => new ClipData { clip = Line(line), delay = 6 }),
                ],
                loopDialoguesSounds = false,
            }
        );
        until.Hides(singing);
        var dances = SheComes(danceFloor, Enemy_States.Dancing)
            .Blindly()
            .Says(onHerWay: "vorla_hum_2")
            .Stays(25, looksOut: false)
            .OnArrival(0, singing);
        var speaker = On("living/radio").Put(new("Dance music"));
        speaker.Add(
            new AudioSource
            {
                Clip = Line("disco_bar"),
                Loop = true,
                InSpace = true,
                FarDistance = 25,
            }
        );
        var on = new SceneObject("On").Add(new TurnRadioOn { Radio = speaker, NextPoint = EachTime(until, dances) }).Object;
        // The radio switches the outer one off again, ready for the next time.
        var switched = Group("Switched on", default, Group("Dial", default, on)).Hidden();
        var radio = HouseThing<RadioOperator>("The radio", (5.7, 0.95, 24), size: 0.1);
        radio.It.objectsToEnable = [radio.Done, switched];
        radio.It.objectsEnableTime = [0, 0];
        return radio;
    }

    /// <summary>Still dancing, she opens the oven.</summary>
    static Reel WellDone(SceneObject door, SceneObject smoke)
    {
        Spot before = oven.Floor.Shifted(-0.25, 0, 0.95).Facing(80),
            after = On(14.1, 0, 22.3, 250);
        SceneObject mouth = Prop(OvenMouth, oven).Hidden(),
            tray = Prop(Cinder).Hidden();
        return Film(
            8.4,
            At(
                0,
                Plays("dance"),
                Slides(before, 1.5),
                Insert(oven.Up(0.35).Around(0.4)).From(25, above: 8),
                Says("vorla_hum_2"),
                Hear("disco_bar")
            ),
            At(0.8, Wide(door).From(-70, above: 8), Hear("disco_bar")),
            At(1.6, Turns(85, 0.2), Plays("pizza_opens"), Wobbles(door, 0.12, 0.9, 8), Hear("boil")),
            At(
                2.6,
                Show(mouth),
                Acts(door, "0 . turn 0 270 0 | .12 . turn 88 270 0"),
                Hide(smoke),
                Bang("explosion", 7),
                Plays("pizza_blown")
            ),
            At(
                2.6,
                Wide(door).From(-85, above: 6),
                Burst(Trace.Blast, oven.Shifted(0, 0.6, 0.3), 1.3),
                Show(Effect(Trace.Fire, oven.Shifted(0, 0.1, 0.1), 1.3))
            ),
            At(3.2, Soot(), Burst(Trace.Blast, before.Up(1), 0.9), Slides(after, 0.3)),
            At(
                4,
                Stands(after),
                Plays("pizza_coughs"),
                Hangs(tray, Bone.Chest, (0, -0.12, 0.46), pitch: 16),
                CloseUp().From(5, above: 2).Room(1.15),
                Says("vorla_disgust")
            ),
            At(4.5, Burst(Trace.Dust, after.Shifted(0, 1.6, 0.35), 0.3, "4A4550")),
            At(5.3, Insert(tray).From(0, above: 40).Room(1.1), Hear("desk_bell")),
            At(6.3, Medium(tray).From(-8, above: 16), Hear("vorla_sob")),
            At(7.4, Hear("poof"), Burst(Trace.Dust, after.Shifted(0, 1.6, 0.35), 0.3, "4A4550"))
        );
    }

    static void OvenDoor(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Plum * 1.15f);
        m.Box(0, 0, 0.02, 0.72, 0.47, 0.04, 0.012);
        m.Use(Surfaces.Metal, Palette.Brass);
        m.Frame(Curve.Rectangle(-0.29, 0.06, 0.29, 0.41), [(0, 0), (0, 0.085), (0.02, 0.085), (0.02, 0)]);
    }

    static void Baking(MeshBuilder m) => Pane(m, "7A3A16", "E0A050", "FFD95E", Palette.Tomato);

    static void Ablaze(MeshBuilder m) => Pane(m, "A83006", "1E1A20", "3A3034", "15121A");

    static void Pane(MeshBuilder m, Color light, Color crust, Color cheese, Color salami)
    {
        m.Use(Surfaces.Glow, light);
        m.Box(0, 0.06, 0.04, 0.58, 0.35, 0.004, 0);
        // The depth is painted: a back wall, and a rack that runs towards it.
        m.Use(Surfaces.Glow, light * 0.45f);
        m.Box(0, 0.24, 0.042, 0.42, 0.15, 0.004, 0);
        m.Use(Surfaces.Matt, Palette.Ink);
        for (var i = -4; i <= 4; i++)
            m.Bar((i * 0.068, 0.09, 0.046), (i * 0.05, 0.24, 0.046), 0.004, 4);
        using (m.At(0, 0.18, 0.056))
        using (m.Stretched(1.4, 1.4, 0.12))
        using (m.Tipped(0, 0, 0, pitch: 24))
            Pizza(m, crust, cheese, salami);
        m.Use(Surfaces.Glass, "FFFFFF30");
        m.Box(0, 0.06, 0.078, 0.58, 0.35, 0.002, 0);
    }

    static void Pizza(MeshBuilder m, Color crust, Color cheese, Color salami)
    {
        m.Use(Surfaces.Satin, crust);
        m.Tube(Curve.Ring(0, 0.012, 0, 0.15, 20), 0.02, closed: true);
        for (var i = 0; i < 3; i++)
            using (m.At(0, 0.014, 0, yaw: i * 60))
                m.Box(0, 0, 0, 0.3, 0.004, 0.008, 0);
        m.Use(Surfaces.Satin, cheese);
        m.Lathe(0, 0, 0, [(0.15, 0), (0.15, 0.014), (0, 0.015)], 20);
        m.Use(Surfaces.Satin, salami);
        for (var i = 0; i < 6; i++)
            m.Puff(Math.Sin(i * Math.Tau / 6) * 0.09, 0.018, Math.Cos(i * Math.Tau / 6) * 0.09, 0.052, 0.012, 0.052, 2, 3);
    }

    static void OvenMouth(MeshBuilder m)
    {
        m.Use(Surfaces.Glow, "C8401A");
        m.Box(0, 0.02, 0.012, 0.66, 0.43, 0.01, 0);
    }

    /// <summary>What is left of it, on a plate that was meant for more.</summary>
    static void Cinder(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Porcelain);
        m.Lathe(0, -0.02, 0, [(0, 0), (0.2, 0), (0.27, 0.025), (0.265, 0.032), (0.2, 0.014), (0, 0.014)], 28);
        using (m.At(0, 0, 0, scale: 0.85))
            Pizza(m, "15121A", "3E3438", "8A3A1E");
    }
}
