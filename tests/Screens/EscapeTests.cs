/*
 * Puts up the revive page in a bare scene and checks the ways out of it: waiting, giving in, and
 * watching an ad. The constructor builds the scene and opens the page, and xUnit runs it anew for
 * each case, so the tests count their seconds from that moment.
 */
namespace Tests;

/// The offer to wriggle out of her grip.
public class EscapeTests : Playing
{
    readonly HUD hud;
    readonly NeighbourController she;

    public EscapeTests()
    {
        Ads.Settings.Instant = true;
        Place<AdmobAdsManager>();
        var hub = PlaceHub();
        hud = hub.mhud;
        she = hub.neighbourController;
        she.Position = default;
        SceneObject Point(Vector3 at) => World.Place(new SceneObject("point"), at);
        // One respawn point is 2 units from the player and the other 30, so a Z of 30 shows that
        // she was sent to the farther one.
        hud.respawnPoint1 = Point(new(2, 0, 0));
        hud.respawnPoint2 = Point(new(0, 0, 30));
        hub.player = Point(default);
        // Leaves time for an ad to load.
        Pass(5);
        hud.ShowRevivePopup();
    }

    /// <summary>
    /// The loss counts from the moment the fail popup is scheduled or its scene is active,
    /// whichever is seen first.
    /// </summary>
    [Fact]
    public void Whoever_does_nothing_loses_after_five_seconds()
    {
        Assert.InRange(
            Until(() => hud.IsPending(nameof(HUD.showLevelFailPopup)) || Scenes.Active == nameof(SceneNames.LevelCompleteFail)),
            5,
            5.3f
        );
    }

    /// <summary>
    /// One of the five seconds has passed before the key. Enter must leave the other four
    /// untouched, while Escape ends the wait at once.
    /// </summary>
    [Theory]
    [InlineData(Key.Escape, 0, 0.3f)]
    [InlineData(Key.Enter, 4, 4.3f)]
    public void Escape_gives_in_at_once_and_enter_never_does(Key key, float from, float to)
    {
        Pass(1);
        Hand.Press(key);
        Assert.InRange(
            Until(() => hud.IsPending(nameof(HUD.showLevelFailPopup)) || Scenes.Active == nameof(SceneNames.LevelCompleteFail)),
            from,
            to
        );
    }

    /// <summary>
    /// The times lie just after the page opens and just before its five seconds are over.
    /// </summary>
    [Theory]
    [InlineData(0.04f)]
    [InlineData(0.3f)]
    [InlineData(4.9f)]
    public void A_press_of_V_counts_as_long_as_the_page_is_there(float after)
    {
        Pass(after);
        Hand.Press(Key.V);
        Pass(1.5f);
        Assert.Equal((30, null), (she.Position.Z, World.Find<ReviveScreen>()));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_film_watched_to_its_end_frees_him_and_sends_her_far_away(bool watched)
    {
        Ads.Settings.ClosedEarly = !watched;
        Pass(2);
        var bar = World.Find<ReviveScreen>()!.reviveFiller;
        var left = bar.FillAmount;
        Hand.Press("Wriggle free");
        Pass(0.2f);
        // The bar must have gained at least 0.2, so he isn't left with a nearly spent countdown
        // after an ad he closed early.
        Assert.InRange(bar.FillAmount, left + 0.2f, 1);
        // If he has watched the ad, the page doesn't come back to offer it again.
        Assert.Equal(!watched, World.Find<ReviveScreen>() != null);
        // A second look after a while would catch a page that returns late.
        Pass(1.5f);
        Assert.Equal(!watched, World.Find<ReviveScreen>() != null);
        Assert.Equal(watched ? 30 : 0, she.Position.Z);
    }
}
