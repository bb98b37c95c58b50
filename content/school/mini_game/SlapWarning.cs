namespace Content.School;

/// <summary>Tells the player how to get out of her way while she is coming for him.</summary>
sealed class SlapWarning : Component
{
    [Required]
    public SceneObject Card = null!;

    protected override void OnFrame() =>
        Card.Active = badStundent.InSchool.Teacher.fieldOfView.IsComing && !PrefManagerVovAvuMode.IsMiniGameTutorial;
}
