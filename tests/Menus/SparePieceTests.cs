/*
 * Holds one short scenario for each piece in a table, from its name to the action that plays it.
 * The names feed a single theory, which starts a pilot in the menu for each case and hands it to
 * the action. Most scenarios build their piece with Placed, which puts it on an object of its own
 * in the world, then let some time pass and look at the result.
 */
namespace Tests;

/// Small pieces of the menus and services; most are not used on any screen at the moment.
public class SparePieceTests
{
    /// <summary>
    /// The key is the name under which the case is run. Two entries with the same key would not
    /// clash: the later one would silently replace the earlier.
    /// </summary>
    static readonly Dictionary<string, Action<Pilot>> cases = new()
    {
        ["a counter ends on its number, even if that is between two steps"] = pilot =>
        {
            // The number rises by 250 at a time here. After 500 the next step would be 750, so the
            // counter has to stop at 600 instead.
            var counter = Placed(new NumberCounter { NumberToCount = 600, TimeDelay = 0.5f }, new Label());
            var seen = new List<string>();
            // The text is read before each wait, so the first reading still catches the 0. The 90
            // waits make up 0.9 seconds, more than the delay of 0.5.
            for (var step = 0; step < 90; step++, pilot.Waits(seconds: 0.01f))
                seen.Add(counter.Get<Label>()!.Text);
            Assert.Equal(["0", "250", "500", "600"], seen.Distinct());
        },
        ["a star follows a counter that moves"] = pilot =>
        {
            var counter = Placed(new Rect());
            var star = Placed(new ScreenSpaceMove { targetRect = counter });
            // The counter moves only after the star was given it as a target, so the star must
            // look at its place again. It has covered half of the 100 after the first short wait,
            // and all of it a second later.
            counter.Position = new(100, 0, 0);
            pilot.Waits(seconds: 0.01f);
            Assert.Equal(50, star.Position.X, tolerance: 1);
            pilot.Waits(seconds: 1);
            Assert.Equal(100, star.Position.X, tolerance: 1);
        },
        ["the popup for more coins gives way to the store"] = pilot =>
        {
            var popup = Placed(new BuyMoreCoins());
            popup.ShowStore();
            pilot.Waits(seconds: 0.1f);
            Assert.Equal((MenuTab.COINS_MENU, false), (StoreMenu.storeOpenedTab, popup.Exists()));
        },
        ["the story board takes new numbers, and ignores what isn't a number"] = pilot =>
        {
            var board = Resources.Clone("Popups/StoryBoard")!.InChildren<Paging>()!;
            var settings = Placed(new UIPaging());
            pilot.Waits(seconds: 0.1f);
            settings.SetPages("2");
            // This must leave the 2 from the line above in force, which the count of pages below
            // confirms.
            settings.SetPages("many");
            settings.SetDelay("1");
            settings.SetAutoPlay(true);
            settings.Done();
            pilot.WaitsUntil(() => board.continueBtn.Active, within: 3);
            // Pages count from 0, so with two pages the last one is number 1.
            Assert.Equal((2, 1), (board.Scroll_Rect.Object.ChildCount, board.CurrentPage));
        },
        ["a story board on trial has plain pages, and can run through again"] = pilot =>
        {
            var board = Resources.Clone("Popups/StoryBoard")!.InChildren<Paging>()!;
            // Both are set before the first wait, so that the board finds them when it starts to
            // run.
            board.isTesting = board.Auto_Replay = true;
            pilot.Waits(seconds: 0.1f);
            Assert.All(board.Scroll_Rect.Object.Children, page => Assert.Null(page.Get<Image>()!.Picture));
            board.JumpToNextPage();
            board.JumpToFirstPage();
            Assert.Equal(0, board.CurrentPage);
            pilot.WaitsUntil(() => board.continueBtn.Active, within: 30);
        },
        ["the cat's second button is free the first time"] = pilot =>
        {
            MainMenu.Instance!.modes.StartWhiskrun();
            pilot.WaitsUntil(() => SceneNames.SplashSceneCat.IsActive(), within: 1);
            Assert.Equal("Pressed", Reported.After("MainMenu:Whiskrun:"));
        },
        ["the Halloween offer opens two chapters"] = _ =>
        {
            StoreMenu.Instance!.vgp_Screen.RewardAfterRadShown();
            // The second number of Range is a count, so this looks at chapters 5 to 18. Of these,
            // 7 and 12 alone may be open by ads.
            Assert.Equal(
                [7, 12],
                Enumerable.Range(5, 14).Where(chapter => PreferenceManager.GetEpUnlockedMethod(chapter) == ChapterLocks.ByAds)
            );
        },
        ["a share of the energy is spent, and the log says how long it takes to come back"] = _ =>
        {
            Gloomhall_5.EnergyManager.Instance!.ConsumeEnergyByPercentage(60);
            Gloomhall_5.EnergyManager.Instance.CheckEnergy();
            // Only the last line of the log is read, so nothing may be logged after CheckEnergy.
            Assert.StartsWith("Remaining Duration: 3600", Log.Lines[^1]);
        },
        ["a trap takes only one place out of her day"] = pilot =>
        {
            var trap = Placed(new TrapOverWaypoint(), new SphereCollider { IsTrigger = true }, new Body { IsFixed = true });
            var first = Placed(new WayPoint { Enabled = false }, new SphereCollider { IsTrigger = true });
            pilot.Waits(seconds: 0.1f);
            // Comes a moment after the first, at the same place, when the trap has already taken
            // one. The first is switched off, and this one must stay as it is.
            var second = Placed(new WayPoint { Enabled = false }, new SphereCollider { IsTrigger = true });
            pilot.Waits(seconds: 0.1f);
            Assert.Equal((first.Object, false, true), (trap.detectedWaypoint, first.Object.Active, second.Object.Active));
        },
        ["an effect goes back to the origin"] = _ =>
        {
            var effect = Placed(new Rect()).Object;
            // Moved away from zero first, or the check would pass even if nothing happened.
            effect.Position = Vector3.One;
            Placed(new PowerupsVfxFunctionality { objectToReassignOriginalPosition = effect }).OriginalPosition();
            Assert.Equal(default, effect.Position);
        },
        ["a teaser pass without time lasts for this run"] = pilot =>
        {
            Placed(new TeaserModeScript()).teasertime();
            // Waiting for the pass shows that it did hold before the restart. Without that, its
            // absence afterwards would prove nothing.
            pilot.WaitsUntil(() => MainMenu.Instance!.modes.teaser.Price == EntryPrice.Pass).Restarts("Menu").Waits(seconds: 1);
            Assert.False(PreferenceManager.GetTeaserModeUnlockedForTime());
        },
        ["an offer leads back to the menu"] = pilot =>
        {
            pilot.OpensTheCareer();
            Placed(new OffersPanel()).LoadLevel();
            pilot.WaitsUntil(() => SceneNames.Menu.IsActive(), within: 1);
        },
        ["another try at a download needs a connection"] = pilot =>
        {
            // Kept because a successful try loads the menu anew. The old menu must outlive the try
            // without a connection, and be gone after the one with it.
            var menu = MainMenu.Instance!;
            Device.IsOnline = false;
            DLCHandler.Instance!.downloader.retryButton();
            pilot.Waits(seconds: 0.1f);
            Assert.True(menu.Exists());
            Assert.EndsWith(":InternetNotAvailable", Reported.After("DLC:Fail:"));
            Device.IsOnline = true;
            DLCHandler.Instance.downloader.retryButton();
            pilot.WaitsUntil(() => !menu.Exists() && SceneNames.Menu.IsActive(), within: 1);
        },
        ["what another network pays is logged under its name"] = _ =>
        {
            Placed(new FirebaseMaxPaidEvents()).RewardedAd_OnPaidEvent("elsewhere", Ad.Value);
            Assert.Equal(["KX >> elsewhere", "KX >> Applovin:rad:OnPaidEvent"], Log.Lines.TakeLast(2));
        },
        ["the attribution service hears what an ad paid"] = _ =>
        {
            // Marks the end of the log, so that only what the call below adds is looked at, and
            // that must be a single line.
            var mark = EventLog.Lines.Count;
            Placed(new SingularPaidEvent()).SingularHandleAdPaidEvent(Ad.Value);
            Assert.Matches($"ad_revenue.*Admob.*{Ad.Value.Currency}", Assert.Single(Reported.Since(mark)));
        },
    };

    /// <summary>
    /// xUnit reads this by name through MemberData, so it has to stay public and static. A new
    /// entry in the table becomes a test without further work.
    /// </summary>
    public static TheoryData<string> Names => [.. cases.Keys];

    [Theory]
    [MemberData(nameof(Names))]
    public void A_piece_works_when_it_is_placed(string name) => cases[name](Pilot.InTheMenu());

    /// <summary>
    /// Puts a piece on a new object, together with the components it needs beside it, and returns
    /// the piece so that a case can go on using it.
    /// </summary>
    static T Placed<T>(T piece, params Component[] beside)
        where T : Component
    {
        var thing = new SceneObject(typeof(T).Name);
        foreach (var other in beside)
            thing.Add(other);
        // The piece joins after its neighbours, and the object enters the world last, so the piece
        // can find them from its first moment there.
        thing.Add(piece);
        World.Place(thing);
        return piece;
    }
}
