/// <summary>A leaf that a level's event opens.</summary>
public class door_op : Component
{
    public SceneObject? door;

    public void open()
    {
        if (door.Exists())
            Tween.Rotate(door, new(0, 90, 0), new() { Local = true });
    }
}
