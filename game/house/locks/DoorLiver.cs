/// <summary>A lever that opens a secret door.</summary>
public class DoorLiver : WallControl
{
    public SceneObject? secretDoor;

    public override void onCollection()
    {
        base.onCollection();
        Tween.Rotate(panel, new(-38, 0, 0), new() { Local = true });
        Later(nameof(openDoor), 1);
    }

    public void openDoor() => DoorLeaves.SwingOpen(secretDoor);
}
