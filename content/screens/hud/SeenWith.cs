namespace Content.Screens;

/// <summary>Shows something only while another thing is there.</summary>
sealed class SeenWith : Component
{
    [Required]
    public SceneObject Other = null!;

    protected override void OnEnabled() => OnLateFrame();

    protected override void OnLateFrame()
    {
        var fade = Get<FadeGroup>()!;
        fade.TakesPointer = Other.ActiveInScene;
        fade.Alpha = fade.TakesPointer ? 1 : 0;
    }
}
