/*
 * Builds a level from two chains of deeds that can be done in either order: cut, take and hang up
 * a ghost, and fetch and throw a stink bomb. `Build` joins them with `AllOf`, which starts the
 * visit `sniffs`; that plays `WhatASmell` and then starts `flees`, which runs her to the front
 * door and into `Boo`, the last film. The mesh methods at the end draw the props. `Body` and
 * `Holes` make both the small cut-out on the table and the hanging ghost, so a change to them
 * shows in both.
 */
using Content.Gags;
using Content.Pictures;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>His stink bomb drives her out of the sauna and in through the front door, where he has hung up a ghost.</summary>
static class GhostAndStink
{
    const int GhostKey = 41,
        BombKey = 42;

    /// <summary>How many metres from the window he can throw the bomb.</summary>
    const double ThrowingRange = 5;

    /// <summary>
    /// `saunaFloor` is derived from `bench`, so the bomb moves with it. `hanger` is where the ghost
    /// hangs and `corner` where its button sits; `faints` is where she stops in `Boo`, which places
    /// the ghost around it.
    /// </summary>
    static readonly Spot bench = On("sauna/bench").Seat,
        saunaWindow = On(18, 1.3, -3.85),
        saunaFloor = bench.Shifted(0.45, 0, 0.75),
        hanger = On(9.15, 0.62, 23.9, 200),
        corner = On(9.5, 1.1, 24.6),
        table = On("dining/table").Shifted(0, 0.005, -0.85).Turned(180),
        faints = On(8.3, 0, 21.2, 180);

    static readonly Color fumes = "8FD02C",
        hollow = "17121F";

    /// <summary>
    /// `Body` is a single sheet, open at the hem, so its inside has to be drawn too.
    /// </summary>
    static readonly Material linen = new("Linen")
    {
        Roughness = 0.8f,
        Glow = 0.2f,
        TwoSided = true,
    };

    [Template("Levels/Ep4Lvl1Ghost")]
    static SceneObject Build()
    {
        var cutOut = Prop(Body, table.Up(0.02), 0.42).With(Prop(Holes)).Hidden();
        // Made before `cut`, because `Cutting` hides this deed until the cut-out appears.
        var taken = Tool("Take the ghost", cutOut, GhostKey, inHand: GHOST_CLEANER);
        var cut = Cutting(cutOut, taken);
        var ghost = Ghost();
        var push = PushesHimBack();
        // The push comes on as the ghost is hung and goes again after 1 second.
        var hung = PaperSpot(taken, "Hang up the ghost", corner, ghost, near: WhereHeSeesItAll).Then(push).Hides(1, push);

        var bomb = Tool("Take the stink bomb", Prop(STINKBOMB, On("guestroom/console").Aside(0.3), 2), BombKey, inHand: STINKBOMB);
        // The same object goes to the placer as `target2` and to `WhatASmell`, which films it.
        var lies = Prop(STINKBOMB, saunaFloor.Facing(270), 3).Hidden();
        var thrown = UseOf<BombPlacer>(bomb, "Throw it into the sauna", saunaWindow, spot => spot.target2 = lies, near: ThrowingRange)
            .Sounds("window_open");

        var flees = SheComes<RedirectDameVorlaToAPoint>(On(8, 0, 27.4, 180), Enemy_States.ReactionOnScareFromRats).Runs().Blindly();
        var boo = Boo(ghost);
        // Lies round the point that she runs to and comes on as she arrives, together with the
        // film. The delay is the film's own length, so the level does not end before `Boo` has
        // finished.
        var end = Volume("The end", flees.It.Position, new(3, 2, 6));
        end.Add(new ShowLevelEnd { delay = boo.Seconds });
        flees.Shows(boo).OnArrival(0, end);
        // Calls the redirect's start itself, with no delay, as soon as the visit's object comes
        // on.
        flees.It.Object.Add(new DelayedEventCall { callTime = 0, eventToCall = new(Call.To(flees.It, f => f.ActionOnStart())) });
        // Whatever she wears for a film comes off when she sets out, so her bathing dress and the stink are put on just after that.
        flees.It.objectsToEnableOnNavStart.Add(
            Film(1, Dress(People.Vorla.Bathing), Wears(Trace.Stink, 0.7)).On(new Punchline(), "Reeks").Object
        );
        // The two lists run side by side, so each object needs its time added in the same order:
        // "Reeks" at 0.05, "She runs" at 2.4.
        flees.It.timeForEnableObjectsOnNavStart.Add(0.05f);
        flees.It.objectsToEnableOnNavStart.Add(SheRuns());
        flees.It.timeForEnableObjectsOnNavStart.Add(2.4f);

        var sniffs = SheComes<RedirectDameVorlaOnEnable>(bench, Enemy_States.SenseBadSmell).SetsOutAfter(0.5).Blindly();
        var smell = WhatASmell(lies);
        // She stays 0.1 longer than the film, 4.1 seconds in all, so that she does not run off
        // before it ends.
        sniffs.Stays(smell.Seconds + 0.1, looksOut: false).CutsAwayTo(smell).Then(flees);
        AllOf(hung, thrown).Then(sniffs);

        var steam = Effect(Trace.Steam, bench.Shifted(-1.5, 0.3, 0.1), 1.5).Shown();
        return Level(
            "Ep4Lvl1Ghost",
            playerAt: Start.Path,
            herDay: [Does(RelaxingOnPoolChair2).At(bench).Does(Film(1, Dress(People.Vorla.Bathing), Wears(Trace.Sweat)))],
            opening: Film(
                4.4,
                At(0, Dress(People.Vorla.Bathing), Wide().From(20), Says("vorla_hum_1")),
                At(2.8, Insert(table.Around(0.4)).From(20, above: 35).Room(1.2))
            ),
            steps:
            [
                new("Cut the sheet into a ghost", "the dining room, on the table", cut),
                new("Take the ghost", "the dining room, on the table", taken),
                new("Hang it by the front door", "the hall, beside the mirror", hung) { KnowsPlace = true },
                new("Fetch the stink bomb upstairs", "the guest room, beside the clock", bomb),
                new("Throw it into the sauna", "the back garden, at the sauna's window", thrown)
                {
                    Hint = "Keep away from its door",
                    HintIsFree = true,
                },
                Watches("Watch her run", "the hall"),
            ],
            parts: [steam]
        );
    }

