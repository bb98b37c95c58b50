namespace Content.School;

/// <summary>Hangs upright by the collar from the hand above it, however that hand is turned.</summary>
sealed class Dangles : Component
{
    static readonly Vector3 collar = new(0, 0.76f, -0.12f);

    protected override void OnLateFrame()
    {
        Rotation = InParents<Agent>()!.Rotation * Turn.Of(0, -10, MathF.Sin(Time.Now * 5) * 6);
        Position = Object.Parent!.Position - Vector3.Transform(collar * Object.LocalScale, Rotation);
    }
}
