using Gloomhall_5;
using static InLevel;

/// <summary>One thing that can be offered during a level.</summary>
public class inventoryItems
{
    public ItemName name;
    public float time;

    public bool inInventory;
}

/// <summary>Everything that can be offered during a level, in order.</summary>
public class Level
{
    public List<inventoryItems> InventoryItems = [];
}

/// <summary>Now and then, a useful item flutters in at the edge of the screen.
/// The first one ever is a gift; for later ones, the player watches an ad.</summary>
public class FlyingInventory : Component
{
    /// <summary>The item on offer, and its index among those that can be offered.</summary>
    public static ItemName flyingName = ItemName.NONE;

    public static int flyingCount;

    /// <summary>True while an item is being offered on the screen.</summary>
    public static bool FlyingInventoryActiveStatus;

    /// <summary>The items to offer. If none are set: what the level's prank needs, then what the catalogue recommends.</summary>
    public Level Levels = new();

    /// <summary>How many of the flying items have been taken or skipped so far.</summary>
    public int init;

    /// The offer's name in <see cref="UnaskedOffers"/>.
    const string Called = "flying thing";

    static HUD Hud => HUD.Instance!;

    protected override void OnStart()
    {
        flyingName = ItemName.NONE;
        FlyingInventoryActiveStatus = false;
        if (Levels.InventoryItems.Count == 0 && InventoryList.instance?.levelRecommendations.OfCurrentLevel is { } level)
        {
            var useful = level.importantLevelItems.Union(level.levelRecommendedItems);
            Levels = new() { InventoryItems = [.. useful.Select(item => new inventoryItems { name = item })] };
        }
        Hud._flyingInventory = this;
        checkInventory();
    }

    /// <summary>Starts the wait until the next item is offered.</summary>
    public void checkInventory()
    {
        if (!Constant.IsFlyingInventoryEnable || Constant.isEventsBasedGame || Constant.currentEpisode == 1 && Constant.CurrLevel < 3)
            return;
        Stop(nameof(getInventoryItem));
        // An offer that is on the screen stays until it is taken, because its picture and `flyingName` must agree.
        FlyingInventoryActiveStatus = IsOnScreen;
        if (!FlyingInventoryActiveStatus && Object.ActiveInScene)
            Run(nameof(getInventoryItem));
    }

    IEnumerator<Wait> getInventoryItem()
    {
        foreach (var (index, entry) in Levels.InventoryItems.Index())
        {
            if (entry.inInventory)
                continue;
            flyingName = entry.name;
            flyingCount = index;
            yield return Wait.Seconds(entry.time = Constant.FlyingInventoryTime);
            if (IsMissing(flyingName))
            {
                // Waits for the HUD, because during an end film nobody would see the offer, and it would use up another offer's turn.
                // Looks in every frame, because an offer may only come at the moment when he gets his controls.
                while (!checkIfItemIsInInventory() && !(Hud.IsShown && UnaskedOffers.MayCome(Called)))
                    yield return Wait.NextFrame;
                // If the page has closed because he leaves the level, there is no next frame here.
                yield return Wait.NextFrame;
                if (IsMissing(flyingName) && UnaskedOffers.Begin(Called))
                    Offer();
            }
            while (IsOnScreen && IsOfUse(flyingName))
                yield return Wait.Seconds(0.5f);
            Withdraw();
            init++;
        }
        flyingName = ItemName.NONE;
    }

    public bool checkIfItemIsInInventory() => Hub.inventoryManager.IsItemInInventory(flyingName);

    /// <summary>Whether he could use such an item and has none, not even in his school bag.</summary>
    static bool IsMissing(ItemName item) => IsOfUse(item) && Economy.Wallet.GetItemCount(item) == 0;

    /// <summary>Whether he carries no such item and can still use one in this level. Nobody watches an ad for anything else.</summary>
    static bool IsOfUse(ItemName item) =>
        !Hub.inventoryManager.HasTaken(item)
        && World.Find<LevelSteps>()?.IsDoneWith(item) != true
        && (item != ItemName.LOCKPICK || LevelSpawner.HasPadlocks());

    static void Offer()
    {
        FlyingInventoryActiveStatus = true;
        var isGift = !PreferenceManager.GetFlyingInventoryTutorialPlayed();
        var offer = isGift ? Hud.flyingInventoryTutorial : Hud.flyingInventory;
        offer.Child(1).Get<Image>()!.Picture = InventoryList.instance?.GetItemImage(flyingName);
        offer.Active = true;
        Constant.LogDesignEvent(
            isGift ? "Gameplay:PlayerInventory:Tutorial:FlyingInventory:Show" : "Gameplay:PlayerInventory:FlyingInventory:Show"
        );
    }

    static bool IsOnScreen => Hud.flyingInventory.Active || Hud.flyingInventoryTutorial.Active;

    static void Withdraw() => FlyingInventoryActiveStatus = Hud.flyingInventory.Active = Hud.flyingInventoryTutorial.Active = false;

    public void FlyingInventoryTutorial() => Hud.flyingInventoryTutorial.Active = true;

    /// <summary>Called when the player has got the item, wherever it came from.</summary>
    public void CloseOffer()
    {
        Hud.flyingInventory.Switch(false);
        Hud.flyingInventoryTutorial.Active = false;
        Levels.InventoryItems.ElementAtOrDefault(flyingCount)?.inInventory = true;
        init++;
        checkInventory();
    }
}
