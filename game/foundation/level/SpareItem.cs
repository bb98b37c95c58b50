using Gloomhall_5;
using static InLevel;

/// <summary>Replaces something that the level needs with a new copy if it has been broken, eaten or used up elsewhere.</summary>
public class SpareItem : Component
{
    [Required]
    public ItemCollection item = null!;

    /// <summary>The original, which stays switched off. Each replacement is a copy of it.</summary>
    [Required]
    public SceneObject spare = null!;

    /// <summary>Once all of these are switched on, the level no longer needs the item.</summary>
    public List<SceneObject> neededUntil = [];

    /// <summary>If true, the item doesn't come back while the teacher is standing where it belongs.</summary>
    public bool waitsTillSheIsGone;

    /// The teacher counts as gone when she is at least this many metres away from where the item belongs.
    const float AStepAway = 1.1f;

    bool wasTaken,
        wasGone;

    protected override void OnStart() => Every(nameof(Look), 1, 1);

    public void Look()
    {
        // An item that is still hidden under a lid or in the ground is switched off too, but doesn't count as gone.
        wasTaken |= !item.Exists() || item.Object.ActiveInScene || item.IsCarried;
        var isGone =
            wasTaken && (!item.Exists() || !item.Object.Active && !item.IsCarried) && neededUntil.Exists(static done => !done.Active);
        if (isGone && waitsTillSheIsGone && Vector3.Distance(Hub.neighbourController.Position, spare.Position) < AStepAway)
            return;
        if (isGone && wasGone)
        {
            var fresh = spare.Clone(Object, spare.Position, spare.Rotation);
            fresh.Active = true;
            Hub.levelSpawner.currentLevelObject?.Replace(item.Object, fresh);
            item = fresh.Get<ItemCollection>()!;
        }
        wasGone = isGone && !wasGone;
    }
}
