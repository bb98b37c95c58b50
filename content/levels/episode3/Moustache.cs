/*
 * Builds a level in which the right tool on her portrait wins and the wrong one fails. `Build`
 * makes one target of the portrait and gives it both outcomes: lipstick leads to the film from
 * `TwoOfAKind`, and chalk to `SheTriesItToo`, which plays `WipesOff` before its own ending. The
 * methods that take a `MeshBuilder` draw the props for these films. His chalk moustache and
 * glasses are laid on the curve of his face by `OnHisFace` and hang on his head without an offset,
 * while her moustache and horns are drawn round their own origin and need one.
 */
using Content.Gags;
using Content.Pictures;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>While she is in the bathtub, he paints a moustache on her portrait on the landing.</summary>
static class Moustache
{
    /// <summary>
    /// The target, the doodles, most camera shots and most of her places are measured from here.
    /// Her entrance and her first walk in `TwoOfAKind` have fixed coordinates, so they must be
    /// changed by hand if the portrait moves.
    /// </summary>
    static readonly Spot portrait = "landing/portrait";

    /// <summary>
    /// Shared by the doodle, the dust and everything the chalk leaves on a face, so that it is
    /// plainly the same chalk.
    /// </summary>
    static readonly Color chalkBlue = "4FB4F4";

    [Template("Levels/Ep3Lvl5Moustache")]
    static SceneObject Build()
    {
        var lipstick = Item(LIPSTICK, On("bedroom/vanity").Shifted(-0.25, 0, 0.1));
        var doodle = Prop(RedDoodle, portrait);
        // The doodle appears on the last stroke of the scribbling sound.
        doodle.Get<Model>()!.Enabled = false;
        // Only the model is off, not the object, so this component can run as soon as `painted`
        // brings the doodle in. It names the doodle itself and waits 0.3 seconds.
        doodle.Add(new EnableLevelObject { LevelObjectName = doodle.Name, WaitToEnableObject = 0.3f });
        var canvas = Target("Her portrait", portrait, size: (1, 1.25, 0.12));
        var sees = SheComes(On(7.3, 3.2, 17), Enemy_States.Yelling).Wins(TwoOfAKind());
        // The lipstick has two results: her entrance, which ends in the winning film, and the
        // doodle, which has to be there before she looks.
        var painted = canvas.Wants(LIPSTICK, sees).Then(doodle).Sounds("scribble");
        // With chalk, the prank fails: she wipes it off, and then draws on him.
        SceneObject chalk = Prop(CHALK, portrait.Floor.Shifted(1.05, 0, 0.35), 2.4),
            pale = Prop(ChalkDoodle, portrait);
        // `chalk` and `pale` are handed over twice: to the target, which they belong to once he
        // has used the chalk, and to the films, which hide them again.
        canvas.SpoiltBy(CHALK, SheTriesItToo(chalk, pale), chalk, pale);
        // No step names the chalk in `parts`. It is the tempting wrong tool, and it lies on the
        // same landing as the portrait.
        return Level(
            "Ep3Lvl5Moustache",
            playerAt: Start.Drive,
            herDay: [OpenShower2],
            glimpse: portrait.Around(0.45),
            season: GameSeasonType.Snowy,
            locks: [Locked(Door.Back, doorKeyColor.GREEN)],
            steps:
            [
                new("Find her lipstick", "her bedroom, on the dressing table", lipstick),
                new("Paint her portrait upstairs", "the landing, beside her bedroom door", painted),
                TakesCover,
            ],
            parts: [Item(CHALK, "landing/console")]
        );
    }

