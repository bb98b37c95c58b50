namespace Content.FlagHunt;

/// <summary>When switched on, shows the marks of all flags that haven't been taken yet, even through walls.</summary>
sealed class SeenThroughWalls : Component
{
    public const string Mark = "Seen through walls";

    protected override void OnEnabled()
    {
        foreach (var flag in GameManager.Instance!.flagManager!.currentFlags)
            flag.Object.Child(Mark).Switch(true);
    }
}
