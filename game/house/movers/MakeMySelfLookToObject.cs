using static InLevel;

/// <summary>A head that keeps turning to the player, or to something else, whatever its animation does.</summary>
public class MakeMySelfLookToObject : Component
{
    public bool lookAtPlayer = true;
    public SceneObject? target,
        myHead;
    public Vector3 offset;

    protected override void OnLateFrame()
    {
        var seen = lookAtPlayer ? Player.playerPointForRaycasrFromEnemy : target;
        if (!myHead.Exists() || !seen.Exists())
            return;
        myHead.LookAt(seen.Position);
        myHead.Rotation *= Turn.Of(offset);
    }
}
