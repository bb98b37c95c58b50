/*
 * Checks the geometry that MeshBuilder makes by going through the triangles of the finished mesh.
 * Solids supplies named build actions; each becomes a mesh whose edges must pair up and whose
 * signed volume must be positive. The wall test takes a flat face with two openings, looks for
 * corners that lie on a triangle's edge, and compares the area.
 */
namespace Tests;

public class ShapeTests
{
    public static TheoryData<string, Action<MeshBuilder>> Solids =>
        new()
        {
            { "box", m => m.Box(1, 2, 3, 0.4, 0.6, 0.8, 0.02) },
            { "thin board", m => m.Box(0, 0, 0, 2, 0.02, 0.3, 0.05) },
            { "turned post", m => m.Lathe(0, 0, 0, [(0, 0), (0.1, 0), (0.05, 0.2), (0.12, 0.5), (0, 0.6)], 12) },
            { "ring", m => m.Tube(Curve.Ring(0, 1, 0, 0.4, 16), 0.05, 8, closed: true) },
            { "rod", m => m.Tube(Curve.Through(4, (0, 0, 0), (0.2, 0.3, 0), (0.2, 0.6, 0.3)), 0.05) },
            { "pillow", m => m.Puff(0, 0, 0, 1, 0.4, 0.8, 4, 6) },
            { "dented pillow", m => m.Puff(0, 0, 0, 1, 0.4, 0.8, 4, 6, p => p with { Y = p.Y * 0.8f + 0.1f * p.X }) },
            {
                "star",
                m =>
                    m.Plate(
                        [(0, 1), (-0.2, 0.2), (-1, 0), (-0.2, -0.2), (0, -1), (0.2, -0.2), (1, 0), (0.2, 0.2)],
                        0,
                        0.1,
                        0.02,
                        hasBack: true
                    )
            },
            {
                "leaning, stretched box",
                m =>
                {
                    // Both changes hold until the end of their using, so the box is built under
                    // the two of them together.
                    using (m.Tipped(0, 1, 0, 20, 30, 40))
                    using (m.Stretched(1, 2, 0.5))
                        m.Box(0, 0, 0, 1, 1, 1);
                }
            },
        };

    /// <summary>Light leaks through gaps, and a face that points inwards looks like a hole.</summary>
    [Theory, MemberData(nameof(Solids))]
    public void Solids_have_no_gaps_and_face_outwards(string name, Action<MeshBuilder> build)
    {
        var builder = new MeshBuilder();
        builder.Use(new Material(name));
        build(builder);
        var mesh = builder.ToMesh(name);

        // Edges are found by the places of their ends and not by vertex numbers, because corners
        // at one place may be separate vertices.
        var edges = new Dictionary<(Vector3, Vector3), int>();
        var volume = 0f;
        for (var i = 0; i < mesh.Triangles.Length; i += 3)
        {
            Vector3 a = Corner(i),
                b = Corner(i + 1),
                c = Corner(i + 2);
            // Each triangle spans a small pyramid with the origin, whose volume has a sign. Faces
            // that look outwards sum to the size of the solid, faces turned inwards to less than
            // zero.
            volume += Vector3.Dot(a, Vector3.Cross(b, c)) / 6;
            foreach (var edge in new[] { (a, b), (b, c), (c, a) })
                edges[edge] = edges.GetValueOrDefault(edge) + 1;
        }
        Assert.True(volume > 0);
        // On a closed surface each edge is used once in each direction.
        Assert.DoesNotContain(edges, e => e.Value != 1 || !edges.ContainsKey((e.Key.Item2, e.Key.Item1)));

        Vector3 Corner(int i)
        {
            var p = mesh.Positions[mesh.Triangles[i]];
            // Rounding lets corners match that differ by tiny errors, and adding 0f turns -0 into
            // 0.
            return new(MathF.Round(p.X, 4) + 0f, MathF.Round(p.Y, 4) + 0f, MathF.Round(p.Z, 4) + 0f);
        }
    }

    [Fact]
    public void A_wall_is_cut_so_that_no_corner_meets_an_edge()
    {
        var builder = new MeshBuilder();
        builder.Use(new Material());
        builder.Wall(0, 5, 0, 3, [new(1, 0, 2, 2.35), new(3, 0.9, 4.2, 2.3)]);
        var mesh = builder.ToMesh("wall");

        var area = 0f;
        for (var i = 0; i < mesh.Triangles.Length; i += 3)
        {
            Vector3 a = mesh.Positions[mesh.Triangles[i]],
                b = mesh.Positions[mesh.Triangles[i + 1]],
                c = mesh.Positions[mesh.Triangles[i + 2]];
            // Signed, so a triangle that faces backwards would take area away and upset the sum.
            area += Vector3.Cross(b - a, c - a).Z / 2;
            // A corner p lies on the edge when the ways to its ends add up to the edge's length:
            // on an edge from 0 to 5, a corner at 1 gives 1 + 4 - 5 = 0.
            foreach (var (from, to) in new[] { (a, b), (b, c), (c, a) })
                Assert.DoesNotContain(
                    mesh.Positions,
                    p =>
                        p != from
                        && p != to
                        && MathF.Abs(Vector3.Distance(from, p) + Vector3.Distance(p, to) - Vector3.Distance(from, to)) < 1e-4f
                );
        }
        // The wall of 5 by 3 loses a door of 1 by 2.35 and a window of 1.2 by 1.4, which leaves
        // 10.97.
        Assert.Equal(15 - 2.35f - 1.2f * 1.4f, area, 3);
    }
}
