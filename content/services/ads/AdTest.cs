/*
 * Builds a popup with a row for each ad unit, where one button loads an ad and the other shows it.
 * The AdTest component on the dialog's screen is the target of the Show buttons for rewarded ads,
 * and its Show method puts a toast in place of a reward.
 */
namespace Content.Services;

/// <summary>A panel in the settings for testing the ad units that the game itself never uses.</summary>
sealed class AdTest : Component
{
    [Template("Popups/AdTest")]
    static SceneObject Panel()
    {
        var dialog = Popup.Dialog("Ad test", "Try the ads", 1200, 880, Tone.Mint, SheetLayer.Question);
        var test = dialog.Screen.Add<AdTest>();
        var status = dialog.Screen.Add(new AdmobScript { rewardedVideoStatus = dialog.Page.Text("", 34, 0, 268, 900, 56) });
        var booster = dialog.Screen.Add<AdmobAdmanagerForThirdInterstital>();
        var upright = Advertising.Waiting<AdmobAdmanagerforPortriatAds>();
        var footsteps = Advertising.Waiting<AdmobAdsManagerForSecondRewardedAD>();
        // Waiting makes these managers as separate objects. Under the dialog's screen they are
        // destroyed with it when the popup closes.
        upright.Object.Under(dialog.Screen);
        footsteps.Object.Under(dialog.Screen);

        var y = 180;
        // This row loads through the AdmobScript, which also has the status text, but shows
        // through the shared MediationHandler.
        Row("Rewarded", Call.To(status, s => s.LoadRewardedAd()), Call.To(test, t => t.ShowMain()));
        Row("Booster", Call.To(booster, b => b.LoadInterstitial_Third()), Call.To(booster, b => b.ShowInterstitial_Third()));
        Row("Portrait", Call.To(upright, u => u.LoadInterstitial()), Call.To(upright, u => u.ShowInterstitial()));
        Row("Portrait, rewarded", Call.To(upright, u => u.LoadRewardedVideo()), Call.To(test, t => t.Show(upright)));
        Row("Footsteps, rewarded", Call.To(footsteps, f => f.LoadRewardedVideo()), Call.To(test, t => t.Show(footsteps)));
        dialog.Cross(Popup.Closes(dialog));
        return dialog.Screen;

        void Row(string unit, Call load, Call show)
        {
            dialog.Page.Text(unit, 42, -280, y, 480, 70).Align = TextAlign.Left;
            dialog.Page.Button("Load", Tone.Sky, 130, y, 230, 86, Key.None, load).Object.Name = "Load " + unit;
            dialog.Page.Button("Show", Tone.Mint, 400, y, 230, 86, Key.None, show).Object.Name = "Show " + unit;
            // Each call moves the next row down, from 180 by 128 to -332 for the fifth. A sixth
            // would be at -460, below the page's edge at -440.
            y -= 128;
        }
    }

    public void ShowMain() => Show(MediationHandler.Instance);

    /// <summary>
    /// Does nothing if there is no manager, as when ShowMain finds no MediationHandler.
    /// </summary>
    public void Show(RewardedAdManager? manager) =>
        manager?.ShowRewardedVideo(() => Toast.current?.Show("Here a reward would be given.", 1), null, null, "AdTest", true);
}
