using static InLevel;

namespace Gloomhall_5;

/// <summary>The player's four pockets, and the item in his hands.</summary>
/// <remarks>Items that he has bought go back into his stock if he doesn't use them, and are in his pockets again
/// when the next level begins. Anything that he has found stays in its level.</remarks>
public class InventoryManager : Component
{
    public const int PocketCount = 4;

    [Fresh]
    public ItemCollection?[] inventoryItems = new ItemCollection?[PocketCount];

    /// <summary>The item in the hands. It needn't be in a pocket.</summary>
    public ItemCollection? currentItem;

    /// <summary>The item that was in the hands before and is still carried.</summary>
    public ItemCollection? previousItem;

    /// <summary>The pocket chosen in the tray.</summary>
    public int selectedItemIndex;

    /// <summary>The pocket that the next item should go into.</summary>
    public int currentIndex;

    /// <summary>The items from his stock that will be in his pockets when the next level begins:
    /// those that he has packed for it, and those that he carried in the last one and didn't use.</summary>
    public static readonly List<ItemName> Packed = [];

    /// The bought item that was in his hands when a level ended. If he plays that level again, he holds the item again.
    static (int Episode, int Level, ItemName Item) heldLast;

    /// <summary>True while a flag of the capture-the-flag game is in the hands.</summary>
    public bool isFlagPicked;

    /// <summary>True while the item in the hands is being swapped for another.</summary>
    public bool isSwap;

    static LevelData? Level => Hub.levelSpawner.currentLevelObject;
    static bool IsSingleGame => CentralVariables.GAME_TYPE == CentralVariables.gType.single;

    // -- what the pockets hold

    /// <summary>True if there is no pocket left for another item. A tool that he has found takes a pocket too.</summary>
    public bool IsInventoryFull => inventoryItems.Count(i => !i.Exists()) <= ToolInHand.Count;

    /// <summary>Returns whether he can take the item. Energy drinks and gloves need no pocket,
    /// because he drinks the former and wears the latter.</summary>
    public bool HasRoomFor(ItemName item) => !IsInventoryFull || item is ItemName.ENERGY_DRINK or ItemName.GLOVES;

    /// <summary>Says which key the player has to press to get a tool out of his pocket or his school bag.</summary>
    public string WhereHeHas(ItemName tool)
    {
        var called = InventoryList.instance!.GetItem(tool)!.Title.ToLowerInvariant();
        var pocket = Array.FindIndex(inventoryItems, item => item.Exists() && item.itemName == tool);
        return pocket >= 0 && inventoryItems[pocket] == currentItem ? $"Use the {called} in your hand"
            : pocket >= 0 ? $"There is a {called} in your pocket. Press {pocket + 1}"
            : Economy.Wallet.GetItemCount(tool) > 0 ? $"There is a {called} in your school bag. Press I"
            : $"You can buy a {called}. Press I";
    }

    public bool IsItemInInventory(ItemCollection? item) => item != null && Array.IndexOf(inventoryItems, item) >= 0;

    public bool IsItemInInventory(ItemName item) => Array.Exists(inventoryItems, i => i.Exists() && i.itemName == item);

    /// <summary>Returns whether he wears the item, or has it in a pocket or on its way there.
    /// Nobody needs help to find what is flying into his hand.</summary>
    public bool HasTaken(ItemName item) =>
        IsItemInInventory(item) || ItemCollection.IsOnItsWay(item) || item == ItemName.GLOVES && Player.itemsHolder.IsWearingGloves;

    /// <summary>Like <see cref="HasTaken"/>, but only for an item that he has picked up in the level, not for one from his stock.</summary>
    public bool HasFound(ItemName item) =>
        Array.Exists(inventoryItems, i => i.Exists() && i.itemName == item && !i.isPersistentItem) || ItemCollection.IsOnItsWay(item);

    public ItemCollection? GetItemAtIndex(int index) => inventoryItems.Length > 0 ? inventoryItems[index] : null;

    public ItemCollection? GetCurrentItem() => GetItemAtIndex(selectedItemIndex);

    public void NullifyCurrentItem()
    {
        currentItem = null;
        Stock?.SaveStock();
    }

    // -- adding an item

