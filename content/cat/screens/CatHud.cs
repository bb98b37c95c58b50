/*
 * Lays out the screen for the cat's game and puts the managers that drive it on one root object.
 * `Build` makes the canvas and the `UIManager` first, then the buttons that call into those
 * managers, and leaves the strips, the title and the messages to `Tasks`, `Title` and `Messages`.
 * Each piece is stored in a field of the manager that later shows or changes it. `CatPlayer.Build`
 * then gives the mouth buttons their actions and calls `Hiding`. `AddHerPicture` is a separate
 * step that needs the finished `UIManager` and a manager object to hold its camera.
 */
using Content.School;
using Whiskrun;

namespace Content.CatMode;

/// <summary>Everything on the screen while the player is the cat:
/// the task, the buttons for paws and mouth, and her face while she is cross.</summary>
static class CatHud
{
    /// <summary>At this height, a card covers the cat's own nose instead of the floor ahead, where the paw prints are.</summary>
    public const float OverTheNose = -478;

    /// <summary>
    /// The small camera draws into this picture and the frame shows it. Its shape, 384 to 320, is
    /// 1.2, the same as the 420 by 350 at which it is shown, so nothing is stretched.
    /// </summary>
    static readonly RenderPicture herPicture = new(384, 320);

    /// <summary>
    /// The look pad comes out separately because `CatPlayer.Build` takes it as an argument of its
    /// own. The canvas is still hidden on return.
    /// </summary>
    public static UIManager Build(out LookPad pad)
    {
        var root = new SceneObject("Cat screens");
        var hud = Sheets.Sheet("Canvas").Under(root).Hidden().With(new ShowsButtons());
        pad = hud.Whole("Look pad").Add<LookPad>();
        // The managers come before the buttons, because the calls given to the buttons below need
        // `ui.plan`, `ui.tasks` and `ui.dressing` to exist.
        var ui = root.Add(
            new UIManager
            {
                canvas = hud,
                buttons = root.Add(new PawButtons { joyStick = SchoolHud.Stick(hud), crossHair = Crosshair(hud) }),
                tasks = root.Add<TaskStrip>(),
                plan = root.Add<LessonPlan>(),
                lessons = root.Add<LessonSteps>(),
                offers = root.Add<ThingOffers>(),
                dressing = root.Add<Dressing>(),
                settings = root.Add<CatSettings>(),
            }
        );
        var buttons = ui.buttons;
        buttons.jumpButton = Action(
            hud,
            "Jump",
            Signs.Of("jump", Tone.Sky),
            Tone.Sky,
            810,
            -400,
            Key.Space,
            Call.To(buttons, u => u.Jump())
        );
        buttons.scratchBtn = Action(
            hud,
            "Scratch",
            SchoolPictures.Scratch,
            Tone.Plum,
            810,
            -190,
            Key.F,
            Call.To(ui.plan, u => u.EnableScratchImage())
        );
        // `Action` names its picture "Sign", and this lookup relies on that.
        buttons.clawSign = buttons.scratchBtn.Child("Sign")!;
        // The gust has the place and size of the claw sign and starts hidden, so that one button
        // can swap between scratching and blowing.
        buttons.blowSign = buttons.scratchBtn.Show("Gust", CatPictures.Gust, 0, 26, 96, 96).Object.Hidden();
        // `Single` throws unless exactly one label reads "Scratch", so the name given to the
        // button above must change together with this text.
        buttons.scratchText = buttons.scratchBtn.AllInChildren<Label>().Single(label => label.Text == "Scratch");
        // Throw, Pick up and Unlock share one place on the screen and all start hidden, so showing
        // two at once would put one on top of the other. Their actions come from
        // `CatPlayer.Build`, once there is a picker to call.
        buttons.pickItemCanvas = Action(hud, "Throw", SchoolPictures.Throw, Tone.Tomato, 590, -400, Key.Q);
        buttons.pickButton = Action(hud, "Pick up", CatPictures.Paw, Tone.Honey, 590, -400, Key.E);
        buttons.pickButton.Child("Sign")!.Add(new ScaleAnim { transformScale = 1.12f });
        buttons.AbilityButton = Action(hud, "Unlock", CatPictures.Paw, Tone.Mint, 590, -400, Key.V);
        buttons.AbilityButton.Show("Ad", Stickers.Ad, -70, 70, 76, 76);
        // This group holds "Use" here and "Hide" later, so both can be switched off at once.
        buttons.placeButtons = hud.Whole("Places");
        var place = Wide(buttons.placeButtons, "Use");
        place.OnClick.Add(Call.To(buttons, u => u.UsePlace()));
        buttons.placeButton = place.Object;
        // The label is kept because the wording depends on the place, while the button stays the
        // same.
        buttons.placeText = place.InChildren<Label>()!;

        hud.PauseButton(Key.Escape, Call.To(ui, u => u.OpenPausePanel()));
        buttons.HintButton = hud.Sign("Hint", "bulb", Tone.Mint, 870, 455, 96, Key.H, Call.To(ui.tasks, u => u.HintButtonFunction()))
            .Object.Keeps(1, 1);
        // The button has two faces: the advertisement sticker, visible from the start, and the
        // "Free" badge, hidden until a hint costs nothing.
        buttons.HintWithRAd = buttons.HintButton.Show("Ad", Stickers.Ad, -44, 40, 54, 54).Object;
        buttons.HintWithoutRAd = buttons.HintButton.Area("Free", 0, 50, 96, 36).Hidden();
        buttons.HintWithoutRAd.Badge("Free", Tone.Honey, 0, 0, 96, 36);
        buttons.StoreButton = hud.Press("Costumes", Tone.Sky, 735, 455, 96, 96, Key.C, Call.To(ui.dressing, u => u.OpenStoreGP()))
            .Object.Keeps(1, 1);
        buttons.StoreButton.Show("Sign", CatPictures.Clothes, 0, 4, 70, 70);
        // These three fill in fields of managers that already exist, so they can't run before `ui`
        // is made.
        Tasks(ui.tasks, hud);
        Title(ui.tasks, hud);
        Messages(ui, hud);
        return ui;
    }

