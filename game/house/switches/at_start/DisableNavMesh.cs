/// <summary>As it comes on, a walker stops finding his own way, or begins to.</summary>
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
