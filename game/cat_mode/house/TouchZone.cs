using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>A place that offers a button while the cat is there, such as "Play" in front of the arcade machine.</summary>
public class TouchZone : Component
{
    public string says = "";
    public SceneEvent used = new();

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag == PlayerTag)
            Ui.buttons.OfferPlace(this);
    }

    protected override void ContactEnded(Collider other)
    {
        if (other.Tag == PlayerTag)
            OnDisabled();
    }

    protected override void OnDisabled() => UIManager.instance?.buttons.LeavePlace(this);
}
