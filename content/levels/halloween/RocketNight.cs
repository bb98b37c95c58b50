using Content.Gags;
using Content.Pictures;
using Gloomhall_5;
using SkiaSharp;
using static Content.Gags.GagWords;
using static Content.Levels.LevelWords;
using static ItemName;
using static TaskName;

namespace Content.Levels;

/// <summary>She wants to see the fireworks from close by. Some glue will help her.</summary>
static class RocketNight
{
    /// <summary>She stands to the rocket's right, with the pool and the open sky behind her.</summary>
    static readonly Spot pad = On(12.2, 0, 2.2),
        beside = pad.Shifted(0.62, 0, 0.12),
        inTheSky = pad.Shifted(-3.6, 5.6, -13);

    static readonly Vector3 grip = new(0.3f, 1.25f, 0.1f);

    /// <summary>The chapter in which one rocket is not enough.</summary>
    const int Second = 18;

    /// <summary>No lamp reaches the lawn.</summary>
    static readonly Material moonlit = new("Moonlit paper") { Roughness = 0.6f, Glow = 0.2f },
        secondPaper = new("Second rocket") { Tint = "E080FF", Glow = 0.3f };

    static readonly Material litSky = new("Night sky, lit up") { Picture = HouseParts.Skies.Night.Picture, Glow = 1.5f },
        streaks =
            new("Running sparks")
            {
                Kind = SurfaceKind.Light,
                TwoSided = true,
                Glow = 1,
                Picture = new(
                    "Running sparks",
                    128,
                    32,
                    canvas => new Sketch(canvas).Line("M8 16H52M70 8H86M78 24H92M106 15H114", Color.White, 8)
                )
                {
                    Repeats = true,
                },
            };

    /// <summary>A point of light with its halo, and the trail that it leaves.</summary>
    static readonly Material star = Shining(
            "Star of a rocket",
            canvas =>
            {
                using SKPaint halo = new()
                {
                    Shader = SKShader.CreateRadialGradient(
                        new(64, 64),
                        62,
                        [SKColors.White, SKColors.White.WithAlpha(80), SKColors.White.WithAlpha(20), SKColors.Transparent],
                        [0, 0.16f, 0.42f, 1],
                        SKShaderTileMode.Clamp
                    ),
                };
                canvas.DrawRect(0, 0, 128, 128, halo);
            }
        ),
        trail = Shining(
            "Trail of a rocket",
            canvas =>
            {
                using SKPaint fading = new()
                {
                    IsAntialias = true,
                    Shader = SKShader.CreateLinearGradient(
                        new(0, 0),
                        new(0, 128),
                        [SKColors.White, SKColors.White.WithAlpha(190), SKColors.Transparent],
                        [0, 0.3f, 1],
                        SKShaderTileMode.Clamp
                    ),
                };
                canvas.Svg(fading, "M64 0C84 0 84 22 76 50L64 128L52 50C44 22 44 0 64 0Z");
            }
        );

    static Material Shining(string name, Action<SKCanvas> draw) =>
        new(name)
        {
            Kind = SurfaceKind.Light,
            TwoSided = true,
            Glow = 1,
            Picture = new(
                name,
                128,
                128,
                canvas =>
                {
                    canvas.Clear(SKColors.Transparent);
                    draw(canvas);
                }
            ),
        };

    [Template("Levels/Ep12Lvl1Rocket")]
    static SceneObject Build()
    {
        var glue = Item(GLUE, On("study/desk").Shifted(-0.3, 0.02, -0.2));
        glue.LocalScale = new(1.5f);
        SceneObject smear = Prop(Smear, grip).Hidden(),
            rocket = Rocket().With(smear),
            stand = Prop(Launcher, pad);
        var lights = SheComes(beside.Aside(1.2).Facing(270), Enemy_States.LitARocketAndFly).SetsOutAfter(3).Wins(LiftOff(rocket, stand));
        var target = Target("Her rocket", pad.Up(1.1), size: (0.9, 1.6, 0.8));
        var arrow = Signpost();
        var glued = target
            .Wants(GLUE)
            .Then(smear, Smearing(), Overheard(), lights)
            .Then(0.5, Salute(), TownShow())
            .Hides(arrow)
            .Sounds("glue");
        glued.Done.Add(new DisableItemPlacerComponent { ItemPlacerToDisable = target.It });
        target
            .Wants(MATCH_BOX)
            .Then(
                Backfires(
                    PlayerState.EXPLOSION,
                    after: 5.1,
                    TooEarly(rocket, stand),
                    "Too early!",
                    "Leave the matches to her, and bring her some glue"
                )
            )
            .Hides(arrow);

        stand.Add(new BoxCollider { Center = new(0, 0.5f, 0), Size = new(0.3f, 1, 0.3f) });

        return Level(
            "Ep12Lvl1Rocket",
            playerAt: Start.Path,
            herDay:
            [
                Does(SeeFireworks1).At(On(5.2, 0, 3.4, 200)).For(30),
                Does(Cooking).For(15),
                Does(SeeFireworks1).At(On(5.2, 0, 3.4, 200)),
            ],
            opening: Film(
                4.4,
                At(0, Medium().From(40, above: 14).Room(1.3)),
                At(1.6, Wide().From(165, above: -4).Room(1.5), Show(Stray(), Climber())),
                At(3, Insert(rocket).From(20, above: 4).Room(1.1))
            ),
            steps:
            [
                new("Find strong glue", "the study, on the desk", glue),
                new("Glue her rocket", "the back garden, beside the pool", glued) { Hint = "Leave the matches to her" },
                Hides,
            ],
            parts:
            [
                stand,
                rocket,
                Fireworks(),
                Wheel(On(3, 0, -0.6), 1.1f),
                Wheel(On(7.6, 0, -0.6), 0.7f),
                Prop(Crate, pad.Shifted(-1.2, 0, 0.5)),
                Item(MATCH_BOX, pad.Shifted(-1.2, 0.5, 0.5)),
                arrow,
            ]
        );
    }

