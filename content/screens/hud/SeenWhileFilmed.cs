namespace Content.Screens;

/// <summary>The photo of her is gone while nobody takes it.</summary>
sealed class SeenWhileFilmed : Component
{
    protected override void OnFrame()
    {
        if (Get<FadeGroup>() is { } fade)
            fade.Alpha = GameManager.Instance?.secondaryCamera is { IsRunning: true } ? 1 : 0;
    }
}
