using static badStundent.InSchool;

namespace badStundent;

/// <summary>Decides what the player is offered, one thing at a time:
/// what he was sent for, or else whatever he is looking at, or else the nearest thing.
/// It also keeps the item that he has picked up.</summary>
public class ObjectPicker : Component
{
    public static ObjectPicker? instance
    {
        get => field.IfExists();
        private set;
    }

    [Required]
    public Camera playerCamera = null!;

    [Required]
    public SceneObject handPosition = null!;

    /// <summary>The reach in metres, measured from the child, not from the camera behind him.</summary>
    public float rayDistance = 2;
    public int hitLayers,
        walls;

    /// <summary>The height in metres at which a ray meets only walls: above all furniture, and below the tops of the doorways.</summary>
    const float OnlyWallsAt = 2.5f;

    [Fresh]
    public PickableItem? selectedItem;

    Offering? nearest,
        offered;

    /// <summary>The items that the player could take without another step. If his hand is full, he has to empty it first.</summary>
    public List<PickableItemNew> InReach { get; private set; } = [];

    /// <summary>The items that have said in this frame that they are in reach.</summary>
    List<PickableItemNew> found = [];

    /// <summary>What the player could take or use now, by pressing the button.</summary>
    public Offering? Offered => offered.IfExists();

    protected override void OnWake() => instance = this;

    public void StandsBy(Offering near)
    {
        if (hasGoal && near is PickableItemNew { Rank: < Offering.SentFor } && Ahead(near).Z < 0)
            return;
        if ((nearest == null || ComesBefore(near, nearest)) && CanReach(near))
            nearest = near;
    }

    /// <summary>Called for every item, and for a device with an arrow over it.
    /// If he could reach it by looking at it, he is offered it even while he looks at nothing.
    /// Otherwise he might think that he has to pay for a hint first, or that the arrow is wrong.</summary>
    public void LiesAround(Offering thing)
    {
        seesGoal |= thing is PickableItemNew && IsGoal(thing);
        // A device is measured from its edge, because nobody can walk up to its centre.
        var radius = thing is PickableItemNew ? 0 : 0.5f;
        if (Vector3.Distance(thing.Position with { Y = 0 }, Position with { Y = 0 }) > rayDistance + radius)
            return;
        StandsBy(thing);
        if (thing is PickableItemNew { IsPowerUp: false, CanBeFetched: true } item && IsInSameRoom(item))
            found.Add(item);
    }

    bool ComesBefore(Offering one, Offering other) => one.Rank == other.Rank ? Distance(one) < Distance(other) : one.Rank > other.Rank;

    /// <summary>True if he is looking at an item that he hasn't reached yet. He is then offered nothing behind his back:
    /// in front of an open chest, a press would take what lies on the table behind him.</summary>
    bool hasGoal,
        seesGoal;

    bool IsGoal(Offering thing)
    {
        const float Farthest = 4,
            Beside = 0.6f;
        var way = Ahead(thing);
        return way.Z > 0 && way.Z < Farthest && MathF.Abs(way.X) < Beside && CanReach(thing);
    }

    /// <summary>Returns where a thing is, seen from the player: Z metres ahead of him, and X metres to his right.</summary>
    Vector3 Ahead(Offering thing) =>
        Vector3.Transform(thing.Position - Position, Turn.Yaw(-Turn.PitchYaw(playerCamera.Object.Forward).Yaw));

    /// <summary>Returns whether the player can be offered this. Nothing is offered through a wall.</summary>
    bool CanReach(Offering thing) => thing.CanOffer && IsInSameRoom(thing);

    public bool IsInSameRoom(Offering thing) => HasNoWallBefore(thing.Position);

    /// <summary>Returns whether no wall stands between the player and a place. He may be looking at it through a doorway.</summary>
    public bool HasNoWallBefore(Vector3 place) => HasNoWallBetween(Position, place);

    /// <summary>Returns whether a wall hides a place from the player, who looks over his child's shoulder.</summary>
    public bool IsBehindWall(Vector3 place) => !HasNoWallBefore(place) || !HasNoWallBetween(playerCamera.Position, place);

