/// <summary>Keeps the sounds and distances of a heart that beats faster near her; it plays none of them.</summary>
[Spare("By its own rules it does nothing")]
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
