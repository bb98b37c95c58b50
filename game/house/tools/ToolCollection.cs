/// <summary>A tool that flies towards the player and is his.</summary>
public class ToolCollection : Interactable
{
    public int inventoryID;
    public bool isInventoryItem;

    public override void OnInteraction()
    {
        base.OnInteraction();
        if (mObject.Exists())
            Run(Collect(mObject));
    }

    IEnumerator<Wait> Collect(SceneObject tool)
    {
        var eye = gameManager?.playerCam?.Position ?? tool.Position;
        var halfWay = (tool.Position + eye) / 2;
        Tween.Height(tool, tool.Position.Y + 0.5f, new() { Time = 0.5f });
        yield return Wait.Seconds(0.5f);
        Tween.Move(tool, halfWay, new() { Time = 0.5f });
        yield return Wait.Seconds(1);
        tool.Active = false;
        gameManager?.soundManager?.PlaySound(SoundManager.SoundEfect.CARD_COLLECTION);
    }
}
