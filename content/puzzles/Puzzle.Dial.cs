/*
 * Builds a cage whose door carries a dial lock, and the screen on which its code is entered. Dial
 * sets up the cage first, then the parts of the screen, and hands the lamps, warning, tweens and
 * sounds to one knob2D, which the digit keys and the close button call. Ticks must run before that
 * knob is made, and AddDigits after it, because the keys need the finished knob. DialArt holds the
 * meshes and pictures, and its measures also place the hinge, the blocks and the lock.
 */
using Content.HouseParts;
using Content.Pictures;
using Gloomhall_5;

namespace Content.Puzzles;

sealed partial class Puzzle
{
    /// <summary>A cage around the computer in her lab, with a dial lock on its door.</summary>
    /// <param name="code">Five digits.</param>
    /// <param name="opens">Switched on when the door swings open.</param>
    /// <param name="alarm">Switched on at the second wrong digit.</param>
    public static Puzzle Dial(string code, SceneObject opens, SceneObject alarm)
    {
        var puzzle = new Puzzle("Dial");
        var screen = puzzle.Screen();

        var cage = puzzle.Stand("Cage", "lab/cage");
        cage.Add(new Model { Mesh = DialArt.Sides });
        // The leaf turns about its own x = 0, so it hangs at -0.76, and its block is centred on
        // 0.76, halfway along the 1.52 m that the door mesh spans.
        var door = Site.Leaf(
            cage,
            "Hinge",
            DialArt.Door,
            -DialArt.Half,
            0,
            DialArt.Depth,
            new(DialArt.Half, 0, 0, DialArt.Half * 2, DialArt.Height, 0.04)
        );
        foreach (var side in BothSides)
            Site.Block(cage, new(side * DialArt.Half, 0, DialArt.Depth / 2, 0.04, DialArt.Height, DialArt.Depth));
        // The lock is a part of the door, so it swings along. Its place repeats the middle and the
        // height of 1.05 at which the door mesh draws the dial, so the two must move together.
        var dialLock = puzzle.Thing = door.Part("Dial lock", new((float)DialArt.Half, 1.05f, 0.05f));
        var tapped = Opens<InteractableDoor>(dialLock, screen, new(0.5f, 0.5f, 0.12f));

        // Hooked to the disabling of the screen, so that isDoorOpen is reset whichever way the
        // screen goes away.
        screen.Add(new EnableDisableInvoke { onDisable = new(Call.Set(tapped, t => t.isDoorOpen, false)) });

        // The dial also opens when he leans against the lock, since it is right in front of him anyway.
        var close = cage.Part("At the lock", new(0, 0, (float)DialArt.Depth + 0.12f));
        // This volume belongs to the cage and doesn't swing with the door, so the list in Then has
        // to switch it off separately.
        Parts.Volume(close, new(0, 0.6f, 0), new(0.3f, 1, 0.1f));
        close.Add(new TriggerForMiniGame { knob2DCanvas = screen });

        var casing = Casing(screen, Tone.Steel, 1280, 840, y: -20);
        casing.Show("Plate", DialArt.Plate, -220, 0, 800, 800);
        // The dial alone is kept as an object, since the tween turns it while the plate and the
        // pointer stay still.
        var dial = casing.Show("Dial", DialArt.Dial, -220, 0, 480, 480).Object;
        casing.Show("Pointer", DialArt.Pointer, -220, 236, 64, 64);
        Advice(screen, "Five digits. Two mistakes ring the alarm.", 480);

        var ticks = Ticks(casing, code.Length);
        // The variable holds the cross inside the socket, so an empty socket stays in view while
        // the cross is off.
        var red = casing
            .Show("Alarm socket", DialArt.Socket, 400, -318, 120, 120)
            .Object.Show("Alarm", DialArt.Cross, 0, 0, 120, 120)
            .Object;
        red.Add<Pops>();
        var warning = casing.Badge("Wrong digit!", Tone.Tomato, -220, 0, 480, 110).Object.Parent!;
        warning.Add<Pops>();
        warning.Add(new EnableDisableInvoke { onEnable = new(puzzle.Sounds("dial_wrong")) });

        // Both tweens start disabled and wait for the knob to set them going. Then lists what goes
        // with the open door: the outcome is switched on, and the volume and the lock are switched
        // off, so that neither brings up the dial again.
        var knob = screen.Add(
            new knob2D
            {
                unlockCode = code,
                rotateTween = dial.Add(
                    new RotateTween
                    {
                        Enabled = false,
                        time = 0.35f,
                        EaseType = Ease.OutBack,
                    }
                ),
                failPoint = puzzle.Outcome(alarm),
                SuccessPoint = door.Add(
                    new SwingsOpen
                    {
                        Enabled = false,
                        time = 1.4f,
                        endRotation = new(0, -115, 0),
                        Then = new(Call.Switch(puzzle.Outcome(opens), true), Call.Switch(close, false), Call.Switch(dialLock, false)),
                    }
                ),
                knob2DCanvas = screen,
                LockHolder = dialLock,
                TicksArr = ticks,
                RedCirc = red,
                WarningPanel = warning,
                interactableDoor = tapped,
                audioSource = puzzle.group.Add<AudioSource>(),
                clips = [Clip("dial_right"), Clip("alarm_clock")],
            }
        );
        // The casing is made before the knob exists, so its close button gets its call only now.
        // The button is found by its name, and without a child called Close this line throws.
        casing.Child("Close")!.Get<Button>()!.OnClick = new(Call.To(knob, k => k.BackButton()));

        AddDigits(casing, knob, puzzle.Sounds("dial"));
        return puzzle;
    }

