using static InLevel;

/// <summary>Switches things when it is switched on itself, but only while the teacher dances in the level of the dancing potion.</summary>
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
