/*
 * Builds a level in which the player prepares a frozen pool and she then falls through it. Build
 * makes one rink, one warning sign and one shoal, and hands these same objects to the tasks, to
 * her film (Pirouette) and to his own accident (BreaksThrough). Hammer, salt and fish food are
 * used on one target at the edge; when all three are done, she comes to skate. The tasks change
 * the look of the ice through triggers on the rink's animator, whose rules are in thaw. A separate
 * volume over the weak ice starts the accident if the player stays on it too long.
 */
using Content.Gags;
using Content.HouseParts;
using Content.Pictures;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>He tampers with the ice of the frozen pool on which she is going to do a pirouette.</summary>
static partial class ThinIce
{
    /// <summary>The centre of her pirouette, on top of the ice, facing the house.</summary>
    static readonly Spot middle = On(9.2, -0.04, -3.6),
        edge = On(10.4, -0.04, -1.5),
        sign = middle.Aside(1.9).Facing(-6);

    const string AtTheSign = "the pool, at the corner between its sign and the house";
    /// <summary>
    /// The radius of the circle she cuts. Rim, Groove and Hole all use it, so her path, the marks
    /// of her skates and the opening keep the same size.
    /// </summary>
    const double Sawn = 0.85;
    /// <summary>
    /// Counted from the moment the creaking starts. The creak's own remark is given 1.7, so it fits
    /// into this time.
    /// </summary>
    const float SecondsToJumpBack = 2;

    static readonly Material ice = new("Ice")
    {
        Kind = SurfaceKind.Clear,
        Roughness = 0.15f,
        Shine = 0.2f,
        Glow = 0.1f,
    };

    /// <summary>This ice is clearer than the ice of the rink, so that she can be seen inside the block.
    /// Only the block's edges show up.</summary>
    static readonly Material clearIce = new("Block of ice")
    {
        Kind = SurfaceKind.Clear,
        Roughness = 0.05f,
        Shine = 0.3f,
        Glow = 0.5f,
    };

    static readonly Material heartOfIce = new("Heart of the ice") { Roughness = 0.3f, Glow = 0.45f };

    static readonly Material rope = new("Lifeline") { Tint = Palette.Tomato };