    /// <summary>A lamp for each digit, lit when that digit is right.</summary>
    static SceneObject[] Ticks(SceneObject casing, int count)
    {
        // The lamps step down by 112 from 224, so five of them end at -224 and fill the pane. A
        // sixth would lie at -336, beyond the pane's lower edge at -290.
        var lamps = Pane(casing, "Lamps", 400, 60, 250, 580, "3A2B45", "2A1D33");
        return Enumerable
            .Range(0, count)
            .Select(i =>
            {
                var socket = lamps.Show("Socket", DialArt.Socket, 38, 224 - i * 112, 96, 96).Object;
                lamps.Text($"{i + 1}.", 46, -62, 224 - i * 112, 80, 70).Color = Tone.Steel.Light;
                var tick = socket.Show("Tick", DialArt.Tick, 0, 0, 96, 96).Object;
                tick.Add<Pops>();
                // The tick is returned, not its socket, and in the order of the digits: element 0
                // belongs to the lamp marked 1.
                return tick;
            })
            .ToArray();
    }

    static void AddDigits(SceneObject casing, knob2D knob, Call click)
    {
        for (var digit = 0; digit < 10; digit++)
        {
            // Digits go clockwise from the top in steps of 36 degrees, with the sine for x and the
            // cosine for y. The 3 stands at 108 degrees: x = -220 + 310 = 90 and y = 6 - 101 =
            // -95.
            var (sin, cos) = MathF.SinCos(digit * MathF.Tau / 10);
            // Each pass has its own string for the key's call to capture. Capturing the loop
            // variable instead would leave all ten keys with its last value, 10.
            var text = digit.ToString();
            Keycap(casing, text[0], Tone.Cream, -220 + sin * 326, 6 + cos * 326, 96, click, Call.To(knob, k => k.userLockCode(text)))
                .Get<Tile>()!
                .Corner = 48;
        }
    }
}

static class DialArt
{
    /// <summary>Half the cage's width, and its full depth and height, in metres.</summary>
    public const double Half = 0.76,
        Depth = 1.0,
        Height = 2.05;

    public static readonly Mesh Sides = MeshBuilder.Later(
        "Cage sides",
        static m =>
        {
            // Bars draws along x from 0, so each side starts at the front and is turned to run
            // back through the cage's depth.
            foreach (var side in BothSides)
                using (m.At(side * Half, 0, Depth, yaw: 90))
                    Bars(m, Depth);
        }
    );

    public static readonly Mesh Door = MeshBuilder.Later(
        "Cage door",
        static m =>
        {
            Bars(m, Half * 2);
            m.Use(Surfaces.Satin, Palette.Steel);
            m.Box(Half, 0.85, 0.02, 0.40, 0.40, 0.05, 0.02);
            // A lathe shape rises along y. Tipping it makes the dial face forward, so the heights
            // in this block are distances out from the door.
            using (m.Tipped(Half, 1.05, 0.045, pitch: 90))
            {
                m.Use(Surfaces.Satin, Palette.Soot);
                m.Lathe(0, 0, 0, [(0.16, 0), (0.15, 0.02), (0, 0.02)], 20);
                m.Use(Surfaces.Satin, Palette.Gold);
                m.Lathe(0, 0.02, 0, [(0.08, 0), (0.07, 0.05), (0, 0.06)], 14);
                for (var i = 0; i < 10; i++)
                    m.Ball(Math.Sin(i * Math.Tau / 10) * 0.12, 0.02, Math.Cos(i * Math.Tau / 10) * 0.12, 0.024, 1);
            }
        }
    );

