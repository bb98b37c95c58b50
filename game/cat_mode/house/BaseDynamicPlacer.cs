namespace Whiskrun;

/// <summary>A spot in which a thing may be hidden.</summary>
public abstract class BaseDynamicPlacer : Component
{
    /// <summary>Where the thing lies; the placer's own place, unless another is set.</summary>
    public SceneObject? placementPoint;

    public virtual void PlaceItem(PickableItem item)
    {
        var point = placementPoint ?? Object;
        item.Object.MoveTo(point.Position, point.Rotation);
        item.Settle();
    }
}
