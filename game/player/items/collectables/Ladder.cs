namespace Gloomhall_5;

/// <summary>A ladder. The player puts it down in front of him and climbs it. It can't be picked up while he stands on it.</summary>
public class Ladder : FixedPointItem
{
    /// <summary>The player while he touches the ladder.</summary>
    [Fresh]
    public SceneObject? player;

    /// <summary>How far above the foot of the ladder the player must be to count as standing on it, in metres.</summary>
    public float climbThresholdForDisabling = 0.2f;

    public bool isCollecting;

    /// <summary>Seconds from using the ladder on something until it disappears, if <see cref="DisableAfterApply"/> is set.</summary>
    public float DisableTime = 3;

    public bool DisableAfterApply,
        keepNotInteractable,
        picked;

    Routine? watching;

    public override void OnInteraction()
    {
        if (FootstepsGuideManager.instance != null)
            picked = true;
        LetGo();
        base.OnInteraction();
        if (objectCollider.Exists())
            objectCollider.Enabled = false;
    }

    public override void DropItem(bool isOnlyExcluding)
    {
        base.DropItem(isOnlyExcluding);
        if (objectCollider.Exists())
            objectCollider.Enabled = true;
    }

    public override void OnApply(ItemPlacer placer)
    {
        base.OnApply(placer);
        if (DisableAfterApply)
            Later(nameof(Disable), DisableTime + 0.01f);
    }

    public void Disable() => Object.Active = false;

    /// <summary>Stands the ladder on the ground at once, so that it never tips over.</summary>
    public override void RigidbodyHandlingForPlacement()
    {
        Toggle_RB(false);
        if (Physics.Ray(Position + Vector3.UnitY, -Vector3.UnitY, 5, Layers.Mask("Default", Constant.LAYER.ENVIRONMENT)) is { } ground)
            Position = ground.Point;
    }

    protected override void ContactBegan(Collider other) { }

    protected override void Collided(Collision collision)
    {
        if (collision.Other.Tag != Constant.TAG.PLAYER)
            return;
        player = collision.Other.Object;
        if (player.Get<JoyStickNew.Controller3DExample>() is { } legs)
            legs.ladder = Object;
        Stop(watching);
        watching = Run(WatchClimbing());
    }

    protected override void CollisionEnded(Collider other)
    {
        if (other.Tag != Constant.TAG.PLAYER)
            return;
        LetGo();
        isInteractable = !keepNotInteractable;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        LetGo();
    }

    /// <summary>Ends the player's contact with the ladder.
    /// A ladder that is taken or switched off isn't told that the contact has ended, so he would go on climbing thin air.</summary>
    void LetGo()
    {
        Stop(watching);
        if (player?.Get<JoyStickNew.Controller3DExample>() is { } legs && legs.ladder == Object)
            legs.ladder = null;
        player = null;
    }

    IEnumerator<Wait> WatchClimbing()
    {
        while (isInteractable && player.Exists())
        {
            isInteractable = player.Position.Y - Position.Y < climbThresholdForDisabling;
            yield return Wait.Seconds(0.05f);
        }
    }
}
