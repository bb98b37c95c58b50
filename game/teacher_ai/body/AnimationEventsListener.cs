using static InLevel;

/// <summary>The sounds and the teacher's reaction when a glass breaks on her head.</summary>
public class AnimationEventsListener : Component
{
    public void PlayGlassBreakSound() => SoundManager.instance?.PlaySound(SoundManager.SoundEfect.GLASSBREAK);

    public void PlayTeacherGlassHitAnimation()
    {
        Get<AudioSource>()?.PlayOnce(SoundManager.instance?.TeacherHit);
        SoundManager.instance?.PlaySound(SoundManager.SoundEfect.TEACHERHIT);
        Hub.neighbourController.animationController.ChangeAnimationState(Enemy_States.HeadHit);
    }
}
