/// <summary>Works out the path of the next throw, up to the first thing in its way.</summary>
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
    readonly Collider[] touched = new Collider[1];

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
            if (Physics.InSphere(arc[^1], touchRadius, touched, CollidableLayers) == 0)
                continue;
            Touches = arc[^1];
            EndsOn = touched[0].Object;
            return;
        }
    }
}
