using Content.Gags;
using Content.Pictures;
using Gloomhall_5;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static Content.People.Forms;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>A goblin in the garden sells a tripping wire for a gold coin, and the dead have coins.</summary>
static class GoblinNight
{
    static readonly Spot grave = On(-2.4, 0, 4.2, 20),
        stall = On(6, 0, 3.4, -20),
        stairHead = On(9.28, 3.2, 17.68, 180),
        stairFoot = On(9.2, 0, 11.75, 180);

    /// <summary>The chapter in which he is back.</summary>
    const int Market = 18;

    [Template("Levels/Ep7Lvl1Goblin")]
    static SceneObject Build()
    {
        SceneObject coin = Item(GOLD_COIN, grave.Up(0.08)).Hidden(),
            coil = Item(TRIPPING_WIRE, stall.Shifted(0, 0.62, 0.42)),
            wire = Prop(Wire, stairHead),
            seller = Goblin(stall.Up(0.58));
        var paid = Target<LevelBasedItemPlacer>(
                "The goblin",
                stall.Shifted(0, 0.95, -0.05),
                size: (0.6, 0.6, 0.5),
                placer =>
                {
                    placer.useAnimator = true;
                    placer._placerAnimator = seller.Get<Animator>();
                    placer.animatorString = nameof(GoblinAnimation.TakingGoldMedalion);
                }
            )
            .Wants(GOLD_COIN)
            .Sounds("goblin_thanks")
            .Then(0.6, coil);
        var (graveside, dug) = Dig(coin, paid);
        var greeted = Reach("At the stall", stall, 5, 5).Sounds("goblin_gold").Then(Acting(seller, GoblinAnimation.AskingForGold));
        paid.Calls(Call.Set(seller.AllInChildren<StretchOnEnable>().Single(), grin => grin.Enabled, true));
        paid.Then(2.2, Acting(seller, GoblinAnimation.TellingNextStep)).Hides(greeted);

        var struts = SheComes(stairHead.Shifted(0.25, 0, -2.3), Enemy_States.CatWalking).SetsOutAfter(2.5).Wins(AllSixteenStairs(wire));
        var strung = Target("The head of the stairs", stairHead.Up(0.25), size: (1.3, 0.5, 0.3)).Wants(TRIPPING_WIRE, struts).Then(wire);
        return Level(
            "Ep7Lvl1Goblin",
            playerAt: Start.Path,
            herDay: [WatchPortrait1, LookIntoMirror1],
            glimpse: stall.Up(0.9).Around(0.4),
            comesLookingAfter: 600,
            steps:
            [
                new("Dig at the crooked grave", "the back garden, near the shed", dug),
                new("Take the gold coin", "the crooked grave", coin),
                new("Pay the goblin", "the back garden, near the pool", paid),
                new("Take his wire", "the goblin's counter", coil),
                new("String the wire upstairs", "the landing, at the head of the stairs", strung.Sounds("boing_small")),
                Hides,
            ],
            parts: [graveside, paid, greeted, seller, Stall(seller), Webbed(Door.Front, 1.6), Webbed(Door.Back, 1)]
        );
    }

    static (SceneObject Whole, Deed Dug) Dig(SceneObject coin, Deed paid)
    {
        var mound = Prop(Mound, grave);
        var moans = Volume("Restless grave", grave, new(3.6f, 2, 3.6f));
        moans.Add<GraveSoundEffect>();
        var dug = Tap<Interactable>("Dig", grave, near: 2);
        dug.Then(Effect(Trace.Crumbs, grave.Up(0.2), 1.2), Effect(Trace.Glints, grave.Up(0.16)), Spook(), Shovels());
        var hat = PumpkinHat();
        paid.Calls(Call.To(hat, h => h.ThrowObject()));
        var opened = dug.Object.Add(new Grave { key = coin, grave = mound });
        dug.It.interactionBtn!.Get<Button>()!.OnClick.Add(Call.To(opened, g => g.onDig()));
        var whole = Group(
            "Crooked grave",
            default,
            dug.Sounds("step_snow"),
            moans,
            hat.Object,
            Prop(Hole, grave),
            Prop(Pumpkin, grave.Shifted(0.75, 0.2, -0.5), 0.8),
            Prop(Stone, grave.Ahead(-0.8)).Tipped(0, 11)
        );
        return (whole, dug);
    }

