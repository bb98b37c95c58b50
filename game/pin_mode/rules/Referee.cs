/*
 * Judges a pin puzzle frame by frame and steers its characters. OnStart gathers the cast and the
 * loose bodies; from then on OnFrame tests for a win first, then for a shortage of coins, then for
 * a board where nothing can be pulled. GoalOf picks the thing a character walks to, while Reached,
 * CoinTaken and Befell record what came of it, and Befell can lose the level on the spot. Win and
 * Lose both pass through End, which sets IsOver and so stops the judging.
 */
namespace PullTheString;

/// <summary>Runs a pin puzzle of the newer kind: tells its characters where they want to go,
/// and decides when it is won or lost, and why.</summary>
public sealed class Referee : Component
{
    /// <summary>A thought bubble that disappears when its owner comes to harm, or when its wish has come true.</summary>
    public sealed record Wish(Characters Who, Mishap? Prank, SceneObject Bubble);

    /// <summary>
    /// In seconds: how long a win has to last, how long a loss is shown, and how long nothing may happen after the last pin
    /// before the level is lost.
    /// </summary>
    const float Proof = 0.7f,
        LongHold = 3.1f,
        Patience = 2.5f;

    public LevelHandler Level = null!;
    public Characters Hero;
    public bool WantsWelna;
    public SceneObject? Door;
    public int CoinsWanted;
    public Mishap[] Pranks = [];
    public List<Wish> Wishes = [];

    public List<PinHandler> Pins = [];
    public PinSlider? Lift;
    public SceneObject[] Coins = [];
    public SceneObject? Banana;
    public Crow? Crow;

    public Gag[] Gags = [];

    /// <summary>The template for a waypoint. It is copied whenever a character sets out.</summary>
    public SceneObject Errand = null!;
    public SceneObject Cheers = null!,
        CoinsFly = null!;

    List<Body> things = [];
    int coinsTaken;
    bool hasArrived;
    /// <summary>
    /// Idle time counts at full speed only on a calm board, so it can lag behind the clock.
    /// </summary>
    float wonFor,
        idleFor;

    public List<Actor> Cast { get; } = [];
    public bool IsOver { get; private set; }

    protected override void OnStart()
    {
        // The order of Cast follows the level's list. It decides which of two equally near victims
        // is chosen, and who is shown if a loss has nobody to show.
        foreach (var (who, _) in Level.charactersInLevel)
            Cast.Add(References.Person(who).Get<Actor>()!.Joins(this));
        // Collected once, so a body that is added later doesn't count in IsCalm.
        things = Object.AllInChildren<Body>();
        // Without Welna or a door to reach, the hero counts as arrived from the start, and only
        // coins and pranks matter.
        hasArrived = !WantsWelna && Door == null;
    }

    protected override void OnFrame()
    {
        if (IsOver)
            return;
        var isContent = hasArrived && coinsTaken >= CoinsWanted;
        foreach (var wish in Wishes)
            if (isContent && wish.Who == Hero)
                wish.Bubble.Active = false;
        // Tested before the losses, so a board with no pins or coins left can still be won.
        if (isContent && ArePranksDone())
        {
            // IsOver is still false during this delay, so a child who comes to harm in it loses
            // the level through Befell.
            if ((wonFor += Time.Delta) > Proof)
                Win();
        }
        else if (coinsTaken + CoinsLeft() < CoinsWanted)
            Lose(Find(Hero), "Too many coins are gone");
        else if (CanStillPull())
            idleFor = 0;
        else if ((idleFor += Time.Delta * (IsCalm() ? 1 : 0.25f)) > Patience)
            Lose(
                Find(ArePranksDone() ? Hero : Characters.TEACHER),
                Pins.Exists(IsFrozenIn) ? "A pin froze too soon" : "Nothing is left to pull"
            );
    }

    Actor? Find(Characters who)
    {
        foreach (var actor in Cast)
            if (actor.Who == who)
                return actor;
        return null;
    }

    /// <summary>
    /// True for a level without pranks. A level with pranks needs the teacher in its cast.
    /// </summary>
    bool ArePranksDone()
    {
        foreach (var prank in Pranks)
            if (!Find(Characters.TEACHER)!.HasSuffered(prank))
                return false;
        return true;
    }

