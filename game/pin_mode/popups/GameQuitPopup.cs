namespace PullTheString;

/// <summary>Asks the player before quitting the program.</summary>
public class GameQuitPopup : PopupBase
{
    public void OnButtonPressEvent(string button)
    {
        SoundsManager.Click();
        if (button == "Quit")
            Session.WantsToEnd = true;
        else if (button == "Resume")
            OnBackButtonPressed();
    }
}
