using System.Reflection;
using System.Reflection.Emit;
using System.Text.RegularExpressions;

namespace Tests;

/// <summary>
/// A component that nothing creates looks finished, but isn't. Neither is an operation that no button, clip, event or code ever calls.
/// The known ones are listed with their reasons, components in their <see cref="SpareAttribute"/> and operations in <see cref="DeadEnds"/>,
/// so that a new one is noticed.
/// </summary>
public partial class DeadEndTests
{
    const BindingFlags Own =
        BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static | BindingFlags.DeclaredOnly;

    static readonly Assembly game = typeof(GameManager).Assembly,
        content = typeof(Content.House).Assembly;

    static readonly Type[] components = [.. game.GetTypes().Where(t => t.IsSubclassOf(typeof(Component)) && !t.IsAbstract)];

    readonly HashSet<Type> made = [];
    readonly HashSet<MethodBase> called = [];
    readonly HashSet<string> named = [];

    /// The numbers of all animation states that the game can ask the teacher's body to play.
    readonly HashSet<int> herStates = [];

    [Fact]
    public void All_dead_ends_are_known()
    {
        var known = DeadEnds
            .Known.SelectMany(k => k.Names.Split([' ', '\n'], StringSplitOptions.RemoveEmptyEntries))
            .Concat(components.Where(t => t.IsDefined(typeof(SpareAttribute), inherit: false)).Select(NameOf))
            .ToHashSet();
        var found = Find().ToHashSet();
        var isNew = found.Except(known);
        var isGone = known.Except(found);
        Assert.True(
            !isNew.Any(),
            "Nothing leads to these. Bind them, or give the reason: for a class in its [Spare], for an operation in DeadEnds.cs. "
                + string.Join(' ', isNew)
        );
        Assert.True(
            !isGone.Any(),
            "These are in use now. Remove their [Spare], or their names from DeadEnds.cs: " + string.Join(' ', isGone)
        );
    }

    /// Returns the types that nothing makes, and "Type.Operation" for each operation of other types that nothing calls.
    IEnumerable<string> Find()
    {
        foreach (var type in new[] { game, content, typeof(Component).Assembly }.SelectMany(a => a.GetTypes()))
        foreach (var method in type.GetMembers(Own).OfType<MethodBase>())
            Read(method);
        // Methods that clips call are named in the clips' text files.
        foreach (var text in content.GetManifestResourceNames().Where(n => n.EndsWith(".txt")))
        foreach (var line in new StreamReader(content.GetManifestResourceStream(text)!).ReadToEnd().Split('\n'))
            if (text != HerBody || IsPlayed(line))
                named.UnionWith(Word().Matches(line).Select(m => m.Value));

        foreach (var type in components)
            if (!made.Any(type.IsAssignableFrom))
                yield return NameOf(type);
            else
                foreach (var operation in type.GetMethods(Own).Where(IsForEvents))
                    if (!called.Contains(operation) && !named.Contains(operation.Name))
                        yield return $"{NameOf(type)}.{operation.Name}";
    }

    /// Adds the namespace if several modes have a type of this name.
    static string NameOf(Type type) => components.Count(other => other.Name == type.Name) > 1 ? type.FullName! : type.Name;

    // -- the states that her body plays

    const string HerBody = "people/vorla.txt";

    /// Each line of <see cref="HerBody"/> begins with the number of the state that plays the clip, as in "State=8 Yawn = yawn".
    bool IsPlayed(string line) =>
        HerState().Match(line) is not { Success: true } state || herStates.Contains(int.Parse(state.Groups[1].Value));

    [GeneratedRegex(@"^State=(\d+) ")]
    private static partial Regex HerState();

    static bool IsHerState(Type type) =>
        type == typeof(Enemy_States)
        || type.HasElementType && IsHerState(type.GetElementType()!)
        || type.IsGenericType && type.GetGenericArguments().Any(IsHerState);

    /// True if a method that mentions this member handles her states. All numbers in such a method are then taken for states,
    /// because nearly all of them are.
    static bool HandsOnHerState(MemberInfo? member) =>
        member switch
        {
            FieldInfo field => IsHerState(field.FieldType),
            MethodBase method => method.GetParameters().Any(p => IsHerState(p.ParameterType)) || IsHerState(method.DeclaringType!),
            Type type => IsHerState(type),
            _ => false,
        };

