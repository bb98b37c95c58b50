namespace Engine;

/// <summary>The window, or what takes its place in headless play.</summary>
public static class Screen
{
    public static int Width { get; set; } = 1280;
    public static int Height { get; set; } = 720;

    /// <summary>The dots per inch that the window would have if it were a phone's screen of nine square inches.</summary>
    public static float DotsPerInch => MathF.Sqrt(Width * Height / 9f);

    /// <summary>True while the window is upright (9:16). It keeps its height, and gets its old size back afterwards.</summary>
    public static bool IsPortrait
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            if (value)
            {
                wide = (Width, Height);
                Width = Height * 9 / 16;
            }
            else
                (Width, Height) = wide;
        }
    }

    /// <summary>True if the picture fills the whole display, or its centre if the picture is upright. The choice is saved.</summary>
    public static bool IsFull
    {
        get => Preferences.GetInt("FullScreen") == 1;
        set => Preferences.SetInt("FullScreen", value ? 1 : 0);
    }

    /// <summary>The width in pixels of the empty strip to the left of an upright picture that is shown on the whole display.</summary>
    public static int Left { get; internal set; }

    static (int, int) wide;

    internal static void Reset()
    {
        IsPortrait = false;
        Left = 0;
        Width = 1280;
        Height = 720;
    }
}
