using static InLevel;

namespace Gloomhall_5;

/// <summary>An item that comes with a level. Once it has been put down, it can move, and disappear after a while.</summary>
public class LevelBasedItemCollection : ItemCollection
{
    /// <summary>The animator on this object or below it, found at the start.</summary>
    public Animator? anim;

    /// <summary>The animator trigger that makes the item move.</summary>
    public string animatorParameter = "Animate";

    /// <summary>Seconds from putting the item down until it disappears.</summary>
    public float DisableTime = 3;

    public bool DisableAfterApply;
    public Particles? particleToShow;

    /// <summary>The targets that make the item disappear when it is used on them.</summary>
    public List<ItemName> disableAfterBeingAppliedOn = [];

    protected override void OnStart()
    {
        base.OnStart();
        anim = InChildren<Animator>();
    }

    /// <summary>Called by the item's animation clips: 1 shows the particles, any other value hides them.</summary>
    public void Toggle_Particle(int i)
    {
        if (particleToShow.Exists())
            particleToShow.Object.Active = i == 1;
    }

    public override void ApplyObjectOnPoint(Vector3 point, float time, Vector3 eulerAngles, bool FollowRotation)
    {
        if (!anim.Exists())
        {
            base.ApplyObjectOnPoint(point, time, eulerAngles, FollowRotation);
            Later(nameof(CheckDisabling), DisableTime);
            return;
        }
        Tween.Move(Object, point + offsetVectorForPlacement, new() { Time = time });
        Rotation = Turn.Yaw(Hub.player?.Angles.Y ?? 0);
        Later(nameof(AnimateObject), time - 0.4f);
    }

    public void AnimateObject()
    {
        if (anim.Exists())
            anim.Trigger(animatorParameter);
        Run(Toggle_Kinmatic(false, 1.3f));
        Run(Toggle_Kinmatic(true, 2));
        Later(nameof(CheckDisabling), DisableTime);
    }

    public virtual void CheckDisabling()
    {
        // If the item has been picked up in the meantime, it must stay in the hands.
        if (IsCarried)
            return;
        Object.Active = !DisableAfterApply;
    }

    public void Disable() => Object.Active = false;

    public override void OnApply(ItemPlacer placer)
    {
        base.OnApply(placer);
        if (disableAfterBeingAppliedOn.Contains(placer.itemName))
            Later(nameof(Disable), DisableTime + 0.01f);
    }

    /// <summary>Makes the item disappear from the player's hands and pockets.</summary>
    public void AbruptItemDeActivation()
    {
        Player.itemsHolder.DestroyItem(this, true);
        Hub.inventoryManager.RemoveItem(this, -1);
    }
}
