/*
 * Builds the safe puzzle: a door in the house and a screen with a keypad that opens it. The keys
 * and the rub-out button call one SafeLockerUIController, which holds the code and the display's
 * label. Its `RightCodeSubmit` carries the whole ending: it closes the screen, stops further use,
 * swings the door and shows what is inside. `RubOut` is shared with the laptop. SafeArt draws the
 * door, lamp and wheel, and the door's drawing has to match the positions used on the casing.
 */
using Content.HouseParts;

namespace Content.Puzzles;

sealed partial class Puzzle
{
    /// <summary>The safe behind the picture in her study, with its keypad.</summary>
    /// <param name="code">Four digits.</param>
    /// <param name="holds">Things that appear when the door opens. Put them at "study/safe".</param>
    public static Puzzle Safe(string code, params SceneObject[] holds)
    {
        var puzzle = new Puzzle("Safe");
        var screen = puzzle.Screen();

        // The house's own safe has a door that never opens, so this one replaces it.
        puzzle.group.Add(new FindAndDisable { objectsToDisableNames = ["SafeDoor"] });
        var safe = puzzle.Stand("Her safe", "study/safedoor");
        // The leaf is kept apart from the safe, since `door_op` below needs it to swing, and its
        // hinge is half a safe's width from the middle.
        var door = Site.Leaf(safe, "Hinge", Ornaments.SafeDoor.Mesh, Ornaments.SafeWidth / 2, 0, 0);
        var opener = Opens(safe, screen, new(0.44f, 0.38f, 0.05f), center: new(0, 0.2f, 0));

        var casing = Casing(screen, Tone.Steel, 1180, 800, y: -10);
        casing.Show("Door", SafeArt.Door, 0, 0, 1180, 800);
        var wheel = casing.Show("Wheel", SafeArt.Wheel, 280, -50, 460, 460).Object;
        var lamp = casing.Show("Lamp", SafeArt.Lamps[0], 510, 278, 56, 56);
        lamp.Object.Add(
            new ShuffleSprites
            {
                myImage = lamp,
                waitTime = 0.4f,
                sprites = [.. SafeArt.Lamps],
            }
        );
        Advice(screen, "Four digits. She hid them in her pictures.", 470);

        // The display keeps to one line, and the controller gets this label to write the code in.
        var shown = Pane(casing, "Display", -270, 282, 440, 116, "E8F3D2", "BFD6A4").Text("", 76, 0, 2, 420, 110);
        shown.Outline = Tone.Night;
        shown.OutlineWidth = 0.045f;
        shown.Wraps = false;
        var keypad = screen.Add(new SafeLockerUIController { TargetCode = code, EnterCodeText = shown });
        keypad.WrongCodeSubmit = new(puzzle.Sounds("ui_deny"));
        // The calls run later, but the list is built now: `door_op` is added and each thing in
        // `holds` is hidden by `Outcome` straight away. With nothing in `holds`, the safe just
        // opens.
        keypad.RightCodeSubmit = new([
            Call.Switch(screen, false),
            Call.Set(opener.objectCollider!, c => c.Enabled, false),
            Call.To(safe.Add(new door_op { door = door }), d => d.open()),
            puzzle.Sounds("padlock_open"),
            .. holds.Select(thing => Call.Switch(puzzle.Outcome(thing), true)),
        ]);
        wheel.Add(new TurnsWhenAccepted { Keypad = keypad });

        var beep = puzzle.Sounds("keypad");
        // The space leaves a gap so that 0 sits under 8. Its index is 10, which gives column 1 and
        // row 3: x = -270 and y = 132 - 414 = -282.
        const string Keys = "123456789 0";
        for (var i = 0; i < Keys.Length; i++)
            if (Keys[i] != ' ')
                Keycap(
                    casing,
                    Keys[i],
                    Tone.Cream,
                    -270 + (i % 3 - 1) * 148,
                    132 - i / 3 * 138,
                    116,
                    beep,
                    Call.To(keypad, k => k.CodeButtonClick())
                );
        // This fills the place of index 11, right of the 0: x = -270 + 148 = -122, on the same
        // row.
        RubOut(casing, -122, -282, 116, beep, Call.To(keypad, k => k.clearCodeTextFeild()));
        return puzzle;
    }

