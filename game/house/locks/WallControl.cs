/// <summary>A lever or a switch on a wall; its button shows while the player stands in front of it.</summary>
public abstract class WallControl : Collectable
{
    /// <summary>The part that moves.</summary>
    [Required]
    public SceneObject panel = null!;

    public SceneObject? interactionBtn;

    public override void onCollection() => interactionBtn.Switch(false);

    protected override void ContactBegan(Collider other) => Offer(other, true);

    protected override void ContactEnded(Collider other) => Offer(other, false);

    void Offer(Collider other, bool on)
    {
        if (other.Tag == Constant.TAG.PLAYER_CAM)
            interactionBtn.Switch(on);
    }
}
