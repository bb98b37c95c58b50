/// <summary>As play begins, a finger hops from the run button to the one for sitting.</summary>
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
