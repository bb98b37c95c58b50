using System.Globalization;

namespace Engine;

/// <summary>Facts about the machine. Each can be set in the settings file. Whatever can't be found out is assumed to be good.</summary>
public static class Device
{
    public static int MemoryMegabytes { get; set; }
    public static int Processors { get; set; }
    public static int ProcessorMegahertz { get; set; }
    public static string Model { get; set; } = "";
    public static string Version { get; set; } = "";
    public static bool IsOnline { get; set; }

    /// <summary>Raised when the machine runs out of memory.</summary>
    public static event Action? MemoryIsLow;

    public static void TellMemoryIsLow() => MemoryIsLow.Raise();

    /// <summary>
    /// Checks the machine's memory. The runtime measures it whenever it collects garbage, which happens whenever a house is loaded.
    /// </summary>
    internal static void LookAtMemory()
    {
        var seen = GC.GetGCMemoryInfo();
        if (seen.MemoryLoadBytes > seen.TotalAvailableMemoryBytes * 0.95)
            TellMemoryIsLow();
    }

    /// <summary>Pretends to run on a good machine, always the same one, for play without a window.</summary>
    internal static void Reset()
    {
        MemoryMegabytes = 16000;
        Processors = 8;
        ProcessorMegahertz = 3000;
        Model = "Desktop";
        Version = "1.0";
        IsOnline = true;
        MemoryIsLow = null;
    }

    /// <summary>Finds out the real facts about this machine.</summary>
    public static void Measure()
    {
        MemoryMegabytes = (int)Math.Min(int.MaxValue, GC.GetGCMemoryInfo().TotalAvailableMemoryBytes / 1_000_000);
        Processors = Environment.ProcessorCount;
        ProcessorMegahertz = Megahertz() ?? ProcessorMegahertz;
        Model = Environment.MachineName;
    }

    /// Returns the processor's speed on Linux, and null elsewhere, where a good speed is assumed.
    static int? Megahertz()
    {
        try
        {
            // The top speed is what counts. The current speed is low while the machine has nothing to do.
            if (File.Exists("/sys/devices/system/cpu/cpu0/cpufreq/cpuinfo_max_freq"))
                return int.Parse(File.ReadAllText("/sys/devices/system/cpu/cpu0/cpufreq/cpuinfo_max_freq"), CultureInfo.InvariantCulture)
                    / 1000;
            var speeds = File.ReadLines("/proc/cpuinfo")
                .Where(l => l.StartsWith("cpu MHz"))
                .Select(l => double.Parse(l.Split(':')[1], CultureInfo.InvariantCulture))
                .ToList();
            return speeds.Count > 0 ? (int)speeds.Max() : null;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or FormatException)
        {
            return null;
        }
    }
}
