/// <summary>Carries the reason of a lost level to the fail screen.</summary>
public class LevelFailCaseManager : Component
{
    /// <summary>Still read in the next scene, when the component is gone.</summary>
    public static LevelFailCaseManager? instance;

    public LevelFailCase levelFailCase;

    /// <summary>Set where she has caught him.</summary>
    public Giveaway? gaveHimAway;

    /// <summary>What the film of the loss told him to do otherwise.</summary>
    public string advice = "";

    protected override void OnStart() => instance = this;
}
