using Content.Gags;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;

namespace Content.Levels;

/// <summary>She walks in her sleep, and never where you expect her. There is one of her gold coins on each floor.</summary>
static partial class Sleepwalker
{
    /// <summary>The top of the springboard, facing north over the water.</summary>
    static readonly Spot board = On(7, 0.49, -8.9),
        bottom = On(7, -1.22, -5.7);

    [Template("Levels/Ep5Lvl1Bot")]
    static SceneObject Build()
    {
        SceneObject[] coins = [Coin((4.2, -2.3, 16)), Coin((14.6, 0.9, 13.6)), Coin((3.6, 4.1, 20.6))];
        Deed below = Takes(coins[0], "Take the cellar coin"),
            inside = Takes(coins[1], "Take the coin on the ground floor"),
            above = Takes(coins[2], "Take the coin upstairs");
        var cap = Prop(StockProps.Nightcap).With(Effect(Trace.Sleep, (0.2, 0.1, 0.1)).Shown()).Hidden();
        var leaves = ReachTheGate().After(AllOf(below, inside, above)).Then(Won(OffTheDeepEnd(cap)));

        var leaveWaits = LeaveWaits(above);
        var level = Level(
            "Ep5Lvl1Bot",
            playerAt: Start.Street,
            herDay: [Does(Enemy_States.Idle, On(7.3, 0, 13), 1)],
            season: GameSeasonType.Rainy,
            comesLookingAfter: 600,
            steps:
            [
                new("Take the cellar coin", "the cellar, by a school desk", below) { KnowsPlace = true },
                new("Take the coin on the ground floor", "the dining room, beside the fern", inside),
                new("Take the coin upstairs", "her bedroom, above the rug", leaveWaits),
                new("Leave by the gate", "the front garden", leaves) { KnowsPlace = true },
            ],
            parts:
            [
                RadarFor(
                    Stickers.Coin,
                    coins,
                    told: ("The radar shows her coins, and her if near. Get in her way, and she wakes up!", new(8, 0, 33))
                ),
                Pictured((3.6, 4.1, 20.6), "Her coins", 0.5f),
                Wanders(cap, coins[1]),
            ]
        );
        var data = level.Get<LevelData>()!;
        data.isBotMode = true;
        data.EnemySpeed = 1.5f;
        data.DistanceFromPlayerForRandomMovement = 10;
        data.enemyTasksInLevels = [];
        return level;
    }

    /// <summary>
    /// The upstairs coin calls up the last instruction. If he hasn't taken the other two coins yet, that instruction waits until he has.
    /// </summary>
    static Deed LeaveWaits(Deed above)
    {
        const int Above = 2,
            Leave = 3;
        var queue = new SceneObject("Instructions").Add(
            new ContextsQueue { contextEntities = [new() { ContextIndex = Leave, backLogDependencyHints = [Above] }] }
        );
        above.Calls(Call.To(queue, q => q.RevealInstruction(Leave)));
        var taken = new Deed(queue.Object.With(above)) { Guide = above.Guide, Parts = [above] };
        above.Then(taken.Done);
        return taken;
    }

    static SceneObject Coin(Spot at)
    {
        var disc = Prop(Disc);
        disc.Add(new Rotate { rotateAngle = Vector3.UnitY, speed = 120 });
        return Group("Gold coin", at, disc).Marked(Stickers.Coin);
    }

    static Deed Takes(SceneObject coin, string says)
    {
        var taken = Tool(says, coin, key: -1).Sounds("coin");
        taken.Object.Add<ObjectInteraction>();
        return taken;
    }

