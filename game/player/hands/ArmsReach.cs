namespace Gloomhall_5;

/// <summary>Draws the player's arms in before walls and furniture, so that his hands don't reach through them.</summary>
public class ArmsReach : Component
{
    /// <summary>Metres from the eyes to the finger tips.</summary>
    public float length = 0.62f;

    /// <summary>The arms drop while they come back.</summary>
    public float drop = 0.35f;

    Vector3 rest;

    protected override void OnStart() => rest = Object.LocalPosition;

    protected override void OnLateFrame()
    {
        if (Object.Parent is not { } eye)
            return;
        var free =
            Physics
                .SphereSweep(
                    eye.Position,
                    0.06f,
                    eye.Forward,
                    length,
                    Layers.Mask("Default", Constant.LAYER.ENVIRONMENT, Constant.LAYER.DOOR)
                )
                ?.Distance
            ?? length;
        var back = length - free;
        var wanted = rest - new Vector3(0, back * drop, back);
        Object.LocalPosition += (wanted - Object.LocalPosition) * MathF.Min(1, 12 * Time.Delta);
    }
}
