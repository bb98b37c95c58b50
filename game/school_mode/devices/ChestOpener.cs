using static badStundent.InSchool;

namespace badStundent;

/// <summary>The library's chest. Its key lifts the lid, so that the player can take what lies inside.</summary>
public class ChestOpener : Offering
{
    [Required]
    public SceneObject chestTopPart = null!;

    public List<PickableItemNew> itemInChest = [];

    public override bool CanOffer => Enabled;

    public override void Offer()
    {
        Ui.controls.InteractionBtn(true);
        Ui.controls.SetInteractButtonListener(OnChestInteraction);
    }

    public void OnChestInteraction()
    {
        if (Thrower.currentPickable != PickableTypes.ChestKey)
        {
            Ui.controls.ShowToastKeyApplication();
            return;
        }
        Report("Gameplay:Chest:Interact");
        Board.PlayDoorSound();
        Tween.On(chestTopPart).Rotate(new(0, 0, 90), 0.5f, Ease.OutBack);
        itemInChest.ForEach(item => item.isLockedAway = false);
        // The key has done its work, so from now on hints lead to the item in the chest.
        foreach (var task in ThisLevel.tasks.FindAll(task => task.Takes(Thrower.pickableItemNew!) && task.shouldUseCustomizedHint))
            task.AsksFor(itemInChest[0]);
        Thrower.UseUp();
        Enabled = false;
    }
}