    /// <summary>The second time it is purple, and has three more strapped to it in place of the ribbon.</summary>
    static SceneObject Rocket()
    {
        SceneObject tube = Prop(Tube),
            ribbon = Prop(Ribbon, (0, 1.62, 0.22)),
            boosters = Group(
                    "Boosters",
                    default,
                    [.. new[] { 170, 235, 300 }.Select(yaw => Prop(Tube, On(0, 0.25, 0, yaw).Ahead(0.33), 0.55))]
                )
                .Hidden();
        var rocket = Group("Rocket", pad, tube, Prop(Handle), ribbon, boosters);
        rocket.Add(
            new EventsInLevel
            {
                levels = [new() { currentEpisode = Second, currentLevel = 2 }],
                sceneEvent = new(Call.Switch(boosters, true)),
            }
        );
        rocket.Add(
            new MaterialChange
            {
                epNum = Second,
                lvlNum = 2,
                ObjToChangeMat = [tube.Get<Model>()],
                materialToApply = [secondPaper],
            }
        );
        ribbon.Add(new DisableMe { epNum = Second, levelNum = 2 });
        return rocket;
    }

    /// <summary>An arrow shows the way to the rocket. Who comes a second time knows it after a while.</summary>
    static SceneObject Signpost()
    {
        // Before he has the glue it would lead him away from it.
        var here = Pointer(pad.Up(2.6).At);
        var arrow = Group("Signpost", default, here);
        arrow.Add(new OnceCarried { item = GLUE, mark = here });
        arrow.Add(
            new DisableMeEnable
            {
                epNum = Second,
                levelNum = 2,
                waitTime = 10,
            }
        );
        return arrow;
    }

    /// <summary>The bottle rubs up and down the handle for a moment.</summary>
    static SceneObject Smearing()
    {
        var top = pad.Shifted(grip.X + 0.2, grip.Y + 0.15, grip.Z + 0.15);
        var bottle = Prop(GLUE, top, 1.5).Tipped(0, 130);
        bottle.Add(
            new SawImplementation
            {
                to = top.Up(-0.3).At,
                duration = 0.25f,
                Looptype = LoopKind.PingPong,
                easing = Ease.InOutSine,
            }
        );
        return bottle;
    }

    /// <summary>Out of the dark he hears her rattle her matches, and laugh.</summary>
    static SceneObject Overheard()
    {
        var heard = new SceneObject("Overheard");
        heard.Add(
            new ArmyCinematic
            {
                wait1 = 0.8f,
                wait2 = 0.7f,
                wait4_ = 3,
                reload = heard.Add(new AudioSource { Clip = Line("match") }),
                Laugh = heard.Add(new AudioSource { Clip = Line("vorla_laugh") }),
            }
        );
        return heard;
    }

