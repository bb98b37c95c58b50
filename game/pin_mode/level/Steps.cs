namespace PullTheString;

/// <summary>Small movements shared by the characters and events of a puzzle.</summary>
public static class Steps
{
    /// <summary>Returns the point reached by moving straight towards `to`, by at most `most` and never past it.</summary>
    public static Vector3 Towards(this Vector3 from, Vector3 to, float most) =>
        Vector3.Distance(from, to) <= most ? to : from + Vector3.Normalize(to - from) * most;

    /// <summary>Walks one frame's distance towards a point.</summary>
    public static void WalkTo(this Component walker, SceneObject point, float speed) =>
        walker.Position = walker.Position.Towards(point.Position, speed * Time.Delta);

    public static void WalkAhead(this Component walker, float speed) => walker.Position += walker.Object.Forward * (speed * Time.Delta);

    public static float DistanceTo(this Component from, SceneObject to) => Vector3.Distance(from.Position, to.Position);

    public static void Face(this Component who, bool right) => who.Rotation = Turn.Yaw(right ? 90 : -90);

    /// <summary>Whether somebody who walks back and forth between two limits should now go right.</summary>
    public static bool HeadsRight(this Component walker, bool didSoFar, float left, float right) =>
        walker.Position.X <= left || didSoFar && walker.Position.X < right;

    /// <summary>Shows or hides each object after the delay at the same index in the second list.</summary>
    public static void SwitchInTime(this Component host, IReadOnlyList<SceneObject> objects, IReadOnlyList<float> seconds, bool on)
    {
        for (var i = 0; i < objects.Count; i++)
        {
            var each = objects[i];
            host.After(seconds[i], () => each.Switch(on));
        }
    }

    public static void After(this Component host, float seconds, Action then)
    {
        host.Run(Waiting());

        IEnumerator<Wait> Waiting()
        {
            yield return Wait.Seconds(seconds);
            then();
        }
    }
}
