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
