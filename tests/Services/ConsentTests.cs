/*
 * Plays the questions about ads and about the privacy policy, and checks what the answers do to
 * preferences, event log and ad networks. Consent.Settings and the "consent.required" setting
 * prepare how the consent service behaves, and have to be set before the game reaches the
 * question. FirstStart prepares a start with both questions, and InSettings gets past the splash
 * and opens the privacy popup. Other tests call the consent managers directly and collect what
 * their callbacks report. The last one deals only with the size of the event log.
 */
using Content.Scenes;

namespace Tests;

/// The questions of the first start, and changing one's mind.
public class ConsentTests
{
    /// <summary>A first start in a country where he must be asked about ads too.</summary>
    static Pilot FirstStart()
    {
        var pilot = Pilot.Starts();
        Consent.Settings.Answer = null;
        Settings.Take("consent.required", "yes");
        return pilot;
    }

    [Fact]
    public void One_question_comes_before_the_fun()
    {
        var pilot = Pilot.Starts();
        Consent.Settings.Answer = null;
        pilot.Presses("Accept").Sees("Sneak in. Prank her.").WaitsUntil(() => !SceneNames.SplashScene.IsActive());
        InSettings(pilot);
        // Nobody was asked about ads, so there is neither a yes nor a no, and no button to
        // withdraw one.
        Assert.Equal((null, null), (Consent.IsGranted, Hand.Find("Withdraw")));
    }

    /// <summary>
    /// Clones the popup directly instead of finding the way through the menus. The splash must be
    /// over first, which it is only when its questions have been answered.
    /// </summary>
    static Pilot InSettings(Pilot pilot)
    {
        pilot.WaitsUntil(() => !SceneNames.SplashScene.IsActive()).Waits(seconds: 3);
        Resources.Clone("Popups/Privacy");
        return pilot.Waits(seconds: 0.5f);
    }

    [Fact, Film("privacy-first-start")]
    public void The_splash_waits_for_both_answers_and_never_asks_again()
    {
        // Answers only the question about ads. Ten seconds are far more than the splash needs once
        // both answers are given, so it must be waiting for the second.
        var pilot = FirstStart().Waits(seconds: 1).Presses("Allow").Waits(seconds: 10);
        Assert.True(SceneNames.SplashScene.IsActive());
        pilot.Presses("Privacy policy").Sees("Who sees it").Presses(Key.Escape).Presses("Accept");
        var answered = Time.Now;
        pilot.Sees("Sneak in. Prank her.").WaitsUntil(() => !SceneNames.SplashScene.IsActive());
        Assert.InRange(Time.Now - answered, 2.5f, 3.2f);
        Assert.All(["CCPA", "is_privacy_policy_shown", "is_privacy_policy_accept"], key => Assert.Equal(1, Preferences.GetInt(key, 0)));
        Assert.Equal("Show PrivacyPolicy Accept", Reported.After("GDPRPanel:"));

        pilot.Restarts();
        // With the answer cleared, a question asked again would hold up the splash and break the
        // limit of 3.2 seconds.
        Consent.Settings.Answer = null;
        pilot.WaitsUntil(() => !SceneNames.SplashScene.IsActive(), within: 3.2f);
    }

    [Fact]
    public void After_a_decline_nothing_is_logged_until_a_start_after_a_change_of_mind()
    {
        var pilot = FirstStart().Presses("Allow").Presses("Decline");
        InSettings(pilot);
        // The side games fetch the remote values too. The values that arrive must not switch the log on again.
        RemoteValues.Fetch();
        pilot.Waits(seconds: 1);
        Constant.LogDesignEvent("Prank");
        Whiskrun.ConstantCat.LogDesignEvent("Prank");
        // The decline itself is the last event written; neither of the two calls above may add a
        // line after it.
        Assert.Equal("primary: design GDPRPanel:Decline", EventLog.Lines[^1]);
        Assert.DoesNotContain(Log.Lines, line => line.Contains("Prank"));

        InSettings(pilot.Restarts()).Presses("Change").Presses("Accept").Sees("next time you start").Waits(seconds: 3);
        // Accepting now doesn't start the log in this run, not even for the accept itself. Only
        // the restart below brings events.
        Assert.Empty(EventLog.Lines);
        Assert.DoesNotContain(Log.Lines, line => line.Contains("event Is::"));
        pilot.Restarts();
        Assert.Contains("primary: design Splash", EventLog.Lines);
    }

    [Theory]
    [InlineData("Accept", true)]
    [InlineData("Decline", true)]
    [InlineData("Decline", false)]
    public void Neither_a_no_to_notes_nor_a_missing_connection_changes_the_game(string answer, bool isOnline)
    {
        var pilot = FirstStart().Presses("Allow").Presses(answer);
        // The second round starts from what the first left behind, and no question is answered in
        // it. The connection is set again in each round, after the restart.
        for (var start = 0; start < 2; start++)
        {
            Device.IsOnline = isOnline;
            pilot.WaitsUntil(() => !SceneNames.SplashScene.IsActive());
            Assert.Equal((300f, true), (Constant.FlyingInventoryTime, Constant.UsePaidEvent));
            Assert.True(EpisodeMetaManager.instance!.GetSpecificEpisodeMeta(5)!.canUnlockByRads);
            pilot.Restarts();
        }
    }

