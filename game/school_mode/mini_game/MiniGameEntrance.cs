using static badStundent.InSchool;

namespace badStundent;

/// <summary>The door to the mini game, which opens for a player who keeps looking at it.</summary>
public class MiniGameEntrance : Offering
{
    const float ArmsLength = 1;

    readonly Collider[] beside = new Collider[1];

    /// <summary>
    /// False while somebody is within the player's reach. Then he means that person, not the door behind, which would cost him the level.
    /// </summary>
    public override bool CanOffer => Physics.InSphere(Hub.player.Position + Vector3.UnitY * 0.7f, ArmsLength, beside, Thrower.people) == 0;

    public override void Offer() => Ui.miniGame.StartCounterForMiniGame();

    /// <summary>Does nothing, because standing there with his back to the door isn't enough.</summary>
    protected override void ContactStays(Collider other) { }
}
