/// <summary>Calls one event when the player enters this trigger, and another when he leaves it.</summary>
public class PlayerEnterEvents : Component
{
    [Required]
    public SceneEvent OnTriggerEnterEvent = null!;

    public SceneEvent? OnTriggerExitEvent;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == Constant.TAG.PLAYER)
            OnTriggerEnterEvent.Invoke();
    }

    protected override void ContactEnded(Collider other)
    {
        if (other.Tag == Constant.TAG.PLAYER)
            OnTriggerExitEvent?.Invoke();
    }
}
