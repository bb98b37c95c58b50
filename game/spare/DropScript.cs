/// <summary>Remembers whether a thing can still be dropped. It has no visible effect.</summary>
[Spare("It does nothing by design")]
public class DropScript : Component
{
    public SceneObject? drop;
    public bool dropCont;

    public void DropState() => dropCont = false;
}
