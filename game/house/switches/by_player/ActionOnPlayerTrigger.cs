/// <summary>Calls an event each time the player enters this trigger.</summary>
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
