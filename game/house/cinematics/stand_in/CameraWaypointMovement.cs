/// <summary>Carries a camera along a route, as the teacher goes through her day.</summary>
public class CameraWaypointMovement : WayPointMovement;
