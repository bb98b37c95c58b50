/// <summary>Plays a film of clips faster or slower.</summary>
public class TimelineSpeed : Component
{
    public ClipPlayer? playableDirector;
    public float playbackSpeed = 1;

    protected override void OnFrame()
    {
        if (playableDirector.Exists())
            playableDirector.Speed = playbackSpeed;
    }
}
