using Content.HouseParts;
using Content.Pictures;
using SkiaSharp;

namespace Content.Puzzles;

/// Clues to the answers: notes, tiny digits on pictures, and a list of places to tick off.
sealed partial class Puzzle
{
    /// <summary>A note that can be read again and again.</summary>
    /// <param name="large">A code in large letters below the text.</param>
    /// <param name="colours">For a code that is made of colours: their letters. The note shows them as coloured dots.</param>
    /// <param name="read">Switched on when he has looked at the note.</param>
    public static Puzzle Note(
        string on,
        string text,
        string large = "",
        string colours = "",
        SceneObject? read = null,
        Vector3 at = default,
        string says = "A note"
    )
    {
        var puzzle = new Puzzle("Note");
        // With both a code and colours, the page grows by a row.
        var more = large != "" && colours != "" ? 85 : 0;
        var page = puzzle.Paper(says, on, at, 620 + 2 * more);
        page.Text(text, 50, 20, large + colours == "" ? 50 : 140 + more, 820, large + colours == "" ? 380 : 220).LineHeight = 58;
        if (large != "")
            page.Heading(string.Join(' ', large.ToCharArray()), 130, 20, more - 70, 820, 170, Tone.Plum).Wraps = false;
        for (var i = 0; i < colours.Length; i++)
            page.Show("Colour", DroneArt.Of(colours[i]), 20 + (i - (colours.Length - 1) / 2f) * 156, -66 - more, 156, 156);
        if (read != null)
            page.Add(new ManipulateObjectsOnEnable { ObjectsToEnable = [puzzle.Outcome(read)], timeToEnable = [0] });
        return puzzle;
    }

    /// <summary>
    /// A list of places, each with a dot that he can turn from red to green. The game waits for him while he studies it.
    /// </summary>
    public static Puzzle Map(string on, string heading, string[] places, Vector3 at = default)
    {
        var puzzle = new Puzzle("Map");
        var height = 380 + places.Length * 116;
        var page = puzzle.Paper("A map", on, at, height);
        var map = page.Add<EasterEggMapManipulation>();
        page.Heading(heading, 70, 20, height / 2 - 84, 820, 110, Tone.Plum);
        for (var i = 0; i < places.Length; i++)
        {
            var y = height / 2 - 200 - i * 116;
            var button = page.Press(places[i], Tone.Cream, -330, y, 80, 80, Key.D1 + i);
            var dot = button.Object.Show("Dot", Round.Dot, 0, 0, 70, 70);
            dot.Color = new(1, 0, 0);
            button.OnClick = new(Call.To(map, m => m.Button1(dot)));
            page.Text(places[i], 44, 90, y, 660, 90).Align = TextAlign.Left;
        }
        return puzzle;
    }

    SceneObject Paper(string name, string on, Vector3 at, float height)
    {
        var screen = Screen();
        Stand(name, on, at).Add(new Model { Mesh = ClueArt.Folded });
        Opens(Thing, screen, new(0.3f, 0.22f, 0.26f), center: new(0, 0.1f, 0));
        var page = screen.Panel("Page", 0, 0, 980, height, Tone.Honey, holes: true);
        page.Add(new Pops { FromBelow = 90 });
        page.Add(new EnableDisableInvoke { onEnable = new(Sounds("page")) });
        page.Button("Got it", Tone.Honey, 20, -height / 2 + 90, 340, 100, Key.Enter, Call.Switch(screen, false)).OnEscape();
        return page;
    }

    /// <summary>A tiny digit on one of the pictures in the house, and a magnifying
    /// glass that glides over the picture from corner to corner.</summary>
    /// <param name="picture">The name of the picture, such as "hall/portrait".</param>
    /// <param name="number">The position of this digit in the code, counting from 1.</param>
    /// <param name="size">The size of the canvas in metres.</param>
    public static Puzzle Magnifier(string picture, int number, char digit, Vector2? size = null)
    {
        const float Away = 0.32f;
        var canvas = size ?? new(0.5f);
        var puzzle = new Puzzle("Magnifier");
        var screen = puzzle.Screen(shade: Color.Clear);
        screen.Add<PutsAimAway>();
        var frame = puzzle.Stand("Look closer", picture);
        var use = Opens(frame, screen, new(canvas.X + 0.2f, canvas.Y + 0.2f, 0.1f), center: new(0, 0, 0.03f));
        var hanging = frame.Part("Glass", new(canvas.X / 2 + 0.04f, -canvas.Y / 2, 0.04f));
        hanging.Add(new Model { Mesh = ClueArt.Glass });

        // The magnifying glass goes from the centre round the corners. Seen from in front, the picture's x axis points left.
        Vector2[] stops = [default, new(1, 1), new(-1, 1), new(-1, -1), new(1, -1)];
        Vector3[] places = [.. stops.Select(stop => new Vector3(stop * canvas * 0.3f, Away))];
        var stop = 1 + number % 4;
        var mark = frame.Part("Digit", places[stop] with { Z = -0.004f });
        mark.Add(new Model { Mesh = ClueArt.Mark(number, digit), CastsShadow = false });

        var eye = puzzle.Outcome(frame.Part("Eye", places[0], yaw: 180));
        eye.Add(
            new Camera
            {
                Order = 1,
                FieldOfView = 42,
                Far = 3,
            }
        );
        screen.Add(new EnableDisableInvoke { onEnable = new(Call.Switch(eye, true)), onDisable = new(Call.Switch(eye, false)) });

        screen.Show("Lens", ClueArt.Lens, 0, 0, ClueArt.Lens.Width, ClueArt.Lens.Height);
        Advice(screen, "Somewhere on it she wrote a tiny digit.", 476, 820);
        var glass = screen.Add(new MagnifierCameraTween { CameraForTween = eye, Positions = places });
        screen.Add(
            new NotesDigit
            {
                Search = glass,
                Picture = use,
                HangingGlass = hanging,
                Where = stop,
                Says = $"{ClueArt.Ordinals[number - 1]} digit: {digit}",
            }
        );
        screen.Button("Back", Tone.Sky, -640, 0, 260, 120, Key.A, Call.To(glass, g => g.MoveTweenBack()));
        screen.Button("Keep looking", Tone.Honey, 660, 0, 320, 120, Key.D, Call.To(glass, g => g.MoveTweenNext()));
        // The close button is on the left, because the small picture of her is in the right-hand corner.
        screen.Sign("Close", "cross", Tone.Tomato, -640, 380, 88, Key.Escape, Call.Switch(screen, false));
        return puzzle;
    }
}

