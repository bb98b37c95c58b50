using Gloomhall_5;
using static InLevel;

namespace Content.Items;

/// <summary>Tells a player who has laid down a lure if she won't come for it. Otherwise he would wait for her in vain.</summary>
sealed class TellsItIsInVain : Component
{
    /// <summary>Long enough for a thrown lure to land, and for her to set out if she wants it.</summary>
    const float Seconds = 1.5f;

    protected override void OnEnabled()
    {
        if (GameManager.Instance?.neighbourController is not { } she)
            return;
        if (she.isAlert)
            Economy.Say("She won't stop for that while she is after you", hideDelay: 3);
        else if (she.wayPointMovement.isDistracted)
            Economy.Say("She won't stop for that: something else has called her", hideDelay: 3);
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
            Economy.Say(why, hideDelay: 3);
    }
}
