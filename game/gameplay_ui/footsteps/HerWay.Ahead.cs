using static InLevel;

/// Where she will be after some seconds, and what she can see from there.
public static partial class HerWay
{
    /// How near to him she stops when she visits him.
    const float EndsHerVisit = 4;

    /// How near to a door she and he open it.
    const float AtTheDoor = 1.2f;

    /// <summary>Metres from her within which she notices him even behind her.</summary>
    public const float Beside = 1.5f;

    /// Her way to the place of her task, and on to the next one if it is known.
    static readonly List<Vector3> hers = [];

    static readonly List<Vector3> onwards = [];

    /// How many metres along her way she stops to do her task, and for how many seconds. The first is 0 if she is there already.
    static float stopsAfter,
        stopsFor;

    /// The places of the tasks at which she stops and at which her way ends; null if she isn't going to any.
    static SceneObject? stopsAt,
        endsAt;

    /// The closed doors, and after how many metres of her way and of his they will be opened. Nobody sees through them until then.
    static List<(Hurdle Door, float Hers, float His)> shut = [];

    /// How far the two have come by the moment that is looked at.
    static float sheWalked,
        heWalked;

    /// Where she is at that moment, the way she looks, and the way she looked just before.
    static Vector3 at,
        heading,
        faced;

    /// The room that she came from; null once she has left it.
    static Room? comesFrom;

    /// Whether she is getting up, and nobody knows where she is going.
    static bool mayGoAnywhere;

    /// Whether she is coming to see him, and whether she is looking round for him.
    static bool visits,
        looksRound;

    /// Metres that she walks in a second. Even while a page holds her, this is how fast she will be.
    static float Pace
    {
        get
        {
            var agent = Hub.neighbourController.NavAgent;
            return MathF.Max(1, agent.IsStopped ? Hub.wayPointMovement.NeighbourNavMeshSpeed : agent.Speed);
        }
    }

    // -- where she goes

    /// Finds out where she is going, and which doors the two will open on the way.
    static void Foretell(List<Vector3> his)
    {
        var (she, day) = (Hub.neighbourController, Hub.wayPointMovement);
        she.NavAgent.Foretell(hers);
        (stopsAfter, stopsFor, stopsAt, endsAt, visits) = (0, 0, null, null, false);
        if (she.Doing == Doing.Visiting)
            StopBeforeHim();
        // She has lost him. She stands there and looks round, although she was on her way somewhere.
        else if (she.Doing == Doing.Pausing)
            hers.RemoveRange(1, hers.Count - 1);
        if (WayPointMovement.Call is { } call)
            TurnTo(call.Place, call.SetsOutAfter);
        else if (day.SecondsToVisit is var seconds && seconds < MathF.Min(WayPointMovement.LastSeconds, day.SecondsToStay))
        {
            TurnTo(his[0], after: seconds);
            StopBeforeHim();
        }
        else if (hers.Count == 1 && float.IsFinite(day.SecondsToStay))
            TurnTo(day.NextPlace, after: day.SecondsToStay);
        else if (hers.Count > 1 && she.Doing == Doing.Working && day.nextTask.IfExists() is { } task)
        {
            stopsAt = endsAt = task.Object;
            // Her path ends beside her chair, where she would see something else.
            hers.Add(task.Position);
            if (!day.StaysForGood)
                TurnTo(day.NextPlace, after: Navigation.Length(hers) / Pace + day.SecondsAt(task));
        }
        else if (hers.Count > 1 && she.Doing == Doing.Answering)
            endsAt = day.distractPoint.IfExists()?.Object;

        shut = [.. from door in DoorManual.Shut() select (door, OpensAfter(door), door.MetresTo(his))];
        (sheWalked, heWalked) = (0, 0);
        (at, heading) = (hers[0], she.Object.Forward);
        comesFrom = Room.At(at + Vector3.UnitY);
        // If she is only crossing the room to her place in it, she sees everybody there.
        var isWalking = hers.Count > 1 && (stopsAfter > 0 || stopsFor == 0);
        if (isWalking && comesFrom == Room.At(Navigation.PointAt(hers, stopsAfter > 0 ? stopsAfter : float.MaxValue) + Vector3.UnitY))
            comesFrom = null;
    }

