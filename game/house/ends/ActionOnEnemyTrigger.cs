/// <summary>Switches things when the teacher comes here. Once.</summary>
public class ActionOnEnemyTrigger : Component
{
    public Collider? colliderToEnable;
    public SceneObject?[] objectToDisable = [],
        objectsToEnable = [];

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.ENEMY)
            return;
        if (colliderToEnable.Exists())
            colliderToEnable.Enabled = true;
        objectToDisable.Switch(false);
        objectsToEnable.Switch(true);
        Get<Collider>()?.Enabled = false;
    }
}
