/// <summary>Makes the ice on the pool crack, melt or break.</summary>
public class ChangeIcedPoolAnimation : Component
{
    public PoolAnimationTrigger triggerToSet;
    public Animator? poolAnimator;
    public float delay;

    protected override void OnEnabled() => Later(nameof(ChangeAnimation), delay);

    public void ChangeAnimation() => poolAnimator?.Trigger(triggerToSet.ToString());
}

/// <summary>The names are the triggers of the pool's animator.</summary>
public enum PoolAnimationTrigger
{
    ShowCracksInIce,
    MeltIceWithSalt,
    BreakIceWithDameVorla,
}
