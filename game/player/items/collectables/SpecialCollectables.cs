namespace Gloomhall_5;

/// <summary>A thing that moves by itself in the hands; its start is made by others.</summary>
public class ItemCollectionWithMovingDummy : LevelBasedItemCollection
{
    protected override void OnStart() { }
}

/// <summary>A lid: it is set exactly on its place and never falls.</summary>
public class ObjectsCap : LevelBasedItemCollection
{
    public override void RigidbodyHandlingOnPlacement(float time) { }

    public override IEnumerator<Wait> PositionOnPlacementPoint(Vector3 point, float time)
    {
        yield return Wait.Seconds(time);
        Position = point;
    }
}

/// <summary>A present: it only flies towards the player; what then happens, the level decides.</summary>
public class GiftCollection : ItemCollection
{
    public override void OnInteraction() => Run(Fly());

    IEnumerator<Wait> Fly()
    {
        LeaveItsPlace();
        if (IsSingleGame)
            for (var flight = FlyToPlayer(); flight.MoveNext();) yield return flight.Current;
    }
}

/// <summary>Something to wear: he puts it on when he picks it up.</summary>
public class SimpleAppliers : ItemCollection
{
    /// <summary>It is carried in the hands too.</summary>
    public bool isHandHoldingItem;

    public override void OnInteraction()
    {
        base.OnInteraction();
        SetToPlayer();
    }

    public void SetToPlayer() => GameManager.Instance?.playerController?.itemsHolder?.CheckForWearables(itemName);
}

/// <summary>A thing that goes straight to where it belongs, without a stop in the hands.</summary>
public class AutomaticTargetCollectors : ItemCollection
{
    public NotificationBasedItemPlacer? _targetItemPlacer;

    /// <summary>It is picked up like any other.</summary>
    public bool isNormalObject;

    public override void OnInteraction()
    {
        if (isNormalObject)
        {
            base.OnInteraction();
            return;
        }
        if (_targetItemPlacer is not { canPlaceObjects: true } target || !target.Exists()) return;
        ApplyObjectOnPoint(target.Position + offsetVectorForPlacement, 0.4f, Vector3.Zero, false);
        target.OnInteraction();
        foreach (var mesh in target.meshObjects)
            if (mesh.Exists()) mesh.Enabled = !isPlacerVisibilityBlocker;
        isInteractable = Enabled = false;
        ManipulateActivationObjects();
    }

    public override void TakeItemValuesFrom(ItemCollection? source)
    {
        if (source is AutomaticTargetCollectors copy) (isNormalObject, _targetItemPlacer) = (copy.isNormalObject, copy._targetItemPlacer);
        base.TakeItemValuesFrom(source);
    }

    protected override void ContactBegan(Collider other)
    {
        if (isLevelObject || other.Object.Get<AutomaticTargetCollectors>() is not { isLevelObject: true } copy || copy.itemName != itemName) return;
        TakeItemValuesFrom(copy);
        copy.Object.Active = false;
    }
}
