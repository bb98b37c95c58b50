/// <summary>A button that gives a free pass for the teaser mode. It sets no time limit, so the pass ends when the game is closed.</summary>
[Spare("UnlimitedTeaserModeForSpecificTime gives the pass for her chair, together with its end")]
public class TeaserModeScript : Component
{
    public void teasertime() => PreferenceManager.SetTeaserModeUnlockedForTime(1);
}
