/// <summary>Runs the booster the player chose for this level.</summary>
public class BoosterController : Component
{
    /// <summary>She reacts to a booster, and can't catch him meanwhile.</summary>
    public bool isBoosterState;
}
