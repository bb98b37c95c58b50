/// <summary>On the Next button: there is none after the last level of a chapter, nor after a special one.</summary>
public class DisbaleNext : Component
{
    protected override void OnStart()
    {
        if (Constant.isEventsBasedGame || EpisodeMetaManager.instance is not { } episodes)
            return;
        if (
            episodes.IsLastLevelOfEpisode(Constant.currentEpisode, Constant.CurrLevel)
            || episodes.IsSpecialLevel(Constant.currentEpisode, Constant.CurrLevel)
        )
            Object.Active = false;
    }
}
