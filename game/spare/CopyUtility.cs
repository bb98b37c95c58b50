/// <summary>Belongs on a level's copy of a prank target, and says which of its lists the thing in the house takes over.</summary>
[Spare("Every copy that a level brings hands over all its lists")]
public class CopyUtility : Component
{
    public bool isCopyOnPlacementEnableHandling,
        isCopyOnPlaceDisableHandling,
        isCopyAll = true,
        deActiveObjec;
}
