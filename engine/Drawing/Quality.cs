namespace Engine;

/// <summary>How much is spent on the picture.</summary>
public static class Quality
{
    /// <summary>Each step above 0 halves the pictures on surfaces.</summary>
    public static int TextureLimit { get; set; }

    public static bool SharpensSlantedTextures { get; set; } = true;
    public static bool WaitsForDisplay { get; set; } = true;

    internal static void Reset() => (TextureLimit, SharpensSlantedTextures, WaitsForDisplay) = (0, true, true);
}
