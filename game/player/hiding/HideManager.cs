/// <summary>Remembers a hiding place for content that asks for one.</summary>
public class HideManager : Component
{
    public GameManager? gameManager;
    public Image? hideBtn;
    public Picture? hide, unHide;
    public Label? HideText;
    public bool hideMode, tutorialBasedHide, clicked, ActionCompleted = true;
    public Vector3 previousPosition, movingPosition;

    public void GetPosition(Vector3 position) => movingPosition = position;

    // Kept for content that calls them.
    public void HidePlayer() { }
    public void UnHideTutorial() { }
}

/// <summary>Takes the player's own body out of the picture when switched on.</summary>
public class HidePlayer : Component
{
    protected override void OnEnabled()
    {
        if (GameManager.Instance?.player is { } player && FindBelow(player, "CharacterModel") is { } model) model.Active = false;
    }

    static SceneObject? FindBelow(SceneObject at, string name)
    {
        foreach (var child in at.Children)
            if ((child.Name == name ? child : FindBelow(child, name)) is { } found) return found;
        return null;
    }
}
