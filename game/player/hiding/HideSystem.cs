/// <summary>Lets the player hide. He disappears from the house and peeps out of his hiding place until he leaves it.</summary>
public class HideSystem : Component
{
    public static HideSystem? instance
    {
        get => field.IfExists();
        private set;
    }

    public Button? hideButton,
        unhideButton;
    public bool isHidden;

    [Fresh]
    public HidingSpot? currentHidingSpot;

    /// The seconds before he can come out. Without them, a hasty second press would bring him straight out again, into her arms.
    const float SecondsToSettle = 0.4f;

    Vector3 positionBefore;
    Quaternion rotationBefore;

    protected override void OnStart()
    {
        instance = this;
        Show(hideButton, null);
        Show(unhideButton, null);
    }

    protected override void ContactBegan(Collider other)
    {
        if (other.Object.Get<HidingSpot>() is not { } spot)
            return;
        StandBefore(spot);
        Show(hideButton, HidePlayer);
    }

    protected override void ContactEnded(Collider other)
    {
        if (currentHidingSpot == null || other.Object.Get<HidingSpot>() != currentHidingSpot)
            return;
        Show(hideButton, null);
        currentHidingSpot = null;
    }

    /// <summary>Returns whether the object he looks at is a free hiding place. Only call this for an object within his reach.</summary>
    public bool CanHideIn(SceneObject seen)
    {
        if (HidingSpot.At(seen) is not { } spot)
            return false;
        StandBefore(spot);
        return spot.IsFree;
    }

    void StandBefore(HidingSpot spot)
    {
        if (spot == currentHidingSpot)
            return;
        currentHidingSpot = spot;
        spot.LookInside();
    }

    public void HidePlayer()
    {
        if (currentHidingSpot is not { } spot)
            return;
        positionBefore = Position;
        rotationBefore = Rotation;
        isHidden = true;
        spot.ShutDoors();
        Object.Active = false;
        if (spot.HidingCamera is { } eye)
            eye.Object.Active = true;
        Show(hideButton, null);
        Later(nameof(OfferWayOut), SecondsToSettle);
    }

    void OfferWayOut() => Show(unhideButton, UnhidePlayer);

    public void UnhidePlayer()
    {
        Cancel(nameof(OfferWayOut));
        Object.Active = true;
        if (currentHidingSpot?.HidingCamera is { } eye)
            eye.Object.Active = false;
        Show(hideButton, null);
        Show(unhideButton, null);
        isHidden = false;
        currentHidingSpot?.Sounds(currentHidingSpot.openSound);
        if (currentHidingSpot?.SpawnPoint is not { } exit)
        {
            Object.MoveTo(positionBefore, rotationBefore);
            return;
        }
        Object.MoveTo(exit.Position, exit.Rotation);
        Get<PlayerController>()?.cameraFollowExample.LookAlong(exit.Forward);
    }

    /// <summary>Shows a button whose only action is <paramref name="pressed"/>, or hides the button if it is null.</summary>
    static void Show(Button? button, Action? pressed)
    {
        if (!button.Exists())
            return;
        button.OnClick.RemoveAllListeners();
        if (pressed != null)
            button.OnClick.AddListener(pressed);
        button.Object.Active = pressed != null;
    }
}