    /// <summary>She lights the fuse and can't let go; a look at the camera; lift-off.</summary>
    static Reel LiftOff(SceneObject rocket, SceneObject stand)
    {
        var lands = beside;
        SceneObject fuse = Sparkler(pad.Shifted(0.32, 0.62, 0.3)),
            exhaust = Effect(Trace.FireBreath, (0, 0.6, 0), 2.2).Tipped(90),
            boots = Prop(Boots, beside, 1.25).With(Effect(Trace.Smoke, (0, 0.25, 0), 0.9, "B9B2C8").Shown()).Hidden(),
            face = Prop(HerFaceInSparks, inTheSky).Hidden(),
            wink = Prop(ItWinks, lands.Shifted(-0.95, 1.75, -1.2), 0.21).Hidden(),
            smoke = Effect(Trace.Smoke),
            blooms = Prop(Blooms, beside.Shifted(-1.6, 8.6, -7).Facing(12)).Hidden();
        rocket.With(exhaust);
        exhaust.Get<Gleam>()!.Strength = 0.4f;
        var sky = Glare().Add<SkyboxAnimator>();
        return Film(
            9,
            At(0, Show(sky.Object), Wide(rocket).From(70, above: 4), Walks(beside, 0.8, "stroll"), Says("vorla_hum_1")),
            At(0.8, Turns(0, 0.2), Plays("rocket_lights"), Reaches(Bone.LeftHand, rocket, 0.25, grip)),
            At(1.05, Hear("glue"), Medium(fuse).From(-8).Room(1.2), Reaches(Bone.RightHand, fuse, 0.3, (0.05, 0.12, 0))),
            At(1.45, Show(fuse), Hear("match"), Hear("fuse")),
            At(1.7, LetsGo(Bone.RightHand)),
            At(
                1.9,
                Slides(beside.Aside(0.25), 0.2),
                Wide(rocket).From(5, above: 2).Room(0.95),
                Says("vorla_pain"),
                Hear("spring"),
                Wobbles(rocket, 0.05, 1)
            ),
            At(2.8, Slides(beside, 0.15), CloseUp().From(0), LooksAtCamera(), Says("vorla_gasp")),
            At(3.55, Hide(fuse), Show(exhaust, boots), Dress(unshod), Bang("rocket", 6), Burst(Trace.Dust, pad.Up(0.2), 2)),
            At(3.55, Wide(rocket).From(10, above: -6).Room(1.2), Says("vorla_scream_long"), Sticks(rocket, Actor)),
            At(3.6, Slides(beside.Shifted(0, 4.4, -0.5), 1.3), Calls(Call.To(sky, s => s.StartEmbiggen()))),
            At(4.2, Wide(rocket).From(15, above: -22).Travels(), Pops(blooms, 1.2, 0.4)),
            At(4.95, Hide(blooms), Slides(inTheSky.Up(-1), 0.15), Insert(inTheSky.Up(0.2).Around(3.3)).From(0, above: -8)),
            At(
                5.15,
                Hide(rocket, stand),
                LetsGo(Bone.LeftHand),
                Stands(lands.Up(30)),
                Pops(face, 1, 0.35),
                Bang("explosion", 5),
                Show(Crackle()),
                Calls(Call.To(sky, s => s.StartBoomPow()))
            ),
            At(5.6, Calls(Call.To(sky, s => s.StartSettling()))),
            At(
                6.3,
                Insert(boots).From(10, above: 32).Room(1.5),
                Hear("fall_whistle"),
                Stands(lands.Up(7)),
                Plays("rocket_lands"),
                Singed(),
                Wears(smoke)
            ),
            At(6.5, Slides(lands, 0.5).Eased(Ease.InQuad)),
            // Back into her boots.
            At(7, Hide(boots), Dress(People.Vorla.Dyes.Cloth), Singed()),
            At(7, Bang("thud_body"), Burst(Trace.Dust, lands, 0.8), Wide().From(0, above: 2).Room(0.92), Says("vorla_dizzy")),
            At(7, Slides(lands.Shifted(-2.9, 2.45, -4), 0).By(face), Grows(face, 0.44, 0)),
            At(8.05, Slides(lands.Shifted(-0.95, 1.75, -1.2), 0).By(face), Grows(face, 0.21, 0), CloseUp(face).From(0, above: -14)),
            // A speaking likeness, she finds. It likes her, too.
            At(8.05, Hide(smoke), Plays("rocket_admires"), Says("vorla_yum")),
            At(8.4, Hide(face), Show(wink), Wobbles(wink, 0.08, 0.5), Hear("star"))
        );
    }

    static readonly Material unshod = People.Vorla.Dyes.With("Without her boots", "boot: f1b23a").Cloth;

