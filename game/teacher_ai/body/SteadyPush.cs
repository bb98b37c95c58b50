/// <summary>Drives a body on for as long as it lies on it, like a leaking extinguisher.</summary>
public class SteadyPush : Component
{
    public Vector3 Force;

    protected override void OnStep() => Get<Body>()?.Push(Force);
}
