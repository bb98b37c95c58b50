namespace badStundent;

/// <summary>Applies the remote settings for the school's tuning whenever they arrive.</summary>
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
        // The settings that were fetched when the game started are already here, and the tray is filled before any others can arrive.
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
