/*
 * Builds the panels, the countdown screen and the popups with which the game promotes its products
 * and pages. AddPanels puts two hidden panels under the ad facade and gives it their images, which
 * are empty at first, while an ABTesting component gets a record with two posters for each
 * product. Posters are painted from the product's pictures and texts and kept in a static
 * dictionary, so they are shared by every facade. The popups are templates, and their buttons call
 * components on the dialog's own screen.
 */
using SkiaSharp;

namespace Content.Services;

/// <summary>The panels and popups that point to other products and pages.</summary>
static class Promotion
{
    /// <summary>
    /// The key is the product and whether the poster is large. AddPanels runs for each new facade,
    /// and the pictures made for an earlier one are used again.
    /// </summary>
    static readonly Dictionary<(Ware, bool), Picture> posters = [];

    /// <summary>Gives the ad facade a small and a large panel, both hidden, and the switch that chooses what they show.</summary>
    public static void AddPanels(MediationHandler facade)
    {
        var sheet = Sheets.Sheet("Promotion", SheetLayer.Overlay);
        // Under the facade's object, the panels last exactly as long as the manager that shows
        // them.
        sheet.Under(facade.Object);

        var small = sheet.Area("Small promotion", 780, -370, 240, 240).Keeps(1, -1).Hidden();
        small.Add(new Pops { After = 1.2f });
        facade.smallCP = small;
        facade.smallCPImage = Framed(small, 0, 0, 240, 240);
        // The button is on the panel itself, so the whole poster can be clicked, except where the
        // sign for hiding it lies on its corner.
        small.Add(new Button { OnClick = new(Call.To(facade, f => f.ClickCrossPromotion())) });
        small.Sign("Hide promotion", "cross", Tone.Plum, 118, 118, 56, Key.None, Call.To(facade, f => f.CloseCrossPromotion()));

        var large = sheet.Shade("Large promotion", SheetLayer.Notice, color: Tone.Night.WithAlpha(0.85f));
        large.Add<FarvaleCrossPromotionHandler>();
        facade.farvaleCP = large;
        // The poster is centred at y 30, so its upper right corner is at 640, 390, and the cross
        // below sits on it at 636, 386.
        facade.FarvaleCPImage = Framed(large, 0, 30, 1280, 720);
        large.Heading("Also from Farvale", 70, 0, 460, 1000, 100, Tone.Plum);
        large.Button("Tell me more", Tone.Honey, 0, -400, 460, 120, Key.Enter, Call.To(facade, f => f.ClickFarvaleCrossPromotion()));
        large.Sign("Close", "cross", Tone.Tomato, 636, 386, 92, Key.Escape, Call.To(facade, f => f.CloseFarvaleCrossPromotion()));

        // The spread runs Record for all products at once, so both posters of each are in the
        // dictionary after the first call.
        facade.Object.Add(new ABTesting { products = [.. Ware.All.Select(Record)] });
    }

    static GameCP Record(Ware product) =>
        new()
        {
            name = product.Name,
            DEFAULT_ANDROID_URL = product.Page,
            DEFAULT_IOS_URL = product.Page,
            SMALL_CP = Poster(product, isLarge: false),
            LARGE_CP = Poster(product, isLarge: true),
        };

    static Image Framed(SceneObject parent, float x, float y, float width, float height)
    {
        // The poster has no picture yet; the caller keeps the returned image so that one can be
        // set later. The frame is a separate object of the same size, added after it.
        var poster = parent.Show("Poster", null, x, y, width, height);
        parent.Area("Frame", x, y, width, height).Add<Photo>();
        return poster;
    }

    static Picture Poster(Ware product, bool isLarge)
    {
        if (posters.TryGetValue((product, isLarge), out var known))
            return known;
        var thing = product.Picture;
        var (width, height) = isLarge ? (1280, 720) : (240, 240);
        return posters[(product, isLarge)] = CutOut.Composed("poster " + product.Name, width, height, Paint);

        void Paint(SKCanvas canvas)
        {
            // The order matters, because each step paints over the one before: ground, thing, then
            // texts. The small ground is 427 by 240, which keeps the 16:9 shape of the large one
            // instead of squashing it into a square. Only x 0 to 240 lies on the poster, so 20 is
            // lost on the left and 167 on the right.
            Painting.Picture(canvas, product.Ground, isLarge ? new(0, 0, 1280, 720) : new(-20, 0, 407, 240));
            Painting.Picture(canvas, thing, isLarge ? new(70, 60, 670, 660) : new(40, 20, 200, 180));
            Write(product.Name, isLarge ? 110 : 32, isLarge ? new(660, 120, 1240, 400) : new(6, 176, 234, 232));
            Write("SAMPLE AD", isLarge ? 30 : 18, isLarge ? new(20, 16, 240, 66) : new(6, 4, 126, 32));
            // The promise is left out of the small poster, where the name already fills the
            // bottom.
            if (isLarge)
                Write(product.Promise, 50, new(680, 410, 1220, 580));

            void Write(string text, float size, SKRect into)
            {
                // This label belongs to no scene object; it only carries the text and its style to
                // the painter.
                var label = new Label
                {
                    Text = text,
                    Size = size,
                    Color = Tone.Edge,
                    Outline = product.Tone.Deep,
                    Weight = 0.07f,
                };
                Painting.Text(canvas, label, into);
            }
        }
    }

