using static badStundent.InSchool;

namespace badStundent;

/// <summary>Shows a skip button if the player has already seen this film in this session.</summary>
public class SkipsKnownFilms : Component
{
    /// <summary>Shorter films get no skip button, because they are over soon enough.</summary>
    const float ShortestSeconds = 3;

    static readonly HashSet<string> seen = [];

    [Required]
    public SceneObject button = null!;

    string? shown;

    /// <summary>The name of what is being shown: a film, or a close-up of somebody's reaction.</summary>
    static string? Shown => Film is { } film ? film.Name : Hub.closeUp.Reaction;

    static Punchline? Film => SchoolFilm.Current ?? Hub.kidCutsceneManager?.Film;

    protected override void OnFrame()
    {
        if (Shown == shown)
            return;
        shown = Shown;
        button.Active = shown != null && !seen.Add(shown) && Film is null or { seconds: >= ShortestSeconds };
    }

    public void Skip()
    {
        if (Film is { } film)
            film.Skip();
        else
            Hub.closeUp.End();
    }
}