    /// Returns the numbers of an array that is written out in the code. The compiler stores them as raw bytes in this field.
    static IEnumerable<int> Listed(FieldInfo data)
    {
        if (data.FieldType.StructLayoutAttribute is not { Size: > 0 and var size } || size % sizeof(int) != 0)
            return [];
        var numbers = new int[size / sizeof(int)];
        System.Runtime.CompilerServices.RuntimeHelpers.InitializeArray(numbers, data.FieldHandle);
        return numbers;
    }

    /// Whether a button, clip or event can call this method, and whether it does anything.
    static bool IsForEvents(MethodInfo method) =>
        method is { IsPublic: true, IsStatic: false, IsSpecialName: false, IsFinal: false }
        && method.ReturnType == typeof(void)
        && method.GetBaseDefinition() == method
        && method.GetParameters().Length <= 1
        && method.GetMethodBody()!.GetILAsByteArray()!.Length > 2;

    [GeneratedRegex(@"\w+")]
    private static partial Regex Word();

    // -- what a method mentions

    static readonly Dictionary<short, OpCode> codes = typeof(OpCodes)
        .GetFields()
        .Select(f => f.GetValue(null))
        .OfType<OpCode>()
        .ToDictionary(c => c.Value);

    void Read(MethodBase method)
    {
        if (method.GetMethodBody()?.GetILAsByteArray() is not { } body)
            return;
        var ofType = method.DeclaringType!.IsGenericType ? method.DeclaringType.GetGenericArguments() : null;
        var ofMethod = method.IsGenericMethod ? method.GetGenericArguments() : null;
        var numbers = new List<int>();
        var handsOnHerState = false;
        for (var at = 0; at < body.Length; )
        {
            var code = body[at] == 0xFE ? codes[(short)(0xFE00 | body[at + 1])] : codes[body[at]];
            at += code.Size;
            if (code.OperandType is OperandType.InlineMethod or OperandType.InlineTok or OperandType.InlineField or OperandType.InlineType)
            {
                var member = method.Module.ResolveMember(BitConverter.ToInt32(body, at), ofType, ofMethod);
                Note(member, makes: code == OpCodes.Newobj);
                handsOnHerState |= HandsOnHerState(member);
                if (code == OpCodes.Ldtoken && member is FieldInfo data)
                    numbers.AddRange(Listed(data));
            }
            else if (code == OpCodes.Ldc_I4)
                numbers.Add(BitConverter.ToInt32(body, at));
            else if (code == OpCodes.Ldc_I4_S)
                numbers.Add(body[at]);
            else if (code.Value >= OpCodes.Ldc_I4_0.Value && code.Value <= OpCodes.Ldc_I4_8.Value)
                numbers.Add(code.Value - OpCodes.Ldc_I4_0.Value);
            else if (code.OperandType == OperandType.InlineString)
                Note(method.Module.ResolveString(BitConverter.ToInt32(body, at)));
            at += code.OperandType switch
            {
                OperandType.InlineNone => 0,
                OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
                OperandType.InlineVar => 2,
                OperandType.InlineI8 or OperandType.InlineR => 8,
                OperandType.InlineSwitch => 4 + 4 * BitConverter.ToInt32(body, at),
                _ => 4,
            };
        }
        if (handsOnHerState)
            herStates.UnionWith(numbers);
    }

    /// Notes operations that are called by their names, in the code or by a clip that is written in it, such as "0 Pouch | .05 @Throw".
    void Note(string text)
    {
        named.Add(text);
        named.UnionWith(CalledByClip().Matches(text).Select(m => m.Groups[1].Value));
    }

    [GeneratedRegex(@"@(\w+)")]
    private static partial Regex CalledByClip();

    void Note(MemberInfo? member, bool makes)
    {
        if (member is not MethodBase method)
            return;
        if (makes)
            made.Add(method.DeclaringType!);
        // Add<Door>() makes a door, and so do generic methods of the content; the engine's other generic methods only look for one.
        if (method.IsGenericMethod && (method.Name == nameof(SceneObject.Add) || method.Module != typeof(Component).Module))
            made.UnionWith(method.GetGenericArguments());
        called.Add(method is MethodInfo { IsGenericMethod: true } any ? any.GetGenericMethodDefinition() : method);
    }
}
