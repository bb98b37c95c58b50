using System.Numerics;

namespace Engine;

/// <summary>Everything that light can hit in a room: its own triangles, and those of its neighbours that cast shadows into it.</summary>
/// <param name="Facing">One entry for each triangle in the tree, like all lists here; the room's own triangles come first.</param>
sealed record Surroundings(RayTree Tree, Vector3[] Facing, Vector3[] Albedo, bool[] HasTwoSides, int OwnTriangles)
{
    public static Surroundings Of(StillRoom room, IReadOnlyList<StillRoom> around)
    {
        var all = new Gathered();
        all.Add(room, null);
        var own = all.Count;
        if (room.Reach is { } reach)
        {
            foreach (var other in around)
                if (other != room)
                    all.Add(other, reach);
        }
        else
            foreach (var other in around)
                if (other.Room is { } inner)
                    all.AddHull(inner.WorldSpace);
        return all.Done(own);
    }

    sealed class Gathered
    {
        readonly List<Vector3> corners = [],
            albedo = [];
        readonly List<byte> cover = [];
        readonly List<bool> twoSided = [];

        public int Count => albedo.Count;

        public Surroundings Done(int own)
        {
            var facing = new Vector3[Count];
            for (var i = 0; i < facing.Length; i++)
                facing[i] = Vector3.Cross(corners[i * 3 + 1] - corners[i * 3], corners[i * 3 + 2] - corners[i * 3]);
            return new(new([.. corners], [.. cover]), facing, [.. albedo], [.. twoSided], own);
        }

        public void Add(StillRoom from, Box? within)
        {
            foreach (var run in from.Runs)
            {
                // The room's own things are kept even if they cast no shadow, because the indices of its triangles must not change.
                var stops = run.Look.Kind is SurfaceKind.Solid or SurfaceKind.CutOut && run.Model.CastsShadow;
                if (within is { } box && (!stops || !box.Touches(run.Bounds)))
                    continue;
                var (mean, alpha) = run.Look.Picture?.Average ?? (Vector3.One, 1);
                for (var t = run.Start; t < run.Start + run.Count; t += 3)
                {
                    StillPoint a = from.Points[from.Triangles[t]],
                        b = from.Points[from.Triangles[t + 1]],
                        c = from.Points[from.Triangles[t + 2]];
                    corners.AddRange([a.Position, b.Position, c.Position]);
                    var paint = (a.Paint + b.Paint + c.Paint) / 3;
                    var color = paint * paint * mean;
                    // Makes the colours outdoors greyer; otherwise the light from a lawn would turn every wall in the shade green.
                    if (from.Room == null)
                        color = Vector3.Lerp(color, new(Vector3.Dot(color, new(0.3f, 0.5f, 0.2f))), 0.55f);
                    albedo.Add(color);
                    cover.Add(
                        !stops ? (byte)0
                        : run.Look.Kind == SurfaceKind.CutOut ? (byte)Math.Min(254, alpha * 255)
                        : (byte)255
                    );
                    twoSided.Add(run.Look.TwoSided);
                }
            }
        }

        /// <summary>Adds a room as it looks from outdoors: a dark box behind the windows.</summary>
        public void AddHull(Box box)
        {
            ReadOnlySpan<int> faces = [0, 2, 3, 1, 4, 5, 7, 6, 0, 1, 5, 4, 2, 6, 7, 3, 0, 4, 6, 2, 1, 3, 7, 5];
            for (var face = 0; face < 24; face += 4)
            {
                Vector3 a = Corner(faces[face]),
                    b = Corner(faces[face + 1]),
                    c = Corner(faces[face + 2]),
                    d = Corner(faces[face + 3]);
                corners.AddRange([a, b, c, a, c, d]);
                albedo.AddRange([new(0.08f), new(0.08f)]);
                cover.AddRange([255, 255]);
                twoSided.AddRange([true, true]);
            }
            Vector3 Corner(int i) =>
                new((i & 1) == 0 ? box.Min.X : box.Max.X, (i & 2) == 0 ? box.Min.Y : box.Max.Y, (i & 4) == 0 ? box.Min.Z : box.Max.Z);
        }
    }
}
