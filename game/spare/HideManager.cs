/// <summary>Remembers a hiding place for content that asks for one.</summary>
[Spare("It notes down what nobody reads")]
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

    // Kept for content that calls them.
    public void HidePlayer() { }

    public void UnHideTutorial() { }
}
