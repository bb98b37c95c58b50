using static InLevel;

/// <summary>Ends her chase as soon as this is switched on, even if it is one that the player can't shake off.</summary>
public class DisableContinuousChaseOfNeighbour : Component
{
    protected override void OnEnabled() => Hub.neighbourController.StopContinuousChase();
}
