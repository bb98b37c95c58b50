using Content.Gags;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static Content.Levels.Searching;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>She is very proud of her hair, and takes her shower at the end of the day.</summary>
static partial class PinkHair
{
    const int Dye = 5;

    static readonly Spot shelf = On(4.05, 4.45, 17.8, 180),
        inTheShower = On(4.92, 3.1, 17.12, 232),
        beforeTheShelf = On(3.1, 3.2, 16.7, 60),
        mirror = On(0.2, 4.78, 14, 90),
        beforeTheMirror = On(1.15, 3.2, 14, 270);

    /// <summary>The long hall teaches the fizzy pop.</summary>
    [Template("Levels/Ep1Lvl5Tutorial")]
    static SceneObject Guided() => WithHerDye("Ep1Lvl5Tutorial", tvSeconds: 120, Teach.Hints(), Teach.Energy(at: new(8, 0, 20.3f)));

    [Template("Levels/Ep1Lvl5Dye")]
    static SceneObject Free() => WithHerDye("Ep1Lvl5Dye", tvSeconds: 30);

    /// <param name="tvSeconds">Her day goes on while he is taught, so the guided one is longer.</param>
    static SceneObject WithHerDye(string name, int tvSeconds, params SceneObject[] lessons)
    {
        var dye = Tool("Take the pink dye", Prop(HAIR_COLOR, On("bedroom/vanity").Shifted(-0.25, 0, 0.1), 1.4), Dye);
        var bought = new SceneObject("Dye from the store").Add(new OnceCarried { item = HAIR_COLOR, mark = dye.Done });
        var inHand = InHand(HAIR_COLOR);
        var bottle = HerShampoo();
        var poured = Prop(HAIR_COLOR, shelf.Shifted(0.2, 0.4, 0.06), 1.4).Hidden();
        var mixed = Tap<BottleMixing>("Mix it into the shampoo", shelf, mixing => mixing.leftBottle = poured);
        var showers = SheComes(beforeTheShelf, Enemy_States.OpenShower).SetsOutAfter(6);
        dye.ThenHolds(inHand);
        mixed.Calls(Call.Set(mixed.It.objCol!, reach => reach.Enabled, false));
        mixed
            .After(dye)
            .Hides(mixed.It.interactionBtn!, inHand)
            .Then(Meanwhile(ItTurnsPink(bottle, poured)), showers.Shows(TheMirrorCracks(bottle)));
        return Common(
            name,
            new("Find the pink dye", "her bedroom, on the vanity", dye),
            mixed,
            showers,
            bottle,
            tvSeconds,
            [bought.Object, .. lessons]
        );
    }

    [Template("Levels/Ep1Lvl5Shampoo")]
    static SceneObject WithHairColour()
    {
        var dye = Item(HAIR_COLOR, On("dressingroom/makeuptable").Shifted(-0.25, 0, 0.1));
        var bottle = HerShampoo();
        var glue = Prop(GLUE, shelf.Shifted(0.26, 0, 0.02), 1.5);
        var shampoo = Target("Her shampoo", shelf.Up(0.18), size: (0.5, 0.42, 0.3))
            .SpoiltBy(
                GLUE,
                SheFindsOut(
                    shelf.Aside(-0.1).Before(0.8),
                    glue,
                    seenFrom: -80,
                    news: "Stuck!",
                    advice: "Glue sticks to whoever pours it. Pink is on her make-up table",
                    ends: HisOwnMedicine(glue)
                ),
                glue
            );
        var sniffs = SheComes<HairColorRedirection>(shelf.Before(0.8), Enemy_States.SmellMeal).Says("vorla_yum").Stays(1.6);
        var washes = SheComes<RedirectToBathroom>(
            On(4.6, 3.2, 16.3, 30),
            Enemy_States.HappyOnNewHairColor,
            she => she.coloredHairMaterial = pinkInTheShower
        );
        var mixed = shampoo.Wants(HAIR_COLOR, sniffs.Then(washes.Wins(ItKeepsGrowing(bottle))));
        mixed.Then(Meanwhile(ItTurnsPink(bottle, Prop(HAIR_COLOR, shelf.Shifted(0.2, 0.4, 0.06), 1.4).Hidden())));
        mixed.Done.Add(new DisableItemPlacerComponent { ItemPlacerToDisable = shampoo.It });
        Step find = new("Find the pink dye", "the dressing room, on her make-up table", dye)
        {
            Hint = "Glue is not pink, and she will notice it",
        };
        return Common("Ep1Lvl5Shampoo", find, mixed, sniffs, bottle, tvSeconds: 30, Item(GLUE, On("bathroom/linen").Aside(0.2)));
    }

