/*
 * Models the food, kitchen things and ants for one level, one method to a model. Pod is the shared
 * piece: Chillies and Slice lay it down by tipping it, since it is modelled hanging from its
 * stalk. Nested using blocks build up a placement from the outside in, so an offset in an inner
 * block is turned and scaled by the outer ones. Several models scatter their parts by a fixed turn
 * per step, which gives the same result on every run.
 */
using Content.Pictures;

namespace Content.Levels;

/// Models unique to this level.
static partial class HotPizza
{
    static void Climbers(MeshBuilder m)
    {
        // The ants climb in a spiral, 0.1 higher and 137 degrees further at each step. The yaw
        // comes first, so that the offset of 0.15 carries them out from the axis in that
        // direction, and the pitch turns forwards into upwards.
        for (var i = 0; i < 7; i++)
            using (m.At(0, -0.34 + i * 0.1, 0, yaw: i * 137))
            using (m.Tipped(0, 0, 0.15, pitch: -90))
            using (m.Stretched(0.7, 0.7, 0.7))
                AntFolk.Porter(m);
    }

    /// <summary>The origin is the handle. The pan is in front of it, and tipped to show the egg.</summary>
    static void EggInAPan(MeshBuilder m)
    {
        m.Use(Surfaces.Wood, Palette.Walnut);
        m.Bar((0, 0, -0.1), (0, 0, 0.12), 0.02);
        m.Use(Surfaces.Satin, "3A3F55");
        m.Bar((0, 0, 0.1), (0, 0, 0.26), 0.012);
        // The profile runs out along the underside, over the rim and back inside, which gives the
        // pan a floor at -0.008. The egg white starts at that height.
        m.Lathe(0, -0.02, 0.42, [(0, 0), (0.15, 0), (0.185, 0.05), (0.175, 0.05), (0.145, 0.012), (0, 0.012)], 32, exact: true);
        m.Use(Surfaces.Satin, Color.White);
        // Three lobes make the edge uneven. At its widest it is 0.115 * 1.12, about 0.129, still
        // inside the floor of 0.145.
        m.Lathe(0, -0.008, 0.42, Curve.Soft(3, (0.115, 0), (0.11, 0.012), (0, 0.018)), 40, round => 1 + 0.12 * Math.Sin(round * 3 + 1));
        m.Use(Surfaces.Gloss, "FFB81E");
        m.Puff(0.01, 0.016, 0.43, 0.1, 0.06, 0.1, 2, 5);
    }

