using System.Numerics;

namespace Engine;

/// <summary>Mixes the layers of a room's light for the lamps that are on now, ready for the graphics card.</summary>
sealed class LightMixer(StillRoom room, RoomLight traced)
{
    /// <summary>
    /// Red, green and blue of each texel and vertex; the fourth value is how much of the
    /// light is direct sun, or the opacity of glass. Valid until the next room is mixed.
    /// </summary>
    /// <param name="mirror">The room's reflection, as <see cref="RoomLight.Layer.Mirror"/> with a fourth value in each texel.</param>
    public readonly ref struct Mixed(ReadOnlySpan<ushort> texels, ReadOnlySpan<ushort> points, ushort[] mirror)
    {
        public readonly ReadOnlySpan<ushort> Texels = texels,
            Points = points;
        public readonly ushort[] Mirror = mirror;
    }

    // The brightness of a room that looks right without any correction.
    const float UsualBrightness = 0.5f;

    // The greatest brightness in a reflection. Brighter windows would turn all metal white.
    const float Glare = 2.4f;

    /// <summary>
    /// A list of values from a layer that is switched on. They are stored as
    /// square roots, so they are squared before the strength multiplies them.
    /// </summary>
    readonly record struct Part(ushort[] Values, Vector3 Strength);

    /// <summary>What a vertex shows besides the light that reaches it.</summary>
    readonly record struct Own(float Glow, float Opacity)
    {
        // For surfaces on the light map, the texture holds the light, so the vertices are white.
        public static Own Of(StillPoint point) =>
            point.Patch >= 0 ? new(1, MathF.Max(point.Opacity, 0)) : new(point.Glow * 2.2f / RoomLight.Brightest, point.Opacity);
    }

    readonly bool isOutdoors = room.Room == null;
    readonly int texels = room.MapWidth * room.MapHeight;
    readonly Own[] points = Array.ConvertAll(room.Points, Own.Of);
    readonly Part[] parts = new Part[traced.Layers.Length];
    int shining;

    static ushort[] mixed = [];
    static readonly ushort[] mirror = new ushort[RoomLight.MirrorSize * RoomLight.MirrorSize * 4];

    readonly ProbeGrid grid = traced.Grid;

    Vector3 sunTint;

    readonly Vector3[] probes = new Vector3[traced.Grid.Count * 6];

    /// <summary>How much of the traced direct sunlight is shown, from 0 to 1.</summary>
    public float Sunshine = 1;

    /// <summary>
    /// Finds the soft light that reaches a position from six sides. Returns how much of the sun reaches it, from 0 to 1.
    /// </summary>
    public float At(Vector3 place, Span<Vector3> sides)
    {
        // Outdoors the probes end below the roofs of huts. Anything higher gets the open
        // sky at the edge of the grid, not the darkness of a hut.
        var top = grid.At(grid.Count - 1);
        if (isOutdoors && place.Y > top.Y + 0.1f)
            place = top;
        grid.Blend(probes, place, sides);
        Span<Vector3> share = stackalloc Vector3[1];
        grid.Blend(sunAtProbes, place, share);
        return share[0].X;
    }

    /// How much brighter the soft light in a dark room looks, because eyes adapt to it. The sun stays as it is.
    readonly float soft = room.Room == null ? 1 : MathF.Pow(Math.Clamp(UsualBrightness / MeanOf(traced), 0.25f, 4), 0.75f);

    static float MeanOf(RoomLight light)
    {
        double sum = 0;
        foreach (var layer in light.Layers)
        foreach (var value in layer.Probes)
            sum += RoomLight.Unpacked(value);
        return (float)(sum / (light.Grid.Count * 18));
    }

    readonly Vector3[] sunAtProbes = Array.ConvertAll(traced.SunAtProbes, v => new Vector3(RoomLight.Unpacked(v) / RoomLight.Brightest));

