namespace Content.Screens;

/// <summary>Hides a lesson's card once the player has had time to read it, even if he hasn't done what it says.</summary>
sealed class GoesWhenRead : Component
{
    const float Seconds = 9;

    float shownFor;

    protected override void OnEnabled() => shownFor = 0;

    protected override void OnFrame()
    {
        if (Toast.current is not { IsShown: true })
            shownFor += Time.Delta;
        if (shownFor > Seconds)
            Object.Active = false;
    }
}
