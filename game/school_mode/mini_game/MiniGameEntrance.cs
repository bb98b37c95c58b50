namespace badStundent;

/// <summary>The door to the mini game opens for whoever keeps looking at it.</summary>
public class MiniGameEntrance : Offering
{
    public override void Offer() => InSchool.Ui.StartCounterForMiniGame();
}
