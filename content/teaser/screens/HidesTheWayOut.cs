namespace Content.Teaser;

/// <summary>During the lesson the corner is free of the button that leads home; the pause still does.</summary>
sealed class HidesTheWayOut : Component
{
    [Required]
    public SceneObject wayOut = null!;

    protected override void OnEnabled() => wayOut.Active = false;

    protected override void OnDisabled() => wayOut.Active = true;
}
