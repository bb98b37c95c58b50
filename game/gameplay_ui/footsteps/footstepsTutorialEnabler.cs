/// <summary>Where the player who knows the boosters is taught the footsteps, at a quiet moment.</summary>
public class footstepsTutorialEnabler : Component
{
    protected override void OnStart() => Start();

    public void Start() =>
        Object.Active =
            PreferenceManager.IsBoosterTutorialShown() && !PreferenceManager.FootstepsTutotialShown && !FootstepsGuideManager.IsTooEarly;

    /// <summary>The booster lesson is over.</summary>
    public void CallStartMethod() => Later(nameof(Start), 1);

    protected override void ContactStays(Collider other)
    {
        if (
            other.Tag != Constant.TAG.PLAYER
            || FootstepsGuideManager.instance is not { HasTarget: true } guide
            || HUD.Instance is not { IsQuiet: true }
        )
            return;
        guide.Playtutorial();
        Object.Active = false;
    }
}
