/// <summary>Keeps the sound of being noticed and knows her and him; it plays nothing itself.</summary>
[Spare("It notes down what nobody reads")]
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
