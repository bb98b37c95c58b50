using System.Numerics;

namespace Engine;

/// <summary>A change that a tween makes. It starts from the current state, and can show any point on the way to the goal.</summary>
abstract class Change
{
    /// <summary>
    /// Called once, when the tween begins to move. Returns the distance to cover, in the units used for the tween's speed.
    /// </summary>
    public abstract float Begin();

    public abstract void Show(float share);

    /// <summary>Called when the tween is stopped early. Everything stays as it is at that moment; only a shake returns to rest.</summary>
    public virtual void BreakOff() { }
}

/// <summary>Changes the position or size of an object, or the position of a widget. Axes whose goal is NaN are left alone.</summary>
sealed class Shift(SceneObject target, Vector3 to, Func<SceneObject, Vector3> get, Action<SceneObject, Vector3> set) : Change
{
    Vector3 from;

    public override float Begin()
    {
        from = get(target);
        return Vector3.Distance(from, Whole(to, from));
    }

    public override void Show(float share) => set(target, Whole(Vector3.Lerp(from, to, share), get(target)));

    static Vector3 Whole(Vector3 value, Vector3 otherwise) =>
        new(
            float.IsNaN(value.X) ? otherwise.X : value.X,
            float.IsNaN(value.Y) ? otherwise.Y : value.Y,
            float.IsNaN(value.Z) ? otherwise.Z : value.Z
        );
}

sealed class Swing(SceneObject target, Vector3 to, bool local) : Change
{
    Vector3 from,
        way;

    public override float Begin()
    {
        from = local ? target.LocalAngles : target.Angles;
        // Angles that are read back from a rotation flip when the pitch passes 90 degrees.
        // Each rotation can be written in two ways, so this uses the one closer to the goal.
        var folded = new Vector3(180 - from.X, from.Y + 180, from.Z + 180);
        if (Way(folded).LengthSquared() < Way(from).LengthSquared())
            from = folded;
        way = Way(from);
        return way.Length();
    }

    public override void Show(float share)
    {
        var angles = share == 1 ? to : from + way * share;
        if (local)
            target.LocalAngles = angles;
        else
            target.Angles = angles;
    }

    Vector3 Way(Vector3 start) => new(Way(start.X, to.X), Way(start.Y, to.Y), Way(start.Z, to.Z));

    static float Way(float start, float end) => MathF.Abs(end) >= 360 ? end - start : Turn.Signed(end - start);
}

sealed class Count(Vector4 from, Vector4 to, Action<Vector4> set) : Change
{
    public override float Begin() => Vector4.Distance(from, to);

    public override void Show(float share) => set(Vector4.Lerp(from, to, share));
}

/// <summary>Adds random offsets that die away. Other movements of the object during the shake still take effect.</summary>
sealed class Shake(SceneObject target, Vector3 amount, Func<SceneObject, Vector3> get, Action<SceneObject, Vector3> set) : Change
{
    Vector3 rest,
        shown;

    public override float Begin()
    {
        rest = shown = get(target);
        return amount.Length();
    }

    public override void Show(float share)
    {
        rest += get(target) - shown;
        set(target, share is <= 0 or >= 1 ? rest : rest + Offset(amount, share));
        shown = get(target);
    }

    public override void BreakOff() => Show(1);

    public static Vector3 Offset(Vector3 amount, float share) =>
        amount * (1 - share) * new Vector3(Chance.Between(-1f, 1f), Chance.Between(-1f, 1f), Chance.Between(-1f, 1f));
}

/// <summary>Shakes the object's rotation about its own axes.</summary>
sealed class Rattle(SceneObject target, Vector3 degrees) : Change
{
    Quaternion rest,
        shown,
        offset = Quaternion.Identity;

    public override float Begin()
    {
        rest = shown = target.LocalRotation;
        return degrees.Length();
    }

    public override void Show(float share)
    {
        if (target.LocalRotation != shown)
            rest = Quaternion.Normalize(target.LocalRotation * Quaternion.Inverse(offset));
        offset = share is <= 0 or >= 1 ? Quaternion.Identity : Turn.Of(Shake.Offset(degrees, share));
        target.LocalRotation = shown = rest * offset;
    }

    public override void BreakOff() => Show(1);
}

/// <summary>Calls an action at a given moment of the tween.</summary>
sealed class Moment(Action? action) : Change
{
    public override float Begin() => 0;

    public override void Show(float share) => action?.Invoke();
}
