using Content.Levels;
using Content.Teacher;
using Gloomhall_5;

namespace Content.Scenes;

/// <summary>The scenes in which levels are played: house, player, teacher, screen, and the hub that joins them.</summary>
static class Gameplay
{
    [Scene("GamePlay_OptimizeEnv")]
    static IEnumerable<SceneObject> Day() => Join(Copy("House"));

    [Scene("GamePlay_Halloween")]
    static IEnumerable<SceneObject> Halloween() => Join(Copy("HouseHalloween"), isHalloween: true);

    [Scene("GamePlay_EventsBasedOptimizeEnv")]
    static IEnumerable<SceneObject> FlagGame() => Join(Copy("House"), isFlagHunt: true);

    /// <summary>
    /// The parts in the order in which they wake up.
    /// The order matters, because later parts use earlier ones while waking up.
    /// </summary>
    static IEnumerable<SceneObject> Join(SceneObject house, bool isHalloween = false, bool isFlagHunt = false)
    {
        var screen = Copy("Screens/Gameplay");
        var hub = Hub(house, screen);
        var single = SinglePlay(hub);
        if (isFlagHunt)
            FlagHunt.FlagHuntScreens.Add(hub, single);
        var match = Match.MatchGroup.Build(hub.mhud);

        var singleScreen = HouseParts.Parts.Find(screen, Screens.GameplayHud.SinglePlay).Hidden();
        var modes = new SceneObject("Game mode");
        modes.Add(
            new GameModeController
            {
                SinglePlayerObjects = single,
                SinglePlayerHUD = singleScreen,
                MultiplayerObject = match,
                // A match doesn't use the laboratory behind the steel door, so its key card isn't needed.
                ObjectsToOffInMultiplayer = [HouseParts.Parts.Find(house, "Key card")],
                Env = house,
            }
        );

        return
        [
            .. Lasting.Things(),
            modes,
            LevelSounds.Effects(),
            BackKey(),
            screen,
            Menus.StoreScreen.Build(),
            hub.Object,
            house,
            single,
            match,
            .. LevelSounds.Ambience(isHalloween),
            .. HouseLife.Begin(house, isHalloween),
        ];
    }

    /// <summary>Builds a scene with only the child in the given place. No level begins, and the teacher never comes.</summary>
    internal static IEnumerable<SceneObject> Alone(SceneObject place)
    {
        var screen = Copy("Screens/Gameplay");
        var hub = Hub(place, screen);
        var unused = SinglePlay(hub);
        var child = hub.playerParent.Object;
        child.SetParent(null);
        return [LevelSounds.Effects(), screen, hub.Object, place, unused, child];
    }

    /// <summary>The managers that both single-player levels and matches need.</summary>
    static GameManager Hub(SceneObject house, SceneObject screen)
    {
        var hub = new SceneObject("Manager") { Tag = Constant.TAG.MANAGER };
        // The energy bar refills by a whole cell at a time, whenever the clock beside the bar has run down.
        hub.Add(new EnergyManager { refillRate = 10, durationForRefill = 0.5f });
        hub.Add<PlayerTaskManager>();
        return hub.Add(
            new GameManager
            {
                inventoryManager = hub.Add<InventoryManager>(),
                environmentManager = hub.Add(new EnvironmentManager { gameSeasons = Seasons.All }),
                environmentUtility = hub.Add<EnvironemntUtility>(),
                levelFail = hub.Add<LevelFailCaseManager>(),
                enemyAI = hub.Add(new EnemyAI { itemsCanObserved = Items.ForHer.Noticed }),
                doorLockManager = house.Get<DoorLockManager>()!,
                windowLockManager = house.Get<WindowLockManager>()!,
                chockeyLockManager = house.Get<ChockeyLockManager>()!,
                HUD = screen,
                mhud = screen.Get<HUD>()!,
                assistant = screen.InChildren<Assistant>()!,
                inventoryTrayCanvas = screen.InChildren<InventoryTrayCanvas>()!,
                hintManager = screen.InChildren<HintManager>()!,
                stockInventory = screen.InChildren<GameplayStockInventory>()!,
            }
        );
    }

    /// <summary>The level, the child and the teacher of a single-player game. A match creates its own players.</summary>
    static SceneObject SinglePlay(GameManager hub)
    {
        var lying = LyingAbout.Build();
        var day = HerDay.Build();
        var teacher = Copy("Teacher");
        var player = new SceneObject("Player maker");
        var spawner = new SceneObject("Level spawner");

        hub.levelSpawner = spawner.Add(
            new LevelSpawner { energyDrinks = HouseParts.Parts.Find(lying, "Energy drinks"), keys = HouseParts.Parts.Find(lying, "Keys") }
        );
        hub.playerParent = player.Add(new CharacterSelector { movementJoystick = hub.mhud.joystickControl });
        hub.neighbor = teacher;
        hub.neighbourController = teacher.Get<NeighbourController>()!;
        hub.neighbourController.taskManager = day.Get<TaskManager>();
        hub.neighbourController.enemyAI = hub.enemyAI;
        hub.wayPointMovement = teacher.InChildren<WayPointMovement>()!;
        hub.alertComponent = teacher.InChildren<AlertComponent>()!;
        hub.stunnModule = teacher.InChildren<StunnModule>();

        hub.secondaryCamera = HouseParts.Parts.Find(teacher, "2ndaryCamera (1)").Get<Camera>()!;
        hub.secondaryCamera.Target = Screens.GameplayHud.HerPicture;
        hub.secondaryCamera.DrawsEvery = 3;
        // Where the teacher reappears after the player has wriggled out of her grip or sent her away.
        hub.mhud.respawnPoint1 = hub.Object.Part("End of the street", new(-10, 0, 44));
        hub.mhud.respawnPoint2 = hub.Object.Part("Far corner of the garden", new(22, 0, -8));
        hub.neighbourController.RespawnPosition =
        [
            hub.Object.Part("Her sofa", new(3, 0, 18)),
            hub.Object.Part("Her guest bed", new(13, 3.2f, 22)),
            hub.Object.Part("Her path", new(8, 0, 30)),
        ];

        var single = new SceneObject("Single play") { Active = false };
        var tired = Teach.WhenTired();
        hub.Get<EnergyManager>()!.tutorial = tired;
        var hints = Teach.Hints().Hidden();
        var press = hub.mhud.hintsBtn;
        var lesson = press.Object.Add(new Screens.HintLesson { Chain = hints });
        press.OnClick = new([Call.To(lesson, l => l.BeginIfNew()), .. press.OnClick.Calls]);
        foreach (var part in new[] { spawner, lying, player, day, teacher, tired, hints, Screens.Footsteps.LessonGround(hub.mhud) })
            part.Under(single);
        return single;
    }

    /// <summary>The back key does nothing at first, because the level begins behind the objective screen, which no key closes.</summary>
    static SceneObject BackKey() =>
        Screens.BackKey.For(
            MenuStates.LOADING_SCREEN,
            (MenuStates.GAMEPLAY, MenuStates.GAMEPLAY),
            (MenuStates.PAUSE_MENU, MenuStates.GAMEPLAY),
            (MenuStates.HINTS, MenuStates.GAMEPLAY),
            (MenuStates.INVENTORY_STORE, MenuStates.GAMEPLAY),
            (MenuStates.BOOSTERS, MenuStates.GAMEPLAY),
            (MenuStates.SETTINGS, MenuStates.PAUSE_MENU),
            (MenuStates.IAP_STORE, MenuStates.GAMEPLAY)
        );
}
