/*
 * Models a rose, a ghostly curtain and two glowing notes for one level. The curtain is the hard
 * part: a grid is bent into cloth by Cloth, which takes a radius and height from a profile and the
 * angle and crease from Fold, while Shade colours the same grid through the same Fold, so that
 * light and shape agree.
 */
using Content.Gags;
using Content.Pictures;

namespace Content.Levels;

/// Models unique to this level.
static partial class GhostPianist
{
    static readonly Material eerie = new("Eerie") { Roughness = 0.4f, Glow = 0.9f };

    /// <summary>
    /// The cloth is seen from inside as well, through the opening at the face, hence both sides.
    /// </summary>
    static readonly Material linen = new("Linen") { Roughness = 0.9f, TwoSided = true };

    /// <summary>The rose that a tango dancer carries between her teeth.</summary>
    static void Rose(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, Palette.Moss);
        m.Bar((-0.11, 0, 0), (0.13, 0, 0), 0.007);
        m.Puff(-0.06, 0.018, 0, 0.06, 0.012, 0.03, 2, 3);
        m.Use(Surfaces.Satin, "E8213C");
        m.Ball(0.16, 0, 0, 0.08, 4);
        m.Use(Surfaces.Satin, "B8102C");
        // Five smaller balls, 72 degrees apart round the stem's axis, break up the outline of the
        // core.
        for (var petal = 0; petal < 5; petal++)
            m.Ball(0.165, Math.Sin(petal * Math.Tau / 5) * 0.032, Math.Cos(petal * Math.Tau / 5) * 0.032, 0.052, 3);
    }

    /// <summary>The curtain, rail and rings and all, covers her from bun to floor, and is open at her face.</summary>
    static void Shroud(MeshBuilder m)
    {
        var profile = Curve.Soft(
            5,
            (0.64, -1.25),
            (0.52, -0.85),
            (0.4, -0.5),
            (0.3, -0.3),
            (0.2, -0.15),
            (0.2, 0.05),
            (0.195, 0.2),
            (0.15, 0.31),
            (0.18, 0.43),
            (0.15, 0.55),
            (0, 0.61)
        );
        m.Use(linen, Color.White);
        // The grid has one row for each profile point, so Cloth and Shade can look a row up by its
        // index.
        m.Sheet(160, profile.Length - 1, Cloth, paint: Shade);
        m.Use(linen, "2E2B38");
        // A dark lining, 5% narrower but equally high, so its opening stays level with the outer
        // one.
        using (m.Stretched(0.95, 1, 0.95))
            m.Sheet(60, profile.Length - 1, Cloth);
        m.Use(Surfaces.Wood, Palette.Walnut);
        using (m.Tipped(0, 0.66, 0.02, roll: 7))
        {
            m.Bar((-0.62, 0, 0), (0.62, 0, 0), 0.02);
            m.Use(Surfaces.Metal, Palette.Gold);
            foreach (var side in BothSides)
                m.Ball(side * 0.65, 0, 0, 0.085, 4);
            for (var ring = -2; ring <= 2; ring++)
                using (m.Tipped(ring * 0.1, -0.02, 0, roll: 90))
                    m.Tube(Curve.Ring(0, 0, 0, 0.045, 16), 0.009, closed: true);
        }

        // A plum seam round her face, and shadow in the folds.
        Color Shade(double round, double up)
        {
            // Rounding matters: the product may land just under a whole number, and a bare cast
            // would then pick the row below.
            var height = profile[(int)Math.Round(up * (profile.Length - 1))].Item2;
            if (Math.Min(round, 1 - round) < 0.014 && Math.Abs(height - 0.1) < 0.23)
                return Palette.Plum;
            var (_, ridge) = Fold(round, height);
            // A deep crease low down gives 0.75 - 0.9, which is clamped to 0 and takes the darker
            // colour in full. Height above the origin lightens the cloth.
            return ((Color)"A79FBE").Towards("F6F1EC", (float)Math.Clamp(0.75 + ridge * 0.9 + Math.Max(0, height) * 0.6, 0, 1));
        }

        // Ridge runs from -1 in a crease to 1 on a crest. The factor 5.5 turns the sine by 11
        // half-waves in a full circle, and Abs hides the change of sign, so the two edges match
        // where the cloth closes.
        static (double Angle, double Ridge) Fold(double round, double height)
        {
            // The opening is an ellipse round height 0.1, from -0.13 to 0.33, and 0.78 radians to
            // either side at its widest. Beyond those heights Max gives 0 and the edges meet in
            // front.
            var open = Math.Sqrt(Math.Max(0, 1 - Math.Pow((height - 0.1) / 0.23, 2))) * 0.78;
            var angle = open + round * (Math.Tau - 2 * open);
            // Sharp ridges of different widths, as in thin cloth.
            return (angle, 1 - 2 * Math.Abs(Math.Sin(angle * 5.5 + 0.8 * Math.Sin(angle * 2) + 0.5)));
        }

        Vector3 Cloth(double round, double up)
        {
            var (radius, height) = profile[(int)Math.Round(up * (profile.Length - 1))];
            var (angle, ridge) = Fold(round, height);
            var (sin, cos) = Math.SinCos(angle);
            // Folds deepen towards the floor, from 4% of the radius at the top to 17% at the hem.
            var fold = 1 + ridge * 0.2 * Math.Clamp(0.4 - height, 0.2, 0.85);
            // Her arms lift the cloth from below, as a ghost's do.
            var lifted = Math.Pow(Math.Abs(sin), 5) * Math.Sin(Math.Clamp((-0.12 - height) / 0.4, 0, 1) * Math.PI / 2);
            // Only the sides rise, from height -0.12 down, and towards 0.6 at most. Max keeps a
            // hem that is already wider from being pulled in.
            radius += Math.Max(0, 0.6 - radius) * lifted;
            // The pencils in her bun push the cloth outwards.
            var wide = 1.06 + 0.3 * Math.Exp(-Math.Pow((height - 0.43) / 0.1, 2));
            return new((float)(sin * radius * fold * wide), (float)height, (float)(cos * radius * fold));
        }
    }

    static void Note(MeshBuilder m) => Quaver(m, "4CE8A0");

    static void MerryNote(MeshBuilder m) => Quaver(m, "2F8FE0");

    /// <summary>
    /// StockProps.Quaver gets no colour, so the look has to be set before the call.
    /// </summary>
    static void Quaver(MeshBuilder m, Color color)
    {
        m.Use(eerie, color);
        StockProps.Quaver(m);
    }
}
