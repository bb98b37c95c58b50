namespace PullTheString;

/// <summary>The teacher's lines and one game sound, for the events of a level. They ignore the sound switch.</summary>
public class AudioManagerRaveZedAve : Component
{
    public static AudioManagerRaveZedAve? instance
    {
        get => field.IfExists();
        private set;
    }

    public AudioClip[] teacherDialouges = [],
        GameSounds = [];

    protected override void OnWake() => instance ??= this;

    public void playTeacherDialouges() => Get<AudioSource>()!.PlayOnce(Chance.Of(teacherDialouges));

    /// <param name="index">Not used: the first sound is always played.</param>
    public void playGameSounds(int index) => Get<AudioSource>()!.PlayOnce(GameSounds[0]);
}
