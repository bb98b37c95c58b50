/// <summary>Shows some things and hides others for as long as anything is inside this trigger.</summary>
public class ManipulateObjectsInTrigger : Component
{
    public List<SceneObject?> ObjectsToEnable = [],
        ObjectsToDisable = [];

    protected override void ContactBegan(Collider other) => Switch(true);

    protected override void ContactEnded(Collider other) => Switch(false);

    void Switch(bool inside)
    {
        ObjectsToEnable.Switch(inside);
        ObjectsToDisable.Switch(!inside);
    }
}
