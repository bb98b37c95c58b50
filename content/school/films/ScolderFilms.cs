/*
 * Builds two films in which the hit classmate is the actor and the teacher is a double made by
 * Dame, hidden until she comes in. Each method creates its props, passes Film a length of 5.2 with
 * cues in order of time, and ends in OfVictim; the Template path tells which hit the film belongs
 * to. Cues without By act on the classmate, so whatever the teacher does needs By(she). Hands are
 * aimed at spots or bones separately from the poses, so a changed position often needs a changed
 * reach too.
 */
using Content.Gags;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static Content.SchoolFilms.Doubles;
using Looks = Content.School.Looks;

namespace Content.SchoolFilms;

/// <summary>A classmate has been hit. Dame Vorla comes to see what is going on, and gets the worst of it.
/// The classmate stands at the origin and faces along z.</summary>
static class ScolderFilms
{
    /// <summary>She comes to put an end to the dancing, and is danced off her feet.</summary>
    [Template("School/Films/Classmate/KidDance0")]
    static SceneObject LastTango()
    {
        // She waits out of sight to the classmate's side, turned 40 degrees, and is shown at 1.1
        // in this place.
        SceneObject she = Dame(On(-0.85, 0, 0, 40)).Hidden(),
            ball = MirrorBall((0.75, 1.98, -0.3)),
            pink = Light("FF5AC8", (-1, 1.8, 0.7), 0.8),
            blue = Light("4AA8FF", (1.3, 1.8, 0.7), 0.8),
            rose = Prop(Looks.Rose),
            floor = Prop(Looks.DanceFloor, (-0.1, 0.006, 0));
        // The rose changes owner by being hung on this bone instead of the classmate's own head.
        Role herHead = BoneOf(she, Bone.Head);
        // One spot for two hands: the classmate's left and her right both reach for it, which
        // makes them meet during the twirl.
        Spot held = (-0.22, 1.25, 0.12);
        // Her twirl of 400 degrees is a full turn and 40 more, and ends at 3.1, just before the
        // dip at 3.2. In the dip she is tipped by 58 degrees at once, and the classmate's hands go
        // to fixed points beneath her, so a new angle needs new points. In the last pose the
        // classmate is raised by 0.27, and the two right hands aim 0.02 and 0.04 apart so that
        // they don't fill the same space.
        return Film(
                5.2,
                At(0, Show(ball, floor, pink, blue), Hangs(rose, Bone.Head, (0, 0.07, 0.185)), Plays("dance"), Wide().From(8).Room(0.95)),
                At(
                    1.1,
                    Show(she),
                    Plays("shout").By(she),
                    Says("vorla_scold").By(she),
                    Medium(On(-0.8, 1.88, 0).Around(0.36)).From(0, above: 2).Room(0.85),
                    Shake(1)
                ),
                At(
                    2.2,
                    Plays("hit_lead"),
                    Stands(On(-0.55, 0, -0.25)).By(she),
                    Plays("hit_twirl").By(she),
                    Turns(400, 0.9).By(she),
                    Reaches(Bone.LeftHand, held, 0.1),
                    Reaches(Bone.RightHand, held, 0.1).By(she),
                    Medium(On(-0.55, 1.85, -0.2).Around(0.33)).From(0, above: 2).Room(0.9),
                    Hear("whoosh_big", 0.5)
                ),
                At(
                    3.2,
                    Reaches(Bone.RightHand, Bone.Chest, 0, (0.13, 0.08, 0.06)).By(she),
                    Stands(On(-0.43, 0, -0.24)),
                    Stands(On(0.5, 0.05, 0)).By(she),
                    Spins(she, 0, 0, 58, 0),
                    Plays("hit_swoon").By(she),
                    Reaches(Bone.LeftHand, On(-0.66, 0.57, 0.17), 0),
                    Reaches(Bone.RightHand, On(-0.2, 0.42, 0.12), 0),
                    Medium(On(-1, 0.95, 0).Around(0.36)).From(0, above: 2),
                    Moves(ball, (0.7, 1.36, -0.6), 0),
                    Says("vorla_gasp").By(she),
                    Hear("star")
                ),
                // They dance cheek to cheek, and now she has the rose.
                At(
                    4.3,
                    Stands(On(0.15, 0.27, 0, 10)),
                    Stands(On(-0.14, 0, -0.04, 10)).By(she),
                    Plays("low_tango").By(she),
                    Hangs(rose, herHead, (0, 0.038, 0.165)),
                    Reaches(Bone.LeftHand, BoneOf(she, Bone.Chest), 0),
                    Reaches(Bone.RightHand, On(0.56, 1.2, 0.25), 0),
                    Reaches(Bone.RightHand, On(0.56, 1.22, 0.29), 0).By(she),
                    CloseUp(On(-0.14, 1.35, 0).Around(0.35), On(0.56, 1.2, 0.25).Around(0.1)).From(0, above: 2),
                    LooksAtCamera(),
                    Hear("star")
                )
            )
            .OfVictim();
    }

