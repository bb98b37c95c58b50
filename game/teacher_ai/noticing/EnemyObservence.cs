using static InLevel;

namespace Gloomhall_5;

/// <summary>The teacher's attention: if something that the player left lying about comes inside this volume,
/// she may go to it, or at least make a remark.</summary>
public class EnemyObservence : Component
{
    [Required]
    public Speech lipSyncReference = null!;

    [Required]
    public NeighbourController neighbourController = null!;

    /// <summary>The point at her eyes from which rays are cast.</summary>
    [Required]
    public SceneObject pointForRaycast = null!;

    public List<ItemName> eatables = [];
    public EnemyObserveableItem? itemToObserve;

    /// <summary>Where she walks to look at the item.</summary>
    public Vector3 nearestNavPointOfItem;

    public bool isItemInVisibleRange;

    /// <summary>Never cleared: only the first thing she sees in a level attracts her by sight.</summary>
    public bool isItemVisible;

    public EnemyAI? enemyAI;

    protected override void OnStart() => enemyAI = neighbourController.enemyAI;

    protected override void ContactBegan(Collider other)
    {
        if (other.Get<EnemyObserveableItem>() is not { } item || neighbourController.isAlert && item is not Trap)
            return;
        itemToObserve = item;
        if (item.itemType == ItemType.NONE)
            return;
        isItemInVisibleRange = true;
        DecideWhatToDo();
    }

    protected override void ContactEnded(Collider other)
    {
        if (other.Get<EnemyObserveableItem>() != null)
            isItemInVisibleRange = false;
    }

    /// <summary>The more often she has fallen for a thing, the more likely she is to walk past it.</summary>
    public virtual void DecideWhatToDo()
    {
        if (itemToObserve is not { } item)
            return;
        if (enemyAI?.ShouldEncounterWithObservedItem(item.itemName) != true)
            neighbourController.wayPointMovement.ActionsOnDodgeItem(item);
        else if (item is Trap)
        {
            neighbourController.StopContinuousChase();
            EncounterToTrapItem();
            Run(Hub.alertComponent.lineOfSight.ResetMe(3));
        }
        else if (item is EnemyObserveableItemBySound ringing)
        {
            ringing.LowerColliderRadius();
            Later(nameof(StartNavToEncounterItemWithSoundRange), 0.5f);
        }
        else
            Run(CheckItemVisibility());
    }

    public virtual IEnumerator<Wait> CheckItemVisibility()
    {
        while (true)
        {
            yield return Wait.Seconds(0.1f);
            if (!isItemInVisibleRange || isItemVisible)
                yield break;
            if (neighbourController.isAlert || !CanSeeItemDirectly())
                continue;
            isItemVisible = true;
            StartNavToEncounterVisibleItem();
            yield break;
        }
    }

    public bool CanSeeItemDirectly() =>
        itemToObserve.Exists()
        && Physics.Ray(
            pointForRaycast.Position,
            itemToObserve.Position - pointForRaycast.Position,
            30,
            Layers.Mask(Constant.LAYER.ENVIRONMENT, Constant.LAYER.ITEMS),
            triggers: true
        )
            is { } hit
        && hit.Object.Name == itemToObserve.Name;

    public void StartNavToEncounterVisibleItem() => GoToItem();

    public void StartNavToEncounterItemWithSoundRange() => GoToItem();

    void GoToItem()
    {
        if (!itemToObserve.Exists())
            return;
        nearestNavPointOfItem = itemToObserve.Position;
        neighbourController.wayPointMovement.StartDistractionToObserveableItem(this);
    }

    public void EncounterToTrapItem()
    {
        if (itemToObserve is { } item)
            neighbourController.wayPointMovement.ActionsOnEncounterItem(item, this);
    }

    public void DodgeTrapItem() => Dodge();

    public void DodgeItemWithSoundRange() => Dodge();

    public void DodgeVisibleItem() => Dodge();

    void Dodge()
    {
        if (itemToObserve is { } item)
            neighbourController.wayPointMovement.ActionsOnDodgeItem(item);
    }

    public SceneObject? GetObservingItem() => itemToObserve.Exists() ? itemToObserve.Object : null;

    public Vector3 GetNavPointToReachItem() => nearestNavPointOfItem;

    public void ActionOnReachedItemToObserve(ItemName item) => enemyAI?.SetProbabilityForObservedItems(item);

    /// <summary>Called when she has been to the thing, or won't go there after all.</summary>
    public void StopObserving()
    {
        EnableMyCollider();
        (itemToObserve as EnemyObserveableItemBySound)?.RingOut();
    }

    public void EnableMyCollider() => SwitchCollider(true);

    public void DisableMyCollider() => SwitchCollider(false);

    void SwitchCollider(bool on)
    {
        if (Get<Collider>() is { } volume)
            volume.Enabled = on;
    }

    public IEnumerator<Wait> PlayDialogue(float wait, AudioClip clip)
    {
        yield return Wait.Seconds(wait);
        lipSyncReference.Say(clip);
    }
}
