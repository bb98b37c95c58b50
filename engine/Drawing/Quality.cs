namespace Engine;

/// <summary>How much work goes into the picture.</summary>
public static class Quality
{
    /// <summary>Each step above 0 halves the pictures on surfaces.</summary>
    public static int TextureLimit { get; set; }

    /// <summary>How large the 3D picture is drawn before it is stretched to the window; widgets are always drawn at full size.</summary>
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
