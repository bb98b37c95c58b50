using Gloomhall_5;
using Xunit.Sdk;

namespace Tests;

/// The steps that the scripts for the career's levels are made of.
public sealed partial class Pilot
{
    /// <summary>Whether the level's last film has begun, in which nobody walks any more.</summary>
    static bool IsOver => GameManager.Instance?.wayPointMovement is { IsFilmed: true };

    NeighbourController Her => Hub.neighbourController;

    /// <summary>Waits until he can move.
    /// If `tools/film` films the script, it shows her opening shot, and a glimpse of the thing that he will rig.</summary>
    public Pilot WatchesTheOpening()
    {
        BeginsFilm().Waits(1.2f);
        if (Hub.wayPointMovement.isCameraEnlarged)
            Shows().Waits(2.6f);
        if (Hub.wayPointMovement.isCameraEnlarged)
            Shows();
        return WaitsUntil(() => !Hub.wayPointMovement.isCameraEnlarged, within: 40, "the end of the opening shot").Waits(0.2f);
    }

    /// <summary>Makes her blind for the rest of this level.</summary>
    public Pilot IsOverlooked()
    {
        Her.alert.lineOfSight.Get<BoxCollider>()!.Size = default;
        return this;
    }

    /// <summary>Buys footprints, and follows them from one to the next until they end.</summary>
    public Pilot FollowsTheFootprints()
    {
        const float CutsCorners = 0.7f;
        var guide = FootstepsGuideManager.instance!;
        Presses("Footsteps");
        if (Reads.Contains("Watch an ad?"))
            Presses("Yes");
        WaitsUntil(() => guide.activePath || Reads.Any(text => text.Contains("not available")), 5, "a trail");
        WaitsUntil(() => !guide.isCoroutineRunning, 30, "the end of the trail");
        var prints = guide.footStepsAll.FindAll(step => step.Active).ConvertAll(step => step.Position);
        foreach (var (print, next) in prints.Zip(prints.Skip(1)))
            if (!IsOpenGround(print, next))
                throw Fails($"The footprints lead through something solid between {print:0.0} and {next:0.0}");
        foreach (var print in prints)
            // Once a film has begun, he can't walk on.
            WalksTo(print, CutsCorners, "the next footprint", until: () => HUD.Instance is { IsShown: false });
        return this;
    }

    /// Whether he can walk straight from one place to the other.
    static bool IsOpenGround(Vector3 from, Vector3 to)
    {
        const int Looks = 10;
        const float Grazes = 0.25f;
        return Enumerable.Range(0, Looks + 1).All(i => Navigation.Nearest(Vector3.Lerp(from, to, i / (float)Looks), Grazes) != null);
    }

    /// <summary>Plays a level, and plays it again each time she has caught him. Any other failure ends the test.</summary>
    /// <param name="again">The button on the screen of a lost level.</param>
    public Pilot TriesUntilHeGetsThrough(Action plays, string again)
    {
        const int MostTries = 4;
        for (var tries = 1; ; tries++)
        {
            var since = Log.Errors;
            var catches = Catches();
            try
            {
                plays();
                return this;
            }
            catch (XunitException) when (tries < MostTries && Catches() > catches && Log.Errors == since)
            {
                Halts();
                WaitsUntil(() => SceneNames.LevelCompleteFail.IsActive(), within: 40).Waits(5).Presses(again);
            }
        }

        static int Catches() => EventLog.Lines.Count(line => line.EndsWith("Gameplay:PlayerCaught"));
    }

    /// <summary>Leaves the results screen of a level. On the way out he may be offered the cat game, or asked to rate the game.</summary>
    public Pilot LeavesTheResult(string by)
    {
        Presses(by).Waits(0.7f);
        return Hand.Find("Later") == null ? this : Presses("Later");
    }

    public Pilot WalksTo(double x, double y, double z) => WalksTo(new Vector3((float)x, (float)y, (float)z));

    /// <summary>Takes a thing, and waits until it is in his pocket.</summary>
    public Pilot Takes(ItemName item)
    {
        Insists(Fetch, isDone: () => Hub.inventoryManager.IsItemInInventory(item));
        AfterTaking?.Invoke(item);
        return this;

        void Fetch()
        {
            WaitsUntil(() => Lying(item) != null, 5, $"{item} to lie somewhere");
            Uses(Lying(item)!.Object, shownAfterSteps: 0);
            WaitsUntil(() => Hub.inventoryManager.IsItemInInventory(item), 4, $"{item} in a pocket");
        }
    }

    /// <summary>Called after each thing that he takes, for a test that wants to do something with it first.</summary>
    public Action<ItemName>? AfterTaking { get; set; }

    static ItemCollection? Lying(ItemName item) =>
        World.FindAll<ItemCollection>().Where(i => i.itemName == item && i.isInteractable).MinBy(i => Vector3.Distance(i.Position, Feet));

