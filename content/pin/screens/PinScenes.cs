/*
 * Builds the objects of the splash, the menu and the puzzle scene, each in a method that returns
 * the scene's top objects. All three start from the same Stage and add the Keepers, which are made
 * only if they don't exist yet; the splash and the menu also share the logo and the posing troupe.
 * Gameplay gathers its managers on one "Rules" object and ties them together through References.
 * Its order matters: the people must exist before the liquid is laid over them, and the spawner
 * before the Hud, which fills one of its fields.
 */
using Content.Scenes;
using static PullTheString.Cutouts;

namespace PullTheString;

/// <summary>The three scenes of the pull-the-pin game: its splash, its menu, and the one in which all puzzles are played.</summary>
static class PinScenes
{
    [Scene(Utilities.SplashScene)]
    static IEnumerable<SceneObject> Splash()
    {
        var stage = Stage();
        var troupe = Troupe(stage);
        var sheet = Sheets.Portrait("Splash");
        Logo(sheet);
        var bar = sheet.Bar("Bar", 0, -700, 760, 60);
        // Welcome gets the bar's parent, so that the whole bar can give way to the panel and not
        // only its filling.
        sheet.Add(new SplashRaveZedAve { LoadingBarFiller = bar, welcome = PinPopups.Welcome(sheet, troupe, bar.Object.Parent!) });
        sheet.Add<GAHandler>();
        // The spread runs Keepers to its end here, so its checks for existing managers are made
        // after the rest of the scene is built.
        return [.. Keepers(), stage, sheet];
    }

    [Scene(Utilities.MenuScene)]
    static IEnumerable<SceneObject> Menu()
    {
        var stage = Stage();
        Troupe(stage);
        var sheet = Sheets.Portrait("Menu");
        Logo(sheet);
        var menu = sheet.Add<MainMenuHandler>();
        // Turns the window upright as it wakes, and gives the Back sign its way out through Leave.
        var leave = sheet.Add<UprightWindow>();
        sheet.Sign("Back", "back", Tone.Plum, -440, 860, 116, Key.Escape, Call.To(leave, l => l.Leave())).Object.Keeps(-1, 1);
        // ShowsCoins compares the amount in each frame and rewrites the label only when it has
        // changed.
        PinPopups.Coins(sheet).Object.Add<ShowsCoins>();
        sheet.Button("Play", Tone.Honey, 0, -520, 640, 170, Key.Enter, Call.To(menu, m => m.OnButtonPressed("Play")));
        Door(-270, "Puzzles", "LevelScreen", "bulb", Tone.Sky, Key.L);
        Door(0, "Rooms", "Customization", "eye", Tone.Tomato, Key.B);
        Door(270, "Settings", "Settings", "gear", Tone.Mint, Key.O);
        return [.. Keepers(), stage, sheet];

        // The name is what the player reads, while the button string is what MainMenuHandler
        // receives: "Puzzles" sends "LevelScreen" and "Rooms" sends "Customization".
        void Door(float x, string name, string button, string sign, Tone tone, Key key)
        {
            sheet.Sign(name, sign, tone, x, -750, 140, key, Call.To(menu, m => m.OnButtonPressed(button)));
            sheet.Word(name, Tone.Plum, 44, x, -896, 260, 60);
        }
    }

