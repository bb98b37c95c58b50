using Xunit.Sdk;

namespace Tests;

/// How a player who has read nothing gets on: he knows the line at the top of the screen, but neither her day nor the best route.
/// He looks round the house first, steps back when he sees her, runs when she sees him, and wriggles free when she has him.
public sealed partial class Pilot
{
    const float SecondsToLookRound = 60,
        SecondsToReact = 0.6f,
        SecondsOfCaution = 12,
        SeesHerWithin = 9;

    /// How far he sees to either side, in degrees.
    const float HalfView = 45;

    const int MostCrumbs = 40,
        MostCatches = 12;

    bool HasHadEnough => TimesCaught >= MostCatches;

    bool isNewHere,
        isFleeing,
        knowsTheWay,
        waitsForTheEnd;

    /// A place that the script only passes through. He doesn't know the best route and goes straight for what he wants,
    /// so he goes to this place only if nothing else follows.
    (Vector3 Place, string Name)? passesBy;

    int timesFled;
    float noticedSince,
        boldUntil;

    /// <summary>The only places that he can run to: the gardens, which he saw as he arrived, and wherever he has been since.</summary>
    readonly List<Vector3> crumbs = [];

    readonly List<string> chases = [];
    bool wasChased;

    /// <summary>Where she was and what she was doing each time she saw him.</summary>
    public IReadOnlyList<string> Chases => chases;

    public int TimesCaught { get; private set; }

    /// <summary>How long she could see him, in total.</summary>
    public float SecondsInHerSight { get; private set; }

    /// <summary>From now on he plays like somebody who is new to the game.</summary>
    public Pilot IsNewHere()
    {
        isNewHere = true;
        AfterStep = MindsHer;
        crumbs.AddRange(outdoors.Values);
        return this;
    }

    /// <summary>From now on he skips whatever the script can't do any more, because it knows only how things are at the start of a level.</summary>
    internal Pilot Improvises()
    {
        isNewHere = true;
        return this;
    }

    /// <summary>Walks through some rooms, like a player who doesn't know where anything is.</summary>
    public Pilot LooksRoundTheHouse(Random dice)
    {
        var until = Time.Now + SecondsToLookRound;
        var rooms = World.FindAll<Room>().Where(room => Middle(room).Y > -1).ToList();
        while (Time.Now < until && rooms.Count > 0 && !IsOver)
        {
            // Takes any of the three nearest rooms.
            var next = rooms.OrderBy(room => Vector3.Distance(Middle(room), Feet)).ElementAt(dice.Next(Math.Min(3, rooms.Count)));
            rooms.Remove(next);
            if (StartOfWay() is not { } here || Navigation.Nearest(Middle(next), 2.5f) is not { } there)
                continue;
            if (!Navigation.Path(here, there, way, DoorManual.Barred()))
                continue;
            Attempts(() => WalksTo(there, 1, next.Name, until: () => Time.Now > until));
            Waits(1);
        }
        return this;

        static Vector3 Middle(Room room) => room.Object.ToWorldPoint(room.Space.Center with { Y = room.Space.Min.Y });
    }

    /// <summary>Plays a level to its end, and starts again if a prank comes to nothing.
    /// Returns why he gave up; null if he didn't.</summary>
    /// <param name="hasLearnt">Whether he has lost this level before, and so knows what to avoid.</param>
    public string? TriesToWin(Action<Pilot> script, float within, bool hasLearnt)
    {
        const int MostTries = 3;
        for (var tries = 1; ; tries++)
        {
            // After the first try he knows what to avoid.
            knowsTheWay = hasLearnt || tries > 1;
            waitsForTheEnd = false;
            var isThrough = false;
            try
            {
                script(this);
                isThrough = true;
            }
            // The script knows only where things are at the start of the level, so it can fail once he has moved them.
            catch (Exception failure) when (failure is not OperationCanceledException)
            {
                if (!IsOver && (tries == MostTries || HasHadEnough || Log.Errors > errors))
                    return failure.Message;
                chases.Add($"   begins again, {Time.Now:0} s into the game: {failure.Message.Split('\n')[0]}");
            }
            try
            {
                waitsForTheEnd = true;
                Wins(isThrough || IsOver ? within : 20);
                return null;
            }
            catch (XunitException failure)
            {
                if (tries == MostTries || HasHadEnough || SceneNames.LevelCompleteFail.IsActive())
                    return failure.Message;
            }
        }
    }

