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

    /// <summary>In the very first level he turns from the couch, to look for a place to hide.</summary>
    void TurnPlayerAround(SceneObject placed)
    {
        if (gameManager?.playerCam?.Parent is not { } body)
            return;
        var angles = Turn.Angles(Turn.Towards(placed.Position - body.Position));
        Tween.Rotate(body, angles + new Vector3(0, 180, 0));
    }
}
