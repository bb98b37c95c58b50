namespace Gloomhall_5;

/// <summary>A window, cabin or small door that opens at a touch.</summary>
public class InteractableDoor : EnvironmentInteractable
{
    public SceneObject? footStepTargetTransform;
}
