/// <summary>A gift that makes the teaser mode free for a while; its tile in the menu counts the time down.</summary>
public class UnlimitedTeaserModeForSpecificTime : TimedPerk
{
    public static UnlimitedTeaserModeForSpecificTime? Instance
    {
        get => field.IfExists();
        private set;
    }

    public bool isUnlimitedTeaserMode;

    protected override PerkType Perk => PerkType.LIMITEDTEASERTIME;

    protected override void OnWake() => Instance = this;

    /// <summary>Ends a saved gift that has no time left. The base class does this only if the gift's end was saved as well.</summary>
    protected override void OnStart()
    {
        Switch(SecondsLeft > 0);
        base.OnStart();
    }

    public void GiveTeaserModeForTime(float count) => Add(count);

    protected override void Switch(bool on)
    {
        isUnlimitedTeaserMode = on;
        PreferenceManager.SetTeaserModeUnlockedForTime(on ? 1 : 0);
        Tick();
    }

    protected override void Tick()
    {
        Constant.MinutesForTeaserMode = SecondsLeft / 60;
        Constant.SecondsForTeaserMode = SecondsLeft % 60;
    }
}
