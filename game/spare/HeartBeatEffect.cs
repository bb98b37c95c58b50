/// <summary>Stores the sounds and distances of a heart that beats faster near the teacher. It plays none of them.</summary>
[Spare("It does nothing by design")]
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
