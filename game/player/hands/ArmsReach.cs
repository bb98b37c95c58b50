namespace Gloomhall_5;

/// <summary>Draws the player's arms in before walls and furniture, so that his hands don't reach through them.</summary>
public class ArmsReach : Component
{
    /// <summary>Metres from the eyes to the finger tips.</summary>
    public float length = 0.62f;

    /// <summary>The arms drop while they come back.</summary>
    public float drop = 0.35f;

    /// <summary>How far the hands lie below the line of sight, for each metre ahead.</summary>
    const float Slope = 0.45f;

    Vector3 rest;

    protected override void OnStart() => rest = Object.LocalPosition;

    protected override void OnLateFrame()
    {
        if (Object.Parent is not { } eye)
            return;
        // The back of a sofa is below his eyes, but not below his hands.
        var free = MathF.Min(Free(eye.Position, eye.Forward), Free(eye.Position, Vector3.Normalize(eye.Forward - Slope * eye.Up)));
        var back = length - free;
        var wanted = rest - new Vector3(0, back * drop, back);
        Object.LocalPosition += (wanted - Object.LocalPosition) * MathF.Min(1, 12 * Time.Delta);
    }

    float Free(Vector3 from, Vector3 towards) =>
        Physics.SphereSweep(from, 0.06f, towards, length, Layers.Mask("Default", Constant.LAYER.ENVIRONMENT, Constant.LAYER.DOOR))?.Distance
        ?? length;
}