    int CoinsLeft()
    {
        var left = 0;
        foreach (var coin in Coins)
            if (coin.ActiveInScene)
                left++;
        return left;
    }

    /// <summary>
    /// A missing lift counts as nothing to pull, and so does a lift that has reached its
    /// destination.
    /// </summary>
    bool CanStillPull() =>
        Pins.Exists(static pin => pin is { pinState: PinState.CLOSE, CanOpenPin: true, Object.Active: true })
        || Lift is { reachDest: false };

    static bool IsFrozenIn(PinHandler pin) => pin is { pinState: PinState.LOCK, Object.Active: true };

    /// <summary>
    /// Movement only slows the idle count to a quarter: the 2.5 seconds of Patience become 10, so
    /// something that moves forever can't keep a lost level open. A running body that is fixed
    /// counts as moving at any speed.
    /// </summary>
    bool IsCalm() =>
        Drops.AreAtRest
        && Crow is not { IsLooking: true }
        && !Cast.Exists(static actor => actor.IsWalking)
        && !things.Exists(static thing => thing.IsRunning && (thing.IsFixed || thing.Velocity.Length() > 0.3f));

    // -- where characters want to go

    /// <summary>Returns the nearest thing that a character wants and can walk to.</summary>
    public SceneObject? GoalOf(Actor actor)
    {
        // The banana comes before any prey, so it can lure the gorilla away from a victim.
        if (actor.Who == Characters.GORILLA && Banana.Exists() && actor.IsLevelWith(Banana) && actor.CanWalkTo(Banana))
            return Banana;
        if (!actor.IsChild)
            return PreyOf(actor)?.Object;
        if (actor.Who != Hero)
            return null;
        // Coins come first: while some are still wanted, the hero isn't sent to Welna or the door,
        // even if no coin is within reach.
        if (coinsTaken < CoinsWanted)
            return NearestCoin(actor);
        var goal = WantsWelna ? Find(Characters.WELNA)!.Object : Door;
        return !hasArrived && actor.CanWalkTo(goal!) ? goal : null;
    }

    Actor? PreyOf(Actor hunter)
    {
        Actor? prey = null;
        foreach (var other in Cast)
        {
            // The gorilla hunts anybody who isn't out yet, the others only children.
            var isFair = other != hunter && !other.IsOut && (other.IsChild || hunter.Who == Characters.GORILLA);
            if (
                isFair
                && hunter.IsLevelWith(other.Object)
                && hunter.CanWalkTo(other.Object)
                && IsNearer(hunter, other.Object, prey?.Object)
            )
                prey = other;
        }
        return prey;
    }

    /// <summary>
    /// Skips coins that lie 0.9 metres or more above the child's position. Of two equally near
    /// coins, the earlier in Coins wins.
    /// </summary>
    SceneObject? NearestCoin(Actor child)
    {
        SceneObject? nearest = null;
        foreach (var coin in Coins)
            if (
                coin.Exists()
                && coin.Position.Y < child.Position.Y + 0.9f
                && child.IsLevelWith(coin)
                && IsNearer(child, coin, nearest)
                && child.CanWalkTo(coin)
            )
                nearest = coin;
        return nearest;
    }

    static bool IsNearer(Actor to, SceneObject one, SceneObject? other) => other == null || to.DistanceTo(one) < to.DistanceTo(other);

    // -- what happens to characters

    public void Reached(Actor actor, SceneObject goal)
    {
        // A coin is only a stop on the way, so its layer keeps it from counting as the arrival.
        // Once true, hasArrived stays true.
        if (actor.IsChild)
            hasArrived |= goal.Layer != PinLayers.Coins;
        else if (goal.Get<Actor>() is { } prey)
        {
            actor.Strikes(prey);
            prey.Suffer(actor.Who == Characters.GORILLA ? Mishap.Punched : Mishap.Caught);
        }
    }

    public void CoinTaken(Actor by)
    {
        SoundsManager.Instance?.PlaySound(SoundClipName.COINS);
        // Only coins taken by children count. With 3 wanted, 1 taken and 1 left, a coin that the
        // teacher has grabbed makes the goal impossible, and she suffers for it. If another adult
        // takes it, OnFrame notices the shortage.
        if (by.IsChild)
            coinsTaken++;
        else if (by.Who == Characters.TEACHER && !IsOver && coinsTaken + CoinsLeft() < CoinsWanted)
            by.Suffer(Mishap.Robbed);
    }

