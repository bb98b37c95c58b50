namespace Gloomhall_5;

/// <summary>A thing that rings for a while and can be heard through walls.</summary>
public class EnemyObserveableItemBySound : EnemyObserveableItem
{
    /// <summary>
    /// How many metres the sound carries. Her attention reaches four metres further, so she hears it from nine metres away.
    /// </summary>
    public int rangeOfSound = 5;

    /// <summary>How many seconds the thing rings.</summary>
    public int timeForSoundRinging = 5;

    public bool hasEnemyDetectMe;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        SetRadius(rangeOfSound);
        RingOut();
    }

    /// <summary>Switches the thing off when it has rung long enough.</summary>
    public void RingOut() => Later(nameof(DisableMe), timeForSoundRinging);

    public void DisableMe() => Object.Active = false;

    /// <summary>Called when she sets out for the thing, which now rings until she arrives.</summary>
    public void LowerColliderRadius()
    {
        SetRadius(1);
        Cancel(nameof(DisableMe));
    }

    void SetRadius(float metres)
    {
        if (Get<SphereCollider>() is { } range)
            range.Radius = metres;
    }
}
