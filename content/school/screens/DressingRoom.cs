using badStundent;
using static Content.School.Words;

namespace Content.School;

/// <summary>The page on which her costume is chosen, and the one on which the next fills up.</summary>
static class DressingRoom
{
    public static void Add(UIManager ui, badStundent.GameManager hub)
    {
        var room = ui.characterSelectionPanel = ui.Object.Part("Dressing room").Hidden();
        var stage = room.Part("Stage", SchoolOffers.Stage);
        stage.Shot("Camera", new(1, 1.25f, 3.6f), new(1, 1.15f, 0), order: 4, fieldOfView: 42);
        var she = SchoolTeacher.Figure().Under(stage);
        she.LocalAngles = new(0, 15, 0);
        var voice = she.Add<AudioSource>();
        she.Add(new Foley { source = voice });

        // It covers the page that it was opened from.
        var screen = Sheets.Sheet("Costumes", SheetLayer.Dialog).Under(room).Shade("Screen", color: Color.Clear);
        screen.Active = true;
        var page = screen.Panel("Page", -500, 0, 820, 900, Tone.Sky).Keeps(-1, 0);
        page.Heading("Costumes", 84, 0, 360, 600, 110, Tone.Sky);
        var costumes = Resources.Get<CostumeData[]>("Costumes")!;
        var manager = hub.costumeManager = ui.Object.Add(
            new badStundent.CostumeManager
            {
                costumeData = costumes,
                customDataClips = Clips("vorla_strict", "vorla_hum_3", "vorla_laugh", "vorla_ask"),
                preview = she.Get<CharacterCostumeHandler>()!,
                dameVorlaanim = she.Get<Animator>()!,
                audioSource = voice,
                costumeSelectionPanel = room,
                SelectedText = page.Heading("She wears it", 56, 0, -345, 600, 90, Tone.Mint).Object,
                NotAvailableText = page.Text("", 42, 0, -345, 700, 100),
                NotAvailableTextDescription = "Comes after {0} levels",
            }
        );
        manager.SelectButton = page.Button(
            "Wear it",
            Tone.Honey,
            0,
            -345,
            420,
            110,
            Key.Enter,
            Call.To(manager, m => m.ConfirmCostumeSelection())
        ).Object;
        manager.PurchaseButton = page.AdButton("Unlock", 0, -345, 420, 110, Key.Enter, Call.To(manager, m => m.PurchaseCostume())).Object;
        page.Sign("Close", "cross", Tone.Tomato, 392, 432, 88, Key.Escape, Call.To(manager, m => m.DisableCostumeSelectionPanel()));
        foreach (var (number, costume) in costumes.Index())
        {
            var tile = page.Press(
                Costumes.Says(number),
                Tone.Cream,
                number % 2 * 330 - 165,
                160 - number / 2 * 275,
                290,
                240,
                Key.D1 + number,
                Call.To(manager, m => m.SelectCostume(number))
            ).Object;
            tile.Show("Picture", costume.costumeFillImage, 0, 26, 190, 190);
            tile.Text(Costumes.Says(number), 34, 0, -86, 260, 44);
        }
        Filler(ui);
    }

    static void Filler(UIManager ui)
    {
        var (screen, page, _) = ui.canvas.Dialog("New costume", "A new look for her", 900, 860, Tone.Sky);
        ui.CostumeFillerTutorial = screen;
        var close = Call.To(ui, u => u.CloseCostumeFiller());
        var filler = screen.Add(
            new CostumeFillerManager
            {
                costumeBgUI = page.Show("Shadow", null, 0, 60, 420, 420),
                costumeFillUI = page.Show("Costume", null, 0, 60, 420, 420),
                progressBar = page.Bar("Progress", 0, -190, 560, 48),
                progressText = page.Word("", Tone.Plum, 34, 0, -189, 200, 48),
                continueButton = page.Button("Continue", Tone.Honey, 0, -315, 400, 110, Key.Enter, close).OnEscape().Object.Hidden(),
                noThanksButton = page.Button("No thanks", Tone.Plum, -240, -315, 290, 96, Key.Escape, close).Object.Hidden(),
                celebrations = screen.Whole("Confetti").With(new Confetti()).Hidden(),
                audioSource = screen.Add<AudioSource>(),
                ProgressBarSound = Clip("energy"),
                ClaimSound = Clip("gift_fanfare"),
            }
        );
        filler.costumeBgUI.Color = Tone.Night.WithAlpha(0.35f);
        filler.costumeFillUI.Fill = FillKind.Up;
        filler.rewardButton = page.AdButton("Claim", 170, -315, 420, 110, Key.Enter, Call.To(filler, f => f.Claim())).Object.Hidden();
    }
}
