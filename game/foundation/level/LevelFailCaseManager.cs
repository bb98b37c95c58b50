/// <summary>Tells the fail screen why the level was lost.</summary>
public class LevelFailCaseManager : Component
{
    /// <summary>The next scene still reads this after the component has been destroyed.</summary>
    public static LevelFailCaseManager? instance;

    public LevelFailCase levelFailCase;

    /// <summary>What gave the player away; null unless the teacher caught him.</summary>
    public Giveaway? gaveHimAway;

    /// <summary>What the player should do better next time, as suggested by the film that showed how he lost.</summary>
    public string advice = "";

    protected override void OnStart() => instance = this;
}
