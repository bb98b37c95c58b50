using System.Diagnostics.CodeAnalysis;
using System.Security.Cryptography;
using System.Text;

namespace Engine;

/// <summary>
/// Stores things that take a long time to compute (light, pictures, meshes, sounds)
/// in a folder outside the project, and finds them again by what they were made from.
/// </summary>
public static class Prepared
{
    public static string Folder
    {
        get => field ?? Path.Combine(DataFolder.OfUser, "prepared");
        set;
    }

    /// <summary>How many things this process had to make because they weren't prepared.</summary>
    public static int Made => made;
    static int made;

    /// <summary>Reads what was prepared under this name from the same sources, or makes and stores it.</summary>
    /// <param name="sources">Everything the result depends on, as text. If it changes, the thing is made again.</param>
    public static T Get<T>(string name, string sources, Func<T> make, Action<BinaryWriter, T> write, Func<BinaryReader, T> read)
    {
        if (Find(name, sources, read, out var found))
            return found;
        Preparation.GoOn();
        var file = FileOf(name, sources);
        using var turn = WaitForTurn(file);
        if (Find(name, sources, read, out found))
            return found;
        if (Preparation.IsIdle)
            turn?.Dispose();
        var thing = make();
        Interlocked.Increment(ref made);
        Keep(file, to => write(to, thing));
        return thing;
    }

    /// <summary>Reads what was prepared under this name from the same sources, if it exists and is undamaged.</summary>
    public static bool Find<T>(string name, string sources, Func<BinaryReader, T> read, [MaybeNullWhen(false)] out T found)
    {
        found = default;
        if (!Has(name, sources))
            return false;
        var file = FileOf(name, sources);
        try
        {
            using var reader = PackedFile.Read(file);
            found = read(reader);
            return true;
        }
        catch (Exception e) when (e is IOException or InvalidDataException or FormatException or UnauthorizedAccessException)
        {
            Log.Once($"The prepared {name} is damaged and will be made again: {e.Message}");
            return false;
        }
    }

    /// <summary>True if the thing is prepared and only has to be read. Asking also keeps it from being deleted to make room.</summary>
    public static bool Has(string name, string sources) => Budget.Use(FileOf(name, sources));

    /// <summary>Waits while another thread or process is making the same thing. Returns null if the folder can't be written to.</summary>
    static FileStream? WaitForTurn(string file)
    {
        var claim = file + ".making";
        for (var missed = 0; missed < 3; )
        {
            try
            {
                Directory.CreateDirectory(Folder);
                return new(claim, FileMode.OpenOrCreate, FileAccess.Write, FileShare.None, 0, FileOptions.DeleteOnClose);
            }
            catch (Exception e) when (Disk.IsHeldByAnother(e))
            {
                Preparation.GoOn();
                Thread.Sleep(20);
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                missed++;
            }
        }
        return null;
    }

    static void Keep(string file, Action<BinaryWriter> write)
    {
        try
        {
            PackedFile.Write(file, write);
            Budget.Add(file);
        }
        catch (Exception e) when (Disk.Refused(e))
        {
            Log.Once($"Prepared things can't be kept in {Folder}, so each start takes longer ({e.GetType().Name})");
        }
    }

    static string FileOf(string name, string sources)
    {
        var key = Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes($"{PackedFile.Version} {sources}")))[..24];
        return Path.Combine(Folder, $"{name.Replace('/', '-')}.{key}");
    }
}
