using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>The buttons of the three pages that introduce the game: her letter, the keys, and the aim. Each page is shown once.</summary>
public class TutorialHandler : Component
{
    public void LetterButtonClicked()
    {
        PrefManager.isObjectiveTutorialShown = true;
        Ui.plan.ShowFirstPages();
    }

    public void ObjecttiveButtonClicked()
    {
        Report("Tutorial1:OkButton:Tap");
        PrefManager.isUITutorialShown = true;
        Ui.plan.objectiveTutorialPanel.Active = false;
    }

    public void OnTutorialUiClick()
    {
        PrefManager.TutorialShown = true;
        Ui.plan.ShowFirstPages();
    }
}
