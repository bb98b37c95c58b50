using System.Reflection;
using System.Reflection.Emit;

namespace Tests.Content;

public class DeadEndTests
{
    [Fact]
    public void List()
    {
        var game = typeof(GameManager).Assembly;
        var named = new HashSet<string>();
        var called = new HashSet<MethodBase>();
        foreach (var assembly in new[] { game, System.Reflection.Assembly.Load("Content").GetTypes()[0].Assembly, typeof(SceneObject).Assembly })
            foreach (var type in assembly.GetTypes())
                foreach (var method in type.GetMembers(All).OfType<MethodBase>())
                    Read(method, called, named);
        var dead = game.GetTypes()
            .Where(t => t.IsSubclassOf(typeof(Component)))
            .SelectMany(t => t.GetMethods(BindingFlags.Public | BindingFlags.Instance | BindingFlags.Static | BindingFlags.DeclaredOnly))
            .Where(m => !m.IsSpecialName && m.GetBaseDefinition() == m && !called.Contains(m) && !named.Contains(m.Name));
        File.WriteAllLines("/tmp/dead.txt", dead.Select(m => $"{m.DeclaringType!.FullName}.{m.Name}").Order());
    }
    const BindingFlags All = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static | BindingFlags.DeclaredOnly;

    static readonly Dictionary<short, OpCode> codes = typeof(OpCodes).GetFields().Select(f => f.GetValue(null)).OfType<OpCode>().ToDictionary(c => c.Value);

    static void Read(MethodBase method, HashSet<MethodBase> called, HashSet<string> named)
    {
        if (method.GetMethodBody()?.GetILAsByteArray() is not { } il)
            return;
        var ofType = method.DeclaringType!.IsGenericType ? method.DeclaringType.GetGenericArguments() : null;
        var ofMethod = method.IsGenericMethod ? method.GetGenericArguments() : null;
        for (var at = 0; at < il.Length; )
        {
            var code = il[at] == 0xFE ? codes[(short)(0xFE00 | il[at + 1])] : codes[il[at]];
            at += code.Size;
            switch (code.OperandType)
            {
                case OperandType.InlineMethod or OperandType.InlineTok:
                    if (method.Module.ResolveMember(BitConverter.ToInt32(il, at), ofType, ofMethod) is MethodBase other)
                        called.Add(other is MethodInfo { IsGenericMethod: true } g ? g.GetGenericMethodDefinition() : other);
                    at += 4;
                    break;
                case OperandType.InlineString:
                    named.Add(method.Module.ResolveString(BitConverter.ToInt32(il, at)));
                    at += 4;
                    break;
                case OperandType.InlineSwitch:
                    at += 4 + 4 * BitConverter.ToInt32(il, at);
                    break;
                default:
                    at += code.OperandType switch
                    {
                        OperandType.InlineNone => 0,
                        OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
                        OperandType.InlineVar => 2,
                        OperandType.InlineI8 or OperandType.InlineR => 8,
                        _ => 4,
                    };
                    break;
            }
        }
    }
}