    static SceneObject Common(
        string name,
        Step find,
        Deed mixed,
        Answer comes,
        SceneObject bottle,
        int tvSeconds,
        params SceneObject[] parts
    )
    {
        // Who fetches the blue key finds something behind it.
        var star = LyingAbout.Star("").Named("Star in her wardrobe 1.5");
        On("bedroom/closet0").Floor.Shifted(0, 0.16, 0.36).Put(star);
        return Level(
            name,
            playerAt: Start.Path,
            herDay:
            [
                Does(Cooking).For(60),
                Does(HappyToWatchTv).For(tvSeconds),
                Does(SitDrinkTeaAndPlaceCup1).For(30),
                TooLate(
                    OpenShower1,
                    APlainShower(bottle),
                    unless: comes,
                    "First the dye, then the shower. Otherwise it is you who turns pink"
                ),
            ],
            glimpse: shelf.Up(0.18).Around(0.3),
            comesLookingAfter: 600,
            locks: [Locked(Closet.Bedroom, doorKeyColor.BLUE)],
            steps:
            [
                find,
                new("Mix it into the shampoo", "the bathroom, beside the shower", mixed)
                {
                    Hint = "She keeps another secret in the cellar",
                },
                Hides,
            ],
            parts: [bottle, star, HerSecret(), Pictured(shelf.Up(0.18), "Her shampoo", 0.3f), .. parts]
        );
    }

    static SceneObject HerShampoo() => Group("Shampoo bottle", shelf, Prop(Bottle), Prop(Filling).Hidden());

    static Reel ItTurnsPink(SceneObject bottle, SceneObject dye)
    {
        var stream = Effect(Trace.Pour, shelf.Up(0.52), 0.3, pink);
        return Film(
            2,
            At(0, Show(dye), Spins(dye, 0, 0, 105, 0.3), Hear("pour")),
            At(0.3, Show(stream), Pops(bottle.Child(1), seconds: 0.8), Show(Effect(Trace.Bubbles, shelf.Up(0.3), 0.4, pink))),
            At(1.4, Hide(stream, dye), Wobbles(bottle, 0.15, 0.5), Hear("boing_small", 0.5))
        );
    }

    // -- the punchlines

    /// <summary>Behind the curtain, the bottle over her head, and the foam rising.</summary>
    static Cue Lathers(SceneObject bottle, SceneObject foam, Color color)
    {
        SceneObject curtain = Prop(Curtain, inTheShower).Hidden(),
            water = Effect(Trace.Rain, On(5.2, 5.25, 17.54), 0.8);
        return At(
            0,
            At(
                0,
                Stands(inTheShower),
                Show(curtain, water),
                Plays("pink_lathers"),
                Hangs(bottle, Bone.RightHand, (0.15, -0.05, 0.03), roll: 90)
            ),
            At(
                0,
                Hangs(foam, Bone.Head, (0, 0.46, -0.07)),
                Grows(foam, 0.75, 0),
                Show(Effect(Trace.Bubbles, inTheShower.Shifted(0, 2.05, -0.25), 1.2, color))
            ),
            At(0, Medium(foam, bottle).From(0, above: 2), Hear("shower"), Says("vorla_hum_3")),
            At(0.2, Grows(foam, 1.3, 1.6).Eased(Ease.InOutSine))
        );
    }