    /// <summary>He lights it himself, and rides it, higher than he likes. It burns out, he comes down, and its tip makes him a hat that a teacher knows.</summary>
    static Reel TooEarly(SceneObject rocket, SceneObject stand)
    {
        Spot overTheTown = On(7, 8.4, -9, 62),
            landing = beside.Shifted(0.9, 0, -0.35);
        SceneObject child = TheChild(beside.Aside(0.1)),
            rider = TheChild((0, -0.2, 0)).Shown(),
            fuse = Sparkler(pad.Shifted(0.32, 0.62, 0.3)),
            exhaust = Effect(Trace.FireBreath, (0, 0.6, 0), 2.2).Tipped(90),
            jet = Effect(Trace.FireBreath, On(0, 0, -0.85, 180), 1.5).Shown(),
            tube = Prop(Tube, (0, 0, -1.3)).Tipped(90),
            ride = Group("Ride", overTheTown, tube, rider, jet).Tipped(-22).Hidden(),
            sky = Prop(Blooms, overTheTown.Facing(102).Ahead(-7).Up(0.6)).Hidden(),
            lands = TheChild(landing),
            cap = Prop(DuncesCap, landing.Shifted(0.4, 1.42, 0.14), 0.72).Hidden();
        Role head = BoneOf(lands, Bone.Head);
        rocket.With(exhaust);
        // Or the whole sky would be on fire.
        exhaust.Get<Gleam>()!.Strength = jet.Get<Gleam>()!.Strength = 0.3f;
        return Film(
            7.6,
            At(0, Show(child, fuse, Glare()), Plays("rocket_dares").By(child), Wide(rocket).From(0, above: 4).By(child)),
            At(0, Reaches(Bone.LeftHand, rocket, 0, grip).By(child), Hear("match"), Hear("fuse")),
            At(
                1.3,
                Hide(fuse),
                Show(exhaust),
                Bang("rocket", 6),
                Burst(Trace.Dust, pad.Up(0.2), 2),
                Plays("rocket_drags").By(child),
                Insert(pad.Up(1.9).Around(1.7)).From(0, above: 2),
                Sticks(child, rocket)
            ),
            At(1.45, Slides(pad.Up(6), 0.8).By(rocket).Eased(Ease.InQuad), HearChild("scream")),
            At(2.2, Hide(child, rocket, stand), Show(ride), Plays("rocket_rides").By(rider), Hear("whoosh_big")),
            At(2.2, Slides(overTheTown.Shifted(0, 0.2, 0.3), 2).By(ride).Eased(Ease.OutQuad), Wobbles(ride, 0.04, 1.9, 6)),
            At(2.2, CloseUp(tube).From(40, above: -4).Room(0.95).By(rider), Pops(sky, 1, 0.4), Hear("explosion", 0.4)),
            At(3.5, Hide(jet), Burst(Trace.Dust, overTheTown.Shifted(0, 0.3, -0.3), 0.5, "6A6676"), Hear("whoopee", 0.6)),
            At(3.6, Plays("rocket_burnt_out").By(rider), Hear("boing_small")),
            At(4.3, Slides(overTheTown.Up(-7), 0.5).By(ride).Eased(Ease.InQuad), Hear("fall_whistle")),
            // The crate that it came in is as high as a school bench.
            At(4.7, Show(Prop(Crate, landing.Ahead(-0.08), 1.05).Hidden())),
            At(4.7, Hide(ride, sky), Show(lands), Stands(landing.Up(5)).By(lands), Plays("rocket_grounded").By(lands)),
            At(4.7, Stands(landing.Shifted(0.82, 0, -0.2).Turned(-24)), Plays("rocket_grades")),
            At(4.7, Medium(landing.Up(0.5).Around(0.5)).From(14, above: 4)),
            At(4.8, Slides(landing.Up(0.42), 0.25).By(lands).Eased(Ease.InQuad)),
            At(5.05, Bang("thud_body"), Burst(Trace.Dust, landing.Up(0.4), 0.9), HearChild("ouch"), Dusted("B9BECB", 0.55).By(lands)),
            At(5.05, Wears(Trace.Smoke, body: lands)),
            // She has picked up the tip of it, and knows whom it will fit.
            At(4.7, Show(cap), Reaches(Bone.RightHand, cap, 0, (0.13, 0.06, 0.04)), Reaches(Bone.LeftHand, cap, 0, (-0.13, 0.06, 0.04))),
            At(5.3, FliesOnto(cap, head, 0.25, arc: 0.1, above: 0.28), Hear("slide_whistle", 0.5)),
            At(5.6, LetsGo(Bone.RightHand), LetsGo(Bone.LeftHand)),
            At(5.55, Hangs(cap, head, (0, 0.25, -0.02), roll: 8), Hear("bonk"), Says("vorla_laugh_mean"), Wobbles(cap, 0.2, 0.6)),
            At(6, CloseUp(cap, head).From(14, above: 3).Room(0.92)),
            At(6.6, LooksAtCamera().By(lands))
        );
    }

    // -- sparks

    /// <summary>The fireworks light the garden up.</summary>
    static SceneObject Glare() =>
        new SceneObject("Glare")
            .Hidden()
            .Add(
                new Sky
                {
                    Material = HouseParts.Skies.Night,
                    Daylight = new(0.5f, 0.42f, 0.62f),
                    Sunshine = 0.8f,
                    Fog = "46386E",
                    FogDensity = 0.016f,
                }
            )
            .Object;

    static SceneObject Sparkler(Spot at) =>
        Sparks("Fuse", at, "FFD84A", speed: 1.6f, size: 0.05f, life: 0.25f, it => it.Rate = 160).Hidden();

