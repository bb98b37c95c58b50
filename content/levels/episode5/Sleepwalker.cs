using Content.Gags;
using Content.Pictures;
using Gloomhall_5;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;

namespace Content.Levels;

/// <summary>She walks in her sleep, and never where you expect her. On each floor lies one of her gold coins.</summary>
static class Sleepwalker
{
    /// <summary>The top of the springboard, which points north over the water.</summary>
    static readonly Spot board = On(7, 0.49, -8.9),
        bottom = On(7, -1.22, -5.6);

    [Template("Levels/Ep5Lvl1Bot")]
    static SceneObject Build()
    {
        SceneObject[] coins = [Coin((4.2, -2.3, 16)), Coin((14.6, 0.9, 13.6)), Coin((3.6, 4.1, 20.6))];
        Deed below = Takes(coins[0], "Take the coin below"),
            inside = Takes(coins[1], "Take the coin inside"),
            above = Takes(coins[2], "Take the coin above");
        var cap = Prop(Nightcap).With(Snores()).Hidden();
        var leaves = ReachTheGate().After(AllOf(below, inside, above)).Then(Won(OffTheDeepEnd(cap)));

        var level = Level(
            "Ep5Lvl1Bot",
            playerAt: Start.Street,
            herDay: [Does(Enemy_States.Idle, On(7.3, 0, 13), 1)],
            season: GameSeasonType.Rainy,
            comesLookingAfter: 600,
            steps:
            [
                new("Take the coin below", "the cellar", below),
                new("Take the coin inside", "the dining room", inside),
                new("Take the coin above", "her bedroom", above),
                new("Leave by the gate", "the front garden", leaves) { Hint = "Get in her way, and she is wide awake" },
            ],
            parts:
            [
                RadarFor(Stickers.Coin, coins, told: ("The radar shows her coins, and where she wanders.", new(8, 0, 33))),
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

    /// <summary>She has no tasks, only a place that moves on whenever she comes to it; so the first look at her is the level's own.</summary>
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

    /// <summary>The third coin clinks at the gate. She sleepwalks on: along the springboard, along the air, along the bottom of the pool.</summary>
    static Reel OffTheDeepEnd(SceneObject cap)
    {
        var child = TheChild(On(8, 0, 39.2));
        SceneObject[] loot = [.. Enumerable.Range(-1, 3).Select(i => Prop(Disc, (8 + i * 0.42, 1.62 - 0.14 * i * i, 39.3), 0.8).Hidden())];
        var frog = Prop(Frog, bottom.Shifted(0.8, 1, 1.6), 1.2).Hidden();
        SceneObject spout = Effect(Trace.Spray, size: 0.9),
            rings = Prop(Ripples, bottom.Up(1.075)).Hidden();
        return Film(
            9,
            At(
                0,
                Stain(new(1.4f, 1.25f, 1.1f)),
                Stands(board),
                Plays("sleepwalk"),
                Show(child, cap.Child(0)),
                Plays("child_cheer").By(child)
            ),
            At(
                0,
                Wide((Role)On(8, 1.6, 39.3).Around(0.5)).From(10).By(child),
                At(0, [.. loot.Select((coin, i) => At(i * 0.2, Pops(coin, 0.8), Hear("coin")))])
            ),
            At(1.3, Wide(board.Ahead(2.2).Around(0.4)).From(55, above: 6).Travels(), Slides(board.Ahead(3.3), 2.2), Says("vorla_snore")),
            At(3.1, Wide(bottom.Up(1.1).Around(0.3)).From(75, above: 6)),
            At(3.95, Hear("fall_whistle"), Slides(bottom, 0.4).Eased(Ease.InQuad)),
            At(4.25, Bang("splash_big", 5), Burst(Trace.Splash, bottom.Up(1.1), 1.9), Burst(Trace.Dust, bottom.Up(1.2), 1.2, "DFF4FF")),
            At(4.4, Sticks(rings, Actor), Slides(bottom.Ahead(0.9), 1.9)),
            At(5, Medium(Bone.RightHand).From(40, above: 16).Room(1.15).Travels(), Says("vorla_snore")),
            At(5.7, FliesOnto(frog, Bone.RightHand, 0.45, arc: 0.5, above: 0.03), Turns(95, 0).By(frog), Hear("boing_small")),
            At(6.17, Sticks(frog, Bone.RightHand)),
            At(6.5, Wobbles(frog, 0.35, 0.6), Hear("whoopee", 0.6)),
            At(6.7, Plays("sleepwalk_wakes"), Hide(cap.Child(0)), Says("vorla_gasp"), Shake(2), CloseUp(frog).From(50, above: 12)),
            At(7.6, Wears(spout), Hear("spray"), Flies(frog, bottom.Shifted(0, 2.9, 1.1), 0.3, arc: 0, spin: 0)),
            At(7.6, Medium(cap).From(25, above: 10)),
            At(7.95, Hangs(frog, Bone.Head, (0, 0.33, 0.3)), Hear("squeak_toy"), Says("vorla_brr")),
            At(8.4, Hide(spout), LooksAtCamera())
        );
    }

    /// <summary>Arms out and eyes shut, unless he stands right in her way.</summary>
    sealed class Sleepwalks : Component
    {
        [Required]
        public Punchline Opening = null!;

        [Required]
        public SceneObject Cap = null!;

        const float WakesWithin = 2;

        bool isAsleep,
            mayWake = true;

        static NeighbourController Her => GameManager.Instance!.neighbourController!;

        protected override void OnStart()
        {
            // Not as a trace, which she would wipe off as soon as she wakes.
            Cap.SetParent(Role.Mount(Her.Object.InChildren<Figure>()!, Bone.Head));
            Cap.LocalPosition = new(0, 0.24f, -0.02f);
            Cap.LocalAngles = default;
            Cap.Active = true;
            Her.wayPointMovement!.EnlargeCamera();
            Opening.Object.Active = true;
        }

        public void EndOpening()
        {
            if (Her.wayPointMovement is { isCameraEnlarged: true } route)
                route.ReduceCamera();
        }

        protected override void OnFrame()
        {
            if (Her.wayPointMovement!.IsFilmed)
                return;
            var isCalm = Her is { isAlert: false, HoldsHim: false };
            Senses(!isCalm || Vector3.Distance(Her.Position, GameManager.Instance!.player!.Position) < WakesWithin);
            Moves(sleeps: isCalm && !Her.wayPointMovement.isDistracted);
        }

        void Senses(bool isNear)
        {
            if (!isNear)
                Her.DisableLineOfSight();
            else if (!mayWake)
                Her.EnableLineOfSight();
            mayWake = isNear;
        }

        void Moves(bool sleeps)
        {
            if (sleeps == isAsleep)
                return;
            Cap.Child(0).Active = isAsleep = sleeps;
            if (sleeps)
                Her.EnemyAnimator!.Perform(People.Cast.Moves.Clip("sleepwalk"), 1, blendIn: 0.3f);
            else
                Her.EnemyAnimator!.Resume();
        }
    }

    // -- shapes

    static SceneObject Snores() =>
        Group("Snores", (0.2, 0.1, 0.1))
            .Add(
                new Particles
                {
                    Picture = Puzzles.GuardDog.Zed,
                    Rate = 2.5f,
                    Life = 1.3f,
                    Size = 0.1f,
                    EndSize = 0.26f,
                    Speed = 0.35f,
                    Upright = 1,
                    EndColor = Color.White.WithAlpha(0.6f),
                }
            )
            .Object;

    /// <summary>Over bun and all, with a tip that hangs down.</summary>
    static void Nightcap(MeshBuilder m)
    {
        (double X, double Y, double Z)[] way =
        [
            (0, 0, -0.01),
            (0, 0.16, -0.04),
            (0, 0.32, -0.06),
            (-0.08, 0.46, -0.06),
            (-0.22, 0.47, -0.04),
            (-0.32, 0.34, 0),
            (-0.34, 0.2, 0.02),
        ];
        m.Use(Surfaces.Fabric, Palette.SkyBlue);
        m.Tube(Curve.Through(4, way), 0.2, 16, swell: along => along < 0.25 ? 0.8 + along : Math.Max(0.1, 1.05 - (along - 0.25) * 1.7));
        m.Use(Surfaces.Fabric, Palette.Ivory);
        m.Tube(Curve.Ring(0, 0.01, 0, 0.155, 20), 0.035, closed: true);
        m.Ball(-0.34, 0.16, 0.02, 0.13, 3);
        m.Use(Surfaces.Fabric, Palette.Sun);
        for (var i = 0; i < 9; i++)
            using (m.At(0, 0.13 + i % 2 * 0.1, -0.04, yaw: i * 40))
                m.Puff(0, 0, 0.2, 0.055, 0.055, 0.025, 2, 2);
    }

    static readonly Material gleaming = new("Gleaming") { Roughness = 0.3f, Glow = 0.12f };

    static void Disc(MeshBuilder m)
    {
        m.Use(gleaming, "F2A81E");
        using (m.Tipped(0, 0, -0.025, pitch: 90))
            m.Lathe(
                0,
                0,
                0,
                [(0, 0.01), (0.16, 0.01), (0.17, 0), (0.2, 0), (0.2, 0.05), (0.17, 0.05), (0.16, 0.04), (0, 0.04)],
                24,
                exact: true
            );
        m.Use(gleaming, "FFE27A");
        var star = Enumerable
            .Range(0, 10)
            .Select(i => (Math.Sin(-i * Math.PI / 5) * (0.12 - i % 2 * 0.065), Math.Cos(i * Math.PI / 5) * (0.12 - i % 2 * 0.065)));
        m.Plate([.. star], -0.028, 0.028, 0.004, hasBack: true);
    }

    public static void Ripples(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "F0FAFF");
        foreach (var radius in (ReadOnlySpan<double>)[0.2, 0.42, 0.7])
            m.Tube(Curve.Ring(0, 0, 0, radius, 28), 0.022 - radius * 0.016, closed: true);
    }

    static void Frog(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Lime);
        m.Puff(0, 0.06, 0, 0.17, 0.12, 0.17, 2.2, 5);
        foreach (var side in (ReadOnlySpan<double>)[-1, 1])
        {
            m.Use(Surfaces.Gloss, Palette.Lime);
            m.Puff(side * 0.085, 0.035, -0.03, 0.06, 0.08, 0.12, 2, 3);
            m.Puff(side * 0.07, 0.008, 0.07, 0.06, 0.02, 0.07, 2, 3);
            m.Use(Surfaces.Gloss, Palette.Ivory);
            m.Ball(side * 0.045, 0.13, 0.035, 0.062, 4);
            m.Use(Surfaces.Gloss, Palette.Ink);
            m.Ball(side * 0.045, 0.133, 0.058, 0.028, 3);
        }
        m.Tube(
            Curve.Through(4, (-0.07, 0.08, 0.052), (-0.04, 0.062, 0.08), (0, 0.058, 0.088), (0.04, 0.062, 0.08), (0.07, 0.08, 0.052)),
            0.005
        );
    }
}
