/// <summary>Keeps a list of the people in front of the player, updated twice a second.</summary>
public class ConeDetection : Component
{
    public float detectionRadius = 5,
        coneAngle = 60,
        detectionInterval = 0.5f;
    public int targetLayer;

    [Fresh]
    public List<SceneObject> detected = [];

    /// <summary>
    /// Caps one scan at ten colliders, however many are in the sphere.
    /// </summary>
    readonly Collider[] _detectedColliders = new Collider[10];

    protected override void OnEnabled() => Every(nameof(Detect), 0, detectionInterval);

    protected override void OnDisabled() => CancelAll();

    public bool HasWithin(float metres)
    {
        // The list can be up to detectionInterval old, so a target may have been destroyed since
        // the last scan.
        foreach (var target in detected)
            if (target.Exists() && Vector3.Distance(target.Position, Position) < metres)
                return true;
        return false;
    }

    void Detect()
    {
        detected.Clear();
        // Half the cone lies on each side of forward: 60 gives cos 30°, about 0.866. The tiny
        // subtraction keeps rounding from dropping somebody exactly on the edge.
        var edge = MathF.Cos(float.DegreesToRadians(coneAngle / 2)) - 1e-6f;
        // Slots past the returned count may hold colliders from an earlier scan.
        foreach (var near in _detectedColliders.AsSpan(0, Physics.InSphere(Position, detectionRadius, _detectedColliders, targetLayer)))
            if (Vector3.Dot(Vector3.Normalize(near.Position - Position), Object.Forward) >= edge && !detected.Contains(near.Object))
                detected.Add(near.Object);
    }
}
