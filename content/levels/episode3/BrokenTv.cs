using Content.Gags;
using Content.Pictures;
using Gloomhall_5;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>While she looks for whoever knocked, her favourite show ends early.</summary>
static class BrokenTv
{
    static readonly Spot tv = On(3, 0, 15.08),
        screen = tv.Shifted(-0.09, 0.79, 0.44),
        sofa = On("living/sofa").Seat,
        sink = On(13, 0.9, 24.8);

    [Template("Levels/Ep3Lvl4Tv")]
    static SceneObject Build()
    {
        var hammer = Item(HAMMER, On("westgarden/bench").Turned(60));
        SceneObject glass = Prop(CrackedScreen, screen.Ahead(0.02)),
            aerial = Prop(Aerial, tv.Shifted(0, 1.09, 0.2));
        var returns = SheComes(On(4.4, 0, 20.4, 290), Enemy_States.TvBreakReaction).SetsOutAfter(2).Wins(NoPicture(glass, aerial));
        var broken = new Deed(screen.Put(new("Broken TV"))).Then(glass, returns, Meanwhile(Smashed()));
        var set = Target<ActionBasedItemPlacer>(
            "Her television",
            screen,
            size: (1, 0.7, 0.2),
            placer =>
                placer.dependencyObjects = [
                    new() { primaryDependencyItem = HAMMER, changedStateObjects = [broken.Done] },
                    new()
                    {
                        primaryDependencyItem = WATER_BOTTLE,
                        playerPropDependency = GLOVES,
                        changeInPlayerState = PlayerState.ELECTRIC_SHOCK,
                        changedStateObjects = [broken.Done],
                    },
                ]
        );
        set.Wants(HAMMER).Sounds("glass_break");
        set.Wants(WATER_BOTTLE).Then(Effect(Trace.Puddle, tv.Ahead(0.6))).Sounds("stun_gun");
        broken.Hides(set);

        var knocked = Knocker(until: broken);
        return Level(
            "Ep3Lvl4Tv",
            playerAt: Start.Path,
            herDay: [.. Enumerable.Range(0, 4).Select(_ => Does(WatchingModelCompetitionOnTV).At(sofa))],
            glimpse: screen.Around(0.5),
            season: GameSeasonType.Snowy,
            locks: [Boarded(Window.Living)],
            steps:
            [
                new("Get a hammer", "the west garden, on the bench", hammer) { Until = broken, IsOnTheWay = true },
                new("Knock at the front door", "the porch: the brass cat to the right of the door", knocked) { IsOnTheWay = true },
                new("Run round to the terrace", "the west garden", Reach("The terrace", (0, 0, 17), 3, 2.4).After(knocked))
                {
                    IsOnTheWay = true,
                },
                new("Break the TV", "the living room", broken) { Hint = "Water works too, but only in rubber gloves" },
                new("Get out before she is back", "the west garden"),
            ],
            parts:
            [
                aerial,
                BottleAndTap(),
                Item(GLOVES, On("kitchen/counter").Shifted(0.35, 0, 0.1)),
                StampFor(PlayerState.ELECTRIC_SHOCK, "Zapped!", stops: returns),
            ]
        );
    }

    static Deed Knocker(Deed until)
    {
        var answers = SheComes(On(8, 0, 28, 20), Enemy_States.LookAround).SetsOutAfter(2).Says("vorla_ask", "vorla_mutter").Stays(25);
        var knock = new SceneObject("Knock");
        knock.Add(new AudioSource { Clip = Line("knock") });
        knock.Add(new DoorKnock { NextPoint = EachTime(until, answers) });
        // The knock switches the outer one off again, ready for the next.
        var knocking = Group("Knocking", default, Group("Ring", default, knock)).Hidden();
        var knocker = HouseThing<EnvironmentInteractable>("The knocker", "frontgarden/knocker", size: 0.1);
        knocker.It.objectsToEnable = [knocker.Done, knocking];
        knocker.It.objectsEnableTime = [0, 0];
        return knocker;
    }

    /// <summary>A bottle that is stood under the tap is another thing when he takes it again.</summary>
    static SceneObject BottleAndTap()
    {
        var bottle = Item(EMPTY_BOTTLE, On("kitchen/counter").Shifted(0.6, 0, 0.1));
        var carried = bottle.Get<ItemCollection>()!;
        carried.isPlaceableItem = carried.isRemovableApplier = carried.isReusable = true;
        var water = Prop(WATER_BOTTLE, default, 1.03);
        water.Add(new ChangeItemName { itemNameToAssign = WATER_BOTTLE });
        water.Add(new EventPatcher { eventsToDispatchOnEnable = new(Call.Set(carried, c => c.toolTipTex, "Bottle of water")) });
        bottle.With(water);
        var tap = Target("Under the tap", sink, size: (0.5, 0.06, 0.4));
        tap.Wants(EMPTY_BOTTLE).Then(0.6, water).Sounds("pour");
        return Group("Water", default, bottle, tap);
    }

    static Reel Smashed() =>
        Film(
            1,
            Hide("TV/Tube"),
            Burst(Trace.Sparks, screen.Ahead(0.1)),
            Event(nameof(PlayerTaskManager.AddToCompletedTasks), PlayerTaskName.TV_BREAK).By("Manager")
        );

