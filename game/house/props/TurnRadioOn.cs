/// <summary>Makes the radio play for a while, which lures the teacher.</summary>
public class TurnRadioOn : Component
{
    public SceneObject? Radio,
        NextPoint;
    public AudioSource? audio;

    protected override void OnEnabled()
    {
        audio = Radio?.Get<AudioSource>();
        if (audio != null)
        {
            audio.Enabled = true;
            audio.Play();
        }
        NextPoint.Switch(true);
        Later(nameof(Disable), 10);
        if (Object.Parent?.Parent is { } panel)
            panel.Active = false;
    }

    public void Disable() => audio?.Stop();
}
