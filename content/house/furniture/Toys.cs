using Content.Pictures;
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>What the children forgot to hide.</summary>
static class Toys
{
    public static readonly Piece Blocks = new("Blocks", m =>
    {
        ReadOnlySpan<(double X, double Y, double Z, double Yaw)> places = [(0, 0, 0, 10), (0.09, 0, 0.02, -14), (0.04, 0.07, 0.01, 30), (-0.16, 0, 0.10, 50), (0.22, 0, 0.16, 20)];
        for (var i = 0; i < places.Length; i++)
        {
            m.Use(Satin, Palette.Toys[i]);
            using (m.At(places[i].X, places[i].Y, places[i].Z, places[i].Yaw))
            {
                m.Box(0, 0, 0, 0.07, 0.07, 0.07, 0.006);
                m.Use(Satin, Ivory);
                m.Plate(Curve.Oval(0, 0.035, 0.034, 0.034, 10), 0.034, 0.0358, 0.0005, round: true);
            }
        }
    });

    /// <summary>Sits with its legs apart and a scarf on.</summary>
    public static readonly Piece Bear = new("Bear", m =>
    {
        Color fur = "B07A4A", light = "E2BE8C";
        m.Use(Fabric, fur);
        m.Puff(0, 0.13, 0, 0.20, 0.22, 0.17, 2.3, 5);
        m.Puff(0, 0.315, 0.005, 0.19, 0.17, 0.17, 2.2, 5);
        foreach (var side in (ReadOnlySpan<double>)[-1, 1])
        {
            m.Use(Fabric, fur);
            m.Ball(side * 0.070, 0.395, 0, 0.065);
            m.Tube(Curve.Through(3, (side * 0.075, 0.20, 0.02), (side * 0.135, 0.15, 0.05), (side * 0.125, 0.085, 0.09)), 0.032, 7);
            m.Tube(Curve.Through(3, (side * 0.055, 0.050, 0.04), (side * 0.095, 0.045, 0.11), (side * 0.115, 0.050, 0.17)), 0.040, 7);
            m.Use(Fabric, light);
            m.Ball(side * 0.118, 0.056, 0.188, 0.055);
            m.Use(Gloss, Soot);
            m.Ball(side * 0.038, 0.335, 0.083, 0.016, 2);
        }
        m.Use(Fabric, light);
        m.Puff(0, 0.288, 0.080, 0.078, 0.060, 0.055, 2.2, 3);
        m.Use(Gloss, Soot);
        m.Ball(0, 0.303, 0.108, 0.020, 2);
        m.Use(Fabric, Teal);
        m.Tube(Curve.Closed(3, (-0.075, 0.232, 0), (0, 0.225, 0.078), (0.075, 0.232, 0), (0, 0.235, -0.075)), 0.020, 6, closed: true);
        m.Box(0.045, 0.115, 0.092, 0.040, 0.11, 0.014, 0.005);
    }) { Top = (0, 0.4, 0) };
}
