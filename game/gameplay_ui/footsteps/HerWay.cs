using static InLevel;

/// <summary>Foresees whether the teacher would see the player if he set out on a route now.
/// It minds both where she is and where she is going.</summary>
public static partial class HerWay
{
    /// <summary>Seconds until the player sets out, because he has to notice the footprints first, and seconds until he does so from a hiding
    /// place, because he comes out and looks round.</summary>
    public const float Notices = 2,
        ComesOut = 8;

    /// Seconds that he needs at the end of his route to use what he finds there, and seconds in which he can take something at hand.
    const float UsesIt = 6,
        TakesIt = 2;

    /// Nobody knows how fast he will be. Each row is a player who may come this way: the share of the given seconds after which he sets out,
    /// and how many metres he walks in a second. Looking round slows him down. The last one is the slowest.
    static readonly (float SetsOut, float Pace)[] players =
    [
        (0.2f, 3),
        (0.4f, 2.7f),
        (0.2f, 2.5f),
        (0.7f, 2.2f),
        (0.5f, 2),
        (1, 1.9f),
        (0.8f, 1.7f),
        (1, 1.5f),
    ];

    /// <summary>Whether the player had better not take this route now, or leave it if he is on it.</summary>
    public static bool Crosses(List<Vector3> his, bool hidesThere = false, float setsOutAfter = 0) =>
        Meets(his, hidesThere, setsOutAfter) != null;

    /// <summary>Returns the place on his route at which she would see him; null if she wouldn't.</summary>
    public static Vector3? Meets(List<Vector3> his, bool hidesThere = false, float setsOutAfter = 0)
    {
        // Once he is on his way, he is called back only if he has to be, not to be on the safe side.
        const float Bold = 0.3f;
        return Risk(his, out var place, hidesThere, setsOutAfter) > (setsOutAfter > 0 ? 0 : Bold) ? place : null;
    }

    /// <summary>Returns how likely she is to see him on his route, from 0 to 1.</summary>
    /// <param name="place">Where she would see him first.</param>
    /// <param name="hidesThere">Whether he hides at its end, and can't be seen any more.</param>
    /// <param name="setsOutAfter">Seconds until he has set out; 0 if he is on his way.</param>
    /// <param name="staysFor">Seconds for which he stays at its end; null for as long as he needs to use what he finds there.</param>
    public static float Risk(List<Vector3> his, out Vector3 place, bool hidesThere = false, float setsOutAfter = 0, float? staysFor = null)
    {
        place = default;
        if (SeesNobody)
            return 0;
        const float AtHand = 4;
        var length = Navigation.Length(his);
        var stays = staysFor ?? (length < AtHand ? TakesIt : UsesIt);
        var delay = length < AtHand ? MathF.Min(setsOutAfter, 1) : setsOutAfter;
        var blindFor = SecondsBlind;
        Foretell(his);
        if (blindFor == 0 && IsWalking && BehindHer(his) is { } near)
        {
            place = near;
            return 1;
        }
        var hisGoal = hidesThere ? null : Room.At(his[^1] + Vector3.UnitY);
        var seen = 0;
        for (var seconds = 0f; seconds <= delay + length / players[^1].Pace + stays; seconds += Moment(seconds))
        {
            LookAhead(seconds);
            if (seconds < blindFor)
                continue;
            for (var i = 0; i < players.Length; i++)
            {
                var (setsOut, pace) = players[i];
                heWalked = MetresAfter(seconds - setsOut * delay, pace);
                var isThere = heWalked >= length;
                var isGone = isThere && (hidesThere || seconds > setsOut * delay + length / pace + stays);
                if ((seen & 1 << i) != 0 || isGone || delay == 0 && !isThere && SlowsDown(pace, seconds))
                    continue;
                var he = SafeWay.PointAt(his, heWalked);
                // At his goal he won't stand still, so if she comes into that room, she sees him even if something hides the goal itself.
                if (!(isThere && ComesInto(hisGoal)) && !SeesNow(he))
                    continue;
                place = seen == 0 ? he : place;
                seen |= 1 << i;
            }
        }
        return (float)BitOperations.PopCount((uint)seen) / players.Length;
    }

    /// Seconds from one look ahead to the next. What is about to happen is looked at more closely.
    static float Moment(float seconds) => seconds < 4 ? 0.25f : 0.5f;

    /// Anyone who walks fast sees her ahead of him before he catches up with her.
    static bool SlowsDown(float pace, float seconds) => pace > 2.2f && seconds > 3;

    /// How far he has come after some seconds. Each closed door takes him a moment.
    static float MetresAfter(float seconds, float pace)
    {
        const float Opens = 1.3f;
        var metres = pace * MathF.Max(0, seconds);
        foreach (var door in shut)
            if (door.His < metres)
                metres = MathF.Max(door.His, metres - Opens * pace);
        return metres;
    }

    /// <summary>The next place on his route at which he would be on her heels; null if there is none.</summary>
    static Vector3? BehindHer(List<Vector3> his)
    {
        const int Ahead = 5;
        foreach (var step in Metres(his).Take(Ahead))
            if (IsOpen(hers[0], step, Beside))
                return step;
        return null;
    }

    /// <summary>Whether she is standing on his route, even if she looks the other way.</summary>
    public static bool StandsOn(List<Vector3> his) =>
        Metres(his).Any(static place => Vector3.Distance(place, Hub.neighbor.Position) < Beside);

    /// <summary>Whether she would see the player on her way if he stayed where he is.</summary>
    public static bool Finds(Vector3 he)
    {
        const float LongestWalk = 40;
        if (SeesNobody)
            return false;
        if (Risk([he], out _, staysFor: LongestWalk) > 0)
            return true;
        // As she gets up, or if nobody knows what she is up to, she may turn anywhere.
        var turns = Metres(hers).Take(IsWalking ? int.MaxValue : 1);
        return (IsWalking ? endsAt == null : hers.Count > 1) && SecondsBlind == 0 && turns.Any(at => IsOpen(at, he, SeesWithin));
    }

    /// <summary>Whether the player is hidden, and she is or will soon be on her feet where she could see him come out.</summary>
    public static bool IsOutside
    {
        get
        {
            if (
                HideSystem.instance is not { isHidden: true, currentHidingSpot.spawnPoint.Position: var outside }
                || SeesNobody
                || Hub.wayPointMovement is { IsAtATask: true, SecondsToStay: > ComesOut }
            )
                return false;
            Foretell([outside]);
            return IsOpen(hers[0], outside, SeesWithin);
        }
    }

    /// <summary>Returns a place for each metre of a route, and its end.</summary>
    static IEnumerable<Vector3> Metres(List<Vector3> way)
    {
        for (var (metres, length) = (0, Navigation.Length(way)); metres < length; metres++)
            yield return SafeWay.PointAt(way, metres);
        yield return way[^1];
    }
}
