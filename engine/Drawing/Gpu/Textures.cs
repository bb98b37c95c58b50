using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>The pictures of the game on the graphics card.</summary>
static class Textures
{
    sealed class Held
    {
        public Texture? Texture;
        public int Version = -1;
    }

    static readonly ConditionalWeakTable<Picture, Held> known = [];
    static Texture? white,
        black,
        haze;

    public static Texture White => white ??= Plain(uint.MaxValue);
    public static Texture Black => black ??= Plain(0xFF000000);

    /// <summary>What shiny things mirror where nothing is around them.</summary>
    public static Texture Haze => haze ??= Plain(0xFF3A3630);

    /// <summary>The window is gone with all that it held.</summary>
    public static void Forget()
    {
        known.Clear();
        white = black = haze = null;
    }

    static Texture Plain(uint color)
    {
        var texture = new Texture(1, 1);
        texture.Write<uint>([color]);
        return texture;
    }

    public static Texture Of(Picture? picture)
    {
        if (picture == null)
            return White;
        if (picture is RenderPicture drawn)
            return drawn.Drawn ?? Black;
        var held = known.GetOrCreateValue(picture);
        if (held.Texture == null || held.Version != picture.Version)
        {
            held.Texture?.Dispose();
            held.Texture = new(picture);
            held.Version = picture.Version;
        }
        return held.Texture;
    }
}
