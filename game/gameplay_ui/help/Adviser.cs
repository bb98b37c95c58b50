using Gloomhall_5;
using static InLevel;

/// <summary>Decides what the player should do now: from the level's step, from where he is, and from where the teacher is going.
/// Nothing else decides that. It decides at most twice a second, and only while something shows it; to ask changes nothing.</summary>
public sealed class Adviser : Component
{
    /// Seconds from one decision to the next, seconds for which she may keep him from his task before he leaves his hiding place,
    /// and seconds after which he is told what he could do instead of waiting.
    const float Moment = 0.5f,
        Patience = 6,
        LongPatience = 20;

    /// Metres to a thing that he can fetch more quickly than he can hide.
    const float AtHand = 4;

    static Adviser? Instance
    {
        get => field.IfExists();
        set;
    }

    public static Advice Now
    {
        get
        {
            if (Instance is not { } adviser)
                return nothing;
            if (Time.Now >= adviser.decidesAt && !Hub.neighbourController.HoldsHim)
                adviser.Decide();
            return adviser.now;
        }
    }

    static readonly Advice nothing = new(Move.Watch);

    const string Unseen = "She won't see you. Go!",
        Hurry = "She is coming. Go on!",
        UpToHer = "Follow the footprints, and wait where they end",
        AlarmClock = "lure her to another room with an alarm clock",
        AlarmClockNearHer = "lure her with an alarm clock from nearby";

    Advice now = nothing;

    /// What he was last told; `nothing` if he wasn't told anything.
    Advice told = nothing;

    float decidesAt,
        sheMovedAt;

    /// Until then, he doesn't set out: she has only just got out of his way, and may be turning round.
    float clearAt;

    /// Whether she is in his way at this moment.
    bool isKept;

    /// Where he stands about, and since when.
    Vector3 standsAt;
    float standsSince;

    /// Since when she has kept him from his task.
    float idleSince;

    /// Until then he reads where to hide. Nothing else is said, unless something calls her.
    float readsUntil;
    bool isCalled;

    (LevelStep?, bool, bool) situation;

    static LevelSteps? Steps => Hub.levelSpawner.currentLevelObject.IfExists()?.Get<LevelSteps>();
    static List<SceneObject>? Points => Hub.levelSpawner.currentLevelObject.IfExists()?.footstepsTargetPoints;
    static FootstepsGuideManager? Guide => FootstepsGuideManager.instance;
    static bool IsHidden => HideSystem.instance is { isHidden: true };

    protected override void OnWake() => Instance = this;

    protected override void OnFrame()
    {
        if (GameManager.Instance is not { player: not null, neighbourController: { } she })
            return;
        now.Way?.Follow();
        if (Vector3.Distance(Player.Position, standsAt) > 1)
            (standsAt, standsSince) = (Player.Position, Time.Now);
        if (she.NavAgent.Velocity.Length() > 0.1f)
            sheMovedAt = Time.Now;
        // After a sudden turn, another place may be the right one.
        if (situation != (situation = (Steps?.Current, she.isAlert, IsHidden)))
            decidesAt = readsUntil = 0;
        if (Guide is { } guide && Open is var open && !open.Contains(guide.footstepCounter))
            guide.footstepCounter = open.Count > 0 ? open[0] : Points?.Count ?? 0;
    }

    /// The targets that he could go to now.
    static List<int> Open => Steps?.Open ?? Guide?.NotUsed ?? [];

    /// <summary>Call this when he has something new to do, or is shown the way for the first time: what was right before doesn't count.
    /// But anyone who was told to hide or to wait still has to.</summary>
    public static void Forget()
    {
        if (Instance is { } adviser && !(adviser.now is { Move: Move.Hide } or { Why: Reason.Her } && Guide?.Shows(adviser.now) == true))
            (adviser.now, adviser.decidesAt, adviser.readsUntil) = (nothing, 0, 0);
    }

    void Decide()
    {
        decidesAt = Time.Now + Moment;
        if (isCalled == (isCalled = WayPointMovement.Call != null) && Time.Now < readsUntil)
            return;
        var said = now;
        now = Decided();
        // Anyone who is told something else while he is still reading stands there for twice as long.
        if (now.Move == Move.Hide && (now.Move, now.Spot) != (said.Move, said.Spot))
            readsUntil = Time.Now + HerWay.Notices;
        if (now is { Why: not Reason.Her, Way: not { IsPart: true } })
            idleSince = Time.Now;
        if (now.Target >= 0)
            Guide?.footstepCounter = now.Target;
    }

