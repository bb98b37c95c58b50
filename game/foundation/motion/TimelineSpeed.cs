/// <summary>Speeds up or slows down a clip player.</summary>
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
