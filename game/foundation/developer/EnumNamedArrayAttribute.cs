/// <summary>Labels the entries of a list with the members of an enumeration, for tools that show the list to a developer.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class EnumNamedArrayAttribute(Type enumeration) : Attribute
{
    public string[] names = Enum.GetNames(enumeration);
}
