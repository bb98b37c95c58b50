using static InLevel;

namespace Gloomhall_5;

/// <summary>A padlock. The key of the same colour opens it, and it falls off.</summary>
public abstract class Padlock : ItemPlacer
{
    /// <summary>What the use button says to a player who holds the key. It names the lock, because some doors have two.</summary>
    public virtual string Verb => "Unlock the padlock";

    /// <summary>The angles of an open shackle.</summary>
    public Vector3 LockOpenAngle;

    public bool OpensWith(ItemName key) => dependencyItems.Contains(key);

    /// <summary>What the player can open it with: a key in his pockets, or else a lock pick, which he may have to buy.</summary>
    public ItemName HisTool => InHisPockets?.itemName ?? ItemName.LOCKPICK;

    /// <summary>The nearest key that lies about; null if he needs none any more.</summary>
    public ItemCollection? KeyHeNeeds =>
        !isInteractable || InHisPockets != null || Economy.Wallet.GetItemCount(ItemName.LOCKPICK) > 0
            ? null
            : World
                .FindAll<ItemCollection>()
                .Where(item => item.isInteractable && !item.IsCarried && OpensWith(item.itemName))
                .MinBy(item => Vector3.Distance(item.Position, Player.Position));

    /// <summary>Tells the player where its key is, or what he has for it.</summary>
    public string HowToOpen =>
        KeyHeNeeds is { Position: var key } && Hub.hintManager.whereabouts is { } places
            ? $"You need a key first: {places.NameOf(key)}{places.WayTo(key)}"
            : "That door is padlocked. " + Hub.inventoryManager.WhereHeHas(HisTool);

    ItemCollection? InHisPockets => Array.Find(Hub.inventoryManager.inventoryItems, item => item.Exists() && OpensWith(item.itemName));

    /// <summary>Opens the shackles, which are the children of this object's first <paramref name="bodies"/> children,
    /// and lets the padlock drop.</summary>
    protected void Spring(int bodies)
    {
        // The padlock must not use up a second key while it falls.
        isInteractable = false;
        if (Get<Body>() == null)
            Object.Add<Body>();
        for (var i = 0; i < Math.Min(bodies, Object.ChildCount); i++)
            if (Object.Child(i) is { ChildCount: > 0 } body)
                body.Child(0).LocalAngles = LockOpenAngle;
    }

    protected void Fall()
    {
        Hub.soundManager.PlaySound(SoundManager.SoundEfect.LOCKOPENSOUND);
        Object.Detach();
        Run(Vanish());
    }

    IEnumerator<Wait> Vanish()
    {
        if (TutorialsHandler.instance is { currentTutorial: TutorialType.USE_ITEM_TUTORIIAL } lessons)
            lessons.CompleteCurrentTutorials();
        yield return Wait.Seconds(1);
        Object.Active = false;
    }
}