    public void AddToInventory(ItemCollection item, bool isPurchase)
    {
        Log.Write("KX >>Gameplay:PlayerInventory:AddToInventory");
        Level?.UpdateContextByItem(item.itemName);
        MakeRoom();
        var free = Array.FindIndex(inventoryItems, i => !i.Exists());
        if (free >= 0)
        {
            inventoryItems[free] = item;
            selectedItemIndex = currentIndex = free;
            ShowPocket(free);
        }
        if (isPurchase)
            return;
        SelectItem(item);
        if (currentIndex < PocketCount - 1)
            currentIndex++;
    }

    /// <summary>Updates a pocket in the tray, which always shows what the pockets hold.</summary>
    void ShowPocket(int index)
    {
        if (inventoryItems[index] is { } item && item.Exists())
            Hub.mhud.AddItemToHud(index, InventoryList.instance?.GetItemImage(item.itemName), false);
        else
            Hub.mhud.RemoveItemFromHud(index);
    }

    // -- taking an item in hand

    public void SelectItem(int index)
    {
        Player.itemsHolder.FinishThrow();
        if (GetItemAtIndex(index) is { } item && item.Exists())
        {
            SelectItem(item);
            selectedItemIndex = index;
        }
        else if (ToolInHand.InPocket(this, index) != null)
            FreeHands();
    }

    /// <summary>Puts away the item in the hands, so that they show the player's tool instead. See <see cref="ToolInHand"/>.</summary>
    void FreeHands()
    {
        if (!currentItem.Exists())
            return;
        PutAway(currentItem);
        ChangeDropBtnState(false);
        NullifyCurrentItem();
    }

    public void SelectItem(ItemCollection item)
    {
        if (currentItem.Exists())
            PutAway(currentItem);
        currentItem = item;
        Stock?.SaveStock();
        item.Select();
        if (previousItem == item)
            previousItem = null;

        if (item.itemHoldingProperty == ItemHoldingType.DOUBLE_HAND)
            Player.playerModelController.DoubleHandHolding(true);
        else if (item.itemHoldingProperty == ItemHoldingType.SINGLE_HAND)
            Player.playerModelController.SingleHandHolding(true);
        ChangeDropBtnState(item.isDroppable);
        if (item.itemName == ItemName.Flag)
            TakeFlag();
    }

    void PutAway(ItemCollection item)
    {
        item.OnItemSwitchedByPlayer();
        if (IsItemInInventory(item))
        {
            item.Hide();
            previousItem = item;
        }
        else if (!Constant.isEventsBasedGame)
            DropItemForSwap();
        Player.playerModelController.DoubleHandHolding(false);
    }

    void TakeFlag()
    {
        if (Hub.flagManager is { } flags)
        {
            flags.CountFlags();
            flags.HandleAnyFlagGrabbed();
            Player.itemsHolder.magnetInHand.Switch(false);
        }
        if (!PreferenceHandler.GetIsFlagPickedFirstTime())
        {
            PreferenceHandler.SetIsFlagPickedFirstTime(true);
            ShowFirstFlag(true);
            Run(nameof(DisbaleFlagPickedScreen));
        }
        Constant.LogDesignEvent("RuriviRedu:Gameplay:FlagPicked");
        isFlagPicked = true;
    }

    IEnumerator<Wait> DisbaleFlagPickedScreen()
    {
        yield return Wait.Seconds(3);
        ShowFirstFlag(false);
    }

    static void ShowFirstFlag(bool on) => Hub.mhud.FirstFlagPicked.Switch(on);

    // -- removing an item

    public void RemoveItem(int index) => RemoveItem(GetItemAtIndex(index), index);

    public void RemoveItem(ItemCollection? item, int index)
    {
        if (index == -1)
            index = selectedItemIndex;
        for (var i = 0; i < inventoryItems.Length; i++)
        {
            if (item == null || inventoryItems[i] != item)
                continue;
            inventoryItems[i] = null;
            ShowPocket(i);
        }
        if (index >= 0 && index < inventoryItems.Length)
            ShowPocket(index);
        if (!isSwap && selectedItemIndex >= 1 && --selectedItemIndex != 0)
            currentIndex = Math.Max(0, currentIndex - 1);
        ChangeDropBtnState(false);
        Stock?.SaveStock();
    }

