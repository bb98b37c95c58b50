/*
 * Collects the concrete subclasses of Component from each registered assembly, beginning with the
 * one that holds Component itself, and looks them up by name.
 */
using System.Reflection;

namespace Engine;

/// <summary>Finds component types by their full names, which saved files contain.</summary>
public static class ComponentTypes
{
    static readonly Dictionary<string, Type> known = [];

    static ComponentTypes() => Register(typeof(Component).Assembly);

    public static Type? Named(string fullName) => known.GetValueOrDefault(fullName);

    internal static void Register(Assembly assembly)
    {
        // Registering an assembly twice does no harm, because the name then already leads to the
        // same type.
        foreach (var type in assembly.GetTypes().Where(t => t.IsSubclassOf(typeof(Component)) && !t.IsAbstract))
            if (!known.TryAdd(type.FullName!, type) && known[type.FullName!] != type)
                throw new InvalidOperationException($"Two components are called {type.FullName}. Put one of them into its own namespace.");
    }
}
