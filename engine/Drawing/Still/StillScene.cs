namespace Engine;

/// <summary>Sorts the still things of a scene into rooms and finds their light, which is traced once and kept.</summary>
static class StillScene
{
    const float Fine = 1, Rough = 0.25f;

    public static (StillRoom Room, RoomLight Light)[] Of(IReadOnlyList<SceneObject> roots)
    {
        var models = roots.SelectMany(r => r.AllInChildren<Model>()).Where(m => m.IsStill && m.Mesh != null && IsOn(m.Object)).ToList();
        var rooms = models.GroupBy(m => m.Object.InParents<Room>()).Select(g => new StillRoom(g.Key, [.. g])).ToArray();
        var sky = roots.SelectMany(r => r.AllInChildren<Sky>()).FirstOrDefault() ?? Sky.Current;
        var openings = roots.SelectMany(r => r.AllInChildren<Opening>()).ToList();
        var lamps = roots.SelectMany(r => r.AllInChildren<Lamp>()).ToList();
        return [.. rooms.Select(room => (room, LightOf(room, rooms, LightSources.Of(room.Room, sky, openings, lamps))))];
    }

    static RoomLight LightOf(StillRoom room, StillRoom[] around, LightSources sources)
    {
        var (name, key) = ($"light of {room.Room?.Name ?? "outdoors"}", LightKey.Of(room, around, sources));
        var quality = Preparation.IsHasty && !Prepared.Has(name, Sources(Fine)) ? Rough : Fine;
        return Prepared.Get(name, Sources(quality), () => new RoomTracer(room, around, sources, quality).Trace(), RoomLight.Write, RoomLight.Read);

        string Sources(float quality) => $"{key} {quality}";
    }

    static bool IsOn(SceneObject at) => at.Active && (at.Parent == null || IsOn(at.Parent));
}