    [Scene(Utilities.GameplayScene)]
    static IEnumerable<SceneObject> Gameplay()
    {
        var rules = new SceneObject("Rules");
        var stage = Stage();
        // The camera is taken while the stage has only one; LiquidSheet adds a second later.
        var references = rules.Add(
            new References
            {
                mainCamera = stage.InChildren<Camera>()!,
                charactersList = [.. Enum.GetValues<Characters>().Where(who => who != Characters.NONE).Select(PinPeople.Newer)],
                Environments =
                [
                    .. BoardPictures.Wallpapers.Select(paper =>
                        stage.Cutout(paper, BoardPictures.Width, Depth.Wallpaper, Board.Middle).Object
                    ),
                ],
            }
        );
        // Only the first wallpaper starts visible. The range needs at least one wallpaper and
        // would fail on an empty list.
        foreach (var other in references.Environments[1..])
            other.Active = false;
        references.gameplayManager = rules.Add<GameplayManager>();
        // The random lines start switched off and are turned on below, when the teacher is shown.
        references.TeacherDialogueHandler_ = rules.Add(
            new TeacherDialogueHandler
            {
                randomlyPlayDialogues = false,
                dialogues = Clips("vorla_mutter", "vorla_hum_1", "vorla_hm", "vorla_hum_2", "vorla_strict"),
            }
        );
        rules.Add(new GameManager_Old { panelwaitTime = 2.6f });
        rules.Add<AudioSource>();
        rules.Add(
            new AudioManagerRaveZedAve { teacherDialouges = Clips("vorla_laugh_mean", "vorla_laugh"), GameSounds = Clips("level_start") }
        );
        // The list is indexed by the enum's number. Enum.GetValues sorts by value and NONE is left
        // out, so this finds the right person only while the values up to TEACHER count from 0
        // without a gap. The flag is set before the first line is asked for.
        references
            .charactersList[(int)Characters.TEACHER]
            .WhenShown(
                Call.Set(references.TeacherDialogueHandler_, t => t.randomlyPlayDialogues, true),
                Call.To(references.TeacherDialogueHandler_, t => t.PlayRandomDialogue())
            );
        // Has to follow the references, because it adds a part to each person in their list.
        LiquidSheet(stage, references.charactersList);

        var sheet = Sheets.Portrait("Puzzle");
        // The spawner comes first, because Hud writes the label with the level's number into it.
        references.spawner = rules.Add(Spawner(sheet));
        references.hudHandler = Hud(sheet, references.spawner, rules.Add<UIManager>());
        return [.. Keepers(), rules, stage, .. references.charactersList, sheet];
    }

    /// <summary>The objects that outlive the scenes of the mode. Whichever scene is loaded first adds them.</summary>
    static IEnumerable<SceneObject> Keepers()
    {
        foreach (var lasting in Lasting.Things(Content.AdsOf.Pin))
            yield return lasting;
        // Without this check, each scene of the mode would add another set of managers.
        if (GameStateManager.Instance == null)
        {
            var states = new SceneObject("Pin states");
            states.Add<GameStateManager>();
            states.Add(new MenusManager { menusData = PinPopups.ByState });
            yield return states;
        }
        // Checked apart from the states, because the sounds are destroyed when the player leaves
        // the mode. On his return they may be missing while the states are still there.
        if (SoundsManager.Instance == null)
            yield return Sounds();
    }

    /// <summary>
    /// Music, effects and speech have an audio source each, so that starting one doesn't replace
    /// the clip of another. Only the music loops.
    /// </summary>
    static SceneObject Sounds()
    {
        var sounds = new SceneObject("Pin sounds");
        var manager = sounds.Add(
            new SoundsManager
            {
                bgMusicAudioSource = sounds.Add(new AudioSource { Clip = Clip("music_pins"), Loop = true }),
                soundEffectAudioSource = sounds.Add<AudioSource>(),
                dialoguesAudioSource = sounds.Add<AudioSource>(),
                gameplayAudioClip = Clip("music_pins"),
                soundClipsData =
                [
                    new(SoundClipName.BUTTON_CLICK, Clip("ui_pop")),
                    new(SoundClipName.PIN_PULLED, Clip("pin_pull")),
                    new(SoundClipName.ITEM_DROPPED, Clip("thud_body")),
                    new(SoundClipName.PRANK_SUCCESS, Clip("task_done")),
                    new(SoundClipName.BLAST, Clip("explosion")),
                    new(SoundClipName.LEVEL_COMPLETE, Clip("win_fanfare")),
                    new(SoundClipName.LEVEL_FAILED, Clip("fail_jingle")),
                    new(SoundClipName.PIN_LOCKED, Clip("pin_locked")),
                    new(SoundClipName.COINS, Clip("coin")),
                ],
            }
        );
        // Sits on the sounds because they outlast a change of scene. Once the active scene is none
        // of the mode's own, it turns the window back and calls OnLeft, which here destroys the
        // sound manager.
        sounds.Add(new UprightWindow { OnLeft = new(Call.To(manager, m => m.DestroySoundManagr())) });
        return sounds;
    }

    // -- the picture

