/// <summary>A button that makes the teaser mode free. It gives no time, so the pass ends with this run.</summary>
[Spare("The pass for her chair is given with its end, by UnlimitedTeaserModeForSpecificTime")]
public class TeaserModeScript : Component
{
    public void teasertime() => PreferenceManager.SetTeaserModeUnlockedForTime(1);
}
