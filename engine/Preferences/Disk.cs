namespace Engine;

/// <summary>Tells the faults of a disk, which a player can mend, from those of the program.</summary>
static class Disk
{
    /// <summary>Full, forbidden or gone. A file over the system's limit, and text that can't be encoded, come as wrong arguments.</summary>
    public static bool Refused(Exception e) => e is IOException or UnauthorizedAccessException or ArgumentException;

    /// <summary>Another process, or another part of this one, holds the file for itself.</summary>
    public static bool IsHeldByAnother(Exception e) =>
        e is IOException
        // What Linux, macOS and Windows answer.
        && (e.HResult & 0xFFFF)
            == (
                OperatingSystem.IsWindows() ? 32
                : OperatingSystem.IsMacOS() ? 35
                : 11
            );
}
