/// <summary>What the cat game saves.</summary>
public static class PrefManager
{
    /// <summary>No ad has greeted this player in the cat game yet. It is saved the other way round, so that nothing saved means yes.</summary>
    public static bool AmINewUser
    {
        get => Preferences.GetInt("isAmINewUser", 0) == 0;
        set => Preferences.SetInt("isAmINewUser", value ? 0 : 1);
    }

    /// <summary>The cat game was never entered.</summary>
    public static bool FirstGameLaunch
    {
        get => Preferences.GetInt("FirstGameLaunch", 1) == 1;
        set => Preferences.SetInt("FirstGameLaunch", value ? 1 : 0);
    }

    /// <summary>Nor was the school.</summary>
    public static bool FirstGameLaunchDivAdizedi
    {
        get => Preferences.GetInt("FirstGameLaunchDivAdizedi", 1) == 1;
        set => Preferences.SetInt("FirstGameLaunchDivAdizedi", value ? 1 : 0);
    }

    /// <summary>Counts the ways out of the main menu, up to 4; above 1 the first visit to the cat is free.</summary>
    public static int FirstGameLaunchWhiskrunInterval
    {
        get => Preferences.GetInt("FirstGameLaunchWhiskrunInterval");
        set => Preferences.SetInt("FirstGameLaunchWhiskrunInterval", Math.Min(value, 4));
    }

    public static bool GetAdsStatus() => PreferenceManager.GetAdsStatus();

    /// <summary>The main game's end screens advertise the cat game from time to time.</summary>
    public static bool StartPopUpIteration
    {
        get => Saved.CatOffers.IsOn;
        set
        {
            var saved = Saved.CatOffers;
            saved.IsOn = value;
        }
    }
}
