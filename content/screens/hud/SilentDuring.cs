namespace Content.Screens;

/// <summary>Says nothing while another message has his eye.</summary>
sealed class SilentDuring : Component
{
    public List<SceneObject> Others = [];

    protected override void OnLateFrame() => Get<FadeGroup>()!.Alpha = Others.Exists(static other => other.ActiveInScene) ? 0 : 1;
}