    /// <summary>Foam fills the picture. When it clears she stands at the mirror in a towel; she unwinds it, and screams.</summary>
    static Reel TheMirrorCracks(SceneObject bottle)
    {
        var standIn = StandIn();
        var washed = Volume("Washed", inTheShower, new(3, 2, 3)).Hidden();
        // It begins the second film three and a half seconds after it has touched her.
        washed.Add(new ChangeHairColorClass { camForHairChangeView = AtTheMirror(standIn) });
        return Film(
            4,
            At(0, Medium(bottle).From(-20, above: 4), Walks(shelf.Floor.Shifted(0.45, 0, 0.5), 0.55, "stroll"), Says("vorla_hum_2")),
            At(0.55, Plays("pink_takes"), Reaches(Bone.RightHand, bottle, 0.3, (0, 0.15, 0.1)), Show(washed)),
            At(0.9, Hear("pick_up")),
            At(1, LetsGo(Bone.RightHand, 0), Dress(People.Vorla.Bathing), Lathers(bottle, Effect(Trace.Foam, color: lather), pink)),
            At(2.45, Show(UnderFoam(standIn))),
            // What the shampoo has done alarms her, but she must not show it yet.
            At(2.68, Plays("pink_lathers"))
        );
    }

    static SceneObject StandIn()
    {
        var standIn = Group("Her stand-in", On(2.2, 3.2, 14.6, 250), Copy("People/Vorla")).Hidden();
        standIn.Add(
            new CapsuleCollider
            {
                Center = new(0, 0.85f, 0),
                Radius = 0.2f,
                Height = 1.7f,
                IsTrigger = true,
            }
        );
        standIn.Add(new Body { IsFixed = true });
        standIn.Add<Agent>();
        standIn.Add<CinematicWaypointMovement>();
        return standIn;
    }

    static SceneObject UnderFoam(SceneObject standIn)
    {
        var atTheMirror = Stop("At the mirror", beforeTheMirror);
        atTheMirror.shouldLevelComplete = true;
        atTheMirror.waitToCompleteLevel = 6.65f;
        var onTheRug = Stop("On the rug", On(1.8, 3.2, 14.3, 255));
        onTheRug.nextPointToMove = atTheMirror;

        var sheet = Sheets.Sheet("Foam over the picture", SheetLayer.Overlay);
        var foam = sheet
            .Whole("Foam")
            .Add(
                new Image
                {
                    Picture = suds,
                    Color = Color.White.WithAlpha(0),
                    TakesPointer = false,
                }
            );
        var later = foam.Object.Heading("One rinse later ...", 130, 0, 0, 1700, 300, Tone.Plum).Object;
        later.Add<FadeGroup>();
        later.Add(new FadesAlong { with = foam });
        var fade = new SceneObject("Under foam").With(sheet).Hidden();
        fade.Add(new EnableDisableInvoke { onEnable = new(Call.Set(sheet.Get<Canvas>()!, canvas => canvas.Enabled, true)) });
        fade.Add(
            new RuinHairEndCinematic
            {
                endCinematicEnemy = standIn,
                positionOnRedirectStart = Group("Out of the shower", On(2.2, 3.2, 14.6, 250)),
                fadingImage = foam,
                enableObjectsDuringFading = [standIn, WetFeet(standIn)],
                chainedPointsList = [onTheRug],
            }
        );
        return fade;

        static ChainedWayPoint Stop(string name, Spot at)
        {
            var stop = Volume(name, at, new(0.1f, 1.6f, 0.1f)).Hidden();
            stop.Tag = Constant.TAG.WayPoint;
            return stop.Add(
                new ChainedWayPoint
                {
                    animationOnStartNavigation = Enemy_States.Walk,
                    navAgentSpeedToStartNavigation = 1.6f,
                    animationOnReachNavigationPoint = Enemy_States.LookIntoMirror,
                    timeForDoingTask = 0,
                }
            );
        }
    }

