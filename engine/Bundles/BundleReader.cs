using System.Collections;
using System.Numerics;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Reads a bundle and trusts nothing in it. Only <see cref="BorrowNext"/> needs the game's own thread.</summary>
/// <remarks>Anything wrong with a file ends in an <see cref="InvalidDataException"/>.</remarks>
sealed class BundleReader
{
    /// No honest file is nested this deeply, and the stack could take far more.
    const int MostDepth = 100,
        MostTypes = 4000,
        LongestSide = 8192,
        LongestLiveSide = 2048;

    /// The numbers in our own chapters stay below 3000. Physics and lighting fail with far larger numbers, and with NaN.
    const int LargestNumber = 100_000;

    // How many bytes of memory each thing in a file is assumed to take. A file that adds up to too much is refused.
    const int ForAValue = 50,
        ForAThing = 500,
        ForAComponent = 4_000,
        ForAType = 20_000,
        ForALoan = 100_000;

    sealed record Listed(Type Type, bool IsWhole, FieldInfo[] Fields);

    readonly List<Listed> types = [];
    readonly Queue<Library.Loan> loans = [];
    readonly List<object> borrowed = [];
    readonly List<object?> known = [];

    /// How many levels of nesting each known thing contains, counting everything it refers to.
    readonly Dictionary<int, int> depths = [];
    readonly Vocabulary words;
    BinaryReader from = null!;
    int depth;

    /// How many levels are nested in the deepest value read so far at the current depth.
    int below;

    /// How many more bytes the file may take in memory. This limits the time as well, because anything that takes long also takes memory.
    long budget = Bundle.MostUnpacked;

    /// The field that is being filled.
    FieldInfo? into;

    public BundleReader(byte[] file, Vocabulary words)
    {
        this.words = words;
        Checked(() =>
        {
            from = PackedFile.Unpack(file, Bundle.MostUnpacked);
            Spend(from.BaseStream.Length);
            Need(from.ReadString() == Bundle.Signature, "it is of another kind");
            for (var left = Count(MostTypes); left > 0; left--)
            {
                Spend(ForAType);
                types.Add(NextType());
            }
            for (var left = Count(); left > 0; left--)
            {
                Spend(ForALoan);
                loans.Enqueue(new(from.ReadBoolean(), from.ReadString(), from.ReadString(), from.ReadInt32()));
            }
            return true;
        });
    }

    /// <summary>Fetches one more of the program's own things that the file names. Returns false if there are none left.</summary>
    public bool BorrowNext()
    {
        if (!loans.TryDequeue(out var loan))
            return false;
        borrowed.Add(
            Checked(() => Library.Find(loan)) ?? throw new InvalidDataException($"this program has no {loan.Name} in {loan.Place}")
        );
        return true;
    }

    public Bundle Read() =>
        Checked(() =>
        {
            var entries = new List<(string, object)>();
            for (var left = Count(); left > 0; left--)
                entries.Add((from.ReadString(), Value(typeof(object)) ?? throw new InvalidDataException("an entry is empty")));
            if (known.OfType<Call>().FirstOrDefault(call => !words.Has(call)) is { } unknown)
                throw new InvalidDataException($"it calls \"{unknown.Operation}\" of {unknown.Target ?? "nothing"}, which no chapter may");
            foreach (var happening in known.OfType<ClipEvent[]>().SelectMany(events => events))
                Need(words.Has(happening), $"a clip of it calls \"{happening.Operation}\", which no chapter may");
            foreach (var component in known.OfType<Component>())
            foreach (var field in CopyPlan.Of(component.GetType()).Fields)
                if (field.IsDefined(typeof(RequiredAttribute)) && field.GetValue(component) == null)
                    throw new InvalidDataException($"{component} lacks its {field.Name}");
            return new Bundle(entries);
        });

    /// Wrong bytes can make the runtime throw nearly anything: a bad cast, an index, a number out of range.
    static T Checked<T>(Func<T> read)
    {
        try
        {
            return read();
        }
        catch (Exception e) when (e is not InvalidDataException)
        {
            throw new InvalidDataException($"it makes no sense ({e.Message})", e);
        }
    }

