using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// The terminal that the program was started from. The program doesn't open a
/// terminal itself, because on Windows that would be a black window beside the game.
/// </summary>
public static partial class Terminal
{
    const int OfParent = -1,
        ErrorSign = 0x10;

    /// <summary>Makes the program's output appear in the terminal that it was started from, even on Windows.</summary>
    public static void Join()
    {
        if (OperatingSystem.IsWindows())
            AttachConsole(OfParent);
    }

    /// <summary>Says why the program can't go on. A player on Windows who has no terminal reads it in a message box.</summary>
    public static void Complain(string why)
    {
        Console.Error.WriteLine(why);
        if (OperatingSystem.IsWindows() && Console.OpenStandardError() == Stream.Null)
            MessageBox(0, why, null, ErrorSign);
    }

    [LibraryImport("kernel32")]
    private static partial int AttachConsole(int process);

    [LibraryImport("user32", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int MessageBox(nint window, string text, string? title, uint kind);
}
