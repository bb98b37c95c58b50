/*
 * Checks the in-game HUD by pressing keys and buttons or calling the HUD directly, then reading
 * which objects are active, faded or usable. xUnit builds a new instance for every case, so the
 * constructor gives each one a fresh hub, its HUD and a table of menu states that starts in
 * GAMEPLAY. Most effects need game time, which a test lets run with Pass before it looks.
 * Time.Scale, Sound.IsPaused, HUD.isJumped and Constant.CurrLevel are static and so belong to no
 * single HUD.
 */
using static HUDElementsID;

namespace Tests;

/// The HUD, exactly as the game builds it for a level.
public class HudTests : Playing
{
    readonly HUD hud;

    public HudTests()
    {
        hud = PlaceHub().mhud;
        // Each menu state names the one it returns to: settings lead to the pause menu, the pause
        // menu to gameplay. GAMEPLAY names itself and has no back button.
        Place<BackButtonHandler>(b =>
        {
            b.currentState = MenuStates.GAMEPLAY;
            b.statesData =
            [
                new() { state = MenuStates.GAMEPLAY, previousState = MenuStates.GAMEPLAY },
                new()
                {
                    state = MenuStates.PAUSE_MENU,
                    previousState = MenuStates.GAMEPLAY,
                    backButton = hud.PauseScreen.InChildren<ButtonClickEvent>(),
                },
                new()
                {
                    state = MenuStates.SETTINGS,
                    previousState = MenuStates.PAUSE_MENU,
                    backButton = hud.Object.Child("Settings")!.InChildren<ButtonClickEvent>(),
                },
            ];
        });
        Pass(0.1f);
    }

    /// <summary>
    /// The expected text is the names of the visible objects in sorted order. STARPANEL and
    /// CROSSHAIR turn on none of the ten that are watched, hence the empty string. ALL_ELEMENTS
    /// shows all ten even when it stands between two others.
    /// </summary>
    [Theory]
    [InlineData(new[] { NONE }, "")]
    [InlineData(new[] { STARPANEL, CROSSHAIR }, "")]
    [InlineData(new[] { STORE_BUTTON }, "Stars")]
    [InlineData(new[] { Tickets_BTN }, "Energy")]
    [InlineData(new[] { TOUCH_PAD, JOYSTICK }, "Look pad, Stick")]
    [InlineData(new[] { CROUCH_BTN, ALL_ELEMENTS, HINTS_BTN }, "Crouch, Drop, Energy, Foot, Jump, Look pad, Pause, Stars, Stick, Use")]
    public void A_lesson_leaves_only_its_controls(HUDElementsID[] elements, string seen)
    {
        hud.ShowUIElements([.. elements]);
        // The tray is judged by its Canvas, as its object can be active while nothing is drawn.
        // With the canvas off a null takes its place, which the filter below drops.
        SceneObject?[] all =
        [
            hud.interactButton.Object,
            hud.dropItemBtn.Object,
            hud.crouchBtn.Object,
            hud.jumpBtn.Object,
            hud.JoyStick,
            hud.touchControls.Object,
            hud.pauseBtn,
            hud.energyPanel,
            hud.economystarspanel,
            hud.InventoryTrayCanvas.Get<Canvas>()!.Enabled ? hud.InventoryTrayCanvas : null,
        ];
        Assert.Equal(seen, string.Join(", ", all.Where(o => o is { Active: true }).Select(o => o!.Name).Order()));
        // With several elements the first one becomes the mode, so the last row expects CROUCH_BTN
        // and not ALL_ELEMENTS.
        Assert.Equal(elements[0], hud.hudMode);
    }

    [Fact]
    public void A_key_that_he_knows_needs_no_button_until_he_frees_the_pointer()
    {
        float Seen() => Shown(hud.jumpBtn);
        Pass(0.5f);
        Assert.Equal(1, Seen());
        // Both keys get the same three presses, so the difference afterwards comes from the
        // buttons: jump fades to 0 and run stays at 1.
        for (var i = 0; i < 3; i++)
        {
            Hand.Press(Key.Space);
            Hand.Press(Key.LeftShift);
            Pass(0.5f);
        }
        Assert.Equal(0, Seen());
        // A player who is being chased must not have to remember the key for running.
        Assert.Equal(1, Shown(hud.runBtn));
        Hand.Press(Key.Tab);
        Pass(0.5f);
        Assert.Equal(1, Seen());

        // A button without a FadeGroup counts as fully visible.
        static float Shown(Button button) => button.Get<FadeGroup>()?.Alpha ?? 1;
    }

