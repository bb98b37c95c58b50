using badStundent;
using static badStundent.InSchool;

/// <summary>In the mini game, an item comes from the tray,
/// from a desk if the player looks at it for long enough, or from the floor in the boss fight.</summary>
public partial class PickableItemNew
{
    void OfferInMiniGame()
    {
        if (!IsBossFight)
        {
            Ui.miniGame.GetItemDeskRewardMiniGame(this);
            return;
        }
        Ui.controls.PickBtnMiniGame(true);
        Ui.controls.SetPickButtonListener(PickItemMiniGame);
    }

    public void PickItemMiniGame()
    {
        Report($"Minigame:{Thing.Get<PickableItemMiniGame>()!.nameForLog}:Pick");
        Thrower.ResetStateMiniGame();
        ObjectPicker.instance!.RemoveButtonListener();
        IntoHand();
        if (Ui.miniGame.cameraSwipeTutorialUp is not { Active: true })
            Thrower.ShowItsButton();
    }

    /// <summary>True while the item is in his hand or in the air.</summary>
    public bool IsInUse => IsInHand || Thing is { Active: true } && Thing.Get<PickableItemMiniGame>()!.isThrownByPlayer;

    /// <summary>Gives the item a new place. If the item is in use, it moves there once it has landed.</summary>
    public void LieAt(SceneObject place)
    {
        var isInUse = IsInUse;
        Thing.Active |= !isInUse;
        baseParent = place;
        originalPos = default;
        if (isInUse)
            arrow.Switch(false);
        else
            Restock();
    }
}
