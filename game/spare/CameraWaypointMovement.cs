/// <summary>Meant to move a camera along a route while the teacher goes through her day. It adds nothing of its own.</summary>
[Spare("It does nothing by design")]
public class CameraWaypointMovement : WayPointMovement;
