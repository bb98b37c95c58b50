namespace Whiskrun;

/// <summary>A spot where something can be hidden.</summary>
public abstract class BaseDynamicPlacer : Component
{
    /// <summary>Where the thing is put. Null means at the placer itself.</summary>
    public SceneObject? placementPoint;

    public virtual void PlaceItem(PickableItem item)
    {
        var point = placementPoint ?? Object;
        item.Object.MoveTo(point.Position, point.Rotation);
        item.Settle();
    }
}
