using static InLevel;

/// <summary>Switches objects on and off when it is switched on, but only while the teacher dances in the dancing-potion level.</summary>
public class ConditionBasedObjectsManipulation : ManipulateObjectsOnEnable
{
    protected override void OnEnabled()
    {
        if (
            Constant.currentEpisode == 1
            && Constant.CurrLevel == 13
            && Hub.wayPointMovement.GetCurrentRedirectPoint().myRedirectType == RedirectType.BoosterRedirect
        )
            base.OnEnabled();
    }
}
