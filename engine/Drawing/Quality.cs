namespace Engine;

/// <summary>How much work goes into the picture.</summary>
public static class Quality
{
    /// <summary>How many times the pictures on surfaces are halved in size.</summary>
    public static int TextureLimit { get; set; }

    /// <summary>
    /// The size of the 3D picture before it is stretched, as a fraction of the window. Widgets are always drawn at full size.
    /// </summary>
    public static float Share
    {
        get => share ?? (Gl.IsSoftware ? 0.75f : 1);
        set => share = value;
    }

    static float? share;

    public static bool SharpensSlantedTextures { get; set; } = true;
    public static bool WaitsForDisplay { get; set; } = true;

    internal static void Reset()
    {
        TextureLimit = 0;
        share = null;
        SharpensSlantedTextures = true;
        WaitsForDisplay = true;
    }
}
