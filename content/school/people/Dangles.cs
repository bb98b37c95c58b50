namespace Content.School;

/// <summary>Hangs the player upright by his collar from the hand above him, however that hand is turned.</summary>
sealed class Dangles : Component
{
    /// <summary>True if she holds him by the front of the collar, eye to eye.</summary>
    public bool FacesHer;

    Vector3 Collar => FacesHer ? new(0, 0.72f, 0.14f) : new(0, 0.76f, -0.12f);

    protected override void OnLateFrame()
    {
        Rotation = InParents<Agent>()!.Rotation * Turn.Of(0, FacesHer ? 200 : -10, MathF.Sin(Time.Now * 5) * 6);
        Position = Object.Parent!.Position - Vector3.Transform(Collar * Object.LocalScale, Rotation);
    }
}
