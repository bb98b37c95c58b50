/*
 * Rays cast against `tree` give each sample its light in two stages. `FindDirect` runs once for
 * each unburied sample and fills `direct` and `sun`. `GatherAll` then runs once a round: it reads
 * `total`, which must already hold the sum of the round before, and replaces `gathered`, so each
 * round carries the light one bounce further. Light is stored per sample and layer at `place *
 * layers + layer`; daylight goes into layer 0 and bulbs into the later layers. The helpers add to
 * the span they are given, so it must start at zero.
 */
using System.Numerics;

namespace Engine;

/// <summary>Finds how much light reaches a sample: straight from the sun, windows and lamps, and from everything around it.</summary>
sealed partial class RoomTracer
{
    // -- direct light

    void FindDirect(int place)
    {
        var at = places[place];
        var normal = normals[place];
        var seed = (uint)place * 3 + 1;
        var light = direct.AsSpan(place * layers, layers);
        // The sun has one value per sample and stays out of `direct`, because it is also stored by
        // itself. Vertices have no texel to spread rays over, so their width is 0.
        sun[place] = Sun(at, normal, place < texels ? halfTexel : 0, seed);
        AddHolesAndBulbs(at, normal, seed, light);
        if (!isThin[place])
            return;

        // The sample floats `OffWall` in front of the surface, so two steps back put it equally
        // far behind: 0.008 - 0.016 = -0.008.
        var behind = at - normal * (OffWall * 2);
        // The two normals are opposite, so at most one side faces the sun, and both sides then
        // show 0.62 of its light.
        sun[place] = (sun[place] + Sun(behind, -normal, 0, seed)) * Thin;
        AddHolesAndBulbs(behind, -normal, seed, light);
        foreach (ref var layer in light)
            layer *= Thin;
    }

    /// <summary>True if a position is under a stairwell. The storey above isn't traced, so
    /// the sun would shine through the hole in the ceiling.</summary>
    bool IsUnderStairwell(Vector3 at)
    {
        // Only openings that lead almost straight down count. A sample level with the opening or
        // above it is shaded too, even if its line to the sun misses the hole.
        foreach (var hole in sources.Holes)
            if (hole.Into.Y < -0.9f && (at.Y > hole.Center.Y - 0.1f || hole.IsCrossed(at, sources.SunFrom)))
                return true;
        return false;
    }

    /// <param name="width">Rays start up to this far from the sample, all over its
    /// texel, so that the edge of the sunlight is smooth.</param>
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
            // Rays spread over a small disc around the sun for soft shadows. The square root
            // spaces them evenly by area; without it they would crowd at the centre.
            var angle = MathF.Tau * (i * 0.618034f + Noise.Of(seed));
            var away = MathF.Sqrt((i + 0.5f) / Rays) * Softness;
            var turn = MathF.Tau * (i * 0.7548777f + Noise.Of(seed + 77));
            // 5 and 12 share no factor, so `i * 5 % Rays` takes each ring once, in the order 0, 5,
            // 10, 3, 8, 1 and so on. This keeps the start offset from growing in step with `away`.
            var off = MathF.Sqrt((i * 5 % Rays + 0.5f) / Rays) * width;
            var from = at + right * (MathF.Cos(turn) * off) + ahead * (MathF.Sin(turn) * off);
            if (!tree.IsBlocked(from, Vector3.Normalize(sources.SunFrom + (aside * MathF.Cos(angle) + up * MathF.Sin(angle)) * away), 60))
                free++;
            // Most samples are wholly in the sun or wholly in the shade, so a few rays are enough.
            if (i == 5 && free is 0 or 6)
            {
                // The sum is divided by `Rays` below, so six free rays out of six must count as
                // 12, or full sun would come out half as bright.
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
        // Layer 0 is daylight, so bulbs start at layer 1.
        for (var layer = 1; layer < layers; layer++)
            foreach (var bulb in sources.Layers[layer].Bulbs)
                light[layer] += FromBulb(bulb, at, normal, seed);
    }

    Vector3 FromHole(in LightHole hole, Vector3 at, Vector3 normal, uint seed)
    {
        var towards = hole.Center - at;
        // The sample is behind the opening, where its light doesn't go.
        if (Vector3.Dot(towards, hole.Into) > 0)
            return default;
        var grid = quality < 0.5f ? 3 : 4;
        // Weak or distant openings need only 4 rays. With an area of 2, a green value of 1 and a
        // distance of 12, this is 2 / 144.3 = 0.014, which is below the limit.
        if (hole.Area * hole.Light.Y / (towards.LengthSquared() + 0.3f) < 0.02f)
            grid = 2;
        var sum = 0f;
        for (var i = 0; i < grid * grid; i++)
        {
            var chance = seed * 7919 + (uint)i;
            // One random point is taken in each cell of the grid. For a grid of 4, `i` = 6 is
            // column 2, row 1; noise of 0.5 then gives x = 0.25 and y = -0.25.
            float x = (i % grid + Noise.Of(chance)) / grid * 2 - 1,
                y = (i / grid + Noise.Of(chance + 77777)) / grid * 2 - 1;
            var way = hole.Center + hole.Across * x + hole.Up * y - at;
            var distance = way.Length();
            way /= distance;
            float leaves = -Vector3.Dot(hole.Into, way),
                arrives = Vector3.Dot(normal, way);
            if (leaves <= 0 || arrives <= 0 || tree.IsBlocked(at, way, distance - 0.01f))
                continue;
            // Light falls with both angles and the squared distance. The 0.02 keeps samples right
            // beside the opening from becoming extremely bright.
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
            // An even height and an even angle give points spread evenly over the bulb's sphere.
            float height = Noise.Of(chance) * 2 - 1,
                angle = Noise.Of(chance + 5555) * MathF.Tau,
                width = MathF.Sqrt(1 - height * height);
            var way = bulb.Position + new Vector3(width * MathF.Cos(angle), height, width * MathF.Sin(angle)) * bulb.Radius - at;
            var distance = way.Length();
            way /= distance;
            var arrives = Vector3.Dot(normal, way);
            if (arrives <= 0 || tree.IsBlocked(at, way, distance))
                continue;
            // The fade reaches zero at `Reach`, so the early return above leaves no visible edge:
            // at 4.5 it is 0.75. `Max` is needed because a point on the bulb can be beyond `Reach`
            // when its centre isn't.
            sum += arrives * MathF.Max(0, 1 - distance * distance / (Reach * Reach)) / (distance * distance + 0.04f);
        }
        return bulb.Color * (sum / rays);
    }

