/// <summary>The same, but only in one level and while a booster holds the teacher.</summary>
public class ConditionBasedObjectsManipulation : ManipulateObjectsOnEnable
{
    protected override void OnEnabled()
    {
        if (
            Constant.currentEpisode == 1
            && Constant.CurrLevel == 13
            && GameManager.Instance?.wayPointMovement?.GetCurrentRedirectPoint().myRedirectType == RedirectType.BoosterRedirect
        )
            base.OnEnabled();
    }
}