    static void Pizza(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, Palette.Honey);
        m.Lathe(0, 0, 0, [(0.27, 0), (0.29, 0.03), (0.27, 0.055), (0.24, 0.035)], 24);
        m.Use(Surfaces.Satin, "FFD65A");
        // The cheese overlaps the inner edge of the crust by 0.01 and so closes the hole in the
        // middle.
        m.Lathe(0, 0.036, 0, [(0.25, 0), (0, 0.004)], 24);
        m.Use(Surfaces.Satin, "C8503A");
        // A turn of 2.4 radians and a distance that grows with the root of i spread the slices
        // evenly. The last one is centred at 0.199, and with its own 0.035 stays on the cheese.
        // Starting at 1 leaves the centre free.
        for (var i = 1; i < 12; i++)
            m.Puff(Math.Sin(i * 2.4) * 0.06 * Math.Sqrt(i), 0.04, Math.Cos(i * 2.4) * 0.06 * Math.Sqrt(i), 0.07, 0.012, 0.07, 2, 3);
    }

    static void Chillies(MeshBuilder m)
    {
        // Tipped forwards, the pods lie flat with their stalks outwards and their tips towards the
        // middle. The offset of 0.4 is scaled too, and becomes 0.22.
        for (var i = 0; i < 6; i++)
            using (m.At(0, 0.07, 0, yaw: i * 60, scale: 0.55))
            using (m.Tipped(0, 0, 0.4, pitch: 90))
                Pod(m);
    }

    /// <summary>The tip of the slice points forwards.</summary>
    static void Slice(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, "FFD65A");
        using (m.Tipped(0, 0, 0, pitch: 90))
            m.Plate([(-0.14, -0.17), (0.14, -0.17), (0, 0.2)], -0.015, 0.015, hasBack: true);
        m.Use(Surfaces.Matt, Palette.Honey);
        m.Puff(0, 0.005, -0.17, 0.32, 0.06, 0.06, 3, 3);
        using (m.At(0, 0.04, -0.1, scale: 0.6))
        using (m.Tipped(0, 0, 0, pitch: -90))
            Pod(m);
    }

    /// <summary>A chilli that hangs from its stalk.</summary>
    public static void Pod(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "E8241C");
        // The swell ends at 0.05, not 0, so the tip is very thin but keeps some width.
        m.Tube(
            Curve.Through(5, (0, -0.02, 0), (0.01, -0.12, 0), (0.04, -0.22, 0), (0.1, -0.29, 0)),
            0.045,
            10,
            swell: along => 1.05 - along * along
        );
        m.Use(Surfaces.Satin, "3F8F2C");
        m.Puff(0, -0.015, 0, 0.1, 0.045, 0.1, 2, 3);
        m.Bar((0, 0, 0), (-0.02, 0.07, 0), 0.012);
    }

    static void Plant(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, Palette.Terracotta);
        m.Lathe(0, 0, 0, [(0.16, 0), (0.23, 0.3), (0.25, 0.3), (0.25, 0.36), (0, 0.34)]);
        m.Use(Surfaces.Satin, "3F8F2C");
        m.Tube(Curve.Through(4, (0, 0.3, 0), (0, 0.8, -0.03), (0, 1.1, 0.08), (0, 1.03, 0.2)), 0.016);
        // The remainder is taken before 70 is added, so the leaves turn between 70 and 286 degrees
        // and leave the front clear, where the stem bends over.
        for (var i = 0; i < 9; i++)
            using (m.Tipped(0, 0.45 + i * 0.06, 0, pitch: -20, yaw: 70 + i * 137 % 220))
                m.Puff(0, 0, 0.15, 0.13, 0.015, 0.3, 2, 3);
    }

    static void Mortar(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, "8E929C");
        // The profile comes back down inside to 0.08, which leaves a hollow bowl.
        m.Lathe(0, 0, 0, [(0.1, 0), (0.08, 0.03), (0.14, 0.1), (0.15, 0.18), (0.125, 0.18), (0.1, 0.1), (0, 0.08)]);
    }

    static void Pestle(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, Palette.Ivory);
        m.Lathe(0, 0, 0, [(0, 0), (0.04, 0.02), (0.02, 0.22), (0.03, 0.27), (0, 0.29)], 10);
    }

    static void Powder(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, hot);
        m.Lathe(0, 0, 0, [(0.12, 0), (0, 0.06)]);
    }

    static void Heap(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, Palette.Bark);
        // The last two points dip from 0.36 to 0.28 and make a crater. Both waves fit a whole
        // number of times round, so the outline closes.
        m.Lathe(
            0,
            0,
            0,
            Curve.Soft(3, (0.47, 0), (0.38, 0.07), (0.24, 0.2), (0.11, 0.36), (0.06, 0.36), (0, 0.28)),
            36,
            angle => 1 + 0.03 * Math.Sin(angle * 5) + 0.02 * Math.Cos(angle * 8),
            exact: true
        );
    }

    static void Procession(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Ink);
        // The line winds about three times round while it drops from 0.35 to 0.028 and widens from
        // 0.12 to 0.45, close to the slope of Heap. The three balls of an ant lie along its path.
        for (var i = 0; i < 24; i++)
            using (m.At(0, 0.35 - i * 0.014, 0, yaw: i * 47))
                for (var part = -1; part <= 1; part++)
                    m.Ball(part * 0.026, 0, 0.12 + i * 0.0145, part == 0 ? 0.02 : 0.032, 2);
    }

    static void Thermometer(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, Color.White);
        m.Puff(0, 0.55, -0.04, 0.24, 1.4, 0.04, 5, 4);
        m.Use(Surfaces.Gloss, hot);
        m.Ball(0, 0, 0, 0.22, 4);
        m.Use(Surfaces.Matt, Palette.Ink);
        // Ten marks, from 0.2 to 1.1, start above the bulb.
        for (var i = 2; i < 12; i++)
            m.Box(0.07, i * 0.1, -0.02, 0.05, 0.012, 0.01, 0);
    }

    static void Mercury(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, hot);
        // The column starts at the centre of the bulb, so both models line up on one origin.
        m.Bar((0, 0, 0), (0, 1.2, 0), 0.04);
    }

    static void Tongue(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "FF6F9A");
        // The stretch widens a round tube into a flat tongue and also moves its end from -0.3 to
        // -0.21, where the puff below rounds it off.
        using (m.Stretched(2.3, 0.7, 1))
            m.Tube(Curve.Through(5, (0, 0, 0), (0, -0.01, 0.08), (0, -0.12, 0.13), (0, -0.3, 0.13)), 0.022, 8);
        m.Puff(0, -0.21, 0.13, 0.1, 0.07, 0.044, 2, 3);
    }
}
