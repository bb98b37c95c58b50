using static badStundent.InSchool;

namespace badStundent;

/// <summary>Something that offers the player a button while he stands in its zone or is looking at it.</summary>
public abstract class Offering : Component
{
    /// <summary>What the player reads beside the button.</summary>
    public string says = "";

    public virtual bool CanOffer => true;

    /// <summary>If he stands by several things, the one with the highest rank is offered. Among equals, the nearest is.</summary>
    public virtual int Rank => 0;

    /// <summary>The rank of an item that a hint or a lesson has sent the player to.
    /// While it is in reach, it comes even before what he is looking at.</summary>
    public const int SentFor = 2;

    public abstract void Offer();

    public virtual void Withdraw() { }

    protected override void ContactStays(Collider other)
    {
        if (other.Tag == PlayerTag)
            ObjectPicker.instance?.StandsBy(this);
    }
}