    /// <summary>The camera, the light, and her house far behind.</summary>
    static SceneObject Stage()
    {
        var stage = new SceneObject("Stage");
        var eye = stage.Part("Camera", depth: Depth.Camera);
        // The tag marks this as the main camera, as against the one for the liquids.
        eye.Tag = "MainCamera";
        eye.Add(new Camera { FlatHeight = 12 });
        stage.Add(
            new Sky
            {
                Sun = new(24, 22),
                SunStrength = 1.1f,
                Exposure = 1.3f,
                Material = new() { Picture = BoardPictures.Houses[0].Picture },
            }
        );
        var house = stage.Cutout(BoardPictures.Houses[0].Picture, 10, Depth.House);
        // The backgrounds keep the order of Houses, because RoomPicker stores an index into that
        // order. White leaves the pictures untinted.
        stage.Add(
            new ChangeHouseBG
            {
                renderer = house,
                houseBackgrounds = [.. BoardPictures.Houses.Select(room => new HouseBGData(room.Picture, Color.White))],
            }
        );
        return stage;
    }

    /// <summary>The liquids are drawn behind the people, and again, half transparent, in front of each of them,
    /// so that somebody in a liquid can still be seen.</summary>
    static void LiquidSheet(SceneObject stage, SceneObject[] people)
    {
        // One material serves the sheet behind the people and the pieces in front of them, so both
        // show the same liquid.
        var liquid = new Material("Liquid") { Kind = SurfaceKind.Liquid, TwoSided = true };
        foreach (var person in people)
        {
            // Hangs on the person's "Worn" part and so moves along with it. Each person in the
            // list must have a part of that name.
            var wet = person.Child("Worn")!.Part("Wet", new(0, -0.6f), Depth.Wet);
            wet.LocalScale = new(1.5f, 2.4f, 1);
            wet.Add(
                new Model
                {
                    Mesh = Square,
                    Material = liquid,
                    Opacity = 0.42f,
                    CastsShadow = false,
                }
            );
        }
        // Sees the drops and draws into a target of its own. Its order of -1 puts it before the
        // main camera, so the picture of the liquid is ready when the sheet is drawn.
        var eye = stage
            .Part("Liquid camera", depth: Depth.Camera)
            .Add(
                new Camera
                {
                    SeesDrops = true,
                    Order = -1,
                    Target = new(1, 1),
                }
            );
        var sheet = stage.Part("Liquids", Board.Middle, Depth.Liquid);
        // Leaves 0.8 of a cell free on each side of the board: ten columns would give a sheet 8.4
        // cells wide.
        sheet.LocalScale = new((Board.Columns - 1.6f) * Board.Cell, (Board.Rows - 1.6f) * Board.Cell, 1);
        sheet.Add(
            new Model
            {
                Mesh = Square,
                Material = liquid,
                CastsShadow = false,
            }
        );
        sheet.Add(new ResizeQuadEffectController { EffectCamera = eye });
    }

    static void Logo(SceneObject sheet)
    {
        sheet.Heading("Pull the", 150, 0, 690, 900, 190, Tone.Plum);
        var word = sheet.Heading("PIN!", 270, 0, 490, 900, 320, Tone.Honey);
        word.Color = Tone.Honey.Light;
        word.Foot = Tone.Honey.Face;
        word.Object.Add<Pops>();
    }

    /// <summary>The whole game in one picture: a hive on a pin over the Dame, and two children who can't wait.</summary>
    static SceneObject Troupe(SceneObject stage)
    {
        var troupe = stage.Part("Troupe");
        PinPeople.Posing("Vorla", "nails", new(0, -2.43f), 1.5f, 180).SetParent(troupe);
        PinPeople.Posing("Jory", "child_laugh", new(-2, -2.5f), 1.5f, 150).SetParent(troupe);
        PinPeople.Posing("Welna", "child_idle", new(2, -2.5f), 1.5f, 205).SetParent(troupe);
        // The shadows stand at the same three x positions as the people above, so move both
        // together.
        foreach (var x in (float[])[-2, 0, 2])
        {
            var shadow = troupe.Cutout(Toys.Cloud, 1.6f, Depth.Furniture, new(x, -2.47f));
            // Flattens the round cloud to a quarter of its height, so that it looks like a shadow
            // on the floor.
            shadow.Object.LocalScale *= new Vector3(1, 0.25f, 1);
            shadow.Material!.Tint = Tone.Night.WithAlpha(0.3f);
        }
        // The picture has a margin at both ends, which is added to the length of 3 before scaling.
        // The pin itself is thus 4.2 wide whatever the margin.
        troupe.Cutout(BoardPictures.Pin(3, Tone.Honey), (3 + 2 * BoardPictures.PinMargin) * 1.4f, Depth.Pin, new(0, 0.95f));
        troupe.Cutout(Toys.Hive, 1.25f, Depth.Thing, new(0, 1.5f)).Object.Add(new Sways { Stretch = 0.03f, Pace = 12 });
        // The bees start from the middle of the hive, at the same point (0, 1.5).
        troupe.Part("Bees", new(0, 1.5f)).Stream(Toys.Bee, Color.White, 6, 0.22f, 0.7f, wide: 1.2f).Spread = 180;
        return troupe;
    }

