namespace Engine;

/// <summary>The window, or what stands for it in headless play.</summary>
public static class Screen
{
    public static int Width { get; set; } = 1280;
    public static int Height { get; set; } = 720;

    /// <summary>As of a phone that shows the same picture.</summary>
    public static float DotsPerInch => MathF.Sqrt(Width * Height / 9f);

    /// <summary>Turns the window upright (9:16), as high as it was, and back to its old size.</summary>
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
                lying = (Width, Height);
                Width = Height * 9 / 16;
            }
            else
                (Width, Height) = lying;
        }
    }

    /// <summary>The picture fills the whole display; an upright one stands in its middle. The choice is kept.</summary>
    public static bool IsFull
    {
        get => Preferences.GetInt("FullScreen") == 1;
        set => Preferences.SetInt("FullScreen", value ? 1 : 0);
    }

    /// <summary>Pixels of the window that lie left of the picture.</summary>
    public static int Left { get; internal set; }

    static (int, int) lying;

    internal static void Reset()
    {
        IsPortrait = false;
        Left = 0;
        Width = 1280;
        Height = 720;
    }
}
