using Gloomhall_5;
using static InLevel;

/// <summary>Replaces something the level needs with a new copy after it was broken, eaten or used up elsewhere.</summary>
public class SpareItem : Component
{
    [Required]
    public ItemCollection item = null!;

    /// <summary>The switched-off thing that each new one is a copy of.</summary>
    [Required]
    public SceneObject spare = null!;

    /// <summary>Once all of these are switched on, the level no longer needs the thing.</summary>
    public List<SceneObject> neededUntil = [];

    /// <summary>If true, the thing doesn't come back while the teacher is standing at its place.</summary>
    public bool waitsTillSheIsGone;

    /// The teacher counts as gone when she is this many metres from the place.
    const float AStepAway = 1.1f;

    bool wasTaken,
        wasGone;

    protected override void OnStart() => Every(nameof(Look), 1, 1);

    public void Look()
    {
        // A thing that is switched off until a lid or a spade brings it out is not gone.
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
