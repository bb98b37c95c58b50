/// <summary>When switched on, makes somebody stop or start using paths to get around.</summary>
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