    /// <summary>The crosshair has a dark rim; otherwise it would be lost on the white tiles.</summary>
    static SceneObject Crosshair(SceneObject hud)
    {
        // The ring is 44 wide on a rim of 52, which leaves 4 dark on each side. The ring is a
        // child of the rim, so hiding the returned object hides both.
        var rim = hud.Show("Crosshair", Round.Aim, 0, 0, 52, 52);
        rim.Color = Tone.Night.WithAlpha(0.55f);
        rim.Object.Show("Ring", Round.Aim, 0, 0, 44, 44);
        return rim.Object;
    }

    static SceneObject Action(SceneObject hud, string name, Picture sign, Tone tone, float x, float y, Key key, params Call[] pressed)
    {
        // The name is both the object's name and the word printed on the button. The button starts
        // hidden, and a caller without `pressed` has to add a click later.
        var button = hud.Press(name, tone, x, y, 160, 160, key, pressed);
        button.ClicksAtOnce = true;
        button.Object.Show("Sign", sign, 0, 26, 96, 96);
        button.Object.Word(name, tone, 30, 0, -38, 150, 40);
        return button.Object.Keeps(1, -1).With(new StaysUncovered()).Hidden();
    }

    /// <summary>A button beside the crosshair, clear of the paw prints ahead.</summary>
    static Button Wide(SceneObject parent, string says, float x = 240, float y = 30)
    {
        // Each wide button answers to the key E, as "Pick up" does, so it matters which of them
        // are visible together.
        var button = parent.Button(says, Tone.Mint, x, y, 330, 84, Key.E);
        button.Object.With(new StaysUncovered()).Hidden();
        return button;
    }

    /// <summary>
    /// "Hide" goes into the group of place buttons, but "Come out" hangs from the canvas itself, so
    /// it can stay on the screen when that group is switched off. `CatPlayer.Build` puts the result
    /// on the cat.
    /// </summary>
    public static HideSystem Hiding(UIManager ui) =>
        // The buttons are low on the screen, because "Hide" is still shown when the cat has
        // just come out of a box, and would otherwise be in the middle of its view.
        new()
        {
            hideButton = Wide(ui.buttons.placeButtons, "Hide", x: 0, y: -350),
            unhideButton = Wide(ui.canvas, "Come out", x: 0, y: -350),
        };

    static void Tasks(TaskStrip tasks, SceneObject hud)
    {
        // The texts here are empty at first, and the fields let `TaskStrip` fill them in later.
        var strip = tasks.mainObjective = hud.Strip("Task", -460, 445, 620, 124).Keeps(-1, 1).With(new StaysUncovered());
        tasks.objectiveText = strip.Text("", 36, 0, 4, 550, 108);
        tasks.objectiveText.Object.Add(new FadeGroup { TakesPointer = false });
        tasks.remaningTask = strip.Badge("", Tone.Plum, -235, -70, 130, 44);
        tasks.tick = strip.Show("Done", Stickers.Star, 295, -40, 96, 96).Object.With(new Pops()).Hidden();
        var side = tasks.sideQuestObjective = hud.Strip("Side quests", -660, 255, 520, 110).Keeps(-1, 1).With(new StaysUncovered());
        // The two lines are 42 high and 44 apart, so they fit into the strip's 110 without
        // touching.
        tasks.sideQuestObjectiveText = side.Text("", 28, 0, 22, 470, 42);
        tasks.sideQuestObjectiveText2 = side.Text("", 28, 0, -22, 470, 42);
        // This announcement covers the task strip exactly.
        // The strip already shows the new task, which would otherwise be on the screen twice.
        var news = tasks.newObjectiveToast = hud.Strip("News", -460, 445, 620, 124)
            .Keeps(-1, 1)
            .With(new Pops())
            .With(Fleeting(3))
            .Hidden();
        news.Badge("New task!", Tone.Mint, -190, -70, 220, 52);
        tasks.newObjectiveText = news.Text("", 36, 0, 4, 550, 108);
    }

