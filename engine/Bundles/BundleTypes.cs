using System.Numerics;
using System.Reflection;

namespace Engine;

/// <summary>Which types a bundle may name, and which of their fields it holds.</summary>
static class BundleTypes
{
    const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>
    /// The name under which a file lists one-dimensional arrays. They are treated like any other generic type.
    /// </summary>
    public const string ArrayName = "[]";

    // csharpier-ignore
    static readonly Dictionary<string, Type> ofTheRuntime = new Type[]
    {
        typeof(bool), typeof(byte), typeof(short), typeof(ushort), typeof(char), typeof(int), typeof(uint), typeof(long), typeof(ulong), typeof(float), typeof(double),
        typeof(string), typeof(object), typeof(Vector2), typeof(Vector3), typeof(Vector4), typeof(Quaternion), typeof(Matrix4x4),
        typeof(List<>), typeof(Dictionary<,>), typeof(Nullable<>),
        typeof(ValueTuple<,>), typeof(ValueTuple<,,>), typeof(ValueTuple<,,,>), typeof(ValueTuple<,,,,>), typeof(ValueTuple<,,,,,>),
    }.ToDictionary(type => type.FullName!);

    public static IEnumerable<Assembly> Assemblies => Resources.Assemblies.Prepend(typeof(Component).Assembly);

    /// <summary>Returns null for a type that a file may not name.</summary>
    public static Type? Named(string name)
    {
        if ((ComponentTypes.Named(name) ?? ofTheRuntime.GetValueOrDefault(name)) is { } known)
            return known;
        // A name with other characters could make the runtime look in other assemblies.
        if (!name.All(sign => char.IsAsciiLetterOrDigit(sign) || sign is '.' or '_' or '+' or '`'))
            return null;
        var type = Assemblies.Select(assembly => assembly.GetType(name)).FirstOrDefault(found => found != null);
        return type == null || typeof(Delegate).IsAssignableFrom(type) || typeof(IDisposable).IsAssignableFrom(type) ? null : type;
    }

    /// <param name="whole">True for all fields, which assets and structures need. False for just the fields that cloning copies.</param>
    public static FieldInfo[] FieldsOf(Type type, bool whole)
    {
        if (!whole)
            return [.. CopyPlan.Of(type).Fields];
        var fields = new List<FieldInfo>();
        for (var at = type; at != null; at = at.BaseType)
            fields.InsertRange(0, at.GetFields(Own));
        return [.. fields];
    }

    /// <summary>
    /// Returns a text that changes when the field is renamed or changes its type,
    /// so that a file from another version is refused instead of misread.
    /// </summary>
    public static string Signature(FieldInfo field) => $"{field.DeclaringType!.Name}.{field.Name}:{field.FieldType}";

    /// <summary>True for types whose values are written in a form of their own instead of field by field.</summary>
    public static bool HasOwnForm(Type type) =>
        type.IsPrimitive
        || type.IsEnum
        || type.IsArray
        || type.IsInterface
        || type.IsAbstract
        || type == typeof(string)
        || type == typeof(object)
        || type == typeof(SceneObject)
        || type == typeof(Mesh)
        || type == typeof(AudioClip)
        || type == typeof(Video)
        || typeof(Picture).IsAssignableFrom(type)
        || Is(type, typeof(List<>))
        || Is(type, typeof(Dictionary<,>))
        || Is(type, typeof(Nullable<>));

    /// <summary>True for types that are allowed where only `object` is declared: as a file's entry, or as a call's argument.</summary>
    public static bool StandsAlone(Type type) =>
        type.IsPrimitive || type.IsEnum || type == typeof(string) || type == typeof(byte[]) || typeof(Asset).IsAssignableFrom(type);

    public static bool Is(Type type, Type generic) => type.IsGenericType && type.GetGenericTypeDefinition() == generic;
}
