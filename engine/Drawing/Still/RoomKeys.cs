using System.Numerics;
using System.Runtime.InteropServices;
using System.Security.Cryptography;

namespace Engine;

/// <summary>
/// Names the saved shape and light of a room. The names are made from everything that
/// shape and light depend on, so that each is saved only once for all scenes and builds.
/// </summary>
readonly record struct RoomKeys(string Shape, string Light)
{
    // Raise these after a change to the code that merges shapes or traces light, so that saved rooms are made again.
    const int ShapeVersion = 1,
        RoomLightVersion = 7,
        OpenAirLightVersion = 8;

    /// <summary>
    /// Returns the names under which the rooms are saved. This takes a second or so for a house, since all its things have to be built.
    /// </summary>
    public static RoomKeys[] Of(StillPart[] parts, Box near)
    {
        var things = parts.SelectMany(p => p.Models).ToArray();
        var looks = things.Zip(things.AsParallel().AsOrdered().Select(LookOf)).ToDictionary();
        return Array.ConvertAll(
            parts,
            part =>
            {
                var shape = Hash(hash =>
                {
                    hash.Add([ShapeVersion, part.Room == null ? 0 : 1]);
                    hash.Add([part.Room == null ? near : default]);
                    hash.Add<Matrix4x4>(part.Poses);
                    foreach (var model in part.Models)
                        hash.Add(looks[model].AsSpan());
                });
                return new RoomKeys(shape, LightOf(part, shape, parts));
            }
        );
    }

    /// <summary>
    /// Returns a quick name for the rooms, made from the things in them and
    /// the positions of these things. It is valid only within one build.
    /// </summary>
    public static string AtAGlance(StillPart[] parts) =>
        Hash(hash =>
        {
            foreach (var part in parts)
            {
                hash.Add<Matrix4x4>(part.Poses);
                foreach (var model in part.Models)
                {
                    hash.Add($"{model.Object.Path} {model.Mesh!.Name} {model.CastsShadow}".AsSpan());
                    foreach (var own in model.Materials)
                        hash.Add($"{own?.Name} {own?.Tint}".AsSpan());
                }
                AddSources(hash, part.Sources);
            }
        });

    static string LookOf(Model model) =>
        Hash(hash =>
        {
            var mesh = model.Mesh!;
            hash.Add<Vector3>(mesh.Positions);
            hash.Add<Vector3>(mesh.Normals);
            hash.Add<Vector2>(mesh.Uv);
            hash.Add<Color>(mesh.Colors);
            hash.Add<int>(mesh.Triangles);
            foreach (var part in model.Parts)
            {
                var m = model.MaterialAt(part.Slot) ?? Material.Plain;
                hash.Add([part.Start, part.Count, (int)m.Kind, m.Metal ? 1 : 0, m.TwoSided ? 1 : 0]);
                hash.Add([m.Tint]);
                hash.Add([m.Shine, m.Roughness, m.Glow]);
                hash.Add([m.PictureScale, m.PictureOffset]);
                hash.Add((m.Picture == null ? "" : KeptPictures.NameOf(m.Picture)).AsSpan());
            }
        });

    static string LightOf(StillPart part, string shape, StillPart[] parts) =>
        Hash(hash =>
        {
            hash.Add($"{(part.Room == null ? OpenAirLightVersion : RoomLightVersion)} {shape}".AsSpan());
            hash.Add<bool>(Array.ConvertAll(part.Models, m => m.CastsShadow));
            hash.Add([part.Room?.WorldSpace ?? default]);
            AddSources(hash, part.Sources);
            // Things in other rooms affect this room's light only if they reach into it. For the light outdoors, rooms are just blocks.
            foreach (var other in parts.Where(p => p != part))
                if (part.Room == null)
                    hash.Add([other.Room!.WorldSpace]);
                else
                    foreach (var (model, pose) in other.Models.Zip(other.Poses))
                        if (
                            model.CastsShadow
                            && model.Mesh!.Bounds.Moved(pose) is var bounds
                            && bounds.Touches(StillRoom.ReachOf(part.Room))
                        )
                            hash.Add([bounds]);
        });

    static void AddSources(Hasher hash, LightSources sources)
    {
        hash.Add([sources.SunFrom, sources.SunColor, sources.SkyAbove, sources.SkyRim]);
        hash.Add<LightHole>(sources.Holes);
        foreach (var layer in sources.Layers)
        {
            hash.Add(layer.Name.AsSpan());
            hash.Add<LightBulb>(layer.Bulbs);
        }
    }

    static string Hash(Action<Hasher> add)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        add(new(hash));
        return Convert.ToHexString(hash.GetHashAndReset());
    }

    readonly struct Hasher(IncrementalHash hash)
    {
        public void Add<T>(ReadOnlySpan<T> values)
            where T : unmanaged
        {
            hash.AppendData(MemoryMarshal.AsBytes([values.Length]));
            hash.AppendData(MemoryMarshal.AsBytes(values));
        }
    }

    public static void Write(BinaryWriter to, RoomKeys[] all)
    {
        to.Write(all.Length);
        foreach (var (shape, light) in all)
        {
            to.Write(shape);
            to.Write(light);
        }
    }

    public static RoomKeys[] Read(BinaryReader from) =>
        [.. Enumerable.Range(0, from.ReadInt32()).Select(_ => new RoomKeys(from.ReadString(), from.ReadString()))];
}
