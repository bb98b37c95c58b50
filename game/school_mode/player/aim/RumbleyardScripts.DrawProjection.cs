namespace RumbleyardScripts;

/// <summary>Draws the arc of the next throw as a line, with an arrowhead where it ends.</summary>
public class DrawProjection : ThrowArc
{
    [Required]
    public Ribbon lineRenderer = null!;

    /// <summary>The arrowhead, which narrows to a point.</summary>
    [Required]
    public Ribbon head = null!;

    public Ribbon? fullLine,
        halfLine;
    public int fullPoints = 200,
        halfPoints = 80;
    public float arrowhead = 0.5f;

    public void HalfOrFullProjection(bool status)
    {
        lineRenderer.Points.Clear();
        lineRenderer = status ? fullLine! : halfLine!;
        numPoints = status ? fullPoints : halfPoints;
    }

    protected override void Draw(List<Vector3> arc)
    {
        var points = lineRenderer.Points;
        points.Clear();
        points.AddRange(arc);
        head.Points.Clear();
        if (arc.Count < 2)
            return;
        // On a short arc, a long arrowhead would reach back to his hand.
        const float LargestShare = 0.3f;
        var end = arc[^1];
        var length = MathF.Min(arrowhead, Vector3.Distance(arc[0], end) * LargestShare);
        head.Points.Add(end + Vector3.Normalize(arc[^2] - end) * length);
        head.Points.Add(end);
        head.Width = length;
        head.Color = head.EndColor = lineRenderer.EndColor;
    }
}
