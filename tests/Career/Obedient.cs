using Content;
using Gloomhall_5;
using Xunit.Sdk;
using static Tests.Helps;

namespace Tests;

/// <summary>Plays the winning script of a level, but buys every help on his way and does exactly what the screen says.
/// He knows nothing of her day, and fails if the help misleads him.</summary>
sealed partial class Obedient
{
    /// How near he has to be to a thing to use it.
    const float Reach = 2.2f;

    /// Seconds for which he looks at a new message before he obeys it.
    readonly float dawdles;

    /// Whether he stands about on his way now and then, until he reads something new.
    readonly bool standsAbout;

    int printsSeen;

    /// Seconds of play for which he searches for one thing.
    const float Patience = 240;

    /// A loss of more energy than this comes from a trap or the like.
    const float Hurts = 5;

    readonly Pilot pilot;
    readonly LevelSteps steps;

    /// What he was told and what he did, for the message of a failure.
    readonly List<string> diary = [];

    bool isObeying,
        isAtTheEnd;

    /// The instruction whose hints he has bought, and when he last asked for footprints.
    int hinted = -1;
    float askedAt;

    /// Where the script is taking him.
    Vector3 goesTo;

    /// The thing that the help has led him to.
    SceneObject? led;

    readonly LineOfSight eyes = Hub.alertComponent.lineOfSight;
    readonly int sees;

    sealed class IsToldToHide : Exception;

    /// Nobody can foresee where she goes in her sleep, so a play in which he wakes her proves nothing.
    sealed class HasWokenHer : Exception;

    sealed class Misled(string how) : Exception(how);

    Obedient(Pilot pilot, float dawdles, bool standsAbout = false, float reads = 0)
    {
        (this.pilot, this.dawdles, this.standsAbout, this.reads) = (pilot, dawdles, standsAbout, reads);
        sees = eyes.layerContainingObjects;
        contradictedSince = waitsSince = shownAwaySince = Time.Now;
        steps = Hub.levelSpawner.currentLevelObject!.Get<LevelSteps>()!;
    }

    /// <param name="played">How often he has played such a level before, and come in by <paramref name="usedBefore"/>.
    /// She lays traps behind those doors the second time, and also padlocks them the third time.</param>
    /// <returns>For how many seconds he could read each offer to lure her away instead of waiting.</returns>
    public static List<float> Plays(
        string level,
        float setsOutAfter,
        float dawdles,
        bool standsAbout = false,
        float reads = 0,
        int played = 0,
        params Door[] usedBefore
    )
    {
        var (mark, script) = LevelScripts.Named(level);
        var pilot = Pilot.Plays(mark.Template, remembers: Remembers).WatchesTheOpening();
        Constant.FootStepRadNew = false;
        (Wallet.currentStars, Wallet.currentTickets) = (99, 99);
        FootstepsGuideManager.instance!.InitCheckRewardType();
        // In the first levels there are no footprints.
        pilot.IsLed = !FootstepsGuideManager.IsTooEarly;
        var he = new Obedient(pilot, dawdles, standsAbout, reads);
        try
        {
            pilot.Waits(setsOutAfter);
            pilot.BeforeHeSetsOut = he.AsksTheWay;
            pilot.AfterStep = he.Watches;
            try
            {
                script(pilot);
            }
            catch (IsToldToHide) { }
            he.isAtTheEnd = true;
            for (
                var until = Time.RealNow + mark.Within;
                Time.RealNow < until && !IsOver && (he.steps.IsToHide || Guide.HasTarget && !IsThere);

            )
                he.Obeys();
            pilot.AfterStep = null;
            pilot.Wins(mark.Within);
        }
        catch (HasWokenHer) { }
        catch (Exception failure)
        {
            throw new XunitException($"{failure.Message.Split("\nLast lines")[0]}\n{string.Join('\n', he.diary.TakeLast(40))}");
        }
        return he.offers;

        void Remembers()
        {
            const int Levels = 13;
            if (played > 0)
                Saved.LevelPlays.WriteList([.. Enumerable.Repeat(played, Levels)]);
            Saved.EntranceDoors.WriteList<DoorLockInfo>([
                .. from door in usedBefore
                select new DoorLockInfo
                {
                    doorIndex = (int)door,
                    doorkeyColor = (doorKeyColor)((int)door % 3),
                    isPlaceTrap = true,
                },
            ]);
        }
    }

