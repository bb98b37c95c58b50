using Content.Gags;

namespace Content.Levels;

/// Films half way through a level, and small helps for staging.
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

    /// <summary>The thing is heard from where it is, for as long as it is there.</summary>
    public static SceneObject Loops(this SceneObject thing, string sound) =>
        thing
            .Add(
                new AudioSource
                {
                    Clip = Line(sound),
                    Loop = true,
                    PlaysOnWake = true,
                    InSpace = true,
                }
            )
            .Object;

    /// <summary>For a film: a door that the player may have left open is out of the picture.</summary>
    public static Cue Shuts(Door door) => GagWords.Acts($"Door{(int)door}", "0 Hinge/Leaf turn 0 0 0 | .1 Hinge/Leaf turn 0 0 0");
}
