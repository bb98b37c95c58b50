using static InLevel;

/// <summary>Stops her as soon as this is switched on.</summary>
public class stoprobbers : Component
{
    /// <summary>Whether she can move again when this is switched off.</summary>
    public bool EnableRobbersOnDisableObject;

    protected override void OnEnabled() => Halt(true);

    protected override void OnDisabled()
    {
        if (EnableRobbersOnDisableObject)
            Halt(false);
    }

    static void Halt(bool on)
    {
        var agent = Hub.wayPointMovement.navAgent;
        if (Hub.neighbourController.isAlert)
            agent.Enabled = !on;
        else
            agent.Speed = on ? 0 : 1;
    }
}
