/// <summary>Keeps pushing the body it is attached to, like a leaking extinguisher.</summary>
public class SteadyPush : Component
{
    public Vector3 Force;

    protected override void OnStep() => Get<Body>()?.Push(Force);
}
