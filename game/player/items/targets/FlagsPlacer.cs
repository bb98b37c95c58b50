using static InLevel;

namespace Gloomhall_5;

/// <summary>The place where captured flags are brought. They stay with the player.</summary>
public class FlagsPlacer : ItemPlacer
{
    public Vector3 LockOpenAngle;

    public override void ApplyItem(ItemCollection item, PlacementPoint? point, bool useOnInteraction) =>
        Hub.flagManager?.ConfirmPickedFlags();
}
