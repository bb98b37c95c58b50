/*
 * Looks up the text attached to a school game event and reports it with "Admob:" in front,
 * dropping events that have none.
 */
namespace badStundent;

/// <summary>Reports events of the school game's ads.</summary>
public static class AdmobGA_Helper
{
    public static void GA_Log(AdmobGA_Events log)
    {
        if (SentAttribute.Of<AdmobGA_Events>(Enum.GetName(log)) is { } text)
            LogGAEvent(text);
    }

    /// <summary>
    /// Callers leave out the "Admob:" prefix, because it is added here; the local log line shows
    /// the text without it.
    /// </summary>
    public static void LogGAEvent(string log)
    {
        Log.Write("event Is:: " + log);
        ConstantDivadizediGame.LogDesignEvent("Admob:" + log);
    }
}