    [Template("Levels/Ep13Lvl1Ice")]
    static SceneObject Build()
    {
        // The top of the block is at about 0.48, so the hammer at 0.5 rests just above it.
        Spot block = (-3.6, 0, 2.4);
        SceneObject hammer = Item(HAMMER, block.Up(0.5)),
            salt = Item(SALT, On("kitchen/table").Shifted(0.5, 0.02, -0.25)),
            food = Item(FISHFOOD, On("kitchen/lowcounter").Shifted(0.28, 0, 0.12));
        salt.LocalScale = food.LocalScale = new(1.6f);

        // These are made once and passed on, because the films hide, move and break the very
        // objects that stand in the level.
        var rink = Rink();
        var warning = Prop(Warning, sign);
        var shoal = Shoal();
        // The target reaches from the corner of the pool almost to her warning sign.
        // The arrow over it hangs low; otherwise it would seem to point at the fish behind the target.
        var target = Target("The ice", edge.Up(-0.15), size: (2.8, 0.3, 1.8));
        // The target was lowered by 0.15 for the sake of its arrow, so the collider's centre is
        // raised by 0.25 and ends up 0.1 above the edge.
        target.It.objectCollider!.Get<BoxCollider>()!.Center = new(0.2f, 0.25f, -0.3f);
        // The footsteps end on the stones around the pool. From there he can reach over the edge.
        target.It.footStepTargetTransform = Group("At the edge", edge.Floor.Shifted(0, 0.7, 1.2));
        // The cracks come after 0.4 seconds, between the two blows of the film, which land at 0.3
        // and 0.9.
        var cracked = target.Wants(HAMMER).Then(Blows(), Changes(rink, PoolAnimationTrigger.ShowCracksInIce, 0.4f));
        var here = Pointer(edge.Up(0.2).At);
        var arrow = Group("Arrow over the ice", default, here);
        arrow.Add(
            new OnceCarried
            {
                item = HAMMER,
                mark = here,
                goesWithIt = true,
            }
        );
        cracked.Hides(arrow);
        var salted = target.Wants(SALT).Then(Sprinkles(SALT, Color.White), Changes(rink, PoolAnimationTrigger.MeltIceWithSalt, 0.6f));
        // The bait is under the middle of her circle, not at the edge where he shakes out the
        // food.
        var bait = Group("Bait", middle.Up(-0.1)).Add(new PiranaFishRedirectWithFood { piranafishes = shoal });
        var fed = target.Wants(FISHFOOD).Then(Sprinkles(FISHFOOD, Palette.Orange), bait.Object);
        var skates = SheComes(On(8.2, 0, -0.2, 180), Enemy_States.SkiAndFall)
            .SetsOutAfter(3)
            .Blindly()
            .Wins(Pirouette(rink, warning, shoal[0].Parent!));
        // One or two of the tasks are not enough to bring her out; she waits for all three.
        AllOf(cracked, salted, fed).Then(skates);

        // The volume is 8.2 by 5.2 on a sheet of 10 by 7, which leaves a strip of 0.9 along each
        // side where he can stand. The edge spot, at z -1.5, lies in that strip, because the
        // volume ends at -1.9. Enlarging the volume would put the place of work on thin ice.
        var thin = Volume("Too thin for him", (7, -0.1, -4.5), new(8.2f, 0.6f, 5.2f));
        var breaks = Backfires(
            PlayerState.PIRANAFISHBITTEN,
            after: 2.9,
            BreaksThrough(warning, shoal[0].Parent!),
            "Too thin!",
            "The sign did tell you. Work from the edge"
        );
        // The ice creaks before it gives way, so that a player who has missed the sign can still jump back.
        var creaks = Group("It creaks", default, Heard("ice_crack"), Remarks("Crrrack! Back to the edge, quick!", 1.7f).Shown()).Hidden();
        // Entering the volume switches creaks on, and leaving it switches creaks off. Once on,
        // creaks counts down and then enables breaks, so the fall depends on staying, not on the
        // first step.
        creaks.Add(new ManipulateObjectsOnEnable { ObjectsToEnable = [breaks], timeToEnable = [SecondsToJumpBack] });
        thin.Add(
            new PlayerEnterEvents
            {
                OnTriggerEnterEvent = new(Call.Switch(creaks, true)),
                OnTriggerExitEvent = new(Call.Switch(creaks, false)),
            }
        );
        // This area reaches 1.5 beyond the ice on each side, so the remark about the sign comes
        // before he can step on the weak part.
        var atThePool = Reach("The pool", (7, 0, -4.5), width: 13, depth: 10)
            .Then(Remarks("The sign says: THIN ICE. Stay on the edge!", 4));

        // The steps refer to the same objects that were wired up above, so a step and its task
        // can't drift apart. The four fish share one root, the group made in Shoal; Distinct keeps
        // that group from being listed four times.
        return Level(
            "Ep13Lvl1Ice",
            playerAt: Start.BackGarden,
            herDay:
            [
                Practises(10),
                // Cold feet send her indoors to the fire, so that he can get at the ice.
                Practises(8),
                Does(SitInFrontOfFire).For(85),
                Practises(600),
            ],
            glimpse: sign.Up(0.9).Around(0.7),
            season: GameSeasonType.Snowy,
            steps:
            [
                new("Find a hammer", "the back garden, on the block by the shed", hammer),
                new("Crack the ice by the THIN ICE sign", AtTheSign, cracked)
                {
                    KnowsPlace = true,
                    Hint = "Stay on the edge: the fish are hungry",
                    HintIsFree = true,
                },
                new("Find salt", "the kitchen, on the table", salt),
                new("Find fish food", "the kitchen, on the low counter", food),
                new("Salt the cracks in the ice", AtTheSign, salted),
                new("Feed the fish at the cracks", AtTheSign, fed),
                Watches("Keep away, and watch her skate", "the back garden"),
            ],
            parts:
            [
                rink,
                thin,
                Volume("Ice, and the pool below it", (7, -1.6, -4.5), new(10, 2.2f, 7)).With(new Shunned()),
                target.It.footStepTargetTransform,
                arrow,
                atThePool,
                atThePool.Done,
                creaks,
                Prop(Block, block),
                warning,
                .. shoal.Select(fish => fish.Root).Distinct(),
                HidingPlaces.Bush(On(15.8, 0, 1.6, 90), "in the bush at the pool"),
            ]
        );
    }

    /// She stands at a yaw of 170, so that she turns left when she goes indoors.
    /// If she turned right, she would face the place where the player begins.
    static Chore Practises(double seconds) => Does(Enemy_States.MakeMindForIceSki, On(3.4, 0, 0, 170), seconds).Does(WarmsUp());

