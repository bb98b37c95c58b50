/// <summary>A leaf that a level's event opens.</summary>
public class door_op : Component
{
    public SceneObject? door;

    public void open() => DoorLeaves.SwingOpen(door);
}
