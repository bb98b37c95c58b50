/// <summary>Where the player is taught the footsteps, once he has been left in peace for a while.</summary>
/// <remarks>The lesson about boosters may come before or after it, or never: it needs an offer, and those are rare.</remarks>
public class footstepsTutorialEnabler : Component
{
    /// <summary>So that it doesn't follow on the heels of a page that he has just closed.</summary>
    const float SecondsOfPeace = 8;

    float quietFor;

    protected override void OnStart() => Start();

    public void Start() => Object.Active = !PreferenceManager.FootstepsTutotialShown && !FootstepsGuideManager.IsTooEarly;

    /// <summary>The booster lesson is over.</summary>
    public void CallStartMethod() => Later(nameof(Start), 1);

    protected override void OnFrame() => quietFor = HUD.Instance is { IsQuiet: true } ? quietFor + Time.Delta : 0;

    protected override void ContactStays(Collider other)
    {
        if (
            other.Tag != Constant.TAG.PLAYER
            || FootstepsGuideManager.instance is not { HasTarget: true } guide
            || quietFor < SecondsOfPeace
        )
            return;
        guide.Playtutorial();
        Object.Active = false;
    }
}
