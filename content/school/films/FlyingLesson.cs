/*
 * Builds the timed scene for the template path on SheFlies. SheFlies derives the places from one
 * spot, makes the props, then hands Film a length of 5.2 and the cues that show, move and pose
 * them. Cues without By act on the woman, and those with By on the player or a prop. Pencils is
 * passed to Prop as the method that draws the rotor.
 */
using Content.Gags;
using Content.Pictures;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static Content.SchoolFilms.Doubles;
using Looks = Content.School.Looks;

namespace Content.SchoolFilms;

/// <summary>An electric shock sets the pencils in her bun spinning like a propeller, and the player has the remote control.</summary>
static class FlyingLesson
{
    /// <summary>The direction she faces, in degrees. It puts the windows and the bright wall behind her, not the blackboard.</summary>
    const double View = 66;

    [Template("School/Films/Teacher/Electrocute")]
    static SceneObject SheFlies()
    {
        // The other places derive from she, so they follow when it moves. The flipped one is 3.04
        // up because a roll of 180 lets her body hang down from it, which brings her head near the
        // camera's aim at 1.3.
        Spot she = On(0, 0, 0, View),
            beside = she.Aside(0.74).Ahead(0.1),
            keys = she.Aside(0.56).Ahead(0.4).Up(1.22),
            above = she.Up(0.5),
            flipped = she.Aside(-0.1).Up(3.04);
        // Rotate turns the rotor about its y axis by itself, so the cues only have to hang it on
        // her head and pop it up.
        SceneObject bones = Group("Bones", default).With(new People.XRay()).Hidden(),
            bolts = Prop(Looks.Bolts).Hidden(),
            rotor = Prop(Pencils).With(new Rotate { rotateAngle = Vector3.UnitY, speed = 700 }).Hidden(),
            remote = Prop(ItemName.TV_REMOTE, keys, 1.4).Hidden(),
            child = TheChild(beside.Up(Seat).Turned(-16)),
            stool = TallStool(beside);
        // At 3.1 the player goes from Seat to 0.32 and the remote shifts by the same difference,
        // so his hands stay on it. The seven slides bob her between 0 and -0.06 at steps of 0.3;
        // the last starts at 3.1 + 1.8 = 4.9 and ends at 5.2, together with the film.
        return Film(
                5.2,
                At(
                    0,
                    Stands(she),
                    Show(child, stool, remote),
                    Plays("hit_grips+face:m_sly").By(child),
                    Reaches(Bone.LeftHand, remote, 0, (-0.04, 0.02, 0)).By(child),
                    Reaches(Bone.RightHand, remote, 0, (0.05, 0.02, 0)).By(child),
                    Plays("school_zapped"),
                    Hangs(bolts, Bone.Chest),
                    Hangs(bones, Bone.Chest),
                    Insert(she.Aside(0.3).Up(1.78).Around(0.82)).From(View, above: 2),
                    Hear("stun_gun")
                ),
                At(0.25, Hide(bones)),
                At(0.45, Show(bones)),
                At(0.8, Hide(bones, bolts), Plays("stand+face:m_dizzy")),
                At(1, Hangs(rotor, Bone.Head, (0, 0.6, -0.07)), Pops(rotor), Plays("skygaze+face:m_shock"), Hear("boing_small")),
                At(1.6, Slides(above, 0.5), Plays("dangles"), Plays("hit_grips+face:m_laugh").By(child), Hear("whoosh_big")),
                At(1.6, Insert(she.Aside(0.3).Up(1.5).Around(1.24)).From(View, above: 0), Says("vorla_scream"), HearChild("giggle")),
                At(2.1, Spins(Actor, 0, 0, 14, 0.35)),
                At(2.5, Spins(Actor, 0, 0, -28, 0.45)),
                // The player tries another button.
                At(
                    3.1,
                    Stands(flipped),
                    Spins(Actor, 0, 0, 180, 0),
                    Plays("hit_flips"),
                    Hear("slide_whistle"),
                    // Raises the player until he is eye to eye with her.
                    Hide(stool),
                    Stands(beside.Up(0.32).Turned(-16)).By(child),
                    Stands(keys.Up(0.32 - Seat)).By(remote),
                    Insert(she.Aside(0.3).Up(1.3).Around(0.6)).From(View, above: 2)
                ),
                At(3.1, [.. Enumerable.Range(0, 7).Select(i => At(i * 0.3, Slides(flipped.Up(i % 2 * -0.06), 0.3).Eased(Ease.InOutSine)))]),
                At(4.2, Plays("hit_seasick"), Plays("hit_grips+face:m_happy").By(child), LooksAtCamera().By(child), HearChild("cheer"))
            )
            .OfVictim();
    }

    /// <summary>A propeller of two crossed pencils, with its centre at the origin.</summary>
    static void Pencils(MeshBuilder m)
    {
        // Each pencil is drawn upright along y. The roll lays it flat, the yaw crosses the two,
        // and the end of the using block ends the tilt before the hub is drawn.
        foreach (var (turn, color) in new[] { (0, Palette.Sun), (90, Palette.Teal) })
            using (m.Tipped(0, 0, 0, yaw: turn, roll: 90))
            {
                m.Use(Surfaces.Gloss, color);
                m.Bar((0, -0.36, 0), (0, 0.36, 0), 0.034, 6);
                m.Use(Surfaces.Satin, Palette.Pink);
                m.Bar((0, -0.43, 0), (0, -0.36, 0), 0.036, 12);
                m.Use(Surfaces.Satin, Palette.Ivory);
                // The wood narrows from the body's radius to 0.01 at a height of 0.44, where the
                // lead takes over and closes at 0.465.
                m.Lathe(0, 0.36, 0, [(0.034, 0), (0.01, 0.08)], 12);
                m.Use(Surfaces.Gloss, color);
                m.Lathe(0, 0.44, 0, [(0.01, 0), (0, 0.025)], 12);
            }
        m.Use(Surfaces.Gloss, Palette.Tomato);
        m.Ball(0, 0, 0, 0.11, 5);
        // Speed lines, to show how fast the propeller is spinning.
        m.Use(Surfaces.Matt, Color.White);
        // Two arcs half a turn apart, each at two distances. Twelve points at steps of 0.08 span
        // 0.88 radians, about 50 degrees, and the swell is zero at both ends, so the lines taper
        // off.
        foreach (var from in (ReadOnlySpan<double>)[0.35, 0.35 + Math.PI])
        foreach (var away in (ReadOnlySpan<double>)[0.34, 0.44])
            m.Tube(
                [
                    .. Enumerable
                        .Range(0, 12)
                        .Select(i => from + i * 0.08)
                        .Select(at => new Vector3((float)(Math.Cos(at) * away), 0, (float)(Math.Sin(at) * away))),
                ],
                0.008,
                6,
                swell: along => Math.Sin(along * Math.PI)
            );
    }
}
