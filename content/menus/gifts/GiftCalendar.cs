/*
 * Builds the daily gift page and fills in the DailyGifts component that runs it. Add puts that
 * component on the sheet, makes the dialog, then turns Rewards.Week() into two parallel lists: the
 * cells to look at and the gifts to hand out. Cell lays out one day, Group wraps one set of gifts,
 * and MysteryBox builds the box for several gifts at once. Nothing here decides which day it is or
 * what is claimed; the buttons call back into DailyGifts for that.
 */
namespace Content.Menus;

/// <summary>The seven daily gifts on one page, and the box that shows what was in a gift.</summary>
static class GiftCalendar
{
    /// <summary>
    /// Cells 270 wide with gaps of 34 put the columns 304 apart, and 244 high with the same gap
    /// puts the rows 278 apart.
    /// </summary>
    const float CellWidth = 270,
        CellHeight = 244,
        Gap = 34;

    /// <param name="sheet">The sheet is always active, so it gets the component that counts the time until the next gift.</param>
    public static DailyGifts Add(SceneObject sheet, SceneObject all)
    {
        // The component comes first because the buttons below bind their calls to it. Its other
        // fields are filled in as the objects they point to are made.
        var gifts = sheet.Add(
            new DailyGifts
            {
                inventory = Rewards.AddInventory(sheet),
                claimSoundEffect = sheet.Source("task_done"),
                inPlaceOfChapter = Rewards.InPlaceOfChapter,
            }
        );
        var dialog = all.Dialog("Gift calendar", "Daily gifts", 1440, 900, Tone.Mint, state: MenuStates.DAILY_REWARD);
        var page = dialog.Page;
        gifts.freeRewardPopup = dialog.Screen;
        dialog.Cross(Call.To(gifts, g => g.Back())).OnEnter();

        // One week feeds both lists, so a day's cell and its gifts have the same index. Changing
        // the order of one list alone would show one gift and give another.
        var week = Rewards.Week();
        gifts.daysDatas = [.. week.Select((day, index) => Cell(page, day, index))];
        gifts.rewardsDay = [.. week.Select(day => new RewardItemsIteration { optionsRewardItemGroup = [.. day.Groups.Select(Group)] })];

        // Both buttons and the note stand in this one spot, so no more than one of them should be
        // visible at a time.
        const float Foot = -350;
        gifts.claimBtn = page.Button("Claim", Tone.Honey, 0, Foot, 420, 112, Key.Enter, Call.To(gifts, g => g.Claim())).Object;
        gifts.claimNextBtn = page.AdButton("Tomorrow's gift now", 0, Foot, 680, 112, Key.V, Call.To(gifts, g => g.ClaimWithWatchVideo()))
            .Offers("DailyGifts")
            .Object;
        gifts.nothingToClaim = page.Note("Come back tomorrow for more!", 46, 0, Foot, 1000, 80).Object;
        gifts.CoinAnimation = all.Burst(Stickers.Coin);
        gifts.StarAnimation = all.Burst(Stickers.Star);
        gifts.mysteryBoxPanel = MysteryBox(all);
        return gifts;
    }

    /// <summary>Coins or stars alone just fly to their counter; several gifts at once are shown on a panel first.</summary>
    static RewardItemGroup Group(RewardItem[] rewards) =>
        new() { rewardItemsList = [.. rewards], displayInSeperatePanel = rewards.Length > 1 };

    static DailyGiftDaysData Cell(SceneObject page, Rewards.Day day, int index)
    {
        // The layout is made for seven days. The first six fill two rows of three, at x -516, -212
        // and 92 and y 159 and -119; index / 3 is a whole-number division, which gives the row.
        // The seventh stands to their right, 522 high, exactly two cells and the gap between them.
        var isLast = index == 6;
        float width = isLast ? 390 : CellWidth,
            height = isLast ? CellHeight * 2 + Gap : CellHeight,
            x = isLast ? 456 : -516 + index % 3 * (CellWidth + Gap),
            y = isLast ? 20 : 20 + (0.5f - index / 3) * (CellHeight + Gap);
        var cell = page.Area($"Day {index + 1}", x, y, width, height);
        var data = cell.Add(
            new DailyGiftDaysData
            {
                locked = cell.Card("Locked", 0, 0, width, height, isLast ? Tone.Plum : Tone.Sky),
                selected = cell.Card("Today", 0, 0, width + 14, height + 14, Tone.Honey),
                tomorrow = cell.Card("Tomorrow", 0, 0, width, height, Tone.Mint),
                claimed = cell.Card("Claimed", 0, 0, width, height, Tone.Locked),
                fadeEffect = cell.Whole("Glow"),
            }
        );
        data.fadeEffect.Add<Sunburst>();
        data.selected.Add<Pops>();
        cell.Word($"Day {index + 1}", Tone.Plum, 36, 0, height / 2 - 32, width - 40, 50);
        var size = isLast ? 340 : 140;
        cell.Show("Gift", day.Picture, 0, 0, size, size);
        cell.Word(day.Says, Tone.Plum, isLast ? 50 : 36, 0, -height / 2 + (isLast ? 60 : 34), width - 24, 60);

        var tick = data.claimed.Card("Tick", width / 2 - 24, height / 2 - 24, 72, 66, Tone.Mint);
        tick.Show("Sign", Signs.Of("tick", Tone.Mint), 0, 0, 76, 76);
        tick.Add<Pops>();
        // A second copy of the day's picture waits hidden on the effects layer, with a tween whose
        // end lies 120 higher.
        data.reward = cell.Show("Rising", day.Picture, 0, 0, 190, 190)
            .Object.On(SheetLayer.Effects)
            .Hidden()
            .Add(new MoveTweenNew { EndPos = new(0, 120, 0) });
        return data;
    }

    /// <summary>
    /// Returns the screen, not the page, because DailyGifts keeps it as mysteryBoxPanel. Its row
    /// holds one reward display, left without picture or words, which the updater gets as
    /// baseReward together with the row.
    /// </summary>
    static SceneObject MysteryBox(SceneObject all)
    {
        var box = all.Dialog("Mystery box", "Look what's inside!", 1280, 720, Tone.Plum, SheetLayer.Question);
        box.Page.Area("Light", 0, 10, 1180, 370).Add<Sunburst>();
        var row = box.Page.Row("Rewards", 0, 10, gap: 30);
        var display = row.Area("Reward", 0, 0, 340, 340);
        var picture = display.Show("Picture", null, 0, 40, 240, 240).Object;
        // Both texts are children of the picture, so they move with it when it pops.
        picture.Add<Pops>();
        picture.Word("", Tone.Tomato, 60, 100, -80, 140, 70);
        picture.Text("", 36, 0, -162, 340, 90);
        box.Screen.Add(new MysteryBoxPanelUpdater { mysteryBoxRewardParent = row, baseReward = display });
        box.Page.Button("Thank you", Tone.Honey, 0, -266, 420, 112, Key.Enter, box.Close).OnEscape();
        return box.Screen;
    }
}
