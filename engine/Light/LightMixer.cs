using System.Numerics;

namespace Engine;

/// <summary>Adds up the layers of a room's light as its lamps are switched now, ready for the graphics card.</summary>
sealed class LightMixer(StillRoom room, RoomLight light)
{
    readonly int texels = room.MapWidth * room.MapHeight;

    /// <summary>Red, green and blue of each texel, then of each point; the fourth is the share of direct sun.</summary>
    readonly ushort[] mixed = new ushort[light.Sun.Length * 4];

    public ReadOnlySpan<ushort> Texels => mixed.AsSpan(0, texels * 4);
    public ReadOnlySpan<ushort> Points => mixed.AsSpan(texels * 4);

    /// <param name="strengths">How strong each layer shines, with its tint.</param>
    public void Mix(Vector3[] strengths)
    {
        const int Run = 4096;
        Parallel.For(0, (light.Sun.Length + Run - 1) / Run, run =>
        {
            for (var i = run * Run; i < Math.Min((run + 1) * Run, light.Sun.Length); i++) MixAt(i, strengths);
        });
        // What keeps its light at its points finds white on the map.
        mixed.AsSpan(texels * 4 - 4, 4).Fill(ushort.MaxValue);
        mixed[texels * 4 - 1] = 0;
    }

    void MixAt(int i, Vector3[] strengths)
    {
        var sum = Vector3.Zero;
        for (var layer = 0; layer < strengths.Length; layer++)
        {
            if (strengths[layer] == Vector3.Zero) continue;
            var values = light.Layers[layer].Light;
            var part = new Vector3(values[i * 3], values[i * 3 + 1], values[i * 3 + 2]) / ushort.MaxValue;
            sum += part * part * strengths[layer];
        }
        var sunlight = light.Sun[i] / (float)ushort.MaxValue;
        sunlight *= sunlight * strengths[0].Y;
        var all = Vector3.Dot(sum, new(0.3f, 0.55f, 0.15f));

        if (i >= texels) sum += new Vector3(room.Points[i - texels].Glow * 2.2f / RoomLight.Brightest);
        // On the map the texture itself carries the light, so its points are white.
        if (i >= texels && room.Points[i - texels].Patch >= 0) (sum, sunlight) = (Vector3.One, 0);
        sum = Vector3.SquareRoot(Vector3.Min(sum, Vector3.One)) * ushort.MaxValue;
        (mixed[i * 4], mixed[i * 4 + 1], mixed[i * 4 + 2]) = ((ushort)sum.X, (ushort)sum.Y, (ushort)sum.Z);
        mixed[i * 4 + 3] = (ushort)(Math.Clamp(sunlight / MathF.Max(all, 1e-6f), 0, 1) * ushort.MaxValue);
    }
}
