using static InLevel;

/// <summary>Foresees whether the teacher would see the player if he set out on a route now.
/// It minds both where she is and where she is going.</summary>
public static class HerWay
{
    /// Seconds to look ahead, and seconds from one look to the next.
    const float Ahead = 12,
        Moment = 0.5f;

    /// Seconds until the player sets out, because he has to notice the footprints first.
    const float Notices = 2;

    /// The player's lowest and highest likely speed, in metres per second. Opening doors and looking round slow him down.
    const float Slowest = 1.5f,
        Fastest = 3.5f;

    const float EyeHeight = 1.6f,
        HisHeight = 1.1f,
        SameFloor = 1.3f;

    /// Metres from her within which he is on her heels, and within which he may be in her way when she gets up.
    const float Beside = 1.5f,
        Near = 8;

    /// Seconds that he needs to get past the room that she is in.
    const float SecondsToPass = 6;

    static readonly List<Vector3> hers = [];

    /// The closed doors that neither of them will open on the way. Nobody sees through these.
    static List<Hurdle> shut = [];

    /// <param name="his">The player's route. After reaching its end, he stays there.</param>
    /// <param name="hidesThere">Whether he then hides, and can't be seen any more.</param>
    public static bool Crosses(List<Vector3> his, bool hidesThere = false) => Meets(his, hidesThere) != null;

    /// <summary>Returns the place on his route at which she would see him; null if she wouldn't.</summary>
    public static Vector3? Meets(List<Vector3> his, bool hidesThere = false)
    {
        var sight = Hub.alertComponent.lineOfSight;
        var volume = sight.Get<BoxCollider>()!;
        var she = Hub.neighbourController;
        if (sight.SeesNobody || volume.Size == default)
            return null;
        Foretell(his);
        // Behind her back he would soon catch up with her. If she is about to get up, she may turn either way.
        foreach (var place in Metres(his))
            if (
                hers.Count > 1
                    ? IsOpen(hers[0], place, Beside)
                    : IsAboutToLeave && Vector3.Distance(hers[0], place) < Near && MayPass(place)
            )
                return place;
        var length = Navigation.Length(his);
        var heading = she.Object.Forward;
        var before = hers[0];
        // Looks further ahead than `Ahead` if both of them will still be on their way by then.
        var hisTime = Notices + length / Slowest;
        var herTime = hers.Count > 1 ? Navigation.Length(hers) / MathF.Max(she.NavAgent.Speed, 1) : 0;
        var until = MathF.Max(Ahead, MathF.Min(hisTime, herTime));
        for (var seconds = 0f; seconds <= until; seconds += Moment)
        {
            var at = SafeWay.PointAt(hers, she.NavAgent.Speed * seconds);
            if (Vector3.Distance(at, before) > 0.1f)
                heading = Vector3.Normalize((at - before) with { Y = 0 });
            before = at;
            var least = Slowest * MathF.Max(0, seconds - Notices);
            if (hidesThere && least >= length)
                return null;
            var furthest = MathF.Min(length, Fastest * seconds);
            for (var metres = MathF.Min(length, least); metres <= furthest; metres += 0.5f)
                if (SafeWay.PointAt(his, metres) is var place && IsInView(volume, at, heading, place))
                    return place;
        }
        return null;
    }

    static bool IsAboutToLeave => Hub.wayPointMovement.SecondsToStay < SecondsToPass;

    /// <summary>Whether she could come past this place once she gets up: it is indoors, and on her floor.</summary>
    public static bool MayPass(Vector3 place) =>
        MathF.Abs(place.Y - Hub.neighbor.Position.Y) < SameFloor && Room.At(place + Vector3.UnitY) != null;

    const string Gone = "till she is out of the way";

    public static string SaysToHide(HidingSpot spot) => $"Hide {spot.called} {Gone}";

    /// <summary>Says where the player should wait until the teacher is out of his way: where he is, if she won't see him there.</summary>
    public static string SaysToWait(Vector3 he)
    {
        if (HideSystem.instance is { isHidden: true })
            return $"Stay hidden {Gone}";
        if (Hub.neighbourController.isAlert)
            return "Run from her";
        return !Finds(he) ? $"Wait here {Gone}"
            : HidingSpot.BeforeHer(float.MaxValue) is { } spot ? SaysToHide(spot)
            : "Keep out of her sight";
    }

    /// <summary>Whether the teacher could see the player from anywhere on her way if he stays where he is.
    /// She may turn her head at any time.</summary>
    public static bool Finds(Vector3 he)
    {
        var sight = Hub.alertComponent.lineOfSight;
        var volume = sight.Get<BoxCollider>()!;
        if (sight.SeesNobody || volume.Size == default)
            return false;
        Foretell([he]);
        if (hers.Count == 1 && MayPass(he))
            return true;
        return Metres(hers).Any(at => IsOpen(at, he, volume.Center.Z + volume.Size.Z / 2));
    }

    /// Finds out where she is going, and which doors will stay closed meanwhile.
    static void Foretell(List<Vector3> his)
    {
        // She comes to see him only until she is this near.
        const float EndsHerVisit = 4;
        var she = Hub.neighbourController;
        she.NavAgent.Foretell(hers);
        // A prank has called her, but she hasn't set out yet.
        if (hers.Count == 1 && World.FindAll<RedirectToMe>().Find(static prank => prank.IsCallingHer) is { } call)
            Navigation.Path(she.Position, call.Position, hers);
        if (she.Doing == Doing.Visiting)
            SafeWay.EndAt(hers, MathF.Max(0, Navigation.Length(hers) - EndsHerVisit));
        shut = DoorManual.Shut().FindAll(door => !door.IsCrossed(hers) && !door.IsCrossed(his));
    }

    /// <summary>Returns a place for each metre of a route, and its end.</summary>
    static IEnumerable<Vector3> Metres(List<Vector3> way)
    {
        for (var (metres, length) = (0, Navigation.Length(way)); metres < length; metres++)
            yield return SafeWay.PointAt(way, metres);
        yield return way[^1];
    }

    static bool IsInView(BoxCollider volume, Vector3 at, Vector3 heading, Vector3 he)
    {
        var to = he - at;
        var ahead = Vector3.Dot(to, heading);
        var aside = MathF.Abs(to.X * heading.Z - to.Z * heading.X);
        return ahead >= 0 && ahead <= volume.Center.Z + volume.Size.Z / 2 && aside <= volume.Size.X / 2 && IsOpen(at, he, float.MaxValue);
    }

    /// <summary>Whether two places on the same floor are no further apart than this, with no wall or closed door between them.</summary>
    static bool IsOpen(Vector3 at, Vector3 he, float within)
    {
        if (MathF.Abs(he.Y - at.Y) > SameFloor || Vector3.Distance(at, he) > within)
            return false;
        Vector3 eyes = at + new Vector3(0, EyeHeight, 0),
            sight = he + new Vector3(0, HisHeight, 0) - eyes;
        return !shut.Exists(door => door.IsCrossed([at, he]))
            && Physics.Ray(eyes, sight, sight.Length(), Layers.Mask("Default", Constant.LAYER.ENVIRONMENT)) == null;
    }
}
