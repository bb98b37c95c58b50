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

    /// <summary>Still dancing, she opens the oven. She won't have her dinner spoilt, but her teeth stay in it: now it can laugh at her, and won't give them back.</summary>
    static Reel WellDone(SceneObject door, SceneObject smoke)
    {
        Spot before = oven.Floor.Shifted(-0.25, 0, 0.95).Facing(80),
            after = On(14.1, 0, 22.3, 250),
            atHerMouth = after.Shifted(0, 1.34, 0.34),
            atHerChest = after.Shifted(0, 1.24, 0.44),
            besideHer = after.Shifted(0.46, 1.56, 0.26);
        SceneObject mouth = Prop(OvenMouth, oven).Hidden(),
            pizza = Group("Burnt pizza", atHerChest, Prop(Cinder, size: 1.5)).Tipped(82).Hidden(),
            teeth = Group("False teeth", default, Prop(UpperTeeth, size: 1.7), Prop(LowerTeeth, size: 1.7)).Hidden(),
            blaze = Effect(Trace.Fire, oven.Shifted(0, 0.1, 0.1), 1.3),
            gums = Prop(Gums).Hidden();
        const string Laughs = "loop | 0 LowerTeeth turn 4 0 0 | .09 LowerTeeth turn 34 0 0 | .18 LowerTeeth turn 4 0 0";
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
                Dusted("3E3742", 0.4, Stained.Clothes),
                Dusted("3E3742", 0.4, Stained.Face),
                Stands(after),
                Plays("pizza_bites"),
                Show(pizza),
                CloseUp(atHerChest.Around(0.25)).From(14, above: 4),
                Says("vorla_disgust")
            ),
            At(3.4, Reaches(Bone.RightHand, pizza, 0, (0.22, -0.02, 0)), Reaches(Bone.LeftHand, pizza, 0, (-0.22, -0.02, 0))),
            At(4.1, Moves(pizza, atHerMouth, 0.3), Says("vorla_anger")),
            At(4.5, Bang("ice_crack", 4), Burst(Trace.Crumbs, after.Shifted(0, 1.6, 0.25), 0.4, "2A262C")),
            At(4.5, Wobbles(pizza, 0.06, 0.8, 9)),
            // Out it comes, and they stay in its rim.
            At(
                5,
                Hangs(teeth, pizza, (0, 0.05, -0.17), pitch: -90, roll: 180),
                Hangs(gums, Bone.Head),
                Moves(pizza, after.Shifted(0, 1.2, 0.5), 0.15),
                Hear("balloon_pop")
            ),
            // Turned round, it has a face.
            At(
                6.1,
                Hide(blaze),
                LetsGo(Bone.LeftHand),
                Hangs(teeth, pizza, (0, 0.05, -0.1), pitch: -90, roll: 180),
                Moves(pizza, besideHer, 0.25),
                Spins(pizza, 0, 180, 0, 0.25),
                CloseUp(besideHer.Around(0.25)).From(12, above: 2)
            ),
            At(6.1, Reaches(Bone.RightHand, pizza, 0.2, (-0.06, -0.05, -0.2))),
            At(6.4, LooksAt(pizza), Says("vorla_hm")),
            At(6.8, Acts(teeth, Laughs), Wobbles(pizza, 0.07, 2.2, 5), Hear("typing"), HearChild("giggle")),
            // She wants them back.
            At(7.5, Reaches(Bone.LeftHand, besideHer.Shifted(-0.13, -0.12, 0.08), 0.3)),
            At(
                7.9,
                Wobbles(pizza, 0.08, 0.8, 6),
                Acts(teeth, "0 LowerTeeth turn 34 0 0 | .12 LowerTeeth turn 12 0 0"),
                Bang("bear_trap", 4),
                Plays("pizza_bitten"),
                Says("vorla_pain")
            )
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

    /// <summary>As black as coal at its rim, and still bubbling in the middle.</summary>
    static void Cinder(MeshBuilder m)
    {
        Pizza(m, "2A1F22", "DE9A3C", "B03A28");
        m.Use(Surfaces.Matt, "2A1F22");
        for (var i = 0; i < 16; i++)
        {
            var (sin, cos) = Math.SinCos(i * Math.Tau / 16);
            m.Puff(sin * 0.152, 0.014, cos * 0.152, m.Between(0.044, 0.066), m.Between(0.036, 0.052), m.Between(0.044, 0.066), 2.2, 4);
        }
        m.Use(Surfaces.Gloss, "F2B23A");
        for (var i = 0; i < 7; i++)
            m.Puff(Math.Sin(i * 2.4 + 0.6) * 0.118, 0.018, Math.Cos(i * 2.4 + 0.6) * 0.118, 0.034, 0.014, 0.026, 2, 4);
    }

    /// <summary>All that she has left in her mouth.</summary>
    static void Gums(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "F0708A");
        foreach (var up in (ReadOnlySpan<double>)[0.043, 0.006])
            m.Tube(Curve.Through(4, (-0.024, up, 0.118), (0, up, 0.128), (0.024, up, 0.118)), 0.008);
    }

    static void UpperTeeth(MeshBuilder m) => Teeth(m, 1);

    static void LowerTeeth(MeshBuilder m) => Teeth(m, -1);

    /// <summary>One of two jaws, above or below the hinge, which is its origin.</summary>
    static void Teeth(MeshBuilder m, int side)
    {
        m.Use(Surfaces.Gloss, "F0708A");
        m.Tube([.. Enumerable.Range(-6, 13).Select(i => On(0, side * 0.036, 0, i * 15).Ahead(0.07).At)], 0.018);
        m.Use(Surfaces.Gloss, "FFFDF2");
        for (var i = -3; i <= 3; i++)
            using (m.At(0, side * 0.017, 0, yaw: i * 24))
                m.Puff(0, 0, 0.074, 0.03, 0.036, 0.02, 3, 3);
    }
}
