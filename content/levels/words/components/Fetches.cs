namespace Content.Levels;

/// <summary>Switched on, it brings a thing to where it is itself.</summary>
sealed class Fetches : Component
{
    [Required]
    public SceneObject Thing = null!;

    protected override void OnEnabled() => Thing.MoveTo(Position, Rotation);
}
