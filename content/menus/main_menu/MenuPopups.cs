/*
 * Builds the dialogs that open over the main menu: settings, the privacy question, the quit
 * question, the hammer booth and the school offer. Add calls one method for each, and each stores
 * its dialog's screen in a field of MenuSettings, MainMenu or WaysIn. Those components get the
 * presses back through Call.To, so what a button does is decided there, while layout, words and
 * keys are set here. They must exist before Add is called, and menu.modes must be set.
 */
using System.Linq.Expressions;
using Content.Pictures;

namespace Content.Menus;

/// <summary>The small pages over the main menu.</summary>
static class MenuPopups
{
    public static void Add(SceneObject all, MainMenu menu, MenuSettings settings)
    {
        AddSettings(all, settings);
        AddPrivacy(all, settings);
        AddQuit(all, menu);
        AddHammerBooth(all, menu.modes);
        AddSchool(all, menu.modes);
    }

    static void AddSettings(SceneObject all, MenuSettings settings)
    {
        var page = all.Dialog("Settings page", "Settings", 1300, 860, Tone.Sky, state: MenuStates.SETTINGS);
        settings.settingPopUp = page.Screen;
        page.Cross(Call.To(settings, s => s.SettingsBackButtonPressed()));
        Screens.SettingsPage.AddSliders(page.Page.Area("Sliders", -140, 120, 0, 0));
        page.Page.Button("Keys", Tone.Honey, 440, 140, 260, 116, Key.K, Screens.SettingsPage.AddKeys(all).Open);

        // Nine buttons in three columns make three full rows. They appear in the order in which
        // they are added, so a new one in the middle moves all that follow.
        var grid = page.Page.Grid("More", 0, -200, columns: 3, gap: 34);
        settings.SettingLogin = Entry("Link Account", Tone.Mint, s => s.PlayAsGuestPressed());
        // The label is handed over on its own so that MenuSettings can change the button's words.
        // It is looked up among the button's children, which is why the button has to be made
        // first.
        settings.linkAcountText = settings.SettingLogin.InChildren<Label>()!;
        Entry("Privacy policy", Tone.Plum, s => s.PrivacyPolicyButtonPressed());
        Entry("Rate the game", Tone.Tomato, s => s.RateUsButtonPressed());
        Entry("Our page", Tone.Sky, s => s.FacebookLikePagePressed());
        Entry("Our videos", Tone.Sky, s => s.YoutubePagePressed());
        Entry("News", Tone.Sky, s => s.TwitterPagePressed());
        Entry("Chat", Tone.Sky, s => s.DiscordPagePressed());
        // Made without Entry because it opens a popup from Services and calls no method of
        // MenuSettings.
        grid.Button("Your answers", Tone.Plum, 0, 0, 360, 84, Key.None, Services.Popup.Opens(all, "Privacy"));
        settings.WithdrawBtn = Entry("Withdraw consent", Tone.Plum, s => s.WithdrawConsentButtonPressed()).Object;

        // This shade has a heading but no cross or button, so the player has no control on it to
        // close it with; MenuSettings holds it as waitingBGforCMP.
        settings.waitingBGforCMP = all.Shade("Consent is asked", SheetLayer.Question);
        settings.waitingBGforCMP.Heading("One moment ...", 80, 0, 0, 900, 120, Tone.Plum);

        // The press is taken as an expression tree, so it must be a single expression such as s =>
        // s.RateUsButtonPressed(); a lambda with a body in braces won't compile.
        Button Entry(string name, Tone tone, Expression<Action<MenuSettings>> pressed) =>
            grid.Button(name, tone, 0, 0, 360, 84, Key.None, Call.To(settings, pressed));
    }

    static void AddPrivacy(SceneObject all, MenuSettings settings)
    {
        var question = all.Dialog(
            "Privacy question",
            "Privacy policy",
            900,
            480,
            Tone.Plum,
            SheetLayer.Question,
            MenuStates.PRIVACY_POLICY
        );
        // MenuSettings holds the screen, and both answers go back to it, so each of its two
        // methods has to see to it that the question goes away.
        settings.PrivacyPolicyConfirmationPopUp = question.Screen;
        question.Ask(
            "Would you like to read it now?",
            "Read it",
            Call.To(settings, s => s.PrivacyPolicyConfirmation()),
            "Not now",
            Call.To(settings, s => s.PrivacyPolicyDecline())
        );
    }

    static void AddQuit(SceneObject all, MainMenu menu)
    {
        var quit = all.Dialog("Quit question", "Leaving already?", 900, 480, Tone.Tomato, state: MenuStates.GAME_QUIT);
        menu.gameQuitPopup = quit.Screen;
        // Here the two calls come last, the one for going back before the one for quitting. Ask,
        // used for the privacy question, puts each call right after its own words, so the two are
        // easy to mix up.
        quit.AskToLeave(
            "She would love a quiet evening.",
            "Quit",
            Call.To(menu, m => m.GameQuitBackButtonPressed()),
            Call.To(menu, m => m.GameQuitBtnPressed())
        );
        // The page reaches 450 to the left of its centre and she is centred at -560, so she leans
        // in from outside its edge.
        quit.Page.Show("She", Snapshots.Suspecting.Sticker(0.014f), -560, 20, 700, 700);
    }

    static void AddHammerBooth(SceneObject all, WaysIn modes)
    {
        var booth = all.Dialog("Mini games", "Bonkfest", 1200, 680, Tone.Tomato);
        // WaysIn gets the booth's screen as miniGameCanvas; the cross and the ad button both
        // report to it.
        modes.miniGameCanvas = booth.Screen;
        // Enter closes pages that offer an ad, but not this one: the player has opened it himself, to play.
        booth.Cross(Call.To(modes, m => m.MiniGameCanvasDisable()));
        booth.Page.Showpiece(MenuStickers.Mallet, -320, -66, 460, 460, Tone.Tomato);
        booth.Page.Text("One mallet, thirty seconds. Hit her, not the ones who borrowed her bun!", 44, 240, 30, 580, 240);
        // Starting the game hangs on the ad button with the V key; the booth has no other way in.
        booth.Page.AdButton("Swing it", 240, -200, 440, 124, Key.V, Call.To(modes, m => m.StartBonkfest()));
    }

    static void AddSchool(SceneObject all, WaysIn modes)
    {
        var offer = all.Dialog("School offer", "Back to school!", 1200, 680, Tone.Mint, SheetLayer.Offer, MenuStates.VGP);
        // The offer's screen goes to WaysIn, which also receives the cross and the ways into the
        // mode, so showing and leaving the offer are handled in one place.
        modes.newModeVGP = offer.Screen;
        offer.Cross(Call.To(modes, m => m.closeBadStundetVGP())).OnEnter();
        // Her picture has room around it for the arm that she stretches out.
        offer.Page.Showpiece(Snapshots.Shouting.Sticker(0.014f), -320, -66, 460, 460, Tone.Tomato).Get<Rect>()!.SizeDelta *= 1.35f;
        offer.Page.Text("She has turned to the blackboard, and your desk is full of things that fly.", 44, 240, 30, 580, 240);
        var enter = Call.To(modes, m => m.LoadfromVGP());
        offer.Page.WayIn(SceneNames.MiniGame, "Try it", 240, -200, 440, Key.Enter, enter, Call.To(modes, m => m.LoadScufflewickMode()));
    }
}
