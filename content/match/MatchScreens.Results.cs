/*
 * Builds what follows a match: the scenes of a catch and a getaway, a page each for a win, a
 * defeat and a draw, and the notices about a rematch. AddResults makes the pages and then has
 * AddOffer put the same row of choices on each of them. AddOffer copies the catch scene and the
 * notice about missing coins out of the MultiplayerUIController, so both have to be stored there
 * before it runs. AddInvitation builds the other side of the offer: the question to the opponent,
 * and the notice of a refusal.
 */
using Content.Pictures;

namespace Content.Match;

/// The screens for a match that is won, lost or drawn, and the to and fro about a rematch.
static partial class MatchScreens
{
    const float OfferSeconds = 10;

    /// <summary>Shown when the thief loses because Dame Vorla has caught him: she keeps the gift box that he came for.</summary>
    static readonly Picture caught = Snapshots.Of("Vorla", "match_keeps", 560, 14, KeepsTheBox);

    /// <summary>
    /// The table holds a function instead of the picture, so the field is read when somebody asks
    /// for that path.
    /// </summary>
    [ResourceTable]
    static IEnumerable<(string, Func<object?>)> Pictures() => [("Snapshots/Caught", () => caught)];

    static void KeepsTheBox(SceneObject her)
    {
        her.Part(ModelPicture.Focus, new(0, 1.55f, 0)).LocalScale = new(0.64f);
        // The box hangs on her chest bone, so it goes along with whatever pose the snapshot gives
        // her. It sits a little below the bone and in front of it.
        Prop(MatchPlaces.GiftBox, (0, -0.22, 0.36), 0.8).Under(Role.Mount(her.Get<Figure>()!, Bone.Chest));
    }

    static void AddResults(SceneObject sheet, MultiplayerUIController screens)
    {
        screens.Cinematic = sheet.Part("Catch");
        // The scene is already switched off when its component is added, and stays so until a
        // catch is to be shown.
        screens.Cinematic.Active = false;
        screens.Cinematic.Add(new CinematicLevelEnd { mMultiplayerUIController = screens });

        screens.Getaway = Getaway.Film();
        screens.Getaway.Object.Under(sheet);
        // The end of the film leads on to the result, so ShowEscape follows the getaway without a
        // timer of its own.
        screens.Getaway.onEnd.Add(Call.To(screens, s => s.ShowEscape()));

        // Read once, while the screens are built. If the player chose another child later, the
        // picture of the winner would stay the same until they were built again.
        var child = PreferenceManager.CurrentCharacterIndex;
        // The first picture is for the thief and the second for the neighbour, each as the one who
        // has won or lost. A defeat therefore shows the thief caught, but Dame Vorla shouting.
        var won = Result("You win!", Tone.Mint, Snapshots.Cheering[child], Snapshots.Gloating, out screens.WinText);
        var lost = Result("You lose", Tone.Tomato, caught, Snapshots.Shouting, out screens.LoseText);
        var drawn = Result("A draw", Tone.Sky, TheThief, Snapshots.Suspecting, out screens.DrawText);
        screens.LevelWinScreen = won.Screen;
        screens.LevelFailScreen = lost.Screen;
        screens.LevelDrawScreen = drawn.Screen;
        won.Page.Show("Coin", Stickers.Coin, 130, -36, 110, 110);
        screens.RewardAtWin = won.Page.Word("0", Tone.Honey, 80, 280, -36, 190, 100);

        AddInvitation(sheet, screens);
        // Has to come before the loop below, because AddOffer copies this field into each offer.
        screens.NotEnoughCoins = TooPoor(sheet);
        // The text is empty because the offers write the reason into it. AddOffer finds that label
        // by its name, "Says", and all three pages share this one notice.
        var offline = Notice(sheet, "No rematch", "");
        offline.Page.Button("OK", Tone.Honey, 0, -120, 320, 116, Key.Enter, offline.Close).OnEscape();
        foreach (var result in new[] { won, lost, drawn })
            AddOffer(result, screens, offline);

        Dialog Result(string heading, Tone tone, Picture asThief, Picture asNeighbour, out Label says)
        {
            var result = sheet.Dialog(heading, heading, 1240, 720, tone);
            // Both pictures lie on the same spot. Whenever the page is enabled, ForRole leaves one
            // of them on, according to the role in the match.
            result.Screen.Add(
                new ForRole
                {
                    Thief = result.Page.Show("Thief", asThief, -370, -30, 520, 520).Object,
                    Neighbour = result.Page.Show("Neighbour", asNeighbour, -370, -30, 520, 520).Object,
                }
            );
            says = result.Page.Text("", 46, 210, 100, 680, 170);
            return result;
        }
    }

