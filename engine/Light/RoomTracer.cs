using System.Numerics;

namespace Engine;

/// <summary>
/// Finds out how light spreads in a room: first the light that comes straight from the sun, windows and lamps,
/// then, round after round, the light that each sample gets from everything around it.
/// </summary>
sealed partial class RoomTracer
{
    const float OffWall = 0.008f;

    // Thin things show this fraction of the combined light from both of their sides.
    const float Thin = 0.62f;

    readonly float halfTexel;

    readonly StillRoom room;
    readonly LightSources sources;
    readonly Box near;
    readonly RayTree tree;
    readonly float quality;
    readonly int layers;

    // One entry for each triangle that light can hit; the room's own triangles come first.
    readonly Vector3[] facing,
        albedo;
    readonly bool[] hasTwoSides;
    readonly int ownTriangles;

    // Light is traced for samples: the texels of the map, then the vertices that differ in position or normal.
    readonly int texels;
    readonly Vector3[] places,
        normals;
    readonly bool[] isBuried;

    /// Curtains and leaves let light through, so they are lit from both sides.
    readonly bool[] isThin;

    /// For each of the room's vertices, the index of the sample that holds its light.
    readonly int[] placeOf;

    // The light of each sample, layer by layer.
    readonly Vector3[] direct,
        sun,
        gathered,
        total;

    /// <param name="around">All rooms of the scene. Things that reach in from another room cast shadows too.</param>
    /// <param name="near">The house and the land around it, which the player never leaves.</param>
    /// <param name="quality">1 for the finished game, 0.25 for a quick look.</param>
    public RoomTracer(StillRoom room, IReadOnlyList<StillRoom> around, LightSources sources, Box near, float quality)
    {
        this.room = room;
        this.sources = sources;
        this.near = near;
        this.quality = quality;
        layers = sources.Layers.Length;
        halfTexel = room.Room == null ? 0.045f : 0.024f;
        (tree, facing, albedo, hasTwoSides, ownTriangles) = Surroundings.Of(room, around);

        texels = room.MapWidth * room.MapHeight;
        placeOf = new int[room.Points.Length];
        var known = new Dictionary<(int, int, int, int), int>();
        var pointPlaces = new List<int>();
        for (var i = 0; i < placeOf.Length; i++)
        {
            ref var point = ref room.Points[i];
            if (point.Patch >= 0)
                continue;
            Vector3 p = point.Position * 700,
                n = point.Normal * 9;
            var key = (
                (int)MathF.Round(p.X),
                (int)MathF.Round(p.Y),
                (int)MathF.Round(p.Z),
                (int)MathF.Round(n.X) << 16 ^ (int)MathF.Round(n.Y) << 8 ^ (int)MathF.Round(n.Z)
            );
            if (!known.TryGetValue(key, out placeOf[i]))
            {
                known[key] = placeOf[i] = texels + pointPlaces.Count;
                pointPlaces.Add(i);
            }
        }

        var count = texels + pointPlaces.Count;
        places = new Vector3[count];
        normals = new Vector3[count];
        isBuried = new bool[count];
        isBuried.AsSpan(0, texels).Fill(true);
        for (var i = 0; i < pointPlaces.Count; i++)
        {
            var point = room.Points[pointPlaces[i]];
            places[texels + i] = point.Position + point.Normal * OffWall;
            normals[texels + i] = point.Normal;
        }
        isThin = new bool[count];
        foreach (var run in room.Runs)
            if (run.Look.TwoSided)
                foreach (var point in room.Triangles.AsSpan(run.Start, run.Count))
                    isThin[placeOf[point]] = room.Points[point].Patch < 0;
        direct = new Vector3[count * layers];
        sun = new Vector3[count];
        gathered = new Vector3[count * layers];
        total = new Vector3[count * layers];
    }

    public RoomLight Trace()
    {
        PlaceTexels();
        Parallel.For(
            0,
            places.Length,
            i =>
            {
                if (isBuried[i])
                    return;
                FindDirect(i);
            }
        );
        Smooth(direct, 2);
        AddUp();

        var rounds = quality < 0.5f ? 2 : 3;
        for (var round = 1; round <= rounds; round++)
        {
            var isLast = round == rounds;
            var rays = (int)((isLast ? 200 : 60) * quality) + 16;
            GatherAll(rays, (uint)round);
            Smooth(gathered, isLast ? 5 : 2);
            AddUp();
        }
        return Result();
    }

    void PlaceTexels() =>
        Parallel.ForEach(
            room.Patches,
            patch =>
            {
                var inset = new Vector2(0.012f / patch.Across.Length(), 0.012f / patch.Up.Length());
                for (var y = 0; y < patch.Height; y++)
                for (var x = 0; x < patch.Width; x++)
                {
                    var at = (patch.Top + y) * room.MapWidth + patch.Left + x;
                    // The outermost texels would be exactly on the edge, where the next wall begins, so they are moved inwards a little.
                    var share = Vector2.Clamp(new(x / (patch.Width - 1f), y / (patch.Height - 1f)), inset, Vector2.One - inset);
                    places[at] = patch.Corner + patch.Across * share.X + patch.Up * share.Y + patch.Normal * OffWall;
                    normals[at] = patch.Normal;
                    isBuried[at] = IsInside(places[at], patch.Normal);
                }
            }
        );

    /// <summary>True if a position is inside something, so that rays from it mostly hit the backs of things.</summary>
    bool IsInside(Vector3 place, Vector3 normal)
    {
        var (aside, up) = Noise.Beside(normal);
        var backs = 0;
        for (var i = 0; i < 9; i++)
        {
            var angle = i * MathF.Tau / 8;
            var direction = i == 0 ? normal : Vector3.Normalize(normal * 0.6f + aside * MathF.Cos(angle) + up * MathF.Sin(angle));
            if (tree.Nearest(place, direction, 1.5f, out var hit) && IsBack(hit.Triangle, direction))
                backs++;
        }
        return backs >= 5;
    }