    /// <param name="strengths">How strongly each layer shines, with its tint.</param>
    public Mixed Mix(RoomLight light, Vector3[] strengths)
    {
        const int Run = 4096;
        // The colour of the sun, but as bright as white light.
        sunTint = Sky.Current.SunIndoors / MathF.Max(Vector3.Dot(Sky.Current.SunIndoors, new(0.3f, 0.55f, 0.15f)), 1e-4f);
        if (mixed.Length < light.Sun.Length * 4)
            mixed = new ushort[light.Sun.Length * 4];
        Choose(light, static layer => layer.Light, strengths);
        Parallel.For(
            0,
            (light.Sun.Length + Run - 1) / Run,
            run =>
            {
                for (var i = run * Run; i < Math.Min((run + 1) * Run, light.Sun.Length); i++)
                    MixAt(i, light, strengths[0]);
            }
        );
        // The last texel is white. Things that store their light at their vertices use it.
        mixed.AsSpan(texels * 4 - 4, 4).Fill(ushort.MaxValue);
        mixed[texels * 4 - 1] = 0;

        Choose(light, static layer => layer.Probes, strengths);
        for (var i = 0; i < probes.Length; i++)
            probes[i] = Sum(i) * (soft * RoomLight.Brightest);
        Choose(light, static layer => layer.Mirror, strengths);
        for (var i = 0; i < mirror.Length / 4; i++)
            Put(mirror, i, Vector3.Min(Sum(i) * soft, new(Glare / RoomLight.Brightest)));
        // Lets go of the lists, which are large: the room is unloaded, but this object stays.
        Array.Clear(parts);
        return new(mixed.AsSpan(0, texels * 4), mixed.AsSpan((texels * 4)..(light.Sun.Length * 4)), mirror);
    }

    void MixAt(int i, RoomLight light, Vector3 daylight)
    {
        var sum = Sum(i);
        var share = 0f;
        if (light.Sun[i] == 0)
            sum *= soft;
        else
        {
            var sunlight = light.Sun[i] / (float)ushort.MaxValue;
            sunlight *= sunlight;
            var direct = sunTint * daylight * sunlight;
            sum = Vector3.Max(sum - direct, Vector3.Zero) * soft + direct * Sunshine;
            sunlight *= daylight.Y * Sunshine;
            share = Math.Clamp(sunlight / MathF.Max(Vector3.Dot(sum, new(0.3f, 0.55f, 0.15f)), 1e-6f), 0, 1);
        }
        sum = Limited(sum);
        if (i >= texels)
        {
            var own = points[i - texels];
            sum += new Vector3(own.Glow);
            if (own.Opacity >= 0)
                share = own.Opacity;
        }
        Put(mixed, i, sum);
        mixed[i * 4 + 3] = (ushort)(share * ushort.MaxValue);
    }

    /// Colours would burn out in the full sun and close to lamps, so strong light is held back. Weak light stays as it is.
    Vector3 Limited(Vector3 light)
    {
        var knee = isOutdoors ? 1.4f : 0.9f;
        var strongest = MathF.Max(light.X, MathF.Max(light.Y, light.Z)) * RoomLight.Brightest;
        var over = MathF.Max(strongest - knee, 0);
        return over == 0 ? light : light * ((knee + over / (1 + 0.8f * over)) / strongest);
    }

    /// <summary>Picks one list of values from each layer of light that is on.</summary>
    void Choose(RoomLight light, Func<RoomLight.Layer, ushort[]> list, Vector3[] strengths)
    {
        const float Full = (float)ushort.MaxValue * ushort.MaxValue;
        shining = 0;
        for (var layer = 0; layer < strengths.Length; layer++)
            if (strengths[layer] != Vector3.Zero)
                parts[shining++] = new(list(light.Layers[layer]), strengths[layer] / Full);
    }

    Vector3 Sum(int i)
    {
        var sum = Vector3.Zero;
        foreach (var (values, strength) in parts.AsSpan(0, shining))
        {
            var value = new Vector3(values[i * 3], values[i * 3 + 1], values[i * 3 + 2]);
            sum += value * value * strength;
        }
        return sum;
    }

    static void Put(ushort[] into, int i, Vector3 light)
    {
        light = Vector3.SquareRoot(Vector3.Min(light, Vector3.One)) * ushort.MaxValue;
        into[i * 4] = (ushort)light.X;
        into[i * 4 + 1] = (ushort)light.Y;
        into[i * 4 + 2] = (ushort)light.Z;
    }
}
