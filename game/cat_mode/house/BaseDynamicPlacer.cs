namespace Whiskrun;

/// <summary>A spot where one of the teacher's secret books can be hidden from the cat.</summary>
public abstract class BaseDynamicPlacer : Component
{
    /// <summary>Where the item is put. Null means at the placer itself.</summary>
    public SceneObject? placementPoint;

    public virtual void PlaceItem(PickableItem item)
    {
        var point = placementPoint ?? Object;
        item.Object.MoveTo(point.Position, point.Rotation);
        item.Settle();
    }
}
