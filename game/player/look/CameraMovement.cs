/// <summary>Follows the player from outside, and rises above him when something blocks the view.</summary>
public class CameraMovement : Component
{
    const int Places = 5;

    public float smooth = 1.5f;
    public SceneObject? player;

    /// <summary>The offset from the player to the camera's preferred position.</summary>
    public Vector3 relCameraPos;

    float distance;

    /// <summary>
    /// This also limits the sight ray, which from the preferred position therefore ends half a
    /// metre short of the player's position.
    /// </summary>
    protected override void OnWake() => distance = relCameraPos.Length() - 0.5f;

    protected override void OnStep()
    {
        if (!player.Exists())
            return;
        Vector3 liked = player.Position + relCameraPos,
            above = player.Position + Vector3.UnitY * distance,
            chosen = Position;
        // Tries 0, 0.25, 0.5, 0.75 and 1 of the way up, and the first clear place wins. If none is
        // clear, the camera keeps its position and only turns.
        for (var i = 0; i < Places; i++)
        {
            var place = Vector3.Lerp(liked, above, i / (Places - 1f));
            if (!SeesPlayer(place))
                continue;
            chosen = place;
            break;
        }

        var share = Math.Clamp(smooth * Time.PhysicsStep, 0, 1);
        Position = Vector3.Lerp(Position, chosen, share);
        Rotation = Quaternion.Slerp(Rotation, Turn.Towards(player.Position - Position), share);
    }

    /// <summary>
    /// Hitting nothing within the distance counts as seeing him, and so does hitting a part of him.
    /// </summary>
    bool SeesPlayer(Vector3 from) =>
        Physics.Ray(from, player!.Position - from, distance) is not { } hit || hit.Collider.Object.IsInside(player);
}