static class ClueArt
{
    /// <summary>A note folded like a tent, so that a child can see it on a table.</summary>
    public static readonly Mesh Folded = MeshBuilder.Later(
        "Folded note",
        static m =>
        {
            foreach (var yaw in (ReadOnlySpan<double>)[0, 180])
                using (m.At(0, 0, 0, yaw))
                using (m.Tipped(0, 0, 0.055, pitch: -20))
                {
                    m.Use(Surfaces.Matt, Palette.Sun);
                    m.Box(0, 0, 0, 0.20, 0.16, 0.003, 0);
                    m.Use(Surfaces.Matt, Palette.DarkPlum);
                    for (var line = 0; line < 3; line++)
                        m.Wall(-0.07 + (line == 0 ? 0.05 : 0), 0.07, 0.04 + line * 0.035, 0.05 + line * 0.035, [], 0.002);
                }
        }
    );

    /// <summary>A magnifying glass, which hangs on the frame of a picture that is worth a closer look.</summary>
    public static readonly Mesh Glass = MeshBuilder.Later(
        "Magnifying glass",
        static m =>
        {
            m.Use(Surfaces.Gloss, Palette.Teal);
            using (m.Tipped(0, 0, 0, pitch: 90))
                m.Tube(Curve.Ring(0, 0, 0, 0.07, 16), 0.012, 6, closed: true);
            m.Bar((0.045, -0.055, 0), (0.12, -0.16, 0), 0.015, 6);
            m.Use(Surfaces.Gloss, "D8F2FA");
            m.Plate(Curve.Oval(0, 0, 0.13, 0.13, 16), -0.002, 0.002, 0, round: true);
        }
    );

    public static readonly string[] Ordinals = ["1st", "2nd", "3rd", "4th", "5th"];

    public static Mesh Mark(int number, char digit)
    {
        var name = $"digit {number} is {digit}";
        var picture = Strokes.Centred(
            name,
            256,
            canvas =>
            {
                canvas.Disc(Brush.Fill(Tone.Edge), 122);
                canvas.Disc(Brush.Line(Tone.Tomato.Face, 8), 110);
                canvas.Write(Ordinals[number - 1], 54, Tone.Ink, 0, -62);
                canvas.Write(digit.ToString(), 150, Tone.Tomato.Lip, 0, 28);
            }
        );
        return MeshBuilder.Later(
            name,
            m =>
            {
                m.Use(
                    new Material(name)
                    {
                        Picture = picture,
                        Kind = SurfaceKind.CutOut,
                        Glow = 0.4f,
                    }
                );
                m.Picture(0, 0, 0, 0.06, 0.06, new(0, 0, 1, 1));
            }
        );
    }

    /// <summary>The view through the magnifying glass. It is dark all round the glass, however wide or high the window is.</summary>
    public static readonly Picture Lens = new(
        "lens",
        2700,
        1560,
        static canvas =>
        {
            const float Radius = 390;
            canvas.Translate(1350, 780);
            using var hole = new SKPath();
            hole.AddCircle(0, 0, Radius);
            canvas.Save();
            canvas.ClipPath(hole, SKClipOperation.Difference, true);
            using (var dark = Brush.Fill(Tone.Night.WithAlpha(0.8f)))
                canvas.DrawRect(-1350, -780, 2700, 1560, dark);
            canvas.Svg(Brush.Line(Tone.Honey.Lip, 70), "M280 280 360 360");
            canvas.Svg(Brush.Line(Tone.Mint.Lip, 104), "M370 370 640 640");
            canvas.Svg(Brush.Line(Tone.Mint.Face, 70), "M374 362 644 632");
            canvas.Restore();
            canvas.Disc(Brush.Line(Tone.Honey.Deep, 54), Radius + 10);
            canvas.Disc(Brush.Line(Tone.Honey.Face, 40), Radius + 10, y: -2);
            canvas.Disc(Brush.Line(Tone.Honey.Light, 8), Radius + 18, y: -4);
            canvas.Svg(Brush.Line(Color.White with { A = 0.4f }, 22), "M-318-90A330 330 0 0 1-150-294M-92-318h1");
            canvas.Translate(-1350, -780);
        }
    );
}
