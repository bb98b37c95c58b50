public class TestSceneEvent : Component
{
    public SceneEvent? DoorOpenEvents;

    protected override void OnStart() => DoorOpenEvents?.Invoke();

    public void AnimationsEvent() { }
}
