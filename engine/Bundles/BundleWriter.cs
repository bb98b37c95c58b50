/*
 * Turns a bundle into the byte layout that BundleReader expects. Entries go into a buffer first,
 * while the types and loans they use are gathered, because the file lists those ahead of the
 * entries that refer to them by number. Value chooses a mark for each value and recurses through
 * Contents into fields, lists, object trees and art. Numbers are never checked against the
 * reader's, so both sides must count things in the same order. The state belongs to one file, so
 * each file needs a new writer.
 */
using System.Collections;
using System.Reflection;

namespace Engine;

/// <summary>Writes a bundle. For each method here, <see cref="BundleReader"/> has a method of the same name.</summary>
sealed class BundleWriter(Library library)
{
    readonly BinaryWriter to = new(new MemoryStream()),
        typeTable = new(new MemoryStream());
    /// <summary>
    /// The flag is part of the key because one class can be listed twice: with all its fields
    /// inside an asset, and with only the cloned ones elsewhere.
    /// </summary>
    readonly Dictionary<(Type, bool), (int Number, FieldInfo[] Fields)> types = [];
    /// <summary>
    /// Compared by reference, so equal but separate things stay separate. Each number must match
    /// the index in the reader's own list.
    /// </summary>
    readonly Dictionary<object, int> known = new(ReferenceEqualityComparer.Instance);
    readonly List<Library.Loan> loans = [];

    /// The path to the value that is being written, for the error message if that fails.
    readonly Stack<string> way = [];

    public void Write(BinaryWriter file, Bundle bundle)
    {
        to.Write(bundle.Entries.Count);
        foreach (var (name, thing) in bundle.Entries)
        {
            to.Write(name);
            Within(name, () => Value(thing, typeof(object), whole: false));
        }

        // Only now are both tables complete, since writing the entries filled them.
        file.Write(Bundle.Signature);
        file.Write(types.Count);
        file.Write(((MemoryStream)typeTable.BaseStream).ToArray());
        file.Write(loans.Count);
        foreach (var loan in loans)
        {
            file.Write(loan.IsField);
            file.Write(loan.Place);
            file.Write(loan.Name);
            file.Write(loan.Number);
        }
        file.Write(((MemoryStream)to.BaseStream).ToArray());
    }

    /// <param name="whole">True for a value inside an asset. All its fields
    /// are written, because no constructor runs when the asset is read.</param>
    void Value(object? value, Type declared, bool whole)
    {
        // A plain structure gets no mark, as its declared type says what follows. A nullable one
        // does: an int? of 5 is boxed as an int and written as New, the number of int, then 5.
        if (declared.IsValueType && Nullable.GetUnderlyingType(declared) == null)
            Contents(value!, declared, whole);
        else if (value == null)
            Mark(BundleMark.Nothing);
        else if (known.TryGetValue(value, out var number))
            Mark(BundleMark.Known, number);
        else if (library.Lends(value, out var loan))
        {
            if (!loans.Contains(loan))
                loans.Add(loan);
            Mark(BundleMark.Borrowed, loans.IndexOf(loan));
        }
        else if ((value as SceneObject ?? (value as Component)?.Object) is { } part)
        {
            // Tree gives a number to each object and component it writes, so the second call to
            // Value finds this one and writes just a Known mark. A reference to one child brings
            // the whole tree from its root.
            Mark(BundleMark.Tree);
            Tree(part.Root);
            Value(value, declared, whole);
        }
        else
        {
            var type = StoredAs(value, declared);
            whole |= value is Asset;
            Mark(BundleMark.New, TypeOf(type, whole).Number);
            // The number is given before the contents are written, so that a reference back to
            // this value ends in a Known mark instead of endless recursion. Strings and boxed
            // structures get none, because the reader doesn't count them either.
            if (value is not (string or ValueType))
                known[value] = known.Count;
            Contents(value, type, whole);
        }
    }

    void Mark(BundleMark mark, int? number = null)
    {
        to.Write((byte)mark);
        if (number != null)
            to.Write7BitEncodedInt(number.Value);
    }

    /// The compiler gives read-only lists types of its own; these are written as arrays.
    static Type StoredAs(object value, Type declared) =>
        BundleTypes.Is(declared, typeof(IReadOnlyList<>)) ? declared.GenericTypeArguments[0].MakeArrayType() : value.GetType();

    /// <summary>
    /// Strings, byte arrays and dictionaries can also be enumerated, so they must be tested before
    /// the general list.
    /// </summary>
    void Contents(object value, Type type, bool whole)
    {
        if (type.IsEnum)
            to.Write7BitEncodedInt64(Convert.ToInt64(value, null));
        else if (type.IsPrimitive)
            Number(value);
        else if (value is string text)
            to.Write(text);
        else if (value is byte[] bytes)
            to.WriteAll(bytes);
        else if (value is IDictionary dictionary)
            Pairs(dictionary, type.GenericTypeArguments, whole);
        else if (value is IEnumerable list)
            Items([.. list.Cast<object?>()], type.GetElementType() ?? type.GenericTypeArguments[0], whole);
        else if (value is Mesh or Picture or AudioClip or Video)
            Art((Asset)value);
        else
            Fields(value, type, whole);
    }

    void Number(object value)
    {
        if (value is float single)
            to.Write(single);
        else if (value is double wide)
            to.Write(wide);
        else
            to.Write7BitEncodedInt64(value is ulong large ? (long)large : Convert.ToInt64(value, null));
    }

    void Items(object?[] items, Type element, bool whole)
    {
        to.Write(items.Length);
        foreach (var item in items)
            Value(item, element, whole);
    }

    void Pairs(IDictionary dictionary, Type[] kinds, bool whole)
    {
        to.Write(dictionary.Count);
        foreach (DictionaryEntry pair in dictionary)
        {
            Value(pair.Key, kinds[0], whole);
            Value(pair.Value, kinds[1], whole);
        }
    }

