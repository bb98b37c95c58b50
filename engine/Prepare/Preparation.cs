namespace Engine;

/// <summary>How things that were not prepared are made.</summary>
public static class Preparation
{
    /// <summary>Light is traced roughly, for a first look.</summary>
    public static bool IsHasty { get; set; }

    /// <summary>Only rooms that are seen are made, when they are first seen.</summary>
    public static bool IsLazy { get; set; }

    /// <summary>Makes the rooms of a scene that are not there yet; tells how many are done, of how many, and the name of the last one.</summary>
    public static void Make(IReadOnlyList<SceneObject> roots, Action<int, int, string>? told = null) => Make(StillScene.Parts(roots), told);

    internal static void Make(StillPart[] parts, Action<int, int, string>? told)
    {
        var missing = parts.Where(p => !p.IsPrepared).ToArray();
        for (var i = 0; i < missing.Length; i++)
        {
            missing[i].Load();
            told?.Invoke(i + 1, missing.Length, missing[i].Name);
        }
    }

    /// <summary>Shows the player how far it is, while a scene waits for its rooms.</summary>
    internal static Action<StillPart[]>? Wait { get; set; }

    /// <summary>Call it now and then while something is made, from any thread: the window shows that it goes on.</summary>
    public static void GoOn() => GoesOn?.Invoke();

    internal static Action? GoesOn { get; set; }

    /// <summary>What the program is made of; whatever it computes may change with it.</summary>
    internal static string Program =>
        program ??= string.Join(
            ' ',
            Resources.Assemblies.Append(typeof(Preparation).Assembly).Select(a => a.ManifestModule.ModuleVersionId).Order()
        );
    static string? program;
}