    /// <summary>His head goes down with each of two spadefuls.</summary>
    static SceneObject Shovels()
    {
        const float Spadeful = 0.55f;
        var nods = new SceneObject("He digs").Hidden().Add(new HeadBobbing { bobbingFreq = 1 / Spadeful, bobbingRatio = -0.2f }).Object;
        return Meanwhile(
            Film(
                2 * Spadeful,
                Show(nods),
                At(1.5 * Spadeful, Hear("step_snow"), Burst(Trace.Crumbs, grave.Up(0.2), 0.8, Palette.Bark)),
                At(2 * Spadeful, Hide(nods))
            )
        );
    }

    /// <summary>Whose coin it was rises from the grave, and drifts off to where it will be spent.</summary>
    static SceneObject Spook()
    {
        var spook = Prop(Sheet, grave.Ahead(-0.4).Up(0.1));
        spook.Get<Model>()!.CastsShadow = false;
        spook.Add(new ImageFader { fadeDuration = 1 });
        spook.Add<BillboardSprite>();
        var head = Volume("Head", default, new(0.4f, 0.7f, 0.4f)).With(Group("Crown", (0, 0.76, 0)));
        head.Tag = "Head";
        spook.With(head);
        spook.Add(new AutoDestroyDatatypeFloat { destroyTime = 40 });
        var drifts = spook.Add(
            new PositionTowardsObject
            {
                target = Group("Over the stall", stall.Up(1.7)),
                movementSpeed = 0.35f,
                offsetForMovement = 20,
            }
        );
        spook.Add(new DelayedEventCall { callTime = 2, eventToCall = new(Call.To(drifts, d => d.Movement())) });
        return spook;
    }

    /// <summary>It lies on the grave, so the spook comes up wearing it; and tosses it away for joy once the coin is spent.</summary>
    static PickObject PumpkinHat()
    {
        var hat = Group("Pumpkin hat", grave.Ahead(-0.4).Up(0.26).Turned(180), Prop(Pumpkin, On(0, 0, 0, 180), 0.5));
        hat.Add(new BoxCollider { IsTrigger = true, Size = new(0.3f) });
        hat.Add(new Body { IsFixed = true });
        hat.Add(new SteadyPush { Force = new(2, 13, 0), Enabled = false });
        return hat.Add<PickObject>();
    }

    /// <summary>Cobwebs hang across the door, until he goes through.</summary>
    static SceneObject Webbed(Door door, double width)
    {
        var webs = Group(
            $"Webs on the {door} door",
            Doorway(door).Ahead(0.2).Up(2.3),
            Prop(HouseParts.Lumber.Cobweb.Mesh, On(-width / 2, 0, 0), width * 0.9),
            Prop(HouseParts.Lumber.Cobweb.Mesh, On(width / 2, 0, 0.01, 180), width * 0.9)
        );
        return webs.Add(new MagicalSealController { isWindow = true, index_ = (int)door }).Object;
    }