    /// <summary>The calculator's bill is so long that it wraps the classmate up like a mummy, and she believes in mummies.</summary>
    [Template("School/Films/Classmate/CalculatorCount")]
    static SceneObject LongBill()
    {
        // The bill circles by itself at 420 degrees per second, a round in about 0.86 seconds, so
        // the cues only show it at 0.4 and hide it at 2.3.
        SceneObject she = Dame(On(1.5, 0, 0, -90)).Hidden(),
            calculator = Prop(Looks.Calculator, (0, 0.56, 0.3), 1.35).Tipped(62, 0).Hidden(),
            paper = Prop(Looks.FlyingBill).With(new School.Spins { DegreesPerSecond = 420 }).Hidden();
        // Keeps the order of Looks.MummysWraps, because Wraps uses one index for both the prop
        // here and its bone there.
        SceneObject[] wraps = [.. Looks.MummysWraps.Select(wrap => Prop(wrap.Look).Hidden())];
        // The classmate's hands let go of the calculator in the same cue that drops it, or they
        // would follow it to the floor. The four calls of Wraps cover the indexes 0 to 6, so the
        // list of wraps needs at least seven entries; an eighth would stay hidden.
        return Film(
                5.2,
                At(
                    0,
                    Show(calculator),
                    Plays("hit_tray+face:m_suspect"),
                    Reaches(Bone.LeftHand, calculator, 0, (-0.13, 0, 0)),
                    Reaches(Bone.RightHand, calculator, 0, (0.13, 0, 0)),
                    CloseUp(calculator).From(0, above: 4).Room(1.05)
                ),
                At(0.4, Show(paper), Hear("snare_roll"), Plays("hit_tray+face:m_shock")),
                At(0.6, Wraps(0, 1)),
                At(
                    1.2,
                    Wraps(1, 2),
                    LetsGo(Bone.LeftHand),
                    LetsGo(Bone.RightHand),
                    Falls(calculator, (-0.4, 0, 0.25), 0.4),
                    Medium().From(0, above: 4).Room(0.95),
                    Plays("shock_still")
                ),
                At(1.5, Wraps(2, 6)),
                At(1.7, Wraps(6, 7), Plays("hit_mummy")),
                At(2.3, Hide(paper), Show(she), Plays("low_reads").By(she), Stands(On(0.62, 0, 0, -45)).By(she), Turns(25)),
                At(2.3, Medium(On(0.62, 1.3, 0).Around(0.32)).From(0).Room(0.9)),
                At(
                    3.2,
                    Stands(On(0.7, 0, -0.2, -35)).By(she),
                    Plays("low_fright").By(she),
                    Plays("hit_boo"),
                    Bang("boing", 3),
                    Says("vorla_scream").By(she),
                    Medium(On(0.72, 1.27, -0.1).Around(0.34)).From(0).Room(0.9)
                ),
                At(
                    4.3,
                    Turns(14),
                    Stands(On(0.52, 0, 0.2, 0)).By(she),
                    Plays("low_fainted~").By(she),
                    Medium(BoneOf(she, Bone.Head)).From(0, above: 4).Room(1.14),
                    Hear("thud_body")
                ),
                At(4.6, Plays("hit_boo+face:m_sly"), LooksAtCamera(), Says("kid_laugh"))
            )
            .OfVictim();

        // Hangs the wraps from the first index up to, but not including, the second. Wraps(2, 6)
        // hangs 2, 3, 4 and 5, and the next call can start at 6 without hanging one twice.
        Cue Wraps(int from, int to) =>
            At(0, [.. Enumerable.Range(from, to - from).Select(i => Hangs(wraps[i], Looks.MummysWraps[i].Bone))]);
    }
}
