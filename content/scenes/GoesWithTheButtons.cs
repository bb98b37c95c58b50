namespace Content.Scenes;

/// <summary>Withdraws the last message when the buttons disappear: in films, in pauses, and when she catches the player.</summary>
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
