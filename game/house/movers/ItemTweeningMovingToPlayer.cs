/// <summary>Flies to the player and is his.</summary>
public class ItemTweeningMovingToPlayer : Component
{
    public IEnumerator<Wait> TweeningMovingTowardsPlayer() =>
        ToolCollection.FlyTowards(GameManager.Instance?.playerCam, Object, flyAndHang: 0.5f);
}
