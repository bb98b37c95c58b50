/// <summary>Shows or hides her body.</summary>
public class ToggleTeacherBody : Component
{
    public bool state;

    protected override void OnEnabled()
    {
        if (GameManager.Instance?.wayPointMovement?.body is { } body)
            body.Active = state;
    }
}