    /// <summary>The scissors run round the sheet, and the ghost rises out of it.</summary>
    static Deed Cutting(SceneObject cutOut, Deed taken)
    {
        // The blades follow a bent path round the sheet in 1.2 seconds. Meanwhile the jaw goes
        // from 40 to 0 three times, closing at .2, .6 and 1. The name `Jaw` has to match the blade
        // named below.
        const string Snips =
            "0 . at .25 .07 .2 | .6 . at 0 .07 -.2 | 1.2 . at -.25 .07 .2 | 0 . turn 0 200 0 | .6 . turn 0 270 0 | 1.2 . turn 0 340 0"
            + " | 0 Jaw turn 0 40 0 | .2 Jaw turn 0 0 0 | .4 Jaw turn 0 40 0 | .6 Jaw turn 0 0 0 | .8 Jaw turn 0 40 0 | 1 Jaw turn 0 0 0";
        var scissors = Group("Scissors", default, Prop(Blade), Prop(Blade).Named("Jaw")).Hidden();
        scissors.Moving(Snips);
        var sheet = Group(
            "Sheet and scissors",
            table,
            Prop(FoldedSheet),
            Prop(Blade, On(0.1, 0.07, 0, 50)),
            Prop(Blade, On(0.1, 0.07, 0, 85))
        );
        // Puts the scissors at the table, so that the positions in `Snips` count from there. The
        // group itself is not needed again.
        Group("Cutting", table, scissors);
        var cut = Tap<PaperCutting>(
            "Cut the sheet",
            table,
            cutting =>
            {
                cutting.papercutting = true;
                cutting.scissor = scissors;
                cutting.mObject = sheet;
                cutting.GhostPaper = cutOut;
            }
        );
        // Runs when the cut-out comes on: the cutting spot goes at once, and the one for taking
        // the ghost follows 0.2 seconds later, so the two are not offered together.
        cutOut.Add(
            new EnableDisbaleonEnable
            {
                objectsToEnable = [taken.Object.Hidden()],
                objectsEnableTime = [0.2f],
                objectsToDisable = [cut],
                objectsDisableTime = [0],
            }
        );
        return cut.Sounds("scissors");
    }

