using Content.Gags;
using Content.Pictures;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>She practises her pirouettes on the frozen pool. It would bear her, if nobody had been at it.</summary>
static class ThinIce
{
    /// <summary>The middle of her pirouette, on top of the ice; she looks towards the house.</summary>
    static readonly Spot middle = On(9.2, -0.04, -3.6),
        edge = On(10.4, -0.04, -1.5),
        sign = middle.Aside(1.9).Facing(-6);

    const double Sawn = 0.85;
    const float SecondsToJumpBack = 2;

    static readonly Material ice = new("Ice")
    {
        Kind = SurfaceKind.Clear,
        Roughness = 0.15f,
        Shine = 0.2f,
        Glow = 0.1f,
    };

    /// <summary>Clearer than the rink: its edges show it, not its colour.</summary>
    static readonly Material clearIce = new("Block of ice")
    {
        Kind = SurfaceKind.Clear,
        Roughness = 0.05f,
        Shine = 0.6f,
        Glow = 0.15f,
    };

    static readonly Material rope = new("Lifeline") { Tint = Palette.Tomato };

    [Template("Levels/Ep13Lvl1Ice")]
    static SceneObject Build()
    {
        Spot block = (-3.6, 0, 2.4);
        SceneObject hammer = Item(HAMMER, block.Up(0.5)),
            salt = Item(SALT, On("kitchen/table").Shifted(0.5, 0.02, -0.25)),
            food = Item(FISHFOOD, On("kitchen/lowcounter").Shifted(0.28, 0, 0.12));
        salt.LocalScale = food.LocalScale = new(1.6f);

        var rink = Rink();
        var warning = Prop(Warning, sign);
        var shoal = Shoal();
        var target = Target("The ice", edge.Up(0.1), size: (3, 0.3, 1.2));
        var cracked = target.Wants(HAMMER).Then(Blows(), Changes(rink, PoolAnimationTrigger.ShowCracksInIce, 0.4f));
        var salted = target.Wants(SALT).Then(Sprinkles(SALT, Color.White), Changes(rink, PoolAnimationTrigger.MeltIceWithSalt, 0.6f));
        var bait = Group("Bait", middle.Up(-0.1)).Add(new PiranaFishRedirectWithFood { piranafishes = shoal });
        var fed = target.Wants(FISHFOOD).Then(Sprinkles(FISHFOOD, Palette.Orange), bait.Object);
        var skates = SheComes(On(8.2, 0, -0.2, 180), Enemy_States.SkiAndFall)
            .SetsOutAfter(3)
            .Blindly()
            .Wins(Pirouette(rink, warning, shoal[0].Parent!));
        AllOf(cracked, salted, fed).Then(skates);

        var thin = Volume("Too thin for him", (7, -0.1, -4.5), new(8.2f, 0.6f, 5.2f));
        var breaks = Backfires(
            PlayerState.PIRANAFISHBITTEN,
            after: 2.9,
            BreaksThrough(warning, shoal[0].Parent!),
            "Too thin!",
            "The sign can read you, too. Work from the edge"
        );
        // It creaks before it gives way, so that whoever has overlooked the sign can still jump back.
        var creaks = Group("It creaks", default, Heard("ice_crack"), Remarks("Crrrack! Back to the edge, quick!", 0.5f).Shown()).Hidden();
        creaks.Add(new ManipulateObjectsOnEnable { ObjectsToEnable = [breaks], timeToEnable = [SecondsToJumpBack] });
        thin.Add(
            new PlayerEnterEvents
            {
                OnTriggerEnterEvent = new(Call.Switch(creaks, true)),
                OnTriggerExitEvent = new(Call.Switch(creaks, false)),
            }
        );
        var atThePool = Reach("The pool", (7, 0, -4.5), width: 13, depth: 10)
            .Then(Remarks("The sign says: THIN ICE. Stay on the edge!", 1.2f));

        return Level(
            "Ep13Lvl1Ice",
            playerAt: Start.BackGarden,
            herDay:
            [
                Practises(10),
                // Cold feet send her in, once to her tea and once to the fire.
                Practises(20),
                Does(SitDrinkTeaAndPlaceCup1).For(20),
                Practises(15),
                Does(SitInFrontOfFire).For(15),
                Practises(600),
            ],
            glimpse: sign.Up(0.9).Around(0.7),
            season: GameSeasonType.Snowy,
            steps:
            [
                new("Find a hammer", "the back garden, on the block by the shed", hammer),
                new("Crack the ice", "the pool's corner near the old tree", cracked) { Hint = "Stay on the edge: the fish are hungry" },
                new("Find salt", "the kitchen, on the table", salt),
                new("Find fish food", "the kitchen, on the low counter", food),
                new("Salt the ice", "the pool's corner near the old tree", salted),
                new("Feed the fish", "the pool's corner near the old tree", fed),
                Watches("Watch her skate"),
            ],
            parts:
            [
                rink,
                thin,
                atThePool,
                atThePool.Done,
                creaks,
                Prop(Block, block),
                warning,
                .. shoal.Select(fish => fish.Root).Distinct(),
            ]
        );
    }

