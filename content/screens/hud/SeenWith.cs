namespace Content.Screens;

/// <summary>Shows its object only while another object is shown.</summary>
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
