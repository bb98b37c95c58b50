namespace PullTheString;

/// <summary>Swallows whatever falls in, and makes it grow again somewhere else. Nothing goes through twice.</summary>
public class Portal : Component
{
    public SceneEvent onPortalTrigger = new();

    /// <summary>Added to a thing's old size, to give the size that it grows towards. A thing only ever approaches that size,
    /// so without this it would never quite reach its old one.</summary>
    public float SizeMultiplier = 0.015f;
    public float TimeRequired = 4;

    /// <summary>Whether things come out up to a metre left or right of <see cref="LocalPosOfEnd"/> instead of at the destination.</summary>
    public bool isVectorLocalPos;
    public Vector3 LocalPosOfEnd;

    readonly List<SceneObject> caught = [];

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == PinTags.Ported || other.Body is not { IsFixed: false } || caught.Contains(other.Object))
            return;
        caught.Add(other.Object);
        onPortalTrigger.Invoke();
    }

    public void MoveObjectToPoint(SceneObject transform)
    {
        foreach (var thing in caught)
        {
            thing.Tag = PinTags.Ported;
            var size = thing.LocalScale;
            thing.Active = false;
            thing.LocalScale = default;
            thing.LocalPosition = isVectorLocalPos ? LocalPosOfEnd + new Vector3(Chance.Between(-1f, 1f), 0, 0) : transform.Position;
            Hold(thing, true);
            Run(Regrow(thing, size));
        }
        // These things are still growing. If they stayed in `caught`, the next call would take their current size for their full one.
        caught.Clear();
    }

    IEnumerator<Wait> Regrow(SceneObject thing, Vector3 size)
    {
        thing.Active = true;
        while (thing.Exists() && thing.LocalScale.X < size.X)
        {
            thing.LocalScale = Vector3.Lerp(thing.LocalScale, size + new Vector3(SizeMultiplier), MathF.Min(1, TimeRequired * Time.Delta));
            yield return Wait.NextFrame;
        }
        if (thing.Exists())
            Hold(thing, false);
    }

    static void Hold(SceneObject thing, bool isHeld)
    {
        thing.Get<Ribbon>()?.Enabled = !isHeld;
        if (thing.Get<Body>() is not { } body)
            return;
        body.IsFixed = isHeld;
        body.Velocity = body.Spin = default;
    }
}
