using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>The buttons of the three pages that introduce the game: her letter, the aim, and the keys. Each page is shown once.</summary>
public class TutorialHandler : Component
{
    public void LetterButtonClicked()
    {
        PrefManager.isObjectiveTutorialShown = true;
        Ui.plan.ClosePages();
        Ui.BeginPlay();
    }

    public void ObjecttiveButtonClicked()
    {
        Report("Tutorial1:OkButton:Tap");
        PrefManager.isUITutorialShown = true;
        Ui.plan.ClosePages();
    }

    public void OnTutorialUiClick()
    {
        PrefManager.TutorialShown = true;
        Ui.plan.ClosePages();
    }
}
