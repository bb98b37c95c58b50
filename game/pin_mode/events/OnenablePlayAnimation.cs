namespace PullTheString;

/// <summary>When shown, turns on one switch in each animator.</summary>
public class OnenablePlayAnimation : Component
{
    public Animator[] animators = [];

    [Beside(nameof(animators))]
    public string[] AnimatorStrings = [];

    protected override void OnEnabled()
    {
        for (var i = 0; i < animators.Length; i++)
            animators[i].Set(AnimatorStrings[i], true);
    }
}
