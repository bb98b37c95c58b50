namespace PullTheString;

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
