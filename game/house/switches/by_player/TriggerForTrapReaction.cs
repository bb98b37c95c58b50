/// <summary>Who brushes against this calls her. Once.</summary>
public class TriggerForTrapReaction : Component
{
    public SceneObject? RedirectPoint_;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.PLAYER)
            return;
        if (RedirectPoint_.Exists())
            RedirectPoint_.Active = true;
        if (Get<Collider>() is { } own)
            own.Enabled = false;
        Object.Active = false;
    }
}
