/*
 * Builds the task list of the school and hands its parts to the managers that run it. Add first
 * makes the HintManager with its arrows, because the hint buttons call it, then one strip for each
 * hint key, and last the page for finished tasks and the offer of a flying item. Nothing here
 * decides when a task is done: the widgets are stored in fields of the UIManager, and much of what
 * is built starts hidden until other code shows it.
 */
using badStundent;
using Content.Screens;
using static Content.Levels.LevelWords;

namespace Content.School;

/// <summary>The tasks in the corner, their page, and the two ways to get help with them.</summary>
static class SchoolTasks
{
    /// <summary>
    /// The number of keys is also the number of strips and of lines on the page, and a key's index
    /// is the row that TakeHint gets. A fourth key would put a line at 185 - 3 * 128 = -199, on top
    /// of the experience bar at -205.
    /// </summary>
    static readonly Key[] hintKeys = [Key.D1, Key.D2, Key.D3];

    public static void Add(UIManager ui, badStundent.GameManager hub)
    {
        // Kept in a variable because the HintManager needs both the arrow and the OffscreenMarker
        // on it, which Marks has put there by then.
        var arrow = TurnsHimRound.Marks(Effects.Arrow(120, "Hint arrow").Under(hub.Object)).Hidden();
        var hints = hub.Object.Add(
            new badStundent.HintManager
            {
                adQuestion = ui.canvas.AdQuestion("Then an arrow leads you to what you need."),
                arrow = arrow,
                atTheEdge = arrow.Get<OffscreenMarker>()!,
                victimArrow = TurnsHimRound.Marks(Effects.Arrow(120, "Victim arrow").Under(hub.Object)).Hidden(),
                slapToast = SchoolHud
                    .Advice(ui.hud, "Step up close, and press F to scratch.", line: 1)
                    .With(new badStundent.DisableMeWithDelay { delayBeforeDisable = 4 }),
            }
        );
        foreach (var (row, key) in hintKeys.Index())
        {
            // The rows are at 455, 337 and 219. Strips 96 high at steps of 118 leave gaps of 22.
            var strip = ui
                .objectiveOverlay.Strip("Task", -500, 455 - row * 118, 540, 96)
                .Keeps(-1, 1)
                .With(new StaysUncovered())
                .ShowsArrowsThrough()
                .Hidden();
            var says = strip.Text("", 31, -36, 0, 420, 88);
            // Each pass of a foreach has its own row, so each button keeps its own number. A plain
            // for loop would share one variable, and all the buttons would pass 3.
            var hint = strip.Sign("Hint", "bulb", Tone.Mint, 236, 4, 70, key, Call.To(hints, h => h.TakeHint(row)));
            // The hint button works even right after a page has closed, because she may be coming for him.
            hint.ClicksAtOnce = true;
            hint.Object.Add<FadeGroup>();
            var forAd = hint.Object.Show("Ad", Stickers.Ad, -34, 30, 44, 44).Object;
            ui.tasks.objectivesList.Add(
                new()
                {
                    objective = strip,
                    objectiveTxt = says,
                    hint = hint,
                    forAd = forAd,
                    free = hint.Object.Word("Free", Tone.Mint, 26, -22, 34, 80, 36).Object.Hidden(),
                }
            );
            // Only an empty field is filled, so the button of the first row stays here when the
            // later rows come by.
            ui.hintButtonTaskOne ??= hint.Object;
        }
        Page(ui);
        FlyingItem(ui, hub.Object.Add<FlyingInventoryManager>());
    }

    /// <summary>The page is at one side of the screen, so that the prank can still be seen beside it.</summary>
    static void Page(UIManager ui)
    {
        // The shade is clear, so it doesn't darken the scene beside the page.
        var screen = ui.tasks.mainTaskPanel = ui.canvas.Shade("Task done", SheetLayer.Offer, color: Color.Clear).With(new Cinema());
        screen.Add<StopsTheClock>();
        var page = screen.Panel("Page", 640, 0, 560, 800, Tone.Mint).Keeps(1, 0).With(new Pops { FromBelow = 60 });
        var tasks = ui.tasks.mainTaskHandler = screen.Add(
            new MainTaskHandler
            {
                heading = page.Heading("", 84, 0, 312, 480, 110, Tone.Mint),
                container = page.Whole("Lines"),
                fillerImage = page.Bar("Experience", 20, -205, 400, tone: Tone.Sky),
                fillerText = page.Word("", Tone.Sky, 28, 20, -204, 300, 40),
                completeDescriptionColor = Tone.Mint.Deep,
                taskColor = Color.White,
            }
        );
        page.Show("Star", Stickers.Star, -200, -202, 80, 80);
        // The lines are at 185, 57 and -71. The last one ends at -131, just above the star and the
        // experience bar.
        for (var row = 0; row < hintKeys.Length; row++)
        {
            var line = tasks.container.Area("Line", 0, 185 - row * 128, 500, 120);
            // Reward and Done share one place, so Done starts hidden and, being larger, covers the
            // other when it is shown.
            tasks.objectivesList.Add(
                new()
                {
                    bg = line,
                    description = line.Text("", 30, 0, 26, 490, 56),
                    filler = line.Bar("Progress", -30, -26, 380, 36),
                    task = line.Word("", Tone.Plum, 26, -30, -25, 300, 36),
                    xp = line.Show("Reward", Stickers.NoStar, 205, -24, 62, 62).Object,
                    completed = line.Show("Done", Stickers.Star, 205, -24, 76, 76).Object.Hidden(),
                }
            );
        }
        var next = page.Button("Continue", Tone.Honey, 0, -310, 380, 104, Key.Enter).OnEscape();
        ui.lessons.TaskTutorail = Lessons.PointAt(next.Object.Area("Hand", 130, -40, 170, 170)).Hidden();
        ui.levelCompleteCutscene = screen.Whole("Level done").Hidden();
        ui.levelCompleteCutscene.Whole("Confetti").Add<Confetti>();
        ui.levelCompleteCutscene.Heading("Lesson done!", 150, -300, 330, 1100, 200).Object.Add<Pops>();
        // Added only now because the call needs the button itself, which can't be named while it
        // is still being made.
        next.OnClick.Add(Call.To(ui.tasks, u => u.CloseMainTaskPanel(next.Object)));
    }

    static void FlyingItem(UIManager ui, FlyingInventoryManager flying)
    {
        var offer = ui.controls.flyingInventory = ui.gameplayUI.Area("Flying item", 830, 130, 200, 200).Keeps(1, 0).Hidden();
        offer.Show("Wings", Screens.HudStickers.Wings, 0, 20, 260, 260);
        // Fetch and Take have the same place, size and key, and FreeWithoutAds is given both of
        // them. Only Fetch gets its call here; Take is passed on through the controls.
        var forAd = offer.Press("Fetch", Tone.Mint, 0, 0, 120, 120, Key.I, Call.To(flying, f => f.GetFlyingInventoryItem())).Object;
        forAd.Show("Ad", Stickers.Ad, -56, 54, 60, 60);
        ui.controls.flyingInventoryButton = offer.Press("Take", Tone.Mint, 0, 0, 120, 120, Key.I);
        // Has no picture yet, since the item on offer isn't known here.
        ui.controls.flyingInventoryIcon = offer.Show("Item", null, 0, 6, 100, 100);
        offer.Add(new FreeWithoutAds { ForAd = forAd, Free = ui.controls.flyingInventoryButton.Object });
    }
}
