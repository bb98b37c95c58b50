using System.Numerics;
using Raylib_cs;

namespace Engine;

/// <summary>Gives the window the shape that the game and the player ask for: landscape, portrait or full screen.</summary>
sealed class WindowShape
{
    bool isUpright,
        isFull,
        waitsForDisplay = true;

    /// Whether the player has maximised the landscape window. Switching to portrait or full screen doesn't change this.
    bool isMaximised;

    /// Size and position of the window when it was last neither maximised nor full screen. They are
    /// stored because the desktop can't be asked: right after a change, it still reports the old ones.
    Vector2 wide,
        corner;

    static Vector2 Size => new(Raylib.GetScreenWidth(), Raylib.GetScreenHeight());

    /// <summary>Gives the window the shape that is currently wanted, and fits the picture into it.</summary>
    public void Follow()
    {
        if (!isFull && !isUpright)
            isMaximised = Raylib.IsWindowMaximized();
        if (!isFull && (!Raylib.IsWindowMaximized() || wide == default))
        {
            corner = Raylib.GetWindowPosition();
            if (!isUpright)
                wide = Size;
        }
        if (isFull != Screen.IsFull)
        {
            isFull = Screen.IsFull;
            // If the window stayed maximised, full screen wouldn't cover the desktop's panels.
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

    /// <summary>Switches between landscape and portrait around the same centre. If the landscape
    /// window was maximised, it is maximised again when it comes back.</summary>
    void Turn()
    {
        var upright = wide with { X = (int)wide.Y * 9 / 16 };
        var (from, to) = isUpright ? (upright, wide) : (wide, upright);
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
