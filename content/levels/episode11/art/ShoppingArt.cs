/*
 * Builds the meshes of a shopping story: headphones, treadmill stripes, a laptop page, a long bill
 * in several poses, and parcels. The public methods draw into the MeshBuilder they are given,
 * where a call to Use sets the material for the shapes after it until the next Use. BillPrint and
 * PaidPrint paint the two pictures by returning a colour for a point (u, v), and the poses of the
 * bill share one of them. Lying and Tied do the work that several shapes have in common.
 */
using Content.Pictures;
using static Content.People.Forms;
using static Content.Pictures.Lettering;

namespace Content.Levels;

/// <summary>Her headphones, the parcels that arrive, and the bill for them.</summary>
static class ShoppingArt
{
    /// <summary>
    /// The print is four times as long as it is wide, so at a width of 0.36 its natural length is
    /// 1.44. The hanging bill, at 1.42, nearly keeps that; this length stretches the letters by
    /// about 1.4.
    /// </summary>
    public const double BillOnTheFloor = 2;
    const double BillWidth = 0.36,
        BillHeight = 1.42;

    static readonly Vector4 whole = new(0, 0, 1, 1);

    /// <summary>
    /// BillPrint reads ordered, which is declared further down. Static fields are initialised in
    /// textual order, so the painter must not run before the class has finished initialising.
    /// </summary>
    static readonly Material printed = new("Bill") { Picture = Drawn.Single("her bill", 192, 768, BillPrint), TwoSided = true },
        paid = new("Paid") { Picture = Drawn.Single("paid on her laptop", 384, 256, PaidPrint), Kind = SurfaceKind.Flat };

