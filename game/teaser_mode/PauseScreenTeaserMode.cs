/// <summary>The pause page, which also pauses the teacher's voice and the dance music.</summary>
public class PauseScreenTeaserMode : StopsTheClock
{
    protected override void OnEnabled()
    {
        base.OnEnabled();
        Sound.IsPaused = true;
    }

    protected override void OnDisabled() => Sound.IsPaused = false;
}