    /// <summary>She struts, nose up; the wire twangs; down she goes, and a pumpkin swallows her head. The goblin gives her a ten, and there is nothing she likes better than good marks.</summary>
    static Reel AllSixteenStairs(SceneObject wire)
    {
        // Facing the long way of the hall, where a camera has room.
        Spot sits = On(8.1, 0, 10.5, 4),
            stands = sits.Shifted(-1.1, 0, -0.05);
        SceneObject pumpkin = Prop(Pumpkin, stairFoot.Up(0.26)).Hidden(),
            taut = Prop(TautWire, stairHead).Hidden(),
            hers = Prop(GreedyPumpkin).Hidden(),
            arm = Prop(Arm, (0.17, 0.22, 0.02)),
            ten = Prop(Ten, (0.39, 0.44, 0.08)).Hidden(),
            heckler = Group(
                "The heckler",
                stands,
                Prop(Barrel, size: 0.76),
                Group("Goblin", (0, 0.44, 0), Prop(Belly), arm, ten, Prop(LaughingHead, (0, 0.36, 0)))
            ),
            party = Group("Who sees it", default, heckler).Hidden(),
            stars = Effect(Trace.Stars, default, 1.4);
        // The stairs lie in a shaft, and nobody should miss this.
        var lamps = new SceneObject("Lamps")
            .Hidden()
            .Add(
                new Sky
                {
                    Material = HouseParts.Skies.Night,
                    Daylight = new(0.95f, 0.8f, 0.98f),
                    Sunshine = 0.8f,
                    Exposure = 1.25f,
                }
            );
        var fall = Group("Her fall", default)
            .Add(new CatWalkAnimationEvents { eventOnRolling = Shows(pumpkin), eventOnFalling = Shows(party) });
        return Film(
            8,
            At(0, Show(lamps.Object)),
            At(0, Wide(wire).From(-25, above: 4), Walks(stairHead.Ahead(-0.25), 1.1, "catwalk"), Says("vorla_hum_1")),
            At(1, Insert(wire).From(25, above: 14).Room(1.1)),
            At(1.1, Turns(180, 0), Plays("trips"), Hear("spring"), Says("vorla_gasp"), Hide(wire), Show(taut)),
            At(1.1, Reaches(Bone.RightFoot, stairHead.Shifted(0, 0.06, 0.26), 0.08)),
            // She tips over her caught foot like a felled tree.
            At(
                1.5,
                Wide(stairHead.Shifted(0, 0.8, 1).Around(0.5)).From(-10, above: 2),
                LooksAtCamera(),
                Spins(Actor, 50, 0, 0, 0.6),
                Slides(stairHead.Shifted(0, 0.1, 0.1), 0.5)
            ),
            At(2.75, LooksAway(), Hide(taut), Show(wire), Wobbles(wire, 0.5, 1, 9), Hear("boing_small"), LetsGo(Bone.RightFoot, 0)),
            At(2.75, Plays("bumps"), Stands(Step(0)), Calls(Call.To(fall, f => f.EventOnRolling()))),
            At(2.75, Wide(pumpkin).From(45, above: -4), Says("vorla_scream_long"), Bounce(1)),
            At(3.25, Bounce(2)),
            At(3.75, Plays("rolled_up"), Bounce(3)),
            At(4.25, Bang("splat", 7), Burst(Trace.Splash, stairFoot.Up(0.3), 1.1, Palette.Orange), Flies(Actor, sits, 0.35, 0.4, spin: 0)),
            At(4.25, Hide(pumpkin), Show(hers), Hangs(hers, Bone.Head), Plays("in_a_pumpkin"), Turns(sits.Yaw)),
            At(4.25, Calls(Call.To(fall, f => f.EventOnFalling()))),
            At(4.65, Hear("thud_body"), Wide(hers, heckler).From(0, above: 8), Wears(stars), Says("vorla_dizzy")),
            // Somebody finds that very funny.
            At(5.4, Hide(stars), CloseUp(hers, stands.Shifted(0.2, 1.1, 0).Around(0.46)).From(0, above: 4), Plays("heckled")),
            At(5.4, Wobbles(heckler, 0.07, 1, 5), Show(Light("6FE8E0", sits.Shifted(-0.4, 1.5, 1.3), 1.7, 3)), Hear("goblin_next")),
            // But he knows good work when he sees it.
            At(6.1, Acts(arm, "0 . turn 0 0 0 | .2 . turn -80 0 0 back"), Pops(ten), Hear("star")),
            At(7, Plays("gets_a_ten"), LooksAtCamera(), Says("vorla_laugh"), Wobbles(ten, 0.12, 0.8, 3))
        );

        static List<UEventsClass> Shows(SceneObject thing) => [new() { eventToCall = new(Call.Switch(thing, true)) }];

        // The upper flight lies in a shaft where no camera has room, so the cut finds her half way down.
        static Spot Step(int third) =>
            new Spot(Vector3.Lerp(stairHead.At, stairFoot.At, 0.55f + third * 0.15f), 180).Up(third == 3 ? 1.1 : 0.9);

        static Cue Bounce(int third) => At(0, Hear("thud_body"), Shake(), Flies(Actor, Step(third), 0.47, 0.3, spin: third == 3 ? 520 : 0));
    }

    // -- the goblin