    /// <summary>The level's name, shown for the first few seconds.</summary>
    static void Title(TaskStrip tasks, SceneObject hud)
    {
        var title = tasks.titleCard = hud.Area("Title", 225, 410, 760, 170).Keeps(0, 1).With(new Pops()).With(Fleeting(2.5f)).Hidden();
        // The headings are added to lists, not assigned, so other screens can show the level's
        // number and title as well.
        tasks.levelNumbers.Add(title.Heading("", 44, 0, 70, 600, 60, Tone.Plum));
        tasks.levelTitles.Add(title.Heading("", 84, 0, -10, 720, 120));
    }

    /// <summary>
    /// Each call makes a new component, because one can't be shared between objects. The title
    /// stays for 2.5 seconds, the news for 3 and the good wishes for 7.
    /// </summary>
    static Whiskrun.DestroyWithDelay Fleeting(float seconds) => new() { waitToDestroy = seconds };

    static void Messages(UIManager ui, SceneObject hud)
    {
        ui.plan.BestOfLuckText = hud.Heading("", 46, 0, 300, 1000, 80, Tone.Mint);
        ui.plan.BestOfLuckText.Object.With(Fleeting(7)).With(new StaysUncovered()).Hidden();
        var bubble = hud.Strip("Guide", 290, 440, 700, 150).Keeps(0, 1).With(new StaysUncovered()).Hidden();
        bubble.Add<FadeGroup>();
        // The arrow is looked up each time it is wanted, because the trail's target changes during
        // play. No target, a target without an arrow, or an arrow that isn't active all give null.
        bubble.Add(new Screens.LetsHerBeSeen { Arrow = () => ui.tasks.trail.Target is { arrow: { Active: true } arrow } ? arrow : null });
        bubble.Show("Biscuit", CatPictures.Dog.Sticker(), -350, -10, 190, 190);
        ui.guide = ui.Object.Add(
            new badStundent.BullDogInstructions { ChatBubbleParent = bubble, text = bubble.Text("", 36, 15, 0, 520, 140) }
        );

        // The toast has its own sheet under the manager's object, not under the canvas, so it can
        // still be seen while the canvas is hidden. It starts transparent instead of hidden, and
        // takes no pointer, so an invisible strip doesn't swallow clicks.
        var toast = Sheets.Sheet("Cat toast", SheetLayer.Toast).Under(ui.Object).Strip("Strip", 0, OverTheNose, 760, 92);
        toast.Add(new FadeGroup { Alpha = 0, TakesPointer = false });
        toast.Add<StaysUncovered>();
        ui.toast = toast.Add(new badStundent.Toast { toast_Text = toast.Text("", 38, 0, 0, 700, 84) });

        // This overlay is also outside the canvas, so "Caught!" can show when the buttons are
        // gone.
        var dazed = ui.caughtOverlay = Sheets.Sheet("Caught", SheetLayer.Overlay).Under(ui.Object).Hidden();
        dazed.Heading("Caught!", 150, 0, -430, 1400, 200, Tone.Tomato).Object.Add<Pops>();
    }

    public static void AddHerPicture(UIManager ui, SceneObject manager)
    {
        var lens = manager.Part("Her small camera").Hidden();
        // The mask takes in all layers but the player's. `CatPlayer` puts the paws, the muzzle and
        // the landing sign on that layer, so none of them gets into her picture.
        lens.Add(
            new Camera
            {
                Target = herPicture,
                DrawsEvery = 3,
                LayerMask = ~Layers.Mask(Constant.LAYER.PLAYER),
            }
        );
        var frame = ui.buttons.herPicture = ui
            .canvas.Area("Her picture", 700, 166, 440, 370)
            .Keeps(1, 1)
            .With(new Pops())
            .With(new StaysUncovered())
            .Hidden();
        // The view leaves a margin of 10 on each side of the frame, which the border then covers.
        // The border takes no pointer, so it doesn't block a press.
        frame.Show("View", herPicture, 0, 0, 420, 350);
        frame.Area("Border", 0, 0, 440, 370).Add(new Photo { TakesPointer = false });
        ui.buttons.temper = frame.Bar("Temper", 0, -205, 400, 36, Tone.Tomato);
        frame.Show("Cross", SchoolPictures.Angry, -205, -201, 70, 70);
        // The camera and the frame both start hidden. This component sits on the frame and holds
        // the camera's viewfinder, which ties the two together.
        frame.Add(new Whiskrun.SecondaryCam { cam = lens.Add(new Viewfinder { isForPunchlines = false }) });
    }
}
