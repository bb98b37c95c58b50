using static InLevel;

/// <summary>Foresees whether the teacher would see the player if he set out on a route now.
/// It minds both where she is and where she is going.</summary>
public static partial class HerWay
{
    /// <summary>Seconds until the player sets out, because he has to read what is new first, and seconds until he does so from a hiding
    /// place, because he comes out and looks round.</summary>
    public const float Notices = 4,
        ComesOut = 8;

    /// Seconds that he needs at the end of his route to use what he finds there, and seconds in which he can take something at hand.
    const float UsesIt = 6,
        TakesIt = 2;

    /// <summary>Seconds that she may take to walk through the house.</summary>
    public const float LongestWalk = 40;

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

    /// His own pace lately, as a multiple of the usual one.
    static float hisPace = 1;

    /// <summary>Call this in each frame in which he follows a route, so that a slow player is foreseen to be slow.</summary>
    public static void Walks(float metres)
    {
        const float Usual = 2.2f,
            Remembers = 20;
        hisPace = Math.Clamp(hisPace + (metres / Usual - hisPace * Time.Delta) / Remembers, 0.6f, 1.2f);
    }

    /// <summary>Returns the place at which she would see him if he took this route; null if he can take it.</summary>
    /// <param name="isTold">Whether he has been told to take it. He is called back only if he has to be, not to be on the safe side.</param>
    public static Vector3? Meets(List<Vector3> his, float setsOutAfter, bool isTold = false, bool hidesThere = false)
    {
        const float Bold = 0.3f;
        return Risk(his, out var place, hidesThere, setsOutAfter) > (isTold ? Bold : 0) ? place : null;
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
        // Anyone who stands still has to be safe from each step of hers: she may look through a gap.
        var moment = his.Count > 1 ? 0.5f : 0.2f;
        var length = Navigation.Length(his);
        var stays = staysFor ?? (length < AtHand ? TakesIt : UsesIt);
        var blindFor = SecondsBlind;
        Foretell(his);
        var hisGoal = hidesThere ? null : Room.At(his[^1] + Vector3.UnitY);
        var seen = 0;
        for (var seconds = 0f; seconds <= setsOutAfter + length / (players[^1].Pace * hisPace) + stays; seconds += moment)
        {
            LookAhead(seconds);
            if (seconds < blindFor)
                continue;
            for (var i = 0; i < players.Length; i++)
            {
                var (setsOut, pace) = players[i];
                pace *= hisPace;
                heWalked = MetresAfter(seconds - setsOut * setsOutAfter, pace);
                var isThere = heWalked >= length;
                var isGone = isThere && (hidesThere || seconds > setsOut * setsOutAfter + length / pace + stays);
                if ((seen & 1 << i) != 0 || isGone)
                    continue;
                var he = Navigation.PointAt(his, heWalked);
                // At his goal he won't stand still, so if she comes into that room, she sees him even if something hides the goal itself.
                if (!(isThere && ComesInto(hisGoal)) && !SeesNow(he))
                    continue;
                place = seen == 0 ? he : place;
                seen |= 1 << i;
            }
        }
        return (float)BitOperations.PopCount((uint)seen) / players.Length;
    }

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

    /// <summary>Seconds that she still has to stay where she is before she sets out for something that has lured her.
    /// The player needs them to read what is new and to hide, before she can see where he is or where he has to go.</summary>
    public static float SecondsToWait(Vector3 lure, float pace)
    {
        // His pace in metres per second allows for doors on the way, and the seconds at its end for somebody who has missed it at first.
        const float HisPace = 1.5f,
            SlipsIn = 5;
        if (LineOfSight.IsFirstLesson || !HidingSpot.FindWay(onwards))
            return 0;
        var hides = Notices + Navigation.Length(onwards) / HisPace + SlipsIn;
        return MathF.Max(0, hides - SecondsTillSheSees(onwards, lure, pace));
    }

    /// <summary>Whether she is walking about, or will soon set out, and the route comes in sight of the rest of her way.
    /// How fast each of them is doesn't matter.</summary>
    public static bool IsCrossedBy(List<Vector3> his)
    {
        const float Soon = 10;
        var isWalking = Hub.neighbourController.NavAgent is { HasPath: true, Remaining: > 1 };
        if (SeesNobody || !isWalking && WayPointMovement.Call == null && Hub.wayPointMovement.SecondsToStay > Soon)
            return false;
        Foretell(his);
        return float.IsFinite(MetresTillSheSees(his, stopsAfter > 0 ? stopsAfter : Navigation.Length(hers)));
    }

    /// <summary>Whether she would see the player on her way if he stayed where he is.</summary>
    public static bool Finds(Vector3 he) => Risk([he], out _, staysFor: LongestWalk) > 0;

    /// <summary>Whether the player is hidden, and she would see him come out.</summary>
    public static bool IsOutside =>
        HideSystem.instance is { isHidden: true, currentHidingSpot.spawnPoint.Position: var outside }
        && Risk([outside], out _, staysFor: ComesOut) > 0;
}