    /// <summary>
    /// She has no tasks, only a place to walk to, which moves on whenever she gets there.
    /// So the usual opening shot can't show her, and the level has its own.
    /// </summary>
    static SceneObject Wanders(SceneObject cap, SceneObject coin)
    {
        var place = Volume("Wherever she dreams of", (7.3, 0, 22), new(1, 2, 1));
        place.Tag = Constant.TAG.WayPoint;
        var walk = Group("Sleepwalk", default, place);
        walk.Add(new FirstWayPoint { place = place.Add(new WayPoint { animationOnReachNavigationPoint = Enemy_States.Walk }) });
        var opening = Film(
            4.4,
            At(0, Wide().From(25).Travels(), Says("vorla_snore")),
            At(1.6, Medium().From(35).Room(1.2).Travels()),
            At(3, Insert(coin).Room(1.8))
        );
        var habit = walk.Add(new Sleepwalks { Opening = opening.On(new OpeningShot(), "Opening shot"), Cap = cap });
        habit.Opening.onEnd = new(Call.To(habit, it => it.EndOpening()));
        return walk;
    }

    /// <summary>
    /// He dangles the third coin in front of her on a fishing line.
    /// She sleepwalks after it: along the springboard, out into the air, and down. Now she is awake, and pulls at the line.
    /// </summary>
    static Reel OffTheDeepEnd(SceneObject cap)
    {
        var child = TheChild(board.Ahead(-0.15));
        SceneObject rod = Prop(Rod, board.Ahead(-0.15)).With(Prop(Disc, On(0.1, 1.72, 2.15, 70), 0.9)).Hidden(),
            frog = Prop(Frog, (0, 0.03, 0), 1.15),
            pad = Prop(LilyPad, bottom.Shifted(0.85, 1.09, 0).Facing(20), 1.15).With(frog).Hidden(),
            bait = Prop(Disc, bottom.Shifted(0.05, 1.72, 0.62).Facing(20), 0.8),
            line = Group("Bait", default, Prop(LongRod, board.Ahead(1.6)), bait).Hidden(),
            earned = Prop(Disc, bottom.Shifted(-0.44, 1.62, 0.3).Facing(34), 0.85).Hidden();
        var surfaces = bottom.Shifted(0.8, 0.66, 0.05).Facing(32);
        // It stops raining for the film.
        var brighter = new SceneObject("Brighter").Hidden().Add(new Sky { Daylight = new(1.05f, 1, 1), Sunshine = 0.75f });
        return Film(
            8.4,
            At(
                0,
                Show(brighter.Object, child, cap.Child(0), rod),
                Stands(board.Ahead(0.9)),
                Plays("sleepwalk"),
                Plays("sleepwalk_angles").By(child)
            ),
            At(0, Wide(child, rod).From(70, above: 6).Room(0.92).Travels(), Says("vorla_snore"), Hear("coins")),
            At(0.02, Sticks(rod, child), Slides(board.Ahead(2.05), 2.9).By(child), Slides(board.Ahead(3.1), 2.9)),
            At(
                2.9,
                Wide(child).From(65, above: 6),
                Plays("sleepwalk_rod").By(child),
                Plays("sleepwalk_finds_air"),
                Hide(cap.Child(0)),
                Says("vorla_hm")
            ),
            At(3.8, Hear("fall_whistle"), Slides(bottom.Up(-0.9), 0.45).Eased(Ease.InQuad), Says("vorla_scream")),
            At(4.05, Bang("splash_big", 5), Burst(Trace.Splash, bottom.Up(1.1), 1.9), Burst(Trace.Dust, bottom.Up(1.2), 1.4, "DFF4FF")),
            At(
                4.15,
                Hide(cap),
                Show(Prop(StockProps.Nightcap, bottom.Shifted(-1, 1.1, 0.1)).Tipped(-75, 20).Hidden()),
                Insert(bottom.Up(1.6).Around(1.1)).From(30, above: 14),
                Show(Prop(Ripples, bottom.Up(1.075), 1.3).Hidden()),
                Plays("child_laugh").By(child),
                Hide(rod),
                Stands(board.Ahead(1.6)).By(child)
            ),
            At(5, Plays("sleepwalk_wakes"), Hangs(Prop(WaterLily).Hidden(), Bone.Head), Show(pad), Drenched(0.6)),
            At(5, Slides(bottom.Up(0.1), 0.35).Eased(Ease.OutBack), Hear("splash"), Wears(Trace.Sweat, 1.2), Says("vorla_gasp")),
            // He still holds out the coin, and he is still laughing.
            At(5.2, Medium(pad, child).From(42, above: 6), Show(line), Plays("sleepwalk_teases").By(child), Wobbles(bait, 0.1, 1, 2)),
            At(5.6, Reaches(Bone.RightHand, bait, 0.25, (0, -0.1, 0)), LooksAt(bait), Says("vorla_hm")),
            At(6.1, Plays("sleepwalk_yanks"), LetsGo(Bone.RightHand), Hide(line), Hear("whoosh_big")),
            At(6.1, Plays("sleepwalk_bites").By(child), Flies(child, surfaces.Up(-1), 0.6, arc: 1.3, spin: 360), HearChild("scream")),
            At(6.65, Bang("splash_big", 4), Burst(Trace.Splash, surfaces.Up(0.45), 0.9)),
            // She has caught the coin, and he has caught a frog.
            At(7.1, Stands(surfaces).By(child), Plays("sleepwalk_fished").By(child), Drenched(0.7).By(child)),
            At(7.1, Hangs(pad, BoneOf(child, Bone.Head), (0, 0.31, 0)), Wobbles(frog, 0.3, 0.8), Hear("whoopee", 0.6)),
            At(7.1, Show(earned), Plays("sleepwalk_earns"), Reaches(Bone.LeftHand, earned, 0, (0, -0.14, -0.02)), LooksAtCamera()),
            At(7.1, CloseUp(pad, BoneOf(child, Bone.Head), earned).From(34, above: 4), Hear("coin"))
        );
    }

