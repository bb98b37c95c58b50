namespace PullTheString;

/// <summary>The girl in the older levels. She just waits, differently in each level.</summary>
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
