namespace Gloomhall_5;

/// <summary>Tells whether the player could walk up to a thing, see it and take it.</summary>
static class Fetching
{
    const float EyeHeight = 1.05f,
        Farthest = 2.7f;

    static readonly List<Vector3> way = [];

    /// <param name="from">Where he sets out.</param>
    public static bool IsPossible(SceneObject thing, Vector3 from)
    {
        var middle = thing.InChildren<Collider>()?.WorldBounds.Center ?? thing.Position;
        var notPeople = ~Layers.Mask(Constant.LAYER.PLAYER, Constant.LAYER.TEACHER);
        foreach (var below in (ReadOnlySpan<float>)[0.3f, 1.8f])
        foreach (var away in (ReadOnlySpan<float>)[0.7f, 1.4f, 2.1f])
            for (var degrees = 0; degrees < 360; degrees += 30)
            {
                var near = middle + Vector3.Transform(new Vector3(0, -below, away), Turn.Yaw(degrees));
                if (Navigation.Nearest(near, 1) is not { } ground)
                    continue;
                var eye = ground + Vector3.UnitY * EyeHeight;
                if (
                    Physics.Ray(eye, middle - eye, Farthest, notPeople) is { } seen
                    && IsItOrAThing(seen)
                    && Navigation.Path(from, ground, way)
                )
                    return true;
            }
        return false;

        // What lies on it can be taken away.
        bool IsItOrAThing(RayHit seen) =>
            seen.Object.IsInside(thing) || seen.Object.Get<ItemCollection>() != null && Vector3.Distance(seen.Point, middle) < 0.5f;
    }
}
