/*
 * Builds the screen for play and returns the UIManager that ties it together. `Build` makes the
 * canvas, hud, look pad and extras first, because the UIManager's initialiser stores them. Then it
 * wires what needs the finished `ui`, such as the pause call, the ring of the long look and, last,
 * the messages. The lessons, menus and offers hang their own parts on this UIManager and its
 * controls, so `Build` has to run before their `Add` methods. Positions count from the middle of
 * the parent, with y going up.
 */
using badStundent;

namespace Content.School;

/// <summary>Everything on the screen during play at school: the joystick, the crosshair, the action buttons, and short messages.</summary>
static class SchoolHud
{
    const float BesideTasks = 280,
        LineHeight = 108;

    public static UIManager Build(out Joystick stick, out LookPad pad)
    {
        var root = new SceneObject("School screens");
        var canvas = Sheets.Sheet("Canvas").Under(root);
        var hud = canvas.Whole("Hud").On(SheetLayer.Screen).Hidden();
        pad = hud.Whole("Look pad").Add<LookPad>();
        stick = Stick(hud);
        var extras = hud.Whole("Extras");

        // Pick up, Use and Open share the place at x = 560 and the key E, and Throw and Scratch
        // share the place at 790, so two of a group shown together would cover each other. All but
        // Scratch start hidden. Scratch lies in `extras` and disappears when a lesson hides those.
        var ui = root.Add(
            new UIManager
            {
                canvas = canvas,
                hud = hud,
                lookRegion = pad.Object,
                gameplayUI = extras,
                objectiveOverlay = canvas.Whole("Objectives").On(SheetLayer.Screen).Hidden(),
                controls = root.Add(
                    new HandControls
                    {
                        crosshair = hud.Show("Crosshair", Round.Aim, 0, 0, 54, 54),
                        offerText = hud.Heading("", 44, 560, -250, 480, 70, Tone.Plum),
                        pickBtn = Action(hud, "Pick up", Signs.Of("hand", Tone.Honey), Tone.Honey, 560, Key.E).Hidden(),
                        interactionButton = Action(hud, "Use", Signs.Of("gear", Tone.Mint), Tone.Mint, 560, Key.E).Hidden(),
                        environmentInteractionButton = Action(hud, "Open", Signs.Of("hand", Tone.Mint), Tone.Mint, 560, Key.E).Hidden(),
                        throwBtn = Action(hud, "Throw", SchoolPictures.Throw, Tone.Tomato, 790, Key.Q).With(new PressedByClick()).Hidden(),
                        slapBtn = Action(extras, "Scratch", SchoolPictures.Scratch, Tone.Sky, 790, Key.F),
                        hurtOverlay = canvas.Whole("Hurt").Hidden(),
                    }
                ),
                lessons = root.Add<FirstLessons>(),
                tasks = root.Add<TaskPages>(),
                offers = root.Add<PowerUpOffers>(),
                settings = root.Add<SchoolSettings>(),
                miniGame = root.Add<MiniGameFlow>(),
                temper = root.Add<TemperMeter>(),
                adQuestion = canvas.AdQuestion(""),
                noThanksAdScreen = canvas.Curtain(),
            }
        );
        ui.controls.offerText.Object.Keeps(1, -1).ShowsArrowsThrough().Name = "Offer";
        // The picture goes on the overlay itself, which exists only now that the controls are
        // built. It covers the whole screen, so it must not take the pointer from the buttons and
        // the look pad below.
        ui.controls.hurtOverlay!.Add(
            new HurtOverlay
            {
                myImage = ui.controls.hurtOverlay.Add(
                    new Image
                    {
                        Picture = Flashes.Hurt,
                        Stretches = true,
                        TakesPointer = false,
                    }
                ),
            }
        );
        // The pause button isn't in `extras`, because lessons hide those, and the player may want to pause during a lesson, too.
        ui.pauseButton = hud.PauseButton(Key.Escape, Call.To(ui, u => u.OpenPausePanel())).Object;
        // The crosshair's place at 0, 0 is only its start. From here on LiesOnTheAim moves it
        // halfway to the aimed point in each frame, and back towards the middle when he isn't
        // aiming.
        ui.controls.crosshair.Object.Add<LiesOnTheAim>();
        ui.controls.pickBtn.Add(new badStundent.ScaleAnim { Enabled = false });
        // The label is found by the word that `Action` wrote on it, so renaming the "Open" button
        // means changing this word too.
        ui.controls.environmentInteractionText = ui
            .controls.environmentInteractionButton!.AllInChildren<Label>()
            .Find(word => word.Text == "Open");
        ui.controls.slapBtn.Get<Button>()!.OnClick.Add(Call.To(ui.lessons, u => u.EnableScratchImage()));
        // The area has no size of its own. It only holds the ring and the ad sign, so that both
        // appear and disappear together.
        ui.miniGame.rAD = hud.Area("Long look", 0, 0, 0, 0).Hidden();
        ui.miniGame.rADFiller = ui.miniGame.rAD.Show("Ring", Round.Arc, 0, 0, 110, 110);
        ui.miniGame.rADFiller.Fill = FillKind.Round;
        ui.miniGame.rADIcon = ui.miniGame.rAD.Show("Ad", Stickers.Ad, 90, 40, 80, 80).Object;
        Messages(ui);
        return ui;
    }

