/// <summary>A lever that opens a secret door.</summary>
public class DoorLiver : Collectable
{
    public SceneObject? secretDoor,
        panel,
        interactionBtn;

    protected override void ContactBegan(Collider other) => Offer(other, true);

    protected override void ContactEnded(Collider other) => Offer(other, false);

    void Offer(Collider other, bool on)
    {
        if (other.Tag == Constant.TAG.PLAYER_CAM && interactionBtn.Exists())
            interactionBtn.Active = on;
    }

    public override void onCollection()
    {
        if (interactionBtn.Exists())
            interactionBtn.Active = false;
        if (panel.Exists())
            Tween.Rotate(panel, new(-38, 0, 0), new() { Local = true });
        Later(nameof(openDoor), 1);
    }

    public void openDoor()
    {
        if (secretDoor.Exists())
            Tween.Rotate(secretDoor, new(0, 90, 0), new() { Local = true });
    }
}
