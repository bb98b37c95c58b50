/*
 * Builds a level in which the player lights three fires against the clock, and stages the films
 * that end it. `Build` makes one fire and one deed for each entry of `piles`, so `piles`, `fires`
 * and `lit` share their indexes. The first flame starts the visit `inTime`, which loses with
 * `PutsItOut`; once all three burn, that visit is called off and `blasts` wins with `TakesOff`. If
 * her day runs out first, `MarksThem` plays. The films work on the same fire objects that the
 * deeds light. `FoamAllOver` is a template of its own, timed to match `TakesOff`.
 */
using Content.Gags;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>
/// He burns three piles of homework beside a sleeping watchman. Her fire extinguisher is stronger than she is.
/// </summary>
static partial class FireHazard
{
    /// <summary>Seconds from the first flame until she smells it.</summary>
    const double Grace = 22;

    /// <summary>Seconds into the last film at which the extinguisher has flown her back to the fire.</summary>
    const double Back = 5.5;

    /// <summary>
    /// Index 1 has to stay the pile on the desk: `TakesOff` spares `fires[1]` and sets its big
    /// flame over `piles[1]`, and the steps in `Build` describe the places by index. The keys must
    /// differ, because each spot asks for its own.
    /// </summary>
    static readonly (string Says, string Pile, int Key)[] piles =
    [
        ("Light the essays", "grading/paperpile2", 48),
        ("Light the sums", "grading/paperpile1", 50),
        ("Light the dictations", "grading/paperpile3", 52),
    ];

    /// <summary>Pools of foam round her feet and round the fire.</summary>
    static readonly (Spot At, double Size)[] pools =
    [
        (On(11.1, 0, 10.95), 1.3),
        (On(11.5, 0, 10.4, 80), 1.2),
        (On(12.75, 0.8, 11.1, 30), 0.65),
        (On(12.95, 0.8, 10.4, 120), 0.7),
    ];

    /// <summary>Foam that slides down her clothes.</summary>
    static readonly (Action<MeshBuilder> Shape, Bone On, Spot At, double Size, double Pitch)[] onHer =
    [
        (TraceLooks.FoamPool, Bone.Chest, (-0.05, 0.14, -0.02), 0.42, 0),
        (TraceLooks.FoamDab, Bone.LeftArm, On(-0.1, -0.1, 0.03, 320), 0.3, 90),
        (TraceLooks.FoamSplat, Bone.Spine, On(-0.1, 0.03, -0.03, 260), 0.26, 90),
        (TraceLooks.FoamSplat, Bone.Hips, On(-0.15, -0.1, 0.12, 310), 0.36, 90),
    ];

    /// <summary>
    /// Both visits and the end of her day lead to `doorway`. `aims` and `empties` are only about
    /// 0.16 apart, so that in `TakesOff` she seems to land where she took off.
    /// </summary>
    static readonly Spot doorway = On(10.7, 0, 10.8, 90),
        aims = On(11.2, 0, 10.75, 95),
        empties = On(11.35, 0, 10.7, 95),
        post = On(10.7, 0, 11.9, 130),
        warmer = On(12.2, 0, 11.9, 200);

