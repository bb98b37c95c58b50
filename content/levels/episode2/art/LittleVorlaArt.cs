/*
 * Draws the portrait of a character as a child, the bedside table parts, a flooded hall and a
 * flamingo swimming ring. The portrait is made in two stages: AsAChild poses a copy of the adult
 * with pigtails and a cap, a picture of that model becomes the child material, and Canvas puts it
 * on a board that Portrait frames and labels. The tears material is painted by Glittering and used
 * by Flood. The remaining methods are independent meshes.
 */
using Content.Gags;
using Content.People;
using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.Levels;

/// <summary>Her school picture, the bedside tables where it can be hidden, and her tears.</summary>
static class LittleVorlaArt
{
    static readonly Material child =
            new("Little Vorla")
            {
                Kind = SurfaceKind.CutOut,
                Glow = 0.25f,
                Picture = ModelPicture.Of("Vorla as a child", AsAChild, 0, 0, 512),
            },
        plate = new("Her name plate") { Picture = Drawn.Single("Vorla, aged 7", 384, 80, Name) },
        tears =
            new("Tears")
            {
                Picture = Drawn.Pattern("tears", 384, 384, Glittering),
                Tile = 1.5f,
                Roughness = 0.15f,
                Shine = 0.25f,
                Glow = 0.25f,
            };

    static SceneObject AsAChild()
    {
        // Works on a copy, so the pose and the added parts don't touch the character herself.
        var she = Copy("People/Vorla");
        she.Get<Figure>()!.Strike(Cast.Moves.Pose("little_grin"));
        var focus = new SceneObject(ModelPicture.Focus) { LocalPosition = new(0, 1.9f, 0), LocalScale = new(0.5f) };
        // The cap is squashed a little, so that its tip stays in the frame.
        var cap = Prop(StockProps.DuncesCap, (0, 1.86, -0.05));
        cap.LocalScale = new(1, 0.66f, 1);
        return she.With(focus, Prop(Pigtails, (0, 1.585, 0)), cap);
    }

    /// <summary>
    /// The plate's picture is 384 by 80, so u is multiplied by 4.8 to give letters the same scale
    /// both ways. The text is centred on 2.4, half of that width.
    /// </summary>
    static Color Name(double u, double v)
    {
        var ink = new Pictures.Ink(Gold);
        Lettering.Write(ref ink, (u * 4.8, v), "VORLA AGED 7", (2.4, 0.27), 0.44, DarkPlum, weight: 0.13, centered: true);
        return ink;
    }

    /// <summary>Pigtails, freckles and braces. The origin is the bottom of her head.</summary>
    static void Pigtails(MeshBuilder m)
    {
        foreach (var side in BothSides)
        {
            m.Use(Satin, "6B3A55");
            // The balls shrink from 0.1 to 0.068 as they go outwards. Their heights run 0.22,
            // 0.199, 0.196, 0.211, 0.244, so each pigtail dips and then curls up.
            for (var i = 0; i < 5; i++)
                m.Ball(side * (0.16 + i * 0.048), 0.22 - i * 0.03 + i * i * 0.009, 0, 0.1 - i * 0.008);
            m.Use(Satin, Pink);
            foreach (var up in BothSides)
                m.Puff(side * 0.31, 0.21 + up * 0.05, 0.04, 0.06, 0.1, 0.04, 2, 3);
            m.Use(Matt, Terracotta);
            for (var i = 0; i < 4; i++)
                m.Ball(side * (0.055 + i * 0.013), 0.085 + i % 2 * 0.014, 0.14, 0.009, 1);
        }
        m.Use(Satin, "6C7480");
        m.Tube(Curve.Through(3, (-0.058, 0.046, 0.135), (0, 0.03, 0.15), (0.058, 0.046, 0.135)), 0.003, 5);
        // The squared term lifts the outer two of the five braces by 0.008, to follow the curve of
        // the smile.
        for (var i = -2; i <= 2; i++)
            m.Box(i * 0.02, 0.024 + i * i * 0.002, 0.15, 0.011, 0.013, 0.006, 0.001);
    }

    /// <summary>The picture without its frame. Its height is 1.25 times its width.</summary>
    public static void Canvas(MeshBuilder m, double width)
    {
        // A box is placed by its bottom and a picture by its centre, so the box starts half its
        // height lower. The picture shows the middle 0.8 of a square image, which has the shape of
        // 1 by 1.25 and so isn't stretched.
        m.Use(Matt, SkyBlue);
        m.Box(0, -width * 0.625, 0.006, width, width * 1.25, 0.006, 0);
        m.Use(child, Color.White);
        m.Picture(0, 0, 0.014, width, width * 1.25, new(0.1f, 0, 0.9f, 1));
    }

