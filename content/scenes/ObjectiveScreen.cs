/*
 * Builds the scene between choosing a level and playing it, as one sheet around a single
 * LoadingScreen component. The helpers create the views and hand them over by filling that
 * component's fields, and presses come back to it through Call objects. Several of its arrays grow
 * inside loops, so an index in them means a slot of the shop or a pocket. The chapter and level
 * come from Constant, which must be set before the scene loads.
 */
using Content.Menus;
using Content.Pictures;
using Content.Screens;
using Gloomhall_5;
using static ItemName;

namespace Content.Scenes;

/// <summary>The screen that tells the player what to do, sells him things that help, and covers the house while it loads.</summary>
static class ObjectiveScreen
{
    [Scene("LoadingScene")]
    static IEnumerable<SceneObject> Scene()
    {
        var sheet = Sheets.Sheet("Objective", SheetLayer.Objective);
        Backdrop.Add(sheet);
        var screen = sheet.Add<LoadingScreen>();

        var page = sheet.Panel("Page", -380, -26, 1060, 920, Tone.Tomato, holes: true);
        // A level number below 1 is shown as 1. If the chapter isn't found, its name is left out
        // and the line still appears.
        page.Note($"{Chapter?.epName}, level {Math.Max(1, Constant.CurrLevel)}", 34, 30, 400, 900, 50).Left();
        page.Heading(Mission?.name ?? "", 84, 30, 330, 900, 110).Left().Wraps = false;
        screen.objectiveText = page.Text("", 42, 30, 146, 900, 240).Left();
        screen.objectiveText.Height = 0;
        screen.objectiveText.LineHeight = 58;

        AddPreview(page, screen);
        screen.headerStrip = sheet.Purse();
        screen.headerStrip.prefixString = "ObjectiveScreen";
        screen.UpperStrip = screen.headerStrip.Object;
        // The helpers need the screen component to exist already, because they write their views
        // into its fields.
        AddThingsToBuy(sheet, screen);
        AddPockets(sheet, screen);
        StoreScreen.Build().Under(sheet);

        var x = 570;
        var y = -436;
        // The strip and the Sneak in button share this place and the Enter key, so they have to
        // take turns: the strip starts out visible and the button inactive.
        screen.ProgressBoundary = sheet.Strip("Progress", x, y, 400, 120);
        screen.PercentageProgress = sheet.Text("0%", 56, x + 90, y, 170, 110).Object;
        screen.ProgressBoundary.Note("Loading", 38, -80, 0, 180, 110);
        // The button shows no key cap, because it only shortens the wait for a player who has read enough.
        screen.ProgressBoundary.Add(new Button { Key = Key.Enter, OnClick = new(Call.To(screen, s => s.Hurry())) });
        // Even while it swells, the button leaves the keys of the pockets above it free.
        var go = sheet.Button("Sneak in", Tone.Honey, x, y, 400, 104, Key.Enter, Call.To(screen, s => s.OnContinuePressed()));
        // The screen gets the button's object before it is switched off, so it holds the reference
        // it needs to switch the button on later.
        screen.Continue = go.Object;
        go.Object.Active = false;
        sheet.Sign("Back", "back", Tone.Plum, -874, 460, 92, Key.Escape, Call.To(screen, s => s.GoBack())).Object.Keeps(-1, 1);
        return [.. Lasting.Things(), LevelSounds.Effects(), sheet];
    }

    /// <summary>
    /// Both properties look the record up again at each read and give null when there is no
    /// manager, which is why their readers use ?. and ??.
    /// </summary>
    static EpisodeMeta? Chapter => EpisodeMetaManager.instance?.GetSpecificEpisodeMeta(Constant.currentEpisode);
    static LevelsList? Mission => EpisodeMetaManager.instance?.GetSpecificLevelMeta(Constant.currentEpisode, Constant.CurrLevel);

