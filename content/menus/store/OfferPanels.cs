/*
 * Builds the popups whose resource names begin with VGP/: one for each entry in Chapters, one for
 * another game, and one with links. In each of them a VGPPressed component carries the panel's
 * VGP_Names value, and the closing buttons pass that same value to Close, so the two must agree. A
 * chapter's dialog holds two parts, the offer and a hidden "Unlocked" message, and hands both to
 * ChapterUnlockPopup.
 */
namespace Content.Menus;

/// <summary>The panels that offer a chapter for an ad.</summary>
static class OfferPanels
{
    /// <param name="Coins">How many coins come with the chapter.</param>
    public sealed record Offer(VGP_Names Panel, int Chapter, Tone Tone, string Says, int Coins = 0, int Stars = 0)
    {
        /// <summary>
        /// Chapter counts from 1 and the list from 0, so chapter 5 reads All[4]; a chapter of 0
        /// would throw.
        /// </summary>
        public string Title => Episodes.Chapters.All[Chapter - 1].Name;
        public Picture Picture => ChapterLooks.Of(Chapter).Picture;
    }

    /// <summary>
    /// The last offer uses the same two constants in its text and in its amounts, so what it
    /// promises and what the counters show can't drift apart.
    /// </summary>
    public static readonly Offer[] Chapters =
    [
        new(
            VGP_Names.UserSegmentationWatchRADVGP_SecretPageantDiaries,
            5,
            Tone.Plum,
            "She walks in her sleep, and never where you expect her."
        ),
        new(VGP_Names.UserSegmentationWatchRADVGP, 11, Tone.Mint, "Her laptop knows all the shops. What might she like to order?"),
        new(
            VGP_Names.ChristmasChapterSpecialOfferVGP,
            13,
            Tone.Sky,
            $"She skates on the frozen pool. With {VGPs.ChristmasStars} stars and {VGPs.ChristmasCoins} coins on top!",
            VGPs.ChristmasCoins,
            VGPs.ChristmasStars
        ),
    ];

    /// <summary>
    /// The key contains the enum member's name, so renaming a member changes the name under which
    /// its panel is found. Nothing is built here: each Func runs Build when it is called, and makes
    /// a new dialog every time.
    /// </summary>
    [ResourceTable]
    static IEnumerable<(string, Func<object?>)> Table() =>
        Chapters.Select(offer => ($"VGP/{offer.Panel}", (Func<object?>)(() => Build(offer))));

    [Template("VGP/CrossPromotion")]
    static SceneObject OtherGame()
    {
        var dialog = Dialogs.Dialog(null, "Other game", "More from us", 900, 720, Tone.Honey, SheetLayer.OverStore);
        var pressed = dialog.Screen.Add(new VGPPressed { myName = VGP_Names.CrossPromotion });
        dialog.Screen.Add(new CpPopUp { smallcpImage = dialog.Page.Show("Poster", null, 0, 10, 340, 340) });
        // Has the same place and size as the poster, so the two must be changed together.
        dialog.Page.Area("Frame", 0, 10, 340, 340).Add<Photo>();
        dialog.Page.Button("Have a look", Tone.Honey, 0, -266, 420, 112, Key.Enter, Call.To(pressed, p => p.ShowCrossPromotion()));
        dialog.Cross(Call.To(pressed, p => p.Close((int)VGP_Names.CrossPromotion)));
        return dialog.Screen;
    }

    /// <summary>The popup with links to our web pages, which closes like the offers do.</summary>
    [Template("VGP/LinksPortal")]
    static SceneObject OurPages()
    {
        var panel = Copy("Popups/Links");
        // The copied popup comes with its own layer and close action. Both are replaced on this
        // copy, so that it lies on the same layer as the offers and closes through VGPPressed.
        panel.Get<Canvas>()!.Order = (int)SheetLayer.OverStore;
        var pressed = panel.Add(new VGPPressed { myName = VGP_Names.LinksPortal });
        panel.Below("Page/Close")!.Get<Button>()!.OnClick = new(Call.To(pressed, p => p.Close((int)VGP_Names.LinksPortal)));
        return panel;
    }

    static SceneObject Build(Offer offer)
    {
        var dialog = Dialogs.Dialog(null, offer.Panel.ToString(), offer.Title, 1240, 720, offer.Tone, SheetLayer.OverStore);
        var page = dialog.Page;
        var pressed = dialog.Screen.Add(new VGPPressed { myName = offer.Panel });
        var close = Call.To(pressed, p => p.Close((int)offer.Panel));
        dialog.Cross(close).OnEnter();
        page.Showpiece(offer.Picture, -330, -70, 470, 470, offer.Tone);

        var popup = dialog.Screen.Add<ChapterUnlockPopup>();
        popup.OfferText = page.Text(
            $"<color=#B5333C>Chapter {ChapterLooks.Place(offer.Chapter)}</color>\n{offer.Says}",
            42,
            250,
            50,
            600,
            240
        ).Object;
        // An area of no size that only groups the two buttons, so that both can be hidden at once.
        // "No, thanks" starts hidden, which leaves the cross as the visible way out at first.
        popup.OldPopup = page.Area("Offer", 250, -160, 0, 0);
        popup.OldPopup.AdButton("Open it", 0, 0, 460, 124, Key.V, Call.To(pressed, p => p.VgpPressed("")));
        popup.CloseBtn = popup.OldPopup.Button("No, thanks", Tone.Plum, 0, -132, 280, 66, Key.None, close).Object.Hidden();

        popup.Popup = page.Area("Unlocked", 250, 0, 0, 0).Hidden();
        popup.Popup.Heading("It's yours!", 90, 0, 70, 600, 130, Tone.Mint).Object.Add<Pops>();
        popup.Popup.Text("You will find the chapter in your career.", 40, 0, -40, 560, 110);
        // Coins decides for both counters: an offer with stars but no coins would show neither.
        if (offer.Coins > 0)
        {
            CountsUp(popup.Popup.Counter("Coins", Stickers.Coin, -690, -270, 240), offer.Coins, step: 20);
            CountsUp(popup.Popup.Counter("Stars", Stickers.Star, -450, -270, 190), offer.Stars, step: 1);
        }
        popup.Popup.Button("Hooray", Tone.Honey, 0, -200, 400, 124, Key.Enter, Call.To(popup, p => p.OkPressed()));
        return dialog.Screen;
    }

    static void CountsUp(Label label, int to, int step) =>
        label.Object.Add(
            new NumberCounter
            {
                NumberToCount = to,
                Multiplier = step,
                TimeDelay = 0.03f,
            }
        );
}
