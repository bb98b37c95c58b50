using static InLevel;

namespace Gloomhall_5;

/// <summary>Draws the player's arms in before walls and furniture, so that neither his hands nor what he holds reach through them.</summary>
public class ArmsReach : Component
{
    /// <summary>Metres from the eyes to the finger tips.</summary>
    public float length = 0.62f;

    /// <summary>The arms drop while they come back.</summary>
    public float drop = 0.35f;

    /// <summary>
    /// Where something may be in their way, as seen from the eyes: ahead; below them, as the back of a sofa; right of a tool; and at the outer side of a bucket
    /// in either hand, as a door that he walks along. The last number tells how much farther away that is than the finger tips.
    /// </summary>
    static readonly (Vector3 Towards, float Longer)[] ways =
    [
        (Vector3.UnitZ, 1),
        (Vector3.Normalize(new(0, -0.45f, 1)), 1),
        (Vector3.Normalize(new(0.45f, -0.3f, 1)), 0.92f),
        (Vector3.Normalize(new(0.72f, -0.3f, 1)), 1.2f),
        (Vector3.Normalize(new(-0.72f, -0.3f, 1)), 1.2f),
    ];

    /// <summary>Empty hands don't reach so far aside.</summary>
    const int Bare = 2,
        WithTool = 3;

    Vector3 rest;

    protected override void OnStart() => rest = Object.LocalPosition;

    protected override void OnLateFrame()
    {
        if (Object.Parent is not { } eye)
            return;
        var (back, from) = (0f, Vector3.UnitZ);
        var looks =
            Hub.inventoryManager.currentItem.Exists() ? ways.Length
            : ToolInHand.IsAnyShown ? WithTool
            : Bare;
        foreach (var (towards, longer) in ways.AsSpan(0, looks))
            if (Lacks(eye, towards, length * longer) is var lacks && lacks > back)
                (back, from) = (lacks, towards);
        var wanted = rest - new Vector3(from.X * back, back * drop, back);
        // Back at once, or they would be in the wall while he walks up to it.
        var pace = wanted.Z < Object.LocalPosition.Z ? 1 : MathF.Min(1, 12 * Time.Delta);
        Object.LocalPosition += (wanted - Object.LocalPosition) * pace;
    }

    /// <summary>Metres of his reach that a wall takes.</summary>
    static float Lacks(SceneObject eye, Vector3 towards, float reach) =>
        Physics.SphereSweep(
            eye.Position,
            0.06f,
            Vector3.Transform(towards, eye.Rotation),
            reach,
            Layers.Mask("Default", Constant.LAYER.ENVIRONMENT, Constant.LAYER.DOOR)
        )
            is { } wall
            ? reach - wall.Distance
            : 0;
}
