using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Returns to the machine what the last scene used. Both the runtime and the C library would keep it for themselves.</summary>
static unsafe class Memory
{
    /// Only the usual C library of Linux needs to be asked, and only that one can be.
    static readonly delegate* unmanaged<nuint, int> trim =
        OperatingSystem.IsLinux() && NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), "malloc_trim", out var found)
            ? (delegate* unmanaged<nuint, int>)found
            : null;

    /// <summary>A scene with rooms begins: what the one before and the menus after it didn't show is given up.</summary>
    public static void NextStage()
    {
        OnCard.NextStage();
        Painting.GiveUpImages();
        if (!Foresight.IsFurnishing)
            Mesh.GiveUpUnused();
    }

    /// <summary>Frees large lists too, while the game goes on.</summary>
    public static void CollectBeside() => GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);

    /// <summary>Takes a tenth of a second; for behind a loading screen.</summary>
    public static void GiveBack()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        if (trim != null)
            trim(0);
    }
}