    /// <summary>Tries again if he is disturbed. In the end he assumes that the thing is done, as it may well be.</summary>
    Pilot Insists(Action what, Func<bool> isDone)
    {
        const int MostTries = 3;
        for (var tries = 1; tries <= MostTries; tries++)
        {
            try
            {
                what();
                return this;
            }
            catch (XunitException failure) when (isNewHere && !IsOver && !HasHadEnough && Log.Errors == errors)
            {
                chases.Add($"   tries again, {Time.Now:0} s into the game: {failure.Message.Split('\n')[0]}");
                if (isDone())
                    return this;
            }
        }
        return this;
    }

    Pilot WalksBy(Vector3 place, string name)
    {
        if (IsLed)
        {
            const float OnTheSpot = 6;
            BeforeHeSetsOut?.Invoke(place);
            return MathF.Abs(place.Y - Feet.Y) < 1.5f && Vector3.Distance(place, Feet) < OnTheSpot
                ? WalksTo(place, CornerReached, name)
                : this;
        }
        if (!isNewHere || isFleeing || knowsTheWay)
            return WalksTo(place, CornerReached, name);
        passesBy = (place, name);
        return this;
    }

    void PassesByAfterAll()
    {
        if (passesBy is not { } last || isFleeing)
            return;
        passesBy = null;
        WalksTo(last.Place, CornerReached, last.Name);
    }

    // -- how he reacts to her

    void MindsHer()
    {
        if (GameManager.Instance is not { neighbourController: { } she, player: { } he } || IsOver)
            return;
        if (Time.Step % (8 * Time.StepsPerSecond) == 0)
            chases.Add($"   {Time.Now:0} s: she {she.Position:0} {she.wayPointMovement.nextTask?.Name}, he {Feet:0}");
        var isSeen = she.alert.lineOfSight is { isPlayerInLineOfSight: true } eyes && !LineOfSight.deactive && eyes.canSeePlayer(he);
        if (she.isAlert || isSeen)
            SecondsInHerSight += Time.Delta;
        if (she.isAlert && !wasChased)
            chases.Add(
                $"{she.wayPointMovement.nextTask?.taskName} at {she.Position:0.0} saw him at {Feet:0.0}, {Time.Now:0} s into the game"
            );
        wasChased = she.isAlert;
        if (isFleeing)
            return;
        if (she.HoldsHim)
        {
            if (HasHadEnough)
                throw Fails("He has had enough");
            Flees(WrigglesFree);
            return;
        }
        if (Time.Step % Time.StepsPerSecond == 0 && (crumbs.Count == 0 || Vector3.Distance(crumbs[^1], Feet) > 1.5f))
        {
            crumbs.Add(Feet);
            if (crumbs.Count > MostCrumbs)
                crumbs.RemoveAt(outdoors.Count);
        }
        if (!Input.IsCaptured || HideSystem.instance is { isHidden: true })
            return;
        // He isn't afraid of her while a prank keeps her busy.
        if (!she.isAlert && (Time.Now < boldUntil || she.wayPointMovement.isDistracted || !SeesHer()))
            noticedSince = Time.Now;
        if (Time.Now - noticedSince < SecondsToReact)
            return;
        noticedSince = Time.Now;
        Flees(she.isAlert ? RunsAway : StepsBack);
    }

    bool SeesHer()
    {
        if (Camera.Main == null)
            return false;
        var head = Her.Position + new Vector3(0, 1.5f, 0);
        var to = head - Eye.Position;
        return to.Length() < SeesHerWithin
            && Vector3.Dot(Vector3.Normalize(to), Eye.Object.Forward) > MathF.Cos(HalfView * MathF.PI / 180)
            && IsOpenBetween(Eye.Position, head);
    }

