using Content.Gags;
using Content.HouseParts;
using Content.Pictures;
using Gloomhall_5;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static Content.Levels.Searching;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>While she looks for whoever knocked, her favourite show ends early.</summary>
static class BrokenTv
{
    static readonly Spot tv = On(3, 0, 15.08),
        screen = tv.Shifted(-0.09, 0.79, 0.44),
        sofa = On("living/sofa").Seat,
        sink = On("kitchen/tap").Shifted(0, 0.02, 0.3);

    [Template("Levels/Ep3Lvl4Tv")]
    static SceneObject Build()
    {
        var hammer = Item(HAMMER, On("westgarden/bench").Turned(60));
        var glass = Prop(CrackedScreen, screen.Ahead(0.02));
        var returns = SheComes(On(4.4, 0, 20.4, 290), Enemy_States.TvBreakReaction).SetsOutAfter(2).Wins(OnTheAir(glass));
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
                TakesCover,
            ],
            parts:
            [
                BottleAndTap(),
                Item(GLOVES, On("kitchen/counter").Shifted(0.35, 0, 0.1)),
                Fells(
                    PlayerState.ELECTRIC_SHOCK,
                    ShortCircuit(),
                    "Zapped!",
                    "Water and wires need rubber gloves. So do you",
                    stops: returns
                ),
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
        tap.It.usesUp = false;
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

    /// <summary>Somebody is still at home in the dark set. She wants a closer look at the duck, and then she wants the duck; now she is on the air herself.</summary>
    static Reel OnTheAir(SceneObject glass)
    {
        var kneels = screen.Floor.Shifted(-0.7, 0, 0.55).Facing(screen);
        SceneObject remote = Prop(Remote).Hidden(),
            hollow = Prop(Hollow, screen.Ahead(0.005)).Hidden(),
            eyes = Prop(EyesInTheDark, screen.Shifted(0.05, -0.04, 0.01)).Hidden(),
            bird = Prop(Sanitary.Duck.Mesh, (0, -0.12, 0.42), 1.9),
            duck = Group("Duck on a spring", screen.Facing(kneels), Prop(Spring), bird).Hidden(),
            set = Prop(HollowSet).Hidden();
        return Film(
            9.2,
            At(0, Stands(sofa), Plays("tv_clicks"), Hangs(remote, Bone.RightHand), Medium(remote).From(-35, above: 14)),
            At(0.3, Hear("light_switch"), Says("vorla_hm")),
            At(0.9, Hear("light_switch")),
            At(1.2, Hear("light_switch")),
            At(1.4, Insert(screen.Up(0.1).Around(0.62)).From(15, above: 8), Hear("lamp_buzz"), Wobbles(glass, 0.1, 0.5, 8)),
            At(1.9, Show(hollow), Bang("explosion", 5), Burst(Trace.Sparks, screen.Ahead(0.2), 1.4)),
            At(
                1.9,
                Flies(glass, tv.Shifted(0.5, 0.05, 1.3), 0.6, arc: 0.35, spin: -80),
                Burst(Trace.Dust, screen.Ahead(0.1), 0.6, "4A4550")
            ),
            At(2.4, Hear("glass_break"), Pops(eyes, seconds: 0.15), Hear("squeak_toy", 0.5)),
            At(2.9, Grows(eyes, new Vector3(1, 0.08f, 1), 0.06), At(0.12, Grows(eyes, 1, 0.06))),
            At(3.3, Hide(remote), Stands(kneels), Plays("tv_peers"), Medium(screen.Around(0.3)).From(-70, above: 6), Says("vorla_ask")),
            At(4.5, Hide(eyes), Show(duck), Grows(duck, new Vector3(0.6f, 0.6f, 0.05f), 0), Grows(duck, 1, 0.1), Hear("spring")),
            At(
                4.58,
                Plays("tv_bopped"),
                Bang("squeak_toy", 5),
                Burst(Trace.Pow, screen.Shifted(0, 0.2, 0.5), 0.7),
                Wobbles(duck, 0.2, 1.2, 4)
            ),
            At(5.5, Says("vorla_anger"), Hear("squeak_toy", 0.6)),
            At(6, Grows(duck, new Vector3(0.6f, 0.6f, 0.05f), 0.1), Hear("boing_small"), Slides(kneels.Ahead(0.3), 0.15)),
            At(6.2, Hide(duck, hollow, "Living/TV"), Stands(sofa), Plays("tv_stuck"), Hangs(set, Bone.Head, (0, 0.12, 0))),
            At(6.2, Reaches(Bone.RightHand, set, 0, (0.48, -0.1, 0.19)), Reaches(Bone.LeftHand, set, 0, (-0.37, -0.1, 0.19))),
            At(6.2, Medium(set).From(-14, above: 2), Bang("crash_dishes", 6), Burst(Trace.Dust, sofa.Shifted(0, 1.4, 0.2), 0.5)),
            At(7.3, LetsGo(Bone.RightHand, 0), LetsGo(Bone.LeftHand, 0), Plays("tv_watches"), Hear("thud_body")),
            At(7.6, CloseUp(set).From(0, above: 2), Hear("lamp_buzz")),
            At(7.8, Hangs(duck, set, (0.2, -0.12, -0.06), pitch: -8), Pops(duck, 0.8, 0.2), Hear("spring"), Hear("squeak_toy")),
            At(8.5, Spins(bird, 0, -75, 0, 0.12), Hear("squeak_toy"), Says("vorla_disgust"), Wobbles(duck, 0.2, 0.7, 4))
        );
    }

    /// <summary>It runs down the water and up his arms. What is left of it lights a bulb.</summary>
    static Reel ShortCircuit()
    {
        var stands = tv.Floor.Shifted(0.75, 0, 1.05).Turned(-8);
        SceneObject child = TheChild(stands),
            bolts = Prop(Current, stands).Hidden(),
            flicker = Light("8FE8FF", stands.Shifted(0, 1, 0.9), 1.6, 3),
            bottle = Prop(WATER_BOTTLE, size: 1.7).Hidden(),
            bulb = Prop(Bulb, size: 1.5).Hidden(),
            shine = Light("FFD070", stands.Shifted(0.3, 1.1, 0.6), 2, 3);
        return Film(
            3,
            At(0, Show(child, bolts, flicker), Plays("tv_wired").By(child), HairOnEnd(child), Wobbles(bolts, 0.12, 0.9, 12)),
            At(0, Hangs(bottle, BoneOf(child, Bone.LeftHand), (0, -0.1, 0.05))),
            At(0, Medium(screen.Around(0.3)).From(4, above: 2).By(child), Bang("stun_gun", 6), HearChild("scream")),
            At(
                0.95,
                Hide(bolts, flicker, bottle),
                Dusted("3E3742", 0.42).By(child),
                Wears(Trace.Smoke, 0.8, body: child),
                Hangs(bulb, child, (0.36, 0.92, 0.16)),
                Reaches(Bone.RightHand, bulb, 0, (0, -0.02, 0)).By(child),
                Show(shine),
                CloseUp(BoneOf(child, Bone.Hair), bulb).From(6, above: 2).By(child),
                Hear("light_switch"),
                Hear("lamp_buzz")
            ),
            At(1.7, Bang("stun_gun", 3), Wobbles(bulb, 0.12, 0.4, 8)),
            At(2.1, LooksAtCamera().By(child))
        );
    }

    /// <summary>Out of the screen, into his bottle, and out of him on all sides. He stands at its origin.</summary>
    static void Current(MeshBuilder m)
    {
        m.Use(Surfaces.Glow, "FFC81E");
        Zigzag((-0.95, 0.8, -0.5), (-0.5, 0.8, 0.05), 0.03);
        Zigzag((-0.8, 0.62, -0.5), (-0.5, 0.7, 0.05), 0.022);
        for (var i = 0; i < 8; i++)
        {
            var (sin, cos) = Math.SinCos((i * 32 - 112) * Math.PI / 180);
            Zigzag((sin * 0.36, 0.8 + cos * 0.44, -0.1), (sin * 0.62, 0.8 + cos * 0.7, -0.1), 0.026);
        }

        void Zigzag((double X, double Y, double Z) from, (double X, double Y, double Z) to, double thick)
        {
            double x = to.X - from.X,
                y = to.Y - from.Y,
                z = to.Z - from.Z;
            m.Tube(
                Curve.Line(
                    from,
                    (from.X + x * 0.4 - y * 0.25, from.Y + y * 0.4 + x * 0.25, from.Z + z * 0.4),
                    (from.X + x * 0.55 + y * 0.2, from.Y + y * 0.55 - x * 0.2, from.Z + z * 0.55),
                    to
                ),
                thick,
                5,
                swell: along => 0.15 + Math.Sin(along * Math.PI)
            );
        }
    }

    /// <summary>He holds it by the cap.</summary>
    static void Bulb(MeshBuilder m)
    {
        m.Use(Surfaces.Metal, Palette.Steel);
        m.Lathe(0, -0.035, 0, [(0.012, 0), (0.026, 0.012), (0.026, 0.055), (0, 0.055)], 18);
        for (var thread = 0; thread < 3; thread++)
            m.Tube(Curve.Ring(0, -0.018 + thread * 0.015, 0, 0.027, 18), 0.006, closed: true);
        // The wire glows, and the glass round it is clear.
        m.Use(Surfaces.Glow, "FFB81E");
        m.Tube(
            Curve.Line(
                (-0.012, 0.02, 0),
                (-0.026, 0.09, 0),
                (-0.013, 0.07, 0),
                (0, 0.095, 0),
                (0.013, 0.07, 0),
                (0.026, 0.09, 0),
                (0.012, 0.02, 0)
            ),
            0.0055
        );
        m.Use(Surfaces.Glow, "FFE05A");
        m.Puff(0, 0.098, 0, 0.07, 0.08, 0.07, 2, 6);
        m.Use(Surfaces.Glass, "FFF4C090");
        m.Lathe(0, 0.02, 0, Curve.Soft(4, (0.024, 0), (0.034, 0.02), (0.066, 0.08), (0.05, 0.13), (0, 0.145)), 28);
        m.Use(Surfaces.Glow, "FFE88A");
        // None towards his face.
        for (var ray = -1; ray <= 3; ray++)
        {
            var (sin, cos) = Math.SinCos(ray * 0.62);
            m.Bar((sin * 0.1, 0.1 + cos * 0.1, 0), (sin * 0.15, 0.1 + cos * 0.15, 0), 0.006);
        }
    }

    static Cue HairOnEnd(SceneObject child) => Hangs(OfTheChild(JorysSpikes, WelnasSpikes), BoneOf(child, Bone.Head), (0, 0.2, -0.02));

    static void JorysSpikes(MeshBuilder m) => Spikes(m, "E8843A");

    static void WelnasSpikes(MeshBuilder m) => Spikes(m, "5E3A38");

    /// <summary>All over the back and top of a head, whose middle is the origin; the face stays free.</summary>
    static void Spikes(MeshBuilder m, Color hair)
    {
        for (var i = 0; i < 26; i++)
            using (m.At(0, 0, 0, i * 137.5))
            using (m.Tipped(0, 0, 0, pitch: Math.Sqrt(i / 26.0) * 88))
            {
                if (Math.Cos(i * 137.5 * Math.PI / 180) > 0.2 && i > 9)
                    continue;
                m.Use(Surfaces.Satin, hair);
                m.Lathe(0, 0.1, 0, [(0.034, 0), (0.026, 0.08), (0, 0.15 + i % 3 * 0.03)], 7, exact: true);
            }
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

    static void Hollow(MeshBuilder m)
    {
        m.Use(Surfaces.Matt, "15121A");
        m.Plate(Curve.Oval(0, 0, 0.61, 0.44, 28, 0.35), -0.01, 0, 0, round: true);
    }

    static void EyesInTheDark(MeshBuilder m)
    {
        foreach (var side in BothSides)
        {
            m.Use(Surfaces.Glow, "FFF6D8");
            m.Puff(side * 0.07, 0, 0, 0.1, 0.13, 0.02, 2, 3);
            m.Use(Surfaces.Matt, Palette.Ink);
            m.Puff(side * 0.06, -0.01, 0.01, 0.04, 0.055, 0.016, 2, 3);
        }
    }

    static void Spring(MeshBuilder m)
    {
        m.Use(Surfaces.Gloss, Palette.Ivory);
        m.Tube(
            [.. Enumerable.Range(0, 57).Select(i => new Vector3(MathF.Sin(i * 0.785f) * 0.05f, MathF.Cos(i * 0.785f) * 0.05f, i * 0.006f))],
            0.009,
            5
        );
    }

    /// <summary>Her television without its insides. Its origin is the middle of the screen, and there is room for a head.</summary>
    static void HollowSet(MeshBuilder m)
    {
        var opening = Curve.Oval(0, 0, 0.56, 0.46, 28, 0.35);
        m.Use(Surfaces.Wood, Palette.Walnut);
        m.Frame(opening, [(0.02, -0.2), (0.02, 0.155), (0.08, 0.155), (0.08, -0.2)], round: true);
        foreach (var y in (ReadOnlySpan<double>)[-0.34, 0.24])
            m.Box(0.06, y, -0.02, 0.92, 0.1, 0.36, 0.03);
        m.Box(-0.34, -0.34, -0.02, 0.12, 0.68, 0.36, 0.03);
        m.Box(0.41, -0.34, -0.02, 0.22, 0.68, 0.36, 0.03);
        m.Use(Surfaces.Satin, Palette.OldLace);
        m.Frame(opening, [(0, 0.1), (0, 0.165), (0.01, 0.175), (0.04, 0.175), (0.05, 0.16)], round: true);
        m.Use(Surfaces.Matt, "15121A");
        m.Plate(Curve.Oval(0, 0, 0.62, 0.52, 28, 0.35), -0.21, -0.2, 0, hasBack: true, round: true);
        m.Use(Surfaces.Metal, Palette.Brass);
        foreach (var y in (ReadOnlySpan<double>)[0.18, 0.06])
            m.Knob(0.42, y, 0.16, 0.032);
        m.Use(Surfaces.Matt, Palette.Ink);
        for (var i = 0; i < 5; i++)
            m.Box(0.42, -0.22 + i * 0.04, 0.152, 0.09, 0.012, 0.004, 0);
        foreach (var side in BothSides)
        {
            m.Use(Surfaces.Metal, Palette.Steel);
            m.Bar((side * 0.2, 0.32, -0.05), (side * 0.42, 0.75, -0.05), 0.009);
            m.Ball(side * 0.42, 0.75, -0.05, 0.04);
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
