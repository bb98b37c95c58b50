/*
 * Copies a tree of objects in two passes. The first creates all objects and components and notes
 * the twin of each original; the second fills the components' fields, since a field may refer to
 * something further down the tree. Values that aren't plain go through one lookup, which returns a
 * known twin, the value itself or a new copy. A cached plan for each type chooses the fields and
 * compiles the code that fills them, and this code calls back into the lookup.
 */
using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;
using System.Reflection.Emit;

namespace Engine;

/// <summary>
/// Something that is shared by everything that refers to it, such as a mesh or a sound. Copying an object never copies its assets.
/// </summary>
public abstract class Asset
{
    public string Name { get; set; } = "";

    public override string ToString() => $"{GetType().Name} \"{Name}\"";
}

/// <summary>
/// Copies an object and everything below it. References within it point into the
/// copy, a list that two components share stays one list, and assets stay shared.
/// </summary>
sealed class Copier
{
    /// <summary>
    /// Compared by reference, because two separate records that count as equal must still get a
    /// twin each.
    /// </summary>
    readonly Dictionary<object, object> copies = new(ReferenceEqualityComparer.Instance);
    readonly List<(Component From, Component To)> components = [];

    public static SceneObject Copy(SceneObject original)
    {
        var copier = new Copier();
        var copy = copier.Tree(original);
        foreach (var (from, to) in copier.components)
            CopyPlan.Of(from.GetType()).Apply(from, to, copier);
        return copy;
    }

    SceneObject Tree(SceneObject original)
    {
        var copy = new SceneObject(original.Name)
        {
            Tag = original.Tag,
            Layer = original.Layer,
            Active = original.Active,
        };
        copy.CopyPoseFrom(original);
        copies[original] = copy;
        foreach (var component in original.ComponentList)
        {
            // A destroyed component gets no twin, so a field that still refers to it keeps the
            // original.
            if (component.IsDestroyed)
                continue;
            var twin = CopyPlan.Of(component.GetType()).Create();
            copy.Add(twin);
            copies[component] = twin;
            components.Add((component, twin));
        }
        foreach (var child in original.ChildList)
            copy.AdoptWithoutNotice(Tree(child));
        return copy;
    }

    /// <summary>Returns the value that replaces this one in the copy.</summary>
    public object? Twin(object? value)
    {
        if (value == null)
            return null;
        // This has to come before the next test: objects and components inside the copied tree
        // have twins by now, while those outside it fall through and are kept.
        if (copies.TryGetValue(value, out var known))
            return known;
        if (value is SceneObject or Component || CopyPlan.IsShared(value.GetType()))
            return value;

        switch (value)
        {
            case Array array:
                // The clone is shallow, which is enough for an int[]; the loop replaces the
                // elements of other one-dimensional arrays. The twin is noted first, so an array
                // that leads back to itself ends at the lookup.
                var newArray = (Array)array.Clone();
                copies[value] = newArray;
                if (!CopyPlan.IsShared(array.GetType().GetElementType()!) && newArray.Rank == 1)
                    for (var i = 0; i < newArray.Length; i++)
                        newArray.SetValue(Twin(array.GetValue(i)), i);
                return newArray;
            case IDictionary dictionary:
                var newDictionary = (IDictionary)CopyPlan.Of(value.GetType()).CreateAny();
                copies[value] = newDictionary;
                foreach (DictionaryEntry entry in dictionary)
                    newDictionary.Add(Twin(entry.Key)!, Twin(entry.Value));
                return newDictionary;
            case IList list:
                var newList = (IList)CopyPlan.Of(value.GetType()).CreateAny();
                copies[value] = newList;
                foreach (var item in list)
                    newList.Add(Twin(item));
                return newList;
            default:
                var plan = CopyPlan.Of(value.GetType());
                var record = plan.CreateAny();
                // A class instance is noted before it is filled, so two records that refer to each
                // other don't recurse forever. A struct has no identity to keep.
                if (!value.GetType().IsValueType)
                    copies[value] = record;
                plan.Apply(value, record, this);
                return record;
        }
    }
}

/// <summary>The fields of one type that content sets, and compiled code that copies them.</summary>
public sealed class CopyPlan
{
    static readonly ConcurrentDictionary<Type, CopyPlan> plans = [];
    static readonly ConcurrentDictionary<Type, bool> shared = [];
    /// <summary>
    /// Twin has to stay public and without overloads, since a search by name alone finds only
    /// public methods and throws if several match.
    /// </summary>
    static readonly MethodInfo twin = typeof(Copier).GetMethod(nameof(Copier.Twin))!;

    readonly Type type;
    /// <summary>
    /// Compiled at first use, so reading only the field list generates no code.
    /// </summary>
    readonly Lazy<Func<object>> create;
    readonly Lazy<Action<object, object, Copier>> apply;

    /// <summary>The authored fields: content sets them, copies inherit them, files store them, and the content check reads them.</summary>
    public IReadOnlyList<FieldInfo> Fields { get; }

    CopyPlan(Type type)
    {
        this.type = type;
        Fields = AuthoredFields(type);
        create = new(CompileCreate);
        apply = new(CompileApply);
    }

    public static CopyPlan Of(Type type) => plans.GetOrAdd(type, static t => new CopyPlan(t));

    internal Component Create() => (Component)create.Value();

    internal object CreateAny() => type.IsValueType ? Activator.CreateInstance(type)! : create.Value();

