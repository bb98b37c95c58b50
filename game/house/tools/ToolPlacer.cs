/// <summary>Shows a tool in the place where it is used.</summary>
public class ToolPlacer : Interactable
{
    /// <summary>If this is 0 or more, using the tool hides the button's whole panel.</summary>
    public int dependencyID = -1;

    /// <summary>Doesn't show the button when the player comes near, because the level does that itself.</summary>
    protected override void ContactBegan(Collider other) { }

    public override void OnInteraction()
    {
        base.OnInteraction();
        if (dependencyID >= 0 && interactionBtn?.Parent?.Parent is { } panel)
            panel.Active = false;
        if (!mObject.Exists())
            return;
        if (Constant.currentEpisode == 1 && Constant.CurrLevel == 1)
        {
            Constant.LogDesignEvent("PlacerTutorial:End");
            TurnPlayerAround(mObject);
        }
        mObject.Active = true;
    }

    /// <summary>Turns the player away from the couch in the very first level, so that he looks for a place to hide.</summary>
    void TurnPlayerAround(SceneObject placed)
    {
        if (gameManager?.playerCam?.Parent is not { } body)
            return;
        var angles = Turn.Angles(Turn.Towards(placed.Position - body.Position));
        Tween.Rotate(body, angles + new Vector3(0, 180, 0));
    }
}
