/// <summary>Marks a class of which no scene, level or code makes one. The reason says why no player misses it; a test proves that it is still so.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class SpareAttribute(string because) : Attribute
{
    public string Because => because;
}