    /// <summary>She touches the moustache on her portrait and then her own lip, which gives her a moustache, too.</summary>
    static Reel TwoOfAKind()
    {
        Role painted = portrait.Up(0.05).Around(0.42);
        Spot before = portrait.Before(0.85),
            beside = portrait.Floor.Shifted(-0.95, 0, 0.5);
        SceneObject hers = Prop(HerOwn).Hidden(),
            horns = Prop(HerHorns).Hidden(),
            steam = Effect(Trace.EarSteam, default, 0.6);
        // An empty object in the portrait's place, because the double take and `LooksAt` aim at an
        // object, and `portrait` is only a spot.
        var likeness = portrait.Put(new("Her likeness"));
        // Her head snaps round before the rest of her turns.
        var doubleTake = new SceneObject("Double take").Hidden();
        // The film shows this 0.35 seconds after 1.3, at 1.65. With its 0.5 seconds it is over at
        // 2.15, just before `Turns` brings her body round at 2.25. If one of these times changes,
        // check the others.
        doubleTake.Add(
            new MakeHumanBodyLookAtMe
            {
                bodyPartToRotate = nameof(Bone.Head),
                target = likeness,
                timeForLookAtMe = 0.5f,
            }
        );
        // The offsets in `Hangs` put `hers` on her lip and `horns` on top of her head. The steam
        // has to go at 7.05, on the beat on which the horns pop up in the same shot.
        return Film(
            8,
            At(0, Medium(painted).From(55, above: 2).Room(1.1), Walks(On(7.3, 3.2, 19.1), 1.3, "stroll"), Says("vorla_hum_2")),
            At(1.3, Plays("walk2+face:m_shock"), Show(doubleTake).After(0.35), Hear("squeak_shoe"), Says("vorla_hm")),
            At(1.75, Plays("moustache_back"), Slides(before, 0.5)),
            At(2.25, Turns(270, 0.2), CloseUp(painted).From(130, above: 0), Hear("desk_bell")),
            At(3, Medium(painted).From(75, above: 0), Plays("moustache_feels"), Says("vorla_gasp")),
            At(3.45, Hear("squeak_toy", 0.5)),
            At(3.9, Stands(beside), CloseUp().From(-8, above: 0)),
            At(4.3, Hear("scribble"), Hangs(hers, Bone.Head, (0, 0.062, 0.128)), Pops(hers, seconds: 0.4)),
            At(5.2, CloseUp(painted).From(-6, above: 0), LooksAt(likeness), Hear("boing_small")),
            At(5.9, LooksAway(), Wears(steam), Hear("slide_whistle")),
            // This doesn't use `Bang`, whose flash would tint the room, and her portrait with it.
            At(6.4, Hear("thud_body"), Says("vorla_scream_long"), Wobbles(hers, 0.3, 0.7, 6)),
            // Now she has the horns from the doodle, too.
            At(7.05, Hangs(horns, Bone.Head, (0, 0.46, 0.02)), Pops(horns, 0.85, 0.3), Hear("boing_small"), Plays("moustache_devil")),
            At(7.05, Hide(steam), LooksAtCamera(), CloseUp(painted, horns).From(-6, above: 0).Room(0.88))
        );
    }

    /// <summary>She takes the chalk, and draws on him.</summary>
    static Answer SheTriesItToo(SceneObject chalk, SceneObject pale)
    {
        // He is placed relative to her, so the pair stays together if this spot is changed.
        var draws = portrait.Floor.Shifted(1.05, 0, 1);
        // He stands above the floor, which is out of shot, so that a close-up has room for both faces.
        var child = TheChild(draws.Shifted(-0.55, 0.68, 0.25));
        // Bones serve as roles here, so that the close-up can frame his face and hair alone, and
        // the chalk drawings follow his head.
        Role head = BoneOf(child, Bone.Head),
            hair = BoneOf(child, Bone.Hair);
        SceneObject his = Prop(ChalkMoustache).Hidden(),
            nose = Prop(ChalkNose).Hidden(),
            glasses = Prop(ChalkGlasses).Hidden(),
            stick = Prop(Stick).Hidden();
        // `first` is about the portrait and `ends` about him. In `ends`, her left hand reaches for
        // the stick and not for his face. So at 0.9 only the stick is hung elsewhere, from 0.1 up
        // by his mouth to 0.17 by his eyes, without a new reach. When the stick is hidden at 1.7,
        // the hand needs another goal and goes to his chest.
        return SheFindsOut(
            portrait.Aside(1.05).Before(1),
            chalk,
            first: WipesOff(pale, nose),
            seenFrom: 80,
            news: "Wiped off!",
            advice: "Chalk comes off on you. Lipstick stays on her",
            ends: Film(
                2.6,
                At(
                    0.05,
                    LetsGo(Bone.RightHand, 0),
                    Hide(chalk, nose),
                    Stands(draws),
                    Plays("moustache_proud"),
                    Show(child),
                    Plays("moustache_his").By(child)
                ),
                At(0.05, Hangs(stick, head, On(0.17, 0.1, 0.143, 50)), Reaches(Bone.LeftHand, stick, 0, (0, 0, 0.13))),
                At(0.05, Hangs(his, head), Hear("scribble")),
                At(0.05, CloseUp(head, hair).From(-4, above: 2)),
                At(0.2, Says("vorla_laugh")),
                // She draws a pair of glasses on his face.
                At(0.9, Hangs(stick, head, On(0.165, 0.17, 0.15, 50)), Hear("scribble")),
                At(1.15, Hangs(glasses, head), Pops(glasses, 1, 0.15)),
                At(
                    1.7,
                    Hide(stick),
                    Reaches(Bone.LeftHand, BoneOf(child, Bone.Chest), 0.2, (0.15, 0.15, 0.05)),
                    LooksAtCamera().By(child),
                    Hear("squeak_toy", 0.5)
                )
            )
        );
    }

