/*
 * Builds the store's screen as a tree of objects and hands its parts to a StoreMenu script, which
 * most of the buttons then call. Build copies the template, and Template makes the shade, the room
 * with its counters and tabs, and the two shortage popups. Hoard, Energy and Offers fill the tabs,
 * and each starts from Tab, which lays out the card and the shelves. The offers' panels have to
 * exist before the tabs, because Offers aims its buttons at store.vgp_Screen while it builds.
 */
using Content.Scenes;
using static Content.Menus.MenuStickers;

namespace Content.Menus;

/// <summary>The store that any scene can open over itself: coins, stars, energy, offers and tickets.</summary>
static class StoreScreen
{
    const float UpperShelf = 176,
        LowerShelf = -172;

    /// <summary>
    /// Indexed by reward: 0 coins, 1 stars, 2 energy, 3 tickets. The offers have a tab but no
    /// reward, so tickets are reward 3 but tab 4. A new order here must go along with the numbers
    /// given to Hoard, Free and Shortage.
    /// </summary>
    static readonly string[] placements = ["StoreMenu_Coins", "StoreMenu_Stars", "StoreMenu_Energy", "StoreMenu_Ticket"];

    /// <summary>The store, for a scene's list of roots. It is hidden until <see cref="StoreMenu.ShowStoreMenu"/> is called.</summary>
    public static SceneObject Build() => Copy("Screens/Store");

    [Template("Screens/Store")]
    static SceneObject Template()
    {
        var sheet = Sheets.Sheet("Store", SheetLayer.Store);
        var store = sheet.Add<StoreMenu>();
        var whole = sheet.Shade("Open", SheetLayer.Store, MenuStates.IAP_STORE);
        store.storeTabsMenu = whole;
        whole.Add(new StopsTheClock { onlyInLevels = true });
        // The panels hang from the sheet and not from the shade, so hiding the shade does not hide
        // them.
        store.vgp_Screen = sheet.Whole("Offers").Add<VGPs>();

        var room = whole.Whole("Room");
        store.tabsPanel = room;
        Backdrop.Add(room);
        room.Title("The corner shop", Call.To(store, s => s.BackPressed()));
        AddCounters(room, store);
        AddTabs(room, store);
        store.notEnoughCoinsPanel = Shortage(
            whole,
            store,
            "coins",
            Stickers.Coin,
            "Win a level to earn some more coins.",
            StoreMenu.FreeCoins,
            0
        );
        store.notEnoughStarsPanel = Shortage(whole, store, "stars", Stickers.Star, "There are more stars around her house.", 1, 1);
        return sheet;
    }

    static void AddCounters(SceneObject room, StoreMenu store)
    {
        var strip = room.Area("Counters", 520, MenuWords.Top, 800, 90).Keeps(1, 1);
        strip.Add(new Arrange { Gap = 50, Align = new(1, 0.5f) });
        store.upperStripPanel = strip;
        store.coinsText = strip.Counter("Coins", Stickers.Coin, 0, 0, 270);
        store.starsText = strip.Counter("Stars", Stickers.Star, 0, 0, 210);
        store.TicketText = strip.Counter("Tickets", Stickers.Ticket, 0, 0, 190);
        // The label's parent is kept as well, so that the script can handle the whole counter and
        // not only its number.
        store.TicketCount = store.TicketText.Object.Parent!;
    }

    static void AddTabs(SceneObject room, StoreMenu store)
    {
        // Made before the cupboard but filled last, because the tab buttons need the five panels
        // that are built in between.
        var behind = room.Whole("Tabs");
        Cupboard.Add(room);
        store.coinsMenu = Hoard(room, store, 0, Stickers.Coin, "50 coins", "Pocket money for pranks, and for the other games.");
        store.starsMenu = Hoard(room, store, 1, Stickers.Star, "A gold star", "Stars open levels early and pay for hints.");
        store.energyMenu = Energy(room, store);
        store.offerMenu = Offers(room, store);
        store.ticketMenu = Hoard(
            room,
            store,
            3,
            Stickers.Ticket,
            "A ticket",
            "From your fourth level on, one ticket buys footprints that show you the way."
        );

        var tabs = behind.Tabs(
            Cupboard.X,
            300,
            Cupboard.Width - 50,
            ("Coins", Stickers.Coin, store.coinsMenu),
            ("Stars", Stickers.Star, store.starsMenu),
            ("Energy", Stickers.Can, store.energyMenu),
            ("Offers", Stickers.Gift, store.offerMenu),
            ("Tickets", Stickers.Ticket, store.ticketMenu)
        );
        // The index is a fresh variable in each round, so each click keeps its own number. The
        // keys run from D1 for coins to D5 for tickets.
        foreach (var (index, tab) in tabs.Index())
        {
            tab.OnClick = new(Call.To(store, s => s.TabBtnEvent(index)));
            tab.Key = Key.D1 + index;
        }
        // These two numbers are places in the list of tabs above, so they must change if a tab is
        // moved or put in between.
        store.energyClickBtn = tabs[2].Object;
        store.TicketBarButton = tabs[4].Object;
    }

