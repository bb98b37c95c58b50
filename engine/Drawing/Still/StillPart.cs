using System.Numerics;

namespace Engine;

/// <summary>
/// The still things of one room, or of the outdoors. They are merged and their
/// light is traced only once; after that, the result is read from disk.
/// </summary>
sealed class StillPart
{
    const float Fine = 1,
        Rough = 0.25f;

    public readonly Room? Room;
    public readonly Model[] Models;
    public readonly Matrix4x4[] Poses;
    public readonly Lamp[] Lamps;
    public readonly LightSources Sources;

    readonly StillScene scene;
    Lazy<StillRoom> shape;
    Lazy<RoomLight> light;

    public StillPart(StillScene scene, Room? room, Model[] models, LightSources sources, Lamp[] lamps)
    {
        this.scene = scene;
        Room = room;
        Models = models;
        Poses = Array.ConvertAll(models, m => m.Object.ToWorld);
        Lamps = lamps;
        Sources = sources;
        shape = new(FindShape);
        light = new(FindLight);
    }

    public string Name => Room?.Name ?? "outdoors";
    public bool IsPrepared => Prepared.Has(ShapeName, Keys.Shape) && Prepared.Has(LightName, $"{Keys.Light} {Fine}");

    public bool IsLit => light.IsValueCreated;

    public RoomKeys Keys => scene.KeysOf(this);
    string ShapeName => $"shape of {Name}";
    string LightName => $"light of {Name}";

    public RoomLight Light => light.Value;

    public (StillRoom Room, RoomLight Light) Load() => (shape.Value, light.Value);

    public void ReadAhead() => Parallel.Invoke(() => _ = shape.Value, () => _ = light.Value);

    /// <summary>Frees the lists of the room's vertices and light, which can quickly be read again; those of a house take
    /// a hundred megabytes or more. Only the light of the open air stays, because reading it would take too long.</summary>
    public void Unload()
    {
        if (!IsPrepared)
            return;
        shape = new(FindShape);
        if (Room != null)
            light = new(FindLight);
    }

    StillRoom FindShape() =>
        Prepared.Get(
            ShapeName,
            Keys.Shape,
            () => new StillRoom(Room, Models, Poses, scene.Near),
            (to, made) => made.Write(to),
            from => new(Room, Models, from)
        );

    RoomLight FindLight()
    {
        var quality = Preparation.IsHasty && !IsPrepared ? Rough : Fine;
        return Prepared.Get(
            LightName,
            $"{Keys.Light} {quality}",
            // Things that reach in from next door cast their shadows too.
            () => new RoomTracer(shape.Value, Array.ConvertAll(scene.Parts, p => p.shape.Value), Sources, scene.Near, quality).Trace(),
            RoomLight.Write,
            RoomLight.Read
        );
    }
}
