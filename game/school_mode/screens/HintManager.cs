using static badStundent.InSchool;

namespace badStundent;

/// <summary>
/// In return for an ad, outlines the item that a task needs and shows an arrow above it, until the task is done.
/// While the item is out of view, a mark at the edge of the screen shows where it is.
/// While it is behind a wall, the arrow shows the way instead: it hangs in the next doorway.
/// Once he holds the item, other arrows show where it belongs: one above each device, and one above whoever is to be hit.
/// </summary>
public class HintManager : Component
{
    public static HintManager? instance
    {
        get => field.IfExists();
        private set;
    }

    [Required]
    public SceneObject arrow = null!;

    /// <summary>Shows at the edge of the screen where the arrow is while it is out of view. It is a component of the arrow.</summary>
    [Required]
    public OffscreenMarker atTheEdge = null!;

    /// <summary>The arrow above the person who is to be hit with the item in the player's hand.</summary>
    [Required]
    public SceneObject victimArrow = null!;

    /// <summary>The arrow above the device that the item in the player's hand belongs in.</summary>
    public SceneObject? placeArrow;

    /// <summary>The arrow that the player is following now, or null if there is none.</summary>
    public SceneObject? ShownArrow =>
        arrow.Active ? arrow
        : victimArrow.Active ? victimArrow
        : placeArrow.Exists() && placeArrow.Active ? placeArrow
        : null;

    [Required]
    public SceneObject slapToast = null!;

    /// <summary>The question that is asked before the ad for a hint.</summary>
    [Required]
    public AdQuestion adQuestion = null!;

    public int taskIndex;

    [Fresh]
    public PickableItemNew? currentHighlightedObject;

    protected override void OnWake()
    {
        instance = this;
        Every(nameof(KeepPointing), 0.5f, 0.5f);
    }

    /// <summary>The task that the player last got help with.</summary>
    Tasks? hinted;

    readonly List<Vector3> way = [];

    /// <summary>The person with the arrow above his or her head, or null if there is none now.</summary>
    public SceneObject? Victim { get; private set; }

    /// <summary>The task that the item in the player's hand is for, if he gets help with it: the task of his last hint or,
    /// once he has paid for any hint in this level, whichever task asks for this item.</summary>
    Tasks? Helped =>
        !Thrower.IsHolding ? null
        : hinted is { IsOpen: true, IsScratch: false } && hinted.Takes(Thrower.pickableItemNew!) ? hinted
        : ThisLevel.hasPaidForHelp ? ThisLevel.TaskFor(Thrower.pickableItemNew!)
        : null;

    /// <summary>True while the player is shown where the item in his hand belongs, even if that place is out of view.
    /// This happens after a hint, and in lessons that show arrows anyway.</summary>
    public bool LeadsOn =>
        !atTheEdge.IsHidden
        && (Thrower.IsHolding && FirstLessons.ShowsTheWay || (Scratches ?? Helped) != null && !ThisLevel.IsVictimComing);

    /// <summary>The task that he last got help with, if it asks him to scratch somebody and his hand is free for that.</summary>
    Tasks? Scratches => hinted is { IsOpen: true, IsScratch: true } && !Thrower.IsHolding && !Teacher.HasItInForHim ? hinted : null;

