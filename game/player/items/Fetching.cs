namespace Gloomhall_5;

/// <summary>Finds out whether the player could walk up to an object, see it and take it, and from where.
/// He can't take anything behind a locked door.</summary>
static class Fetching
{
    const float EyeHeight = 1.05f,
        Farthest = 2.7f;

    static readonly List<Vector3> way = [];

    /// <param name="from">Where the player starts to walk.</param>
    public static bool IsPossible(SceneObject thing, Vector3 from)
    {
        var middle = thing.InChildren<Collider>()?.WorldBounds.Center ?? thing.Position;
        var barred = DoorManual.Barred();
        var notPeople = ~Layers.Mask(Constant.LAYER.PLAYER, Constant.LAYER.TEACHER);
        foreach (var below in (ReadOnlySpan<float>)[0.3f, 1.8f])
        foreach (var away in (ReadOnlySpan<float>)[0.7f, 1.4f, 2.1f])
            for (var degrees = 0; degrees < 360; degrees += 30)
            {
                var near = middle + Vector3.Transform(new Vector3(0, -below, away), Turn.Yaw(degrees));
                if (Navigation.Nearest(near, 1) is not { } ground)
                    continue;
                var eye = ground + Vector3.UnitY * EyeHeight;
                if (Physics.Ray(eye, middle - eye, Farthest, notPeople) is { } seen && IsItOrAThing(seen) && IsOpen(from, ground, barred))
                    return true;
            }
        return false;

        // An item in front of the object doesn't block the view of it, because the player can take that item away.
        bool IsItOrAThing(RayHit seen) =>
            seen.Object.IsInside(thing) || seen.Object.Get<ItemCollection>() != null && Vector3.Distance(seen.Point, middle) < 0.5f;
    }

    /// <summary>Returns a spot on the ground up to 1.7 m ahead of him, with no locked door in between.</summary>
    public static Vector3 Before(Vector3 feet, Vector3 towards)
    {
        const float Steps = 1.7f;
        feet = Navigation.Nearest(feet, 2) ?? feet;
        var ahead = (towards - feet) with { Y = 0 };
        return
            Navigation.Nearest(feet + ahead * (Steps / MathF.Max(ahead.Length(), Steps)), 0.2f) is { } ground
            && IsOpen(feet, ground, DoorManual.Barred())
            ? ground
            : feet;
    }

    static bool IsOpen(Vector3 from, Vector3 to, List<Hurdle> barred) =>
        Navigation.Path(from, to, way, barred) && !barred.Exists(door => door.IsCrossed(way));
}
