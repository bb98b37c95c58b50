/*
 * Fills the level screen by cloning one button per puzzle; each clone then works out its own
 * state.
 */
namespace PullTheString;

/// <summary>All thirty puzzles, and how far the player has come.</summary>
public class LevelSelectionPopup : PopupBase
{
    [Required]
    public SceneObject lvlBtnPlaceholder = null!,
        levelBtn = null!;

    protected override void OnStart()
    {
        UpdateUI();
        // Starts at 2 because levelBtn itself stands for level 1, the default levelNo.
        for (var level = 2; level <= Utilities.LevelCount; level++)
        {
            var button = levelBtn.Clone(lvlBtnPlaceholder).Get<LevelButtonHandler>()!;
            // Must happen before the clone's OnStart, which reads levelNo.
            button.levelNo = button.levelToLoad = level;
        }
    }

    public void OnButtonClick(string button)
    {
        SoundsManager.Click();
        if (button == "close")
            OnBackButtonPressed();
    }
}
