namespace Content.School;

/// <summary>Makes a thing twinkle while it is needed for an unfinished task. Power-ups always twinkle.</summary>
sealed class TwinklesIfNeeded : Component
{
    [Required]
    public PickableItemNew Item = null!;

    [Required]
    public SceneObject Twinkling = null!;

    protected override void OnEnabled() => Every(nameof(LookAtTheTasks), 0.1f, 0.5f);

    protected override void OnDisabled() => CancelAll();

    void LookAtTheTasks()
    {
        var isNeeded = false;
        foreach (var task in badStundent.InSchool.ThisLevel.tasks)
            isNeeded |= task.shouldUseCustomizedHint && task.Takes(Item) && !task.IsDone;
        Twinkling.Active = isNeeded && !Item.isLockedAway;
    }
}
