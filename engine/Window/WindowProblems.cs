using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine;

/// <summary>Explains why no window can be opened. The library that opens it only logs the reason
/// and then crashes, so the game has to end as soon as the reason is logged.</summary>
static unsafe class WindowProblems
{
    public const string WhereToStart = "Start the game from a desktop, or with ./play --virtual-screen.";

    /// Errors of the library that opens the window, and the messages shown for them.
    static readonly (string Error, Func<string> Meaning)[] meanings =
    [
        ("Error: 65542", NoDrawing),
        ("Error: 65543", NoDrawing),
        ("Error: 65545", NoDrawing),
        (
            "Failed to initialize",
            static () => $"The display \"{Environment.GetEnvironmentVariable("DISPLAY")}\" can't be reached. {WhereToStart}"
        ),
    ];

    static string NoDrawing() =>
        "The window can't be opened: the display doesn't offer OpenGL 3.3. Install or update the graphics driver"
        + (OperatingSystem.IsLinux() ? ", or use ./play --virtual-screen." : ".");

    /// <summary>Opens the window. If that fails, ends the program with a clear message.</summary>
    public static void EndOn(Action opening)
    {
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetTraceLogCallback(&Hear);
        opening();
        Raylib.SetTraceLogCallback(null);
        Raylib.SetTraceLogLevel(TraceLogLevel.None);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Hear(int level, sbyte* text, sbyte* values)
    {
        var complaint = Logging.GetLogMessage((nint)text, (nint)values);
        foreach (var (error, meaning) in meanings)
        {
            if (!complaint.Contains(error))
                continue;
            Terminal.Complain(meaning());
            Environment.Exit(1);
        }
    }
}
