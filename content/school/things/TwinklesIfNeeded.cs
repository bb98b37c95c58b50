namespace Content.School;

/// <summary>Makes a thing twinkle while an open task asks for it. Power-ups always twinkle.</summary>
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
