namespace PullTheString;

/// <summary>Asks before the program ends.</summary>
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
