/// <summary>Loses the level when its object appears.</summary>
public class LevelFailOnEnable : Component
{
    public float delay;

    protected override void OnEnabled()
    {
        if (GameManager.Instance is not { } hub)
            return;
        hub.mhud?.ToggleHudItems(false);
        if (hub.neighbourController?.NavAgent is { } agent)
            agent.Enabled = false;
        hub.mhud?.LevelFailed(delay, LevelFailCase.PrankFailed);
    }
}
