namespace Gloomhall_5;

/// <summary>A lid, such as the blender's. It goes exactly where it belongs, and never falls.</summary>
public class ObjectsCap : LevelBasedItemCollection
{
    public override void RigidbodyHandlingOnPlacement(float time) { }

    public override IEnumerator<Wait> PositionOnPlacementPoint(Vector3 point, float time)
    {
        yield return Wait.Seconds(time);
        Position = point;
    }
}
