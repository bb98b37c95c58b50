/// <summary>Flies to the player and is his.</summary>
public class ItemTweeningMovingToPlayer : Component
{
    public IEnumerator<Wait> TweeningMovingTowardsPlayer()
    {
        if (GameManager.Instance?.playerCam is not { } eye)
            yield break;
        var halfWay = (Position + eye.Position) / 2;
        Tween.Height(Object, Position.Y + 0.5f, new() { Time = 0.5f });
        yield return Wait.Seconds(0.5f);
        Tween.Move(Object, halfWay, new() { Time = 0.5f });
        yield return Wait.Seconds(0.5f);
    }
}
