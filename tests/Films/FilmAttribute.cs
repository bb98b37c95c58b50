namespace Tests;

/// <summary>Marks a test that <c>tools/film</c> can play and turn into a sheet of pictures:
/// <c>[Fact, Film("Ep3Lvl5Moustache")]</c>.</summary>
/// <param name="name">The sheet's name. A theory gets one sheet per row;
/// {0} and {1} stand for the row's values: <c>Film("pin-{0}")</c>.</param>
[AttributeUsage(AttributeTargets.Method)]
public sealed class FilmAttribute(string name) : Attribute
{
    public string Name => name;
}
