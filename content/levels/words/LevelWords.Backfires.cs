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
}
