/*
 * Builds three hidden scenes, one for each prank, around a teacher object that the caller passes
 * in. All gives Shown a pupil, a desk and a film method; Shown builds the kid, lets the method
 * turn him into a Reel, frames that with a Punchline and makes the teacher its actor. Each film
 * opens with Begins and is laid out in its own coordinates, with the board at the origin and the
 * class towards negative z. Cues without By act on the teacher, so poses and grips given to her
 * have to be released within the film.
 */
using badStundent;
using Content.Gags;
using static Content.Gags.GagWords;
using static Content.SchoolFilms.Doubles;
using Looks = Content.School.Looks;

namespace Content.SchoolFilms;

/// <summary>What classmates do in the mini game while she cleans the blackboard.
/// Each film begins on the desk behind her, and has the real Dame Vorla in it instead of a double.</summary>
static class LessonFilms
{
    /// <summary>
    /// Where the kid stands in the film's coordinates. Shown uses the same depth to place the whole
    /// film, so a change here shifts the scene and keeps this spot on the real desk.
    /// </summary>
    static readonly Spot desk = On(0, School.Places.DeskHeight, -2.3);

    /// <summary>Between the blackboard and the desks, with her back to the class.</summary>
    static readonly Spot inClass = On(0, 0, -1.25);

    /// <summary>The highest point of a leap from the desk.</summary>
    static readonly Role leap = On(0, 2.1, -1.1).Around(0.3);

    /// <summary>
    /// The first number picks the pupil from School.Pupils.Class and the second the desk. Ballooned
    /// and Piggyback share a desk but not a kid, since Shown builds a new one on each call.
    /// </summary>
    public static List<SceneObject> All(SceneObject her) =>
        [
            Shown(8, School.Places.Desks[1], Piggyback, her),
            Shown(7, School.Places.Desks[0], Caught, her),
            Shown(6, School.Places.Desks[1], Ballooned, her),
        ];

    /// <summary>
    /// Turns one film method into a scene at a real desk. The scene comes back hidden, so it stays
    /// out of sight until something shows it.
    /// </summary>
    static SceneObject Shown(int pupil, Spot at, Func<KidHitReaction, Reel> film, SceneObject her)
    {
        // The kid has to exist before the film does, because the film method reads his bones and
        // his name while it builds its cues.
        var kid = School.Classmate.Build(new("On a desk"), School.Pupils.Class[pupil], default, []);
        kid.kidLocomotion.isDummy = true;
        // The origin lies 2.3 from the desk along x, and the turn of -90 points the film's
        // negative z back at it. For a desk at x = 1 the origin is at -1.3, and the spot at z =
        // -2.3 lands on x = 1 again. The scene is named after the method, so pass a named method
        // and not a lambda, whose name would be a generated one.
        var scene = film(kid).Framed(new Punchline { takesScreen = true }, On(at.At.X + desk.At.Z, 0, at.At.Z, -90), film.Method.Name);
        // Relies on Framed having put the Punchline on the scene it returns; without it the next
        // line would fail on null.
        var shown = scene.Get<Punchline>()!;
        shown.actor = her;
        // The films leave the kid in odd places, such as hooked on a rod or hanging in the air,
        // and Piggyback turns his ragdoll on. The reset runs when the punchline ends.
        shown.onEnd.Add(Call.To(kid, k => k.ResetKidRagdoll()));
        return scene.With(new KidCinematic { kid = kid }).Hidden();
    }

    /// <summary>She is at the board, and the kid gets ready behind her back.</summary>
    static Cue Begins(SceneObject kid, SceneObject news) =>
        At(
            0,
            Show(news),
            At(1.3, Hide(news)),
            Stands(default),
            Plays("dust"),
            Show(kid),
            Stands(desk).By(kid),
            Plays("kid_boast").By(kid),
            Medium(BoneOf(kid, Bone.Head), BoneOf(kid, Bone.LeftFoot), leap).From(70, above: 4).Room(0.85).OrMirrored()
        );

