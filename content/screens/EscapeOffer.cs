namespace Content.Screens;

/// <summary>Shown when she has caught the player: while the ring runs down, he can wriggle free.</summary>
static class EscapeOffer
{
    [Template("Screens/Escape")]
    static SceneObject Build()
    {
        var offer = new SceneObject("Escape");
        offer.Add(
            new Rect
            {
                AnchorMin = Vector2.Zero,
                AnchorMax = Vector2.One,
                SizeDelta = default,
            }
        );
        offer.Add<Modal>();
        var revive = offer.Add<ReviveScreen>();
        offer.Heading("Caught!", 170, -440, 330, 900, 240).Object.Add<Pops>();

        var page = offer.Panel("Page", -440, -90, 800, 520, Tone.Tomato);
        page.Add(new Pops { FromBelow = 60 });
        page.Text("", 42, 0, 190, 720, 70).Object.Add<SaysWhatSheDoes>();
        page.Show("Ring", Round.Track, -235, 0, 250, 250);
        revive.reviveFiller = page.Show("Time", Round.Arc, -235, 0, 250, 250);
        revive.reviveFiller.Fill = FillKind.Round;
        page.Show("Hand", Signs.Of("run"), -235, 0, 170, 170).Color = Tone.Tomato.Face;

        revive.escapeWithRad = Way("Wriggle free", "after a short ad", Key.V, Call.To(revive, r => r.WatchRadForRevive()));
        // "Give in" isn't on Enter, so that nobody gives up the level by pressing Enter in a hurry.
        revive.escapeWithRad.Button("Give in", Tone.Plum, 0, -180, 280, 84, Key.None, Call.To(revive, r => r.GiveIn())).OnEscape();
        revive.freeEscape = Way("Wriggle free", "She is not that strong.", Key.Enter, Call.To(revive, r => r.Revive()));
        return offer;

        // The ad has a key of its own, so that nobody starts it by pressing Enter for everything.
        SceneObject Way(string says, string small, Key key, Call pressed)
        {
            var way = page.Area(small, 130, 0, 0, 0);
            // The ring is already running, and nothing in the film before this page listens to this key.
            way.Button(says, Tone.Mint, 0, 30, 400, 130, key, pressed).IsReadyAtOnce = true;
            way.Text(small, 30, 0, -94, 420, 50).Color = Tone.Cream.Deep;
            way.Active = false;
            return way;
        }
    }

    /// <summary>Adds the sheet on which a caught player is offered a way out, over a red haze.</summary>
    public static void Add(SceneObject sheet, HUD hud)
    {
        var canvas = sheet.Whole("Escape offers").On(SheetLayer.Offer);
        canvas.Cover("Haze", Tone.Tomato.Deep.WithAlpha(0.14f)).Active = false;
        hud.levelReviveCanvas = canvas;
        hud.revivePopup = Template("Screens/Escape");
    }
}
