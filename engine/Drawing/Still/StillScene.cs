using System.Numerics;

namespace Engine;

/// <summary>Sorts the still things of a scene into rooms.</summary>
static class StillScene
{
    public static StillPart[] Parts(IReadOnlyList<SceneObject> roots)
    {
        var models = roots.SelectMany(r => r.AllInChildren<Model>()).Where(m => m.IsStill && m.Mesh != null && IsOn(m.Object)).ToList();
        var sky = roots.SelectMany(r => r.AllInChildren<Sky>()).FirstOrDefault() ?? Sky.Current;
        var openings = roots.SelectMany(r => r.AllInChildren<Opening>()).ToList();
        var lamps = roots.SelectMany(r => r.AllInChildren<Lamp>()).ToList();

        StillPart[] parts = [];
        return parts = [
            .. models
                .GroupBy(m => m.Object.InParents<Room>())
                .Select(g => new StillPart(
                    g.Key,
                    [.. g],
                    LightSources.Of(g.Key, sky, openings, lamps),
                    [.. lamps.Where(l => l.Home == g.Key)],
                    () => parts
                )),
        ];
    }

    static bool IsOn(SceneObject at) => at.Active && (at.Parent == null || IsOn(at.Parent));
}

/// <summary>The still things of one room, or of outdoors. They are merged and their light is traced once; later they are only read.</summary>
sealed class StillPart
{
    const float Fine = 1,
        Rough = 0.25f;

    public readonly Room? Room;
    public readonly Model[] Models;
    public readonly Lamp[] Lamps;

    readonly LightSources sources;
    readonly Func<StillPart[]> all;
    readonly Matrix4x4[] poses;
    readonly Lazy<StillRoom> merged;
    readonly Lazy<(StillRoom, RoomLight)> loaded;
    readonly string key;

    /// <param name="all">All rooms of the scene: what reaches in from next door throws its shadow too.</param>
    public StillPart(Room? room, Model[] models, LightSources sources, Lamp[] lamps, Func<StillPart[]> all)
    {
        Room = room;
        Models = models;
        Lamps = lamps;
        this.sources = sources;
        this.all = all;
        poses = Array.ConvertAll(models, m => m.Object.ToWorld);
        merged = new(() => new(Room, Models, poses, Near()));
        loaded = new(Find);
        key = $"{Preparation.Program} {LightKey.Of(models, poses, sources)}";
    }

    public string Name => Room?.Name ?? "outdoors";

    public bool IsPrepared => Prepared.Has(FileName, $"{key} {Fine}");
    string FileName => $"room {Name}";

    public bool IsLoaded => loaded.IsValueCreated;

    public (StillRoom Room, RoomLight Light) Load() => loaded.Value;

    (StillRoom, RoomLight) Find()
    {
        var quality = Preparation.IsHasty && !IsPrepared ? Rough : Fine;
        return Prepared.Get(FileName, $"{key} {quality}", () => (merged.Value, Trace(quality)), Write, Read);
    }

    /// A changed program may still show the same room; then its light holds.
    RoomLight Trace(float quality)
    {
        var around = all().Select(p => p.merged.Value).ToArray();
        var name = $"light of {Name}";
        var light = LightKey.Of(merged.Value, around, sources);
        if (quality < Fine && Prepared.Has(name, $"{light} {Fine}"))
            quality = Fine;
        return Prepared.Get(
            name,
            $"{light} {quality}",
            () => new RoomTracer(merged.Value, around, sources, quality).Trace(),
            RoomLight.Write,
            RoomLight.Read
        );
    }

    /// <summary>The rooms and what stands around them.</summary>
    Box Near()
    {
        const float Around = 22;
        var rooms = all().Where(p => p.Room != null).Select(p => p.Room!.WorldSpace).ToArray();
        if (rooms.Length == 0)
            return new(new(-1000), new(1000));
        var box = Box.Around([.. rooms.Select(r => r.Min), .. rooms.Select(r => r.Max)]);
        return new(box.Min - new Vector3(Around), box.Max + new Vector3(Around));
    }

    static void Write(BinaryWriter to, (StillRoom Room, RoomLight Light) both)
    {
        both.Room.Write(to);
        RoomLight.Write(to, both.Light);
    }

    (StillRoom, RoomLight) Read(BinaryReader from) => (new(Room, Models, from), RoomLight.Read(from));
}
