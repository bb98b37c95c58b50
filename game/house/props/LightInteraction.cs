/// <summary>A light switch with a button of its own.</summary>
public class LightInteraction : Collectable
{
    public SceneObject? lights,
        panel,
        interactionBtn;
    public bool isOn;

    protected override void ContactBegan(Collider other) => Offer(other, true);

    protected override void ContactEnded(Collider other) => Offer(other, false);

    void Offer(Collider other, bool on)
    {
        // Reacts to the player's camera tag, not to the tag of his body.
        if (other.Tag == Constant.TAG.PLAYER_CAM && interactionBtn.Exists())
            interactionBtn.Active = on;
    }

    public override void onCollection()
    {
        // The button stays hidden until the camera makes contact again, which offers it anew.
        if (interactionBtn.Exists())
            interactionBtn.Active = false;
    }

    public void lightOnOff()
    {
        // The state changes first, because Flip applies the value it is given. From false, the
        // first press therefore turns the lights on.
        isOn = !isOn;
        LightOnOFF.Flip(panel, isOn, lights);
    }
}
