/*
 * Buys, earns and is refused things in the shops, as a player would by button, key or pointer, and
 * then reads the balances from the wallet. Most tests start a pilot in the menu, set the balances
 * they need and check the exact remainder, so the prices are part of what is tested. Others look
 * at when balances are saved, at offers that open a chapter for an ad, and at messages and popups
 * that must not outlast their use or pay twice.
 */
namespace Tests;

/// The wallet, and the shops that fill and empty it.
public class StoreTests
{
    /// <summary>
    /// Asks for the wallet anew at each use, so it's the current one even after a test has
    /// restarted the game.
    /// </summary>
    static LocalInventory Wallet => Economy.Wallet;
    static int Drinks => Wallet.GetItemCount(ItemName.ENERGY_DRINK);

    [Fact]
    public void Balances_neither_overflow_nor_fall_below_zero()
    {
        // Written straight into the preferences, past the wallet, which therefore has to cut down
        // a balance that was already too large when it was loaded.
        Pilot.InTheMenu(() => Preferences.SetInt("COINSBALANCE", int.MaxValue));
        Wallet.currentCoins += 500;
        Wallet.currentStars -= 5;
        Wallet.SaveItem(ItemName.ENERGY_DRINK, 20_000_000);
        // A count below zero is kept as 0, and its entry stays in the saved list below.
        Wallet.SaveItem(ItemName.GLUE, -5);
        Assert.Equal((LocalInventory.LargestBalance, 0, 1_000_000), (Wallet.currentCoins, Wallet.currentStars, Drinks));
        // In a text with two dollar signs, single braces are plain JSON, and only double braces
        // insert a value.
        Assert.Equal(
            $$"""[{"itemName":80,"itemsCount":10000000},{"itemName":{{(int)ItemName.GLUE}},"itemsCount":0}]""",
            Preferences.GetText("ITEMSPREFS")
        );
    }

    [Fact]
    public void All_changes_of_one_step_reach_the_disk_together()
    {
        var pilot = Pilot.InTheMenu();
        // Writes out whatever is still pending, so that the file is there and up to date before
        // the click.
        Preferences.Save();
        var file = Path.Combine(DataFolder.Path!, "preferences.txt");
        var halfWay = "";
        // Runs in the middle of a step, inside the click itself. The file is read before the step
        // can end, so a balance that was written too early would be caught here.
        Hand.Find("Settings")!
            .OnClick.AddListener(() =>
            {
                Wallet.currentCoins = 123_456;
                // Waits longer than it takes for a change to be written to the disk.
                Thread.Sleep(800);
                halfWay = File.ReadAllText(file);
            });
        pilot.Presses("Settings");
        // Shows that the file was really read and does hold a balance. Without this, the absence
        // of the new number would prove nothing.
        Assert.Contains("COINSBALANCE", halfWay);
        Assert.DoesNotContain("123456", halfWay);
    }

    /// Tickets are in the shop from the start, long before there are footprints to buy with them.
    [Fact, Film("store-tickets")]
    public void The_shop_says_from_which_level_on_a_ticket_buys_footprints()
    {
        // Ties the text in the shop to the game: there is no button for footprints in level 3, but
        // there is one in level 4, just as "From your fourth level on" says.
        Assert.Equal((false, true), (SellsFootprints("Ep1Lvl3Blanket"), SellsFootprints("Ep1Lvl4Cat")));
        var pilot = Pilot.InTheMenu();
        Constant.FootStepRad = false;
        pilot.Presses("More Coins").BeginsFilm().Presses("Tickets").Sees("From your fourth level on").Waits(0.5f).Shows();

        static bool SellsFootprints(string level)
        {
            // The button is looked for 8 seconds after the opening, so that the level has had time
            // to show it.
            Pilot.Plays(level).WatchesTheOpening().Waits(seconds: 8);
            return Hand.Find("Footsteps") != null;
        }
    }

