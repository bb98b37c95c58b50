namespace Content.School;

/// <summary>What the child carries stays upright and points ahead, however his hand is turned.</summary>
sealed class HeldUpright : Component
{
    /// <summary>Metres above its bottom at which a tall thing is held.</summary>
    const float Grip = 0.05f;

    protected override void OnLateFrame()
    {
        var middle = Get<Model>()!.Mesh!.Bounds.Center * Object.LocalScale;
        Rotation = InParents<Walker>()!.Rotation;
        Position = Object.Parent!.Position - Vector3.Transform(middle with { Y = MathF.Min(middle.Y, Grip) }, Rotation);
    }
}
