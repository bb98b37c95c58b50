using static Whiskrun.InCatGame;

namespace Whiskrun;

/// <summary>
/// Lets the cat carry things in its mouth. Whatever it looks at lights up and can be picked up; a click then throws it.
/// </summary>
public class ObjectPicker : Component
{
    /// <summary>Explains the hair dryer when the cat takes it.</summary>
    public const string HotAir = "Its hot air bursts even the highest balloon. Stand below one, and blow!";

    /// The cat still counts as looking at a thing if its gaze misses the thing by no more than this.
    const float Leeway = 0.13f;

    /// The cat can pick up a thing this close to its paws without looking at it.
    const float AtItsFeet = 0.55f;

    public float rayDistance = 2,
        tapThreshold = 10,
        maxHoldTime = 0.7f;

    /// <summary>The layers that are searched for things.</summary>
    public int rayLayer;

    [Required]
    public SceneObject handPosition = null!;

    [Fresh]
    public PickableItem? selectedItem,
        pickedItem;

    readonly Collider[] near = new Collider[16];
    bool tapMayThrow;
    float thrownAt = -9;

    public bool m_Pick => pickedItem != null;

    /// <summary>With the teacher's hair dryer in its mouth, the cat blows instead of scratching.</summary>
    public bool IsBlowing => pickedItem is { itemName: ItemsEnums.Blower };

    public bool IsThrowing => Time.Now - thrownAt < 1.5f;

    /// <summary>The thing that the cat would pick up if the button were pressed now.</summary>
    public PickableItem? Offered => selectedItem is { } item && item.CanPickUp() ? item : null;

    static SceneObject Eye => Cat.Head;

    protected override void OnFrame()
    {
        Select(Ui.IsPlayed && !m_Pick && Teaching.Allows(Controls.Pick) ? Aimed() ?? Smelled() : null);
        if (Offered != null)
            Teaching.Did(Lesson.Look);
        ThrowOnTap();
    }

    protected override void OnDisabled() => Select(null);

    PickableItem? Aimed()
    {
        var hit =
            Physics.Ray(Eye.Position, Eye.Forward, rayDistance, rayLayer)
            ?? Physics.SphereSweep(Eye.Position, Leeway, Eye.Forward, rayDistance, rayLayer);
        return hit?.Collider is { } thing && IsInSight(thing) ? thing.InParents<PickableItem>() : null;
    }

    /// <summary>Checks only the thing's top, because from the floor that is all the cat can see of something on a table.</summary>
    static bool IsInSight(Collider thing)
    {
        var bounds = thing.WorldBounds;
        var way = bounds.Center with { Y = bounds.Max.Y + 0.1f } - Eye.Position;
        return Physics.Ray(Eye.Position, way, way.Length(), Layers.Mask("Default")) == null;
    }

    /// <summary>Whether the cat could take the item from here by looking at it.</summary>
    public bool Reaches(PickableItem item) =>
        Vector3.Distance(item.parentColliders.WorldBounds.Center, Eye.Position) < rayDistance && IsInSight(item.parentColliders);

    /// <summary>Finds a thing right in front of the cat, too low for it to see without lowering its head.</summary>
    PickableItem? Smelled()
    {
        // In a lesson, the cat can pick up only what it is looking at. A box to hide in takes priority, because it uses the same key.
        if (!Teaching.IsFree || Ui.buttons.placeButton.Active || Hub.hiding.hideButton!.Object.Active)
            return null;
        var nose = Position + Object.Forward * 0.2f;
        PickableItem? nearest = null;
        var least = AtItsFeet;
        foreach (var thing in near.AsSpan(0, Physics.InSphere(nose, AtItsFeet, near, rayLayer)))
        {
            var away = Vector3.Distance(thing.WorldBounds.Center, nose);
            // Things that cost an ad can be picked up only by looking at them.
            if (away < least && thing.InParents<PickableItem>() is { isAbility: false, isDog: false } item && item.CanPickUp())
                (nearest, least) = (item, away);
        }
        return nearest;
    }

    /// <summary>Whether the cat is looking at a thing of this size. Used for things that are scratched, not picked up.</summary>
    public bool AimsAt(Vector3 middle, float radius) => AimsAt(middle, radius, rayDistance);

    public bool AimsAt(Vector3 middle, float radius, float within)
    {
        var way = middle - Eye.Position;
        var ahead = Vector3.Dot(way, Eye.Forward);
        return IsRunning
            && Ui.IsPlayed
            && ahead > 0
            && ahead < within + radius
            && Vector3.Distance(way, Eye.Forward * ahead) < radius
            && Physics.Ray(Eye.Position, way, way.Length(), Layers.Mask("Default")) == null;
    }

    void Select(PickableItem? item)
    {
        if (item == selectedItem)
            return;
        selectedItem.IfExists()?.IsAimedAt = false;
        selectedItem = item;
        item?.IsAimedAt = true;
    }

    public SceneObject GetHandPosition() => handPosition;

    public void pickItem()
    {
        if (Offered is { } item)
            Take(item);
    }

    public void UnlockPowerUp() => Offered?.Get<PowerupTrigger>()?.PickUpObj();

    public void Take(PickableItem item)
    {
        if (m_Pick)
            return;
        Select(null);
        pickedItem = item;
        if (item.IsHinted)
            Ui.tasks.EndHint();
        item.PickUpItem(handPosition);
        Board.Play(Board.pickSound);
        Ui.plan.BestOfLuckText.Object.Active = Ui.tasks.titleCard.Active = false;
        if (item.itemName == ItemsEnums.Blower)
        {
            Ui.toast.Withdraw(Balloon.TooHigh);
            Guide.ShowInstruction(HotAir);
        }
        Teaching.Did(Lesson.Look);
        Teaching.Did(Lesson.Pick, Lesson.PickForHer);
    }

    /// <summary>Throws the thing on a click, but not on the same click that took it or pressed a button.</summary>
    void ThrowOnTap()
    {
        if (Input.PointerPressed)
            tapMayThrow = m_Pick && Ui.IsPlayed && Input.IsCaptured;
        if (!tapMayThrow || Input.Touch is not { Phase: TouchPhase.Ended } touch)
            return;
        tapMayThrow = false;
        if (Vector2.Distance(touch.Position, touch.Start) < tapThreshold && touch.Seconds < maxHoldTime && !Cat.m_Jumping)
            ThrowItem();
    }

    public void ThrowItem()
    {
        if (pickedItem is not { } item || Hub.isPlayerCaught || !Teaching.Allows(Controls.Throw))
            return;
        pickedItem = null;
        thrownAt = Time.Now;
        Ui.toast.Withdraw(TaskStrip.ToThrow);
        // Starts from the cat's own position, so that the item doesn't start inside a wall.
        var from = Eye.Position - Vector3.UnitY * 0.08f;
        item.DropItem(from, Eye.Forward);
        Cat.catAnimator.Trigger("Throw");
        Board.Play(Board.throwSound);
        Ui.plan.Threw();
    }
}