    /// <summary>The chalk comes off with one wipe, and all of it goes up her nose.</summary>
    static Reel WipesOff(SceneObject doodle, SceneObject nose)
    {
        Spot beside = portrait.Floor.Shifted(0.78, 0, 0.45).Turned(-50),
            sneezes = portrait.Floor.Shifted(1, 0, 0.8);
        // Placed before `sneezes`, where she stands from second 2 on. It is shown at 2.75, on the
        // beat that hides the chalk on her nose, and is hidden again as the film ends.
        var puff = Effect(Trace.Dust, sneezes.Shifted(0, 1.35, 0.65), 0.45, chalkBlue);
        // The three strokes go from 0.3 to 0.05 and back to 0.3 across the portrait, and rise from
        // -0.2 to -0.1. Each takes 0.2 seconds. The last starts at 1.35, so the doodle vanishes at
        // 1.55, just as the hand stops.
        return Film(
            3.2,
            At(0, Stands(beside), Medium(doodle).From(38, above: 2), Plays("shocked"), Says("vorla_gasp")),
            At(0.8, Plays("dust~+face:m_stern"), Reaches(Bone.LeftHand, portrait.Shifted(0.3, -0.2, 0.05), 0.2)),
            At(1.1, Reaches(Bone.LeftHand, portrait.Shifted(0.05, -0.15, 0.05), 0.2), Hear("squeak_shoe")),
            At(1.35, Reaches(Bone.LeftHand, portrait.Shifted(0.3, -0.1, 0.05), 0.2), Hear("squeak_shoe")),
            At(1.55, Hide(doodle), Burst(Trace.Dust, portrait.Shifted(0.2, -0.1, 0.2), 0.8, chalkBlue), Hear("poof")),
            At(1.8, LetsGo(Bone.LeftHand), Plays("moustache_sneezes"), Hangs(nose, Bone.Head)),
            At(2, Stands(sneezes), Medium().From(20, above: 10).Room(1.1)),
            At(2.75, Bang("poof"), Show(puff), Hide(nose)),
            At(3.2, Hide(puff))
        );
    }

