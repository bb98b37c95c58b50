using System.Numerics;
using System.Runtime.InteropServices;
using System.Security.Cryptography;

namespace Engine;

/// <summary>Names the light of a room by everything that it depends on, so that light traced once serves each scene with the same room.</summary>
static class LightKey
{
    // Raise it when the same room would be traced differently.
    const int Version = 5;

    /// <summary>Names a room by which things stand where, without a look at their shapes.</summary>
    public static string Of(Model[] models, Matrix4x4[] poses, LightSources sources)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        hash.AppendData(MemoryMarshal.AsBytes(poses.AsSpan()));
        foreach (var model in models)
        {
            hash.AppendData(MemoryMarshal.AsBytes($"{model.Object.Path} {model.Mesh!.Name} {model.CastsShadow}".AsSpan()));
            foreach (var own in model.Materials)
                hash.AppendData(MemoryMarshal.AsBytes($"{own?.Name} {own?.Tint}".AsSpan()));
        }
        AddSources(hash, sources);
        return Convert.ToHexString(hash.GetHashAndReset());
    }

    public static string Of(StillRoom room, IReadOnlyList<StillRoom> around, LightSources sources)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        Add(Version);
        AddAll<StillPoint>(room.Points);
        AddAll<int>(room.Triangles);
        foreach (var run in room.Runs)
        {
            Add(run.Count);
            Add(run.Look.Kind);
            Add(run.Model.CastsShadow);
            Add(run.Look.Picture?.Average.Light ?? Vector3.One);
        }

        AddSources(hash, sources);
        // What stands next door matters only where it reaches in.
        foreach (var other in around)
        {
            if (other == room)
                continue;
            if (room.Reach is not { } reach)
                Add(other.Reach ?? default);
            else
                foreach (var run in other.Runs)
                    if (run.Bounds.Touches(reach))
                        Add(run.Bounds);
        }
        return Convert.ToHexString(hash.GetHashAndReset());

        void Add<T>(T value)
            where T : unmanaged => AddAll<T>(new ReadOnlySpan<T>(in value));
        void AddAll<T>(ReadOnlySpan<T> values)
            where T : unmanaged => hash.AppendData(MemoryMarshal.AsBytes(values));
    }

    static void AddSources(IncrementalHash hash, LightSources sources)
    {
        hash.AppendData(MemoryMarshal.AsBytes<Vector3>([sources.SunFrom, sources.SunColor, sources.SkyAbove, sources.SkyRim]));
        hash.AppendData(MemoryMarshal.AsBytes(sources.Holes.AsSpan()));
        foreach (var layer in sources.Layers)
        {
            hash.AppendData(MemoryMarshal.AsBytes(layer.Name.AsSpan()));
            hash.AppendData(MemoryMarshal.AsBytes(layer.Bulbs.AsSpan()));
        }
    }
}
