using static InLevel;

/// <summary>Some pranks send the teacher to the first of her way points.
/// When this is switched on, it makes the given place her first and only one.</summary>
public class FirstWayPoint : Component
{
    [Required]
    public WayPoint place = null!;

    protected override void OnEnabled() => Hub.wayPointMovement.wayPointsData = [place];
}