    // -- the widgets of a puzzle

    static HUDRavezedAve Hud(SceneObject sheet, LevelSpawnerRaveZedAve spawner, UIManager levels)
    {
        var all = sheet.Whole("Hud");
        var hud = all.Add(new HUDRavezedAve { canvasGroup = all.Add<FadeGroup>() });
        all.Sign("Pause", "pause", Tone.Plum, -446, 868, 112, Key.Escape, Call.To(hud, h => h.OnPausePressed()));
        // This label belongs to the spawner and not to the Hud, although it is drawn here.
        spawner.LevelNo = all.Heading("", 74, -55, 868, 380, 110);
        hud.coinsTxt = PinPopups.Coins(all);
        all.Sign("Again", "again", Tone.Sky, -308, 868, 112, Key.R, Call.To(levels, l => l.ReloadLevel()));

        hud.objectiveObj = all.Strip("Goal", 0, 724, 980, 92);
        hud.objectiveObj.Get<Strip>()!.HasTapes = false;
        // The strip with the goal starts hidden; the Hud keeps it and its text to fill and show.
        hud.objectiveObj.Active = false;
        hud.objectivesText = hud.objectiveObj.Text("", 48, 0, 0, 930, 84);
        hud.objectivesText.Wraps = false;
        // The same handler as in the menu, so "LevelScreen" and "Settings" are sent from a puzzle
        // just as they are from there.
        var menu = all.Add<MainMenuHandler>();
        all.Button("Puzzles", Tone.Sky, -370, -880, 250, 84, Key.L, Call.To(menu, m => m.OnButtonPressed("LevelScreen")));
        // The name is read once, when the component starts, and stays empty if the scene has no
        // Verdict.
        all.Word("", Tone.Plum, 48, 70, -884, 560, 80).Object.Add(new TellsOfLevel { Tells = TellsOfLevel.Part.Name });
        all.Sign("Settings", "gear", Tone.Mint, 452, -880, 84, Key.O, Call.To(menu, m => m.OnButtonPressed("Settings")));
        return hud;
    }

    /// <summary>
    /// Builds the card that covers a puzzle until the player starts it. The spawner is returned
    /// without an object, and Gameplay adds it to the rules; the calls made here already refer to
    /// it.
    /// </summary>
    static LevelSpawnerRaveZedAve Spawner(SceneObject sheet)
    {
        var overlay = sheet.Shade("Overlay", SheetLayer.Overlay, color: Tone.Night.WithAlpha(0.35f));
        var card = overlay.Panel("Card", 0, 60, 720, 250, Tone.Tomato);
        card.Get<Page>()!.Ruled = 0;
        var spawner = new LevelSpawnerRaveZedAve
        {
            loadingPanel = sheet.Curtain(),
            OverlayObject = overlay,
            OverlayChildObject = card,
            LevelNoOnOverLay = card.Heading("", 130, 0, 0, 660, 200),
        };
        // Waits switched off. Once enabled, it takes the card up to 1250, above the window, in 0.4
        // seconds.
        card.Add(
            new MoveTween
            {
                Enabled = false,
                EndPos = new(0, 1250, 0),
                time = 0.4f,
                EaseType = Ease.InBack,
            }
        );
        // Must be on the card itself, since it looks for the tween on its own object. The card
        // lies inside the overlay, so hiding the overlay also stops this component, and the
        // starting sound plays once.
        card.Add(new HidesAfterMove { Hidden = overlay });

        // An invisible cover, so that a press anywhere starts the puzzle. The button on it makes
        // the same call and adds Enter and Escape.
        var tap = spawner.TapToStartBtn = overlay.Cover("Tap", Color.Clear);
        tap.Add(new Button { OnClick = new(Call.To(spawner, s => s.StartTheRaveZedAveGame())) });
        tap.Button("Start the puzzle", Tone.Honey, 0, -230, 600, 150, Key.Enter, Call.To(spawner, s => s.StartTheRaveZedAveGame()))
            .OnEscape();
        return spawner;
    }
}
