using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// Puts the static fields of the game's rules back to their initial values, so that one process can play many fresh games.
/// </summary>
sealed class StaticState
{
    readonly List<(FieldInfo Field, object? Value)> values = [];
    readonly List<Contents> collections = [];

    /// <summary>Remembers the initial values; call it before any code of the game's rules has run.</summary>
    public StaticState(Assembly rules)
    {
        // Includes the base types, because a generic one has separate static fields for each class that derives from it.
        foreach (var type in rules.GetTypes().SelectMany(WithItsBases).Where(t => t.Assembly == rules).Distinct())
        {
            if (type.ContainsGenericParameters || type.IsDefined(typeof(CompilerGeneratedAttribute)))
                continue;
            // The counters that a coverage tool adds must outlast each game.
            if (type.Namespace?.StartsWith("Coverlet.") == true)
                continue;
            var fields = type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly);
            if (fields.Length == 0)
                continue;
            RuntimeHelpers.RunClassConstructor(type.TypeHandle);
            foreach (var field in fields)
            {
                if (field.IsLiteral)
                    continue;
                var value = field.GetValue(null);
                if (!field.IsInitOnly)
                    values.Add((field, value));
                if (value != null && Contents.Of(value) is { } contents)
                    collections.Add(contents);
            }
        }
    }

    static IEnumerable<Type> WithItsBases(Type type)
    {
        for (var at = type; at != null; at = at.BaseType)
            yield return at;
    }

    public void Restore()
    {
        foreach (var (field, value) in values)
            field.SetValue(null, value);
        foreach (var contents in collections)
            contents.Restore();
    }

    /// <summary>The initial contents of a list, set, dictionary or array.</summary>
    abstract class Contents
    {
        public abstract void Restore();

        public static Contents? Of(object value)
        {
            if (value is Array array)
                return new OfArray(array);
            var kind = value
                .GetType()
                .GetInterfaces()
                .FirstOrDefault(i => i.IsGenericType && i.GetGenericTypeDefinition() == typeof(ICollection<>));
            if (kind == null || (bool)kind.GetProperty(nameof(ICollection<>.IsReadOnly))!.GetValue(value)!)
                return null;
            return (Contents)Activator.CreateInstance(typeof(OfCollection<>).MakeGenericType(kind.GetGenericArguments()), value)!;
        }
    }

    sealed class OfArray(Array array) : Contents
    {
        readonly Array items = (Array)array.Clone();

        public override void Restore() => Array.Copy(items, array, items.Length);
    }

    sealed class OfCollection<T>(ICollection<T> collection) : Contents
    {
        readonly T[] items = [.. collection];

        public override void Restore()
        {
            collection.Clear();
            foreach (var item in items)
                collection.Add(item);
        }
    }
}
