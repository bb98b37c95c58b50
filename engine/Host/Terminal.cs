using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Where the program was started from. Windows would open a black one beside the game if the program didn't go without.</summary>
public static partial class Terminal
{
    const int OfParent = -1,
        ErrorSign = 0x10;

    /// <summary>What is written from now on is seen there, also on Windows.</summary>
    public static void Join()
    {
        if (OperatingSystem.IsWindows())
            AttachConsole(OfParent);
    }

    /// <summary>Says why the program can't go on. Who has no terminal on Windows reads it in a box.</summary>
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
