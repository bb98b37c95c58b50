/// <summary>Carries the camera along with this player's character, without turning with him.</summary>
public class PositionSetter : Component
{
    public SceneObject? target;

    protected override void OnLateFrame()
    {
        if (target.Exists())
            Position = target.Position;
    }
}
