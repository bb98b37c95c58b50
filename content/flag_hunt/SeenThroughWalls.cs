namespace Content.FlagHunt;

/// <summary>When switched on, it shows the mark of every flag that hasn't been taken yet.</summary>
sealed class SeenThroughWalls : Component
{
    public const string Mark = "Seen through walls";

    protected override void OnEnabled()
    {
        foreach (var flag in GameManager.Instance!.flagManager!.currentFlags)
            flag.Object.Child(Mark).Switch(true);
    }
}
