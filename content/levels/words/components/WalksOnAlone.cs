namespace Content.Levels;

/// <summary>Who has stood still for a while is taught to walk on; his first step ends the lesson, or spares it him.</summary>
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
