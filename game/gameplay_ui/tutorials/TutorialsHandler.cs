namespace Gloomhall_5;

/// <summary>Runs the first lessons, step by step.</summary>
public class TutorialsHandler : Component
{
    public static TutorialsHandler? instance { get => field.IfExists(); private set; }

    public SceneObject? tutorialsHUD;

    public TutorialType currentTutorial;

    protected override void OnWake() => instance = this;

    /// <summary>A lesson was learnt.</summary>
    public void CompleteTutorial(TutorialType type) => currentTutorial = TutorialType.NONE;

    public void StartTutorial(TutorialType type) => currentTutorial = type;
}
