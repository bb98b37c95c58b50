/// <summary>Reminds a poor player that winning levels pays.</summary>
public class EarnCoinsByPlayingLevels : Component
{
    protected override void OnEnabled() => Constant.LogDesignEvent($"Menu:Multiplayer:{Constant.Prefix}:SpecialOffer:ReplayLevelPopup");
}
