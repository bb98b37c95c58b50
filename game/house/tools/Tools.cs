/// <summary>A tool that flies towards the player and is his.</summary>
public class ToolCollection : Interactable
{
    public int inventoryID;
    public bool isInventoryItem;

    public override void OnInteraction()
    {
        base.OnInteraction();
        if (mObject.Exists()) Run(Collect(mObject));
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

/// <summary>Takes the necklace off her neck.</summary>
public class NecklaceCollection : ToolCollection
{
    protected override void OnEnabled() => mObject = World.WithTag("Necklace");
}

/// <summary>Shows a tool where it is put to use.</summary>
public class ToolPlacer : Interactable
{
    /// <summary>From 0 on the button's whole panel goes with a use.</summary>
    public int dependencyID = -1;

    /// <summary>Whoever presents it binds its button.</summary>
    protected override void ContactBegan(Collider other) { }

    public override void OnInteraction()
    {
        base.OnInteraction();
        if (dependencyID >= 0 && interactionBtn?.Parent?.Parent is { } panel) panel.Active = false;
        if (!mObject.Exists()) return;
        if (Constant.currentEpisode == 1 && Constant.CurrLevel == 1)
        {
            Constant.LogDesignEvent("PlacerTutorial:End");
            TurnPlayerAround(mObject);
        }
        mObject.Active = true;
    }

    /// <summary>In the very first level he turns from the couch, to look for a place to hide.</summary>
    void TurnPlayerAround(SceneObject placed)
    {
        if (gameManager?.playerCam?.Parent is not { } body) return;
        var angles = Turn.Angles(Turn.Towards(placed.Position - body.Position));
        Tween.Rotate(body, angles + new Vector3(0, 180, 0));
    }
}

/// <summary>The button of the first pin, with its ring that runs empty.</summary>
public class TestHud : Component
{
    public SceneObject? interactionBtn;
    public Image? filledImage;
    public float amount;

    public void ShowInteractionBtn() => Show(true);
    public void HideInteractionBtn() => Show(false);
    public void ImageFilling() => Run(Empty());

    void Show(bool on)
    {
        if (interactionBtn.Exists()) interactionBtn.Active = on;
    }

    IEnumerator<Wait> Empty()
    {
        while (filledImage.Exists() && filledImage.FillAmount > 0.001f)
        {
            filledImage.FillAmount -= 0.01f;
            yield return Wait.Seconds(0.01f);
        }
    }
}

// Levels carry these as marks.
public class CollectAbleObjects : Component;
public class DummyInteractionController : Component;
public class StealWallet : Component;
