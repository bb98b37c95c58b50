namespace Gloomhall_5;

/// <summary>Runs the first lessons, step by step.</summary>
public class TutorialsHandler : Component
{
    public static TutorialsHandler? instance { get => field.IfExists(); private set; }

    public SceneObject? tutorialsHUD;

    protected override void OnWake() => instance = this;
}