    /// <summary>Moves each item into the previous pocket if that one is empty.</summary>
    public void ResortInventory()
    {
        for (var i = 0; i < inventoryItems.Length - 1; i++)
        {
            if (inventoryItems[i].Exists() || !inventoryItems[i + 1].Exists())
                continue;
            inventoryItems[i] = inventoryItems[i + 1];
            inventoryItems[i + 1] = null;
            ShowPocket(i);
            ShowPocket(i + 1);
        }
    }

    /// <summary>Does nothing; kept for its callers.</summary>
    public void DropCurrentItem() { }

    public virtual void ChangeDropBtnState(bool on) => Hub.mhud.Toggle_DropBtn(on);

    /// <summary>Makes sure that one more thing has a pocket, if his pockets are full.</summary>
    public void MakeRoom()
    {
        if (!IsInventoryFull)
            return;
        isSwap = true;
        if (IsSingleGame)
            EmptyPocket();
        isSwap = false;
    }

    /// <summary>Empties a pocket, but never one with a found item that he still needs. If he needs them all,
    /// the next item stays in his hands.</summary>
    void EmptyPocket()
    {
        var steps = World.Find<LevelSteps>();
        var spared = inventoryItems
            .OfType<ItemCollection>()
            .Select(item => (Item: item, IsNeeded: steps?.Needs(item.itemName) == true))
            .Where(pocket => pocket.Item.isPersistentItem || !pocket.IsNeeded)
            .OrderBy(pocket => pocket.IsNeeded)
            .ThenByDescending(pocket => steps?.IsDoneWith(pocket.Item.itemName) == true)
            .ThenByDescending(pocket => pocket.Item.isPersistentItem)
            .ThenByDescending(pocket => pocket.Item == currentItem)
            .FirstOrDefault()
            .Item;
        if (spared == null)
            return;
        if (spared != currentItem)
            SelectItem(spared);
        DropItemForSwap();
    }

    /// <summary>Makes room by dropping the item in his hands at his feet.
    /// If it was bought, it goes back into his bag instead.</summary>
    public virtual void DropItemForSwap()
    {
        if (currentItem is not { isPersistentItem: true } bought || !bought.Exists())
        {
            if (currentItem.Exists())
                Economy.Say("You put this down: " + TitleOf(currentItem));
            Player.itemsHolder.DropCurrentItem(true, 0);
            return;
        }
        PutBack(bought);
        Player.itemsHolder.DestroyItem(bought, false);
        Economy.Say("Back in your school bag: " + TitleOf(bought));
    }

    static string TitleOf(ItemCollection item) => InventoryList.instance!.GetItem(item.itemName)!.Title;

    // -- the player's bought stock

    /// <summary>Puts the packed items into his pockets as soon as he can play.</summary>
    /// <param name="inHand">The item that he then holds. With NONE, he holds what he held before if he plays the same level again.</param>
    public void TakeOutPacked(ItemName inHand)
    {
        if (inHand == ItemName.NONE && (heldLast.Episode, heldLast.Level) == (Constant.currentEpisode, Constant.CurrLevel))
            inHand = heldLast.Item;
        heldLast = default;
        if (Packed.Count > 0)
            Run(TakeOutWhenQuiet(inHand));
    }

    IEnumerator<Wait> TakeOutWhenQuiet(ItemName inHand)
    {
        while (!Hub.mhud.IsQuiet)
            yield return Wait.NextFrame;
        // Waits until his pockets have been visible for a few frames,
        // because lessons also begin at this moment, and the very first ones hide the pockets until they are over.
        const int Steps = 3;
        for (var shown = 0; shown < Steps; shown = Hub.mhud.ShowsPockets ? shown + 1 : 0)
            yield return Wait.NextFrame;
        var held = currentItem;
        foreach (var item in Packed.ToList())
            if (HasRoomFor(item) && Stock?.GetItemCount(item) > 0)
            {
                GetItemFromStock(item);
                TutorialsHandler.instance?.HasNow(item);
            }
        if (Array.Find(inventoryItems, item => item.Exists() && item.itemName == inHand) is { } wanted)
            SelectItem(wanted);
        else if (held.Exists())
            SelectItem(held);
        else
            FreeHands();
    }

