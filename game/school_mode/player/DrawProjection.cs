/*
 * Rebuilds the ribbon's points in each late frame while isAiming is set, and otherwise leaves them
 * empty. Projection only sets that flag; start and direction are read afresh from the hand of
 * ThrowObject. Sampling stops at the first point that touches CollidableLayers, or after
 * numPoints.
 */
namespace RumbleyardScripts;

/// <summary>Draws the arc of the next throw, with an arrowhead where it ends.</summary>
public class DrawProjection : Component
{
    [Required]
    public Ribbon lineRenderer = null!;

    public int numPoints = 50,
        CollidableLayers;
    public float timeBetweenPoints = 0.1f,
        touchRadius = 0.5f,
        arrowhead = 0.5f;
    public bool isAiming;

    readonly Collider[] touched = new Collider[1];

    public void Projection(bool status) => isAiming = status;

    protected override void OnLateFrame()
    {
        var points = lineRenderer.Points;
        points.Clear();
        if (!isAiming)
            return;
        var thrower = Get<ThrowObject>()!;
        Vector3 from = thrower.throwPoint.Position,
            speed = thrower.throwPoint.Forward * thrower.Force;
        for (var i = 0; i < numPoints; i++)
        {
            var time = i * timeBetweenPoints;
            // Start plus velocity times t plus half of gravity times t squared; at i = 10, t is 1
            // second.
            points.Add(from + speed * time + Physics.Gravity * (time * time / 2));
            if (Physics.InSphere(points[^1], touchRadius, touched, CollidableLayers) > 0)
                break;
        }
        // A touch at the very first point leaves no direction for the arrowhead.
        if (points.Count < 2)
            return;
        Vector3 end = points[^1],
            way = Vector3.Normalize(end - points[^2]) * arrowhead;
        points.Add(end + Vector3.Transform(way, Turn.Yaw(150)));
        // Goes back to the tip, because the ribbon is one continuous line.
        points.Add(end);
        points.Add(end + Vector3.Transform(way, Turn.Yaw(-150)));
    }
}
