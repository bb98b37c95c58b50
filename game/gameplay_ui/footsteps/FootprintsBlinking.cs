/// <summary>A hand-laid trail of footprints with a glowing step that runs along it, over and over.</summary>
public class FootprintsBlinking : Component
{
    /// <summary>Each step has two prints as its children, and so does the glowing one.</summary>
    public SceneObject?[] footprints = [];

    [Required]
    public SceneObject highlightedFootstep = null!;

    protected override void OnEnabled() => Run(Walk());

    IEnumerator<Wait> Walk()
    {
        for (var i = 0; footprints.Length > 0; i++)
        {
            yield return Wait.Seconds(0.2f);
            if (i > 0)
                Show(footprints[i - 1], true);
            i %= footprints.Length;
            Show(footprints[i], false);
            StandOn(footprints[i]);
        }
    }

    static void Show(SceneObject? step, bool on)
    {
        if (!step.Exists())
            return;
        step.Child(0).Active = on;
        step.Child(1).Active = on;
    }

    void StandOn(SceneObject? step)
    {
        if (!step.Exists())
            return;
        highlightedFootstep.Active = true;
        for (var i = 0; i < 2; i++)
            highlightedFootstep.Child(i).MoveTo(step.Child(i).Position + new Vector3(0, 0.01f, 0), step.Child(i).Rotation);
    }
}
