namespace Engine;

/// <summary>The folder that holds a player's preferences, settings and logs. Each player has his own.</summary>
public static class DataFolder
{
    const string InUse = "another running game uses it";

    static FileStream? claim;

    /// <summary>The folder; null if this run saves nothing, as in most tests.</summary>
    public static string? Path { get; private set; }

    /// <summary>Why nothing can be written to the folder; null if all is well.</summary>
    public static string? Problem { get; private set; }

    /// <summary>A few words that tell the player why his progress isn't saved; null while it is being saved.</summary>
    public static string? WhyNothingIsSaved { get; internal set; }

    public static bool CanWrite => Path != null && Problem == null;

    /// <summary>
    /// True if another running game was using the folder when this one began. What this game has read may be out of date.
    /// </summary>
    public static bool IsInUse => Problem == InUse;

    /// <summary>The game's folder in XDG_DATA_HOME, or the platform's equivalent.</summary>
    public static string OfUser =>
        System.IO.Path.Combine(
            Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify),
            Product.Folder
        );

    public static string File(string name) =>
        System.IO.Path.Combine(Path ?? throw new InvalidOperationException("This run has no data folder"), name);

    /// <summary>Returns the path of a file whose name can't be trusted. Throws if the name leads out of the folder.</summary>
    public static string File(string folder, string name) =>
        FileShelf.Inside(File(folder), name) ?? throw new IOException($"\"{name}\" leads out of the folder {folder}");

    internal static void Open(string? path)
    {
        claim?.Dispose();
        claim = null;
        Problem = null;
        WhyNothingIsSaved = null;
        Path = path == null ? null : System.IO.Path.GetFullPath(path);
        if (path == null)
            return;
        try
        {
            Directory.CreateDirectory(path);
            claim = Claim();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            var isInUse = Disk.IsHeldByAnother(e);
            WhyNothingIsSaved = isInUse ? "the game is already running" : "the folder can't be written";
            Problem =
                System.IO.File.Exists(path) ? "it is a file, not a folder"
                : isInUse ? InUse
                : $"it can't be written ({e.Message.TrimEnd('.')})";
            Log.Error($"This game can't save in {Path}: {Problem}. To save elsewhere, start with --data and another folder.");
        }
    }

    /// <summary>
    /// True once the other game that was using the folder has ended. This game must restart to read what that one saved.
    /// </summary>
    public static bool IsFreeAgain()
    {
        if (!IsInUse)
            return false;
        try
        {
            Claim().Dispose();
            return true;
        }
        catch (Exception e) when (Disk.IsHeldByAnother(e))
        {
            return false;
        }
    }

    /// Claims the folder for this game, because two games that save into one folder would undo each other's progress.
    static FileStream Claim() => new(File("in-use"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);

    /// <summary>Renames a damaged file, so that what is left in it isn't overwritten. Returns its new path.</summary>
    internal static string PutAside(string path)
    {
        if (!CanWrite)
            return path;
        var number = 1;
        while (System.IO.File.Exists(Aside()))
            number++;
        System.IO.File.Move(path, Aside());
        return Aside();

        string Aside() => System.IO.Path.ChangeExtension(path, $"damaged-{number}.txt");
    }
}
