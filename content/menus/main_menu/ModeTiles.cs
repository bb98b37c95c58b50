/*
 * Fills the WaysIn component with one ModeButton for each game mode. Add calls its local function
 * Tile once per mode; each call takes the next place in the row and makes a picture tile with a
 * hidden hand and six hidden tags, one for each kind of price. No tag shows until other code
 * reveals one. What follows the tiles in Add uses their buttons or the final count of places, so
 * it has to stay below them.
 */
using Content.Pictures;

namespace Content.Menus;

/// <summary>The main menu's row of other game modes, each with a tag that says what it costs to play.</summary>
static class ModeTiles
{
    /// <summary>The popup for players who can't pay for an online match.</summary>
    const string FreeMatch = "Popups/FreeMultiplayerEntry";

    /// <summary>
    /// Tiles are 130 wide, which leaves a gap of 22.
    /// </summary>
    const float Pitch = 152;

    public static void Add(SceneObject front, SceneObject all, WaysIn modes)
    {
        var row = front.Area("Modes", -840, -372, 0, 0).Keeps(-1, -1);
        // The heading is to the right of the pointing hands that can appear over the first tiles.
        row.Word("More mischief", Tone.Mint, 40, 3 * Pitch, 148, 300, 60);
        // Shared with Tile, which raises it on each call, so the order of the calls below decides
        // both position and key: School gets x = 0 and D1, Duel x = 912 and D7.
        var place = 0;
        modes.school = Tile("School", MenuStickers.Bell, Tone.Tomato, Call.To(modes, m => m.LoadScufflewickMode()));
        modes.cat = Tile("Cat", Snapshots.CatsFace.Sticker(), Tone.Mint, Call.To(modes, m => m.LoadWhiskrunMode()));
        modes.pins = Tile("Pins", MenuStickers.Pin, Tone.Plum, Call.To(modes, m => m.PullTheStringButtonPressed()));
        modes.teaser = Tile("Chair", MenuStickers.Chair, Tone.Sky, Call.To(modes, m => m.TeaserModeButtonPressed()));
        modes.hammer = Tile("Hammer", MenuStickers.Mallet, Tone.Tomato, Call.To(modes, m => m.MiniGameCanvasEnabler()));
        modes.flags = Tile("Flags", MenuStickers.Flag, Tone.Mint, Call.To(modes, m => m.StartEventsBasedGame()));
        modes.match = Tile("Duel", MenuStickers.Masks, Tone.Plum, Call.To(modes, m => m.MultiplayerPressed()), Constant.MultiplayerFees);
        var leaderboard = Call.To(front.Add<UIScript>(), board => board.ShowLeaderBoards());
        // By now place is 7, so the button stands at 6 * 152 = 912, above the last tile.
        row.Button("Wins", Tone.Plum, (place - 1) * Pitch, 146, 130, 58, Key.None, leaderboard);

        // Tags are found by their distance from EntryPrice.Locked, so the array in Tile must keep
        // the order of that enum. The Pass tag is made with no text because this label receives
        // the remaining time.
        modes.TeaserRemainingTime = modes.teaser.tags[EntryPrice.Pass - EntryPrice.Locked]!.InChildren<Label>()!;
        modes.hammer.Object.Add<Pops>();
        row.Add(new MiniGameRemoteConfigSelect { Bonkfest = modes.hammer.Object });
        modes.paying = all.Shade("Paying", SheetLayer.Question, color: Color.Clear);
        modes.freeMultiplayerEntry = Copy(FreeMatch).Hidden().Under(all);

        ModeButton Tile(string name, Picture picture, Tone tone, Call enter, int fee = WaysIn.Fee)
        {
            // Arguments are evaluated from left to right, so the x position and the key both use
            // the old place before it is raised.
            var tile = row.PictureTile(name, picture, tone, place * Pitch, 0, 130, 156, Key.D1 + place++, enter);
            var hand = tile.Show("Hand", Screens.HudStickers.Finger, 44, 96, 110, 110).Object.On(SheetLayer.Overlay).Turned(-25).Hidden();
            hand.Add(new Bobs { By = 10, TimesASecond = 1.25f });
            return tile.Add(
                new ModeButton
                {
                    hand = hand,
                    tags =
                    [
                        Tag(tile, "Locked", Stickers.Lock, "Later"),
                        Tag(tile, "Free", null, "Free"),
                        Tag(tile, "Free once", null, "1 free go"),
                        Tag(tile, "Pass", null, ""),
                        Tag(tile, "Ad", Stickers.Ad, "Free"),
                        Tag(tile, "Fee", Stickers.Coin, fee.ToString()),
                    ],
                }
            );
        }
    }

    static SceneObject Tag(SceneObject tile, string name, Picture? picture, string says)
    {
        var tag = tile.Card(name, 0, -104, 116, 36).Hidden();
        if (picture != null)
            tag.Show("Picture", picture, -38, 2, 44, 44);
        // With a picture, which reaches from -60 to -16, the text is narrowed to 68 and moved
        // right to begin at -15; without one it is centred.
        tag.Text(says, 25, picture == null ? 0 : 19, 0, picture == null ? 104 : 68, 36).Wraps = false;
        return tag;
    }
}
