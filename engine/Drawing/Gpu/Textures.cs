namespace Engine;

/// <summary>The pictures of the game on the graphics card.</summary>
static class Textures
{
    static readonly OnCard<Picture, Texture> known = new(static picture => new(picture));
    static Texture? white,
        black,
        haze,
        openAir;

    public static Texture White => white ??= Plain(byte.MaxValue);
    public static Texture Black => black ??= Plain(0);

    /// <summary>What shiny things mirror when there is nothing around them.</summary>
    public static Texture Haze => haze ??= OpenAir.PaintHaze();

    public static Texture Outdoors => openAir ??= OpenAir.Paint();

    /// <summary>Forgets the textures, because they were lost when the window closed.</summary>
    public static void Forget() => white = black = haze = openAir = null;

    /// Made like any other picture, because some drivers would build each shader again for a different kind of texture.
    static Texture Plain(byte brightness) =>
        new(new Picture("plain", 2, 2, () => [.. Enumerable.Range(0, 16).Select(part => part % 4 == 3 ? byte.MaxValue : brightness)]));

    public static Texture Of(Picture? picture) =>
        picture switch
        {
            null => White,
            RenderPicture drawn => drawn.Drawn ?? Black,
            _ => known.Of(picture.IsLarge ? KeptPictures.Twin(picture) : picture),
        };
}
