using static InLevel;

namespace Content.Items;

/// <summary>Tells a player who throws a lure during a chase that she won't stop for it. Otherwise he would wait for her to fall for it.</summary>
sealed class TellsItIsInVain : Component
{
    protected override void OnEnabled()
    {
        if (GameManager.Instance is { neighbourController.isAlert: true })
            Economy.Say("She won't stop for that while she is after you", hideDelay: 3);
    }
}
