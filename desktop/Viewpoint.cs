using System.Numerics;

namespace Desktop;

/// <summary>A place in the house or around it from which pictures are taken and timed, at a child's height.</summary>
sealed record Viewpoint(string Name, Vector3 From, Vector3 At)
{
    /// The viewpoints outside the house, and where each of them looks (pitch, yaw).
    static readonly (string Name, Vector3 From, Vector2 Look)[] outside =
    [
        ("front", new(9, 1.5f, 36), new(0, 190)),
        ("street", new(2, 1.6f, 44), new(0, 155)),
        ("back", new(6, 1.5f, -3), new(0, 10)),
        ("west", new(-8.6f, 1.5f, 18.2f), new(0, 95)),
        ("east", new(22.6f, 1.5f, 26), new(0, 215)),
    ];

    /// <summary>Looks at each room of the scene from two of its corners.</summary>
    public static IEnumerable<Viewpoint> InRooms()
    {
        foreach (var room in World.FindAll<Room>())
        {
            var space = room.Space.Moved(room.Object.ToWorld);
            Vector3 one = space.Min,
                other = space.Max with { Y = space.Min.Y };
            yield return new($"{room.Name}-a", Standing(one, other), other + Vector3.UnitY);
            yield return new($"{room.Name}-b", Standing(other, one), one + Vector3.UnitY);
        }
    }

    public static IEnumerable<Viewpoint> Outside() =>
        outside.Select(static o => new Viewpoint(
            $"outside-{o.Name}",
            o.From,
            o.From + Vector3.Transform(Vector3.UnitZ, Turn.Of(o.Look.X, o.Look.Y))
        ));

    /// <summary>Returns a child's eye point near the corner, where there is room to stand.</summary>
    static Vector3 Standing(Vector3 corner, Vector3 opposite)
    {
        for (var share = 0.11f; share < 0.5f; share += 0.02f)
            if (Navigation.Nearest(Vector3.Lerp(corner, opposite, share), 0.2f) is { } place)
                return place + new Vector3(0, 1.1f, 0);
        return Vector3.Lerp(corner, opposite, 0.1f) + new Vector3(0, 1.1f, 0);
    }
}
