/*
 * Builds three round buttons under the first of the HUD's extras and keeps them in fields of the
 * HUD. The local function gives them the same build, so that they differ only in name, picture,
 * height, key, action and badge. Each is left inactive, so nothing appears from this call alone.
 */
namespace Content.Screens;

/// <summary>Offers that flutter in at the left edge: a useful thing, or an energy drink for a tired player.</summary>
static class FlyingOffers
{
    public static void Add(SceneObject sheet, HUD hud)
    {
        hud.adQuestion = sheet.AdQuestion("");
        var extras = hud.extras[0]!;
        hud.flyingInventory = Offer("Offered thing", null, 150, Key.G, Call.To(hud, h => h.AskForFlyingThing()));
        // Has the same place and key as the offer above, so the two would cover each other if both
        // were shown.
        hud.flyingInventoryTutorial = Offer("Gift", null, 150, Key.G, Call.To(hud, h => h.FlyingInventoryTutorial()), isFree: true);
        hud.EnergyCanFlyAnimation = Offer("Offered can", Stickers.Can, -90, Key.R, Call.To(hud, h => h.AskForCan()));
        hud.Object.Child(GameplayHud.SinglePlay)!.Add<FlyingInventory>();

        SceneObject Offer(string name, Picture? picture, float y, Key key, Call pressed, bool isFree = false)
        {
            var offer = extras.Area(name, -800, y, 150, 150).Keeps(-1, 0);
            offer.Add(new Image { Picture = Round.Disc });
            offer.Add(new Button { Key = key, OnClick = new(pressed) });
            offer.Add<Bobs>();
            offer.Add<Pops>();
            offer.Add<StaysUncovered>();
            offer
                .Show("Wings", HudStickers.Wings, 0, 24, 330, 330)
                .Object.Add(
                    new Bobs
                    {
                        By = 0,
                        Flaps = 0.3f,
                        TimesASecond = 2.5f,
                    }
                );
            // Null for both offers of things, whose picture isn't settled yet when the button is
            // built.
            offer.Show("Thing", picture, 0, 2, 124, 124);
            offer.Cap(key.Cap(), left: true);
            if (isFree)
                offer.Badge("Free!", Tone.Mint, 46, -70, 112);
            else
                offer.Show("Ad", Stickers.Ad, 58, -62, 74, 74);
            offer.Active = false;
            return offer;
        }
    }
}
