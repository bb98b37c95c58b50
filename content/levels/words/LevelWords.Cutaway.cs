using Content.Gags;

namespace Content.Levels;

/// What she does half way through a level, where the small view would not do it justice.
static partial class LevelWords
{
    /// <summary>Her stay at a lure begins with this film, which fills the screen.</summary>
    /// <param name="then">What happens when it is over.</param>
    public static Answer CutsAwayTo(this Answer lure, Reel film, params Call[] then)
    {
        lure.It.punchline = film.On(
            new Cutaway
            {
                takesScreen = true,
                handsBack = true,
                onEnd = new(then),
            },
            "Cutaway"
        );
        return lure;
    }
}
