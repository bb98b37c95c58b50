/// <summary>Marks a place as a target of the footsteps guide.</summary>
public class FootManagerCallings : Component
{
    public SceneObject? footStepTargetTransform;
}
