using System.Numerics;
using System.Reflection;

namespace Engine;

/// <summary>
/// The base of all attributes that mark builders. Looking up only these is much quicker than reading every attribute in the program.
/// </summary>
public abstract class BuilderAttribute : Attribute;

/// <summary>
/// Marks a static method without parameters that builds a template (a SceneObject), and registers it under this resource path.
/// </summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class TemplateAttribute(string path) : BuilderAttribute
{
    public string Path => path;
}

/// <summary>Registers any other shared thing (an asset, a sound, a picture) under its resource path.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class ResourceAttribute(string path) : BuilderAttribute
{
    public string Path => path;
}

/// <summary>Marks a static method that returns a table of resource paths and their makers, and registers them all.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class ResourceTableAttribute : BuilderAttribute;

/// <summary>Registers the builder of a scene: a static method that returns its root objects in authored order.</summary>
/// <param name="path">The scene's name, or a path that ends in it.</param>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class SceneAttribute(string path) : BuilderAttribute
{
    public string Path => path;
}

/// <summary>Templates and assets by path. Each is built on first use and kept. "/", "\" and doubled separators are equivalent.</summary>
public static class Resources
{
    static readonly Dictionary<string, Func<object?>> makers = [];
    static readonly Dictionary<string, object?> made = [];
    static readonly HashSet<Assembly> assemblies = [];
    static readonly HashSet<string> templates = [],
        missed = [],
        ofThisRun = [];

    // The tables of resources that haven't been read yet. Building one can require things from another,
    // so the next one is read only when something isn't found in those read so far.
    static readonly Queue<Func<IEnumerable<(string, Func<object?>)>>> unread = [];

    internal static IEnumerable<Assembly> Assemblies => assemblies;

    /// <summary>Everything requested so far, by path.</summary>
    public static IReadOnlyDictionary<string, object?> Made => made;

    public static IEnumerable<string> Paths
    {
        get
        {
            while (ReadsTable()) { }
            return makers.Keys;
        }
    }

    /// <summary>The paths of objects that can be copied.</summary>
    public static IReadOnlyCollection<string> Templates => templates;

    /// <summary>Paths at which nothing was found. A test reports them as mistakes in the content.</summary>
    public static IReadOnlyCollection<string> Missed => missed;

    /// <summary>Registers all marked builders of an assembly.</summary>
    public static void Register(Assembly assembly)
    {
        if (!assemblies.Add(assembly))
            return;
        ComponentTypes.Register(assembly);
        foreach (var type in assembly.GetTypes())
        foreach (
            var method in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
        )
        foreach (var mark in method.GetCustomAttributes<BuilderAttribute>(inherit: false))
        {
            if (mark is TemplateAttribute template)
            {
                Add(template.Path, method.CreateDelegate<Func<SceneObject>>());
                templates.Add(template.Path);
            }
            else if (mark is ResourceAttribute resource)
                Add(resource.Path, method.CreateDelegate<Func<object?>>());
            else if (mark is ResourceTableAttribute)
                unread.Enqueue(method.CreateDelegate<Func<IEnumerable<(string, Func<object?>)>>>());
            else if (mark is SceneAttribute scene)
                Scenes.Add(scene.Path, method.CreateDelegate<Func<IEnumerable<SceneObject>>>());
        }
    }

    /// <summary>Registers a thing until this run ends.</summary>
    public static void Register(string path, Func<object?> make)
    {
        Add(path, make);
        ofThisRun.Add(Clean(path));
    }

    static void Add(string path, Func<object?> make)
    {
        if (!makers.TryAdd(Clean(path), make))
            throw new InvalidOperationException($"Two things have the resource path \"{path}\". Give one of them another path.");
    }

    public static bool Has(string path) => Maker(Clean(path)) != null;

    static Func<object?>? Maker(string path)
    {
        do if (makers.TryGetValue(path, out var make))
            return make;
        while (ReadsTable());
        return null;
    }

    static bool ReadsTable()
    {
        if (!unread.TryDequeue(out var table))
            return false;
        foreach (var (path, make) in table())
            Add(path, make);
        return true;
    }

    /// <summary>Returns the resource itself, which everybody shares, or null if the path is unknown.</summary>
    public static T? Get<T>(string path)
        where T : class
    {
        path = Clean(path);
        if (!made.TryGetValue(path, out var thing))
        {
            if (Maker(path) is not { } make)
            {
                if (missed.Add(path))
                    Log.Write($"There is nothing at the resource path \"{path}\"");
                return null;
            }
            made[path] = thing = make();
        }
        return thing as T;
    }

    /// <summary>True if this is a resource itself, not a copy of one.</summary>
    public static bool Holds(object thing) => made.ContainsValue(thing);

    /// <summary>Returns a live copy of a template, or null if the path is unknown.</summary>
    public static SceneObject? Clone(string path, SceneObject? parent = null, Vector3? position = null, Quaternion? rotation = null) =>
        Get<SceneObject>(path)?.Clone(parent, position, rotation);

    /// <summary>Returns the content's text file at this path, or an empty string if there is none.</summary>
    public static string Text(string path)
    {
        foreach (var assembly in assemblies)
        {
            if (assembly.GetManifestResourceStream(Clean(path)) is not { } stream)
                continue;
            using var reader = new StreamReader(stream);
            return reader.ReadToEnd();
        }
        return "";
    }

    /// <summary>Returns all of the content's text files whose paths have this ending, sorted by path.</summary>
    public static IEnumerable<string> Texts(Assembly content, string ending)
    {
        foreach (var path in content.GetManifestResourceNames().Where(p => p.EndsWith(ending)).Order(StringComparer.Ordinal))
        {
            using var reader = new StreamReader(content.GetManifestResourceStream(path)!);
            yield return reader.ReadToEnd();
        }
    }

    public static string Clean(string path) => string.Join('/', path.Split(['/', '\\'], StringSplitOptions.RemoveEmptyEntries));

    /// <summary>Forgets what was built, so that assets changed by one run are rebuilt for the next.</summary>
    internal static void Forget()
    {
        foreach (var path in ofThisRun)
            makers.Remove(path);
        ofThisRun.Clear();
        made.Clear();
        missed.Clear();
    }
}