    void Fields(object value, Type type, bool whole)
    {
        // Other values come after a mark that names their type. A structure doesn't, so its type is written here.
        if (type.IsValueType)
            to.Write7BitEncodedInt(TypeOf(type, whole).Number);
        foreach (var field in TypeOf(type, whole).Fields)
        {
            way.Push($"{type.Name}.{field.Name}");
            Value(field.GetValue(value), field.FieldType, whole);
            way.Pop();
        }
    }

    // -- objects

    void Tree(SceneObject root)
    {
        // All objects and components need their numbers before any field is written, because a
        // field may point to a component further down the tree.
        Shape(root);
        foreach (var component in ComponentsOf(root))
            Within(component.Object.Path, () => Fields(component, component.GetType(), whole: false));
    }

    /// <summary>
    /// The fields don't say whose they are, so this order and filter must match Shape: an object's
    /// own components first, then each child in turn.
    /// </summary>
    static IEnumerable<Component> ComponentsOf(SceneObject at) =>
        at.Components.Where(c => !c.IsDestroyed).Concat(at.Children.SelectMany(ComponentsOf));

    void Shape(SceneObject at)
    {
        known[at] = known.Count;
        to.Write(at.Name);
        to.Write(at.Tag);
        to.Write(at.Layer);
        to.Write(at.Active);
        to.Write(at.BlendLimit);
        to.WriteAll([at.LocalPosition, at.LocalScale]);
        to.WriteAll([at.LocalRotation]);
        var components = at.Components.Where(c => !c.IsDestroyed).ToList();
        to.Write(components.Count);
        foreach (var component in components)
        {
            known[component] = known.Count;
            to.Write7BitEncodedInt(TypeOf(component.GetType(), whole: false).Number);
        }
        to.Write(at.ChildCount);
        foreach (var child in at.Children)
            Shape(child);
    }

    // -- art that is computed: only the result is written

    void Art(Asset asset)
    {
        to.Write(asset.Name);
        switch (asset)
        {
            case Mesh mesh:
                MeshFile.Write(to, mesh);
                // Going through Value lets meshes share a material: the second one gets only a
                // mark.
                Value(mesh.Materials, typeof(Material[]), whole: true);
                break;
            case Picture picture:
                Pixels(picture);
                break;
            case AudioClip sound:
                Samples(sound);
                break;
            case Video film:
                to.Write(film.Length);
                Value(film.Stage(), typeof(SceneObject), whole: false);
                break;
        }
    }

    void Pixels(Picture picture)
    {
        // A small icon made of shapes is drawn larger here, because it might be shown larger than its nominal size.
        const int Small = 200,
            Finer = 3;
        // An icon of 64 by 48 is stored as 192 by 144, and one 201 wide keeps its size.
        if (picture.Draw != null && Math.Max(picture.Width, picture.Height) <= Small)
        {
            // The drawing function needs a variable of its own for the old picture. It would
            // otherwise see the reassigned one and try to draw the new picture from itself.
            var (small, width, height) = (picture, picture.Width * Finer, picture.Height * Finer);
            picture = new("", width, height, canvas => Painting.Picture(canvas, small, new(0, 0, width, height)))
            {
                Repeats = small.Repeats,
            };
        }
        to.Write(picture.Width);
        to.Write(picture.Height);
        to.Write(picture.Repeats);
        // The reader makes a live picture from its size alone.
        to.WriteAll(picture is RenderPicture ? [] : picture.Pixels);
    }

    void Samples(AudioClip sound)
    {
        // Written even when empty, because the reader decides by this list whether samples follow.
        Value(sound.Variations, typeof(AudioClip[]), whole: true);
        if (sound.Variations.Length > 0)
            return;
        to.Write(sound.Seconds);
        to.Write(sound.Channels);
        to.WriteAll(sound.Samples);
        to.Write(sound.Rank);
        to.Write(sound.Echo);
        to.WriteAll(sound.Lips);
        to.Write(sound.Caption);
    }

    // -- types

    (int Number, FieldInfo[] Fields) TypeOf(Type type, bool whole)
    {
        // Structures are always stored whole, so they get one entry whatever the caller passes.
        whole |= type.IsValueType;
        if (types.TryGetValue((type, whole), out var listed))
            return listed;
        var name = type.IsSZArray ? BundleTypes.ArrayName : (type.IsGenericType ? type.GetGenericTypeDefinition() : type).FullName!;
        // This is the lookup that the reader uses, so a type it would refuse, such as a delegate,
        // already fails here, with the path to it.
        if (!type.IsSZArray && BundleTypes.Named(name) == null)
            throw new NotSupportedException($"A {type} can't be written to a file. It is at {string.Join(" > ", way.Reverse())}");

        // Arguments are listed first, because the reader looks up their numbers while it reads
        // this entry. If List<Vector3> comes first in a file, Vector3 becomes 0 and the list 1.
        int[] arguments = [.. (type.IsArray ? [type.GetElementType()!] : type.GenericTypeArguments).Select(t => TypeOf(t, whole).Number)];
        var fields = BundleTypes.HasOwnForm(type) ? [] : BundleTypes.FieldsOf(type, whole);
        typeTable.Write(name);
        typeTable.Write(whole);
        typeTable.WriteAll(arguments);
        typeTable.Write(fields.Length);
        foreach (var field in fields)
            typeTable.Write(BundleTypes.Signature(field));
        // The count is taken before the entry is added, so it equals the entry's position in the
        // table.
        return types[(type, whole)] = (types.Count, fields);
    }

    void Within(string place, Action write)
    {
        way.Push(place);
        write();
        way.Pop();
    }
}
