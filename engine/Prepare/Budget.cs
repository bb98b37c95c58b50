namespace Engine;

/// <summary>
/// Keeps the folder of prepared files small by deleting those used least recently. A file's date shows when it was last used.
/// </summary>
static class Budget
{
    const long Megabyte = 1 << 20,
        UsualMegabytes = 600,
        Block = 4096;

    /// An optional file in the folder that sets a different limit in megabytes, for developers with several copies of the program.
    const string OwnBudget = "budget.txt";

    /// Files that this process needs are never deleted; otherwise, with a small budget, they would be made again and again.
    static readonly HashSet<string> used = [];
    static readonly Dictionary<string, long> roomIn = [];

    /// <summary>Marks a file as used. Returns false if the file doesn't exist.</summary>
    public static bool Use(string path)
    {
        if (!File.Exists(path))
            return false;
        lock (used)
            if (!used.Add(path))
                return true;
        try
        {
            File.SetLastWriteTimeUtc(path, DateTime.UtcNow);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // A file's date only decides when it is deleted. If the date can't be set, no file can be deleted either, so it isn't needed.
        }
        return true;
    }

    /// <summary>Makes room for a new file by deleting old ones.</summary>
    public static void Add(string path)
    {
        var folder = Path.GetDirectoryName(path)!;
        lock (used)
        {
            used.Add(path);
            var left = roomIn.GetValueOrDefault(folder) - new FileInfo(path).Length - Block;
            roomIn[folder] = left < 0 ? DropOld(folder) : left;
        }
    }

    /// <summary>Deletes the oldest files until the rest fits. Returns how many bytes of the budget are left.</summary>
    static long DropOld(string folder)
    {
        var own = Path.Combine(folder, OwnBudget);
        var megabytes = File.Exists(own) && int.TryParse(File.ReadAllText(own), out var named) && named > 0 ? named : UsualMegabytes;
        var files = new DirectoryInfo(folder).GetFiles().Where(f => f.Name != OwnBudget && f.Exists).ToList();
        var left = megabytes * Megabyte - files.Sum(f => f.Length + Block);
        foreach (var file in files.Where(f => !used.Contains(Path.Combine(folder, f.Name))).OrderBy(f => f.LastWriteTimeUtc))
        {
            if (left >= 0)
                break;
            left += file.Length + Block;
            file.Delete();
        }
        return left;
    }
}
