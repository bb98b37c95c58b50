/// <summary>The panel that is shown over a level's opening film.</summary>
public class Assistant : Component
{
    /// <summary>Ends the film early.</summary>
    public SceneObject? skipBtn;

    public SceneObject? Panel;

    public void ShowAssistant()
    {
        Panel.Switch(true);
        Object.Active = true;
    }

    public void EnableDisableSkipCinematicButton(bool on)
    {
        if (skipBtn.Exists()) skipBtn.Active = on;
    }

    public IEnumerator<Wait> CheckCinematicSkipButtonStatus(float seconds)
    {
        yield return Wait.Seconds(seconds);
        if (skipBtn.Exists()) skipBtn.Active = true;
    }
}
