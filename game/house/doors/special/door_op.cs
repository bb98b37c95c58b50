/// <summary>Opens a door when a level's event calls for it.</summary>
public class door_op : Component
{
    public SceneObject? door;

    public void open() => DoorLeaves.SwingOpen(door);
}
