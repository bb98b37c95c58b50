/*
 * Models the bath, the jelly in it and the tableware for one level. Jello is the shared piece for
 * the two eaten portions, and draws its own plate, so callers give just the angles. Spoon and
 * Spoonful are separate models that fit together because they use the same coordinates.
 */
using Content.Pictures;

namespace Content.Levels;

/// Models unique to this level.
static partial class JelloBath
{
    static void Hairpin(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Sun);
        // Tipped forwards, the pin runs from -0.08 to 0.18, the same stretch as the handle of
        // Spoon, and its point is in front.
        using (m.Tipped(0, 0, 0, pitch: 90))
            m.Lathe(0, -0.08, 0, [(0.012, 0), (0.012, 0.2), (0, 0.26)], 8);
    }

    /// <summary>The water is pale until the jello has turned it green.</summary>
    static void Water(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "E4F6FF");
        m.Puff(0, 0.01, 0, 0.68, 0.07, 1.5, 2.6, 6);
    }

    /// <summary>The jelly, turned out of a fluted mould in three tiers. Its middle is cloudy, and hides her lower half.</summary>
    static void Pudding(MeshBuilder m)
    {
        var tiers = Curve.Soft(
            3,
            (0.66, 0),
            (0.68, 0.08),
            (0.64, 0.26),
            (0.56, 0.31),
            (0.54, 0.36),
            (0.5, 0.52),
            (0.41, 0.57),
            (0.39, 0.62),
            (0.34, 0.76),
            (0.2, 0.81),
            (0, 0.81)
        );
        m.Use(Surfaces.Gloss, green);
        // The cloudy core is the same shape a little smaller, so its flutes line up with those of
        // the jelly that is drawn round it.
        using (m.Stretched(0.93, 0.98, 0.93))
            Turned();
        m.Use(jelly);
        Turned();

        // Twelve flutes over 96 segments get eight segments each. Uses whichever material was set
        // last.
        void Turned() => m.Lathe(0, 0, -0.08, tiers, 96, angle => 1 + 0.035 * Math.Cos(angle * 12), exact: true);
    }

    static void BittenJello(MeshBuilder m) => Jello(m, from: 195, arc: 265);

    static void LastOfJello(MeshBuilder m) => Jello(m, from: 290, arc: 120);

    static void Plate(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Color.White);
        m.Lathe(0, 0, 0, [(0, 0), (0.12, 0), (0.215, 0.013), (0.223, 0.021), (0.12, 0.013), (0, 0.013)], 32);
    }

    /// <summary>The part of the jello that is left on its plate.</summary>
    static void Jello(MeshBuilder m, double from, double arc)
    {
        // Runs from the rim at the bottom to the axis at the top, and serves both as the turned
        // profile and as the cut face, so the two fit exactly.
        var outline = Curve.Soft(4, (0.176, 0), (0.172, 0.04), (0.143, 0.124), (0.11, 0.163), (0.052, 0.182), (0, 0.18));
        Plate(m);
        // The jello sits at 0.016, just above the plate's surface at 0.013.
        using (m.At(0, 0.016, 0, yaw: -from))
        {
            m.Use(Surfaces.Gloss, "6FD04A");
            m.Lathe(0, 0, 0, outline, 48, arc: arc, exact: true);
            // The jello is paler where the spoon went through.
            m.Use(Surfaces.Gloss, "A4EE6E");
            // A part turn leaves both ends open. A thin plate closes each, at 0 and at the full
            // arc, with (0, 0) added to complete the outline at the axis.
            foreach (var cut in (ReadOnlySpan<double>)[0, arc])
                using (m.At(0, 0, 0, yaw: -cut))
                    m.Plate([(0, 0), .. outline], -0.001, 0.001, 0, hasBack: true);
        }
    }

    public static void Spoon(MeshBuilder m)
    {
        m.Use(Surfaces.Metal, Palette.Gold);
        m.Bar((0, 0, -0.08), (0, 0, 0.18), 0.011);
        m.Puff(0, -0.01, 0.25, 0.13, 0.05, 0.19, 2, 12);
    }

    static void Spoonful(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, green);
        // Centred at 0.25 and 0.13 wide like the bowl of Spoon, so a change there belongs here
        // too.
        m.Puff(0, 0.045, 0.25, 0.13, 0.12, 0.16, 2.4, 4);
    }

    public static void SaltJar(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Pink);
        m.Lathe(0, 0, 0, [(0, 0), (0.07, 0), (0.085, 0.04), (0.085, 0.14), (0.05, 0.18), (0.05, 0.2)]);
        m.Use(Surfaces.Satin, Palette.Ivory);
        // The label lies 0.002 outside the glass, on the straight part of its wall.
        m.Lathe(0, 0.06, 0, [(0.087, 0), (0.087, 0.06)]);
        m.Use(Surfaces.Metal, Palette.Gold);
        m.Lathe(0, 0.2, 0, [(0.058, 0), (0.058, 0.025), (0.015, 0.035), (0.022, 0.06), (0, 0.07)]);
    }
}
