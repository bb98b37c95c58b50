/// <summary>A hand-laid trail of footprints with a glowing step that runs along it, over and over.</summary>
public class FootprintsBlinking : Component
{
    /// <summary>Each step has two prints as its children, and so does the glowing one.</summary>
    public SceneObject[] footprints = [];

    [Required]
    public SceneObject highlightedFootstep = null!;

    protected override void OnEnabled() => Run(Walk());

    IEnumerator<Wait> Walk()
    {
        for (var i = 0; footprints.Length > 0; i = (i + 1) % footprints.Length)
        {
            yield return Wait.Seconds(0.2f);
            foreach (var step in footprints)
                step.Children.Switch(step != footprints[i]);
            highlightedFootstep.Active = true;
            for (var foot = 0; foot < 2; foot++)
            {
                var print = footprints[i].Child(foot);
                highlightedFootstep.Child(foot).MoveTo(print.Position + new Vector3(0, 0.01f, 0), print.Rotation);
            }
        }
    }
}
