/*
 * Builds the oven knob and the gauge that each use of it brings up. The finished gauge is kept
 * under a spare object as a pattern, and the knob switches an object that spawns a copy. A copy
 * starts its needle when it is enabled, and the Stop button stops it; SpeedoMeter then has a win
 * object and a loss object to switch on, whose enabling carries out the consequences. GaugeArt
 * draws the scale around the point on which the needle turns.
 */
using SkiaSharp;

namespace Content.Puzzles;

sealed partial class Puzzle
{
    /// <summary>The knob of her oven. Its needle swings, and he must stop it at the top. After a miss he can try again.</summary>
    /// <param name="missed">Switched off and on again at each miss.</param>
    public static Puzzle Gauge(SceneObject hit, SceneObject missed, string on = "kitchen/ovenknob", string says = "Oven knob")
    {
        var puzzle = new Puzzle("Gauge");
        var gauge = puzzle.Screen();

        // A gauge only works once, so each use of the knob brings up a copy.
        var spare = puzzle.Outcome(new("Spare"));
        // The gauge itself is left active so that a copy comes up running, while the spare above
        // it holds the pattern back.
        gauge.Under(spare);
        gauge.Active = true;
        var next = puzzle.Outcome(new("Next gauge"));
        next.Add(new SpawnObjectOnEnable { objectToSpawn = gauge, respawnEveryTime = true });
        var knob = Opens<ToggleBeehaviourInteractable>(puzzle.Stand(says, on), next, new(0.7f, 0.3f, 0.16f));
        // One list serves both directions, so the knob clicks whether it is turned on or off.
        knob.eventsOnToggledOn = knob.eventsOnToggledOff = [new() { eventToCall = new(puzzle.Sounds("dial")) }];

        // Closing destroys the copy and doesn't just hide it, since the next use spawns another.
        var casing = Casing(gauge, Tone.Cream, 1040, 800, y: -20, close: Call.To(gauge, g => g.Destroy(0)));
        // The scale's centre lies 200 below the middle of its picture, so at y = 90 it falls on
        // -110, where the needle and the hub are placed.
        casing.Show("Scale", GaugeArt.Scale, 0, 90, 960, 560);
        var needle = casing.Show("Needle", GaugeArt.Needle, 0, -110, 800, 800).Object;
        casing.Show("Hub", GaugeArt.Hub, 0, -110, 130, 130);
        Advice(gauge, "Stop the needle in the flames!", 464, 760);

        var meter = gauge.Add(new SpeedoMeter { needle = needle });
        meter.dartsApplied = casing.Button("Stop", Tone.Honey, 0, -284, 420, 130, Key.Space).Object;
        var stop = meter.dartsApplied.Get<Button>()!;
        // Acts on the press, not on the release, so the needle stops at the moment he reacts.
        stop.OnDown = new(Call.To(meter, m => m.StopSpeedometer()));
        meter.dartsFinal = Stamp("Volcano!", Tone.Tomato, puzzle.Sounds("ignite"));
        // A hit also switches the knob off, so the gauge can't be called up again.
        meter.winObject = puzzle.Relay("Hit", Call.Switch(puzzle.Outcome(hit), true), Call.Switch(puzzle.Thing, false));
        // The Stop button goes because the stamp takes its place. The outcome is switched off
        // before it is switched on, so that a second miss enables it afresh; in the other order it
        // would end up off.
        meter.lossObject = Stamp(
            "Lukewarm. Beep!",
            Tone.Sky,
            puzzle.Sounds("computer_error"),
            Call.Switch(stop.Object, false),
            Call.Switch(puzzle.Outcome(missed), false),
            Call.Switch(missed, true)
        );
        gauge.Add(new EnableDisableInvoke { onEnable = new(Call.To(meter, m => m.StartSpeedometer())) });
        return puzzle;

        // Makes a hidden heading whose calls run when it is switched on. It is hidden before the
        // calls are attached, so that building it doesn't set them off.
        SceneObject Stamp(string text, Tone tone, params Call[] calls)
        {
            var stamp = casing.Heading(text, 100, 0, -284, 960, 140, tone).Object.Hidden();
            stamp.Add<Pops>();
            stamp.Add(new EnableDisableInvoke { onEnable = new(calls) });
            return stamp;
        }
    }
}

static class GaugeArt
{
    /// <summary>The flames reach from 30 degrees left of the top to 40 right of it, which is where the gauge counts a hit.</summary>
    public static readonly Picture Scale = new(
        "gauge scale",
        960,
        560,
        static canvas =>
        {
            const string Face = "M-440 40V0A440 440 0 0 1 440 0V40z";
            // Moves the origin to the dial's centre, so that bands, marks and flames can be given
            // as angles around it. The last line moves it back.
            canvas.Translate(480, 480);
            canvas.Svg(Brush.Line(Tone.Honey.Lip, 50), Face);
            canvas.Svg(Brush.Line(Tone.Honey.Light, 30), Face);
            canvas.Svg(Brush.Fall(-440, 40, Tone.Night, Tone.Plum.Deep), Face);
            // The bands meet edge to edge from -90 to 90. They are only paint: the meter is given
            // no limits from here, so moving a band doesn't move the hit.
            Band(-90, -60, Tone.Sky.Face);
            Band(-60, -30, Tone.Honey.Light);
            Band(-30, 40, Tone.Tomato.Face);
            Band(40, 65, Tone.Honey.Light);
            Band(65, 90, Tone.Sky.Face);
            canvas.Around(
                19,
                10,
                i => canvas.Svg(Brush.Line(Tone.Edge, i % 3 == 0 ? 7 : 4), i % 3 == 0 ? "M0-290V-256" : "M0-290V-272"),
                from: -90
            );
            // Four flames at -20.5, -3.5, 13.5 and 30.5 degrees, centred on 5, the middle of the
            // red band.
            canvas.Around(
                4,
                17,
                _ =>
                {
                    const string Flame = "M0-402Q8-380 22-366Q36-326 0-316Q-34-324-24-360Q-20-350-13-349Q-16-380 0-402z";
                    canvas.Svg(Brush.Fall(-402, -316, Tone.Honey.Face, "FFF6C8"), Flame);
                },
                from: -20.5f
            );
            canvas.Write("cold", 44, Tone.Sky.Light, -186, -26);
            canvas.Write("cold", 44, Tone.Sky.Light, 186, -26);
            canvas.Translate(-480, -480);

            void Band(float from, float to, Color color)
            {
                using var paint = Brush.Line(color, 110);
                // A round cap would reach 55 beyond each end, nearly 9 degrees at this radius, and
                // spill into the next band.
                paint.StrokeCap = SKStrokeCap.Butt;
                // Skia counts angles from the right, the bands from the top, hence the 90. The red
                // band starts at -120 and sweeps 70.
                canvas.DrawArc(new(-358, -358, 358, 358), from - 90, to - from, false, paint);
            }
        }
    );

    public static readonly Picture Needle = Strokes.Centred(
        "gauge needle",
        800,
        static canvas =>
        {
            // The needle turns on 0, 0, the middle of its picture. Its tip at 376 reaches into the
            // bands, which run from 303 to 413.
            const string Shape = "M0-376 16 0 0 40-16 0z";
            canvas.Svg(Brush.Line(Tone.Night, 14), Shape);
            canvas.Svg(Brush.Fill(Tone.Edge), Shape);
        }
    );

    /// <summary>
    /// Its radius of 54 hides the needle's tail, which is 40 long.
    /// </summary>
    public static readonly Picture Hub = Strokes.Centred("gauge hub", 130, static canvas => canvas.Boss(Tone.Honey, 54));
}
