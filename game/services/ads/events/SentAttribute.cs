using System.Reflection;

/// <summary>The text under which an ad event is reported.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class SentAttribute(string text) : Attribute
{
    public string Text => text;

    /// <summary>Returns the text that is sent for an event, or null if the table has no such event or no text for it.</summary>
    public static string? Of<TTable>(string? member)
        where TTable : Enum => member == null ? null : typeof(TTable).GetField(member)?.GetCustomAttribute<SentAttribute>()?.Text;
}
