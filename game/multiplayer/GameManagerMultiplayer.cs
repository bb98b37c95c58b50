/// <summary>The hub of a match.</summary>
public class GameManagerMultiplayer : Component
{
    /// <summary>Ends the match.</summary>
    public virtual void MissionComplete(CentralVariables.MP_MODE winner, CentralVariables.Mission_State state) { }
}