    /// <summary>Returns whether a wall hides a place both from the child and from the camera behind him.
    /// Beside a doorway, the player often sees into a room that the child himself can't look into yet.</summary>
    public bool IsInAnotherRoom(Vector3 place) => !HasNoWallBefore(place) && !HasNoWallBetween(playerCamera.Position, place);

    bool HasNoWallBetween(Vector3 from, Vector3 place)
    {
        from.Y = OnlyWallsAt;
        var way = (place - from) with { Y = 0 };
        return Physics.Ray(from, way, way.Length(), walls) == null;
    }

    /// <summary>Returns what to offer in place of an item: the one that a hint's arrow points at, if it is on the same table
    /// or right beside it. Otherwise the player would take whatever is nearer to him.</summary>
    Offering PointedOutBeside(Offering wanted)
    {
        const float SameTable = 1.7f;
        return
            wanted is PickableItemNew
            && HintManager.instance?.currentHighlightedObject is { } meant
            && Vector3.Distance(meant.Position, wanted.Position) < SameTable
            && CanReach(meant)
            ? meant
            : wanted;
    }

    /// <summary>Returns whether the player could take or use this now, by pressing the button.</summary>
    public bool IsOffering(Offering thing) => offered == thing;

    float Distance(Offering to) => Vector3.DistanceSquared(to.Position with { Y = 0 }, Position + Object.Forward * 0.3f);

    protected override void OnFrame()
    {
        (InReach, found) = (found, InReach);
        found.Clear();
        (hasGoal, seesGoal) = (seesGoal, false);
        if (Time.Delta <= 0)
            return;
        var wanted =
            IsFilming ? null
            : nearest is { CanOffer: true, Rank: Offering.SentFor } ? nearest
            : LookedAt() is { } seen && CanReach(seen) ? seen
            : nearest is { CanOffer: true } ? nearest
            : null;
        nearest = null;
        if (wanted != null)
            wanted = PointedOutBeside(wanted);
        if (wanted == offered)
            return;
        RemoveButtonListener();
        offered = wanted;
        if (offered == null)
            return;
        Ui.controls.ChangeCrosshairColor(1, 0, 0, 1);
        Ui.controls.offerText.Text = offered.says;
        offered.Offer();
    }

    Offering? LookedAt()
    {
        var ahead = playerCamera.Object.Forward;
        var from = playerCamera.Position + ahead * MathF.Max(0, Vector3.Dot(Position - playerCamera.Position, ahead));
        if (Physics.Ray(from, ahead, rayDistance, hitLayers, triggers: true) is not { } hit)
            return null;
        return hit.Object.Get<InteractionObjectHandler>()?.device ?? hit.Object.InChildren<PickableItemNew>();
    }

    public void RemoveButtonListener()
    {
        offered.IfExists()?.Withdraw();
        offered = null;
        Ui.controls.PickBtn(false);
        Ui.controls.InteractionBtn(false);
        Ui.controls.EnvironmentInteractionBtn(false);
        Ui.offers.HideOfferButtons();
        Ui.miniGame.StopFilling();
        Ui.controls.ChangeCrosshairColor(1, 1, 1, 1);
        Ui.controls.offerText.Text = "";
    }

    // -- the hand

    /// <summary>Puts an item in the player's hand, and sends the previous one back to its place.</summary>
    public void pickItem(PickableItem item)
    {
        if (selectedItem.Exists() && selectedItem != item)
            selectedItem.pickableItemNew.Restock();
        selectedItem = item;
        item.PickUpItem(handPosition);
    }

    public void ThrowItem()
    {
        Teacher.hitByAbility &= Teacher.IsDistracted;
        if (selectedItem is not { } item)
            return;
        ThisLevel.Count(TaskKind.Throw, item.itemName);
        item.DropItem();
        if (!PrefManagerVovAvuMode.IsTutorialLevel)
            ThisLevel.objectsForTutorial.Switch(true);
        ResetState();
    }

    public void ResetState() => selectedItem = null;
}
