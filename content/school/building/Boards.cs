/*
 * Makes the boards and the writing on them in two ways. Sign, Menu and Lesson show a picture that
 * Written computes from lines of text, while Rules and Doodle are chalk strokes made of thin
 * tubes, which the school scene hangs in front of the Blackboard. Slate gives Blackboard, Menu and
 * Lesson the same wooden frame. Shapes take the material of the last Use before them, so the order
 * of calls within a mesh matters.
 */
using Content.HouseParts;
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.School;

/// <summary>What is written on the walls of the school.</summary>
static class Boards
{
    /// <summary>
    /// Finished signs by their text. A repeated text returns the first sign made for it, with the
    /// colours and width of that one.
    /// </summary>
    static readonly Dictionary<string, Piece> signs = [];
    static readonly Vector4 whole = new(0, 0, 1, 1);
    static readonly Color Chalk = "F1EDDF";

    /// <summary>One line of text on a coloured board; y = 0 is the board's centre.</summary>
    public static Piece Sign(string text, Color ground, double width, Color? ink = null)
    {
        const double Height = 0.34;
        if (signs.TryGetValue(text, out var known))
            return known;
        // Long texts get smaller letters: 12 characters on a width of 1.2 give 1.2 / 12 * 1.1 =
        // 0.11, while short ones stop at 0.2, which still fits the height of 0.34.
        var face = Written(text, width, Height, ground, ink ?? Ivory, Math.Min(0.2, width / text.Length * 1.1), text);
        return signs[text] = new(
            "Sign " + text,
            m =>
            {
                m.Use(Satin, Ivory);
                m.Box(0, -Height / 2 - 0.025, 0.015, width + 0.05, Height + 0.05, 0.03, 0.01, Faces.Back);
                m.Use(face);
                // The box ends at 0.015 + 0.03 / 2 = 0.03, so the picture lies 0.003 in front of
                // it and doesn't flicker.
                m.Picture(0, 0, 0.033, width, Height, whole);
            }
        );
    }

    public static readonly Piece Blackboard = new(
        "Blackboard",
        m =>
        {
            // With its middle at 1.35 and a height of 1.6, the slate reaches from 0.55 to 2.15.
            // The school scene hangs the Rules at 2.15, so a change here has to be repeated there.
            Slate(m, 1.35, 3.6, 1.6, Matt, "35564A");
            m.Use(Wood, Oak);
            m.Box(0, 0.47, 0.06, 3.6, 0.03, 0.12, 0.008, Faces.Back);
        }
    );

    public static readonly Piece Menu = new(
        "Menu board",
        m => Slate(m, 0, 2.2, 1.2, Written("menu", 2.2, 1.2, "3A3640", "FFE07A", 0.17, "TODAY", "CABBAGE", "MORE CABBAGE"))
    );

    /// <summary>A small blackboard on which a lesson has only just begun; y = 0 is its centre.</summary>
    public static Piece Lesson(string text) =>
        new("Board with " + text, m => Slate(m, 0, 1.5, 0.9, Written("lesson " + text, 1.5, 0.9, "2F6E58", Chalk, 0.2, text.PadRight(8))));

    /// <summary>The rules that Dame Vorla has written on the blackboard. The origin is the middle of the board's upper edge.</summary>
    public static readonly Mesh Rules = MeshBuilder.Later(
        "Rules",
        m =>
        {
            const float Wide = 0.034f,
                High = 0.036f;
            m.Use(Matt, Chalk);
            // Column 0 gets the largest x and the line runs towards negative x. Subtracting from
            // Length * 3 - 1 centres it, at six columns a character: the ten characters of the sum
            // reach from 29 to -29.
            foreach (var (row, line) in new[] { "NO THROWING!", "NO GIGGLING!", "7 x 8 = 56" }.Index())
            foreach (var stroke in Lettering.Strokes(line))
                // The 0.01 turns a dot into a very short line.
                m.Tube([.. stroke.Select((point, i) => OnBoard(line.Length * 3 - 1 - point.Column, point.Row + i * 0.01f, row))], 0.016, 4);

            static Vector3 OnBoard(int column, float y, int row) => new(column * Wide, -0.14f - row * 0.36f - y * High, 0);
        }
    );

    /// <summary>The doodle that a classmate adds to the blackboard.</summary>
    public static readonly Mesh Doodle = MeshBuilder.Later(
        "Doodle",
        m =>
        {
            m.Use(Matt, Chalk);
            m.Tube(People.Forms.RingAcross(new(0, 0, 0), Vector3.UnitZ, 0.17), 0.009, 4, closed: true);
            // 0.26 is the sum of both radii, 0.17 and 0.09, so the small ring just touches the top
            // of the large one.
            m.Tube(People.Forms.RingAcross(new(0, 0.26f, 0), Vector3.UnitZ, 0.09), 0.009, 4, closed: true);
            m.Tube(Curve.Through(3, (-0.07, -0.1, 0), (0, -0.06, 0), (0.07, -0.1, 0)), 0.008, 4);
            foreach (var x in (float[])[-0.06f, 0.06f])
                m.Tube(People.Forms.RingAcross(new(x, 0.03f, 0), Vector3.UnitZ, 0.045), 0.008, 4, closed: true);
        }
    );

    /// <summary>
    /// Draws a frame that is 0.07 wider than the face on each side. Its front is at 0.04, and the
    /// face lies just before it at 0.043. A box is placed by its lower edge but a picture by its
    /// centre, hence the different heights.
    /// </summary>
    static void Slate(MeshBuilder m, double middle, double width, double height, Material face, Color? color = null)
    {
        m.Use(Wood, Oak);
        m.Box(0, middle - height / 2 - 0.07, 0.02, width + 0.14, height + 0.14, 0.04, 0.012, Faces.Back);
        m.Use(face, color);
        m.Picture(0, middle, 0.043, width, height, whole);
    }

    /// <summary>Small signs are read from close up, so they need finer letters.</summary>
    static int DotsAMetre(double width) => width < 0.6 ? 660 : 220;

    /// <summary>
    /// Both sides are multiplied by the same number of dots, chosen by the width, so letters aren't
    /// distorted: a sign of 0.5 x 0.34 gets 330 x 224 dots.
    /// </summary>
    public static Material Written(
        string name,
        double width,
        double height,
        Color ground,
        Color ink,
        double letters,
        params string[] lines
    ) =>
        new("Written " + name)
        {
            Roughness = 0.7f,
            Picture = Drawn.Single(
                "written " + name,
                (int)(width * DotsAMetre(width)),
                (int)(height * DotsAMetre(width)),
                (u, v) =>
                {
                    // This runs for each point of the picture: it starts with the ground, and
                    // every line of text may then change the paint.
                    var paint = new Ink(ground);
                    // Spreads the lines evenly with equal margins. Three lines on a height of 1.2
                    // are 0.353 apart, with their middles at 0.247, 0.6 and 0.953.
                    var pitch = height / (lines.Length + 0.4);
                    for (var i = 0; i < lines.Length; i++)
                        Lettering.Write(
                            ref paint,
                            (u * width, v * height),
                            lines[i],
                            (width / 2, pitch * (i + 0.7) - letters / 2),
                            letters,
                            ink,
                            0.1,
                            centered: true,
                            edge: 0.006
                        );
                    return paint;
                }
            ),
        };
}