    Advice Decided()
    {
        // What he hasn't been shown doesn't bind him.
        var isShown = Guide?.Shows(now) == true || now is { Move: Move.Hide, Why: not Reason.Her };
        (told, clearAt) = isShown ? (now, clearAt) : (nothing, 0);
        // Once she has come to her senses, she sees whoever still stands in front of her.
        var isDazedBeforeHim = !IsHidden && Hub.neighbourController.Doing == Doing.Pausing && HisSight.Reaches(Hub.neighbor);
        if (Hub.neighbourController.isAlert || isDazedBeforeHim)
            return Hides(Reason.Chase);
        if (Steps is { IsToHide: true })
            return Hides(Reason.Step);
        if (Goes() is not { } go)
            return nothing;
        // While she is walking about, nobody who is out of her way, or has time to get out of it, is sent on past her.
        var canStay = told is { Why: Reason.Her, Move: not Move.Go } || StandsInHerWay && !IsVisited && go.Way is { Metres: > AtHand };
        var keepsStill = canStay && go.Way is { IsInHerWay: true };
        var isBlocked = go.Way is { MeetsHer: true } || keepsStill || WalksInOnHer(go.Way);
        isKept = isBlocked || IsHidden && (IsVisited || IsPassing || HerWay.IsOutside);
        if (isKept)
            clearAt = Time.Now + 2;
        if (Time.Now >= clearAt)
            return go with
            {
                Warning =
                    StandsInHerWay ? Hurry
                    : (go.Way?.Unlocks ?? go.Way?.PadlockAhead) is { } locked ? locked.HowToOpen
                    : told.Why != Reason.Her && told.Warning != Unseen && go.Way is not { EndsWithHer: true } ? null
                    : Hub.wayPointMovement.IsAtATask && go.Way?.SetsOutAfter > 0 ? Unseen
                    : null,
            };
        // He needn't wait so far away. A hiding place is worth leaving for that only if it has kept him long, and if she isn't there.
        var mayLeave =
            !IsVisited
            && !keepsStill
            && (
                told.Way is { IsPart: true } || IsHidden && Time.Now - idleSince > Patience
                    ? !HerWay.IsOutside
                    : !IsHidden && told.Move != Move.Hide
            );
        if (mayLeave && NearsHer(go.Way) is { } part)
            return go with { Way = part, Warning = UpToHer };
        var mustHide = IsHidden || told.Move is Move.Hide or Move.KeepAway || HerWay.Finds(Player.Position);
        // If she is in his way but no hiding place is safer than that, he may as well go on, unless he is safe where he is.
        var otherwise = go.Way is { MeetsHer: true } way ? way.Risk : 1;
        var hides = mustHide ? Hides(Reason.Her, otherwise) : null;
        return hides is { Move: not Move.KeepAway } ? hides with { Target = go.Target }
            : hides == null || !HerWay.Finds(Player.Position) ? new(Move.Wait, Reason.Her) { Target = go.Target, Warning = OrLureHer }
            : otherwise < 1 ? go with { Warning = Hurry }
            : hides;
    }

    /// The part of a way that he can go already, unless he has come to its end.
    Route? NearsHer(Route? way) =>
        told.Way is { IsPart: true } part && part.LeadsTo(way!.Goal) && !part.IsCrossed() ? (part.IsWalked ? null : part)
        : way is { MeetsHer: true } ? way.UpToHer()
        : null;

    /// What he could do if she would keep him for long. By the time he had read it and done it, she mustn't have left by herself.
    /// Once told, it stays.
    string? OrLureHer
    {
        get
        {
            const float ToDoIt = 8,
                Long = 30,
                Longest = 40;
            var waited = Time.Now - idleSince;
            var stays = Hub.wayPointMovement is { IsAtATask: true, SecondsToStay: var seconds } ? seconds : 0;
            var isWorthIt = isKept && (waited >= Longest || waited >= Patience && stays >= ToDoIt && waited + stays >= Long);
            var isTold = told is { Why: Reason.Her, Warning: not null };
            var isCalled = Hub.neighbourController.Doing is Doing.Answering or Doing.Investigating || WayPointMovement.Call != null;
            return !isCalled && (isTold || isWorthIt) ? Lure : null;
        }
    }

    /// The lure of this level, if he has used it before, or else an alarm clock. She doesn't hear that from everywhere.
    static string Lure =>
        Steps?.Current.luresHerAgain
        ?? (
            Vector3.Distance(Player.Position, Hub.neighbor.Position) < EnemyObserveableItemBySound.HeardWithin
                ? AlarmClock
                : AlarmClockNearHer
        );

