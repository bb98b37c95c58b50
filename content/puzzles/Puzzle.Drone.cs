/*
 * Builds a drone on a landing place and the remote control that launches it. The colour keys send
 * letters to one DroneCodeChecker, which holds both codes, both outcomes, the two drones and the
 * bang; DroneLamps reads the same checker for the row of lamps. The resting and the flying drone
 * are separate objects at the same spot, so one can take the other's place. DroneArt.Colours is
 * the table behind the keys and the dots, so letters, names and shapes are changed there.
 */
using Content.Pictures;

namespace Content.Puzzles;

sealed partial class Puzzle
{
    /// <summary>
    /// A drone and its remote control, on which he enters a code of five colours.
    /// Any code but the two below ends in a bang, and he can try again.
    /// </summary>
    /// <param name="code">Five letters, each R, G, B or Y. They make the drone take off, and switch on <paramref name="flies"/>.</param>
    /// <param name="trap">A second such code. The drone takes off, too, but <paramref name="turnsOnHim"/> is switched on.</param>
    public static Puzzle Drone(string on, string code, string trap, SceneObject flies, SceneObject turnsOnHim, Vector3 at = default)
    {
        var puzzle = new Puzzle("Drone");
        var screen = puzzle.Screen();
        var place = puzzle.Stand("Landing place", on, at);
        var resting = puzzle.Thing = DroneArt.Drone(isFlying: false).Under(place);
        Opens(resting, screen, new(0.6f, 0.34f, 0.6f), center: new(0, 0.14f, 0));

        var flying = puzzle.Outcome(DroneArt.Drone(isFlying: true).Under(place));
        // The climb takes one second and the drone is disabled after two, so it hovers for about a
        // second before it is gone.
        flying.Add(
            new MovePosition
            {
                positionOffset = new(0, 0.45f, 0),
                moveTime = 1,
                easeType = Ease.OutBack,
            }
        );
        flying.Add(new DisableMeWithDelay { delayBeforeDisable = 2 });

        var bang = puzzle.Outcome(DroneArt.Bang(place));
        bang.Add(new BlownFuse { Drone = resting });

        // The checker sits on the screen, but the objects it switches stand in the room, so they
        // don't depend on the screen staying open.
        var remote = screen.Add(
            new DroneCodeChecker
            {
                proposalcode = code,
                AttackCode = trap,
                Success = puzzle.Outcome(flies),
                Fail = puzzle.Outcome(turnsOnHim),
                DroneOn = flying,
                DroneOff = resting,
                Explosion = bang,
            }
        );
        // Runs at each opening of the screen, so that a half-entered code isn't carried over from
        // the last visit.
        screen.Add(new EnableDisableInvoke { onEnable = new(Call.To(remote, r => r.emptycode())) });

        // Shown before the casing, which is drawn over its foot: the aerial reaches down to 270,
        // and the casing's top edge is at 310.
        screen.Show("Aerial", DroneArt.Aerial, -420, 400, 260, 260);
        var casing = Casing(screen, Tone.Steel, 1180, 720, y: -50, corner: 150);
        casing.Heading("EGG-O-COPTER", 74, 0, 278, 900, 100, Tone.Steel);
        var glass = Pane(casing, "Glass", 0, 104, 900, 200, "3A2B45", "2A1D33");
        // Five lamps from left to right, at -340, -170, 0, 170 and 340. They start without a
        // picture, so the empty sockets show. The number is fixed here and doesn't follow the
        // length of the code.
        glass.Add(
            new DroneLamps
            {
                Remote = remote,
                Lamps =
                [
                    .. Enumerable
                        .Range(-2, 5)
                        .Select(i =>
                            glass.Show("Socket", DialArt.Socket, i * 170, 0, 160, 160).Object.Show("Lamp", Round.Nothing, 0, 0, 140, 140)
                        ),
                ],
            }
        );

        var beep = puzzle.Sounds("keypad");
        // Subtracting 1.5 centres four keys, at -360, -120, 120 and 360. With another number of
        // colours it has to become half of that number less one.
        foreach (var (i, colour) in DroneArt.Colours.Index())
        {
            var letter = colour.Letter.ToString();
            // The keyboard key is counted on from A, so R, which is 17 letters further, answers to
            // Key.R. This needs capital letters from A to Z in the table.
            var key = casing.Press(
                colour.Name,
                Tone.Cream,
                (i - 1.5f) * 240,
                -170,
                190,
                190,
                Key.A + (colour.Letter - 'A'),
                beep,
                Call.To(remote, r => r.AddString(letter))
            );
            key.ClicksAtOnce = true;
            // Half of the key's 190, which makes it round like the dot on it.
            key.Get<Tile>()!.Corner = 95;
            // As the first child, the dot is drawn behind whatever else the key holds.
            key.Object.Show("Colour", colour.Picture, 0, 0, 180, 180).Object.SiblingIndex = 0;
        }
        return puzzle;
    }
}