    static Chore Practises(double seconds) => Does(Enemy_States.MakeMindForIceSki, On(3.4, 0, 0, 190), seconds).Does(WarmsUp());

    static Reel WarmsUp() => Film(10, Plays("ice_glides"), Event("EnableMyJacket"), Skates(Bone.LeftFoot), Skates(Bone.RightFoot));

    static Cue Skates(Bone foot) => Hangs(Prop(Skate).Hidden(), foot);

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
        sheet.Add(new BoxCollider { Center = new(0, -0.1f, 0), Size = new(10, 0.2f, 7) });
        var rink = Group("Rink", default, sheet, Prop(Cracks, edge).Hidden(), Prop(Slush, edge).Hidden(), Prop(Hole, middle).Hidden());
        rink.Add(new Animator { Rules = thaw });
        return rink;
    }

    static SceneObject Changes(SceneObject rink, PoolAnimationTrigger how, float after) =>
        new SceneObject(how.ToString())
            .Hidden()
            .Add(
                new ChangeIcedPoolAnimation
                {
                    poolAnimator = rink.Get<Animator>(),
                    triggerToSet = how,
                    delay = after,
                }
            )
            .Object;

    static SceneObject[] Shoal()
    {
        SceneObject[] haunts =
        [
            .. new Spot[] { (5, -0.1, -3.5), (9.5, -0.1, -3), (8.5, -0.1, -5.8), (4.5, -0.1, -5.6) }.Select(at => Group("Haunt", at)),
        ];
        var pool = Group("Shoal", default, haunts);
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
        pool.With(shoal);
        return shoal;
    }

    static SceneObject Blows()
    {
        var hammer = Prop(HAMMER, edge.Up(0.7), 2).Hidden();
        var strikes = hammer.Add(new HammerStrikingOnPool { audioToPlay = Line("ice_crack"), cameraToShake = hammer });
        return Meanwhile(Film(1.4, Blow(0), Blow(0.6), At(1.3, Hide(hammer))));

        Cue Blow(double second) =>
            At(
                second,
                Slides(edge.Up(0.05), 0.3, arc: 0.4).By(hammer).Eased(Ease.InQuad),
                At(0.3, Calls(Call.To(strikes, it => it.ShakeCamera())), Burst(Trace.Crumbs, edge.Up(0.1), 0.9, "EAF8FF"))
            );
    }

    static SceneObject Sprinkles(ItemName what, Color color)
    {
        var shaker = Prop(what, edge.Up(0.8), 2).Tipped(0, 160).Hidden();
        return Meanwhile(
            Film(
                1.3,
                At(0, Show(shaker), Wobbles(shaker, 0.3, 1.1, 5), Hear("pour"), Burst(Trace.Crumbs, edge.Up(0.5), 0.6, color)),
                At(1.2, Hide(shaker))
            )
        );
    }

    /// <summary>Tied to her own warning, she saws a neat circle and takes her bow. She drops, the sign drops after her, and up they come as one block, which is anything but thin.</summary>
    static Reel Pirouette(SceneObject rink, SceneObject warning, SceneObject shoal)
    {
        const int Arcs = 8;
        SceneObject block = Prop(IceBlock).Hidden(),
            correction = Prop(Correction).Hidden(),
            line = Lifeline(warning),
            bubbles = Effect(Trace.Bubbles, middle, 1.6);
        Spot Rim(int arc) => middle.Facing(270 + arc * 360.0 / Arcs).Ahead(Sawn);
        return Film(
            9,
            At(0, Stands(Rim(0).Facing(0).Ahead(-1.4)), Plays("ice_glides"), Skates(Bone.LeftFoot), Skates(Bone.RightFoot)),
            At(
                0,
                Hide(shoal),
                Show(line, FineDay()),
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
            At(6.2, Show(Actor), Plays("ice_frozen"), Hangs(block, Actor), Hide(bubbles), Frosted(0.3, Stained.Clothes)),
            At(
                6.2,
                Hangs(Prop(SnowOnTheBun).Hidden(), Bone.Head),
                Hangs(warning, Actor, (0.8, 0.74, -0.3), roll: -14),
                Grows(warning, 0.74, 0)
            ),
            At(6.2, Slides(middle.Up(-0.2), 0.5).Eased(Ease.OutBack)),
            At(
                6.4,
                Hear("splash"),
                Hear("glass_clink"),
                Burst(Trace.Splash, middle, 1),
                Wide(block, warning).From(12, above: 6),
                Says("vorla_brr")
            ),
            At(6.7, Moves(Actor, middle.Up(-0.4), 0.7)),
            At(7.4, Moves(Actor, middle.Up(-0.25), 0.8)),
            At(7.5, CloseUp(warning).From(8, above: 2).Room(0.95), LooksAt(warning)),
            // It has to be corrected.
            At(8, Hangs(correction, warning, (0, 1.15, 0.03)), Grows(correction, new Vector3(0.02f, 1, 1), 0), Grows(correction, 1, 0.2)),
            At(8, Hear("door_creepy", 0.4), Hear("boing_small")),
            At(8.4, LooksAtCamera(), Says("vorla_sneeze"))
        );
    }

    /// <summary>The water closes over her, and a fish leaps for joy.</summary>
    static SceneObject UnderTheIce()
    {
        const string Leap =
            "0 Fish at -.5 2.3 0 | .28 Fish at 0 3.4 0 out | .56 Fish at .5 2.2 0 in | 0 Fish turn -70 90 0 | .56 Fish turn 70 90 0";
        var deep = AroundHer(middle.Up(-2.6), new HideEnemy()).With(Prop(Fish, (-0.5, 2.3, 0), 1.8));
        deep.Add(new Animator { Rules = AnimatorRules.Read("Fish", "Leaps = leap", name => PartsClip.Read(name, Leap)), Enabled = false });
        return deep;
    }

    /// <summary>The clouds part for her show, so that ice, snow and sky have a colour each.</summary>
    static SceneObject FineDay() =>
        new SceneObject("Fine day")
            .Hidden()
            .Add(
                new Sky
                {
                    // As in the snow before: lighting the garden anew would hold the picture.
                    Daylight = Scenes.Seasons.Snowlight,
                    Sunshine = Scenes.Seasons.SunInSnow,
                    Snow = 1,
                    Exposure = 0.86f,
                }
            )
            .Object;

    /// <summary>She takes no chances: a line runs from the sign to her skate. It holds; the sign doesn't.</summary>
    static SceneObject Lifeline(SceneObject warning)
    {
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

    /// <summary>He skates up to her warning, laughs, and goes through. What he comes up in, he can read now at his leisure.</summary>
    static Reel BreaksThrough(SceneObject warning, SceneObject shoal)
    {
        SceneObject child = TheChild(middle.Aside(-1.3)),
            cracks = Group("Under his feet", middle.Up(0.015), Prop(Cracks), Prop(Cracks, default(Spot).Turned(170))).Hidden(),
            board = Prop(Board, size: 0.56).Hidden(),
            reply = Prop(BackOfTheBoard, size: 0.56).Hidden(),
            passenger = Prop(Fish, size: 0.85).Hidden(),
            drip = Prop(StockProps.Icicle).Hidden();
        return Film(
            5.4,
            At(
                0,
                // Her fish would only leap about before the lens.
                Hide(shoal),
                Show(child, FineDay()),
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
            // It has a back, too.
            At(4, Hangs(reply, BoneOf(child, Bone.Chest), (0, 0.08, 0.225), pitch: -8, roll: 7), Hear("door_creepy", 0.4)),
            At(4, Grows(reply, new Vector3(0.02f, 0.56f, 0.56f), 0), Grows(reply, 0.56, 0.2), Hear("boing_small")),
            At(4.5, LooksAtCamera().By(child)),
            // And his nose runs, as far as it gets.
            At(4.85, Hangs(drip, BoneOf(child, Bone.Head), (0, 0.12, 0.22)), Pops(drip, 0.6, 0.2), Hear("glass_clink", 0.5))
        );
    }

    // -- shapes

    static void Sheet(MeshBuilder m)
    {
        m.Use(ice, "E2F3FFA8");
        m.Floor(-5, -3.5, 5, 3.5);
        m.Use(Surfaces.Matt, "F4F9FF");
        // Old tracks of her skates, and snow that has drifted to the edges.
        for (var i = 0; i < 5; i++)
            m.Tube(Curve.Ring(m.Between(-3, -0.5), 0, m.Between(-1.2, 1.2), m.Between(0.8, 1.7), 32), 0.008, 4, closed: true);
        for (var i = 0; i < 9; i++)
        {
            m.Puff(-4.4 + i * 1.1, 0, -3.4, m.Between(1, 1.6), 0.08, m.Between(0.4, 0.9), 2, 3);
            m.Puff(i % 2 * 9.8 - 4.9, 0, -3 + i * 0.7, m.Between(0.4, 0.8), 0.08, m.Between(1, 1.6), 2, 3);
        }
    }

    static void Cracks(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, "3E74A8");
        for (var crack = 0; crack < 7; crack++)
            using (m.At(0, 0, 0, yaw: 140 + crack * 22))
            {
                var length = crack is >= 1 and <= 5 ? 3.4 : 2;
                var line = Enumerable
                    .Range(0, 8)
                    .Select(i => new Vector3(i == 0 ? 0 : (float)m.Between(-0.1, 0.14), 0, (float)(i * length / 7)));
                m.Tube([.. line], 0.015, 4, swell: along => 1 - 0.7 * along);
            }
    }

    static void Slush(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "7DBBE8");
        for (var i = 0; i < 9; i++)
            m.Puff(m.Between(-1.4, 0.8), 0, m.Between(-1.2, 0.1), m.Between(0.3, 0.7), 0.016, m.Between(0.3, 0.6), 2, 3);
        m.Use(Surfaces.Matt, Color.White);
        for (var i = 0; i < 60; i++)
            m.Ball(m.Between(-1.4, 0.8), 0.01, m.Between(-1.2, 0.1), 0.035, 1);
    }

    /// <summary>An eighth of the circle.</summary>
    static void Groove(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, "1E4E86");
        m.Tube([.. Enumerable.Range(0, 5).Select(i => Vector3.Transform(new(0, 0, (float)Sawn), Turn.Yaw(-i * 11.25f)))], 0.03, 5);
    }

    /// <summary>Dark water with ripples and floes, and a rim of broken slabs.</summary>
    static void Hole(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "123E6A");
        m.Lathe(0, 0.022, 0, [(Sawn, 0), (0, 0.001)], 32);
        m.Use(Surfaces.Gloss, "4E9CCB");
        foreach (var ripple in (ReadOnlySpan<double>)[0.38, 0.52, 0.68])
            m.Tube(Curve.Ring(0, 0.024, 0, ripple, 40), 0.009, 5, closed: true);
        for (var slab = 0; slab < 17; slab++)
            using (m.At(0, 0, 0, yaw: slab * 360 / 17.0 + m.Between(-5, 5)))
            using (m.Tipped(0, 0.015, Sawn + 0.06, pitch: m.Between(-24, -6), yaw: m.Between(-16, 16)))
            {
                var wide = m.Between(0.24, 0.36);
                m.Use(Surfaces.Gloss, slab % 3 == 0 ? "5CB4E4" : "8CD0F2");
                m.Box(0, 0, 0, wide, 0.07, m.Between(0.16, 0.3), 0.02);
            }
        for (var floe = 0; floe < 6; floe++)
            using (m.At(Math.Sin(floe * 1.05 + 0.5) * 0.64, 0.02, Math.Cos(floe * 1.05 + 0.5) * 0.64, yaw: floe * 70))
            {
                m.Use(Surfaces.Gloss, "C4ECFA");
                m.Plate([(-0.1, -0.05), (0.07, -0.08), (0.11, 0.04), (-0.02, 0.1)], -0.01, 0.01, 0.004, hasBack: true);
                m.Box(0, -0.01, 0, 0.16, 0.035, 0.12, 0.015);
            }
    }

    /// <summary>Up to her shoulders: blue and milky, chipped at its edges, snowy on top, and cracked.</summary>
    static void IceBlock(MeshBuilder m)
    {
        const double X = 0.56,
            Z = 0.43,
            Low = 0.2,
            High = 1.2;
        m.Use(clearIce, "5CBCF2A8");
        m.Puff(0, (Low + High) / 2, 0, 2.16 * X, High - Low, 2.16 * Z, 5, 7);
        m.Use(Surfaces.Satin, Color.White);
        // On its front, from where her knee hit it.
        foreach (
            var crack in (ReadOnlySpan<(double, double, double)[]>)
                [
                    [(0.1, 0.62, 0), (0.2, 0.74, 0), (0.22, 0.86, 0), (0.36, 0.95, 0)],
                    [(0.1, 0.62, 0), (-0.06, 0.7, 0), (-0.14, 0.66, 0), (-0.3, 0.8, 0)],
                    [(0.1, 0.62, 0), (0.08, 0.5, 0), (0.18, 0.4, 0)],
                    [(0.2, 0.74, 0), (0.33, 0.72, 0)],
                ]
        )
            using (m.At(0, 0, Z + 0.003))
                m.Tube(Curve.Line(crack), 0.013, 4, swell: along => 1.1 - 0.8 * along);
        m.Use(Surfaces.Satin, "F4FBFF");
        for (var i = 0; i < 14; i++)
            if (Math.Sin(i * Math.Tau / 14) is var x && Math.Cos(i * Math.Tau / 14) is var z)
                m.Puff(x * 0.42, High + 0.02, z * 0.3, m.Between(0.26, 0.36), m.Between(0.12, 0.18), m.Between(0.24, 0.32), 2, 4);
        m.Use(Surfaces.Gloss, "E6F8FF");
        foreach (
            var (x, length) in (ReadOnlySpan<(double, double)>)
                [(-0.42, 0.3), (-0.32, 0.18), (-0.2, 0.12), (0.22, 0.14), (0.32, 0.26), (0.42, 0.16)]
        )
            using (m.Tipped(x, High, Z, pitch: 180))
                m.Lathe(0, 0, 0, [(0.05, 0), (0.03, length * 0.4), (0, length)], 8);
    }

    static void SnowOnTheBun(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "EAF8FF");
        m.Puff(0, 0.55, -0.06, 0.28, 0.1, 0.26, 2, 4);
    }

    static void Skate(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, Palette.Ivory);
        m.Puff(0, -0.025, 0.07, 0.11, 0.11, 0.28, 2.6, 4);
        m.Puff(0, 0.05, 0, 0.115, 0.2, 0.125, 3, 4);
        m.Use(Surfaces.Gloss, Palette.Iron);
        m.Tube(Curve.Through(3, (0, -0.1, -0.09), (0, -0.1, 0.18), (0, -0.07, 0.26), (0, -0.03, 0.24)), 0.012);
    }

    /// <summary>Mostly jaw.</summary>
    static void Fish(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "7C4BE4");
        m.Puff(0, 0, 0, 0.09, 0.17, 0.25, 2, 5);
        m.Use(Surfaces.Gloss, Palette.Sun);
        using (m.At(0, 0, 0, yaw: 90))
        {
            m.Plate([(0.1, 0), (0.23, -0.09), (0.19, 0), (0.23, 0.09)], -0.008, 0.008, 0.002, hasBack: true);
            m.Plate([(-0.04, 0.07), (0.07, 0.05), (0.06, 0.14)], -0.006, 0.006, 0.002, hasBack: true);
        }
        foreach (var side in BothSides)
        {
            m.Use(Surfaces.Gloss, Palette.Ivory);
            m.Ball(side * 0.03, 0.03, 0.06, 0.06, 3);
            for (var tooth = 0; tooth < 3; tooth++)
                m.Lathe(side * (0.012 + tooth * 0.012), -0.035, 0.115 - tooth * 0.02, [(0.009, 0), (0, 0.03)], 5);
            m.Use(Surfaces.Gloss, Palette.Ink);
            m.Ball(side * 0.052, 0.032, 0.068, 0.026, 2);
        }
    }

    static readonly Material warningPrint = Lettered("THIN ICE", Palette.Ink),
        correctedPrint = Lettered("THICK ICE", Palette.Ink),
        replyPrint = Lettered("TOLD YOU", Palette.Ink);

    /// <summary>Hers, for others.</summary>
    static void Warning(MeshBuilder m)
    {
        m.Use(Surfaces.RawWood, Palette.Oak);
        m.Bar((0, 0, -0.03), (0, 1.1, -0.03), 0.035);
        using (m.At(0, 1.15, 0))
            Board(m);
    }

    /// <summary>Round its middle.</summary>
    static void Board(MeshBuilder m) => Board(m, warningPrint);

    static void Correction(MeshBuilder m) => Board(m, correctedPrint);

    static void BackOfTheBoard(MeshBuilder m) => Board(m, replyPrint);

    static void Board(MeshBuilder m, Material print)
    {
        m.Use(Surfaces.Satin, Palette.Tomato);
        m.Box(0, -0.23, 0, 0.94, 0.46, 0.03, 0.01);
        m.Use(Surfaces.Satin, Palette.Sun);
        m.Box(0, -0.19, 0.004, 0.86, 0.38, 0.03, 0.008);
        m.Use(print, Color.White);
        m.Picture(0, 0, 0.021, 0.82, 0.27, new(0, 0, 1, 1));
    }

    static void Block(MeshBuilder m)
    {
        m.Use(Surfaces.RawWood, Palette.Bark);
        m.Lathe(0, 0, 0, [(0.32, 0), (0.27, 0.1), (0.27, 0.48)], 12);
        m.Use(Surfaces.RawWood, Palette.Honey);
        m.Lathe(0, 0.48, 0, [(0.27, 0), (0, 0.001)], 12);
    }
}
