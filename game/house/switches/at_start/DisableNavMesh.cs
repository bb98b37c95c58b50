/// <summary>When switched on, makes somebody stop finding his own way, or start to.</summary>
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
