/// <summary>Stores sounds and distances for a heartbeat that quickens near the teacher, but plays nothing.</summary>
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