    /// <summary>The steps to tick off, and the photo that the chosen child has stuck beside them.</summary>
    static void AddPreview(SceneObject page, LoadingScreen screen)
    {
        const float Width = 400,
            Height = 300;
        // The paper is 440 by 404 with the picture 32 above its centre. That leaves 20 at the top
        // and sides and 84 below, where the caption sits in the middle at -160.
        var paper = page.Area("Photo", 268, -210, Width + 40, Height + 104).Turned(-3);
        paper.Add(
            new Tile
            {
                Tone = Tone.Cream,
                Corner = 14,
                Lip = 4,
                Rim = 0,
            }
        );
        paper.Show("Picture", LevelPreview.Photo, 0, 32, Width, Height);
        // The dark cover is 2 larger than the picture in both directions, so no bright edge shows
        // around it.
        var dark = paper.Area("Undeveloped", 0, 32, Width + 2, Height + 2);
        dark.Add(new Image { Color = Tone.Night });
        dark.Show("Camera", Signs.Of("camera"), 0, 0, 190, 190).Color = Tone.Plum.Face;
        paper.Area("Mount", 0, 32, Width, Height).Add<Mount>();
        screen.objectivePanelImg = paper.Show("Photographer", null, Width / 2 - 10, Height / 2 + 44, 130, 130);
        screen.objectivePanelSprites = [.. Snapshots.Faces.Select(face => face.Sticker())];

        // The local functions below make the lines and stickers while this object is being filled.
        // They start hidden, and the LevelPreview gets their labels and images to work with.
        page.Add(
            new LevelPreview
            {
                Undeveloped = dark.Add<FadeGroup>(),
                Caption = paper.Note("", 32, 0, -160, Width, 60),
                Steps = [.. Enumerable.Range(0, 6).Select(Step)],
                Things = [Thing(-Width / 2 + 14, -70, 10), Thing(Width / 2 - 14, -70, -10)],
            }
        );

        Label Step(int number)
        {
            // Six lines, 74 apart, run from y = -30 down to -400. That still fits the page, whose
            // lower edge is at -460.
            var line = page.Area("Step", -220, -30 - number * 74, 470, 70).Hidden();
            // Each line pops 0.15 later than the one above it. The sixth has 0.76, so the stickers
            // with 0.8 follow the last line; more lines would need a later value there.
            line.Add(new Pops { After = 0.01f + number * 0.15f });
            line.Badge((number + 1).ToString(), Tone.Tomato, -204, 0, 46, 46);
            var says = line.Text("", 30, 32, 0, 404, 74).Left();
            says.LineHeight = 30;
            return says;
        }

        Image Thing(float x, float y, float turn)
        {
            var sticker = paper.Show("Thing", null, x, y, 150, 150);
            sticker.Object.Turned(turn).Hidden().Add(new Pops { After = 0.8f });
            return sticker;
        }
    }

