using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>The sound device, which the mixer feeds on a separate thread.</summary>
static unsafe class Speaker
{
    /// <summary>The sound library plays centred sounds softer by this factor, so our stream is louder to make up for it.</summary>
    const float MiddleLoss = 0.6875f;

    static AudioStream stream;
    static bool hasStream;

    public static Mixer Mixer { get; private set; } = new();

    /// <summary>True if somebody is listening, so that samples are worth computing.</summary>
    public static bool IsOpen { get; private set; }

    public static void Open()
    {
        if (IsOpen)
            return;
        Raylib.SetTraceLogLevel(TraceLogLevel.None);
        using (new Hush())
            Raylib.InitAudioDevice();
        if (!Raylib.IsAudioDeviceReady())
        {
            Log.Once("No sound device can be opened, so the game runs silent. Check the sound settings of the system and start it again.");
            return;
        }
        stream = Raylib.LoadAudioStream(AudioClip.Rate, 32, 2);
        Raylib.SetAudioStreamCallback(stream, &Fill);
        Raylib.SetAudioStreamVolume(stream, 1 / MiddleLoss);
        Raylib.PlayAudioStream(stream);
        hasStream = IsOpen = true;
    }

    /// <summary>Starts a new mixer whose output is read from memory instead of played on a device.</summary>
    public static void OpenRecorder()
    {
        Close();
        Mixer = new();
        IsOpen = true;
    }

    public static void Close()
    {
        if (!IsOpen)
            return;
        IsOpen = false;
        if (!hasStream)
            return;
        hasStream = false;
        Raylib.UnloadAudioStream(stream);
        using (new Hush())
            Raylib.CloseAudioDevice();
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(void* buffer, uint frames)
    {
        Mixer.IsHeld = GameLoop.Halted || Session.IsPaused;
        Mixer.Fill(new((float*)buffer, (int)frames * 2));
    }
}

/// <summary>
/// While this exists, native libraries can't write errors to the terminal. Sound libraries love to write pages of them.
/// </summary>
readonly partial struct Hush : IDisposable
{
    const int Errors = 2;
    readonly int kept = -1;

    public Hush()
    {
        if (!OperatingSystem.IsLinux())
            return;
        var nowhere = Open("/dev/null", 1);
        if (nowhere < 0)
            return;
        kept = Duplicate(Errors);
        Duplicate(nowhere, Errors);
        CloseFile(nowhere);
    }

    public void Dispose()
    {
        if (kept < 0)
            return;
        Duplicate(kept, Errors);
        CloseFile(kept);
    }

    [LibraryImport("libc", EntryPoint = "open", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int Open(string path, int flags);

    [LibraryImport("libc", EntryPoint = "dup")]
    private static partial int Duplicate(int file);

    [LibraryImport("libc", EntryPoint = "dup2")]
    private static partial int Duplicate(int file, int number);

    [LibraryImport("libc", EntryPoint = "close")]
    private static partial int CloseFile(int file);
}