    /// <summary>The neighbours' fireworks over the hedge, each in its own rhythm.</summary>
    static SceneObject Fireworks()
    {
        (Spot At, Color Color, float Every)[] shells =
        [
            ((1, 7, -15), "FF5FA8", 1.9f),
            ((-6, 9, -13), "5FE0FF", 2.3f),
            ((19, 9, -17), "9CFF5A", 2.9f),
            ((-1, 11, -18), "FFC83A", 3.1f),
        ];
        return Group("Fireworks", default, [.. shells.Select(shell => Shell(shell.At, shell.Color, shell.Every))]);

        static SceneObject Shell(Spot at, Color color, float every)
        {
            var burst = Sparks(
                "Burst",
                at,
                color,
                speed: 7,
                size: 0.35f,
                life: 1.5f,
                it =>
                {
                    it.Rate = 0;
                    it.Burst = 90;
                    it.Drag = 2.4f;
                    it.Loops = false;
                }
            );
            burst.Add(
                new AudioSource
                {
                    Clip = Line("balloon_pop"),
                    InSpace = true,
                    NearDistance = 6,
                }
            );
            return burst.Add(new BurstsAgain { Seconds = every }).Object;
        }
    }

    /// <summary>A Catherine wheel on its post.</summary>
    static SceneObject Wheel(Spot at, float turnsASecond)
    {
        var wheel = Prop(Spokes, (0, 1.5, 0.06))
            .Moving("loop | 0 . turn 0 0 0 | .25 . turn 0 0 90 | .5 . turn 0 0 180 | .75 . turn 0 0 270 | 1 . turn 0 0 360");
        wheel.Get<Model>()!.CastsShadow = false;
        wheel.Add(new TimelineSpeed { playableDirector = wheel.Get<ClipPlayer>(), playbackSpeed = turnsASecond });
        return Prop(Post, at).With(wheel);
    }

    /// <summary>The town's show begins with a bang that lights the sky. She stops to gape, even on his heels.</summary>
    static SceneObject Salute()
    {
        var spellbound = new SceneObject("Spellbound").Hidden().Add<SlowNeighbour>().Object;
        spellbound.Add(new DestroyWithDelay { waitToDestroy = 2 });
        var salute = Film(2, Show(spellbound), Hear("explosion", 0.5), Plays("admire")).On(new Punchline { handsBack = true }, "Salute");
        salute.Object.Add(new ChangeSkyBoxDelay { eveningSkybox = litSky });
        salute.Object.Add(new ChangeSkyBoxDelay { eveningSkybox = HouseParts.Skies.Night, delay = 0.4f });
        return salute.Object;
    }

    /// <summary>Fountains of sparks over the town, further off than he sees things as a rule.</summary>
    static SceneObject TownShow()
    {
        var show = Prop(Fountains, (0, 2, -85), 1.5);
        show.Get<Model>()!.CastsShadow = false;
        show.Add(new Animate_GH_Fireworks { materialForAnimating = streaks });
        show.Add(new ChangeCameraFar { cameraNameForChangeFar = "His eyes", newFar = 120 });
        return show;
    }

    /// <summary>One of theirs has gone astray, and whizzes west over the pool.</summary>
    static SceneObject Stray()
    {
        var stray = Group(
            "Stray rocket",
            (9, 3.2, -6),
            Prop(Tube, default, 0.5).With(Effect(Trace.FireBreath, (0, 0.6, 0), 1.2).Tipped(90).Shown()).Tipped(0, 80)
        );
        stray.Add(new Body { HasGravity = false });
        stray.Add(new BulletShoot { BulletSpeed = 11 });
        stray.Add(new DestroyWithDelay { waitToDestroy = 3 });
        return stray.Hidden();
    }

    /// <summary>Another one climbs from behind the hedge, slows down and goes out.</summary>
    static SceneObject Climber()
    {
        var spark = Sparks("Climbing rocket", (-1.5, 1, -13), "FFD84A", speed: 0.5f, size: 0.25f, life: 0.6f, it => it.Rate = 90);
        spark.Add(new Body { HasGravity = false });
        spark.Add(new TargetedProjectile { shotSpeed = 50 });
        spark.Add<AutoDestroy>();
        var peak = Group("Its peak", (-3.5, 8, -14)).Add<ProjectileTarget>();
        return Group("Climber", default, peak.Object, spark).Hidden();
    }

    static SceneObject Sparks(string name, Spot at, Color color, float speed, float size, float life, Action<Particles> fill)
    {
        var sparks = new Particles
        {
            Kind = SurfaceKind.Light,
            Color = color,
            EndColor = color.WithAlpha(0.3f),
            Speed = speed,
            Spread = 180,
            Size = size,
            EndSize = size * 0.5f,
            Life = life,
            Gravity = 1.5f,
        };
        fill(sparks);
        return Group(name, at).Add(sparks).Object;
    }