    /// <summary>
    /// She walks with her arms out and her eyes shut, and wakes only if she almost walks into him. He can sneak past her.
    /// </summary>
    sealed class Sleepwalks : Component
    {
        [Required]
        public Punchline Opening = null!;

        [Required]
        public SceneObject Cap = null!;

        /// While she sleeps, she notices only what is right in front of her.
        static readonly (Vector3 Center, Vector3 Size) arms = (new(0, 0, 1), new(1.4f, 2.6f, 2));

        /// She turns aside to walk round him at this distance in metres, so she wakes only if he steps into her path.
        const float LeavesHimRoom = 3,
            JustBeforeTheGate = 37.5f;

        bool isAsleep,
            isCalm;
        (Vector3 Center, Vector3 Size) awake;

        static NeighbourController Her => GameManager.Instance!.neighbourController;
        static BoxCollider Sight => Her.alert.lineOfSight.Get<BoxCollider>()!;

        protected override void OnStart()
        {
            awake = (Sight.Center, Sight.Size);
            // The cap isn't a `Trace`, because she wipes traces off as soon as she wakes.
            Cap.SetParent(Role.Mount(Her.Object.InChildren<Figure>()!, Bone.Head));
            Cap.LocalPosition = new(0, 0.24f, -0.02f);
            Cap.LocalAngles = default;
            Cap.Active = true;
            Her.wayPointMovement.passesHimAt = LeavesHimRoom;
            // She stays out of the street, so that he can first watch her from there.
            Her.wayPointMovement.wandersUpTo = JustBeforeTheGate;
            Her.wayPointMovement.EnlargeCamera();
            Opening.Object.Active = true;
        }

        public void EndOpening()
        {
            if (Her.wayPointMovement is { isCameraEnlarged: true } route)
                route.ReduceCamera();
        }

        protected override void OnFrame()
        {
            if (Her.wayPointMovement.IsFilmed)
                return;
            var wasCalm = isCalm;
            isCalm = Her is { isAlert: false, HoldsHim: false };
            if (isCalm != wasCalm)
                (Sight.Center, Sight.Size) = isCalm ? arms : awake;
            Moves(sleeps: isCalm && !Her.wayPointMovement.isDistracted);
        }

        void Moves(bool sleeps)
        {
            if (sleeps == isAsleep)
                return;
            Cap.Child(0).Active = isAsleep = sleeps;
            if (sleeps)
                Her.EnemyAnimator.Perform(People.Cast.Moves.Clip("sleepwalk"), 1, blendIn: 0.3f);
            else
                Her.EnemyAnimator.Resume();
        }
    }
}
