/// <summary>A door of the house.</summary>
public class DoorManual : Component
{
    public SceneObject? footStepTargetTransform;
}
