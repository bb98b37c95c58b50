namespace Content.Services;

/// <summary>The questions about privacy: two at the very first start, and the popups in which the answers are changed later.</summary>
static class Privacy
{
    const string Question =
        "May the game keep notes of what you do in it, such as levels begun and won? They stay in a file on this computer. Nothing is sent anywhere.";

    /// <param name="waiting">What the splash screen shows only after the player has answered the privacy questions.</param>
    public static SceneObject[] OnSplash(params SceneObject[] waiting)
    {
        foreach (var item in waiting)
            item.Active = false;
        // The game fetches its tuning values whatever the player answers. His answer only decides whether it keeps notes of what he does.
        var tuning = new SceneObject("Tuning");
        tuning.Add<GameAnalyticsRemoteConfigs>();
        return [.. Gates(asks: true, waiting), FirstRun(), tuning];
    }

    /// <param name="asks">
    /// False if the game was started without the splash screen.
    /// Nothing is asked then, and only the settings page uses these objects.
    /// </param>
    public static SceneObject[] Gates(bool asks, params SceneObject[] waiting)
    {
        var manager = new SceneObject("Consent").Add<UMPConsentManager>();
        manager.loadingScreen = Advertising.WaitingScreen(manager.Object, "One moment ...");
        manager.loadingScreen.Add<ComesLate>();
        var remembers = new SceneObject("First gate").Add(new CCPAHandler { splashItems = waiting, Enabled = asks });
        var asksAgain = new SceneObject("Second gate").Add(new GDPRHandler { umpManager = manager, Enabled = asks });
        return [manager.Object, remembers.Object, asksAgain.Object];
    }

    /// <summary>
    /// The question at the very first start. It stops the clock, so that the "One moment ..." screen behind it doesn't time out.
    /// The analytics service is already running by then, and is stopped if he declines.
    /// </summary>
    static SceneObject FirstRun()
    {
        var sheet = Sheets.Sheet("Privacy", SheetLayer.Notice);
        var analytics = sheet.Part("Analytics").Hidden();
        analytics.Add<FirebaseInit>();

        var dialog = sheet.Dialog("Question", "Before you sneak in", 1240, 700, layer: SheetLayer.Notice);
        // This question fades in late. Otherwise it would show through the question about ads, which appears at the same moment.
        dialog.Screen.Add<ComesLate>();
        dialog.Screen.Add<StopsTheClock>();
        var asks = sheet.Add(new GDPRPanelHandler { mGameAnalytics = analytics, GDPR_Panel = dialog.Screen });
        Ask(dialog.Page, Call.To(asks, a => a.OnAccept()), Call.To(asks, a => a.OnDecline()), Call.To(asks, a => a.OnPrivacyPolicy()));
        return sheet;
    }

    static void Ask(SceneObject page, Call accept, Call decline, Call read)
    {
        page.Text(Question, 46, 0, 50, 1040, 240);
        page.Button("Accept", Tone.Honey, 390, -225, 340, 130, Key.Enter, accept);
        page.Button("Decline", Tone.Plum, 40, -225, 280, 110, Key.None, decline);
        page.Button("Privacy policy", Tone.Sky, -360, -225, 400, 100, Key.None, read);
    }

    [Template(ConsentForm.Path)]
    static SceneObject Form()
    {
        var sheet = Pages.Outside("Consent");
        var form = sheet.Add<ConsentForm>();
        var page = sheet.Panel("Page", 0, 0, 980, 800, Tone.Mint);
        page.Heading("Our ads are jokes", 80, 0, 310, 880, 120, Tone.Mint);
        page.Show("Witness", Ware.Witness("suspect"), 320, 20, 460, 460);
        page.Text(
            "A few seconds each, for things that nobody should buy. We made them all up, and nobody learns anything about you.\n\nIf real ones ever come, may they be chosen to suit you? You can change your answer in the settings.",
            38,
            -120,
            20,
            620,
            440
        ).Align = TextAlign.Left;
        // Both buttons look alike and neither is on Enter, so that nobody says yes by pressing Enter in a hurry.
        page.Button("Don't allow", Tone.Honey, -230, -300, 380, 116, Key.N, Call.To(form, f => f.Answer(false)));
        page.Button("Allow", Tone.Honey, 230, -300, 380, 116, Key.Y, Call.To(form, f => f.Answer(true)));
        return sheet;
    }

