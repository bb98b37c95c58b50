using static InLevel;

/// <summary>Runs a booster that has hit the teacher. Its film fills the screen first.
/// After that, the player plays on, with her in the small picture until the booster wears off.</summary>
public class BoosterSpell : Component
{
    /// If the player is nearer than this, in metres, when the teacher comes to her senses, she takes revenge on him.
    const float TooNear = 5;

    /// <summary>What she does from the end of the booster's film until the booster wears off.</summary>
    [Required]
    public Punchline afterwards = null!;

    /// <summary>`recovery` is shown when the booster wears off, `revenge` too if the player is very near at that moment,
    /// and `removal` a little later, to clear everything away.</summary>
    [Required]
    public SceneObject recovery = null!,
        revenge = null!,
        removal = null!;

    bool hasHeldHer;

    RedirectToMe Point => Get<RedirectToMe>()!;

    protected override void OnFrame()
    {
        if (Hub.wayPointMovement.distractPoint == Point)
            hasHeldHer = true;
        else if (hasHeldHer)
            WearOff();
    }

    /// <summary>Called when the booster's film begins.</summary>
    public void TakeScreen() => Hub.wayPointMovement.TakeScreen(this);

    /// <summary>Called when the booster's film is over.</summary>
    public void GoOn()
    {
        Hub.wayPointMovement.LeaveScreen(this);
        afterwards.Object.Active = true;
    }

    void WearOff()
    {
        Enabled = false;
        Point.punchline!.Object.Active = afterwards.Object.Active = false;
        if (Hub.wayPointMovement.IsFilmed)
            return;
        Traces.Of(Hub.neighbor).Wipe();
        recovery.Active = true;
        var away = (Hub.player!.Position - Position) * new Vector3(1, 3, 1);
        revenge.Active = away.Length() < TooNear && !Point.previousRedirectPoint.Exists() && HideSystem.instance is not { isHidden: true };
        // Removes the booster half a second later, because it still has to bring back the prank that it interrupted.
        Run(DelayedSwitch.After(removal, 0.5f, true));
    }
}
