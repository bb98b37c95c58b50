/*
 * Holds a colour as four floats and makes one from text. Parse looks in the name table first, then
 * passes checked digits to the string conversion, which the table's own entries use too. Blending
 * and scaling return new values without clamping them.
 */
using System.Globalization;

namespace Engine;

/// <summary>A colour in sRGB, with each channel from 0 to 1.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1),
        Black = new(0, 0, 0),
        Clear = new(1, 1, 1, 0);

    /// <summary>Reads hexadecimal digits, with or without alpha: "E5503C80" or "E5503C".</summary>
    public static implicit operator Color(string hex)
    {
        // Throws if the text isn't hexadecimal, so text of unknown form should go through Parse.
        var value = uint.Parse(hex.TrimStart('#'), NumberStyles.HexNumber);
        // Six digits lack alpha, so they move up a byte and become opaque: FF0000 turns into
        // FF0000FF.
        if (hex.TrimStart('#').Length == 6)
            value = value << 8 | 255;
        return new((value >> 24) / 255f, (value >> 16 & 255) / 255f, (value >> 8 & 255) / 255f, (value & 255) / 255f);
    }

    /// <summary>
    /// Must stay below White and Black, because static fields are initialised in textual order.
    /// </summary>
    static readonly Dictionary<string, Color> names = new(StringComparer.OrdinalIgnoreCase)
    {
        ["white"] = White,
        ["black"] = Black,
        ["red"] = "FF0000",
        ["green"] = "008000",
        ["lime"] = "00FF00",
        ["blue"] = "0000FF",
        ["yellow"] = "FFFF00",
        ["orange"] = "FFA500",
        ["purple"] = "800080",
        ["cyan"] = "00FFFF",
        ["magenta"] = "FF00FF",
        ["grey"] = "808080",
    };

    /// <summary>Reads a colour's name, or its hexadecimal digits after a "#". Returns null for any other text.</summary>
    public static Color? Parse(string text)
    {
        if (names.TryGetValue(text, out var known))
            return known;
        // The lengths include the "#".
        if (!text.StartsWith('#') || text.Length is not (7 or 9) || text.AsSpan(1).ContainsAnyExcept("0123456789abcdefABCDEF"))
            return default(Color?);
        return (Color)text;
    }

    public Color WithAlpha(float alpha) => this with { A = alpha };

    /// <summary>
    /// A share of 0 gives this colour, 1 the other.
    /// </summary>
    public Color Towards(Color other, float share) =>
        new(R + (other.R - R) * share, G + (other.G - G) * share, B + (other.B - B) * share, A + (other.A - A) * share);

    public static Color operator *(Color color, float factor) => new(color.R * factor, color.G * factor, color.B * factor, color.A);
}
