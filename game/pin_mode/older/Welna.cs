namespace PullTheString;

/// <summary>The girl of the older levels: she waits, in a different way in each level.</summary>
public class Welna : Character
{
    /// <summary>Replaces her idle clip.</summary>
    public Clip? animationClip;
    public int PlayerNum = 1;

    protected override void OnStart()
    {
        if (animationClip != null)
            anim.Rules = anim.Rules!.With("Idle", animationClip);
    }
}
