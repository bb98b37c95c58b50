using System.Runtime.CompilerServices;
using System.Security.Cryptography;

namespace Engine;

/// <summary>
/// Stores the pictures of prepared rooms, each named after its contents, so that rooms can be drawn without rebuilding their objects.
/// </summary>
static class KeptPictures
{
    static readonly ConditionalWeakTable<Picture, string> names = [];
    static readonly ConditionalWeakTable<Picture, Picture> twins = [];
    static readonly Dictionary<string, Picture> found = [];

    public static string NameOf(Picture picture) =>
        names.GetValue(
            picture,
            static p => $"{p.Width}x{p.Height} {(p.Repeats ? "tile" : "single")} {Convert.ToHexString(SHA256.HashData(p.Pixels))[..24]}"
        );

    /// <summary>Stores a picture and returns the name by which it can be found again.</summary>
    public static string Keep(Picture picture)
    {
        var name = NameOf(picture);
        if (!Prepared.Has("picture", name))
            Pixels(name, () => picture.Pixels);
        return name;
    }

    /// <param name="originals">The pictures to search if the stored copy is lost. The wanted one must be among them.</param>
    public static Picture Find(string name, IEnumerable<Picture> originals)
    {
        lock (found)
        {
            if (found.TryGetValue(name, out var known))
                return known;
            var parts = name.Split(' ');
            var size = parts[0].Split('x').Select(int.Parse).ToArray();
            return found[name] = new(name, size[0], size[1], () => Pixels(name, () => originals.First(p => NameOf(p) == name).Pixels))
            {
                Repeats = parts[1] == "tile",
            };
        }
    }

    /// <summary>Returns the stored picture with the same contents if a room uses it, otherwise the picture itself.</summary>
    public static Picture Twin(Picture picture) =>
        twins.GetValue(
            picture,
            static picture =>
            {
                Picture? twin;
                lock (found)
                    twin = found.GetValueOrDefault(picture.Name) ?? found.GetValueOrDefault(NameOf(picture));
                if (twin != null)
                    picture.DropPixels();
                return twin ?? picture;
            }
        );

    static byte[] Pixels(string name, Func<byte[]> make) =>
        Prepared.Get("picture", name, make, static (to, pixels) => to.WriteAll(pixels), static from => from.ReadAll<byte>());
}
