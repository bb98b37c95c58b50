/// <summary>Offers the hide button while the player is in a place where he can hide.</summary>
public class PlayerCheck : Component
{
    public GameManager? gameManager;
    public bool hideCheck,
        checker;
    public Button? hideBtn;
    public SceneObject? hidePos,
        TutorialPanel;

    /// <summary>
    /// The button starts hidden; only touching a hiding place brings it up.
    /// </summary>
    protected override void OnStart() => ShowButton(false);

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.HIDE_COl)
            return;
        ShowButton(true);
        // A null hidePos leaves the position blank here and doesn't stop the button from showing.
        Log.Write($"Hiding position is {hidePos?.Position}");
    }

    protected override void ContactEnded(Collider other)
    {
        // Without this check, leaving some unrelated collider would hide the button while he is
        // still in the hiding place.
        if (other.Tag == Constant.TAG.HIDE_COl)
            ShowButton(false);
    }

    void ShowButton(bool on)
    {
        // With no button assigned, contacts simply change nothing.
        if (hideBtn.Exists())
            hideBtn.Object.Active = on;
    }

    public void ShowTutorialPanel() => TutorialPanel.Switch(true);

    public void HideTutorialPanel() => TutorialPanel.Switch(false);

    public void HideTutorialExit() => TutorialPanel.Switch(false);
}
