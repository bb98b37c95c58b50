using Content.Gags;
using static Content.Gags.GagWords;

namespace Content.Levels;

/// What happens to the child himself.
static partial class LevelWords
{
    /// <summary>Switched on, it shows what he has brought on himself. The state that he ends in loses the level 2.5 seconds later.</summary>
    public static SceneObject Backfires(PlayerState state, double after, Reel film, string news) =>
        film.Stamped(news)
            .On(new LevelFilm { takesScreen = true }, "Backfires")
            .Object.Add(new PlayerStateChange { state = state, delay = (float)after })
            .Object;

    /// <summary>For a mishap that has no film: as he goes down in this state, the bad news is stamped onto his own view.</summary>
    /// <param name="stops">What must not happen any more.</param>
    public static SceneObject StampFor(PlayerState state, string news, params SceneObject[] stops) =>
        new SceneObject(news)
            .Add(
                new OnceDown
                {
                    State = state,
                    Shows = Meanwhile(Film(1.7, At(0, [.. stops.Select(thing => Calls(Call.Switch(thing, false)))])).Stamped(news)),
                }
            )
            .Object;
}

/// <summary>Switches something on when the player is felled in a certain way.</summary>
sealed class OnceDown : Component
{
    public PlayerState State;

    [Required]
    public SceneObject Shows = null!;

    protected override void OnFrame() =>
        Shows.Active |= GameManager.Instance!.playerController is { IsDown: true } he && he.playerState == State;
}