    /// <summary>Announces whose idea the prank was, because it wasn't the player's.</summary>
    static SceneObject NewsOf(KidHitReaction kid) => Title($"{kid.kidLocomotion.Object.Name} has an idea!");

    /// <summary>
    /// By on the whole group makes the kid the one who plays, slides and speaks. The slide takes
    /// 0.5, so a leap at 1.5 lands at 2, and the landing cues of Piggyback and Caught are set to
    /// that time.
    /// </summary>
    static Cue Leaps(SceneObject kid, Spot to) =>
        At(0, Plays("kid_flung+face:m_laugh"), Slides(to, 0.5, arc: 0.35), Says("kid_laugh"), Hear("whoosh_big")).By(kid);

    /// <summary>A classmate rides on her back, and steers her with a carrot in front of her nose until she gets it.
    /// Then the rider himself dangles from the rod.</summary>
    static Reel Piggyback(KidHitReaction rider)
    {
        // The cues work on the kid's scene object, while the ragdoll calls further down need the
        // rider component itself.
        var kid = rider.kidLocomotion.Object;
        var head = BoneOf(kid, Bone.Head);
        // The line and the carrot are children of the rod, so they go wherever the rod is hung.
        // The carrot starts 0.2 below the end of the line, until she snaps it off.
        SceneObject carrot = Prop(Looks.Carrot, new(Looks.RodsTip - new Vector3(0, Looks.LineLength + 0.2f, 0))).Tipped(-85),
            line = Prop(Looks.Line, new(Looks.RodsTip)),
            rod = Prop(Looks.Rod).With(line, carrot).Hidden(),
            pulledUp = Prop(Looks.PulledUp).Hidden();
        // Where her trot ends. She starts at 0.8 to the side and covers 1.2 in 1.3, facing the way
        // she goes, and the later close shot is measured from this spot.
        var rides = inClass.Aside(-0.4).Turned(-90);
        // The order around 4.9 matters: the ragdoll goes on at 4.65 and is reset at 4.9, in a cue
        // listed ahead of the one that hangs the kid on the rod and poses him. Her hand lets go at
        // 6.7, just before the film ends at 6.8.
        return Film(
            6.8,
            Begins(kid, NewsOf(rider)),
            At(0, Show(rod), Hangs(rod, BoneOf(kid, Bone.RightHand))),
            At(1.5, Leaps(kid, (0, 0.67, 0.03))),
            At(2, Plays("school_rides").By(kid), Sticks(kid, Bone.Chest), Bang("thud_body"), Plays("shock_still")),
            At(2.1, Hangs(rod, Bone.Head, (0.17, 0.42, -0.02), pitch: 14), Reaches(Bone.RightHand, rod, 0).By(kid)),
            At(2.1, Medium(head, rod).From(70, above: 4).Room(0.95)),
            At(2.5, Plays("hit_wants"), LooksAt(carrot), Says("vorla_yum"), Hear("star")),
            At(2.9, Stands(inClass.Aside(0.8).Turned(-90)), Slides(rides, 1.3), Plays("hit_trots")),
            At(2.9, Medium(head, rod).From(80, above: 2).Room(0.95).Travels(), Hear("horse"), Says("kid_laugh").By(kid)),
            // She snaps at the carrot, and gets it.
            At(4.1, Hangs(rod, Bone.Chest, (0.17, 0.8, 0))),
            At(4.1, Plays("school_snap"), FliesOnto(carrot, Bone.Head, 0.15, arc: 0, above: 0.03)),
            At(4.25, Hangs(carrot, Bone.Head, (0, 0.03, 0.13)), Plays("school_munches"), Hear("eat"), Shake(2), LooksAway()),
            At(4.3, LetsGo(Bone.RightHand, 0).By(kid), Plays("shock_still").By(kid)),
            // She stops, and the rider falls off.
            At(4.6, Slides(inClass.Shifted(0.05, 0.95, 0), 0).By(kid), Shake(2), Hear("horse")),
            At(4.65, Calls(Call.To(rider, r => r.EnableRageDoll()))),
            At(4.9, Calls(Call.To(rider, r => r.ResetOnlyRagDolls()))),
            At(
                4.9,
                Grows(rod, 1.6, 0),
                Hangs(rod, Bone.Chest, (0.2, -0.05, 0.45), pitch: -26),
                Spins(line, 26, 0, 0, 0),
                Grows(line, new Vector3(1, 0.85f, 1), 0),
                Reaches(Bone.RightHand, rod, 0),
                Hangs(pulledUp, line, (0, -Looks.LineLength, 0)),
                Hangs(kid, Bone.Chest, On(-0.02, 0.045, 0.73, 30), pitch: 60),
                Plays("school_hooked").By(kid),
                Insert(rides.Shifted(0, 1.58, 0.85).Around(0.7)).From(82, above: 2),
                Bang("boing", 3),
                Says("kid_scream").By(kid)
            ),
            // She swallows the carrot.
            At(5.4, Hangs(carrot, Bone.Head, (0, 0.03, 0.03)), Hear("eat"), Plays("school_flaps").By(kid)),
            At(6.1, Hide(carrot), LooksAtCamera(), Plays("school_munch+face:m_smug"), Says("vorla_laugh_mean")),
            At(6.1, Plays("school_hook+face:m_sad").By(kid)),
            At(6.7, LetsGo(Bone.RightHand, 0))
        );
    }