    internal void Apply(object from, object to, Copier copier) => apply.Value(from, to, copier);

    /// <summary>
    /// Delegates are left out first. SceneEvent shows the rest: its private calls are marked
    /// Authored and get copied, while its listeners match no condition, so a copied event starts
    /// without any.
    /// </summary>
    static List<FieldInfo> AuthoredFields(Type type)
    {
        var fields = new List<FieldInfo>();
        // Each level goes in front of the ones below it, so C : B : A gives the fields of A, B, C.
        // Bases are searched one by one because a search from the derived type misses their
        // private fields.
        for (var at = type; at != null && at != typeof(object); at = at.BaseType)
            fields.InsertRange(
                0,
                at.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
                    .Where(f => !typeof(Delegate).IsAssignableFrom(f.FieldType))
                    .Where(f =>
                        f.IsPublic && !f.IsInitOnly && !f.IsDefined(typeof(FreshAttribute))
                        || f.IsDefined(typeof(AuthoredAttribute))
                        || IsRecord(type) && !f.IsPublic && f.Name.EndsWith("k__BackingField")
                    )
            );
        return fields;

        // Levels and other content also set the properties of plain records, so the fields behind these are copied too.
        static bool IsRecord(Type type) => !typeof(Component).IsAssignableFrom(type) && type != typeof(SceneEvent);
    }

    /// <summary>True for plain values, for assets, and for everything that holds only these.</summary>
    internal static bool IsShared(Type type) =>
        shared.GetOrAdd(
            type,
            static t =>
                t.IsPrimitive
                || t.IsEnum
                || t == typeof(string)
                || t == typeof(decimal)
                || t == typeof(DateTime)
                || t == typeof(Type)
                || typeof(Asset).IsAssignableFrom(t)
                || typeof(Delegate).IsAssignableFrom(t)
                || t.IsValueType
                    && t.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
                        .All(f => f.FieldType != t && IsShared(f.FieldType))
        );

    Func<object> CompileCreate()
    {
        // Prefers a parameterless constructor of any visibility, then a public one with just a
        // params array, which gets an empty array below.
        var constructor =
            type.GetConstructor(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic, [])
            ?? type.GetConstructors().FirstOrDefault(c => c.GetParameters() is [{ } only] && only.IsDefined(typeof(ParamArrayAttribute)));
        // No constructor or initializer runs here, so fields that the plan leaves out stay zero or
        // null.
        if (constructor == null)
            return () => System.Runtime.CompilerServices.RuntimeHelpers.GetUninitializedObject(type);

        var method = new DynamicMethod("Create" + type.Name, typeof(object), [], typeof(CopyPlan), skipVisibility: true);
        var code = method.GetILGenerator();
        if (constructor.GetParameters() is [{ } array])
        {
            code.Emit(OpCodes.Ldc_I4_0);
            code.Emit(OpCodes.Newarr, array.ParameterType.GetElementType()!);
        }
        code.Emit(OpCodes.Newobj, constructor);
        code.Emit(OpCodes.Ret);
        return method.CreateDelegate<Func<object>>();
    }

    Action<object, object, Copier> CompileApply()
    {
        // Unboxing a struct into a local would copy it, and the writes would be lost with that
        // local. Reflection writes into the box itself.
        if (type.IsValueType)
            return ApplySlowly;

        var method = new DynamicMethod(
            "Copy" + type.Name,
            null,
            [typeof(object), typeof(object), typeof(Copier)],
            typeof(CopyPlan),
            skipVisibility: true
        );
        var code = method.GetILGenerator();
        var from = code.DeclareLocal(type);
        var to = code.DeclareLocal(type);
        Cast(OpCodes.Ldarg_0, from);
        Cast(OpCodes.Ldarg_1, to);
        // Emits to.field = from.field for plain types and to.field = (type)copier.Twin(from.field)
        // for others. The declared type decides, so a field of type object takes the lookup even
        // when it holds a number.
        foreach (var field in Fields)
        {
            var plain = IsShared(field.FieldType);
            code.Emit(OpCodes.Ldloc, to);
            if (!plain)
                code.Emit(OpCodes.Ldarg_2);
            code.Emit(OpCodes.Ldloc, from);
            code.Emit(OpCodes.Ldfld, field);
            if (!plain)
            {
                // Twin takes an object, so structs are boxed for it. Unbox_Any then unboxes a
                // struct but acts as a cast for a class, which lets null through.
                if (field.FieldType.IsValueType)
                    code.Emit(OpCodes.Box, field.FieldType);
                code.Emit(OpCodes.Call, twin);
                code.Emit(OpCodes.Unbox_Any, field.FieldType);
            }
            code.Emit(OpCodes.Stfld, field);
        }
        code.Emit(OpCodes.Ret);
        return method.CreateDelegate<Action<object, object, Copier>>();

        void Cast(OpCode argument, LocalBuilder local)
        {
            code.Emit(argument);
            code.Emit(OpCodes.Castclass, type);
            code.Emit(OpCodes.Stloc, local);
        }
    }

    /// <summary>
    /// Takes all instance fields of the struct, private ones too, instead of the authored ones.
    /// </summary>
    void ApplySlowly(object from, object to, Copier copier)
    {
        foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic))
            field.SetValue(to, copier.Twin(field.GetValue(from)));
    }
}
