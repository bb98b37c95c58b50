using Gloomhall_5;
using static InLevel;

namespace Content.Items;

/// <summary>Tells a player who has laid down or thrown a lure whether she comes for it. Otherwise he might wait for her in vain,
/// or give it up while she still stands there and listens. The message goes when he takes the lure up again.</summary>
sealed class TellsWhetherSheComes : Component
{
    /// <summary>Long enough for a thrown lure to land, and for her to notice it.</summary>
    const float Seconds = 1.5f;

    const string SheIsAfterHim = "She won't stop for that while she is after you",
        SheIsBusy = "She won't stop for that: she is busy with something else",
        SheIsAsleep = "She won't notice that: she is out cold";

    string said = "";
    bool comes;

    EnemyObserveableItem Lure => field ??= Get<EnemyObserveableItem>()!;
    bool IsHeard => Lure is EnemyObserveableItemBySound;

    protected override void OnEnabled()
    {
        // A lure that he drops only to make room in his pockets isn't meant for her.
        if (GameManager.Instance is not { neighbourController: { } she, inventoryManager.isSwap: false })
            return;
        if (she.isAlert)
            Tell(SheIsAfterHim);
        else if (she.wayPointMovement.isDistracted)
            Tell(she.enemyAnimationEvents.isSleeping ? SheIsAsleep : SheIsBusy);
        else
            Later(nameof(TellIfSheStays), Seconds);
    }

    public void TellIfSheStays()
    {
        var her = Hub.neighbourController;
        // She has already heard it, even if she has found something better to do in the meantime, such as coming to see him.
        if (said != "" || her.Doing >= Doing.Chasing)
            return;
        var minds = World.FindAll<EnemyObservence>();
        var isNoticed = minds.Exists(mind => mind.itemToObserve == Lure && (IsHeard || mind.CanSeeItemDirectly()));
        Tell(
            her.Doing is Doing.Answering or Doing.Investigating ? SheIsBusy
            : !IsHeard && minds.Exists(static mind => mind.isItemVisible) ? "She won't fall for such a thing again"
            : isNoticed ? $"She {(IsHeard ? "heard" : "saw")} it, but she won't come this time"
            : IsHeard ? "She is too far away to hear it"
            : "She hasn't seen it. She must walk past it"
        );
    }

    protected override void OnFrame()
    {
        if (GameManager.Instance is not { neighbourController: { } she })
            return;
        if (comes != (comes = she.Doing == Doing.Investigating && she.wayPointMovement.enemyObservence?.itemToObserve == Lure) && comes)
            TellSheComes();
        if (said != SheIsAfterHim || she.isAlert)
            return;
        Toast.current?.Withdraw(said);
        said = "";
    }

    /// <summary>If he has help, it says what he should do now.</summary>
    void TellSheComes()
    {
        var knowsWhatToDo = HideSystem.instance is { isHidden: true } || FootstepsGuideManager.instance?.Shows(Adviser.Now) == true;
        Tell($"She has {(IsHeard ? "heard" : "seen")} it{(knowsWhatToDo ? "" : ". Hide!")}");
    }

    void Tell(string what) => Economy.Say(said = what, seconds: 3);

    protected override void OnDisabled()
    {
        comes = false;
        CancelAll();
        Toast.current?.Withdraw(said);
        said = "";
    }
}
