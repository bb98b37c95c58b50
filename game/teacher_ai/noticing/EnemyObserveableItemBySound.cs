namespace Gloomhall_5;

/// <summary>A thing that rings for a while and can be heard through walls.</summary>
public class EnemyObserveableItemBySound : EnemyObserveableItem
{
    /// <summary>At the usual range she hears a thing from this many metres away, because her attention reaches four metres further.</summary>
    public const float HeardWithin = 9;

    /// <summary>How many metres the sound carries.</summary>
    public int rangeOfSound = 5;

    /// <summary>How many seconds the thing rings.</summary>
    public int timeForSoundRinging = 5;

    /// <summary>Whether she has heard the thing and set out for it since it was laid down.</summary>
    public bool hasEnemyDetectMe;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        hasEnemyDetectMe = false;
        SetRadius(rangeOfSound);
        RingOut();
    }

    /// <summary>Switches the thing off when it has rung long enough.</summary>
    public void RingOut() => Later(nameof(DisableMe), timeForSoundRinging);

    public void DisableMe() => Object.Active = false;

    /// <summary>Called when she sets out for the thing, which now rings until she arrives.</summary>
    public void LowerColliderRadius()
    {
        hasEnemyDetectMe = true;
        SetRadius(1);
        Cancel(nameof(DisableMe));
    }

    void SetRadius(float metres)
    {
        if (Get<SphereCollider>() is { } range)
            range.Radius = metres;
    }
}
