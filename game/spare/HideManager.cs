/// <summary>Stores the state of a hiding place and its button.</summary>
[Spare("Nothing reads what it stores")]
public class HideManager : Component
{
    public GameManager? gameManager;
    public Image? hideBtn;
    public Picture? hide,
        unHide;
    public Label? HideText;
    public bool hideMode,
        tutorialBasedHide,
        clicked,
        ActionCompleted = true;
    public Vector3 previousPosition,
        movingPosition;

    public void GetPosition(Vector3 position) => movingPosition = position;

    // Do nothing; kept for content that calls them.
    public void HidePlayer() { }

    public void UnHideTutorial() { }
}