    /// <summary>A classmate falls into her arms, and she screams like a baby. So he gives her his dummy.</summary>
    static Reel Caught(KidHitReaction baby)
    {
        var kid = baby.kidLocomotion.Object;
        var head = BoneOf(kid, Bone.Head);
        // One dummy goes from the kid's mouth to his hand and then to hers by being hung on
        // another bone each time. His hand sets out at 3.5 and arrives at 3.8, so the change to
        // her mouth waits until 3.85.
        var dummy = Prop(StockProps.Dummy, size: 1.1).Hidden();
        // Her hands reach for the kid's hips and not for fixed points, so they stay under him if
        // he shifts. Both are released at 6.7.
        return Film(
            6.8,
            Begins(kid, NewsOf(baby)),
            At(0, Show(dummy), Hangs(dummy, head, (0, 0.065, 0.185))),
            At(1.4, Turns(180, 0.3), Plays("shock_still")),
            At(1.5, Leaps(kid, (0, 0.9, -0.45))),
            // The two are placed so that the class is behind them.
            At(
                2,
                Stands(inClass),
                Plays("school_cradles+face:m_shock"),
                Stands(inClass.Shifted(-0.41, 0.57, 0.25).Turned(22)).By(kid),
                Plays("school_baby").By(kid),
                Sticks(kid, Bone.Chest),
                CloseUp(inClass.Shifted(-0.2, 1.47, 0.1).Around(0.7)).From(15, above: 2),
                Bang("thud_body", 2)
            ),
            At(
                2,
                Reaches(Bone.LeftHand, BoneOf(kid, Bone.Hips), 0, (-0.15, -0.04, 0.12), turns: true),
                Reaches(Bone.RightHand, BoneOf(kid, Bone.Hips), 0, (0.06, 0.12, 0.13))
            ),
            At(2.9, Plays("school_cradles+face:m_shout"), Says("vorla_scream"), Shake(2), Plays("school_baby+face:m_shock").By(kid)),
            At(3.4, Hangs(dummy, BoneOf(kid, Bone.RightHand), (0, 0.06, 0.04)), Plays("school_baby+face:m_sly").By(kid)),
            At(3.5, Reaches(Bone.RightHand, Bone.Head, 0.3, (0.02, 0.04, 0.17)).By(kid)),
            At(3.85, Hangs(dummy, Bone.Head, (0, 0.045, 0.15)), Hear("balloon_pop"), Shake(2), Plays("school_cradles+face:m_shock")),
            At(4.5, LetsGo(Bone.RightHand).By(kid)),
            At(4.7, Plays("school_lulls"), Says("vorla_hum_1"), Wobbles(dummy, 0.15, 2, 3)),
            At(5.2, LooksAtCamera().By(kid), Plays("school_baby+face:m_laugh").By(kid), Says("kid_laugh").By(kid)),
            At(5.9, Plays("school_baby_wins").By(kid)),
            At(6.7, LetsGo(Bone.RightHand, 0), LetsGo(Bone.LeftHand, 0))
        );
    }