    [Template("Levels/Ep4_FireHazard")]
    static SceneObject Build()
    {
        var matches = Tool("Take the matches", Prop(MATCH_BOX, On("kitchen/table").Shifted(-0.45, 0.01, 0.15), 2.5), piles[0].Key);
        // Each pile of homework can be lit only with a key of its own. The matches serve as all three keys.
        var inHand = InHand(MATCH_BOX);
        matches.ThenHolds(inHand).OrHasHisOwn(MATCH_BOX);
        // Skips the first pile, whose key 48 comes with the tool itself. Taking the matches then
        // adds 50 and 52.
        foreach (var pile in piles[1..])
            matches.Done.Add(new AddKeyForDoorOpen { keyId = pile.Key });

        // `Select` is lazy, so without `ToArray` each pass over the fires would build new ones,
        // and the films would hide or foam objects that the deeds had not lit.
        var fires = piles.Select(pile => Fire(On(pile.Pile).Up(0.28))).ToArray();
        var lit = piles.Select((pile, i) => Lights(matches, pile, fires[i])).ToArray();
        var watchman = new Watchman(post);

        var blasts = SheComes(doorway, Enemy_States.UsingFireExtinguisher).SetsOutAfter(3).Blindly().Wins(TakesOff(fires, watchman.Body));
        blasts.OnArrival(0, new SceneObject("Foam all over")).It.hasGenericEndCinematics = true;
        // The 22 seconds run from the moment `first` starts this visit, not from the start of the
        // level.
        var inTime = SheComes(doorway, Enemy_States.UsingFireExtinguisher)
            .SetsOutAfter(Grace)
            .Loses(PutsItOut(fires, watchman.Body), "Too slow!", "Three piles in one go, or you are the snowman");
        // A deed with no button of its own. Whichever pile is lit calls `first.Done`, so beginning
        // with the sums starts her clock just as the essays do.
        var first = new Deed(new("First fire")).Then(inTime).Then(1.5, watchman.CrawlsTo(warmer));
        foreach (var each in lit)
            each.Then(first.Done);
        // Hiding `inTime` calls off the losing visit. Say the last pile catches 20 seconds after
        // the first: she sets out to win at 23, but without this the losing visit would have set
        // out at 22.
        var all = AllOf(lit).Then(blasts).Hides(inTime, watchman.Ears, inHand);

        var door = LockedRoom(Door.Grading);
        // Her day allows 90 and then 30 before she heads for the doorway, and `unless: blasts`
        // keeps that from spoiling a win. `parts` takes what no step holds, such as the deed
        // `all`.
        return Level(
            "Ep4_FireHazard",
            playerAt: Start.Drive,
            herDay:
            [
                Does(DoExercise1).For(90),
                Does(SitAndReadNewspaper5).For(30),
                TooLate(
                    Does(Enemy_States.Work, doorway, 10),
                    MarksThem(fires),
                    unless: blasts,
                    "What doesn't burn has to be done. Light it while she exercises"
                ),
            ],
            opening: Film(
                5,
                At(0, Wide().From(30)),
                At(1.8, Insert(On(piles[1].Pile).Turned(-100).Around(0.7)).From(0, above: 12)),
                At(3.2, Insert(post.Up(0.55).Around(0.55)).From(0, above: 12), Hear("pudrick_snore"))
            ),
            comesLookingAfter: 600,
            steps:
            [
                new("Take the matches", "the kitchen, on the table", matches),
                new("Crouch, and open the grading room", "the hall, by the back door", door) { IsOnTheWay = true },
                new("Crouch past Pudrick, and light the essays", "the grading room, on the floor beside the door", lit[0]),
                new("Quickly, light the sums", "the grading room, on the desk", lit[1]),
                new("Quickly, light the dictations", "the grading room, behind the desk", lit[2]),
                Watches("Watch her put it out", "the grading room"),
            ],
            parts: [watchman.Body, all, .. piles.Select(pile => Prop(Homework, pile.Pile))]
        );
    }

    static Deed Lights(Deed matches, (string Says, string Pile, int Key) pile, SceneObject fire)
    {
        // Measured from the floor under the pile, so that piles on the floor and on the desk get
        // their spots at the same height.
        var spot = PaperSpot(matches, pile.Says, On(pile.Pile).Floor.Up(0.7), fire);
        // Must match a key that `Build` hands out with the matches: the sums, for example, need
        // 50.
        spot.It.DependencyObjectId = pile.Key;
        // A smaller radius, so that only one pile of homework at a time shows its button.
        ((SphereCollider)spot.It.objCol!).Radius = 0.85f;
        return spot.Sounds("match");
    }

    static SceneObject Fire(Spot at)
    {
        var fire = Standing(Effect(Trace.Fire, at, 1.3)).Shown();
        // Each fire glows only a little, because three of them would turn the room red.
        fire.Get<Gleam>()!.Strength = 0.15f;
        // The smoke becomes the fire's last child, because `TempTrukeyFireOff` only puts out the first two.
        var smoke = fire.Child(0);
        // Detached before the loop, so that `AllInChildren` no longer meets it: the flames shrink
        // to nothing as they age, while the smoke keeps its own final size.
        smoke.Detach();
        foreach (var flames in fire.AllInChildren<Particles>())
            flames.EndSize = 0;
        return fire.With(smoke).Loops("fire");
    }