    /// <summary>Words on a picture that comes and goes.</summary>
    sealed class FadesAlong : Component
    {
        [Required]
        public Image with = null!;

        // It is gone before the picture is clear, or it would lie on her face.
        protected override void OnFrame() => Get<FadeGroup>()!.Alpha = Math.Clamp(with.Color.A * 3 - 1.5f, 0, 1);
    }

    /// <summary>While the foam hides her, she is heard padding to the mirror.</summary>
    static SceneObject WetFeet(SceneObject standIn)
    {
        var feet = standIn.Add(new global::Footsteps { footstep1 = Sole("Left sole", 0.9f), footstep2 = Sole("Right sole", 1.1f) });
        Cue Left() => Calls(Call.To(feet, f => f.playFootStepSound()));
        Cue Right() => Calls(Call.To(feet, f => f.FootStep02()));
        return Meanwhile(Film(1, At(0.05, Left()), At(0.3, Right()), At(0.55, Left()), At(0.8, Right())));

        AudioSource Sole(string name, float pitch) =>
            standIn.Part(name).Add(new AudioSource { Clip = Line("vorla_step_tiles"), Pitch = pitch });
    }

    static SceneObject AtTheMirror(SceneObject standIn)
    {
        SceneObject towel = Prop(Turban).Hidden(),
            nape = Prop(TowelOnHerNape).Hidden(),
            hair = Prop(Shock).Hidden(),
            cracks = Prop(Cracks, mirror.Ahead(0.03)).Hidden(),
            bird = Flamingo(),
            love = Prop(Heart).Hidden();
        Spot rug = On(0.95, 3.2, 14.8, 112),
            perch = rug.Shifted(-0.66, 1.14, 0.1);
        var film = Film(
                6.85,
                At(0, Hangs(towel, Bone.Head), Hangs(nape, Bone.Head), Reflects(), Medium(mirror.Around(0.45)).From(78, above: 2)),
                At(0.45, Plays("pink_unwinds"), Says("vorla_hum_1")),
                At(1.1, Stands(On(0.95, 3.2, 14.8, 112)), Medium(mirror.Around(0.4)).From(-18, above: 0).Room(1.15)),
                At(1.1, Spins(towel, 0, 540, 0, 0.2), Hear("cloth")),
                At(
                    1.3,
                    Hide(towel, nape),
                    Dress(pinkHair),
                    Flies(Prop(Towel, On(0.95, 5.1, 15.1, 112)).Hidden(), On(1.3, 3.3, 16.4), 0.7, spin: 90),
                    Hangs(hair, Bone.Head, (0, 0.3, -0.04)),
                    Pops(hair, seconds: 0.3),
                    Hear("spring")
                ),
                At(
                    1.95,
                    Stands(beforeTheMirror),
                    Medium(mirror.Around(0.4)).From(108, above: 0).Room(1.15),
                    Wobbles(hair, 0.2, 1),
                    Says("vorla_gasp")
                ),
                At(
                    2.9,
                    Stands(On(0.95, 3.2, 14.8, 112)),
                    CloseUp(hair, mirror.Around(0.4)).From(-18, above: 0).Room(0.95),
                    Says("vorla_scream_long")
                ),
                At(
                    3.15,
                    Bang("glass_break", 6),
                    Pops(cracks, seconds: 0.1),
                    Burst(Trace.Sparks, mirror.Ahead(0.1), 0.9, "DFF4FF"),
                    Wobbles(hair, 0.16, 1.2, 7)
                ),
                At(3.95, Hear("glass_clink")),
                At(
                    4.25,
                    CloseUp(perch.Up(0.25).Around(0.2)).From(10, above: 0),
                    Turns(rug.Yaw + 90, 0).By(bird),
                    Flaps(bird),
                    Flies(bird, perch, 0.5, arc: 0.2, spin: 0),
                    Hear("whoosh"),
                    Plays("pink_perch"),
                    LooksAt(bird)
                ),
                At(4.4, Reaches(Bone.LeftHand, perch, 0.3, (0, -0.03, 0))),
                At(4.8, Reaches(Bone.LeftHand, bird, 0, (0, -0.03, 0)), Hear("boing_small"), Wobbles(bird, 0.1, 0.4)),
                // It has found its great love.
                At(
                    5.4,
                    CloseUp(perch.Up(0.25).Around(0.2)).From(0, above: 0).Room(0.94),
                    Moves(bird, perch.Shifted(0.09, 0, 0), 0.15),
                    Hear("squeak_toy")
                ),
                At(5.55, Plays("pink_kissed"), Stain("ffdcdc", Stained.Face, 0.3), Says("vorla_disgust")),
                At(5.6, Stands(perch.Shifted(-0.06, 0.64, 0.05)).By(love), Pops(love, 0.5), Hear("star")),
                At(6, LooksAtCamera())
            )
            .On(new Punchline { takesScreen = true, actor = standIn }, "At the mirror");
        film.camera = Viewfinder.Make(film.Object);
        film.camera.Get<Camera>()!.Order++;
        return film.Object;
    }