    static SceneObject Crackle() =>
        new SceneObject("Crackle")
            .Hidden()
            .Add(new AudioSource())
            .Object.Add(new AudioManager { audioClips = [Line("balloon_pop"), Line("fry")], delay = [0.3f, 0.6f] })
            .Object;

    sealed class BurstsAgain : Component
    {
        public float Seconds;

        protected override void OnStart() => Every(nameof(Burst), Seconds, Seconds);

        public void Burst()
        {
            Get<Particles>()!.Play();
            Get<AudioSource>()!.Play();
        }
    }

    // -- shapes

    static void Post(MeshBuilder m)
    {
        m.Use(moonlit, Palette.Oak);
        m.Bar((0, 0, 0), (0, 1.56, 0), 0.03);
    }

    /// <summary>Four little rockets, each with its tail of sparks.</summary>
    static void Spokes(MeshBuilder m)
    {
        for (var spoke = 0; spoke < 4; spoke++)
            using (m.Tipped(0, 0, 0, 0, 0, spoke * 90))
            {
                m.Use(moonlit, spoke % 2 == 0 ? Palette.Tomato : Palette.Ivory);
                m.Bar((0, 0, 0), (0, 0.2, 0), 0.015);
                m.Bar((-0.08, 0.2, 0), (0.08, 0.2, 0), 0.035);
                m.Use(Surfaces.Glow, "FFC83A");
                for (var spark = 0; spark < 12; spark++)
                {
                    var (sin, cos) = Math.SinCos(0.5 + spark * 0.14);
                    var away = 0.23 + spark * 0.035 + m.Between(-0.02, 0.02);
                    m.Ball(sin * away, cos * away, 0, 0.06 - spark * 0.003, 1);
                }
            }
    }

    /// <summary>The picture runs along each arc, from the ground outwards.</summary>
    static void Fountains(MeshBuilder m)
    {
        foreach (var (x, color) in (ReadOnlySpan<(double, Color)>)[(-17, "FF5FA8"), (0, "FFC83A"), (17, "5FE0FF")])
        {
            m.Use(streaks, color);
            foreach (var lean in Enumerable.Range(-4, 9))
                m.Sheet(
                    16,
                    1,
                    (u, v) =>
                    {
                        var flown = (float)(1 - u);
                        var height = (44 - 3 * Math.Abs(lean)) * flown * (1 - 0.55f * flown);
                        return new((float)(x + lean * 2 * flown + v * 0.5), (float)(height - v * lean * 0.12), 0);
                    },
                    width: 3 + lean % 3 * 0.4
                );
        }
    }

    static void Tube(MeshBuilder m)
    {
        for (var band = 0; band < 5; band++)
        {
            m.Use(moonlit, band % 2 == 0 ? Palette.Tomato : Palette.Ivory);
            m.Lathe(0, 0.7 + band * 0.25, 0, [(0, 0), (0.21, 0), (0.21, 0.25)], 20, exact: true);
        }
        using (m.At(0, 1.95, 0))
            Cone(m);
        for (var fin = 0; fin < 3; fin++)
            using (m.At(0, 0, 0, yaw: 60 + fin * 120))
                m.Plate([(0.18, 0.72), (0.42, 0.42), (0.42, 0.78), (0.18, 1.1)], -0.015, 0.015, hasBack: true);
    }

    static void Cone(MeshBuilder m)
    {
        for (var band = 0; band < 4; band++)
        {
            double low = band * 0.125,
                high = low + 0.125;
            m.Use(moonlit, band % 2 == 0 ? Palette.Sun : Palette.Orange);
            m.Lathe(
                0,
                low,
                0,
                [(band == 0 ? 0 : 0.27 * (1 - low / 0.5), 0), (0.27 * (1 - low / 0.5), 0), (0.27 * (1 - high / 0.5), 0.125)],
                24,
                exact: true
            );
        }
        m.Use(moonlit, Palette.Teal);
        m.Tube(Curve.Ring(0, 0.01, 0, 0.27, 24), 0.018, closed: true);
        m.Ball(0, 0.5, 0, 0.07, 3);
    }

    static readonly Material letterD = Lettered("D", Palette.DarkPlum);

    /// <summary>The same tip with a letter on it, as seen by a teacher.</summary>
    static void DuncesCap(MeshBuilder m)
    {
        Cone(m);
        m.Use(letterD, Color.White);
        using (m.Tipped(0, 0.17, 0.19, pitch: -28))
            m.Picture(0, 0, 0, 0.66, 0.22, new(0, 0, 1, 1));
    }

