namespace Engine;

/// <summary>Writes files so that nobody ever finds a half-written file.</summary>
public static class WholeFile
{
    /// <summary>
    /// Writes a file so that it appears whole or not at all; after a failure,
    /// the old file is still there, and no temporary file is left behind.
    /// </summary>
    public static void Write(string path, ReadOnlySpan<byte> bytes)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var fresh = $"{path}.{Environment.ProcessId}.{Environment.CurrentManagedThreadId}";
        try
        {
            File.WriteAllBytes(fresh, bytes);
            File.Move(fresh, path, overwrite: true);
        }
        finally
        {
            File.Delete(fresh);
        }
    }
}
