namespace Whiskrun;

/// <summary>The screens of the cat game.</summary>
public partial class UIManager : Component
{
    public static UIManager? instance
    {
        get => field.IfExists();
        private set;
    }

    public SceneObject? pausePanel;

    protected override void OnWake() => instance = this;
}
