namespace PullTheString;

/// <summary>Sets a switch of each animator when it is shown.</summary>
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