    public static void Portrait(MeshBuilder m)
    {
        // The width of 1 fits the frame's rectangle, which is 1 by 1.25. The name plate is at
        // 0.05, just in front of the frame's deepest point at 0.046.
        Canvas(m, 1);
        m.Use(Metal, Gilt);
        m.Frame(Curve.Rectangle(-0.5, -0.625, 0.5, 0.625), [(0, 0.012), (0.02, 0.03), (0.05, 0.046), (0.075, 0.034), (0.08, 0)]);
        m.Use(plate, Color.White);
        m.Picture(0, -0.63, 0.05, 0.82, 0.17, new(0, 0, 1, 1));
    }

    // -- the bedside tables

    public static void TableHole(MeshBuilder m)
    {
        m.Use(Matt, Palette.Soot);
        m.Box(0, 0.1, 0.19, 0.39, 0.47, 0.012, 0);
    }

    public static void TableDoor(MeshBuilder m)
    {
        // The door reaches from x = -0.42 to 0, so it turns about its edge at the origin, with the
        // knob near the far edge. It runs from 0.09 to 0.58 and so covers the hole, which runs
        // from 0.1 to 0.57.
        m.Use(Wood, Oak);
        m.Box(-0.21, 0.09, 0.01, 0.42, 0.49, 0.025);
        m.Use(Metal, Brass);
        m.Ball(-0.36, 0.36, 0.035, 0.05);
    }

    // -- her tears

    /// <summary>Blue water, with a bright net of light rippling through it.</summary>
    static Color Glittering(double u, double v)
    {
        // The sines make whole turns between 0 and 1, and the cell count is passed on as well, so
        // that the picture can repeat without a seam.
        const int Cells = 7;
        double x = Cells * u + 0.22 * Math.Sin(v * Math.Tau * 3),
            y = Cells * v + 0.22 * Math.Sin(u * Math.Tau * 2);
        var edge = Floors.Cell(x, y, Cells, 1).Edge;
        var bright = 0.25 + 0.75 * Noise.Cloud(u, v, 7, 7, 2, 3);
        // Light is strongest at the cell edges. The white falls off much faster than the pale
        // blue: at a distance of 0.1 it is below 0.001, while the blue is still about 0.49.
        return ((Color)"2A8FE4")
            .Towards("6CC8FF", (float)(Math.Exp(-edge * 6) * 0.9))
            .Towards(Color.White, (float)(Math.Exp(-edge * edge * 700) * bright));
    }

    /// <summary>Water from wall to wall, in low waves.</summary>
    public static void Flood(MeshBuilder m)
    {
        // The size comes from the house plan, so the water follows the hall's walls. Its points
        // are already in the plan's coordinates, so the object needs no offset along x or z. The
        // two waves together stay within 0.038 above and below its origin.
        var hall = HouseParts.Plan.Hall;
        double wide = hall.InnerEast - hall.InnerWest,
            deep = hall.InnerNorth - hall.InnerSouth;
        m.Use(tears, Color.White);
        m.Sheet(
            28,
            112,
            (u, v) =>
            {
                double x = hall.InnerWest + u * wide,
                    z = hall.InnerSouth + v * deep;
                return new((float)x, (float)(0.022 * Math.Sin(x * 4.1 + z * 1.7) + 0.016 * Math.Sin(z * 5.3 - x * 1.9)), (float)z);
            },
            wide,
            deep,
            flipped: true
        );
    }

    /// <summary>An inflatable flamingo with a hole in the middle for a bather. It faces along z.</summary>
    public static void SwimmingRing(MeshBuilder m)
    {
        m.Use(Gloss, "FF5F9C");
        m.Tube(Curve.Ring(0, 0, 0, 0.33, 32), 0.125, 14, closed: true);
        m.Tube(Curve.Through(4, (0, 0.02, 0.36), (0, 0.16, 0.42), (0, 0.27, 0.43)), 0.085, 12);
        m.Ball(0, 0.34, 0.44, 0.25, 5);
        m.Lathe(0, 0.06, -0.42, [(0.09, 0), (0.05, 0.1), (0, 0.15)], 12);
        m.Use(Gloss, Palette.Soot);
        m.Puff(0, 0.315, 0.585, 0.13, 0.055, 0.13, 2.2, 4);
        foreach (var side in BothSides)
        {
            m.Use(Gloss, Ivory);
            m.Ball(side * 0.085, 0.385, 0.515, 0.068, 3);
            m.Use(Gloss, Palette.Soot);
            // The pupil is farther forward and outward than the white, or the larger ball would
            // swallow it.
            m.Ball(side * 0.1, 0.388, 0.54, 0.034, 2);
        }
    }
}
