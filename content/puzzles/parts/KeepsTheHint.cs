using static InLevel;

namespace Content.Puzzles;

/// <summary>Shows the revealed hint below a puzzle, because the line that usually shows it is hidden while the puzzle is open.</summary>
sealed class KeepsTheHint : Component
{
    protected override void OnFrame() => Get<Label>()!.Text = Hub.mhud.instructionManager.hintText.Text;

    /// <summary>Opens the page of hints over the puzzle, which stays as it is.</summary>
    public void AskForAnother() => Hub.mhud.ShowHintPopUp();
}
