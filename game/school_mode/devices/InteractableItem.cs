using static badStundent.InSchool;

namespace badStundent;

/// <summary>A door that the player opens and shuts. What lies behind it can be reached only while it is open.</summary>
public class InteractableItem : Offering
{
    const float SwingSeconds = 0.4f,
        StepsBackAt = 4;

    [Required]
    public SceneObject doorTransform = null!;

    public PickableItemNew? behind;
    public bool doorState;
    public float openDoorRotY,
        closeDoorRotY;

    /// <summary>Anybody nearer to the hinge than this is in the door's way.</summary>
    public float sweep = 1.1f;

    /// <summary>While the door is open, the item behind it is offered first.</summary>
    public override bool CanOffer => !doorState || behind is not { CanOffer: true };

    /// <summary>While an arrow hangs over the item behind the door, the door can be opened from as far away as the item can be taken.</summary>
    protected override void OnFrame()
    {
        // Once he has taken the item out, the door no longer keeps it from him, wherever he throws it.
        if (behind is { IsAtItsPlace: true })
            behind.isLockedAway = !doorState;
        if (behind is { IsHinted: true })
            ObjectPicker.instance?.LiesAround(this);
    }

    public override void Offer()
    {
        Ui.controls.EnvironmentInteractionBtn(true);
        SayWhatItDoes();
        Ui.controls.SetEnvironmentInteractionButtonListener(ToggleDoor);
    }

    void SayWhatItDoes() => Ui.controls.environmentInteractionText?.Text = doorState ? "Close" : "Open";

    public void ToggleDoor()
    {
        Board.PlayDoorSound();
        doorState = !doorState;
        SayWhatItDoes();
        Tween.On(doorTransform).Rotate(new(0, doorState ? openDoorRotY : closeDoorRotY, 0), SwingSeconds, Ease.InOutQuad);
        Run(MakeWay(Hub.player.Get<Walker>()!));
    }

    IEnumerator<Wait> MakeWay(Walker child)
    {
        for (var seconds = 0f; seconds < SwingSeconds; seconds += Time.Delta)
        {
            if (((child.Position - doorTransform.Position) with { Y = 0 }).Length() < sweep)
                child.Move(Object.Forward * StepsBackAt * Time.Delta);
            yield return Wait.NextFrame;
        }
    }
}
