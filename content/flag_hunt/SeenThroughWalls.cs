namespace Content.FlagHunt;

/// <summary>Switched on, it shows the mark of every flag that still stands somewhere.</summary>
sealed class SeenThroughWalls : Component
{
    public const string Mark = "Seen through walls";

    protected override void OnEnabled()
    {
        foreach (var flag in GameManager.Instance!.flagManager!.currentFlags)
            flag.Object.Child(Mark).Switch(true);
    }
}
