/// <summary>Makes each star that the player finds in this level count twice.</summary>
public class DoubleHintsBooster : Booster
{
    protected override void Begin()
    {
        Constant.bonusHintsMultiplier = 2;
        Say("Stars count twice in this level!");
    }

    protected override void End() => Constant.bonusHintsMultiplier = 1;
}
