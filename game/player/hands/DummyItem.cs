using static InLevel;

namespace Gloomhall_5;

/// <summary>How one item is held in the player's hands. Its model is created when it is first shown.</summary>
public class DummyItem
{
    public string name = "";
    public ItemName itemName;
    public SceneObject? itemObject;

    /// <summary>Null for items that are worn.</summary>
    public Grip? grip;

    /// <summary>Objects that are shown and hidden together with the model.</summary>
    public SceneObject?[] extraObjectToEnable = [];

    public Vector3 preferredPosition,
        preferredRotation,
        preferredScale = Vector3.One;

    /// <summary>True while the item is worn or held, even if it is hidden for a moment.</summary>
    public bool IsObjectEquipped;

    /// <param name="isTemporaryDisable">True if the item is only hidden and stays in the hands.</param>
    public void Toggle_Object(bool b, bool isTemporaryDisable)
    {
        if (!isTemporaryDisable)
            IsObjectEquipped = b;
        var hands = Player.itemsHolder;
        if (grip is { } how)
        {
            if (b)
                hands.itemsHolderTransform.Get<HandGrip>()!.Holds(how);
            hands.ShowArms();
        }
        var isCapturedFlag = Constant.isEventsBasedGame && itemName == ItemName.Flag;
        if (!itemObject.Exists())
        {
            if (isCapturedFlag)
                hands.ShowFlag(Hub.flagManager?.capturedFlags ?? 0, b);
            else if (b)
                itemObject = Load(hands);
        }

        var isDroppable = !Constant.isEventsBasedGame && itemName != ItemName.Flag;
        if (isDroppable && itemObject.Exists())
            itemObject.Active = b;
        Hub.mhud.dropItemBtn.Object.Active = isDroppable;
        foreach (var extra in extraObjectToEnable)
            extra.Switch(b);
    }

    SceneObject? Load(ItemsHolder? hands)
    {
        var path = $"PlayerHandItems\\{itemName}";
        if (Resources.Clone(path, hands?.itemsHolderTransform) is not { } made)
        {
            Log.Once($"The hands stay empty for {itemName}: there is no model \"{path}\"");
            return null;
        }
        // Only the player's own camera shows this model. Other cameras show his whole body, whose hands are elsewhere.
        foreach (var model in made.AllInChildren<Model>())
            model.Object.Layer = Layers.Number(Constant.LAYER.PLAYERVISIBLELAYER);
        made.LocalPosition = preferredPosition;
        made.LocalAngles = preferredRotation;
        made.LocalScale = preferredScale;
        return made;
    }
}
