namespace PullTheString;

/// <summary>Makes coins fly to one place, each at its own pace.</summary>
public class MoveCoins : Component
{
    [Required]
    public SceneObject target = null!;
    public SceneObject[] coins = [];
    public float minTime = 0.3f,
        maxTime = 0.8f;

    protected override void OnStart()
    {
        foreach (var coin in coins)
            if (coin.Exists())
                Tween.Move(coin, target.LocalPosition, new() { Time = Chance.Between(minTime, maxTime), Ease = Ease.Linear });
    }
}