    /// <summary>And the fuse.</summary>
    static void Handle(MeshBuilder m)
    {
        m.Use(moonlit, Palette.Steel);
        m.Tube(Curve.Through(3, (0.18, 1.1, 0.06), (0.3, 1.14, 0.1), (0.3, 1.36, 0.1), (0.18, 1.4, 0.06)), 0.02);
        m.Use(moonlit, Palette.Honey);
        m.Tube(Curve.Through(4, (0, 0.7, 0), (0.08, 0.5, 0.1), (0.22, 0.48, 0.24), (0.32, 0.62, 0.3)), 0.014);
    }

    static void Ribbon(MeshBuilder m)
    {
        m.Use(moonlit, Palette.Teal);
        m.Tube(Curve.Ring(0, 0, -0.22, 0.215, 20), 0.025, closed: true);
    }

    static void Smear(MeshBuilder m)
    {
        m.Use(moonlit, "C8F03C");
        m.Puff(-0.02, 0, 0, 0.17, 0.3, 0.17, 2, 4);
        foreach (
            var (x, z, length) in (ReadOnlySpan<(double, double, double)>)[(0.03, 0.03, 0.3), (-0.05, 0.06, 0.42), (-0.12, 0.06, 0.24)]
        )
        {
            m.Bar((x, 0, z), (x, -length, z), 0.016);
            m.Ball(x, -length, z, 0.06, 2);
        }
    }

    static void Launcher(MeshBuilder m)
    {
        m.Use(moonlit, Palette.Oak);
        m.Box(0, 0, 0, 0.6, 0.08, 0.6, 0.015);
        m.Bar((0, 0, -0.23), (0, 1.5, -0.23), 0.025);
        m.Bar((0, 0, 0), (0, 0.7, 0), 0.025);
    }

    static void Crate(MeshBuilder m)
    {
        m.Use(moonlit, Palette.Walnut);
        m.Box(0, 0.01, 0, 0.46, 0.46, 0.36, 0);
        m.Use(moonlit, Palette.Honey);
        for (var plank = 0; plank < 3; plank++)
            m.Box(0, plank * 0.165, 0, 0.5, 0.145, 0.4, 0.012);
        m.Use(moonlit, Palette.Oak);
        foreach (var side in BothSides)
        foreach (var end in BothSides)
            m.Box(side * 0.235, 0, end * 0.185, 0.07, 0.49, 0.07, 0.012);
        m.Bar((-0.2, 0.06, 0.215), (0.2, 0.43, 0.215), 0.022, 6);
        // What it held.
        m.Use(moonlit, Palette.Tomato);
        m.Plate([(-0.05, 0.14), (0.05, 0.14), (0.05, 0.3), (0, 0.39), (-0.05, 0.3)], 0.235, 0.245, 0.002);
    }

    static void Boots(MeshBuilder m)
    {
        foreach (var side in BothSides)
            using (m.At(side * 0.09, 0, 0, yaw: side * 24))
            {
                m.Use(moonlit, Palette.Ivory);
                m.Tube(Curve.Ring(0, 0.25, 0, 0.057, 14), 0.011, closed: true);
                m.Use(moonlit, "2A1826");
                m.Lathe(0, 0.05, 0, [(0.052, 0.2), (0, 0.17)], 12);
                m.Puff(0, 0.012, 0.08, 0.1, 0.024, 0.27, 2.6, 3);
                m.Use(Surfaces.Gloss, "B868A0");
                m.Lathe(0, 0.05, 0, [(0.05, 0), (0.042, 0.1), (0.06, 0.2)], 12);
                m.Tube(Curve.Through(3, (0, 0.09, -0.01), (0, 0.045, 0.08), (0, 0.025, 0.2)), 0.048, swell: along => 1 - 0.6 * along);
                m.Box(0, 0, -0.015, 0.045, 0.06, 0.045);
                m.Use(moonlit, Palette.Gold);
                for (var button = 0; button < 3; button++)
                    m.Ball(0, 0.13 + button * 0.04, 0.05, 0.02, 1);
            }
    }

    static void HerFaceInSparks(MeshBuilder m)
    {
        FaceInSparks(m, winks: false);
        Burning(m, "FF4FA0", 0.13, (0, -1.2), (0.42, -1.55), (0.34, -2.1), (0, -2.3), (-0.34, -2.1), (-0.42, -1.55), (0, -1.2));
    }

    static void ItWinks(MeshBuilder m)
    {
        FaceInSparks(m, winks: true);
        Burning(m, "FF4FA0", 0.13, (0.75, -1.3), (0.35, -1.5), (0, -1.54), (-0.35, -1.5), (-0.75, -1.3));
        Burning(m, "FF4FA0", 0.13, (0.75, -1.3), (0.42, -1.88), (0, -2.06), (-0.42, -1.88), (-0.75, -1.3));
    }

