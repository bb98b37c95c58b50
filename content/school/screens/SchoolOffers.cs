/*
 * Puts the disco ball and the beehive on their shelves and builds an offer for each. `Offer`
 * returns a PowerUpOffer with a page, a stage where the item spins before a camera, and a button
 * on the hud. `Add` needs the hud and `ui.offers`, so the UIManager must be built first.
 */
using badStundent;
using Content.Gags;

namespace Content.School;

/// <summary>Adds the disco ball and the beehive, and the pages that offer them to the player.</summary>
static class SchoolOffers
{
    /// <summary>Costumes and offered items are shown here, in the sun beside the playground, where nobody walks into the picture.</summary>
    public static readonly Spot Stage = On(19.5, 0, -14.5, Places.West);

    public static void Add(UIManager ui, badStundent.GameManager hub)
    {
        hub.disco = Items.MirrorBall.At(hub.Object, Places.TrophyShelf.Up(Places.CounterHeight)).Thing;
        hub.beeHive = Items.Hive.At(hub.Object, Places.NatureShelf.Shifted(-0.4, Places.CounterHeight, 0)).Thing;
        ui.offers.discoVgp = Offer(
            ui,
            Items.MirrorBall,
            "Whoever it hits has to dance, and everyone else joins in.",
            Call.To(ui.offers, u => u.GetDiscoBallAfterRad()),
            Call.To(ui.offers, u => u.GetDiscoBallAfterRadInGame()),
            Call.To(ui.offers, u => u.CloseVGPDiscoBall())
        );
        // The page and the button on the hud make the same call for the beehive, while the disco
        // ball has a separate call for each.
        ui.offers.beehiveVgp = Offer(
            ui,
            Items.Hive,
            "Fits every head. The bees come free.",
            Call.To(ui.offers, u => u.GetBeehiveAfterRad()),
            Call.To(ui.offers, u => u.GetBeehiveAfterRad()),
            Call.To(ui.offers, u => u.CloseVGPBeehive())
        );
    }

    /// <summary>
    /// `take` belongs to the ad button on the page and `takeNear` to the one on the hud. Both
    /// buttons use the key V.
    /// </summary>
    static PowerUpOffer Offer(UIManager ui, Item item, string promise, Call take, Call takeNear, Call decline)
    {
        var stage = ui.Object.Part(item.Says + " stage", Stage).Hidden();
        // The camera looks 0.8 to the side of the item, so the item isn't in the middle of the
        // picture, where the page at x = -460 would reach it.
        stage.Shot("Camera", new(0.8f, 1.3f, 2.6f), new(0.8f, 1.3f, 0), order: 4, fieldOfView: 45);
        stage.Thing(item.Look(), new(0, 0.8f, 0), size: 3.4f).Add(new Spins { DegreesPerSecond = 50 });
        stage.Sparkling("FFE07A", new(0, 1.4f, -0.3f), speed: 3).Active = true;

        var screen = ui.canvas.Shade(item.Says + " offer", SheetLayer.Offer, color: Color.Clear);
        var page = screen.Panel("Page", -460, 0, 740, 680, Tone.Sky).With(new Pops { FromBelow = 60 });
        page.Heading(item.Says, 90, 0, 240, 640, 120, Tone.Sky);
        page.Text(promise, 44, 0, 80, 600, 170);
        page.AdButton("Get it", 0, -90, 460, 124, Key.V, take);
        // Page, stage and near button are separate objects, so hiding the page doesn't hide the
        // other two.
        return new()
        {
            panel = screen,
            stage = stage,
            noThanks = page.Button("No thanks", Tone.Plum, 0, -240, 320, 92, Key.Enter, decline).OnEscape(),
            nearButton = ui.hud.AdButton(item.Says, 440, -380, 420, 120, Key.V, takeNear).Object.Keeps(1, -1).Hidden(),
        };
    }
}
