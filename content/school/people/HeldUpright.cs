namespace Content.School;

/// <summary>Keeps the thing that the child is carrying upright and pointing ahead, however his hand is turned.</summary>
sealed class HeldUpright : Component
{
    /// <summary>A tall thing is held this many metres above its lower end.</summary>
    const float Grip = 0.05f;

    protected override void OnLateFrame()
    {
        var middle = Get<Model>()!.Mesh!.Bounds.Center * Object.LocalScale;
        Rotation = InParents<Walker>()!.Rotation;
        Position = Object.Parent!.Position - Vector3.Transform(middle with { Y = MathF.Min(middle.Y, Grip) }, Rotation);
    }
}
