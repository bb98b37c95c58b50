using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>Gives the window the shape that game and player ask for: lying, upright or the whole display.</summary>
sealed class WindowShape
{
    bool isUpright,
        isFull,
        waitsForDisplay = true;

    /// What the player made of the lying window. An upright one, or one as large as the display, leaves that as it is.
    bool isMaximised;

    /// As it was last seen while it was neither maximised nor the whole display. The desktop takes its time, so what
    /// is read right after a change is still the old place.
    Vector2 lying,
        corner;

    static Vector2 Size => new(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());

    /// <summary>Follows the wishes, and fits the picture into the window as that is now.</summary>
    public void Follow()
    {
        if (!isFull && !isUpright)
            isMaximised = Raylib.IsWindowMaximized();
        if (!isFull && (!Raylib.IsWindowMaximized() || lying == default))
        {
            corner = Raylib.GetWindowPosition();
            if (!isUpright)
                lying = Size;
        }
        if (isFull != Screen.IsFull)
        {
            isFull = Screen.IsFull;
            // A window that is as large as it may be would not grow over the desktop's bars.
            if (Raylib.IsWindowMaximized())
                Raylib.RestoreWindow();
            Raylib.ToggleBorderlessWindowed();
            if (isMaximised && !isFull && !isUpright && !Screen.IsPortrait)
                Raylib.MaximizeWindow();
        }
        if (!isFull && isUpright != Screen.IsPortrait)
            Turn();

        if (waitsForDisplay != Quality.WaitsForDisplay)
        {
            waitsForDisplay = Quality.WaitsForDisplay;
            if (waitsForDisplay)
                Raylib.SetWindowState(ConfigFlags.VSyncHint);
            else
                Raylib.ClearWindowState(ConfigFlags.VSyncHint);
        }

        var across = Raylib.GetRenderWidth();
        Screen.Height = Raylib.GetRenderHeight();
        Screen.Width = Screen.IsPortrait ? Math.Min(across, Screen.Height * 9 / 16) : across;
        Screen.Left = (across - Screen.Width) / 2;
    }

    /// <summary>Its middle stays where it is. One that was as large as it may be is so again when it lies again.</summary>
    void Turn()
    {
        var upright = lying with { X = (int)lying.Y * 9 / 16 };
        var (from, to) = isUpright ? (upright, lying) : (lying, upright);
        isUpright = !isUpright;
        if (Raylib.IsWindowMaximized())
            Raylib.RestoreWindow();
        corner.X += (int)(from.X - to.X) / 2;
        Raylib.SetWindowSize((int)to.X, (int)to.Y);
        Raylib.SetWindowPosition((int)corner.X, (int)corner.Y);
        if (isMaximised && !isUpright)
            Raylib.MaximizeWindow();
    }
}
