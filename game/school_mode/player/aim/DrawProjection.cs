using badStundent;

/// <summary>Draws the arc of the next throw as a row of dots, with a big one where it lands.
/// While he aims at somebody whom a task means, or an arrow shows whom to hit, their colour tells whether the throw will count.</summary>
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

    static readonly Color anywhere = "0A55F0";

    /// <summary>The colours of a throw that will count for the task, and of one that won't.</summary>
    public static readonly Color Hits = "08A01C",
        Misses = "FF2A18";

    /// <summary>The colour that tells whether the throw will count for the task that he means,
    /// or null if he means none, or if it depends on how people walk on.</summary>
    public Color? Promise
    {
        get
        {
            // A device may have taken the item out of his hand just now.
            if (!isAiming || cannonController.throwablePrefab?.Get<PickableItem>() is not { } item)
                return null;
            var arrow = badStundent.HintManager.instance?.Victim;
            var task = item.TaskMeaning(cannonController.Meant) ?? item.TaskMeaning(arrow);
            if (task == null && arrow == null)
                return null;
            var counting = 0;
            foreach (var thing in MayHit)
                if (thing == arrow || task != null && item.CountsFor(task, thing))
                    counting++;
            if (counting == 0)
                return MayBounceOnto(cannonController.Meant ?? arrow) ? (Color?)null : Misses;
            if (Touches == null || counting < MayHit.Count)
                return null;
            // An arrow tells him to hit one person. On anybody else, green would contradict it, even if that hit counted too.
            return arrow == null || EndsOn == arrow ? Hits : (Color?)null;
        }
    }

    /// <summary>Returns whether the throw lands so near somebody that it may bounce onto him or her, which counts too.</summary>
    bool MayBounceOnto(SceneObject? person)
    {
        const float Near = 1;
        return Touches is { } place && person != null && Vector3.Distance(place with { Y = 0 }, person.Position with { Y = 0 }) < Near;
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
