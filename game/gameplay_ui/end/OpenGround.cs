/// <summary>Places that the player can escape from: at least two routes lead away from each.</summary>
public static class OpenGround
{
    /// A way out must lead straight ahead for `Far` metres. Two ways out must be at least `Apart` degrees apart.
    const float Far = 2,
        Apart = 120;

    const int Directions = 12;

    static readonly Collider[] touched = new Collider[1];

    /// The thresholds of all locked doors. They are remembered, because while the teacher holds the player,
    /// a door may stand open for her, or be hidden while a film is playing.
    static List<Hurdle> locked = [];

    /// <summary>Returns the nearest open ground that the player can walk to, or <paramref name="place"/> if there is none.</summary>
    public static Vector3 Near(Vector3 place)
    {
        const float Step = 0.6f,
            Farthest = 6;
        locked = DoorManual.Locked();
        if (HasTwoWays(place))
            return place;
        for (var away = Step; away <= Farthest; away += Step)
        for (var i = 0; i < Directions; i++)
            if (Ahead(place, i, away) is { } found && IsNear(place, found, away * 2 + 1) && HasTwoWays(found))
                return found;
        return place;
    }

    /// <summary>Returns the open direction closest to the one the player is looking in, so that he doesn't face a wall.</summary>
    public static Vector3 WayOn(Vector3 place, Vector3 looks) =>
        Enumerable
            .Range(0, Directions)
            .Where(i => LeadsOn(place, i))
            .Select(Towards)
            .DefaultIfEmpty(looks)
            .MaxBy(way => Vector3.Dot(way, looks));

    static bool LeadsOn(Vector3 place, int direction) =>
        Ahead(place, direction, Far) is { } end && IsNear(place, end, Far * 1.2f) && !IsBarred(place, end);

    static Vector3 Towards(int direction) => Vector3.Transform(Vector3.UnitZ, Turn.Yaw(direction * 360f / Directions));

    static bool HasTwoWays(Vector3 place)
    {
        const float Elbows = 0.35f;
        if (Physics.InSphere(place + Vector3.UnitY * 0.6f, Elbows, touched, Layers.Mask(Constant.LAYER.DOOR)) > 0)
            return false;
        const int Between = (int)(Apart / 360 * Directions);
        Span<bool> isFree = stackalloc bool[Directions];
        for (var i = 0; i < Directions; i++)
            isFree[i] = LeadsOn(place, i);
        for (var i = 0; i < Directions; i++)
        for (var between = Between; between <= Directions / 2; between++)
            if (isFree[i] && isFree[(i + between) % Directions])
                return true;
        return false;
    }

    static Vector3? Ahead(Vector3 place, int direction, float metres) => Navigation.Nearest(place + Towards(direction) * metres, 0.3f);

    static bool IsNear(Vector3 from, Vector3 to, float metres)
    {
        var way = new List<Vector3>();
        return Navigation.Path(from, to, way) && Navigation.Length(way) <= metres && !locked.Exists(door => door.IsCrossed(way));
    }

    /// <summary>Whether a door blocks the route: navigation ignores doors, even an open one that stands across the path.</summary>
    static bool IsBarred(Vector3 from, Vector3 to) =>
        Physics.Ray(from + Vector3.UnitY * 0.5f, to - from, Vector3.Distance(from, to), Layers.Mask(Constant.LAYER.DOOR)) != null;
}
