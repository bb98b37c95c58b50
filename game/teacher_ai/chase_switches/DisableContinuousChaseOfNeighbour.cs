using static InLevel;

/// <summary>Ends her chase as soon as this is switched on, even one that he can't shake off.</summary>
public class DisableContinuousChaseOfNeighbour : Component
{
    protected override void OnEnabled() => Hub.neighbourController.StopContinuousChase();
}