    /// <summary>Bun, pencils, glasses and nose in burning lines, from which the sparks fly.</summary>
    static void FaceInSparks(MeshBuilder m, bool winks)
    {
        const string Gold = "FFC01E",
            Violet = "C84CFF";
        Burning(
            m,
            Gold,
            0.13,
            (0, 1.35),
            (1.05, 1.05),
            (1.42, 0),
            (1.05, -1.5),
            (0, -2.8),
            (-1.05, -1.5),
            (-1.42, 0),
            (-1.05, 1.05),
            (0, 1.35)
        );
        Burning(m, Violet, 0.14, (0, 1.45), (1.05, 1.7), (1.2, 2.4), (0.5, 3.05), (-0.6, 3), (-1.2, 2.4), (-0.95, 1.7), (0, 1.45));
        Burning(m, Violet, 0.1, (0.7, 2.1), (0.1, 1.85), (-0.6, 2.15), (-0.3, 2.6), (0.25, 2.5));
        Burning(m, Gold, 0.1, (0.05, -0.1), (-0.22, -0.85), (0.1, -0.95));
        foreach (var side in BothSides)
        {
            var x = side * 0.68;
            Burning(
                m,
                "FF2E1E",
                0.12,
                [.. Enumerable.Range(0, 11).Select(i => (x + Math.Sin(i * 0.2 * Math.PI) * 0.56, 0.05 + Math.Cos(i * 0.2 * Math.PI) * 0.5))]
            );
            Burning(m, Violet, 0.12, (side * 0.25, 0.72), (side * 1.1, winks && side > 0 ? 0.8 : 1));
            Burning(m, "3FD8FF", 0.1, (side * 1.25, 2.6), (side * 2, 3.05));
            if (winks && side > 0)
            {
                Burning(m, "6CFF6A", 0.11, (x - 0.3, 0.05), (x, -0.12), (x + 0.3, 0.05));
                continue;
            }
            m.Use(Surfaces.Glow, Color.White);
            m.Puff(x, 0.05, 0, 0.62, 0.62, 0.08, 2, 4);
            m.Use(Surfaces.Glow, "2FB84A");
            m.Puff(x, 0.05, 0.05, 0.3, 0.3, 0.06, 2, 4);
        }
        // Outwards, where there is room for it.
        for (var i = 0; i < 26; i++)
        {
            var (sin, cos) = Math.SinCos((i + 0.5) * Math.Tau / 26);
            double x = sin * (cos > 0.6 ? 1.5 : 1.75),
                y = 0.1 + cos * 3.1;
            Trail(m, i % 2 == 0 ? Gold : Violet, x, y, (i + 0.5) * 360 / 26, m.Between(0.7, 1.5));
            Spark(m, i % 2 == 0 ? Gold : Violet, x * 1.12, y * 1.1, 0.5);
        }
    }

    static void Burning(MeshBuilder m, Color color, double thick, params (double X, double Y)[] way)
    {
        m.Use(Surfaces.Glow, color);
        m.Tube(Curve.Through(4, [.. way.Select(at => (at.X, at.Y, 0.0))]), thick, 8);
        foreach (var (x, y) in way)
            Spark(m, color, x, y, 0.8);
    }

    static void Spark(MeshBuilder m, Color color, double x, double y, double size)
    {
        m.Use(star, color);
        m.Picture(x, y, 0, size, size, new(0, 0, 1, 1));
        m.Use(Surfaces.Glow, color.Towards(Color.White, 0.15f));
        m.Ball(x, y, 0, size * 0.26, 2);
    }

    /// <summary>It burns brightest at its far end.</summary>
    static void Trail(MeshBuilder m, Color color, double x, double y, double degrees, double length)
    {
        m.Use(trail, color);
        using (m.Tipped(x, y, 0, roll: -degrees))
            m.Picture(0, length / 2, -0.02, 0.34, length, new(0, 0, 1, 1));
    }

    /// <summary>Four shells that open side by side, for a sky with nothing else in it.</summary>
    static void Blooms(MeshBuilder m)
    {
        foreach (
            var (x, y, size, color) in (ReadOnlySpan<(double, double, double, Color)>)
                [(-4.6, 1.4, 2, "FF5FA8"), (4.4, 2.6, 1.7, "5FE0FF"), (3.4, -2.2, 1.3, "FFC83A"), (-3.2, -2.6, 1.2, "9CFF5A")]
        )
        {
            for (var ray = 0; ray < 22; ray++)
            {
                var (sin, cos) = Math.SinCos(ray * Math.Tau / 22);
                var reach = size * (ray % 2 == 0 ? 1 : 0.66) * m.Between(0.9, 1.05);
                Trail(m, color, x + sin * reach * 0.2, y + cos * reach * 0.2, ray * 360 / 22.0, reach * 0.8);
                Spark(m, color, x + sin * reach, y + cos * reach, 0.5);
            }
            Spark(m, color, x, y, size);
        }
    }
}
