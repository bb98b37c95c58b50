/// <summary>Ground from which one can run: at least two ways lead on from it.</summary>
public static class OpenGround
{
    /// Metres that a way has to lead on, straight ahead, and the least angle between two that don't end in the same corner.
    const float Far = 2,
        Apart = 120;

    const int Directions = 12;

    static readonly Collider[] touched = new Collider[1];

    /// <summary>The nearest such place that one can walk to; where there is none, the same one.</summary>
    public static Vector3 Near(Vector3 place)
    {
        const float Step = 0.6f,
            Farthest = 6;
        if (HasTwoWays(place))
            return place;
        for (var away = Step; away <= Farthest; away += Step)
        for (var i = 0; i < Directions; i++)
            if (Ahead(place, i, away) is { } found && IsNear(place, found, away * 2 + 1) && HasTwoWays(found))
                return found;
        return place;
    }

    static bool HasTwoWays(Vector3 place)
    {
        const float Elbows = 0.35f;
        if (Physics.InSphere(place + Vector3.UnitY * 0.6f, Elbows, touched, Layers.Mask(Constant.LAYER.DOOR)) > 0)
            return false;
        const int Between = (int)(Apart / 360 * Directions);
        Span<bool> isFree = stackalloc bool[Directions];
        for (var i = 0; i < Directions; i++)
            isFree[i] = Ahead(place, i, Far) is { } end && IsNear(place, end, Far * 1.2f) && !IsBarred(place, end);
        for (var i = 0; i < Directions; i++)
        for (var between = Between; between <= Directions / 2; between++)
            if (isFree[i] && isFree[(i + between) % Directions])
                return true;
        return false;
    }

    static Vector3? Ahead(Vector3 place, int direction, float metres) =>
        Navigation.Nearest(place + Vector3.Transform(Vector3.UnitZ * metres, Turn.Yaw(direction * 360f / Directions)), 0.3f);

    static bool IsNear(Vector3 from, Vector3 to, float metres)
    {
        var way = new List<Vector3>();
        return Navigation.Path(from, to, way) && Navigation.Length(way) <= metres;
    }

    /// <summary>Ways lead through doors, also where a leaf stands open across them.</summary>
    static bool IsBarred(Vector3 from, Vector3 to) =>
        Physics.Ray(from + Vector3.UnitY * 0.5f, to - from, Vector3.Distance(from, to), Layers.Mask(Constant.LAYER.DOOR)) != null;
}
