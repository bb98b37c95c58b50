using static InLevel;

/// <summary>When this is switched on, this place replaces all of the teacher's way points,
/// because some pranks send her to the first one.</summary>
public class FirstWayPoint : Component
{
    [Required]
    public WayPoint place = null!;

    protected override void OnEnabled() => Hub.wayPointMovement.wayPointsData = [place];
}
