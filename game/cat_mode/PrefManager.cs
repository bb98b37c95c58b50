/// <summary>What the cat game saves.</summary>
public static class PrefManager
{
    /// <summary>No ad has greeted this player in the cat game yet. It is saved the other way round, so that nothing saved means yes.</summary>
    public static bool AmINewUser
    {
        get => Preferences.GetInt("isAmINewUser", 0) == 0;
        set => Preferences.SetInt("isAmINewUser", value ? 0 : 1);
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
