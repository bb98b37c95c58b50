using static InLevel;

/// <summary>Foresees whether the teacher would see the player if he set out on a route now.
/// It minds both where she is and where she is going.</summary>
public static class HerWay
{
    /// Seconds from one look ahead to the next.
    const float Moment = 0.5f;

    /// Seconds until the player sets out, because he has to notice the footprints first, and seconds until he does so from a hiding place,
    /// because he comes out and looks round. `UsesIt` is how many seconds he needs at their end, to take or use what he finds there.
    public const float Notices = 2,
        ComesOut = 8;

    const float UsesIt = 6;

    /// The player's lowest and highest likely speed, in metres per second. Opening doors and looking round slow him down.
    /// He is sent off only if even a `Dawdler` gets there.
    const float Slowest = 1.3f,
        Dawdler = 1,
        Fastest = 3.5f;

    const float HisGirth = 0.25f,
        SameFloor = 1.3f;

    /// How far below and above her own feet his may be for her to see him. She also looks up the stairs.
    const float Lowest = -1.1f,
        Highest = 2.9f;

    /// Metres from her within which he is on her heels, and within which he may be in her way when she gets up.
    const float Beside = 1.5f,
        Near = 8;

    /// Seconds within which her visit matters to a player who sets out now, and how near to him she then stops.
    const float Soon = 20,
        EndsHerVisit = 4;

    /// Seconds that he needs to get past the room that she is in.
    const float SecondsToPass = 6;

    /// Her way to the place of her task, and on to the next one if it is known.
    static readonly List<Vector3> hers = [];

    static readonly List<Vector3> onwards = [];

    /// How many metres along her way she stops to do her task, and for how many seconds. The first is 0 if she is there already.
    static float stopsAfter,
        stopsFor;

    /// The places of the tasks at which she stops and at which her way ends; null if she isn't going to any.
    static SceneObject? stopsAt,
        endsAt;

    /// The closed doors that neither of them will open on the way. Nobody sees through these.
    static List<Hurdle> shut = [];

    /// <param name="his">The player's route. After reaching its end, he stays there.</param>
    /// <param name="hidesThere">Whether he then hides, and can't be seen any more.</param>
    /// <param name="setsOutAfter">Seconds until he sets out; 0 if he is on his way.
    /// Then he is called back only if he has to be, not to be on the safe side.</param>
    public static bool Crosses(List<Vector3> his, bool hidesThere = false, float setsOutAfter = 0) =>
        Meets(his, hidesThere, setsOutAfter) != null;

    /// <summary>Returns the place on his route at which she would see him; null if she wouldn't.</summary>
    /// <param name="staysFor">Seconds for which he stays at its end.</param>
    public static Vector3? Meets(List<Vector3> his, bool hidesThere = false, float setsOutAfter = 0, float staysFor = UsesIt)
    {
        var (she, day) = (Hub.neighbourController, Hub.wayPointMovement);
        if (SeesNobody)
            return null;
        var blindFor = SecondsBlind;
        Foretell(his);
        Room? comesFrom = Room.At(hers[0] + Vector3.UnitY),
            goal = Room.At(his[^1] + Vector3.UnitY);
        var heading = she.Object.Forward;
        var before = hers[0];
        // While a panel holds her, she is slower than she will be.
        var pace = MathF.Max(she.NavAgent.Speed, 1);
        var slowest = setsOutAfter == 0 ? Slowest : Dawdler;
        var length = Navigation.Length(his);
        // Behind her back he would soon catch up with her. As she gets up, she may turn either way.
        foreach (var (metres, place) in (blindFor > 0 ? [] : Metres(his)).Index())
            if (IsWalking ? IsOpen(hers[0], place, Beside) : IsThereAsSheGetsUp(metres) && IsNearHer(place))
                return place;
        var until = setsOutAfter + length / slowest + staysFor;
        for (var seconds = 0f; seconds <= until; seconds += Moment)
        {
            var at = SafeWay.PointAt(hers, MathF.Min(pace * seconds, MathF.Max(stopsAfter, pace * (seconds - stopsFor))));
            if (Vector3.Distance(at, before) > 0.1f)
                heading = Vector3.Normalize((at - before) with { Y = 0 });
            else if (seconds > 0 && (at == hers[^1] ? endsAt : stopsAt) is { } place)
                heading = place.Forward;
            before = at;
            if (seconds < blindFor)
                continue;
            var least = slowest * MathF.Max(0, seconds - setsOutAfter);
            if (hidesThere && least >= length)
                return null;
            var furthest = MathF.Min(length, Fastest * seconds);
            // At his goal he won't stand still, so if she comes into that room, she sees him even if something hides the goal itself.
            var room = Room.At(at + Vector3.UnitY);
            if (room != comesFrom)
                comesFrom = null;
            if (!hidesThere && furthest >= length && goal != null && comesFrom == null && goal == room)
                return his[^1];
            for (var metres = MathF.Min(length, least); metres <= furthest; metres += 0.5f)
                if (SafeWay.PointAt(his, metres) is var place && IsInView(at, heading, place))
                    return place;
        }
        return null;

        bool IsThereAsSheGetsUp(int metres) =>
            metres / Fastest < day.SecondsToStay + SecondsToPass
            && setsOutAfter + metres / slowest + (metres >= length - 1 ? staysFor : 0) > day.SecondsToStay;
    }

