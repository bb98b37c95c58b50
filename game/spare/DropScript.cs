/// <summary>Remembers whether a thing may still be dropped; nothing of it is seen.</summary>
[Spare("By its own rules it does nothing")]
public class DropScript : Component
{
    public SceneObject? drop;
    public bool dropCont;

    public void DropState() => dropCont = false;
}
