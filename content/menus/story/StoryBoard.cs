/*
 * Builds the story board in two versions that differ in their layer and in the call that follows
 * the last page. Build makes a window with a scrolling strip, the caption, the dots and the
 * buttons, and hands them to one Paging script along with the pictures and words from StoryPages.
 * The button at the end opens Question, where a click on a child answers WhoDares and then runs
 * the calls that leave the story.
 */
using Content.Pictures;

namespace Content.Menus;

/// <summary>The story before the first level: four pictures in an album, and the question of who sneaks in.</summary>
static class StoryBoard
{
    [Template("Popups/StoryBoard")]
    static SceneObject InTheCareer() => Build(SheetLayer.Dialog, paging => Call.To(paging, p => p.Continue()));

    /// <summary>The story as shown after the teaser mode, over the curtain that has fallen on that mode's room.</summary>
    [Template("Popups/StoryBoardTeaserMode")]
    static SceneObject AfterTheTeaser() => Build(SheetLayer.Notice, paging => Call.To(paging, p => p.ContinueInTeaserMode()));

    /// <summary>
    /// The way onwards comes as a function, because the Paging that it must call is only made in
    /// here.
    /// </summary>
    static SceneObject Build(SheetLayer layer, Func<Paging, Call> goOn)
    {
        const float Width = StoryPages.Width,
            Height = StoryPages.Height;
        var board = Dialogs.Shade(null, "Story board", layer);
        board.Active = true;
        Scenes.Backdrop.Add(board);
        var paging = board.Add(
            new Paging
            {
                story = board,
                Pages = StoryPages.All.Length,
                StoryImages = [.. StoryPages.All.Select(page => page.Picture)],
                dialogue = [.. StoryPages.All.Select(page => page.Says)],
            }
        );

        // The border is a sibling of the window and not part of the strip, so it stays in place
        // while the pages scroll.
        var photo = board.Area("Photo", 0, 124, Width, Height);
        var window = photo.Area("Window", 0, 0, Width, Height);
        photo.Whole("Border").Add(new Photo { Border = 20 });
        paging.PageWith = window.Get<Rect>()!;
        paging.Scroll_Rect = window.Area("Strip", 0, 0, Width, Height).Get<Rect>()!;
        // Anchors and pivot all sit at the middle of the left edge, so at x = 0 the strip begins
        // where the window does, and it grows to the right when it is made wider.
        paging.Scroll_Rect.AnchorMin = paging.Scroll_Rect.AnchorMax = paging.Scroll_Rect.Pivot = new(0, 0.5f);
        // The order matters: of these two components, the first gets the mouse wheel.
        window.Add(new DragScrollRect { paing = paging });
        window.Add(
            new ScrollView
            {
                Inside = paging.Scroll_Rect.Object,
                MovesAcross = true,
                MovesUp = false,
                OnMoved = new(Call.To(paging, p => p.OnScroll())),
            }
        );
        paging.DummyImage = board.Show("Page", null, 0, 0, Width, Height).Object.Hidden();
        paging.refObj = board.Strip("Caption", 0, -306, 1440, 130).Text("", 44, 0, 0, 1340, 120);

        paging.Button_Rect = board.Row("Dots", 0, -442, gap: 20).Get<Rect>()!;
        var dot = board.Show("Dot", Round.Disc, 0, 0, 52, 52).Object.Hidden();
        // The click goes to a ButtonAction on the dot itself, so the dot does not need to know its
        // page here.
        dot.Add(new Button { OnClick = new(Call.To(dot.Add<ButtonAction>(), a => a.CallParentFunction())) });
        paging.DummyToggleButton = dot;

        board.Sign("Previous", "back", Tone.Plum, -680, -442, 104, Key.Escape, Call.To(paging, p => p.JumpToPreviousPage()));
        paging.nextPageBtn = board
            .Button("Next", Tone.Honey, 570, -442, 340, 112, Key.Enter, Call.To(paging, p => p.JumpToNextPage()))
            .Object;
        // Shares the Enter key and nearly the same spot with the Next button, so only one of the
        // two may be active at a time.
        var ends = board.Button("Let's go!", Tone.Honey, 550, -442, 380, 112, Key.Enter);
        paging.continueBtn = ends.Object;
        // The question is built right here, together with the calls for its cards. The button
        // itself only switches it on, so the story goes on after a child is chosen and not before.
        ends.OnClick = new(Call.Switch(Question(board, layer, goOn(paging), Call.To(paging, p => p.OnCancelBtn())), true));
        return board;
    }

    /// <summary>Both children stand ready, and the one that the player clicks sneaks in at once.</summary>
    static SceneObject Question(SceneObject board, SheetLayer layer, params Call[] begins)
    {
        const float Width = 620,
            Height = 760;
        var screen = board.Shade("Who dares?", layer, color: Color.Clear);
        Scenes.Backdrop.Add(screen);
        var asks = screen.Add<WhoDares>();
        screen.Heading("Who dares?", 130, 0, 436, 1200, 170, Tone.Plum);
        // The layout is made for two children: index 0 gives x = -350 and index 1 gives 350. Cards
        // 620 wide then leave a gap of 80 between them.
        foreach (var (index, (name, says, tone)) in PlayerPage.Children.Index())
        {
            // The answer stands first in the list, ahead of the calls that leave the story, so
            // that the choice is known when they run.
            var card = screen
                .Press(
                    name,
                    Tone.Cream,
                    (index * 2 - 1) * 350,
                    -76,
                    Width,
                    Height,
                    Key.D1 + index,
                    [Call.To(asks, a => a.Answer(index)), .. begins]
                )
                .Object;
            card.Get<Tile>()!.Corner = 44;
            var child = card.Showpiece(Snapshots.Cheering[index].Sticker(), 0, 90, Width - 50, Height - 230, tone);
            // The children are so large that they stick out of their cards, with their feet behind their names.
            var size = child.Object.Get<Rect>()!;
            // At 690 the child is 70 wider than its card, which makes 35 on each side.
            size.SizeDelta = new(690);
            size.AnchoredPosition = new(0, -28);
            // Added after the child, so that the name covers its feet.
            card.Heading(name, 96, 0, -216, Width - 60, 120, tone);
            card.Note(says, 34, 0, -310, Width - 80, 60);
            card.Add(new Pops { FromBelow = 60 });
        }
        return screen;
    }
}
