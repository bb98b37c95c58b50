using System.Numerics;

namespace Desktop;

/// <summary>A place in the house or around it from which pictures are taken and timed, at a child's height.</summary>
sealed record Viewpoint(string Name, Vector3 From, Vector3 At)
{
    /// Points outside and where they look (pitch, yaw).
    static readonly (string Name, Vector3 From, Vector2 Look)[] outside =
    [
        ("front", new(9, 1.5f, 36), new(0, 190)),
        ("street", new(2, 1.6f, 44), new(0, 155)),
        ("back", new(6, 1.5f, -3), new(0, 10)),
        ("west", new(-9, 1.5f, 22), new(0, 110)),
        ("east", new(26, 1.5f, 12), new(0, 290)),
    ];

    /// <summary>Each room of the scene from two of its corners.</summary>
    public static IEnumerable<Viewpoint> InRooms()
    {
        foreach (var room in World.FindAll<Room>())
        {
            var space = room.Space.Moved(room.Object.ToWorld);
            float west = space.Min.X + 0.45f, east = space.Max.X - 0.45f, south = space.Min.Z + 0.45f, north = space.Max.Z - 0.45f;
            yield return new($"{room.Name}-a", new(west, space.Min.Y + 1.1f, south), new(east, space.Min.Y + 1, north));
            yield return new($"{room.Name}-b", new(east, space.Min.Y + 1.1f, north), new(west, space.Min.Y + 1, south));
        }
    }

    public static IEnumerable<Viewpoint> Outside() =>
        outside.Select(static o => new Viewpoint($"outside-{o.Name}", o.From, o.From + Vector3.Transform(Vector3.UnitZ, Turn.Of(o.Look.X, o.Look.Y))));
}
