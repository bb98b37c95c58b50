namespace Content.Player;

/// <summary>Makes this object's children swarm about, each on a path of its own.</summary>
sealed class Swarm : Component
{
    /// <summary>How far the objects get from the centre of the swarm, in metres.</summary>
    public Vector3 Space;

    public float Speed = 1;

    /// <summary>True if the creatures don't fly, but crawl as if over a pane of glass in front of the eye.</summary>
    public bool Crawls;

    protected override void OnFrame()
    {
        for (var i = 0; i < Object.ChildCount; i++)
        {
            var one = Object.Child(i);
            Vector3 now = PlaceOf(i, Time.Now),
                way = PlaceOf(i, Time.Now + 0.02f) - now;
            one.LocalPosition = now;
            one.LocalRotation = Crawls
                ? Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -MathF.Atan2(way.X, way.Y)) * Turn.Of(-90, 0)
                : Turn.Towards(way);
        }
    }

    Vector3 PlaceOf(int number, float time)
    {
        var at = time * Speed * (0.8f + number % 5 * 0.1f) + number * 2.4f;
        return new Vector3(
                MathF.Sin(at) * 0.7f + MathF.Sin(at * 0.37f + number) * 0.3f,
                MathF.Sin(at * 1.31f + number * 1.7f),
                MathF.Cos(at * 0.83f + number)
            ) * Space;
    }
}
