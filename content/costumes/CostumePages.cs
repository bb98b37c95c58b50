using static Content.School.Words;

namespace Content;

/// <summary>The page on which her costume is chosen, and the page that shows how close the player is to earning the next one.</summary>
static class CostumePages
{
    /// <summary>Fills a hidden room with a stage on which she shows the costumes, and returns the page beside it.</summary>
    public static SceneObject Choice(CostumeScreen manager, SceneObject room, SceneObject stage, SceneObject she, Call close)
    {
        stage.Shot("Camera", new(1, 1.25f, 3.6f), new(1, 1.15f, 0), order: 4, fieldOfView: 42);
        she.Under(stage).LocalAngles = new(0, 15, 0);
        manager.audioSource = she.Add<AudioSource>();
        she.Add(new Foley { source = manager.audioSource });

        // This screen covers the page that it was opened from.
        var screen = Sheets.Sheet("Costumes", SheetLayer.Dialog).Under(room).Shade("Screen", color: Color.Clear);
        screen.Active = true;
        var page = screen.Panel("Page", -500, 0, 820, 900, Tone.Sky).Keeps(-1, 0);
        page.Heading("Costumes", 84, 0, 360, 600, 110, Tone.Sky);
        manager.costumeData = Resources.Get<CostumeData[]>("Costumes")!;
        manager.customDataClips =
        [
            Voice("vorla_strict"),
            Voice("vorla_hum_3", every: 5),
            Voice("vorla_laugh", every: 6),
            Voice("vorla_ask", every: 7),
        ];
        manager.preview = she.Get<CharacterCostumeHandler>()!;
        manager.dameVorlaanim = she.Get<Animator>()!;
        manager.costumeSelectionPanel = room;
        manager.SelectedText = page.Heading("She wears it", 56, 0, -345, 600, 90, Tone.Mint).Object;
        manager.NotAvailableText = page.Text("", 42, 0, -345, 700, 100);
        manager.NotAvailableTextDescription = "Win {0} levels to get it";
        var wear = Call.To(manager, m => m.ConfirmCostumeSelection());
        manager.SelectButton = page.Button("Wear it", Tone.Honey, 0, -345, 420, 110, Key.Enter, wear).Object;
        manager.PurchaseButton = page.Whole("Purchase");
        manager.PurchaseButton.AdButton("Unlock", 0, -345, 420, 110, Key.V, Call.To(manager, m => m.PurchaseCostume()));
        page.Sign("Close", "cross", Tone.Tomato, 392, 432, 88, Key.Escape, close);
        foreach (var (number, costume) in manager.costumeData.Index())
        {
            var show = Call.To(manager, m => m.SelectCostume(number));
            var tile = page.Press(
                Costumes.Says(number),
                Tone.Cream,
                number % 2 * 330 - 165,
                160 - number / 2 * 275,
                290,
                240,
                Key.D1 + number,
                show
            );
            tile.Object.Show("Picture", costume.costumeFillImage, 0, 28, 172, 172);
            tile.Object.Text(Costumes.Says(number), 34, 0, -86, 260, 44);
            manager.costumeToggles.Add(tile);
        }
        return page;
    }

    static CharacterCustomData Voice(string line, float every = 0) =>
        new()
        {
            CharactersClips = Clip(line),
            audioinLoop = every > 0,
            waitbetweenNextClipToPlay = every,
        };

    /// <summary>Returns a screen, hidden at first, on which the next costume's picture fills up.</summary>
    public static SceneObject Filler(SceneObject sheet, CostumeFiller filler, Call goOn, Call decline, Call claim)
    {
        var (screen, page, _) = sheet.Dialog("New costume", "A new look for her", 900, 860, Tone.Sky);
        filler.costumeBgUI = page.Show("Shadow", null, 0, 60, 420, 420);
        filler.costumeBgUI.Color = Tone.Night.WithAlpha(0.35f);
        filler.costumeFillUI = page.Show("Costume", null, 0, 60, 420, 420);
        filler.costumeFillUI.Fill = FillKind.Up;
        filler.progressBar = page.Bar("Progress", 0, -190, 560, 48);
        filler.progressText = page.Word("", Tone.Plum, 34, 0, -189, 200, 48);
        filler.continueButton = page.Button("Continue", Tone.Honey, 0, -315, 400, 110, Key.Enter, goOn).OnEscape().Object.Hidden();
        // Enter isn't the key for "No thanks": after the previous level it meant "Continue",
        // so the player would lose the costume out of habit.
        filler.noThanksButton = page.Button("No thanks", Tone.Plum, -240, -315, 290, 96, Key.Escape, decline).Object.Hidden();
        filler.rewardButton = page.AdButton("Claim", 170, -315, 420, 110, Key.V, claim).Object.Hidden();
        filler.celebrations = screen.Whole("Confetti").With(new Confetti()).Hidden();
        filler.audioSource = screen.Add<AudioSource>();
        filler.ProgressBarSound = Clip("energy");
        filler.ClaimSound = Clip("gift_fanfare");
        return screen.With(filler);
    }
}