    // -- changing the privacy settings later

    /// <summary>All privacy settings in one place, for the settings page of any screen.</summary>
    [Template("Popups/Privacy")]
    static SceneObject InSettings()
    {
        var dialog = Popup.Dialog("Privacy", "Privacy", 1100, 760, Tone.Sky);
        var saved = dialog.Page.Text("Noted. It counts from the next time you start the game.", 34, 0, -310, 960, 56);
        saved.Color = Tone.Mint.Lip;
        saved.Object.Active = false;

        var notes = dialog.Screen.Dialog("Notes", "May we take notes?", 1240, 700, layer: SheetLayer.Question);
        var asks = notes.Screen.Add(new GDPRInMenu { GDPR_Panel = notes.Screen, ToastMessage = saved });
        Ask(notes.Page, Call.To(asks, a => a.OnAccept()), Call.To(asks, a => a.OnDecline()), Call.To(asks, a => a.OnPrivacyPolicy()));
        notes.Cross();

        var buttons = dialog.Screen.Add<PrivacyButtons>();
        dialog.Screen.Add<Demo>();
        Row("Notes of your play", "Change", 160, notes.Open);
        Row("Policy and terms", "Read", 40, Call.To(buttons, b => b.Read()));
        Row("Sample ads", "Try them", -80, Popup.Opens(dialog.Screen, "AdTest"));
        buttons.answer = Row("Your answer about ads", "Withdraw", -200, Call.To(buttons, b => b.Withdraw()));
        dialog.Cross(Popup.Closes(dialog));
        return dialog.Screen;

        SceneObject Row(string what, string text, float y, Call pressed)
        {
            var row = dialog.Page.Area(what, 0, y, 0, 0);
            row.Text(what, 44, -170, 0, 600, 70).Align = TextAlign.Left;
            row.Button(text, Tone.Sky, 320, 0, 300, 88, Key.None, pressed);
            return row;
        }
    }

    [Template("Popups/ConsentWithdraw_Popup")]
    static SceneObject Withdraw()
    {
        var dialog = Popup.Dialog("Withdraw", "Take it back?", 960, 520, Tone.Tomato, SheetLayer.Question);
        var popup = dialog.Screen.Add<ConsentWithdrawPopup>();
        dialog.Page.Text("You will be asked about ads again.", 44, 0, 20, 800, 140);
        dialog.Page.Button("No", Tone.Plum, -210, -160, 300, 110, Key.Escape, Call.To(popup, p => p.NoBtnClicked()));
        dialog.Page.Button("Yes", Tone.Honey, 210, -160, 300, 110, Key.Enter, Call.To(popup, p => p.YesBtnClicked()));
        return dialog.Screen;
    }

    [Template("Popups/GDPR_Popup")]
    static SceneObject Terms() => Terms<GDPRPopup>();

    [Template("Popups/CCPA_Popup")]
    static SceneObject TermsAndConsent() => Terms<CCPAPopup>();

    static SceneObject Terms<T>()
        where T : ConsentPopup, new()
    {
        var dialog = Popup.Dialog("Terms", "The small print", 1000, 600, Tone.Plum, SheetLayer.Question);
        var popup = dialog.Screen.Add<T>();
        dialog.Page.Text("Two short pages. There will be no test.", 44, 0, 100, 880, 80);
        dialog.Page.Button("Privacy policy", Tone.Sky, -220, -20, 400, 96, Key.None, Call.To(popup, p => p.PrivacyBtnClicked()));
        dialog.Page.Button("Terms", Tone.Sky, 220, -20, 400, 96, Key.None, Call.To(popup, p => p.TermsBtnClicked()));
        dialog.Page.Button("Accept", Tone.Honey, 0, -190, 380, 120, Key.Enter, Call.To(popup, p => p.AcceptBtnClicked()));
        dialog.Cross(Call.To(popup, p => p.ClosePopup()));
        return dialog.Screen;
    }
}
