using static InLevel;

/// <summary>Shows or hides her body.</summary>
public class ToggleTeacherBody : Component
{
    public bool state;

    protected override void OnEnabled()
    {
        Hub.wayPointMovement.body.Active = state;
    }
}
