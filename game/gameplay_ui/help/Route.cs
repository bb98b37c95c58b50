using Gloomhall_5;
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

    Component? stoppedBy;

    /// When he will probably set out, and when he last took a step along the way.
    float setsOutAt,
        walkedAt = float.NegativeInfinity;

    /// Where she would see him on the way; null if she wouldn't.
    Vector3? meetsHerAt;

    Route(Vector3 goal) => Goal = goal;

    /// <summary>The place of the thing that the way leads to.</summary>
    public Vector3 Goal { get; }

    /// <summary>Places along the way, about as far apart as footprints.</summary>
    public List<Vector3> Steps { get; private set; } = [];

    /// <summary>Index of the step that the player has come to.</summary>
    public int Reached { get; private set; }

    public float Metres => Navigation.Length(corners);

    /// <summary>Whether she would see him on the way.</summary>
    public bool MeetsHer => meetsHerAt != null;

    /// <summary>How likely that was when the way was found, from 0 to 1.</summary>
    public float Risk { get; private set; }

    /// <summary>Whether the way ends where he has to wait for her to go, and not at the thing.</summary>
    public bool IsPart { get; private set; }

    /// <summary>The padlock whose key the way leads to; null if it leads to something else.</summary>
    public Padlock? Unlocks { get; set; }

    /// <summary>The first padlock on the way that isn't itself what the way leads to; null if there is none.</summary>
    public Padlock? Padlock =>
        DoorManual.PadlockOn(corners) is { } padlock && Vector3.Distance(padlock.Position, Goal) > 2 ? padlock : null;

    public Padlock? PadlockAhead =>
        Padlock is { } next && Vector3.Distance(next.Position, Player.Position) < 3 && HisSight.Reaches(next.Object) ? next : null;

    /// <summary>Seconds until the player has probably set out, or goes on if he has stopped; 0 while he is walking.</summary>
    public float SetsOutAfter =>
        Time.Now - walkedAt < Pauses ? 0
        : Reached > 0 ? HerWay.Notices
        : MathF.Max(1, setsOutAt - Time.Now);

    /// Seconds without a step that still belong to walking, such as when he opens a door.
    const float Pauses = 2;

    /// <summary>Whether he has come to its end.</summary>
    public bool IsWalked => Vector3.Distance(Player.Position, corners[^1]) < 1.5f;

    /// <summary>The way to a hiding place makes no detour, because he has to get there before her.</summary>
    public static Route? To(HidingSpot spot)
    {
        var route = new Route(spot.spawnPoint.Position) { setsOutAt = Time.Now + HerWay.Notices };
        if (!route.Find(Player.Position, DoorManual.Barred()))
            return null;
        spot.TurnTowards(route.corners);
        return route.Divided();
    }

    /// <summary>The way to a thing avoids the room that she is in and the one that she is going to, if the detour is short.</summary>
    /// <param name="setsOutAfter">Seconds until he sets out; 0 if he is on his way.</param>
    /// <param name="isTold">Whether he has been told to go there already.</param>
    public static Route? To(Vector3 thing, float setsOutAfter, bool isTold)
    {
        var route = new Route(thing) { setsOutAt = Time.Now + setsOutAfter };
        var from = Player.Position;
        var barred = DoorManual.Barred();
        if (Room.At(from + Vector3.UnitY) == null && Room.At(thing) != null)
            barred.AddRange(DoorManual.WaysInOutOfView(MetresToADoorInView));
        Room? hers = Room.At(Hub.neighbor.Position + Vector3.UnitY),
            next = Room.At(Hub.neighbourController.NavAgent.Destination + Vector3.UnitY);
        foreach (var room in Hub.alertComponent.lineOfSight.SeesNobody ? [] : new[] { hers, next == hers ? null : next }.OfType<Room>())
            barred.AddRange(DoorManual.Into(room, MetresRoundHer));
        if (!route.Find(from, barred))
            return null;
        if (
            HerWay.Meets(route.corners, setsOutAfter, isTold) is { } meeting
            && !route.AvoidsHer(from, barred, meeting, setsOutAfter, isTold)
        )
        {
            route.Find(from, barred);
            route.meetsHerAt = meeting;
            route.Risk = HerWay.Risk(route.corners, out _, setsOutAfter: setsOutAfter);
        }
        return route.Divided();
    }

    /// <summary>As much of the way as he can go before she is gone; null if that isn't worth setting out for.
    /// It ends where she won't find him.</summary>
    public Route? UpToHer()
    {
        const float WorthIt = 6,
            Shorter = 5;
        const int MostTries = 3;
        var metresToHer = MathF.Min(MetresToHer, Navigation.MetresTo(corners, meetsHerAt!.Value));
        for (var tries = 1; tries <= MostTries && metresToHer - tries * Shorter is var metres and >= WorthIt; tries++)
        {
            var part = new Route(Goal) { IsPart = true, stoppedBy = stoppedBy };
            part.corners.AddRange(corners);
            part.turns.AddRange(turns);
            Navigation.EndAt(part.corners, metres);
            if (HerWay.Risk(part.corners, out _, setsOutAfter: HerWay.Notices, staysFor: HerWay.LongestWalk) == 0)
                return part.Divided();
        }
        return null;
    }

    bool Find(Vector3 from, List<Hurdle> barred)
    {
        var end = DoorManual.BeforeTheLock(Goal);
        Vector3?[] ends = [FootstepsGuideManager.instance?.FloorBelow(end), end];
        return ends.OfType<Vector3>()
            .Any(to => LeadsThroughAWindow(from, to, barred) || SafeWay.Find(from, to, barred, corners, turns, out stoppedBy));
    }

    /// Where every door on the way is bolted, he climbs through the nearest window instead. Returns false if he needn't, or can't.
    bool LeadsThroughAWindow(Vector3 from, Vector3 to, List<Hurdle> barred)
    {
        if (!DoorManual.IsBoltedBetween(from, to, barred))
            return false;
        foreach (var (near, far) in Hub.windowLockManager.WaysThrough().OrderBy(way => Vector3.Distance(from, way.Near)))
        {
            List<Vector3> onwards = [],
                turnsOnwards = [];
            if (
                DoorManual.IsBoltedBetween(from, near, barred)
                || DoorManual.IsBoltedBetween(far, to, barred)
                || !SafeWay.Find(from, near, barred, corners, turns, out stoppedBy)
                || stoppedBy != null
                || !SafeWay.Find(far, to, barred, onwards, turnsOnwards, out stoppedBy)
            )
                continue;
            corners.AddRange(onwards);
            turns.AddRange(turnsOnwards);
            return true;
        }
        return false;
    }

    /// Looks for a longer way round the rooms in which she would see him.
    bool AvoidsHer(Vector3 from, List<Hurdle> barred, Vector3 meeting, float setsOutAfter, bool isTold)
    {
        const int Rooms = 3;
        var longest = Metres + LongestDetour;
        var needsNoKey = Padlock?.KeyHeNeeds == null;
        var avoided = barred.ToList();
        Room? last = null;
        for (var i = 0; i < Rooms; i++)
        {
            var room = Room.At(meeting + Vector3.UnitY);
            avoided.AddRange(room == null || room == last ? [Across(meeting)] : DoorManual.Into(room, Round * LongestDetour));
            last = room;
            if (!Find(from, avoided) || Metres > longest || needsNoKey && Padlock?.KeyHeNeeds != null)
                return false;
            if (HerWay.Meets(corners, setsOutAfter, isTold) is not { } next)
                return true;
            meeting = next;
        }
        return false;
    }

    /// A padlock on the detour counts as metres too, so her room has to cost more than the longest detour.
    const float Round = 1.33f;

    /// The longest detour, in metres. It is longer if she would keep him waiting for long.
    static float LongestDetour =>
        Hub.wayPointMovement is { IsAtATask: true, SecondsToStay: var seconds } ? Math.Clamp(2 * seconds, 30, 90) : 30;

    /// Bars the way at a place in the garden, so that another one leads round the house.
    Hurdle Across(Vector3 place)
    {
        const float HalfAGarden = 5;
        var leg = Enumerable
            .Range(1, corners.Count - 1)
            .MinBy(i => Vector3.Distance(place, Geometry.NearestOfSegment(place, corners[i - 1], corners[i])));
        var aside = HalfAGarden * Vector3.Normalize(Vector3.Cross(Vector3.UnitY, corners[leg] - corners[leg - 1]));
        return new(place - aside, place + aside, Round * LongestDetour);
    }

    /// <summary>How far he would go before he comes into the room that she is in, or is just coming into; infinite if he doesn't,
    /// or is in there already.</summary>
    public float MetresToHer
    {
        get
        {
            const float JustAhead = 5;
            Room? hers = Room.At(Hub.neighbor.Position + Vector3.UnitY),
                next = Room.At(Hub.neighbourController.NavAgent.PlaceAfter(JustAhead) + Vector3.UnitY),
                his = Room.At(Player.Position + Vector3.UnitY);
            Rest(rest);
            var last = rest.FindIndex(place => Room.At(place + Vector3.UnitY) is { } room && room != his && (room == hers || room == next));
            return last < 0 ? float.PositiveInfinity : Navigation.Length(rest[..(last + 1)]);
        }
    }

    /// <summary>Whether she is in the room that the way leads to. He can see that on her picture.</summary>
    public bool EndsWithHer => Room.At(Goal + Vector3.UnitY) is { } room && room == Room.At(Hub.neighbor.Position + Vector3.UnitY);

    // -- while he is walking

    /// <summary>Whether the way still leads him there: he is on it, the thing hasn't moved, and no danger has come or gone.</summary>
    public bool LeadsTo(Vector3 place)
    {
        const float Elsewhere = 1.5f;
        return Vector3.Distance(place, Goal) < Elsewhere
            && !(stoppedBy is { } peril && SafeWay.IsOver(peril))
            && Navigation.Metres(Player.Position, Steps[Reached]) < Astray
            && !SafeWay.IsBetween(Player.Position, Steps[Reached]);
    }

    /// <summary>Fills a list with the rest of the way, from where he is.</summary>
    public void Rest(List<Vector3> way)
    {
        way.Clear();
        way.Add(Player.Position);
        for (var i = Reached + 1; i < Steps.Count; i++)
            way.Add(Steps[i]);
    }

    /// <summary>Whether the rest of the way comes in sight of the rest of hers, while she is walking about.</summary>
    public bool IsInHerWay
    {
        get
        {
            Rest(rest);
            return HerWay.IsCrossedBy(rest);
        }
    }

    /// <summary>Whether she would now see him on the rest of the way.</summary>
    public bool IsCrossed(bool hidesThere = false)
    {
        Rest(rest);
        // A few steps before a hiding place, nothing is better than to run on.
        const float FewSteps = 5;
        var isAlmostThere = hidesThere && Navigation.Length(rest) < FewSteps;
        meetsHerAt = isAlmostThere ? null : HerWay.Meets(rest, SetsOutAfter, isTold: true, hidesThere);
        if (hidesThere && rest.Exists(static step => Vector3.Distance(step, Hub.neighbor.Position) < HerWay.Beside))
            meetsHerAt = Hub.neighbor.Position;
        return MeetsHer;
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
        if (SetsOutAfter == 0 && Reached < Steps.Count - 1)
            HerWay.Walks(nearest > Reached ? Vector3.Distance(Steps[Reached], Steps[nearest]) : 0);
        if (nearest > Reached)
            walkedAt = Time.Now;
        Reached = nearest;
    }

    Route Divided()
    {
        Steps = [corners[0], .. FootstepsGuideManager.instance?.StepsAlong(corners, turns) ?? corners];
        return this;
    }
}