    protected override void OnFrame()
    {
        atTheEdge.IsHidden = IsFilming || Hub.isPlayerCaught;
        if (currentHighlightedObject is { } item)
        {
            // He may have thrown it, so it may still be flying or rolling.
            HangOver(item);
            var isGone = !item.Object.ActiveInScene;
            var isAway = ThisLevel.IsVictimComing || Teacher.HasItInForHim;
            if (hinted is { IsOpen: false } || isAway || isGone)
                DisableHintOnTakeAgain();
            // The vase that was pointed at has broken, for example, but there is another one.
            if (isGone && hinted != null && !isAway)
                ShowHint(hinted);
        }
        for (var row = 0; row < ThisLevel.tasks.Count; row++)
        {
            var (line, task) = (Ui.tasks.objectivesList[row], ThisLevel.tasks[row]);
            var helps = !task.isSet && !ThisLevel.IsVictimComing && !Teacher.HasItInForHim;
            var isFree = IsFree(task);
            line.forAd.Active = helps && !isFree;
            line.free.Active = helps && isFree;
            // Until he has got away from her, a press on a hint only tells him to run.
            line.hint.Get<FadeGroup>()!.Alpha = Teacher.HasItInForHim ? 0.5f : 1;
        }
        if (currentHighlightedObject == null || IsAtHand(currentHighlightedObject))
            Ui.controls.WithdrawCustomHint();

        var meant = LeadsOn ? FindVictim() : null;
        if (meant != Victim)
        {
            Outline(Victim, Color.Clear);
            Outline(meant, PickableItemNew.HintOutline);
            Victim = meant;
        }
        victimArrow.Active = Victim != null;
        if (Victim != null)
        {
            var body = Victim.Get<CapsuleCollider>()!.WorldBounds;
            Hang(victimArrow, body.Center with { Y = body.Max.Y + 0.2f });
        }
    }

    /// <summary>The doorways of the school.</summary>
    List<Opening> Doorways => field ??= World.FindAll<Opening>().FindAll(opening => !opening.IsWindow);

    /// <summary>Hangs an arrow over the place that it means or, while walls hide that place from the player,
    /// in the next doorway on his way there.</summary>
    /// <returns>Whether the arrow is over the place itself.</returns>
    public bool Hang(SceneObject arrow, Vector3 place)
    {
        arrow.Position = place;
        if (!ObjectPicker.instance!.IsBehindWall(place) || !Navigation.Path(Hub.player.Position, place with { Y = 0 }, way))
            return true;
        // He may be standing in the last doorway already, and have to turn the corner.
        arrow.Position = NextDoorway() ?? Ahead();
        return false;
    }

    /// <summary>Returns a place a few steps ahead on `way`.</summary>
    Vector3 Ahead()
    {
        const float Metres = 1.2f;
        var next = way[Math.Min(1, way.Count - 1)] - way[0];
        return way[0] + next * MathF.Min(1, Metres / MathF.Max(next.Length(), 0.01f)) + Vector3.UnitY * LowInADoorway;
    }

    /// <summary>An arrow in a doorway almost touches the floor. Higher up, it would seem to mean whatever can be seen through the doorway.</summary>
    const float LowInADoorway = 0.3f;

    /// <summary>Returns where an arrow hangs in the first doorway on `way`, or null if there is none.</summary>
    Vector3? NextDoorway()
    {
        // It hangs a step behind the threshold. Anyone who walks up to it is then through, and sees the next arrow.
        const float Behind = 0.5f;
        for (var i = 1; i < way.Count; i++)
        {
            Opening? next = null;
            var (nearest, side) = (float.PositiveInfinity, 0f);
            foreach (var doorway in Doorways)
            {
                Vector3 from = doorway.Object.ToLocalPoint(way[i - 1]),
                    to = doorway.Object.ToLocalPoint(way[i]);
                if (from.Z > 0 == to.Z > 0)
                    continue;
                var part = from.Z / (from.Z - to.Z);
                if (part < nearest && MathF.Abs(float.Lerp(from.X, to.X, part)) < doorway.Size.X / 2)
                    (next, nearest, side) = (doorway, part, to.Z > 0 ? Behind : -Behind);
            }
            if (next != null)
                return next.Object.ToWorldPoint(new(0, LowInADoorway, side));
        }
        return null;
    }

    /// <summary>Outlines a person, because in a crowd nobody could tell whom the arrow means.</summary>
    static void Outline(SceneObject? person, Color color)
    {
        foreach (var model in person?.AllInChildren<SkinnedModel>() ?? [])
            model.Highlight = color;
    }

