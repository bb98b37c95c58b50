using static InLevel;

/// <summary>Ends a chase that he could not have shaken off.</summary>
public class DisableContinuousChaseOfNeighbour : Component
{
    protected override void OnEnabled() => Hub.neighbourController.StopContinuousChase();
}