    /// <summary>Makes the flames lick up from the paper without flying off.</summary>
    static SceneObject Standing(SceneObject fire)
    {
        foreach (var flames in fire.AllInChildren<Particles>().Where(specks => specks.Stretch > 0))
        {
            // Speed, area and rate are multiplied, so run this once per effect: a second pass
            // would leave the speed at 0.22 × 0.22, about 0.05 of what it was. `Spread` and
            // `Stretch` are simply set.
            flames.Speed *= 0.22f;
            flames.Spread = 3;
            flames.Stretch = 2.8f;
            flames.Area *= 0.55f;
            flames.Rate *= 1.3f;
        }
        return fire;
    }

    /// <summary>
    /// The extinguisher takes off with her, and its foam hits the whole house. Only the fire that she aims at gets none.
    /// </summary>
    static Reel TakesOff(SceneObject[] fires, SceneObject pudrick)
    {
        var onDesk = fires[1];
        // The props stay hidden until their cues. `foam` gathers the foam for the other two fires
        // and the pools under one object, so that a single `Show` at `Back` brings it all on.
        SceneObject can = Prop(Extinguisher).Hidden(),
            rocket = Prop(Rocket).Hidden(),
            jet = FoamJet(-25, speed: 1.7f),
            drop = Prop(Drop).Hidden(),
            roars = Standing(Effect(Trace.Fire, On(piles[1].Pile).Up(0.55), 1.5)),
            foam = Group(
                    "Foam",
                    default,
                    [
                        .. fires.Where(fire => fire != onDesk).Select(fire => Effect(Trace.Foam, fire.LocalPosition).Shown()),
                        .. pools.Select(pool => Prop(TraceLooks.FoamPool, pool.At, pool.Size)),
                    ]
                )
                .Hidden();
        roars.Get<Gleam>()!.Strength = 0.3f;
        // Relies on the order of children that `Fire` sets up, with the smoke last. Both of these
        // fires refer to the one shared `foam`.
        foreach (var fire in fires.Where(fire => fire != onDesk))
            fire.Add(
                new TempTrukeyFireOff
                {
                    ReferOBJ = foam,
                    PrticleObject = fire,
                    particleValue = 0.4f,
                }
            );
        // Points that she flies through. In the room a leg starts every 0.5 seconds from 2.6 and
        // lasts 0.45, so the third ends at 4.05, before the cut at 4.1. In the hall the legs start
        // at 4.15, 4.58 and 5.01 and last 0.4, so she is done at 5.41, before `Back` at 5.5.
        // Another point would overrun the next shot.
        Spot[] inTheRoom = [(11.2, 0.3, 11), (11.2, 0.9, 11.2), (11.2, 0.5, 11.45)],
            inTheHall = [(8.6, 0.4, 10.9), (8.1, 0.45, 10.9), (7.55, 0.4, 10.9)];
        // She aims until 2.6, rides until `Back`, and empties the can until 9.4. The can is hidden
        // while the rocket takes its place in her hands, so it has to be hung there a second time,
        // by `Holds(can).After(Back)`.
        return Film(
            9.4,
            [
                At(0, Hide(pudrick), Stands(aims), Plays("fire_aims"), Wide(onDesk).From(55, above: 4), Says("vorla_gasp")),
                Holds(can),
                At(0, Moves(onDesk, On(piles[1].Pile).Up(0.48), 0)),
                At(0, Acts(Door.Grading.InHouse(), "0 Hinge/Leaf turn 0 90 0 | .1 Hinge/Leaf turn 0 90 0")),
                At(1.2, Hear("spray_puff"), Burst(Trace.Dust, aims.Shifted(0.1, 1.25, 0.65), 0.15, Color.White)),
                At(1.6, Medium().From(40, above: 6), Says("vorla_hm"), Wobbles(can, 0.2, 1, 7), Hear("boil")),
                At(
                    2.6,
                    Hide(can),
                    Hangs(rocket, Actor, (0, 0.5, 0.6), pitch: -90),
                    Hangs(jet, rocket, (0, 0.92, -0.07)),
                    Bang("rocket"),
                    Plays("fire_rides")
                ),
                At(
                    2.6,
                    Reaches(Bone.LeftHand, rocket, 0.1, (-0.1, 0.12, 0.1)),
                    Reaches(Bone.RightHand, rocket, 0.1, (0.1, 0.12, 0.1)),
                    Hear("vorla_scream_long")
                ),
                At(2.6, Wide(On(11.5, 1.6, 10.8).Around(0.8)).From(15, above: 4), LooksAtCamera()),
                .. inTheRoom.Select((to, i) => At(2.6 + i * 0.5, Walks(to, 0.45, null))),
                At(
                    4.1,
                    Shuts(Door.Back),
                    Shuts(Door.Study),
                    Stands(On(9.3, 0.4, 10.8, 270)),
                    Wide(rocket, jet).From(70, above: 2),
                    LooksAtCamera(),
                    Hear("whoosh_big")
                ),
                .. inTheHall.Select((to, i) => At(4.15 + i * 0.43, Walks(to, 0.4, null))),
                // She is back where she began, covered in foam.
                At(Back, Hide(rocket), Show(foam), Stands(empties), LooksAway(), Plays("fire_empties"), Bang("splat")),
                // The door is opened wide, because her bun would be lost against its dark wood.
                At(Back, Acts(Door.Grading.InHouse(), "0 Hinge/Leaf turn 0 -165 0 | 4 Hinge/Leaf turn 0 -165 0")),
                At(Back, Hangs(Effect(Trace.Foam, default, 0.5), Bone.Head, (0, 0.56, -0.03))),
                At(Back, [.. onHer.Select(foam => Hangs(Prop(foam.Shape, size: foam.Size).Hidden(), foam.On, foam.At, foam.Pitch))]),
                At(Back, Wide(can, onDesk).From(-60, above: 8)),
                Holds(can).After(Back),
                At(
                    6.6,
                    CloseUp(can, On(12.5, 1.4, 10.6).Around(0.3)).From(-72, above: 0).Room(0.95),
                    Wobbles(can, 0.2, 0.6, 6),
                    Hear("spray_puff")
                ),
                At(7.4, Hangs(drop, can, (0, 0.53, 0.29)), Grows(drop, 0.1, 0), Grows(drop, 0.5, 1)),
                At(8.3, Show(roars), Hear("poof"), LooksAtCamera(), Wobbles(drop, 0.25, 0.9, 3), Hear("drip")),
            ]
        );
    }

