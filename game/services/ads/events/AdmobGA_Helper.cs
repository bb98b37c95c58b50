/// <summary>Reports events of the main game's ads.</summary>
public static class AdmobGA_Helper
{
    public static void GA_Log(AdmobGAEvents log)
    {
        if (SentAttribute.Of<AdmobGAEvents>(Enum.GetName(log)) is { } text)
            LogGAEvent("Admob:" + text);
    }

    public static void LogGAEvent(string log) => Constant.LogDesignEvent(log);
}
