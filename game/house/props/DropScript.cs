/// <summary>
/// Keeps an object and a flag that DropState clears; dropCont has to be set from outside.
/// </summary>
public class DropScript : Component
{
    public SceneObject? drop;
    public bool dropCont;

    public void DropState() => dropCont = false;
}