    /// <summary>He sits with his legs over the edge of what he sits on.</summary>
    static SceneObject Goblin(Spot at, bool watches = true)
    {
        // The stretch ends at this width, whatever it began with.
        const float Width = 0.29f;
        var grin = Group("Grin", default, Prop(Head, size: 1 / Width));
        grin.LocalScale = new(Width);
        grin.Add(new StretchOnEnable { Enabled = false });
        var head = Group("Head", (0, 0.36, 0), grin);
        var goblin = Group("Goblin", at, Prop(Belly).With(head, Prop(Arm, (0.17, 0.22, 0.02))));
        goblin.Add(new Animator { Rules = manners });
        if (watches)
            goblin.Add(new MakeMySelfLookToObject { myHead = head });
        return goblin;
    }

    static SceneObject Acting(SceneObject goblin, GoblinAnimation what) =>
        new SceneObject(what.ToString()).Add(new GoblinAnimationHandler { goblin = goblin, goblinAnimationState = what }).Object;

    static readonly AnimatorRules manners = AnimatorRules.Read(
        "Goblin",
        """
        trigger AskingForGold TakingGoldMedalion TellingNextStep
        on:AskingForGold Asks = asks
        on:TakingGoldMedalion Takes = takes
        on:TellingNextStep Tells = tells
        Idle = waits
        """,
        name =>
            PartsClip.Read(
                name,
                name switch
                {
                    "asks" =>
                        "0 Belly/Arm turn 0 0 0 | .3 Belly/Arm turn -30 0 0 | .6 Belly/Arm turn 0 0 0 | .9 Belly/Arm turn -30 0 0 | 1.3 Belly/Arm turn 0 0 0",
                    "takes" =>
                        "0 Belly at 0 0 0 | .2 Belly at 0 .25 0 out | .4 Belly at 0 0 0 in | .6 Belly at 0 .18 0 out | .8 Belly at 0 0 0 in",
                    "tells" =>
                        "0 Belly/Arm turn 0 0 0 | .3 Belly/Arm turn -70 0 0 back | 1.6 Belly/Arm turn -70 0 0 | 2 Belly/Arm turn 0 0 0",
                    _ => "loop | 0 Belly turn 0 0 -4 | 1 Belly turn 0 0 4 | 2 Belly turn 0 0 -4",
                }
            )
    );

    static readonly Material marketGlow = new("Goblin at the market") { Tint = "60D0FF", Glow = 0.3f };

    /// <summary>His barrel and his counter. When he is back he has grown, glows like a glow-worm, and has a stock of pumpkins.</summary>
    static SceneObject Stall(SceneObject seller)
    {
        SceneObject single = Prop(Pumpkin, (0.7, 0.22, 0.2), 0.8),
            stock = Group(
                "Stock",
                default,
                Prop(Pumpkin, (-0.75, 0.26, 0.1)),
                Prop(Pumpkin, (0.8, 0.26, 0)),
                Prop(Pumpkin, (-0.75, 0.68, 0.1), 0.7)
            );
        var whole = Group("Stall", stall, Prop(Barrel), Prop(Counter, (0, 0, 0.42)), single, stock.Hidden());
        single.Add(
            new ScaleUpDown
            {
                targetScale = new(0.92f),
                scaleDuration = 0.9f,
                delayDuration = 0.2f,
            }
        );
        single.Add(new DisableMe { epNum = Market, levelNum = 1 });
        whole.Add(
            new EventsInLevel { levels = [new() { currentEpisode = Market, currentLevel = 1 }], sceneEvent = new(Call.Switch(stock, true)) }
        );
        whole.Add(
            new MaterialChange
            {
                epNum = Market,
                lvlNum = 1,
                ObjToChangeMat = [.. seller.AllInChildren<Model>()],
                materialToApply = [.. seller.AllInChildren<Model>().Select(_ => marketGlow)],
            }
        );
        seller.Add(
            new ScaleForLevel
            {
                episodeNum = Market,
                levelNum = 1,
                updatedPos = seller.LocalPosition,
                updatedAngle = seller.LocalAngles,
                updatedScale = new(1.25f),
            }
        );
        return whole;
    }

    // -- shapes

    /// <summary>No lamp reaches this corner of the garden.</summary>
    static readonly Material moonlit = new("Moonlit") { Roughness = 0.9f, Glow = 0.16f };

    static void Mound(MeshBuilder m)
    {
        m.Use(moonlit, "8A6044");
        m.Puff(0, 0, 0, 0.8, 0.36, 1.3, 2.4, 5);
    }