    /// Whether he stands about where she will see him soon. Anyone who is walking has left by then.
    bool StandsInHerWay
    {
        get
        {
            const float About = 4,
                Soon = 8;
            return !IsHidden && Time.Now - standsSince > About && HerWay.Risk([Player.Position], out _, staysFor: Soon) > 0;
        }
    }

    /// Whether he would walk in on her. Her picture shows her there, so he wouldn't believe that she will be gone before he comes.
    /// Only if she stays there for long does he have to pass her.
    static bool WalksInOnHer(Route? way)
    {
        const float AtTheDoor = 5;
        if (way == null || HerWay.IsBlind)
            return false;
        // Where he is meant to lure her out, he isn't sent in behind her back.
        if (Steps?.Current.luresHerAgain != null && way.EndsWithHer)
            return true;
        return way.MetresToHer < (way.SetsOutAfter > 0 ? float.PositiveInfinity : AtTheDoor)
            && Hub.wayPointMovement is { nextTask: not null } and ({ IsAtATask: false } or { SecondsToStay: < LongPatience });
    }

    /// <param name="otherwise">How likely she is to see him if he goes on with his task instead, from 0 to 1.</param>
    Advice Hides(Reason why, float otherwise = 1)
    {
        if (IsHidden)
            return new(Move.StayHidden, why) { Warning = why == Reason.Her && !HerWay.IsOutside ? OrLureHer : null };
        // While nothing is in his way there, he needs no other place.
        if (why != Reason.Chase && told is { Spot: { } named, Way: { } there })
            if (there.LeadsTo(named.spawnPoint.Position) && !there.IsCrossed(hidesThere: true))
                return told with { Why = why };
        // If she is on her way to the prank, a place nearby is better than a distant one that she wouldn't see him go to.
        const float InHaste = 25;
        var within = why == Reason.Step && Steps is { IsToWait: false } ? InHaste : float.MaxValue;
        if (HidingSpot.BeforeHer(within, told.Spot, told.Way, otherwise) is not { } spot)
            return new(Move.KeepAway, why);
        var way = spot == told.Spot && told.Way?.LeadsTo(spot.spawnPoint.Position) == true ? told.Way : Route.To(spot);
        return new(Move.Hide, why) { Spot = spot, Way = way };
    }

    /// <summary>Of several things, he goes to one that he can fetch without meeting her, if there is one.</summary>
    Advice? Goes()
    {
        Advice? first = null;
        // Anyone who is to hide, or has done so, turns round only for something safe.
        var setsOutAfter = IsHidden || told.Move == Move.Hide ? HerWay.ComesOut : HerWay.Notices;
        foreach (var target in Open.OrderByDescending(target => target == told.Target))
        {
            var isOnHisWay = told.Move == Move.Go && told.Target == target;
            var way = WayTo(isOnHisWay && told.Way?.Unlocks?.KeyHeNeeds is { } wanted ? wanted.Object : Points![target]);
            if (way?.Padlock is { KeyHeNeeds: { } key } padlock && WayTo(key.Object) is { Padlock: null } toTheKey)
                (way = toTheKey).Unlocks = padlock;
            var go = new Advice(Move.Go) { Target = target, Way = way };
            if (way is { MeetsHer: false })
                return go;
            first ??= go;

            Route? WayTo(SceneObject thing)
            {
                // What he was told about a part of the way says nothing about the rest.
                var isTold = isOnHisWay && told.Way is { IsPart: false };
                // While a thing is in the air, nobody knows yet where it will lie.
                var keeps =
                    isOnHisWay
                    && told.Way is { IsPart: false } old
                    && (thing.Get<ItemCollection>() is { IsFlying: true } || old.LeadsTo(thing.Position) && !old.IsCrossed());
                return keeps ? told.Way : Route.To(thing.Position, isOnHisWay ? told.Way?.SetsOutAfter ?? 0 : setsOutAfter, isTold);
            }
        }
        return first;
    }

    /// Whether she is coming to see the player, or is looking round for him.
    static bool IsVisited => Hub.neighbourController.Doing is Doing.Visiting or Doing.Pausing;

    /// Whether she is walking about right in front of his eyes. Even if she has her back to him, he wouldn't dare to come out.
    bool IsPassing => Time.Now == sheMovedAt && HisSight.Reaches(Hub.neighbor);
}