    /// <summary>Whether she is standing on his route, even if she looks the other way.</summary>
    public static bool StandsOn(List<Vector3> his) =>
        Metres(his).Any(static place => Vector3.Distance(place, Hub.neighbor.Position) < Beside);

    /// The prank that has called her, if she hasn't set out for it yet.
    static RedirectToMe? Call => World.FindAll<RedirectToMe>().Find(static prank => prank.IsCallingHer);

    static BoxCollider Volume => Hub.alertComponent.lineOfSight.Get<BoxCollider>()!;

    /// How far she sees, in metres.
    static float SeesWithin => Volume.Center.Z + Volume.Size.Z / 2;

    static bool SeesNobody => float.IsInfinity(SecondsBlind) || Volume.Size == default;

    /// For how long nobody needs to hide from her. Once she is called, she looks out.
    static float SecondsBlind => Hub.alertComponent.lineOfSight.SecondsBlind is > 0 and var blind && Call == null ? blind : 0;

    static bool IsWalking => hers.Count > 1 && (stopsAfter > 0 || stopsFor == 0);

    /// Whether she could see him there as she gets up and turns round, or come past.
    static bool IsNearHer(Vector3 place) =>
        Vector3.Distance(hers[0], place) < Near
        && (Hub.wayPointMovement.SecondsToStay < SecondsToPass && MayPass(place) || IsOpen(hers[0], place, Near));

    /// Whether she could come past this place once she gets up: it is indoors, and on her floor.
    static bool MayPass(Vector3 place) =>
        MathF.Abs(place.Y - Hub.neighbor.Position.Y) < SameFloor && Room.At(place + Vector3.UnitY) != null;

    /// <summary>Whether she would see the player on her way if he stayed where he is.</summary>
    public static bool Finds(Vector3 he)
    {
        const float LongestWalk = 40;
        if (SeesNobody)
            return false;
        if (Meets([he], staysFor: LongestWalk) != null)
            return true;
        // As she gets up, or if nobody knows what she is up to, she may turn anywhere.
        var turns = Metres(hers).Take(IsWalking ? int.MaxValue : 1);
        return (IsWalking ? endsAt == null : hers.Count > 1) && SecondsBlind == 0 && turns.Any(at => IsOpen(at, he, SeesWithin));
    }

    /// <summary>Whether the player is hidden, and she is on her feet where she could see him come out.</summary>
    public static bool IsOutside
    {
        get
        {
            if (
                HideSystem.instance is not { isHidden: true, currentHidingSpot.spawnPoint.Position: var outside }
                || SeesNobody
                || Hub.wayPointMovement.IsAtATask
            )
                return false;
            Foretell([outside]);
            return IsOpen(hers[0], outside, SeesWithin);
        }
    }

