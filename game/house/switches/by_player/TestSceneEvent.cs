/// <summary>Something happens once, as the level begins.</summary>
public class TestSceneEvent : Component
{
    public SceneEvent? DoorOpenEvents;

    protected override void OnStart() => DoorOpenEvents?.Invoke();

    public void AnimationsEvent() { }
}
