using static InLevel;

/// <summary>Flies to the player, who then has it.</summary>
public class ItemTweeningMovingToPlayer : Component
{
    public IEnumerator<Wait> TweeningMovingTowardsPlayer() => ToolCollection.FlyTowards(Hub.playerCam, Object, flyAndHang: 0.5f);
}