    static Reel WarmsUp() => Film(10, Plays("ice_glides"), Event("EnableMyJacket"), Skates(Bone.LeftFoot), Skates(Bone.RightFoot));

    /// <summary>
    /// Makes a new skate for each call, so that each foot, and each film, has its own. It starts
    /// hidden and waits for its cue.
    /// </summary>
    static Cue Skates(Bone foot) => Hangs(Prop(Skate).Hidden(), foot);

    /// <summary>
    /// The trigger names here must match the members of PoolAnimationTrigger, which Changes passes
    /// on. Sheet, Cracks, Slush and Hole are names of clips and also of the parts in Rink: the
    /// function at the end turns a name such as "Cracks" into a clip that shows the part of that
    /// name. Renaming a part therefore means changing these rules too.
    /// </summary>
    static readonly AnimatorRules thaw = AnimatorRules.Read(
        "Ice",
        """
        trigger ShowCracksInIce MeltIceWithSalt BreakIceWithDameVorla
        on:ShowCracksInIce Cracked = Cracks
        on:MeltIceWithSalt Salted = Slush
        on:BreakIceWithDameVorla Broken = Hole
        Whole = Sheet
        """,
        part => PartsClip.Read(part, $"0 {part} show 1 | 1 {part} show 1")
    );

    static SceneObject Rink()
    {
        var sheet = Prop(Sheet, (7, -0.04, -4.5));
        sheet.Get<Model>()!.CastsShadow = false;
        // The collider is 0.2 thick with its centre 0.1 down, so its top is level with the surface
        // of the sheet.
        sheet.Add(new BoxCollider { Center = new(0, -0.1f, 0), Size = new(10, 0.2f, 7) });
        // The group is at the origin, so its parts keep their level positions. Only the sheet is
        // visible at first. The animator goes on the group because its clips look for the parts
        // below it.
        var rink = Group("Rink", default, sheet, Prop(Cracks, edge).Hidden(), Prop(Slush, edge).Hidden(), Prop(Hole, middle).Hidden());
        rink.Add(new Animator { Rules = thaw });
        return rink;
    }

    /// <summary>
    /// Makes a hidden object that sets one trigger on the rink, with a delay, when it is switched
    /// on. Rink must have added its animator before this is called. The tasks switch it on as a
    /// result, and Pirouette shows one as a cue with no delay.
    /// </summary>
    static SceneObject Changes(SceneObject rink, PoolAnimationTrigger how, float after) =>
        new SceneObject(how.ToString())
            .Hidden()
            .With(
                new ChangeIcedPoolAnimation
                {
                    poolAnimator = rink.Get<Animator>(),
                    triggerToSet = how,
                    delay = after,
                }
            );

    static SceneObject[] Shoal()
    {
        SceneObject[] haunts =
        [
            .. new Spot[] { (5, -0.1, -3.5), (9.5, -0.1, -3), (8.5, -0.1, -5.8), (4.5, -0.1, -5.6) }.Select(at => Group("Haunt", at)),
        ];
        var pool = Group("Shoal", default, haunts);
        // The fish are collected into an array at once, so that the loop below, the group and the
        // caller all get the same four. Each starts 0.5 beside its own haunt, turned by 0, 90, 180
        // or 270 degrees, but can be sent to any haunt.
        SceneObject[] shoal = [.. haunts.Select((haunt, i) => Prop(Fish, On(haunt.Position).Aside(0.5).Facing(i * 90), 1.8))];
        foreach (var fish in shoal)
            fish.Add(
                new PiranaMove
                {
                    character = fish,
                    PiranaRedirects = haunts,
                    moveSpeed = 1.2f,
                    timetoNextRedirect = 3,
                }
            );
        // Makes the group the parent of the fish. Build relies on this when it takes
        // shoal[0].Parent to hide them all together.
        pool.With(shoal);
        return shoal;
    }