    /// <summary>A jet of foam in fat flakes.</summary>
    static SceneObject FoamJet(float pitch, float speed)
    {
        // The slant sits on the nozzle inside, so the group around it can be hung from a rocket or
        // a can without losing it.
        var nozzle = new SceneObject("Nozzle") { LocalAngles = new(pitch, 0, 0) };
        // At 30 puffs a second that live for 0.6 seconds, about 18 are in the air at once.
        nozzle.Add(Specks.Puffs(Color.White, rate: 30, speed, spread: 5, life: 0.6f, 0.07f, 0.3f));
        return Group("Foam jet", default, nozzle).Hidden();
    }

    /// <summary>She holds the extinguisher in both hands, with its nozzle pointing forwards.</summary>
    static Cue Holds(SceneObject can) =>
        At(
            0,
            Hangs(can, Actor, (0.1, 0.7, 0.36)),
            Reaches(Bone.RightHand, can, 0, (0.1, 0.6, 0)),
            Reaches(Bone.LeftHand, can, 0, (-0.14, 0.3, 0))
        );

    /// <summary>The foam that ends up on the walls.</summary>
    [Template("EndCinematics/Ep4Lvl4Success")]
    static SceneObject FoamAllOver()
    {
        // The walls come from the house's plan, so a splash follows its wall if the plan changes.
        // The heights and the places along the walls are fixed.
        HouseParts.RoomPlan room = HouseParts.Plan.Grading,
            hall = HouseParts.Plan.Hall;
        // Placed so that no shot shows the same splash of foam twice.
        (Action<MeshBuilder> Shape, Spot At, double Size)[] hit =
        [
            (TraceLooks.FoamDab, On(room.InnerWest, 1.9, 11.85, 90), 1.1),
            (TraceLooks.FoamSmear, On(11.2, 2.1, room.InnerNorth, 180), 1.15),
            (TraceLooks.FoamSplat, On(room.InnerWest, 2.15, 9.55, 90), 1.05),
            (TraceLooks.FoamSmear, On(hall.InnerEast, 1.4, 9.5, 270), 0.9),
            (TraceLooks.FoamSplat, On(9, 1.8, hall.InnerSouth), 0.8),
            (TraceLooks.FoamDab, On(6.7, 1.8, hall.InnerSouth), 0.9),
            (TraceLooks.FoamBurst, On(hall.InnerWest, 1.9, 9.85, 90), 1.1),
        ];
        // The list order sets the timing. On the clock of `TakesOff`, the three splashes in the
        // room land at 3, 3.31 and 3.62, while she flies about in there, and the four in the hall
        // from 3.93 to 4.86, around her ride through it.
        var film = Film(
                Back,
                [.. hit.Select((foam, i) => At(3 + i * 0.31, Clings(Prop(foam.Shape, foam.At).Tipped(90).Hidden(), foam.Size)))]
            )
            .Build("Foam all over");
        // Nobody plays in this film, so its own object serves as the actor.
        film.actor = film.Object;
        return film.Object;
    }

