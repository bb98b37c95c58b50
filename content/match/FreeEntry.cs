/*
 * Builds the dialog that offers a free match for an ad, and puts two notices on its screen: one
 * gives coins for an ad, the other tells that levels earn coins. Build returns the outer screen,
 * so the notices are reached through its two lower buttons.
 */
namespace Content.Match;

/// <summary>What the menu offers a player who can't pay for a match.</summary>
static class FreeEntry
{
    [Template("Popups/FreeMultiplayerEntry")]
    static SceneObject Build()
    {
        var offer = Dialogs.Dialog(null, "Free match", "A match for free", 1000, 600, Tone.Mint);
        // Both ad handlers below share this notice, so it has to exist before either of them is
        // made.
        var noVideo = MatchScreens.NoVideo(offer.Screen);
        var free = offer.Screen.Add(new FreeMultiplayerEntryHandler { VideoNotAvailablePopUp = noVideo });
        offer.Page.Text($"A match costs {Constant.MultiplayerFees} coins, and your pockets are rather empty.", 42, 0, 84, 820, 120);
        offer.Page.AdButton("Play for an ad", 0, -56, 560, 116, Key.V, Call.To(free, f => f.FreeMultiplayerEntryPressed()));
        offer.Cross(Call.To(free, f => f.ClosePressed())).OnEnter();

        var poor = MatchScreens.Notice(
            offer.Screen,
            "Not enough coins",
            $"Watch an ad to get {Constant.MultiplayerFees}, and the search begins."
        );
        var coins = poor.Screen.Add(new GetCoinsPopup { VideoNotAvailablePopUp = noVideo });
        poor.Page.AdButton($"Get {Constant.MultiplayerFees} coins", 0, -120, 500, 116, Key.V, Call.To(coins, c => c.OnShowVideoPressed()));
        poor.Cross().OnEnter();

        var earn = MatchScreens.Notice(offer.Screen, "Pranks pay", "Every level you win earns you coins, even when you win it again.");
        earn.Screen.Add<EarnCoinsByPlayingLevels>();
        earn.Page.Button("OK", Tone.Honey, 0, -120, 320, 116, Key.Enter, earn.Close).OnEscape();

        // These two buttons come last because they take the Open of notices that have to be built
        // first.
        offer.Page.Button("Get coins", Tone.Sky, -190, -206, 330, 92, Key.C, poor.Open);
        offer.Page.Button("Earn coins", Tone.Sky, 190, -206, 330, 92, Key.E, earn.Open);
        return offer.Screen;
    }
}
