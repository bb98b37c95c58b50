using System.Numerics;

namespace Engine;

/// <summary>Hems, lapels, straps and belts: flat bands that lie on clay and hide the joins between pieces.</summary>
public static class Bands
{
    /// <param name="line">The centre line of the band. Its points needn't
    /// be on the clay; each is moved to the nearest point on it.</param>
    /// <param name="width">Half the width on the clay.</param>
    /// <param name="height">How far the band stands out.</param>
    public static void Band(this MeshBuilder mesh, Clay on, Vector3[] line, double width, double height, bool closed = false, int sides = 6)
    {
        var count = line.Length;
        var laid = Array.ConvertAll(line, at => on.Onto(at));
        var earlier = new int[sides + 1];
        for (var i = 0; i < (closed ? count + 1 : count); i++)
        {
            var at = laid[i % count];
            var before = closed ? laid[(i + count - 1) % count] : laid[Math.Max(0, i - 1)];
            var after = closed ? laid[(i + 1) % count] : laid[Math.Min(count - 1, i + 1)];
            var up = Vector3.Normalize(on.Slope(at, 0.004f));
            var across = Vector3.Normalize(Vector3.Cross(after - before, up));
            var ring = new int[sides + 1];
            for (var side = 0; side <= sides; side++)
            {
                var (sin, cos) = MathF.SinCos(side * MathF.Tau / sides);
                ring[side] = mesh.Point(
                    at + across * cos * (float)width + up * sin * (float)height,
                    across * cos * (float)height + up * sin * (float)width
                );
            }
            if (i > 0)
                for (var side = 0; side < sides; side++)
                    mesh.Quad(earlier[side], earlier[side + 1], ring[side + 1], ring[side]);
            earlier = ring;
        }
    }
}