    /// <summary>It takes her for one of its own.</summary>
    static SceneObject Flamingo() =>
        Group(
                "Flamingo",
                On(1.6, 5.4, 16.6, 112),
                Prop(FlamingoBody),
                Prop(FlamingoNeck),
                Prop(FlamingoWing, (0.13, 0.12, 0.08)).Named("Right"),
                Prop(FlamingoWing, (-0.13, 0.12, 0.08)).Named("Left")
            )
            .Hidden();

    static Cue Lands(SceneObject bird, Bone on, Spot nest) =>
        At(
            0,
            Flaps(bird),
            FliesOnto(bird, on, 0.5, arc: 0.2, above: nest.At.Y + 0.1),
            Hear("whoosh"),
            At(0.55, Hangs(bird, on, nest), Hear("boing_small"), Wobbles(bird, 0.12, 0.5))
        );

    static Cue Flaps(SceneObject bird) =>
        Acts(
            bird,
            "0 Right turn 0 -80 30 | .2 Right turn 0 -80 -30 | .4 Right turn 0 -80 30 | .6 Right turn 0 -70 -10 | .9 Right turn 0 0 0"
                + " | 0 Left turn 0 80 -30 | .2 Left turn 0 80 30 | .4 Left turn 0 80 -30 | .6 Left turn 0 70 10 | .9 Left turn 0 0 0"
        );

    /// <summary>The mirror shows whoever stands before it; its eye is set for a child.</summary>
    static Cue Reflects() => At(0, Show("Mirror/Reflection"), Moves("Mirror/Reflection/Eye", mirror.Shifted(0, 0.2, 0.06), 0));

