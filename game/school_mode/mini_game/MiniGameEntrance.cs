using static badStundent.InSchool;

namespace badStundent;

/// <summary>The door to the mini game opens for whoever keeps looking at it.</summary>
public class MiniGameEntrance : Offering
{
    const float ArmsLength = 1;

    readonly Collider[] beside = new Collider[1];

    /// <summary>Who has somebody within reach means him, and not the door behind: it would cost him the level.</summary>
    public override bool CanOffer => Physics.InSphere(Hub.player.Position + Vector3.UnitY * 0.7f, ArmsLength, beside, Thrower.people) == 0;

    public override void Offer() => Ui.miniGame.StartCounterForMiniGame();

    /// <summary>Standing there with his back to it is no look.</summary>
    protected override void ContactStays(Collider other) { }
}
