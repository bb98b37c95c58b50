/// <summary>Lets a prop's own animation hide the prop.</summary>
public class AnimationEventsProps : Component
{
    public SceneObject? parentToTurnOff;

    public void DeActiveObject(float seconds) => Later(nameof(TOObject), seconds);

    public void TOObject() => (parentToTurnOff ?? Object).Active = false;

    public void TurnParenObject(int i) => parentToTurnOff.Switch(i == 1);
}