    static bool IsOpenBetween(Vector3 from, Vector3 to) =>
        Physics.Ray(from, to - from, Vector3.Distance(from, to), Layers.Mask(Constant.LAYER.ENVIRONMENT, Constant.LAYER.DOOR)) == null;

    /// <summary>Whether he is on his way back to what he was doing when she came.</summary>
    internal bool ComesBack { get; private set; }

    /// <summary>Interrupts what he is doing to get away from her, and comes back to it afterwards, unless it is done.</summary>
    internal void Flees(Action how, bool isDone = false)
    {
        var (place, errand) = (Feet, way.ToList());
        var wasWalking = Input.IsDown(Key.W);
        isFleeing = true;
        Halts();
        try
        {
            Attempts(how);
        }
        finally
        {
            isFleeing = false;
        }
        ComesBack = !isDone && !wasWalking && !waitsForTheEnd && !IsOver && Vector3.Distance(place, Feet) > (IsLed ? 2 : 0.5f);
        if (ComesBack)
            Attempts(() => WalksTo(place, CornerReached, "where he was"));
        ComesBack = false;
        way.Clear();
        way.AddRange(errand);
        timesFled++;
    }

    void WrigglesFree()
    {
        TimesCaught++;
        chases.Add($"   caught at {Feet:0.0}, {Time.Now:0} s into the game");
        Presses("Wriggle free", within: 12).WaitsUntil(() => !Her.HoldsHim, 8).Waits(0.5f);
        if (waitsForTheEnd && Refuge() is { } refuge)
            WalksTo(refuge, 0.5f, "a refuge");
    }

    /// <summary>Runs back the way he came for as long as she is after him, and then waits a little.</summary>
    void RunsAway()
    {
        while (Her is { isAlert: true, HoldsHim: false } && !IsOver)
        {
            var decided = Time.Now;
            if (Refuge() is { } refuge)
                Attempts(() => WalksTo(refuge, 0.5f, "a refuge", until: () => !Her.isAlert || Her.HoldsHim || Time.Now - decided > 2.5f));
            else
                Waits(0.3f);
        }
        if (!Her.HoldsHim)
            LetsHerPass();
    }

    /// <summary>Called when he has seen her but she hasn't seen him. Gets out of her way and gives her time to pass.</summary>
    void StepsBack()
    {
        if (Refuge() is { } refuge)
            Attempts(() => WalksTo(refuge, 0.5f, "a refuge", until: () => Her.isAlert || Her.HoldsHim));
        if (!Her.isAlert)
            LetsHerPass();
    }

    void LetsHerPass()
    {
        for (var until = Time.Now + SecondsOfCaution / 2; Time.Now < until && Her is { isAlert: false, HoldsHim: false }; )
            Step();
        boldUntil = Time.Now + SecondsOfCaution;
    }

    /// <summary>Returns the best refuge that he knows: near him, far from her, and out of her sight.</summary>
    Vector3? Refuge()
    {
        var (eyes, hers, mine) = (Her.Position + new Vector3(0, 1.6f, 0), new List<Vector3>(), new List<Vector3>());
        if (StartOfWay() is not { } here)
            return null;
        Vector3? best = null;
        var bestWorth = float.MinValue;
        foreach (var crumb in crumbs)
        {
            if (Vector3.Distance(crumb, Feet) < 1 || !Navigation.Path(here, crumb, mine) || !Navigation.Path(Her.Position, crumb, hers))
                continue;
            var worth =
                MathF.Min(Length(hers) - Length(mine), 8) + (IsOpenBetween(eyes, crumb + Vector3.UnitY * 0.7f) ? 0 : 6) - Length(mine) / 3;
            if (worth <= bestWorth)
                continue;
            bestWorth = worth;
            best = crumb;
        }
        return best;

        static float Length(List<Vector3> way) => way.Zip(way.Skip(1), Vector3.Distance).Sum();
    }

    /// <summary>Tries something in a hurry. If it fails, that isn't the game's fault: he is caught, or tries something else.</summary>
    static void Attempts(Action what)
    {
        var errors = Log.Errors;
        try
        {
            what();
        }
        catch (XunitException) when (Log.Errors == errors)
        {
            Halts();
        }
    }
}
