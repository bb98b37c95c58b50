using Content.Gags;

namespace Content.Levels;

/// Films in the middle of a level, and small helpers for staging.
static partial class LevelWords
{
    /// <summary>When she arrives at the lure, this film begins and fills the screen.</summary>
    /// <param name="then">Called when the film is over.</param>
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

    /// <summary>Animates the thing with these keyframes from the start.</summary>
    public static SceneObject Moving(this SceneObject thing, string keys) =>
        thing.With(new ClipPlayer { Clips = [PartsClip.Read("Moves", keys)], PlayOnStart = "Moves" });

    /// <summary>One word on a transparent picture that is three times as wide as it is high.</summary>
    public static Material Lettered(string word, Color ink) =>
        new(word) { Picture = new(word, 384, 128, canvas => Strokes.Write(canvas, word, 84, ink, 192, 64)), Kind = SurfaceKind.CutOut };

    /// <summary>An invisible volume for a component that acts when it touches her.
    /// It is wide enough to do so wherever a film has put her.</summary>
    public static SceneObject AroundHer(Spot at, Component ends) => Volume("Around her", at, new(3, 2, 3)).Hidden().With(ends);

    /// <summary>For a film: shuts a door that the player may have left open, so that it isn't in the shot.</summary>
    public static Cue Shuts(Door door) => GagWords.Acts(door.InHouse(), "0 Hinge/Leaf turn 0 0 0 | .1 Hinge/Leaf turn 0 0 0");
}