    /// <summary>
    /// `Boo` finds the parts by the names Right, Left, Holes and Cord, so these must stay in step
    /// with its cues. Its first arm movement also starts from the 140 degrees set here.
    /// </summary>
    static SceneObject Ghost() =>
        Group(
            "Ghost",
            hanger,
            Prop(Body),
            Prop(Holes),
            Prop(Arm, (0.27, 0.85, 0.02)).Named("Right").Tipped(0, -140),
            Prop(Arm, (-0.27, 0.85, 0.02)).Named("Left").Tipped(0, 140),
            Prop(Cord)
        );

    /// <summary>Pushes him back as he hangs up the ghost; otherwise he would see nothing but its sheet.
    /// It is there only for a moment, so that it never shuts him in behind the ghost.</summary>
    static SceneObject PushesHimBack()
    {
        var around = hanger.Put(new("Pushes him back"));
        // `corner` is about 0.8 from the hanger on the floor plan, well inside this radius of 1.1,
        // so he is moved even if he stands right at the button.
        around.Add(new CapsuleCollider { Radius = 1.1f, Height = 3.4f });
        return around;
    }

    /// <summary>For a moment, the HUD's small picture of her fills the screen, and shows how the stink follows her as she runs.</summary>
    static SceneObject SheRuns()
    {
        var chest = new SceneObject("Her chest");
        var eye = new SceneObject("Her picture, large").Hidden();
        eye.Add(new Camera { Order = 5, LayerMask = ~Layers.Mask(Constant.LAYER.PLAYERVISIBLELAYER) });
        eye.Add<FullScreenCameraActions>();
        eye.Add(new LookToTarget { target = chest });
        eye.Add<SecondaryCameraToggler>();
        // The HUD comes back when the picture is hidden, at 1.8, so that cue must stay in the
        // film.
        eye.Add(new DisableHUD { EnableHudOnDisableObject = true });
        return Film(1.8, Plays("ghost_flees"), Hangs(chest, Bone.Chest), Show(eye), Sticks(eye, Actor), At(1.8, Hide(eye)))
            .On(new Punchline { handsBack = true }, "She runs")
            .Object;
    }

    static Reel WhatASmell(SceneObject bomb)
    {
        var cloud = Effect(Trace.Stink, default, 1.3, fumes);
        // The cloud follows the bomb but not its scale, since the bomb is enlarged to 3 and the
        // cloud has its own size of 1.3.
        cloud.Add(new TransformSetter { target = bomb, setScale = false });
        return Film(
            4,
            At(0, Dress(People.Vorla.Bathing), Plays("ghost_sniffs"), Wide(bomb).From(-18), Wobbles(bomb, 0.25, 1, 5), Hear("fuse")),
            At(1, Hear("whoopee"), Shake(), Burst(Trace.Dust, saunaFloor.Up(0.3), 1.4, fumes), Show(cloud)),
            At(2, Medium(bomb).From(-30), Stain("A8F080", Stained.Face, 0.5), Says("vorla_disgust"))
        );
    }