static class DroneArt
{
    /// <summary>Each colour has its own shape, for players who can't tell red from green.</summary>
    public static readonly (char Letter, string Name, Picture Picture)[] Colours =
    [
        ('R', "Red", Dot("red", Tone.Tomato, "M0 18C-34-6-12-28 0-10C12-28 34-6 0 18z")),
        ('G', "Green", Dot("green", Tone.Grass, "M0-19 19 14H-19z")),
        ('B', "Blue", Dot("blue", Tone.Sky, "M-15-15H15V15H-15z")),
        ('Y', "Yellow", Dot("yellow", Tone.Honey, "M0-21 6-7 20-6 9 4 13 18 0 10-13 18-9 4-20-6-6-7z")),
    ];

    /// <summary>
    /// Finds the dot for a letter by exact match, so a small 'r' isn't found. An unknown letter
    /// throws while the puzzle is being built, and doesn't leave a gap in a note's code.
    /// </summary>
    public static Picture Of(char letter)
    {
        foreach (var colour in Colours)
            if (colour.Letter == letter)
                return colour.Picture;
        throw new ArgumentException($"The drone knows no colour '{letter}': use R, G, B and Y");
    }

    static Picture Dot(string name, Tone tone, string shape) =>
        Strokes.Centred(
            name + " dot",
            100,
            canvas =>
            {
                canvas.Boss(tone, 43);
                // A line of 5 in the same colour as the filling makes the shape 2.5 thicker all
                // round.
                canvas.Svg(Brush.Line(Tone.Edge, 5), shape);
                canvas.Svg(Brush.Fill(Tone.Edge), shape);
            }
        );

    public static readonly Picture Aerial = Strokes.Centred(
        "aerial",
        260,
        static canvas =>
        {
            // The mast runs to the lower edge of the picture, at 130 from its centre, so that no
            // gap shows where it meets the casing. The lighter line is shifted by 3 as a
            // highlight.
            canvas.Svg(Brush.Line(Tone.Steel.Lip, 24), "M20 130-20-70");
            canvas.Svg(Brush.Line(Tone.Steel.Light, 10), "M17 130-23-70");
            canvas.Boss(Tone.Tomato, 34, -22, -78);
        }
    );

    /// <summary>Only the drone, with its basket of eggs, for levels that animate it themselves.</summary>
    public static SceneObject Drone(bool isFlying)
    {
        var drone = new SceneObject(isFlying ? "Flying drone" : "Egg drone");
        drone.Add(new Model { Mesh = body });
        foreach (var (x, z) in corners)
        {
            // The angle depends on the corner, so the four rotors don't stand in parallel: about
            // -89, 25, -25 and 89 degrees. The height of 0.235 puts them at the tip of the motors,
            // which end at 0.24.
            var rotor = drone.Part("Rotor", new((float)x, 0.235f, (float)z), (float)(x * 300 + z * 170));
            rotor.Add(new Model { Mesh = blades, CastsShadow = false });
            if (isFlying)
                rotor.Add(new Rotate { rotateAngle = Vector3.UnitY, speed = 1250 });
        }
        // The hum starts when the flying drone wakes and loops until it is switched off, so
        // nothing else has to start or stop it.
        if (isFlying)
            drone.Add(
                new AudioSource
                {
                    Clip = Clip("drone"),
                    Loop = true,
                    PlaysOnWake = true,
                    InSpace = true,
                }
            );
        return drone;
    }

