namespace Engine;

/// <summary>How things that were not prepared are made.</summary>
public static class Preparation
{
    /// <summary>Light is traced roughly, for a first look.</summary>
    public static bool IsHasty { get; set; }

    /// <summary>Only rooms that are seen are made, when they are first seen.</summary>
    public static bool IsLazy { get; set; }

    /// <summary>Makes all that a scene needs to be drawn; tells each room when it is done.</summary>
    public static void Make(IReadOnlyList<SceneObject> roots, Action<string>? told = null)
    {
        foreach (var part in StillScene.Parts(roots))
        {
            var isNew = !part.IsPrepared;
            var clock = System.Diagnostics.Stopwatch.StartNew();
            part.Load();
            if (isNew) told?.Invoke($"{part.Name} in {clock.Elapsed.TotalSeconds:0.0} s");
        }
    }

    /// <summary>What the program is made of; whatever it computes may change with it.</summary>
    internal static string Program => program ??= string.Join(' ', Resources.Assemblies.Append(typeof(Preparation).Assembly).Select(a => a.ManifestModule.ModuleVersionId).Order());
    static string? program;
}