    /// <summary>
    /// One drink costs 100 coins or 75 stars, ten cost 500 of either: 620 coins leave 120, and 80
    /// stars leave 5. The last two cases are short by one but rich in the other currency, which
    /// must not be touched.
    /// </summary>
    [Theory]
    [InlineData("1 for coins", 100, 0, 0, 0, 1)]
    [InlineData("10 for coins", 620, 0, 120, 0, 10)]
    [InlineData("1 for stars", 0, 80, 0, 5, 1)]
    [InlineData("10 for stars", 0, 500, 0, 0, 10)]
    [InlineData("1 for coins", 99, 500, 99, 500, 0)]
    [InlineData("10 for stars", 900, 499, 900, 499, 0)]
    public void Energy_is_sold_to_a_player_who_can_pay(string pack, int coins, int stars, int coinsLeft, int starsLeft, int drinks)
    {
        var pilot = Pilot.InTheMenu().Presses("More Coins").Presses("Energy");
        // Set when the tab is already open, so the shop has to look at the balance at the moment
        // of the press.
        Wallet.currentCoins = coins;
        Wallet.currentStars = stars;
        // The balances are read only after the game was killed, so a purchase has to be saved
        // without an orderly end.
        pilot.Presses(pack).Sees(drinks > 0 ? "added successfully" : "Too few").IsKilled("Menu");
        Assert.Equal((coinsLeft, starsLeft, drinks), (Wallet.currentCoins, Wallet.currentStars, Drinks));
    }

    [Fact, Film("store")]
    public void Each_tab_gives_something_for_an_ad()
    {
        var pilot = Pilot.InTheMenu();
        Constant.FootStepRad = false;
        pilot.Presses("More Stars");
        // V asks for the ad of the tab that is open. Each tab is visited once, so each of the four
        // balances below comes from one ad.
        foreach (var tab in new[] { "Coins", "Stars", "Tickets", "Energy" })
            pilot.Presses(tab).WaitsForAnAd().Presses(Key.V).Waits(seconds: 0.5f);
        Assert.Equal((50, 1, 4, 1), (Wallet.currentCoins, Wallet.currentStars, Wallet.currentTickets, Drinks));

        // He has 50 coins from the ad, and a drink costs 100. The first Escape closes only the
        // message and leaves the tab open; the second closes the shop.
        pilot.Presses("1 for coins").Sees("Too few coins").Waits(seconds: 0.5f).Presses(Key.Escape);
        Assert.Equal(MenuTab.ENERGY_MENU, StoreMenu.storeOpenedTab);
        pilot.Presses(Key.Escape);
        Assert.Equal(MenuTab.NONE, StoreMenu.storeOpenedTab);
    }

    [Fact]
    public void What_the_shop_says_goes_when_the_shop_closes()
    {
        var pilot = Pilot.InTheMenu().Presses("More Stars").WaitsForAnAd().Presses(Key.V).Sees("1 star has been added successfully");
        pilot.Presses(Key.Escape).Waits(0.1f);
        Assert.DoesNotContain(pilot.Reads, text => text.Contains("added successfully"));

        // The page for a player who is short of coins closes by itself as soon as he has them.
        Wallet.currentCoins = 0;
        // With no coins, "Buy 1" in this level leads to the page for more coins. The ad brings 50,
        // and the page must then close and take its message along.
        Pilot.Choose("Ep3Lvl5Moustache");
        pilot
            .Presses("Buy 1", within: 30)
            .Sees("Too few coins")
            .WaitsForAnAd()
            .Presses(Key.V)
            .WaitsUntil(() => Wallet.currentCoins == 50, 3);
        pilot.Waits(0.1f);
        Assert.DoesNotContain(pilot.Reads, text => text.Contains("added successfully"));
    }

    [Fact, Film("pantry")]
    public void The_pantry_sells_until_the_coins_run_out()
    {
        // Enough for two traps at 80 each. The first press only chooses the trap, Enter and "Buy"
        // each buy one, and the second Enter finds the purse empty.
        var pilot = Pilot.InTheMenu(() => PreferenceManager.CoinsBalance = 160).Presses("Pantry");
        pilot
            .Presses("BEAR_TRAP")
            .Sees("Holds her by the foot")
            .Presses(Key.Enter)
            .Presses("Buy")
            .Presses(Key.Enter)
            .Sees("Too few coins")
            .Waits(seconds: 0.5f);
        Assert.Equal((0, 2), (Wallet.currentCoins, Wallet.GetItemCount(ItemName.BEAR_TRAP)));
        // The first Escape closes the message and stays in the pantry, the second leads back to
        // the menu.
        pilot.Presses(Key.Escape).Waits(seconds: 0.5f);
        Assert.Equal("MenuStore", Scenes.Active);
        pilot.Presses(Key.Escape).WaitsUntil(() => SceneNames.Menu.IsActive());
    }

