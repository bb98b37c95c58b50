using System.Reflection;
using System.Reflection.Emit;
using System.Text.RegularExpressions;

namespace Tests;

/// <summary>
/// A component that nothing makes, or an operation that no button, clip, event or line of code calls, looks finished and isn't.
/// All of them are listed with a reason, so that a new one is noticed.
/// </summary>
public partial class DeadEndTests
{
    const BindingFlags Own =
        BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static | BindingFlags.DeclaredOnly;

    static readonly Assembly game = typeof(GameManager).Assembly,
        content = typeof(Content.House).Assembly;

    /// Types that are made, and operations that are called or named.
    readonly HashSet<Type> made = [];
    readonly HashSet<MethodBase> called = [];
    readonly HashSet<string> named = [];

    [Fact]
    public void All_dead_ends_are_known()
    {
        var known = DeadEnds.Known.SelectMany(k => k.Names.Split([' ', '\n'], StringSplitOptions.RemoveEmptyEntries)).ToHashSet();
        var found = Find().ToHashSet();
        var isNew = found.Except(known);
        var isGone = known.Except(found);
        Assert.True(
            !isNew.Any(),
            "Nothing leads to these; bind them, or add them to DeadEnds.cs with the reason: " + string.Join(' ', isNew)
        );
        Assert.True(!isGone.Any(), "These are in use now; take them out of DeadEnds.cs: " + string.Join(' ', isGone));
    }

    /// A type that nothing makes, or "Type.Operation" of one that is made.
    IEnumerable<string> Find()
    {
        foreach (var type in new[] { game, content, typeof(Component).Assembly }.SelectMany(a => a.GetTypes()))
        foreach (var method in type.GetMembers(Own).OfType<MethodBase>())
            Read(method);
        // Clips name their events in text.
        foreach (var text in content.GetManifestResourceNames().Where(n => n.EndsWith(".txt")))
            named.UnionWith(Word().Matches(new StreamReader(content.GetManifestResourceStream(text)!).ReadToEnd()).Select(m => m.Value));

        var components = game.GetTypes().Where(t => t.IsSubclassOf(typeof(Component)) && !t.IsAbstract).ToArray();
        foreach (var type in components)
        {
            // Some modes call their parts alike.
            var name = components.Count(other => other.Name == type.Name) > 1 ? type.FullName! : type.Name;
            if (!made.Any(type.IsAssignableFrom))
                yield return name;
            else
                foreach (var operation in type.GetMethods(Own).Where(IsForEvents))
                    if (!called.Contains(operation) && !named.Contains(operation.Name))
                        yield return $"{name}.{operation.Name}";
        }
    }

    /// What a button, clip or event can call, and would notice.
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
        for (var at = 0; at < body.Length; )
        {
            var code = body[at] == 0xFE ? codes[(short)(0xFE00 | body[at + 1])] : codes[body[at]];
            at += code.Size;
            if (code.OperandType is OperandType.InlineMethod or OperandType.InlineTok)
                Note(method.Module.ResolveMember(BitConverter.ToInt32(body, at), ofType, ofMethod), makes: code == OpCodes.Newobj);
            else if (code.OperandType == OperandType.InlineString)
                named.Add(method.Module.ResolveString(BitConverter.ToInt32(body, at)));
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
    }

    void Note(MemberInfo? member, bool makes)
    {
        if (member is not MethodBase method)
            return;
        if (makes)
            made.Add(method.DeclaringType!);
        // Add<Door>() makes one, and so do the words of content; the engine's others only look for one.
        if (method.IsGenericMethod && (method.Name == nameof(SceneObject.Add) || method.Module != typeof(Component).Module))
            made.UnionWith(method.GetGenericArguments());
        called.Add(method is MethodInfo { IsGenericMethod: true } any ? any.GetGenericMethodDefinition() : method);
    }
}