    static SceneObject Blows()
    {
        var hammer = Prop(HAMMER, edge.Up(0.7), 2).Hidden();
        var strikes = hammer.Add(new HammerStrikingOnPool { audioToPlay = Line("ice_crack"), cameraToShake = hammer });
        return Meanwhile(Film(1.4, Blow(0), Blow(0.6), At(1.3, Hide(hammer))));

        // The inner time counts from the start of the blow: the hammer needs 0.3 seconds to come
        // down, and only then do the crack and the crumbs follow. Nothing lifts the hammer between
        // the blows except the arc of the next slide. It is hidden at 1.3, just before the film
        // ends at 1.4.
        Cue Blow(double second) =>
            At(
                second,
                Slides(edge.Up(0.05), 0.3, arc: 0.4).By(hammer).Eased(Ease.InQuad),
                At(0.3, Calls(Call.To(strikes, it => it.ShakeCamera())), Burst(Trace.Crumbs, edge.Up(0.1), 0.9, "EAF8FF"))
            );
    }

    static SceneObject Sprinkles(ItemName what, Color color)
    {
        // This is a separate prop, not the item he carries. It is hidden at 1.2, before the film
        // ends at 1.3, so that it doesn't stay hanging over the ice.
        var shaker = Prop(what, edge.Up(0.8), 2).Tipped(0, 160).Hidden();
        return Meanwhile(
            Film(
                1.3,
                At(0, Show(shaker), Wobbles(shaker, 0.3, 1.1, 5), Hear("pour"), Burst(Trace.Crumbs, edge.Up(0.5), 0.6, color)),
                At(1.2, Hide(shaker))
            )
        );
    }

    /// <summary>
    /// Tied to her own warning sign, she saws a neat circle into the ice with her skates, and takes a bow.
    /// She drops through it, the sign drops after her, and they come up in one block of ice, which is anything but thin.
    /// </summary>
    static Reel Pirouette(SceneObject rink, SceneObject warning, SceneObject shoal)
    {
        // An arc starts every 0.17 seconds and takes 0.16. The last starts at 0.9 + 7 * 0.17 =
        // 2.09 and ends at 2.25, just before she slides to the middle at 2.3. More arcs would need
        // shorter steps or later cues.
        const int Arcs = 8;
        SceneObject block = Prop(IceBlock).Hidden(),
            correction = Prop(Correction).Hidden(),
            line = Lifeline(warning),
            bubbles = Effect(Trace.Bubbles, middle, 1.6);
        // She comes up with the house behind her, and the sign lands in the snow at her side.
        var heap = middle.Facing(180).Shifted(1.2, 0, 0);
        var snow = Prop(Heap, heap).Hidden();
        // Gives the point on the circle where an arc begins: arc 0 at 270 degrees, arc 1 at 315,
        // and arc 8 back at the start. A groove is drawn from its own heading back over 45
        // degrees, so the groove of arc 0, facing 315, covers 270 to 315, exactly the piece she
        // has just skated.
        Spot Rim(int arc) => middle.Facing(270 + arc * 360.0 / Arcs).Ahead(Sawn);
        // The cues depend on each other's times. The hole opens at 4.6, as she begins to drop.
        // UnderTheIce hides her from 5.3, so she has to be shown again at 6.2, when the block is
        // hung on her and the sign is hung above the heap. The sign falls at 6.4 and lands at 6.7,
        // when it wobbles. The corrected board hangs 0.03 in front of the old one and widens from
        // almost nothing, which looks like a board turning round.
        return Film(
            9,
            At(0, Stands(Rim(0).Facing(0).Ahead(-1.4)), Plays("ice_glides"), Skates(Bone.LeftFoot), Skates(Bone.RightFoot)),
            At(
                0,
                Hide(shoal),
                Show(line, Scenes.Seasons.FineDay()),
                Wide(warning, middle.Around(0.9)).From(8, above: 9).Room(0.95),
                Walks(Rim(0), 0.9, null),
                Says("vorla_hum_1"),
                Hear("slip")
            ),
            At(
                0.9,
                [
                    .. Enumerable
                        .Range(0, Arcs)
                        .Select(arc =>
                            At(
                                arc * 0.17,
                                Walks(Rim(arc + 1), 0.16, null),
                                Burst(Trace.Crumbs, Rim(arc), 0.4, "EAF8FF"),
                                At(0.1, Show(Prop(Groove, middle.Facing(315 + arc * 360.0 / Arcs)).Hidden()))
                            )
                        ),
                ]
            ),
            At(0.9, Hear("zip")),
            At(2.3, Slides(middle, 0.25), Turns(0, 0), Plays("ice_pirouette"), Hear("whoosh_big")),
            At(2.33, Spins(Actor, 0, 720, 0, 0.7), Burst(Trace.Crumbs, middle, 0.8, "EAF8FF")),
            At(3.2, Medium(warning).From(4, above: 4)),
            At(3.9, Hear("ice_crack"), Shake(1.5), Says("vorla_hm")),
            At(4.35, Wide(warning).From(0, above: 12).Room(0.95)),
            At(
                4.6,
                Show(Changes(rink, PoolAnimationTrigger.BreakIceWithDameVorla, 0)),
                Slides(middle.Up(-1.1), 0.4).Eased(Ease.InQuad),
                Says("vorla_scream")
            ),
            At(4.8, Bang("splash_big", 6), Burst(Trace.Splash, middle, 1.8)),
            At(
                5.1,
                Slides(middle.Up(-2.6), 0.2),
                Insert(middle.Up(0.3).Around(0.95), sign.Up(0.7).Around(0.7)).From(0, above: 14),
                Show(bubbles)
            ),
            At(5.3, Show(UnderTheIce()), Hear("boing_small"), Wobbles(warning, 0.15, 0.3, 9)),
            At(5.6, Hide(line), Flies(warning, middle.Up(-1.9), 0.4, arc: 0.9, spin: 0), Spins(warning, 0, 0, 100, 0.4), Hear("whoosh")),
            At(5.95, Hear("splash"), Burst(Trace.Splash, middle, 1)),
            At(6.2, Show(Actor), Plays("ice_frozen"), Hangs(block, Actor), Hide(bubbles)),
            At(6.2, Hangs(Prop(SnowOnTheBun).Hidden(), Bone.Head), Show(snow), Hangs(warning, snow, (0, 1.9, 0), roll: -10)),
            At(6.2, Turns(heap.Yaw, 0), Slides(middle.Up(-0.05), 0.5).Eased(Ease.OutBack)),
            At(
                6.4,
                Hear("splash"),
                Hear("glass_clink"),
                Burst(Trace.Splash, middle, 1),
                Wide(block, warning).From(12, above: 6),
                Says("vorla_brr")
            ),
            At(6.4, Moves(warning, heap, 0.3).Eased(Ease.InQuad)),
            At(6.7, Moves(Actor, middle.Up(-0.2), 0.7), Wobbles(warning, 0.08, 0.5), Hear("thud_body", 0.5)),
            At(7.4, Moves(Actor, middle.Up(-0.1), 0.8)),
            At(7.5, CloseUp(block, warning).From(8, above: 4).Room(0.9), LooksAt(warning)),
            // Now the sign has to say "THICK ICE".
            At(8, Hangs(correction, warning, (0, 1.15, 0.03)), Grows(correction, new Vector3(0.02f, 1, 1), 0), Grows(correction, 1, 0.2)),
            At(8, Hear("door_creepy", 0.4), Hear("boing_small")),
            At(8.4, LooksAtCamera(), Says("vorla_sneeze"))
        );
    }

