/*
 * Checks how ads, offers and pages turn up while he plays, with a Pilot as his hands and eyes. The
 * two ad tests first bring up the menu, then set Ads.Settings.Instant to false and
 * Rhythm.Settings.IsKept to true, and only then press the button that may bring an ad. The earlier
 * history of ads is written straight into Preferences, so no test has to play for an hour.
 */
using System.Globalization;

namespace Tests;

/// How often a player sees ads and offers that he didn't ask for.
public class RhythmTests
{
    /// <summary>
    /// The cases come in pairs on both sides of a limit. Without earlier ads it lies between 14 and
    /// 16 minutes; after one ad, 9 minutes are too few and 11 are enough. At minute 70, four ads
    /// lie within the last hour; at 76 the one of minute 15 is 61 minutes old, so three are left.
    /// </summary>
    [Theory]
    [InlineData(14, new float[0], false)]
    [InlineData(16, new float[0], true)]
    [InlineData(30, new[] { 21f }, false)]
    [InlineData(30, new[] { 19f }, true)]
    [InlineData(70, new[] { 15f, 30f, 40f, 50f }, false)]
    [InlineData(76, new[] { 15f, 30f, 40f, 50f }, true)]
    public void An_ad_that_comes_too_early_is_over_before_it_is_seen(float played, float[] before, bool isShown)
    {
        var pilot = Pilot.InTheMenu(() =>
        {
            PreferenceManager.setLevelLockingIndexEP(1, 2);
            // The time played is stored in seconds, so 14 minutes become 840, while the times of
            // earlier ads stay in minutes.
            Preferences.SetFloat(Rhythm.PlayedKey, played * 60);
            Preferences.SetText(
                "UnaskedInLastHour",
                string.Join(' ', before.Select(minute => minute.ToString(CultureInfo.InvariantCulture)))
            );
            // Without an earlier ad there is no last element to read, and the key stays unset.
            if (before.Length > 0)
                Preferences.SetFloat("LastUnaskedAd", before[^1]);
        });
        Ads.Settings.Instant = false;
        Rhythm.Settings.IsKept = true;
        pilot.Waits(3).OpensTheCareer().Waits(3).Presses("Mouse trap");
        if (isShown)
            pilot.Sees("SAMPLE AD", within: 2.2f).Presses("Close ad");
        // Where no ad is due, this short limit is the real check, as an ad that stayed would hold
        // up the loading scene.
        pilot.WaitsUntil(() => SceneNames.LoadingScene.IsActive(), within: 1.3f);
    }

    [Fact]
    public void An_ad_for_a_reward_comes_whenever_it_is_asked_for()
    {
        var pilot = Pilot.InTheMenu().WaitsForAnAd();
        Ads.Settings.Instant = false;
        Rhythm.Settings.IsKept = true;
        pilot
            .Presses("+50")
            .Sees("SAMPLE AD", within: 0.1f)
            .Presses("Take reward")
            .Waits(4)
            .Presses("+50", within: 5)
            .Sees("SAMPLE AD", within: 0.1f);
    }

    [Fact]
    public void A_page_that_comes_as_he_presses_a_key_is_not_answered_by_it()
    {
        var pilot = Pilot.InTheMenu();
        MainMenu.Instance!.modes.newModeVGP.Active = true;
        // Both keys go down before the pilot lets any time pass, so they meet a page that has only
        // just become active. It must still be there afterwards, and a later Escape must close it.
        Hand.Press(Key.Escape);
        Hand.Press(Key.Enter);
        pilot.Waits(0.3f).Sees("Back to school!", within: 0.1f).Presses(Key.Escape);
        Assert.DoesNotContain("Back to school!", pilot.Reads);
    }
}
