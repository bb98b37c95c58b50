using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Returns the memory of the last scene to the machine; otherwise both the runtime and the C library would keep it.</summary>
public static unsafe class Memory
{
    // The C library's codes for two settings: above which size a freed block is returned at once, and how much free memory is kept.
    const int ReturnedFrom = -3,
        KeptFree = -1,
        Megabyte = 1 << 20;

    // Only the usual C library of Linux holds on to freed memory, and only that library has these functions.
    static readonly delegate* unmanaged<nuint, int> trim = (delegate* unmanaged<nuint, int>)Library("malloc_trim");
    static readonly delegate* unmanaged<int, int, int> set = (delegate* unmanaged<int, int, int>)Library("mallopt");

    static nint Library(string operation) =>
        OperatingSystem.IsLinux() && NativeLibrary.TryGetExport(NativeLibrary.GetMainProgramHandle(), operation, out var found) ? found : 0;

    /// <summary>
    /// Called when a scene with rooms begins. Frees whatever hasn't been shown since the previous such scene began.
    /// </summary>
    internal static void NextStage()
    {
        // Returns the memory of pictures and rooms as soon as they are freed; otherwise the C library would keep it in scattered pieces.
        KeepBlocks(upTo: 1);
        OnCard.NextStage();
        Painting.GiveUpImages();
        if (!Foresight.IsFurnishing)
            Mesh.GiveUpUnused();
    }

    /// <summary>
    /// Called once all rooms are loaded. From now on, large blocks are kept when they are freed, because
    /// every frame needs some, and getting them from the system again takes a long time.
    /// </summary>
    internal static void StageIsSet() => KeepBlocks(upTo: 32);

    static void KeepBlocks(int upTo)
    {
        if (set == null)
            return;
        set(ReturnedFrom, upTo * Megabyte);
        set(KeptFree, 2 * upTo * Megabyte);
    }

    /// <summary>Collects all garbage, large lists included, while the game goes on.</summary>
    internal static void CollectBeside() => GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);

    /// <summary>Returns all unused memory to the system. Takes a tenth of a second, so call it behind a loading screen.</summary>
    public static void GiveBack()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        if (trim != null)
            trim(0);
    }
}
