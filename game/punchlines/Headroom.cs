/// <summary>Finds a place where things can fall on somebody without touching anything on the way down.</summary>
public static class Headroom
{
    const float AboveHer = 2,
        Height = 2.75f,
        Width = 0.6f;

    /// <summary>Returns the nearest place that the teacher can reach in a step or two and that has enough room above it,
    /// or <paramref name="from"/> if there is none.</summary>
    public static Vector3 Near(Vector3 from, SceneObject her)
    {
        var sight = new Sightlines();
        sight.Gather(from, 4, ~Layers.Mask(Constant.LAYER.PLAYERVISIBLELAYER), model => model.Object.IsInside(her));
        if (IsFreeAbove(from, sight))
            return from;
        foreach (var away in (ReadOnlySpan<float>)[0.8f, 1.3f, 1.8f, 2.3f])
            for (var yaw = 0; yaw < 360; yaw += 30)
            {
                var at = from + Vector3.Transform(Vector3.UnitZ * away, Turn.Yaw(yaw));
                if (
                    Navigation.Nearest(at, 0.15f) is { } floor
                    && IsFreeAbove(floor, sight)
                    && sight.IsFree(from + Vector3.UnitY, floor + Vector3.UnitY)
                )
                    return floor;
            }
        return from;
    }

    static bool IsFreeAbove(Vector3 floor, Sightlines sight)
    {
        // Checks along diagonals, because the rim of something could slip through between vertical lines.
        for (var yaw = 0; yaw < 180; yaw += 45)
        {
            var aside = Vector3.Transform(Vector3.UnitX * Width, Turn.Yaw(yaw));
            Vector3 low = floor + Vector3.UnitY * AboveHer,
                high = floor + Vector3.UnitY * Height;
            if (
                !sight.IsFree(low - aside, high + aside)
                || !sight.IsFree(low + aside, high - aside)
                || !sight.IsFree(low + aside, high + aside)
            )
                return false;
        }
        return true;
    }
}
