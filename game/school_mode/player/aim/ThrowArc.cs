using badStundent;

/// <summary>Works out the path of the next throw, up to the first thing in its way.
/// The teacher counts as being where she will have walked to by then.</summary>
public abstract class ThrowArc : Component
{
    [Required]
    public ThrowObject cannonController = null!;

    public int numPoints = 50,
        CollidableLayers;
    public float timeBetweenPoints = 0.1f,
        touchRadius = 0.5f;
    public bool isAiming;

    /// <summary>Where the throw hits something, and what it hits. Both are null if it hits nothing.</summary>
    public Vector3? Touches { get; private set; }
    public SceneObject? EndsOn { get; private set; }

    readonly List<Vector3> arc = [];
    readonly Collider[] touched = new Collider[4];

    public void Projection(bool status) => isAiming = status;

    /// <param name="arc">Empty while he isn't aiming.</param>
    protected abstract void Draw(List<Vector3> arc);

    protected override void OnLateFrame()
    {
        arc.Clear();
        Touches = null;
        EndsOn = null;
        if (isAiming)
            Trace(cannonController.throwPoint.Position, cannonController.Launch);
        Draw(arc);
    }

    void Trace(Vector3 from, Vector3 speed)
    {
        for (var i = 0; i < numPoints; i++)
        {
            var time = i * timeBetweenPoints;
            arc.Add(from + speed * time + Physics.Gravity * (time * time / 2));
            if (Meets(arc[^1], time) is not { } thing)
                continue;
            Touches = arc[^1];
            EndsOn = thing;
            return;
        }
    }

    /// <summary>Returns what the throw will touch at a place, some seconds after it has left his hand.</summary>
    SceneObject? Meets(Vector3 place, float time)
    {
        var she = InSchool.Hub.teacher;
        foreach (var thing in touched.AsSpan(0, Physics.InSphere(place, touchRadius, touched, CollidableLayers)))
            if (thing.Object != she)
                return thing.Object;

        // While she turns or sets off, she is slower than usual, and nobody knows for how long. The throw has to hit her either way.
        var legs = InSchool.Teacher.NavAgent;
        return IsAt(legs.Velocity.Length()) && IsAt(MathF.Max(legs.Speed, legs.Velocity.Length())) ? she : null;

        bool IsAt(float speed)
        {
            var then = place - (legs.PlaceAfter(speed * time) - legs.Position);
            foreach (var thing in touched.AsSpan(0, Physics.InSphere(then, touchRadius, touched, CollidableLayers)))
                if (thing.Object == she)
                    return true;
            return false;
        }
    }
}