    /// <summary>She adores it. Then it goes on growing.</summary>
    static Reel ItKeepsGrowing(SceneObject bottle)
    {
        SceneObject foam = Effect(Trace.Foam, color: lather),
            hair = Prop(CandyFloss).Hidden(),
            glasses = Prop(GlassesInTheHair).Hidden(),
            bird = Flamingo(),
            itsLove = Flamingo(),
            love = Prop(Heart).Hidden();
        Spot onTheRug = On(1.7, 3.2, 15, 95);
        return Film(
            9,
            Lathers(bottle, foam, pink),
            At(
                1.9,
                Hide(foam, bottle),
                Dress(pinkHair),
                Stands(beforeTheMirror),
                Reflects(),
                Hangs(hair, Bone.Head, (0, 0.2, -0.07)),
                Pops(hair, 0.5)
            ),
            At(1.9, Plays("pink_adores"), Medium(mirror.Around(0.45)).From(75, above: 2), Says("vorla_yum"), Wears(Trace.Glints, 2.5)),
            At(3.6, Stands(onTheRug), Medium(hair).From(-10, above: 0), Grows(hair, 0.8, 0.3), Hear("boing_small")),
            At(4.1, Says("vorla_hm")),
            At(4.7, Grows(hair, 1.15, 0.3), Hear("boing"), Says("vorla_fear_1")),
            At(5.7, Wide(hair).From(-40, above: 2).Room(0.9), Grows(hair, 1.9, 0.4), Hear("spring"), Says("vorla_scream")),
            At(6.05, Bang("thud_body"), Wobbles(hair, 0.12, 2, 2.5), Burst(Trace.Dust, onTheRug.Up(0.1), 0.8)),
            // It swallows her, and is a fine nest.
            At(
                6.7,
                Plays("pink_swallowed"),
                Grows(hair, 2.3, 0.4),
                Hangs(hair, Bone.Chest, (0, -0.92, -0.2)),
                Insert(hair).From(-24, above: 4),
                Hear("slide_whistle")
            ),
            At(7.1, Hear("poof"), Wobbles(hair, 0.08, 1, 3), Hangs(glasses, Bone.Chest, (0, 0.2, 0.81)), Pops(glasses)),
            At(
                7.2,
                Insert(onTheRug.Up(0.9).Around(1), onTheRug.Up(2.05).Around(0.25)).From(15, above: -3).Room(0.8),
                Lands(bird, Bone.Chest, On(0.47, 0.92, -0.2, -90))
            ),
            At(7.6, Lands(itsLove, Bone.Chest, On(-0.47, 0.92, -0.2, 90))),
            At(8.15, Hangs(love, Bone.Chest, (0, 1.56, -0.1)), Pops(love), Hear("star")),
            At(8.4, Grows(glasses, new Vector3(1, 0.1f, 1), 0.06), At(0.12, Grows(glasses, 1, 0.06)), Hear("squeak_toy", 0.5)),
            At(8.5, Says("vorla_disgust"))
        );
    }

    /// <summary>Too late: she is washing already when he comes with the dye. She finds that pink suits somebody else.</summary>
    static Reel APlainShower(SceneObject bottle)
    {
        Spot sneaks = inTheShower.Shifted(1.12, 0.1, 0.3).Facing(inTheShower.Ahead(0.9)),
            onTheRug = On(1.9, 3.2, 15.1, 95);
        SceneObject child = TheChild(sneaks),
            dye = Prop(HAIR_COLOR, size: 2.2).Hidden(),
            foam = Effect(Trace.Foam),
            stream = Effect(Trace.Pour, default, 0.4, pink),
            hair = Prop(CandyFloss).Hidden();
        var head = BoneOf(child, Bone.Head);
        return Film(
            6.2,
            Dress(People.Vorla.Bathing),
            Lathers(bottle, foam, Color.White),
            At(0, Show(child), Plays("pink_brings").By(child), Hangs(dye, BoneOf(child, Bone.LeftHand), (0, -0.05, 0.05))),
            At(0, CloseUp(head, dye).From(0, above: 2)),
            At(1.3, Plays("pink_gloats"), LooksAt(head), Says("vorla_hm"), Plays("pink_busted").By(child), Hear("boing_small")),
            At(2.4, Hide(foam, bottle, dye), Stands(onTheRug).By(child), Plays("pink_dyed").By(child)),
            At(2.4, Stands(onTheRug.Shifted(0.36, 0, -0.3).Turned(-14)), LooksAway(), Plays("pink_pours")),
            At(2.4, Hangs(Prop(HAIR_COLOR, size: 2.2).Hidden(), Bone.RightHand, (0, -0.05, 0.05), roll: 150)),
            At(2.4, CloseUp(head).From(8, above: 4), Hangs(stream, head, (0, 0.62, 0)), Hear("pour")),
            At(2.8, Bang("splat"), Splashed(pink, 0.6).By(child), Burst(Trace.Splash, onTheRug.Up(1.1), 0.6, pink)),
            At(3.1, Hide(stream), Hangs(hair, head, (0, 0.15, -0.05)), Pops(hair, 0.66, 0.35), Hear("spring"), HearChild("ouch")),
            At(3.2, Plays("pink_mocks"), Says("vorla_laugh_mean")),
            At(4.6, Wobbles(hair, 0.16, 1, 4), LooksAtCamera().By(child), Hear("squeak_toy")),
            // It isn't done yet.
            At(5.2, Grows(hair, 0.84, 0.25).Eased(Ease.OutBack), Hear("boing"))
        );
    }

