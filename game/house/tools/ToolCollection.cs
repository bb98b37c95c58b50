/// <summary>A tool that flies to the player when he takes it.</summary>
public class ToolCollection : Interactable
{
    public int inventoryID;
    public bool isInventoryItem;

    /// <summary>True once he has taken this very tool, rather than brought one of his own.</summary>
    [Fresh]
    public bool isTaken;

    public override void OnInteraction()
    {
        base.OnInteraction();
        isTaken = true;
        if (mObject.Exists())
            Run(Collect(mObject));
    }

    IEnumerator<Wait> Collect(SceneObject tool)
    {
        yield return Wait.For(Run(FlyTowards(gameManager?.playerCam, tool)));
        tool.Active = false;
        gameManager?.soundManager.PlaySound(SoundManager.SoundEfect.CARD_COLLECTION);
    }

    /// <summary>Makes a thing hop up, fly halfway to the player's eye and hang there for a moment.</summary>
    internal static IEnumerator<Wait> FlyTowards(SceneObject? eye, SceneObject thing, float flyAndHang = 1)
    {
        var halfWay = (thing.Position + (eye ?? thing).Position) / 2;
        Tween.Height(thing, thing.Position.Y + 0.5f, new() { Time = 0.5f });
        yield return Wait.Seconds(0.5f);
        Tween.Move(thing, halfWay, new() { Time = 0.5f });
        yield return Wait.Seconds(flyAndHang);
    }
}