    /// <summary>The water closes over her, and a fish leaps for joy.</summary>
    static SceneObject UnderTheIce()
    {
        // Heights count from 2.6 below the middle of the ice. The fish starts 0.3 under that
        // point, peaks 0.8 above it at 0.28 seconds, and is 0.4 under it at 0.56, while it turns
        // from nose up to nose down. "Fish" has to match the name of the prop added below.
        const string Leap =
            "0 Fish at -.5 2.3 0 | .28 Fish at 0 3.4 0 out | .56 Fish at .5 2.2 0 in | 0 Fish turn -70 90 0 | .56 Fish turn 70 90 0";
        var deep = AroundHer(middle.Up(-2.6), new HideEnemy()).With(Prop(Fish, (-0.5, 2.3, 0), 1.8));
        deep.Add(new Animator { Rules = AnimatorRules.Read("Fish", "Leaps = leap", name => PartsClip.Read(name, Leap)), Enabled = false });
        return deep;
    }

    /// <summary>She takes no chances: a line runs from the sign to her skate. The line holds; the sign doesn't.</summary>
    static SceneObject Lifeline(SceneObject warning)
    {
        // The knot is a child of the sign, 0.4 up its post, so it goes wherever the sign goes. The
        // caller gets it back in order to show and hide the line.
        var knot = Group("Lifeline", (0, 0.4, 0)).Hidden();
        warning.With(knot);
        knot.Add(
            new DrawStringBetweenPoints
            {
                points = [knot, knot],
                material = rope,
                size = 0.03f,
            }
        );
        return knot;
    }

