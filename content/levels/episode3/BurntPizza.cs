/*
 * Builds a level in which he lures her to the radio, turns up her oven and stops a gauge's needle
 * at the top, which burns her pizza. `Build` makes `burnt` early, because the gauge and the radio
 * both depend on it. A missed stop brings her to the stove and takes back the radio and knob
 * deeds, so both must be done again. A hit calls her in and plays the film from `WellDone`.
 * `Radio` returns the deed for the first step, and its lure ends once `burnt` is done.
 */
using Content.Gags;
using Gloomhall_5;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static TaskName;

namespace Content.Levels;

/// <summary>While she dances to the radio, he turns her oven all the way up.</summary>
static partial class BurntPizza
{
    /// <summary>
    /// Measured from the knob, so the door, both pizzas, the smoke and the film's shots of them
    /// move along if the knob's place changes.
    /// </summary>
    static readonly Spot oven = On("kitchen/ovenknob").Shifted(0, -0.62, 0.01),
        danceFloor = On(3.2, 0, 23.5, 0);

    [Template("Levels/Ep3Lvl8Pizza")]
    static SceneObject Build()
    {
        // Both pizzas are in the door's group, so whatever the film does to `door` as a whole
        // moves them, too. The black one starts hidden.
        SceneObject fine = Prop(Baking),
            black = Prop(Ablaze).Hidden(),
            door = Group("Oven door", oven, Prop(OvenDoor), fine, black),
            smoke = Effect(Trace.Smoke, oven.Up(0.5), 2);
        var dancesIn = SheComes(On(13.3, 0, 21.7, 70), Enemy_States.Coughing).SetsOutAfter(4).Blindly().Wins(WellDone(door, smoke));
        var burnt = new Deed(oven.Put(new("Needle at the top"))).Then(dancesIn);
        burnt.Done.Add(new ActiveBurnPizza { FinePizza = fine, BurnedPizza = black });
        // The two lists go by index: the smoke comes on 1.5 seconds after `burnt.Done` is switched
        // on.
        burnt.Done.Add(new EnableDisableObject { objectsToEnableOnEnable = [smoke], objectsEnableTimeOnEnable = [1.5f] });

        var beeped = SheComes(On("kitchen/stove").Before(), Enemy_States.SmellMeal)
            .SetsOutAfter(4)
            .Blindly()
            .Says(onHerWay: "vorla_alert")
            .Stays(5);
        // The gauge takes both outcomes, the hit first and then the miss, so `burnt` and `beeped`
        // have to exist before it.
        var gauge = Puzzles.Puzzle.Gauge(burnt.Done, beeped);
        var knob = gauge.Thing.Get<ToggleBeehaviourInteractable>()!;
        var turned = new Deed(gauge.Thing) { Guide = gauge.Thing };
        // Added to the list, not put in its place, so that the objects the gauge has there still
        // work. The next line adds a time of 0 for it, because the two lists must stay equally
        // long.
        knob.objectsToEnable = [.. knob.objectsToEnable, turned.Done];
        knob.objectsEnableTime = [.. knob.objectsEnableTime, 0];
        // She stays with her oven now, so he is told to lure her away with the radio again.
        var radio = Radio(until: burnt);
        // Runs each time her visit to the stove is switched on. With both `Done` objects off, the
        // radio and the knob can switch them on afresh. This can't be part of `beeped` above,
        // because `radio` is made only after the gauge, which already needs `beeped`.
        beeped.It.Object.Add(new EnableDisableInvoke { onEnable = new(Call.Switch(radio.Done, false), Call.Switch(turned.Done, false)) });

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
                new("Turn on the radio", "the living room, beside the purple curtain", radio) { IsOnTheWay = true },
                new("Turn up the oven", "the kitchen, by the door to the drive", turned)
                {
                    Hint = "On her way to the radio she notices nothing else, so slip past her",
                    HintIsFree = true,
                },
                new("Stop the needle at the top", "the kitchen, at the oven knob", burnt)
                {
                    KnowsPlace = true,
                    Hint = "Press Stop while the needle is in the flames. If it beeps, turn the radio on again",
                    HintIsFree = true,
                },
                Watches("Watch her pizza", "the kitchen"),
            ],
            parts: [door, gauge, Pictured(oven.Up(0.3), "Her oven", 0.6f)]
        );
    }

    /// <summary>
    /// Makes a lure that he can use again after a miss. `until` ends it: from then on the singing
    /// is hidden and `EachTime` no longer calls her away from the pizza.
    /// </summary>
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
        // Her stay of 25 is the time he has for the knob and the gauge. The singing begins on
        // arrival; on the way she has another line.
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
        // `EachTime` switches `dances` off and then on, because switching on what is still on from
        // the last use would start nothing.
        var on = new SceneObject("On").With(new TurnRadioOn { Radio = speaker, NextPoint = EachTime(until, dances) });
        // `TurnRadioOn` switches its parent's parent off again at once, so that the next use of the radio can switch it on.
        var switched = Group("Switched on", default, Group("Dial", default, on)).Hidden();
        var radio = HouseThing<RadioOperator>("The radio", On("living/radio").Up(-0.145), size: 0.1);
        // Both go on without delay: `radio.Done` marks the step as done, and `switched` wakes the
        // `TurnRadioOn` two levels further down.
        radio.It.objectsToEnable = [radio.Done, switched];
        radio.It.objectsEnableTime = [0, 0];
        return radio;
    }

    /// <summary>
    /// Still dancing, she opens the oven. The remains of her pizza look back at her.
    /// She is about to take a bite, but the pizza bites first.
    /// </summary>
    static Reel WellDone(SceneObject door, SceneObject smoke)
    {
        // Beats of the film in seconds. `Bites` has to stay below 8, when she begins to pull at
        // the pizza that holds her nose.
        const double Gapes = 5.9,
            Bites = 7;
        // Begins both movements of the mouth, so that each starts with closed lips, however the
        // one before ended. Gaping goes to 34 and -24, which is 58 degrees apart; the bite stops
        // at 20 and -18, only 38 apart.
        const string Shut = "0 UpperHalf turn 0 0 0 | 0 LowerHalf turn 0 0 0";
        Spot before = oven.Floor.Shifted(-0.25, 0, 0.95).Facing(80),
            after = On(14.1, 0, 22.3, 170);
        SceneObject mouth = Prop(OvenMouth, oven).Hidden(),
            // The origin is between the pizza's lips. The face is turned a little, so that her nose goes in without reaching the throat.
            face = Group("Face", On(-0.03, 0, Radius - 0.06, 90), Prop(Throat), Prop(UpperHalf), Prop(LowerHalf)),
            pizza = Group("Burnt pizza", default, face).Hidden(),
            nose = Prop(LongNose).Hidden(),
            fumes = Effect(Trace.Smoke, default, 0.7),
            blaze = Effect(Trace.Fire, oven.Shifted(0, 0.1, 0.1), 1.3);
        // The pizza hangs from her head, so the offsets tell how near it is: 0.42 ahead at first,
        // 0.22 at the bite and 0.5 when she pulls. The nose, hung at 0.15, is set to 0.3 of its
        // length at once and then grows to all of it in 0.25 seconds, to fill the gap that the
        // pull opens.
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
                Hide(blaze),
                Dusted("3E3742", 0.3, Stained.Clothes),
                Stands(after),
                Plays("pizza_meets"),
                Hangs(pizza, Bone.Head, (0, 0, 0.42)),
                Hangs(fumes, pizza, (0, 0.2, 0.2)),
                Reaches(Bone.RightHand, pizza, 0, (0.03, -0.2, 0.14)),
                Reaches(Bone.LeftHand, pizza, 0, (-0.03, -0.16, 0.3)),
                CloseUp(pizza).From(70, above: 2).Room(0.9),
                Says("vorla_hm")
            ),
            At(4.9, Plays("pizza_hungers"), Says("vorla_yum")),
            At(Gapes, Acts(face, $"{Shut} | .15 UpperHalf turn 0 0 34 back | .15 LowerHalf turn 0 0 -24 back"), Hear("creak_floor")),
            At(
                Bites,
                Hangs(pizza, Bone.Head, (0, 0.13, 0.22)),
                Acts(face, $"{Shut} | .06 UpperHalf turn 0 0 20 | .06 LowerHalf turn 0 0 -18"),
                CloseUp(pizza).From(78, above: 0).Room(0.84),
                Bang("bear_trap", 5),
                Plays("pizza_nipped"),
                Says("vorla_pain")
            ),
            // She pulls, but the pizza doesn't let go, so her nose gets longer.
            At(8, Plays("pizza_tugs"), Hangs(pizza, Bone.Head, (0, 0.1, 0.5)), Hangs(nose, Bone.Head, (0, 0.1, 0.15))),
            At(8, Grows(nose, new Vector3(1, 1, 0.3f), 0), Grows(nose, 1, 0.25), Hear("squeak_toy"), Says("vorla_pain")),
            At(8, CloseUp(pizza).From(66, above: 2).Room(0.88), Wobbles(pizza, 0.06, 1, 6))
        );
    }

    /// <summary>
    /// The face sits 0.21 - 0.06 = 0.15 from the pizza's centre, so a change here moves the mouth
    /// and calls for new `Hangs` offsets in `WellDone`.
    /// </summary>
    const double Radius = 0.21;
}
