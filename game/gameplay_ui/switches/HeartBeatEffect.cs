/// <summary>
/// Holds the objects, sounds, flags and distances for a heartbeat effect, and does nothing itself.
/// </summary>
public class HeartBeatEffect : Component
{
    public SceneObject? Neighbour;
    public AudioSource? normalHeartBeat,
        fastHeartBeat,
        dangerSound;
    public bool isDeactive,
        isDanger;
    public float distanceForNormalHeartBeat,
        distanceForFastHeartBeat,
        distance;
}
