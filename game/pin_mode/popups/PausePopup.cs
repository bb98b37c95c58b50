/*
 * Resume closes the popup without an ad, whereas Restart and Home offer an interstitial and then
 * change the scene.
 */
namespace PullTheString;

/// <summary>The pause popup: resume, restart or leave. The puzzle keeps running behind it.</summary>
public class PausePopup : PopupBase
{
    const string Screen = "MiniGame:Pause:";

    protected override void OnStart() => GAHandler.LogDesignEvent("MiniGame:LevelPause:Show");

    public void OnButtonPressed(string button)
    {
        // TakesPress is called first, even for names that are then ignored.
        if (!TakesPress() || button is not ("Restart" or "Home" or "Resume"))
            return;
        GAHandler.LogDesignEvent(Screen + button);
        if (button == "Resume")
        {
            OnBackButtonPressed();
            return;
        }
        PinAds.Interstitial(Screen + button);
        LeaveFor(button == "Home" ? nameof(SceneNames.Menu) : Utilities.GameplayScene);
    }
}
