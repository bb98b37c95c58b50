using static InLevel;

/// <summary>A way for the player to walk, round dangers and, if possible, round the teacher.</summary>
public sealed class Route
{
    /// The longest detour, in metres, to avoid the room that the teacher is in.
    const float MetresRoundHer = 40;

    /// The longest detour, in metres, to enter the house by a door that the player can see.
    const float MetresToADoorInView = 3;

    /// How many metres he may stray from the way.
    const float Astray = 4;

    readonly List<Vector3> corners = [],
        turns = [],
        rest = [];

    readonly Vector3 to;
    Component? stoppedBy;

    Route(Vector3 to) => this.to = to;

    /// <summary>Places along the way, about as far apart as footprints.</summary>
    public List<Vector3> Steps { get; private set; } = [];

    /// <summary>Index of the step that the player has come to.</summary>
    public int Reached { get; private set; }

    public float Metres => Navigation.Length(corners);

    /// <summary>Whether she would see him on the way.</summary>
    public bool MeetsHer { get; private set; }

    /// <summary>The way to a hiding place makes no detour, because he has to get there before her.</summary>
    public static Route? To(HidingSpot spot)
    {
        var route = new Route(spot.spawnPoint.Position);
        if (!route.Find(Player.Position, DoorManual.Barred()))
            return null;
        spot.TurnTowards(route.corners);
        return route.Divided();
    }

    /// <summary>The way to a thing avoids the room that she is in and the one that she is going to, if the detour is short.</summary>
    /// <param name="isOnHisWay">Whether he has set out already.</param>
    public static Route? To(Vector3 thing, bool isOnHisWay)
    {
        var route = new Route(thing);
        var from = Player.Position;
        var barred = DoorManual.Barred();
        if (Room.At(from + Vector3.UnitY) == null && Room.At(thing) != null)
            barred.AddRange(DoorManual.WaysInOutOfView(MetresToADoorInView));
        Room? hers = Room.At(Hub.neighbor.Position + Vector3.UnitY),
            next = Room.At(Hub.neighbourController.NavAgent.Destination + Vector3.UnitY);
        foreach (var room in new[] { hers, next == hers ? null : next }.OfType<Room>())
            barred.AddRange(DoorManual.Into(room, MetresRoundHer));
        if (!route.Find(from, barred))
            return null;
        if (HerWay.Meets(route.corners, isOnHisWay: isOnHisWay) is { } meeting && !route.AvoidsHer(from, barred, meeting, isOnHisWay))
            route.MeetsHer = route.Find(from, barred);
        return route.Divided();
    }

    bool Find(Vector3 from, List<Hurdle> barred)
    {
        var end = DoorManual.BeforeTheLock(to);
        return FloorBelow(end) is { } floor && SafeWay.Find(from, floor, barred, corners, turns, out stoppedBy)
            || SafeWay.Find(from, end, barred, corners, turns, out stoppedBy);
    }

    /// <summary>Searches below the target, because a picture on a wall is nearer to the floor above than to its own floor.</summary>
    static Vector3? FloorBelow(Vector3 target) => FootstepsGuideManager.instance?.FloorBelow(target);

    /// Looks for a longer way round the rooms in which she would see him.
    bool AvoidsHer(Vector3 from, List<Hurdle> barred, Vector3 meeting, bool isOnHisWay)
    {
        const int Rooms = 3;
        const float LongestDetour = 20;
        var longest = Metres + LongestDetour;
        var avoided = barred.ToList();
        Room? last = null;
        for (var i = 0; i < Rooms; i++)
        {
            if (Room.At(meeting + Vector3.UnitY) is not { } room || room == last)
                return false;
            last = room;
            avoided.AddRange(DoorManual.Into(room, MetresRoundHer));
            if (!Find(from, avoided) || Metres > longest)
                return false;
            if (HerWay.Meets(corners, isOnHisWay: isOnHisWay) is not { } next)
                return true;
            meeting = next;
        }
        return false;
    }

    public bool Passes(Room room) => corners.Exists(corner => Room.At(corner + Vector3.UnitY) == room);

    // -- while he is walking

    /// <summary>Whether the way still leads him there: he is on it, the thing hasn't moved, and no danger has come or gone.</summary>
    public bool LeadsTo(Vector3 place)
    {
        const float Elsewhere = 1.5f;
        return Vector3.Distance(place, to) < Elsewhere
            && !(stoppedBy is { } peril && SafeWay.IsOver(peril))
            && Vector3.Distance(Steps[Reached], Player.Position) < Astray
            && !SafeWay.IsBetween(Player.Position, Steps[Reached]);
    }

    /// <summary>Whether she would now see him on the rest of the way.</summary>
    public bool IsCrossed()
    {
        rest.Clear();
        rest.Add(Player.Position);
        rest.AddRange(Steps.Skip(Reached + 1));
        return MeetsHer = HerWay.Crosses(rest, isOnHisWay: true);
    }

    /// <summary>Looks only at the steps next to the last one, because others may be near but behind a wall.</summary>
    public void Follow()
    {
        const int Beside = 3;
        var he = Player.Position;
        var nearest = Reached;
        for (var i = Math.Max(0, Reached - Beside); i <= Reached + Beside && i < Steps.Count; i++)
            if (Vector3.Distance(Steps[i], he) < Vector3.Distance(Steps[nearest], he))
                nearest = i;
        Reached = nearest;
    }

    Route Divided()
    {
        Steps = [corners[0], .. FootstepsGuideManager.instance?.StepsAlong(corners, turns) ?? corners];
        return this;
    }
}
