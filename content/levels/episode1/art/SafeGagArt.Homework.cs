using Content.Gags;
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.Levels;

/// The homework that he finds if he takes the wrong memory stick, and the mark that he gets for it.
static partial class SafeGagArt
{
    const double Wide = 1,
        High = 0.84,
        HalfThick = 0.17;

    /// <summary>Where the front cover is hinged to the rest of the book.</summary>
    public static readonly Spot Hinge = (-Wide / 2, 0, HalfThick);

    static readonly Material title = new("Homework") { Picture = Drawn.Single("homework", 768, 192, Title) },
        sums = new("Sums") { Picture = Drawn.Single("sums", 384, 256, Sums) },
        wiped = new("Wiped slate") { Picture = Drawn.Single("wiped slate", 512, 256, Wiped), Roughness = 0.9f },
        white = new("White flag") { Glow = 0.2f, Roughness = 0.9f },
        marked = new("Marked") { Picture = Drawn.Single("marked", 256, 180, Fails), Glow = 0.2f };

    static Color Title(double u, double v)
    {
        var ink = new Ink(Ivory);
        Lettering.Write(ref ink, (u * 4, v), "HOMEWORK", (2, 0.22), 0.56, DarkPlum, weight: 0.13, centered: true);
        return ink;
    }

    static Color Sums(double u, double v)
    {
        var ink = new Ink(Ivory);
        Lettering.Write(ref ink, (u * 1.5, v), "7x8=", (0.75, 0.1), 0.3, Palette.Soot, weight: 0.12, centered: true);
        Lettering.Write(ref ink, (u * 1.5, v), "9x6=", (0.75, 0.6), 0.3, Palette.Soot, weight: 0.12, centered: true);
        return ink;
    }

    static Color Wiped(double u, double v)
    {
        var ink = new Ink("24463E");
        ink.Shade(0.85 + 0.4 * Noise.Cloud(u, v, 5, 4, 4, 2));
        return ink;
    }

    static Color Fails(double u, double v)
    {
        var ink = new Ink("FFFFFF");
        Lettering.Write(ref ink, (u * 1.42, v), "F", (0.74, 0.2), 0.6, Tomato, weight: 0.15, centered: true);
        ink.Coat(Tomato, Math.Abs(Shape.Oval((u * 1.42, v), (0.71, 0.5), 0.55, 0.44)) - 0.03);
        return ink;
    }

    /// <summary>The back of a book that stands upright, and is big enough for him to fit inside.</summary>
    public static void BackOfTheBook(MeshBuilder m)
    {
        m.Use(Satin, Plum);
        m.Box(0, 0, -HalfThick, Wide, High, 0.04, 0.015);
        m.Box(-Wide / 2, 0, 0, 0.05, High, 2 * HalfThick + 0.04, 0.02);
        m.Use(sums, Color.White);
        m.Picture(0, High / 2, 0.023 - HalfThick, 0.9, 0.76, whole);
    }

    public static void Pages(MeshBuilder m)
    {
        const int Layers = 9;
        const double Thick = 2 * HalfThick / Layers;
        for (var i = 0; i < Layers; i++)
        {
            var inwards = i % 2 * 0.01;
            m.Use(Matt, i % 2 == 0 ? Ivory : OldLace);
            m.Box(0, 0.015, (i - Layers / 2) * Thick, Wide - 0.04 - inwards, High - 0.025 - inwards, Thick, 0);
        }
    }

    public static void Cover(MeshBuilder m)
    {
        m.Use(Satin, Plum);
        m.Box(Wide / 2, 0, 0, Wide, High, 0.04, 0.015);
        m.Use(title, Color.White);
        m.Picture(Wide / 2, High - 0.17, 0.023, 0.92, 0.23, whole);
        m.Use(sums, Color.White);
        using (m.At(Wide / 2, 0, 0, yaw: 180))
            m.Picture(0, High / 2, 0.023, 0.9, 0.76, whole);
    }

    /// <summary>A blackboard as large as a wall, wiped clean.</summary>
    public static void Blackboard(MeshBuilder m)
    {
        m.Use(wiped, Color.White);
        m.Picture(0, 1.3, 0, 5, 2.6, whole);
        m.Use(Wood, Oak);
        m.Box(0, 0, 0, 5, 0.16, 0.05, 0.01);
    }

    /// <summary>A white flag on a pole. Its origin is where a hand holds it.</summary>
    public static void WhiteFlag(MeshBuilder m)
    {
        m.Use(Satin, Honey);
        m.Bar((0, -0.12, 0), (0, 0.58, 0), 0.02);
        m.Use(Gloss, Sun);
        m.Ball(0, 0.6, 0, 0.07, 4);
        m.Use(white, Color.White);
        foreach (var flipped in (bool[])[false, true])
            m.Sheet(24, 4, static (u, v) => OnTheFlag(u, v), flipped: flipped);
    }

    /// <summary>The mark that she gives him, on the flag.</summary>
    public static void Mark(MeshBuilder m)
    {
        m.Use(marked, Color.White);
        m.Sheet(24, 4, static (u, v) => OnTheFlag(1 - u, v) + new Vector3(0, 0, 0.004f), marked.Tile, marked.Tile);
    }

    /// <summary>A point on the flag, which waves more the further it is from the pole.</summary>
    static Vector3 OnTheFlag(double along, double down) =>
        new(
            (float)(0.015 + along * 0.5),
            (float)(0.56 - down * 0.35 + 0.05 * along * Math.Sin(along * 6 + 0.6)),
            (float)(0.08 * Math.Sqrt(along) * Math.Sin(along * 8 + down))
        );

    /// <summary>The red pencil with which she writes the mark. It stands on its rubber, with its point up.</summary>
    public static void RedPencil(MeshBuilder m)
    {
        m.Use(Satin, "F08C9E");
        m.Lathe(0, 0, 0, [(0.017, 0), (0.018, 0.025)], 12);
        m.Use(Metal, Steel);
        m.Lathe(0, 0.025, 0, [(0.019, 0), (0.019, 0.02)], 12);
        m.Use(Satin, Tomato);
        m.Lathe(0, 0.045, 0, [(0.018, 0), (0.018, 0.155)], 6);
        m.Use(Matt, "F3D9B0");
        m.Lathe(0, 0.2, 0, [(0.018, 0), (0.006, 0.04)], 12);
        m.Use(Satin, Palette.Soot);
        m.Lathe(0, 0.24, 0, [(0.006, 0), (0, 0.02)], 8);
    }
}