    /// <summary>The ghost scares her out of her wits. Then it gets a whiff of her, and faints first.</summary>
    static Reel Boo(SceneObject ghost)
    {
        // `reek` is the stink she wears until 4.9, when the larger `whiff` between her and the
        // ghost replaces it. `sick` takes the place of the ghost's own face at 5.5.
        SceneObject reek = Effect(Trace.Stink, default, 0.6, fumes),
            whiff = Effect(Trace.Stink, default, 1.1, fumes),
            sick = Prop(SickFace).Hidden();
        var beside = faints.Shifted(-0.95, 0.62, -0.1);
        Spot looms = beside.Shifted(-0.1, -0.2, -0.1),
            reels = beside.Shifted(-0.45, -0.2, -0.1);
        // The ghost's moves are chained: it glides beside her from 1.5 to 2.7, looms at 3.7, reels
        // at 4.9 and sinks from 6.2 to 8, inside the film's 8.4. Its arms start at 5.5 from the
        // angles that they reached at 3.85, so keep those numbers equal.
        return Film(
            8.4,
            At(0, Stands(On(8, 0, 25.2, 180)), Dress(People.Vorla.Bathing), Wears(reek), Hear("door_slam"), Says("vorla_disgust")),
            At(
                0,
                Acts(
                    Door.Front.InHouse(),
                    "0 Hinge/Leaf turn 0 60 0 | .2 Hinge/Leaf turn 0 90 0 | 0 Hinge2/Leaf turn 0 -60 0 | .2 Hinge2/Leaf turn 0 -90 0"
                )
            ),
            At(0, Shuts(Door.Kitchen), Shuts(Door.Living), Wide(ghost).From(0, above: 2), Walks(faints, 1.25, "ghost_flees")),
            At(1.3, Turns(180), Plays("ghost_phew"), Says("vorla_yawn"), Wide(beside.Up(0.8).Around(0.6)).From(0, above: 2)),
            At(1.5, Moves(ghost, beside, 1.2), Spins(ghost, 0, 15, 0, 1.2), Hear("door_creepy")),
            At(2.7, Medium(beside.Up(1.1).Around(0.4)).From(0, above: 0)),
            At(3.7, Wide(beside.Up(1).Around(0.8)).From(0, above: 0), Bang("thunder"), Says("vorla_scream"), Plays("ghost_boo")),
            At(3.7, Grows(ghost, 1.35, 0.2), Moves(ghost, looms, 0.2), Wobbles(ghost, 0.08, 1.4)),
            At(3.7, Acts(ghost, "0 Right turn 0 0 -140 | .15 Right turn 20 0 -35 back | 0 Left turn 0 0 140 | .15 Left turn 20 0 35 back")),
            // The stink that has followed her all the way from the sauna reaches the ghost.
            At(4.9, Hide(reek, "Ghost/Cord"), Hangs(whiff, Bone.Chest, (-0.85, -0.1, 0)), Hear("whoopee"), Stands(faints.Aside(0.4))),
            At(
                4.9,
                Medium(reels.Up(1.5).Around(0.78)).From(0, above: 0),
                Stain("9CE28C", seconds: 0.8).By(ghost),
                Moves(ghost, reels, 0.6)
            ),
            At(5.5, Hide("Ghost/Holes"), Hangs(sick, ghost), Grows(sick, 1, 0), Hear("boing_small"), Plays("ghost_whiffs")),
            At(5.5, Acts(ghost, "0 Right turn 20 0 -35 | .3 Right turn 0 0 -150 | 0 Left turn 20 0 35 | .3 Left turn 0 0 150")),
            At(6.2, Spins(ghost, 0, 0, 18, 1.8), Moves(ghost, reels.Shifted(0.4, 0, 0.1), 1.8), Hear("slide_whistle")),
            At(7.3, LooksAtCamera(), Says("vorla_disgust")),
            At(7.75, Plays("ghost_pinches"), Reaches(Bone.RightHand, Bone.Head, 0.15, (0.03, 0.06, 0.24)), Hear("squeak_toy", 0.5)),
            At(7.75, Grows(ghost, new Vector3(1.5f, 1.08f, 1.4f), 0.3), Hear("fall_whistle", 0.5))
        );
    }

    public static void CutOut(MeshBuilder m)
    {
        Body(m);
        Holes(m);
    }

