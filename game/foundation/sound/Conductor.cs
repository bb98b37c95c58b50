/// <summary>
/// Plays the music that fits the game: a stroll in the menus, a wild chase while Dame Vorla runs after the player, and
/// tiptoeing music in the house, which builds up as she comes near or notices something.
/// </summary>
public class Conductor : Component
{
    /// <summary>Metres between the teacher and the player at which the music starts to grow denser, and at which it is densest.</summary>
    const float Near = 9,
        Close = 4;

    const string Sneaking = "sneak",
        Halloween = "halloween";

    /// <summary>The music of each scene while nobody is being chased. The side games have music of their own.</summary>
    static readonly Dictionary<string, string> themes = new()
    {
        [nameof(SceneNames.SplashScene)] = "menu",
        [nameof(SceneNames.IntermediateToMenu)] = "menu",
        [nameof(SceneNames.Menu)] = "menu",
        [nameof(SceneNames.MenuStore)] = "menu",
        [nameof(SceneNames.FortuneWheel)] = "menu",
        [nameof(SceneNames.LevelSelectionScreen)] = "menu",
        [nameof(SceneNames.GamePlay_OptimizeEnv)] = Sneaking,
        [nameof(SceneNames.GamePlay_EventsBasedOptimizeEnv)] = Sneaking,
        [nameof(SceneNames.GamePlay_Halloween)] = Halloween,
        [nameof(SceneNames.GamePlayTeaserMode)] = "teaser",
        [nameof(SceneNames.Bonkfest)] = "bonkfest",
    };

    string? scene;

    protected override void OnFrame()
    {
        var she = GameManager.Instance?.neighbourController;
        var isNew = scene != Scenes.Active;
        scene = Scenes.Active;
        if (SceneNames.LevelCompleteFail.IsActive())
        {
            // Chosen only when the scene is new, so that the music stays the same while the player leafs through its pages.
            if (isNew)
                Music.Play(World.Find<LevelComplete>() != null ? "win" : "fail", fade: 0.3f);
        }
        else if (she is { isAlert: true, alert.chaseSound.IsPlaying: true })
            Music.Play("chase", fade: 0.3f);
        else if (scene != null && themes.TryGetValue(scene, out var theme))
            Music.Play(theme == Halloween && !Constant.useSeperateMusicForHalloween ? Sneaking : theme);
        else if (isNew)
            Music.Stop();
        Music.Danger = she.Exists() ? Danger(she) : 0;
    }

    static float Danger(NeighbourController she)
    {
        if (she.wayPointMovement is { isDistracted: true } or { enemyObservence: not null })
            return 2;
        if (!she.Object.ActiveInScene || GameManager.Instance!.player is not { } player || !player.Exists())
            return 0;
        var way = she.Position - player.Position;
        // Another floor counts as far away, however close it is through the ceiling.
        way.Y *= 3;
        return Math.Clamp((Near - way.Length()) / (Near - Close), 0, 1);
    }
}
