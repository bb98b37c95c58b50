/*
 * Checks layout, pointer and key handling, and the values of controls on a canvas in a 1280 x 720
 * window. Widgets are built by Box and Button, input comes from Hand or straight from Input.Feed,
 * and Play runs the game loop so that input and layout take effect. Layout is counted in units of
 * a canvas 1920 wide with Y upwards, the pointer in window pixels with Y downwards, so here one
 * unit is 2/3 of a pixel. The screen size is shared state, so Dispose restores it before ending
 * the session.
 */
namespace Tests;

/// Where widgets are, which of them gets the pointer, and which values the controls have.
public class WidgetTests : IDisposable
{
    readonly SceneObject canvas = new("canvas");

    public WidgetTests()
    {
        Session.Begin([], []);
        Screen.Width = 1280;
        Screen.Height = 720;
        canvas.Add<Canvas>();
        World.Place(canvas);
    }

    public void Dispose()
    {
        Screen.Width = 1280;
        Screen.Height = 720;
        Session.End();
    }

    /// <summary>
    /// Places a widget relative to its parent; keepWorldPose is false so that the given numbers
    /// count from there. The callback runs after position and size are set and may override them.
    /// </summary>
    static SceneObject Box(SceneObject parent, string name, Vector2 at, Vector2 size, Action<Rect>? more = null)
    {
        var made = new SceneObject(name);
        made.Add<Rect>(r =>
        {
            r.AnchoredPosition = at;
            r.SizeDelta = size;
            more?.Invoke(r);
        });
        made.SetParent(parent, keepWorldPose: false);
        return made;
    }

    /// <summary>
    /// The list gets the name once for each click, so its count is the number of clicks.
    /// </summary>
    static (SceneObject, List<string>) Button(SceneObject parent, string name, Vector2 at, Vector2 size, Key key = Key.None)
    {
        var made = Box(parent, name, at, size);
        var heard = new List<string>();
        made.Add(new Button { Key = key }).OnClick.AddListener(() => heard.Add(name));
        return (made, heard);
    }

    /// <summary>
    /// Waits until Hand has played out its input, then runs the extra steps. With nothing to play
    /// it still runs one step, which the tests use to let the layout catch up.
    /// </summary>
    static void Play(int steps = 1)
    {
        while (Hand.IsBusy)
            GameLoop.Step();
        for (var i = 0; i < steps; i++)
            GameLoop.Step();
    }

    static Vector2 At(SceneObject widget) => new(widget.LocalPosition.X, widget.LocalPosition.Y);

    [Fact]
    public void Anchors_keep_to_the_edges_of_the_window_and_offsets_to_the_parent()
    {
        // Half the canvas is 960 by 540. Pivot and anchors sit in the upper right corner, so -40
        // and -30 give 920 and 510.
        var corner = Box(canvas, "corner", new(-40, -30), new(92, 92), r => r.AnchorMin = r.AnchorMax = r.Pivot = new(1, 1));
        var strip = Box(
            canvas,
            "strip",
            default,
            default,
            r =>
            {
                r.AnchorMin = new(0, 0);
                r.AnchorMax = new(1, 0);
                r.OffsetMin = new(100, 10);
                r.OffsetMax = new(-100, 60);
            }
        );
        Assert.Equal(new(920, 510), At(corner));
        // Stretched from edge to edge: 1920 - 100 - 100 = 1720 wide, 60 - 10 = 50 high.
        Assert.Equal(new(1720, 50), strip.Get<Rect>()!.Size);

        // A 4:3 window keeps the reference width and shows more above and below.
        Screen.Width = 960;
        Screen.Height = 720;
        Play();
        // 960 pixels for 1920 units make the scale 0.5 and the canvas 720 / 0.5 = 1440 high, so
        // the upper edge is at 720 and the corner at 690. The strip's middle is at -720 + 35 =
        // -685.
        Assert.Equal(new(920, 690), At(corner));
        Assert.Equal(new(0, -685), At(strip));
        // The corner's middle is at (874, 644) units, which is (960 + 874) * 0.5 = 917 pixels from
        // the left and (720 - 644) * 0.5 = 38 from the top.
        Assert.Equal(new(917, 38), WidgetLayer.MiddleOf(corner)!.Value);
    }

