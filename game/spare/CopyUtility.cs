/// <summary>Belongs on a level's copy of a place for a prank. Each flag hands one of the copy's
/// lists of things to switch on or off to the real place in the house.</summary>
[Spare("Every copy that a level brings hands over all its lists")]
public class CopyUtility : Component
{
    public bool isCopyOnPlacementEnableHandling,
        isCopyOnPlaceDisableHandling,
        isCopyAll = true,
        deActiveObjec;
}
