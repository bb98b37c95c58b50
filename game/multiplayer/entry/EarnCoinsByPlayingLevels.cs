/// <summary>Reminds a poor player that won levels pay.</summary>
public class EarnCoinsByPlayingLevels : Component
{
    protected override void OnEnabled() => Constant.LogDesignEvent($"Menu:Multiplayer:{Constant.Prefix}:SpecialOffer:ReplayLevelPopup");
}