    /// <summary>From wherever he is, he does what the help says until it has led him to the next thing.</summary>
    public static void IsLedOn(Pilot pilot, float dawdles)
    {
        var he = new Obedient(pilot, dawdles);
        try
        {
            pilot.AfterStep = he.Watches;
            he.AsksTheWay(His);
            pilot.AfterStep = null;
        }
        catch (Misled failure)
        {
            throw new XunitException($"{failure.Message}\n{string.Join('\n', he.diary)}");
        }
    }

    static FootstepsGuideManager Guide => FootstepsGuideManager.instance!;
    static bool IsHidden => HideSystem.instance is { isHidden: true };
    static bool IsOver => SceneNames.LevelCompleteFail.IsActive() || Hub.wayPointMovement.IsFilmed;
    static Vector3 His => Hub.player!.Position;

    static string Line => Hud.instructionManager.instructionsText.Text;
    static string Hint => Hud.instructionManager.hintText.Text;

    // -- what he does

    void AsksTheWay(Vector3 place)
    {
        if (isObeying || isAtTheEnd || IsOver)
            return;
        goesTo = place;
        // Once he has been led to a thing, the script may have something else in mind.
        if (pilot.ComesBack || led == Guide.NextTarget && led.Exists())
        {
            MayStray(place);
            return;
        }
        isObeying = true;
        // A page that he has just closed, or a new instruction, may still hide the help.
        for (var until = Time.RealNow + 2; Time.RealNow < until && !(Hud.IsQuiet && (Guide.IsPaid || Hand.Find("Footsteps") != null)); )
            pilot.Waits(0.1f);
        eyes.layerContainingObjects = sees;
        var givesUpAt = Time.RealNow + Patience;
        while (!IsOver && (steps.IsToWait || Guide.HasTarget && !IsThere))
        {
            if (Time.RealNow > givesUpAt)
                throw new Misled($"The help doesn't lead him to \"{Guide.NextTarget?.Name}\"");
            Obeys();
        }
        isObeying = false;
        led = Guide.NextTarget;
        MayStray(place);
    }

    /// Whether she comes across the script where the help hasn't sent him doesn't matter here.
    void MayStray(Vector3 place)
    {
        var strays = Vector3.Distance(place, His) > 2 * Reach;
        eyes.layerContainingObjects = strays ? 0 : sees;
        Notes($"is there; the script goes to {place:0.0}{(strays ? ", unseen" : "")}");
    }

    static bool IsThere => !IsHidden && !IsToStay(Hint) && Vector3.Distance(His, Guide.NextTarget!.Position) < Reach && NextPrint() == null;

    static bool IsToStay(string says) =>
        says.StartsWith("Wait") || says.StartsWith("Stay") || says.StartsWith("Hide") || says.StartsWith("Run");

    /// <summary>Seconds that a person needs to read a new message, turn round and set out.</summary>
    public const float Reads = 4;

    /// Seconds from a new message to his first step.
    readonly float reads;

    string gist = "";
    float newSince;

    /// What a message comes to. He needs no time for the same advice in other words.
    static string Gist => IsToStay(Hint) || Hint.StartsWith("Keep") ? (Named(Hint)?.called ?? Hint.Split(' ')[0]) : "go";