    // -- light from everything around

    void GatherAll(int rays, uint round)
    {
        // Only every second texel in each direction is traced; the others get the light of their neighbours.
        var fresh = new Vector3[gathered.Length];
        // The last row is always traced, so that rows between have a traced one on both sides: a
        // height of 6 gives 0, 2, 4, 5. The columns below follow the same rule, and `Known` must
        // agree with both.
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
        // `total` still holds the last round while rays read it; new light goes to `fresh` so that
        // threads don't disturb each other.
        fresh.CopyTo(gathered, 0);

        void GatherAt(int place)
        {
            // Buried texels were found before tracing and stay so. Vertices are judged anew each
            // round below, so they must be traced even if buried.
            if (isBuried[place] && place < texels)
                return;
            var at = places[place];
            var normal = normals[place];
            var seed = (uint)place * 13 + round * 7777;
            var light = fresh.AsSpan(place * layers, layers);
            var backs = AddGathered(at, normal, rays, seed, light);
            if (isThin[place])
            {
                // Each call averages over its own rays, so half as many rays still give this side
                // full weight.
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
            // This texel was traced itself.
            if (left == right && above == below)
                continue;
            var place = Place(x, y);
            if (isBuried[place])
                continue;
            for (var layer = 0; layer < layers; layer++)
            {
                Vector3 sum = default;
                var count = 0;
                // If only one direction is untraced, the same two neighbours appear twice, which
                // leaves the average unchanged. Only traced texels are read, so the order of
                // filling doesn't matter.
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

    /// <summary>
    /// Adds the light that a position gets from all around. Returns the fraction of the rays that hit the back of something.
    /// </summary>
    float AddGathered(Vector3 at, Vector3 normal, int rays, uint seed, Span<Vector3> light)
    {
        var (aside, up) = Noise.Beside(normal);
        float first = Noise.Of(seed),
            turn = Noise.Of(seed + 991);
        // `light` may already hold the other side's share, which must not be divided again, so
        // this side is summed separately.
        Span<Vector3> sum = stackalloc Vector3[layers];
        sum.Clear();
        var backs = 0;
        for (var i = 0; i < rays; i++)
        {
            var share = (i + first) / rays;
            var angle = MathF.Tau * (i * 0.61803399f + turn);
            // Points spread evenly over a disc are lifted onto the hemisphere, so more rays go
            // near the normal. That already accounts for the angle of arrival, and a plain average
            // is enough. A share of 0.25 gives width 0.5 and height 0.87.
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
            // Indoors, a ray through a lit window adds nothing, because `FromHole` has already
            // counted that light.
            if (room.Room == null)
                light[0] += sources.Sky(direction);
            else
                foreach (var hole in sources.Holes)
                    if (hole.Light == Vector3.Zero && hole.IsCrossed(from, direction))
                        light[0] += LightSources.NextRoom;
            return;
        }
        isBack = IsBack(hit.Triangle, direction);
        // Things can be open on a side that nobody sees, so a ray can hit their inside. It counts as half as bright as their outside.
        var color = albedo[hit.Triangle] * (isBack ? 0.5f : 1);
        // The room's own triangles come first; a higher index has no entry in `room.Triangles`.
        if (hit.Triangle >= ownTriangles)
        {
            // The light on other rooms' things isn't known here. They are few, so a dim guess will do.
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
            // The hit takes the nearest texel without blending: 10.6 becomes 11.
            var place = (int)(on.Y + 0.5f) * room.MapWidth + (int)(on.X + 0.5f);
            // The limit of 4 per channel keeps a single very bright hit from leaving a speckle.
            for (var layer = 0; layer < layers; layer++)
                light[layer] += Vector3.Min(color * total[place * layers + layer], new(4));
            return;
        }
        // `placeOf` is set only for vertices outside patches, so this must come after the patch
        // case has returned.
        a = placeOf[a];
        b = placeOf[b];
        c = placeOf[c];
        for (var layer = 0; layer < layers; layer++)
            light[layer] += Vector3.Min(
                color * (total[a * layers + layer] * rest + total[b * layers + layer] * hit.U + total[c * layers + layer] * hit.V),
                new(4)
            );
    }
}
