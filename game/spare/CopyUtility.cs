/// <summary>Belongs on a level's copy of a prank target, and sets which of its lists the real target in the house receives.</summary>
[Spare("Every copy that a level brings hands over all its lists")]
public class CopyUtility : Component
{
    public bool isCopyOnPlacementEnableHandling,
        isCopyOnPlaceDisableHandling,
        isCopyAll = true,
        deActiveObjec;
}