    static void Bars(MeshBuilder m, double width)
    {
        m.Use(Surfaces.Satin, Palette.Plum);
        foreach (var y in (ReadOnlySpan<double>)[0.05, 0.60, 1.45, Height - 0.05])
            m.Box(width / 2, y, 0, width, 0.05, 0.04, 0.006);
        // Rounding down keeps the gaps at 0.15 or a little more. The door's 1.52 gives 10 gaps of
        // 0.152, a side's 1.0 gives 6 of 0.167. The width must be at least 0.15, or the count is
        // zero and the division below has no usable result.
        var count = (int)(width / 0.15);
        // One more bar than there are gaps, so that both ends get one.
        for (var i = 0; i <= count; i++)
            m.Bar((width * i / count, 0, 0), (width * i / count, Height + 0.08, 0), 0.013, 5);
    }

    public static readonly Picture Plate = Strokes.Centred(
        "dial plate",
        800,
        static canvas =>
        {
            canvas.Disc(Brush.Fill(Tone.Steel.Light.WithAlpha(0.6f)), 392, y: 4);
            canvas.Disc(Brush.Fall(-392, 392, Tone.Steel.Deep, Tone.Steel.Lip), 392);
            canvas.Boss(Tone.Honey, 256);
        }
    );

    public static readonly Picture Dial = Strokes.Centred(
        "dial",
        480,
        static canvas =>
        {
            canvas.Disc(Brush.Fill(Tone.Night), 232);
            // Fifty marks 7.2 degrees apart: every fifth is longer and falls on a numeral, as 5 x
            // 7.2 = 36.
            canvas.Around(50, 7.2f, i => canvas.Svg(Brush.Line(Tone.Edge, i % 5 == 0 ? 6 : 3), i % 5 == 0 ? "M0-222V-196" : "M0-222V-208"));
            canvas.Around(10, 36, i => canvas.Write(i.ToString(), 52, Tone.Edge, 0, -160));
            canvas.Around(20, 18, _ => canvas.Disc(Brush.Fill(Tone.Honey.Lip), 15, 0, -104));
            canvas.Disc(Brush.Fill(Tone.Honey.Face), 102);
            canvas.Disc(Brush.Line(Tone.Honey.Light, 8), 76);
            canvas.Svg(Brush.Line(Tone.Honey.Deep, 14), "M0-52V10");
        }
    );

    public static readonly Picture Pointer = Strokes.Centred(
        "dial pointer",
        64,
        static canvas =>
        {
            // The tip points down, because the pointer sits at the top edge of the dial and marks
            // the numeral below it.
            canvas.Svg(Brush.Line(Tone.Edge, 10), "M-20-20H20L0 22z");
            canvas.Svg(Brush.Fill(Tone.Tomato.Face), "M-20-20H20L0 22z");
        }
    );

    public static readonly Picture Socket = Strokes.Centred(
        "socket",
        100,
        static canvas =>
        {
            // The drone's remote uses this socket too, so a change here shows in both puzzles.
            canvas.Boss(Tone.Steel, 44);
            canvas.Disc(Brush.Fall(-34, 34, Tone.Night, Tone.Steel.Deep), 35);
        }
    );

    public static readonly Picture Tick = Lamp("lamp tick", Tone.Mint, "M-17 1-5 14 18-14"),
        Cross = Lamp("lamp cross", Tone.Tomato, "M-13-13 13 13M13-13-13 13");

    static Picture Lamp(string name, Tone tone, string sign) =>
        Strokes.Centred(
            name,
            100,
            canvas =>
            {
                // A radius of 40 covers the socket's dark hole of 35 but leaves its rim of 44
                // showing.
                canvas.Boss(tone, 40);
                canvas.Svg(Brush.Line(Tone.Edge, 10), sign);
            }
        );
}
