/// <summary>Belongs on the popup that tells a poor player to win levels for coins, and reports when it is shown.</summary>
public class EarnCoinsByPlayingLevels : Component
{
    protected override void OnEnabled() => Constant.LogDesignEvent($"Menu:Multiplayer:{Constant.Prefix}:SpecialOffer:ReplayLevelPopup");
}
