using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>The buttons of the three pages after the opening film: her letter, the aim of the game, and the keys. Each is read once.</summary>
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
