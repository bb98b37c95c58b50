/// <summary>Sends Pudrick somewhere, with one pose for the walk and another for his arrival.</summary>
public class PudrickSetDestinationExtended : PudrickSetDestination
{
    public Pudrick_Enemy_States animationStateOnPudrickReach,
        animationStateOnStart;
    public PudrickAnimationController? animationController;

    protected override void OnWake() => animationController = agent.Get<PudrickAnimationController>();

    protected override void OnEnabled()
    {
        base.OnEnabled();
        animationController?.ChangeAnimationState(animationStateOnStart, 1);
    }

    public override void OnAgentReached()
    {
        base.OnAgentReached();
        animationController?.ChangeAnimationState(animationStateOnPudrickReach, 1);
    }
}