    public static Joystick Stick(SceneObject hud) => Screens.GameplayHud.StickAt(hud, -740, -320).Add<FloatingJoystick>();

    /// <summary>Makes a widget see-through while it covers the arrow that the player is following, or what he can take or use now.</summary>
    public static SceneObject ShowsArrowsThrough(this SceneObject widget) =>
        widget
            .With(new FadeGroup())
            .With(new Screens.LetsHerBeSeen { Arrow = ShownArrow, Thing = () => ObjectPicker.instance?.Offered?.Object });

    /// <summary>
    /// Passed on as a method, not as a value, so that the current arrow is looked up at each call.
    /// Without a HintManager the answer is null.
    /// </summary>
    static SceneObject? ShownArrow() => badStundent.HintManager.instance?.ShownArrow;

    /// <summary>
    /// Makes a button in the lower right corner that differs from the others only in `x`, as its
    /// height on the screen is fixed at -380. It is visible when returned, so a caller who wants it
    /// later has to hide it. `name` is also the word on the button.
    /// </summary>
    public static SceneObject Action(SceneObject parent, string name, Picture sign, Tone tone, float x, Key key)
    {
        var button = parent.Press(name, tone, x, -380, 170, 170, key).Object.Keeps(1, -1).With(new StaysUncovered());
        button.Show("Sign", sign, 0, 26, 116, 116);
        // Leaves room for the key cap on the button's lower edge.
        button.Word(name, tone, 30, 0, -40, 160, 40);
        return button.ShowsArrowsThrough();
    }

    /// <summary>A line of text beside the tasks and below the guide's bubble, where it hides neither the tasks nor the child.</summary>
    public static SceneObject Advice(SceneObject sheet, string says, int line = 0) =>
        Screens.Lessons.Card(sheet, says, BesideTasks, 300 - line * LineHeight);

    static void Messages(UIManager ui)
    {
        ui.controls.sandPitToast = Message("This sandpit needs a firecracker.");
        ui.controls.microwaveToast = Message("Find something metal to put in.");
        ui.controls.vendingMachineToast = Message("A screwdriver would do it.");
        ui.controls.waterSlideToast = Message("With soap it would be much faster.");
        ui.controls.rockingHorseToast = Message("This saddle needs some glue.");
        ui.controls.confettiLauncherToast = Message("It needs confetti. Lots of it.");
        ui.controls.keyApplicationToast = Message("Locked. Find the key!");
        ui.controls.customHintToast = ui.canvas.Whole("About the arrow").With(new FadeGroup { TakesPointer = false }).Hidden();
        // Two fade groups are nested here: the outer one fades the whole message, and the inner
        // one lets the card turn see-through over the arrow without changing the outer one's
        // alpha.
        var aboutArrow = Advice(ui.controls.customHintToast, "Follow the arrow!", line: 1).With(new FadeGroup());
        aboutArrow.Add(new Screens.LetsHerBeSeen { Arrow = ShownArrow });
        // The card stays switched on inside its hidden parent, so showing the message only takes
        // switching on the parent.
        aboutArrow.Active = true;
        ui.controls.customItemApplyToast = Message("Done! Now stand back and watch.");
        ui.controls.customAdNotLoadedToast = Message("No ad just now. Try again later.");

        // This toast has a sheet of its own on the toast layer, at y = 300 - 108 = 192. It is
        // active but starts with alpha 0, so it can't be seen until its alpha is raised.
        var toast = Sheets.Sheet("School toast", SheetLayer.Toast).Under(ui.Object).Strip("Strip", BesideTasks, 300 - LineHeight, 760, 92);
        toast.Add(new FadeGroup { Alpha = 0, TakesPointer = false });
        toast.Add(new badStundent.Toast { toast_Text = toast.Text("", 40, 0, 0, 700, 84) });

        SceneObject Message(string says) => Advice(ui.canvas, says, line: 1).With(new FadeGroup { TakesPointer = false });
    }
}
