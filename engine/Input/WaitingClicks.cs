using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Presses and releases of the left button that the window hasn't processed yet, in the order they came.</summary>
/// <remarks>
/// The window only reports whether the button is down right now, so a click that is shorter than a frame would be lost.
/// On Linux the window's queue of events can be searched beforehand; on other systems nothing is found here.
/// </remarks>
static unsafe partial class WaitingClicks
{
    const int Press = 4,
        Release = 5,
        LeftButton = 1;

    /// A button event as the X Window System sends it.
    [StructLayout(LayoutKind.Explicit, Size = 192)]
    struct ButtonEvent
    {
        [FieldOffset(0)]
        public int Type;

        [FieldOffset(64)]
        public int X;

        [FieldOffset(68)]
        public int Y;

        [FieldOffset(84)]
        public int Button;
    }

    static readonly List<(bool IsDown, Vector2 At)> found = [];
    static nint display;

    /// <summary>Call this from the thread that opened the window, once the window is open.</summary>
    public static void Open()
    {
        try
        {
            display = OperatingSystem.IsLinux() ? CurrentDisplay() : 0;
        }
        catch (Exception e) when (e is DllNotFoundException or EntryPointNotFoundException)
        {
            Log.Warn($"Very short clicks may be missed: {e.Message}");
        }
    }

    public static void Close() => display = 0;

    /// <summary>Looks through the queue and leaves everything in it.</summary>
    public static List<(bool IsDown, Vector2 At)> Find()
    {
        found.Clear();
        if (display != 0)
            CheckEvents(display, out _, &Look, 0);
        return found;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Look(nint from, ButtonEvent* each, nint nothing)
    {
        if (each->Type is Press or Release && each->Button == LeftButton)
            found.Add((each->Type == Press, new(each->X, each->Y)));
        const int goOn = 0;
        return goOn;
    }

    [LibraryImport("libGL.so.1", EntryPoint = "glXGetCurrentDisplay")]
    private static partial nint CurrentDisplay();

    [LibraryImport("libX11.so.6", EntryPoint = "XCheckIfEvent")]
    private static partial int CheckEvents(
        nint display,
        out ButtonEvent taken,
        delegate* unmanaged[Cdecl]<nint, ButtonEvent*, nint, int> isWanted,
        nint argument
    );
}
