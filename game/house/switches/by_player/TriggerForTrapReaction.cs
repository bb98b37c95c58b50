/// <summary>Calls the teacher when the player brushes against it. Once.</summary>
public class TriggerForTrapReaction : Component
{
    public SceneObject? RedirectPoint_;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.PLAYER)
            return;
        RedirectPoint_.Switch(true);
        Get<Collider>()?.Enabled = false;
        Object.Active = false;
    }
}
