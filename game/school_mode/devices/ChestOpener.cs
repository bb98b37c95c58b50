using static badStundent.InSchool;

namespace badStundent;

/// <summary>The library's chest: its key lifts the lid and frees what lies inside.</summary>
public class ChestOpener : Offering
{
    [Required]
    public SceneObject chestTopPart = null!;

    public List<PickableItemNew> itemInChest = [];

    public override bool CanOffer => Enabled;

    public override void Offer()
    {
        Ui.InteractionBtn(true);
        Ui.SetInteractButtonListener(OnChestInteraction);
    }

    public void OnChestInteraction()
    {
        if (Thrower.currentPickable != PickableTypes.ChestKey)
        {
            Ui.ShowToastKeyApplication();
            return;
        }
        Report("Gameplay:Chest:Interact");
        Board.PlayDoorSound();
        Tween.On(chestTopPart).Rotate(new(0, 0, 90), 0.5f, Ease.OutBack);
        itemInChest.ForEach(item => item.isLockedAway = false);
        Thrower.UseUp();
        Enabled = false;
    }
}
