/// <summary>Draws the arc of the next throw as a row of dots, with a big one where it lands.</summary>
public class DrawProjection : ThrowArc
{
    /// <summary>The distance in metres at which a dot has the size of its template.
    /// Dots further away are larger, so that all can be seen.</summary>
    const float TrueAt = 3,
        LastIsLarger = 2.2f;

    [Required]
    public SceneObject playerThrowObject = null!,
        projectionBall = null!;

    [Fresh]
    public SceneObject[] ballList = [];

    protected override void OnWake() => ballList = [.. Enumerable.Range(0, numPoints).Select(_ => projectionBall.Clone(playerThrowObject))];

    protected override void Draw(List<Vector3> arc)
    {
        for (var i = 0; i < ballList.Length; i++)
        {
            var dot = ballList[i];
            dot.Active = i < arc.Count;
            if (!dot.Active)
                continue;
            dot.Position = arc[i];
            var size = (1 + Vector3.Distance(arc[i], arc[0]) / TrueAt) / 2;
            dot.LocalScale = new(i == arc.Count - 1 ? size * LastIsLarger : size);
        }
    }
}