    /// <summary>Returns the person whom the task wants to be hit, or null if it wants something else.</summary>
    SceneObject? FindVictim()
    {
        if (PrefManagerVovAvuMode.isTeacherThrowTutorialShowing)
            return Hub.teacher;
        // The key isn't for throwing at anybody: what he has to throw is still locked in the chest.
        if ((Scratches ?? Helped) is not { } task || Thrower.currentPickable == PickableTypes.ChestKey)
            return null;
        if (task.Kind == TaskKind.HitTeacher || task.Kind == TaskKind.ScratchTeacher)
            return Hub.teacher;
        if (task.Kind == TaskKind.FoodFight)
            return ThisLevel.bully?.Object.Parent;
        if (task.Kind != TaskKind.ScratchKid && !hitsClassmates.Contains(task.Kind))
            return null;
        // The arrow stays above the same classmate while it can, instead of jumping to whoever is easiest to hit.
        // It doesn't leave somebody who is hidden only while another one walks past.
        const float WalksPast = 3;
        if (Victim != null && CanBeHit(Victim))
        {
            if (!IsBehindSomebody(Victim))
                reachedAt = Time.Now;
            if (Time.Now < reachedAt + WalksPast)
                return Victim;
        }
        reachedAt = Time.Now;
        // Anyone right beside the player would be hidden behind the player's own head.
        return Hub
            .AIKids.FindAll(CanBeHit)
            .MinBy(kid => (!IsInView(kid), IsBehindSomebody(kid), kid != Victim, DistanceOf(kid) is < 2 or > 6, DistanceOf(kid)));
    }

    /// <summary>When a throw could last have reached the person with the arrow.</summary>
    float reachedAt;

    static readonly TaskKind[] hitsClassmates = [TaskKind.HitKid, TaskKind.Ketchup, TaskKind.Plunger, TaskKind.FartBomb];

    static bool CanBeHit(SceneObject kid) => kid.Get<AiLocomotionKid>() is { IsFree: true };

    /// <summary>Returns whether somebody's chest is in view. It may be hidden behind somebody else, because people walk on.</summary>
    static bool IsInView(SceneObject kid)
    {
        var eye = Thrower.eye;
        var chest = kid.Get<CapsuleCollider>()!.WorldBounds.Center;
        var way = chest - eye.Position;
        var seen = eye.ToScreen(chest);
        return seen.Z > 0
            && seen.X > 0
            && seen.X < Screen.Width
            && seen.Y > 0
            && seen.Y < Screen.Height
            && Physics.Ray(eye.Position, way, way.Length(), Thrower.targets & ~Thrower.people) == null;
    }

    /// <summary>Returns whether a throw at somebody's chest would hit another person first.</summary>
    static bool IsBehindSomebody(SceneObject kid)
    {
        var hand = Hub.player.Position + Vector3.UnitY;
        var way = kid.Get<CapsuleCollider>()!.WorldBounds.Center - hand;
        return Physics.Ray(hand, way, way.Length(), Thrower.people) is { } hit && hit.Object != kid;
    }

    static float DistanceOf(SceneObject thing) => Vector3.Distance(thing.Position, Hub.player.Position);

    public void TakeHint(int index)
    {
        taskIndex = index;
        Report("Bonkfest:Gameplay:HintButton:rAd:Tap");
        var task = ThisLevel.tasks[index];
        if (task.isSet)
        {
            if (task.foodFight)
                PointAtFood();
            else
                Ui.controls.ShowToastCustomItemApplication();
            return;
        }
        if (ThisLevel.IsVictimComing)
        {
            Toast.current?.Show("Somebody is about to walk into your prank.\nWatch that first!", 1.5f);
            return;
        }
        // Until he has got away from her he only has to run, so no hint is sold or shown.
        if (Teacher.HasItInForHim)
        {
            Toast.current?.Show("She is coming for you! Run first,\nand ask for the hint when you are safe.", 1.5f);
            return;
        }
        if (IsFree(task))
        {
            task.wasHintFree = true;
            CheckForCustomizedHint(task);
        }
        else if (SchoolAds.CanReward)
            adQuestion.Ask(WatchForHint);
        else
            WatchForHint();
    }

