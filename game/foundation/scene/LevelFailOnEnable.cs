using static InLevel;

/// <summary>Loses the level when its object appears.</summary>
public class LevelFailOnEnable : Component
{
    public float delay;

    protected override void OnEnabled()
    {
        Controls.Take(this, Control.Buttons);
        Hub.neighbourController.NavAgent.Enabled = false;
        Hub.mhud.LevelFailed(delay, LevelFailCase.PrankFailed);
    }
}