    static void Need(bool holds, string otherwise)
    {
        if (!holds)
            throw new InvalidDataException(otherwise);
    }

    void Spend(long bytes) => Need((budget -= bytes) >= 0, "it would fill the memory");

    /// Every value takes at least a byte, so no count can be larger than what is left of the file.
    int Count(int most = 1_000_000)
    {
        var count = from.ReadInt32();
        Need(count >= 0 && count <= most && count <= from.BaseStream.Length - from.BaseStream.Position, "it has an impossible count");
        return count;
    }

    void Deeper() => Need(++depth < MostDepth, "it is nested too deeply");

    Listed NextType()
    {
        var (name, isWhole) = (from.ReadString(), from.ReadBoolean());
        var arguments = Array.ConvertAll(from.ReadAll<int>(), number => types[number].Type);
        Need(arguments.Sum(argument => argument.ToString().Length) < 1000, "a type is nested too deeply");
        var type =
            name == BundleTypes.ArrayName
                ? arguments.Single().MakeArrayType()
                : BundleTypes.Named(name) ?? throw new InvalidDataException($"this program has no type \"{name}\"");
        if (type.IsGenericTypeDefinition)
            type = type.MakeGenericType(arguments);
        isWhole &= !typeof(Component).IsAssignableFrom(type);

        var own = BundleTypes.HasOwnForm(type) ? [] : BundleTypes.FieldsOf(type, isWhole).ToDictionary(BundleTypes.Signature);
        var fields = new FieldInfo[Count(own.Count)];
        foreach (ref var field in fields.AsSpan())
        {
            var signature = from.ReadString();
            field = own.GetValueOrDefault(signature) ?? throw new InvalidDataException($"this program has no field {signature}");
        }
        return new(type, isWhole, fields);
    }

    // -- values

    object? Value(Type declared)
    {
        Deeper();
        Spend(ForAValue);
        var beside = below;
        below = 0;
        var value = declared.IsValueType && Nullable.GetUnderlyingType(declared) == null ? Plain(declared) : Marked(declared);
        if (value != null && !declared.IsInstanceOfType(value))
            throw new InvalidDataException($"a {value.GetType().Name} stands for a {declared.Name}");
        // `below` counts how many levels deep a copy has to go. What is inside an object, a component or an asset
        // doesn't count, because copying a value that refers to one of these doesn't copy it.
        below = value is SceneObject or Component or Asset ? 0 : below + 1;
        Need(below < MostDepth, "it is nested too deeply");
        below = Math.Max(below, beside);
        depth--;
        return value;
    }

    object? Marked(Type declared)
    {
        switch ((BundleMark)from.ReadByte())
        {
            case BundleMark.Nothing:
                return null;
            case BundleMark.Known:
                return Again(from.Read7BitEncodedInt());
            case BundleMark.Borrowed:
                return Lent(borrowed[from.Read7BitEncodedInt()]);
            case BundleMark.Tree:
                Tree();
                return Value(declared);
            case BundleMark.New:
                var listed = types[from.Read7BitEncodedInt()];
                Need(
                    declared == typeof(object) ? BundleTypes.StandsAlone(listed.Type) : declared.IsAssignableFrom(listed.Type),
                    "a value is of the wrong type"
                );
                var number = known.Count;
                var thing = Contents(listed);
                depths[number] = below;
                return thing;
            default:
                throw new InvalidDataException("it has an unknown mark");
        }
    }

    object? Again(int number)
    {
        var thing = known[number];
        if (thing is SceneObject or Component or Asset)
            return thing;
        Need(depths.TryGetValue(number, out below), "something holds itself");
        return thing;
    }

    /// A field may refer to one of the game's own templates only if the game's own content uses that field in the same way. Such
    /// fields are only used to copy the template. Through any other field, the file could change or destroy it for the whole game.
    object Lent(object thing)
    {
        if (thing is SceneObject or Component && !words.Lends(into))
            throw new InvalidDataException($"its {into?.DeclaringType!.Name}.{into?.Name} reaches for {thing}, which it didn't bring");
        return thing;
    }

