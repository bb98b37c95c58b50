using System.Diagnostics;

namespace Engine;

/// <summary>Sorts the still things of a scene into rooms and finds their light.</summary>
static class StillScene
{
    public static (StillRoom Room, RoomLight Light)[] Of(IReadOnlyList<SceneObject> roots)
    {
        var models = roots.SelectMany(r => r.AllInChildren<Model>()).Where(m => m.IsStill && m.Mesh != null && IsOn(m.Object)).ToList();
        var rooms = models.GroupBy(m => m.Object.InParents<Room>()).Select(g => new StillRoom(g.Key, [.. g])).ToArray();
        var sky = roots.SelectMany(r => r.AllInChildren<Sky>()).FirstOrDefault() ?? Sky.Current;
        var openings = roots.SelectMany(r => r.AllInChildren<Opening>()).ToList();
        var lamps = roots.SelectMany(r => r.AllInChildren<Lamp>()).ToList();
        return [.. rooms.Select(room =>
        {
            var clock = Stopwatch.StartNew();
            var light = new RoomTracer(room, rooms, LightSources.Of(room.Room, sky, openings, lamps), 0.3f).Trace();
            Console.WriteLine($"{room.Room?.Name ?? "outdoors"}: {room.Triangles.Length / 3} triangles, {room.Points.Length} points, {room.Patches.Length} patches, map {room.MapWidth}x{room.MapHeight}, {clock.ElapsedMilliseconds} ms");
            return (room, light);
        })];
    }

    static bool IsOn(SceneObject at) => at.Active && (at.Parent == null || IsOn(at.Parent));
}
