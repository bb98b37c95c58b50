using System.Diagnostics.CodeAnalysis;
using System.Security.Cryptography;
using System.Text;

namespace Engine;

/// <summary>Keeps what takes long to compute (light, pictures, meshes, sounds) in a folder outside the project, by what it was made from.</summary>
public static class Prepared
{
    public static string Folder
    {
        get => field ?? Path.Combine(DataFolder.OfUser, "prepared");
        set;
    }

    /// <summary>Reads what was prepared under this name from the same sources, or makes and keeps it.</summary>
    /// <param name="sources">Everything the result depends on, as text or bytes; a change of it makes the thing anew.</param>
    public static T Get<T>(string name, string sources, Func<T> make, Action<BinaryWriter, T> write, Func<BinaryReader, T> read)
    {
        if (Find(name, sources, read, out var found))
            return found;
        Preparation.GoOn();
        var made = make();
        Keep(FileOf(name, sources), writer => write(writer, made));
        return made;
    }

    /// <summary>Reads what was prepared under this name from the same sources, if it is there.</summary>
    public static bool Find<T>(string name, string sources, Func<BinaryReader, T> read, [MaybeNullWhen(false)] out T found)
    {
        found = default;
        var file = FileOf(name, sources);
        if (!File.Exists(file))
            return false;
        try
        {
            using var reader = new BinaryReader(new BufferedStream(File.OpenRead(file), 1 << 16));
            found = read(reader);
            return true;
        }
        catch (Exception e) when (e is IOException or InvalidDataException or FormatException)
        {
            Log.Warn($"The prepared {name} is damaged and is made anew: {e.Message}");
            return false;
        }
    }

    static void Keep(string file, Action<BinaryWriter> write)
    {
        try
        {
            Directory.CreateDirectory(Folder);
            var fresh = $"{file}.{Environment.ProcessId}.{Environment.CurrentManagedThreadId}";
            using (var writer = new BinaryWriter(new BufferedStream(File.Create(fresh), 1 << 16)))
                write(writer);
            File.Move(fresh, file, overwrite: true);
            if (new FileInfo(file).Length > 1 << 20)
                DropOld();
            else
                DropOldVersions(file);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Once($"Prepared things can't be kept in {Folder}, so each start takes longer: {e.Message}");
        }
    }

    /// <summary>Who works on several copies of the program at once names a larger one in "budget.txt" in the folder.</summary>
    static long BudgetBytes =>
        (
            File.Exists(Path.Combine(Folder, BudgetFile))
            && long.TryParse(File.ReadAllText(Path.Combine(Folder, BudgetFile)), out var megabytes)
                ? megabytes
                : 600
        ) << 20;

    const string BudgetFile = "budget.txt";

    static void DropOldVersions(string file)
    {
        const int Kept = 40;
        var alike = new DirectoryInfo(Folder).GetFiles(Path.GetFileNameWithoutExtension(file) + ".*");
        foreach (var old in alike.OrderByDescending(f => f.LastWriteTimeUtc).Skip(Kept))
            old.Delete();
    }

    static void DropOld()
    {
        var left = BudgetBytes;
        foreach (
            var file in new DirectoryInfo(Folder).GetFiles().Where(f => f.Name != BudgetFile).OrderByDescending(f => f.LastWriteTimeUtc)
        )
            if ((left -= file.Length) < 0)
                file.Delete();
    }

    /// <summary>The thing was made before and only needs to be read.</summary>
    public static bool Has(string name, string sources) => File.Exists(FileOf(name, sources));

    static string FileOf(string name, string sources)
    {
        var key = Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(sources)))[..24];
        return Path.Combine(Folder, $"{name.Replace('/', '-')}.{key}");
    }
}
