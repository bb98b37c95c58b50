/// <summary>A slab that lifts, with something beneath it.</summary>
public class SecretObject : Interactable
{
    public SceneObject? HiddenObject;

    public override void OnInteraction()
    {
        HiddenObject.Switch(true);
        Get<BoxCollider>()?.Enabled = false;
        interactionBtn.Switch(false);
        if (mObject.Exists())
            Tween.Height(mObject, 4, new() { Local = true });
    }
}
