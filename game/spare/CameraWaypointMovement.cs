/// <summary>Moves a camera along a route while the teacher goes through her day.</summary>
[Spare("It does nothing by design")]
public class CameraWaypointMovement : WayPointMovement;
