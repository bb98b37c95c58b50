/// <summary>Shows a developer where she can walk: it keeps drawing lots for a walkable place nearby.</summary>
[Spare("It is for whoever tunes the game")]
public class RandomPointsOnNavMesh : Component
{
    public float range = 10;

    /// <summary>The last place that was found.</summary>
    public Vector3 finalPoint;

    protected override void OnFrame() => finalPoint = Navigation.Nearest(Position + Chance.InSphere(range), within: 1) ?? finalPoint;
}
