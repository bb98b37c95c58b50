using System.Reflection;

/// <summary>The text under which a member of an ad event table is reported.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SentAttribute(string text) : Attribute
{
    public string Text => text;

    /// <summary>Returns null for a member without a text, and for a name that the table doesn't have.</summary>
    public static string? Of<TTable>(string? member)
        where TTable : Enum => member == null ? null : typeof(TTable).GetField(member)?.GetCustomAttribute<SentAttribute>()?.Text;
}
