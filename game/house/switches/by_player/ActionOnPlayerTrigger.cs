/// <summary>Calls an event each time the player walks in here.</summary>
public class ActionOnPlayerTrigger : Component
{
    [Required]
    public SceneEvent ObjectManipulation = null!;

    protected override void OnStart() => (ObjectManipulation ??= new()).AddListener(Ping);

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == Constant.TAG.PLAYER)
            ObjectManipulation.Invoke();
    }

    public void Ping() => Log.Write("Ping");
}
