namespace Content.Teaser;

/// <summary>Hides the home button in the corner during the lesson. The player can still go home from the pause page.</summary>
sealed class HidesTheWayOut : Component
{
    [Required]
    public SceneObject wayOut = null!;

    protected override void OnEnabled() => wayOut.Active = false;

    protected override void OnDisabled() => wayOut.Active = true;
}
