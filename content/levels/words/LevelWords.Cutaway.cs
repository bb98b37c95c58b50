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

    /// <summary>The thing moves by these keys from the start.</summary>
    public static SceneObject Moving(this SceneObject thing, string keys) =>
        thing.With(new ClipPlayer { Clips = [PartsClip.Read("Moves", keys)], PlayOnStart = "Moves" });

    /// <summary>One word, three times as wide as high, with nothing behind it.</summary>
    public static Material Lettered(string word, Color ink) =>
        new(word) { Picture = new(word, 384, 128, canvas => Strokes.Write(canvas, word, 84, ink, 192, 64)), Kind = SurfaceKind.CutOut };

    /// <summary>Unseen and wide enough to find her, wherever a film has put her.</summary>
    public static SceneObject AroundHer(Spot at, Component ends) => Volume("Around her", at, new(3, 2, 3)).Hidden().With(ends);

    /// <summary>For a film: a door that the player may have left open is out of the picture.</summary>
    public static Cue Shuts(Door door) => GagWords.Acts(door.InHouse(), "0 Hinge/Leaf turn 0 0 0 | .1 Hinge/Leaf turn 0 0 0");
}
