/// <summary>Switches objects on and off the first time the teacher enters this trigger.</summary>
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
