namespace Tests;

/// Everything that the cat does with keys and mouse besides walking.
public sealed partial class Pilot
{
    /// <summary>Turns the view to a point that can move.</summary>
    public Pilot AimsAt(Func<Vector3> point)
    {
        for (var i = 0; i < 40 && TurnsTowards(point()) > 2; i++)
            Step();
        return this;
    }

    /// <summary>Faces a place and jumps, holding W until a moment after the landing, as a player does.</summary>
    public Pilot JumpsAt(Vector3 place, Func<bool> isInTheAir)
    {
        AimsAt(() => place);
        Keeps(Key.W, true);
        Presses(Key.Space).WaitsUntil(() => !isInTheAir(), 3).Waits(0.15f);
        Halts();
        return Waits(0.3f);
    }

    /// <summary>Walks straight towards one point after the other, as a player
    /// does who has only a trail to go by, until there is none.</summary>
    public Pilot FollowsTrail(Func<Vector3?> next, float within = 40)
    {
        for (var end = Time.RealNow + within; next() is { } point; Step())
        {
            if (Time.RealNow > end)
                throw Fails($"Is stuck on the trail at {Feet:0.00}, on the way to {point:0.00}");
            HeadsFor(point);
        }
        Halts();
        return Finishes();
    }

    /// <summary>Follows something that moves, until the condition holds.</summary>
    public Pilot Follows(SceneObject thing, Func<bool> until, float within = 60)
    {
        var plansAt = 0f;
        for (var end = Time.RealNow + within; !until(); Step())
        {
            if (Time.RealNow > end)
                throw Fails($"Followed {thing.Path} in vain, to {thing.Position:0.0}");
            if (
                Time.RealNow >= plansAt
                && Navigation.Nearest(Feet, 1.5f) is { } start
                && Navigation.Nearest(thing.Position, 2.5f) is { } goal
            )
            {
                Navigation.Path(start, goal, way);
                plansAt = Time.RealNow + 1;
            }
            while (way.Count > 0 && Flat(way[0] - Feet).Length() < CornerReached)
                way.RemoveAt(0);
            HeadsFor(way.Count > 0 ? way[0] : thing.Position);
        }
        Halts();
        return Finishes();
    }
}