    /// <summary>Takes a thing out of his pocket and uses it on a target.</summary>
    public Pilot Uses(ItemName item, string on) =>
        Insists(
            () =>
            {
                var target = Finds(on);
                if (Vector3.Distance(Middle(target), Eye.Position) > ArmLength)
                    WalksTo(target);
                Chooses(item).Uses(target, shownAfterSteps: 16).Waits(0.6f);
                // In a hurry he may have used a door beside the target instead, and still hold the item.
                if (
                    isNewHere
                    && target.Get<ItemPlacer>() is not { SparesItem: true }
                    && Hub.inventoryManager.currentItem is { isReusable: false } held
                    && held.Exists()
                    && held.itemName == item
                )
                    throw Fails($"{item} is still in his hand");
            },
            isDone: () => !Hub.inventoryManager.IsItemInInventory(item)
        );

    /// <summary>Walks up to a thing with its own button, looks at it and presses that button.</summary>
    public Pilot Taps(string button) => Insists(() => TapsOnce(button), isDone: () => Named(button) == null);

    void TapsOnce(string button)
    {
        WaitsUntil(() => Named(button) != null || Hand.Find(button) != null, 5, $"the thing \"{button}\"");
        var thing = Named(button);
        if (thing?.Get<ThingButton>() != null)
            thing = thing.InParents<Canvas>()!.Object.Parent;
        if (thing != null && thing.Get<Button>() == null)
        {
            // The thing offers its button only where he can see it.
            if (!IsOffered())
                WalksTo(thing.Position, CornerReached, button, until: IsOffered);
            // Gives up after 30 steps, because some things turn his view themselves.
            for (var i = 0; i < 30 && TurnsTowards(thing.Position) > 3; i++)
                Step();
        }
        WaitsUntil(() => Hand.Find(button) != null, 5, $"the button \"{button}\"");
        Shoot.Current?.Notes(inSteps: 12);
        Presses(button).Waits(0.6f);

        bool IsOffered() => thing.InChildren<ThingButton>(activeOnly: true) != null && !IsBehindWall(thing.Position with { Y = Feet.Y });
    }

    /// <summary>True if the game's help tells him when to go and which way. He then leaves out what the script does for these.</summary>
    public bool IsLed { get; set; }

    /// <summary>Waits until she is more than this many metres away from a named place, or on another floor.</summary>
    public Pilot WaitsTillSheIsAway(string from, float metres = 7, float within = 120)
    {
        if (isNewHere || IsLed)
            return this;
        var place = PlaceOf(from);
        return WaitsUntil(
            () => ((Her.Position + Vector3.UnitY - place) * new Vector3(1, 4, 1)).Length() > metres,
            within,
            $"her to leave {from}"
        );
    }

    /// <summary>Waits for a moment that only a player who knows her day can wait for.</summary>
    public Pilot WaitsForHer(Func<Vector3, bool> isThere, float within = 120) =>
        isNewHere || IsLed ? this : WaitsUntil(() => isThere(Her.Position), within, "her to be where he wants her");

    /// <summary>Waits until she has just begun a task of her day, so that he has as much time as possible.</summary>
    public Pilot WaitsTillSheSettles()
    {
        if (isNewHere || IsLed)
            return this;
        return WaitsUntil(() => !IsAtATask(), within: 120, "her to end her task")
            .WaitsUntil(IsAtATask, within: 120, "her to begin the next");

        bool IsAtATask() => Hub.wayPointMovement.nextTask?.Get<Collider>() is { Enabled: false };
    }

    /// <summary>Waits until she has come to the place that she was called to. Its trigger is on while she is still on her way.</summary>
    public Pilot WaitsTillSheIsLured(float within = 40) =>
        IsLed
            ? this
            : WaitsUntil(
                () => Hub.wayPointMovement.distractPoint?.Get<Collider>() is { Enabled: false },
                within,
                "her to come to the lure"
            );

    // -- in her grip

    /// <summary>She has chased him from the hall to the landing, lost him there, and looks round for him.</summary>
    public Pilot ShakesHerOffOnTheStairs()
    {
        Hub.neighbourController.NavAgent.Warp(new(8.3f, 0, 13));
        Hub.alertComponent.Alert(Hub.player!);
        return WaitsUntil(() => Hub.neighbourController.Doing == Doing.Pausing, 20, "her to lose him");
    }

    /// <summary>She comes upon him and chases him, if she could see him now.</summary>
    public Pilot IsSeen()
    {
        const float Away = 3.5f;
        if (
            GameManager.Instance == null
            || GameLoop.Halted
            || IsOver
            || Her.Doing > Doing.Chasing
            || Hub.wayPointMovement.HasScreen
            || HideSystem.instance is { isHidden: true }
        )
            return this;
        // Her tasks blind her only for a while, but in the very first lesson she sees nobody at all.
        if (!LineOfSight.deactive && Her.alert.lineOfSight.SeesNobody)
            return this;
        var back = Feet - Eye.Object.Forward with { Y = 0 } * Away;
        if (StartOfWay() is { } here && Navigation.Nearest(back, Away / 2) is { } there && Navigation.Path(there, here, way))
            Her.NavAgent.Warp(there);
        Her.Alert(Hub.player!, continuous: true);
        return Waits(0.1f);
    }

