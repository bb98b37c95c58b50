using Content.Gags;
using static Content.Gags.GagWords;

namespace Content.Levels;

/// Pranks that backfire on the child.
static partial class LevelWords
{
    /// <summary>
    /// When switched on, shows how something backfires on him. He ends up in `state`, which loses the level 2.5 seconds later.
    /// </summary>
    public static SceneObject Backfires(PlayerState state, double after, Reel film, string news, string advice = "") =>
        film.Stamped(news, advice)
            .On(new LevelFilm { takesScreen = true }, "Backfires")
            .Object.With(new PlayerStateChange { state = state, delay = (float)after });

    /// <summary>
    /// The last three seconds of a lost level, with a fate unique to that level. Add them to a film with <see cref="Reel.Then"/>.
    /// </summary>
    /// <param name="how">What happens to his body. If this includes camera cuts, they replace the usual ones.</param>
    /// <param name="with">Things that the usual camera cuts must show.</param>
    public static Reel HePays(Spot at, string clip, Func<SceneObject, Cue> how, params Role[] with)
    {
        var child = TheChild(at);
        return Film(
            3,
            At(0, Show(child), Plays(clip).By(child), Wide(with).From(-24, above: 4).Room(1.1).By(child), Shake(2)),
            At(1, CloseUp(with).From(12, above: 2).Room(with.Length > 0 ? 1.3 : 1.5).By(child)),
            At(1, LooksAtCamera().By(child), Hear("kid_ouch")),
            how(child)
        );
    }

    /// <summary>Takes her out of a shot that shows only him.</summary>
    public static Cue SheLeaves => Stands(On(0, -12, 0));

    /// <summary>
    /// Something knocks the child down, which puts him into `state`.
    /// The player first sees the blow through the child's own eyes. Then the film shows the child in trouble.
    /// </summary>
    /// <param name="stops">Things that are switched off when the film begins.</param>
    public static SceneObject Fells(PlayerState state, Reel inTrouble, string news, string advice, params SceneObject[] stops)
    {
        var film = At(0, [.. stops.Select(thing => Calls(Call.Switch(thing, false)))]);
        var shown = Film(inTrouble.Seconds, film, new Cue(inTrouble.Beats)).Stamped(news, advice);
        return new SceneObject(news).With(
            new OnceFelled { State = state, Shows = shown.On(new LevelFilm { takesScreen = true }, "In trouble").Object }
        );
    }
}

/// <summary>Switches something on a moment after the player has entered a certain state.</summary>
sealed class OnceFelled : Component
{
    const float SeesItComing = 0.5f;

    public PlayerState State;

    [Required]
    public SceneObject Shows = null!;

    float seen;

    protected override void OnFrame()
    {
        if (GameManager.Instance!.playerController!.playerState != State)
            return;
        seen += Time.Delta;
        if (seen >= SeesItComing)
            Shows.Active = true;
    }
}
