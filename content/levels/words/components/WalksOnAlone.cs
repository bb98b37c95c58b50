namespace Content.Levels;

/// <summary>
/// Teaches the player to walk on if he stands still for a while. As soon as he takes a step, the lesson is over.
/// </summary>
sealed class WalksOnAlone : Component
{
    const float Seconds = 3,
        AStep = 0.6f;

    [Required]
    public SceneObject Lesson = null!;

    Vector3 from;
    float stoodFor;

    protected override void OnEnabled() => from = GameManager.Instance!.player!.Position;

    protected override void OnFrame()
    {
        if (Vector3.Distance(from, GameManager.Instance!.player!.Position) > AStep)
        {
            Lesson.Active = Enabled = false;
            GameManager.Instance.mhud.HideForwardTutorialScreen();
            return;
        }
        stoodFor += Time.Delta;
        if (stoodFor > Seconds)
            Lesson.Active = true;
    }
}
