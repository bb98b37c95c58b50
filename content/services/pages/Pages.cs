/*
 * Builds the pages that open inside the game, each registered under `LocalPage.Folder` and its
 * name. `All` covers the texts in the table and the products of the sample ads, while the hall of
 * fame and the page for outside addresses are templates of their own. They all start from `Page`,
 * which puts a panel with a heading and a Back button on the dark sheet from `Outside`. `Page`
 * returns the panel, so that callers can add to it, and they hand back its root, the whole sheet.
 */
using Content.Pictures;

namespace Content.Services;

/// <summary>The pages that links lead to if the settings file gives no addresses for them.</summary>
static class Pages
{
    // csharpier-ignore
    static readonly (string Name, string Heading, Tone Cover, string Text)[] all =
    [
        ("privacy", "Privacy policy", Tone.Sky,
            "<b>What is noted.</b> If you accept, the game notes what happens in it (levels, coins, sample ads) in events.txt in your data folder. If you decline, it doesn't.\n\n"
            + "<b>Who sees it.</b> Nobody but you. Those notes and your saved game stay on this computer; delete the folder and they are gone.\n\n"
            + "<b>The network.</b> Chapters and online matches come from a server on this computer, or from the one named in settings.txt. It hears only what you ask it for."),
        ("terms", "Terms of play", Tone.Plum,
            "<b>1.</b> Play as long as you like. Coins, stars and tickets are make-believe and can't be bought or sold.\n\n"
            + "<b>2.</b> All ads are samples. Their products don't exist, which is for the best.\n\n"
            + "<b>3.</b> Pranks stay in the game. Real teachers have feelings, and real pins hurt.\n\n"
            + "<b>4.</b> The game comes as it is, without any warranty. So does Dame Vorla."),
        ("store", "Thank you!", Tone.Honey, "This game is not sold in any shop, so there is nowhere to leave your stars.\n\nTell a friend instead. Whisper, though: she hears everything."),
        ("trailer", "Trailer", Tone.Tomato, "This is where the trailer would be.\n\nShe saw the camera first. You will have to play it yourself."),
        ("films", "Films", Tone.Tomato, "This is where our channel would be.\n\nDame Vorla has confiscated the camera until the end of term."),
        ("clips", "Short clips", Tone.Mint, "This is where our short clips would be.\n\nShe runs too fast. They were all a green blur."),
        ("club", "Club house", Tone.Plum, "This is where our club house would be.\n\nNo talking at the back!"),
        ("fans", "Fan page", Tone.Sky, "This is where our fan page would be.\n\nSo far the cat has joined."),
        ("notes", "Notes", Tone.Sky, "This is where our latest notes would be.\n\nShe has read them out to the whole class."),
    ];

    /// <summary>
    /// Yields functions, so a page is built, and a product's picture fetched, only when the page is
    /// asked for.
    /// </summary>
    [ResourceTable]
    static IEnumerable<(string, Func<object?>)> All()
    {
        foreach (var (name, heading, cover, text) in all)
            yield return (LocalPage.Folder + name, () => Reading(heading, cover, text));
        // `product.Page` begins with "product/", which keeps these paths apart from the names in
        // the table.
        foreach (var product in Ware.All)
            yield return (LocalPage.Folder + product.Page, () => Of(product));
    }

    static SceneObject Reading(string heading, Tone cover, string text)
    {
        // Only the privacy policy and the terms exceed 200 characters. They get a taller page and
        // smaller, left-aligned type; the short jokes are large, bold and centred.
        var isLong = text.Length > 200;
        var page = Page(heading, cover, isLong ? 960 : 640);
        // Both heights leave 340 units of the page free: 960 - 620 and 640 - 300. Heading and
        // button reach 148 units in from the top and bottom, so 22 remain on either side of the
        // text.
        var words = page.Text(text, isLong ? 34 : 44, 0, 0, 860, isLong ? 620 : 300);
        words.Align = isLong ? TextAlign.Left : TextAlign.Center;
        words.IsBold = !isLong;
        return page.Root;
    }

    static SceneObject Of(Ware product)
    {
        var page = Page(product.Name, product.Tone, 860);
        page.Show("Product", product.Picture, 0, 90, 380, 380);
        page.Text($"{product.Promise}\nSold out, sadly: we made it up.", 42, 0, -170, 860, 130);
        return page.Root;
    }

    [Template(LocalPage.Folder + "leaderboard")]
    static SceneObject Leaderboard()
    {
        var page = Page("Hall of fame", Tone.Honey, 780);
        page.Text("Online matches won on this computer", 38, 0, 200, 860, 60);
        // The first cheering picture is just a start; `ByCharacter` gets the whole set, in the
        // order of `Snapshots.Cheering`.
        page.Show("Winner", Snapshots.Cheering[0].Sticker(), -260, -40, 420, 420)
            .Object.Add(new Menus.ByCharacter { Pictures = [.. Snapshots.Cheering.Select(s => s.Sticker())] });
        page.Show("Star", Stickers.Star, 170, -20, 380, 380);
        // The 0 stands only until `BestScore` is enabled and replaces it.
        page.Word("0", Tone.Honey, 110, 170, -26, 220, 140).Object.Add<BestScore>();
        return page.Root;
    }

    [Template(LocalPage.Folder + LocalPage.Elsewhere)]
    static SceneObject Elsewhere()
    {
        var page = Page("Not in here", Tone.Plum, 640);
        page.Text("This page is outside the game and could not be opened:", 42, 0, 80, 860, 130);
        var address = page.Text("", 38, 0, -50, 860, 110);
        address.Color = Tone.Sky.Lip;
        // The label is empty until `LocalPage` has an address to show. `Page` put that component
        // on the sheet, so it is found at the root and not on the panel.
        page.Root.Get<LocalPage>()!.Address = address;
        return page.Root;
    }

    /// <summary>A page that also fits into the upright window that some modes use.</summary>
    static SceneObject Page(string heading, Tone cover, float height)
    {
        var sheet = Outside(heading);
        var reader = sheet.Add<LocalPage>();
        // The width of 980 stays within the 1080 units that `Outside` sets for the sheet, and so
        // must any height passed in.
        var page = sheet.Panel("Page", 0, 0, 980, height, cover);
        page.Get<Page>()!.Ruled = 0;
        // Heights count from the panel's centre, so heading and button follow its edges: on a page
        // 640 high they are at 232 and -224.
        page.Heading(heading, 80, 0, height / 2 - 88, 880, 120, cover);
        page.Button("Back", Tone.Honey, 0, 96 - height / 2, 320, 104, Key.Enter, Call.To(reader, r => r.Leave())).OnEscape();
        return page;
    }

    /// <summary>A dark sheet that covers the whole game. It fits wide and upright windows.</summary>
    public static SceneObject Outside(string name)
    {
        var sheet = Dialogs.Shade(null, name, SheetLayer.Outside, color: Tone.Night.WithAlpha(0.9f));
        // A square reference favours neither direction, so the same layout serves wide and upright
        // windows.
        sheet.Get<Canvas>()!.Reference = new(1080, 1080);
        sheet.Active = true;
        return sheet;
    }
}
