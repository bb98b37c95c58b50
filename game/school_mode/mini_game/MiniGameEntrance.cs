using static badStundent.InSchool;

namespace badStundent;

/// <summary>The door to the mini game, which opens for a player who keeps looking at it.</summary>
public class MiniGameEntrance : Offering
{
    const float ArmsLength = 1;

    readonly Collider[] beside = new Collider[1];

    /// <summary>
    /// False while somebody is within the player's reach. He is then looking at that person, not at the door behind,
    /// and entering by mistake would cost him the level.
    /// </summary>
    public override bool CanOffer => Physics.InSphere(Hub.player.Position + Vector3.UnitY * 0.7f, ArmsLength, beside, Thrower.people) == 0;

    public override void Offer() => Ui.miniGame.StartCounterForMiniGame();

    /// <summary>Does nothing. Other things are offered to a player who just stands beside them, but he has to look at this door.</summary>
    protected override void ContactStays(Collider other) { }
}