    /// <summary>Balloons on her bun lift her off the floor. She knows somebody they would suit better.</summary>
    static Reel Ballooned(KidHitReaction giver)
    {
        var kid = giver.kidLocomotion.Object;
        var head = BoneOf(kid, Bone.Head);
        // These are passed on twice, first to her hair and then to the kid's head. Each time they
        // fly to the bone and are then hung on it, because only hanging keeps them there while the
        // wearer rises.
        var balloons = Prop(StockProps.Balloons, size: 0.85);
        // The kid's place next to her. The later shot and his flight upwards use the same 0.7 to
        // the side, written out as numbers, so change them together.
        var beside = inClass.Aside(0.7).Turned(-30);
        var stool = TallStool(beside);
        // She floats up by 0.24 between 2.3 and 3.3 and comes down in 0.2. The stool is hidden at
        // 4.8, the moment the kid starts to rise from it.
        return Film(
            6.8,
            Begins(kid, NewsOf(giver)),
            At(0, Show(balloons), Hangs(balloons, BoneOf(kid, Bone.RightHand)), Plays("school_holds_up").By(kid)),
            At(1.2, Plays("thrown+face:m_sly").By(kid), FliesOnto(balloons, Bone.Hair, 0.5, arc: 0.3, above: 0.15)),
            At(1.72, Hangs(balloons, Bone.Hair, (0, 0.02, 0)), Hear("squeak_toy"), Plays("skygaze+face:m_suspect")),
            At(
                2.3,
                Show(stool),
                Stands(beside.Up(Seat)).By(kid),
                Stands(inClass),
                Medium(inClass.Up(2.62).Around(0.25), inClass.Shifted(0.7, 1.5, 0).Around(0.22)).From(0, above: 2).Room(0.85)
            ),
            At(2.3, Plays("school_bawl"), Says("vorla_gasp"), Plays("child_laugh").By(kid), Hear("slide_whistle")),
            At(2.3, Slides(inClass.Up(0.24), 1).Eased(Ease.InOutSine)),
            At(3.5, Plays("plot+face:m_sly"), Reaches(Bone.RightHand, balloons, 0.25, (0.13, 0.2, 0.06)), LooksAt(kid)),
            // Down she comes, and up goes the classmate.
            At(4.2, Slides(inClass, 0.2), LetsGo(Bone.RightHand), FliesOnto(balloons, head, 0.35, arc: 0.2, above: 0.3)),
            At(4.3, Hear("thud_body"), Shake(2), Plays("thrown+face:m_sly")),
            At(4.46, Hangs(balloons, head, (0, 0.16, 0)), Hear("squeak_toy"), Plays("shock_still").By(kid)),
            At(4.8, Hide(stool), LooksAway(), Plays("smug"), Medium(head, inClass.Shifted(0.7, 2.3, 0).Around(0.34)).From(0).Room(0.9)),
            At(
                4.8,
                Slides(inClass.Shifted(0.7, 1.05, 0), 0.9).Eased(Ease.InOutSine).By(kid),
                Plays("school_bawl").By(kid),
                Says("kid_scream").By(kid)
            ),
            At(6.1, Plays("child_wave"), LooksAtCamera(), Says("vorla_laugh_mean"))
        );
    }
}
