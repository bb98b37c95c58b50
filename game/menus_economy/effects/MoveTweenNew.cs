/// <summary>A reward's picture that rises out of its day in the gift calendar, and disappears.</summary>
public class MoveTweenNew : Component
{
    public Vector3 EndPos;

    protected override void OnEnabled()
    {
        Object.LocalPosition = default;
        Tween.Move(
            Object,
            EndPos,
            new()
            {
                Time = 2,
                Local = true,
                ThenCall = (this, nameof(completed)),
            }
        );
    }

    public void completed() => Object.Active = false;
}
