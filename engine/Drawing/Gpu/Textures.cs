namespace Engine;

/// <summary>The pictures of the game on the graphics card.</summary>
static class Textures
{
    static readonly OnCard<Picture, Texture> known = new(static picture => new(picture));
    static Texture? white,
        black,
        haze,
        openAir;

    public static Texture White => white ??= Plain(uint.MaxValue);
    public static Texture Black => black ??= Plain(0xFF000000);

    /// <summary>What shiny things mirror where nothing is around them.</summary>
    public static Texture Haze => haze ??= Plain(0xFF3A3630);

    public static Texture OpenAir => openAir ??= Engine.OpenAir.Paint();

    /// <summary>The window is gone with all that it held.</summary>
    public static void Forget() => white = black = haze = openAir = null;

    static Texture Plain(uint color)
    {
        var texture = new Texture(1, 1);
        texture.Write<uint>([color]);
        return texture;
    }

    public static Texture Of(Picture? picture) =>
        picture switch
        {
            null => White,
            RenderPicture drawn => drawn.Drawn ?? Black,
            _ => known.Of(picture.IsLarge ? KeptPictures.Twin(picture) : picture),
        };
}