    /// <summary>She finds that his hair could do with some hold, and knows only one hairstyle.</summary>
    static Reel HisOwnMedicine(SceneObject glue)
    {
        Spot salon = On(1.9, 3.2, 15.1, 95),
            behind = salon.Shifted(0.52, -0.42, -0.2).Turned(-16);
        SceneObject child = TheChild(salon),
            stream = Effect(Trace.Pour, default, 0.4, PinkHair.glue),
            blob = Prop(BlobOfGlue).Hidden(),
            bun = OfTheChild(JorysBun, WelnasBun);
        Role head = BoneOf(child, Bone.Head);
        return Film(
            5,
            At(0, LetsGo(Bone.RightHand, 0), Show(child), Plays("pink_dyed").By(child)),
            At(0, Stands(salon.Shifted(0.46, 0, -0.2).Turned(-14)), LooksAway(), Plays("pink_pours")),
            At(0, Hangs(glue, head, (0.02, 1.14, -0.02), roll: 174)),
            // She has just finished turning to the camera.
            At(0.03, Turns(salon.Yaw - 14, 0)),
            At(
                0,
                CloseUp(head, Bone.Hair).From(-4, above: 4).By(child),
                Hangs(stream, head, (0, 0.72, 0)),
                Hear("pour"),
                HearChild("ouch")
            ),
            At(0.2, Hangs(blob, head, (0, 0.31, -0.03)), Grows(blob, 0.5, 0), Grows(blob, 1, 0.9)),
            At(0.05, Reaches(Bone.RightHand, head, 0, (0.12, 0.96, 0.04))),
            // A firm hand from either side.
            At(
                1.3,
                Hide(stream, glue),
                Stands(behind),
                Plays("pink_styles"),
                CloseUp(head, Bone.Hair).From(0, above: 2).Room(1.1).By(child)
            ),
            At(1.3, Reaches(Bone.RightHand, head, 0.1, (-0.22, 0.36, 0.08)), Reaches(Bone.LeftHand, head, 0.1, (0.22, 0.36, 0.08))),
            At(1.4, Wobbles(blob, 0.2, 0.8, 5), Hear("glue"), Says("vorla_hum_2")),
            At(2.2, Hide(blob), Hangs(bun, head, (0, 0.29, -0.03)), Pops(bun, 1, 0.25), Hear("spring")),
            At(2.2, LetsGo(Bone.RightHand), LetsGo(Bone.LeftHand), Plays("pink_proud"), Plays("pink_twin").By(child), Says("vorla_yum")),
            // It will hold for a while. So will he.
            At(3.9, Wobbles(bun, 0.12, 1, 5), Hear("squeak_toy"), LooksAtCamera().By(child))
        );
    }

    // -- the secret ending

