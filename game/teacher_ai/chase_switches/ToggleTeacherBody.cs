using static InLevel;

/// <summary>Shows or hides the teacher's body as soon as this is switched on.</summary>
public class ToggleTeacherBody : Component
{
    public bool state;

    protected override void OnEnabled()
    {
        Hub.wayPointMovement.body.Active = state;
    }
}