    void Obeys()
    {
        if (Pilot.IsHeld)
        {
            pilot.Waits(0.2f);
            return;
        }
        if (Time.Now < newSince + reads && !Hub.neighbourController.isAlert)
        {
            pilot.Waits(0.1f);
            return;
        }
        var isToHide = steps.IsToHide || IsToStay(Hint) && !Hint.StartsWith("Wait");
        var spot = isToHide ? Named(Hint) ?? Named(Line) : null;
        if (IsHidden)
        {
            if (isToHide)
                pilot.Waits(0.5f);
            else if (Hand.Find("Come out") == null)
                pilot.Waits(0.2f);
            else
            {
                pilot.Waits(dawdles);
                Notes("comes out");
                pilot.ComesOut();
            }
        }
        else if (
            spot != null
            && (Vector3.Distance(His, spot.thing!.Position) < Reach || Vector3.Distance(His, spot.spawnPoint.Position) < 1)
        )
        {
            pilot.Waits(dawdles / 2);
            Notes($"hides {spot.called}");
            HidesIn(spot);
        }
        else if (Hint.StartsWith("Keep out") && AwayFromHer is { } away)
            pilot.WalksTo(away, until: () => !Hint.StartsWith("Keep out")).Waits(0.2f);
        else if (Hint.StartsWith("You need a key first") && DoorKey is { } key && Vector3.Distance(His, key.Position) < Reach)
            pilot.Takes(key.itemName);
        else if (Hint.StartsWith("That door is padlocked"))
            Unlocks(
                World
                    .FindAll<DoorLocked>()
                    .Where(padlock => padlock.isInteractable && padlock.HisTool != ItemName.LOCKPICK)
                    .MinBy(padlock => Vector3.Distance(His, padlock.Position))!
            );
        else if (spot == null && Hud.IsQuiet && hinted != Constant.InstructionsCount)
            BuysTheHints();
        else if (NextPrint() is { } print)
        {
            pilot.WalksTo(
                print,
                until: () =>
                    !Guide.footStepsAll.Exists(step => step.Active && step.Position == print)
                    || Guide.HasTarget && !steps.IsToHide && IsThere
                    || Pilot.IsHeld
            );
            LooksRound();
        }
        else if (spot != null)
            pilot.WalksTo(spot.spawnPoint.Position, until: () => Pilot.IsHeld || (Named(Hint) ?? Named(Line))?.called != spot.called);
        else if (!Hint.StartsWith("Wait") && Hand.Find("Footsteps") is { IsUsable: true } && Time.Now > askedAt + 3)
        {
            askedAt = Time.Now;
            Notes("buys footprints");
            pilot.Presses("Footsteps").Waits(0.6f);
        }
        else
            pilot.Waits(0.2f);
    }

    void HidesIn(HidingSpot spot)
    {
        try
        {
            pilot.TakesCoverIn(spot).Waits(0.5f);
        }
        // He has won before he could slip in.
        catch (XunitException) when (IsOver) { }
    }

    static ItemCollection? DoorKey =>
        World
            .FindAll<ItemCollection>()
            .Where(item => item.itemName.ToString().EndsWith("DOORKEY") && item.isInteractable)
            .MinBy(item => Vector3.Distance(His, item.Position));

    void Unlocks(DoorLocked padlock)
    {
        Notes($"unlocks {padlock.Object.Parent?.Parent?.Name} with {padlock.HisTool}");
        pilot.Chooses(padlock.HisTool).Uses(padlock.Object).Waits(1.2f);
    }

    void LooksRound()
    {
        const float Longest = 10;
        pilot.Waits(0.2f);
        if (!standsAbout || steps.IsToHide || IsToStay(Hint) || Hint.StartsWith("She ") || ++printsSeen % 7 != 3)
            return;
        Notes("stands about");
        var read = Hint;
        for (var until = Time.Now + Longest; Time.Now < until && (Hint == read || Hint == "") && !Pilot.IsHeld; )
            pilot.Waits(0.2f);
        pilot.Waits(dawdles);
    }

    static Vector3? AwayFromHer =>
        His - Hub.neighbor.Position is var away && away.Length() < 7 ? Navigation.Nearest(His + 2 * Vector3.Normalize(away), 1) : null;

