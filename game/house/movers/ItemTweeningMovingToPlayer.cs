using static InLevel;

/// <summary>A thing that flies to the player when he takes it.</summary>
public class ItemTweeningMovingToPlayer : Component
{
    public IEnumerator<Wait> TweeningMovingTowardsPlayer() => ToolCollection.FlyTowards(Hub.playerCam, Object, flyAndHang: 0.5f);
}
