/// <summary>What the teacher does with the child that she has caught: one of several films,
/// but never the same one twice in a row.</summary>
public class CatchFilms : Component
{
    static int last = -1;

    public Punchline[] films = [];

    /// <summary>The remark beside the last image of each film.</summary>
    [Beside(nameof(films))]
    public string[] remarks = [];

    /// <summary>The remark of the current film.</summary>
    public static string Remark { get; private set; } = "";

    protected override void OnEnabled()
    {
        last = Chance.Other(last, films.Length);
        Remark = remarks[last];
        films[last].Object.Active = true;
    }

    protected override void OnDisabled()
    {
        foreach (var film in films)
            film.Object.Active = false;
    }
}