    /// <summary>She clicks, clicks again, and the screen falls out. The aerial is all that is left to hug.</summary>
    static Reel NoPicture(SceneObject glass, SceneObject aerial)
    {
        SceneObject remote = Prop(Remote).Hidden(),
            guts = Prop(Guts, screen.Ahead(0.005)).Hidden(),
            springs = Prop(Springs, screen).Hidden();
        Spot kneels = tv.Shifted(1.05, 0, 1.05).Turned(-15);
        return Film(
            8.4,
            At(
                0,
                Stands(sofa),
                Plays("tv_clicks"),
                Hangs(remote, Bone.RightHand),
                Medium(remote).From(-35, above: 14),
                Says("vorla_hum_1")
            ),
            At(0.7, Hear("light_switch")),
            At(1.2, Hear("light_switch"), Says("vorla_hm")),
            At(1.5, Hear("light_switch")),
            At(1.75, Hear("light_switch")),
            At(
                1.9,
                Insert(screen.Up(0.1).Around(0.62)).From(15, above: 8),
                Hear("lamp_buzz"),
                Wobbles(glass, 0.1, 0.7, 8),
                Burst(Trace.Sparks, screen.Ahead(0.1), 0.6)
            ),
            At(
                2.7,
                Show(guts),
                Pops(springs, seconds: 0.4),
                Bang("explosion", 5),
                Hear("spring"),
                Burst(Trace.Sparks, screen.Ahead(0.2), 1.4),
                Burst(Trace.Pow, screen.Ahead(0.3), 0.8)
            ),
            At(2.7, Flies(glass, tv.Shifted(-0.1, 0.05, 1.15), 0.6, arc: 0.35, spin: -80), Show(Effect(Trace.Smoke, screen.Up(0.3), 1.5))),
            At(3.1, Wobbles(springs, 0.25, 4, 3)),
            At(3.3, Hear("glass_break")),
            At(3.9, Plays("tv_aghast"), Medium().From(-12, above: 2), Says("vorla_scream"), Shake()),
            At(
                4.9,
                Hide(remote),
                Stands(kneels),
                Plays("tv_mourns"),
                Wide(screen.Around(0.5), glass).From(-14, above: 10),
                Hear("thud_body")
            ),
            At(4.9, Hangs(aerial, Bone.Chest, (0.06, -0.06, 0.36), pitch: 6, roll: -42)),
            At(4.9, Reaches(Bone.RightHand, aerial, 0, (0.15, 0, 0)), Reaches(Bone.LeftHand, aerial, 0, (-0.15, 0, 0))),
            At(5.6, Wears(Trace.Tears), Hear("vorla_sob")),
            At(6.8, Medium(screen.Around(0.42)).From(-8, above: 4)),
            At(7.3, Hear("boing_small"), Burst(Trace.Sparks, screen.Ahead(0.2), 0.6))
        );
    }

    static void CrackedScreen(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, "5E7F92");
        m.Plate(Curve.Oval(0, 0, 0.61, 0.44, 28, 0.35), -0.02, 0.01, 0.004, hasBack: true, round: true);
        m.Use(Surfaces.Glow, "E8F6FF");
        for (var i = 0; i < 9; i++)
        {
            var (sin, cos) = Math.SinCos(i * 0.7);
            var (nextSin, nextCos) = Math.SinCos(i * 0.7 + 0.7);
            m.Tube(Curve.Line((0.03, 0, 0.012), (sin * 0.14 + cos * 0.03, cos * 0.1, 0.012), (sin * 0.29, cos * 0.21, 0.012)), 0.005, 4);
            m.Bar((sin * 0.14 + cos * 0.03, cos * 0.1, 0.012), (nextSin * 0.1, nextCos * 0.08, 0.012), 0.004, 4);
        }
    }

    static void Guts(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, "15121A");
        m.Plate(Curve.Oval(0, 0, 0.61, 0.44, 28, 0.35), -0.01, 0, 0, round: true);
        m.Use(Surfaces.Glow, "FF9A2E");
        for (var i = -1; i <= 1; i++)
            m.Puff(i * 0.17, -0.12, 0.01, 0.06, 0.14, 0.05, 2.5, 3);
    }

    static void Springs(MeshBuilder m)
    {
        (double Pitch, double Yaw, Color End)[] all =
        [
            (-35, -35, Palette.Sun),
            (10, 30, Palette.SkyBlue),
            (30, -20, Palette.Lime),
            (-30, 25, Palette.Pink),
        ];
        foreach (var (pitch, yaw, end) in all)
            using (m.Tipped(yaw * 0.003, pitch * -0.002, 0, pitch, yaw))
            {
                m.Use(Surfaces.Gloss, Palette.Ivory);
                m.Tube(
                    [
                        .. Enumerable
                            .Range(0, 49)
                            .Select(i => new Vector3(MathF.Sin(i * 0.785f) * 0.04f, MathF.Cos(i * 0.785f) * 0.04f, i * 0.009f)),
                    ],
                    0.008,
                    5
                );
                m.Use(Surfaces.Gloss, end);
                m.Ball(0, 0, 0.46, 0.1);
            }
    }

    static void Aerial(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Mustard);
        m.Puff(0, 0.03, 0, 0.28, 0.2, 0.2, 2.2, 4);
        foreach (var side in BothSides)
        {
            m.Use(Surfaces.Gloss, Palette.Ivory);
            m.Bar((side * 0.03, 0, 0), (side * 0.34, 0.56, 0), 0.013);
            m.Use(Surfaces.Gloss, Palette.Mustard);
            m.Ball(side * 0.34, 0.56, 0, 0.07);
        }
    }

    static void Remote(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Steel);
        m.Box(-0.03, -0.02, 0.12, 0.085, 0.04, 0.26, 0.012);
        for (var i = 0; i < 4; i++)
        {
            m.Use(Surfaces.Gloss, Palette.Toys[i]);
            m.Ball(-0.03, 0.022, 0.22 - i * 0.035, 0.035, 2);
        }
    }
}