    /// <summary>Sells four items that could help. What the player buys goes into his school bag.</summary>
    static void AddThingsToBuy(SceneObject sheet, LoadingScreen screen)
    {
        const float Width = 320,
            Height = 246;
        var panel = sheet.Area("Things to buy", 570, 68, 720, 700);
        screen.recommendedItemsPanel = panel;
        panel.Heading("Pack your school bag", 58, 0, 316, 700, 90, Tone.Plum);
        // Only the first and the last pocket are filled here, because what the other two offer depends on the level.
        screen.itemsforSlot1 = [ENERGY_DRINK];
        // These are candidates for a single slot, in contrast to slot 1, which has just one.
        screen.itemsforSlot4 = [BURGLAR_ALARM, STINKBOMB, TASER];
        for (var slot = 0; slot < 4; slot++)
        {
            // Slots fill two columns and two rows: slot 0 is at (-180, 124), slot 1 at (180, 124),
            // slot 2 at (-180, -166) and slot 3 at (180, -166).
            float x = slot % 2 * (Width + 40) - (Width + 40) / 2,
                y = 124 - slot / 2 * (Height + 44);
            // Seen in place of the button once the player has bought the item, or if he needs none.
            var packed = panel.Card("Packed", x, y, Width - 24, Height - 24);
            packed.Add(new FadeGroup { Alpha = 0.45f });
            packed.Note("In your bag", 34, 0, 0, Width - 60, 60);
            // The slots take the keys 1 to 4, and the pockets go on from 5, so a fifth slot would
            // clash with the first pocket.
            var buy = panel.Press("Buy " + (slot + 1), Tone.Cream, x, y, Width, Height, Key.D1 + slot, Bought(screen, slot));
            var price = buy.Object.Card("Price", 0, -94, 180, 50, Tone.Honey);
            price.Show("Coin", Stickers.Coin, -52, 0, 52, 52);
            // The arrays below are extended once per round, so index and slot stay equal.
            // BuyBtnEvent receives that same number, and skipping an entry for one slot would
            // shift the later ones.
            screen.buyButtons = [.. screen.buyButtons, buy];
            screen.slotImages = [.. screen.slotImages, buy.Object.Show("Picture", null, 0, 78, 94, 94)];
            screen.nameTexts = [.. screen.nameTexts, buy.Object.Text("", 30, 0, 14, Width - 30, 40)];
            screen.useTexts = [.. screen.useTexts, buy.Object.Text("", 22, 0, -30, Width - 30, 54)];
            screen.priceTexts = [.. screen.priceTexts, price.Word("", Tone.Honey, 38, 24, 0, 104, 54)];
            // The badge starts empty; CountsOwned knows the screen and the slot, so it can find
            // out what to count.
            var owned = buy.Object.Badge("", Tone.Mint, Width / 2 - 44, Height / 2 - 42);
            owned.Object.Add(new CountsOwned { Screen = screen, Slot = slot });
        }
    }

    /// <summary>Shows what he will have with him when the level begins.</summary>
    static void AddPockets(SceneObject sheet, LoadingScreen screen)
    {
        const float Size = 80;
        // The chained assignment gives the screen the same hidden object that is filled here, so
        // the pockets stay unseen until something shows the panel.
        var panel = screen.pocketsPanel = sheet.Area("Pockets", 570, -288, 720, 100).Hidden();
        panel.Text("You take along", 32, -256, 0, 170, 90);
        var cans = panel.Show("Drinks", Resources.Get<Picture>($"ItemPictures/{ENERGY_DRINK}"), -142, 4, Size, Size).Object;
        screen.drinkCount = cans.Word("", Tone.Plum, 30, 26, -26, 50, 44);
        var bag = panel.Show("School bag", HudStickers.Bag, -66, 4, Size, Size).Object;
        screen.bagCount = bag.Word("", Tone.Plum, 30, 26, -26, 50, 44);
        for (var pocket = 0; pocket < InventoryManager.PocketCount; pocket++)
        {
            // Pockets are 80 wide and 102 apart, starting at x = 18. A fourth would end at 364,
            // just past the panel's edge at 360, so more pockets need a new layout.
            var button = panel.Press(
                $"Pocket {pocket + 1}",
                Tone.Wood,
                18 + pocket * 102,
                0,
                Size,
                Size,
                Key.D5 + pocket,
                Unpacked(pocket)
            );
            screen.pocketButtons = [.. screen.pocketButtons, button];
            screen.pocketImages = [.. screen.pocketImages, button.Object.Show("Picture", null, 0, 4, Size - 20, Size - 20)];
            // The cross is only a picture. The press belongs to the whole pocket button, which
            // calls Unpack with its number.
            var cross = button.Object.Badge("", Tone.Tomato, Size / 2 - 6, Size / 2 - 6, 36, 36).Object;
            cross.Show("Take it out", Signs.Of("cross", Tone.Tomato), 0, 0, 26, 26);
        }

        // The number is passed as a parameter, so each call keeps its own copy. A lambda written
        // directly in the for loop would share the loop variable and see its final value.
        Call Unpacked(int pocket) => Call.To(screen, s => s.Unpack(pocket));
    }

    /// <summary>
    /// Takes the slot as a parameter for the same reason as Unpacked: the press must remember the
    /// slot of its own round.
    /// </summary>
    static Call Bought(LoadingScreen screen, int slot) => Call.To(screen, s => s.BuyBtnEvent(slot));
}
