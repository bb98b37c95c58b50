namespace PullTheString;

/// <summary>Catches a falling object, and shows another one in its place.</summary>
public class ObjectCollector : Component
{
    public SceneObject[] objectsToEnable = [],
        objectsToDisable = [];
    public bool canEnableAll,
        canMakeChild;

    /// <summary>The index of the hand item that the teacher holds after taking this.</summary>
    public int ObjectId;

    protected override void ContactBegan(Collider other)
    {
        if (other.Object.Layer != PinLayers.Collected || other.Get<FallingObject>() is not { } fallen)
            return;
        foreach (var shown in objectsToEnable)
        {
            if (!canEnableAll && shown.Get<Gloomhall_5.Item>()?.objID != fallen.objID)
                continue;
            shown.Active = true;
            if (!canEnableAll && canMakeChild)
                shown.SetParent(Object);
        }
        fallen.Object.Destroy();
    }

    public void disableObjects()
    {
        if (canEnableAll)
            objectsToDisable.Switch(false);
    }
}