    /// <summary>
    /// A red key that also answers to Backspace. The key is set after `Sign` has been given none,
    /// and the rim is removed, just as `Keycap` does, so it matches the keys beside it.
    /// </summary>
    static void RubOut(SceneObject parent, float x, float y, float size, params Call[] pressed)
    {
        var key = parent.Sign("Rub out", "back", Tone.Tomato, x, y, size, Key.None, pressed);
        key.Key = Key.Backspace;
        key.Get<Tile>()!.Rim = 0;
    }
}

static class SafeArt
{
    /// <summary>
    /// Drawn from the top left corner, while the casing counts from its middle. The wheel at (280,
    /// -50) is therefore at 590 + 280 = 870 and 400 + 50 = 450 here, where the round recess is.
    /// Move both together.
    /// </summary>
    public static readonly Picture Door = new(
        "safe door",
        1180,
        800,
        static canvas =>
        {
            canvas.Pillow(Brush.Fill(Tone.Steel.Deep.WithAlpha(0.35f)), 76, 42, 488, 720, 40, 1);
            canvas.Pillow(Brush.Line(Tone.Steel.Light.WithAlpha(0.6f), 3), 76, 45, 488, 720, 40, 1);
            // Six rivets down each side, at heights 100 to 700, both columns 38 from their edge.
            foreach (var x in (ReadOnlySpan<float>)[38, 1142])
                for (var y = 100; y < 760; y += 120)
                    canvas.Boss(Tone.Steel, 13, x, y);
            canvas.Pillow(Brush.Soft(Tone.Ink.WithAlpha(0.4f), 4), 690, 80, 360, 96, 18, 1);
            canvas.Pillow(Brush.Fall(74, 170, Tone.Honey.Light, Tone.Honey.Lip), 690, 74, 360, 96, 18, 1);
            canvas.Write("HANDS OFF", 50, Tone.Honey.Deep, 870, 122);
            canvas.Boss(Tone.Steel, 236, 870, 450);
            canvas.Disc(Brush.Fall(240, 660, Tone.Steel.Deep, Tone.Steel.Lip), 212, 870, 450);
        }
    );

    /// <summary>The colours between which the lock's pilot lamp flickers.</summary>
    public static readonly Picture[] Lamps = [Lamp("red", Tone.Tomato), Lamp("amber", Tone.Honey), Lamp("dark", Tone.Steel)];

    /// <summary>
    /// The radius of 22 leaves 6 free on each side of the 56 wide picture.
    /// </summary>
    static Picture Lamp(string name, Tone tone) => Strokes.Centred($"{name} safe lamp", 56, canvas => canvas.Boss(tone, 22));

    public static readonly Picture Wheel = Strokes.Centred(
        "safe wheel",
        460,
        static canvas =>
        {
            canvas.Disc(Brush.Line(Tone.Honey.Deep, 36), 130);
            canvas.Disc(Brush.Line(Tone.Honey.Face, 24), 130);
            // Five spokes, 72 degrees apart, make the full circle. Each is a dark line under one
            // 12 narrower, which leaves an edge of 6. The knobs reach 174 + 28 = 202, inside the
            // picture's 230.
            canvas.Around(
                5,
                72,
                _ =>
                {
                    canvas.Svg(Brush.Line(Tone.Honey.Deep, 32), "M0 0V-170");
                    canvas.Svg(Brush.Line(Tone.Honey.Face, 20), "M0 0V-170");
                    canvas.Boss(Tone.Honey, 28, 0, -174);
                }
            );
            // The hub comes after the spokes, to cover the place where they meet.
            canvas.Boss(Tone.Honey, 68);
            canvas.Write("V", 84, Tone.Honey.Deep, 0, 2);
        }
    );
}