    /// <summary>Adds a tab with its card and two shelves to fill.</summary>
    static (SceneObject Tab, SceneObject Card, SceneObject Upper, SceneObject Lower) Tab(
        SceneObject room,
        Picture picture,
        string name,
        string says
    )
    {
        // The shelves hang from an area without a size, so their two heights count from its point
        // at -75 and lie 176 + 172 = 348 apart.
        var tab = room.Whole(name);
        var card = Cupboard.AddCard(tab, picture, name, says).Card;
        var shelves = tab.Area("Shelves", Cupboard.X, -75, 0, 0);
        return (tab, card, shelves.AddShelf(UpperShelf), shelves.AddShelf(LowerShelf));
    }

    /// <summary>
    /// The reward picks both the gift and the name of the placement, so it must be from 0 to 3. Any
    /// other number throws while the store is being built.
    /// </summary>
    static Button Free(SceneObject card, StoreMenu store, int reward) =>
        card.AdButton("Free", 0, -298, 420, 118, Key.V, Call.To(store, s => s.WatchVideoForFreeReward(reward))).Offers(placements[reward]);

    /// <summary>A tab that gives away one kind of thing, and shows heaps of it.</summary>
    static SceneObject Hoard(SceneObject room, StoreMenu store, int reward, Picture thing, string name, string says)
    {
        // The card's button and the good on the upper shelf make the same call with the same
        // reward, but only the card's button is tied to a placement.
        var (tab, card, upper, lower) = Tab(room, thing, name, says);
        Free(card, store, reward);
        upper.Good("Free " + name, thing, 0, Stickers.Ad, "Free", Call.To(store, s => s.WatchVideoForFreeReward(reward)));
        Heap(upper, thing, -370, 3);
        Heap(upper, thing, 370, 3);
        Heap(lower, thing, -340, 4);
        Heap(lower, thing, 340, 4);
        lower.Show("Chest", Chest, 0, Cupboard.Standing + 88, 230, 230);
        return tab;
    }

    /// <summary>
    /// Piles things into a triangle with its middle at x: the bottom row holds as many as there are
    /// rows, and each row above holds one less. Three rows make 3 + 2 + 1 = 6 pieces.
    /// </summary>
    static void Heap(SceneObject shelf, Picture thing, float x, int rows)
    {
        const float Size = 92;
        // The top row is added first, so that the lower rows come in front of it. In a bottom row
        // of three, the pieces stand at -71.76, 0 and 71.76 from the middle.
        for (var row = rows - 1; row >= 0; row--)
        for (var i = 0; i < rows - row; i++)
            shelf.Show(
                "Heaped",
                thing,
                x + (i - (rows - row - 1) / 2f) * Size * 0.78f,
                Cupboard.Standing + 36 + row * Size * 0.48f,
                Size,
                Size
            );
    }

    static SceneObject Energy(SceneObject room, StoreMenu store)
    {
        var can = Item(ItemName.ENERGY_DRINK);
        var (tab, card, upper, lower) = Tab(room, can.Sticker(), "Fizzy pop", "For when a third of your energy is gone. Burp quietly.");
        Free(card, store, 2);
        // The badge starts empty, because StockCount writes its text from the wallet.
        card.Badge("", Tone.Plum, 0, 410, 260, 60).Object.Add(new StockCount { Item = ItemName.ENERGY_DRINK });
        // The index of the pack and the index in the call must agree, or the button would show one
        // pack and ask for another.
        Pack(upper, 1, StoreMenu.PacksForCoins[1], Stickers.Coin, "coins", Call.To(store, s => s.BuyEnergyWithCoins(1)));
        Pack(lower, 0, StoreMenu.PacksForStars[0], Stickers.Star, "stars", Call.To(store, s => s.BuyEnergyWithStars(0)));
        Pack(lower, 1, StoreMenu.PacksForStars[1], Stickers.Star, "stars", Call.To(store, s => s.BuyEnergyWithStars(1)));
        var taught = Pack(upper, 0, StoreMenu.PacksForCoins[0], Stickers.Coin, "coins", Call.To(store, s => s.BuyEnergyWithCoins(0)));
        // Added disabled, so the pack keeps still until the animation is enabled through
        // storePackageScale.
        store.storePackageScale = taught.Add(new ScaleAnim { Enabled = false, transformScale = 1.1f });

        // During the lesson, a shade covers everything except this pack of fizzy pop.
        taught.On(SheetLayer.Store + 2);
        // This layer lies between the store's own and the +2 of the pack and the words. Whoever
        // moves one of the three must keep that order, or the shade covers the lesson too.
        store.TutorialBlock = [room.Cover("Lesson", Tone.Night.WithAlpha(0.5f)).On(SheetLayer.Store + 1).Hidden()];
        var box = room.Strip("Lesson's words", 290, -150, 900, 110).On(SheetLayer.Store + 2).Hidden();
        store.tutorialInstructionBox = box;
        store.tutorialText = box.Text("", 36, 0, 0, 830, 100);
        return tab;

        SceneObject Pack(SceneObject shelf, int place, StoreMenu.Pack pack, Picture currency, string paidIn, Call buy)
        {
            // With four drinks, the loop adds cans at 128, -64 and 64 from x, the farthest first,
            // so that the nearer ones overlap them. The last can, at x itself, comes with the
            // good.
            const float Apart = 64;
            var x = place == 0 ? -330 : 190;
            // The other cans of a big pack stand behind the first, alternately to its right and left.
            for (var i = pack.Drinks - 1; i > 0; i--)
                shelf.Show("Can", can, x + (i + 1) / 2 * (i % 2 == 1 ? Apart : -Apart), Cupboard.Standing + 80, 170, 170);
            // The button's object is the parent of the click area and the badge, so their places
            // count from the button. For two drinks the area is centred at 32, halfway between the
            // cans, and is 2 * 64 + 40 = 168 wide.
            var good = shelf.Good($"{pack.Drinks} for {paidIn}", can, x, currency, pack.Price.ToString(), buy).Button.Object;
            // Lets the player click any of the cans to choose the whole pack.
            if (pack.Drinks > 1)
                good.Area("All cans", Apart / 2, Cupboard.Standing + 80, pack.Drinks * Apart + 40, 170)
                    .Add(new Image { Color = Color.Clear });
            good.Badge($"x{pack.Drinks}", Tone.Tomato, 62, Cupboard.Standing + 40, 84, 54);
            return good;
        }
    }

