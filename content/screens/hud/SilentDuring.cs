namespace Content.Screens;

/// <summary>Says nothing while another message stands in its place.</summary>
sealed class SilentDuring : Component
{
    [Required]
    public SceneObject Other = null!;

    protected override void OnLateFrame() => Get<FadeGroup>()!.Alpha = Other.ActiveInScene ? 0 : 1;
}
