namespace badStundent;

/// <summary>Applies the school's remote settings whenever new ones arrive.</summary>
public class Analytics : Component
{
    public static Analytics? instance
    {
        get => field.IfExists();
        private set;
    }

    protected override void OnWake()
    {
        instance = this;
        RemoteValues.Arrived += TakeValues;
        // Applies the settings fetched when the game started, because the item tray is filled before newer ones can arrive.
        TakeUses();
        RemoteValues.Fetch();
    }

    protected override void OnDestroyed() => RemoteValues.Arrived -= TakeValues;

    public void LogDesignEvent(string eventName)
    {
        Log.Write("GH-MP: Event is: " + eventName);
        global::Analytics.Design(eventName);
    }

    void TakeValues()
    {
        var play = RemoteValues.Get("play", "");
        LogDesignEvent("ConfigUpdated:" + (play == "" ? "Empty" : play));
        Log.Write("Fetching remote config: " + ConstantDivadizediGame.isIadInMiniGameTime);
        TakeUses();
    }

    static void TakeUses()
    {
        if (int.TryParse(RemoteValues.Get("MGUsage", "5"), out var uses))
            ConstantDivadizediGame.miniGameUsageSecondTime = uses;
    }
}
