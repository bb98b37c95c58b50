using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>How the cat game asks for ads, and what it reports about them.</summary>
public static class CatAds
{
    /// <summary>
    /// How a button reports its ads: what its events call the second ad unit, and whether there is also an event
    /// just before an ad is shown. The last value says whether the player is told when there is no ad.
    /// </summary>
    public sealed record Words(string Second, bool TellsOfShowing = false, bool Apologises = true);

    public static readonly Words Full = new("rAd2nd", TellsOfShowing: true),
        Short = new("rAd2nd"),
        Lower = new("rad2nd");

    static AdmobAdsManagerCat? Manager => AdmobAdsManagerCat.Instance;

    /// <summary>
    /// Shows the first unit's rewarded ad, or else the second's. If neither has one, tells the player so and starts loading one.
    /// </summary>
    /// <param name="button">The start of the names of the button's events.</param>
    public static void Rewarded(string button, Words words, string placement, Action reward)
    {
        if (Manager?.IsRewardedAdReady() == true)
        {
            Found("rAd");
            Manager.ShowRewardedVideo(reward, Shown, null, placement, false);
        }
        else if (Manager?.Is2ndRewardedAdReady() == true)
        {
            Found(words.Second);
            Manager.Show2ndRewardedVideo(reward, Shown, null, placement, false);
        }
        else
        {
            Report(button + ":rAdNotLoaded", $"{button}:{words.Second}NotLoaded");
            if (words.Apologises)
                Say("Ad not available. Try again!");
            Manager?.LoadRewardedVideo();
        }

        void Found(string unit)
        {
            Report($"{button}:{unit}Loaded");
            if (words.TellsOfShowing)
                Report($"{button}:{unit}Show");
        }

        void Shown() => Report(button + ":rAdDisplayed");
    }

    public static void ReportInterstitial(string button)
    {
        if (Manager?.IsInterstitialAdReady() == true)
            Report(button + ":iAdLoaded", button + ":iAdShow");
        else
            Report(button + ":iAdNotLoaded");
    }

    public static void Interstitial(string button)
    {
        if (!PrefManager.GetAdsStatus())
            return;
        ReportInterstitial(button);
        Manager?.ShowAd();
    }

    public static void StockUp()
    {
        Manager?.LoadAd();
        Manager?.LoadRewardedVideo();
    }
}
