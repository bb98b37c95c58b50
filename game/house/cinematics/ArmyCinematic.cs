/// <summary>A film without pictures. Only its sounds are played, one after another.</summary>
public class ArmyCinematic : Component
{
    /// <summary>
    /// Each wait starts when the one before it ends. With 1, 2, 3 and 4 seconds, the sounds come
    /// after 1, 3 and 6 seconds, and the object is destroyed after 10.
    /// </summary>
    public float wait1,
        wait2,
        wait3_,
        wait4_;
    public AudioSource? Laugh,
        reload,
        footsteps;

    protected override void OnStart() => Run(cinematic());

    public IEnumerator<Wait> cinematic()
    {
        yield return Wait.Seconds(wait1);
        reload?.Play();
        yield return Wait.Seconds(wait2);
        Laugh?.Play();
        yield return Wait.Seconds(wait3_);
        // Unlike the other two sounds, this one is started by activating its object; nothing here
        // calls Play on it.
        if (footsteps.Exists())
            footsteps.Object.Active = true;
        yield return Wait.Seconds(wait4_);
        Object.Destroy();
    }
}