    object Plain(Type type)
    {
        if (type.IsEnum)
            return Enum.ToObject(type, from.Read7BitEncodedInt64());
        if (type.IsPrimitive)
            return Number(type);
        var listed = types[from.Read7BitEncodedInt()];
        Need(listed.Type == type, "a value is of the wrong type");
        return Fields(RuntimeHelpers.GetUninitializedObject(type), listed);
    }

    object Number(Type type)
    {
        if (type == typeof(float))
            return Number();
        if (type == typeof(double))
            return Sane(from.ReadDouble());
        var whole = from.Read7BitEncodedInt64();
        Need(
            Math.Abs((decimal)whole) <= LargestNumber || whole == Particles.Jet && into?.Name == nameof(Particles.Strand),
            $"no chapter has the number {whole}"
        );
        return Convert.ChangeType(whole, type, null);
    }

    float Number() => (float)Sane(from.ReadSingle());

    static double Sane(double number)
    {
        Need(Math.Abs(number) <= LargestNumber, $"no chapter has the number {number}");
        return number;
    }

    /// Reads a list of values that consist only of floats, and checks each float.
    T[] Numbers<T>()
        where T : unmanaged => Sane(from.ReadAll<T>());

    static T[] Sane<T>(T[] values)
        where T : unmanaged
    {
        foreach (var number in MemoryMarshal.Cast<T, float>(values))
            Sane(number);
        return values;
    }

    object Contents(Listed listed)
    {
        var type = listed.Type;
        if (type.IsValueType)
            return Plain(type);
        if (type == typeof(string))
            return from.ReadString();
        if (type == typeof(byte[]))
            return Known(from.ReadAll<byte>());
        if (type.IsArray)
            return Items(Known(Row(type.GetElementType()!, Count())));
        if (BundleTypes.Is(type, typeof(List<>)))
            return Items(Known((IList)Activator.CreateInstance(type)!), type.GenericTypeArguments[0]);
        if (BundleTypes.Is(type, typeof(Dictionary<,>)))
            return Pairs(Known((IDictionary)Activator.CreateInstance(type)!), type.GenericTypeArguments);
        if (BundleTypes.HasOwnForm(type))
            return Art(type);
        Need(!typeof(Component).IsAssignableFrom(type), "a component stands outside an object");
        return Fields(Known(listed.IsWhole ? RuntimeHelpers.GetUninitializedObject(type) : CopyPlan.Of(type).CreateAny()), listed);
    }

    Array Row(Type element, int count)
    {
        Spend((long)count * RuntimeHelpers.SizeOf(element.TypeHandle));
        return Array.CreateInstance(element, count);
    }

    T Known<T>(T thing)
    {
        Spend(ForAThing);
        known.Add(thing);
        return thing;
    }

    Array Items(Array array)
    {
        for (var i = 0; i < array.Length; i++)
            array.SetValue(Value(array.GetType().GetElementType()!), i);
        return array;
    }

    IList Items(IList list, Type element)
    {
        for (var left = Count(); left > 0; left--)
            list.Add(Value(element));
        return list;
    }

    IDictionary Pairs(IDictionary dictionary, Type[] kinds)
    {
        for (var left = Count(); left > 0; left--)
            dictionary.Add(Value(kinds[0])!, Value(kinds[1]));
        return dictionary;
    }

    object Fields(object thing, Listed listed)
    {
        var around = into;
        foreach (var field in listed.Fields)
        {
            into = field;
            field.SetValue(thing, Value(field.FieldType));
        }
        into = around;
        return thing;
    }

    // -- objects

    void Tree()
    {
        var components = new List<(Component, Listed)>();
        Shape(components);
        foreach (var (component, listed) in components)
            Fields(component, listed);
    }