    /// <summary>The countdown before an interstitial; hidden until an end screen shows it.</summary>
    public static Commercialbreak Break(SceneObject sheet)
    {
        var screen = sheet.Shade("Commercial break", SheetLayer.Curtain, color: Tone.Night);
        var ground = screen.Whole("Rays").With(new Image { Picture = breakRays, Stretches = true });
        var count = ground.Heading("3", 240, 0, -40, 1700, 340, Tone.Plum);
        var announces = ground.Strip("Announcement", 0, 240, 1000, 130);
        announces.Text("And now, a word from our sponsors", 54, 0, 0, 940, 110);
        // The component gets the whole strip and not just its text, so hiding the announcement
        // hides the tape too. The curtain is made last, beside the rays and not inside them.
        return screen.Add(
            new Commercialbreak
            {
                countdownText = count,
                displayingText = announces,
                waitingBg = screen.Curtain(),
            }
        );
    }

    /// <summary>
    /// Kept in a static field, so that all break screens share one picture.
    /// </summary>
    static readonly Picture breakRays = Rays.Of("break", Tone.Plum.Light, Tone.Plum.Lip);

    // -- popups

    [Template("Popups/RateUs")]
    static SceneObject RateUs()
    {
        var dialog = Popup.Dialog("Rate us", "Mark our homework!", 1000, 640, Tone.Honey);
        var panel = dialog.Screen.Add<RateUsPanel>();
        // The five stars form an arch: x runs from -320 to 320, and y is 58, 82, 90, 82, 58. The
        // delays grow from 0.3 to 0.7, so they pop up from left to right.
        for (var star = -2; star <= 2; star++)
            dialog
                .Page.Show("Star", Stickers.Star, star * 160, 90 - star * star * 8, 160, 160)
                .Object.Add(new Pops { After = 0.5f + star * 0.1f });
        dialog.Page.Text("Dame Vorla gave this game an F.\nWhat do you say?", 44, 0, -70, 860, 130);
        dialog.Page.Button("Later", Tone.Plum, -230, -222, 300, 104, Key.Escape, Call.To(panel, p => p.HideRateUsPanel()));
        dialog.Page.Button("Rate it", Tone.Honey, 190, -222, 380, 120, Key.Enter, Call.To(panel, p => p.RateUsButtonPressed()));
        return dialog.Screen;
    }

    [Template("Popups/Links")]
    static SceneObject Elsewhere()
    {
        var dialog = Popup.Dialog("Links", "Meet us outside", 1200, 720, Tone.Sky);
        var links = dialog.Screen.Add<LinksPortal>();
        Link("Films", 130, Call.To(links, l => l.YoutubeLinkOpen()), Tone.Tomato);
        Link("Short clips", 10, Call.To(links, l => l.TiktokLinkOpen()), Tone.Mint);
        Link("Club house", -110, Call.To(links, l => l.DiscordLinkOpen()), Tone.Plum);
        Link("Fan page", -230, Call.To(links, l => l.FacebookLinkOpen()), Tone.Sky);

        // The framed image on the right starts empty and is handed to the CpPopUp, whose MoreGames
        // the button below it calls.
        var more = dialog.Screen.Add(new CpPopUp { smallcpImage = Framed(dialog.Page, 280, 20, 280, 280) });
        dialog.Page.Button("More from us", Tone.Honey, 280, -230, 400, 92, Key.None, Call.To(more, m => m.MoreGames()));
        dialog.Cross(Popup.Closes(dialog));
        return dialog.Screen;

        void Link(string text, float y, Call opens, Tone tone) => dialog.Page.Button(text, tone, -280, y, 440, 92, Key.None, opens);
    }
}
