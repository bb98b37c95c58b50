using static badStundent.InSchool;

namespace badStundent;

/// <summary>The item that the player has got for an ad. It is his until he throws or uses it: if he is caught with it,
/// or leaves, he has it in his hand again when he is back.</summary>
public static class PaidItem
{
    static string Help => IsMiniGame ? "Toy from a desk" : "Item at school";

    /// <summary>True while he is holding it. Nothing else is offered for an ad then, because that would take its place.</summary>
    public static bool IsInHand => Thrower is { IsHolding: true, pickableItemNew.isPaid: true };

    /// <summary>True if he has paid for an item that he has neither used nor in his hand. The next one then costs nothing.</summary>
    public static bool IsOwed => !IsInHand && Till.Owes(Help) != null;

    public static void Give(PickableItemNew item)
    {
        Till.Keep(Help, item.says);
        item.isPaid = true;
        if (IsMiniGame)
            item.PickItemMiniGame();
        else
            item.PickItem();
    }

    /// <summary>Called when the level or the mini game begins. If there is no such item, he keeps his claim to one.</summary>
    public static void GiveAgain(List<PickableItemNew> items)
    {
        if (Till.Owes(Help) is { } name && items.Find(item => item.says == name && (IsMiniGame || item.CanBeFetched)) is { } his)
            Give(his);
    }

    /// <summary>Called when he throws or uses what he is holding.</summary>
    public static void Use()
    {
        if (!IsInHand)
            return;
        Thrower.pickableItemNew!.isPaid = false;
        Till.Used(Help);
    }
}