    static void Body(MeshBuilder m)
    {
        m.Use(linen, Color.White);
        var profile = Curve.Soft(6, (0.44, 0), (0.37, 0.35), (0.31, 0.75), (0.31, 1.05), (0.23, 1.28), (0.09, 1.37), (0, 1.38));
        // The folds are whole waves, 8 and 5 to a round, so the closed sheet meets itself without
        // a step. The paint uses the same folds: a fold of 1 stays white, and 0 is tinted by 0.4.
        m.Sheet(
            96,
            profile.Length - 1,
            (round, up) =>
            {
                // Rounds to the nearest point, because a fraction that comes out as 2.9999 would
                // otherwise pick point 2 instead of 3.
                var (radius, height) = profile[(int)Math.Round(up * (profile.Length - 1))];
                var fold = Fold(round, height);
                var (sin, cos) = Math.SinCos(round * Math.Tau);
                // At the hem a fold reaches 1 at most, which lowers the cloth by 0.07; the added
                // 0.07 makes up for that, so the hem does not sink below 0.
                return new(
                    (float)(sin * (radius + fold * 0.05)),
                    (float)(height - fold * 0.07 + 0.07),
                    (float)(cos * (radius + fold * 0.05))
                );
            },
            closed: true,
            paint: (round, up) =>
                Color.White.Towards("9FA8F0", (float)(0.4 - 0.4 * Fold(round, profile[(int)Math.Round(up * (profile.Length - 1))].Item2)))
        );

        // The folds are deep at the hem, and disappear where the head holds up the cloth.
        static double Fold(double round, double height) =>
            (Math.Cos(round * Math.Tau * 8) * 0.75 + Math.Cos(round * Math.Tau * 5 + 1) * 0.25) * Math.Max(0, 1 - height / 1.15);
    }

    /// <summary>The ghost's face: two holes for the eyes, and one to howl with.</summary>
    static void Holes(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, hollow);
        // `using` undoes the turn after each eye, so the mouth below is drawn facing straight
        // ahead.
        foreach (var side in BothSides)
            using (m.Tipped(0, 1.13, 0, yaw: side * 22))
                m.Puff(0, 0, 0.29, 0.135, 0.2, 0.06, 2, 14);
        m.Puff(0, 0.86, 0.305, 0.17, 0.24, 0.06, 2, 14);
    }

    /// <summary>
    /// Uses the same eye positions as `Holes`, so that the crosses land where the eyes were when
    /// `Boo` swaps the faces.
    /// </summary>
    static void SickFace(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, hollow);
        foreach (var side in BothSides)
            using (m.Tipped(0, 1.13, 0, yaw: side * 22))
            {
                m.Bar((-0.07, -0.08, 0.31), (0.07, 0.08, 0.3), 0.02);
                m.Bar((-0.07, 0.08, 0.3), (0.07, -0.08, 0.31), 0.02);
            }
        m.Puff(0, 0.88, 0.305, 0.22, 0.13, 0.06, 2, 14);
        m.Use(Surfaces.Satin, Palette.Pink);
        m.Puff(0.03, 0.78, 0.35, 0.11, 0.24, 0.04, 2.4, 12);
    }

    static void Arm(MeshBuilder m)
    {
        m.Use(linen, Color.White);
        // The origin lies in the thick end, so turning the arm swings its tapered end.
        m.Lathe(0, 0, 0, Curve.Soft(5, (0, -0.13), (0.1, -0.1), (0.125, 0), (0.11, 0.15), (0.08, 0.36), (0, 0.45)), 24);
    }

    static void Cord(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, Palette.Ink);
        // Starts at 1.4, just inside the top of `Body` at 1.38 + 0.07 = 1.45, so no gap shows.
        m.Bar((0, 1.4, 0), (0, 2.5, 0), 0.008);
    }

    static void FoldedSheet(MeshBuilder m)
    {
        m.Use(linen, Color.White);
        m.Puff(0, 0.03, 0, 0.66, 0.06, 0.5, 8, 4);
        // Hangs below 0, over the edge of the table.
        m.Puff(0, -0.17, 0.255, 0.64, 0.46, 0.03, 8, 4);
        m.Use(Surfaces.Matt, Palette.Ink);
        foreach (var side in BothSides)
            m.Puff(side * 0.08, -0.1, 0.27, 0.07, 0.1, 0.01, 2, 3);
    }

    static void Blade(MeshBuilder m)
    {
        m.Use(Surfaces.Metal, Palette.Steel);
        // The origin is near the handle, so turning one blade opens the tips.
        m.Puff(0, 0, 0.07, 0.035, 0.01, 0.26, 2, 3);
        m.Use(Surfaces.Gloss, Palette.Tomato);
        m.Tube(Curve.Ring(0, 0, -0.1, 0.036, 12), 0.012, closed: true);
    }
}