    /// <summary>She comes upon him and gets him, unless something saves him.</summary>
    public Pilot IsCaught()
    {
        IsSeen();
        Comes(() => GameManager.Instance == null || Her is not { isAlert: true }, within: 15);
        return this;
    }

    /// <summary>Wriggles free as soon as he is offered it.</summary>
    public Pilot IsFreed() =>
        Comes(() => Hand.Find("Wriggle free") != null, within: 8) ? Presses("Wriggle free").WatchesTheAd().Waits(1) : this;

    /// <summary>Begins the level again from the pause page, if he can pause now.</summary>
    public Pilot BeginsAgain()
    {
        Presses(Key.Escape).Waits(0.6f);
        if (Hand.Find("Again") == null)
            return this;
        Presses("Again").WaitsUntil(() => GameLoop.Halted || Hand.Find("Sneak in") != null, within: 30, "the level to begin again");
        if (GameLoop.Halted)
            Presses("Close ad");
        return Presses("Sneak in", within: 30).Waits(1);
    }

    // -- padlocks

    /// <summary>Fetches the key of a door's padlock from the garden, and opens the padlock from outdoors.</summary>
    /// <param name="door">Its number in the house.</param>
    public Pilot Unlocks(int door)
    {
        var locked = Hub.doorLockManager.allDoors[door]!;
        while (locked.InChildren<DoorLocked>(activeOnly: true) is { } padlock)
        {
            var key = padlock.dependencyItems.First(item => item != ItemName.LOCKPICK);
            if (!Hub.inventoryManager.IsItemInInventory(key))
                GoesRoundTheHouse(Lying(key)!.Position).Takes(key);
            var before = locked.Position + locked.Object.Forward * 1.2f;
            GoesRoundTheHouse(before).WalksTo(before).Chooses(key).Uses(padlock.Object).Waits(1.2f);
        }
        return this;
    }

    /// <summary>Walks through the gardens to the corner of the house from which a place can be reached without going in.</summary>
    public Pilot GoesRoundTheHouse(Vector3 to)
    {
        Vector3[] corners = [new(-2, 0, 26.6f), new(17.5f, 0, 27.5f), new(17.5f, 0, 7.5f), new(-2, 0, 7.5f)];
        var (at, end) = (Nearest(Feet), Nearest(to));
        var turn = (end - at + 4) % 4 == 3 ? 3 : 1;
        if (isNewHere || IsLed || Sides(Feet).Intersect(Sides(to)).Any())
            return this;
        for (; ; at = (at + turn) % 4)
        {
            WalksTo(corners[at], 1, "a corner of the house");
            if (Sides(corners[at]).Intersect(Sides(to)).Any())
                return this;
        }

        int Nearest(Vector3 place) => Array.IndexOf(corners, corners.MinBy(corner => Vector3.Distance(corner, place)));

        static IEnumerable<int> Sides(Vector3 p) =>
            new[] { p.Z > 25.4f, p.X > 16.1f, p.Z < 8.9f, p.X < -0.1f }.Index().Where(s => s.Item).Select(s => s.Index);
    }

    /// <summary>Opens the doors that she has locked after earlier plays, clears her traps away, and goes back to where he began.</summary>
    internal void OpensHisOldWays(List<DoorLockInfo> doors)
    {
        var start = Feet;
        foreach (var door in doors.Select(d => d.doorIndex))
        {
            var way = Hub.doorLockManager.allDoors[door]!;
            Assert.True(way.isLocked, $"She has not locked door {door} on the third play");
            Unlocks(door);
            if (
                World.FindAll<TrapPlacement>().Find(t => t.isInteractable && Vector3.Distance(t.Position, way.Position) < 2) is not { } trap
            )
                continue;
            if (!way.isOpen)
                OpensDoor();
            Waits(1.2f).GoesStraight(way.Position + way.Object.Forward * 0.2f);
            LooksAt(trap.Object).Waits(0.3f).Presses(Key.E).Waits(1.3f);
            // He drops the trap where nobody walks.
            GoesStraight(way.Position + way.Object.Forward * 1.6f);
            GoesStraight(way.Position + way.Object.Forward * 2.2f + way.Object.Right * 3);
            Chooses(ItemName.BEAR_TRAP).Drops();
            GoesStraight(way.Position + way.Object.Forward * 1.6f);
        }
        GoesRoundTheHouse(start).WalksTo(start);
        // He puts all keys down again, because a script that needs one begins by fetching it.
        foreach (var key in Hub.inventoryManager.inventoryItems.Where(item => item.Exists()).Select(item => item!.itemName).ToList())
            Chooses(key).Drops();
    }
}
