using Gloomhall_5;
using static InLevel;

namespace Content.Items;

/// <summary>Tells a player who has laid down or thrown a lure if she won't come for it. Otherwise he would wait for her in vain.
/// The message goes when he takes the lure up again.</summary>
sealed class TellsItIsInVain : Component
{
    /// <summary>Long enough for a thrown lure to land, and for her to set out if she wants it.</summary>
    const float Seconds = 1.5f;

    const string SheIsAfterHim = "She won't stop for that while she is after you";

    string said = "";

    protected override void OnEnabled()
    {
        // A lure that he drops only to make room in his pockets isn't meant for her.
        if (GameManager.Instance is not { neighbourController: { } she, inventoryManager.isSwap: false })
            return;
        if (she.isAlert)
            Tell(SheIsAfterHim);
        else if (she.wayPointMovement.isDistracted)
            Tell("She won't stop for that: something else has called her");
        else
            Later(nameof(TellIfUnnoticed), Seconds);
    }

    public void TellIfUnnoticed()
    {
        var (lure, her) = (Get<EnemyObserveableItem>()!, Hub.neighbourController);
        if (her.isAlert || her.Doing == Doing.Investigating)
            return;
        var isNoticed = World.FindAll<EnemyObservence>().Exists(she => she.itemToObserve == lure);
        var why =
            lure is not EnemyObserveableItemBySound ? (isNoticed ? "" : "She hasn't seen it. She must walk past it")
            : isNoticed ? "She heard it, but she won't come this time"
            : "She is too far away to hear it";
        if (why != "")
            Tell(why);
    }

    protected override void OnFrame()
    {
        if (said != SheIsAfterHim || GameManager.Instance is not { neighbourController.isAlert: false })
            return;
        Toast.current?.Withdraw(said);
        said = "";
    }

    void Tell(string why) => Economy.Say(said = why, seconds: 3);

    protected override void OnDisabled()
    {
        CancelAll();
        Toast.current?.Withdraw(said);
    }
}
