namespace Engine;

/// <summary>Distinguishes disk errors, which a player can fix, from bugs in the program.</summary>
static class Disk
{
    /// <summary>
    /// True if the disk is full, write-protected or gone. A file that is too
    /// large, or text that can't be encoded, causes an ArgumentException.
    /// </summary>
    public static bool Refused(Exception e) => e is IOException or UnauthorizedAccessException or ArgumentException;

    /// <summary>True if another process, or another part of this one, has locked the file.</summary>
    public static bool IsHeldByAnother(Exception e) =>
        e is IOException
        // The error number for a locked file on Windows, macOS and Linux.
        && (e.HResult & 0xFFFF)
            == (
                OperatingSystem.IsWindows() ? 32
                : OperatingSystem.IsMacOS() ? 35
                : 11
            );
}
