namespace Content.Menus;

/// <summary>
/// Colours a level's tile: honey if it is passed, red (and started by Enter) if it is the newest, and pale if it is locked.
/// </summary>
sealed class LevelFace : Component
{
    public int Chapter,
        Level;

    [Required]
    public Button Button = null!;

    [Required]
    public Label Number = null!;

    protected override void OnEnabled()
    {
        var ahead = Level - PreferenceManager.getLevelLockingIndexEP(Chapter);
        var isNext = ahead == 0 && Level > ChapterLocks.LevelsPassed(Chapter);
        var tone =
            ahead > 0 ? Tone.Locked
            : isNext ? Tone.Tomato
            : Tone.Honey;
        Button.IsUsable = ahead <= 0;
        Button.Key = isNext ? Key.Enter : Key.None;
        Button.Get<Tile>()!.Tone = tone;
        Number.Outline = tone.Deep;
    }
}
