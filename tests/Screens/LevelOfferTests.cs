/*
 * Opens the HUD's extra pages in a running level, by key or by calling the HUD directly, and
 * checks what they say, what they pay and that the player gets his controls back. A Pilot presses
 * and reads like a player, while Hud and Wallet give the state behind the screen. A page has to be
 * closed before the controls are checked, because it holds them while it is open.
 */
using static Tests.Helps;

namespace Tests;

/// The pages of the HUD that a level's own events can open.
public class LevelOfferTests
{
    [Theory, Film("hud-coins-{0}")]
    [InlineData("Yes", 50)]
    [InlineData("No", 0)]
    public void Coins_come_for_an_ad_that_he_has_agreed_to(string answer, int coins)
    {
        var pilot = OnTheDrive().WaitsForAnAd();
        pilot.Presses(Key.I).Presses("More coins").Sees("50 coins").Waits(0.5f).Shows().Presses("Watch");
        Assert.Equal(0, Time.Scale);
        pilot.Sees("Watch an ad?").Waits(0.5f).Shows().Presses(answer);
        if (coins > 0)
            pilot.Sees("Ka-ching!").Waits(0.5f).Shows();
        pilot.Presses(Key.Escape).HasHisControls();
        Assert.Equal(coins, Wallet.currentCoins);
    }

    [Fact, Film("hud-no-film")]
    public void Without_an_ad_no_coins_are_promised()
    {
        var pilot = OnTheDrive();
        pilot.WaitsForAnAd();
        // Comes after the wait for an ad, so one is already loaded and GameOverReward can still
        // pay its 50 coins. No other can replace it, so the next request finds none.
        Ads.Settings.Fills = false;
        Hud.GameOverReward();
        pilot.WaitsUntil(() => Wallet.currentCoins == 50);
        Hud.StunRewardedVideo();
        pilot.Sees("There is no film just now").Waits(0.5f).Shows();
        Assert.Null(Hand.Find("Watch"));
        pilot.Presses(Key.Escape).HasHisControls();
    }

    [Theory, Film("hud-cat-{0}")]
    [InlineData("he")]
    [InlineData("a catch")]
    public void The_cat_game_takes_the_controls_away_until_it_is_closed(string by)
    {
        var pilot = OnTheDrive();
        Hud.EnableCatPopUp();
        pilot.Sees("Fancy being her cat?").Waits(0.5f).Shows();
        // All three must be off at once; a single one left on fails the test.
        Assert.False(Hud.JoyStick.Active || Hud.IsShown || Input.IsCaptured);
        if (by == "he")
            pilot.Presses("Later");
        else
            Hud.ClosePanels();
        pilot.HasHisControls();
    }

    [Fact, Film("hud-mission")]
    public void The_opening_film_tells_the_mission_of_the_chapter_that_is_played()
    {
        // The list counts from zero, so entry 4 belongs to level 5.
        var mission = AssistantText.InstructionEp3[4];
        var pilot = Pilot.Plays("Ep3Lvl5Moustache");
        pilot.Sees(mission, 15).Waits(1.5f).Shows().WaitsUntil(() => Hud.IsQuiet);
        Assert.DoesNotContain(mission, pilot.Reads);
    }

    [Fact]
    public void The_assistant_tells_the_mission_and_hands_the_controls_back_when_its_camera_is_ready()
    {
        var pilot = OnTheDrive();
        var camera = World.Place(new SceneObject("Film camera")).Add<CameraWaypointMovement>();
        var her = GameManager.Instance!.wayPointMovement;
        camera.neighborController = her.neighborController;
        camera.SecondaryCamera = her.SecondaryCamera;
        camera.body = her.body;
        Hud.Assistant.Get<Assistant>()!.CineCam = camera;
        // The controls are taken in the camera's name, as during a film, so they come back only if
        // the end of its film releases them. The test calls that end by hand below.
        Controls.Take(camera, Control.All);
        Hud.ShowAssistant();
        pilot.Sees(AssistantText.InstructionEp3[4]).Waits(0.5f);
        Assert.False(Hud.IsShown);

        camera.OnCinematicEnd();
        pilot.HasHisControls();
        Assert.False(camera.Object.Active || Hud.Assistant.Active);
    }
}