    /// How long it takes her to come to where she sees somebody on this route; infinite if she won't on her way to the lure.
    static float SecondsTillSheSees(List<Vector3> his, Vector3 lure, float pace)
    {
        if (!Navigation.Path(Hub.neighbor.Position, lure, hers))
            return float.PositiveInfinity;
        shut = [.. from door in DoorManual.Shut() select (door, door.MetresTo(hers), door.MetresTo(his))];
        (comesFrom, looksRound, mayGoAnywhere) = (null, false, false);
        var length = Navigation.Length(hers);
        if (MetresTillSheSees(his, length) is var metres && float.IsFinite(metres))
            return metres / pace;
        (at, looksRound) = (hers[^1], true);
        return SeesAnyOf(his) ? length / pace : float.PositiveInfinity;
    }

    /// How far she walks, looking ahead, before she sees somebody on this route; infinite if she doesn't before the end.
    static float MetresTillSheSees(List<Vector3> his, float end)
    {
        for (sheWalked = 0; sheWalked < end; sheWalked += Stride)
        {
            at = Navigation.PointAt(hers, sheWalked);
            if (Navigation.PointAt(hers, sheWalked + Stride) - at is var ahead && ahead.Length() > 0.1f)
                heading = Vector3.Normalize(ahead with { Y = 0 });
            faced = heading;
            if (SeesAnyOf(his))
                return sheWalked;
        }
        return float.PositiveInfinity;
    }

    /// Whether she sees some place on the route at the moment that is looked at.
    static bool SeesAnyOf(List<Vector3> his)
    {
        var length = Navigation.Length(his);
        for (heWalked = 0; heWalked < length + Stride; heWalked += Stride)
            if (SeesNow(Navigation.PointAt(his, heWalked)))
                return true;
        return false;
    }

    /// Metres between two places that are looked at on a route.
    const float Stride = 1;

    /// After how many metres of her way a door opens. If she visits him, she also opens the one in front of which she stops.
    static float OpensAfter(Hurdle door) =>
        visits && Vector3.Distance((door.From + door.To) / 2, hers[^1]) < AtTheDoor ? Navigation.Length(hers) : door.MetresTo(hers);

    static void TurnTo(SceneObject? task, float after)
    {
        if (task != null && TurnTo(task.Position, after))
            endsAt = task;
    }

    /// <summary>After so many seconds she turns to another place, wherever she is by then.</summary>
    static bool TurnTo(Vector3 place, float after)
    {
        if (hers.Count > 1)
            Navigation.EndAt(hers, MathF.Max(1, Pace * after));
        if (!Navigation.Path(hers[^1], place, onwards))
            return false;
        stopsAfter = Navigation.Length(hers);
        (stopsFor, endsAt) = (MathF.Max(0, after - stopsAfter / Pace), null);
        hers.AddRange(onwards);
        return true;
    }

    static void StopBeforeHim()
    {
        visits = true;
        Navigation.EndAt(hers, MathF.Max(0, Navigation.Length(hers) - EndsHerVisit));
    }

    /// Finds out where she will be after some seconds, and which way she will look. Call this for one moment after the other.
    static void LookAhead(float seconds)
    {
        const float ToPass = 6;
        sheWalked = MathF.Min(Pace * seconds, MathF.Max(stopsAfter, Pace * (seconds - stopsFor)));
        var before = at;
        (at, faced) = (Navigation.PointAt(hers, sheWalked), heading);
        if (Vector3.Distance(at, before) > 0.1f)
            heading = Vector3.Normalize((at - before) with { Y = 0 });
        else if (seconds > 0 && (at == hers[^1] ? endsAt : stopsAt) is { } task)
            heading = task.Forward;
        if (Room.At(at + Vector3.UnitY) != comesFrom)
            comesFrom = null;
        var left = Hub.wayPointMovement.SecondsToStay;
        looksRound = Hub.neighbourController.Doing == Doing.Pausing ? sheWalked == 0 : visits && at == hers[^1];
        mayGoAnywhere = hers.Count == 1 && seconds > left - 1 && seconds < left + ToPass;
    }

    static bool ComesInto(Room? room) => room != null && comesFrom == null && Room.At(at + Vector3.UnitY) == room;

    // -- what she sees