    /// <summary>
    /// Makes a bang that goes off by itself when it is switched on: 40 particles at once and none
    /// after, with the sound playing on waking. It hangs on the landing place and not on a drone,
    /// so hiding the drone doesn't cut it short.
    /// </summary>
    public static SceneObject Bang(SceneObject place)
    {
        var bang = place.Part("Bang", new(0, 0.15f, 0));
        bang.Add(
            new Particles
            {
                Burst = 40,
                Rate = 0,
                Loops = false,
                Life = 1.2f,
                Speed = 1.1f,
                Spread = 80,
                Size = 0.2f,
                EndSize = 0.6f,
                Color = "FFB13A",
                EndColor = Palette.Soot.WithAlpha(0),
            }
        );
        bang.Add(
            new AudioSource
            {
                Clip = Clip("explosion"),
                PlaysOnWake = true,
                Volume = 0.6f,
            }
        );
        Gags.TraceLooks.Make(Gags.Trace.Blast, 0.6f, null).Under(bang);
        return bang;
    }

    /// <summary>
    /// Shared by the arms in the body mesh and by the rotors, which are separate parts because they
    /// spin. Moving a corner here moves both.
    /// </summary>
    static readonly (double X, double Z)[] corners = [(-0.19, -0.19), (0.19, -0.19), (-0.19, 0.19), (0.19, 0.19)];

    static readonly Mesh body = MeshBuilder.Later(
        "Drone",
        static m =>
        {
            m.Use(Surfaces.Gloss, Palette.Teal);
            m.Puff(0, 0.19, 0, 0.22, 0.11, 0.26, 2.6, 4);
            foreach (var (x, z) in corners)
            {
                m.Use(Surfaces.Gloss, Palette.Ivory);
                m.Bar((0, 0.19, 0), (x, 0.20, z), 0.014, 6);
                // The legs start halfway along the arms and end at y = 0, so the drone's origin is
                // on the ground and it can be put straight on a surface.
                m.Bar((x * 0.5, 0.19, z * 0.5), (x * 0.8, 0, z * 0.8), 0.008, 5);
                // Scaled to a fifth, the corners lie 0.038 from the middle on each axis, which
                // gathers the four eggs in the basket.
                m.Puff(x * 0.2, 0.085, z * 0.2, 0.06, 0.08, 0.06, 2, 3);
                m.Use(Surfaces.Gloss, Palette.Tomato);
                m.Lathe(x, 0.17, z, [(0, 0), (0.028, 0.005), (0.028, 0.05), (0, 0.07)], 8);
            }
            m.Use(Surfaces.RawWood, Palette.Honey);
            m.Lathe(0, 0.02, 0, [(0, 0), (0.07, 0), (0.09, 0.05)], 12);
            m.Use(Surfaces.Glow, Palette.Sun);
            // Both lights are on the +z side, which makes that the drone's front.
            foreach (var x in (ReadOnlySpan<double>)[-0.045, 0.045])
                m.Ball(x, 0.20, 0.115, 0.045);
        }
    );

    static readonly Mesh blades = MeshBuilder.Later(
        "Drone blades",
        static m =>
        {
            m.Use(Surfaces.Satin, Palette.Sun);
            // Centred on the origin, so that a turning rotor spins on the spot.
            m.Puff(0, 0, 0, 0.24, 0.01, 0.04, 2.4, 3);
        }
    );
}
