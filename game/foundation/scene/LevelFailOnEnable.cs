using static InLevel;

/// <summary>Loses the level when its object appears.</summary>
public class LevelFailOnEnable : Component
{
    public float delay;

    protected override void OnEnabled()
    {
        Hub.mhud.ToggleHudItems(false);
        Hub.neighbourController.NavAgent.Enabled = false;
        Hub.mhud.LevelFailed(delay, LevelFailCase.PrankFailed);
    }
}