    static BoxCollider Volume => Hub.alertComponent.lineOfSight.Get<BoxCollider>()!;

    /// How far she sees, in metres.
    static float SeesWithin => Volume.Center.Z + Volume.Size.Z / 2;

    /// <summary>Whether nobody needs to hide from her at the moment.</summary>
    public static bool IsBlind => SecondsBlind > 0 || Volume.Size == default;

    static bool SeesNobody => float.IsInfinity(SecondsBlind) || Volume.Size == default;

    /// For how long nobody needs to hide from her. Once she is called, she looks out.
    static float SecondsBlind =>
        Hub.alertComponent.lineOfSight.SecondsBlind is > 0 and var blind && WayPointMovement.Call == null ? blind : 0;

    /// Whether she sees him there at the moment that is looked at.
    static bool SeesNow(Vector3 he) =>
        IsInView(he) || IsSwept(he) || IsOpen(at, he, looksRound ? SeesWithin : Beside) || mayGoAnywhere && IsInReach(he);

    static bool IsInView(Vector3 he)
    {
        const float HisGirth = 0.25f;
        var to = he - at;
        var ahead = Vector3.Dot(to, heading);
        var aside = MathF.Abs(to.X * heading.Z - to.Z * heading.X);
        return ahead >= 0 && ahead <= SeesWithin + HisGirth && aside <= Volume.Size.X / 2 + HisGirth && IsOpenAround(he);
    }

    /// Whether her eyes pass him as she turns round, by the shorter side.
    static bool IsSwept(Vector3 he)
    {
        const float AboutFace = -0.9f,
            Slight = 0.9f;
        if (Vector3.Dot(faced, heading) is var turn && turn > Slight)
            return false;
        var his = Vector3.Normalize((he - at) with { Y = 0 });
        var middle = Vector3.Normalize(faced + heading);
        return (turn < AboutFace || Vector3.Dot(his, middle) > Vector3.Dot(faced, middle)) && IsOpen(at, he, SeesWithin);
    }

    /// Whether she could see him as she gets up, or come past him: he is indoors, and on her floor.
    static bool IsInReach(Vector3 he)
    {
        const float Near = 8,
            SameFloor = 1.3f;
        var mayPass = MathF.Abs(he.Y - at.Y) < SameFloor && Room.At(he + Vector3.UnitY) != null;
        return Vector3.Distance(at, he) < Near && (mayPass || IsOpen(at, he, Near));
    }

    /// Whether she could see him there or a little aside, because few players keep exactly to a route.
    static bool IsOpenAround(Vector3 he)
    {
        const float Stray = 0.4f;
        var aside = Stray * Vector3.Normalize(Vector3.Cross(Vector3.UnitY, he - at));
        return IsOpen(at, he, float.MaxValue) || IsOpen(at, he + aside, float.MaxValue) || IsOpen(at, he - aside, float.MaxValue);
    }

    /// Whether she could see him from there, with no wall or closed door in between, if he is no further away than this.
    static bool IsOpen(Vector3 at, Vector3 he, float within)
    {
        // How far below and above her own feet his may be, so that a part of him is at the height at which she looks out.
        const float Lowest = -1.9f,
            Highest = 2.3f;
        if (he.Y - at.Y is < Lowest or > Highest || Vector3.Distance(at, he) > within || IsShut(at, he))
            return false;
        var eyes = at + HeightOf(Hub.alertComponent.lineOfSight.pointForRaycast, Hub.neighbor);
        var sight = he + HeightOf(Player.playerPointForRaycasrFromEnemy, Player.Object) - eyes;
        return Physics.Ray(eyes, sight, sight.Length(), Layers.Mask("Default", Constant.LAYER.ENVIRONMENT)) == null;
    }

    /// Whether a door between the two is still closed at that moment.
    static bool IsShut(Vector3 at, Vector3 he)
    {
        foreach (var (door, hersAfter, hisAfter) in shut)
            if (hersAfter > sheWalked + AtTheDoor && hisAfter > heWalked + AtTheDoor && door.IsCrossed([at, he]))
                return true;
        return false;
    }

    static Vector3 HeightOf(SceneObject part, SceneObject body) => new(0, part.Position.Y - body.Position.Y, 0);
}
