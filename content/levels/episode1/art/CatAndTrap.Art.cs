using Content.Pictures;

namespace Content.Levels;

/// Models unique to this level.
static partial class CatAndTrap
{
    /// <summary>A chain that trails from the cat's neck along the ground, with the padlock that used to hold it.</summary>
    static void BrokenChain(MeshBuilder m)
    {
        m.Use(Surfaces.Metal, Palette.Brass);
        Links(m, Curve.Through(6, (0, 0.3, 0.13), (0.12, 0.2, 0.06), (0.15, 0.05, -0.12), (0.08, 0.03, -0.4), (-0.06, 0.03, -0.7)));
        m.Use(Surfaces.Satin, Palette.Iron);
        m.Box(-0.08, 0, -0.8, 0.12, 0.05, 0.12, 0.02);
    }

    /// <summary>The chain from the trap, across the path and up to the neck of the cat, which sits and waits.</summary>
    static void ChainAcross(MeshBuilder m)
    {
        m.Use(Surfaces.Metal, Palette.Brass);
        Links(
            m,
            Curve.Through(
                6,
                (0.04, 0.12, 0),
                (0.02, 0.09, 0.3),
                (-0.1, 0.03, 0.52),
                (0.02, 0.03, 0.95),
                (-0.32, 0.03, 1.3),
                (-0.6, 0.08, 1.5),
                (-0.7, 0.36, 1.62)
            )
        );
    }

    /// <summary>The chain from the trap on her foot up to the cat on her back.</summary>
    static void SlackChain(MeshBuilder m)
    {
        m.Use(Surfaces.Metal, Palette.Brass);
        Links(m, Curve.Through(6, (0.16, 0.3, -0.8), (0.34, 0.06, -0.5), (0.4, 0.04, -0.1), (0.26, 0.22, 0.16), (0.1, 0.56, 0.3)));
    }

    static void Links(MeshBuilder m, Vector3[] along)
    {
        const float Every = 0.085f;
        var (walked, link) = (0f, 0);
        for (var i = 1; i < along.Length; i++)
        {
            var way = along[i] - along[i - 1];
            for (walked += way.Length(); walked >= Every; walked -= Every, link++)
            {
                var at = along[i] - Vector3.Normalize(way) * (walked - Every);
                var (pitch, yaw) = Turn.PitchYaw(way);
                using (m.Tipped(at.X, at.Y, at.Z, pitch, yaw))
                using (m.Tipped(0, 0, 0, yaw: 90))
                using (m.Tipped(0, 0, 0, pitch: link % 2 * 90))
                    Link(m, 0.056);
            }
        }
    }

    /// <summary>
    /// The chain, caught in the trap: it runs from the cat's collar along its back, past its tail, and down to her foot.
    /// </summary>
    static void Leash(MeshBuilder m)
    {
        m.Use(Surfaces.Metal, Palette.Brass);
        Links(
            m,
            Curve.Through(8, (0.02, 0.4, 0.15), (0.09, 0.39, 0), (0.13, 0.33, -0.25), (0.1, 0.2, -0.6), (0.03, 0.24, -0.9), (0, 0.44, -1.2))
        );
    }

    static void LeftJaw(MeshBuilder m) => Items.PrankLooks.BearTrapJaw(m, -1);

    static void RightJaw(MeshBuilder m) => Items.PrankLooks.BearTrapJaw(m, 1);

    static void Bars(MeshBuilder m)
    {
        m.Use(Surfaces.RawWood, Palette.Pine);
        m.Box(0, 0, 0, 0.94, 0.05, 0.74, 0.01);
        m.Box(0, 0.87, 0, 0.94, 0.05, 0.74, 0.01);
        m.Use(Surfaces.Metal, Palette.Iron);
        for (var i = 0; i <= 6; i++)
        {
            m.Bar((-0.44 + i * 0.147, 0, -0.34), (-0.44 + i * 0.147, 0.88, -0.34), 0.01);
            foreach (var side in (ReadOnlySpan<double>)[-0.44, 0.44])
                m.Bar((side, 0, -0.34 + i * 0.113), (side, 0.88, -0.34 + i * 0.113), 0.01);
        }
    }

    static void CageDoor(MeshBuilder m)
    {
        m.Use(Surfaces.Metal, Palette.Steel);
        m.Tube(Curve.Line((0, 0.07, 0), (0.84, 0.07, 0), (0.84, 0.85, 0), (0, 0.85, 0)), 0.014, closed: true);
        for (var i = 1; i < 5; i++)
            m.Bar((i * 0.168, 0.07, 0), (i * 0.168, 0.85, 0), 0.008);
    }

    /// <summary>The chain that runs round the whole cage and hangs slack in front of the cage's door.</summary>
    static void Chain(MeshBuilder m)
    {
        m.Use(Surfaces.Metal, Palette.Brass);
        Links(
            m,
            Curve.Closed(
                6,
                (0, -0.2, 0.02),
                (0.3, -0.11, 0.015),
                (0.49, 0, -0.03),
                (0.5, 0.02, -0.4),
                (0.46, 0.02, -0.8),
                (0, 0, -0.8),
                (-0.46, 0.02, -0.8),
                (-0.5, 0.02, -0.4),
                (-0.49, 0, -0.03),
                (-0.3, -0.11, 0.015)
            )
        );
    }

    static void Link(MeshBuilder m, double half) =>
        m.Tube(Curve.Closed(2, (-half, 0, 0), (0, half * 0.52, 0), (half, 0, 0), (0, half * -0.52, 0)), half * 0.2, closed: true);
}
