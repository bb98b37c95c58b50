using Gloomhall_5;

namespace Content.Screens;

/// <summary>Tells a player who holds an alarm clock that she wouldn't hear it where he is about to throw it.</summary>
sealed class OutOfEarshot : Component
{
    public static void Add(SceneObject tray)
    {
        var sign = tray.Strip("Out of earshot", 285, 82, 330, 54);
        sign.Get<Strip>()!.HasTapes = false;
        sign.Text("Too far for her to hear", 27, 0, 0, 310, 46).Wraps = false;
        sign.Add(new FadeGroup { Alpha = 0, TakesPointer = false });
        sign.Add<OutOfEarshot>();
    }

    protected override void OnStart() => Every(nameof(Look), 0, 0.2f);

    public void Look() =>
        Get<FadeGroup>()!.Alpha =
            GameManager.Instance
                is { neighbor: { } she, inventoryManager.currentItem: { itemName: ItemName.BURGLAR_ALARM, IsDestroyed: false } }
            && Vector3.Distance(InLevel.Player.itemsHolder.WouldRestAt(), she.Position) > EnemyObserveableItemBySound.HeardWithin
                ? 1
                : 0;
}
