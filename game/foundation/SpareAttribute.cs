/// <summary>Marks a class that no scene, level or code creates. The reason says why players don't miss it.
/// A test checks that the class is still unused.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class SpareAttribute(string because) : Attribute
{
    public string Because => because;
}
