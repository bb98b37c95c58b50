using System.Numerics;

namespace Engine;

/// <summary>What shiny things mirror outdoors: a bright sky with a few clouds, a dark row of trees, and pale ground.</summary>
static class OpenAir
{
    static readonly Vector3 zenith = new(0.22f, 0.4f, 0.8f),
        horizon = new(1.2f, 1.3f, 1.45f),
        trees = new(0.10f, 0.16f, 0.14f),
        ground = new(0.55f, 0.5f, 0.46f),
        cloud = new(4);

    public static Texture Paint()
    {
        const int Size = RoomLight.MirrorSize * 2;
        var picture = new ushort[Size * Size * 4];
        for (var i = 0; i < Size * Size; i++)
        {
            var light = Seen(Unfolded((new Vector2(i % Size, i / Size) + new Vector2(0.5f)) / Size * 2 - Vector2.One));
            for (var part = 0; part < 3; part++)
                picture[i * 4 + part] = (ushort)(MathF.Sqrt(light[part] / RoomLight.Brightest) * ushort.MaxValue);
            picture[i * 4 + 3] = ushort.MaxValue;
        }
        var texture = new Texture(Size, Size, Gl.Rgba16);
        MirrorSteps.Write(texture, picture);
        return texture;
    }

    /// <summary>Paints a plain grey reflection, for things that have nothing around them.</summary>
    public static Texture PaintHaze()
    {
        const int Size = RoomLight.MirrorSize;
        ushort[] grey = [0x3030, 0x3636, 0x3A3A, ushort.MaxValue];
        var texture = new Texture(Size, Size, Gl.Rgba16);
        MirrorSteps.Write(texture, [.. Enumerable.Range(0, Size * Size * 4).Select(part => grey[part % 4])]);
        return texture;
    }

    static Vector3 Seen(Vector3 way)
    {
        var round = MathF.Atan2(way.X, way.Z);
        var treetops = 0.13f + 0.035f * MathF.Sin(round * 7) + 0.02f * MathF.Sin(round * 17);
        if (way.Y < treetops)
            return Vector3.Lerp(ground, trees, Smooth(-0.16f, -0.02f, way.Y));
        var sky = Vector3.Lerp(horizon, zenith, Smooth(treetops, 0.85f, way.Y));
        // The clouds are long and flat, so that their reflections look like streaks of light on the bonnet of a car.
        var inCloud = Smooth(0.1f, 0.3f, MathF.Sin(round * 3 + 0.6f)) * Smooth(0.13f, 0.08f, MathF.Abs(way.Y - 0.6f));
        return Vector3.Lerp(sky, cloud, inCloud);
    }

    static float Smooth(float from, float to, float value)
    {
        var share = Math.Clamp((value - from) / (to - from), 0, 1);
        return share * share * (3 - 2 * share);
    }

    /// <summary>The direction that a point of the picture shows: straight up at the centre, straight down at the corners.</summary>
    public static Vector3 Unfolded(Vector2 on)
    {
        var up = 1 - MathF.Abs(on.X) - MathF.Abs(on.Y);
        if (up < 0)
            on = new((1 - MathF.Abs(on.Y)) * MathF.CopySign(1, on.X), (1 - MathF.Abs(on.X)) * MathF.CopySign(1, on.Y));
        return Vector3.Normalize(new(on.X, up, on.Y));
    }
}
