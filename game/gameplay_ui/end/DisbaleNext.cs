/// <summary>On the Next button,
/// which gives way to the one for the chapters after the last level of a chapter and after a special one.</summary>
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