    /// <summary>It looks backwards, since what turns with the eye shows its back.</summary>
    static void Sheet(MeshBuilder m)
    {
        m.Use(Surfaces.Glow, "B8C8E8");
        (double, double)[] drape = [(0, 0.06), (0.27, 0), (0.22, 0.25), (0.2, 0.48), (0.16, 0.6), (0.08, 0.67), (0, 0.69)];
        m.Lathe(0, 0, 0, drape, 28, angle => 1 + 0.05 * Math.Sin(angle * 7), exact: true);
        foreach (var side in (ReadOnlySpan<double>)[-1, 1])
            m.Tube(Curve.Through(3, (side * 0.17, 0.33, 0), (side * 0.3, 0.38, -0.03), (side * 0.36, 0.5, -0.05)), 0.05);
        m.Use(Surfaces.Matt, Palette.Ink);
        foreach (var side in (ReadOnlySpan<double>)[-0.07, 0.07])
            m.Puff(side, 0.5, -0.185, 0.07, 0.1, 0.04, 2, 3);
        m.Puff(0, 0.36, -0.21, 0.08, 0.11, 0.04, 2, 3);
    }

    static void Stone(MeshBuilder m)
    {
        m.Use(moonlit, "8C90A0");
        using (m.Tipped(0, 0, 0, pitch: -9))
        {
            m.Box(0, 0, 0, 0.62, 0.72, 0.14, 0.03);
            m.Puff(0, 0.72, 0, 0.62, 0.5, 0.14, 2.6, 5);
        }
        m.Use(Surfaces.Matt, Palette.Moss);
        m.Puff(-0.24, 0.05, 0.08, 0.3, 0.2, 0.1, 2, 4);
    }

    static void Hole(MeshBuilder m)
    {
        m.Use(moonlit, "3E2A1E");
        m.Puff(0, 0, 0, 0.62, 0.05, 1.05, 2.4, 5);
        // The earth that was thrown up; until then the mound hides most of it.
        m.Use(moonlit, "8A6044");
        for (var i = 0; i < 16; i++)
            m.Ball(Math.Sin(i * Math.Tau / 16) * 0.34, 0.01, Math.Cos(i * Math.Tau / 16) * 0.56, m.Between(0.13, 0.22), 2);
    }

    static void Wire(MeshBuilder m) => Strung(m, pulled: 0);

    static void TautWire(MeshBuilder m) => Strung(m, pulled: 0.27);

    static void Strung(MeshBuilder m, double pulled)
    {
        m.Use(Surfaces.Glow, "E01808");
        // It sags, and is round where a shin pulls it.
        m.Tube(
            Curve.Through(
                5,
                (-0.6, 0.24, 0),
                (-0.3, 0.215, pulled * 0.4),
                (-0.08, 0.21, pulled * 0.9),
                (0.08, 0.21, pulled * 0.9),
                (0.3, 0.215, pulled * 0.4),
                (0.6, 0.24, 0)
            ),
            0.011
        );
        m.Use(Surfaces.RawWood, Palette.Honey);
        foreach (var side in (ReadOnlySpan<double>)[-0.6, 0.6])
            m.Lathe(side, 0, 0, [(0.02, 0), (0.028, 0.26), (0.045, 0.28), (0, 0.31)], 10);
    }

    static void Barrel(MeshBuilder m)
    {
        m.Use(Surfaces.RawWood, Palette.Oak);
        m.Lathe(0, 0, 0, [(0.24, 0), (0.31, 0.28), (0.26, 0.58), (0, 0.58)], 18);
        m.Use(Surfaces.Metal, Palette.Iron);
        foreach (var height in (ReadOnlySpan<double>)[0.13, 0.44])
            m.Tube(Curve.Ring(0, height, 0, 0.283, 18), 0.014, closed: true);
    }

    static void Counter(MeshBuilder m)
    {
        m.Use(Surfaces.RawWood, Palette.Pine);
        m.Box(0, 0, 0, 0.7, 0.56, 0.2, 0.01);
        m.Use(Surfaces.Fabric, Palette.Plum);
        m.Box(0, 0.56, 0, 0.8, 0.04, 0.32, 0.012);
        m.Use(Surfaces.Glow, Palette.Gold);
        m.Puff(0, 0.3, 0.1, 0.26, 0.26, 0.03, 2, 5);
    }

