/// <summary>When switched on, turns somebody's path-finding on or off.</summary>
public class DisableNavMesh : Component
{
    public bool isEnable;
    public Agent? navAgent;

    protected override void OnEnabled()
    {
        if (navAgent.Exists())
            navAgent.Enabled = isEnable;
    }
}
