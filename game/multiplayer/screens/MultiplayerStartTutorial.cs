/// <summary>As play begins, a finger points first at the run button, then at the one for sitting down.</summary>
public class MultiplayerStartTutorial : Component
{
    [Required]
    public SceneObject Hand = null!,
        Hand2 = null!;

    [Required]
    public Label Tutorialtext = null!;

    protected override void OnStart() => Later(nameof(PointAtSitting), 1);

    void PointAtSitting()
    {
        Hand.Active = false;
        Hand2.Active = true;
        Tutorialtext.Text = "Use this button to crouch";
    }
}
