/// <summary>Carries the reason of a lost level to the fail screen.</summary>
public class LevelFailCaseManager : Component
{
    /// <summary>Still read in the next scene, when the component is gone.</summary>
    public static LevelFailCaseManager? instance;

    public LevelFailCase levelFailCase;

    protected override void OnStart() => instance = this;
}
