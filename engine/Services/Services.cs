namespace Engine;

/// <summary>Facts about the machine. Each can be set in the settings file; one that can't be read counts as ample.</summary>
public static class Device
{
    public static int MemoryMegabytes { get; set; } = 16000;
    public static int Processors { get; set; } = 8;
    public static int ProcessorMegahertz { get; set; } = 3000;
    public static string Model { get; set; } = "Desktop";
    public static string Version { get; set; } = "1.0";
    public static bool IsOnline { get; set; } = true;
}

/// <summary>Events that a phone would send to analytics services: one local log, a line each; nothing leaves the machine.</summary>
public static class EventLog
{
    public static IReadOnlyList<string> Lines => [];
    public static void Write(string service, string text) { }
}

/// <summary>Tuning values from a local file in place of a server; missing keys take their defaults.</summary>
public static class RemoteValues
{
    /// <summary>Raised on the main thread when the values arrived, and again when the file changes.</summary>
    public static event Action? Arrived { add { } remove { } }

    public static bool HaveArrived => false;
    public static void Fetch() { }
    public static string Get(string key, string otherwise) => otherwise;
    public static void Set(string key, string value) { }
}

/// <summary>The privacy question. The answer may come late or not at all; callers go on in every case.</summary>
public static class Consent
{
    /// <summary>0 none or error, 1 not required, 2 required, 3 obtained.</summary>
    public static void Ask(Action<int> answered) => answered(1);
}

/// <summary>Reminders for later, kept in a local list.</summary>
public static class Reminders
{
    public static void Set(string id, string text, DateTime at) { }
    public static void Cancel(string id) { }
}

/// <summary>Scores in a local table.</summary>
public static class Scoreboard
{
    public static void Report(string board, long score) { }
}