    /// Finds out where she is going, and which doors will stay closed meanwhile.
    static void Foretell(List<Vector3> his)
    {
        var she = Hub.neighbourController;
        she.NavAgent.Foretell(hers);
        (stopsAfter, stopsFor, stopsAt, endsAt) = (0, 0, null, null);
        if (hers.Count == 1 && Call is { } call && Navigation.Path(she.Position, call.Position, hers))
            (stopsFor, endsAt) = (call.SecondsToHide, call.Object);
        if (she.Doing is Doing.Visiting or Doing.Pausing)
            SafeWay.EndAt(hers, MathF.Max(0, Navigation.Length(hers) - EndsHerVisit));
        var day = Hub.wayPointMovement;
        if (day.SecondsToVisit is var visits && visits < MathF.Min(Soon, day.SecondsToStay))
        {
            // She turns round wherever she is by then.
            var pace = MathF.Max(she.NavAgent.Speed, 1);
            if (hers.Count > 1)
                SafeWay.EndAt(hers, MathF.Max(1, pace * visits));
            GoesOn(after: visits - Navigation.Length(hers) / pace, toSee: his[0]);
        }
        else if (hers.Count == 1 && float.IsFinite(day.SecondsToStay))
            GoesOn(after: day.SecondsToStay);
        else if (hers.Count > 1 && she.Doing == Doing.Working && day.nextTask.IfExists() is { } task)
        {
            stopsAt = endsAt = task.Object;
            if (!day.StaysForGood)
                GoesOn(after: task.timeForDoingTask);
        }
        else if (hers.Count > 1 && she.Doing == Doing.Answering)
            endsAt = day.distractPoint.IfExists()?.Object;
        shut = DoorManual.Shut().FindAll(door => !door.IsCrossed(hers) && !door.IsCrossed(his));
    }

    /// <summary>Adds the way from the place of her task to that of the next one, or to the player.</summary>
    static void GoesOn(float after, Vector3? toSee = null)
    {
        var next = toSee == null ? Hub.wayPointMovement.NextPlace : null;
        if ((toSee ?? next?.Position) is not { } place || !Navigation.Path(hers[^1], place, onwards))
            return;
        (stopsAfter, stopsFor, endsAt) = (Navigation.Length(hers), MathF.Max(0, after), next);
        // The path begins beside her chair, where she would see something else.
        hers.AddRange(onwards);
        if (toSee != null)
            SafeWay.EndAt(hers, MathF.Max(0, Navigation.Length(hers) - EndsHerVisit));
    }

    /// <summary>Returns a place for each metre of a route, and its end.</summary>
    static IEnumerable<Vector3> Metres(List<Vector3> way)
    {
        for (var (metres, length) = (0, Navigation.Length(way)); metres < length; metres++)
            yield return SafeWay.PointAt(way, metres);
        yield return way[^1];
    }

    static bool IsInView(Vector3 at, Vector3 heading, Vector3 he)
    {
        var to = he - at;
        var ahead = Vector3.Dot(to, heading);
        var aside = MathF.Abs(to.X * heading.Z - to.Z * heading.X);
        return ahead >= 0 && ahead <= SeesWithin + HisGirth && aside <= Volume.Size.X / 2 + HisGirth && IsOpen(at, he, float.MaxValue);
    }

    /// Whether she could see him from there, with no wall or closed door in between, if he is no further away than this.
    static bool IsOpen(Vector3 at, Vector3 he, float within)
    {
        if (he.Y - at.Y is < Lowest or > Highest || Vector3.Distance(at, he) > within)
            return false;
        var eyes = at + HeightOf(Hub.alertComponent.lineOfSight.pointForRaycast, Hub.neighbor);
        var sight = he + HeightOf(Player.playerPointForRaycasrFromEnemy, Player.Object) - eyes;
        return !shut.Exists(door => door.IsCrossed([at, he]))
            && Physics.Ray(eyes, sight, sight.Length(), Layers.Mask("Default", Constant.LAYER.ENVIRONMENT)) == null;
    }

    static Vector3 HeightOf(SceneObject part, SceneObject body) => new(0, part.Position.Y - body.Position.Y, 0);
}
