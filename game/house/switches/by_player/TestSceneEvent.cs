/// <summary>Calls an event once, when the level begins.</summary>
public class TestSceneEvent : Component
{
    public SceneEvent? DoorOpenEvents;

    protected override void OnStart() => DoorOpenEvents?.Invoke();

    public void AnimationsEvent() { }
}
