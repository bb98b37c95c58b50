using System.Numerics;

namespace Engine;

/// <summary>What clings to a surface. The surface can still be seen between the blots.</summary>
public enum Clinging
{
    /// Blots with a thick rim that run down.
    Splashes,

    /// Powder, soot and chalk: round, soft smudges.
    Dust,

    /// Frost: cushions of rime on everything that faces up, and a cold blue between them.
    Frost,

    /// Wet patches, which deepen the colour of cloth and wood.
    Water,
}

/// <summary>
/// A layer of dirt on everything whose material uses it. The dirt stays where it landed, however the thing moves.
/// </summary>
public sealed class Dirt
{
    public Clinging Kind;
    public Color Color = Color.White;

    /// <summary>How much of the surface is covered, from 0 to 1. As this grows, splashes run down.</summary>
    public float Share;

    const int Size = 256;

    /// <summary>How thick the dirt is at each point: splashes in red, dust in green, frost
    /// in blue. The pattern covers half a metre and repeats.</summary>
    internal static readonly Picture Patterns = new("dirt", Size, Size, Paint) { Repeats = true };

    static byte[] Paint()
    {
        var pixels = new byte[Size * Size * 4];
        Parallel.For(
            0,
            Size * Size,
            i =>
            {
                var at = new Vector2(i % Size, i / Size) / Size;
                pixels[i * 4] = Level(Splashed(at));
                pixels[i * 4 + 1] = Level(Dusted(at));
                pixels[i * 4 + 2] = Level(Frozen(at));
                pixels[i * 4 + 3] = 255;
            }
        );
        return pixels;

        static byte Level(float thick) => (byte)(Math.Clamp(thick, 0, 1) * 255);
    }

    /// <summary>Blots of many sizes. Below each is a drip, which is thinner and so shows only when there is more dirt.</summary>
    static float Splashed(Vector2 at)
    {
        const int Across = 5;
        var thick = 0f;
        for (uint i = 0; i < Across * Across; i++)
        {
            float weight = 0.5f + 0.5f * Noise.Of(i * 7 + 1),
                radius = 0.045f + 0.1f * MathF.Pow(Noise.Of(i * 7 + 2), 2),
                length = radius * (0.8f + 3.4f * Noise.Of(i * 7 + 3));
            var middle = new Vector2(i % Across + Noise.Of(i * 7 + 4), i / Across + Noise.Of(i * 7 + 5)) / Across;
            var off = at - middle;
            off -= new Vector2(MathF.Round(off.X), MathF.Floor(off.Y + 0.35f));
            // Makes the blots not quite round.
            var wobble =
                1 + 0.16f * MathF.Sin(MathF.Atan2(off.Y, off.X) * 3 + i) + 0.08f * MathF.Sin(MathF.Atan2(off.Y, off.X) * 7 + i * 2);
            var blot = weight * (1 - off.LengthSquared() / (radius * radius * wobble * wobble));
            var down = Math.Clamp(off.Y / length, 0, 1);
            float bulb = MathF.Max(0, 1 - MathF.Abs(down - 0.9f) * 7),
                wide = radius * (0.2f + 0.45f * (1 - down) * (1 - down) * (1 - down) + 0.1f * bulb);
            var past = MathF.Max(0, MathF.Abs(off.Y - length / 2) - length / 2);
            var run = weight * (0.97f - 0.6f * down) * (1 - (off.X * off.X + past * past) / (wide * wide));
            thick = MathF.Max(thick, MathF.Max(blot, run));
        }
        return thick;
    }

    /// <summary>Soft smudges, as from a powder puff. They have no grain, because that would look like mould.</summary>
    static float Dusted(Vector2 at)
    {
        const int Across = 4;
        var thick = 0f;
        for (uint i = 0; i < Across * Across; i++)
        {
            var middle = new Vector2(i % Across + Noise.Of(i * 5 + 61), i / Across + Noise.Of(i * 5 + 62)) / Across;
            var off = at - middle;
            off -= new Vector2(MathF.Round(off.X), MathF.Round(off.Y));
            var radius = 0.1f + 0.12f * Noise.Of(i * 5 + 63);
            thick = MathF.Max(thick, (0.55f + 0.45f * Noise.Of(i * 5 + 64)) * (1 - off.LengthSquared() / (radius * radius)));
        }
        return thick;
    }

    /// <summary>Round cushions of rime with a fine grain.</summary>
    static float Frozen(Vector2 at) => Clouds(at, 5) * 0.45f + Clouds(at, 11) * 0.35f + Clouds(at, 26) * 0.14f + Clouds(at, 90) * 0.06f;

    /// <summary>Smooth random patches, `across` of them from side to side.</summary>
    static float Clouds(Vector2 at, int across)
    {
        at *= across;
        int x = (int)at.X,
            y = (int)at.Y;
        Vector2 part = at - new Vector2(x, y),
            share = part * part * (new Vector2(3) - 2 * part);
        return float.Lerp(float.Lerp(Of(0, 0), Of(1, 0), share.X), float.Lerp(Of(0, 1), Of(1, 1), share.X), share.Y);

        float Of(int right, int down) => Noise.Of(Wrapped(x + right, y + down, across));
    }

    static uint Wrapped(int x, int y, int across) => (uint)((x + across) % across * 131 + (y + across) % across * 7919 + across * 17);
}