    /// <summary>Tells the player what to do in a food fight, and where the nearest food is.</summary>
    void PointAtFood()
    {
        hinted = null;
        if (Thrower.IsHolding)
        {
            Toast.current?.Show("Throw what you are holding at anybody!\nYour task is done when the fight is over.", 1.5f);
            return;
        }
        Hub.SayWhenItCounts();
        var food = LevelData.Things.FindAll(item => item.IsFood && item.CanBeFetched && item.Object.ActiveInScene);
        PointAt(food.MinBy(item => Navigation.Metres(Hub.player.Position, item.Position)));
    }

    /// <summary>Returns whether a task's hint costs no ad now: it has been paid for, or would tell him nothing new.</summary>
    static bool IsFree(Tasks task) => task.isHintPaid || task.wasHintFree || HoldsWhatItTakes(task) || HasInReach(task);

    static bool HasInReach(Tasks task)
    {
        foreach (var item in ObjectPicker.instance!.InReach)
            if (!task.IsScratch && task.Takes(item) && (!task.foodFight || item.IsFood))
                return true;
        return false;
    }

    static bool HoldsWhatItTakes(Tasks task) => Thrower.IsHolding && !task.IsScratch && task.Takes(Thrower.pickableItemNew!);

    /// <summary>Returns the open task that the item in the player's hand is for: this one if it takes it, or else one that asks for it.</summary>
    static Tasks? HoldsFor(Tasks task) =>
        HoldsWhatItTakes(task) ? task
        : Thrower.IsHolding ? ThisLevel.TaskFor(Thrower.pickableItemNew!)
        : null;

    static void SayWhereTo(Tasks task, string says = "You are holding what you need!")
    {
        Ui.controls.WithdrawCustomHint();
        Toast.current?.Show($"{says}\n{WhereTo(task.Kind)}", 1);
    }

    /// <summary>Called when the player has picked something up. If he gets help with it, but no arrow can show a place for it,
    /// tells him what to do with it.</summary>
    public void HasPickedUp()
    {
        Toast.current?.Withdraw(IsBeside);
        if (Helped is { } task && (task.Kind == TaskKind.Puddle || task.Kind == TaskKind.Throw))
            SayWhereTo(task);
    }

    /// <summary>Returns what to do with the item in the player's hand.</summary>
    static string WhereTo(TaskKind kind) =>
        kind == TaskKind.Puddle ? "Throw it on the floor near somebody."
        : kind == TaskKind.Throw ? "Throw it!"
        : Thrower.currentPickable != PickableTypes.ChestKey
        && (kind == TaskKind.HitTeacher || kind == TaskKind.FoodFight || hitsClassmates.Contains(kind))
            ? "Follow the arrow, and throw it at the one below it!"
        : "The arrow shows where it goes.";

    void WatchForHint()
    {
        if (!SchoolAds.TryRewarded("Bonkfest:Gameplay:HintButton", "HintButton", InvokeHint, Ui.controls.OnAdShownHint))
            Ui.controls.ShowToastAdNotLoaded();
    }

    public void InvokeHint()
    {
        ThisLevel.KeepHint(taskIndex);
        // Until this hint is shown, the arrow of an earlier one would seem to be the answer.
        hinted = null;
        DisableHintOnTakeAgain();
        Ui.controls.WithdrawCustomHint();
        // He may ask for another hint before this one is shown.
        var paid = ThisLevel.tasks[taskIndex];
        this.After(0.7f, () => CheckForCustomizedHint(paid));
    }

    public void CheckForCustomizedHint(Tasks task)
    {
        hinted = task;
        ShowHint(task);
        if (!slapToast.Active && currentHighlightedObject == null && task.IsOpen && HoldsFor(task) == null)
            Toast.current?.Show("What you need will soon be back in its place.\nThen an arrow leads you to it.", 1.5f);
    }

    void ShowHint(Tasks task)
    {
        if (!task.IsOpen)
            return;
        if (HoldsWhatItTakes(task))
            SayWhereTo(task);
        // An arrow shows where that item belongs, so a second one would only confuse him.
        else if (HoldsFor(task) is { } other)
            SayWhereTo(other, "First use what you are holding!");
        else if (task.IsScratch)
            slapToast.Switch(true);
        else if (task.shouldUseCustomizedHint)
            ShowHintCustomized(task);
        else
            ShowHintGeneric(task);
    }

