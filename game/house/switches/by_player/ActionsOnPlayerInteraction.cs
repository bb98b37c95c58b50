using static InLevel;

/// <summary>Switches objects on and off each time the player steps here.
/// A squeaky board can also free the teacher from a booster's spell.</summary>
public class ActionsOnPlayerInteraction : Component
{
    public List<SceneObject?> objectsToEnable = [],
        objectsToDisable = [];

    [Beside(nameof(objectsToEnable))]
    public List<float> timeForEnableObjects = [];

    [Beside(nameof(objectsToDisable))]
    public List<float> timeForDisableObjects = [];

    /// <summary>The item that disappears from the player's hands.</summary>
    public ItemName itemToOff = ItemName.NONE;
    public bool ShouldDisableHUD,
        enableRedirectDuringBooster;

    protected override void ContactBegan(Collider other)
    {
        if (other.Tag != Constant.TAG.PLAYER)
            return;
        if (
            enableRedirectDuringBooster
            && Hub.wayPointMovement.GetCurrentRedirectPoint() is { myRedirectType: RedirectType.BoosterRedirect } spell
        )
        {
            spell.previousRedirectPoint = null;
            spell.CallDistractEnd();
            Constant.isCatInHand = false;
        }
        if (ShouldDisableHUD)
            Hub.wayPointMovement.ActionForFullScreenCinematics(true);
        DelayedSwitch.RunByFirstPlace(this, objectsToEnable, timeForEnableObjects, true);
        DelayedSwitch.RunByFirstPlace(this, objectsToDisable, timeForDisableObjects, false);
        if (itemToOff == ItemName.NONE)
            return;
        foreach (var held in Hub.playerController?.itemsHolder.handItems ?? [])
            if (held.itemName == itemToOff)
                held.Toggle_Object(false, false);
    }
}
