/// <summary>Belongs on the Next button.
/// After the last level of a chapter, and after a special level, it shows the button for the chapters instead.</summary>
public class DisbaleNext : Component
{
    public SceneObject? chapters;

    protected override void OnStart()
    {
        if (Constant.isEventsBasedGame || EpisodeMetaManager.instance is not { } episodes)
            return;
        if (
            episodes.IsLastLevelOfEpisode(Constant.currentEpisode, Constant.CurrLevel)
            || episodes.IsSpecialLevel(Constant.currentEpisode, Constant.CurrLevel)
        )
        {
            Object.Active = false;
            chapters.Switch(true);
        }
    }
}
