using System.Runtime.CompilerServices;
using System.Security.Cryptography;

namespace Engine;

/// <summary>Keeps the pictures of prepared rooms by what they show, so that rooms can be drawn without painting them again.</summary>
static class KeptPictures
{
    static readonly ConditionalWeakTable<Picture, string> names = [];
    static readonly Dictionary<string, Picture> found = [];

    /// <summary>Gives the name under which the picture is found again.</summary>
    public static string Keep(Picture picture) =>
        names.GetValue(
            picture,
            static picture =>
            {
                var name =
                    $"{picture.Width}x{picture.Height} {(picture.Repeats ? "tile" : "single")} {Convert.ToHexString(SHA256.HashData(picture.Pixels))[..24]}";
                Prepared.Get(
                    FileName(name),
                    name,
                    () => picture.Pixels,
                    static (to, pixels) => to.WriteAll(pixels),
                    static from => from.ReadAll<byte>()
                );
                return name;
            }
        );

    public static Picture Find(string name)
    {
        lock (found)
        {
            if (found.TryGetValue(name, out var known))
                return known;
            if (!Prepared.Has(FileName(name), name))
                throw new InvalidDataException("a picture is missing");
            var parts = name.Split(' ');
            var size = parts[0].Split('x').Select(int.Parse).ToArray();
            return found[name] = new(name, size[0], size[1], () => Read(name, size[0] * size[1] * 4)) { Repeats = parts[1] == "tile" };
        }
    }

    static byte[] Read(string name, int length)
    {
        if (Prepared.Find(FileName(name), name, static from => from.ReadAll<byte>(), out var pixels) && pixels.Length == length)
            return pixels;
        Log.Once("A prepared picture is missing. Delete the folder of prepared things, and all is made anew");
        var grey = new byte[length];
        grey.AsSpan().Fill(160);
        return grey;
    }

    static string FileName(string name) => $"picture {name[^24..]}";
}
