/// <summary>Draws the arc of the next throw as a row of dots, with a big one where it lands.
/// While an arrow shows whom to hit, their colour tells whether the throw will, or whether somebody is in the way.</summary>
public class DrawProjection : ThrowArc
{
    /// <summary>The distance in metres at which a dot has the size of its template.
    /// Dots further away are larger, so that all can be seen.</summary>
    const float TrueAt = 3,
        LastIsLarger = 2.2f;

    [Required]
    public SceneObject playerThrowObject = null!,
        projectionBall = null!;

    /// <summary>The material of all dots.</summary>
    [Required]
    public Material dots = null!;

    static readonly Color anywhere = "0A55F0",
        misses = "FF2A18";

    /// <summary>The colour while the throw will hit the person with the arrow.</summary>
    public static readonly Color Hits = "08A01C";

    /// <summary>The colour that tells whether the throw will hit the person with the arrow, or null while there is no such arrow.</summary>
    public Color? Promise
    {
        get
        {
            if (!isAiming || badStundent.HintManager.instance?.Victim is not { } victim)
                return null;
            return EndsOn == victim ? Hits : misses;
        }
    }

    [Fresh]
    public SceneObject[] ballList = [];

    protected override void OnWake() => ballList = [.. Enumerable.Range(0, numPoints).Select(_ => projectionBall.Clone(playerThrowObject))];

    protected override void Draw(List<Vector3> arc)
    {
        dots.Tint = Promise ?? anywhere;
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
