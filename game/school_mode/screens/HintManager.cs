using static badStundent.InSchool;

namespace badStundent;

/// <summary>
/// In return for an ad, outlines the item that a task needs and shows an arrow above it.
/// While the item is out of view, a mark at the edge of the screen shows where it is.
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

    /// <summary>The mark at the edge of the screen, which is a component of the arrow.</summary>
    [Required]
    public OffscreenMarker atTheEdge = null!;

    /// <summary>The arrow above the person who is to be hit with the item in the player's hand.</summary>
    [Required]
    public SceneObject victimArrow = null!;

    [Required]
    public SceneObject slapToast = null!;

    /// <summary>The question that is asked before the ad for a hint.</summary>
    [Required]
    public AdQuestion adQuestion = null!;

    public int taskIndex;

    [Fresh]
    public PickableItemNew? currentHighlightedObject;

    protected override void OnWake() => instance = this;

    /// <summary>The task that the last hint was for.</summary>
    Tasks? hinted;

    SceneObject? victim;

    /// <summary>True if the player is holding an item for the task that the last hint was about.</summary>
    bool HoldsHinted => hinted is { IsOpen: true, IsScratch: false } && hinted.Takes(Thrower.pickableItemNew!);

    /// <summary>True while the player is shown where the item in his hand belongs, even if that place is out of view.
    /// This happens after a hint, and in lessons that show arrows anyway.</summary>
    public bool LeadsOn => Thrower.IsHolding && !atTheEdge.IsHidden && (FirstLessons.ShowsTheWay || HoldsHinted);

    protected override void OnFrame()
    {
        atTheEdge.IsHidden = IsFilming || Hub.isPlayerCaught;
        if (currentHighlightedObject != null && hinted is { IsOpen: false })
            DisableHintOnTakeAgain();

        victim = LeadsOn ? Victim() : null;
        victimArrow.Active = victim != null;
        if (victim != null)
            victimArrow.Position = victim.Position with { Y = victim.Get<CapsuleCollider>()!.WorldBounds.Max.Y + 0.2f };
    }

    /// <summary>Returns the person whom the task wants to be hit, or null if it wants something else.</summary>
    SceneObject? Victim()
    {
        if (PrefManagerVovAvuMode.isTeacherThrowTutorialShowing)
            return Hub.teacher;
        // The key isn't for throwing at anybody: what he has to throw is still locked in the chest.
        if (!HoldsHinted || Thrower.currentPickable == PickableTypes.ChestKey)
            return null;
        if (hinted!.Kind == TaskKind.HitTeacher)
            return Hub.teacher;
        if (hinted.Kind == TaskKind.FoodFight)
            return ThisLevel.bully?.Object.Parent;
        if (!hitsClassmates.Contains(hinted.Kind))
            return null;
        // Stays above the same classmate while it can, instead of jumping to whoever is nearest.
        return victim != null && CanBeHit(victim) ? victim : Hub.AIKids.FindAll(CanBeHit).MinBy(DistanceOf);
    }

    static readonly TaskKind[] hitsClassmates = [TaskKind.HitKid, TaskKind.Ketchup, TaskKind.Plunger, TaskKind.FartBomb];

    static bool CanBeHit(SceneObject kid) => kid.Get<AiLocomotionKid>() is { IsFree: true };

    static float DistanceOf(SceneObject thing) => Vector3.Distance(thing.Position, Hub.player.Position);

    public void TakeHint(int index)
    {
        taskIndex = index;
        Report("Bonkfest:Gameplay:HintButton:rAd:Tap");
        var task = ThisLevel.tasks[index];
        if (task.isSet)
        {
            if (task.foodFight)
                Hub.SayWhenItCounts();
            else
                Ui.controls.ShowToastCustomItemApplication();
            return;
        }
        if (Thrower.IsHolding && !task.IsScratch && task.Takes(Thrower.pickableItemNew!))
        {
            Toast.current?.Show("You are holding what you need!", 1);
            return;
        }
        adQuestion.Ask(WatchForHint);
    }

    void WatchForHint()
    {
        if (!SchoolAds.TryRewarded("Bonkfest:Gameplay:HintButton", "HintButton", InvokeHint, Ui.controls.OnAdShownHint))
            Ui.controls.ShowToastAdNotLoaded();
    }

    public void InvokeHint() => Later(nameof(CheckForCustomizedHint), 0.7f);

    public void CheckForCustomizedHint()
    {
        var task = hinted = ThisLevel.tasks[taskIndex];
        if (!task.IsOpen)
            return;
        if (task.IsScratch)
            slapToast.Switch(true);
        else if (task.shouldUseCustomizedHint)
            ShowHintCustomized();
        else
            ShowHintGeneric();
    }

    public void ShowHintCustomized() =>
        Show(LevelData.Things.FindAll(ThisLevel.tasks[taskIndex].Takes).MinBy(item => DistanceOf(item.Object)));

    public void ShowHintGeneric() => Show(LevelData.Things.FindAll(item => item.CanBeFetched) is [_, ..] all ? Chance.Of(all) : null);

    void Show(PickableItemNew? item)
    {
        // Tries again soon, because an item that has just been thrown will be back in its place by then.
        if (item == null)
        {
            Later(nameof(CheckForCustomizedHint), 0.5f);
            return;
        }
        PointAt(item);
        Ui.controls.ShowToastCustomHint();
    }

    public void PointAt(PickableItemNew? item)
    {
        DisableHintOnTakeAgain();
        if (item == null)
            return;
        currentHighlightedObject = item;
        item.IsHinted = true;
        arrow.Position = item.Position + Vector3.UnitY * 0.35f;
        arrow.Active = true;
    }

    public void DisableHintOnTakeAgain()
    {
        arrow.Active = false;
        slapToast.Switch(false);
        currentHighlightedObject?.IsHinted = false;
        currentHighlightedObject = null;
    }
}
