using static InLevel;

namespace Gloomhall_5;

/// <summary>A prank target that needs a combination of items. If the player combines them
/// without protection, he gets hurt.</summary>
public class ActionBasedItemPlacer : LevelBasedItemPlacer
{
    public List<ItemDependency> dependencyObjects = [];

    /// <summary>To change a target in the house, a level puts a copy of it in the same place.
    /// If this is true, the target takes over the copy's item combinations, too.</summary>
    public bool copyDependencies;

    /// <summary>If true, the target disappears once the combination is complete.</summary>
    public bool DisableSelfAppearance;

    public Model?[] selfMeshes = [];

    /// <summary>What happens to a player who combines the items without protection.</summary>
    public PlayerState state;

    public override bool HasDependencies() => dependencyObjects.Count > 0;

    /// <summary>Ignores `isInteractable`, unlike the base class, so that
    /// items can be put on the target even while it can't be used.</summary>
    public override void CheckDependency(ItemCollection? item, out bool flag) =>
        flag = item.Exists() && (!HasDependencies() || dependencyObjects.Exists(d => d.IsItemLinked(item.itemName)));

    public override void ApplyItem(ItemCollection item, PlacementPoint? point, bool useOnInteraction)
    {
        base.ApplyItem(item, point, false);
        if (CurrentDependency(item) is not { } pair)
            return;
        Logger.Log($"current Depe: {pair.primaryDependencyItem} : {pair.secondaryDependencyItems}");
        if (isCompleteDependencyMet(pair))
            ChangeStateAfterDependency(pair);
    }

    /// <summary>Returns the first pair of items that this one begins, or completes because the other one is already there.</summary>
    public ItemDependency? CurrentDependency(ItemCollection item)
    {
        foreach (var pair in dependencyObjects)
        {
            var first = ItemName.NONE;
            if (!pair.IsItemLinked(item.itemName, out var isFirst, ref first))
                continue;
            Logger.Log($"Current Item:{item.itemName} is {(isFirst ? "PrimaryItem" : "Secondary")}");
            if (isFirst || HasItem(first))
                return pair;
        }
        return null;
    }

    public bool isCompleteDependencyMet(ItemDependency pair) =>
        HasItem(pair.primaryDependencyItem) && (pair.secondaryDependencyItems == ItemName.NONE || HasItem(pair.secondaryDependencyItems));

    public virtual void ChangeStateAfterDependency(ItemDependency pair)
    {
        Logger.Log("Complete Dependency Met");
        if (pair.playerPropDependency == ItemName.NONE || Player.itemsHolder.HasItemInHand(pair.playerPropDependency) != true)
        {
            state = pair.changeInPlayerState;
            Later(nameof(ChangeState), pair.waitBeforeStateChange);
        }
        else
            Hub.inventoryManager.HasProtected(pair.playerPropDependency);
        if (DisableSelfAppearance)
            Vanish();

        SwitchAll(pair.changedStateObjects, pair.timeForChangeStateObjects, true);
        SwitchAll(pair.R_changeStateObjects_Hide, pair.timeForRchangedStateObjects_Hide, false);
        if (hintIndex > 0)
            Hub.mhud.instructionManager.ShowNextInstruction(hintIndex);
        if (alterContextUpdation)
            Hub.canUpdateContext = false;

        isInteractable = isIterative;
        if (isHybrid && itemBehaviour.Exists())
            itemBehaviour.isInteractable = isIterative;
        if (objectCollider.Exists())
            objectCollider.Enabled = isIterative;
        foreach (var item in interactableItemsToDisable)
            if (item.Exists())
                item.isInteractable = false;
        objectsToDisable.Switch(false);
        objectsToEnable.Switch(true);
    }

    void Vanish()
    {
        foreach (var mesh in selfMeshes)
            if (mesh.Exists())
                mesh.Enabled = false;
        if (Get<EnvironmentInteractable>() is { } used)
            used.Enabled = false;
    }

    void SwitchAll(SceneObject?[] objects, float[] delays, bool on)
    {
        if (delays.Length == 0)
            objects.Switch(on);
        else
            DelayedSwitch.Run(this, objects, delays, on);
    }

    public void ChangeState() => Player.ChangePlayerState(state);

    // -- taking over the settings of the copy that a level puts in the same place

    public override void TakePlacerValuesFrom(ItemPlacer? source)
    {
        if (source is not ActionBasedItemPlacer copy)
        {
            base.TakePlacerValuesFrom(source);
            return;
        }
        if (isLevelObject)
            return;
        if (copy.itemName != itemName)
            Logger.Log($"Name missmatch: {itemName} : {copy.itemName}");
        DisableSelfAppearance = copy.DisableSelfAppearance;
        if (copyDependencies)
            dependencyObjects = copy.dependencyObjects;
        base.TakePlacerValuesFrom(copy);
    }

    protected override void ContactBegan(Collider other)
    {
        if (isLevelObject || other.Object.Get<ActionBasedItemPlacer>() is not { isLevelObject: true } copy)
            return;
        TakePlacerValuesFrom(copy);
        copy.Object.Active = false;
    }
}
