/*
 * Waits for the thief's camera to touch the collider, then sets the hint and the tutorial step
 * together.
 */
using static CentralVariables;

/// <summary>Tells the thief, once, that there is a gift box in the room.</summary>
public class RoomEnterCheck : Component
{
    public Label? AssistantText;

    protected override void ContactBegan(Collider other)
    {
        // A check placed under a gift box also needs the eye to be in the box's room.
        if (
            other.Tag != Constant.TAG.PLAYER_CAM
            || GAME_MODE != MP_MODE.Theif
            || AssistantText == null
            || Constant.IsGiftBoxAlreadyCollected
            || Object.InParents<InteractableMultiplayer>() is { } box && !box.SharesRoomWith(other.Object)
        )
            return;
        AssistantText.Text = "Collect the gift box.";
        Tutorial_Step = MP_TS.CollectGiftBox;
        // Switched off only here, so a rejected contact doesn't use up the hint.
        Get<BoxCollider>()!.Enabled = false;
    }
}
