/// <summary>The screen of the teaser mode, as far as the wheel and the story board know it.</summary>
public class TeaserModeUIController : Component
{
    public SceneObject? PauseScreen_,
        StorePanel,
        timeOverPopup,
        goBackConfirmationpopup;

    /// <summary>The counts on the prop bar, in the order of the saved props.</summary>
    public Label[] Quantity = [];

    public bool IsCovered =>
        PauseScreen_ is { Active: true }
        || StorePanel is { Active: true }
        || timeOverPopup is { Active: true }
        || goBackConfirmationpopup is { Active: true };

    public void FillQuantities()
    {
        foreach (var (label, count) in Quantity.Zip(TeaserInventoryManager.itemQuantities))
            label.Text = count.ToString();
    }

    public void GoIntoGameplay() => SceneNames.LevelSelectionScreen.Load();
}
