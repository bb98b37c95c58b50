using static InLevel;

/// <summary>Switches objects on and off, but only in the dancing-potion level, and only while the teacher is dancing.</summary>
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
