/// <summary>What an ad unit can do at a step of an ad's life: write a log line, send an analytics event, and so on.
/// In the text of a line, "{0}" stands for the step's detail, such as an error.</summary>
static class AdReports
{
    /// <summary>A line that is written only while logging is on.</summary>
    public static AdReport Line(string text) => (_, detail) => Logger.Log("KX >> " + text.Replace("{0}", detail));

    public static AdReport Debug(string text) => (_, detail) => Log.Write(text.Replace("{0}", detail));

    /// <summary>A missing ad isn't the game's fault, so this writes a warning and not an error.</summary>
    public static AdReport Trouble(string text) => (_, detail) => Log.Warn(text.Replace("{0}", detail));

    public static AdReport Event(Enum member) => (_, _) => Send(member);

    /// <summary>Sends a member of any of the three event tables.</summary>
    public static void Send(Enum member)
    {
        if (member is Whiskrun.AdmobGAEvents cat)
            Whiskrun.AdmobGA_HelperCat.GA_Log(cat);
        else if (member is badStundent.AdmobGA_Events school)
            badStundent.AdmobGA_Helper.GA_Log(school);
        else
            AdmobGA_Helper.GA_Log((AdmobGAEvents)member);
    }

    /// <summary>Sends the analytics service's own ad event, with the unit's placement unless another is given.</summary>
    public static AdReport Ad(GAAdAction action, string? placement = null) =>
        (unit, _) =>
        {
            var type = unit.Row.Kind switch
            {
                AdKind.Rewarded => GAAdType.RewardedVideo,
                AdKind.Interstitial => GAAdType.Interstitial,
                _ => GAAdType.OfferWall,
            };
            var hasError = action == GAAdAction.FailedShow && type != GAAdType.OfferWall;
            Analytics.Ad(action, type, placement ?? unit.Row.Placement, hasError ? AdManager.getLatestAdError(unit.LatestError) : null);
        };

    /// <summary>Tells the secondary analytics service how far the player got with a rewarded ad.</summary>
    public static AdReport Status(RewardedAdStatus status) =>
        (_, _) =>
        {
            var isInLevel = SceneNames.GamePlay_OptimizeEnv.IsActive() || SceneNames.GamePlay_Halloween.IsActive();
            var chapter = isInLevel ? Constant.currentEpisode : PreferenceManager.getLastPlayedEP();
            Constant.FirebaseLogRadsEvent(status, Constant.PlacementforAds, chapter, Economy.LevelName);
        };

    public static readonly AdReport GivesReward = Line("give reward to user after watching rAd");

    /// <summary>Keeps another ad from greeting the player when he comes back from this one.</summary>
    public static void NoGreeting(AdUnit unit, string detail) => Constant.isAppOpenAd_NoDisplay = true;
}
