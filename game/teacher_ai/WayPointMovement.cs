/// <summary>Walks the teacher through her day.</summary>
public class WayPointMovement : Component
{
    /// <summary>Seconds until she comes looking for the player.</summary>
    public int remainingTimeValue = 80;

    /// <summary>She wanders about like a ghost and keeps near the player.</summary>
    public bool isGhost;

    public float maxDistanceFromPLayer = 10;
}
