using System.Numerics;

namespace Engine;

/// <summary>
/// Finds out how light spreads in a room: first what comes straight from sun, windows and lamps, then, round after round,
/// what each place gets from all that it sees.
/// </summary>
sealed class RoomTracer
{
    const float OffWall = 0.008f;

    // What thin things show of the light from both of their sides.
    const float Thin = 0.62f;

    readonly float halfTexel;

    readonly StillRoom room;
    readonly LightSources sources;
    readonly RayTree tree;
    readonly float quality;
    readonly int layers;

    // Of each triangle in the tree; the room's own come first.
    readonly Vector3[] facing,
        albedo;
    readonly bool[] hasTwoSides;
    readonly int ownTriangles;

    // Places to be lit: the texels of the map, then the points that differ in place or direction.
    readonly int texels;
    readonly Vector3[] places,
        normals;
    readonly bool[] isBuried;

    /// Curtains and leaves let light through, so they are lit from both sides.
    readonly bool[] isThin;

    /// The place that holds the light of each of the room's points.
    readonly int[] placeOf;

    // Layer by layer for each place.
    readonly Vector3[] direct,
        sun,
        gathered,
        total;

    /// <param name="around">All still rooms; what reaches into this one casts shadows too.</param>
    /// <param name="quality">1 for the finished game, 0.25 for a quick look.</param>
    public RoomTracer(StillRoom room, IReadOnlyList<StillRoom> around, LightSources sources, float quality)
    {
        this.room = room;
        this.sources = sources;
        this.quality = quality;
        layers = sources.Layers.Length;
        halfTexel = room.Room == null ? 0.045f : 0.024f;
        (tree, facing, albedo, hasTwoSides, ownTriangles) = Gather(room, around);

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

    // -- the scene

    static (RayTree, Vector3[], Vector3[], bool[], int) Gather(StillRoom room, IReadOnlyList<StillRoom> around)
    {
        var corners = new List<Vector3>(room.Triangles.Length);
        var albedo = new List<Vector3>(room.Triangles.Length / 3);
        var cover = new List<byte>(room.Triangles.Length / 3);
        var twoSided = new List<bool>(room.Triangles.Length / 3);
        Add(room, null);
        var own = albedo.Count;
        if (room.Reach is { } reach)
        {
            foreach (var other in around)
                if (other != room)
                    Add(other, reach);
        }
        else
            foreach (var other in around)
                if (other.Room is { } inner)
                    AddHull(inner.WorldSpace);

        var facing = new Vector3[albedo.Count];
        for (var i = 0; i < facing.Length; i++)
            facing[i] = Vector3.Cross(corners[i * 3 + 1] - corners[i * 3], corners[i * 3 + 2] - corners[i * 3]);
        return (new RayTree([.. corners], [.. cover]), facing, [.. albedo], [.. twoSided], own);

        void Add(StillRoom from, Box? within)
        {
            foreach (var run in from.Runs)
            {
                // Shadowless things must still be there to keep the numbers of the room's own triangles.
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
                    // A lawn would turn every wall in the shade green.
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

        // From outdoors the rooms are dark boxes behind the windows.
        void AddHull(Box box)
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
                    // The outermost lie in the edge itself, where the next wall begins.
                    var share = Vector2.Clamp(new(x / (patch.Width - 1f), y / (patch.Height - 1f)), inset, Vector2.One - inset);
                    places[at] = patch.Corner + patch.Across * share.X + patch.Up * share.Y + patch.Normal * OffWall;
                    normals[at] = patch.Normal;
                    isBuried[at] = IsInside(places[at], patch.Normal);
                }
            }
        );

    /// <summary>Somebody who sees the back of things sits inside of them.</summary>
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

    // -- straight from the lights

    void FindDirect(int place)
    {
        var at = places[place];
        var normal = normals[place];
        var seed = (uint)place * 3 + 1;
        var light = direct.AsSpan(place * layers, layers);
        sun[place] = Sun(at, normal, place < texels ? halfTexel : 0, seed);
        AddHolesAndBulbs(at, normal, seed, light);
        if (!isThin[place])
            return;

        var behind = at - normal * (OffWall * 2);
        sun[place] = (sun[place] + Sun(behind, -normal, 0, seed)) * Thin;
        AddHolesAndBulbs(behind, -normal, seed, light);
        foreach (ref var layer in light)
            layer *= Thin;
    }

    /// <summary>The storey above is not among the triangles, so the sun would fall through the hole in the ceiling.</summary>
    bool IsUnderStairwell(Vector3 at)
    {
        foreach (var hole in sources.Holes)
            if (hole.Into.Y < -0.9f && (at.Y > hole.Center.Y - 0.1f || hole.IsCrossed(at, sources.SunFrom)))
                return true;
        return false;
    }

    /// <param name="width">Rays start from all over a texel, so that the rim of the sun falls smoothly across it.</param>
    Vector3 Sun(Vector3 at, Vector3 normal, float width, uint seed)
    {
        const int Rays = 12;
        const float Softness = 0.012f;
        var facing = Vector3.Dot(normal, sources.SunFrom);
        if (facing <= 0 || sources.SunColor == Vector3.Zero || IsUnderStairwell(at))
            return default;
        var (aside, up) = Noise.Beside(sources.SunFrom);
        var (right, ahead) = Noise.Beside(normal);
        var free = 0;
        for (var i = 0; i < Rays; i++)
        {
            var angle = MathF.Tau * (i * 0.618034f + Noise.Of(seed));
            var away = MathF.Sqrt((i + 0.5f) / Rays) * Softness;
            var turn = MathF.Tau * (i * 0.7548777f + Noise.Of(seed + 77));
            var off = MathF.Sqrt((i * 5 % Rays + 0.5f) / Rays) * width;
            var from = at + right * (MathF.Cos(turn) * off) + ahead * (MathF.Sin(turn) * off);
            if (!tree.IsBlocked(from, Vector3.Normalize(sources.SunFrom + (aside * MathF.Cos(angle) + up * MathF.Sin(angle)) * away), 60))
                free++;
            // Most places lie wholly in the sun or in the shade.
            if (i == 5 && free is 0 or 6)
            {
                free = free == 0 ? 0 : Rays;
                break;
            }
        }
        return sources.SunColor * (facing * free / Rays);
    }

    void AddHolesAndBulbs(Vector3 at, Vector3 normal, uint seed, Span<Vector3> light)
    {
        foreach (var hole in sources.Holes)
            if (hole.Light != Vector3.Zero)
                light[0] += FromHole(hole, at, normal, seed);
        for (var layer = 1; layer < layers; layer++)
            foreach (var bulb in sources.Layers[layer].Bulbs)
                light[layer] += FromBulb(bulb, at, normal, seed);
    }

    Vector3 FromHole(in LightHole hole, Vector3 at, Vector3 normal, uint seed)
    {
        var towards = hole.Center - at;
        if (Vector3.Dot(towards, hole.Into) > 0)
            return default;
        var grid = quality < 0.5f ? 3 : 4;
        if (hole.Area * hole.Light.Y / (towards.LengthSquared() + 0.3f) < 0.02f)
            grid = 2;
        var sum = 0f;
        for (var i = 0; i < grid * grid; i++)
        {
            var chance = seed * 7919 + (uint)i;
            float x = (i % grid + Noise.Of(chance)) / grid * 2 - 1,
                y = (i / grid + Noise.Of(chance + 77777)) / grid * 2 - 1;
            var way = hole.Center + hole.Across * x + hole.Up * y - at;
            var distance = way.Length();
            way /= distance;
            float leaves = -Vector3.Dot(hole.Into, way),
                arrives = Vector3.Dot(normal, way);
            if (leaves <= 0 || arrives <= 0 || tree.IsBlocked(at, way, distance - 0.01f))
                continue;
            sum += leaves * arrives / (distance * distance + 0.02f);
        }
        return hole.Light * (sum / (grid * grid) * hole.Area / MathF.PI);
    }

    Vector3 FromBulb(in LightBulb bulb, Vector3 at, Vector3 normal, uint seed)
    {
        const float Reach = 9;
        if (Vector3.DistanceSquared(bulb.Position, at) > Reach * Reach)
            return default;
        var rays = quality < 0.5f ? 5 : 10;
        var sum = 0f;
        for (var i = 0; i < rays; i++)
        {
            var chance = seed * 31 + (uint)i;
            float height = Noise.Of(chance) * 2 - 1,
                angle = Noise.Of(chance + 5555) * MathF.Tau,
                width = MathF.Sqrt(1 - height * height);
            var way = bulb.Position + new Vector3(width * MathF.Cos(angle), height, width * MathF.Sin(angle)) * bulb.Radius - at;
            var distance = way.Length();
            way /= distance;
            var arrives = Vector3.Dot(normal, way);
            if (arrives <= 0 || tree.IsBlocked(at, way, distance))
                continue;
            sum += arrives * MathF.Max(0, 1 - distance * distance / (Reach * Reach)) / (distance * distance + 0.04f);
        }
        return bulb.Color * (sum / rays);
    }

    // -- from all that is seen

    void GatherAll(int rays, uint round)
    {
        // On the map every second texel is enough; the others lie between.
        var fresh = new Vector3[gathered.Length];
        var rows = room
            .Patches.SelectMany(p =>
                Enumerable.Range(0, p.Height).Where(y => y % 2 == 0 || y == p.Height - 1).Select(y => (Patch: p, Y: y))
            )
            .ToArray();
        Parallel.ForEach(
            rows,
            row =>
            {
                for (var x = 0; x < row.Patch.Width; x = x == row.Patch.Width - 2 ? x + 1 : x + 2)
                    GatherAt((row.Patch.Top + row.Y) * room.MapWidth + row.Patch.Left + x);
            }
        );
        Parallel.For(texels, places.Length, GatherAt);
        Parallel.ForEach(room.Patches, patch => FillBetween(patch, fresh));
        fresh.CopyTo(gathered, 0);

        void GatherAt(int place)
        {
            if (isBuried[place] && place < texels)
                return;
            var at = places[place];
            var normal = normals[place];
            var seed = (uint)place * 13 + round * 7777;
            var light = fresh.AsSpan(place * layers, layers);
            var backs = AddGathered(at, normal, rays, seed, light);
            if (isThin[place])
            {
                AddGathered(at - normal * (OffWall * 2), -normal, rays / 2, seed, light);
                foreach (ref var layer in light)
                    layer *= Thin;
            }
            if (place >= texels)
                isBuried[place] = backs > 0.4f;
        }
    }

    void FillBetween(Patch patch, Vector3[] light)
    {
        for (var y = 0; y < patch.Height; y++)
        for (var x = 0; x < patch.Width; x++)
        {
            int left = Known(x, patch.Width, false),
                right = Known(x, patch.Width, true),
                above = Known(y, patch.Height, false),
                below = Known(y, patch.Height, true);
            if (left == right && above == below)
                continue;
            var place = Place(x, y);
            if (isBuried[place])
                continue;
            for (var layer = 0; layer < layers; layer++)
            {
                Vector3 sum = default;
                var count = 0;
                foreach (var near in (ReadOnlySpan<int>)[Place(left, above), Place(right, above), Place(left, below), Place(right, below)])
                {
                    if (isBuried[near])
                        continue;
                    sum += light[near * layers + layer];
                    count++;
                }
                if (count > 0)
                    light[place * layers + layer] = sum / count;
            }
        }

        int Place(int x, int y) => (patch.Top + y) * room.MapWidth + patch.Left + x;
        static int Known(int at, int size, bool next) =>
            at % 2 == 0 || at == size - 1 ? at
            : next ? Math.Min(at + 1, size - 1)
            : at - 1;
    }

    /// <summary>Adds what a place gets from all around, and gives the share of the rays that met the back of something.</summary>
    float AddGathered(Vector3 at, Vector3 normal, int rays, uint seed, Span<Vector3> light)
    {
        var (aside, up) = Noise.Beside(normal);
        float first = Noise.Of(seed),
            turn = Noise.Of(seed + 991);
        Span<Vector3> sum = stackalloc Vector3[layers];
        sum.Clear();
        var backs = 0;
        for (var i = 0; i < rays; i++)
        {
            var share = (i + first) / rays;
            var angle = MathF.Tau * (i * 0.61803399f + turn);
            var width = MathF.Sqrt(share);
            AddSeen(
                at,
                aside * (width * MathF.Cos(angle)) + up * (width * MathF.Sin(angle)) + normal * MathF.Sqrt(MathF.Max(0, 1 - share)),
                sum,
                out var isBack
            );
            if (isBack)
                backs++;
        }
        for (var layer = 0; layer < layers; layer++)
            light[layer] += sum[layer] / rays;
        return backs / (float)rays;
    }

    void AddSeen(Vector3 from, Vector3 direction, Span<Vector3> light, out bool isBack)
    {
        isBack = false;
        if (!tree.Nearest(from, direction, 80, out var hit))
        {
            if (room.Room == null)
                light[0] += sources.Sky(direction);
            else
                foreach (var hole in sources.Holes)
                    if (hole.Light == Vector3.Zero && hole.IsCrossed(from, direction))
                        light[0] += LightSources.NextRoom;
            return;
        }
        isBack = IsBack(hit.Triangle, direction);
        // Things may be open where nobody looks; their inside is as bright as their outside, but dimmer.
        var color = albedo[hit.Triangle] * (isBack ? 0.5f : 1);
        if (hit.Triangle >= ownTriangles)
        {
            // Other rooms' things have no light of this one; they are few and dim.
            light[0] += color * 0.2f;
            return;
        }
        int a = room.Triangles[hit.Triangle * 3],
            b = room.Triangles[hit.Triangle * 3 + 1],
            c = room.Triangles[hit.Triangle * 3 + 2];
        var rest = 1 - hit.U - hit.V;
        if (room.Points[a].Patch >= 0)
        {
            var on = room.Points[a].MapPlace * rest + room.Points[b].MapPlace * hit.U + room.Points[c].MapPlace * hit.V;
            var place = (int)(on.Y + 0.5f) * room.MapWidth + (int)(on.X + 0.5f);
            for (var layer = 0; layer < layers; layer++)
                light[layer] += Vector3.Min(color * total[place * layers + layer], new(4));
            return;
        }
        a = placeOf[a];
        b = placeOf[b];
        c = placeOf[c];
        for (var layer = 0; layer < layers; layer++)
            light[layer] += Vector3.Min(
                color * (total[a * layers + layer] * rest + total[b * layers + layer] * hit.U + total[c * layers + layer] * hit.V),
                new(4)
            );
    }

    // -- calming and adding up

    /// <summary>Softens the light on the map, never across what is buried.</summary>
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

    /// <summary>Visits each texel of a patch with its neighbours: first the four beside it, then the corners; -1 is outside.</summary>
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

    // Buried places take the light of their neighbours, a little darker each step, so that no black seams show where things meet.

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

    // -- what is kept

    RoomLight Result()
    {
        var light = new Vector3[texels + room.Points.Length];
        var grid = ProbeGrid.In(room.Room?.WorldSpace ?? Around(), room.Room != null);
        var (probes, sunAtProbes) = Probes(grid);
        var mirror = Mirror(grid.First + grid.Step * new Vector3(grid.X - 1, grid.Y - 1, grid.Z - 1) / 2);
        var layersOfLight = new RoomLight.Layer[layers];
        for (var layer = 0; layer < layers; layer++)
        {
            for (var i = 0; i < light.Length; i++)
                light[i] = Place(i) is >= 0 and var place ? total[place * layers + layer] : default;
            layersOfLight[layer] = new(
                sources.Layers[layer].Name,
                RoomLight.Packed(light),
                RoomLight.Packed(probes[layer]),
                RoomLight.Packed(mirror[layer])
            );
        }
        var sunlight = new ushort[light.Length];
        for (var i = 0; i < light.Length; i++)
            sunlight[i] = Place(i) is >= 0 and var place ? RoomLight.Packed(Vector3.Dot(sun[place], new(0.3f, 0.55f, 0.15f))) : (ushort)0;
        return new()
        {
            Layers = layersOfLight,
            Sun = sunlight,
            Grid = grid,
            SunAtProbes = sunAtProbes,
        };

        int Place(int i) =>
            i < texels ? i
            : room.Points[i - texels].Patch < 0 ? placeOf[i - texels]
            : -1;
        Box Around() => Box.Around([.. room.Runs.Select(r => r.Bounds.Min), .. room.Runs.Select(r => r.Bounds.Max)]);
    }

    /// <summary>What arrives at each point of a grid from six sides, by layer, and how much of the sun.</summary>
    (Vector3[][], ushort[]) Probes(ProbeGrid grid)
    {
        const int Sides = 6;
        var rays = (int)(70 * quality) + 20;
        var found = Enumerable.Range(0, layers).Select(_ => new Vector3[grid.Count * Sides]).ToArray();
        var sunlight = new ushort[grid.Count];
        var isInside = new bool[grid.Count];
        Parallel.For(
            0,
            grid.Count,
            probe =>
            {
                var at = grid.At(probe);
                Span<Vector3> light = stackalloc Vector3[layers];
                var backs = 0f;
                for (var side = 0; side < Sides; side++)
                {
                    var seed = (uint)(probe * Sides + side) * 17 + 5;
                    light.Clear();
                    backs += AddGathered(at, ProbeGrid.Sides[side], rays, seed, light);
                    AddHolesAndBulbs(at, ProbeGrid.Sides[side], seed, light);
                    for (var layer = 0; layer < layers; layer++)
                        found[layer][probe * Sides + side] = light[layer];
                }
                isInside[probe] = backs > 1.5f;
                sunlight[probe] = RoomLight.Packed(SunAround(at, grid.Step / 2, (uint)probe) * RoomLight.Brightest);
            }
        );
        FillInside(grid, isInside, found);
        return (found, sunlight);
    }

    float SunAround(Vector3 at, Vector3 reach, uint seed)
    {
        const int Rays = 12;
        if (sources.SunColor == Vector3.Zero)
            return 0;
        var free = 0;
        for (var i = 0u; i < Rays; i++)
        {
            var offset =
                new Vector3(Noise.Of(seed * 37 + i), Noise.Of(seed * 41 + i + 999), Noise.Of(seed * 43 + i + 5555)) * 2 - Vector3.One;
            if (!IsUnderStairwell(at + offset * reach) && !tree.IsBlocked(at + offset * reach, sources.SunFrom, 60))
                free++;
        }
        return free / (float)Rays;
    }

    /// <summary>Probes within furniture or walls take the light of their neighbours.</summary>
    void FillInside(ProbeGrid grid, bool[] isInside, Vector3[][] found)
    {
        ReadOnlySpan<int> steps = [1, -1, grid.X, -grid.X, grid.X * grid.Y, -grid.X * grid.Y];
        for (var pass = 0; pass < 6; pass++)
        {
            var before = (bool[])isInside.Clone();
            for (var probe = 0; probe < grid.Count; probe++)
            {
                if (!before[probe])
                    continue;
                foreach (var step in steps)
                {
                    var near = probe + step;
                    if (near < 0 || near >= grid.Count || before[near])
                        continue;
                    for (var layer = 0; layer < layers; layer++)
                        found[layer].AsSpan(near * 6, 6).CopyTo(found[layer].AsSpan(probe * 6));
                    isInside[probe] = false;
                    break;
                }
            }
        }
    }

    /// <summary>What is seen from one place in all directions, by layer.</summary>
    Vector3[][] Mirror(Vector3 from)
    {
        const int Size = RoomLight.MirrorSize,
            Rays = 6;
        var seen = Enumerable.Range(0, layers).Select(_ => new Vector3[Size * Size]).ToArray();
        Parallel.For(
            0,
            Size * Size,
            i =>
            {
                Span<Vector3> light = stackalloc Vector3[layers];
                light.Clear();
                for (var ray = 0u; ray < Rays; ray++)
                {
                    var seed = (uint)i * 11 + ray;
                    var on = new Vector2(i % Size + Noise.Of(seed), i / Size + Noise.Of(seed + 40000)) / Size * 2 - Vector2.One;
                    var direction = OpenAir.Unfolded(on);
                    AddSeen(from, direction, light, out _);
                    // Windows give their light straight, so nothing is behind them here but the glare.
                    if (room.Room != null && !tree.Nearest(from, direction, 80, out var _))
                        foreach (var hole in sources.Holes)
                            if (hole.IsCrossed(from, direction))
                                light[0] += Vector3.Min(hole.Light, new(6));
                }
                for (var layer = 0; layer < layers; layer++)
                    seen[layer][i] = light[layer] / Rays;
            }
        );
        return seen;
    }
}
