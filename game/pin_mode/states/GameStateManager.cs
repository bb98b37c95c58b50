namespace PullTheString;

public enum GameState
{
    GAMEPLAY,
    PAUSED,
    LEVEL_COMPLETE,
    LEVEL_FAILED,
    SETTINGS,
    GAME_QUIT,
    LOADING,
    LEVEL_SELECTION,
    CUSTOMIZATION,
    MAIN_LOADING = 10,
}

/// <summary>Keeps track of the pin game's screens, which can lie on top of each other.
/// If the game changes to the screen that was open before the current one, the current one closes.</summary>
public class GameStateManager : Component
{
    public delegate void OnGameStateChanged(GameState state);

    public static event OnGameStateChanged? OnGameStateChangedEvent;

    public static GameStateManager? Instance
    {
        get => field.IfExists();
        private set;
    }

    readonly Stack<GameState> states = new([GameState.GAMEPLAY]);
    GameState previousGameState;

    /// <summary>The open screens, from top to bottom.</summary>
    public IEnumerable<GameState> States => states;

    protected override void OnStart()
    {
        if (Instance != null)
            return;
        Instance = this;
        Scenes.Keep(Object);
    }

    public GameState GetCurrentGameState() => states.Peek();

    public void ChangeGameState(GameState state)
    {
        if (state == previousGameState)
        {
            BackState();
            return;
        }
        Push(state);
    }

    public void BackState()
    {
        if (GetCurrentGameState() == GameState.GAMEPLAY)
        {
            Push(GameState.PAUSED);
            return;
        }
        states.Pop();
        OnGameStateChangedEvent?.Invoke(GetCurrentGameState());
    }

    void Push(GameState state)
    {
        previousGameState = GetCurrentGameState();
        states.Push(state);
        OnGameStateChangedEvent?.Invoke(state);
    }

    /// <summary>Forgets the states of the old scene, because their popups are gone. Raises no event.</summary>
    public void StartAfresh()
    {
        states.Clear();
        states.Push(GameState.GAMEPLAY);
        previousGameState = GameState.GAMEPLAY;
    }

    public SceneLoading LoadSceneAsync(string scenePath) => Scenes.Load(scenePath);
}
