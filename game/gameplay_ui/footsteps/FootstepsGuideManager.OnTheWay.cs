using Gloomhall_5;
using static InLevel;

/// While the player is on his way, a trail that he has paid for is laid again whenever it no longer helps him:
/// he has strayed, the thing has moved, or the teacher has come. It waits until she is out of the way,
/// and in a chase it leads to a hiding place.
public partial class FootstepsGuideManager
{
    const string LureHerFromHere = "She can see that way. An alarm clock would lure her away!",
        LureHerFromNearer = "She can see that way. Lay an alarm clock nearer to her!";

    /// How many metres the player may stray from the trail before it is laid again from where he is.
    const float Astray = 4;

    /// <summary>What the player is told while his trail waits until the teacher is out of the way; otherwise null.</summary>
    public string? SaysToWait { get; private set; }

    /// <summary>Index of the footprint that the player has come to.</summary>
    public int Reached { get; private set; }

    /// The part of the trail that is still ahead of the player.
    readonly List<Vector3> rest = [];

    float looksAgainAt;

    /// When the teacher last took a step.
    float sheMovedAt;

    /// No trail is laid before this time: a little after the teacher has got out of its way, because she may only be turning round.
    float waitsUntil;

    /// When he was told to wait.
    float waitsSince;

    /// The target that he has been sent to and not been called back from since; otherwise -1.
    int sentTo = -1;

    /// Whether she has settled for good where she sees the trail.
    bool isWatched;

    /// What the player was last told about that.
    string warning = "";

    /// The hiding place that the trail leads to while the player is told to hide, is being chased,
    /// or has to wait for the teacher to pass; otherwise null.
    HidingSpot? refuge;

    /// The hiding place that he was in last.
    HidingSpot? hidIn;

    /// True while the trail leads to a hiding place only because she is in his way.
    bool isSheltering;

    /// <summary>Lays a paid trail that couldn't be laid until now, and lays it again when it no longer helps the player.</summary>
    void GoOn()
    {
        const float EverySeconds = 0.5f;
        Follow();
        var she = Hub.neighbourController;
        if (she.NavAgent.Velocity.Length() > 0.1f)
            sheMovedAt = Time.Now;
        isOwed |= she.HoldsHim && activePath;
        if (she.HoldsHim || Time.Now < looksAgainAt)
            return;
        looksAgainAt = Time.Now + EverySeconds;
        if (IsHidden)
            hidIn = HideSystem.instance!.currentHidingSpot;
        if (isSheltering && (IsHidden || she.isAlert || IsToHide || !isCoroutineRunning && IsWayClear()))
        {
            isSheltering = false;
            isOwed = true;
            footstepsDisable(false);
        }
        refuge = FindRefuge();
        if (IsToHide && IsHidden)
        {
            // He is hidden, and only has to watch now. If he comes out too early, the trail is laid again.
            isOwed |= activePath;
            TargetArrowHandler_.disableArrow();
            footstepsDisable(false);
        }
        else if (isOwed || activePath && (stoppedBy is { } peril && SafeWay.IsOver(peril) || HasTargetMoved() || HasStrayed || IsCrossed()))
        {
            LeadForFree();
            isOwed = HasTarget && !activePath;
        }
        Warn();
        var told = SaysToWait;
        var mustWait = (!isSheltering || refuge == null) && isOwed && MustWait(path);
        if (mustWait && !isSheltering && !IsHidden && !she.isAlert && (HasJustComeOut || HerWay.Finds(Player.Position)))
        {
            isSheltering = true;
            LeadForFree();
            isSheltering = activePath;
            isOwed = !activePath;
        }
        SaysToWait =
            isSheltering && refuge != null ? HerWay.SaysToHide(refuge)
            : mustWait ? HerWay.SaysToWait(Player.Position)
            : null;
        if (told == null)
            waitsSince = Time.Now;
        else if (SaysToWait == null && activePath && refuge == null && IsSheLeaving)
            Economy.Say("She is leaving. Go!", hideDelay: 3);
        if (SaysToWait != told)
            Hub.mhud.instructionManager.ShowHint(SaysToWait ?? "");
    }

    /// Looks only at the footprints next to the last one, because others may be near but behind a wall.
    void Follow()
    {
        const int Beside = 3;
        var nearest = Reached;
        for (var i = Math.Max(0, Reached - Beside); i <= Reached + Beside && i < footStepsAll.Count && footStepsAll[i].Active; i++)
            if (MetresTo(footStepsAll[i]) < MetresTo(footStepsAll[nearest]))
                nearest = i;
        Reached = nearest;
    }

    static float MetresTo(SceneObject step) => Vector3.Distance(step.Position, Player.Position);

    /// Whether the trail is too far away, or a danger lies between it and the player.
    bool HasStrayed =>
        !isCoroutineRunning
        && footStepsAll.ElementAtOrDefault(Reached) is { Active: true } step
        && (MetresTo(step) > Astray || SafeWay.IsBetween(Player.Position, step.Position));