    [Fact]
    public void In_the_pantry_a_click_chooses_and_only_the_button_or_enter_buys()
    {
        var pilot = Pilot.InTheMenu(() => PreferenceManager.CoinsBalance = 1000).Presses("Pantry").Waits(1);
        // Two clicks on the same thing must not count as a purchase, so the coins stay at 1000.
        pilot.Clicks("BEAR_TRAP").Clicks("BEAR_TRAP").Waits(1);
        Assert.Equal(1000, Wallet.currentCoins);

        // On its way to the button, his pointer crosses other things, and rests on one.
        Input.Feed(InputKind.PointerTo, pilot.PixelOf(World.WithName("STINKBOMB")!));
        // Buys the trap he clicked, not the thing his pointer came to rest on: 1000 less 80 leaves
        // 920.
        pilot.Waits(1).Presses("Buy").Waits(1);
        Assert.Equal((920, 1), (Wallet.currentCoins, Wallet.GetItemCount(ItemName.BEAR_TRAP)));

        // The arrow keys lead from "Buy" to other things. The first Enter chooses one of these, and the second buys it.
        pilot.Presses(Key.Right).Presses(Key.Right).Presses(Key.Enter).Waits(1);
        Assert.Equal(920, Wallet.currentCoins);
        pilot.Presses(Key.Enter).Waits(1);
        // Which thing the arrows reach isn't laid down here, so any price will do, as long as
        // something was paid.
        Assert.InRange(Wallet.currentCoins, 0, 919);
    }

    /// <summary>
    /// The key is also the name of the button that is clicked twice, and the action leads to the
    /// shop where it's found.
    /// </summary>
    static readonly Dictionary<string, Func<Pilot>> shops = new()
    {
        ["10 for coins"] = () => Pilot.InTheMenu().Presses("More Coins").Presses("Energy"),
        ["Buy"] = () => Pilot.InTheMenu().Presses("Pantry"),
    };

    [Theory]
    [InlineData("10 for coins", 500)]
    [InlineData("Buy", 100)]
    public void A_double_click_buys_once(string button, int price)
    {
        var pilot = shops[button]();
        // Enough for several purchases, so a second one would go through and show. Ten drinks
        // bought twice would leave 3000 instead of 3500.
        Wallet.currentCoins = 4000;
        pilot.WaitsUntil(() => Hand.Find(button) != null).Waits(0.5f);
        // Taken once, so that both clicks hit the same spot, whatever the first one has put there
        // or taken away.
        var at = pilot.PixelOf(Hand.Find(button)!.Object);
        // A drag from a point to itself without steps is a click. No time passes between this one
        // and the next.
        Hand.Drag(at, at, steps: 0);
        Hand.Drag(at, at, steps: 0);
        pilot.Waits(1);
        Assert.Equal(4000 - price, Wallet.currentCoins);
    }

    [Theory]
    [InlineData(VGP_Names.UserSegmentationWatchRADVGP, 11, true, 0)]
    [InlineData(VGP_Names.UserSegmentationWatchRADVGP_SecretPageantDiaries, 5, true, 0)]
    [InlineData(VGP_Names.ChristmasChapterSpecialOfferVGP, 13, true, 500)]
    [InlineData(VGP_Names.UserSegmentationWatchRADVGP, 11, false, 0)]
    [InlineData(VGP_Names.ChristmasChapterSpecialOfferVGP, 13, false, 0)]
    public void An_offer_opens_its_chapter_only_for_a_watched_ad(VGP_Names offer, int chapter, bool isWatched, int coins)
    {
        var pilot = Pilot.InTheMenu().Waits(seconds: 3).Presses("Offers");
        // An ad that is closed early must bring neither the chapter nor the message nor the 500
        // coins that come with one of the offers.
        Ads.Settings.ClosedEarly = !isWatched;
        StoreMenu.Instance!.vgp_Screen.ShowVGP(offer);
        pilot.Presses("Open it").Waits(seconds: 1);
        Assert.Equal(
            (isWatched, isWatched, coins),
            (PreferenceManager.getEPUnlocked(chapter), pilot.Reads.Contains("It's yours!"), Wallet.currentCoins)
        );
    }

