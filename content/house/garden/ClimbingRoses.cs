/*
 * Grows climbing roses over a wall lattice, with the wall behind at low z. Of draws the lattice,
 * then fans out stems by width; Stem lays a curve and walks along it, dropping a Stalk at even
 * distances. A Stalk ends in a Flower or a leaf and carries two side leaves, drawn by Blade.
 * Variation comes from m.Between.
 */
using static Content.Pictures.Palette;
using static Content.Pictures.Surfaces;

namespace Content.HouseParts;

/// <summary>Roses that climb a lattice on a wall. Players pass close by, so each leaf and each flower hangs on its own stalk.</summary>
static class ClimbingRoses
{
    const double BetweenStalks = 0.1;

    /// One in seven stalks bears a flower.
    const int Flowering = 7;

    public static Piece Of(string name, double width, double height) =>
        new(
            name,
            m =>
            {
                Lattice(m, width, height);
                // Width 1.0 gives 4.76, rounded to 5 stems, with sides -0.8, -0.4, 0, 0.4 and 0.8.
                // Below a width of about 0.105 no stem grows.
                var stems = (int)Math.Round(width / 0.21);
                for (var i = 0; i < stems; i++)
                    Stem(m, (i + 0.5) / stems * 2 - 1, width / 2, height);
            }
        );

    static void Lattice(MeshBuilder m, double width, double height)
    {
        m.Use(Satin, Ivory);
        for (var x = 0.06; x < width; x += 0.30)
            m.Box(x - width / 2, 0.1, 0.04, 0.03, height - 0.1, 0.015, 0, Faces.Back | Faces.UpDown);
        // The cross slats begin at z = 0.0475, just where the upright ones end, so they lie on top
        // of them.
        for (var y = 0.3; y < height; y += 0.30)
            m.Box(0, y, 0.055, width, 0.03, 0.015, 0, Faces.Back);
    }

    /// <summary>All stems grow from one root and fan out. The middle ones reach highest.</summary>
    static void Stem(MeshBuilder m, double side, double reach, double height)
    {
        var top = height * (0.98 - 0.3 * side * side);
        // Each call draws a new offset, so the stem wavers instead of rising straight.
        double Sways() => side * reach * 0.8 + m.Between(-0.08, 0.08);
        var line = Curve.Through(
            5,
            (side * 0.05, 0, 0.10),
            (Sways() * 0.6, top * 0.3, 0.09),
            (Sways(), top * 0.65, 0.085),
            (Sways(), top, 0.08)
        );
        m.Use(RawWood, Bark);
        m.Tube(line, 0.013, 5, swell: static along => 1.3 - along * 0.8);

        var walked = m.Between(0.06, BetweenStalks);
        var stalk = (int)m.Between(0, Flowering);
        for (var i = 1; i < line.Length; i++)
        {
            var way = line[i] - line[i - 1];
            // walked is the distance since the last stalk, and what is left carries into the next
            // segment. With 0.07 walked and a segment of 0.15, the sum 0.22 puts stalks 0.03 and
            // 0.13 along it and leaves 0.02.
            for (walked += way.Length(); walked > BetweenStalks; walked -= BetweenStalks, stalk++)
                Stalk(m, line[i] - Vector3.Normalize(way) * (float)(walked - BetweenStalks), stalk);
        }
    }

    static void Stalk(MeshBuilder m, Vector3 from, int number)
    {
        var bears = number % Flowering == 0;
        // Even numbers go left (-1) and odd ones right (1). Flowering is odd, so flowers change
        // sides too. The number must not be negative, as % keeps the sign.
        var side = number % 2 * 2 - 1;
        Vector3 way = Vector3.Normalize(new((float)(side * m.Between(0.4, 1)), (float)m.Between(0, 0.7), (float)m.Between(0.3, 0.7))),
            end = from + way * (float)m.Between(0.05, 0.09);
        m.Use(Leaf, Leaves[number % Leaves.Length]);
        m.Bar((from.X, from.Y, from.Z), (end.X, end.Y, end.Z), 0.003, 3);
        if (bears)
            Flower(m, end, side);
        else
            Blade(m, end, way, 0.1);
        // The sideways part of way is never zero, so this cross product has a length to normalize.
        var across = Vector3.Normalize(Vector3.Cross(way, Vector3.UnitZ));
        foreach (var hand in BothSides)
            Blade(m, end - way * 0.014f, Vector3.Normalize(way * 0.35f + across * hand), 0.08);
    }

    /// <summary>One leaf, folded a little along its rib.</summary>
    static void Blade(MeshBuilder m, Vector3 foot, Vector3 along, double size)
    {
        var length = (float)(size * m.Between(0.8, 1.2));
        var hangs = Vector3.Normalize(along + new Vector3(0, -0.25f, (float)m.Between(-0.1, 0.35)));
        var across = Vector3.Normalize(Vector3.Cross(hangs, Vector3.UnitZ));
        // This points away from the wall whichever way the leaf hangs, because across was taken
        // against the z axis.
        var outward = Vector3.Cross(across, hangs);
        foreach (var hand in BothSides)
        {
            // All four corners of a half share one normal, tilted to its own side, so light breaks
            // at the rib.
            var normal = Vector3.Normalize(outward + across * (0.35f * hand) + Vector3.UnitY * 0.25f);
            m.Quad(
                m.Point(foot, normal),
                m.Point(Edge(0.3f, 0.3f), normal),
                m.Point(Edge(0.68f, 0.25f), normal),
                m.Point(foot + hangs * length, normal)
            );

            // The further an edge lies from the rib, the further it bends back: 0.03 out means
            // 0.0105 back on a leaf 0.1 long.
            Vector3 Edge(float share, float wide) => foot + (hangs * share + across * (wide * hand) - outward * (wide * 0.35f)) * length;
        }
    }

    /// <summary>Three rings of petals, one inside another.</summary>
    static void Flower(MeshBuilder m, Vector3 at, int side)
    {
        var color = roses[(int)m.Between(0, roses.Length)];
        // The frame lasts to the end of the method, so all the rings share it. A pitch of 55 to 95
        // degrees turns the flower from upright to facing outward.
        using var _ = m.Tipped(at.X, at.Y, at.Z, pitch: 90 + m.Between(-35, 5), roll: side * m.Between(0, 25));
        m.Use(Satin, color);
        Ring([(0.012, 0), (0.050, 0.012), (0.060, 0.030), (0.044, 0.036), (0.034, 0.030)], turned: 0);
        m.Use(Satin, color * 0.93f);
        Ring([(0.040, 0.026), (0.043, 0.044), (0.030, 0.050), (0.020, 0.044)], turned: 0.6);
        m.Use(Satin, color * 0.85f);
        Ring([(0.024, 0.040), (0.022, 0.056), (0, 0.060)], turned: 1.2);

        // The absolute cosine peaks five times a turn, making five petals of three sides each,
        // with the radius between 0.88 and 1.04. A turn of 0.6 is about half a petal, so the
        // second ring covers the gaps of the first.
        void Ring((double, double)[] profile, double turned) =>
            m.Lathe(0, 0, 0, profile, 15, a => 0.88 + 0.16 * Math.Abs(Math.Cos((a + turned) * 2.5)), exact: true);
    }

    static readonly Color[] roses = ["E8809A", "F3B6C4", "C94F7C"];
}
