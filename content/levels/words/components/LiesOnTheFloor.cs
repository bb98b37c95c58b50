using Content.HouseParts;

namespace Content.Levels;

/// <summary>Keeps a footprint on the floor. On stairs, it lies on a tread, not on the invisible slope that people walk on.</summary>
sealed class LiesOnTheFloor : Component
{
    const float Lift = 0.022f,
        Reach = 0.5f;

    Vector3 lies;

    protected override void OnFrame()
    {
        // Nothing to do until the guide that lays the trail has moved this footprint.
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
