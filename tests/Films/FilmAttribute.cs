namespace Tests;

/// <summary>Makes a pilot's script a film of <c>tools/film</c>: <c>[Fact, Film("Ep3Lvl5Moustache")]</c>.</summary>
/// <param name="name">The sheet's name. On a theory each row is a film, and {0}, {1} stand for its values: <c>Film("pin-{0}")</c>.</param>
[AttributeUsage(AttributeTargets.Method)]
public sealed class FilmAttribute(string name) : Attribute
{
    public string Name => name;
}
