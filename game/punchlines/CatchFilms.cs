/// <summary>What she does with the child that she has caught: one of several films, and never the same twice in a row.</summary>
public class CatchFilms : Component
{
    static int last = -1;

    public Punchline[] films = [];

    /// <summary>What the player reads beside each film's last picture.</summary>
    [Beside(nameof(films))]
    public string[] remarks = [];

    /// <summary>The remark of the film that is being shown.</summary>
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
