/// <summary>A knock at the door, which calls the teacher.</summary>
public class DoorKnock : Component
{
    public AudioSource? audio;
    public SceneObject? NextPoint;

    protected override void OnEnabled()
    {
        audio = Get<AudioSource>();
        audio?.Play();
        NextPoint.Switch(true);
        Later(nameof(Disable), 1);
    }

    public void Disable() => Object.Parent?.Parent.Switch(false);
}
