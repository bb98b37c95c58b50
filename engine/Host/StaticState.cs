using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Puts the static fields of the game's rules back to their start values, so that one process can play many fresh games.</summary>
sealed class StaticState
{
    readonly List<(FieldInfo Field, object? Value)> values = [];
    readonly List<(IList List, object?[] Items)> lists = [];
    readonly List<(IDictionary Dictionary, DictionaryEntry[] Entries)> dictionaries = [];

    /// <summary>Remembers the start values; call it before the rules have run.</summary>
    public StaticState(Assembly rules)
    {
        foreach (var type in rules.GetTypes())
        {
            if (type.ContainsGenericParameters || type.IsDefined(typeof(CompilerGeneratedAttribute))) continue;
            var fields = type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly);
            if (fields.Length == 0) continue;
            RuntimeHelpers.RunClassConstructor(type.TypeHandle);
            foreach (var field in fields)
            {
                if (field.IsLiteral) continue;
                var value = field.GetValue(null);
                if (!field.IsInitOnly) values.Add((field, value));
                if (value is IList { IsReadOnly: false } list) lists.Add((list, list.Cast<object?>().ToArray()));
                else if (value is IDictionary { IsReadOnly: false } dictionary)
                    dictionaries.Add((dictionary, [.. Entries(dictionary)]));
            }
        }
    }

    // Asked as a plain list, a dictionary gives its pairs in another type.
    static IEnumerable<DictionaryEntry> Entries(IDictionary dictionary)
    {
        foreach (DictionaryEntry entry in dictionary) yield return entry;
    }

    public void Restore()
    {
        foreach (var (field, value) in values) field.SetValue(null, value);
        foreach (var (list, items) in lists)
        {
            if (list.IsFixedSize)
            {
                for (var i = 0; i < items.Length; i++) list[i] = items[i];
                continue;
            }
            list.Clear();
            foreach (var item in items) list.Add(item);
        }
        foreach (var (dictionary, entries) in dictionaries)
        {
            dictionary.Clear();
            foreach (var entry in entries) dictionary.Add(entry.Key, entry.Value);
        }
    }
}