    static SceneObject Offers(SceneObject room, StoreMenu store)
    {
        const string Promise = "A whole chapter of pranks for one short film.";
        var (tab, card, upper, lower) = Tab(room, Stickers.Gift, "Special offers", Promise);
        var offers = OfferPanels.Chapters;
        // Finds the label that the card made for the promise by its exact text. Single throws if
        // no label or more than one has that text, so the card must show it once and unchanged.
        var promise = card.AllInChildren<Label>().Single(label => label.Text == Promise);
        var shelf = tab.Add(new OfferShelf { Panels = store.vgp_Screen, Promise = promise });
        card.Button("Show me", Tone.Honey, 0, -298, 420, 118, Key.Enter, Call.To(shelf, s => s.ShowFirst()));
        // The goods are centred on the shelf, 350 apart: three would stand at -350, 0 and 350, and
        // two at -175 and 175.
        foreach (var (index, offer) in offers.Index())
        {
            var name = offer.Panel;
            var good = upper.Good(
                offer.Title,
                offer.Picture,
                (index - (offers.Length - 1) / 2f) * 350,
                Stickers.Ad,
                "Free",
                Call.To(store.vgp_Screen, v => v.ShowVGP(name))
            );
            good.Button.Object.Word(offer.Title, Tone.Wood, 32, 0, Cupboard.ShelfHeight / 2 - 26, 320, 44);
            // The image of the currency is looked up by name beside the tag. If that child were
            // renamed, building the store would fail here.
            shelf.Goods.Add(
                new()
                {
                    Chapter = offer.Chapter,
                    Panel = name,
                    Button = good.Button,
                    Tag = good.Tag,
                    Ad = good.Tag.Object.Parent!.Child("Currency")!.Get<Image>()!,
                }
            );
        }
        lower.Good("More from us", Mallet, -140, null, "More games", Call.To(store.vgp_Screen, v => v.ShowVGP(VGP_Names.CrossPromotion)));
        lower.Good("Our pages", Bell, 140, null, "Our pages", Call.To(store.vgp_Screen, v => v.ShowVGP(VGP_Names.LinksPortal)));
        Heap(lower, Stickers.Gift, -430, 2);
        Heap(lower, Stickers.Gift, 430, 2);
        return tab;
    }

    /// <summary>
    /// The number in free is only written on the button, while reward decides what the video is
    /// asked to give. The two are passed separately and must be kept in step.
    /// </summary>
    static SceneObject Shortage(SceneObject whole, StoreMenu store, string what, Picture picture, string advice, int free, int reward)
    {
        var popup = whole.Dialog("Too few " + what, "Too few " + what, 980, 560, Tone.Tomato, SheetLayer.Store);
        // The popup needs no shade, because the store's own is already behind it.
        popup.Screen.Get<Image>()!.Color = Color.Clear;
        popup.Page.Showpiece(picture, -280, -60, 330, 330);
        popup.Page.Text(advice, 42, 180, 40, 520, 140);
        popup.Page.AdButton($"+{free} free", 180, -150, 440, 120, Key.V, Call.To(store, s => s.WatchVideoForFreeReward(reward)));
        popup.Cross(Call.To(store, s => s.HideStoreMenu())).OnEnter();
        return popup.Screen;
    }
}
