/// <summary>Sells the level's hints for stars.</summary>
public class HintManager : Component
{
    /// <summary>One group for each instruction.</summary>
    public List<ContextualHints> contexualHints = [];

    public SceneObject? hintPanel;
    public Button? revealHintBtn,
        closeBtnComp;

    /// <summary>There is something left to sell.</summary>
    public virtual bool IsHintAvailable => false;

    public virtual void ShowHintPanel() => hintPanel.Switch(true);

    public virtual void HideHintPanel()
    {
        if (hintPanel is { Active: true } panel)
            panel.Active = false;
    }

    /// <summary>Kept for its callers; the hints follow the instructions.</summary>
    public void UpdateHint() { }
}
