/// <summary>Stores a sound and a distance for chases. The teacher's own rules do the chasing.</summary>
[Spare("Nothing reads what it stores")]
public class NeighborChase : Component
{
    public float distance = 6.5f;
    public SceneObject? target;
    public AudioSource? enemyChase;
    public bool foundPlayer;
    public static bool hidePlayer;
    public float interval = 0.2f;
    public AlertComponent? alert;
}
