using System.Runtime.CompilerServices;
using Content.Gags;

namespace Content;

/// <summary>Shorthand for building all the content.</summary>
static class Assembling
{
    /// <summary>The two sides of something: -1 is the left, 1 the right.</summary>
    public static ReadOnlySpan<int> BothSides => [-1, 1];

    /// <summary>Turns a name or coordinates into a spot, as in <c>On("bathroom/bathtub").Ahead(1)</c>.</summary>
    public static Spot On(Spot spot) => spot;

    public static Spot On(double x, double y, double z, double yaw = 0) => new(new((float)x, (float)y, (float)z), (float)yaw);

    /// <summary>An object whose mesh is built by a static method and which is named after that method.</summary>
    public static SceneObject Prop(Action<MeshBuilder> shape, Spot at = default, double size = 1) =>
        Prop(Art.Mesh(shape), at, size).Named(shape.Method.Name);

    /// <summary>An object with an existing mesh, such as that of a piece of furniture.</summary>
    public static SceneObject Prop(Mesh mesh, Spot at = default, double size = 1) =>
        at.Put(new(mesh.Name) { LocalScale = new((float)size) }).With(new Model { Mesh = mesh });

    /// <summary>An object that looks like an item but can't be picked up.</summary>
    public static SceneObject Prop(ItemName item, Spot at = default, double size = 1) =>
        Copy($"Items/{item}", at, size).Named($"Look of {item}");

    /// <summary>A template that a component copies while the game runs, such as "Teacher/Egg".</summary>
    public static SceneObject Template(string path) =>
        Resources.Get<SceneObject>(path)
        ?? throw new ArgumentException($"There is no template \"{path}\"; in that folder are {string.Join(", ", Beside(path))}");

    static IEnumerable<string> Beside(string path)
    {
        var folder = path[..(path.LastIndexOf('/') + 1)];
        return Resources.Paths.Where(other => other.StartsWith(folder)).Select(other => other[folder.Length..]).DefaultIfEmpty("none");
    }

    /// <summary>A copy of a template, such as "People/Vorla" or "Items/EGG".</summary>
    public static SceneObject Copy(string path) => Template(path).Copy();

    public static SceneObject Copy(string path, Spot at = default, double size = 1)
    {
        var copy = at.Put(Copy(path));
        copy.LocalScale *= (float)size;
        return copy;
    }

    /// <summary>Things that belong together; their positions are relative to the group.</summary>
    public static SceneObject Group(string name, Spot at, params SceneObject[] parts) => at.Put(new(name)).With(parts);

    // -- children of objects

    /// <summary>A new, empty child at a position relative to its parent.</summary>
    /// <remarks>
    /// <c>new(1, 2, 3)</c> is read as a position here; to pass a spot instead, write <c>new Spot(...)</c> or <c>On(...)</c>.
    /// </remarks>
    [OverloadResolutionPriority(1)]
    public static SceneObject Part(this SceneObject parent, string name, Vector3 at = default, float yaw = 0)
    {
        var part = new SceneObject(name) { LocalPosition = at, LocalRotation = Turn.Yaw(yaw) };
        part.SetParent(parent, keepWorldPose: false);
        return part;
    }

    public static SceneObject Part(this SceneObject parent, string name, Spot at) => parent.Part(name, at.At, at.Yaw);

    public static SceneObject Under(this SceneObject part, SceneObject parent)
    {
        part.SetParent(parent, keepWorldPose: false);
        return part;
    }

    public static SceneObject With(this SceneObject whole, params SceneObject[] parts)
    {
        foreach (var part in parts)
            part.SetParent(whole, keepWorldPose: false);
        return whole;
    }

    public static SceneObject With(this SceneObject thing, Component component)
    {
        thing.Add(component);
        return thing;
    }

    public static SceneObject Hidden(this SceneObject thing)
    {
        thing.Active = false;
        return thing;
    }

    public static SceneObject Shown(this SceneObject thing)
    {
        thing.Active = true;
        return thing;
    }

    public static SceneObject Named(this SceneObject thing, string name)
    {
        thing.Name = name;
        return thing;
    }

    public static SceneObject Tipped(this SceneObject thing, double pitch, double roll = 0)
    {
        thing.LocalRotation *= Turn.Of((float)pitch, 0, (float)roll);
        return thing;
    }
}
