using System.Collections;
using System.Reflection;

namespace Engine;

/// <summary>
/// The things that every copy of the program has: people, sounds, surfaces. A
/// bundle refers to such a thing by name instead of containing it.
/// </summary>
/// <remarks>The library knows the assets in static fields, and everything in the resources that have been asked for so far.</remarks>
public sealed class Library
{
    const BindingFlags Statics = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// A bundle never refers to a part of a resource that consists of more things than this.
    /// Otherwise, a whole house might have to be built between two frames for the sake of one toy.
    const int MostThings = 200;

    /// <summary>Where a bundle finds a thing: in a type's static field, or as the n-th of its kind and name in a resource.</summary>
    internal readonly record struct Loan(bool IsField, string Place, string Name, int Number);

    readonly Dictionary<object, Loan> loans = new(ReferenceEqualityComparer.Instance);

    /// <param name="lendsType">Returns whether every copy of the program has the assets in a type's static fields,
    /// so that a bundle needn't contain them.</param>
    /// <param name="lendsPath">Returns the same for the things in a resource.</param>
    public Library(Predicate<Type> lendsType, Predicate<string> lendsPath)
    {
        foreach (var type in BundleTypes.Assemblies.SelectMany(a => a.GetTypes()).Where(t => !t.ContainsGenericParameters && lendsType(t)))
        foreach (var field in type.GetFields(Statics).Where(HoldsAsset))
            if (field.GetValue(null) is { } asset && BundleTypes.Named(type.FullName!) == type)
                loans.TryAdd(asset, new(true, type.FullName!, field.Name, 0));

        // If several resources hold the same thing, bundles refer to the smallest, because it is the quickest to build when they are read.
        var resources = Resources.Made.Where(made => lendsPath(made.Key)).Select(made => (Path: made.Key, Things: Within(made.Value)));
        foreach (
            var (path, things) in resources
                .Where(r => r.Things.Count <= MostThings)
                .OrderBy(r => r.Things.Count)
                .ThenBy(r => r.Path, StringComparer.Ordinal)
        )
        foreach (var alike in things.GroupBy(NameOf))
        foreach (var (number, thing) in alike.Index())
            loans.TryAdd(thing, new(false, path, alike.Key, number));
    }

    internal bool Lends(object thing, out Loan loan) => loans.TryGetValue(thing, out loan);

    /// <summary>Returns null if this program doesn't have the thing.</summary>
    internal static object? Find(Loan loan)
    {
        if (loan.IsField)
            return BundleTypes.Named(loan.Place)?.GetField(loan.Name, Statics) is { } field && HoldsAsset(field)
                ? field.GetValue(null)
                : null;
        return Resources.Has(loan.Place) && Within(Resources.Get<object>(loan.Place)) is { Count: <= MostThings } things
            ? things.Where(thing => NameOf(thing) == loan.Name).ElementAtOrDefault(loan.Number)
            : null;
    }

    static bool HoldsAsset(FieldInfo field) =>
        field.IsInitOnly && typeof(Asset).IsAssignableFrom(field.FieldType) && !field.DeclaringType!.ContainsGenericParameters;

    static string NameOf(object thing) => $"{thing.GetType().Name} {(thing as Asset)?.Name ?? (thing as SceneObject)?.Name}";

    /// <summary>Returns the assets, objects and components of a resource, always in the same order.</summary>
    static List<object> Within(object? resource)
    {
        var found = new List<object>();
        var seen = new HashSet<object>(ReferenceEqualityComparer.Instance);
        Visit(resource);
        return found;

        void Visit(object? value)
        {
            if (value is null or string or ValueType or Delegate || !seen.Add(value))
                return;
            // Other templates that this one refers to are separate resources.
            if ((value as SceneObject ?? (value as Component)?.Object) is { } owner && owner.Root != resource)
                return;
            if (value is Asset or SceneObject or Component)
                found.Add(value);
            IEnumerable inside = value switch
            {
                Material material => new[] { material.Picture },
                Asset => Array.Empty<object>(),
                SceneObject thing => thing.Components.Concat<object>(thing.Children),
                IList list => list is Array array && array.GetType().GetElementType()!.IsValueType ? Array.Empty<object>() : list,
                _ when value == resource => Array.Empty<object>(),
                _ => CopyPlan.Of(value.GetType()).Fields.Select(field => field.GetValue(value)),
            };
            foreach (var each in inside)
                Visit(each);
        }
    }
}
