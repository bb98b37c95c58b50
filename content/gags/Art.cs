using System.Reflection;

namespace Content.Gags;

/// <summary>
/// Gives each shape, material and picture of a level or punchline a resource path, so that objects built from them are plain data.
/// </summary>
/// <remarks>
/// A shape is a static method that takes a <see cref="MeshBuilder"/>. Its mesh has a path such as "Art/Levels.Jello/Block".
/// Meshes, materials and pictures in static fields are found under the name of the field.
/// </remarks>
static class Art
{
    const BindingFlags Own = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly Dictionary<MethodInfo, Mesh> meshes = [];

    public static Mesh Mesh(Action<MeshBuilder> shape) =>
        shape.Target == null && !shape.Method.Name.Contains('<')
            ? Resources.Has(Path(shape.Method))
                ? Resources.Get<Mesh>(Path(shape.Method))!
                : Kept(shape.Method)
            : throw new ArgumentException("A shape must be a static method, because a lambda has no resource path");

    static Mesh Kept(MethodInfo shape) =>
        meshes.TryGetValue(shape, out var known)
            ? known
            : meshes[shape] = MeshBuilder.Later(Path(shape), shape.CreateDelegate<Action<MeshBuilder>>());

    static string Path(MemberInfo member) => $"Art/{member.DeclaringType!.FullName!["Content.".Length..]}/{member.Name}";

    [ResourceTable]
    static IEnumerable<(string, Func<object?>)> All()
    {
        foreach (var type in typeof(Art).Assembly.GetTypes())
        {
            if (type.Namespace is not ("Content.Levels" or "Content.Gags") || type.Name.Contains('<') || type.IsGenericType)
                continue;
            foreach (var method in type.GetMethods(Own))
                if (method.GetParameters() is [{ } only] && only.ParameterType == typeof(MeshBuilder) && method.ReturnType == typeof(void))
                    yield return (Path(method), () => Kept(method));
            foreach (var field in type.GetFields(Own))
                if (field.FieldType.IsAssignableTo(typeof(Asset)))
                    yield return (Path(field), () => field.GetValue(null));
        }
    }
}
