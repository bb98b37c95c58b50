namespace Content.Screens;

/// <summary>Hides a message while another one is shown.</summary>
sealed class SilentDuring : Component
{
    public List<SceneObject> Others = [];

    protected override void OnLateFrame() => Get<FadeGroup>()!.Alpha = Others.Exists(static other => other.ActiveInScene) ? 0 : 1;
}
