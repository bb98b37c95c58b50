/// <summary>Shows a developer where the teacher can walk, by picking a random walkable place nearby in each frame.</summary>
[Spare("It is a tool for developers")]
public class RandomPointsOnNavMesh : Component
{
    public float range = 10;

    /// <summary>The walkable place that was found last.</summary>
    public Vector3 finalPoint;

    protected override void OnFrame() => finalPoint = Navigation.Nearest(Position + Chance.InSphere(range), within: 1) ?? finalPoint;
}
