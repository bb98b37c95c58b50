using static badStundent.InSchool;

namespace badStundent;

/// <summary>
/// In return for an ad, outlines the item that a task needs and shows an arrow above it.
/// While the item is out of view, a mark at the edge of the screen shows where it is.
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

    [Required]
    public SceneObject slapToast = null!;

    /// <summary>The question that is asked before the ad for a hint.</summary>
    [Required]
    public AdQuestion adQuestion = null!;

    public int taskIndex;

    [Fresh]
    public PickableItemNew? currentHighlightedObject;

    protected override void OnWake() => instance = this;

    protected override void OnFrame() => atTheEdge.IsHidden = IsFilming || Hub.isPlayerCaught;

    public void TakeHint(int index)
    {
        taskIndex = index;
        Report("Bonkfest:Gameplay:HintButton:rAd:Tap");
        if (Thrower.IsHolding && !ThisLevel.tasks[index].IsScratch && ThisLevel.tasks[index].Takes(Thrower.pickableItemNew!))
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
        var task = ThisLevel.tasks[taskIndex];
        if (task.IsScratch)
            slapToast.Switch(true);
        else if (task.shouldUseCustomizedHint)
            ShowHintCustomized();
        else
            ShowHintGeneric();
    }

    public void ShowHintCustomized() =>
        Show(
            LevelData.Things.FindAll(ThisLevel.tasks[taskIndex].Takes).MinBy(item => Vector3.Distance(item.Position, Hub.player.Position))
        );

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
