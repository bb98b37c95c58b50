using System.Collections.Concurrent;
using System.Text;
using SkiaSharp;

namespace Engine;

/// <summary>One letter of a font, measured for a text size of 1.</summary>
readonly record struct Glyph(SKTypeface Face, ushort Id, float Advance);

/// <summary>The letters of all texts: the first font that has a sign gives it.</summary>
static class Fonts
{
    const float Drawn = 128;

    static readonly string[] places =
    [
        "/usr/share/fonts/truetype/quicksand/Quicksand-Bold.ttf",
        "/usr/share/fonts/quicksand/Quicksand-Bold.ttf",
        "/usr/share/fonts/TTF/Quicksand-Bold.ttf",
    ];

    static readonly Lazy<SKTypeface[]> faces = new(Find);
    static readonly ConcurrentDictionary<int, Glyph> glyphs = [];

    public static Glyph Of(int sign) =>
        glyphs.GetOrAdd(
            sign,
            static sign =>
            {
                var face =
                    faces.Value.FirstOrDefault(f => f.GetGlyph(sign) != 0) ?? SKFontManager.Default.MatchCharacter(sign) ?? faces.Value[0];
                using var font = Font(face);
                var id = face.GetGlyph(sign);
                return new(face, id, font.GetGlyphWidths([id])[0] / Drawn);
            }
        );

    /// <summary>The outline of a letter on the line y = 0, y downwards; nothing for a blank.</summary>
    public static SKPath? Outline(Glyph glyph, float size)
    {
        using var font = Font(glyph.Face);
        var path = font.GetGlyphPath(glyph.Id);
        path?.Transform(SKMatrix.CreateScale(size / Drawn, size / Drawn));
        return path;
    }

    static SKFont Font(SKTypeface face) =>
        new(face, Drawn)
        {
            Hinting = SKFontHinting.None,
            Subpixel = true,
            LinearMetrics = true,
        };

    static SKTypeface[] Find()
    {
        var quicksand =
            places.FirstOrDefault(File.Exists) is { } file ? SKTypeface.FromFile(file)
            : SKFontManager.Default.MatchFamily("Quicksand", SKFontStyle.Bold) is { FontWeight: >= 600 } installed ? installed
            : null;
        return quicksand == null ? [Inter()] : [quicksand, Inter()];
    }

    /// <summary>Inter Bold comes with a package, raw in a resource that begins with a list of names, offsets and lengths.</summary>
    static SKTypeface Inter()
    {
        using var stream = System.Reflection.Assembly.Load("Avalonia.Fonts.Inter").GetManifestResourceStream("!AvaloniaResources")!;
        using var reader = new BinaryReader(stream, Encoding.UTF8);
        var data = reader.ReadInt32() + 4;
        reader.ReadInt32();
        for (var left = reader.ReadInt32(); left > 0; left--)
        {
            var name = reader.ReadString();
            var offset = reader.ReadInt32();
            var length = reader.ReadInt32();
            if (!name.EndsWith("Inter-Bold.ttf"))
                continue;
            stream.Position = data + offset;
            return SKTypeface.FromData(SKData.CreateCopy(reader.ReadBytes(length)));
        }
        throw new InvalidOperationException(
            "The package Avalonia.Fonts.Inter no longer brings Inter-Bold.ttf; pin the version in Directory.Packages.props"
        );
    }
}