    [Fact]
    public void A_widget_stays_where_it_was_last_put_by_place_or_by_anchor()
    {
        var foot = Box(canvas, "foot", default, default, r => r.AnchorMin = r.AnchorMax = r.Pivot = new(0.5f, 0));
        var tray = Box(foot, "tray", new(0, 20), new(600, 100));
        Assert.Equal(new(0, 20), At(tray));

        // A place written directly has to be taken over into AnchoredPosition; otherwise the next
        // layout would put the tray back to 20.
        tray.LocalPosition = new(0, 52, 0);
        Play();
        Assert.Equal(new(0, 52), At(tray));
        Assert.Equal(new(0, 52), tray.Get<Rect>()!.AnchoredPosition);

        tray.Get<Rect>()!.AnchoredPosition = new(5, 60);
        Assert.Equal(new(5, 60), At(tray));

        var copy = tray.Clone(foot);
        // The clone's own layout must repeat the last position, not the one the tray was built
        // with.
        Play();
        Assert.Equal(new(5, 60), At(copy));
    }

    [Fact]
    public void The_topmost_widget_gets_the_pointer_and_a_panel_blocks_what_is_under_it()
    {
        var (low, lowHeard) = Button(canvas, "low", default, new(200, 100));
        var (_, highHeard) = Button(canvas, "high", new(80, 0), new(100, 100));
        // The two overlap between 30 and 100 in X, but the middle of low, at 0, is free, so each
        // press reaches its own button.
        Hand.Press("low");
        Hand.Press("high");
        Play();
        Assert.Equal((1, 1), (lowHeard.Count, highHeard.Count));

        var panel = Box(canvas, "panel", default, new(900, 600));
        panel.Add<Image>();
        Play();
        // Find looks for a widget the pointer can reach, so a covered one is not found, and Press
        // throws instead of pressing the panel.
        Assert.Null(Hand.Find("low"));
        Assert.Throws<InvalidOperationException>(() => Hand.Press("low"));

        // An image or a group that doesn't take the pointer lets it through.
        panel.Get<Image>()!.TakesPointer = false;
        Assert.NotNull(Hand.Find("low"));
        panel.Get<Image>()!.TakesPointer = true;
        // The image takes the pointer again, so here it is the group alone that lets it through.
        panel.Add<FadeGroup>().TakesPointer = false;
        Assert.NotNull(Hand.Find("low"));

        canvas.Get<Canvas>()!.Enabled = false;
        Assert.Null(Hand.Find("low"));
        // Click acts without the pointer, so it works even on a canvas that is switched off.
        low.Get<Button>()!.Click();
        Assert.Equal(2, lowHeard.Count);
    }

    [Fact]
    public void A_click_needs_press_and_release_on_the_same_button_and_listeners_may_change_during_it()
    {
        var (made, heard) = Button(canvas, "one", default, new(200, 100));
        var button = made.Get<Button>()!;
        var middle = (Vector2)WidgetLayer.MiddleOf(made)!;
        // The button reaches 100 units, about 67 pixels, to each side of its middle, so the
        // release 300 pixels away is outside.
        Hand.Drag(middle, middle + new Vector2(300, 0));
        Play();
        Assert.Empty(heard);

        // The first press calls the listener added in Button, then this one, which swaps the list
        // during the call. The listener it adds is heard only from the next press on, hence one
        // and then new.
        button.OnClick.AddListener(() =>
        {
            button.OnClick.RemoveAllListeners();
            button.OnClick.AddListener(() => heard.Add("new"));
        });
        Hand.Press("one");
        Play();
        Hand.Press("one");
        Play();
        Assert.Equal(["one", "new"], heard);
        // Needs the namespace because the method Button of this class hides the type here.
        Assert.Same(button, Engine.Button.LastPressed);

        button.IsUsable = false;
        Hand.Press(made);
        Play();
        Assert.Equal(2, heard.Count);
    }

    [Theory]
    [InlineData(0.98f)]
    [InlineData(0.02f)]
    public void A_held_button_sinks_and_still_hears_the_release_at_its_edges(float height)
    {
        var (made, heard) = Button(canvas, "one", default, new(200, 100));
        made.Get<Button>()!.Sinks = 12;
        Box(made, "words", default, new(200, 100)).Add(new Label { Text = "One" });
        Play();
        var middle = (Vector2)WidgetLayer.MiddleOf(made)!;
        // Half the button's height in pixels, 50 * 720 / 1080 = 33.3. A height of 0.98 puts the
        // pointer 0.96 * 33.3 = 32 above the middle, 0.02 as far below.
        var half = 50 * Screen.Height / 1080f;
        // The pointer stays in place for 5 steps while the button sinks. 12 units are 8 pixels, so
        // the upper edge drops to about 25 above the middle and leaves the pointer at 32 outside,
        // yet the release must count.
        Hand.Drag(middle + new Vector2(0, half - 2 * half * height), middle + new Vector2(0, half - 2 * half * height), steps: 5);
        Play();
        Assert.Equal(["one"], heard);
    }

