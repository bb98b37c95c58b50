/*
 * Builds the energy display of a level and the two pages that refill it, and wires both to the
 * HUD. Add places the meter in the bottom left corner, completes it with the parts that Meter
 * leaves out, and then calls AddPages. Meter is separate, so that a bar can be built under another
 * parent with its own refill button. Button presses go to HUD methods, while the look of the bar
 * is left to EnergyExtensive, which gets its pictures and parts here.
 */
using Gloomhall_5;

namespace Content.Screens;

/// <summary>The row of cells that shows how awake the player is, and the pages that offer to fill it.</summary>
static class EnergyBar
{
    /// The bolt shakes while he is tired.
    static readonly AnimatorRules shaking = AnimatorRules.Read(
        "Energy bar",
        """
        switch EnergyAnimate
        EnergyAnimate=1 Shakes = shakes
        Rests = rests
        """,
        name =>
            PartsClip.Read(
                name,
                name == "shakes"
                    ? "loop | 0 Tired turn 0 0 0 | .1 Tired turn 0 0 12 | .3 Tired turn 0 0 -12 | .4 Tired turn 0 0 0 | .9 Tired turn 0 0 0"
                    : "0 Tired turn 0 0 0"
            )
    );

    public static void Add(SceneObject sheet, HUD hud)
    {
        var meter = Meter(sheet, -706, -470, (-62, 82), 50, Call.To(hud, h => h.ShowEnergyRefillOnRadPanel(true)));
        var bar = meter.Object.Keeps(-1, -1);
        bar.Add<StaysUncovered>();
        hud.energyPanel = bar;
        hud.hudEnergyMeter = meter;

        meter.refillBtn = bar.Sign("More energy", "plus", Tone.Mint, 208, 4, 58, Key.None, Call.To(hud, h => h.OpenEnergyPurchasePanel()))
            .PressedBy(Key.M);
        // Needs the button from the statement above, since the pulse is put on its object.
        meter.refillScale = HintPage.Pulse(meter.refillBtn.Object);
        var cans = bar.Show("Cans", Resources.Get<Picture>($"ItemPictures/{ItemName.ENERGY_DRINK}"), -190, 82, 72, 72).Object;
        cans.Add<StaysUncovered>();
        meter.energyCanCount = cans.Word("0", Tone.Plum, 30, 40, -6, 50, 44);
        var news = bar.Word("", Tone.Plum, 32, 60, 140, 340, 50);
        news.Align = TextAlign.Left;
        news.Object.Add(new EnergyNews { Meter = meter });
        // Comes after hud.energyPanel is set, because the coin made in there takes that panel as
        // its target.
        AddPages(sheet, hud);
    }

    /// <param name="refill">Position of the button that offers an ad, relative to the bar's centre.</param>
    /// <param name="clockY">Height of the clock that says how long the next cell takes, relative to the bar's centre.</param>
    /// <param name="wantsAd">Called when a tired player presses the button that offers an ad.</param>
    public static EnergyMeter Meter(SceneObject parent, float x, float y, (float X, float Y) refill, float clockY, params Call[] wantsAd)
    {
        // The meter returned has no refillBtn, refillScale or energyCanCount yet; Add sets these
        // for the HUD's bar.
        var bar = parent.Area("Energy", x, y, 400, 62);
        bar.Add<Capsule>();
        var meter = bar.Add(
            new EnergyExtensive
            {
                filledSprite = Round.Cell(Tone.Honey),
                redSprite = Round.Cell(Tone.Tomato),
                EmptySprite = Round.NoCell,
                filledState = Stickers.Bolt,
                lowState = Round.Nothing,
            }
        );
        // Ten cells from left to right, centred from -126 to 139.5. A step of 29.5 leaves a gap of
        // 3.5 between cells 26 wide. They start with the meter's own filledSprite, so the meter
        // has to exist first.
        for (var i = 0; i < 10; i++)
            meter.energyBarElements.Add(bar.Show("Cell", meter.filledSprite, -126 + i * 29.5f, 0, 26, 40));
        // The yellow runs out of the bolt as he tires.
        bar.Show("Tired", HudStickers.Tired, -190, 0, 96, 96);
        // Has the same place and size as the tired bolt and is added after it, so that the one
        // beneath shows where this one isn't filled.
        meter.energyBarIcon = bar.Show("Bolt", Stickers.Bolt, -190, 0, 96, 96);
        meter.energyBarIcon.Fill = FillKind.Up;
        // The clips turn the part called "Tired", so that name has to match the picture added
        // above.
        meter.energyBarAnim = bar.Add(new Animator { Rules = shaking });
        meter.durationTime = bar.Word("", Tone.Plum, 24, 100, clockY, 130, 36);
        // Sits where Add puts the plus button, at 208, so the two would overlap if both were
        // shown.
        meter.infiniteSymbol = bar.Show("Endless", HudStickers.Endless, 208, 0, 84, 84).Object;
        meter.infiniteSymbol.Active = false;
        meter.RefillEnergyBtn = bar.AdButton("Fill up", refill.X, refill.Y, 186, 58, Key.V, wantsAd).Object;
        meter.RefillEnergyBtn.Active = false;
        return meter;
    }

    static void AddPages(SceneObject sheet, HUD hud)
    {
        var forAd = Page("Energy for an ad", "Watch a short film, and you are wide awake again.");
        forAd.Cross(Call.To(hud, h => h.OnRadEnergyRefillNoPressed())).OnEnter();
        forAd.Page.AdButton("Fill up", -190, -170, 340, 110, Key.V, Call.To(hud, h => h.OnWatchVideoToRefillEnergy()));
        // The calls are listed in order: the ad is declined first, then the page that asks for
        // coins is shown.
        forAd.Page.Button(
            "Pay coins",
            Tone.Plum,
            190,
            -170,
            320,
            110,
            Key.C,
            Call.To(hud, h => h.OnRadEnergyRefillNoPressed()),
            Call.To(hud, h => h.ShowEnergyRefillOnCoinsPanel(true))
        );
        hud.energyRefillPanelOnRad = forAd.Screen;

        var forCoins = Page("Energy for coins", "An ice-cold can of fizzy pop, brought to where you stand.");
        // The cross doesn't take Enter here as it does on the ad page, because that key belongs to
        // the button that pays.
        forCoins.Cross(Call.To(hud, h => h.OnCoinsEnergyRefillNoPressed()));
        forCoins.Page.PriceButton(
            "Drink",
            Stickers.Coin,
            HUD.RefillPrice,
            0,
            -170,
            420,
            110,
            Key.Enter,
            Call.To(hud, h => h.OnSpendCoinsToRefillEnergy())
        );
        hud.energyRefillPanelOnCoins = forCoins.Screen;

        // This coin lies on the sheet itself, not on a page, and stays hidden until it is switched
        // on.
        hud.coinsDeductionParent = sheet.Show("Paid coin", Stickers.Coin, 0, -120, 170, 170).Object;
        hud.coinsDeductionParent.Add(new FliesAway { To = hud.energyPanel });
        hud.coinsDeductionParent.Active = false;

        Dialog Page(string name, string says)
        {
            var dialog = sheet.Dialog(name, "Out of puff?", 920, 560, Tone.Mint);
            dialog.Screen.Add<StopsTheClock>();
            dialog.Page.Show("Can", Stickers.Can, -300, 20, 230, 230).Object.Add<Bobs>();
            dialog.Page.Text(says, 44, 120, 20, 560, 190).Align = TextAlign.Left;
            return dialog;
        }
    }
}
