using static InLevel;

namespace Gloomhall_5;

/// How an item falls, flies and comes to rest, and how it comes back if the player could never reach it.
public partial class ItemCollection
{
    /// An item slower than this, in metres a second, counts as lying still.
    const float Calm = 0.1f;

    int? restLayer;
    Routine? falling;

    /// <summary>True while the item is still moving after a throw or a fall.</summary>
    public bool IsFlying => falling is { IsDone: false } && (!rb.Exists() || rb.Velocity.Length() > Calm);

    public override void DropItem(bool isOnlyExcluding)
    {
        if (isInventoryItem && Pockets.IsItemInInventory(this))
            Pockets.RemoveItem(this, -1);
        SoundManager.instance?.PlaySound(SoundManager.SoundEfect.DROPSOUND);
        Object.Detach();
        Object.Active = wasDropped = true;
        if (!leftBehind.Contains(this))
            leftBehind.Add(this);
        if (objectCollider.Exists())
            objectCollider.Enabled = true;
        if (itemName is ItemName.TASER or ItemName.STINKBOMB)
            Object.LocalScale = Vector3.One;
        Run(Toggle_Kinmatic(true, rigidBodyDeactivationTime));
        if (isOnlyExcluding)
            return;

        Run(PlaySound(SoundType.THROW_NOISE, 0.3f));
        Hub.levelSpawner.currentLevelObject?.ContextByItemDrop(itemName);
        if (!isPerishable)
            return;
        isInteractable = false;
        Later(nameof(InvokePerishableMesh), waitBeforeShowingPerishableMesh);
        Object.Destroy(timeBeforeDestroy);
    }

    public void InvokePerishableMesh()
    {
        if (!perishedMesh.Exists())
            return;
        perishedMesh.Active = true;
        if (meshRenderer.Exists())
            meshRenderer.Enabled = false;
    }

    public override IEnumerator<Wait> Toggle_Kinmatic(bool kinematic, float wait)
    {
        yield return Wait.Seconds(wait);
        if (!kinematic || falling is not { IsDone: false })
            Toggle_RB(!kinematic);
    }

    IEnumerator<Wait> FallUntilAtRest()
    {
        const float LongestFall = 8;
        var thrownFrom = Hub.player?.Position ?? Position;
        var thrownAt = Time.Now;
        for (
            var moved = thrownAt;
            Time.Now - thrownAt < rigidBodyDeactivationTime || Time.Now - moved < 0.3f && Time.Now - thrownAt < LongestFall;

        )
        {
            yield return Wait.NextFrame;
            // The item's physical body is gone once the player has caught it.
            if (!rb.Exists())
                yield break;
            if (rb.Velocity.Length() > Calm)
                moved = Time.Now;
        }
        Toggle_RB(false);
        // A breakable item can still be whole if it was only dropped to make room for another.
        var isBroken = isPerishable && !isInteractable;
        if (!isBroken && !parentPlacer.Exists() && !Fetching.IsPossible(Object, thrownFrom))
            for (var flight = ComeBack(Fetching.Before(thrownFrom, Position)); flight.MoveNext(); )
                yield return flight.Current;
    }

    /// <summary>Makes the item fly back in a high arc, so that the player sees it even from behind a fence.</summary>
    IEnumerator<Wait> ComeBack(Vector3 to)
    {
        const float Seconds = 0.8f,
            Height = 2.4f;
        Economy.Say("You couldn't get it there. It is coming back!");
        Vector3 from = Position;
        to += offsetVectorForPlacement;
        for (var share = 0f; share < 1; )
        {
            share = MathF.Min(1, share + Time.Delta / Seconds);
            Position = Vector3.Lerp(from, to, share) + Vector3.UnitY * (4 * Height * share * (1 - share));
            yield return Wait.NextFrame;
        }
        SoundManager.instance?.PlaySound(SoundManager.SoundEfect.DROPSOUND);
    }

    /// <summary>Lets the item fall if <paramref name="b"/> is true; otherwise keeps it where it is.</summary>
    public void Toggle_RB(bool b)
    {
        // Items that can be stood on must not push the player away as they fall past him.
        restLayer ??= Object.Layer;
        Object.Layer = b ? Layers.Number(Constant.LAYER.ITEMS) : restLayer.Value;
        if (!b)
        {
            if (rb.Exists())
                rb.Destroy();
            rb = null;
            return;
        }
        if (!rb.Exists())
            rb = Object.Add<Body>(body => body.Mass = explicitWeight > 0 ? explicitWeight : body.Mass);
        rb.IsFixed = false;
    }

    public override void AddDropForce(Vector3 direction, float force)
    {
        Tween.Stop(Object, TweenKind.Move);
        if (!rb.Exists())
            Toggle_RB(true);
        if (!isLargeObject && direction.LengthSquared() > 1e-10f)
            rb!.Push(Vector3.Normalize(direction) * force * Time.Delta, _addingForceMode);
        Stop(falling);
        if (Object.ActiveInScene)
            falling = Run(FallUntilAtRest());
    }
}
