using static badStundent.InSchool;

namespace badStundent;

/// <summary>A door that the player opens and shuts, with something behind it that he can reach only while it is open.</summary>
public class InteractableItem : Offering
{
    [Required]
    public SceneObject doorTransform = null!;

    public PickableItemNew? behind;
    public bool doorState;
    public float openDoorRotY,
        closeDoorRotY;

    /// <summary>What lies behind it comes first.</summary>
    public override bool CanOffer => !doorState || behind is not { CanOffer: true };

    public override void Offer()
    {
        Ui.EnvironmentInteractionBtn(true);
        Ui.SetEnvironmentInteractionButtonListener(ToggleDoor);
    }

    public void ToggleDoor()
    {
        Board.PlayDoorSound();
        doorState = !doorState;
        Tween.On(doorTransform).Rotate(new(0, doorState ? openDoorRotY : closeDoorRotY, 0), 0.4f, Ease.InOutQuad);
        behind?.isLockedAway = !doorState;
    }
}