    public void ShowHintCustomized(Tasks task) => Show(AwayFromHer(HelpFor(task)).MinBy(item => DistanceOf(item.Object)));

    /// <summary>Any item will do, so this points at the one that he can take now, or else at the nearest on foot.</summary>
    public void ShowHintGeneric(Tasks task) =>
        Show(AwayFromHer(HelpFor(task)).MinBy(item => IsAtHand(item) ? 0 : Navigation.Metres(Hub.player.Position, item.Position)));

    /// <summary>Returns the items that help with a task, without those that he has thrown out of reach, for example over the fence.</summary>
    static List<PickableItemNew> HelpFor(Tasks task) =>
        LevelData
            .HelpFor(task)
            .FindAll(item => Navigation.Nearest(item.Position with { Y = 0 }, ObjectPicker.instance!.rayDistance) != null);

    static bool IsAtHand(PickableItemNew item) => ObjectPicker.instance!.IsOffering(item);

    void Show(PickableItemNew? item)
    {
        // An item that has been used up will soon be back in its place, and is then pointed at.
        if (item == null)
            return;
        PointAt(item);
        if (Thrower.IsHolding)
            Toast.current?.Show("Use or throw what you are holding,\nthen follow the arrow!", 1.5f);
        else if (ObjectPicker.instance!.InReach.Contains(item))
            Toast.current?.Show(IsBeside, 1.5f);
        else
            Ui.controls.ShowToastCustomHint();
    }

    const string IsBeside = "It is right beside you!\nPress E to take it.";

    /// <summary>Brings back the arrow of a paid hint when the player's hand is empty again and the teacher has left him in peace.</summary>
    void KeepPointing()
    {
        if (hinted is not { IsOpen: true, IsScratch: false, isHintPaid: true } || Thrower.IsHolding)
            return;
        // In a food fight he only has to keep running.
        if (IsPrankOn || ThisLevel.IsVictimComing || Hub.isFoodFight || Hub.isPlayerCaught || Hub.isObjectThrownByPlayer)
            return;
        if (currentHighlightedObject == null && !Teacher.HasItInForHim)
            ShowHint(hinted);
    }

    /// <summary>Returns the items that the player can fetch without meeting the teacher. If there are none,
    /// returns those whose way keeps furthest from her.</summary>
    List<PickableItemNew> AwayFromHer(List<PickableItemNew> items)
    {
        var farthest = items.Select(KeepsFromHer).DefaultIfEmpty().Max();
        return items.FindAll(item => KeepsFromHer(item) >= farthest);
    }

    /// <summary>Returns how many metres the way to an item keeps from the teacher: at most `Enough`,
    /// and never more than the player is away from her now.</summary>
    float KeepsFromHer(PickableItemNew item)
    {
        const float Enough = 2.5f,
            BesideHer = 1.5f;
        var atMost = MathF.Min(Enough, DistanceOf(Hub.teacher) - 0.1f);
        if (!Navigation.Path(Hub.player.Position, item.Position, way))
            return atMost;
        var keeps = Navigation.Distance(Hub.teacher.Position, way);
        // He can grab what is within his reach and be gone, unless she is standing right beside it.
        return IsAtHand(item) && keeps > BesideHer ? atMost : MathF.Min(atMost, keeps);
    }

    public void PointAt(PickableItemNew? item)
    {
        DisableHintOnTakeAgain();
        if (item == null)
            return;
        currentHighlightedObject = item;
        item.IsHinted = true;
        HangOver(item);
        arrow.Active = true;
    }

    void HangOver(PickableItemNew item) => item.IsBehindWall = !Hang(arrow, item.Position + Vector3.UnitY * 0.35f);

    public void DisableHintOnTakeAgain()
    {
        arrow.Active = false;
        slapToast.Switch(false);
        currentHighlightedObject?.IsHinted = false;
        currentHighlightedObject = null;
    }
}
