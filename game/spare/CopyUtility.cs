/// <summary>On a level's copy of a prank target: says which of its lists the thing of the house takes over.</summary>
[Spare("Every copy that a level brings hands over all its lists")]
public class CopyUtility : Component
{
    public bool isCopyOnPlacementEnableHandling,
        isCopyOnPlaceDisableHandling,
        isCopyAll = true,
        deActiveObjec;
}
