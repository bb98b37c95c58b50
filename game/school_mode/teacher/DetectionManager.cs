/*
 * When told to listen, gathers the colliders of one layer around her and calls Notice for each one
 * that no wall hides.
 */
using badStundent;

/// <summary>The teacher's ear for prank devices. She notices one that goes off near her, unless there is a wall in between.</summary>
public class DetectionManager : Component
{
    public static DetectionManager? instance
    {
        get => field.IfExists();
        private set;
    }

    public float detectionRadius = 5;
    public int targetLayer,
        playerLayer,
        wallsLayer;

    [Required]
    public AiLocomotion aiLocomotion = null!;

    readonly Collider[] _detectedColliders = new Collider[10];

    protected override void OnWake() => instance = this;

    public void TryToDetection(bool isPlayer)
    {
        var ear = Position + Vector3.UnitY * 1.6f;
        var count = Physics.InSphere(Position, detectionRadius, _detectedColliders, isPlayer ? playerLayer : targetLayer, triggers: true);
        // The buffer is reused, so slots from count onward may still hold finds of an earlier
        // call.
        foreach (var source in _detectedColliders.AsSpan(0, count))
        {
            // Lifting the target to ear height makes the ray level, so a wall that ends below 1.6
            // hides nothing.
            var way = source.WorldBounds.Center with { Y = ear.Y } - ear;
            var isHidden = Physics.Ray(ear, way, way.Length(), wallsLayer) != null;
            Log.Write(isHidden ? "There is collider b/n DameVorla and Intractable" : "There is no collider b/n DameVorla and Intractable");
            if (!isHidden)
                aiLocomotion.Notice();
        }
    }
}