    /// <summary>Whether the teacher would now see the player on the rest of the trail.</summary>
    bool IsCrossed()
    {
        // A trail that is still being laid was clear a moment ago, but in a chase each moment counts.
        if (isCoroutineRunning && !Hub.neighbourController.isAlert)
            return false;
        rest.Clear();
        rest.Add(Player.Position);
        for (var i = Reached + 1; i < footStepsAll.Count && footStepsAll[i].Active; i++)
            rest.Add(footStepsAll[i].Position);
        return MustWait(rest);
    }

    /// <summary>Whether the player should wait until the teacher is out of his way. The way to a hiding place is shown at once;
    /// if there is none that he can reach before her, he has to run.
    /// A player who has hidden from her visit waits until she turns back.</summary>
    bool MustWait(List<Vector3> way)
    {
        const float SecondsClear = 2;
        if (Hub.neighbourController.isAlert)
            return refuge == null;
        if (IsToHide || refuge != null)
            return false;
        var isSeen = HerWay.Crosses(way, isOnHisWay: IsOnHisWay);
        isWatched = isSeen && StaysInTheWay();
        if (isSeen && !isWatched || IsHidden && IsVisited || HerWay.IsOutside)
            waitsUntil = Time.Now + SecondsClear;
        if (Time.Now >= waitsUntil)
            return false;
        sentTo = -1;
        return true;
    }

    /// <summary>Tells the player how to lure her away if she sees his trail for good.
    /// He isn't told in a hiding place, because he can't throw anything from there.</summary>
    void Warn()
    {
        var isInVain = !isWatched || !activePath || refuge != null || IsHidden;
        var hears = Vector3.Distance(Player.Position, Hub.neighbor.Position) < EnemyObserveableItemBySound.HeardWithin;
        var now =
            isInVain ? ""
            : hears ? LureHerFromHere
            : LureHerFromNearer;
        if (now == warning)
            return;
        Toast.current?.Withdraw(warning);
        if (now != "")
            Economy.Say(now, hideDelay: 4);
        warning = now;
    }

    /// Whether she is walking out of a room on his trail. Her picture still shows her there, so he would wonder why he is sent off.
    bool IsSheLeaving =>
        Time.Now == sheMovedAt
        && Room.At(Hub.neighbor.Position + Vector3.UnitY) is { } room
        && path.Exists(corner => Room.At(corner + Vector3.UnitY) == room);

    bool IsOnHisWay => sentTo == footstepCounter;

    /// <summary>Whether the teacher has settled down in the player's way for good, so that he has to find a way past her.
    /// Otherwise, he needn't wait for minutes: once he is hidden or on another floor, she soon goes on with her day.</summary>
    bool StaysInTheWay()
    {
        const float Settled = 10,
            PatienceOfAPlayer = 12;
        var day = Hub.wayPointMovement;
        var rests = Time.Now - sheMovedAt;
        if (rests < Settled)
            return false;
        if (day.StaysForGood)
            return true;
        var hasWaited = SaysToWait != null && Time.Now - waitsSince >= PatienceOfAPlayer;
        var canPassHim = IsHidden || !HerWay.MayPass(Player.Position) || hasWaited;
        if (canPassHim && day.IsAtATask)
            day.GoOnNow();
        return false;
    }

    /// Whether she is coming to see the player, or has stopped near him to look round.
    static bool IsVisited => Hub.wayPointMovement.isMovingToPlayer && Hub.neighbourController.Doing is Doing.Visiting or Doing.Pausing;

    HidingSpot? FindRefuge() =>
        IsToHide ? Steps!.Refuge
        : isSheltering || Hub.neighbourController.isAlert ? HidingSpot.BeforeHer(float.MaxValue)
        : null;

    /// <summary>Whether he could go on to the thing that he needs, instead of hiding. Leaves the trail as it is.</summary>
    bool IsWayClear()
    {
        var (way, bends, danger, shelter) = (path.ToList(), turns.ToList(), stoppedBy, refuge);
        refuge = null;
        var isClear = FindPath() && !MustWait(path);
        path.Clear();
        path.AddRange(way);
        turns.Clear();
        turns.AddRange(bends);
        (stoppedBy, refuge) = (danger, shelter);
        return isClear;
    }

    static LevelSteps? Steps => Level.IfExists()?.Get<LevelSteps>();
    static bool IsToHide => Steps is { IsToHide: true };

    /// Whether he is still beside the place that he hid in. If he has to wait again, he waits in there and not in front of it.
    bool HasJustComeOut => hidIn.Exists() && Vector3.Distance(hidIn.spawnPoint.Position, Player.Position) < Astray;

    static bool IsHidden => HideSystem.instance is { isHidden: true };

    /// Where the trail should lead.
    Vector3 Goal => refuge.Exists() ? refuge.spawnPoint.Position : currentItems[footstepCounter].Position;

    /// <summary>Whether the target has come to rest somewhere else.</summary>
    bool HasTargetMoved()
    {
        const float Elsewhere = 1.5f;
        if (!HasTarget)
            return false;
        var at = Goal;
        var rests = at == seenAt;
        seenAt = at;
        return rests && Vector3.Distance(at, ledTo) > Elsewhere;
    }
}
