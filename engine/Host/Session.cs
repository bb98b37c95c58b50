using System.Reflection;

namespace Engine;

/// <summary>One run of the game from its start to its end, in a window or without.</summary>
public static class Session
{
    static readonly Dictionary<Assembly, StaticState> statics = [];

    /// <summary>Clears the previous run and readies the engine; the caller then loads the first scene.</summary>
    /// <param name="rules">Assemblies whose static fields belong to the run.</param>
    /// <param name="content">Assemblies with the builders of scenes, templates and other resources.</param>
    public static void Begin(IEnumerable<Assembly> rules, IEnumerable<Assembly> content, string? dataFolder = null, int seed = 1)
    {
        World.Clear();
        Routines.Clear();
        DelayedCalls.Clear();
        Callbacks.Clear();
        Tweens.Clear();
        Sounds.Clear();
        Scenes.Reset();
        Resources.Forget();
        GameLoop.Reset();
        WidgetLayer.Reset();
        Input.Reset();
        Physics.Reset();
        Navigation.Reset();
        IsPaused = WasInterrupted = false;
        Time.Reset();
        Quality.Reset();
        Screen.Reset();
        Log.Reset();
        Chance.Seed(seed);
        foreach (var assembly in rules)
        {
            if (statics.TryGetValue(assembly, out var state))
                state.Restore();
            else
                statics[assembly] = new(assembly);
        }
        foreach (var assembly in content)
            Resources.Register(assembly);
        Preferences.Open(dataFolder);
        OpenServices();
    }

    static void OpenServices()
    {
        Log.Open();
        WantsToEnd = false;
        Device.Reset();
        Ads.Reset();
        Rhythm.Open();
        RemoteValues.Reset();
        Reminders.Reset();
        Links.Reset();
        Downloads.Reset();
        Network.Reset();
        EventLog.Open();
        Scoreboard.Open();
        Consent.Open();
    }

    /// <summary>Set by the game when the player wants to leave; the window then closes.</summary>
    public static bool WantsToEnd { get; set; }

    /// <summary>True while the window is minimised, which pauses the game and its sound.</summary>
    public static bool IsPaused { get; private set; }

    /// <summary>
    /// True if an ad or another external page was open when the window was minimised.
    /// It is still open on the player's return, so the game needn't open its pause menu.
    /// </summary>
    public static bool WasInterrupted { get; private set; }

    /// <summary>How long the window was last minimised, by the player's clock.</summary>
    public static TimeSpan Away { get; private set; }

    static DateTime minimisedAt;

    /// <summary>Called when the window is minimised or restored.</summary>
    public static void Pause(bool paused)
    {
        if (paused)
        {
            WasInterrupted = GameLoop.Halted;
            minimisedAt = Time.Today;
        }
        else
            Away = IsPaused ? Time.Today - minimisedAt : default;
        IsPaused = paused;
        // Whatever the components save here is written together, as in a game step.
        Preferences.BeginStep();
        Tell(c => c.Traits.HearsPaused, c => c.OnPaused(paused));
        Preferences.EndStep();
        if (paused)
            Preferences.Save();
    }

    /// <summary>Ends the run: tells all components first of a pause, then of the end, and writes the preferences.</summary>
    public static void End()
    {
        // A minimised game was told of the pause when that happened, and isn't told again.
        if (!IsPaused)
            Pause(true);
        Tell(c => c.Traits.HearsQuit, c => c.OnQuit());
        World.Clear();
        Network.Reset();
        Preferences.Save();
        Server.Reset();
        EventLog.Close();
        Log.Close();
        DataFolder.Open(null);
    }

    static void Tell(Predicate<Component> hears, Action<Component> tell)
    {
        foreach (var component in World.FindAll<Component>().FindAll(hears))
        {
            try
            {
                tell(component);
            }
            catch (Exception e)
            {
                Log.Failure(component, e);
            }
        }
    }
}
