namespace Gloomhall_5;

/// <summary>A thing that rings for a while and is heard through walls.</summary>
public class EnemyObserveableItemBySound : EnemyObserveableItem
{
    /// <summary>Metres that it carries. Her attention reaches four metres towards it, so she hears it from nine.</summary>
    public int rangeOfSound = 5;

    /// <summary>In seconds.</summary>
    public int timeForSoundRinging = 5;

    public bool hasEnemyDetectMe;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        SetRadius(rangeOfSound);
        RingOut();
    }

    /// <summary>It ends by itself after a while.</summary>
    public void RingOut() => Later(nameof(DisableMe), timeForSoundRinging);

    public void DisableMe() => Object.Active = false;

    /// <summary>She comes: it rings on until she is there.</summary>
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