    const string Skin = "86C04A";

    static void Belly(MeshBuilder m)
    {
        m.Use(moonlit, Skin);
        m.Puff(0, 0.14, 0, 0.34, 0.32, 0.3, 2, 14);
        m.Tube(Curve.Through(5, (-0.15, 0.22, 0.02), (-0.26, 0.12, 0.04), (-0.17, 0.04, 0.12)), 0.03, 12);
        foreach (var side in BothSides)
        {
            m.Tube(Curve.Through(5, (side * 0.1, 0.04, 0.05), (side * 0.12, 0.05, 0.26), (side * 0.13, -0.12, 0.3)), 0.034, 12);
            m.Puff(side * 0.14, -0.14, 0.36, 0.1, 0.07, 0.2, 2, 8);
        }
        m.Use(Surfaces.Matt, Palette.Wine);
        m.Puff(0, 0.06, 0, 0.365, 0.2, 0.325, 2.2, 12);
        // A waistcoat that will never meet over that belly.
        m.Use(Surfaces.Satin, Palette.Teal);
        foreach (var side in BothSides)
            m.Puff(side * 0.105, 0.19, -0.005, 0.165, 0.23, 0.3, 2.4, 12);
        m.Use(Surfaces.Metal, Palette.Gold);
        foreach (var side in BothSides)
            for (var button = 0; button < 2; button++)
                m.Ball(side * 0.065, 0.17 + button * 0.055, 0.143 - button * 0.012, 0.026, 5);
        m.Use(Surfaces.Satin, "5A3420");
        m.Tube(Curve.Ring(0, 0.115, 0, 0.178, 36, 0.158), 0.017, 10, closed: true);
        m.Use(Surfaces.Metal, Palette.Gold);
        m.Puff(0, 0.115, 0.172, 0.07, 0.055, 0.02, 5, 4);
    }

    /// <summary>Held out for the coin.</summary>
    static void Arm(MeshBuilder m)
    {
        m.Use(moonlit, Skin);
        m.Tube(Curve.Through(5, (0, 0, 0), (0.1, -0.08, 0.06), (0.19, -0.04, 0.17)), 0.03, 12);
        m.Puff(0.21, -0.04, 0.2, 0.11, 0.05, 0.11, 2, 8);
        for (var finger = -1; finger <= 1; finger++)
            m.Puff(0.215 + finger * 0.034, -0.032, 0.262, 0.034, 0.036, 0.085, 2, 6);
        m.Puff(0.152, -0.025, 0.2, 0.035, 0.035, 0.075, 2, 6);
    }

    static void Head(MeshBuilder m)
    {
        Skull(m, moonlit);
        foreach (var side in BothSides)
        {
            Eye(m, side, 0.105);
            m.Use(Surfaces.Matt, Palette.Ink);
            m.Bar((side * 0.035, 0.165, 0.17), (side * 0.145, 0.2, 0.13), 0.013);
            m.Use(Surfaces.Matt, Palette.Ivory);
            m.Puff(side * 0.06, -0.005, 0.165, 0.028, 0.05, 0.016, 2, 2);
        }
        m.Use(Surfaces.Matt, Palette.Ink);
        m.Tube(
            Curve.Through(4, (-0.14, 0.035, 0.122), (-0.08, -0.018, 0.146), (0, -0.03, 0.15), (0.08, -0.018, 0.146), (0.14, 0.035, 0.122)),
            0.013
        );
    }

    /// <summary>Eyes screwed up, mouth from ear to ear.</summary>
    static void LaughingHead(MeshBuilder m)
    {
        Skull(m, Surfaces.Satin);
        m.Use(Surfaces.Matt, "2C3A1A");
        foreach (var side in BothSides)
        {
            m.Tube(Curve.Through(6, (side * 0.04, 0.1, 0.17), (side * 0.088, 0.14, 0.163), (side * 0.138, 0.095, 0.132)), 0.011, 10);
            m.Tube(
                Curve.Through(6, (side * 0.035, 0.165, 0.155), (side * 0.09, 0.195, 0.13), (side * 0.145, 0.165, 0.105)),
                0.019,
                10,
                swell: along => 0.5 + 0.7 * Math.Sin(along * Math.PI)
            );
        }
        m.Use(Surfaces.Matt, "4A1420");
        m.Puff(0, -0.035, 0.118, 0.25, 0.15, 0.1, 2, 12);
        m.Use(Surfaces.Satin, "F0606A");
        m.Puff(0, -0.075, 0.135, 0.14, 0.06, 0.08, 2, 8);
        m.Use(Surfaces.Gloss, Palette.Ivory);
        foreach (var side in BothSides)
            m.Puff(side * 0.062, 0.012, 0.155, 0.036, 0.06, 0.026, 2.4, 6);
    }

