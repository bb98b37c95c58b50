/*
 * Appends lines to a text file under a lock and drops them silently while no file is open, be it
 * after Dispose, a refused write or in a data folder that can't be written.
 */
namespace Engine;

/// <summary>A file in the data folder to which lines are added. When it is full, it is renamed to .old.txt and a new file begins.</summary>
sealed class KeptLines(string name) : IDisposable
{
    const int MostBytes = 4_000_000;

    StreamWriter? file = Open(name);

    public void Add(string line)
    {
        try
        {
            lock (this)
            {
                file?.WriteLine(line);
                if (file?.BaseStream.Position > MostBytes)
                {
                    // The file has to be closed before Open can rename it. Open finds it above the
                    // same limit and replaces the previous .old.txt.
                    Dispose();
                    file = Open(name);
                }
            }
        }
        catch (Exception e) when (Disk.Refused(e))
        {
            // Cleared before the warning, because Log may pass that warning back to this very
            // object, which would then try to write again.
            file = null;
            Log.Warn($"{name} can't grow any more: {e.Message}");
        }
    }

    static StreamWriter? Open(string name)
    {
        if (!DataFolder.CanWrite)
            return null;
        var path = DataFolder.File(name);
        try
        {
            if (File.Exists(path) && new FileInfo(path).Length > MostBytes)
                File.Move(path, path.Replace(".txt", ".old.txt"), overwrite: true);
            return new(path, append: true, new System.Text.UTF8Encoding(false)) { AutoFlush = true };
        }
        catch (Exception e) when (Disk.Refused(e))
        {
            Log.Warn($"{path} can't be written: {e.Message}");
            return null;
        }
    }

    public void Dispose()
    {
        lock (this)
        {
            file?.Dispose();
            file = null;
        }
    }
}
