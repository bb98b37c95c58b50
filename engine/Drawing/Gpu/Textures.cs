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
    static Texture? white;

    public static Texture White
    {
        get
        {
            if (white != null) return white;
            white = new(1, 1);
            white.Write<uint>([uint.MaxValue]);
            return white;
        }
    }

    public static Texture Of(Picture? picture)
    {
        if (picture == null) return White;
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
