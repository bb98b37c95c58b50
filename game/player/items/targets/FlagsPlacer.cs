using static InLevel;

namespace Gloomhall_5;

/// <summary>The place where the player brings captured flags. They are only counted, not put down here.</summary>
public class FlagsPlacer : ItemPlacer
{
    public Vector3 LockOpenAngle;

    public override void ApplyItem(ItemCollection item, PlacementPoint? point, bool useOnInteraction) =>
        Hub.flagManager?.ConfirmPickedFlags();
}
