/// <summary>The game's own log; it writes only while <see cref="Constant.canLog"/> is true.</summary>
public static class Logger
{
    public static void Log(object? message)
    {
        if (Constant.canLog)
            Engine.Log.Write(message?.ToString() ?? "");
    }

    public static void LogWarning(object? message)
    {
        if (Constant.canLog)
            Engine.Log.Warn(message?.ToString() ?? "");
    }

    public static void LogError(object? message)
    {
        if (Constant.canLog)
            Engine.Log.Error(message?.ToString() ?? "");
    }
}
