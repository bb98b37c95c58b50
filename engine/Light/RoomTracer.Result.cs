using System.Numerics;

namespace Engine;

/// <summary>
/// Collects the light that is stored: the map of the surfaces, the vertices of small things, and probes for everything that moves.
/// </summary>
sealed partial class RoomTracer
{
    RoomLight Result()
    {
        var light = new Vector3[texels + room.Points.Length];
        var whole = ProbeGrid.In(room.Room?.WorldSpace ?? room.Bounds, room.Room != null);
        var grid = whole.Around(near);
        // Outdoors, the last probe also lights everything above the grid. So its light is measured not at its own
        // position but in the last corner of the whole garden, which is under the open sky, far from trees and hedges.
        var (probes, sunAtProbes) = Probes(grid, whole.At(whole.Count - 1));
        var mirror = Mirror(whole.First + whole.Step * new Vector3(whole.X - 1, whole.Y - 1, whole.Z - 1) / 2);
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
    }

    /// <summary>The light that reaches each probe from six sides, by layer, and how much of the sun reaches it.</summary>
    (Vector3[][], ushort[]) Probes(ProbeGrid grid, Vector3 last)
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
                var at = probe < grid.Count - 1 ? grid.At(probe) : last;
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

    /// <summary>Gives the probes inside furniture or walls the light of their neighbours.</summary>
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

    /// <summary>What can be seen from one position in all directions, by layer.</summary>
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
                    // AddSeen leaves out the light of windows, so their glare is added here.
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