    public Gag Befell(Actor victim, Mishap mishap)
    {
        // Each mishap that can befall a character needs its own gag here, because the result is
        // used without a check.
        var gag = Array.Find(Gags, gag => gag.Who == victim.Who && gag.Mishap == mishap)!;
        // Shows only the victim's latest complaint.
        foreach (var earlier in Gags.Where(earlier => earlier.Who == victim.Who))
            earlier.Object.Child("Speech").Switch(earlier == gag);
        gag.Object.Active = true;
        // A wish without a prank ends with any mishap of its owner, one with a prank only with
        // that prank.
        foreach (var wish in Wishes.Where(wish => wish.Who == victim.Who && (wish.Prank ?? mishap) == mishap))
            wish.Bubble.Active = false;
        if (victim.Who == Characters.TEACHER)
            References.Instance!.TeacherDialogueHandler_.StopDialoguePlayer();

        // Being fed loses only if a punch is among the pranks and they aren't all done. Once all
        // are done, or if there are none, further mishaps of the teacher don't lose the level.
        if (victim.IsChild || mishap == Mishap.Robbed || mishap == Mishap.Fed && Pranks.Contains(Mishap.Punched) && !ArePranksDone())
            Lose(victim, gag.Why, mishap);
        else if (victim.Who == Characters.TEACHER && !Pranks.Contains(mishap) && !ArePranksDone())
            Lose(victim, "Funny, but the wrong prank", mishap);
        else if (Pranks.Contains(mishap))
            SoundsManager.Instance?.PlaySound(SoundClipName.PRANK_SUCCESS);
        return gag;
    }

    // -- the end

    void Win()
    {
        End(childrenDo: AnimState.Win);
        var seen = Find(Pranks.Length > 0 ? Characters.TEACHER : Hero)!;
        Get<CloseUp>()!.On(seen.Object, untilPopup: GameplayManager.WinIsSeenFor);
        Level.LevelComplete();
        Cheers.Active = true;
        if (CoinsWanted == 0)
            return;
        // Holds the remaining coins in place during the celebration.
        foreach (var coin in Coins.Where(coin => coin.Exists()))
            coin.Get<Body>()!.IsFixed = true;
        CoinsFly.Position = Find(Hero)!.Position + Vector3.UnitY;
        CoinsFly.Active = true;
    }

    void Lose(Actor? seen, string reason, Mishap? mishap = null)
    {
        // The first cause stands: later mishaps can't replace the verdict.
        if (IsOver)
            return;
        var verdict = Get<Verdict>()!;
        verdict.Reason = reason;
        verdict.Mishap = mishap;
        verdict.IsHers = mishap != null && seen is { IsChild: false };
        verdict.Loser = seen is { IsChild: true } ? seen.Who : Hero;
        Get<CloseUp>()!.ShowsAll = mishap == null;
        // These lines ignore the sound switch, so it is checked here. A teacher who is out stays
        // silent.
        if (PreferenceHandler.IsSoundOn && Find(Characters.TEACHER) is { IsOut: false })
            AudioManagerRaveZedAve.instance!.playTeacherDialouges();
        End(childrenDo: AnimState.WelnaCry);
        Get<CloseUp>()!.ThenAftermath((seen ?? Cast[0]).Object);
        Level.Later(nameof(LevelHandler.LevelFailed), LongHold);
    }

    /// <summary>
    /// The children's animation also tells the outcome: with Win the adults idle, with anything
    /// else they do BouqueAnim.
    /// </summary>
    void End(AnimState childrenDo)
    {
        IsOver = true;
        foreach (var actor in Cast)
            actor.Ends(
                actor.IsChild ? childrenDo
                : childrenDo == AnimState.Win ? AnimState.idle
                : AnimState.BouqueAnim
            );
        Level.DisableHud(0);
        Level.DisableDialogues();
        References.Instance!.TeacherDialogueHandler_.StopDialoguePlayer();
    }
}
