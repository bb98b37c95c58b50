namespace Content.Levels;

/// <summary>When switched on, it brings a thing to its own place.</summary>
sealed class Fetches : Component
{
    [Required]
    public SceneObject Thing = null!;

    protected override void OnEnabled() => Thing.MoveTo(Position, Rotation);
}
