/// <summary>The saved settings of the pull-the-pin game, and a flag that the flag-capture game keeps beside them.</summary>
public static class PreferenceHandler
{
    public static bool GetIsFlagPickedFirstTime() => Saved.FirstFlagPicked.IsOn;

    public static void SetIsFlagPickedFirstTime(bool value)
    {
        var saved = Saved.FirstFlagPicked;
        saved.IsOn = value;
    }
}
