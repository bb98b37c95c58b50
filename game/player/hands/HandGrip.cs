using static InLevel;

namespace Gloomhall_5;

/// <summary>Keeps what is held where the hands are: in the right one, or between both.</summary>
public class HandGrip : Component
{
    public SceneObject? leftHand,
        rightHand;

    /// <summary>He shows a tool that is in no pocket and takes both hands.</summary>
    public bool HoldsWideTool { get; set; }

    protected override void OnLateFrame()
    {
        if (!rightHand.Exists())
            return;
        var both =
            leftHand.Exists()
            && (HoldsWideTool || Hub.inventoryManager.currentItem is { itemHoldingProperty: ItemHoldingType.DOUBLE_HAND });
        Position = both ? (leftHand!.Position + rightHand.Position) / 2 : rightHand.Position;
    }
}
