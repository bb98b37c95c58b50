/// <summary>Carries a camera along a route, as the teacher goes through her day.</summary>
[Spare("By its own rules it does nothing")]
public class CameraWaypointMovement : WayPointMovement;
