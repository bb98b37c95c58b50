using static InLevel;

namespace Content.Items;

/// <summary>Tells a player who throws a lure while she is chasing him, or is on her way to a prank, that she won't stop for it.
/// Otherwise he would wait for her to fall for it.</summary>
sealed class TellsItIsInVain : Component
{
    protected override void OnEnabled()
    {
        if (GameManager.Instance?.neighbourController is not { } she)
            return;
        if (she.isAlert)
            Economy.Say("She won't stop for that while she is after you", hideDelay: 3);
        else if (she.wayPointMovement.isDistracted)
            Economy.Say("She won't stop for that: something else has called her", hideDelay: 3);
    }
}
