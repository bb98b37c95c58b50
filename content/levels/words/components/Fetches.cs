namespace Content.Levels;

/// <summary>When switched on, moves another thing to this object's position.</summary>
sealed class Fetches : Component
{
    [Required]
    public SceneObject Thing = null!;

    protected override void OnEnabled() => Thing.MoveTo(Position, Rotation);
}
