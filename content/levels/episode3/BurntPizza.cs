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
    static readonly Spot oven = On("kitchen/ovenknob").Shifted(0, -0.62, 0.01),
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
                Watches("Watch her pizza"),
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
        var radio = HouseThing<RadioOperator>("The radio", On("living/radio").Up(-0.145), size: 0.1);
        radio.It.objectsToEnable = [radio.Done, switched];
        radio.It.objectsEnableTime = [0, 0];
        return radio;
    }

    /// <summary>Still dancing, she opens the oven. Her pizza is as black, round and hard as a record, so on it goes. It plays with extra cheese.</summary>
    static Reel WellDone(SceneObject door, SceneObject smoke)
    {
        const double Starts = 5.1,
            Swells = 6.5,
            Bursts = 7.3;
        Spot before = oven.Floor.Shifted(-0.25, 0, 0.95).Facing(80),
            stand = On(15.5, 0, 19.8, 270),
            takesOut = before.Shifted(0, 0, -0.5).Facing(285),
            bell = stand.Shifted(-0.42, 1.54, -0.15),
            listens = stand.Shifted(-0.86, 0, 0);
        SceneObject mouth = Prop(OvenMouth, oven).Hidden(),
            player = Group("Gramophone", stand, Prop(Cabinet), Prop(Horn)),
            arm = Prop(PickUp, (0.16, 0.9, -0.12)),
            pizza = Group("Burnt pizza", default, Prop(Record)).Hidden(),
            blaze = Effect(Trace.Fire, oven.Shifted(0, 0.1, 0.1), 1.3),
            cheese = Prop(Cheese, bell).Hidden(),
            strings = Prop(Strings, bell).Hidden(),
            salami = Prop(Salami).Hidden();
        player.With(arm).Add(new BoxCollider { Center = new(0, 0.45f, 0), Size = new(0.56f, 0.9f, 0.56f) });
        player.LocalScale = new(1.1f);
        return Film(
            9,
            At(0, Plays("dance"), Slides(before, 1.4), Insert(oven.Up(0.35).Around(0.4)).From(25, above: 8), Says("vorla_hum_2")),
            At(0, Hear("disco_bar")),
            At(0.7, Wide(door).From(-70, above: 8), Hear("disco_bar")),
            At(1.4, Turns(85, 0.2), Plays("pizza_opens"), Wobbles(door, 0.12, 0.9, 8), Hear("boil")),
            At(2.4, Show(mouth), Acts(door, "0 . turn 0 270 0 | .12 . turn 88 270 0"), Hide(smoke), Bang("explosion", 7)),
            At(2.4, Plays("pizza_blown"), Turns(35, 0.12), Slides(before.Shifted(0, 0, -0.9), 0.5, arc: 0.2), Says("vorla_scream")),
            At(2.4, Wide(door).From(-85, above: 6), Burst(Trace.Blast, oven.Shifted(0, 0.5, 0.2), 0.8)),
            At(2.4, Show(blaze)),
            At(
                3.4,
                Dusted("3E3742", 0.3, Stained.Clothes),
                Stands(takesOut),
                Plays("pizza_finds"),
                Hangs(pizza, Bone.Chest, (0, 0.06, 0.42), pitch: 80),
                Reaches(Bone.RightHand, pizza, 0, (0.2, 0, 0)),
                Reaches(Bone.LeftHand, pizza, 0, (-0.2, 0, 0)),
                CloseUp(pizza).From(-14, above: 2).Room(0.86),
                Says("vorla_hm")
            ),
            At(4.3, Hear("glass_clink"), Says("vorla_yum")),
            // It has a hole in the middle, too.
            At(
                Starts,
                LetsGo(Bone.RightHand, 0),
                LetsGo(Bone.LeftHand, 0),
                Stands(listens),
                Plays("pizza_listens"),
                Hangs(pizza, player, (0, 0.885, 0.02)),
                Spins(pizza, 0, 1440, 0, 4).Eased(Ease.Linear),
                Spins(arm, 0, -28, 0, 0.4),
                Hide(blaze),
                CloseUp(bell.Around(0.3), stand.Up(1).Around(0.22)).From(8, above: 4),
                Hear("scratch")
            ),
            At(5.6, Hear("disco_bar"), Says("vorla_hum_2")),
            // A fat sound.
            At(Swells, Pops(cheese, 1, 0.7), Hear("glue"), CloseUp(bell.Around(0.3)).From(8, above: 2)),
            At(
                Bursts,
                Bang("splat", 5),
                Plays("pizza_cheesed"),
                Show(strings),
                Grows(cheese, 0.7, 0.1),
                Splashed(Molten, 0.6, Stained.Face),
                Splashed(Molten, 0.4, Stained.Clothes),
                Hangs(salami, Bone.Glasses, (0.056, 0.002, 0.045), pitch: 82),
                Wobbles(player, 0.08, 1, 5),
                Wobbles(strings, 0.1, 1, 3),
                Burst(Trace.Splat, bell.Shifted(-0.1, 0, 0.1), 0.6, Molten),
                Says("vorla_gasp")
            ),
            At(8.2, LooksAtCamera(), Plays("pizza_tastes"), Hear("eat"), Says("vorla_yum"))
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

    static void Ablaze(MeshBuilder m) => Pane(m, "A83006", "2A1814", "7A3E16", "2A1210");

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
        foreach (
            var (x, z) in (ReadOnlySpan<(double, double)>)
                [(0, 0.112), (0.108, -0.01), (-0.108, -0.01), (0.062, -0.1), (-0.062, -0.1), (0, 0)]
        )
            m.Puff(x, 0.018, z, 0.046, 0.012, 0.046, 2, 3);
        // Two olives on mozzarella, which seem to look at something.
        foreach (var x in (ReadOnlySpan<double>)[-0.047, 0.047])
        {
            m.Use(Surfaces.Satin, "FFF6E0");
            m.Puff(x, 0.02, 0.055, 0.068, 0.026, 0.074, 2.2, 5);
            m.Use(Surfaces.Gloss, "241C28");
            m.Puff(x + 0.01, 0.034, 0.05, 0.034, 0.014, 0.034, 2, 4);
        }
    }

    static void OvenMouth(MeshBuilder m)
    {
        m.Use(Surfaces.Glow, "C8401A");
        m.Box(0, 0.02, 0.012, 0.66, 0.43, 0.01, 0);
    }

    /// <summary>Black and shiny, with grooves, a salami for a label and a hole in the middle.</summary>
    static void Record(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "1E1822");
        m.Lathe(0, 0, 0, [(0, 0), (0.23, 0), (0.235, 0.012), (0.22, 0.02), (0, 0.02)], 40);
        // Its crust is still to be seen.
        m.Use(Surfaces.Satin, "7A4626");
        m.Tube(Curve.Ring(0, 0.01, 0, 0.238, 40), 0.019, closed: true);
        m.Use(Surfaces.Gloss, "5A4C5E");
        foreach (var radius in (ReadOnlySpan<double>)[0.11, 0.14, 0.17, 0.2])
            m.Tube(Curve.Ring(0, 0.019, 0, radius, 40), 0.003, closed: true);
        m.Use(Surfaces.Satin, Palette.Tomato);
        m.Lathe(0, 0.02, 0, [(0.085, 0), (0.08, 0.008), (0, 0.008)], 28);
        m.Use(Surfaces.Satin, "FFD98A");
        for (var i = 0; i < 7; i++)
            m.Puff(Math.Sin(i * 0.9) * 0.055, 0.028, Math.Cos(i * 0.9) * 0.055, 0.016, 0.006, 0.016, 2, 2);
        m.Use(Surfaces.Matt, Palette.Ink);
        m.Puff(0, 0.028, 0, 0.026, 0.006, 0.026, 2, 3);
        m.Use(Surfaces.Gloss, "FFC83A");
        foreach (var turn in (ReadOnlySpan<double>)[0.4, 1.7, 2.8, 4.2, 5.3])
            m.Puff(Math.Sin(turn) * 0.19, 0.016, Math.Cos(turn) * 0.19, 0.09, 0.02, 0.07, 2, 4);
    }

    const string Molten = "FFC62E";

    /// <summary>It comes out of the horn, with salami.</summary>
    static void Cheese(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Molten);
        m.Puff(-0.06, -0.01, 0, 0.22, 0.44, 0.44, 2, 10, static p => p * (1 + 0.06f * MathF.Sin(p.Y * 21) * MathF.Cos(p.Z * 17)));
        foreach (var (z, drop) in (ReadOnlySpan<(double, double)>)[(0.14, 0.2), (0.06, 0.34), (-0.06, 0.26)])
            m.Tube(
                Curve.Line((-0.07, -0.1, z), (-0.08, -0.1 - drop / 2, z), (-0.07, -0.1 - drop, z)),
                0.03,
                8,
                swell: along => 1.1 - along * 0.5
            );
        foreach (var (y, z) in (ReadOnlySpan<(double, double)>)[(0.1, 0.15), (-0.07, 0.17)])
            using (m.Tipped(-0.1, y, z, pitch: 70))
                Salami(m);
    }

    /// <summary>Between the horn and her cheek.</summary>
    static void Strings(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Molten);
        foreach (var (y, z, sag) in (ReadOnlySpan<(double, double, double)>)[(0.1, 0.05, 0.03), (0.02, 0.1, 0.08), (-0.08, 0.06, 0.14)])
            m.Tube(
                Curve.Through(5, (0.02, y, z), (-0.18, y - sag, z + 0.01), (-0.36, y - sag * 0.5, z), (-0.53, y * 0.5 + 0.05, z - 0.02)),
                0.03,
                8,
                swell: along => 0.4 + 1.1 * Math.Pow(2 * along - 1, 2)
            );
    }

    static void Salami(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Tomato);
        m.Lathe(0, 0, 0, [(0.056, 0), (0.054, 0.01), (0, 0.012)], 24);
        m.Use(Surfaces.Satin, "FFD9C0");
        for (var i = 0; i < 7; i++)
            m.Puff(Math.Sin(i * 0.9) * 0.034, 0.011, Math.Cos(i * 0.9) * 0.034, 0.013, 0.005, 0.013, 2, 2);
    }

    /// <summary>On four legs, so that the horn is level with her face.</summary>
    static void Cabinet(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, "9A4A2A");
        foreach (var x in (ReadOnlySpan<double>)[-0.2, 0.2])
        foreach (var z in (ReadOnlySpan<double>)[-0.2, 0.2])
            m.Bar((x, 0.66, z), (x * 1.2, 0, z * 1.2), 0.022);
        m.Box(0, 0.64, 0, 0.54, 0.2, 0.54, 0.02);
        m.Use(Surfaces.Metal, Palette.Brass);
        m.Lathe(0, 0.84, 0.02, [(0.21, 0), (0.21, 0.03), (0, 0.034)], 32);
        m.Tube(Curve.Line((0.27, 0.74, 0.1), (0.36, 0.74, 0.1), (0.36, 0.66, 0.1), (0.42, 0.66, 0.1)), 0.012);
        m.Use(Surfaces.Matt, Palette.Ink);
        m.Ball(0.43, 0.66, 0.1, 0.045, 3);
    }

    /// <summary>It swings in from its hinge.</summary>
    static void PickUp(MeshBuilder m)
    {
        m.Use(Surfaces.Metal, Palette.Brass);
        m.Bar((0, 0, 0), (0, 0.05, 0), 0.02);
        m.Bar((0, 0.05, 0), (0, 0.04, 0.2), 0.011);
        m.Puff(0, 0.035, 0.2, 0.05, 0.03, 0.05, 2, 4);
    }

    /// <summary>A flower that opens towards whoever listens.</summary>
    static void Horn(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "1F9E9A");
        m.Tube(Curve.Through(6, (0, 0.84, -0.22), (0, 1.05, -0.24), (0.02, 1.22, -0.2), (-0.06, 1.3, -0.12)), 0.032);
        using (m.Tipped(-0.04, 1.29, -0.14, roll: 72))
        {
            (double, double)[] bell = [(0.03, 0), (0.045, 0.1), (0.08, 0.2), (0.15, 0.3), (0.27, 0.36)];
            m.Lathe(0, 0, 0, [.. bell], 32, angle => 1 + 0.05 * Math.Cos(angle * 8), exact: true);
            m.Use(Surfaces.Satin, "C8402E");
            m.Lathe(
                0,
                0,
                0,
                [.. bell.Reverse().Select(ring => (ring.Item1 * 0.97, ring.Item2 + 0.006))],
                32,
                angle => 1 + 0.05 * Math.Cos(angle * 8),
                exact: true
            );
        }
    }
}