    /// <summary>The foam hits the wall, and its lumps creep down.</summary>
    static Cue Clings(SceneObject foam, double size) =>
        At(0, Pops(foam, size), At(0.3, Grows(foam, new Vector3(1, 1, 1.2f) * (float)size, 2.2)));

    /// <summary>
    /// The film for a lost level: she sprays for 2.8 seconds, then `HePays` shows the child covered
    /// in foam. Foam lands on pile i as `fires[i]` is hidden, at 0.5, 0.9 and 1.3.
    /// </summary>
    static Reel PutsItOut(SceneObject[] fires, SceneObject pudrick)
    {
        // She sprays foam at everything, whether it burns or not.
        var can = Prop(Extinguisher).Hidden();
        var jet = FoamJet(80, speed: 3.4f);
        // Hung on his head at (0, 0.42, -0.04) and later slid down from those same numbers. Change
        // both together, or the hat will jump before it slips.
        var cap = Effect(Trace.Foam, default, 0.5);
        var foamed = On(11.85, 0, 10.4, 110);
        // Her sweep fills the shot: she turns to 40 in 0.8 seconds, then to 150 in another 1.2.
        // That makes 2, when her left hand lets go and the camera cuts.
        return Film(
                2.8,
                [
                    At(
                        0,
                        Stands(aims),
                        Hangs(can, Actor, (0.1, 0.7, 0.36)),
                        Reaches(Bone.RightHand, can, 0, (0.1, 0.6, 0.07)),
                        Plays("hose")
                    ),
                    At(0, Reaches(Bone.LeftHand, can, 0, (-0.14, 0.3, 0)), LetsGo(Bone.LeftHand).After(2)),
                    At(0, Wide(can).From(50), Hangs(jet, can, (0, 0.55, 0.25)), Hear("spray"), Turns(40, 0.8), At(0.8, Turns(150, 1.2))),
                    .. piles.Select(
                        (pile, i) =>
                            At(0.5 + i * 0.4, Pops(Effect(Trace.Foam, On(pile.Pile).Up(0.32)), 0.8), Hide(fires[i]), Hear("splat", 0.6))
                    ),
                    At(2, Medium(can).From(20), Plays("smug"), LooksAtCamera(), Says("vorla_laugh_mean")),
                ]
            )
            .Then(
                HePays(
                    foamed,
                    "fire_snowman",
                    child =>
                        At(
                            0,
                            Hide(jet),
                            Stands(On(11.15, 0, 10.85, 105)),
                            Hangs(Effect(Trace.Foam, default, 1.35), child, (0, 0.2, 0)),
                            Hangs(Effect(Trace.Foam, default, 0.95), BoneOf(child, Bone.Chest), (0, -0.08, 0)),
                            Hangs(Prop(Carrot).Hidden(), BoneOf(child, Bone.Head), (0, 0.125, 0.2)),
                            Hangs(Prop(Buttons).Hidden(), BoneOf(child, Bone.Chest)),
                            Hangs(cap, BoneOf(child, Bone.Head), (0, 0.42, -0.04)),
                            Medium(On(11.15, 1.98, 10.85).Around(0.14), foamed.Up(0.25).Around(0.3)).From(45, above: 8).By(child),
                            Bang("splat"),
                            At(
                                1,
                                SheLeaves,
                                Hide(pudrick),
                                CloseUp(BoneOf(child, Bone.Hair), foamed.Up(0.5).Around(0.3)).From(-14, above: 4).Room(0.86).By(child)
                            ),
                            // She gets a hat of foam, which slips.
                            At(2, Acts(cap, "0 . at 0 .42 -.04 | .3 . at .04 .29 .06 back"), Hear("squeak_toy"), Shake(1.5))
                        )
                )
            );
    }

