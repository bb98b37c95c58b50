using Content.HouseParts;

namespace Content.Levels;

/// <summary>A footprint: it lies on the floor, and on stairs on a tread, not on the slope that one walks over their edges.</summary>
sealed class LiesOnTheFloor : Component
{
    const float Lift = 0.022f,
        Reach = 0.5f;

    Vector3 lies;

    protected override void OnFrame()
    {
        // Whoever lays it turns it again when he lays the next.
        if (Position == lies)
            return;
        if (Navigation.Nearest(Position, Reach) is { } floor)
            Position = Position with { Y = (IsOnStairs(floor) ? TreadBelow(floor.Y) : floor.Y) + Lift };
        lies = Position;
    }

    static bool IsOnStairs(Vector3 floor) =>
        Navigation.Nearest(floor + 0.1f * Vector3.UnitZ, Reach) is { } north && MathF.Abs(north.Y - floor.Y) > 0.03f;

    static float TreadBelow(float height) => MathF.Floor(height / (float)Plan.Stairs.Rise) * (float)Plan.Stairs.Rise;
}