    void BuysTheHints()
    {
        hinted = Constant.InstructionsCount;
        pilot.Waits(dawdles);
        if (Hand.Find("Hint") == null && Hand.Find("Hints") == null)
            Notes("finds no button for hints");
        pilot.Presses(Key.H).Waits(0.6f);
        while (Hand.Find("Reveal") != null)
            pilot.Presses("Reveal").Waits(1.2f);
        pilot.Presses(Key.Escape).Waits(0.5f);
        Notes("has bought the hints");
    }

    static HidingSpot? Named(string says) =>
        World
            .FindAll<HidingSpot>()
            .Where(spot => spot.called != "" && says.Contains(spot.called))
            .MinBy(spot => Vector3.Distance(His, spot.thing!.Position));

    /// The nearest one that he hasn't come to yet. On the stairs, the prints are a little above the steps.
    static Vector3? NextPrint() =>
        Guide
            .footStepsAll.Skip(Guide.Reached)
            .Where(step => step.Active && (Flat(step.Position - His) > 1 || MathF.Abs(step.Position.Y - His.Y) > 1))
            .Select(step => (Vector3?)step.Position)
            .FirstOrDefault();

    static float Flat(Vector3 way) => (way with { Y = 0 }).Length();

    // -- what he notices

    string lastSaid = "";

    /// Pairs of texts that mustn't be on the screen together: the second contradicts the first.
    static readonly (string, string)[] contradictions =
    [
        ("Wait here", "Sees you!"),
        ("Stay hidden", "Hide in "),
        ("Stay hidden", "Follow the footprints"),
        ("Hurry, she is on her way!", "till she "),
    ];

    float contradictedSince,
        waitsSince,
        energy = Energy;

    static float Energy => EnergyManager.Instance?.currentEnergy ?? 0;

    readonly List<(float At, HidingSpot Spot)> named = [];

    /// Nothing on the screen may contradict anything else for longer than it takes to read it.
    void Compares()
    {
        const float ToRead = 2;
        var texts = pilot.Reads;
        var pair = Array.Find(
            contradictions,
            pair => texts.Any(text => text.Contains(pair.Item1)) && texts.Any(text => text.Contains(pair.Item2))
        );
        var callsElsewhere =
            Guide.SaysToWait != null
            && TargetArrowHandler.Running.Exists(arrow => arrow != Guide.TargetArrowHandler_ && arrow.targetBody.ActiveInScene);
        if (pair == default && !callsElsewhere)
            contradictedSince = Time.Now;
        if (Time.Now - contradictedSince > ToRead)
            throw new Misled(
                callsElsewhere
                    ? $"An arrow calls him away while he is told: {Guide.SaysToWait}"
                    : $"The screen says both \"{pair.Item1}\" and \"{pair.Item2}\": {string.Join(" | ", texts)}"
            );
    }

    float shownAwaySince;

    /// No footprints may lead him into the room in which her picture shows her walking about, unless she never stops doing so.
    void LooksAtHerPicture()
    {
        const float Near = 3,
            ToLook = 1;
        var hers = Room.At(Hub.neighbor.Position + Vector3.UnitY);
        var isLedToHer =
            hers != null
            && hers != Room.At(His + Vector3.UnitY)
            && !Hub.levelSpawner.currentLevelObject!.isBotMode
            && Hub.neighbourController.NavAgent.Velocity.Length() > 0.1f
            && !HerWay.IsBlind
            && NextPrint() is { } print
            && Vector3.Distance(print, His) < Near
            && Room.At(print + Vector3.UnitY) == hers;
        if (!isLedToHer)
            shownAwaySince = Time.Now;
        if (Time.Now - shownAwaySince > ToLook)
            throw new Misled(
                $"Her picture shows her in {Hub.hintManager.whereabouts.NameOf(Hub.neighbor.Position)}, where the footprints lead"
            );
    }