    static void AddOffer(Dialog result, MultiplayerUIController screens, Dialog offline)
    {
        const float Row = -196;
        var page = result.Page;
        // The text about the sent invitation, the locked button and the real one share one place
        // at (340, Row), so this component has to show one of them at a time.
        var offer = result.Screen.Add(
            new LevelCompleteFailMultiplayer
            {
                disableTimer = OfferSeconds,
                Cinematic = screens.Cinematic,
                NotEnoughCoinsPopup = screens.NotEnoughCoins,
                ErrorPanel = offline.Screen,
                errorText = offline.Page.Child("Says")!.Get<Label>()!,
                Filler = page.Bar("Offer", 340, Row - 104, 400, 26),
                SendingInviteText = page.Text("Invitation sent ...", 38, 340, Row, 420, 80).Object,
                disabledFormRematchBtn = page.Button("Rematch", Tone.Locked, 340, Row, 420, 116, Key.None).Object,
            }
        );
        // This button is only for looking at: it has no key and no call, and can't be pressed.
        offer.disabledFormRematchBtn.Get<Button>()!.IsUsable = false;
        offer.RematchBtn = page.PriceButton(
            "Rematch",
            Stickers.Coin,
            Constant.MultiplayerFees,
            340,
            Row,
            420,
            116,
            Key.Enter,
            Call.To(offer, o => o.OnRematchPressed())
        ).Object;
        // The signs are 108 wide and 146 apart, and the second ends at x = 100, short of the
        // rematch button, which begins at 130.
        Way("Home", "home", Tone.Plum, -100, Key.Escape, Call.To(screens, s => s.OnHomePressed()));
        var rival = Way("New rival", "again", Tone.Sky, 46, Key.N, Call.To(screens, s => s.OnRetryPressed()));
        // Shows the price, because a match against a new rival costs as much as a rematch.
        rival.Show("Coin", Stickers.Coin, -44, 48, 44, 44);
        rival.Word($"{Constant.MultiplayerFees}", Tone.Honey, 30, 2, 50, 60, 40);

        SceneObject Way(string name, string sign, Tone tone, float x, Key key, Call pressed)
        {
            page.Text(name, 28, x, Row - 108, 150, 40);
            return page.Sign(name, sign, tone, x, Row, 108, key, pressed).Object;
        }
    }

    static void AddInvitation(SceneObject sheet, MultiplayerUIController screens)
    {
        var invitation = Notice(sheet, "Once more?", "Your opponent asks for a rematch.");
        screens.ReplayConfirmationPopup = invitation.Screen;
        // The countdown and the answer are in two components on one screen: this one has the time,
        // and the one below takes the two buttons.
        invitation.Screen.Add(new ReplayConfirmation { Timer = Seconds(invitation.Page) });
        var answer = invitation.Screen.Add<RematchConfirmationPopup>();
        invitation.Page.Button("No thanks", Tone.Plum, -220, -120, 320, 116, Key.Escape, Call.To(answer, a => a.RematchDecline()));
        invitation.Page.PriceButton(
            "Accept",
            Stickers.Coin,
            Constant.MultiplayerFees,
            180,
            -120,
            400,
            116,
            Key.Enter,
            Call.To(answer, a => a.RematchAccept())
        );

        var none = Notice(sheet, "Not this time", "Your opponent won't play another match.");
        screens.ResponsePopup = none.Screen;
        var row = none.Page.Row("Ways", 0, -120, gap: 50);
        var told = none.Screen.Add<ReplayPopUp>();
        // Mind the names: "Ask again" calls OkPressed, while the button "OK" calls CancelPressed.
        // The object is kept so that ReplayPopUp can reach the button for asking again.
        told.askAgain = row.Button("Ask again", Tone.Sky, 0, 0, 340, 116, Key.R, Call.To(told, t => t.OkPressed())).Object;
        row.Button("OK", Tone.Honey, 0, 0, 300, 116, Key.Enter, Call.To(told, t => t.CancelPressed())).OnEscape();
    }

    static SceneObject TooPoor(SceneObject sheet)
    {
        var poor = Notice(sheet, "Not enough coins", $"A match costs {Constant.MultiplayerFees} coins.");
        var free = poor.Screen.Add(new GetFreeCoins { VideoNotAvailablePopUp = NoVideo(sheet) });
        poor.Page.AdButton($"Get {Constant.MultiplayerFees} coins", 0, -120, 500, 116, Key.V, Call.To(free, f => f.OnShowVideoPressed()));
        // Enter closes the notice, so a player doesn't start an ad by pressing it: the ad has its
        // own key.
        poor.Cross().OnEnter();
        return poor.Screen;
    }

    /// <summary>
    /// Builds a new notice at each call, under the given sheet. A caller with several ad buttons
    /// can share one by keeping the screen that is returned, as the free entry does.
    /// </summary>
    public static SceneObject NoVideo(SceneObject sheet)
    {
        var none = Notice(sheet, "No video", "There is no video right now. Please try again later.");
        none.Page.Button("OK", Tone.Honey, 0, -120, 320, 116, Key.Enter, none.Close).OnEscape();
        return none.Screen;
    }
}
