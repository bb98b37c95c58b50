/// <summary>Calls the teacher the first time the player brushes against this.</summary>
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
