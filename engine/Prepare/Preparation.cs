namespace Engine;

/// <summary>How things that were not prepared are made.</summary>
public static class Preparation
{
    /// <summary>Light is traced roughly, for a first look.</summary>
    public static bool IsHasty { get; set; }

    /// <summary>Only rooms that are seen are made, when they are first seen.</summary>
    public static bool IsLazy { get; set; }

    /// <summary>This process gets only the time that others leave, so none of them is made to wait for it.</summary>
    public static bool IsIdle { get; set; }

    /// <summary>Makes the rooms of a scene that are not there yet; tells how many are done, of how many, and the name of the last one.</summary>
    public static void Make(string scene, Action<int, int, string>? told = null) =>
        new StillScene(scene, Scenes.Build(scene)).Prepare(told);

    /// <summary>Everything was made for this very build.</summary>
    public static bool IsComplete => Prepared.Has("complete", Program);

    public static void NoteComplete() =>
        Prepared.Get("complete", Program, static () => true, static (to, _) => to.Write(true), static from => true);

    /// <summary>Shows the player how far it is, while a scene waits for its rooms.</summary>
    internal static Action<StillScene>? Wait { get; set; }

    /// <summary>Call it now and then while something is made, from any thread: the window shows that it goes on.</summary>
    public static void GoOn() => GoesOn?.Invoke();

    internal static Action? GoesOn { get; set; }

    /// <summary>What the program is made of; whatever it computes may change with it.</summary>
    public static string Program =>
        program ??= string.Join(
            ' ',
            Resources.Assemblies.Append(typeof(Preparation).Assembly).Select(a => a.ManifestModule.ModuleVersionId).Order()
        );
    static string? program;
}
