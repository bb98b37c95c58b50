namespace Engine;

static class Disk
{
    /// <summary>Full, forbidden or gone. A file over the system's limit, and text that can't be encoded, come as wrong arguments.</summary>
    public static bool Refused(Exception e) => e is IOException or UnauthorizedAccessException or ArgumentException;
}