    /// <summary>
    /// Drawn where it belongs in relation to the head's origin, so `Hangs` gives no offset.
    /// </summary>
    static void ChalkNose(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, chalkBlue);
        m.Puff(0, 0.122, 0.222, 0.06, 0.058, 0.08, 2, 4);
    }

    /// <summary>
    /// The origin is where the blue tip meets the ivory handle. The handle is 0.14 long, so the
    /// 0.13 in the film's `Reaches` puts her hand near its far end.
    /// </summary>
    static void Stick(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, chalkBlue);
        m.Bar((0, 0, -0.05), (0, 0, 0), 0.016);
        m.Use(Surfaces.Matt, Palette.Ivory);
        m.Bar((0, 0, 0), (0, 0, 0.14), 0.018);
    }

    /// <summary>Glasses like hers, drawn round his eyes.</summary>
    static void ChalkGlasses(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, chalkBlue);
        // The 24 points are 15 degrees apart. The range ends with 23, because `closed` joins the
        // last point to the first and a 25th would lie on top of it.
        foreach (var side in BothSides)
            m.Tube(
                [
                    .. Enumerable
                        .Range(0, 24)
                        .Select(i =>
                            OnHisFace(side * 0.08 + 0.062 * Math.Sin(i * Math.Tau / 24), 0.03 + 0.062 * Math.Cos(i * Math.Tau / 24))
                        ),
                ],
                0.008,
                closed: true
            );
        // The bridge reaches 0.02 to each side. The rims begin at 0.08 - 0.062 = 0.018, so its
        // ends just run into them.
        m.Tube([OnHisFace(-0.02, 0.04), OnHisFace(0, 0.046), OnHisFace(0.02, 0.04)], 0.008);
    }

    /// <summary>A point on his face, `x` metres to the side of its centre and `y` metres above it.</summary>
    static Vector3 OnHisFace(double x, double y)
    {
        // His face is taken as an ellipsoid, 0.172 in radius across and 0.217 upwards, with its
        // centre 0.13 above the head's origin. `x` and `y` are lengths along its surface, and
        // dividing by the radius gives angles in radians. The middle (0, 0) becomes (0, 0.13,
        // 0.172). The centre of a lens (0.08, 0.03) becomes about (0.076, 0.16, 0.152), a little
        // further back, as the face curves away.
        double turn = x / 0.172,
            rise = y / 0.217;
        return new(
            (float)(Math.Sin(turn) * Math.Cos(rise) * 0.172),
            (float)(0.13 + Math.Sin(rise) * 0.217),
            (float)(Math.Cos(turn) * Math.Cos(rise) * 0.172)
        );
    }

    static void HerOwn(MeshBuilder m) => Curled(m, "D8304A", at => at);

    /// <summary>The moustache follows the curve of his cheeks.</summary>
    static void ChalkMoustache(MeshBuilder m) => Curled(m, chalkBlue, static at => OnHisFace(at.X * 1.08, at.Y * 1.3 - 0.043));

    /// <summary>
    /// `shape` is applied to the finished curve and not to the five points it goes through, so the
    /// whole line follows the face. His version ignores the depth given here, because `OnHisFace`
    /// works out its own.
    /// </summary>
    public static void Curled(MeshBuilder m, Color color, Func<Vector3, Vector3> shape)
    {
        m.Use(Surfaces.Satin, color);
        foreach (var side in BothSides)
        {
            var line = Curve.Through(
                4,
                (0, 0.004, 0.012),
                (side * 0.04, 0.008, 0.008),
                (side * 0.085, -0.012, -0.004),
                (side * 0.135, -0.004, -0.012),
                (side * 0.15, 0.035, -0.014)
            );
            // The thickness factor is 0.55 at the nose, 1.25 at 0.4 of the length, and 0.55 again
            // from 0.8 on. Without `Math.Min`, the sine would turn negative after 0.8 and shrink
            // the tip to about 0.055.
            m.Tube([.. line.Select(shape)], 0.016, swell: along => 0.55 + 0.7 * Math.Sin(Math.Min(1, along * 1.25) * Math.PI));
        }
    }

    /// <summary>The horns come out of her bun.</summary>
    static void HerHorns(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, "D8304A");
        // The factor falls from 1.05 at the root to 0.05 at the tip, so the horn ends nearly in a
        // point but never at zero thickness.
        foreach (var side in BothSides)
            m.Tube(
                Curve.Through(4, (side * 0.12, 0, 0), (side * 0.22, 0.05, 0.01), (side * 0.24, 0.15, 0.02), (side * 0.2, 0.25, 0.03)),
                0.036,
                swell: along => 1.05 - along
            );
    }

    /// <summary>
    /// Each curl and horn is mirrored about x = 184, half the width, so a change on one side needs
    /// its twin: 122 goes with 246, and 84 with 284. The line is white, so that the colour given in
    /// `Doodle` decides how it looks.
    /// </summary>
    static readonly Picture curls = new(
        "Moustache",
        368,
        460,
        canvas =>
        {
            // Curls under the nose, a goatee, and a pair of horns for good measure.
            using var path = SkiaSharp.SKPath.ParseSvgPathData(
                "M184 274Q150 250 122 274Q104 292 84 268M184 274Q218 250 246 274Q264 292 284 268M166 326L184 356 202 326M104 92Q84 64 92 34M264 92Q284 64 276 34"
            );
            using var brush = Brush.Line(Color.White, 17);
            canvas.DrawPath(path, brush);
        }
    );

    static void RedDoodle(MeshBuilder m) => Doodle(m, "D8304A");

    static void ChalkDoodle(MeshBuilder m) => Doodle(m, chalkBlue);

    static void Doodle(MeshBuilder m, Color color)
    {
        m.Use(new Material("Doodle") { Picture = curls, Kind = SurfaceKind.CutOut }, color);
        // The sheet has nearly the shape of the picture, 0.94 / 1.18 against 368 / 460, both about
        // 0.8, so the curls aren't stretched. It also fits into the target, which is 1 by 1.25.
        m.Picture(0, 0, -0.012, 0.94, 1.18, new(0, 0, 1, 1));
    }
}
