namespace Content.Screens;

/// <summary>Hides a card that has been there long enough, even though what it is about is still possible.</summary>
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
