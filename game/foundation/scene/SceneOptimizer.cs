/// <summary>Leaves out decorations on weak devices.</summary>
public class SceneOptimizer : Component
{
    public SceneObject?[] objectsToDisableForLowEndDevices = [];

    /// <summary>True if the developer's view shows a sphere above each decoration that weak devices leave out.</summary>
    public bool checkDisablingObjects;

    public Color color = new(1, 0, 0);
    public float gizmoRadius = 2,
        gizmoOffset = 1;

    protected override void OnStart()
    {
        if (Constant.isLowEndDevice)
            objectsToDisableForLowEndDevices.Switch(false);
    }
}
