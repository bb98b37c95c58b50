namespace Content.Menus;

/// <summary>A level's tile is honey when it is passed, red and on Enter when it is the newest, and pale when it is locked.</summary>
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
