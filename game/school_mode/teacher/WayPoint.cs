namespace badStundent;

/// <summary>A place where the teacher or a classmate stops for a while and does something.</summary>
public class WayPoint : Component
{
    /// <summary>How many seconds the teacher waits before she sets off for this place, and how many she or a classmate stays.</summary>
    public float waitTime,
        TaskTime;

    public Enemy_States animationOnReach;
    public Enemy_States_Detection playerDetection;
    public WayPointRoom room;

    /// <summary>Props that go with two of the teacher's costumes. They are put away when the task ends.</summary>
    public List<SceneObject> objectsToEnableForTitktokGranny = [],
        objectsToEnableForCowGirl = [];

    public List<AudioClip> audioClips = [];
    public List<float> delaysForAudioClips = [];
    public AudioSource? audioSource;

    public bool isOccupied;
    public SceneObject? occupyingKid,
        foodTray;

    protected override void OnWake()
    {
        while (delaysForAudioClips.Count < audioClips.Count)
            delaysForAudioClips.Add(0);
    }

    /// <summary>Says one random line. Several are drawn, each with its own delay,
    /// and the first one to be spoken cancels the others.</summary>
    public void PlayAudioClips()
    {
        foreach (var _ in audioClips)
        {
            var drawn = Chance.Between(0, audioClips.Count);
            this.After(
                delaysForAudioClips[drawn],
                () =>
                {
                    StopAll();
                    audioSource?.PlayOnce(audioClips[drawn]);
                }
            );
        }
    }
}