    bool IsBack(int triangle, Vector3 direction) => !hasTwoSides[triangle] && Vector3.Dot(facing[triangle], direction) > 0;

    // -- smoothing and adding up

    /// <summary>Smooths the light on the map, but leaves out texels that are hidden inside things.</summary>
    void Smooth(Vector3[] light, int times)
    {
        var before = new Vector3[texels * layers];
        for (var time = 0; time < times; time++)
        {
            Array.Copy(light, before, before.Length);
            Parallel.ForEach(
                room.Patches,
                patch =>
                    OverPatch(
                        patch,
                        (place, near) =>
                        {
                            if (isBuried[place])
                                return;
                            for (var layer = 0; layer < layers; layer++)
                            {
                                var sum = before[place * layers + layer] * 4;
                                var weight = 4f;
                                for (var i = 0; i < near.Length; i++)
                                {
                                    if (near[i] < 0 || isBuried[near[i]])
                                        continue;
                                    var share = i < 4 ? 2 : 1;
                                    sum += before[near[i] * layers + layer] * share;
                                    weight += share;
                                }
                                light[place * layers + layer] = sum / weight;
                            }
                        }
                    )
            );
        }
    }

    delegate void AtTexel(int place, ReadOnlySpan<int> near);

    /// <summary>
    /// Visits each texel of a patch with its neighbours: first the four beside it, then the diagonal ones; -1 means outside the patch.
    /// </summary>
    void OverPatch(Patch patch, AtTexel visit)
    {
        ReadOnlySpan<(int X, int Y)> steps = [(-1, 0), (1, 0), (0, -1), (0, 1), (-1, -1), (1, -1), (-1, 1), (1, 1)];
        Span<int> near = stackalloc int[8];
        for (var y = 0; y < patch.Height; y++)
        for (var x = 0; x < patch.Width; x++)
        {
            for (var i = 0; i < 8; i++)
            {
                int nextX = x + steps[i].X,
                    nextY = y + steps[i].Y;
                near[i] =
                    nextX < 0 || nextY < 0 || nextX >= patch.Width || nextY >= patch.Height
                        ? -1
                        : (patch.Top + nextY) * room.MapWidth + patch.Left + nextX;
            }
            visit((patch.Top + y) * room.MapWidth + patch.Left + x, near);
        }
    }

    void AddUp()
    {
        Parallel.For(
            0,
            places.Length,
            place =>
            {
                for (var layer = 0; layer < layers; layer++)
                {
                    var at = place * layers + layer;
                    total[at] = direct[at] + gathered[at];
                }
                total[place * layers] += sun[place];
            }
        );
        FillBuriedTexels();
        FillBuriedPoints();
    }

    // Buried texels get the light of their neighbours, a little darker with
    // each step, so that there are no black seams where things meet.

    void FillBuriedTexels() =>
        Parallel.ForEach(
            room.Patches,
            patch =>
            {
                var filled = new HashSet<int>();
                var now = new List<int>();
                for (var step = 0; step < 6; step++)
                {
                    now.Clear();
                    OverPatch(
                        patch,
                        (place, near) =>
                        {
                            if (!isBuried[place] || filled.Contains(place))
                                return;
                            var count = 0;
                            foreach (var other in near)
                            {
                                if (other < 0 || isBuried[other] && !filled.Contains(other))
                                    continue;
                                for (var layer = 0; layer < layers; layer++)
                                    total[place * layers + layer] =
                                        (count == 0 ? default : total[place * layers + layer]) + total[other * layers + layer];
                                count++;
                            }
                            if (count == 0)
                                return;
                            for (var layer = 0; layer < layers; layer++)
                                total[place * layers + layer] *= 0.8f / count;
                            now.Add(place);
                        }
                    );
                    if (now.Count == 0)
                        return;
                    filled.UnionWith(now);
                }
            }
        );

    void FillBuriedPoints()
    {
        var isKnown = new bool[places.Length];
        for (var i = texels; i < places.Length; i++)
            isKnown[i] = !isBuried[i];
        var sums = new Dictionary<int, (Vector3[] Light, int Count)>();
        for (var step = 0; step < 4; step++)
        {
            sums.Clear();
            for (var t = 0; t < room.Triangles.Length; t += 3)
            {
                if (room.Points[room.Triangles[t]].Patch >= 0)
                    continue;
                for (var corner = 0; corner < 3; corner++)
                {
                    int dark = placeOf[room.Triangles[t + corner]],
                        lit = placeOf[room.Triangles[t + (corner + 1) % 3]],
                        other = placeOf[room.Triangles[t + (corner + 2) % 3]];
                    if (isKnown[dark])
                        continue;
                    if (isKnown[lit])
                        Take(dark, lit);
                    if (isKnown[other])
                        Take(dark, other);
                }
            }
            if (sums.Count == 0)
                return;
            foreach (var (place, (light, count)) in sums)
            {
                for (var layer = 0; layer < layers; layer++)
                    total[place * layers + layer] = light[layer] * (0.75f / count);
                isKnown[place] = true;
            }
        }

        void Take(int into, int from)
        {
            var (light, count) = sums.GetValueOrDefault(into, (new Vector3[layers], 0));
            for (var layer = 0; layer < layers; layer++)
                light[layer] += total[from * layers + layer];
            sums[into] = (light, count + 1);
        }
    }
}
