using System.Globalization;

namespace Engine;

/// <summary>A colour as people see it (sRGB), each part from 0 to 1.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1), Black = new(0, 0, 0), Clear = new(1, 1, 1, 0);

    /// <summary>Reads "E5503C" or "E5503C80".</summary>
    public static implicit operator Color(string hex)
    {
        var value = uint.Parse(hex.TrimStart('#'), NumberStyles.HexNumber);
        if (hex.TrimStart('#').Length == 6) value = value << 8 | 255;
        return new((value >> 24) / 255f, (value >> 16 & 255) / 255f, (value >> 8 & 255) / 255f, (value & 255) / 255f);
    }

    public Color WithAlpha(float alpha) => this with { A = alpha };

    public Color Towards(Color other, float share) => new(
        R + (other.R - R) * share, G + (other.G - G) * share, B + (other.B - B) * share, A + (other.A - A) * share);

    public static Color operator *(Color color, float factor) => new(color.R * factor, color.G * factor, color.B * factor, color.A);
}