    [Fact]
    public void A_key_presses_the_topmost_button_that_can_be_reached()
    {
        // Both listen to Enter and don't overlap, so it is the order of creation that puts high on
        // top.
        var (_, lowHeard) = Button(canvas, "low", default, new(200, 100), Key.Enter);
        var (high, highHeard) = Button(canvas, "high", new(400, 0), new(200, 100), Key.Enter);
        Play();
        Hand.Press(Key.Enter);
        Play(2);
        Assert.Equal((0, 1), (lowHeard.Count, highHeard.Count));

        high.Active = false;
        Hand.Press(Key.Enter);
        Play(2);
        Assert.Equal((1, 1), (lowHeard.Count, highHeard.Count));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_page_that_comes_up_over_a_held_button_keeps_it_from_acting(bool byKey)
    {
        var (low, heard) = Button(canvas, "low", default, new(200, 100), Key.E);
        Play();
        // Fed directly because the page has to come up between press and release.
        Input.Feed(InputKind.PointerTo, (Vector2)WidgetLayer.MiddleOf(low)!);
        Input.Feed(byKey ? InputKind.KeyDown : InputKind.PointerDown, Key.E);
        Play(2);
        Assert.True(low.Get<Button>()!.IsHeld);

        Box(canvas, "page", default, new(900, 600)).Add<Image>();
        Input.Feed(byKey ? InputKind.KeyUp : InputKind.PointerUp, Key.E);
        Play(2);
        // The release arrives when the button is covered: it must end the hold without a click.
        Assert.Empty(heard);
        Assert.False(low.Get<Button>()!.IsHeld);
    }

    [Fact]
    public void Of_two_answers_within_one_step_only_the_first_counts()
    {
        var page = Box(canvas, "page", default, new(900, 600));
        var (no, noHeard) = Button(page, "no", default, new(200, 100), Key.Enter);
        var (_, yesHeard) = Button(page, "yes", new(300, 0), new(200, 100), Key.V);
        // Answering no hides the page, and the yes button with it, before the release of V is
        // handled.
        no.Get<Button>()!.OnClick.AddListener(() => page.Active = false);
        Play();
        // Both keys go down before either comes up, so neither answer is complete until the
        // releases, and Enter's comes first.
        foreach (var kind in (ReadOnlySpan<InputKind>)[InputKind.KeyDown, InputKind.KeyUp])
        {
            Input.Feed(kind, Key.Enter);
            Input.Feed(kind, Key.V);
        }
        Play(3);
        Assert.Equal((1, 0), (noHeard.Count, yesHeard.Count));
    }

    [Fact]
    public void The_stick_reads_keys_and_drags_and_nothing_while_it_is_hidden()
    {
        var tray = Box(canvas, "controls", default, new(300, 300));
        var group = tray.Add<Canvas>();
        var stick = Box(tray, "stick", default, new(200, 200)).Add<Joystick>();
        Play();
        Hand.Hold(Key.W);
        Play();
        Assert.Equal((0, 1), (stick.Horizontal, stick.Vertical));

        group.Enabled = false;
        // Read without a step in between, so hiding has to count at once. W stays held throughout,
        // which is why the value is back as soon as the group is on.
        Assert.Equal(0, stick.Vertical);
        group.Enabled = true;
        Assert.Equal(1, stick.Vertical);
        stick.Object.Active = false;
        Assert.Equal(0, stick.Vertical);
        stick.Object.Active = true;
        Hand.LetGo(Key.W);
        Play();

        var middle = (Vector2)WidgetLayer.MiddleOf(stick.Object)!;
        Input.Feed(InputKind.PointerTo, middle);
        Input.Feed(InputKind.PointerDown);
        // Puts the press and the move into different steps, so the drag starts from the middle.
        Input.Feed(InputKind.NextStep);
        // 200 pixels are 300 units, well beyond the stick's edge at 100, so the value is held at
        // 1.
        Input.Feed(InputKind.PointerTo, middle + new Vector2(200, 0));
        Play();
        Assert.Equal((1, 0), (stick.Horizontal, stick.Vertical));
        Input.Feed(InputKind.PointerUp);
        Play();
        Assert.Equal(0, stick.Horizontal);
    }

    [Theory]
    [InlineData("nothing", true)]
    [InlineData("pad hidden", false)]
    [InlineData("view held", false)]
    [InlineData("time stands still", false)]
    [InlineData("panel over it", false)]
    [InlineData("button over it", true)]
    [InlineData("Tab", false)]
    [InlineData("Alt held", false)]
    [InlineData("focus lost", false)]
    public void The_pointer_is_captured_only_while_it_may_turn_the_view(string what, bool captured)
    {
        var pad = Box(
                canvas,
                "pad",
                default,
                default,
                r =>
                {
                    // Anchored to opposite corners with no offsets, the pad fills the window.
                    r.AnchorMin = default;
                    r.AnchorMax = Vector2.One;
                }
            )
            .Add<LookPad>();
        Play();
        // Captured to begin with, so each case below tests just its one change.
        Assert.True(Input.IsCaptured);

        if (what == "pad hidden")
            pad.Object.Active = false;
        if (what == "view held")
            pad.TurnsView = false;
        if (what == "time stands still")
            Time.Hold(pad, 0);
        // An image over the pad ends the capture, while the plain button in the next case does
        // not.
        if (what == "panel over it")
            Box(canvas, "panel", default, new(740, 560)).Add<Image>();
        if (what == "button over it")
            Box(canvas, "button", default, new(292, 88)).Add<Button>();
        if (what == "Tab")
            Hand.Press(Key.Tab);
        if (what == "Alt held")
            Hand.Hold(Key.LeftAlt);
        if (what == "focus lost")
            Input.Feed(InputKind.FocusLost);
        Play(2);
        Assert.Equal(captured, Input.IsCaptured);
    }

    class Looker : Component
    {
        public LookPad Pad = null!;
        public float Yaw;

        /// <summary>
        /// The factor repeats the DegreesPerStep that the test gives the pad, so Yaw adds up
        /// degrees; change both together.
        /// </summary>
        protected override void OnStep() => Yaw += Pad.Horizontal * 10;
    }

    [Fact]
    public void The_view_turns_as_far_as_the_mouse_moved_and_the_picture_at_once()
    {
        var pad = Box(canvas, "pad", default, new(1000, 800)).Add<LookPad>();
        pad.DegreesPerStep = new(10);
        var looker = canvas.Add(new Looker { Pad = pad });
        Play(2);
        for (var i = 0; i < 20; i++)
        {
            Input.Feed(InputKind.PointerBy, new Vector2(10, 0));
            // Yaw has only the movement of finished steps. TurnAhead, given no rotation, yields
            // the turn from input not yet stepped; together they must match all pixels moved so
            // far, (i + 1) * 10.
            var drawn = looker.Yaw + Turn.Signed(Turn.Angles(LookPad.TurnAhead(Quaternion.Identity)).Y);
            Assert.Equal((i + 1) * 10 * pad.PerPixel * 10, drawn, 3);
            GameLoop.Step();
        }
        Assert.True(pad.IsTouched);
        // The pad stays touched for a while after the last movement. Once that is over the total
        // is still just 20 * 10 = 200 pixels, so nothing is lost or added at the end.
        Play(12);
        Assert.False(pad.IsTouched);
        Assert.Equal(200 * pad.PerPixel * 10, looker.Yaw, 3);
    }

    [Fact]
    public void A_drag_over_a_button_in_a_list_scrolls_and_does_not_click()
    {
        var view = Box(canvas, "view", default, new(400, 300));
        // Hangs from the upper edge of the view: 900 high in a view of 300 leaves 600 to scroll.
        // At.Y is 1 at the top and 0 at the bottom.
        var list = Box(view, "list", default, new(400, 900), r => r.AnchorMin = r.AnchorMax = r.Pivot = new(0.5f, 1));
        var scroll = view.Add(new ScrollView { Inside = list });
        var (item, heard) = Button(list, "item", new(0, 400), new(300, 80));
        Play();
        Assert.Equal(1, scroll.At.Y);

        var middle = (Vector2)WidgetLayer.MiddleOf(item)!;
        // 100 pixels upwards are 150 units, a quarter of the 600, which would bring At.Y to about
        // 0.75.
        Hand.Drag(middle, middle - new Vector2(0, 100));
        Play(40);
        Assert.Empty(heard);
        Assert.True(scroll.At.Y < 0.9f);

        scroll.At = default;
        Play();
        // At the bottom the item lies outside the view, where the pointer must not find it.
        Assert.Null(Hand.Find("item"));
        Assert.Equal(0, scroll.At.Y);
    }

    [Fact]
    public void One_toggle_of_a_group_is_on_and_a_slider_reports_only_real_changes()
    {
        var toggles = Enumerable
            .Range(0, 3)
            .Select(i => Box(canvas, $"t{i}", new(i * 100 - 500, 0), new(80)).Add(new Toggle { Group = "g" }))
            .ToList();
        toggles[0].IsOn = true;
        // The toggles share a group name, so switching the third on must switch the first off.
        Hand.Press(toggles[2].Object);
        Play();
        Assert.Equal([false, false, true], toggles.Select(t => t.IsOn));

        var slider = Box(canvas, "slider", new(0, 200), new(400, 40)).Add(new Slider { Max = 10 });
        var told = 0;
        slider.OnChanged.AddListener(() => told++);
        // 0 is the value it has already, and 10 the value it got when 20 was cut to Max, so only
        // the line between them reports a change.
        slider.Value = 0;
        slider.Value = 20;
        slider.Value = 10;
        Assert.Equal((10, 1), (slider.Value, told));
        // The press lands in the middle of the slider, at half of Max.
        Hand.Press(slider.Object);
        Play();
        Assert.Equal(5, slider.Value, 1);
    }

    [Fact]
    public void Children_are_arranged_and_the_parent_grows_with_them()
    {
        var row = Box(canvas, "row", default, default);
        row.Add(
            new Arrange
            {
                Gap = 10,
                FitsItself = true,
                Padding = new(20),
            }
        );
        var boxes = Enumerable.Range(0, 3).Select(i => Box(row, $"b{i}", default, new(100, 50))).ToList();
        Play();
        // 3 * 100 + 2 * 10 of gaps + 2 * 20 of padding = 360, and 50 + 2 * 20 = 90. Neighbours are
        // 100 + 10 = 110 apart.
        Assert.Equal(new(360, 90), row.Get<Rect>()!.Size);
        Assert.Equal([-110, 0, 110], boxes.Select(b => b.LocalPosition.X));

        boxes[1].Active = false;
        Play();
        // The hidden child takes neither room nor gap, so the two left stand 110 apart around the
        // middle.
        Assert.Equal([-55f, 55f], [boxes[0].LocalPosition.X, boxes[2].LocalPosition.X]);
    }

    [Fact]
    public void Arrow_keys_walk_from_button_to_button_and_the_pointer_takes_over_again()
    {
        var (_, left) = Button(canvas, "left", new(-300, 0), new(200, 100));
        var (_, main) = Button(canvas, "main", new(0, -200), new(200, 100), Key.Enter);
        var (right, rightHeard) = Button(canvas, "right", new(300, 20), new(200, 100));
        var slider = Box(canvas, "slider", new(300, 300), new(300, 40)).Add<Slider>();
        Play();

        // The first press of an arrow key only selects the button that Enter would press anyway.
        foreach (var key in new[] { Key.Up, Key.Up, Key.Right, Key.Enter })
        {
            Hand.Press(key);
            Play(2);
        }
        // Enter presses the selected button, right, and not main, although Enter is main's own
        // key.
        Assert.Equal((0, 0, 1), (left.Count, main.Count, rightHeard.Count));
        Assert.True(right.Get<Button>()!.IsPointedAt);

        Hand.Press(Key.Up);
        Play();
        // Up has moved to the slider, where the right arrow changes the value by 0.1 instead of
        // moving on.
        Hand.Press(Key.Right);
        Play();
        Assert.Equal(0.1f, slider.Value, 3);

        // The window's corner is clear of the widgets. Moving the pointer ends the selection, so
        // Enter goes to main by its key again.
        Input.Feed(InputKind.PointerTo, new Vector2(5, 5));
        Play();
        Hand.Press(Key.Enter);
        Play(2);
        Assert.Single(main);
    }
}
