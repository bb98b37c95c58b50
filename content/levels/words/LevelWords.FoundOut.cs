using Content.Gags;
using static Content.Gags.GagWords;

namespace Content.Levels;

/// The short film in which she finds a spoilt prank.
static partial class LevelWords
{
    /// <summary>The prank fails: she finds the thing that the player got wrong,
    /// lifts it on her palm, and turns slowly to the camera.</summary>
    /// <param name="at">Where she stands and looks at it, with the open room behind her.</param>
    /// <param name="first">What she does before she notices the thing.</param>
    /// <param name="ends">
    /// The ending, if it isn't just her glare at the camera: what the wrong thing does to her, or to him (see <see cref="HePays"/>).
    /// </param>
    public static Answer SheFindsOut(
        Spot at,
        SceneObject evidence,
        Reel? first = null,
        double seenFrom = 100,
        string news = "Found out!",
        string advice = "",
        Reel? ends = null
    )
    {
        var finds = Film(
            3.3,
            At(0, Stands(at), Plays("found_it"), Medium(evidence).From(seenFrom, above: 10), LooksAt(evidence), Says("vorla_hm")),
            At(0.7, Insert(evidence).From(40, above: 14).Room(1.35), Hear("boing_small")),
            // The film doesn't show her bending down, because she is so tall that her head would go through the furniture.
            At(1.6, Stands(at.Turned(200)), Plays("found_out"), LooksAway(), OnHerPalm(evidence), Hear("pick_up")),
            At(1.6, Medium(evidence).From(-10, above: 6)),
            At(2.5, TurnsToCamera(0.8), Hear("snare_roll"))
        );
        ends ??= Film(
            1.5,
            At(0, Medium(evidence).From(0, above: 3).Room(0.96), LooksAtCamera(), Stain("ff9c8a", Stained.Face, 0.4)),
            At(0, Wears(Trace.EarSteam, 0.45), Hear("desk_bell"), Says("vorla_shout_leave"))
        );
        return SheComes(at, Enemy_States.DetectPrankStanding).Loses((first ?? Film(0)).Then(finds).Then(ends), news, advice);
    }

    /// <summary>
    /// Where he stands while she holds up the wrong item.
    /// The film that is passed to <see cref="SheFindsOut"/> as <c>ends</c> should begin with him there.
    /// </summary>
    /// <param name="at">Where she stood when she found the item.</param>
    public static Spot BeforeHer(Spot at) => at.Turned(200).Shifted(-0.42, 0, 0.55);

    /// <summary>The thing comes up beside her face, larger than life, on a flat hand that is seen from the side.</summary>
    static Cue OnHerPalm(SceneObject thing)
    {
        const float Longest = 0.44f,
            MostGrowth = 1.5f;
        var bounds = thing.InChildren<Model>()!.Mesh!.Bounds;
        var across = MathF.Max(bounds.Size.X, bounds.Size.Z);
        var size = MathF.Min(Longest / MathF.Max(across, bounds.Size.Y), thing.LocalScale.Y * MostGrowth);
        // A flat thing is tilted up; lying on her palm, it would show only its edge.
        var pitch = bounds.Size.Y < 0.35f * across ? 80 : 0;
        var shown = bounds.Moved(Matrix4x4.CreateScale(size) * Matrix4x4.CreateFromQuaternion(Turn.Of(pitch, 0, 0)));
        var foot = shown.Center with { Y = shown.Min.Y - 0.012f };

        var palm = new SceneObject("Palm") { LocalRotation = Turn.Yaw(80) * Quaternion.CreateFromAxisAngle(Vector3.UnitZ, -MathF.PI / 2) };
        var lifted = Group("Lifted", default, palm);
        return At(
            0,
            Hangs(lifted, Actor, (0.56, 1.2, 0.24)),
            Acts(lifted, "0 . at .56 1.2 .24 | .6 . at .56 1.42 .24 io"),
            Hangs(thing, lifted, On(-foot).Turned(-20), pitch),
            Grows(thing, size, 0),
            new ReachBeat
            {
                limb = Bone.RightHand,
                goal = palm,
                turns = true,
            }
        );
    }
}
