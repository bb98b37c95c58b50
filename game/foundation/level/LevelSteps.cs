using static InLevel;

/// <summary>One step of a level, and how one knows that it is done.</summary>
public class LevelStep
{
    /// <summary>It is done once one of these was switched on.</summary>
    public List<SceneObject> marks = [];

    /// <summary>It counts as done while he carries this.</summary>
    public ItemName carried = ItemName.NONE;

    /// <summary>Only a way to the later steps, such as "Open the gate": it is over when one of those is done.</summary>
    public bool isOnTheWay;

    /// <summary>Which of the level's targets the footsteps lead to while it is to do; none if there are none.</summary>
    public int firstTarget,
        targetCount;

    public List<WantedThing> things = [];

    /// <summary>What the instruction says once only one of the things is left, only two, and so on.</summary>
    public List<string> left = [];

    /// <summary>Where the step is to hide, this comes to stand before the hiding place that the instruction names.</summary>
    public SceneObject? hidingPlace;

    /// <summary>Nothing while the whole step is to do.</summary>
    public string? SaysNow => left.ElementAtOrDefault(things.Count(static thing => !thing.IsDone) - 1);
}

/// <summary>Something that he has to take or use.</summary>
public class WantedThing
{
    public SceneObject? thing;

    /// <summary>On once he has used it.</summary>
    public SceneObject? done;

    public bool IsDone => done is { Active: true };
    public bool IsWaiting => thing.Exists() && thing.ActiveInScene && !IsDone;
}

/// <summary>Keeps instruction, hints and footsteps at the first step that is still to do, in whatever order the player does them, and whatever he drops.</summary>
public class LevelSteps : Component
{
    /// She is on her way by then.
    const float MetresInTime = 12;

    /// Seconds. By then he or she may have moved so that another hiding place is better.
    const float NamesAnewAfter = 1;

    public List<LevelStep> steps = [];

    int shown,
        seen;

    HidingSpot? named;
    float namedAt;

    /// <summary>The things that the instruction speaks of.</summary>
    public List<WantedThing> Wanted => steps[shown].things;

    public bool IsToHide => steps[shown].hidingPlace != null;

    protected override void OnStart() => Every(nameof(Look), 0.2f, 0.2f);

    public void Look()
    {
        // What is being used is neither carried nor in its place for a moment, so only what is seen twice counts.
        var before = seen;
        seen = FirstToDo();
        if (seen != before || Player.IsDown)
            return;
        if (steps[seen].hidingPlace is { } place)
            if (HideSystem.instance is { isHidden: true })
                Hub.mhud.instructionManager.Reword(seen, "Stay hidden and watch");
            else if (Time.Now >= namedAt + NamesAnewAfter)
                NameHidingPlace(seen, place);
        if (seen != shown)
            HintUpdateUtility.Show(shown = seen);
        if (steps[shown].SaysNow is { } says)
            Hub.mhud.instructionManager.Reword(shown, says);
        FootstepsGuideManager.instance?.KeepWithin(steps[shown].firstTarget, steps[shown].targetCount);
    }

    /// <summary>What somebody needs who has to read it, look for the place and find his way; nothing while he isn't told to hide, or nowhere near.</summary>
    public float SecondsToHide()
    {
        // There are doors on the way.
        const float Finds = 4,
            Pace = 1.5f;
        if (steps[FirstToDo()].hidingPlace == null || HidingSpot.BeforeHer(MetresInTime, named) is not { } near)
            return 0;
        var way = new List<Vector3>();
        return Navigation.Path(Player.Position, near.spawnPoint.Position, way) ? Finds + Navigation.Length(way) / Pace : 0;
    }

    void NameHidingPlace(int step, SceneObject place)
    {
        namedAt = Time.Now;
        named = HidingSpot.BeforeHer(MetresInTime, named);
        // Footprints may lead further than he could run in time.
        place.Position = (named ?? HidingSpot.BeforeHer(float.MaxValue))?.spawnPoint.Position ?? Player.Position;
        Hub.mhud.instructionManager.Reword(step, named == null ? "Keep out of her sight" : "Hide " + named.called);
    }

    /// <summary>Another copy took the place of what was lost.</summary>
    public void Replace(SceneObject lost, SceneObject fresh)
    {
        foreach (var wanted in steps.SelectMany(step => step.things).Where(wanted => wanted.thing == lost))
            wanted.thing = fresh;
    }

    /// <summary>Something that he carries and has yet to use.</summary>
    public ItemName NextToUse =>
        steps
            .Find(static step =>
                step.carried != ItemName.NONE
                && !step.marks.Exists(static mark => mark.Active)
                && Hub.inventoryManager.IsItemInInventory(step.carried)
            )
            ?.carried
        ?? ItemName.NONE;

    int FirstToDo()
    {
        var first = steps.Count - 1;
        var isLaterDone = false;
        for (var i = steps.Count - 1; i >= 0; i--)
        {
            var isDone = IsDone(steps[i]);
            if (!isDone && !(steps[i].isOnTheWay && isLaterDone))
                first = i;
            isLaterDone |= isDone;
        }
        return first;
    }

    static bool IsDone(LevelStep step) =>
        step.marks.Exists(static mark => mark.Active) || step.carried != ItemName.NONE && Hub.inventoryManager.HasTaken(step.carried);
}