    /// <summary>
    /// She is back before his match has touched the first sheet. She makes him write lines, and he sets her bun alight.
    /// </summary>
    static Reel MarksThem(SceneObject[] fires)
    {
        // The blackboard scene is laid out from here. The child stands 0.6 above the floor because
        // two piles of homework lie under him, the upper one raised by 0.3, so these heights
        // belong together.
        var board = On("grading/blackboard");
        Spot caught = On(12.2, 0, 11.55, 200),
            writes = board.Floor.Shifted(-0.7, 0.6, 0.34);
        // The match and its flame serve twice: gone by 2.6, they return at 4.1 in his other hand.
        // `candle` is separate, because it stays on her bun after the match is hidden at 4.7.
        SceneObject child = TheChild(caught),
            match = Prop(Match, size: 1.5).Hidden(),
            flame = Effect(Trace.Fire, default, 0.2),
            candle = Effect(Trace.Fire, default, 0.7),
            chalk = Prop(Chalk, board.Shifted(-0.35, -0.21, 0.1).Turned(70)).Hidden();
        // Keeps the glow of the small flames from turning the room red.
        flame.Get<Gleam>()!.Strength = candle.Get<Gleam>()!.Strength = 0.2f;
        Role head = BoneOf(child, Bone.Head),
            hair = BoneOf(child, Bone.Hair);
        // The cues at 2.6 move both people, the props and the camera to the blackboard, so they
        // have to shift together. `By(child)` gives a cue to him; without it, she plays it. The
        // fires are hidden first, since he may have lit some before she came.
        return Film(
            6,
            At(0, Hide([.. fires.Select(fire => (Role)fire)]), Show(child), Plays("fire_strikes").By(child), Hear("match")),
            At(0, Hangs(match, child, (0.3, 0.84, 0.28)), Hangs(flame, match, (0, 0.17, 0))),
            At(0, Reaches(Bone.RightHand, match, 0).By(child)),
            At(0, Stands(caught.Shifted(0.5, 0, -0.3).Turned(-22)), Plays("fire_looms"), CloseUp(head, hair, match).From(8, above: 4)),
            At(1.4, Plays("fire_blows"), Hear("spray_puff")),
            At(1.7, Hide(flame), Burst(Trace.Dust, caught.Shifted(0.25, 0.95, 0.45), 0.2, "8A8698"), Plays("fire_put_out").By(child)),
            At(2.6, Hide(match), Show(Prop(Lines, board.Ahead(0.05)).Hidden()), Stands(writes).By(child), Plays("fire_writes").By(child)),
            At(2.6, Show(chalk), Reaches(Bone.RightHand, chalk, 0).By(child), Dusted(Color.White, 0.35).By(child), Hear("scribble")),
            At(
                2.6,
                // He stands on piles of homework, to reach the blackboard.
                Show(Prop(Homework, writes.Floor, 1.05).Hidden(), Prop(Homework, writes.Floor.Up(0.3).Turned(20), 1.05).Hidden()),
                Stands(board.Floor.Shifted(-1.4, 0, 0.42).Turned(30)),
                Plays("fire_dictates")
            ),
            At(
                2.6,
                CloseUp(head, hair, BoneOf(child, Bone.Spine), Bone.LeftHand, board.Shifted(0.4, 0, 0).Around(0.5)).From(-24, above: 0),
                Says("vorla_laugh_mean")
            ),
            At(3.6, Hear("scribble")),
            // He still has a second match.
            At(4.1, Hangs(match, child, (-0.3, 0.98, 0.2), roll: 30), Show(flame), Hear("match")),
            At(4.1, Reaches(Bone.LeftHand, match, 0.1).By(child), Plays("fire_cheeky").By(child)),
            // He has lit her bun like a candle, and she hasn't noticed yet.
            At(4.7, Hide(match), LetsGo(Bone.LeftHand).By(child), Hangs(candle, Bone.Head, (0, 0.56, -0.03)), Pops(candle), Hear("poof")),
            At(
                4.7,
                CloseUp(head, hair, chalk, writes.Floor.Shifted(-0.7, 2.3, 0).Around(0.2)).From(-16, above: 0).Room(0.95),
                LooksAtCamera().By(child),
                HearChild("giggle")
            ),
            At(5.45, Plays("fire_smells"), Says("vorla_gasp"))
        );
    }
}
