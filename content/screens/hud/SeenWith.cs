namespace Content.Screens;

/// <summary>Seen only while another thing is there, or only while it is not.</summary>
sealed class SeenWith : Component
{
    [Required]
    public SceneObject Other = null!;

    public bool Without;

    protected override void OnEnabled() => OnLateFrame();

    protected override void OnLateFrame()
    {
        var fade = Get<FadeGroup>()!;
        fade.TakesPointer = Other.ActiveInScene != Without;
        fade.Alpha = fade.TakesPointer ? 1 : 0;
    }
}