    SceneObject Shape(List<(Component, Listed)> components)
    {
        Deeper();
        var at = Known(
            new SceneObject(from.ReadString())
            {
                Tag = from.ReadString(),
                Layer = from.ReadInt32(),
                Active = from.ReadBoolean(),
                BlendLimit = Number(),
            }
        );
        var placeAndSize = Numbers<Vector3>();
        at.LocalPosition = placeAndSize[0];
        at.LocalScale = placeAndSize[1];
        at.LocalRotation = Numbers<Quaternion>().Single();
        for (var left = Count(); left > 0; left--)
        {
            Spend(ForAComponent);
            var listed = types[from.Read7BitEncodedInt()];
            Need(ComponentTypes.Named(listed.Type.FullName!) == listed.Type, "an object carries something that is no component");
            Need(words.Has(listed.Type), $"it carries a {listed.Type.Name}, which no chapter may");
            components.Add((Known(at.Add(CopyPlan.Of(listed.Type).Create())), listed));
        }
        for (var left = Count(); left > 0; left--)
            at.AdoptWithoutNotice(Shape(components));
        depth--;
        return at;
    }

    // -- art: its numbers go to the graphics card and the mixer unchecked, so they are checked here

    Asset Art(Type type)
    {
        var number = known.Count;
        known.Add(null);
        var name = from.ReadString();
        Asset art =
            type == typeof(Mesh) ? Points()
            : type == typeof(AudioClip) ? Samples(name)
            : type == typeof(Video) ? Film()
            : typeof(Picture).IsAssignableFrom(type) ? Pixels(name, isDrawnLive: type == typeof(RenderPicture))
            : throw new InvalidDataException($"a {type.Name} can't be made");
        art.Name = name;
        known[number] = art;
        return art;
    }

    Mesh Points()
    {
        var mesh = MeshFile.Read(from);
        mesh.Materials = (Material[])Value(typeof(Material[]))!;
        Sane(mesh.Positions);
        Sane(mesh.Normals);
        Sane(mesh.Uv);
        Sane(mesh.Shade);
        var points = mesh.Positions.Length;
        int[] lengths = [mesh.Normals.Length, mesh.Uv.Length, mesh.Colors.Length, mesh.Shade.Length, mesh.Bones.Length];
        Need(
            lengths.All(length => length == 0 || length == points)
                && mesh.Triangles.Length % 3 == 0
                && mesh.Triangles.All(point => (uint)point < points)
                && mesh.Parts.All(part =>
                    part is { Slot: >= 0, Start: >= 0, Count: >= 0 } && (long)part.Start + part.Count <= mesh.Triangles.Length
                )
                && mesh.Bones.All(own => Math.Max(Math.Max(own.Bone0, own.Bone1), Math.Max(own.Bone2, own.Bone3)) < (int)Bone.Count),
            "a mesh names points that it doesn't have"
        );
        return mesh;
    }

    Picture Pixels(string name, bool isDrawnLive)
    {
        var (width, height, repeats, pixels) = (from.ReadInt32(), from.ReadInt32(), from.ReadBoolean(), from.ReadAll<byte>());
        Need(
            isDrawnLive
                ? width is > 0 and <= LongestLiveSide && height is > 0 and <= LongestLiveSide
                : width is > 0 and <= LongestSide && height is > 0 and <= LongestSide && pixels.Length == width * height * 4,
            "a picture has the wrong size"
        );
        Spend(width * height * 4L);
        return isDrawnLive ? new RenderPicture(width, height) : new Picture(name, width, height, () => pixels) { Repeats = repeats };
    }

    AudioClip Samples(string name)
    {
        if (Value(typeof(AudioClip[])) is AudioClip[] { Length: > 0 } variations)
            return new(name, variations);
        var (seconds, channels, samples) = (from.ReadSingle(), from.ReadInt32(), from.ReadAll<short>());
        Need(seconds is >= 0 and < 3600 && channels is 1 or 2 && samples.Length % channels == 0, "a sound has the wrong size");
        return new(name, seconds, () => samples, channels)
        {
            Rank = from.ReadInt32(),
            Echo = Number(),
            Lips = from.ReadAll<LipShape>(),
            Caption = from.ReadString(),
        };
    }

    Video Film()
    {
        var (length, stage) = (from.ReadSingle(), Value(typeof(SceneObject)) as SceneObject);
        Need(length is > 0 and < 3600 && stage != null, "a film has no end or no stage");
        return new() { Length = length, Stage = stage!.Copy };
    }
}
