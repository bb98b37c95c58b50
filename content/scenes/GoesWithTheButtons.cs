namespace Content.Scenes;

/// <summary>A film, a catch, the pause and her grip take the buttons away, and with them what was said before.</summary>
sealed class GoesWithTheButtons : Component
{
    bool wereShown;

    protected override void OnLateFrame()
    {
        var areShown = HUD.Instance is { IsShown: true };
        if (wereShown && !areShown)
            Toast.current!.Withdraw();
        wereShown = areShown;
    }
}
