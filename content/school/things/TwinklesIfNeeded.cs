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

    void LookAtTheTasks() => Twinkling.Active = badStundent.InSchool.ThisLevel.Needs(Item) && !Item.isLockedAway;
}