    /// <summary>
    /// He skates up to her warning sign, laughs, and breaks through the ice. He comes up wearing the sign, and now has time to read it.
    /// </summary>
    static Reel BreaksThrough(SceneObject warning, SceneObject shoal)
    {
        // One set of cracks is only a fan to one side. The second, turned by 170 degrees, sends
        // cracks out to the other side of his feet as well. The group is raised by 0.015 to keep
        // it clear of the surface.
        SceneObject child = TheChild(middle.Aside(-1.3)),
            cracks = Group("Under his feet", middle.Up(0.015), Prop(Cracks), Prop(Cracks, default(Spot).Turned(170))).Hidden(),
            board = Prop(Board, size: 0.56).Hidden(),
            reply = Prop(BackOfTheBoard, size: 0.56).Hidden(),
            passenger = Prop(Fish, size: 0.85).Hidden(),
            drip = Prop(Icicle).Hidden();
        // This film brings its own hole and sets no trigger on the rink. The sign is moved at once
        // to the rim of that hole, so that it is in the picture, and is hidden at 2.5, when he
        // comes up wearing a loose board instead. He sinks out of sight first, which covers the
        // change. The reply hangs 0.025 in front of the board and must grow to 0.56, the size of
        // the board, not to 1 as in her film.
        return Film(
            5.4,
            At(
                0,
                // Her fish are hidden, because they would leap about in front of the camera.
                Hide(shoal),
                Show(child, Scenes.Seasons.FineDay()),
                Moves(warning, middle.Shifted(0.86, 0, -0.3), 0),
                Plays("ice_dares").By(child),
                Slides(middle.Aside(-0.1), 0.9).By(child),
                Wide(warning).From(0, above: 10).By(child),
                Hear("slip")
            ),
            At(1.1, Show(cracks), Hear("ice_crack"), Shake(1.5)),
            At(1.9, Insert(middle.Shifted(0.3, 0.6, 0).Around(0.85)).From(0, above: 12)),
            At(1.95, Hide(cracks), Show(Prop(Hole, middle).Hidden()), Slides(middle.Up(-1.6), 0.22).By(child)),
            At(1.95, Bang("splash_big"), Burst(Trace.Splash, middle, 1.3), Spins(warning, 0, 0, 40, 0.3)),
            At(
                2.5,
                Hide(warning),
                Slides(middle.Up(-0.6), 0).By(child),
                At(0.05, Slides(middle.Up(-0.56), 0.2).By(child)),
                Plays("ice_reads").By(child),
                Frosted(0.38).By(child),
                Hangs(board, BoneOf(child, Bone.Chest), (0, 0.08, 0.2), pitch: -8, roll: 7),
                Reaches(Bone.RightHand, board, 0, (0.5, 0.04, 0.03)).By(child),
                Reaches(Bone.LeftHand, board, 0, (-0.5, 0.04, 0.03)).By(child),
                Hangs(passenger, BoneOf(child, Bone.Hair), On(0, 0.135, 0.02, 60)),
                Grows(passenger, 0.95, 0)
            ),
            At(
                2.5,
                CloseUp(board, BoneOf(child, Bone.Hair), passenger).From(-20, above: 7).Room(0.98).By(child),
                Wobbles(board, 0.12, 0.6),
                Hear("splash"),
                Hear("kid_ouch")
            ),
            At(3.2, Wobbles(passenger, 0.25, 2, 4), Spins(passenger, 0, -50, 0, 0.3), Hear("boing_small")),
            // The back of the sign says "TOLD YOU".
            At(4, Hangs(reply, BoneOf(child, Bone.Chest), (0, 0.08, 0.225), pitch: -8, roll: 7), Hear("door_creepy", 0.4)),
            At(4, Grows(reply, new Vector3(0.02f, 0.56f, 0.56f), 0), Grows(reply, 0.56, 0.2), Hear("boing_small")),
            At(4.5, LooksAtCamera().By(child)),
            // His nose runs until the drip freezes.
            At(4.6, Hangs(drip, BoneOf(child, Bone.Head), (0, 0.14, 0.22)), Pops(drip, 0.6, 0.2), Hear("glass_clink", 0.5)),
            At(4.95, Plays("ice_finds_icicle").By(child), LooksAway().By(child), Hear("slide_whistle", 0.4))
        );
    }
}
