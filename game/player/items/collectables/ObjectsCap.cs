namespace Gloomhall_5;

/// <summary>A lid, which is set exactly on its place and never falls.</summary>
public class ObjectsCap : LevelBasedItemCollection
{
    public override void RigidbodyHandlingOnPlacement(float time) { }

    public override IEnumerator<Wait> PositionOnPlacementPoint(Vector3 point, float time)
    {
        yield return Wait.Seconds(time);
        Position = point;
    }
}
