using System.Reflection;
using Content.Levels;
using Content.Teacher;
using Content.Widgets;
using Gloomhall_5;

namespace Content.Scenes;

/// <summary>The scenes in which levels are played: house, player, teacher, screen, and the hub that joins them.</summary>
/// <remarks>
/// Each part is a template of its own that is registered under the path named here. The hub finds what it needs in the parts by
/// its type, so a new part has nothing to sign up for.
/// </remarks>
static class Gameplay
{
    [Scene("GamePlay_OptimizeEnv")]
    static IEnumerable<SceneObject> Day() => Join(Part("House"));

    [Scene("GamePlay_Halloween")]
    static IEnumerable<SceneObject> Halloween() => Join(Part(Resources.Has("HouseHalloween") ? "HouseHalloween" : "House"), isHalloween: true);

    [Scene("GamePlay_EventsBasedOptimizeEnv")]
    static IEnumerable<SceneObject> FlagGame() => Join(Part("House"));

    /// <summary>The parts in the order in which they wake; others use the first ones while waking.</summary>
    static IEnumerable<SceneObject> Join(SceneObject house, bool isHalloween = false)
    {
        SceneObject
            screen = Part("Screens/Gameplay"),
            teacher = Part("Teacher"),
            day = HerDay.Build(),
            player = Player();
        var hub = new SceneObject("Manager") { Tag = Constant.TAG.MANAGER };
        SceneObject[] parts = [LevelSounds.Effects(), BackKey(screen), screen, hub, house, LyingAbout.Build(), player, day, teacher, .. LevelSounds.Ambience(isHalloween), .. HouseLife.Begin(house, isHalloween)];
        AddHub(hub, parts, teacher, screen);
        if (teacher.Get<NeighbourController>() is { } mind) (mind.taskManager, mind.enemyAI) = (day.Get<TaskManager>(), hub.Get<EnemyAI>());
        JoinScreen(screen, player, hub.Get<GameManager>()!);
        return [.. Lasting.Things(), .. parts];
    }

    static SceneObject Part(string path) => Resources.Get<SceneObject>(path)!.Copy();

    /// <summary>Makes the chosen character, "Player/Player0" or "Player/Player1", when the scene begins.</summary>
    static SceneObject Player()
    {
        var maker = new SceneObject("Player maker");
        maker.Add<CharacterSelector>();
        return maker;
    }

    static void AddHub(SceneObject hub, SceneObject[] parts, SceneObject teacher, SceneObject screen)
    {
        hub.Add<InventoryManager>();
        hub.Add<EnergyManager>();
        hub.Add<EnvironmentManager>(e => e.gameSeasons = Seasons.All);
        hub.Add<EnvironemntUtility>();
        hub.Add<LevelFailCaseManager>();
        hub.Add<PlayerTaskManager>();
        hub.Add<EnemyAI>(m => m.itemsCanObserved = [ItemName.BEAR_TRAP, ItemName.BURGLAR_ALARM, ItemName.SWEETBOX, ItemName.CAKE]);
        hub.Add<LevelSpawner>(s => s.energyDrinks = Find("Energy drinks"));
        hub.Add<GameManager>(manager =>
        {
            (manager.neighbor, manager.HUD) = (teacher, screen);
            manager.secondaryCamera = Find("2ndaryCamera (1)")?.Get<Camera>();
            if (Find("Player") is { } player) (manager.player, manager.playerCam) = (player, player.InChildren<Camera>()?.Object);
            foreach (var field in typeof(GameManager).GetFields(BindingFlags.Instance | BindingFlags.Public))
                if (field.FieldType.IsSubclassOf(typeof(Component)) && field.FieldType != typeof(Camera)) field.SetValue(manager, OfType(field.FieldType));
        });

        Component? OfType(Type type) => parts.SelectMany(p => p.AllInChildren<Component>()).FirstOrDefault(type.IsInstanceOfType);
        SceneObject? Find(string name) => parts.Select(p => Below(p, name)).FirstOrDefault(f => f != null);
    }

    internal static SceneObject? Below(SceneObject at, string name) =>
        at.Name == name ? at : at.Children.Select(c => Below(c, name)).FirstOrDefault(f => f != null);

    /// <summary>The stick on the screen moves the player, and her small picture shows what the camera behind her sees.</summary>
    static void JoinScreen(SceneObject screen, SceneObject player, GameManager hub)
    {
        if (player.Get<CharacterSelector>() is { } maker) maker.movementJoystick = screen.InChildren<Joystick>();
        if (hub.secondaryCamera is { } hers) (hers.Target, hers.DrawsEvery) = (Screens.GameplayHud.HerPicture, 3);
        if (screen.Get<HUD>() is { } hud) (hud.respawnPoint1, hud.respawnPoint2) = (Place(hub, "Her bedroom", new(3, 3.2f, 20)), Place(hub, "Back garden", new(8, 0, 4)));
        var cover = screen.Press("Cover it", Tone.Mint, 230, -66, 250, 78, Key.E);
        cover.Object.Word("Cover it", Tone.Mint, 40, 0, 3, 230, 70);
        cover.Object.Active = false;
        screen.Add<TestHud>(t => t.interactionBtn = cover.Object);
    }

    /// <summary>Where she comes to herself when he has wriggled out of her grip.</summary>
    static SceneObject Place(GameManager hub, string name, Vector3 at)
    {
        var place = new SceneObject(name) { LocalPosition = at };
        place.SetParent(hub.Object);
        return place;
    }

    /// <summary>The level begins under the objective screen, which no key closes.</summary>
    static SceneObject BackKey(SceneObject screen) => Screens.BackKey.For(MenuStates.LOADING_SCREEN,
        (MenuStates.GAMEPLAY, MenuStates.GAMEPLAY, null),
        (MenuStates.PAUSE_MENU, MenuStates.GAMEPLAY, screen.Get<HUD>()!.PauseScreen),
        (MenuStates.SETTINGS, MenuStates.PAUSE_MENU, screen.Child("Settings")));
}