    [Fact]
    public void An_offer_whose_ad_was_closed_early_can_be_tried_again_and_so_can_the_next()
    {
        var pilot = Pilot.InTheMenu().Waits(seconds: 3).Presses("Offers");
        Ads.Settings.ClosedEarly = true;
        StoreMenu.Instance!.vgp_Screen.ShowVGP(VGP_Names.UserSegmentationWatchRADVGP);
        pilot.Presses("Open it").Waits(seconds: 2);
        // The offer is still open from the failed try and has to accept another press without
        // being shown again.
        Ads.Settings.ClosedEarly = false;
        pilot.Presses("Open it").Waits(seconds: 2).Presses("Open it").Presses("Hooray");

        // Uses the same screen for another offer, so nothing left over from the first may block
        // its button.
        StoreMenu.Instance.vgp_Screen.ShowVGP(VGP_Names.UserSegmentationWatchRADVGP_SecretPageantDiaries);
        pilot.Waits(seconds: 2).Presses("Open it").Sees("It's yours!");
        Assert.True(PreferenceManager.getEPUnlocked(11) && PreferenceManager.getEPUnlocked(5));
    }

    [Fact, Film("career-offers")]
    public void A_chapter_that_is_his_is_not_offered_again()
    {
        // Chapter 5 is his from the start and "Thin ice" is opened below, so by then neither of
        // the two may still be on offer.
        var pilot = Pilot.InTheMenu(() => ChapterLocks.Open(5, ChapterLocks.ByAds));
        pilot.Waits(seconds: 3).Presses("Offers");
        pilot.Presses("Thin ice").Presses("Open it").Presses("Hooray").Waits(seconds: 0.5f).Shows();
        Assert.Equal((null, null), (Hand.Find("Thin ice"), Hand.Find("Sleepwalker")));
        pilot.Presses("Show me").Sees("Chapter 9").Presses("Open it").Presses("Hooray").Presses("Show me").Sees("Have a look");
        pilot.Waits(seconds: 0.5f).Presses(Key.Escape);

        // One ad from call to reward, and nothing else: the offer must not have been reported or
        // paid a second time.
        Assert.Equal("rAdShowCall rAdDisplay rAdDisplayed RewardReceived", Reported.After("MainMenu:ChristmasBundle:"));
        Assert.Equal("ChristmasBundle:VGPTap FunInTheSunEpisode:VGPTap", Reported.After("Facebook:Deeplinking:"));
    }

    [Fact]
    public void The_ticket_popup_pays_once_however_often_it_was_opened()
    {
        var pilot = Pilot.InTheMenu().WaitsForAnAd();
        var popup = Resources.Clone("Popups/TicketStore")!;
        popup.Active = true;
        pilot.Presses("Close");
        // Opens the same popup a second time. If each opening added another payment to the button,
        // one press would now bring 20 tickets instead of 10.
        popup.Active = true;
        pilot.Presses("+10 free").Waits(seconds: 3);
        Assert.Equal(10, Preferences.GetInt("PlayerTicketCount"));
    }

    [Fact]
    public void A_stream_of_coins_ends_with_its_sum()
    {
        var pilot = Pilot.InTheMenu();
        var sheet = World.Place(new SceneObject("Sheet"));
        sheet.Add<Canvas>();
        SceneObject coin = Thing(0).Object,
            sum = Thing(0).Object;
        // These two serve as patterns for the effect: one is the coin that flies, the other
        // carries the label with the sum.
        coin.Add(new CoinMovement { moveDuration = 0.3f, easeType = 4 });
        sum.Add(new CoinMovement { moveDuration = 0.3f });
        sum.Add<Label>();
        var effect = sheet.Add(
            new CoinMoveEffect
            {
                startPosition = Thing(-300),
                endPosition = Thing(200),
                textEndPosition = Thing(400),
                coinPrefeb = coin,
                minusText = sum,
                parentOfCoin = sheet,
                totalCoinsToInstantiate = 2.5f,
                cointoMinus = -50,
            }
        );
        // Waits for the sum to appear, by which time the coins have to be at their goal.
        pilot.Sees("-50", within: 6);
        // A total of 2.5 gives three coins, and each must end exactly at the 200 of endPosition.
        Assert.Equal([200, 200, 200], effect.AllActiveCoins.Select(flown => flown.Position.X));

        Rect Thing(float x)
        {
            var thing = new SceneObject();
            var place = thing.Add(new Rect { AnchoredPosition = new(x, 0) });
            // Without keeping the world pose, x stays measured from the sheet, so the numbers
            // above are places on it.
            thing.SetParent(sheet, keepWorldPose: false);
            return place;
        }
    }
}
