/// <summary>A doormat with something under it.</summary>
public class KeyBeneathDoorMat : Interactable
{
    public SceneObject? key;

    public override void OnInteraction()
    {
        interactionBtn.Switch(false);
        // Takes objCol if it is set, otherwise the collider on the mat itself; with neither, the
        // mat still moves and the key still appears.
        if ((objCol ?? Get<Collider>()) is { } solid)
            solid.Enabled = false;
        if (mObject.Exists())
            Tween.Move(mObject, new(3, mObject.Position.Y, mObject.Position.Z), new() { Local = true });
        key.Switch(true);
    }
}
