namespace Engine;

/// <summary>A file in the store of downloadable chapters.</summary>
/// <param name="Version">Changes whenever the store's copy does.</param>
public sealed record StoredFile(string Path, string Address, DateTime Version);

/// <summary>A file on its way from the store to the player's folder.</summary>
public sealed class Download
{
    public float Progress { get; internal set; }
    public bool IsDone { get; internal set; }

    /// <summary>Why it failed, when it did.</summary>
    public string? Error { get; internal set; }

    /// <summary>Where the whole file lies once it came.</summary>
    public string? File { get; internal set; }

    public void Cancel() => End("cancelled");

    internal void End(string? error)
    {
        if (IsDone)
            return;
        IsDone = true;
        Error = error;
    }
}

/// <summary>The store of downloadable chapters: a local folder that behaves like a slow server. What came once stays in the player's folder and needs no store.</summary>
public static class Downloads
{
    const float Moment = 0.3f;

    /// <summary>Where the store's files lie; the settings file may name another place.</summary>
    public static string Store { get; set; } = "";

    public static float BytesPerSecond { get; set; }

    /// <summary>Asks the store for a file; nothing while offline or when there is none.</summary>
    public static void Find(string path, Action<StoredFile?> answered) =>
        Answers.After(
            Moment,
            () =>
            {
                var file = Inside(Store, path);
                answered(Device.IsOnline && File.Exists(file) ? new(path, file, File.GetLastWriteTimeUtc(file)) : null);
            }
        );

    /// <summary>Brings this version of a file to the player's folder, or takes it from there when it came before.</summary>
    public static Download Get(StoredFile file)
    {
        var download = new Download();
        var kept = Inside(Path.Combine(DataFolder.Path ?? Path.GetTempPath(), "chapters", file.Version.Ticks.ToString("x")), file.Path);
        if (File.Exists(kept))
            Answers.After(Moment, () => Finish(kept));
        else
            Answers.After(Moment, () => Fetch(0));
        return download;

        void Fetch(long came)
        {
            if (download.IsDone)
                return;
            if (!Device.IsOnline || !File.Exists(file.Address))
            {
                download.End("The connection was lost");
                return;
            }
            var size = Math.Max(1, new FileInfo(file.Address).Length);
            came += (long)(BytesPerSecond * Moment);
            download.Progress = Math.Min(1, came / (float)size);
            if (came < size)
                Answers.After(Moment, () => Fetch(came));
            else
                Keep();
        }

        void Keep()
        {
            try
            {
                Directory.CreateDirectory(Path.GetDirectoryName(kept)!);
                File.Copy(file.Address, kept + ".new", overwrite: true);
                File.Move(kept + ".new", kept, overwrite: true);
                Finish(kept);
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                download.End(e.Message);
            }
        }

        void Finish(string place)
        {
            if (download.IsDone)
                return;
            download.File = place;
            download.Progress = 1;
            download.End(null);
        }
    }

    /// <summary>A path from outside may name nothing beyond the folder.</summary>
    static string Inside(string folder, string path)
    {
        var root = Path.GetFullPath(folder) + Path.DirectorySeparatorChar;
        var full = Path.GetFullPath(Path.Combine(root, path));
        return full.StartsWith(root, StringComparison.Ordinal) ? full : throw new ArgumentException($"{path} leads out of {folder}");
    }

    internal static void Reset()
    {
        Store = Path.Combine(AppContext.BaseDirectory, "chapters");
        BytesPerSecond = 4_000_000;
    }
}
