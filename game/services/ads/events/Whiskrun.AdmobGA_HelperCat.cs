namespace Whiskrun;

/// <summary>Reports events of the cat game's ads.</summary>
public static class AdmobGA_HelperCat
{
    public static void GA_Log(AdmobGAEvents log)
    {
        var member = Enum.GetName(log);
        if ((SentAttribute.Of<AdmobGAEvents>(member) ?? SentAttribute.Of<global::AdmobGAEvents>(member)) is { } text)
            LogGAEvent("Admob:Whiskrun:" + text);
    }

    public static void LogGAEvent(string log) => ConstantCat.LogDesignEvent(log);
}
