namespace Engine;

/// <summary>Settings for making things that <see cref="Prepared"/> hasn't stored yet, such as the light in a room.</summary>
public static class Preparation
{
    /// <summary>True if light is traced only roughly, for a first look.</summary>
    public static bool IsHasty { get; set; }

    /// <summary>True if a room is made only when it is first seen.</summary>
    public static bool IsLazy { get; set; }

    /// <summary>
    /// True if this process uses only spare processor time. It is slow, so other
    /// processes make what they need themselves instead of waiting for it.
    /// </summary>
    public static bool IsIdle { get; set; }

    /// <summary>
    /// Prepares those rooms of a scene that aren't prepared yet. Reports how many are done, the total, and the name of the last one.
    /// </summary>
    public static void Make(string scene, Action<int, int, string>? told = null) =>
        new StillScene(scene, Scenes.Build(scene)).Prepare(told);

    /// <summary>True if everything has been prepared for exactly this build.</summary>
    public static bool IsComplete => Prepared.Has("complete", Program);

    public static void NoteComplete() =>
        Prepared.Get("complete", Program, static () => true, static (to, _) => to.Write(true), static from => true);

    /// <summary>Shows the player the progress while the rooms of a new scene are still being prepared.</summary>
    internal static Action<StillScene>? Wait { get; set; }

    /// <summary>Shows in the window that the game hasn't frozen. Call this now and then, from any thread, during long work.</summary>
    public static void GoOn() => GoesOn?.Invoke();

    internal static Action? GoesOn { get; set; }

    /// <summary>Identifies the build of the program, because anything that the program computes can change from build to build.</summary>
    public static string Program =>
        program ??= string.Join(
            ' ',
            Resources.Assemblies.Append(typeof(Preparation).Assembly).Select(a => a.ManifestModule.ModuleVersionId).Order()
        );
    static string? program;
}