    /// One hiding place is named until she gets in his way, so that he doesn't run to and fro.
    void NotesTheHidingPlace()
    {
        const float ToAndFro = 20;
        const int Most = 3;
        if (IsHidden || Hub.neighbourController.isAlert || !Hint.StartsWith("Hide") || Named(Hint) is not { } spot)
            return;
        if (named.Count == 0 || named[^1].Spot.called != spot.called)
            named.Add((Time.Now, spot));
        if (named.Count > Most && Time.Now - named[^Most].At < ToAndFro)
            throw new Misled($"He is sent to and fro: {string.Join(", ", named.TakeLast(Most + 1).Select(each => each.Spot.called))}");
    }

    void NotesHowLongHeWaits()
    {
        const float Longest = 45;
        var isOffered = Hint.Contains(", or ");
        if (!Hint.Contains("till she ") || isOffered)
            waitsSince = Time.Now;
        if (Time.Now - waitsSince > Longest)
            throw new Misled("He waits for more than 45 s, and nothing else is offered to him");
        if (isOffered && !wasOffered)
            offers.Add(0);
        else if (isOffered)
            offers[^1] += Time.Now - lookedAt;
        (wasOffered, lookedAt) = (isOffered, Time.Now);
    }

    /// For how many seconds he could read each offer to lure her away instead of waiting.
    readonly List<float> offers = [];
    bool wasOffered;
    float lookedAt;

    void NoticesWhatIsNew()
    {
        if (Gist != gist)
            (gist, newSince) = (Gist, Time.Now);
    }

    void Notes(string what) =>
        diary.Add(
            $"  {Time.Now:0.0} s, he {His:0.0} {what}; she {Hub.neighbor.Position:0.0} {Hub.neighbourController.Doing} {Hub.wayPointMovement.nextTask?.Name}"
        );

    void Watches()
    {
        if (GameManager.Instance == null || IsOver)
            return;
        var said = $"\"{steps.Current.SaysNow ?? Hud.instructionManager.instructions[Constant.InstructionsCount]}\" \"{Hint}\"";
        if (said != lastSaid)
            Notes($"reads {lastSaid = said}");
        NoticesWhatIsNew();
        if (Time.Step % 6 == 0)
        {
            Compares();
            LooksAtHerPicture();
            NotesTheHidingPlace();
            NotesHowLongHeWaits();
        }
        if (isObeying && Guide.activePath && energy - Energy > Hurts)
            throw new Misled($"{EnergyManager.Instance!.cause} at {His:0.0}, where the help has sent him");
        energy = Energy;
        var she = Hub.neighbourController;
        if (she.isAlert)
            throw Hub.levelSpawner.currentLevelObject!.isBotMode
                ? new HasWokenHer()
                : new Misled($"{Time.Now:0.0} s: from {she.Position:0.0} she sees him at {His:0.0}, where the help has sent him");
        if (isAtTheEnd)
            return;
        if (steps is { IsToHide: true, IsToWait: false })
        {
            isObeying = isAtTheEnd = true;
            eyes.layerContainingObjects = sees;
            throw new IsToldToHide();
        }
        // While he is busy with something, he still hides or waits if he is told to. After that, he asks the way again.
        if (isObeying || !IsToStay(Hint) || !Hud.IsQuiet || !Input.IsCaptured)
            return;
        isObeying = true;
        var isWalkingThere = Input.IsDown(Key.W) && Guide.NextTarget is { } target && Vector3.Distance(goesTo, target.Position) < 2 * Reach;
        pilot.Flees(
            () =>
            {
                for (var until = Time.RealNow + Patience; !IsOver && (IsHidden || IsToStay(Hint)); Obeys())
                    if (Time.RealNow > until)
                        throw new Misled("He waits in vain for her to go");
                isObeying = false;
                if (isWalkingThere)
                    AsksTheWay(goesTo);
            },
            isDone: led != Guide.NextTarget
        );
    }
}
