using Gloomhall_5;
using static InLevel;

/// <summary>A thing that the level can't do without lies in its place again when it was broken, eaten or used up elsewhere.</summary>
public class SpareItem : Component
{
    [Required]
    public ItemCollection item = null!;

    /// <summary>Switched off; each new one is a copy of it.</summary>
    [Required]
    public SceneObject spare = null!;

    /// <summary>Once all of these are on, it is needed no more.</summary>
    public List<SceneObject> neededUntil = [];

    /// <summary>It doesn't come back while she stands there.</summary>
    public bool waitsTillSheIsGone;

    /// Metres from its place at which she is gone.
    const float AStepAway = 1.1f;

    bool wasTaken,
        wasGone;

    protected override void OnStart() => Every(nameof(Look), 1, 1);

    public void Look()
    {
        // What waits switched off for a lid or a spade to bring it out is not gone.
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
