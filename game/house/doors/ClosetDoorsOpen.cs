namespace Gloomhall_5;

/// <summary>The doors of a closet or fridge.</summary>
public class ClosetDoorsOpen : EnvironmentInteractable
{
    public SceneObject? footStepTargetTransform;
}