    /// <summary>Today the panel in the cellar is gone. Behind the door she practises, and believes that nobody knows. Who laughs at her tutu gets one, too, and his picture taken.</summary>
    static Deed HerSecret()
    {
        var opened = Tap<Interactable>("Open the secret door", On(9.7, -2.1, 11), near: 1.1);
        // Switched off, so that it only works this door and takes no clicks.
        var door = new SceneObject("Her secret").Hidden().Add(new DetectionScript { doorObject = new("SecretChamber") });
        Spot floor = On(14.75, -3.2, 10.75, 262),
            partner = floor.Shifted(-0.8, 0, 0.2);
        SceneObject child = TheChild(On(9.6, -3.2, 10.7, 90)),
            tutu = Prop(Tutu).Hidden(),
            spare = Prop(Tutu, size: 0.62).Hidden(),
            tiara = Prop(Tiara).Hidden(),
            spareTiara = Prop(Tiara).Hidden(),
            camera = Prop(SecretArt.InstantCamera).Hidden(),
            photo = Group(
                    "Photo",
                    partner.Shifted(-0.46, 1.46, 0.1).Turned(20),
                    Prop(SecretArt.BlankPhoto),
                    OfTheChild(JoryInATutu, WelnaInATutu).Shown()
                )
                .Hidden(),
            glints = Effect(Trace.Glints, size: 3);
        Role head = BoneOf(child, Bone.Head),
            hair = BoneOf(child, Bone.Hair);
        var film = Film(
            7.6,
            At(
                0,
                Show(new SceneObject("He is on stage").Hidden().Add<HidePlayer>().Object, child),
                Event(nameof(OpenDoor.DoorTrigger)).By("SecretChamber/SecretChamber")
            ),
            At(
                0,
                Stands(floor),
                Dress(SecretArt.Pink),
                Hangs(tutu, Bone.Hips),
                Hangs(tiara, Bone.Head),
                Plays("pink_ballet"),
                Wears(glints)
            ),
            At(0, Wide().From(0, above: 2), Hear("door_creepy"), Says("vorla_hum_3")),
            At(0.7, Spins(Actor, 0, 720, 0, 0.9).Eased(Ease.InOutSine)),
            At(
                1.8,
                Slides(On(11.4, -3.2, 10.9), 0).By(child),
                Medium().From(0, above: 4).By(child),
                Plays("child_laugh").By(child),
                Hear("kid_laugh")
            ),
            At(2.7, Hide(child, glints), CloseUp().From(14, above: 0), Plays("pink_caught"), Says("vorla_gasp"), Hear("desk_bell")),
            // There is a smaller one.
            At(3.5, Hangs(spare, Bone.LeftHand, (0.1, 0.05, 0.27), pitch: 90), Pops(spare, 0.5), Says("vorla_hm"), Hear("boing_small")),
            At(3.5, Medium(spare).From(14, above: 2)),
            At(4.5, Show(child), Stands(partner).By(child), Plays("pink_learns").By(child), HearChild("ouch")),
            At(4.5, Hangs(spare, BoneOf(child, Bone.Hips), (0, 0.02, 0)), Hangs(spareTiara, head, (0, 0.025, 0)), Grows(spare, 0.62, 0)),
            At(4.5, Stands(partner.Shifted(0.85, -0.5, 0.36).Turned(-122)), Plays("pink_snaps"), Hangs(camera, Bone.Head, (0, 0.12, 0.36))),
            At(4.5, Reaches(Bone.LeftHand, camera, 0, (-0.17, 0, 0)), Reaches(Bone.RightHand, camera, 0, (0.17, 0, 0))),
            At(4.5, CloseUp(hair, BoneOf(child, Bone.Hips), camera).From(0, above: 2).By(child)),
            At(
                5,
                Flash(Color.White.WithAlpha(0.35f), 0.1),
                Hear("camera"),
                Burst(Trace.Pow, partner.Shifted(0.6, 1.25, 0.4), 0.5, "FFFFFF")
            ),
            // Who laughs last.
            At(
                5.8,
                Hide(camera),
                LetsGo(Bone.RightHand, 0),
                LetsGo(Bone.LeftHand, 0),
                Stands(partner.Shifted(0.5, -0.42, -0.2).Turned(-14))
            ),
            At(5.8, Show(photo), Plays("pink_laughs_last"), Reaches(Bone.LeftHand, photo, 0, (0.1, -0.26, 0)), Says("vorla_laugh_mean")),
            At(5.8, CloseUp(head, hair, photo).From(-4, above: 2), Plays("pink_shamed").By(child)),
            At(6.7, LooksAtCamera().By(child), Wobbles(photo, 0.05, 0.6)),
            At(7.5, Calls(Call.To(door, d => d.OpenDoor())))
        );
        opened.Then(film.On(new LevelFilm { takesScreen = true }, "Film").Object);
        return opened;
    }
}
