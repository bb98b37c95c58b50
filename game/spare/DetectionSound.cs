/// <summary>Stores what is needed to play a sound when the player is noticed, but never plays it.</summary>
[Spare("Nothing reads what it stores")]
public class DetectionSound : Component
{
    public float distance = 7;
    public SceneObject? target;
    public AudioSource? enemyDetection;
    public bool foundPlayer;
    public static bool hidePlayer;
    public float interval = 0.2f;
    public AlertComponent? alert;

    protected override void OnStart()
    {
        target = World.WithTag(Constant.TAG.PLAYER);
        alert = World.Find<AlertComponent>();
    }
}