    public static void Headphones(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Pink);
        m.Tube(Curve.Through(4, (-0.18, 0.16, 0), (-0.17, 0.32, 0.02), (0, 0.41, 0.04), (0.17, 0.32, 0.02), (0.18, 0.16, 0)), 0.018, 6);
        foreach (var side in (ReadOnlySpan<double>)[-0.17, 0.17])
            m.Puff(side, 0.14, 0, 0.09, 0.15, 0.14, 2.4, 4);
    }

    /// <summary>Stripes across the belt of her treadmill.
    /// When they have moved by one gap, they look the same again, so the movement can loop.</summary>
    public static void Slats(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, Palette.Lilac);
        for (var i = 0; i < 5; i++)
            m.Box(0, -0.002, 0.68 - i * 0.24, 0.46, 0.004, 0.03, 0.001);
    }

    // -- the bill

    /// <summary>The page that the laptop shows after the payment. It is just in front of the laptop's own screen.</summary>
    public static void PaidScreen(MeshBuilder m)
    {
        m.Use(paid, Color.White);
        using (m.Tipped(0, 0.016, -0.12, pitch: -14))
            m.Picture(0, 0.122, 0.011, 0.315, 0.205, whole);
    }

    /// <summary>
    /// Shows only the top 45 per cent of the print, 1.8 of its 4 units: the heading, the number and
    /// the first lines of the order.
    /// </summary>
    public static void Slip(MeshBuilder m) => Lying(m, 0.1, 0.09, part: new(0, 0, 1, 0.45f));

    public static void HangingBill(MeshBuilder m)
    {
        m.Use(printed, Color.White);
        m.Picture(0, -BillHeight / 2, 0, BillWidth, BillHeight, whole);
    }

    public static void LyingBill(MeshBuilder m)
    {
        using (m.At(0, 0.03, 0))
            Lying(m, BillWidth, BillOnTheFloor, whole);
    }

    /// <summary>
    /// The page hangs down from the origin inside a frame tipped by 90 degrees, so its upper edge
    /// stays at the origin and the rest stretches away over the floor. Callers place that edge, not
    /// the middle.
    /// </summary>
    static void Lying(MeshBuilder m, double width, double length, Vector4 part)
    {
        m.Use(printed, Color.White);
        using (m.Tipped(0, 0, 0, pitch: -90))
            m.Picture(0, -length / 2, 0, width, length, part);
    }

    public static void Roll(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, Palette.Ivory);
        using (m.Tipped(0, 0, 0, roll: 90))
            m.Lathe(0, -BillWidth / 2, 0, [(0, 0), (0.055, 0), (0.055, BillWidth), (0, BillWidth)], 12);
    }

    static Color BillPrint(double u, double v)
    {
        var ink = new Ink("FFFDF6");
        // The picture is 192 by 768, so v is multiplied by 4 to keep the letters in proportion.
        var p = (u, v * 4);
        // The text starts below the upper edge, where her fingers hold the bill.
        Write(ref ink, p, "BILL", (0.5, 0.6), 0.22, Palette.Ink, weight: 0.12, centered: true);
        Write(ref ink, p, "9999", (0.5, 0.92), 0.22, Palette.Tomato, weight: 0.13, centered: true);
        // Twelve lines go three times through the four entries. The last is at 1.32 + 11 * 0.22 =
        // 3.74, inside the 4 units; a thirteenth, at 3.96, would have almost no room.
        for (var line = 0; line < 12; line++)
            Write(ref ink, p, ordered[line % ordered.Length], (0.5, 1.32 + line * 0.22), 0.095, Palette.Ink, weight: 0.1, centered: true);
        return ink;
    }

    static readonly string[] ordered = ["100 HORSES", "200 BEARS", "500 CARS", "1 DUCK"];

    static Color PaidPrint(double u, double v)
    {
        var ink = new Ink("12383E");
        var p = (u * 1.5, v);
        Write(ref ink, p, "801 TOYS", (0.75, 0.1), 0.17, Palette.Ivory, weight: 0.11, centered: true);
        Write(ref ink, p, "PAID!", (0.75, 0.37), 0.28, Palette.Orange, weight: 0.13, centered: true);
        Write(ref ink, p, "THANK YOU VORLA", (0.75, 0.78), 0.095, Palette.Ivory, weight: 0.11, centered: true);
        return ink;
    }

    // -- parcels, a metre wide and 0.8 high

    public static void Carton(MeshBuilder m)
    {
        Tied(m, Palette.Pine, Palette.OldLace);
        m.Use(Surfaces.Matt, Palette.Ivory);
        m.Box(0.29, 0.14, 0.5, 0.3, 0.22, 0.012, 0.002);
        m.Use(Surfaces.Matt, Palette.Tomato);
        m.Box(0.29, 0.27, 0.505, 0.22, 0.04, 0.012, 0.002);
    }

    public static void RedGift(MeshBuilder m) => Tied(m, Palette.Tomato, Palette.Sun);

    public static void BlueGift(MeshBuilder m) => Tied(m, Palette.SkyBlue, Palette.Ivory);

    public static void GreenGift(MeshBuilder m) => Tied(m, Palette.Lime, Palette.Pink);

    /// <summary>A duck for a bath as large as a room.</summary>
    public static void OneDuck(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "FFD23A");
        var body = new Clay(0.14)
            .Ball(V(0, 0.42, -0.08), V(0.56, 0.42, 0.64))
            .Cone(V(0, 0.55, -0.55), V(0, 0.86, -0.86), 0.2, 0.06)
            .Ball(V(0, 1.08, 0.26), V(0.42, 0.4, 0.4), melt: 0.1);
        // The loop adds to the same Clay and drops the result, so both side lumps must go in
        // before Moulded makes the mesh.
        foreach (var side in BothSides)
            body.Ball(V(side * 0.52, 0.5, -0.12), V(0.1, 0.2, 0.36), melt: 0.05);
        m.Moulded(body, 0.035);
        m.Use(Surfaces.Gloss, Palette.Orange);
        m.Moulded(
            new Clay(0.06).Ball(V(0, 1.03, 0.68), V(0.27, 0.055, 0.2)).Ball(V(0, 0.95, 0.66), V(0.21, 0.045, 0.16), melt: 0.02),
            0.016
        );
        foreach (var side in BothSides)
        {
            m.Use(Surfaces.Gloss, Color.White);
            m.Ball(side * 0.18, 1.24, 0.56, 0.2, 8);
            m.Use(Surfaces.Gloss, Palette.Ink);
            m.Ball(side * 0.165, 1.215, 0.625, 0.115, 7);
        }
    }

    static void Tied(MeshBuilder m, Color paper, Color band)
    {
        m.Use(Surfaces.Matt, paper);
        m.Box(0, 0, 0, 1, 0.8, 1, 0.03);
        m.Use(Surfaces.Satin, band);
        // The bands stand out 0.008 beyond the paper. Their tops are at 0.808 and 0.806, so that
        // the two faces don't coincide and flicker where they cross.
        m.Box(0, -0.004, 0, 0.15, 0.812, 1.016, 0.02);
        m.Box(0, -0.004, 0, 1.016, 0.81, 0.15, 0.02);
    }
}