    public void GetItemFromStock(ItemName item)
    {
        Log.Write("KX >>Gameplay:PlayerInventory:GetItemFromStock");
        if (item == ItemName.ENERGY_DRINK)
        {
            EnergyManager.Instance?.RefillEnergyByDrink(true);
            return;
        }
        var levelItem = Level is { alternative: true }
            ? Level.CheckForLevelBasedItemAlternative(item)
            : Level?.CheckForLevelBasedItem(item);
        if (item == ItemName.GLOVES)
        {
            if (Player.itemsHolder.IsWearingGloves)
            {
                Economy.Say("You are wearing a pair already");
                return;
            }
            wearsUnusedGloves = true;
            TakeFromStock(item);
            Player.itemsHolder.CheckForWearables(item);
            if (levelItem.Exists())
                FootstepsGuideManager.instance?.DisableUsedFootsteps(true, levelItem.Object);
            return;
        }
        if (InventoryList.instance?.GetItemPath(item) is not { Length: > 0 } path)
            return;
        var template = levelItem.Exists() ? levelItem.Object : Resources.Get<SceneObject>(path);
        if (template?.Get<ItemCollection>() == null)
        {
            Log.Error($"{item} can't be taken from the stock: there is no item \"{path}\"");
            return;
        }
        TakeFromStock(item);
        var copy = template.Clone(position: Vector3.Zero, rotation: Quaternion.Identity).Get<ItemCollection>()!;
        // This may be a copy of an item that he has already used up in this level, so it is made usable again.
        copy.isInteractable = true;
        if (copy is TrapPlacement)
            SwitchAtOnce(copy);
        if (copy is DependancyBasedItemCollection dangerous)
            dangerous.CheckStateForItem(out _);
        if (levelItem.Exists())
        {
            SwitchAtOnce(levelItem);
            FootstepsGuideManager.instance?.DisableUsedFootsteps(true, levelItem.Object);
        }
        copy.SetChildToPlayer();
        copy.isPersistentItem = true;
        AddToInventory(copy, false);
    }

    static void SwitchAtOnce(ItemCollection item)
    {
        item.SimpleManipulateActivationObjects();
        item.SimpleManipulateDeActivationObjects();
    }

    static LocalInventory? Stock => InventoryList.instance?.localInventory;

    /// True while he wears gloves from his stock that haven't protected him from anything yet.
    bool wearsUnusedGloves;

    /// <summary>What he has from his stock and hasn't used: he carries or wears it, or it lies where he dropped it.</summary>
    public IEnumerable<ItemName> Borrowed => BorrowedItems.Select(item => item.itemName).Concat(wearsUnusedGloves ? [ItemName.GLOVES] : []);

    IEnumerable<ItemCollection> BorrowedItems =>
        inventoryItems
            .Append(currentItem)
            .OfType<ItemCollection>()
            .Concat(ItemCollection.Unused)
            .Distinct()
            .Where(i => i.Exists() && i.isPersistentItem);

    // A player who closes the window in the middle of a level keeps the items from his stock.
    protected override void OnQuit() => CheckForPersistentItemsOnLevelEnd();

    /// <summary>Returns unused items to the stock. Each goes back only once, however often this is called.</summary>
    public void CheckForPersistentItemsOnLevelEnd()
    {
        if (currentItem is { isPersistentItem: true } held && held.Exists())
            heldLast = (Constant.currentEpisode, Constant.CurrLevel, held.itemName);
        foreach (var item in BorrowedItems.ToList())
            PutBack(item);
        if (!wearsUnusedGloves)
            return;
        wearsUnusedGloves = false;
        Stock?.AddItem(ItemName.GLOVES);
        Packed.Add(ItemName.GLOVES);
    }

    /// <summary>Called when something that he wears or holds has protected him. His own gloves are then used up.</summary>
    public void HasProtected(ItemName by)
    {
        if (by != ItemName.GLOVES)
            return;
        wearsUnusedGloves = false;
        Stock?.SaveStock();
    }

    static void TakeFromStock(ItemName item)
    {
        Stock?.AddItem(item, -1);
        Packed.Remove(item);
    }

    static void PutBack(ItemCollection item)
    {
        item.isPersistentItem = false;
        Stock?.AddItem(item.itemName);
        // What he has dropped waits in the bag, because he didn't want it in his pockets.
        if (item.IsCarried)
            Packed.Add(item.itemName);
    }
}
