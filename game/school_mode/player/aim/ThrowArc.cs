using badStundent;

/// <summary>Works out the path of the next throw, up to the first thing in its way.
/// Everybody counts as being where he or she will have walked to by then.</summary>
public abstract class ThrowArc : Component
{
    [Required]
    public ThrowObject cannonController = null!;

    public int numPoints = 50,
        CollidableLayers;
    public float timeBetweenPoints = 0.1f,
        touchRadius = 0.5f;
    public bool isAiming;

    /// <summary>Where the throw hits something, or null if it hits nothing.</summary>
    public Vector3? Touches { get; private set; }

    /// <summary>Everybody whom the throw may hit or only just miss, and last of all whatever it is sure to hit, if anything.</summary>
    public readonly List<SceneObject> MayHit = [];

    /// <summary>What the throw hits, or null if it hits nothing, or may hit somebody else on the way.</summary>
    public SceneObject? EndsOn => Touches != null && MayHit.Count == 1 ? MayHit[0] : null;

    readonly List<Vector3> arc = [];
    readonly Collider[] touched = new Collider[4],
        people = new Collider[16];

    public void Projection(bool status) => isAiming = status;

    /// <param name="arc">Empty while he isn't aiming.</param>
    protected abstract void Draw(List<Vector3> arc);

    protected override void OnLateFrame()
    {
        arc.Clear();
        Touches = null;
        MayHit.Clear();
        if (isAiming)
            Trace(cannonController.throwPoint.Position, cannonController.Launch);
        Draw(arc);
    }

    void Trace(Vector3 from, Vector3 speed)
    {
        // A thrown item could slip past a post, or past somebody's elbow, between two dots.
        const int ChecksPerDot = 4;
        const float Farthest = 15;
        var count = Physics.InSphere(from, Farthest, people, cannonController.people);
        for (var i = 0; i < numPoints * ChecksPerDot; i++)
        {
            var time = i * timeBetweenPoints / ChecksPerDot;
            var place = from + speed * time + Physics.Gravity * (time * time / 2);
            var thing =
                Physics.InSphere(place, touchRadius, touched, CollidableLayers & ~cannonController.people) > 0 ? touched[0].Object : null;
            foreach (var person in people.AsSpan(0, count))
                if (thing == null && Meets(person, place, time) is { } isSure)
                    if (isSure)
                        thing = person.Object;
                    else if (!MayHit.Contains(person.Object))
                        MayHit.Add(person.Object);
            if (thing != null || i % ChecksPerDot == 0)
                arc.Add(place);
            if (thing == null)
                continue;
            Touches = place;
            MayHit.Remove(thing);
            MayHit.Add(thing);
            return;
        }
    }

    /// <summary>Returns whether the throw is sure to hit somebody at a place, some seconds after it has left his hand,
    /// or null if it can't. While people turn or set off, they are slower than usual, and nobody knows for how long.
    /// The throw has to hit them either way.</summary>
    bool? Meets(Collider person, Vector3 place, float time)
    {
        const float Breadth = 1,
            Slimmest = 0.06f;
        var legs = person.Get<Agent>();
        var now = legs?.Velocity.Length() ?? 0;
        var usual = MathF.Max(legs?.Speed ?? 0, now);
        if (((place - person.Position) with { Y = 0 }).Length() > Breadth + usual * time)
            return null;
        Vector3 one = place - Walked(now),
            other = place - Walked(usual);
        return !IsAt(one, touchRadius) && !IsAt(other, touchRadius) ? null : IsAt(one, Slimmest) && IsAt(other, Slimmest);

        Vector3 Walked(float speed) => legs == null ? default : legs.PlaceAfter(speed * time) - legs.Position;

        bool IsAt(Vector3 at, float radius) =>
            touched.AsSpan(0, Physics.InSphere(at, radius, touched, cannonController.people)).Contains(person);
    }
}
