namespace Content.Teaser;

/// <summary>Hides the button in the corner that leads home during the lesson. The pause page still leads there.</summary>
sealed class HidesTheWayOut : Component
{
    [Required]
    public SceneObject wayOut = null!;

    protected override void OnEnabled() => wayOut.Active = false;

    protected override void OnDisabled() => wayOut.Active = true;
}
