using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.CatMode;

/// <summary>Everything a cat needs to send somebody away by post.</summary>
static partial class CatLooks
{
    /// <summary>A taped-up box with somebody in it. Her head sticks out of one hole, and her bun has made another.
    /// The origin is her head bone.</summary>
    public static void Parcel(MeshBuilder m)
    {
        const double Wide = 0.41,
            Low = -0.27,
            High = 0.3,
            Back = -0.28,
            Front = 0.15,
            Middle = (Front + Back) / 2,
            Deep = Front - Back;
        m.Use(Matt, cardboard.Towards(Walnut, 0.6f));
        m.Box(0, High - 0.014, Middle, Wide * 2, 0.014, Deep - 0.01);
        m.Box(0, Low, Back, Wide * 2, High - Low, 0.014);
        m.Use(Matt, cardboard);
        foreach (var side in BothSides)
            m.Box(side * Wide, Low, Middle, 0.014, High - Low, Deep);
        m.Sheet(64, 1, AroundTheFace);
        m.Use(Matt, cardboard.Towards(Ivory, 0.45f));
        m.Tube([.. Enumerable.Range(0, 40).Select(i => AroundTheFace(i / 40.0, 0))], 0.011, 6, closed: true);
        for (var flap = 0; flap < 9; flap++)
            using (m.At(0, High, -0.02, flap * 40))
            using (m.Tipped(0, 0, 0.115, pitch: 38))
                m.Plate([(-0.05, -0.01), (0.05, -0.01), (0, 0.12)], -0.004, 0.004, 0.002, hasBack: true);
        m.Use(Satin, "A5642E");
        m.Box(0, Low + 0.06, Middle, Wide * 2 + 0.022, 0.07, Deep + 0.016, 0.004);
        m.Use(Matt, Plum);
        using (m.Tipped(-0.29, 0.12, Front + 0.002, pitch: -90, yaw: 180))
            PawPrint(m, 1.1);

        static Vector3 AroundTheFace(double round, double outwards)
        {
            var (x, y) = Math.SinCos(round * Math.Tau + Math.PI / 4);
            var toEdge = 1 / Math.Max(Math.Abs(x), Math.Abs(y));
            Vector3 hole = new((float)(x * 0.165), (float)(0.1 + y * 0.185), (float)Front),
                edge = new((float)(x * toEdge * Wide), (float)((High + Low + y * toEdge * (High - Low)) / 2), (float)Front);
            return Vector3.Lerp(hole, edge, (float)outwards);
        }
    }

    /// <summary>A post box as wide as a parcel. Parcels go in at the top, and letters through the slot, 0.77 m above the ground.</summary>
    public static void PostBox(MeshBuilder m)
    {
        m.Use(Gloss, "CB2C24");
        m.Box(0, 0.1, 0, 0.96, 0.86, 0.64, 0.07);
        m.Box(0, 0.94, 0, 1.04, 0.07, 0.72, 0.03);
        m.Use(Gloss, Soot);
        m.Box(0, 0, 0, 1.02, 0.14, 0.7, 0.03);
        m.Box(0, 1, 0, 0.9, 0.013, 0.52);
        m.Box(0, 0.735, 0.316, 0.66, 0.07, 0.01);
        m.Use(Gloss, Ivory);
        m.Tube(Curve.Line((-0.34, 0.725, 0.322), (0.34, 0.725, 0.322), (0.34, 0.815, 0.322), (-0.34, 0.815, 0.322)), 0.01, 6, closed: true);
        // The letters P, O, S and T.
        Stroke(0, (0, 0), (0, 1));
        Stroke(0, (0, 1), (0.4, 0.98), (0.56, 0.74), (0.4, 0.5), (0, 0.48));
        Stroke(1, (0.3, 0), (0.09, 0.15), (0, 0.5), (0.09, 0.85), (0.3, 1), (0.51, 0.85), (0.6, 0.5), (0.51, 0.15), (0.3, 0));
        Stroke(2, (0.02, 0.14), (0.3, 0), (0.56, 0.24), (0.3, 0.52), (0.05, 0.77), (0.3, 1), (0.55, 0.88));
        Stroke(3, (0.3, 0), (0.3, 1));
        Stroke(3, (0, 1), (0.6, 1));

        void Stroke(int letter, params (double X, double Y)[] way) =>
            m.Tube(Curve.Through(4, [.. way.Select(at => (0.26 - letter * 0.145 - at.X * 0.13, 0.842 + at.Y * 0.082, 0.322))]), 0.014, 6);
    }

    /// <summary>A postman's cap, for a head whose top is at the origin.</summary>
    public static void PostmansCap(MeshBuilder m)
    {
        m.Use(Satin, "2F4E9E");
        m.Lathe(0, 0, 0, Curve.Soft(3, (0.078, 0), (0.078, 0.035), (0.108, 0.075), (0.08, 0.1), (0, 0.105)), 28);
        m.Use(Gloss, Tomato);
        m.Lathe(0, 0.004, 0, [(0.08, 0), (0.08, 0.022)], 28);
        m.Use(Gloss, Soot);
        using (m.Tipped(0, 0.002, 0.075, pitch: 18))
            m.Puff(0, 0, 0.015, 0.15, 0.012, 0.09, 2.4, 5);
        m.Use(Gloss, Sun);
        m.Puff(0, 0.05, 0.09, 0.045, 0.035, 0.016, 2.4, 4);
    }
}