    [Fact]
    public void Escape_pauses_and_goes_on_and_the_house_stands_still_until_then()
    {
        Hand.Press(Key.Escape);
        Pass(0.6f);
        Assert.Equal((true, 0f, true), (hud.PauseScreen.Active, Time.Scale, Sound.IsPaused));
        Assert.False(hud.InventoryTrayCanvas.Get<Canvas>()!.Enabled);
        Assert.Null(Hand.Find("Jump"));

        // This press arrives while Time.Scale is 0 and must be handled all the same.
        Hand.Press(Key.Escape);
        Pass(0.6f);
        Assert.Equal((false, 1f, false), (hud.PauseScreen.Active, Time.Scale, Sound.IsPaused));
        Assert.NotNull(Hand.Find("Jump"));
        Assert.True(hud.InventoryTrayCanvas.Get<Canvas>()!.Enabled);

        // The buttons do the same as the keys.
        Hand.Press("Pause");
        Pass(0.6f);
        Hand.Press("Keep sneaking");
        Pass(0.3f);
        Assert.False(hud.PauseScreen.Active);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_restored_window_is_paused_but_no_film_is_and_escape_works_after_both(bool isFilm)
    {
        // Inactive HUD items stand for a running film. Coming back to the window then opens no
        // pause page, so there is nothing to resume, and the items must be active again before
        // Escape is tried.
        hud.HUDITems.Active = !isFilm;
        Session.Pause(true);
        Session.Pause(false);
        Assert.Equal(!isFilm, hud.PauseScreen.Active);
        if (!isFilm)
            hud.PauseScreen.Get<PauseScreen>()!.OnResumePressed();
        hud.HUDITems.Active = true;
        Pass(0.6f);
        Hand.Press(Key.Escape);
        Pass(0.3f);
        Assert.True(hud.PauseScreen.Active);
    }

    [Fact]
    public void Somebody_who_spoke_goes_on_after_the_pause_and_others_stay_silent()
    {
        var clip = new AudioClip("line", 5, () => []);
        Speech Speaker() => Place<AudioSource>().Object.Add<Speech>();
        Speech talks = Speaker(),
            silent = Speaker();
        // This speaker has a clip but was stopped before the pause. Resuming must restart those
        // that the pause interrupted, not everyone who has a clip.
        silent.Say(clip);
        silent.Stop();
        talks.Say(clip);
        Pass(0.2f);
        hud.OnPausePressed();
        // No time passes between the call and the check, so speech has to stop within
        // OnPausePressed itself. The same holds for resuming.
        Assert.False(talks.IsSpeaking);
        hud.PauseScreen.Get<PauseScreen>()!.OnResumePressed();
        Assert.Equal((true, false), (talks.IsSpeaking, silent.IsSpeaking));
    }

    [Fact]
    public void The_jump_button_works_while_it_is_held_but_not_once_it_is_taken_away()
    {
        HUD.isJumped = true;
        Hand.Hold(Key.Space);
        Pass(0.1f);
        // The stale isJumped set above is cleared within 0.1 s, while the held key keeps IsJump
        // true. Hiding the HUD items then ends the jump at once, although Space is still down.
        Assert.Equal((true, false), (HUD.IsJump, HUD.isJumped));
        hud.ToggleHudItems(false);
        Assert.False(HUD.IsJump);
    }

    [Fact]
    public void An_emptied_pocket_can_not_be_pressed()
    {
        // The button array and the HUD methods share one zero-based index, so slot 2 is the third
        // pocket.
        var pocket = hud.inventoryTrayButtons[2]!;
        hud.AddItemToHud(2, new Picture("thing", 4, 4, () => new byte[64]), false);
        Assert.True(pocket.IsUsable);
        hud.RemoveItemFromHud(2);
        Assert.Equal((false, hud.hudSprites.inventoryPrimitiveSprite), (pocket.IsUsable, pocket.Get<Image>()!.Picture));
    }

    [Fact]
    public void The_settings_close_before_the_pause_and_are_kept()
    {
        hud.OnPausePressed();
        Pass(0.6f);
        Hand.Press("Settings");
        Pass(0.6f);
        var speed = World.Find<SensitivitySlider>()!.Get<Slider>()!;
        speed.Value = 3;
        Hand.Press(Key.Escape);
        Pass(0.6f);
        // The first Escape closes just the settings: the pause page is still up, time still
        // stands, and the slider's 3 is already stored. The second one resumes the game.
        Assert.Equal((true, 0f, 3f), (hud.PauseScreen.Active, Time.Scale, PreferenceManager.GetTouchSensitivityValue()));
        Hand.Press(Key.Escape);
        Pass(0.3f);
        Assert.Equal(1, Time.Scale);
    }

    /// <summary>
    /// The offer needs both a second play and the level's permission; either one alone leaves the
    /// film without a button.
    /// </summary>
    [Theory]
    [InlineData(1, true, false)]
    [InlineData(2, true, true)]
    [InlineData(2, false, false)]
    public void A_player_who_knows_the_opening_film_may_skip_it(int plays, bool allowed, bool offered)
    {
        Constant.CurrLevel = 1;
        var level = Place<LevelData>(l => l.canSkipeCinematic = allowed);
        var hub = GameManager.Instance!;
        hub.enemyAI = Place<EnemyAI>();
        hub.wayPointMovement.isCameraEnlarged = true;
        hub.levelSpawner = new() { currentLevelObject = level };
        Pass(0.1f);
        // Level 1 is counted at index 0. The count is set after the 0.1 s in which the placed
        // objects start, so their start-up can't replace it.
        hub.enemyAI.levelPlayIterations[0] = plays;
        var film = hud.Assistant.Get<Assistant>()!;
        film.Run(film.CheckCinematicSkipButtonStatus(1));
        // The button has to appear between 0.9 and 1.2 s after the check begins, so a player sees
        // no offer at the very start.
        Pass(0.9f);
        Assert.Null(Hand.Find("Skip"));
        Pass(0.3f);
        Assert.Equal(offered, Hand.Find("Skip") != null);
    }
}
