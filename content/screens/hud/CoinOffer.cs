/*
 * Builds the pages on which a level offers coins for an ad, and hands them to the HUD. Add makes
 * one dialog with three views in the same spot, and a second page that asks for confirmation. The
 * buttons call HUD methods, which find the pages through the fields filled here.
 */
using Content.Menus;

namespace Content.Screens;

/// <summary>Offers the player coins for watching an ad in the middle of a level, asks whether he really wants to, and thanks him.</summary>
static class CoinOffer
{
    public static void Add(SceneObject sheet, HUD hud)
    {
        var offer = sheet.Dialog("Coins for an ad", "Pocket money", 920, 560, Tone.Honey);
        offer.Cross(Call.To(hud, h => h.HideRewardedPanel())).OnEnter();
        offer.Page.Show("Coin", Stickers.Coin, -300, -30, 230, 230).Object.Add<Bobs>();
        hud.rewardedPanel = offer.Screen;
        offer.Screen.Add<StopsTheClock>();
        hud.defaultViewRewardedPanel = View("Offer", $"Watch a short film, and {HUD.FreeCoins} coins are yours.");
        hud.defaultViewRewardedPanel.AdButton("Watch", 0, -150, 340, 110, Key.V, Call.To(hud, h => h.EnableConfirmationPopUpForRAd()));
        hud.AdnotLoadedViewRewardedPanel = View("No film", "There is no film just now. Try again in a while.");
        hud.congratulationText = View("Thanks", "Ka-ching! Don't spend it all on sweets.");

        hud.ConfirmationPopUpForRAd = sheet
            .AskForAd("Really watch", "The house will wait for you.", Call.To(hud, h => h.ShowRewardedVideoEvent()))
            .Screen;

        // Each view starts hidden, because all three share one spot. The text spans -160 to 400
        // across the page, clear of the coin, whose right edge is at -185.
        SceneObject View(string name, string says)
        {
            var view = offer.Page.Area(name, 120, -20, 0, 0).Hidden();
            view.Text(says, 44, 0, 20, 560, 190).Left();
            return view;
        }
    }
}
