using static InLevel;

/// <summary>Switched on, it makes a place the first of the teacher's way points, which is where some pranks send her.</summary>
public class FirstWayPoint : Component
{
    [Required]
    public WayPoint place = null!;

    protected override void OnEnabled() => Hub.wayPointMovement.wayPointsData = [place];
}