    static readonly Material tenPrint = Lettered("10", Palette.Ink);

    /// <summary>What judges hold up, by its stick.</summary>
    static void Ten(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, Palette.Oak);
        m.Bar((0, -0.08, -0.01), (0, 0.16, -0.01), 0.018);
        m.Use(Surfaces.Satin, Palette.Plum);
        m.Puff(0, 0.32, 0, 0.4, 0.4, 0.035, 2, 14);
        m.Use(Surfaces.Satin, Color.White);
        m.Puff(0, 0.32, 0.01, 0.34, 0.34, 0.035, 2, 14);
        m.Use(tenPrint, Color.White);
        m.Picture(0, 0.32, 0.032, 0.66, 0.22, new(0, 0, 1, 1));
    }

    static void Eye(MeshBuilder m, double side, double size)
    {
        m.Use(Surfaces.Glow, "FFE45A");
        m.Ball(side * 0.085, 0.125, 0.135, size, 9);
        m.Use(Surfaces.Matt, Palette.Ink);
        m.Puff(side * 0.08, 0.122, 0.13 + size / 2, 0.026, 0.056, 0.02, 2, 3);
    }

    /// <summary>His head without a face, and his hat.</summary>
    static void Skull(MeshBuilder m, Material skin)
    {
        m.Use(skin, Skin);
        m.Puff(0, 0.06, 0, 0.42, 0.33, 0.34, 2, 16);
        m.Puff(0, -0.09, 0.06, 0.2, 0.1, 0.17, 2, 8);
        foreach (var side in BothSides)
        {
            m.Puff(side * 0.12, 0.01, 0.075, 0.16, 0.13, 0.15, 2, 9);
            using (m.Tipped(side * 0.18, 0.08, 0, roll: -side * 68))
            {
                m.Use(skin, Skin);
                using (m.Stretched(1, 1, 0.35))
                    m.Lathe(0, 0, 0, Curve.Soft(5, (0.045, 0), (0.09, 0.09), (0.05, 0.22), (0, 0.34)), 28, exact: true);
                m.Use(skin, "E89A80");
                m.Puff(0, 0.13, 0.022, 0.085, 0.21, 0.025, 2, 10);
                m.Use(skin, Skin);
            }
        }
        // A nose with a drop at its end, and a wart on that.
        m.Use(skin, "73AC3E");
        m.Tube(Curve.Through(6, (0, 0.09, 0.13), (0, 0.1, 0.21), (0, 0.055, 0.27)), 0.04, 14, swell: along => 0.8 + 0.3 * along);
        m.Ball(0, 0.04, 0.275, 0.115, 10);
        m.Use(skin, "B4DC6A");
        m.Ball(0.035, 0.075, 0.31, 0.026, 5);
        // His hat has been sat on.
        m.Use(Surfaces.Matt, Palette.Plum);
        m.Lathe(0, 0.185, -0.02, Curve.Soft(3, (0, 0), (0.22, 0.002), (0.27, 0.012), (0.22, 0.026), (0.1, 0.05)), 40, exact: true);
        m.Tube(
            Curve.Through(7, (0, 0.19, -0.02), (0, 0.31, -0.03), (-0.03, 0.42, -0.04), (-0.1, 0.5, -0.04), (-0.19, 0.51, -0.03)),
            0.145,
            24,
            swell: along => 1.02 - 0.9 * along
        );
        m.Use(Surfaces.Satin, Palette.Sun);
        m.Tube(Curve.Ring(0, 0.232, -0.021, 0.142, 36), 0.015, 10, closed: true);
        m.Puff(0, 0.235, 0.127, 0.07, 0.06, 0.02, 5, 4);
    }

    /// <summary>It has swallowed a head, whose face looks out of its mouth. The origin lies at the neck.</summary>
    static void GreedyPumpkin(MeshBuilder m)
    {
        const double Back = 0.1,
            Middle = 0.115,
            Gape = 0.205;
        var side = Curve.Through(
            6,
            (0.1, -0.2, 0),
            (0.26, -0.16, 0),
            (0.35, 0, 0),
            (0.37, 0.18, 0),
            (0.33, 0.38, 0),
            (0.22, 0.52, 0),
            (0.08, 0.56, 0),
            (0, 0.53, 0)
        );
        m.Use(Surfaces.Satin, Palette.Orange);
        m.Sheet(64, side.Length - 1, (u, v) => Peel(u, side[(int)Math.Round(v * (side.Length - 1))], 1));
        m.Use(Surfaces.Matt, "FFC45A");
        m.Sheet(24, side.Length - 1, (u, v) => Peel(u, side[(int)Math.Round(v * (side.Length - 1))], 0.93), flipped: true);
        var lip = new Vector3[28];
        for (var i = 0; i < lip.Length; i++)
        {
            var (up, aside) = Math.SinCos(i * Math.Tau / lip.Length);
            var height = Middle + Gape * up;
            lip[i] = Around(0.49 * aside, Wide(height) * 0.98, height);
        }
        m.Tube(lip, 0.016, 10, closed: true);
        m.Use(Surfaces.Satin, "FFD23A");
        foreach (var eye in BothSides)
            using (m.At(0, 0, -Back, yaw: eye * 22))
            using (m.Tipped(0, 0.39, 0.315, pitch: -24))
                m.Plate([(-0.075, -0.035), (0.075, -0.035), (eye * 0.06, 0.07)], -0.03, 0.016, 0.002);
        m.Use(Surfaces.Matt, Palette.Moss);
        m.Tube(Curve.Through(3, (0, 0.52, -Back), (0.01, 0.62, -Back), (0.07, 0.69, -Back)), 0.04, swell: along => 1.2 - 0.4 * along);

        double Wide(double height)
        {
            var above = Array.FindIndex(side, at => at.Y >= height);
            return above < 1
                ? side[0].X
                : float.Lerp(side[above - 1].X, side[above].X, ((float)height - side[above - 1].Y) / (side[above].Y - side[above - 1].Y));
        }

        static Vector3 Around(double angle, double away, double height) => V(Math.Sin(angle) * away, height, Math.Cos(angle) * away - Back);

        static Vector3 Peel(double around, Vector3 at, double size)
        {
            var off = (at.Y - Middle) / Gape;
            var open = 0.49 * Math.Sqrt(Math.Max(0, 1 - off * off));
            var angle = open + around * (Math.Tau - 2 * open);
            return Around(angle, at.X * size * (0.94 + 0.06 * Math.Abs(Math.Sin(angle * 5))), at.Y);
        }
    }

    /// <summary>Lit from within, and looking none too pleased.</summary>
    static void Pumpkin(MeshBuilder m)
    {
        m.Use(Surfaces.Satin, Palette.Orange);
        (double, double)[] round = [(0, -0.24), (0.16, -0.25), (0.28, -0.15), (0.32, 0), (0.28, 0.15), (0.16, 0.24), (0, 0.22)];
        m.Lathe(
            0,
            0,
            0,
            [.. Curve.Through(4, [.. round.Select(at => (at.Item1, at.Item2, 0.0))]).Select(at => ((double)at.X, (double)at.Y))],
            60,
            angle => 0.94 + 0.06 * Math.Abs(Math.Sin(angle * 5)),
            exact: true
        );
        m.Use(Surfaces.Glow, "FFE45A");
        foreach (var side in BothSides)
            using (m.At(0, 0, 0, yaw: side * 21))
                m.Plate([(-0.06, 0.01), (0.06, 0.01), (side * 0.04, 0.12)], 0.2, 0.322, 0.002);
        for (var i = -2; i <= 2; i++)
            using (m.At(0, -0.012 * i * i, 0, yaw: i * 13))
                m.Plate([(-0.04, -0.1), (0.04, -0.1), (0, -0.035)], 0.2, 0.315, 0.002);
    }
}