    [Fact, Film("privacy-withdraw")]
    public void A_player_who_withdraws_is_asked_again_and_the_networks_hear_the_real_answer()
    {
        var pilot = InSettings(FirstStart().Presses("Allow").Presses("Accept")).BeginsFilm();
        Assert.Equal([true, true, true], Ads.NetworkConsent.Values);
        pilot.Presses("Read").Waits(0.5f).Presses("Terms").Sees("Pranks stay in the game").Presses("Back").Presses("Accept");
        // Escape at the question must change nothing, so the stored consent is still 1.
        pilot.Presses("Withdraw").Presses(Key.Escape);
        Assert.Equal(1, Preferences.GetInt("CCPA", 0));

        pilot.Presses("Withdraw").Waits(0.5f).Presses("Yes").Presses("Don't allow").Waits(seconds: 0.2f);
        Assert.False(UMPConsentManager.Instance!.loadingScreen.Active);
        Assert.Equal([false, false, false], Ads.NetworkConsent.Values);
        // The default is 1 here, so a missing entry fails the test: the 0 must really have been
        // stored.
        Assert.Equal(0, Preferences.GetInt("CCPA", 1));
    }

    [Theory]
    [InlineData("answered", 3)]
    [InlineData("not required", 3)]
    [InlineData("no form", 0)]
    [InlineData("error", 0)]
    public void Every_outcome_brings_an_answer_and_with_nothing_to_withdraw_it_comes_at_once(string how, int status)
    {
        var pilot = Pilot.Starts(() => Lasting.Things());
        Consent.Settings.IsRequired = how != "not required";
        Consent.Settings.HasForm = how != "no form";
        Consent.Settings.Error = how == "error" ? "broken" : null;
        var heard = new List<int>();
        // Nothing has been asked yet, so this call must report -1 at once. The status from
        // GetConsent comes second, and the order of the list shows it.
        UMPConsentManager.Instance!.WihtdrawConsent(heard.Add);
        UMPConsentManager.consentCallback += heard.Add;
        UMPConsentManager.Instance.GetConsent();
        pilot.Waits(seconds: 1);
        Assert.Equal([-1, status], heard);
    }

    [Fact]
    public void The_two_other_gateways_keep_to_themselves()
    {
        var pilot = Pilot.Starts(() => Lasting.Things());
        Consent.Settings.IsRequired = false;
        var heard = new List<string>();
        UMPConsentManager.consentCallback += status => heard.Add("main " + status);
        PullTheString.UMPConsentManager.consentCallback += status => heard.Add("pins " + status);
        World.Place(new SceneObject()).Add(new PullTheString.UMPConsentManager { loadingScreen = new("Waiting") }).GetConsent();
        World.Place(new SceneObject()).Add<UMPConsentManagerAppLovin>().GetConsent();
        pilot.Waits(seconds: 1);
        // The main callback must stay silent although two other gateways asked. The one heard
        // reports 1, where the main gateway reports 3 for the same case of nothing being required.
        Assert.Equal(["pins 1"], heard);

        SceneNames.Menu.Load();
        pilot.Waits(seconds: 0.2f);
        // Loading another scene must take away the first gateway and leave the second in place.
        Assert.Equal((false, true), (PullTheString.UMPConsentManager.Instance != null, UMPConsentManagerAppLovin.Instance != null));
    }

    [Fact]
    public void A_consent_popup_that_is_gone_hears_no_later_answer()
    {
        var pilot = Pilot.Starts(() => Lasting.Things());
        var accepted = 0;
        CCPAPopup.onCCPAAcceptClickedEvent += () => accepted++;
        Resources.Clone("Popups/CCPA_Popup");
        pilot.Waits(seconds: 2);
        // By now the popup has gone after its one answer. If it still listened, this second answer
        // would raise the count to 2.
        UMPConsentManager.Instance!.GetConsent();
        pilot.Waits(seconds: 1);
        Assert.Equal(1, accepted);
    }

    [Fact]
    public void The_event_log_stays_bounded_within_one_run()
    {
        Pilot.Among();
        var line = new string('x', 10_000);
        for (var i = 0; i < 1300; i++)
            EventLog.Write("primary", line);
        // 1300 lines of 10,000 characters make 13 million, well above the upper limit, so old text
        // must have been dropped. The lower limit shows that a good part is kept.
        Assert.InRange(Directory.GetFiles(DataFolder.Path!, "events*").Sum(file => new FileInfo(file).Length), 4_000_000, 8_100_000);
    }
}
