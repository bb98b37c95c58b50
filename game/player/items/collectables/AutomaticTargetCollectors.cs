namespace Gloomhall_5;

/// <summary>An item that goes straight to its place when it is used, without passing through the player's hands.</summary>
public class AutomaticTargetCollectors : ItemCollection
{
    public NotificationBasedItemPlacer? _targetItemPlacer;

    /// <summary>True if the item is picked up like any other.</summary>
    public bool isNormalObject;

    /// <summary>The message for a player who uses the item before its place is ready.</summary>
    public string tooEarly = "";

    public override void OnInteraction()
    {
        if (isNormalObject)
        {
            base.OnInteraction();
            return;
        }
        if (_targetItemPlacer is not { canPlaceObjects: true } target || !target.Exists())
        {
            if (tooEarly != "")
                Toast.current?.Show(tooEarly, 2);
            return;
        }
        ApplyObjectOnPoint(target.Position + offsetVectorForPlacement, 0.4f, Vector3.Zero, false);
        target.OnInteraction();
        foreach (var mesh in target.meshObjects)
            if (mesh.Exists())
                mesh.Enabled = !isPlacerVisibilityBlocker;
        isInteractable = Enabled = false;
        ManipulateActivationObjects();
    }

    public override void TakeItemValuesFrom(ItemCollection? source)
    {
        if (source is AutomaticTargetCollectors copy)
        {
            isNormalObject = copy.isNormalObject;
            _targetItemPlacer = copy._targetItemPlacer;
        }
        base.TakeItemValuesFrom(source);
    }

    protected override void ContactBegan(Collider other)
    {
        if (isLevelObject || other.Object.Get<AutomaticTargetCollectors>() is not { isLevelObject: true } copy || copy.itemName != itemName)
            return;
        TakeItemValuesFrom(copy);
        copy.Object.Active = false;
    }
}
